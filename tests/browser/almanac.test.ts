/*
 * These journeys fix the page's clock at a chosen Korean moment, open the app with a stored state,
 * move by route and compare the text on the calendar and almanac screens. Most expected values are
 * worked-out dates, picked near a boundary: a leap month, the start of spring, the first and the
 * last month on offer. A clock set after opening shows only on a screen that is drawn later, so a
 * visit follows each such change.
 */
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { act, at, expect, known, openApp, test, visit } from './app.ts';

const caption = '.monthbar h2';
/**
 * Goes by position in the month bar: -1 gives the first button, 1 the second. A further button in
 * front of them would shift both.
 */
const arrow = (step: -1 | 1) => `.monthbar button >> nth=${step < 0 ? 0 : 1}`;
const day = (d: number) => `[data-day="${d}"]`;

test('the calendar shows pillars, lunar dates and terms, and opens a day', async ({ page }) => {
  await at(page, '2025-07-10T09:00');
  await openApp(page, { state: known(), route: 'calendar' });
  await expect(page.locator('.weeks [aria-current] b')).toHaveText('10');
  // 7 July carries a solar term, and its name takes the place of the lunar date. 25 July opens the
  // leap sixth month, hence 6.1 with the leap mark.
  await expect(page.locator(`${day(7)} small`)).toHaveText('소서');
  await expect(page.locator(`${day(25)} small`)).toHaveText('윤달6.1');
  await page.click(arrow(1));
  // Blanks before the first: 1 August 2025 is a Friday, so a week that begins on Sunday leaves
  // five.
  await expect(page.locator('.weeks > i')).toHaveCount(5);
  await expect(page.locator('.weeks [aria-current]')).toHaveCount(0);
  // The first of a lunar month too.
  await expect(page.locator(`${day(23)} small`)).toHaveText('처서');
  await page.click(day(1));
  await expect(page.locator('#sheet h2')).toHaveText('8월 1일 (금)');
  // Seven days after the leap 6.1 of 25 July, hence 6.8.
  await expect(page.locator('#sheet .fine')).toHaveText('음력 윤달 6.8 · 임인(壬寅)');
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await page.click('.weeks .good >> nth=0');
  expect(Number(await page.locator('#sheet .rn').textContent())).toBeGreaterThanOrEqual(87);

  await visit(page, 'sonday');
  // The calendar was left in August, yet this screen starts at the current month. Neither takes
  // over the other's month, as the return to the calendar below shows.
  await expect(page.locator(caption)).toHaveText('2025년 7월');
  await page.click(arrow(1));
  // Lunar days that end in 9 or 0: leap 6.9, 6.10, 6.19, 6.20 and 6.29, then 7.9. The leap month
  // has no 30th, since 7.1 falls on 23 August.
  await expect(page.locator('.gd time b')).toHaveText([2, 3, 12, 13, 22, 31].map(d => `8.${d}`));
  await visit(page, 'calendar');
  await expect(page.locator(caption)).toHaveText('2025년 8월');
});

for (const [moment, step, last, next] of [
  ['1900-01-15T12:00', -1, '1900年1月', '1900年2月'],
  ['2100-12-15T12:00', 1, '2100年12月', '2100年11月'],
] as const) {
  test(`the month screens end at ${last}`, async ({ page }) => {
    await openApp(page, { state: known({ lang: 'ja' }), route: 'more' });
    await at(page, moment);
    for (const route of ['calendar', 'sonday', 'kaiun']) {
      await visit(page, route);
      // A real click would wait for a button that is enabled and uncovered. The bare event arrives
      // regardless, so the caption must hold even then.
      await page.locator(arrow(step)).dispatchEvent('click');
      await expect(page.locator(caption)).toHaveText(last);
      await page.click(arrow(step < 0 ? 1 : -1));
      await expect(page.locator(caption)).toHaveText(next);
    }
  });
}

test('samjae and the directions keep the old year until the start of spring', async ({ page }) => {
  await at(page, '2025-01-20T09:00');
  await openApp(page, { state: known({ people: [{ ...MINA, y: 1996 }] }), route: 'samjae' });
  // Spring starts in early February, so 20 January still counts as 2024, the last of the three
  // years for rat, dragon and monkey. By 10 February it is 2025, and the next three begin in 2034.
  await expect(page.locator('.al-verdict h2')).toHaveText('올해는 날삼재예요');
  await expect(page.locator('.al-animals li:has(.caution) span')).toHaveText(['쥐 나', '용', '원숭이']);
  await visit(page, 'direction');
  await expect(page.locator('.al-compass .care')).toHaveText(['북쪽 대장군 방위', '남쪽 삼살 방위']);
  await at(page, '2025-02-10T09:00');
  await visit(page, 'samjae');
  await expect(page.locator('.al-verdict h2')).toContainText('2034년부터 2036년까지');
  await visit(page, 'direction');
  // One element now bears both warnings, where the year before had two in opposite directions.
  await expect(page.locator('.al-compass .care')).toHaveText(['동쪽 대장군 방위삼살 방위']);
});

test('in Japanese, home tells today’s lucky days and leads to the almanac', async ({ page }) => {
  await at(page, '2026-03-05T09:00');
  await openApp(page, { state: known({ lang: 'ja' }) });
  const card = page.locator('.bigm[href="#kaiun"]');
  await expect(card).toContainText('✨ 今日は「天赦日・一粒万倍日・寅の日・大安」です');
  await card.click();
  await expect(page.locator('.al-day[aria-current] .al-tag')).toHaveCount(4);
  await expect(page.locator('.al-best p').first()).toContainText('3月5日（木）');
  await page.click(`${act('kaiunmv')}[data-d="1"]`);
  await expect(page.locator('.al-day[aria-current]')).toHaveCount(0);
  // The list has moved on a month and marks no day as current, but the heading stays with today.
  await expect(page.locator('.al-today h2')).toContainText('3/5（木）・戊寅・大安');

  await at(page, '2026-01-20T09:00');
  await visit(page, 'tenchu');
  await expect(page.locator('.al-name')).toHaveText('辰巳天中殺');
  // 20 January 2026 also lies before spring, so the year told is still 2025.
  await expect(page.locator('#view')).toContainText('2025年は、天中殺の年にあたります。今回は2024年と2025年');
  await visit(page, 'kyusei');
  await expect(page.locator('.al-period h2')).toHaveText(['2025年の年盤（二黒土星）', '1月の月盤（九紫火星）']);
  await expect(page.locator('.al-board').first().locator('.care')).toHaveText([
    /南西.*暗剣殺/s,
    /北東.*五黄殺/s,
    /北西.*歳破/s,
  ]);
  await expect(page.locator('.al-board').last()).toContainText('月破');
});

test('the example person has no days of their own among the lucky days', async ({ page }) => {
  await openApp(page, { state: known({ lang: 'ja', people: [], active: null, demo: true }), route: 'kaiun' });
  // Wait for the list first: a count of zero would also hold on a screen not yet drawn.
  await expect(page.locator('.al-day').first()).toBeVisible();
  await expect(page.locator('.al-day .new')).toHaveCount(0);
});

test('other languages show the menu in place of the Japanese almanac', async ({ page }) => {
  await openApp(page, { state: known(), route: 'more' });
  for (const route of ['kaiun', 'tenchu', 'kyusei']) {
    await visit(page, route);
    await expect(page.locator('#top .ttl')).toHaveText('모든 운세');
  }
});
