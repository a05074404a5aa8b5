import type { MatchResult, MatchType } from '../../fortune.ts';
import { fillIn } from '../shell/fill.ts';
import { matchTexts } from './matchtexts.ts';

/** Two people by name, or "{n}" and "{q}" where the gaps are filled later. */
export type Pair = readonly [first: string, second: string];

/** What the elements of two day stems make of each other; `element` is that of the first. */
export const typeLine = (type: MatchType, element: string, [n, q]: Pair): string =>
  fillIn(matchTexts().MATCH_TEXT[type](element), { n, q });

/** One to four lines on a pair. */
export function matchLines({ type, stemHap, dayRel, ttiRel }: MatchResult, element: string, pair: Pair): string[] {
  const { MATCH_TEXT } = matchTexts();
  return [
    typeLine(type, element, pair),
    stemHap && MATCH_TEXT.stemHap,
    dayRel && MATCH_TEXT.day[dayRel],
    ttiRel && MATCH_TEXT.tti[ttiRel],
  ].filter(line => typeof line === 'string');
}
