/*
 * Holds the app to fixed limits on script size, nodes and listeners, then puts it through what it
 * must survive: refused markup, damaged records, a second page, a clock that passes midnight, and
 * code files that fail to load. Each test opens the app on a route, mostly with a seeded state,
 * and checks what the screen shows or what is stored afterwards. Network routes and clocks are set
 * up before the app opens, because they have to catch its first requests and its first look at the
 * time. Some tests that provoke errors on purpose empty the troubles list at their end.
 */
import { gzipSync } from 'node:zlib';
import type { Request } from '@playwright/test';
import { servedBy } from '../../tools/profiles.ts';
import { MINA } from '../mina.ts';
import { act, at, expect, expectToast, known, openApp, stopTime, stored, test, visit } from './app.ts';
import { openOrders, order } from './orders.ts';

// The budgets that are exact, and what the app has to live through: damaged data, other pages, the night.

for (const [lang, most] of Object.entries({ ko: 150_000, ja: 230_000, en: 230_000 })) {
  test(`the script before the first drawing keeps its budget in ${lang}`, async ({ page, request }) => {
    await openApp(page, { state: known({ lang }) });
    const scripts = await page.evaluate(() => {
      const drawn = performance.getEntriesByName('drawn')[0]!.startTime;
      const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      // A script still on its way at the moment of drawing is not counted, so code that is loaded
      // later costs nothing here.
      return files
        .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= drawn)
        .map(({ name }) => name);
    });
    // Each file is fetched again and compressed here, so the result does not depend on how the
    // server packs its answers.
    const sizes = await Promise.all(scripts.map(async url => gzipSync(await (await request.get(url)).body()).length));
    const bytes = sizes.reduce((sum, size) => sum + size);
    // The lower limit keeps the test from passing when the filter finds hardly any scripts.
    expect(bytes).toBeGreaterThan(50_000);
    expect(bytes).toBeLessThan(most);
  });
}

// Twenty changes are two full rounds of the ten screens and 200 are twenty more, so both counts
// are taken on the last screen, soon-jami. Anything a screen leaves behind would add up between
// them.
test('changing screens leaves no nodes and no listeners behind', async ({ page }) => {
  test.setTimeout(240_000);
  await at(page, '2026-10-21T09:00');
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openApp(page, { state: known(), route: 'soon-jami' });
  const devtools = await page.context().newCDPSession(page);
  const round = 'home fortune-today saju lifegraph cards3 tarot5 natal fairy vmchat soon-jami'.split(' ');
  const change = async (changes: number) => {
    // Within the page, since the test's own handles would hold on to nodes.
    await page.evaluate(
      async routes => {
        for (const route of routes) {
          location.hash = route;
          // The hash change is handled in a later task, so one frame and one task must pass before
          // the selector is looked at; otherwise the old screen would count as finished.
          do await new Promise(done => requestAnimationFrame(() => setTimeout(done)));
          while (document.querySelector('.working, .later, .pending'));
        }
      },
      Array.from({ length: changes }, (_, i) => round[i % round.length]!),
    );
    // Text left in the toast would be counted among the nodes.
    await expect(page.locator('#toast')).toBeEmpty();
  };
  const counters = async () => {
    // Detached nodes stay in the counters until they are collected, so the collection has to come
    // first. The polls below repeat it with each try.
    await devtools.send('HeapProfiler.collectGarbage');
    const { nodes, jsEventListeners } = await devtools.send('Memory.getDOMCounters');
    return { nodes, jsEventListeners };
  };
  await change(20);
  const early = await counters();
  await change(200);
  await expect.poll(async () => (await counters()).nodes).toBeLessThanOrEqual(early.nodes);
  await expect.poll(async () => (await counters()).jsEventListeners).toBeLessThanOrEqual(early.jsEventListeners);
});

