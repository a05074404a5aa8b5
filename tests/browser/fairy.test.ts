/*
 * Covers the fairy who lives in the app: meeting and caring for her, the evening check-in, the
 * breathing circle, and the calls she makes through phone notifications and speech. The tests
 * start from a stored fairy at a fixed evening, and those about calls first give the page a
 * simulated phone whose answers they choose. They then read both the app's stored state and the
 * phone's log of calls. As the clock is set by hand, a week of alarms or half a minute of
 * breathing takes no real waiting.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './access.ts';
import { act, at, expect, expectToast, expectWhole, known, openApp, stopTime, stored, test, visit } from './app.ts';
import { finger, type Point } from './finger.ts';
import {
  type Answers,
  alarmCalls,
  changeAnswers,
  givePhone,
  phoneCalls,
  phoneEvent,
  rings,
  type System,
  spoken,
  VOICE,
} from './phone.ts';

/**
 * Gives a fairy who is chosen and already met, so the house opens without the choice. Fields in
 * more are added beside these, or replace them.
 */
const withFairy = (pick: string, love = 0, more = {}) =>
  known({ fairy: { pick, love: { [pick]: love }, met: [pick], ...more } });

async function openHouse(page: Page, state: Record<string, unknown>, phone?: Answers, system?: System): Promise<void> {
  await at(page, '2026-10-21T20:00');
  // The phone has to be in place before the app opens. An empty object still gives a phone, with
  // its default answers, while undefined leaves the page a plain browser.
  if (phone) await givePhone(page, phone, system);
  await openApp(page, { state, route: 'fairy' });
  await expectWhole(page);
}

/* --- the fairy's house --- */

test('at level 4 six fairies can be met; care counts once a day and makes her grow', async ({ page }) => {
  await openHouse(page, known({ game: { xp: 360 }, fairy: { love: { nuri: 15 } } }));
  await expect(page.locator(act('fypick'))).toHaveCount(6);
  await expect(page.locator('[data-id="chorong"] .tag')).toHaveText('추천');
  await page.tap('[data-id="nuri"]');
  await expectToast(page, '🧚 누리 · ', 'part');
  // The greeting adds 5 to the 15 she had and the candy brings her to 30, by which point she has
  // grown.
  await page.tap(act('fyhi'));
  await expectToast(page, '(정 +5)', 'part');
  await expect(page.locator(act('fyhi'))).toBeDisabled();
  await page.tap(act('fycandy'));
  await expectToast(page, '🎉 누리가 꼬마 요정으로 자랐어요!');
  await expectAccessible(page);

  await page.tap('[data-id="eunbi"]');
  // The day's greeting was spent on the first fairy. The second can be greeted again, but no
  // affection is recorded for her.
  await page.getByRole('button', { name: '또 인사하기' }).tap();
  await expect(page.locator('.fybub')).toHaveText('“안녕하세요! 오늘도 힘내요!”');
  const { fairy } = await stored(page);
  expect(fairy).toEqual({ pick: 'eunbi', love: { nuri: 30 }, met: ['nuri', 'eunbi'], mood: {} });
});

test('a long stroke makes her happy once, scrolls nothing, and ends her greeting with the music back up', async ({
  page,
}) => {
  // Keeps the element that plays the music in window.player, so that its volume can be read later.
  // It must run before the app's own scripts, hence the init script ahead of opening the house.
  await page.addInitScript(() => {
    HTMLAudioElement.prototype.play = function () {
      return HTMLMediaElement.prototype.play.call(Object.assign(window, { player: this }).player);
    };
  });
  await openHouse(page, withFairy('ara'), { 'TextToSpeech.speak': { silent: true } });
  await page.tap(act('fyhi'));
  // 0.075 is a quarter of the usual 0.3: the music steps back while she speaks.
  await page.waitForFunction(() => player.volume === 0.075);
  await page.evaluate(() => scrollTo(0, 0));
  const hand = await finger(page);
  // Each move runs 100 pixels up or down, the first one upwards from where the finger went down.
  const rub = (times: number) => hand.move(...Array.from({ length: times }, (_, i): Point => [180, i % 2 ? 230 : 130]));
  await hand.down([180, 230]);
  await rub(6);
  await expect(page.locator('.petting .fyimg')).toHaveAttribute('src', 'img/spirit/ara_blush.png');
  // After six moves she blushes, but the 5 from the greeting is still all she has. Twelve more
  // complete the stroke, once, and 5 + 3 = 8.
  expect(await stored(page)).toMatchObject({ fairy: { love: { ara: 5 } } });
  await rub(12);
  await hand.up();
  await expectToast(page, '아라가 행복해해요 (정 +3)');
  await expect(page.locator('.fybond')).toContainText('정 8 ');
  await expect(page.locator('.fyimg')).toHaveAttribute('src', 'img/spirit/ara.png');
  // Strokes up and down would scroll an ordinary page, so a position still at 0 shows that the
  // gesture was kept for her.
  await page.waitForFunction(() => player.volume === 0.3 && scrollY === 0);
});

