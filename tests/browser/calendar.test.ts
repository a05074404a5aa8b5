/*
 * Checks the calendar of thirty days and its alarms against what the app says elsewhere. Scores
 * are read from the labels of the days, then compared with the fortune screens of those dates or
 * with the notifications handed to the phone. The page's clock is set before the app opens and
 * moved in between, because the days are counted from the date on which the calendar was drawn.
 */
import type { Page } from '@playwright/test';
import { at, expect, expectToast, known, openApp, stored, test, visit } from './app.ts';
import { type Answers, alarmCalls, givePhone } from './phone.ts';

const bell = '#s-dest';
/**
 * `data-dday` is the distance from the day of drawing: 0 is that day, 1 the next.
 */
const cells = '.weeks [data-dday]';
const category = (cat: string) => `[data-dcat="${cat}"]`;

/** Date, score and level of every day, as a screen reader tells them. */
const allDays = (page: Page): Promise<string[]> =>
  page.locator(cells).evaluateAll(days => days.map(day => day.ariaLabel!));

test.describe('where the clocks change', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('thirty days are what the fortune screens of those days say', async ({ page }) => {
    // Half an hour after midnight, eleven days before the night of 25 hours.
    await page.clock.setFixedTime('2026-10-21T00:30:00-04:00');
    await openApp(page, { state: known(), route: 'destiny' });
    await page.click(category('money'));
    const days = await allDays(page);
    expect(days).toHaveLength(30);
    const told: string[] = [];
    for (const i of days.keys()) {
      // Month 9 is October, and days past 31 roll over: i = 11 gives November 1. 17:00 UTC is
      // 13:00 in New York before the change and 12:00 after it, so the local date is never in
      // doubt.
      await page.clock.setFixedTime(Date.UTC(2026, 9, 21 + i, 17));
      // The year is visited first so that the next visit is a real change of screen. The words
      // awaited each time tell the two apart, and no score of the previous day is read.
      await visit(page, 'luck-money-year');
      await expect(page.locator('.when')).toContainText('년');
      await visit(page, 'luck-money-today');
      await expect(page.locator('.when')).toContainText('음력');
      const [, m, d] = /^(\d+)월 (\d+)일/.exec((await page.locator('.when').textContent())!)!;
      const score = await page.locator('.fort .rn').textContent();
      // Only the first cell and the first of a month name the month: 10/21, then 22, and later
      // 11/1.
      const date = i === 0 || d === '1' ? `${m}/${d}` : d;
      told.push(`${date} ${score} 점 ${await page.locator('.fort .lv').textContent()}`);
    }
    expect(days).toEqual(told);
  });
});

test('today stands under its weekday; a tap opens the day that it hits, also after midnight', async ({ page }) => {
  await at(page, '2026-10-31T23:59:00');
  await openApp(page, { state: known(), route: 'destiny' });
  // October 31 is a Saturday in 2026, and six blanks put it into the last column of a week that
  // starts on Sunday.
  await expect(page.locator('.weeks > i')).toHaveCount(6);
  await expect(page.locator(`${cells} b`).first()).toHaveText('10/31');
  expect((await page.locator(`${cells} b`).allTextContents()).slice(0, 3)).toEqual(['10/31', '11/1', '2']);
  await at(page, '2026-11-01T00:01:00');
  // The calendar was drawn before midnight, so cell 1 still means November 1. Counting from the
  // new date would open November 2.
  await page.click(`${cells}[data-dday="1"]`);
  await expect(page.locator('#sheet h2')).toHaveText('11월 1일 (일)');
  await expect(page.locator('#sheet .tip')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await page.click(category('love'));
  // Choosing a category draws the calendar anew. Today is now a Sunday, so no blanks are left and
  // cell 0 is November 1.
  await expect(page.locator('.weeks > i')).toHaveCount(0);
  await page.click(`${cells}[data-dday="0"]`);
  await expect(page.locator('#sheet .lv')).toContainText('연애운');
  await expect(page.locator('#sheet .tip')).toBeVisible();
});

const DENIED = '알림 권한이 꺼져 있어요. 휴대폰 설정에서 켜 주세요.';

// Each row gives the phone's answers, the toast, the category stored at the end and the alarm
// calls in order. Old alarms are cancelled even when permission is refused, and both failures
// store null, so the earlier `love` does not survive either.
for (const [road, answers, says, armed, asked] of [
  ['allowed', {}, '좋은 날 3일에 알림을 걸었어요.', 'money', ['requestPermissions', 'cancel', 'schedule']],
  [
    'refused',
    { 'LocalNotifications.requestPermissions': { display: 'denied' } },
    DENIED,
    null,
    ['requestPermissions', 'cancel'],
  ],
  [
    'impossible',
    { 'LocalNotifications.schedule': { fails: 'no alarm' } },
    DENIED,
    null,
    ['requestPermissions', 'cancel', 'schedule'],
  ],
] as [string, Answers, string, string | null, string[]][]) {
  test(`good days of another category, to be told in the morning: ${road}`, async ({ page, troubles }) => {
    await givePhone(page, answers);
    await at(page, '2026-10-21T07:00:00');
    const settings = { timeRule: 'mean', ziRule: 'unified', notify: false, destNotify: 'love' };
    await openApp(page, { state: known({ settings }), route: 'destiny' });
    await page.click(category('love'));
    await expect(page.locator(bell)).toBeChecked();
    await page.click(category('money'));
    // The bell speaks for the category on view, so it is off for money although love is still
    // armed.
    await expect(page.locator(bell)).not.toBeChecked();
    await page.click(bell);
    await expectToast(page, says);
    await expect(page.locator(bell)).toBeChecked({ checked: armed === 'money' });
    expect(await stored(page)).toMatchObject({ settings: { destNotify: armed } });

    const calls = await alarmCalls(page);
    expect(calls.map(({ method }) => method)).toEqual(asked);
    if (armed === 'money') {
      expect(calls[1]!.options).toEqual({ notifications: [{ id: 101 }, { id: 102 }, { id: 103 }] });
      // Today is left out, so i = 0 is tomorrow, the 22nd. The sort is stable, which leaves the
      // earlier day first among equal scores.
      const coming = (await allDays(page)).slice(1).map((day, i) => ({ i, score: Number(/\d\d(?= 점)/.exec(day)) }));
      // Eight in the morning in Korea is 23 hours of the day before in Greenwich.
      const best = coming.sort((a, b) => b.score - a.score).slice(0, 3);
      // For i = 0 the time is October 21, 23:00 UTC, which is eight on the 22nd in Korea. The ids
      // follow the rank, so 101 belongs to the best day.
      expect(calls[2]!.options.notifications).toMatchObject(
        best.map(({ i, score }, rank) => ({
          id: 101 + rank,
          title: '오늘은 좋은 날이에요',
          body: expect.stringContaining(`금전운이 좋은 날 · ${score}점 · 「`),
          schedule: { at: new Date(Date.UTC(2026, 9, 21 + i, 23)), allowWhileIdle: true },
        })),
      );
    }
    // The failure provoked in this row is expected, so the recorded troubles are emptied in place.
    if (road === 'impossible') troubles.length = 0;
  });
}

test('the good days are called off', async ({ page }) => {
  await givePhone(page);
  await openApp(page, { state: known({ settings: { destNotify: 'total' } }), route: 'destiny' });
  await page.click(bell);
  await expectToast(page, '좋은 날 알림을 껐어요.');
  expect(await stored(page)).toMatchObject({ settings: { destNotify: null } });
  expect((await alarmCalls(page)).at(-1)).toMatchObject({ method: 'cancel' });
});
