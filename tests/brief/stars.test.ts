/*
 * Checks which stars a day brings to a person. The helper builds a small chart and a fortune from
 * two pillars and returns the star keys in order, so each test states only what matters to it. The
 * order counts, because a day shows at most three stars.
 */
import { expect, test } from 'vitest';
import { dayStars } from '../../public/app/brief/stars.ts';
import type { PersonRecord } from '../../public/app/shell/state.ts';
import { BRANCH_HANJA, gz, gzHanja, STEM_HANJA } from '../../public/engine/manse.ts';
import { periodFortune } from '../../public/fortune.ts';
import { pillar } from '../charts.ts';
import { MINA } from '../mina.ts';

interface Given {
  /** Day pillar of the person; the year's brings no star of its own. */
  born: string;
  day: string;
  /** Wood, fire, earth, metal, water. */
  elements?: number[];
  /**
   * Replaces parts of the sample person's birth, which matters for birthdays alone here.
   */
  birth?: Partial<PersonRecord>;
  date?: [number, number, number];
}

/** Keys of the stars; those of an element with its number. */
function stars({ born, day, elements = [2, 2, 2, 0, 2], birth, date: [y, m, d] = [2026, 7, 1] }: Given): string[] {
  // Year and month repeat the day pillar and the hour is unknown, so no other pillar brings in a
  // branch of its own.
  const pillars = { day: pillar(born), year: pillar(born), month: pillar(born), hour: null };
  const today = pillar(day);
  const fortune = periodFortune({ pillars, elements }, today);
  const found = dayStars({ ...MINA, ...birth }, { pillars, elements }, today, fortune, { y, m, d });
  return found.map(({ key, element = '' }) => key + element);
}

// The default counts lack metal, so a 辛酉 day brings fill3. With five equal counts the first, wood,
// is taken as missing, and 甲戌 fills it; a 庚戌 day then brings no star for its metal.
test.each<[string, Given, string[]]>([
  ['the first three of more', { born: '丁酉', day: '丁酉', date: [2026, 12, 3] }, ['birthday', 'myday', 'gwiin']],
  ['one’s own day is not the same seat too', { born: '甲子', day: '甲子' }, ['myday', 'over0']],
  ['the same seat alone', { born: '甲子', day: '丙子' }, ['same']],
  ['paired stems and paired branches', { born: '甲子', day: '己丑' }, ['gwiin', 'stemhap', 'hap']],
  ['a clash and the way out', { born: '乙巳', day: '丁亥' }, ['chung', 'yeokma']],
  ['charm and the element that is missing', { born: '甲申', day: '辛酉' }, ['dohwa', 'fill3']],
  ['five equal counts lack wood', { born: '壬寅', day: '甲戌', elements: [1, 1, 1, 1, 1] }, ['samhap', 'fill0']],
  ['and have too much of nothing', { born: '壬寅', day: '庚戌', elements: [1, 1, 1, 1, 1] }, ['samhap']],
  ['a quiet day', { born: '甲子', day: '戊戌', elements: [1, 2, 1, 0, 4] }, []],
])('%s', (_, given, expected) => {
  expect(stars(given)).toEqual(expected);
});

// As the old verse has it: 甲戊庚牛羊, 乙己鼠猴鄕, 丙丁豬雞位, 壬癸兔蛇藏, 六辛逢馬虎.
test.each([
  ['甲戊庚', '丑未'],
  ['乙己', '子申'],
  ['丙丁', '酉亥'],
  ['壬癸', '卯巳'],
  ['辛', '寅午'],
])('the noble star of %s sits on %s', (stems, branches) => {
  for (const stem of stems) {
    // The first pair with the stem will do.
    const own = Array.from({ length: 60 }, (_, i) => gz(i)).find(p => STEM_HANJA[p.stem] === stem)!;
    // The first twelve pairs hold each branch once and in order, which is why the expected
    // branches are listed by number and not as the verse has them.
    const noble = Array.from({ length: 12 }, (_, i) => gz(i)).filter(day =>
      stars({ born: gzHanja(own), day: gzHanja(day) }).includes('gwiin'),
    );
    expect(noble.map(({ branch }) => BRANCH_HANJA[branch]).join('')).toBe(branches);
  }
});

// The sixth month of 2025 began on June 25, its leap month on July 25.
test.each<[string, Given['birth'], [number, number, number], boolean]>([
  ['in a regular month', { calendar: 'lunar', m: 6, d: 1 }, [2025, 6, 25], true],
  ['not in the leap month', { calendar: 'lunar', m: 6, d: 1 }, [2025, 7, 25], false],
  ['of somebody born in a leap month', { calendar: 'lunar', m: 6, d: 1, leap: true }, [2025, 6, 25], true],
  ['on the solar date of the same numbers', { calendar: 'lunar', m: 6, d: 1 }, [2025, 6, 1], false],
  ['past the end of the lunar tables', { calendar: 'lunar', m: 6, d: 1 }, [2200, 6, 25], false],
  ['on February 29', { m: 2, d: 29 }, [2028, 2, 29], true],
])('a birthday %s', (_, birth, date, expected) => {
  // Only the birthday is looked for, so other stars of the day do not matter. A date beyond the
  // lunar tables must give no birthday rather than an error.
  expect(stars({ born: '甲子', day: '戊戌', birth, date }).includes('birthday')).toBe(expected);
});
