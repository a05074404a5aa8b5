import {
  BRANCH_ELEMENT,
  BRANCH_HANJA,
  type ChartResult,
  STEM_ELEMENT,
  STEM_HANJA,
  STEM_YANG,
} from '../../engine/manse.ts';
import { BRANCH_MAIN_STEM, elementStep, type God, tenGod } from '../../fortune.ts';
import { type Html, html } from '../shell/html.ts';
import { EL_CLASS } from '../shell/icons.ts';
import { LANG, NAMES } from '../shell/language.ts';
import { godName, pm } from '../shell/names.ts';
import { apart } from '../shell/parts.ts';
import { learn } from './texts.ts';

/* --- the characters of a chart --- */

/** The order in which pillars are read; the chart shows it from right to left. */
export const PK = ['year', 'month', 'day', 'hour'] as const;
export type PillarKey = (typeof PK)[number];
export type Kind = 'stem' | 'branch';

export interface Char {
  kind: Kind;
  idx: number;
  el: number;
  yang: boolean;
  hj: string;
  rd: string;
}
export interface ChartChar extends Char {
  k: PillarKey;
}

/** Branches take turns; this is not always the polarity of the stem hidden in them. */
const brYang = (branch: number): boolean => branch % 2 === 0;

export const charOf = (kind: Kind, idx: number): Char =>
  kind === 'stem'
    ? { kind, idx, el: STEM_ELEMENT[idx]!, yang: !!STEM_YANG[idx], hj: STEM_HANJA[idx]!, rd: NAMES.stems[idx]! }
    : { kind, idx, el: BRANCH_ELEMENT[idx]!, yang: brYang(idx), hj: BRANCH_HANJA[idx]!, rd: NAMES.branches[idx]! };

/** In reading order, the stem of each pillar before its branch. */
export const myChars = ({ pillars }: Pick<ChartResult, 'pillars'>): ChartChar[] =>
  PK.flatMap(k => {
    const pillar = pillars[k];
    return pillar ? (['stem', 'branch'] as const).map(kind => ({ k, ...charOf(kind, pillar[kind]) })) : [];
  });

/* --- their ten gods --- */

interface GodWhy {
  /** The stem that decides: the character itself, or the main one hidden in a branch. */
  x: number;
  g: God;
  /** How its element stands to the day master's; the index of its group. */
  rel: number;
  /** Whether it has the day master's polarity. */
  same: boolean;
}

export function godWhy(dm: number, { kind, idx }: Pick<Char, 'kind' | 'idx'>): GodWhy {
  const x = kind === 'stem' ? idx : BRANCH_MAIN_STEM[idx]!;
  return { x, g: tenGod(dm, x), rel: elementStep(dm, x), same: STEM_YANG[dm] === STEM_YANG[x] };
}

/** The same as a line that ends in the god's name. */
export function whyLine({ kind }: Pick<Char, 'kind'>, { x, g, rel, same }: GodWhy): string {
  const { cell, REL, sameYY } = learn();
  const { hj, rd, el, yang } = charOf('stem', x);
  const hidden = kind === 'branch' ? `${cell.hidden(hj, rd, NAMES.elements[el]!, pm(yang))} · ` : '';
  return `${hidden}${REL[rel]} · ${sameYY(same)} → ${godName(g)}`;
}

/* --- their names --- */

const ASIDE = { ko: ['(', ')'], ja: ['（', '）'], en: [' (', ')'] };
const COLON = { ko: ': ', ja: '：', en: ': ' };
const COMMA = { ko: '·', ja: '・', en: ', ' };

/** A name with another one in parentheses, where that isn't the same again. */
function withOther(name: string, other: string): string {
  const [open, close] = ASIDE[LANG()];
  return other === name ? name : `${name}${open}${other}${close}`;
}
/** One or more characters with their reading. */
export const withRead = ({ hj, rd }: Pick<Char, 'hj' | 'rd'>): string => withOther(hj, rd);
/** An element's name with its character. */
export const elName = (el: number): string => withOther(NAMES.elements[el]!, NAMES.elementHanja[el]!);

export const explained = (name: string, text: string): string => name + COLON[LANG()] + text;
export const listed = (names: readonly string[]): string => names.join(COMMA[LANG()]);

/** What a branch stands for in the course of years, months and days. */
export function branchText(branch: number): string {
  const { branchLine, BRANCH_SEASON, BRANCH_MONTH, BRANCH_HOUR } = learn();
  return branchLine(NAMES.animals[branch]!, BRANCH_SEASON[branch]!, BRANCH_MONTH[branch]!, BRANCH_HOUR[branch]!);
}

/* --- as tiles and rows --- */

/** One character in its element's colour; without one the place of a missing hour. */
export const lt = (char?: Pick<Char, 'hj' | 'el'>): Html =>
  char ? html`<span class="lt ${EL_CLASS[char.el]}">${char.hj}</span>` : html`<span class="lt none">?</span>`;

export interface LessonRow {
  tile: Html;
  title: Html | string;
  lines: readonly string[];
  /** Stands out from the others. */
  on?: boolean;
}

export const lrows = (rows: readonly LessonRow[]): Html =>
  html`<ul class="lrows">${rows.map(
    ({ tile, title, lines, on }) =>
      html`<li class="${on && 'on'}"><mute-sign aria-hidden="true">${tile}</mute-sign><span><b>${title}</b>${lines.map(line => html`<small>${apart(line)}</small>`)}</span></li>`,
  )}</ul>`;