test('a key strokes her as well', async ({ page }) => {
  await openHouse(page, withFairy('ara'));
  await page.locator(act('fytap')).press('Enter');
  await expectToast(page, '아라가 행복해해요 (정 +3)');
});

test('a check-in told twice leaves one entry and one reward; hard words bring the help lines', async ({ page }) => {
  // Sixty days from 1 January reach to 1 March. Today's entry makes 61, and the check at the end
  // expects the oldest to have gone.
  const old = Array.from({ length: 60 }, (_, i) => [
    new Date(Date.UTC(2026, 0, 1 + i)).toISOString().slice(0, 10),
    { v: 2, t: '' },
  ]);
  await openHouse(page, { ...withFairy('nuri', 0, { mood: Object.fromEntries(old) }), lang: 'en' });
  const [help, breathe] = [page.locator('.fycare a[href="tel:988"]'), page.locator(act('fybreathe'))];
  await expect(page.locator(act('fycksend'))).toBeDisabled();
  // Each row gives the mood, the note and how many help links and breathing buttons should follow.
  // Words of distress bring the help with any mood, and the gravest mood brings it without words.
  for (const [mood, note, helps, breathes] of [
    [0, ' Want to die <b> ', 1, 0],
    [4, '', 1, 1],
    [3, 'long day', 0, 1],
  ] as const) {
    await page.fill('#fy-note', note);
    // The note is typed before the mood is chosen, and it has to survive a visit to another
    // screen.
    await visit(page, 'more');
    await visit(page, 'fairy');
    await page.tap(`[data-v="${mood}"]`);
    await page.tap(act('fycksend'));
    await expect(page.locator('.fytold')).toContainText(note.trim() || 'Upset');
    expect([await help.count(), await breathe.count()]).toEqual([helps, breathes]);
    // Whichever mood was tapped, words of distress get no look at tomorrow's luck.
    await expect(page.locator('.fyreply', { hasText: /tomorrow/i })).toHaveCount(mood ? 1 : 0);
    await expectAccessible(page);
    await page.tap(act('fyckagain'));
  }
  const state = await stored(page);
  // Three check-ins on one day leave the last mood and note, one journal entry and a single reward
  // of 5.
  expect(state).toMatchObject({
    fairy: { love: { nuri: 5 }, mood: { '2026-10-21': { v: 3, t: 'long day' }, '2026-01-02': { v: 2 } } },
    journal: [
      { pid: 'p1', date: '2026-10-21', kind: 'event', cat: 'total', mood: 'hard', text: '🧚 😔 long day', fy: 1 },
    ],
  });
  expect(state).not.toHaveProperty('fairy.mood.2026-01-01');
});

test('the circle grows while the words say in, and shrinks while they say out', async ({ page }) => {
  await page.clock.install({ time: new Date('2026-10-21T20:00+09:00') });
  await openApp(page, { state: withFairy('nuri', 0, { mood: { '2026-10-21': { v: 3, t: '' } } }), route: 'fairy' });
  await expectWhole(page);
  await stopTime(page);
  // With the animation paused, real time cannot move the circle between two steps of the clock, so
  // each width belongs to the second shown.
  await page.addStyleTag({ content: '#fybr i { animation-play-state: paused !important }' });
  // Sends the click without the checks for a steady element that an ordinary click makes first.
  await page.locator(act('fybreathe')).dispatchEvent('click');
  const seen: [string, number][] = [];
  for (let left = 30; left > 0; left--) {
    await expect(page.locator('#fybr b')).toHaveText(String(left));
    seen.push([await page.innerText('#fybr p'), (await page.locator('#fybr i').boundingBox())!.width]);
    await page.clock.runFor(1_000);
  }
  await expectAccessible(page, '#fybr');
  const words = seen.map(([line]) => (line.startsWith('들이') ? '+' : '-')).join('');
  // One sign for each of the 30 seconds: two of breathing in, then turns of four, 2 + 7 × 4 = 30.
  expect(words).toBe('++----++++----++++----++++----');
  // Compares each width with the one a second before, which gives 29 changes. A change belongs to
  // the words shown at its start, so the last word has nothing to compare with and is cut off.
  expect(
    seen
      .slice(1)
      .map(([, width], i) => (width > seen[i]![1] ? '+' : '-'))
      .join(''),
  ).toBe(words.slice(0, -1));
  await page.clock.runFor(2_200);
  await expect(page.locator('#fybr')).toHaveCount(0);
});

