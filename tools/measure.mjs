import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { preview } from 'vite';
import { chromiumPath } from './chromium.mjs';

// Prints the app's budgets. Times are ratios to a small fixed page in the same run on a browser slowed four times,
// since machines differ; run `npx vite build` before.

const SLOWED = 4;
const RUNS = 7;

/** What the app is compared with: a plain card of twelve rows in the app's own style sheet, redrawn by a few lines of script. */
const FIXED = `<!doctype html><html lang="ko"><meta charset="utf-8"><link rel="stylesheet" href="index.css">
<header class="top"><b class="ttl">0</b></header><main class="wrap"></main><script type="module">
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

const median = numbers => [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)];
const show = (name, value, budget = '') =>
  console.log(`${name.padEnd(44)} ${value}${budget && `   (budget ${budget})`}`);

const server = await preview({ preview: { port: 4999, strictPort: false }, logLevel: 'silent' });
const origin = server.resolvedUrls.local[0];
const browser = await chromium.launch({ executablePath: chromiumPath() });

const PERSON = { id: 'p1', name: '미나', rel: 'me', gender: 'f', calendar: 'solar', leap: false, y: 1989, m: 12, d: 3 };
const STATE = {
  lang: 'ko',
  people: [{ ...PERSON, h: 21, mi: 30, timeUnknown: false, city: 'kr11140', interest: 'love' }],
  active: 'p1',
  coach: { home: 1, saju: 1 },
};

async function slowPage(address) {
  const context = await browser.newContext({ viewport: { width: 360, height: 740 }, locale: 'ko-KR' });
  const page = await context.newPage();
  await page.route('**/fixed', road => road.fulfill({ contentType: 'text/html', body: FIXED }));
  await page.addInitScript(text => localStorage.setItem('tavik.v2', text), JSON.stringify(STATE));
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.goto(origin + address);
  return { page, devtools, close: () => context.close() };
}

/** From the start of loading to the first text or picture on the glass, in ms. */
async function firstDrawing(address) {
  const times = [];
  for (let run = 0; run < RUNS; run++) {
    const { page, close } = await slowPage(address);
    await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length > 0);
    times.push(await page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0].startTime));
    await close();
  }
  return median(times);
}

/** From the change of the route to the second frame after it, in ms. */
const change = (page, hash) =>
  page.evaluate(
    target =>
      new Promise(done => {
        const start = performance.now();
        location.hash = target;
        addEventListener(
          'hashchange',
          () => requestAnimationFrame(() => requestAnimationFrame(() => done(performance.now() - start))),
          { once: true },
        );
      }),
    hash,
  );

const fixedDrawing = await firstDrawing('fixed');
show('first screen drawn', `${((await firstDrawing('')) / fixedDrawing).toFixed(2)} times the fixed page`, 'at most 2');

const fixed = await slowPage('fixed');
const fixedChanges = [];
for (let run = 1; run <= 3 * RUNS; run++) fixedChanges.push(await change(fixed.page, String(run)));
const unit = median(fixedChanges);
await fixed.close();

const app = await slowPage('');
await app.page.waitForTimeout(4_000);
const routes = await app.page.evaluate(() => globalThis.controls().routes);
const ratios = [];
for (const route of routes.filter(name => name !== 'wiz')) {
  const times = [];
  for (let run = 0; run < 3; run++) {
    await change(app.page, run % 2 ? 'soon-dangsaju' : 'soon-tojeong');
    times.push(await change(app.page, route));
  }
  ratios.push([route, median(times) / unit]);
}
ratios.sort((a, b) => b[1] - a[1]);
show(
  'slowest routes',
  ratios
    .slice(0, 5)
    .map(([route, ratio]) => `#${route} ${ratio.toFixed(2)}`)
    .join(', '),
  'at most 1.5',
);
const quick = ratios.filter(([, ratio]) => ratio <= 1.2).length;
show('routes within 1.2', `${quick} of ${ratios.length}`, 'most');

const counts = async () => {
  await app.devtools.send('HeapProfiler.collectGarbage');
  const { metrics } = await app.devtools.send('Performance.getMetrics');
  return ['Nodes', 'JSEventListeners'].map(name => metrics.find(metric => metric.name === name).value);
};
await app.devtools.send('Performance.enable');
const walk = async changes => {
  for (let n = 0; n < changes; n++) await change(app.page, ['saju', 'fortune-today', 'more', 'all'][n % 4]);
  return counts();
};
const [early, late] = [await walk(20), await walk(200)];
show('nodes and listeners after 20 changes', early.join(', '));
show('nodes and listeners after 220 changes', late.join(', '), 'the same');
await app.close();

// In one fresh opening: everything that a script tag or an import asks for before the mark.
const context = await browser.newContext({ locale: 'ko-KR' });
const page = await context.newPage();
let bytes = 0;
const bodies = [];
page.on('response', response => response.url().endsWith('.js') && bodies.push(response.body()));
await page.goto(origin);
await page.waitForFunction(() => performance.getEntriesByName('drawn').length > 0);
for (const body of await Promise.all(bodies)) bytes += gzipSync(body).length;
show('script before the first drawing, Korean', `${Math.round(bytes / 1000)} kB compressed`, 'at most 600 kB');

await browser.close();
await server.close();
