/*
 * Drives the whole app in a browser and checks its ads from the user's side: the banner,
 * interstitials, the reward video that unlocks chat answers, and partner links. A test first sets
 * up the faked phone, then opens the app with a saved state, a route and a config, and moves
 * through screens. Without that phone the app behaves as on the web. Outcomes are read from the
 * recorded calls, the lengths on the root, the stored state and the page. The clock runs on by
 * itself here, and tests jump ahead to get past waits.
 */
import type { Page } from '@playwright/test';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { adCalls, CONSENT, expectBanner, expectCalls, giveAdPhone, lastOptions, rootLength } from './ad-service.ts';
import { act, expect, expectToast, expectWhole, known, openApp, stored, test, visit } from './app.ts';
import { changeAnswers, phoneCalls, phoneEvent, pressBack } from './phone.ts';

/**
 * The offset is fixed, so the day on which a quota or a log falls doesn't depend on the machine
 * that runs the tests.
 */
const seoul = (moment: string): Date => new Date(`${moment}+09:00`);
test.beforeEach(({ page }) => page.clock.install({ time: seoul('2026-03-02T09:00') }));

/**
 * Ids of one letter make it plain in the recorded options which kind of ad was asked for. Without
 * this config the app asks for test ads.
 */
const REAL = { ADS: { app: '', banner: 'b', inter: 'i', reward: 'r' }, TEST_MODE: false };
/**
 * The visit on the day before is what sets this user apart from a newcomer, who gets no
 * interstitials.
 */
const regular = (more = {}) => known({ visits: ['2026-03-01'], ...more });

/* --- the banner --- */

test('the banner waits for the intro, stays between screens, and gives way to a sheet', async ({ page }) => {
  await giveAdPhone(page);
  // The clock is stopped before the app opens, so the intro can't end while the calls behind it
  // are checked.
  await page.clock.pauseAt(seoul('2026-03-02T10:00'));
  await openApp(page, { state: known(), route: 'all', welcome: true });
  await expect(page.locator('#appintro')).toBeVisible();
  // The pattern would also match a `show`, so the list proves that consent and start go ahead
  // under the intro while the banner waits.
  await expectCalls(page, /^(request|init|show)/, ['requestConsentInfo', 'initialize']);
  // The room is kept before there is a banner, so the page needn't move when it comes.
  expect(await rootLength(page, '--ad-exp')).toBe('60px');
  await page.clock.resume();
  await expectBanner(page, 'show');
  expect(await lastOptions(page, 'showBanner')).toMatchObject({ margin: 62, bgColor: '#ffffff', isTesting: true });

  // Going to this screen adds no call: the next list goes straight from `show` to the sheet's
  // `hide`.
  await visit(page, 'more');
  await page.locator(act('lang')).click();
  await expectBanner(page, 'show hide');
  await pressBack(page);
  await page.clock.fastForward(1_000);
  await expectBanner(page, 'show hide resume');

  // The background colour is part of the request, so a new theme needs a new banner and not just a
  // `resume`.
  await page.locator('[data-themeset="dark"]').click();
  await expectBanner(page, 'show hide resume remove show');
  expect(await lastOptions(page, 'showBanner')).toMatchObject({ bgColor: '#16181d' });

  // The first of these screens removes the banner. The other two find it gone, so the list stays
  // the same for all three.
  for (const route of ['premium', 'person-p1', 'wiz']) {
    await visit(page, route);
    await expectBanner(page, 'show hide resume remove show remove');
    expect(await rootLength(page, '--ad-exp')).toBe('0px');
    await expect(page.locator('#tabbar')).not.toHaveClass(/adon/);
  }
});

test('leaving home asks for one new banner, however late the next screen comes', async ({ page }) => {
  await giveAdPhone(page);
  await openApp(page, { state: known() });
  await expectBanner(page, 'show');
  // The promise's callback runs at once and puts the real function here, so `arrive` can be called
  // later.
  let arrive = (): void => {};
  const arrival = new Promise<void>(end => {
    arrive = end;
  });
  // From here on the scripts wait for `arrive`, so the next screen's code can't load while the
  // banner is checked.
  await page.route('**/*.js', async road => {
    await arrival;
    await road.continue();
  });
  // The hash is set directly, as the screen can't be complete while its scripts are held.
  await page.evaluate(() => {
    location.hash = 'dream';
  });
  await expectBanner(page, 'show remove show');
  arrive();
  await expectWhole(page);
  await expect(page.locator('h1')).toHaveText(/./);
  // A second request might come late, once the screen is drawn, so the list is checked again after
  // a second.
  await page.clock.fastForward(1_000);
  await expectBanner(page, 'show remove show');
});

