import type { Page } from '@playwright/test';
import { plain } from '../../public/app/shell/typeset.ts';
import { expectAccessible } from './access.ts';
import {
  act,
  at,
  awaitTour,
  expect,
  holdBack,
  holdTime,
  known,
  openApp,
  runUntil,
  skipIntro,
  steerTime,
  stopTime,
  store,
  stored,
  test,
  visit,
} from './app.ts';
import { givePhone, phoneCalls, pressBack } from './phone.ts';

const intro = '#appintro';
const tour = '.tour';
const brief = '#brieflines';
const tip = '.tour-tip';
/**
 * The last button of the tip moves the tour one step on; on the final step the same button ends
 * it.
 */
const next = `${tip} .btn:last-child`;

/** The intro is over by itself soon, on a slow machine before one can aim. */
const enter = (page: Page): Promise<void> =>
  page.evaluate(button => document.querySelector<HTMLElement>(button)?.click(), act('appenter'));

test('whoever comes for the first time is greeted, shown around and briefed, once', async ({ page }) => {
  // The clock is held before the page opens, so that the intro cannot run out while its text and
  // accessibility are being checked.
  await holdTime(page);
  await openApp(page, { welcome: true });
  await expect(page.locator(intro)).toContainText('Velmo가 수정구슬로');
  await expectAccessible(page, intro);
  await enter(page);
  await page.clock.resume();
  await page.tap('[data-wz="self"]');
  await page.fill('#wzname', '미나');
  await page.tap(act('wznext'));
  await page.tap('[data-wz="f"]');
  await page.tap(act('pickdate'));
  await page.tap(act('pkdate'));
  // The loop variable is never read: three taps in a row accept these steps as they stand, with
  // nothing filled in between.
  for (const _ of ['birth', 'time', 'place']) await page.tap(act('wznext'));
  // The clock stops before the last tap of the form, so that `runUntil` meets the tour at its
  // start and not somewhere in the middle.
  await stopTime(page);
  await page.tap(act('wizend'));

  await runUntil(page, tour);
  await expect(page.locator(tip)).toContainText('오늘의 운세');
  await expectAccessible(page, tour);
  await page.tap(next);
  // Any place on the screen takes the user on, and opens nothing.
  await page.touchscreen.tap(10, 400);
  // The button led from step 1 to 2 and the touch from 2 to 3. A touch that counted twice, or not
  // at all, would show another number.
  await expect(page.locator(tip)).toContainText('3 / 6');
  await page.clock.resume();
  // The expected figure is read once, while the score is looked at repeatedly. The clock has to
  // run by now, or a score that is still changing would never arrive.
  await expect(page.locator('.today .score b')).toHaveText(await page.locator('.today li b').first().innerText());
  await page.tap(act('tourskip'));
  await expect(page.locator(brief)).toContainText('미나님');
  await page.tap(`${brief} .btn${act('close')}`);

  await page.reload();
  await enter(page);
  await expect(page.locator(intro)).toHaveCount(0);
  // Absence means something only after time has passed, so two seconds go by before tour and brief
  // are looked for.
  await page.clock.runFor(2_000);
  await expect(page.locator(`${tour}, ${brief}`)).toHaveCount(0);
});

// Fields left out of a row are undefined. Undefined settings store no state at all, whereas `{}`
// stores one. The first and last rows both store nothing and differ only in the phone, yet expect
// opposite results.
for (const [who, picture, settings, route, phone] of [
  ['somebody new', true],
  ['a friend of the first cat', true, { vmCat: 'velmo' }],
  ['a friend of another cat', false, { vmCat: 'gureum' }],
  ['a reader of a document', false, {}, 'doc-terms'],
  ['a phone that may have lost the state', false, undefined, '', true],
] as const) {
  test(`before the app runs, ${who} sees ${picture ? 'the intro’s picture' : 'no cat'}`, async ({ page }) => {
    // While the main script is held back, whatever is visible comes from the page itself and its
    // styles.
    const deliver = await holdBack(page, '**/index-*.js');
    if (phone) await givePhone(page);
    if (settings) await page.addInitScript(store, [JSON.stringify(known({ settings })), true] as [string, boolean]);
    // The default of `goto` waits for the load event, which cannot come while the script is
    // withheld. `commit` returns as soon as the navigation is under way.
    await page.goto(`/#${route ?? ''}`, { waitUntil: 'commit' });
    const view = page.locator('#view');
    await expect(view).toBeAttached();
    const cover = () => view.evaluate(place => getComputedStyle(place, '::before').backgroundImage);
    await expect.poll(cover).toMatch(picture ? /velmo\.jpg/ : /^none$/);
    deliver();
    await expect(view).not.toBeEmpty();
    // Once the view has content the picture must already be gone, so this is a single look and not
    // a poll.
    expect(await cover()).toBe('none');
  });
}

