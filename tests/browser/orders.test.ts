/*
 * Checks whom a bought report belongs to as people are deleted, unknown or chosen as partners.
 * Orders are put into the stored state before the app opens, and results are read both from the
 * page and from storage. The people are Mina and two others, p2 and p3.
 */
import { act, expect, stored, test, visit } from './app.ts';
import { openOrders, order } from './orders.ts';

test('a deleted person stays in their orders until all is wiped', async ({ page }) => {
  const bought = order('qz1', 'newyear', { who: 'p2' });
  await openOrders(page, 'person-p2', [bought]);
  // The unpaid order lives under a key of its own, so the deletion has to leave the name and birth
  // year in two places.
  await page.evaluate(unpaid => localStorage.setItem('tavik.pending', JSON.stringify(unpaid)), bought);
  await page.locator('[data-del]').click();
  await expect(page).toHaveURL(/#people$/);
  const pending = await page.evaluate(() => JSON.parse(localStorage.getItem('tavik.pending')!));
  const kept = { name: '<b>&', y: 1984 };
  expect([(await stored(page)).orders, pending]).toMatchObject([[{ kept }], { kept }]);
  await visit(page, 'more');
  await page.locator(act('wipe')).click();
  await expect(page.locator('.sheet-box')).toContainText('구매한 리포트도 함께 사라져요.');
  await page.locator(act('wipeyes')).click();
  // 1984 is the birth year of p2. After the deletion the copies in the orders still hold it, so
  // its absence shows that both were wiped.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).not.toContain('1984');
});

test('a report whose owner is unknown belongs to the first who opens it', async ({ page }) => {
  await openOrders(page, 'mine-qz1', [order('qz1', 'newyear', { who: 'gone', opened: 1 })]);
  expect((await stored(page)).orders).toMatchObject([{ who: 'p1', opened: 1 }]);
});

test('the last partner place of an all-in-one is taken after a question, and locks the others out', async ({
  page,
}) => {
  // Four of five places are taken, so the next partner is the fifth. Cancelling for p2 must use up
  // nothing, or p3 couldn't be confirmed.
  await openOrders(page, 'mine-qzall.match', [order('qzall', 'all', { partners: ['a', 'b', 'c', 'd'] })]);
  await page.click('[data-id="p2"]');
  await expect(page.locator('.mr-ask')).toContainText('<b>&님을 상대 5명 가운데 5번째로');
  await page.click(act('cnpx'));
  await expect(page.locator('.mr-ask, #rptbody')).toHaveCount(0);

  await page.click('[data-id="p3"]');
  await page.click('[data-ok]');
  await expect(page.locator('.mr-picker .chip')).toHaveClass([/locked/, /\bon\b/]);
  await expect(page.locator('.mr-picker .fine')).toContainText('지금까지 5명');
  await expect(page.locator('#rptbody')).toBeVisible();
});
