/*
 * Checks the fortune pages and the birth chart as a user meets them. The tests set the clock or
 * the saved person first, open a route, and compare texts, links and scores across pages, so that
 * one page cannot contradict another. The helper told gathers a fortune into a plain object, which
 * lets two days be compared as a whole.
 */
import type { Page } from '@playwright/test';
import { MINA } from '../mina.ts';
import { at, expect, expectWhole, known, openApp, test, visit } from './app.ts';

/** What the screen says of a period, without the names of the period itself. */
async function told(page: Page) {
  // allTextContents takes what is there at that moment without waiting, so the page has to be
  // complete before it is read.
  await expectWhole(page);
  return {
    title: await page.locator('.fort h2').textContent(),
    advice: await page.locator('.fort .tip').textContent(),
    scores: await page.locator('.rn, .sc b').allTextContents(),
    lines: await page.locator('.list small').allTextContents(),
  };
}

test('tomorrow keeps its word when it comes', async ({ page }) => {
  await at(page, '2026-10-21T08:00:00');
  await openApp(page, { state: known(), route: 'fortune-today' });
  await page.getByRole('link', { name: '내일' }).click();
  await expect(page.locator('.when')).toContainText('10월 22일 (목)');
  const promised = await told(page);
  // Two empty lists would be equal as well, so the number of scores is pinned before the days are
  // compared.
  expect(promised.scores).toHaveLength(10);
  await at(page, '2026-10-22T08:00:00');
  await visit(page, 'fortune-today');
  // Both readings are of 22 October, first under the tab for tomorrow, now under the one for
  // today.
  await expect(page.locator('.seg .on')).toHaveText('오늘');
  expect(await told(page)).toEqual(promised);
});

// Each route falls back when a part is absent or doesn't fit: no period means today, no category
// means love. The overall fortune is no category of its own here, so luck-total-year shows love
// too, but keeps the year, also in its way back.
for (const [route, title, period, back] of [
  ['fortune', '운세', '오늘', 'home'],
  ['fortune-week', '운세', '오늘', 'home'],
  ['luck', '연애운', '오늘', 'fortune-today'],
  ['luck-money', '금전운', '오늘', 'fortune-today'],
  ['luck-total-year', '연애운', '올해', 'fortune-year'],
] as const) {
  test(`#${route} shows ${title} for ${period}`, async ({ page }) => {
    await openApp(page, { state: known(), route });
    await expect(page.locator('#top .ttl')).toHaveText(title);
    await expect(page.locator('.seg [aria-current]')).toHaveText(period);
    await expect(page.locator('#top .back')).toHaveAttribute('href', `#${back}`);
  });
}

test('a category leads to the others of its period', async ({ page }) => {
  await openApp(page, { state: known(), route: 'fortune-month' });
  const career = page.locator('.row', { hasText: '직장운' });
  const score = await career.locator('.sc b').textContent();
  await career.click();
  await expect(page.locator('.rn')).toHaveText(score!);
  await expect(page.locator('.cats a')).toHaveCount(9);
  await page.locator('.cats a', { hasText: '컨디션' }).click();
  await expect(page).toHaveURL(/#luck-condition-month$/);
  await expect(page.locator('.fort')).toContainText('꼭 전문가와 상의하세요');
  // The overall fortune lives on the fortune page, so this link leaves the luck routes while the
  // month stays.
  await page.locator('.cats a', { hasText: '총운' }).click();
  await expect(page).toHaveURL(/#fortune-month$/);
});

test('the chart tells what it is made of, and why', async ({ page }) => {
  await openApp(page, { state: known(), route: 'saju' });
  // The pillars read hour, day, month, year. The hour shows the correction at work: 21:30 by the
  // clock would fall in the hour of 亥, which begins at 21:00, but 20:58 by the sun is still 戌.
  expect((await page.locator('.pillars .hj').allTextContents()).join('')).toBe('庚戌丁酉乙亥己巳');
  await expect(page.locator('.meta')).toHaveText([
    '양력 1989.12.3 · 음력 11.6 · 21:30 · 서울 중구',
    '시각 보정 -32분 → 태양시 20:58',
  ]);
  await page.locator('.trustline').click();
  await expect(page.locator('.facts').first()).toContainText('시계 21:30 → 태양시 20:58 (−32분)');
  await page.getByRole('link', { name: '미나님의 사주팔자' }).click();
  await expect(page).toHaveURL(/#saju$/);
});

test('an unknown birth time leaves the hour open and leads to the form', async ({ page }) => {
  await openApp(page, { state: known({ people: [{ ...MINA, timeUnknown: true }] }), route: 'saju' });
  // Of the two lines about the birth one remains, as there is no time to correct.
  await expect(page.locator('.meta')).toHaveCount(1);
  await page.locator('.pillars .none').first().click();
  await expect(page).toHaveURL(/#person-p1$/);
});

test('a birth around midnight shows the day of the other rule too', async ({ page }) => {
  // By the sun it was 23:48 on the day before.
  await openApp(page, { state: known({ people: [{ ...MINA, h: 0, mi: 20 }] }), route: 'saju' });
  await expect(page.locator('.notes')).toContainText('밤 11시대 출생이라');
});
