/*
 * Checks the frame around the screens: language at the start, the back button, touches and
 * notifications on the phone, focus, the change of day, and a storage that is shared, emptied or
 * full. Each test prepares its phone, clock or network, opens the app, mostly with a known state,
 * and reads the outcome from the page, the recorded phone calls or the stored state. Where a
 * failure is provoked, the list of troubles is emptied at the end.
 */
import type { Route } from '@playwright/test';
import { MINA } from '../mina.ts';
import {
  at,
  expect,
  expectToast,
  expectWhole,
  fillStorage,
  holdTime,
  known,
  openApp,
  steerTime,
  stopTime,
  stored,
  storedAtRest,
  test,
  visit,
} from './app.ts';
import { givePhone, layOverPage, phoneCalls, phoneEvent, pressBack } from './phone.ts';

const toast = '#toast';

test('opens in the language of the device and names itself', async ({ browser }) => {
  // French has no entry of its own to show and gets the Korean label and name.
  for (const [locale, title, label] of [
    ['ja-JP', 'Velmo', 'メニュー'],
    ['fr-FR', 'Tavik', '메뉴'],
    ['en-GB', 'Velmo', 'Menu'],
  ] as const) {
    // A locale belongs to the browser context, which is fixed when the page is made, so the shared
    // `page` won't do.
    const page = await browser.newPage({ locale });
    await openApp(page);
    await expect(page).toHaveTitle(title);
    await expect(page.locator('#tabbar')).toHaveAttribute('aria-label', label);
    await page.close();
  }
});

test('opens in Korean where the texts of the language don’t come', async ({ page, troubles }) => {
  await page.route('**/ja-*.js', road => road.abort());
  await openApp(page, { state: known({ lang: 'ja' }) });
  await expect(page.locator('#tabbar')).toContainText('운세');
  // The fallback to Korean isn't written down: the chosen language stays, and a later start can
  // try it again.
  expect((await stored(page)).lang).toBe('ja');
  troubles.length = 0;
});

test('texts that fail late leave the next screen alone', async ({ page, troubles }) => {
  // The promise resolves with the held request itself, which stays unanswered until the test
  // aborts it.
  const asked = new Promise<Route>(hold => page.route('**/ko_study-*.js', hold));
  await openApp(page, { state: known(), route: 'all' });
  await page.click('#view [href="#learn"]');
  await expect(page.locator('#view .working')).toBeVisible();
  await visit(page, 'more');
  await expect(page.locator('#s-tr')).toBeVisible();
  await (await asked).abort();
  // Waiting for the trouble proves that the failure has reached the app; only then does the second
  // look at the screen mean anything.
  await expect.poll(() => troubles.join()).toContain('dynamically imported module');
  await expect(page.locator('#s-tr')).toBeVisible();
  troubles.length = 0;
});