/**
 * Pixels between the first tile of the grid and the top of the tab bar, rounded because layout
 * gives fractions.
 */
const gapAboveTabs = (page: Page) =>
  page.evaluate(() => {
    const box = (selector: string) => document.querySelector(selector)!.getBoundingClientRect();
    return Math.round(box('#tabbar').top - box('.qgrid > *').bottom);
  });

test('home fits above the band, whose height is remembered', async ({ page }) => {
  await page.setViewportSize({ width: 412, height: 915 });
  await giveAdPhone(page);
  await openApp(page, { state: known() });
  // The first number is the room kept for a banner of unknown height, the second the space above
  // it.
  await expect.poll(() => gapAboveTabs(page)).toBe(60 + 8);
  await expect(page.locator('#tabbar')).toHaveClass(/adon/);
  // The 50 replaces the first guess of 60. Neither a fraction more nor the 0 of a banner that is
  // gone may move the page again, so the gap settles at 50 + 8.
  for (const height of [50, 50.6, 0]) await phoneEvent(page, 'AdMob.bannerAdSizeChanged', { height });
  await expect.poll(() => gapAboveTabs(page)).toBe(50 + 8);
  await page.reload();
  await expect.poll(() => rootLength(page, '--ad-exp')).toBe('50px');
  await expectWhole(page);

  const greeting = async () => (await page.locator('.hgreet').boundingBox())!.height;
  const fitted = await greeting();
  await page.setViewportSize({ width: 412, height: 500 });
  await expect.poll(greeting).toBeLessThan(fitted);
  const least = await greeting();
  await page.setViewportSize({ width: 412, height: 2000 });
  // The greeting takes up spare height, but no more than 220px above its smallest size, however
  // tall the window.
  await expect.poll(greeting).toBe(least + 220);
});

test('the web keeps no room for ads, and says so to testers', async ({ page }) => {
  await openApp(page, { state: known(), route: 'more' });
  // The web sets the expected room to zero and never sets the real height, which therefore reads
  // as empty.
  expect([await rootLength(page, '--ad-exp'), await rootLength(page, '--ad-h')]).toEqual(['0px', '']);
  await page.locator(act('testinter')).click();
  await expectToast(page, '전면 광고는 앱에서만 나와요');
});

/* --- interstitials --- */

const INTER = /Interstitial/;

/**
 * One round that can bring an interstitial: a fortune is opened and left for home. The jump comes
 * first, to get past the wait before an ad is prepared.
 */
async function comeHome(page: Page): Promise<void> {
  await page.clock.fastForward(6_000);
  await visit(page, 'fortune-today');
  await visit(page, 'home');
}

test('an interstitial comes after a fortune, and not again two minutes later across midnight', async ({ page }) => {
  // Ninety seconds before midnight, so that the following rounds fall on the next day.
  await page.clock.setSystemTime(seoul('2026-03-02T23:58:30'));
  await giveAdPhone(page);
  await openApp(page, { state: regular(), route: 'more', config: REAL });
  await page.clock.fastForward(6_000);
  await expectCalls(page, INTER, ['prepareInterstitial']);
  expect(await lastOptions(page, 'prepareInterstitial')).toEqual({ adId: 'i', isTesting: false });
  await comeHome(page);
  await expect.poll(async () => (await stored(page)).adlog).toMatchObject({ day: '2026-03-02', n: 1 });

  // With the six seconds in `comeHome`, the second round comes 116 seconds after the first ad. The
  // day has changed but the gap is too short, so the ad that was prepared stays unshown.
  await page.clock.fastForward(110_000);
  await comeHome(page);
  await expectCalls(page, INTER, ['prepareInterstitial', 'showInterstitial', 'prepareInterstitial']);
  // Now 192 seconds have passed since the first ad, which is enough. The log starts again at 1
  // under the new day.
  await page.clock.fastForward(70_000);
  await comeHome(page);
  await expect.poll(async () => (await stored(page)).adlog).toMatchObject({ day: '2026-03-03', n: 1 });
});

