import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { preview } from 'vite';
import { chromiumPath } from './chromium.mjs';
import { screensOf } from './screens.mjs';
import { STATES } from './states.mjs';

// Prints the app's budgets; run `npm run build` before. Times are ratios to a small fixed page on a browser slowed four
// times, since machines differ, and the two take turns, since a machine's own pace does too.
// `npm run measure -- ja` measures another language, `npm run measure -- ko home saju` only those screens.

const [LANG = 'ko', ...ASKED] = process.argv.slice(2);
const SLOWED = 4;
const STARTS = 15;
const TAPS = 15;

/** What the app is compared with: a plain card of twelve rows in the app's own style sheet, drawn by a few lines of script. */
const FIXED = `<!doctype html><html lang="ko"><meta charset="utf-8"><link rel="stylesheet" href="index.css">
<header class="top"><b class="ttl"></b></header><main class="wrap"></main><script type="module">
  const row = n => '<a class="row" href="#0"><img class="ic s" src="icons/scroll.png" alt="" width="48" height="48"><span><b>' + n +
    '번째 줄</b><small>글자를 누르면 뜻과 자리를 알려 드려요. 처음이라면 기초부터 보세요.</small></span><span class="end">›</span></a>';
  const draw = n => {
    document.querySelector('.ttl').textContent = n;
    document.querySelector('main').innerHTML =
      '<section class="card list">' + Array.from({ length: 12 }, (_, i) => row(i + n)).join('') + '</section>';
  };
  draw(0);
  addEventListener('hashchange', () => draw(Number(location.hash.slice(1))));
</script>`;

const TODAY = new Date().toLocaleDateString('sv');
const [STATE, FIVE_YEARS] = [STATES.usual(LANG, TODAY), STATES.long(LANG, TODAY)];

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];
const show = (name, value, budget = '') =>
  console.log(`${name.padEnd(40)} ${value}${budget && `   (budget ${budget})`}`);

const server = await preview({ preview: { port: 4999, strictPort: false }, logLevel: 'silent' });
const origin = server.resolvedUrls.local[0];
const config = await (await fetch(`${origin}config.js`)).text();
const released = config.replace('"TEST_MODE": true', '"TEST_MODE": false');
const browser = await chromium.launch({ executablePath: chromiumPath() });

async function slowPage(address, state = STATE) {
  // Stored before the page opens, since five years take their time.
  const localStorage = [{ name: 'tavik.v2', value: JSON.stringify(state) }];
  const page = await browser.newPage({
    viewport: { width: 360, height: 740 },
    locale: 'ko-KR',
    storageState: { cookies: [], origins: [{ origin: new URL(origin).origin, localStorage }] },
  });
  await page.route('**/fixed', road => road.fulfill({ contentType: 'text/html', body: FIXED }));
  // For testers the tarot room opens with its scene every time, and that would be measured in place of the room.
  await page.route('**/config.js', road => road.fulfill({ contentType: 'text/javascript', body: released }));
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.goto(origin + address);
  return { page, devtools };
}

/** The medians of two measurements that take turns, and our first time against the fixed page's median. */
async function byTurns(runs, ours, fixed) {
  const pairs = [];
  for (let run = 0; run < runs; run++) pairs.push([await ours(), await fixed()]);
  const [ms, unit] = [0, 1].map(side => median(pairs.map(pair => pair[side])));
  return { ms, unit, ratio: ms / unit, first: pairs[0][0] / unit };
}

/* --- the start --- */

/** From the start of loading until the browser notes an event of this type and name, in ms. */
async function timeOf(type, name, address, state) {
  const { page } = await slowPage(address, state);
  const time = await page.evaluate(
    event =>
      new Promise(done =>
        new PerformanceObserver(events => {
          const [first] = events.getEntriesByName(event.name);
          if (first) done(first.startTime);
        }).observe({ type: event.type, buffered: true }),
      ),
    { type, name },
  );
  await page.close();
  return time;
}

/** Something is on the glass: the intro's picture, or the fixed page's card. */
const firstPicture = address => timeOf('paint', 'first-contentful-paint', address);
/** The first screen is made, under the intro. */
const firstScreen = state => timeOf('mark', 'drawn', '', state);

async function measureStart() {
  const { ms, unit, ratio } = await byTurns(
    STARTS,
    () => firstPicture(''),
    () => firstPicture('fixed'),
  );
  show('first picture', `${ratio.toFixed(2)}: ${ms.toFixed()} ms against ${unit.toFixed()}`, 'at most 1.3');
  const aged = await byTurns(
    STARTS,
    () => firstScreen(FIVE_YEARS),
    () => firstScreen(STATE),
  );
  show('first screen', `${aged.unit.toFixed()} ms`);
  show('the same after five years of use', `${aged.ratio.toFixed(2)} times a new start`, 'at most 1.2');
}