test('the back button goes to the screen before, home, and out after two presses', async ({ page }) => {
  await givePhone(page);
  await steerTime(page);
  await openApp(page, { state: known(), route: 'dream' });
  await pressBack(page);
  await expect(page).toHaveURL(/#all$/);
  await expectWhole(page);
  await pressBack(page);
  await expect(page).toHaveURL(/#home$/);
  // Time stands still from here, so a slow machine can't push the second press out of reach of the
  // first.
  await stopTime(page);
  await pressBack(page);
  await expectToast(page, '한 번 더 누르면 종료돼요');
  // The first press on home only warns; the app must not have been asked to leave yet.
  expect(await phoneCalls(page, 'App')).toEqual([]);
  await pressBack(page);
  await expect.poll(() => phoneCalls(page, 'App')).toMatchObject([{ method: 'exitApp' }]);
});

test('a tap on a switch’s label is felt once', async ({ page }) => {
  await givePhone(page);
  await openApp(page, { state: known(), route: 'more' });
  // The click lands on the label beside the switch. The browser passes it on to the input as a
  // second click, and a listener that answered both would buzz twice.
  await page.locator('label', { has: page.locator('#s-notify') }).click({ position: { x: 60, y: 20 } });
  await expect(page.locator('#s-notify')).toBeChecked();
  expect(await phoneCalls(page, 'Haptics')).toHaveLength(1);
});

test('nothing that scrolls shows behind the phone’s clock', async ({ page }) => {
  await givePhone(page);
  await openApp(page, { state: known(), route: 'fortune-today' });
  await layOverPage(page, 40, 24);
  await page.evaluate(() => scrollTo(0, 300));
  for (const y of [1, 39, 60])
    expect(await page.evaluate(at => document.elementFromPoint(180, at)?.closest('header')?.id, y)).toBe('top');
});

test('a tap on a notification opens its route', async ({ page }) => {
  await givePhone(page);
  await openApp(page, { state: known() });
  await phoneEvent(page, 'LocalNotifications.localNotificationActionPerformed', {
    notification: { extra: { route: 'calendar' } },
  });
  await expect(page).toHaveURL(/#calendar$/);
});

test('two open pages keep the changes of both', async ({ page, context }) => {
  await openApp(page, { state: known() });
  const other = await context.newPage();
  await openApp(other);
  // Writes past the app in `page`. A storage event goes only to other pages, so `other` hears of
  // the new address while the app here does not.
  await page.evaluate(() => {
    const state = JSON.parse(localStorage.getItem('tavik.v2')!);
    localStorage.setItem('tavik.v2', JSON.stringify({ ...state, email: 'a@example.com' }));
  });
  // The other page saves for a reason of its own.
  await at(other, '2031-05-05T09:00');
  await other.reload();
  await expect.poll(async () => (await stored(page)).email).toBe('a@example.com');
  await expect.poll(async () => (await stored(page)).visits).toContain('2031-05-05');
});

test('a phone that has emptied the storage gives everything back from its copy', async ({ page }) => {
  // The copy is the only source: openApp gets no state below, so the storage starts empty.
  await givePhone(page, { 'Filesystem.readFile': { data: JSON.stringify(known({ lang: 'en' })) } });
  await openApp(page, { route: 'people' });
  await expect(page.locator('#view')).toContainText(MINA.name);
  await visit(page, 'more');
  await page.locator('[data-themeset="dark"]').click();
  // The latest call may still be the read, which carries no data; the empty object then lets the
  // poll go on instead of throwing.
  const copied = async () =>
    JSON.parse(((await phoneCalls(page, 'Filesystem')).at(-1)?.options.data as string) ?? '{}');
  await expect.poll(copied).toMatchObject({ people: [MINA], settings: { theme: 'dark' } });
});

test('a full storage loses nothing and says so once', async ({ page }) => {
  await openApp(page, { state: known(), route: 'more' });
  const before = await storedAtRest(page);
  await fillStorage(page);
  await page.locator('[data-themeset="dark"]').click();
  await expectToast(page, '저장 공간이 부족해 기록하지 못했어요');
  // The choice works in the open page although it couldn't be stored.
  await expect(page.locator('html')).toHaveAttribute('data-theme', 'dark');
  // The old state must still be there whole, neither cut short nor removed.
  expect(await stored(page)).toEqual(before);
});

test('whoever comes back on another day finds that day’s screen', async ({ page }) => {
  await at(page, '2026-12-26T23:50:00');
  await openApp(page, { state: known(), route: 'fortune-today' });
  await expect(page.locator('.when')).toContainText('12월 26일');
  await at(page, '2026-12-27T07:00:00');
  // Stands for the return to the page; the new day has to show without a reload.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.locator('.when')).toContainText('12월 27일');
  // The new day's visit counts, and is rewarded.
  await expect
    .poll(() => stored(page))
    .toMatchObject({ visits: ['2026-12-26', '2026-12-27'], game: { days: { '2026-12-27': { visit: 1 } } } });
});

test('the focus goes along: to a new screen’s title, and to what takes the place of a button', async ({ page }) => {
  await openApp(page, { state: known() });
  await page.click('[data-act="mission"]');
  // The pressed button disappears, and the focus would fall back to the body if the link in its
  // place didn't take it.
  await expect(page.locator('[data-act="mission"]')).toHaveCount(0);
  await expect(page.locator('.mission a:focus')).toHaveAttribute('href', '#level');
  await page.click('#tabbar [href="#saju"]');
  await expect(page.locator('h1')).toBeFocused();
});

test('what is told at the start waits for the intro, and leaves the brief’s buttons free', async ({ page }) => {
  await holdTime(page);
  await openApp(page, { state: known(), welcome: true });
  // The points are told after 0.6 s, the intro goes after 3.5 s, and the brief has come 0.8 s later.
  await page.clock.runFor(4_500);
  // The clock now stands at 4.5 s, just past 3.5 + 0.8 = 4.3 s. The points were due at 0.6 s, so
  // they are seen here together with the brief only because they were held back.
  await expect(page.locator('#appintro')).toHaveCount(0);
  await expect(page.locator('.sheet-box')).toBeVisible();
  await expect(page.locator(toast)).toBeVisible();
  await expectToast(page, '사주콩 +10', 'part');
  const [told, brief] = await Promise.all([toast, '.sheet-box'].map(part => page.locator(part).boundingBox()));
  // The toast's lower edge must lie above the sheet: one at 40 with a height of 50 ends at 90, so
  // the sheet has to start beyond that.
  expect(told!.y + told!.height).toBeLessThan(brief!.y);
});
