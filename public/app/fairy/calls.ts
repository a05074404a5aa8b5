import type { Ymd } from '../../engine/manse.ts';
import { ALARM_IDS, daily, inTurn, renew } from '../shell/alarms.ts';
import { STORE } from '../shell/build.ts';
import { type Html, html } from '../shell/html.ts';
import { FMT } from '../shell/language.ts';
import { $ } from '../shell/page.ts';
import { ticked } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import {
  arm,
  canNotify,
  disarm,
  makeChannel,
  mayNotify,
  type NotificationRecord,
  openExactSetting,
  ringsExactly,
} from '../shell/phone.ts';
import { render } from '../shell/router.ts';
import { matching, or } from '../shell/shape.ts';
import { toast } from '../shell/sheet.ts';
import { data, saveData } from '../shell/state.ts';
import { firstLetters } from '../shell/typeset.ts';
import { pause } from '../shell/wait.ts';
import type { FairyEntry } from './fairies.ts';
import { linesOf } from './lines.ts';
import { fairyCur, fairyName } from './record.ts';
import { fairyTexts } from './texts.ts';

// She wakes the user in the morning and asks in the evening, by the phone's notifications.

declare module '../shell/state.ts' {
  interface Settings {
    /** The time of the morning call, as HH:MM. */
    fyAt?: string;
    fyAlarm?: boolean;
    fyEve?: boolean;
    /** Whether the phone would ring to the minute when it was last asked. */
    fyExact?: boolean;
  }
}

type Kind = 'alarm' | 'eve';

const SWITCH = { alarm: 'fyAlarm', eve: 'fyEve' } as const;
const IDS = { alarm: ALARM_IDS.morningCall, eve: ALARM_IDS.evening };
const CHANNEL = 'fy_alarm';

const TIME = matching(/^([01]\d|2[0-3]):[0-5]\d$/);
const fyAt = (): string => or(TIME, '07:00')(data.settings.fyAt);
const hourAndMinute = () => fyAt().split(':') as [string, string];

export function fyAlarmCard(): Html {
  const texts = fairyTexts().FYCHK;
  const { fyAlarm, fyEve, fyExact } = data.settings;
  const late = !STORE && fyAlarm && fyExact === false;
  return html`<section class="card fycalls">
    <h2><img class="ic c" src="img/menu/fy_alarm.png" alt="" data-icon="">${texts.alarmT.replace(/^\S+ /, '')}</h2>
    <p class="fyday">${canNotify() ? texts.alarmSub : texts.webOnly}</p>
    <div class="chips"><input class="field" type="time" id="fy-at" value="${fyAt()}" aria-label="${texts.alarmAt}">
      <button class="chip ${fyAlarm && 'on'}" data-act="fyalon">${fyAlarm ? FMT.on : FMT.turnOn}</button>
      ${fyAlarm && html`<button class="chip" data-act="fyaloff">${FMT.turnOff}</button>`}</div>
    <p class="fine">${texts.alarmNote}</p>
    ${late && html`<button class="btn sub wide" data-act="fyexact">${texts.exactBtn}</button><p class="fine">${texts.exactNote}</p>`}
    <label class="row"><span><b>${texts.eveNotify}</b><small>${texts.eveNotifySub}</small></span>
      <input type="checkbox" class="switch" id="fyeve" ${fyEve && html`checked`}></label></section>`;
}

function notifications(kind: Kind, fairy: FairyEntry): NotificationRecord[] {
  const { nTitle, nBody, eTitle, eBody } = fairyTexts().FYCHK;
  const { name } = someone();
  const evening = () => ({ title: eTitle(fairyName(fairy)), body: eBody(name), extra: { route: 'fairy' } });
  const morning = ({ d }: Ymd) => ({
    channelId: CHANNEL,
    title: nTitle(fairyName(fairy)),
    body: nBody(name, linesOf(fairy)[d % 3]!),
    extra: { route: 'fairy-morning', auto: 1 } as const,
  });
  const [hour, minute] = hourAndMinute().map(Number) as [number, number];
  return kind === 'eve' ? daily(IDS.eve, [21, 0], evening) : daily(IDS.alarm, [hour, minute], morning);
}

/** Does it, keeps the switch true to what the phone will do, and gives the news. */
async function schedule(kind: Kind, on: boolean): Promise<string> {
  const texts = await fairyTexts.load().then(({ FYCHK }) => FYCHK);
  const fairy = fairyCur();
  if (on && !fairy) return texts.needFairy;
  if (canNotify()) await disarm(IDS[kind]);
  data.settings[SWITCH[kind]] = false;
  if (!canNotify()) return texts.webOnly;
  if (!on || !fairy) return texts[`${kind}Off`];
  if (!(await mayNotify())) return texts.denied;
  // Not every phone knows channels, or can tell whether it is exact.
  await makeChannel(CHANNEL, texts.alarmT).catch(() => {});
  data.settings.fyExact = !STORE && (await ringsExactly().catch(() => true));
  await arm(notifications(kind, fairy));
  data.settings[SWITCH[kind]] = true;
  return kind === 'eve' ? texts.eveOn : texts.alarmOn(...hourAndMinute(), fairyName(fairy));
}

/** The field that now shows what came of it, if it is still on the screen. */
async function call(kind: Kind, on: boolean): Promise<HTMLInputElement | null> {
  const { denied } = fairyTexts().FYCHK;
  if (kind === 'alarm') data.settings.fyAt = or(TIME, fyAt())($<HTMLInputElement>('#fy-at')?.value);
  const news = await inTurn(() => schedule(kind, on)).catch((error: Error) => {
    console.error(error);
    return `${denied} (${firstLetters(String(error.message ?? error), 60)})`;
  });
  if (saveData()) toast(news);
  // A redraw keeps what the user has set, also where the phone has refused it.
  const field = $<HTMLInputElement>(kind === 'eve' ? '#fyeve' : '#fy-at');
  return field && Object.assign(field, kind === 'eve' ? { checked: !!data.settings.fyEve } : { value: fyAt() });
}

async function fyNotify(kind: Kind, on: boolean): Promise<void> {
  if (await call(kind, on)) render();
}

export const alarmOn = (): Promise<void> => fyNotify('alarm', true);
export const alarmOff = (): Promise<void> => fyNotify('alarm', false);
/** A call that is on comes at the new time. A redraw would close the wheel on which that is being chosen. */
export async function changeTime(): Promise<void> {
  if (data.settings.fyAlarm && (await call('alarm', true)) && !data.settings.fyAlarm) render();
}
export const switchEvening = (box: HTMLElement): Promise<void> => fyNotify('eve', ticked(box));

/** The phone needs a moment after its settings before it tells the new state. */
export async function ringExactly(): Promise<void> {
  await openExactSetting().catch(() => {});
  await pause(1_500);
  if (data.settings.fyAlarm) await alarmOn();
}

/** What is on, with the fairy, the person and the lines of these days. */
export async function renewCalls(): Promise<void> {
  await fairyTexts.load();
  const fairy = fairyCur();
  if (!fairy) return;
  for (const kind of ['alarm', 'eve'] as const)
    await renew({ ids: IDS[kind], on: () => !!data.settings[SWITCH[kind]], fresh: () => notifications(kind, fairy) });
}