test('the tour of home waits for cheer cards that come late', async ({ page }) => {
  const deliver = await holdBack(page, '**/ko_cheer-*.js');
  await holdTime(page);
  // A finished tour is stored as `coach: { home: 1 }`. The empty object therefore leaves the tour
  // of home still to be shown.
  await openApp(page, { state: known({ coach: {} }), welcome: true });
  await skipIntro(page);
  await page.clock.runFor(2_500);
  await expect(page.locator(tour)).toHaveCount(0);
  deliver();
  await expect(page.locator(tip)).toContainText('1 / 6');
});

test('whoever wants to read more goes on below what the brief has told', async ({ page }) => {
  await openApp(page, { state: known(), welcome: true });
  await enter(page);
  await page.tap(`${brief} a[href="#fortune-today"]`);
  // A ratio of 1 asks for the whole block on the screen, and the hidden header proves that the
  // page has moved past the part already told.
  await expect(page.locator('.fort')).toBeInViewport({ ratio: 1 });
  await expect(page.locator('#briefinline header')).not.toBeInViewport();
});

test('the first look at today’s fortune reaches the score, and a fold away is why', async ({ page }) => {
  await openApp(page, { state: known(), route: 'fortune-today' });
  await expect(page.locator('.fort .ring')).toBeInViewport({ ratio: 0.9 });
  await expect(page.locator('.br-meet')).toBeHidden();
  // The meeting part sits in a fold, which keeps the score high enough to be seen without
  // scrolling. Opening the summary reveals it.
  await page.tap('#briefinline summary');
  await expect(page.locator('.br-meet')).toBeVisible();
});

