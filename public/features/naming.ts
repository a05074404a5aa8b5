import { clamp } from '../clamp.ts';
import { sum } from '../tally.ts';
import { hangul, type NameAnalysis, nameAnalysis } from './names.ts';
import { seedOf } from './seed.ts';

export type NamingReason = 'need' | 'need2' | 'flow' | 'flowSame' | 'clash' | 'yy' | 'strong';

export interface ScoredName {
  /** 55 … 99. */
  sc: number;
  /** Of surname and given name together. */
  a: NameAnalysis;
  /** Of the given name alone. */
  els: number[];
  why: NamingReason[];
  /** Syllables of the given name that bring the weak element. */
  hit: number;
}

const syllablesOf = (name: string): string[] => [...name.normalize('NFC')].filter(hangul);

/** A Korean name of four syllables or more begins with a surname of two, such as 남궁. Empty without Hangul. */
export function surnameOf(name: string): string {
  const syllables = syllablesOf(name);
  return syllables.slice(0, syllables.length >= 4 ? 2 : 1).join('');
}

const FLOW = { good: ['flow', 9], same: ['flowSame', 3], mixed: ['clash', -8] } as const;

/** How well a given name suits a chart that has least of `weak` and most of `strong`. */
export function namingScore(surname: string, given: string, weak: number, strong: number): ScoredName | null {
  const a = nameAnalysis(surname + given);
  if (!a) return null;
  const els = a.els.slice(syllablesOf(surname).length);
  const count = (element: number): number => els.filter(el => el === element).length;
  const hit = count(weak);
  const surplus = strong === weak ? 0 : count(strong);

  const points: (readonly [NamingReason, number])[] = [];
  if (hit) points.push(hit > 1 ? ['need2', 15] : ['need', 10]);
  points.push(FLOW[a.flow]);
  if (a.yy === 'good') points.push(['yy', 5]);
  if (surplus) points.push(['strong', -4 * surplus]);
  const total = 70 + sum(points.map(([, gain]) => gain));
  return { sc: clamp(total, 55, 99), a, els, why: points.map(([reason]) => reason), hit };
}

/** The repeatable draws in [0, 1) from which nicknames are made. */
export function nmSeed(...parts: (string | number)[]): () => number {
  let state = seedOf(parts.join('|'));
  return () => {
    state = (Math.imul(state ^ (state >>> 15), 0x85ebca77) + 0x9e3779b9) >>> 0;
    return state / 2 ** 32;
  };
}
