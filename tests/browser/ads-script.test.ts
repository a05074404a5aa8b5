/*
 * Loads the ad script into a page that holds little more than a tab bar, and checks what it asks
 * of a faked phone. A test sets the phone's answers, opens the page, which calls `Ads.init`, and
 * then steers by calling `Ads`, sending phone events or changing the page. Results are read from
 * the recorded calls, the `--ad-h` length on the root and `localStorage`. The calls add up from
 * the page load on, so an expected list repeats the earlier ones. Timers fire when a test moves
 * the clock.
 */
import type { Page } from '@playwright/test';
import type { AdOptions } from '../../public/shared/ads/types.ts';
import { CONSENT, expectBanner, expectCalls, giveAdPhone, lastOptions, rootLength } from './ad-service.ts';
import { expect, test } from './app.ts';
import { type Answers, changeAnswers, phoneEvent, type System } from './phone.ts';

// The ad script on a bare page of its own, which turns on what the app leaves off.

test.use({ deviceScaleFactor: 3, viewport: { width: 360, height: 700 } });

/**
 * The bar is 62px high plus 24px of padding, so its box is 86px, the margin that the banner tests
 * expect. Its colour has to come out as `#0116ff`, where the 1 needs a leading zero.
 */
const PAGE = `<!doctype html><meta charset="utf-8"><link rel="icon" href="data:,">
  <style>#tabbar { position: fixed; inset: auto 0 0; height: 62px; padding-bottom: 24px; background: rgb(1, 22, 255) }
  .wel { position: fixed; inset: 0; z-index: 50 } .ad-fb { position: fixed }</style>
  <nav id="tabbar"></nav><a id="privacy" href="#elsewhere" hidden>privacy</a><script src="shared/ads.js"></script>`;

/** Its clock stands still. `more` runs in the page. */
async function openPage(page: Page, more: () => AdOptions = () => ({})): Promise<void> {
  // The page is served under the app's own origin, so the relative script address and
  // `localStorage` work.
  await page.route('**/bare.html', road => road.fulfill({ contentType: 'text/html', body: PAGE }));
  // One picture answers for all of them, so the welcome photos can have made-up names.
  await page.route('**/*.webp', road => road.fulfill({ path: 'public/img/logo_flat.webp' }));
  await page.goto('/bare.html');
  // This brings the `Capacitor` object that the next step needs, so it has to be loaded first.
  await page.addScriptTag({ path: 'node_modules/@capacitor/core/dist/capacitor.js' });
  // `more` is pasted in as source text, so it can't use variables of the test around it. Its
  // result is spread last and may replace `real` or `want`. `want` turns down the route `plain`,
  // the tests' screen without a banner. `void` drops what `init` returns, so a phone that never
  // answers doesn't hold up the test.
  await page.evaluate(`for (const name of ['AdMob', 'App']) Capacitor.registerPlugin(name);
    void Ads.init({ real: 'unit', want: route => route !== 'plain', ...(${more})() })`);
}

/**
 * The phone comes first, so that its answers are in place when the page's start asks for consent.
 */
async function openOnPhone(page: Page, more?: () => AdOptions, answers?: Answers, system?: System): Promise<void> {
  await giveAdPhone(page, answers, system);
  await openPage(page, more);
}

/**
 * The result is dropped, so a route that waits on a silent phone or the stopped clock doesn't
 * block the test.
 */
const route = (page: Page, name = 'home') => page.evaluate(to => void Ads!.route(to), name);
const boot = (page: Page) => page.evaluate(() => Ads!.boot());
const height = (page: Page) => rootLength(page, '--ad-h');

test.beforeEach(async ({ page }) => {
  await page.clock.install({ time: 1e12 });
  // The stop lies a minute after the start because `pauseAt` jumps forward.
  await page.clock.pauseAt(1e12 + 60_000);
});

for (const phone of [false, true]) {
  test(`what a page doesn’t ask for stays off ${phone ? 'on a phone' : 'on the web'}`, async ({ page }) => {
    await (phone ? openOnPhone : openPage)(page);
    const told = await page.evaluate(async () => {
      const ads = Ads!;
      await ads.route('plain');
      const off = [ads.boot(), ads.busy(), ads.credits(), ads.pause(), ads.paused(), ads.pauseLeftMs()];
      return [ads.native, ads.active, await ads.ready(), ...off];
    });
    // The first three values follow the platform. The rest are the resting values of `boot`,
    // `busy`, `credits`, `pause`, `paused` and `pauseLeftMs`, in that order.
    expect(told).toEqual([phone, phone, phone, false, false, '', false, false, 0]);
    // On the web the length is never set, so it reads as empty and not as zero.
    expect(await height(page)).toBe(phone ? '0px' : '');
  });
}

