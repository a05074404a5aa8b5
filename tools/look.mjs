/*
 * Turns the command line into a list of screens, one for each route, language and look, and
 * pictures or reads them in Chromium. `asked` checks the wishes before anything slow begins;
 * `showAll` then sees to a fresh build, serves it and lets several workers share the list. For
 * each screen, `open` prepares a browser context with its own stored state and waits until the
 * page is `settled`, and `show` makes the file or the text. The answers are printed together at
 * the end, in the order of the list.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { preview } from 'vite';
import { chromiumPath } from './chromium.mjs';
import { GAPS, leaveIntro } from './opened.mjs';
import { ensureBrowser } from './set-up.mjs';
import { STATES } from './states.mjs';

const HELP = `npm run look -- ROUTE… [options]     pictures screens; a route is what follows # in the address

  --lang ko,ja,en     languages; ko alone unless said
  --light --dark      looks; light alone unless said
  --big               largest text size
  --size 360x740      window
  --full              the whole screen, also what lies below the window: a long one in columns
  --text              prints what stands on the screen, from top to bottom, in place of a picture
  --state usual       new: nobody is known yet; usual: one person, "p1"; bought: three, and every report:
                      mine-exam (so each that is sold alone), mine-all, mine-all.astro, .tti, .group;
                      long: one who has come every day for five years
                      FILE.json: its fields replace those of "usual"
  --date 2027-01-20T09:00
  --tap SELECTOR      taps there before; may be repeated
  -o PATH             a .png file, or a folder for several pictures; out/ unless said`;

const AT_ONCE = 4;
const COLUMN_GAP = 12;

/* --- the build --- */

const filesIn = folder => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(path => join(folder, path));

/**
 * The build is fresh if its page is younger than every source. Of the tools only the TypeScript
 * files count, so a change to this script causes no build.
 */
function isBuilt() {
  // The list comes last, so without it a build is under way or has failed.
  if (!existsSync('dist/ota-builtin-hashes.json')) return false;
  const { mtimeMs } = statSync('dist/index.html');
  const sources = [...filesIn('public'), ...filesIn('tools').filter(path => path.endsWith('.ts')), 'vite.config.ts'];
  return sources.every(path => statSync(path).mtimeMs < mtimeMs);
}

/**
 * If another build is running, this one fails; then it waits half a second and looks again, until
 * the other's result is there or its own attempt succeeds. Any other failure ends the command with
 * the bundler's message.
 */
async function ensureBuild() {
  while (!isBuilt()) {
    const { status, stderr } = spawnSync('npx', ['vite', 'build', '--logLevel', 'warn'], { encoding: 'utf8' });
    if (status === 0) return;
    if (!stderr.includes('another Vite build')) throw new Error(stderr);
    await sleep(500);
  }
}

/* --- a screen --- */

async function settled(page) {
  // The selector matches an empty `#top` or any of the gaps, so the wait ends when neither is
  // left.
  await page.waitForFunction(gaps => !document.querySelector(gaps), `#top:empty, ${GAPS}`);
  // The letters of the design come after the first screen.
  await page.waitForFunction(() =>
    Array.from(document.styleSheets).some(({ href }) => href?.endsWith('fonts/fonts.css')),
  );
  // Lazy pictures below the window wouldn't load by themselves, and waiting for them would not
  // end. A broken picture doesn't stop the rest, since its failure counts as settled.
  await page.evaluate(async () => {
    const pictures = Array.from(document.images, image => Object.assign(image, { loading: 'eager' }).decode());
    await Promise.allSettled(pictures);
    await document.fonts.ready;
  });
}

/** Folds are opened. The bars and the last toast belong to no screen. */
async function textOf(page) {
  // `innerText` gives only what is rendered, so a closed fold would keep its contents back.
  await page.evaluate(() => {
    for (const fold of document.querySelectorAll('details')) fold.open = true;
    for (const bar of document.querySelectorAll('#tabbar, #toast')) bar.remove();
  });
  const text = await page.locator('body').innerText();
  // Soft hyphens would split words for whoever searches the text. Runs of blank lines shrink to
  // one line break.
  return text.replaceAll('\u00ad', '').replace(/\n\s*\n/g, '\n');
}

