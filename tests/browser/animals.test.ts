/*
 * These journeys cover the twelve animals, the album that counts meetings with the day's animal,
 * and the daily wheel. Most of those on the album and the wheel hold the clock still and let it
 * run in measured steps, so that a spin or a meeting can be observed midway. What must outlast a
 * screen or a reload is read from the stored state, after the step that should have changed it.
 */
import type { Page } from '@playwright/test';
import { plain } from '../../public/app/shell/typeset.ts';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { act, at, expect, expectToast, known, openApp, stopAt, stored, test, visit } from './app.ts';
import { givePhone, phoneCalls, spoken } from './phone.ts';

const cards = (page: Page) => page.locator('.lk-cards b');
const words = async (page: Page, selector: string) => plain((await page.locator(selector).first().textContent())!);

/** The clock moves only when told to. 20 November 2026 is a day of the dog. */
async function openAt(page: Page, time: string, route: string, more = {}): Promise<void> {
  const moment = new Date(`2026-11-20T${time}+09:00`).getTime();
  // Starts ten minutes early because the clock can be paused only at a later moment. Timers run
  // while the app opens; then `stopAt` halts it. For 23:59:58 the opening thus happens at
  // 23:49:58, on the same date.
  await page.clock.install({ time: moment - 600_000 });
  await openApp(page, { state: known(more), route });
  await stopAt(page, moment);
}

test('home’s card leads to the twelve, and one’s own animal through its periods', async ({ page }) => {
  await at(page, '2026-11-20T09:00:00');
  await givePhone(page);
  await openApp(page, { state: known() });
  await page.locator('.bigm', { hasText: '뱀띠 오늘 ★★★☆☆' }).click();
  await expect(page.locator('.tt-grid .tt-years b')).toHaveText(['1989']);
  await page.click('.tt-grid .mine');
  await expect(page.locator('.tt-own')).toContainText('1989.12.3생');
  await expect(page.locator('.tt-born .mine')).toContainText(/89년생\s*己巳.*내 해\s*69/);
  await expect(page.locator('.tt-fold .lv').first()).toHaveText('62');

  await page.click('.tt-next a');
  await expect(page.locator('.tt-date')).toContainText('11월 21일 토요일');
  await page.click('.tt-next a');
  // The tip names the 23rd, a Monday, though the 20th is a Friday: the period runs on past the end
  // of the calendar week.
  await expect(page.locator('.tt-sum .tip')).toContainText('11월 23일 월요일');
  await page.click('.tt-next a');
  await expect(page.locator('.tt-sum .say')).toContainText('한 달이에요');
  // Read from the screen and reused for the shared text and the speech, so the test holds
  // whichever headline is drawn, as long as all three agree.
  const headline = await words(page, '.tt-sum .say');
  await page.click('.tshare');
  await expect
    .poll(() => phoneCalls(page, 'Share'))
    .toMatchObject([{ options: { text: `뱀띠 이번 달 운세 · 「${headline}」 — 「Tavik」에서 확인했어요` } }]);

  await page.click(act('ttiread'));
  await expect.poll(async () => (await spoken(page)).at(-1), { timeout: 20_000 }).toContain('기운을 채워 보세요');
  // Speech may come in several pieces, so they are joined before the search. The birth date stands
  // on the screen but must not be read out.
  expect((await spoken(page)).join(' ')).toContain(`뱀띠 이번 달의 운세. ${headline}`);
  expect((await spoken(page)).join(' ')).not.toContain('1989.12.3');
});

