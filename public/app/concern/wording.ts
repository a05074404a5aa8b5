import type { AnswerLevel, CommonKey, ConcernMonth, Field } from '../../concern.ts';
import { GODS, type God } from '../../fortune.ts';
import { fillIn } from '../shell/fill.ts';
import { type Html, html } from '../shell/html.ts';
import { FMT, LANG } from '../shell/language.ts';
import { gcBox } from '../widgets/gcbox.ts';
import type { ConcernCalc } from './calc.ts';
import { concernReadingTexts } from './texts.ts';

export interface ConcernAnswer {
  q: string;
  label: string;
  lv: AnswerLevel | null;
  /** Plain text, with the names in it. */
  body: string;
}

/** The sentences of an answer, of which some may not apply. */
export type Lines = readonly (string | false | null | undefined)[];

/** Japanese leaves no blank between sentences. */
export const jsp = (text: string): string => (LANG() === 'ja' ? text.replace(/([。！？」）]) +(?=\S)/g, '$1') : text);

/** Sentences as one text for these people: "{n}" is the person, "{q}" the partner. */
export const worded = ({ p, q }: Pick<ConcernCalc, 'p' | 'q'>, lines: Lines): string =>
  fillIn(jsp(lines.filter(Boolean).join(' ')), { n: p.name, q: q?.name });

export function commonAnswer(calc: ConcernCalc, key: CommonKey, lines: Lines, label?: string): ConcernAnswer {
  const { xq, V } = concernReadingTexts().CN_READING;
  return { q: xq[key][0], label: label ?? V.calc, lv: null, body: worded(calc, lines) };
}

export const monthLabel = ({ y, m }: ConcernMonth): string => concernReadingTexts().CN_READING.ym(y, m);

/** Of months in a row, the first and those that begin a new year name it. */
export const monthNames = (months: readonly ConcernMonth[]): string[] =>
  months.map((month, i) => (months[i - 1]?.y === month.y ? FMT.month(month.m) : monthLabel(month)));
export const monthList = (months: readonly ConcernMonth[]): string => FMT.list(monthNames(months));

/** What a time of this ten god brings in a field, what to do in it and what not. */
export function cgRow(field: Field, god: God): { flow: string; act: string; dont: string } {
  const [flow, act, dont] = concernReadingTexts().CN_READING.CG[field][GODS.indexOf(god)]!;
  return { flow, act, dont };
}

export function cgBox(field: Field, god: God): Html {
  const { flow, act, dont } = cgRow(field, god);
  return gcBox(flow, dont, act, 'flow');
}

export const questionAndAnswer = ({ q, body }: ConcernAnswer): Html =>
  html`<div class="cn-qa"><h3>${q}</h3><p>${body}</p></div>`;
