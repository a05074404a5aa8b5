import type { God, PeriodFortune } from '../../fortune.ts';
import { sum } from '../../tally.ts';
import { iso, keepLatest, today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { ic, picture } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import { active, dayOf, fortuneOf, type Person } from '../shell/person.ts';
import { fields, number, oneOf, or, such, tableOf } from '../shell/shape.ts';
import { toast } from '../shell/sheet.ts';
import { commit, data, record } from '../shell/state.ts';
import { gainXp, XP } from './xp.ts';

/** Whether a day's fortune came true: 2 yes, 1 half, 0 no. */
export type Answer = 0 | 1 | 2;

interface Hit {
  v: Answer;
  /** Score and ten god of the day for whoever was active when the answer was given. */
  s: number;
  g: God;
  /** Time of the answer in ms since 1970. */
  at: number;
}

declare module '../shell/state.ts' {
  interface Data {
    /** By the date that was judged; one record for all persons. */
    hits?: Record<string, Hit>;
  }
}

const KEPT = 400;

export const hitsOf = record(
  'hits',
  tableOf(
    fields({ v: oneOf([0, 1, 2]), s: or(number, 0), g: such<God>(god => typeof god === 'string'), at: or(number, 0) }),
  ),
);

/** How yesterday went for a person, and its date. */
export function yFortune(person: Person): { date: string; fortune: PeriodFortune } {
  const yesterday = today(-1);
  return { date: iso(yesterday), fortune: fortuneOf(person, dayOf(yesterday).pillars.day) };
}

/* --- how often the fortunes are right --- */

/** A good, a normal or a careful day. These bounds are wider than those of the categories. */
const toneOf = (score: number): number => (score >= 80 ? 0 : score >= 62 ? 1 : 2);

/** In whole percent; "half" counts half. */
export const rateOf = (hits: readonly Hit[]): number =>
  hits.length && Math.round((50 * sum(hits.map(({ v }) => v))) / hits.length);

export interface HitStats {
  /** Days answered. */
  n: number;
  rate: number;
  /** Days answered in a row, up to yesterday. */
  streak: number;
  /** For good, normal and careful days. */
  tone: { n: number; p: number }[];
}

export function hitStats(): HitStats {
  const days = hitsOf();
  const hits = Object.values(days);
  let streak = 0;
  while (days[iso(today(-1 - streak))]) streak++;
  const tone = [0, 1, 2].map(kind => {
    const some = hits.filter(({ s }) => toneOf(s) === kind);
    return { n: some.length, p: rateOf(some) };
  });
  return { n: hits.length, rate: rateOf(hits), streak, tone };
}

/* --- the question on the home screen --- */

const PICTURES = ['hit_yes', 'hit_half', 'hit_no'];

export function hitCard(person: Person): Html {
  const { checkT, checkSub, opts, doneT, doneLine, more } = L.HOME4;
  const { date, fortune } = yFortune(person);
  if (hitsOf()[date]) {
    const { rate, streak } = hitStats();
    return html`<a class="card row" href="#hits">${ic('check_mark', 's')}
      <span><b>${doneT}</b><small>${doneLine(rate, streak)}</small></span><span class="more">${more} ›</span></a>`;
  }
  return html`<section class="card"><h2>${checkT}</h2>
    <p class="fine">${checkSub(fortune.score, L.DAY[fortune.god].title)}</p>
    <div class="ask3">${opts.map(
      ([emoji, label], i) =>
        html`<button data-hit="${2 - i}" data-d="${date}">${picture(`menu/${PICTURES[i]}.png`, 44)}${emoji} ${label}</button>`,
    )}</div></section>`;
}

/** Files an answer about `date`, unless that is no longer yesterday: then the question was left over from before midnight. */
export function hitSave(answer: Answer, date: string): void {
  const person = active();
  if (!person) return;
  const { date: yesterday, fortune } = yFortune(person);
  if (date !== yesterday) return;
  const saved = commit(() => {
    const all = { ...hitsOf(), [date]: { v: answer, s: fortune.score, g: fortune.god, at: Date.now() } };
    keepLatest(all, KEPT);
    data.hits = all;
  });
  if (saved && !gainXp('check', XP.check)) toast(L.HOME4.doneT);
}