for (const [who, state] of Object.entries({
  newcomer: known(),
  buyer: regular({ orders: [{ orderId: 'qz1', prod: 'newyear', who: 'p1', amount: 9_900 }] }),
})) {
  test(`a ${who} gets no interstitial`, async ({ page }) => {
    await giveAdPhone(page);
    await openApp(page, { state, route: 'more', config: REAL });
    await page.clock.fastForward(6_000);
    // An ad is loaded for these users too. It is held back at the moment of showing, so the list
    // must not grow after the round.
    await expectCalls(page, INTER, ['prepareInterstitial']);
    await comeHome(page);
    await expectCalls(page, INTER, ['prepareInterstitial']);
  });
}

test('the test row shows one at once and counts nothing, or says why it can’t', async ({ page }) => {
  await giveAdPhone(page);
  // A newcomer would get no interstitial on the usual way, so the one that follows comes from the
  // row itself.
  await openApp(page, { state: known(), route: 'more' });
  await page.locator(act('testinter')).click();
  await expectCalls(page, /showInter/, ['showInterstitial']);
  await changeAnswers(page, { 'AdMob.showInterstitial': { fails: 'no fill' } });
  await page.locator(act('testinter')).click();
  await expectToast(page, '전면 광고를 못 불러왔어요 no fill');
  // Neither the ad that was shown nor the one that failed is in the log, so testing doesn't use up
  // a real turn.
  expect((await stored(page)).adlog).toBeUndefined();
});

/* --- the free chat's quota --- */

const last = (page: Page) => page.locator('.chat .bub').last();
const more = (page: Page) => page.locator(act('vmmore'));
const QUESTION = '지금 이직해도 될까요?';

/**
 * Opens the chat with a given quota. In `vmq`, `d` is the day, `n` the answers given in full and
 * `ad` the videos watched; left out, the day starts fresh. `room` adds to the state of the one
 * chat room.
 */
const inRoom = (vmq?: object, room = {}) => ({
  state: regular({ vmq, vmchat: { c: 'jobchange', sub: { jobchange: { fu: [1, 0], ...room } } } }),
  route: 'vmchat',
  config: REAL,
});
/**
 * All three free answers are gone and two answers are locked, so the page has two buttons for
 * more. Opening one leaves one, which several tests count.
 */
const usedUp = (d = '2026-03-02') => inRoom({ d, n: 3, ad: 0 }, { asked: [0, 1], lock: [0, 1] });

/** Whether the answer comes with its reasons. */
async function inFull(page: Page, line = QUESTION): Promise<boolean> {
  const mine = page.locator('.bub.me');
  const before = await mine.count();
  await page.locator('.lineform input').fill(line);
  await page.keyboard.press('Enter');
  // The count has to grow before the last bubble is read, or the answer to the question before
  // could be taken for the new one.
  await expect(mine).toHaveCount(before + 1);
  await page.clock.fastForward(900);
  await expect(last(page)).not.toHaveClass(/typing/);
  return (await last(page).locator('.vm-part').count()) > 0;
}

/**
 * Taps the newest locked answer and waits until its video is requested. Calls add up over the
 * test, so `nth` counts the earlier videos too.
 */
async function play(page: Page, nth: number): Promise<void> {
  await more(page).last().click();
  await expectCalls(page, /^showReward/, Array(nth).fill('showRewardVideoAd'));
}

test('the fourth question is locked, and after a whole video the seventh', async ({ page }) => {
  // The call to show the video never returns, so the events sent below decide how it ends.
  await giveAdPhone(page, { 'AdMob.showRewardVideoAd': { silent: true } });
  await openApp(page, inRoom());
  // This first question costs nothing: after the three full answers that follow, the stored `n` is
  // 3, not 4.
  await inFull(page, '이번 달은 어때요?');
  for (const full of [true, true, true, false]) expect(await inFull(page)).toBe(full);
  await expect(last(page)).toContainText('앞으로 1년');
  await expectAccessible(page);
  // The video was prepared before anyone tapped for it, and just once.
  expect((await adCalls(page, /Reward/)).map(({ options }) => options)).toEqual([{ adId: 'r', isTesting: false }]);

  await play(page, 1);
  await expect(more(page)).toBeDisabled();
  // The video closes without a reward, so the answer stays locked and the quota unchanged.
  await phoneEvent(page, 'AdMob.onRewardedVideoAdDismissed');
  await expectToast(page, '끝까지 보면 이어서 말해 주겠다냥.');
  expect((await stored(page)).vmq).toMatchObject({ n: 3, ad: 0 });

  await play(page, 2);
  // The reward comes before the closing, as the app must know at the close whether the video was
  // earned.
  await phoneEvent(page, 'AdMob.onRewardedVideoAdReward');
  await phoneEvent(page, 'AdMob.onRewardedVideoAdDismissed');
  await expectToast(page, '고맙다냥! 이어서 말하겠다냥.');
  await expect(last(page).locator('.vm-rpt')).toBeVisible();
  // The opened answer is counted as the fourth. One video adds three to the three free ones, so
  // the fifth and sixth are full and the seventh is locked.
  expect((await stored(page)).vmq).toMatchObject({ n: 4, ad: 1 });
  // The listeners of both videos are taken off again, so an old one can't react to a later video.
  expect((await phoneCalls(page, 'AdMob')).filter(({ method }) => method === 'removeListener')).toHaveLength(6);
  for (const full of [true, true, false]) expect(await inFull(page)).toBe(full);
});