test('markup that slipped through runs nothing and reaches nobody', async ({ page, troubles }) => {
  await openApp(page, { state: known() });
  const refused = await page.evaluate(async () => {
    const refused: string[] = [];
    addEventListener('securitypolicyviolation', ({ effectiveDirective }) => refused.push(effectiveDirective));
    // Each piece sets off one refusal: the image fails to load and calls its inline handler, the
    // link holds a script, and the frame, the form and the fetch below want another host.
    document.getElementById('view')!.innerHTML = `<img src="data:," onerror="hit = 1"><a href="javascript:hit = 1">a</a>
      <iframe src="https://elsewhere.example/"></iframe><form action="https://elsewhere.example/"></form>`;
    document.querySelector<HTMLElement>('#view a')!.click();
    document.querySelector('form')!.submit();
    await fetch('https://elsewhere.example/').catch(() => {});
    // Violations are reported some time after their cause. With fewer than five the loop goes on
    // until the test times out.
    while (refused.length < 5) await new Promise(done => setTimeout(done));
    return refused.sort();
  });
  expect(refused).toEqual(['connect-src', 'form-action', 'frame-src', 'script-src-attr', 'script-src-elem']);
  // Either inline script would have created the global by its plain assignment.
  expect(await page.evaluate(() => 'hit' in window)).toBe(false);
  troubles.length = 0;
});