/* --- consent --- */

const form = { [CONSENT]: { status: 'REQUIRED', isConsentFormAvailable: true } };
/**
 * The last value says whether real ads may come. `canRequestAds` decides where it is given;
 * without it, `NOT_REQUIRED` allows ads and `REQUIRED` doesn't. An error or silence counts as a
 * no.
 */
const CONSENTS: [string, Answers, boolean][] = [
  ['given in the form', { ...form, 'AdMob.showConsentForm': { canRequestAds: true } }, true],
  ['refused in the form', { ...form, 'AdMob.showConsentForm': { canRequestAds: false } }, false],
  ['required without a form', { [CONSENT]: { status: 'REQUIRED' } }, false],
  ['not required', { [CONSENT]: { status: 'NOT_REQUIRED' } }, true],
  ['refused earlier', { [CONSENT]: { status: 'OBTAINED', canRequestAds: false } }, false],
  ['failing', { [CONSENT]: { fails: 'offline' } }, false],
  ['unanswered', { [CONSENT]: { silent: true } }, false],
];

for (const [name, answers, allowed] of CONSENTS) {
  test(`consent ${name} ${allowed ? 'allows ads' : 'allows only test ads'}`, async ({ page }) => {
    await giveAdPhone(page, answers);
    // The phone is set up once and the page opened twice, first for real ads, then for test ads.
    // Each load starts the record of calls anew, so the second turn doesn't see the calls of the
    // first.
    for (const testing of [false, true]) {
      await openPage(page, testing ? () => ({ test: true }) : undefined);
      await route(page);
      // Ten seconds are enough for the start to give up on a phone that stays silent.
      await page.clock.runFor(10_000);
      expect(await page.evaluate(() => Ads!.ready())).toBe(allowed || testing);
      await expectCalls(page, /^(initialize|showBanner)/, allowed || testing ? ['initialize', 'showBanner'] : []);
    }
  });
}

test('the screen that stands when the consent step ends decides', async ({ page }) => {
  await openOnPhone(page, () => ({ test: true }), { [CONSENT]: { silent: true } });
  await route(page);
  // Both routes come while consent is still open. The first wants a banner and the second doesn't,
  // so after the wait the service is initialized but no banner is requested.
  await route(page, 'plain');
  await page.clock.runFor(10_000);
  await expectCalls(page, /^(initialize|showBanner)/, ['initialize']);
});

test('the privacy row shows where it is required, and opens the form once for a tap', async ({ page }) => {
  await openOnPhone(page);
  const offer = () => page.evaluate(() => Ads!.privacyRow(document.getElementById('privacy')));
  await offer();
  await expect(page.locator('#privacy')).toBeHidden();
  await changeAnswers(page, { [CONSENT]: { privacyOptionsRequirementStatus: 'REQUIRED' } });
  await offer();
  // The row is offered twice on purpose: a tap must still open one form, not one for each offer.
  await offer();
  await page.locator('#privacy').click();
  await expectCalls(page, /Privacy/, ['showPrivacyOptionsForm']);
  // The row is a link to `#elsewhere`, so the address would change if the tap weren't kept from
  // following it.
  await expect(page).toHaveURL(/bare.html$/);
});

/* --- the banner --- */