/**
 * Each entry has the phone's answers and the time after which the app gives up: none for an error,
 * 12 seconds for loading or consent, and two minutes for a video that is running.
 */
const NO_VIDEO = {
  'can’t be shown': [{ 'AdMob.showRewardVideoAd': { fails: 'no fill' } }, 0],
  'never loads': [{ 'AdMob.prepareRewardVideoAd': { silent: true } }, 12_000],
  'never ends': [{ 'AdMob.showRewardVideoAd': { silent: true } }, 120_000],
  'waits for a consent form that never closes': [
    { [CONSENT]: { status: 'REQUIRED', isConsentFormAvailable: true }, 'AdMob.showConsentForm': { silent: true } },
    12_000,
  ],
} as const;

for (const [why, [answers, ms]] of Object.entries(NO_VIDEO)) {
  test(`a video that ${why} opens the rest of the day`, async ({ page }) => {
    await giveAdPhone(page, answers);
    await openApp(page, usedUp());
    await more(page).last().click();
    await page.clock.fastForward(ms);
    await expectToast(page, '광고가 안 온다냥. 오늘은 그냥 다 말해 주겠다냥!');
    // The tapped answer has opened and the other one is still locked.
    await expect(more(page)).toHaveCount(1);
    // The answer is counted but no video is. `open` lifts the limit for the day, so the next
    // question is answered in full although `n` is past 3.
    expect((await stored(page)).vmq).toMatchObject({ n: 4, ad: 0, open: true });
    expect(await inFull(page)).toBe(true);
  });
}

test('a second locked answer isn’t opened by tapping it while a video loads', async ({ page }) => {
  await giveAdPhone(page, { 'AdMob.prepareRewardVideoAd': { silent: true } });
  await openApp(page, usedUp());
  await more(page).last().click();
  // The tap on the other answer has no effect: its button keeps the offer, while the one tapped
  // first shows that it is loading.
  await more(page).first().click();
  await expect(more(page)).toHaveText(['📺 광고 하나 보고 이어 듣기', '광고를 불러오는 중…']);
});

test('yesterday’s locked answer opens without a video, as one of today’s three', async ({ page }) => {
  await giveAdPhone(page);
  await openApp(page, usedUp('2026-03-01'));
  await more(page).last().click();
  await expect(last(page).locator('.vm-rpt')).toBeVisible();
  // The old quota of 3 is dropped and the opened answer is the first of the new day. Its entry,
  // the last, leaves `lock`, so `[0, 1]` becomes `[0]`.
  expect(await stored(page)).toMatchObject({
    vmq: { d: '2026-03-02', n: 1, ad: 0 },
    vmchat: { sub: { jobchange: { lock: [0] } } },
  });
  await expectCalls(page, /Reward/, []);
});

test('the web has no limit', async ({ page }) => {
  await openApp(page, inRoom({ d: '2026-03-02', n: 30, ad: 0 }));
  expect(await inFull(page)).toBe(true);
});

test('refused consent means no ad of any kind', async ({ page }) => {
  await giveAdPhone(page, { [CONSENT]: { status: 'REQUIRED', canRequestAds: false } });
  await openApp(page, usedUp());
  await more(page).last().click();
  await expect(more(page)).toHaveCount(1);
  await comeHome(page);
  // The pattern matches any name, so the service isn't even initialized. The locked answer opened
  // without a video.
  await expectCalls(page, /./, ['requestConsentInfo']);
});

