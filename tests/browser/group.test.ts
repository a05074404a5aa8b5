/*
 * Checks the group map through its whole range: three chosen people with their pairs, roles and
 * balance, then fewer than two, then one more than the map holds. Each choice is a tap on a
 * person's button, whose `aria-pressed` tells whether that person is on the map.
 */
import { bornOn, MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { act, expect, expectToast, known, openApp, stored, test } from './app.ts';

test('the map follows the chosen people', async ({ page }) => {
  await openApp(page, { state: known({ people: [MINA, bornOn(1), bornOn(2)] }), route: 'group' });
  await expect(page.locator('.grp-name')).toHaveText(['미나 ★', '친구1', '친구2']);
  await expect(page.locator('.grp-hj')).toHaveText(['丁', '戊', '己']);
  // The name and the score run together: "친구184점" is 친구1 with 84점. Three people would make three
  // pairs, but two are listed.
  await expect(page.locator('.grp-pairs .pair')).toHaveText(['미나 × 친구184점', '친구1 × 친구280점']);
  await expect(page.locator('.grp-roles b')).toHaveText([/분위기 메이커/, /든든한 중재자/, /든든한 중재자/]);
  // Wood, fire, earth, metal, water: 丁 is fire, 戊 and 己 are earth, hence 0, 1, 2, 0, 0.
  await expect(page.locator('.grp-balance b')).toHaveText(['0', '1', '2', '0', '0']);
  await expect(page.locator('.grp-balance + p')).toContainText('「목, 금, 수」');
  await expect(page.locator('.grp-balance + p')).toContainText('「토」, 2명');
  await expectAccessible(page);

  await page.click('[data-id="f1"]');
  await expect(page.locator('[data-id="f1"]')).toHaveAttribute('aria-pressed', 'false');
  await expect(page.locator('.grp-pairs .pair, .grp-rank li')).toHaveCount(2);
  await page.click('[data-id="f2"]');
  await expect(page.locator('#view')).toContainText('두 명부터');
  // One person makes no pair, so map and share button both go; the floating button stays and
  // answers with a toast.
  await expect(page.locator(`.grp-map, ${act('gshare')}`)).toHaveCount(0);
  expect(await stored(page)).toMatchObject({ groupSel: [] });
  await page.click('#sharefab');
  await expectToast(page, '두 명부터', 'part');
});

test('whoever finds no room on the map hears why', async ({ page }) => {
  const friends = [1, 2, 3, 4, 5, 6, 7, 8].map(day => bornOn(day));
  await openApp(page, { state: known({ people: [MINA, ...friends] }), route: 'group' });
  // Mina and the first seven friends fill the eight places, so the ninth person starts unpressed
  // and stays so.
  await page.click('[data-id="f8"]');
  await expectToast(page, '여덟 명', 'part');
  await expect(page.locator('[data-id="f8"]')).toHaveAttribute('aria-pressed', 'false');
});