test('the banner meets the tab bar, and tells its height in the page’s pixels', async ({ page }) => {
  // The default margin of 55 differs from the bar's 86, so the options show which of the two was
  // used.
  await openOnPhone(page, () => ({ defaultMargin: 55, shareKey: 'banner', removeStaleFirst: true }));
  await route(page);
  await expectBanner(page, 'remove show');
  expect(await lastOptions(page, 'showBanner')).toEqual({
    adId: 'unit',
    adSize: 'ADAPTIVE_BANNER',
    position: 'BOTTOM_CENTER',
    margin: 86,
    isTesting: false,
    bgColor: '#0116ff',
    testFit: false,
  });
  expect(await page.evaluate(() => localStorage.banner)).toBe('{"id":"unit","size":"ADAPTIVE_BANNER","test":false}');
  // The screen has three device pixels to one of the page. A height of 150 is taken as it is,
  // while 300 is too much for a banner and is divided: 300 / 3 = 100. The keys also make the
  // heights strings, which must work as numbers do.
  for (const [told, px] of Object.entries({ 150: '150px', 300: '100px' })) {
    await phoneEvent(page, 'AdMob.bannerAdSizeChanged', { height: told });
    expect(await height(page)).toBe(px);
  }
  // Lifting the bar by 10px adds to the margin, 86 + 10 = 96, but a gap of 2px is ignored. Without
  // a visible bar the default of 55 applies. Each style replaces the one before, so the cases
  // don't mix.
  for (const [style, margin] of Object.entries({ 'bottom: 10px': 96, 'bottom: 2px': 86, 'display: none': 55 })) {
    await page.evaluate(css => {
      document.getElementById('tabbar')!.style = css;
      return Ads!.replace();
    }, style);
    await expect.poll(() => lastOptions(page, 'showBanner')).toMatchObject({ margin });
  }
  await phoneEvent(page, 'AdMob.bannerAdFailedToLoad', { code: 3 });
  expect([await height(page), await page.evaluate(() => Ads!.shown)]).toEqual(['0px', false]);
});

test('an iPhone’s banner is measured from the safe area, and taken down if it comes too late', async ({ page }) => {
  await openOnPhone(page, undefined, {}, 'ios');
  await route(page);
  await expectBanner(page, 'show');
  // The bar's 24px of bottom padding don't count here: 86 - 24 = 62.
  expect(await lastOptions(page, 'showBanner')).toMatchObject({ margin: 62 });
  await route(page, 'plain');
  // The banner was taken down before it had loaded, so its late arrival needs a second `remove`.
  await phoneEvent(page, 'AdMob.bannerAdLoaded');
  await expectBanner(page, 'show remove remove');
});

/**
 * Adds an element that meets all the conditions for hiding the banner. `style` comes last in the
 * declaration, so it can overrule one of them.
 */
const cover = (page: Page, style: string) =>
  page.evaluate(css => {
    const element = document.createElement('div');
    element.style = `position: fixed; inset: auto 0 0; z-index: 10; height: 31vh; ${css}`;
    document.body.append(element);
  }, style);

test('only what is high, in front and at the foot hides the banner, a late one too', async ({ page }) => {
  await openOnPhone(page);
  await route(page);
  // Each style breaks one condition: a layer below 10, no layer, a gap at the foot, a height of no
  // more than 30vh, or a position that isn't fixed.
  for (const style of ['z-index: 9', 'z-index: auto', 'bottom: 3px', 'height: 30vh', 'position: absolute'])
    await cover(page, style);
  await expectBanner(page, 'show');
  await cover(page, '');
  await expectBanner(page, 'show hide');
  // A banner that finishes loading may appear over the cover, so it has to be hidden once more.
  await phoneEvent(page, 'AdMob.bannerAdLoaded');
  await expectBanner(page, 'show hide hide');
});

test('a banner that comes under an overlay is hidden at once', async ({ page }) => {
  await openOnPhone(page);
  await route(page);
  await page.clock.runFor(1_000);
  await page.evaluate(() => {
    // The request and the overlay share one evaluation, so the overlay is already there when the
    // phone's answer to the new request is handled.
    Ads!.replace(true);
    document.body.insertAdjacentHTML('beforeend', '<div class="wel"></div>');
  });
  await expectBanner(page, 'show remove show hide');
});

test('a pause takes the banner away until its end', async ({ page }) => {
  await openOnPhone(page, () => ({ adPauseEnabled: true, pauseKey: 'pause' }));
  await route(page);
  const told = await page.evaluate(
    () =>
      new Promise(hear => {
        // The listener is in place before `pause` is called, so an event sent during the call
        // isn't missed.
        addEventListener('ads:pause', event => hear((event as CustomEvent).detail));
        Ads!.pause(1_800_000);
      }),
  );
  expect(told).toEqual({ until: Number(await page.evaluate(() => localStorage.pause)), left: 1_800_000 });
  // A change to another screen that wants a banner doesn't end the pause.
  await route(page, 'other');
  // The banner returns 50 ms after the half hour is over, so it is still away at 1,800,049 and
  // back at 1,800,050. The stored end is gone by then too.
  await page.clock.runFor(1_800_049);
  await expectBanner(page, 'show remove');
  await page.clock.runFor(1);
  await expectBanner(page, 'show remove show');
  expect(await page.evaluate(() => localStorage.pause)).toBeUndefined();
});