test('real full-screen ads need consent, though the banner is a test one', async ({ page }) => {
  await giveAdPhone(page, { [CONSENT]: { status: 'REQUIRED', canRequestAds: false } });
  // Just the banner id differs from `REAL`. The service starts for the test banner, but neither an
  // interstitial nor a video is prepared.
  await openApp(page, { ...usedUp(), config: { ...REAL, ADS: { ...REAL.ADS, banner: '' } } });
  await more(page).last().click();
  await expect(more(page)).toHaveCount(1);
  await comeHome(page);
  await expectCalls(page, /^(init|prepare)/, ['initialize']);
});

/* --- affiliate links --- */

const AFF = {
  move: 'https://move.example/?a="><b>',
  yeogi: 'javascript:alert(1)',
  marriage: 'https://meet.example/',
  study: '',
};

test('a partner’s link stands before the disclaimer of the screens that it fits', async ({ page }) => {
  // The route `match-p2` needs a second person under that id, so one is copied with another year
  // of birth.
  await openApp(page, { state: known({ people: [MINA, { ...MINA, id: 'p2', y: 1991 }] }), config: { AFF } });
  const { move, marriage } = AFF;
  for (const [route, link] of Object.entries({ sonday: move, 'luck-love-today': marriage, 'match-p2': marriage })) {
    await visit(page, route);
    // The slot must stand directly before the disclaimer. The first address holds a quote and a
    // tag, and has to come through unchanged.
    await expect(page.locator('.aff-slot:has(+ .disc) a[rel="sponsored noopener"]')).toHaveAttribute('href', link);
    await expect(page.locator('.aff-slot')).toContainText('제휴 링크예요.');
  }
  await expectAccessible(page);
  // These screens stay without a slot, among them `match` without a partner, while `match-p2`
  // above has one.
  for (const route of ['match', 'luck-travel-today', 'luck-study-today']) {
    await visit(page, route);
    await expect(page.locator('.aff-slot')).toHaveCount(0);
  }
});

/**
 * The first two are passed over, for no link and for a link that isn't `https:`. Of the three that
 * remain the draw takes two, so `third` is left out.
 */
const GOODS = [
  { name: 'no link', url: '', img: '' },
  { name: 'unsafe', url: 'http://shop.example/0', img: '' },
  { name: '<b>mug', url: 'https://shop.example/1', img: 'https://shop.example/mug.png' },
  { name: 'candle', url: 'https://shop.example/2', img: 'https://shop.example/broken.png' },
  { name: 'third', url: 'https://shop.example/3', img: '' },
];

for (const [lang, goods, shown] of [
  ['ko', GOODS, ['🛍<b>mug', '🛍candle']],
  ['ko', null, []],
  ['ja', GOODS, []],
] as const) {
  test(`the lucky draw in ${lang} shows ${shown.length} of ${goods ? 'an operator’s' : 'the shipped'} goods`, async ({
    page,
  }) => {
    // The table has five equal lists, so the result doesn't depend on which one the draw picks.
    const table = `export const AFF_COUPANG = Array(5).fill(${JSON.stringify(goods)})`;
    if (goods)
      await page.route('**/aff_coupang-*.js', road => road.fulfill({ contentType: 'text/javascript', body: table }));
    await page.route('**/mug.png', road => road.fulfill({ path: 'public/icons/tiger.png' }));
    // The body is no picture, so loading fails although the request succeeds.
    await page.route('**/broken.png', road => road.fulfill({ contentType: 'image/png', body: 'broken' }));
    await openApp(page, { state: known({ lang }), route: 'lucky', config: { AFF } });
    await page.locator(act('luckyspin')).click();
    await page.clock.fastForward(4_300);
    await page.locator('.lk-cards').scrollIntoViewIfNeeded();
    await expect(page.locator('.pending')).toHaveCount(0);
    await expect(page.locator('.aff-goods a')).toHaveText([...shown]);
    // Half of the goods shown: of two, the mug keeps its picture and the candle loses the broken
    // one. The next check uses the same number for the notice, which stands once for the whole row
    // or not at all.
    await expect(page.locator('.aff-goods img')).toHaveCount(shown.length / 2);
    await expect(page.getByText('쿠팡 파트너스 활동')).toHaveCount(shown.length / 2);
    if (shown.length) await expectAccessible(page);
    await visit(page, 'sonday');
    // Partner links follow the language too, so the Japanese page has none on a screen where the
    // Korean one does.
    await expect(page.locator('.aff-slot')).toHaveCount(lang === 'ko' ? 1 : 0);
  });
}
