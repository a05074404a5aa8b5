import { balance } from '../../fortune.ts';

/** `el` is the element's index, `lv` the level from which she can be met. Each element has one for level 0. */
export const FAIRIES = [
  { id: 'chorong', el: 0, lv: 0 },
  { id: 'harang', el: 1, lv: 0 },
  { id: 'nuri', el: 2, lv: 0 },
  { id: 'eunbi', el: 3, lv: 0 },
  { id: 'ara', el: 4, lv: 0 },
  { id: 'daon', el: 0, lv: 3 },
  { id: 'chaeni', el: 1, lv: 5 },
  { id: 'tori', el: 3, lv: 7 },
  { id: 'seola', el: 4, lv: 9 },
  { id: 'mir', el: 2, lv: 12 },
] as const;

export type FairyEntry = (typeof FAIRIES)[number];

/** The one who brings what a chart has least of. */
export const fairyRec = ({ elements }: { elements: readonly number[] }): FairyEntry =>
  FAIRIES.find(({ el, lv }) => !lv && el === balance(elements).weak)!;

/** A file of `img/`. */
export const fairyImg = ({ id }: FairyEntry, small = false): string => `spirit/${id}${small ? '_sm' : ''}.png`;

/** The affection at which each stage of growth begins. */
const STAGE_AT = [0, 30, 90, 210];

export const fairyStage = (love: number): number => STAGE_AT.findLastIndex(least => love >= least);

/** The way to the next stage; nothing is missing at the last. */
export function growth(love: number): { percent: number; missing: number } {
  const [from, to] = STAGE_AT.slice(fairyStage(love)) as [number, number?];
  return to
    ? { percent: Math.round(((love - from) * 100) / (to - from)), missing: to - love }
    : { percent: 100, missing: 0 };
}
