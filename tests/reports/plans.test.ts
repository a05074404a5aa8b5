import { describe, expect, test } from 'vitest';
import { BRANCH_HANJA, computeSaju, gzHanja } from '../../public/engine/manse.ts';
import * as ko from '../../public/lang/ko.ts';
import { HEALTH } from '../../public/lang/ko_health.ts';
import { PREM } from '../../public/lang/ko_premium.ts';
import { YS } from '../../public/lang/ko_ys.ts';
import { filledBy, isWonjin, monthTogether, scarceInBoth } from '../../public/ys/couple.ts';
import { healthPlan } from '../../public/ys/health.ts';
import { reportMonths } from '../../public/ys/months.ts';
import { innerTies, strengthOf } from '../../public/ys/nature.ts';
import { first1, nyPlan } from '../../public/ys/plan.ts';
import { reportPillar } from '../../public/ys/year.ts';
import { chartOf } from '../charts.ts';

const TEXTS = { ...ko, PREM, YS, HEALTH };

test('2027 is 丁未, with the months from 壬寅 in February to 癸丑 in January', () => {
  expect(gzHanja(reportPillar())).toBe('丁未');
  expect(reportMonths().map(({ y, m, pillar }) => `${y % 100}.${m}${gzHanja(pillar)}`)).toEqual(
    '27.2壬寅 27.3癸卯 27.4甲辰 27.5乙巳 27.6丙午 27.7丁未 27.8戊申 27.9己酉 27.10庚戌 27.11辛亥 27.12壬子 28.1癸丑'.split(
      ' ',
    ),
  );
});

test('each month begins on the day that its text names', () => {
  for (const { i, y, m, pillar } of reportMonths()) {
    const d = Number(/\/(\d+)/.exec(PREM.MONTHS[i]![1])![1]);
    const monthOn = (day: number) => computeSaju({ y, m, d: day, h: 23, mi: 59 }).pillars.month.idx;
    expect([monthOn(d - 1) === pillar.idx, monthOn(d) === pillar.idx], `${m}/${d}`).toEqual([false, true]);
  }
});

test.each([
  ['하나예요. 둘이에요.', '하나예요.'],
  ['  About 3.5 times! Or more.', 'About 3.5 times!'],
  ['ひとつ。ふたつ。', 'ひとつ。'],
  [' no end ', 'no end'],
  ['no end\nuntil here. More', 'no end\nuntil here. More'],
])('the first sentence of %j', (text, first) => expect(first1(text)).toBe(first));

test.each([
  ['6 of 9', '甲子 丙寅 甲子 庚午', 'strong', [1, 2]],
  ['5 of 9', '甲子 丙寅 甲戌 庚午', 'mid', [2]],
  ['4 of 9', '甲子 庚午 甲寅 戊辰', 'mid', [1]],
  ['3 of 9', '甲子 庚午 甲戌 戊辰', 'weak', [4, 0]],
  ['4 of 7', '甲子 庚午 甲寅', 'strong', [1, 2]],
  ['3 of 7', '甲子 庚午 甲戌', 'mid', [1]],
  ['2 of 7', '丙子 庚午 甲戌', 'weak', [4, 0]],
])('a chart with %s supporters', (_, characters, kind, helps) => {
  expect(strengthOf(chartOf(characters))).toEqual({ kind, helps });
});

test.each([
  ['甲子 丁丑 甲寅', ['hap']],
  ['甲子 丙寅 甲辰', ['hap']],
  ['甲子 丙寅 甲子', ['calm']],
  ['甲子 丁卯 甲子 庚午', ['chung']],
  ['甲子 丙寅 甲子 庚午', ['hap', 'chung']],
])('the ties within %s', (characters, ties) => expect(innerTies(chartOf(characters))).toEqual(ties));

describe('the plan of the year', () => {
  const plan = (characters: string) => nyPlan(TEXTS, chartOf(characters), 'f', '미나');

  test.each([
    ['甲午', PREM.YREL.hap],
    ['乙卯', PREM.YREL.samhap],
    ['乙亥', PREM.YREL.samhap],
    ['乙丑', YS.gArm(PREM.DM[1].strengths[0])],
    ['乙未', YS.gArm(PREM.DM[1].strengths[0])],
    ['甲子', YS.gArm(PREM.DM[0].strengths[0])],
  ])('its fourth good point for the day %s', (day, point) => expect(plan(`甲子 丙寅 ${day}`).good[3]).toBe(point));

  // 丁 in 丁未 starts from 73: fire as the fullest element costs 4, a clash with the year of birth 3.
  test.each([
    ['己巳 乙亥 丁酉 庚戌', 69, '지금 다져'],
    ['己丑 壬申 丁酉 庚戌', 70, '좋은 흐름'],
  ])('%s scores %i and closes accordingly', (characters, score, closing) => {
    const { sum } = plan(characters);
    expect(sum.good[0]).toContain(`${score}점`);
    expect(sum.end).toContain(closing);
  });

  // By score the months of this chart are April (97), September (88), then May and October (84); March has 60.
  test('it names the best months in calendar order, the earlier of equal ones, and the lowest', () => {
    const { good, care } = plan('己巳 乙亥 丁酉 庚戌');
    expect(good[2]).toContain(' 4월, 5월, 9월이에요');
    expect(care).toMatch(/금전운\(65점\)은 .* 3월에는/);
  });
});

test('the seasons of the fullest and the scarcest element get movement and habit, the others food', () => {
  const { seasons, mine, restM } = healthPlan(TEXTS, chartOf('己巳 乙亥 丁酉 庚戌'), 'f', '미나');
  const [wood, fire, ...others] = HEALTH.el;
  const wanted = [wood.habit, fire.move, ...others.map(({ food }) => food)];
  for (const [i, [, line]] of seasons.entries()) expect(line).toContain(wanted[i]);
  expect(mine).toContain(wood.habit);
  expect(restM).toMatch(/^3월과 2028년 1월에는/);
});

describe('two charts', () => {
  test('six pairs of animals are wonjin, in either order', () => {
    const animals = [...BRANCH_HANJA];
    const pairs = animals.flatMap((one, a) => animals.flatMap((other, b) => (isWonjin(a, b) ? [one + other] : [])));
    expect(pairs.join(' ')).toBe('子未 丑午 寅酉 卯申 辰亥 巳戌 午丑 未子 申卯 酉寅 戌巳 亥辰');
  });

  test.each([
    [80, 80, 'good'],
    [97, 79, null],
    [67, 67, null],
    [97, 66, 'care'],
  ])('a month of %i and %i', (a, b, kind) => expect(monthTogether(a, b)).toBe(kind));

  test('only the scarcest elements are filled, by two or more', () => {
    const [mine, theirs] = [
      [0, 0, 1, 4, 3],
      [2, 1, 3, 1, 1],
    ];
    expect([filledBy(mine, theirs), scarceInBoth(mine, theirs)]).toEqual([[0], [1]]);
  });
});