/** Cuts a long picture into columns, since it would be shrunk to a thread wherever it is shown whole. */
async function inColumns(picture) {
  // As many columns as make the whole roughly square: 360 × 5760 is 16 times as high as wide, so
  // it gives 4 columns of 1440, together 1476 × 1440. A picture wider than high would give 0,
  // hence the least of 1.
  const { width, height } = await sharp(picture).metadata();
  const count = Math.max(1, Math.floor(Math.sqrt(height / width)));
  const part = Math.ceil(height / count);
  // The height is rounded up, so the last column may be shorter; asking for a full one would reach
  // beyond the picture.
  const cut = top => sharp(picture).extract({ left: 0, top, width, height: Math.min(part, height - top) });
  const columns = Array.from({ length: count }, async (_, i) => ({
    input: await cut(i * part).toBuffer(),
    left: i * (width + COLUMN_GAP),
    top: 0,
  }));
  // There is one gap fewer than columns. The gray shows in the gaps and under a short last column.
  const size = { width: count * (width + COLUMN_GAP) - COLUMN_GAP, height: part };
  return sharp({ create: { ...size, channels: 3, background: 'gray' } }).composite(await Promise.all(columns));
}

/** In the page: notes which screen is really shown, which the app tells the ad script before anyone else. */
function noteRoute() {
  const wrap = () => {
    const ads = globalThis.Ads;
    const { route } = ads;
    ads.route = shown => {
      // A call without a route leaves the last known one standing.
      globalThis.shownRoute = shown ?? globalThis.shownRoute;
      route(shown);
    };
  };
  // By now the ad script has run, and the app has not.
  document.addEventListener('readystatechange', wrap, { once: true });
}

async function open(browser, origin, { route, lang, look }, options) {
  const [width, height] = options.size.split('x').map(Number);
  // Each screen has a context of its own, so those open at once don't share their storage. A usual
  // picture has two pixels for each one of the window, a full one has one.
  const context = await browser.newContext({
    viewport: { width, height },
    colorScheme: look,
    hasTouch: true,
    locale: lang,
    timezoneId: 'Asia/Seoul',
    deviceScaleFactor: options.full ? 1 : 2,
  });
  // Many may be looking at once.
  context.setDefaultTimeout(90_000);
  // Testers see rows and scenes that others don't.
  await context.route('**/config.js', async road => {
    const body = await (await road.fetch()).text();
    await road.fulfill({
      contentType: 'text/javascript',
      body: body.replace('"TEST_MODE": true', '"TEST_MODE": false'),
    });
  });
  const page = await context.newPage();
  page.on('pageerror', error => console.error(`#${route}: ${error}`));
  page.on('console', message => message.type() === 'error' && console.error(`#${route}: ${message.text()}`));
  // The clock stands still at this time, read as Seoul's like the time zone above, while timers go
  // on.
  if (options.date) await page.clock.setFixedTime(new Date(`${options.date}+09:00`));
  // The Swedish locale writes a day as 2027-01-20. It must be the day in Seoul, which at 20:00 UTC
  // is already the next.
  const today = options.date?.slice(0, 10) ?? new Date().toLocaleDateString('sv', { timeZone: 'Asia/Seoul' });
  const ready = STATES[options.state];
  // A name gives a ready state; otherwise it is a file, laid over the usual one. The language
  // comes last, so the one asked for wins over the file's.
  const state = ready?.(lang, today) ?? {
    ...STATES.usual(lang, today),
    ...JSON.parse(readFileSync(options.state, 'utf8')),
    lang,
  };
  state.settings = { ...state.settings, theme: look, size: options.big ? 2 : 0 };
  // Both scripts must be registered before the page is opened, since they have to run ahead of the
  // app's own.
  await page.addInitScript(noteRoute);
  await page.addInitScript(text => localStorage.setItem('tavik.v2', text), JSON.stringify(state));
  await page.goto(`${origin}#${route}`);
  await settled(page);
  const shown = await page.evaluate(() => globalThis.shownRoute);
  // The app may send a route elsewhere. That is reported, but the picture is still made.
  if (shown !== route) console.error(`#${route} leads to #${shown}`);
  await page.evaluate(leaveIntro);
  // It tells of the first visit; after a tap it belongs to the picture.
  if (!options.tap.length) await page.addStyleTag({ content: '#toast { display: none }' });
  // The screen settles after each tap, so a selector may name something that the tap before it has
  // opened.
  for (const selector of options.tap) {
    await page.locator(selector).first().click();
    await settled(page);
  }
  return page;
}

