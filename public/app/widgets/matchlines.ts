import type { MatchResult } from '../../fortune.ts';
import type { MATCH_TEXT } from '../../lang/ko_match.ts';

/** One to four lines on a pair; `element` names the day-stem element of the person who looks. */
export const matchLines = (
  texts: typeof MATCH_TEXT,
  { type, stemHap, dayRel, ttiRel }: MatchResult,
  element: string,
): string[] =>
  [texts[type](element), stemHap && texts.stemHap, dayRel && texts.day[dayRel], ttiRel && texts.tti[ttiRel]].filter(
    line => typeof line === 'string',
  );