test('a page that only lets itself be watched gets its banner when it is still', async ({ page }) => {
  await openOnPhone(page, () => {
    const lines: string[] = [];
    // This runs before `init`, as its options are worked out first, so `Diag` collects the lines
    // from the start.
    Object.assign(window, { lines, Diag: { set: (...line: string[]) => lines.push(line.join(' ')) } });
    return { observe: {}, screen: () => 'start' };
  });
  // Each change of the page starts the wait of 150 ms again. After two changes with 149 ms each,
  // 298 ms have passed and there is still no banner; one more millisecond brings it.
  for (const look of ['one', 'two']) {
    await page.evaluate(name => document.body.classList.add(name), look);
    await page.clock.runFor(149);
  }
  await expectBanner(page, '');
  await page.clock.runFor(1);
  await expectBanner(page, 'show');
  await cover(page, '');
  await page.clock.runFor(60);
  expect(await page.evaluate('lines')).toEqual([
    'AD ump NOT_REQUIRED',
    'AD init ok',
    'AD screen start(ad)',
    'AD banner request m=86',
    'AD banner hidden(overlay)',
  ]);
});

/* --- the page's own link in the banner's place --- */

const NO_FILL = { 'AdMob.showBanner': { fails: 'no fill' } };

test('the fallback stands in, through three more tries, until a real banner comes', async ({ page }) => {
  // The title holds a tag that must appear as plain text.
  const shop = () => ({ fallback: { pick: () => ({ href: 'https://shop.example/', title: '<i>mug' }) } });
  await openOnPhone(page, shop, NO_FILL);
  await route(page);
  const link = page.locator('#adFb');
  await expect(link).toHaveText('<i>mug');
  await expect(link).toHaveAttribute('rel', 'noopener sponsored nofollow');
  await expect(link).toHaveCSS('bottom', '86px');
  expect(await height(page)).toBe('50px');
  // The first request fails at once, and the next three minutes bring one each. The fourth minute
  // adds none, which is why 4 stands twice.
  for (const requests of [2, 3, 4, 4]) {
    await page.clock.runFor(60_000);
    await expectBanner(page, 'show '.repeat(requests));
  }
  // A reported height is the sign of a real banner: the link goes, and its 50px give way to the
  // banner's 56px.
  await phoneEvent(page, 'AdMob.bannerAdSizeChanged', { height: 56 });
  await expect(link).toBeHidden();
  expect(await height(page)).toBe('56px');
});

test('without a sound item the place is held for three more tries', async ({ page }) => {
  // A `javascript:` address is not accepted, so no link is built. The place counts as shown for
  // 9,000 ms and is then given up.
  await openOnPhone(page, () => ({ fallback: { pick: () => ({ href: 'javascript:alert(1)' }) } }), NO_FILL);
  await route(page);
  await expectBanner(page, 'show');
  await page.clock.runFor(8_999);
  expect(await page.evaluate(() => Ads!.shown)).toBe(true);
  await page.clock.runFor(1);
  expect([await page.evaluate(() => Ads!.shown), await height(page)]).toEqual([false, '0px']);
  await expect(page.locator('#adFb')).toHaveCount(0);
});

test('the fallback’s test switch leaves the network alone', async ({ page }) => {
  await openOnPhone(page, () => {
    // The switch is stored before `init` runs, so the first route already obeys it and no banner
    // is requested for a whole minute.
    localStorage.own = '1';
    return { fallback: { testKey: 'own', pick: () => ({ href: 'https://shop.example/', cta: 'Go' }) } };
  });
  await route(page);
  await expect(page.locator('#adFb')).toBeVisible();
  await page.clock.runFor(60_000);
  await expectBanner(page, 'remove');
});

/* --- the welcome, and the ad that opens the app --- */

const OPENING = /AppOpen|Interstitial/;
const HOUR = 3_600_000;