/** Pictures or reads one screen and gives the line or the text to print. */
async function show(browser, origin, screen, options) {
  const page = await open(browser, origin, screen, options);
  try {
    if (options.text) return `=== #${screen.route} ${screen.lang}\n${await textOf(page)}\n`;
    // Measured before the window grows, so that the width tells whether the screen scrolls
    // sideways at the size asked for.
    const { scrollWidth: wide, scrollHeight: height } = await page.evaluate(() => {
      const { scrollWidth, scrollHeight } = document.documentElement;
      return { scrollWidth, scrollHeight };
    });
    const { width } = page.viewportSize();
    if (options.full) {
      // In a window of the screen's own height, the bar lies below everything.
      await page.setViewportSize({ width, height });
      // The taller window can bring further parts of the screen into view, which have to load
      // first.
      await settled(page);
    }
    const picture = await page.screenshot({ fullPage: options.full, animations: 'disabled' });
    mkdirSync(dirname(screen.file), { recursive: true });
    await (options.full ? await inColumns(picture) : sharp(picture)).png().toFile(screen.file);
    return `${screen.file}${wide > width ? `   scrolls sideways: ${wide} px wide` : ''}`;
  } finally {
    await page.context().close();
  }
}

/* --- the command --- */

/** The screens that the command line asks for, and how; an error tells what is wrong with it. */
function asked() {
  // An unknown option or a missing value throws here, and the end of the script prints it.
  const { values: options, positionals: routes } = parseArgs({
    allowPositionals: true,
    options: {
      lang: { type: 'string', default: 'ko' },
      light: { type: 'boolean' },
      dark: { type: 'boolean' },
      big: { type: 'boolean' },
      size: { type: 'string', default: '360x740' },
      full: { type: 'boolean' },
      text: { type: 'boolean' },
      state: { type: 'string', default: 'usual' },
      date: { type: 'string' },
      tap: { type: 'string', multiple: true, default: [] },
      out: { type: 'string', short: 'o', default: 'out' },
      help: { type: 'boolean' },
    },
  });
  const langs = options.lang.split(',');
  // Light is left out only if `--dark` stands alone; both together give two pictures of each
  // screen.
  const looks = options.dark ? (options.light ? ['light', 'dark'] : ['dark']) : ['light'];
  const one = options.out.endsWith('.png');
  const screens = routes.flatMap(route =>
    langs.flatMap(lang =>
      looks.map(look => {
        // Gives names such as `journal-ko-light` or `journal-ko-dark-big`. State, date and taps
        // don't show in them, so `-o` has to keep such runs apart.
        const name = [route, lang, look, options.big && 'big'].filter(Boolean).join('-');
        return { route, lang, look, file: one ? options.out : join(options.out, `${name}.png`) };
      }),
    ),
  );
  if (!langs.every(lang => ['ko', 'ja', 'en'].includes(lang))) throw new Error('--lang takes ko, ja and en');
  if (!/^\d+x\d+$/.test(options.size)) throw new Error('--size takes a width and a height, such as 360x740');
  if (options.date && !/^\d{4}-\d\d-\d\dT\d\d:\d\d$/.test(options.date))
    throw new Error('--date takes a day and a time, such as 2027-01-20T09:00');
  if (!(options.state in STATES) && !existsSync(options.state)) throw new Error(`No state "${options.state}"`);
  // Texts are printed and write no file, so for them one name does no harm.
  if (one && screens.length > 1 && !options.text) throw new Error('Several pictures want a folder: -o FOLDER');
  // Help and a command without routes both give an empty list, which leads to the help text.
  return { screens: options.help ? [] : screens, options };
}

async function showAll({ screens, options }) {
  ensureBrowser();
  // The server hands out the finished build, so the build has to come first.
  await ensureBuild();
  const server = await preview({ preview: { port: 0, host: '127.0.0.1' }, logLevel: 'silent' });
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  try {
    const answers = [];
    // All workers draw from this one iterator, so each screen is taken once and a slow one holds
    // up only its own worker. The index puts each answer in its place, whichever is ready first.
    const next = screens.entries();
    const work = async () => {
      for (const [i, screen] of next) answers[i] = await show(browser, server.resolvedUrls.local[0], screen, options);
    };
    await Promise.all(Array.from({ length: AT_ONCE }, work));
    console.log(answers.join('\n'));
  } finally {
    // This also runs when a screen fails, or the open browser and server would keep the process
    // alive.
    await browser.close();
    await server.close();
  }
}

try {
  const wishes = asked();
  if (wishes.screens.length) await showAll(wishes);
  else console.log(HELP);
} catch (error) {
  console.error(String(error));
  // Sets the exit code without breaking off, so that what has been written still gets out.
  process.exitCode = 1;
}
