/*
 * Checks the home screen and the list of all fortunes: which cards the big menu shows for each
 * language and profile, how the user's own order is stored and repaired, and how greeting, score
 * and bell behave over time. `KO` and `without` give the expected menus, and `keys` reads the real
 * one from the page. Tests about time fix or steer the clock before the app opens. The last ones
 * look at the screens as assistive technology gets them.
 */
import type { Page } from '@playwright/test';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { at, expect, expectWhole, holdTime, known, openApp, skipIntro, steerTime, stored, test, visit } from './app.ts';

/**
 * Gives the keys of the cards in the order of the page. A card that is a link carries its key in
 * `href`, so "#tti" becomes "tti"; any other takes it from `data-key` on its parent. `evaluateAll`
 * doesn't wait for elements, so the page has to be complete first.
 */
async function keys(page: Page): Promise<string[]> {
  await expectWhole(page);
  return page
    .locator('.bigm')
    .evaluateAll(cards => cards.map(card => card.getAttribute('href')?.slice(1) ?? card.parentElement!.dataset.key!));
}

const KO = 'vmchat counsel premium learn reading tarot5 fairy natal tti ask naming group gift invite'.split(' ');
/**
 * Keeps the order of `KO` and ignores a key that isn't in it.
 */
const without = (...left: string[]): string[] => KO.filter(key => !left.includes(key));

for (const [lang, all, free] of [
  ['ko', KO, without('premium', 'gift')],
  ['ja', ['kaiun', ...without('premium')], ['kaiun', ...without('premium', 'gift')]],
  ['en', without('counsel', 'premium', 'reading'), without('counsel', 'premium', 'reading', 'gift')],
] as const) {
  test(`the big menu has its cards in ${lang}, with and without paid screens`, async ({ page, context }) => {
    await openApp(page, { state: known({ lang }) });
    expect(await keys(page)).toEqual(all);
    // A page of the same context shares its storage, so the language chosen above holds here too,
    // without a state being passed.
    const other = await context.newPage();
    await openApp(other, { profile: 'nopay' });
    expect(await keys(other)).toEqual(free);
    await expect(other.locator('[href^="#rpt"]')).toHaveCount(0);
  });
}

test('the big menu stands in the user’s own order', async ({ page }) => {
  await openApp(page, { state: known() });
  const sheet = page.locator('#sheet');
  const down = (key: string) => sheet.locator(`[data-act="bomv"][data-k="${key}"][data-d="1"]`);
  await page.locator('[data-act="bigorder"]').click();
  // In a list that is moved by up and down buttons, two have nowhere to go: up on the first row
  // and down on the last.
  await expect(sheet.locator('button:disabled')).toHaveCount(2);
  await expectAccessible(page, '#sheet');
  await down('vmchat').click();
  await expect(sheet.locator('.bo-row b').first()).toHaveText('내 고민 넣고 매일 운세 보기');
  // The row has moved, yet focus stays on its button, so that a keyboard user can press it again.
  await expect(down('vmchat')).toBeFocused();
  await sheet.locator('.btn[data-act="close"]').click();

  const moved = ['counsel', 'vmchat', ...KO.slice(2)];
  expect(await keys(page)).toEqual(moved);
  expect(await stored(page)).toMatchObject({ settings: { bigOrder: moved } });
  await page.reload();
  expect(await keys(page)).toEqual(moved);

  await skipIntro(page);
  await page.locator('[data-act="bigorder"]').click();
  await sheet.locator('[data-act="boreset"]').click();
  await sheet.locator('.btn[data-act="close"]').click();
  expect(await keys(page)).toEqual(KO);
});

test('cards that the stored order does not name follow in their own', async ({ page }) => {
  await openApp(page, { state: known({ settings: { bigOrder: ['invite', 'kaiun', 'tti'] } }) });
  // "kaiun" has no card in the Korean menu and is passed over. The other twelve keys follow in the
  // order of `KO`.
  expect(await keys(page)).toEqual(['invite', 'tti', ...without('invite', 'tti')]);
});

test('a damaged order leaves the big menu in its own', async ({ page }) => {
  await openApp(page, { state: known({ settings: { bigOrder: null } }) });
  expect(await keys(page)).toEqual(KO);
});

test('the line under the greeting changes with each arrival and after a long absence', async ({ page }) => {
  await steerTime(page);
  // "$&" would be replaced by a string replacement and "<b>" would vanish as markup; both must
  // reach the greeting as plain text.
  await openApp(page, { state: known({ people: [{ ...MINA, name: '$&<b>' }] }) });
  const line = page.locator('.hline');
  const count = async () => ((await stored(page)).hl as { c: number }).c;
  // Plays an absence of so many milliseconds without waiting: the page is told that it is hidden,
  // the clock jumps, and the page is told that it is visible again.
  const away = (ms: number) =>
    page.evaluate(time => {
      const show = (state: string) => {
        // An own property shadows the one that `document` inherits. It must be configurable,
        // because `show` defines it a second time.
        Object.defineProperty(document, 'hidden', { configurable: true, value: state === 'hidden' });
        document.dispatchEvent(new Event('visibilitychange'));
      };
      show('hidden');
      const now = Date.now;
      // Wraps the clock as it stood, so the shifts of several calls add up and time doesn't fall
      // back between them.
      Date.now = () => now() + time;
      show('visible');
    }, ms);
  await expect(page.locator('.hgreet h1')).toHaveText('반가워요, $&<b>님 👋');
  expect(await count()).toBe(0);

  const first = await line.textContent();
  await page.locator('[data-hit="2"]').click();
  // An answer changes the home screen but is no arrival, so the line must stay.
  await expect(line).toHaveText(first!);
  await visit(page, 'all');
  await visit(page, 'home');
  await expect(line).not.toHaveText(first!);
  expect(await count()).toBe(1);

  // 9 minutes 50 seconds is too short to count, and 10 minutes 1 second is enough. The page is
  // hidden anew after the first jump, so the two absences are measured separately.
  await away(590_000);
  expect(await count()).toBe(1);
  const second = await line.textContent();
  await away(601_000);
  await expect(line).not.toHaveText(second!);
  expect(await count()).toBe(2);
});

