import { setAlarm, showAlarm } from '../shell/alarms.ts';
import type { Owner } from '../shell/owner.ts';
import { ticked } from '../shell/parts.ts';
import { chooseCat, dayAlarm, destDaySheet, vDestiny } from './destiny.ts';

export const calendar: Owner = {
  routes: { destiny: vDestiny },
  attrs: { dcat: chooseCat, dday: day => destDaySheet(Number(day)) },
  changes: { 's-dest': field => setAlarm(dayAlarm(), ticked(field)) },
  drawn: route => {
    if (route === 'destiny') showAlarm(dayAlarm());
  },
};