test('photos, then the opening ad, and another after four hours away', async ({ page }) => {
  await openOnPhone(page, () => ({
    welcome: {
      on: true,
      slides: true,
      onceKey: 'seen',
      // The name comes from outside the script, so its tag must show as text in the dialog and its
      // label.
      name: () => '<b>Mina',
      title: name => `Hello, ${name}`,
      photos: [
        { f: 'a', place: 'Jeju', by: 'Kim', url: 'https://photos.example/a', src: 'CCBYSA4' },
        { f: 'b', place: '<Seoul>', by: 'Lee', url: 'javascript:alert(1)' },
      ],
    },
  }));
  expect(await boot(page)).toBe(true);
  // The route is set while the welcome is up. Its banner is held back until the opening ad reports
  // that it is closed.
  await route(page);
  const dialog = page.getByRole('dialog', { name: 'Hello, <b>Mina' });
  await expect(dialog).toContainText('📷 Jeju · Kim / CC BY-SA 4.0');
  await page.clock.runFor(2_999);
  await expect(dialog).toContainText('📷 <Seoul> · Lee / Pexels');
  await expectCalls(page, OPENING, ['loadAppOpen']);
  await page.clock.runFor(400);
  await expect(dialog).toHaveCount(0);
  await expectCalls(page, OPENING, ['loadAppOpen', 'showAppOpen']);
  await expectBanner(page, '');
  await phoneEvent(page, 'AdMob.appOpenAdClosed');
  await expectBanner(page, 'show');

  // With no opening ad to be had, an interstitial takes its place.
  await changeAnswers(page, { 'AdMob.loadAppOpen': { fails: 'no fill' } });
  // The return after three hours brings no ad and doesn't start the count again, so one more hour
  // makes four.
  for (const away of [3 * HOUR, HOUR]) {
    await expectBanner(page, 'show');
    await page.clock.fastForward(away);
    await phoneEvent(page, 'App.appStateChange', { isActive: true });
  }
  await expectCalls(page, /Interstitial/, ['prepareInterstitial', 'showInterstitial']);
  // The test sends no closing event for the interstitial, so the banner has to come back by a time
  // limit.
  await page.clock.runFor(120_000);
  await expectBanner(page, 'show remove show');

  await boot(page);
  await expect(dialog).toHaveCount(0);
  await page.evaluate(() => document.body.insertAdjacentHTML('beforeend', Ads!.credits()));
  await expect(page.locator('details li')).toHaveText([
    'Jeju Kim / Wikimedia Commons · CC BY-SA 4.0 · cropped',
    '<Seoul> Lee / Pexels',
    '라이선스 Pexels License · CC BY-SA 4.0',
  ]);
  // The second photo's address is not `https:`, so it is credited without a link.
  await expect(page.locator('details a:not([href^="https:"])')).toHaveCount(0);
});

test('a featured photo comes ten starts in a row, then each other once', async ({ page }) => {
  await openOnPhone(page, () => {
    const photos = [...'abcd'].map(f => ({ f, place: f, by: '', url: '' }));
    return { welcome: { on: true, ad: false, photos, feature: { f: 'c', times: 10 } } };
  });
  // Ten starts show `c`, the next three go through `a`, `b` and `d`, and then `c` has its turn
  // again.
  for (const name of 'ccccccccccabdc') {
    await boot(page);
    await expect(page.locator('.wel-slide.on img').last()).toHaveAttribute('src', `img/welcome/${name}.webp`);
    await page.locator('#appWel').dispatchEvent('click');
    // The closing takes a moment, and the next start must find the old welcome gone.
    await page.clock.runFor(320);
  }
  await expectCalls(page, OPENING, []);
});

test('a deferred welcome waits a while for its ad, and then goes without', async ({ page }) => {
  const defer = () => ({
    welcome: {
      on: true,
      requireLoaded: true,
      holdMaxMs: 2_000,
      skip: () => true,
      // The welcome begins when the page calls `start`, here after 1,000 ms. It is busy from then
      // until 6,000 ms, when it stops waiting for an ad that never loads, and nothing is shown.
      defer: (start: () => void) => void setTimeout(start, 1_000),
    },
  });
  await openOnPhone(page, defer, { 'AdMob.loadAppOpen': { silent: true } });
  await boot(page);
  for (const [ms, busy] of [
    [999, false],
    [5_000, true],
    [1, false],
  ] as const) {
    await page.clock.runFor(ms);
    expect(await page.evaluate(() => Ads!.busy())).toBe(busy);
  }
  await expectCalls(page, OPENING, ['loadAppOpen']);
});