test('today’s score counts up to its value, and stands at once where motion is reduced', async ({ page }) => {
  await holdTime(page);
  await openApp(page, { state: known(), route: 'soon-jami', welcome: true });
  await skipIntro(page);
  // Leaves home and returns, then reads the score at 0, 100, … 1200 ms of the page's clock. The
  // set keeps each number once, in the order in which it first appeared.
  const seen = async (): Promise<number[]> => {
    const numbers = new Set<number>();
    // `dispatchEvent` skips the checks that a real click waits for, which suits a page whose clock
    // is being held.
    await page.locator('#tabbar [href="#all"]').dispatchEvent('click');
    await expect(page.locator('.when')).toBeVisible();
    await page.locator('#tabbar [href="#home"]').dispatchEvent('click');
    for (let tenths = 0; tenths < 13; tenths++) {
      numbers.add(Number(await page.locator('.today .score b').textContent()));
      await page.clock.runFor(100);
    }
    return [...numbers];
  };
  const counted = await seen();
  // More than five different numbers show that it counts rather than jumps. The sorted copy shows
  // that the numbers rise.
  expect(counted.length).toBeGreaterThan(5);
  expect(counted).toEqual(counted.toSorted((a, b) => a - b));
  expect(counted.at(-1)).toBe(81);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // A single number in all thirteen readings: not even the first shows a lower one.
  expect(await seen()).toEqual([81]);
});

test('a block that fails is left out, and a missing picture gives way to its icon', async ({ page, troubles }) => {
  await page.route('**/q_tarot.png', road => road.abort());
  await at(page, '2026-10-21T09:00:00');
  // Yesterday is answered, and an older answer is damaged.
  await openApp(page, { state: known({ hits: { '2026-10-20': { v: 2 }, '2026-10-01': null } }) });
  await expect(page.locator('.tiles [href="#tarot5"] img')).toHaveAttribute('src', 'icons/sparkles.png');
  await expect(page.locator('.mission')).toBeVisible();
  // The damaged answer makes this block fail; the mission above shows that the rest of home still
  // stands.
  await expect(page.locator('[href="#hits"]')).toHaveCount(0);
  // These troubles were provoked on purpose, so the list is emptied before the test ends.
  troubles.length = 0;
});

test('the bell tells what today has in store', async ({ page }) => {
  await at(page, '2026-10-21T09:00:00');
  await openApp(page, { state: known() });
  await page.locator('[data-act="bell"]').click();
  const rows = page.locator('#sheet .row');
  await expect(rows).toHaveCount(4);
  await expect(rows.first()).toContainText('오늘의 운세가 도착했어요 · 81점');
  await expectAccessible(page, '#sheet');
  await rows.nth(2).click();
  await expect(page).toHaveURL(/#level$/);
  await expect(page.locator('#sheet')).toBeHidden();
});

// For each language: the number of groups, where the face tile leads and how many tags it bears.
// In English it leads to a "soon" screen and says so with one tag.
for (const [lang, groups, face, tagged] of [
  ['ko', 11, '#reading', 0],
  ['ja', 12, '#reading', 0],
  ['en', 11, '#soon-face', 1],
] as const) {
  test(`all fortunes are grouped as ${lang} needs them`, async ({ page }) => {
    await openApp(page, { state: known({ lang }), route: 'all' });
    await expect(page.locator('#view .card')).toHaveCount(groups);
    const tile = page.locator('.tiles a').filter({ has: page.locator('[src$="/face.png"]') });
    await expect(tile).toHaveAttribute('href', face);
    await expect(tile.locator('.tag')).toHaveCount(tagged);
  });
}

test('home and all fortunes shut nobody out', async ({ page }) => {
  // Colours and sizes are judged at rest, not halfway through an entrance.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openApp(page, { state: known({ people: [{ ...MINA, timeUnknown: true }] }) });
  for (const route of ['home', 'all', 'soon-jami']) {
    await visit(page, route);
    await expectAccessible(page);
  }
});

test('a screen reader hears no arrow in the links and buttons of home', async ({ page }) => {
  await openApp(page, { state: known() });
  // The browser's own tree: Playwright works names out by itself, and overlooks `aria-hidden` on what has no box.
  const { nodes } = await (await page.context().newCDPSession(page)).send('Accessibility.getFullAXTree');
  // A node without a name becomes the text "undefined", which does no harm to either check.
  const names = nodes.map(({ name }) => String(name?.value).trim());
  // Shows that the tree was really read; with an empty one the next check would pass for nothing.
  expect(names).toContain('오늘의 운세 자세히 보기');
  expect(names.filter(name => name.includes('›'))).toEqual([]);
});

test('a sheet without a button of its own can be closed by a screen reader', async ({ page }) => {
  await openApp(page, { state: known() });
  await page.locator('[data-act="bell"]').click();
  await page.getByRole('dialog').getByRole('button', { name: '닫기' }).click();
  await expect(page.locator('#sheet')).toBeHidden();
  await expect(page.locator('[data-act="bell"]')).toBeFocused();
});
