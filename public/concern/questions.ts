import type { AnswerLevel } from './catalogue.ts';
import type { ConcernScores } from './scores.ts';

/** The questions that every concern answers, in the order in which they are offered. */
export const CN_COMMON = [
  'xdays',
  'xfirst',
  'xmonth',
  'xnext',
  'xnyear',
  'xbesty',
  'xcare',
  'xtoday',
  'xweek',
  'xtomorrow',
  'xbestm',
  'xyear',
  'x3y',
  'xcarey',
  'xdaeun',
  'xndaeun',
  'xstrong',
  'xweak',
  'xdont',
  'xinvest',
  'xfill',
  'xlucky',
  'xmatch',
  'xboth',
  'xyou',
  'xscore',
  'xtrust',
  'xtime',
] as const;
export type CommonKey = (typeof CN_COMMON)[number];

/** The places of a concern's own four questions. */
export const CN_CORE = [0, 1, 2, 3] as const;
export type QuestionId = number | CommonKey;

/** Their answers change from day to day. */
export const CN_DAILY: readonly QuestionId[] = ['xtoday', 'xtomorrow', 'xweek'];

type Asker = Pick<ConcernScores, 'C' | 'r' | 'b' | 'decade'>;
const inDecade = ({ decade }: Asker): boolean => !!decade?.cur;
const withPartner = ({ b }: Asker): boolean => !!b;

const ONLY: Partial<Record<CommonKey, (asker: Asker) => boolean>> = {
  xdaeun: inDecade,
  xndaeun: inDecade,
  xinvest: ({ C }) => ['money', 'business', 'move'].includes(C.cg),
  xmatch: withPartner,
  xboth: withPartner,
  xyou: withPartner,
  xtime: ({ r }) => !r.pillars.hour,
};

/** The common questions that this person may ask. */
export const cnXKeys = (asker: Asker): CommonKey[] => CN_COMMON.filter(key => ONLY[key]?.(asker) ?? true);

/** How soon the best month comes, by its place among the twelve. */
export const whenLevel = (place: number): AnswerLevel => (place <= 2 ? 0 : place <= 7 ? 1 : 2);