test('the example person is asked for a birth date and owns no animal', async ({ page }) => {
  await openApp(page, { state: known({ people: [], active: null, demo: true }), route: 'tti-5-week' });
  // One count of zero covers three things at once: the own line, the marked birth year and the
  // link in the head.
  await expect(page.locator('.tt-own, .tt-born .mine, .tt-head [href="#tti"]')).toHaveCount(0);
  await visit(page, 'tti-all');
  await expect(page.locator('.tt-grid .mine')).toContainText('뱀띠');
  await page.click(act('newme'));
  await expect(page).toHaveURL(/#wiz$/);
});

test('a lunar birthday is marked, with a word on the start of spring', async ({ page }) => {
  await openApp(page, { state: known({ people: [{ ...MINA, calendar: 'lunar', m: 12, d: 3 }] }), route: 'tti-5-week' });
  // The date stays as it was entered, with the lunar mark, and isn't converted to the solar one.
  expect(await words(page, '.tt-own')).toMatch(/음력 1989\.12\.3생.*입춘/);
});

test('today’s view meets the day’s animal once, until a tester resets the day', async ({ page }) => {
  // Animal 5 has a count that is no number. It must neither break the screen nor survive the next
  // save.
  await openAt(page, '09:00:00', 'tti-3-week', { zodiac: { got: { 0: 7, 1: 2, 10: 2, 5: 'often' }, last: '' } });
  const open = async (route: string) => {
    await page.evaluate(hash => location.assign(hash), `#${route}`);
    await expect(page.locator(route.startsWith('tti') ? `.seg .on[href="#${route}"]` : '.tt-album')).toBeVisible();
  };
  await open('tti-3-tomorrow');
  await page.clock.runFor(1_000);
  // Tomorrow's view counts nothing. The second that has just run gives a mistaken meeting time to
  // show itself.
  expect(await stored(page)).toMatchObject({ zodiac: { last: '' } });

  await open('tti-3-today');
  // A second view of today, under another animal. What is met is the day's dog, number 10,
  // whichever animal's page is open, and only once: its count goes from 2 to 3.
  await open('tti-7-today');
  await open('tti-7-month');
  await page.clock.runFor(1_000);
  await expectToast(page, '오늘의 12간지 「개」를 만났어요! (3/12)');
  // Equality is strict here, so the broken entry 5 must be gone. Three keys remain, which gives
  // the 3/12 of the toast.
  expect((await stored(page)).zodiac).toEqual({ got: { 0: 7, 1: 2, 10: 3 }, last: '2026-11-20' });

  await open('zodiac');
  const cells = page.locator('.tt-album li');
  // Seven meetings give the golden dress, the dog's three the silver one, and the ox's two still
  // the plain look. Nine of the twelve stay locked.
  await expect(cells.nth(0)).toContainText(/♛.*금빛 의상.*7번/s);
  await expect(cells.nth(1)).toHaveText(/^\s*소띠기본/);
  await expect(page.locator('.tt-album .tt-today')).toContainText(/♛.*개띠은빛 의상/s);
  await expect(page.locator('.tt-album .locked')).toHaveCount(9);

  await page.clock.resume();
  await visit(page, 'more');
  await page.click(act('testreset'));
  await visit(page, 'tti-0');
  // The reset leaves the counts alone and only lets the same day count again: 3 becomes 4.
  await expect.poll(() => stored(page)).toMatchObject({ zodiac: { got: { 10: 4 } }, lucky: null });
});

test('the wheel is spun once a day, for everybody on the device', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  // The second person differs from the first in the id alone, which matters for the last
  // comparison of this test.
  await openAt(page, '09:00:00', 'lucky', { people: [MINA, { ...MINA, id: 'p2' }] });
  await page.click(act('luckyspin'));
  await page.click('#top .back');
  await page.click('[href="#lucky"]');
  // Time stands still, so the spin can't have ended in the meantime. Coming back must find it
  // under way, not offer another.
  await expect(page.locator(act('luckyspin'))).toBeDisabled();
  await page.clock.runFor(4_300);
  await expect(cards(page)).toHaveCount(8);
  await expect(page.locator(act('luckyspin'))).toHaveCount(0);
  await expectToast(page, '경험치 +5', 'part');
  // Her fire is fed by wood; 戊戌 has an even place in the cycle.
  await expect(cards(page).first()).toHaveText('3, 24');

  const drawn = await cards(page).allTextContents();
  await page.clock.resume();
  await page.reload();
  await expect(cards(page)).toHaveText(drawn);
  await expectAccessible(page);
  await page.evaluate(() => {
    localStorage.setItem(
      'tavik.v2',
      JSON.stringify({ ...JSON.parse(localStorage.getItem('tavik.v2')!), active: 'p2' }),
    );
  });
  await page.reload();
  // Cards without a new spin: the spin counts for the device. The numbers differ although the
  // birth data are the same, so the draw depends on the id too. The count comes first because
  // `allTextContents` doesn't wait.
  await expect(cards(page)).toHaveCount(8);
  expect(await cards(page).allTextContents()).not.toEqual(drawn);
});

test('a spin belongs to the day on which it began', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openAt(page, '23:59:58', 'lucky');
  await page.click(act('luckyspin'));
  await page.clock.runFor(4_300);
  // The spin began two seconds before midnight and ends after it, yet gives the same numbers as a
  // spin at nine on the 20th. The date stored is the 20th as well, so the 21st has its own spin
  // left.
  await expect(cards(page).first()).toHaveText('3, 24');
  expect((await stored(page)).lucky).toEqual({ date: '2026-11-20' });
  await page.click('#top .back');
  await page.click('[href="#lucky"]');
  await expect(page.locator(act('luckyspin'))).toBeEnabled();
});

test('with reduced motion the cards come at once, and a tester may spin again', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openAt(page, '09:00:00', 'lucky');
  await page.click(act('luckyspin'));
  // 150 ms are enough here, against the 4.3 seconds allowed for the turning wheel.
  await page.clock.runFor(150);
  await expect(cards(page)).toHaveCount(8);
  await page.click('#top .back');
  await expect(page.locator('[href="#lucky"] small')).toHaveText('✓');
  await page.click('[href="#lucky"]');
  await page.click(act('luckyredo'));
  await expect(page.locator(act('luckyspin'))).toBeEnabled();
});