/** Everything that a script tag or an import asks for before the first drawing. */
async function measureScripts() {
  const page = await browser.newPage({ locale: LANG });
  const bodies = [];
  page.on('response', response => response.url().endsWith('.js') && bodies.push(response.body()));
  await page.goto(origin);
  await page.waitForFunction(() => performance.getEntriesByName('drawn').length > 0);
  const bytes = (await Promise.all(bodies)).reduce((sum, body) => sum + gzipSync(body).length, 0);
  show(
    'script before the first drawing',
    `${Math.round(bytes / 1000)} kB compressed`,
    `at most ${LANG === 'ko' ? 150 : 230} kB`,
  );
  await page.close();
}

/* --- from screen to screen --- */

/** From the change of the route to the second frame after it, in ms. Ends when the screen has had time to come to rest. */
const change = (page, hash) =>
  page.evaluate(async target => {
    const frame = () => new Promise(requestAnimationFrame);
    const start = performance.now();
    location.hash = target;
    await new Promise(done => addEventListener('hashchange', done, { once: true }));
    await frame();
    await frame();
    const time = performance.now() - start;
    for (let rest = 0; rest < 4; rest++) await frame();
    return time;
  }, hash);

/** Only the build for testers names its routes. */
async function allScreens() {
  const page = await browser.newPage();
  await page.goto(origin);
  const { routes } = await (await page.waitForFunction(() => globalThis.controls?.())).jsonValue();
  await page.close();
  return screensOf(routes);
}

async function measureRoutes(page) {
  const screens = ASKED.length ? ASKED : await allScreens();
  const { page: fixed } = await slowPage('fixed');
  const results = [];
  let row = 0;
  for (const route of screens) {
    const tap = async () => {
      const time = await change(page, route);
      await change(page, 'soon-dangsaju');
      return time;
    };
    results.push({ route, ...(await byTurns(TAPS, tap, () => change(fixed, String(++row)))) });
  }
  await fixed.close();

  results.sort((a, b) => b.ratio - a.ratio);
  const slowest = results.slice(0, 8).map(({ route, ratio }) => `#${route} ${ratio.toFixed(2)}`);
  show('tap to second frame, fixed page', `${median(results.map(({ unit }) => unit)).toFixed()} ms`);
  show('slowest screens', slowest.join(', '), 'at most 1.5');
  show('screens within 1.2', `${results.filter(({ ratio }) => ratio <= 1.2).length} of ${results.length}`, 'most');
  // Code runs for the first time, letters are drawn for the first time.
  const firsts = results.map(({ first }) => first);
  show(
    'first visit of a screen',
    `${median(firsts).toFixed(2)} in the middle, ${Math.max(...firsts).toFixed(2)} at most`,
  );
}

async function measureLeaks({ page, devtools }) {
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.send('Performance.enable');
  const walk = async changes => {
    for (let n = 0; n < changes; n++) await change(page, ['home', 'saju', 'fortune-today', 'more', 'all'][n % 5]);
    // The last toast goes.
    await page.waitForTimeout(3_000);
    await devtools.send('HeapProfiler.collectGarbage');
    const { metrics } = await devtools.send('Performance.getMetrics');
    return ['Nodes', 'JSEventListeners'].map(name => metrics.find(metric => metric.name === name).value).join(', ');
  };
  show('nodes and listeners after 20 changes', await walk(20));
  show('nodes and listeners after 220 changes', await walk(200), 'the same');
}

/* --- the tarot room --- */

/** The tasks over 50 ms from the shuffle until the fifth card has landed, with a pointer that slides over the fan. */
async function measureFan() {
  const { page } = await slowPage('#tarot5');
  await page.locator('.t5decor').waitFor();
  await page.locator('#appintro').waitFor({ state: 'detached' });
  await page.dispatchEvent('[data-act="t5shuffle"]', 'click');
  const long = await page.evaluateHandle(() => {
    const times = [];
    new PerformanceObserver(tasks => times.push(...tasks.getEntries().map(({ duration }) => duration))).observe({
      type: 'longtask',
    });
    return times;
  });
  // Looking for an element with a locator would be a task of the page too.
  await page.waitForTimeout(5_500);
  const { x, y, width, height } = await page.evaluate(() =>
    document.querySelector('.t5fan.ready').getBoundingClientRect().toJSON(),
  );
  for (const across of [0.2, 0.8, 0.35, 0.65, 0.5]) {
    await page.mouse.move(x + width * (1 - across), y + height - 50);
    await page.mouse.down();
    await page.mouse.move(x + width * across, y + height - 50, { steps: 12 });
    await page.mouse.up();
  }
  await page.waitForTimeout(1_200);
  const [times, laid] = [await long.jsonValue(), await page.locator('.t5slot button').count()];
  show(`tasks over 50 ms in fan and ${laid} flights`, times.join(', ') || 'none', 'none');
  await page.close();
}

if (!ASKED.length || ASKED.includes('tarot5')) await measureFan();
if (!ASKED.length) {
  await measureStart();
  await measureScripts();
}
const app = await slowPage('#soon-dangsaju');
await app.page.waitForFunction(() => performance.getEntriesByName('drawn').length > 0);
await app.page.locator('#appintro').waitFor({ state: 'detached' });
await measureRoutes(app.page);
if (!ASKED.length) await measureLeaks(app);

await browser.close();
await server.close();
