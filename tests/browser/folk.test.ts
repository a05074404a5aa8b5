/*
 * Checks the folk screens against values that can be worked out by hand: the lines of a hexagram,
 * the cycles and digits of a birth date, and a dream search. Time is set before the app opens,
 * because the hexagram and the cycles depend on the day.
 */
import { at, expect, known, openApp, test, visit } from './app.ts';

const example = known({ people: [], active: null, demo: true });

test('the hexagram of the day is drawn from its top line down', async ({ page }) => {
  await at(page, '2025-01-01T09:00');
  await openApp(page, { state: example, route: 'iching' });
  await expect(page.locator('.fk-gua small')).toHaveText('64괘');
  await expect(page.locator('.fk-gua h2')).toHaveText('미제(未濟)');
  await expect(page.locator('.fk-lines i')).toHaveClass(['yang', 'yin', 'yang', 'yin', 'yang', 'yin']);
});

test('biorhythm and life number go by the solar birth date', async ({ page }) => {
  await at(page, '1989-12-26T09:00');
  await openApp(page, { state: example, route: 'bio' });
  // These fit a birth on 3 December 1989, 23 days earlier: a whole 23-day cycle gives 0%,
  // sin(2π·23/28) = -0.90 and sin(2π·23/33) = -0.945. The digits 1+9+8+9+1+2+3 make the 33 below.
  await expect(page.locator('.fk-bio dd')).toHaveText(['0%전환일', '-90%저조기', '-95%저조기']);
  const points = (await page.locator('.fk-bio path').first().getAttribute('d'))!.split('L');
  expect([points.length, points[7]]).toEqual([31, '74.7 60.0']);
  await visit(page, 'lifenum');
  await expect(page.locator('.fk-number .score')).toHaveText('33');
});

test('a dream is looked up, and the query stays as it was typed', async ({ page }) => {
  await openApp(page, { state: known(), route: 'dream' });
  const found = page.locator('.fk-dreams b');
  await expect(found).toHaveCount(31);
  await page.fill('#dream-q', ' "뱀"과 돼지 ');
  await page.keyboard.press('Enter');
  await visit(page, 'bio');
  await visit(page, 'dream');
  await expect(page.locator('#dream-q')).toHaveValue(' "뱀"과 돼지 ');
  // Quotes, spaces and the particle do not hinder the search, and the finds don't follow the order
  // of the query.
  await expect(found).toHaveText(['돼지 꿈', '뱀 꿈']);
  await page.fill('#dream-q', '우주선');
  await page.click('#dreamform button');
  await expect(page.locator('#view [role="status"]')).toContainText('아직 사전에 없는');
});
