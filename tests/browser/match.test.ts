/*
 * Drives the couple match in a browser from a stored list of three people. Until a partner from
 * the list is named in the route, no chip is marked and neither a score nor a paid offer appears;
 * afterwards the ring, both names and the explaining lines must show. The second test opens a
 * finished match in a build with NO_PAY and expects the offer to be gone.
 */
import { MATCH_TEXT } from '../../public/lang/ko_match.ts';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { expect, known, lines, openApp, test, visit } from './app.ts';

/**
 * Markup and `$&`, which a string replacement would expand, must come out literally. The birth
 * stays Mina's, hence the `same` lines below.
 */
const TWIN = { ...MINA, id: 'p2', rel: 'friend', name: '<b>$& 쌍둥이' };
const JUN = { ...TWIN, id: 'p3', name: '준', y: 1992 };
const three = known({ people: [MINA, TWIN, JUN] });

test('the couple match waits for a partner to be chosen', async ({ page }) => {
  await openApp(page, { state: three, route: 'match' });
  await expect(page.locator('.partners .chip')).toHaveText([TWIN.name, '준', '+ 새로 넣기']);
  for (const route of ['match', 'match-p1', 'match-nobody']) {
    await visit(page, route);
    await expect(page.locator('.chip.on, .ring, #view .row[href="#premium"]')).toHaveCount(0);
  }
  await page.click('[href="#match-p2"]');
  await expect(page.locator('.couple .ring')).toHaveAttribute('aria-label', '74점');
  await expect(page.locator('.couple .ring')).toBeInViewport();
  await expect(page.locator('.facing b')).toHaveText(['미나', TWIN.name]);
  expect(await lines(page, '.couple li')).toEqual([MATCH_TEXT.same('화'), MATCH_TEXT.day.same, MATCH_TEXT.tti.same]);
  await expect(page.locator('#view .row[href="#premium"]')).toContainText('정밀 궁합');
  await expectAccessible(page);
});

test('a build without paid screens offers no report after a match', async ({ page }) => {
  await openApp(page, { state: three, route: 'match-p3', config: { NO_PAY: true } });
  await expect(page.locator('.couple')).toBeVisible();
  await expect(page.locator('#view [href="#premium"]')).toHaveCount(0);
});
