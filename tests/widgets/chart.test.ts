/*
 * Checks the markup of the score ring, the pillars, the element bars and the grid of twelve
 * blocks. Cards are rendered from one computed chart and then read as plain words or searched for
 * attributes. Language and configuration are shared state that rendering reads, so tests that
 * change them set them back.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import { sjGrid } from '../../public/app/people/blocks.ts';
import type { Html } from '../../public/app/shell/html.ts';
import { bindLang } from '../../public/app/shell/language.ts';
import { barsCard, pillarsCard } from '../../public/app/widgets/chart.ts';
import { ring } from '../../public/app/widgets/ring.ts';
import { CONFIG } from '../../public/config.ts';
import { computeSaju } from '../../public/engine/manse.ts';
import { fakePage } from '../device.ts';

beforeAll(fakePage);
afterEach(() => bindLang('ko'));

/** The words of some markup, one space between them. */
const words = ({ source }: Html): string =>
  source
    .replace(/<[^>]*>/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();

// Year 己巳, month 乙亥, day 丁酉, hour 庚戌.
const birth = { y: 1989, m: 12, d: 3, h: 21, mi: 30 };
const chart = computeSaju(birth);

test.each([
  [0, '0.0 276.5'],
  [85, '235.0 276.5'],
  [100, '276.5 276.5'],
])('a score of %i draws an arc of %s', (score, dash) => {
  // The full length of 276.5 is that of a circle of radius 44; a score of 85 draws 0.85 × 276.46 =
  // 235.0 of it.
  expect(ring(score).text).toContain(`stroke-dasharray="${dash}"`);
  expect(ring(score).text).toContain(`aria-label="${score}점"`);
});

test('the four pillars stand from hour to year, each character under its ten god', () => {
  // The day's stem stands for the person, so it is marked 나 where the others have a ten god.
  expect(words(pillarsCard(chart))).toBe(
    '時 시주 정재 庚 경 금+ 상관 戌 술 토 · 개 日 일주 나 丁 정 화− 편재 酉 유 금 · 닭 ' +
      '月 월주 편인 乙 을 목− 정관 亥 해 수 · 돼지 年 연주 식신 己 기 토− 겁재 巳 사 화 · 뱀',
  );
  const cells = [...pillarsCard(chart, { taps: true }).text.matchAll(/data-cell="([^"]+)"/g)].map(([, key]) => key);
  expect(cells).toEqual(['hour', 'day', 'month', 'year'].flatMap(name => [`${name}-stem`, `${name}-branch`]));
});

test('an unknown hour leaves its place open, or leads to where it can be added', () => {
  const unknown = computeSaju({ ...birth, timeUnknown: true });
  expect(words(pillarsCard(unknown))).toMatch(/^時 시주 \? 모름 \? 모름 日 일주 나 丁/);
  const open = pillarsCard(unknown, { addTime: '#person-p1' });
  expect(words(open)).toMatch(/^時 시주 ＋ 시각 넣기 \? 대략이라도 OK 日/);
  // Both open places of the hour, stem and branch, carry the link.
  expect(open.text.match(/href="#person-p1"/g)).toHaveLength(2);
});

// 20 December 1985 lay in the year of the ox and the month of the rat.
test('an animal that is also the reading isn’t named twice', async () => {
  // The language has to be in place before the card is rendered, hence the await.
  await bindLang('ja');
  // The ox is read うし, which is also its name, so the line ends without it; the rat's reading ね
  // differs from ねずみ, and both are shown.
  expect(words(pillarsCard(computeSaju({ y: 1985, m: 12, d: 20, h: 12 })))).toMatch(/子 ね 水 · ねずみ .* 丑 うし 土$/);
  await bindLang('en');
  expect(words(pillarsCard(computeSaju({ y: 1985, m: 12, d: 20, h: 12 })))).toMatch(/子 Zi Water · Rat .* Earth · Ox$/);
});

test('the fullest element fills its bar; of equal ones the earlier counts', () => {
  // Widths are shares of the largest count, so 1 of 2 gives 50. Wood, fire and earth tie here, and
  // wood is named as the first.
  const card = barsCard({ ...chart, elements: [2, 2, 2, 0, 1] });
  expect([...card.text.matchAll(/inline-size:([\d.]+)%/g)].map(([, width]) => Number(width))).toEqual([
    100, 100, 100, 0, 50,
  ]);
  expect(words(card)).toContain('목이 2개로 많고, 금은 하나도 없어요.');
  expect(words(barsCard({ ...chart, elements: [2, 2, 2, 1, 1] }))).toContain('금이 1개로 적어요.');
});

test.each(['ko', 'ja', 'en'] as const)('without paid screens the note in %s speaks of none', async lang => {
  await bindLang(lang);
  const note = () => /class="fine">([^<]+)/.exec(barsCard(chart).text)![1]!;
  // The full note is taken before the switch, to show that the short one is its beginning and a
  // single sentence.
  const whole = note();
  CONFIG.NO_PAY = true;
  expect(note()).toMatch(/^[^.。]+[.。]$/);
  expect(whole.startsWith(note())).toBe(true);
  CONFIG.NO_PAY = false;
});

test('of the twelve blocks at most one is chosen', () => {
  expect(sjGrid().text).not.toContain('class="on"');
  // Block 0 must be chosen too, so the index can't be tested for truthiness.
  expect(sjGrid(0).text).toMatch(/data-i="0" class="on"/);
  expect(sjGrid(0).text.match(/data-act="sj"/g)).toHaveLength(12);
});