/* --- her calls --- */

const exact = (answer: string) => ({ 'LocalNotifications.checkExactNotificationSetting': { exact_alarm: answer } });
/**
 * Collects the notifications from each schedule call logged so far, so replaced ones are in the
 * list too. What will really ring is a question for rings.
 */
const scheduled = async (page: Page) =>
  (await alarmCalls(page)).flatMap(({ method, options }) =>
    method === 'schedule' ? (options.notifications as Record<string, unknown>[]) : [],
  );

/**
 * It is 20:00 on 21 October when the house opens, so the next seven mornings begin on the 22nd.
 */
const WEEK = ['22', '23', '24', '25', '26', '27', '28'];

test('her calls wake the phone every day, at a new time as soon as it is chosen', async ({ page }) => {
  await openHouse(page, withFairy('ara'), exact('granted'));
  await page.fill('#fy-at', '06:30');
  await page.tap(act('fyalon'));
  await expectToast(page, '매일 06:30에 아라가 깨워 줄게요');
  expect(await rings(page, 7)).toEqual(WEEK.map(day => `${day} 06:30`));
  const [tomorrow, next] = await scheduled(page);
  expect(tomorrow).toMatchObject({
    channelId: 'fy_alarm',
    title: '☀️ 아라: 좋은 아침이에요!',
    body: expect.stringMatching(/^미나님, .*조개에/),
    extra: { route: 'fairy-morning', auto: 1 },
  });
  // The text is made for each day, so two mornings in a row must not read the same.
  expect(next!.body).not.toBe(tomorrow!.body);
  expect(await alarmCalls(page)).toContainEqual(
    expect.objectContaining({
      method: 'createChannel',
      options: { id: 'fy_alarm', name: expect.any(String), importance: 5, visibility: 1, vibration: true },
    }),
  );

  await page.fill('#fy-at', '08:15');
  // Leaving the field is enough to move calls that are already on. No second tap on the button is
  // needed.
  await page.locator('#fy-at').blur();
  await expectToast(page, '매일 08:15에 아라가 깨워 줄게요');
  expect(await rings(page, 7)).toEqual(WEEK.map(day => `${day} 08:15`));
  // An emptied field is no time. Turning the calls off must bring back the last valid one, 08:15.
  await page.fill('#fy-at', '');
  await page.tap(act('fyaloff'));
  await expectToast(page, '모닝콜을 껐어요');
  await expect(page.locator('#fy-at')).toHaveValue('08:15');

  await page.tap('#fyeve');
  await expectToast(page, '밤 9시에 요정이 물어볼게요');
  // At 20:00 tonight's 21:00 is still to come, so the evening week starts on the 21st, a day
  // before the morning one.
  expect(await rings(page, 6)).toEqual(['21', ...WEEK.slice(0, -1)].map(day => `${day} 21:00`));
  expect((await scheduled(page)).at(-1)).toMatchObject({
    title: '🌙 아라: 오늘 하루 어땠어요?',
    body: expect.stringMatching(/^미나님, /),
    extra: { route: 'fairy' },
  });
  expect(await stored(page)).toMatchObject({ settings: { fyAt: '08:15', fyAlarm: false, fyEve: true } });
});

test('an iPhone repeats them by itself, and is told to make a sound', async ({ page }) => {
  await openHouse(page, withFairy('ara'), {}, 'ios');
  await page.tap(act('fyalon'));
  await expectToast(page, '매일 07:00에 아라가 깨워 줄게요');
  expect(await rings(page, 7)).toEqual(WEEK.map(day => `${day} 07:00`));
  // One notification that repeats stands for the seven separate ones used elsewhere, and the rings
  // still come out as one a day.
  expect(await scheduled(page)).toMatchObject([{ id: 301, sound: 'default' }]);
});

test('every start, and every new day, has the phone wake up for another week', async ({ page }) => {
  const settings = { fyAlarm: true, fyAt: '06:30', notify: true };
  await openHouse(page, { ...withFairy('ara'), settings }, {});
  const expected = (days: string[]) => days.flatMap(day => [`${day} 06:30`, `${day} 08:00`]);
  // Day and time are written so that sorting the text sorts by time. Two rings are due each day:
  // her call at 06:30 and the daily notice at 08:00.
  await expect.poll(async () => (await rings(page, 7)).sort()).toEqual(expected(WEEK));
  // By 10:00 on the 24th both of that day's rings are past. The new week runs from the 25th to the
  // 31st.
  await at(page, '2026-10-24T10:00');
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect.poll(async () => (await rings(page, 7)).sort()).toEqual(expected([...WEEK.slice(3), '29', '30', '31']));
});