test('with all servers elsewhere, nothing that the app uses is refused', async ({ page, baseURL, troubles }) => {
  test.slow();
  const origin = baseURL!.replace(/^.*127\.0\.0\.1(:\d+).*$/, 'http://localhost$1');
  const everywhere = { 'access-control-allow-origin': '*' };
  await page.route(`${origin}/api/**`, async road => {
    const response = await road.fetch();
    await road.fulfill({ response, headers: { ...response.headers(), ...everywhere } });
  });
  // The wait starts before the app opens, so that the response cannot slip by unseen; it is
  // awaited further down.
  const music = page.waitForResponse(`${origin}/**/*.m4a*`);
  const orders = [order('qz1', 'newyear'), order('qz2', 'all')];
  await openOrders(page, 'mine-qz1', orders, { email: 'mina@example.kr' }, { config: servedBy(origin) });
  await page.click(act('bookopen'));
  await expect(page.locator('.bk-page')).toHaveText('1 / 5');
  await page.click(act('bookclose'));
  await visit(page, 'mine-qz2.tti');
  await Promise.all([
    page.waitForResponse(`${origin}/api/report/email`, { timeout: 100_000 }),
    page.click(act('pdfmail')),
  ]);
  // It began with the first tap.
  await music;

  await visit(page, 'rpt-newyear');
  await page.click('#rptform .btn');
  await page.click('#pay-btn');
  await page.getByRole('link', { name: 'Pay', exact: true }).click();
  await expect(page).toHaveURL(/#mine-qz/);
  // The book's frame may store nothing, which a journey's own script trips over.
  expect(troubles.splice(0).filter(trouble => trouble.includes('Content Security Policy'))).toEqual([]);
});

test('damaged records break no screen', async ({ page }) => {
  // Each record has a wrong type or an absurd size somewhere: a number for a map, null for an
  // entry, a string for a number.
  const damaged = { game: { xp: 1e300, days: 7, cnt: null }, hl: {}, journal: [null], study: {}, kong: { n: '5' } };
  await openApp(page, { state: known({ ...damaged, hits: { '2026-10-20': null }, active: null }) });
  await expect(page.locator('.kongpill b')).toHaveText('10');
  const shows = { home: '.hline:not(:empty)', journal: '#jform', more: act('wipe'), hits: '.hitlog', level: '.badges' };
  for (const [route, part] of Object.entries(shows)) {
    await visit(page, route);
    await expect(page.locator(part)).toBeVisible();
  }
  // The broken journal is stored as it was, while the huge xp gives way to a small number; adding
  // to 1e300 would have left it at 1e300.
  expect(await stored(page)).toMatchObject({ journal: [null], game: { xp: 10 } });
});

test('nonsense in any record or setting reaches no screen', async ({ page }) => {
  const all = (keys: string, value: unknown) => Object.fromEntries(keys.split(' ').map(key => [key, value]));
  // Every plain object inherits a property of this name, so an unguarded table lookup yields a
  // function instead of undefined. Printed, that function reads "native code", which the pattern
  // below looks for.
  const record = all('c n d date list got last memo day log', 'constructor');
  const state = known({
    ...all('fairy tarot5 tarotSeen ask lucky zodiac groupSel orders email bookPages counsel vmchat vmq adlog', record),
    people: [{ ...MINA, ...all('timeApprox interest city', 'constructor') }],
    settings: all('vmCat fyPos fyAt bigOrder destNotify theme size', 'constructor'),
  });
  await openApp(page, { state, route: 'more' });
  for (const route of 'home saju fairy tarot5 ask zodiac group mine rpt-newyear counsel vmchat'.split(' ')) {
    await visit(page, route);
    // The route is passed as the message, so a failure names its screen.
    await expect(page.locator('#view'), route).not.toContainText(/undefined|NaN|\[object|constructor|native code/);
  }
});

test('a person who is deleted on another page leaves this one too', async ({ page, context }) => {
  await openApp(page, { state: known({ people: [MINA, { ...MINA, id: 'p2', name: '준호' }] }), route: 'person-p2' });
  // The place picker is open over the form, so both have to go when the person does.
  await page.click(act('pickplacef'));
  const other = await context.newPage();
  await openApp(other, { route: 'person-p2' });
  await other.click('[data-del]');
  await expect(page.locator('#pf, .sheet-box')).toHaveCount(0);
  await expect(page.locator('.who')).toHaveCount(1);
});

test('a language that is chosen on another page is spoken here too', async ({ page, context }) => {
  await openApp(page, { state: known(), route: 'more' });
  const other = await context.newPage();
  await openApp(other, { route: 'more' });
  await other.click(act('lang'));
  await other.click('[data-lang="en"]');
  await expect(page.locator(act('lang'))).toContainText('Language');
  await expect(page.locator('html')).toHaveAttribute('lang', 'en');
});

test('midnight with the app in front is a visit, and brings the new day’s brief', async ({ page }) => {
  // Holds the scripts under way. A request that fails is not taken out, so the poll below would
  // then time out instead of passing.
  const loading = new Set<Request>();
  page.on('request', request => request.url().endsWith('.js') && loading.add(request));
  page.on('requestfinished', request => loading.delete(request));
  await page.clock.install({ time: new Date('2026-10-21T23:58+09:00') });
  await openApp(page, { state: known(), welcome: true });
  await page.clock.runFor(6_000);
  await expect(page.locator('.sheet-box .br-meet')).toContainText('10월 21일');
  // The leap would end the wait for any file that is still on its way.
  await stopTime(page);
  await expect.poll(() => loading.size).toBe(0);
  await expect(page.locator('.pending')).toHaveCount(0);
  // The clock stands a little after 23:58, so two minutes carry it just past midnight.
  await page.clock.fastForward(120_000);
  await page.clock.resume();
  await expect(page.locator('.sheet-box .br-meet')).toContainText('10월 22일');
  expect(await stored(page)).toMatchObject({ visits: ['2026-10-21', '2026-10-22'] });
});

test('the noon card opens on a screen that has stood since the morning', async ({ page }) => {
  await page.clock.install({ time: new Date('2026-10-21T11:00+09:00') });
  await openApp(page, { state: known(), route: 'cards3' });
  await expect(page.locator('[data-card3="pm"]')).toHaveCount(0);
  // The leap would end the wait for a file on its way.
  await page.waitForLoadState('networkidle');
  // Two hours from 11:00 lead past noon. fastForward fires each due timer at most once, as after a
  // sleep of the device.
  await page.clock.fastForward('02:00:00');
  await expect(page.locator('[data-card3="pm"]')).toBeVisible();
});

test('a block whose code doesn’t come is left out, and a tap without its code says so', async ({ page, troubles }) => {
  await page.route(/ko_(journal|study)-/, road => road.abort());
  await openApp(page, { state: known(), route: 'more' });
  // This link is awaited first, since a count of zero would also hold on a screen that has not
  // been drawn yet.
  await expect(page.locator('[href="#level"]')).toBeVisible();
  await expect(page.locator('[href="#journal"]')).toHaveCount(0);
  await visit(page, 'saju');
  await page.click('[data-cell="day-stem"]');
  await expectToast(page, '열지 못했어요', 'part');
  troubles.length = 0;
});

test('what is copied from the page is clean text', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read']);
  await openApp(page, { state: known(), route: 'saju' });
  await page.locator('.meta').first().selectText();
  await page.keyboard.press('ControlOrMeta+c');
  // The comparison is exact, so a soft hyphen or a no-break space in the copied text would fail
  // it.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
    '양력 1989.12.3 · 음력 11.6 · 21:30 · 서울 중구',
  );
});
