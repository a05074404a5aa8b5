import type { Owner } from '../shell/owner.ts';
import { destNotify, showAlerts } from './alerts.ts';
import { chooseCat, destDaySheet, vDestiny } from './destiny.ts';

export const calendar: Owner = {
  routes: { destiny: vDestiny },
  attrs: { dcat: chooseCat, dday: day => destDaySheet(Number(day)) },
  changes: { 's-dest': field => destNotify((field as HTMLInputElement).checked) },
  drawn: route => {
    if (route === 'destiny') showAlerts();
  },
};
