/*
 * Checks the tarot card of the day: which card a person gets on a date, how long it stays turned,
 * and what it shows when its picture cannot load. The expected card comes from the app's own
 * seedOf and tarotFor, so the tests follow the same draw as the screen. The clock is moved between
 * steps to bring on a new day.
 */
import type { Page } from '@playwright/test';
import { seedOf, tarotFor } from '../../public/features.ts';
import { TAROT } from '../../public/lang/ko_tarot.ts';
import { MINA } from '../mina.ts';
import { act, at, comeBack, expect, known, openApp, skipIntro, stored, storedAtRest, test, visit } from './app.ts';

const card = (page: Page) => page.locator(act('tarot'));

/**
 * Needs a card that is still face down. The key is the person's id joined to the date, so p1 on 21
 * October 2026 draws with the seed text p12026-10-21tarot.
 */
async function turnAndExpect(page: Page, key: string): Promise<void> {
  await expect(card(page)).toHaveAccessibleName('카드 뒤집기');
  await expect(page.locator('.tday .tip')).toHaveCount(0);
  await card(page).click();
  const [name, english, keywords, advice] = TAROT.cards[tarotFor(seedOf(`${key}tarot`))]!;
  await expect(page.locator('.tday-name')).toContainText(`${name} ${english}`);
  await expect(page.locator('.tday h2')).toHaveText(keywords);
  await expect(page.locator('.tday .tip')).toHaveText(`조언 ${advice}`);
}

test('the card of the day stays turned for its person, day and run of the app', async ({ page }) => {
  await at(page, '2026-10-21T23:58:00');
  await openApp(page, { state: known({ people: [MINA, { ...MINA, id: 'p2', name: '준' }] }), route: 'tarot' });
  await expect(card(page)).toBeVisible();
  const before = await storedAtRest(page);
  await turnAndExpect(page, 'p12026-10-21');
  await expect(card(page)).toBeFocused();
  await expect(page.locator('.t5face-name')).toBeVisible();
  await expect(page.locator('.t5face-drawn')).toBeHidden();
  await card(page).click();
  // Turning the card, and tapping it once more, leaves the stored state as it was. That is why a
  // reload brings the card back face down.
  expect(await stored(page)).toEqual(before);

  await visit(page, 'all');
  await page.click('#view [href="#tarot"]');
  await expect(page.locator('.tday .tip')).toBeVisible();

  await page.reload();
  await expect(card(page)).toBeAttached();
  await skipIntro(page);
  await turnAndExpect(page, 'p12026-10-21');

  // Midnight has passed, but coming back to the open screen leaves the turned card alone. The new
  // day's card appears once the screen is entered again.
  await at(page, '2026-10-22T00:01:00');
  await comeBack(page);
  await expect(page.locator('.tday .tip')).toBeVisible();
  await visit(page, 'all');
  await visit(page, 'tarot');
  await turnAndExpect(page, 'p12026-10-22');

  await visit(page, 'people');
  await page.click('[data-pick="p2"]');
  await visit(page, 'tarot');
  await turnAndExpect(page, 'p22026-10-22');
});

test('without its picture each of the 22 cards shows a drawn face', async ({ page, troubles }) => {
  await page.route('**/img/tarot/**', road => road.abort());
  await at(page, '2026-01-01T09:00:00');
  await openApp(page, { state: known(), route: 'tarot' });

  // Date.UTC carries days past the end of a month into the next, so 1 + i walks through the whole
  // year: day 32 of January is 1 February.
  const days = Array.from({ length: 365 }, (_, i) => new Date(Date.UTC(2026, 0, 1 + i)).toISOString().slice(0, 10));
  for (const [number, [, english]] of TAROT.cards.entries()) {
    // Takes the first day of the year on which p1 draws this card, as the screen offers no way to
    // choose one.
    await at(page, `${days.find(day => tarotFor(seedOf(`p1${day}tarot`)) === number)}T09:00:00`);
    // Another address for each day, so that the screen is drawn anew.
    await visit(page, `tarot-${number}`);
    await card(page).click();
    const drawn = page.locator('.t5face-drawn');
    await expect(drawn).toBeVisible();
    // innerText gives the letters as CSS displays them, so capitals made by a style are matched
    // too.
    await expect(drawn).toContainText(english.toUpperCase(), { useInnerText: true });
    // A 0 is easily lost where a number is tested for truth, so the first card is checked for it.
    if (number === 0) await expect(drawn.locator('b').first()).toHaveText('0');
    // naturalWidth is 0 for an image that failed to load, so this also shows that the drawn face
    // has its own picture.
    await expect(drawn.locator('img')).toHaveJSProperty('naturalWidth', 144);
    await expect(page.locator('.t5face-name')).toBeHidden();
  }
  troubles.splice(0, troubles.length, ...troubles.filter(trouble => !trouble.includes('/img/tarot/')));
});
