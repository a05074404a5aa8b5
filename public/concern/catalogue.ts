import type { Category, PeriodFortune } from '../fortune.ts';
import { mean } from '../tally.ts';

/** The sides of life that the reading tables know. */
export type Field = 'love' | 'career' | 'study' | 'business' | 'money' | 'move' | 'people';

export interface ConcernSpec {
  /** The categories whose mean is the concern's score. */
  cats: readonly Category[];
  /** Its table of readings by ten god. */
  cg: Field;
  /** The places of the chart in which it is read. */
  lens: Field;
  /** A second person's chart may be read with it. */
  partner?: 1;
  icon: string;
}

const SPECS = {
  reunion: { cats: ['love'], cg: 'love', lens: 'love', partner: 1, icon: 'red_heart' },
  newlove: { cats: ['love'], cg: 'love', lens: 'love', icon: 'glowing_star' },
  marriage: { cats: ['love', 'family'], cg: 'love', lens: 'love', partner: 1, icon: 'house_with_garden' },
  breakup: { cats: ['love', 'family'], cg: 'love', lens: 'love', partner: 1, icon: 'yin_yang' },
  jobchange: { cats: ['career'], cg: 'career', lens: 'career', icon: 'briefcase' },
  exam: { cats: ['study'], cg: 'study', lens: 'study', icon: 'graduation_cap' },
  startup: { cats: ['business'], cg: 'business', lens: 'business', icon: 'office_building' },
  wealth: { cats: ['money'], cg: 'money', lens: 'money', icon: 'money_bag' },
  move: { cats: ['travel'], cg: 'move', lens: 'move', icon: 'house' },
  people: { cats: ['people'], cg: 'people', lens: 'people', partner: 1, icon: 'handshake' },
} as const;

export type Concern = keyof typeof SPECS;
export const CN: Record<Concern, ConcernSpec> = SPECS;
/** In the order of every list, which also settles ties. */
export const CONCERNS = Object.keys(SPECS) as Concern[];
export const isConcern = (key: unknown): key is Concern => CONCERNS.includes(key as Concern);

export function cnScore(concern: Concern, { cats: scores }: Pick<PeriodFortune, 'cats'>): number {
  const { cats } = CN[concern];
  return Math.round(mean(cats.map(cat => scores[cat].score)));
}

/** 0 is the best. */
export type AnswerLevel = 0 | 1 | 2;
/** These two cut the one-year scores of many people into rough thirds. */
export const CN_GO = 76;
export const CN_MID = 71;
export const cnLevel = (score: number): AnswerLevel => (score >= CN_GO ? 0 : score >= CN_MID ? 1 : 2);

/** The concern that explains a category's fortune. */
export const LB_CATS: Partial<Record<Category, Concern>> = {
  love: 'newlove',
  money: 'wealth',
  business: 'startup',
  career: 'jobchange',
  study: 'exam',
  people: 'people',
  travel: 'move',
};
/** The report that is offered under it. */
export const CAT_RPT: Partial<Record<Category, Concern>> = { ...LB_CATS, family: 'marriage' };

/** The reports that are sold alone, and together as the all-in-one. */
export type SingleReport = Concern | 'match' | 'newyear';
export type ReportGroup = readonly [id: string, label: string, products: readonly SingleReport[]];
export const cnAllList = (groups: readonly ReportGroup[]): SingleReport[] => groups.flatMap(([, , keys]) => keys);

/** The reports that only the all-in-one has. */
export const CN_EXTRA = ['astro', 'tti', 'group'] as const;
export type ExtraReport = (typeof CN_EXTRA)[number];
