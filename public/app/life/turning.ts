import { tenGodOfBranch } from '../../fortune.ts';
import { alarmHint, rearm, showAlarm } from '../shell/alarms.ts';
import { STORE } from '../shell/build.ts';
import { type Html, html } from '../shell/html.ts';
import { ANIMAL_ICON, ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import { godName } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc, phoneSwitch } from '../shell/parts.ts';
import { type PersonChart, sajuOf, someone } from '../shell/person.ts';
import type { NotificationRecord } from '../shell/phone.ts';
import { toast } from '../shell/sheet.ts';
import { data, saveData } from '../shell/state.ts';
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
  const { title, lead, noGender, notify, notifySub } = L.TURN;
  const person = someone();
  const chart = sajuOf(person);
  const bell = { icon: 'bell', title: notify, sub: alarmHint(notifySub) };
  return {
    back: 'saju',
    title,
    html: html`<p class="fine">${lead}</p>
      <ul class="card list">${turnings(person, chart).map(point => pointRow(chart, point))}${
        !person.gender && html`<li class="fine">${noGender}</li>`
      }</ul>
      <section class="card list">${phoneSwitch('s-turn', !!data.settings.turnNotify, bell)}${graphRow()}${timeRow()}</section>${disc()}`,
  };
}

function pointRow({ pillars }: PersonChart, { kind, days, line, pil, god, prep }: TurningPoint): Html {
  const { godLine, prep: label } = L.TURN;
  const icon = kind === 'seun' ? ANIMAL_ICON[pil!.branch]! : ICON[kind];
  return html`<li class="row turn">${ic(icon, 's')}<div><b>${L.TURN[kind]} <em class="tag">${countdown(days)}</em></b><small>${line}</small>${
    pil && html`<small>${godLine(godName(god!), godName(tenGodOfBranch(pillars.day.stem, pil.branch)))}</small>`
  }</div><p class="tip"><b>${label}</b> ${prep}</p></li>`;
}

/* --- notifications --- */

/** The phone tells of these, so many days ahead, at eight in the morning. */
const ALERTS = [
  { kind: 'seun', id: 201, ahead: 0 },
  { kind: 'daeun', id: 202, ahead: 30 },
  { kind: 'month', id: 203, ahead: 0 },
] as const;
const HOUR = 8;

/** Those whose morning is still to come. */
function alerts(): NotificationRecord[] {
  const person = someone();
  const points = turnings(person, sajuOf(person));
  return ALERTS.flatMap(({ kind, id, ahead }) => {
    const point = points.find(point => point.kind === kind);
    if (!point) return [];
    const at = new Date(point.at.y, point.at.m - 1, point.at.d - ahead, HOUR);
    if (at.getTime() <= Date.now()) return [];
    const body = L.TURN.nBody(L.TURN[kind], point.line);
    return [{ id, title: L.TURN.nTitle, body, schedule: { at, allowWhileIdle: !STORE } }];
  });
}

export async function turnNotify(on: boolean): Promise<void> {
  let fresh: NotificationRecord[] = [];
  const arming = (): NotificationRecord[] => {
    fresh = alerts();
    return fresh;
  };
  const armed = await rearm(
    ALERTS.map(({ id }) => id),
    on ? arming : null,
  );
  if (armed !== undefined) {
    data.settings.turnNotify = armed;
    if (saveData() && armed === on) toast(on ? L.TURN.notifyOn(fresh.length) : L.TURN.notifyOff);
  }
  await showAlerts();
}

export const showAlerts = (): Promise<void> => showAlarm('s-turn', () => !!data.settings.turnNotify, L.TURN.notifySub);
