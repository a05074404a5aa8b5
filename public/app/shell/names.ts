import { gzHanja, type Pillar, STEM_ELEMENT, STEM_HANJA } from '../../engine/manse.ts';
import type { God } from '../../fortune.ts';
import { clock } from './date.ts';
import { L, NAMES, UI } from './language.ts';
import type { PersonRecord } from './state.ts';

// How this language names the things of a chart. Where a pack has a rule of its own, that decides.

export { gzHanja, STEM_HANJA };

export const gzRead = ({ stem, branch }: Pillar): string =>
  NAMES.gzRead?.(stem, branch) ?? NAMES.stems[stem]! + NAMES.branches[branch]!;

/** A pillar with its reading and its characters. */
export function gzBoth(pillar: Pillar): string {
  const read = gzRead(pillar);
  const hanja = gzHanja(pillar);
  return NAMES.gzBoth?.(read, hanja) ?? `${read}(${hanja})`;
}

export function stemEl(stem: number): string {
  const name = NAMES.stems[stem]!;
  const element = NAMES.elements[STEM_ELEMENT[stem]!]!;
  return NAMES.stemEl?.(name, element) ?? name + element;
}

/** The sign of yang or yin. The second one is a minus, as wide as the plus. */
export const pm = (yang: boolean): string => (yang ? '+' : '−');

/** The name that stands beside an element's character; empty where both are the same. */
export const elSub = (element: number): string => (NAMES.sameAsHanja ? '' : NAMES.elements[element]!);

export const godName = (god: God): string => NAMES.tenGods[god][0]!;
export const godBoth = (god: God): string => {
  const pair = NAMES.tenGods[god] as [string, string];
  return NAMES.godBoth?.(pair) ?? pair.join(' ');
};

/** The time that stands for one of the twelve two-hour blocks. The rat hour's lies after midnight, on the birth date. */
export const sjMid = (block: number): { h: number; mi: number } =>
  L.SIJIN.mid?.(block) ?? (block === 0 ? { h: 0, mi: 40 } : { h: 2 * block, mi: 30 });

/** The calendar of a birth date as it was entered; empty for the solar one, which goes without saying. */
export const calendarLabel = ({ calendar, leap }: Pick<PersonRecord, 'calendar' | 'leap'>): string =>
  calendar === 'lunar' ? [UI.form.lunar, ...(leap ? [UI.form.leap] : [])].join(' ') : '';

type BirthTime = Pick<PersonRecord, 'timeUnknown' | 'timeApprox' | 'h' | 'mi'>;

export function timeLabel({ timeUnknown, timeApprox, h, mi }: BirthTime): string {
  if (timeUnknown) return UI.form.timeUnknown;
  const block = L.SIJIN.list[timeApprox ?? -1];
  return block ? L.SIJIN.approx(block[0]!) : clock(h, mi);
}
