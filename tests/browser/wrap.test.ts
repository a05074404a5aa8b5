import type { Page } from '@playwright/test';
import { expectAccessible } from './access.ts';
import { act, at, expect, known, openApp, type Start, stopTime, test, visit } from './app.ts';
import { pressBack } from './phone.ts';
import { giveSharingPhone, sharedBy } from './shared.ts';
import { DRAWN } from './tarot-room.ts';

const STORE = { config: { TEST_MODE: false } };
const YEAR = {
  ...DRAWN,
  visits: ['2026-12-30', '2026-12-31', '2027-01-01'],
  hits: { '2026-12-30': { v: 1, g: 'siksin' } },
};

const slide = (page: Page) => page.locator('.wr-slide');

async function tap(page: Page, x: number, times = 1): Promise<void> {
  for (let i = 0; i < times; i++) await page.mouse.click(x, 90);
}

/** On 10 January 2027; the page's clock then moves only when told. */
async function openStory(page: Page, state = {}, start: Start = {}): Promise<void> {
  await giveSharingPhone(page);
  await page.clock.install({ time: new Date('2027-01-10T09:00+09:00') });
  await openApp(page, { state: known(state), ...STORE, ...start });
  await stopTime(page);
  await page.getByText('2026 운세 결산이 도착했어요').click();
  await expect(page.locator('.wr-sum')).toBeVisible();
  await page.clock.runFor(400);
  await expect(slide(page)).toContainText('미나님의2026 운세 결산');
}

test('the story runs by itself and by taps, and ends at the report', async ({ page }) => {
  await openStory(page, YEAR);
  await expect(page.locator('#sharefab')).toBeHidden();
  await page.clock.runFor(5_000);
  await tap(page, 100);
  await page.clock.runFor(5_100);
  await expect(slide(page)).toContainText('미나님의');
  await page.clock.runFor(1_400);
  await expect(slide(page)).toContainText(/2일.*2일\s연속/);
  await tap(page, 110);
  await page.clock.runFor(1_300);
  await expect(slide(page)).toContainText('50%');
  await page.keyboard.press('ArrowRight');
  // From now on the user turns the slides.
  await page.clock.runFor(20_000);
  await expect(slide(page)).toContainText(/VII\s· 전차.+22장 중 5장/s);
  await tap(page, 200, 2);
  await expect(slide(page)).toContainText('「겁재」');
  await tap(page, 200, 2);
  await page.clock.runFor(20_000);
  await expect(slide(page)).toContainText(/2027년 미리 보기「비견」/);
  await expect(page.locator('.wr-full')).toHaveCount(7);

  await page.clock.resume();
  expect(await sharedBy(page, `#wrapst ${act('wrapshare')}`)).toEqual({
    text: expect.stringMatching(/^✨ .*2026.*\n.+\/#wrap$/),
    picture: 'velmo_wrap_2026.jpg 1080×1920',
  });
  await expectAccessible(page, '#wrapst');
  await slide(page).getByRole('link').click();
  await expect(page).toHaveURL(/#rpt-newyear$/);
  await expect(page.locator('#wrapst')).toHaveCount(0);
});

test('closed, it leaves the summary; without paid screens nothing leads to the report', async ({ page }) => {
  await openStory(page, {}, { profile: 'nopay' });
  await pressBack(page);
  await page.clock.runFor(10_000);
  await expect(page.locator('#wrapst')).toHaveCount(0);
  await expect(page.locator('.wr-sum dd')).toHaveText(['0일', '—', /^\d+월$/, '겁재']);
  await page.click(act('wrapplay'));
  await tap(page, 200, 3);
  await expect(slide(page)).toContainText('아직 타로점집에 안 들렀어요');
  await tap(page, 200, 3);
  await expect(slide(page).getByRole('button')).toHaveCount(2);
  await expect(page.locator('[href^="#rpt"]')).toHaveCount(0);
});

test('home announces it from November to January, and its link works all year', async ({ page }) => {
  await at(page, '2026-10-31T09:00');
  await openApp(page, { state: known(), ...STORE });
  for (const [date, cards] of [
    ['2026-10-31', 0],
    ['2026-11-01', 1],
    ['2027-01-31', 1],
    ['2027-02-01', 0],
  ] as const) {
    await visit(page, 'more');
    await at(page, `${date}T09:00`);
    await visit(page, 'home');
    await expect(page.locator('[href="#wrap"]'), date).toHaveCount(cards);
  }
  await visit(page, 'wrap');
  await expect(slide(page)).toContainText('2027 운세 결산');
});