test('without leave for exact alarms she still calls, and offers the setting', async ({ page }) => {
  await openHouse(page, withFairy('ara'), exact('denied'));
  await page.tap(act('fyalon'));
  await page.tap(act('fyexact'));
  // Seven calls are scheduled at first and seven more after the visit to the setting, 14 in the
  // log, yet one rings each day.
  await expect.poll(async () => (await scheduled(page)).length).toBe(14);
  expect(await rings(page, 7)).toEqual(WEEK.map(day => `${day} 07:00`));
  expect((await alarmCalls(page)).map(({ method }) => method)).toContain('changeExactNotificationSetting');
});

// Each row becomes a test of its own: the trouble for its title, the phone's answers, and a part
// of the message the reader should see.
for (const [trouble, phone, news] of [
  ['there is no phone', undefined, '휴대폰 앱에서만'],
  ['the user refuses', { 'LocalNotifications.requestPermissions': { display: 'denied' } }, '설정에서 켜 주세요'],
  ['scheduling fails', { 'LocalNotifications.schedule': { fails: 'no room' } }, '(no room)'],
] as const)
  test(`the calls are off when ${trouble}`, async ({ page, troubles }) => {
    // The alarm is stored as on to begin with, so finding it off later means that the app has
    // changed it.
    await openHouse(page, { ...withFairy('ara'), settings: { fyAlarm: true } }, phone);
    for (const control of [act('fyalon'), '#fyeve']) {
      await page.tap(control);
      await expect
        .poll(() => stored(page))
        .toMatchObject({ settings: { [control === '#fyeve' ? 'fyEve' : 'fyAlarm']: false } });
    }
    await expectToast(page, news, 'part');
    await expect(page.locator('#fyeve')).not.toBeChecked();
    await expect(page.locator(act('fyaloff'))).toHaveCount(0);
    // splice(0) empties the list and hands back what was in it. Past the provoked scheduling
    // error, nothing may remain.
    expect(troubles.splice(0).filter(line => !line.includes('no room'))).toEqual([]);
  });

test('the morning call waits for a speech engine that is still starting', async ({ page }) => {
  await openHouse(page, withFairy('ara'), { 'TextToSpeech.getSupportedVoices': { fails: 'null' } });
  await visit(page, 'fairy-morning');
  await page.tap(act('fylisten'));
  // More than two calls show that the app keeps asking for voices after a failure. Once the answer
  // changes, it speaks without another tap.
  await expect.poll(async () => (await phoneCalls(page, 'TextToSpeech')).length).toBeGreaterThan(2);
  expect(await spoken(page)).toEqual([]);
  await changeAnswers(page, { 'TextToSpeech.getSupportedVoices': { voices: [VOICE] } });
  await expect.poll(async () => (await spoken(page)).length).toBeGreaterThan(0);
});

test('the morning screen reads itself aloud only after a tap on its notification', async ({ page }) => {
  await openHouse(page, withFairy('ara', 0, { mood: { '2026-10-20': { v: 1, t: '' } } }), {});
  await visit(page, 'fairy-morning');
  await expectAccessible(page);
  // Time passes on the open screen without a word, because opening it by hand is no wake-up call.
  await page.clock.runFor(1_200);
  expect(await spoken(page)).toEqual([]);
  const tap = { notification: { id: 314, extra: { route: 'fairy-morning', auto: 1, armed: 5 } } };
  await phoneEvent(page, 'LocalNotifications.localNotificationActionPerformed', tap);
  const lines = [/^좋은 아침이에요, 미나님!$/, /^어제는 좋은/, /조개에/, /^오늘의 운세 \d+점/, /「토」/];
  // The order matters as well: the greeting, a line on yesterday's good mood, her own message, the
  // day's score and the day's sign.
  await expect.poll(() => spoken(page)).toEqual(lines.map(line => expect.stringMatching(line)));

  // The system has closed the app, and opens it again with the tap of that morning.
  await page.goto('/#home');
  await page.reload();
  // The same tap arrives again after the restart. Its armed value of 5 has been used, so the app
  // must stay on home, while a value of 6 counts as a new call and opens the morning screen.
  await phoneEvent(page, 'LocalNotifications.localNotificationActionPerformed', tap);
  await expect(page).toHaveURL(/#home$/);
  tap.notification.extra.armed = 6;
  await phoneEvent(page, 'LocalNotifications.localNotificationActionPerformed', tap);
  await expect(page).toHaveURL(/#fairy-morning$/);
});
