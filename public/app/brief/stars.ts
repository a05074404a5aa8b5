import { type ChartResult, type Pillar, STEM_ELEMENT, solarToLunar, type Ymd } from '../../engine/manse.ts';
import { balance, type PeriodFortune, stemsCombine } from '../../fortune.ts';
import type { Pack } from '../../lang/index.ts';
import type { PersonRecord } from '../shell/state.ts';

/** The two branches that bring the noble star, by the stem of the birth day. */
const GWIIN = [
  [1, 7],
  [0, 8],
  [11, 9],
  [11, 9],
  [1, 7],
  [0, 8],
  [1, 7],
  [6, 2],
  [5, 3],
  [5, 3],
];

/** A mark that a day makes on a person's chart. */
export interface DayStar {
  key: keyof Pack['BRIEFX']['stars'];
  /** Of the two stars that stand for an element. */
  element?: number;
}

/** Somebody born in a leap month has the birthday in the regular month of its number. */
function isBirthday({ calendar, m, d }: PersonRecord, date: Ymd): boolean {
  if (calendar === 'solar') return date.m === m && date.d === d;
  try {
    const lunar = solarToLunar(date.y, date.m, date.d);
    return !lunar.leap && lunar.m === m && lunar.d === d;
  } catch {
    return false; // past the end of the lunar tables
  }
}

/** The first three stars of a day, the rarest first. */
export function dayStars(
  person: PersonRecord,
  { pillars, elements }: Pick<ChartResult, 'pillars' | 'elements'>,
  day: Pillar,
  { relDay, dohwa, yeokma }: Pick<PeriodFortune, 'relDay' | 'dohwa' | 'yeokma'>,
  date: Ymd,
): DayStar[] {
  const mine = pillars.day;
  const own = day.idx === mine.idx;
  const element = STEM_ELEMENT[day.stem]!;
  const { strong, weak } = balance(elements);
  const stars: (DayStar | false | null)[] = [
    isBirthday(person, date) && { key: 'birthday' },
    own && { key: 'myday' },
    GWIIN[mine.stem]!.includes(day.branch) && { key: 'gwiin' },
    stemsCombine(day.stem, mine.stem) && { key: 'stemhap' },
    relDay && !own && { key: relDay },
    dohwa && { key: 'dohwa' },
    yeokma && { key: 'yeokma' },
    element === weak && { key: 'fill', element },
    element === strong && element !== weak && { key: 'over', element },
  ];
  return stars.filter(star => !!star).slice(0, 3);
}