test('whoever has no fairy yet is shown the way to the fairy house', async ({ page }) => {
  await openApp(page, { state: known(), route: 'fortune-today' });
  await page.tap('#briefinline summary');
  await page.getByRole('link', { name: '나만의 수호 요정' }).click();
  await expect(page).toHaveURL(/#fairy$/);
});

test('the intro stays for three seconds, and for half as long when it was seen today', async ({ page }) => {
  await holdTime(page);
  await openApp(page, { state: known(), welcome: true, config: { TEST_MODE: false } });
  // Each round looks 50 ms before the end and at the end: at 2,950 and 3,000 ms first, then at
  // 1,350 and 1,400 ms. The reload closing the first round starts the second, in which the intro
  // has been seen today.
  for (const time of [3_000, 1_400]) {
    await expect(page.locator(intro)).toBeAttached();
    await page.clock.runFor(time - 50);
    await expect(page.locator(intro)).not.toHaveClass(/burst/);
    await page.clock.runFor(50);
    await expect(page.locator(intro)).toHaveClass(/burst/);
    await page.reload();
  }
});

test('the intro is left once, however fast one taps, and before anything else', async ({ page }) => {
  await page.addInitScript(() => {
    const pitches: number[] = [];
    const { start } = OscillatorNode.prototype;
    Object.assign(window, { pitches });
    // A plain function is needed, since `this` is the oscillator being started. The original
    // `start` is taken beforehand and still called, so the sound itself is unchanged.
    OscillatorNode.prototype.start = function (when) {
      pitches.push(this.frequency.value);
      start.call(this, when);
    };
  });
  await givePhone(page);
  await holdTime(page);
  await openApp(page, { state: known(), route: 'saju', welcome: true });
  await page.tap(act('appenter'));
  // Back is pressed while the intro is on its way out. It must neither start a second exit nor
  // leave the chart, which the unchanged address shows below.
  await pressBack(page);
  await page.clock.runFor(1_250);
  await expect(page.locator(intro)).toHaveCount(0);
  await expect(page).toHaveURL(/#saju$/);
  // One chime, which begins on G6.
  await expect.poll(() => page.evaluate('pitches.filter(hz => hz === 1568).length')).toBe(1);
  // With the intro gone, the same press is an ordinary step back and leads home.
  await pressBack(page);
  await expect(page).toHaveURL(/#home$/);
  const calls = await phoneCalls(page, 'LaunchCover');
  expect(calls).toContainEqual(expect.objectContaining({ method: 'hide' }));
  expect(calls).toContainEqual(expect.objectContaining({ method: 'setCat', options: { cat: 'velmo' } }));
});

test('a document opens without the intro', async ({ page }) => {
  await givePhone(page);
  await openApp(page, { state: known(), route: 'doc-privacy', welcome: true });
  await expect(page.locator(intro)).toHaveCount(0);
  // The exact list also fixes the order and rules out further calls, which the check by
  // containment in the test above does not.
  expect((await phoneCalls(page, 'LaunchCover')).map(({ method }) => method)).toEqual(['hide', 'setCat']);
});

test.describe('on a small phone with large letters, without motion', () => {
  test.use({ viewport: { width: 360, height: 640 }, contextOptions: { reducedMotion: 'reduce' } });

  /** The frame lies around its targets, and frame and tip stay clear of each other and on the screen. */
  const expectFramed = (page: Page) =>
    expect
      .poll(async () => {
        // A frame of the held clock, in which the tour follows a scroll.
        await page.clock.runFor(16);
        // Both rectangles are read in one call inside the page, so they belong to the same moment.
        // The poll repeats this until all conditions hold together.
        return page.evaluate(() => {
          const [box, hint] = ['.tour-box', '.tour-tip'].map(name =>
            document.querySelector(name)!.getBoundingClientRect(),
          );
          // One pixel of overlap is tolerated for rounding: with a frame ending at 300, a tip
          // starting at 299 passes and one at 298 does not. The tip may lie below or above.
          const apart = hint!.top >= box!.bottom - 1 || hint!.bottom <= box!.top + 1;
          // Either may reach less than 8 pixels beyond the top or bottom edge. With a height of
          // 640 the lower limit is 648.
          const inside = [box!, hint!].every(rect => rect.top > -8 && rect.bottom < innerHeight + 8);
          // A frame of 12 pixels or less counts as having no real target, even if its position is
          // fine.
          return box!.height > 12 && apart && inside;
        });
      })
      .toBe(true);

  // English explains the chart at the greatest length.
  for (const [route, lang, steps] of [
    ['home', 'ko', 6],
    ['saju', 'en', 10],
  ] as const) {
    test(`the tour of #${route} frames what it explains`, async ({ page }) => {
      // The time rule affects the number of steps: with `mean` the chart has ten here, with
      // `clock` the test further down counts nine.
      const settings = { timeRule: 'mean', ziRule: 'unified', notify: false, size: 2 };
      await holdTime(page);
      await openApp(page, { state: known({ lang, coach: {}, settings }), route, welcome: true });
      await awaitTour(page);
      for (let step = 1; step <= steps; step++) {
        // Waiting for the number before each tap keeps taps and steps paired. The tap in the last
        // round closes the tour, so there is no step after `steps`.
        await expect(page.locator(tip)).toContainText(`${step} / ${steps}`);
        await page.clock.runFor(500);
        await expectFramed(page);
        await page.tap(next);
      }
      await expect(page.locator(tour)).toHaveCount(0);
      expect(await stored(page)).toMatchObject({ coach: { [route]: 1 } });
    });
  }
});

test('the tour of the chart can be seen again, and back leaves it', async ({ page }) => {
  await givePhone(page);
  // At 135 degrees east the clock needs no correction, so its step is left out.
  const settings = { timeRule: 'clock', ziRule: 'unified', notify: false };
  await openApp(page, { state: known({ settings }), route: 'saju' });
  await page.tap(act('sajutour'));
  await expect(page.locator(tip)).toContainText(' / 9');
  // The first back is used up by the tour, so the address stays on the chart.
  await pressBack(page);
  await expect(page.locator(tour)).toHaveCount(0);
  await expect(page).toHaveURL(/#saju$/);
  await page.tap(act('sajutour'));
  // Changing the screen must take an open tour away as well, not just the back button.
  await visit(page, 'more');
  await expect(page.locator(tour)).toHaveCount(0);
});

test('a tour waits for those who steer by keys', async ({ page }) => {
  await steerTime(page);
  await openApp(page, { state: known(), route: 'saju' });
  await page.tap(act('sajutour'));
  await page.keyboard.press('Tab');
  // Twenty seconds pass after the first key to show that time alone no longer moves the tour on.
  await page.clock.runFor(20_000);
  await expect(page.locator(tip)).toContainText('1 / 10');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.locator(tip)).toContainText('2 / 10');
});

test('what the brief says of other days comes true', async ({ page }) => {
  const score = page.locator('.fort .rn');
  await at(page, '2026-10-21T08:00:00');
  await openApp(page, { state: known(), route: 'fortune-today' });
  const words = plain((await page.locator('#briefinline').textContent())!);
  // The patterns depend on this date: the score must have risen since yesterday. On a day without
  // a rise there is no match, and the destructuring throws.
  const [, change] = words.match(/어제보다 ▲(\d+)점/)!;
  const [, rank, weekday, best] = words.match(/(\d)번째 · 가장 좋은 날은 (.)요일\((\d+)점\)/)!;
  const [, title, star] = words.match(/내일은 「(.+?)」.*「(.+?)」[이가] 드는/)!;
  const scores: number[] = [];
  // Eight days are collected: the 20th as yesterday, the 21st as today, and the 22nd to the 27th
  // as the six coming days.
  for (let day = 20; day <= 27; day++) {
    await at(page, `2026-10-${day}T08:00:00`);
    // The address is already that of the fortune, so a detour is needed to have the screen drawn
    // anew for the changed date.
    await visit(page, 'more');
    await visit(page, 'fortune-today');
    // Waiting for the date prevents the score of the previous round from being read again.
    await expect(page.locator('.when')).toContainText(`10월 ${day}일`);
    scores.push(Number(await score.textContent()));
    // The brief was read on the 21st, so its words about tomorrow are held against the 22nd.
    if (day === 22) {
      await expect(page.locator('.fort h2')).toHaveText(title!);
      await expect(page.locator('#briefinline li b').first()).toHaveText(star!);
    }
  }
  const [yesterday, today, ...coming] = scores as [number, number, ...number[]];
  expect(today - yesterday).toBe(Number(change));
  // `coming` begins with Thursday the 22nd, as does the string of weekdays below. A best score at
  // index 3 thus means Sunday the 25th, and among equal scores the earliest day counts.
  expect(Math.max(...coming)).toBe(Number(best));
  // October 21 is a Wednesday.
  expect('목금토일월화'[coming.indexOf(Number(best))]).toBe(weekday);
  // The rank is one more than the number of better days: two higher scores make today third. Days
  // equal to today do not push it down.
  expect(1 + coming.filter(other => other > today).length).toBe(Number(rank));
});

test('the brief is read aloud line by line, until one closes it', async ({ page }) => {
  await givePhone(page, { 'TextToSpeech.speak': { silent: true } });
  await openApp(page, { state: known(), welcome: true });
  await enter(page);
  const listen = page.locator(`${brief} ${act('brieflisten')}`);
  // The first call, the question for voices, is dropped. Spoken lines then appear as their text
  // and other calls by name, so one list shows both in order.
  const heard = async () =>
    (await phoneCalls(page, 'TextToSpeech')).slice(1).map(({ method, options }) => options.text ?? method);
  await expect(listen).toBeVisible();
  await expectAccessible(page);

  await listen.tap();
  await expect(page.locator('.speaking')).toHaveText(/미나님!$/);
  // The same button starts and stops. The third tap begins again with the greeting rather than
  // where it broke off, and closing stops that too.
  await listen.tap();
  await expect(page.locator('.speaking')).toHaveCount(0);
  await listen.tap();
  await page.tap(`${brief} .btn${act('close')}`);
  const greeting = expect.stringMatching(/, 미나님!$/);
  await expect.poll(heard).toEqual([greeting, 'stop', greeting, 'stop']);
});

test('every line of the brief is heard once, in its order', async ({ page }) => {
  await givePhone(page);
  await openApp(page, { state: known(), route: 'fortune-today' });
  // The lines are collected before the reading starts, so the expected order is that of the page.
  const lines = await page.locator('#briefinline [data-say]').allTextContents();
  await page.tap(act('brieflisten'));
  const spoken = lines.map(text => ({ method: 'speak', options: { text: plain(text), lang: 'ko-KR' } }));
  // Matching against an array demands the same length, so a line spoken twice or left out fails as
  // well as a wrong order.
  await expect
    .poll(() => phoneCalls(page, 'TextToSpeech'))
    .toMatchObject([{ method: 'getSupportedVoices' }, ...spoken, { method: 'stop' }]);
  await expect(page.locator(act('brieflisten'))).not.toHaveClass(/on/);
});
