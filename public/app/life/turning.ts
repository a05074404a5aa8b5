import { tenGodOfBranch } from '../../fortune.ts';
import { ALARM_IDS, type Alarm, alarmSwitch, MORNING, onTime, setAlarm, showAlarm } from '../shell/alarms.ts';
import { type Html, html, later } from '../shell/html.ts';
import { ANIMAL_ICON, ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import { godName } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc, ticked } from '../shell/parts.ts';
import { type PersonChart, sajuOf, someone } from '../shell/person.ts';
import type { NotificationRecord } from '../shell/phone.ts';
import { data } from '../shell/state.ts';
import { countdown, graphRow, timeRow } from './rows.ts';
import { type TurningPoint, turnings } from './turnings.ts';

declare module '../shell/state.ts' {
  interface Settings {
    /** Whether notifications of turning points were armed last. */
    turnNotify?: boolean;
  }
}

const ICON = {
  month: 'crescent_moon',
  daeun: 'chart_increasing',
  chung: 'airplane',
  samjae: 'fire',
};

export function vTurning(): ViewResult {
  const { title, lead, noGender, notify } = L.TURN;
  const person = someone();
  const chart = sajuOf(person);
  return {
    back: 'saju',
    title,
    html: html`<p class="fine">${lead}</p>
      <ul class="card list">${turnings(person, chart).map(point => pointRow(chart, point))}${
        !person.gender && html`<li class="fine">${noGender}</li>`
      }</ul>
      <section class="card list">${later(() => [alarmSwitch(turnAlarm, notify), graphRow(), timeRow()])}</section>${disc()}`,
    drawn: () => showAlarm(turnAlarm),
  };
}

function pointRow({ pillars }: PersonChart, point: TurningPoint): Html {
  const { kind, line, pil, god, prep } = point;
  const { godLine, prep: label } = L.TURN;
  const icon = kind === 'seun' ? ANIMAL_ICON[pil!.branch]! : ICON[kind];
  return html`<li class="row turn">${ic(icon, 's')}<div><b>${L.TURN[kind]} <em class="tag">${countdown(point)}</em></b><small>${line}</small>${
    pil && html`<small>${godLine(godName(god!), godName(tenGodOfBranch(pillars.day.stem, pil.branch)))}</small>`
  }</div><p class="tip"><b>${label}</b> ${prep}</p></li>`;
}

/* --- notifications --- */

/** The phone tells of these, so many days ahead. */
const ALERTS = [
  { kind: 'seun', ahead: 0 },
  { kind: 'daeun', ahead: 30 },
  { kind: 'month', ahead: 0 },
] as const;

/** Those whose morning is still to come. */
function alerts(): NotificationRecord[] {
  const person = someone();
  const points = turnings(person, sajuOf(person));
  return ALERTS.flatMap(({ kind, ahead }, i) => {
    const point = points.find(point => point.kind === kind);
    if (!point) return [];
    const at = new Date(point.at.y, point.at.m - 1, point.at.d - ahead, MORNING);
    if (at.getTime() <= Date.now()) return [];
    const body = L.TURN.nBody(L.TURN[kind], point.line);
    return [{ id: ALARM_IDS.turnings[i]!, title: L.TURN.nTitle, body, schedule: onTime(at) }];
  });
}

export const switchTurnAlarm = (field: HTMLElement): Promise<void> => setAlarm(turnAlarm, ticked(field));

const turnAlarm: Alarm = {
  id: 's-turn',
  ids: ALARM_IDS.turnings,
  hint: () => L.TURN.notifySub,
  on: () => !!data.settings.turnNotify,
  file(armed) {
    data.settings.turnNotify = armed;
  },
  fresh: alerts,
  news: armed => (armed === null ? L.TURN.notifyOff : L.TURN.notifyOn(armed)),
};
