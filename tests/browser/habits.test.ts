/*
 * Checks what the app pays for visits, cards, missions, answers and reading, mostly by moving the
 * clock over an hour or a midnight and looking at toasts and stored state. The tests guard two
 * rules: a reward is paid once for its day, and a tap on a screen left over from an earlier day
 * pays nothing. Seeded `game` objects stand for users who already have a history.
 */
import { at, expect, expectToast, known, openApp, steerTime, stored, test, visit } from './app.ts';

test('a week of visits grows the beans, with a bonus on its seventh day', async ({ page }) => {
  await at(page, '2026-10-26T23:58:00');
  await openApp(page, { state: known() });
  await expectToast(page, '업적 · 첫걸음 · 경험치 +10 · 사주콩 +10 🫘');
  // Two minutes later it is the next day, and a new start counts.
  for (const [day, beans] of [
    ['2026-10-27T00:00:30', 10],
    ['2026-10-28T08:00:00', 10],
    ['2026-10-29T08:00:00', 10],
    ['2026-10-30T08:00:00', 10],
    ['2026-10-31T08:00:00', 10],
    ['2026-11-01T08:00:00', 40],
    ['2026-11-02T08:00:00', 10],
  ] as const) {
    await at(page, day);
    // The reload makes this a new start, which is what earns the visit; moving the clock alone
    // isn't one.
    await page.reload();
    await expectToast(page, `사주콩 +${beans} 🫘`, 'part');
  }
  await visit(page, 'kong');
  // The first evening's 10, five days of 10, the seventh day's 40 and the eighth day's 10 make
  // 110.
  await expect(page.locator('.beans .score')).toHaveText('110');
  await expect(page.locator('.beans')).toContainText('8일 연속 출석');
  // The row of the week stays full at seven, although the streak has reached eight.
  await expect(page.locator('.week .on')).toHaveCount(7);
  await visit(page, 'level');
  await expect(page.locator('.badges .on')).toHaveText([/^첫걸음/, /^일주일 단골/]);
});

test('cards open at their hours and are drawn once', async ({ page }) => {
  const backs = page.locator('[data-card3]');
  await at(page, '2026-10-21T04:59:59');
  await openApp(page, { state: known(), route: 'cards3' });
  await expect(page.locator('.c3.shut')).toHaveCount(3);
  for (const [moment, open] of [
    ['2026-10-21T05:00:00', 1],
    ['2026-10-21T12:00:00', 2],
    ['2026-10-21T18:00:00', 3],
  ] as const) {
    await at(page, moment);
    // Leaving the screen and coming back draws the cards anew for the hour that was just set.
    await visit(page, 'level');
    await visit(page, 'cards3');
    await expect(backs).toHaveCount(open);
  }
  await backs.first().click();
  await expect(page.locator('.c3.face')).toHaveCount(1);
  // A card that was turned loses `data-card3`, so `first()` now means the next one that is still
  // face down.
  await backs.first().click();
  // The last card is still face down at midnight: then it belongs to a day whose evening is far away.
  await at(page, '2026-10-22T00:00:05');
  // Without waiting: the screen may turn to the new day before the tap.
  await page.evaluate(() => document.querySelector<HTMLElement>('[data-card3]')?.click());
  await expect(page.locator('.c3.shut')).toHaveCount(3);
  // `toMatchObject` tolerates further keys, so it is the count of 2 that proves the third tap drew
  // nothing.
  expect(await stored(page)).toMatchObject({
    game: { cnt: { cards: 2 }, days: { '2026-10-21': { 'card-am': 1, 'card-pm': 1 } } },
  });
});

test('a question or mission left over from before midnight only turns to the new day', async ({ page }) => {
  const answer = page.locator('[data-hit="2"]');
  const mission = page.locator('[data-act="mission"]');
  // The morning brief of each day has been seen.
  const days = Object.fromEntries(['21', '22', '23'].map(day => [`2026-10-${day}`, { brief: 1 }]));
  const game = { xp: 0, days, cnt: { mission: 0, cards: 0 }, badges: [], once: [] };
  await at(page, '2026-10-21T23:59:30');
  await openApp(page, { state: known({ game }) });
  await expectToast(page, '경험치 +10', 'part');
  await at(page, '2026-10-22T00:00:10');
  await answer.click();
  // The question asks about the day before: on the 21st it was about the 20th, and the first tap
  // after midnight merely moves it on to the 21st.
  await expect(answer).toHaveAttribute('data-d', '2026-10-21');
  await at(page, '2026-10-23T00:00:10');
  await mission.click();
  await expect(mission).toHaveAttribute('data-d', '2026-10-23');
  // These 10 come from the start on the 21st. Neither leftover tap has added the mission's 20 or
  // the answer's 5.
  expect(await stored(page)).toMatchObject({ game: { xp: 10 } });

  await mission.click();
  await expectToast(page, '경험치 +20 · 사주콩 +5 🫘');
  await answer.click();
  await expectToast(page, '경험치 +5 · 사주콩 +5 🫘');
  await expect(mission.or(answer)).toHaveCount(0);
  await page.locator('a[href="#hits"]').click();
  await expect(page.locator('.trio')).toContainText('100%');
  // The answer given on the 23rd counts for the 22nd. The 21st, whose question was shown but not
  // answered, keeps a dash and doesn't lower the 100%.
  await expect(page.locator('.gd').first()).toHaveText(/^10\.22.+👍 맞았어요$/);
  await expect(page.locator('.gd').nth(1)).toContainText('—');
});

test('reading today’s fortune pays once a day, whatever the address calls it', async ({ page }) => {
  await steerTime(page);
  await openApp(page, { state: known(), route: 'fortune-month' });
  await expectToast(page, '경험치 +10', 'part');
  await visit(page, 'fortune-soon');
  await expectToast(page, '경험치 +5');
  await visit(page, 'fortune-today');
  // Runs the page's timers for 600 ms, so that a late second reward would still show: 10 + 5 = 15,
  // and another 5 would make 20.
  await page.clock.runFor(600);
  expect(await stored(page)).toMatchObject({ game: { xp: 15 } });
});

test('a visit that was rewarded before there were beans gets its beans once', async ({ page }) => {
  const game = {
    xp: 10,
    days: { '2026-10-21': { visit: 1 } },
    cnt: { mission: 0, cards: 0 },
    badges: ['first'],
    once: [],
  };
  await at(page, '2026-10-21T09:00:00');
  await openApp(page, { state: known({ game }) });
  // The visit is already marked and its 10 points are paid, but `game` knows no beans yet. They
  // are made up for at the start, and the reload must not add them again.
  await expect(page.locator('.kongpill')).toHaveText('10');
  await page.reload();
  await visit(page, 'kong');
  await expect(page.locator('.beans .score')).toHaveText('10');
});
