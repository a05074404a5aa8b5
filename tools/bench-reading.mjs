/*
 * Bundles three modules of the photo reading into one script, puts it into a browser page and
 * times it there on test photos. The build stays in memory and leaves its exports in the global
 * `reading`, which `race` uses inside the page. The preview server hands out the finished app, so
 * that must have been built before.
 */
import { readFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { build, preview } from 'vite';
import { chromiumPath } from './chromium.mjs';

// Prints what the analysis of one frame costs beside one look of its detector: at most twice that.

const PARTS = ['detector', 'findings', 'surface'];
/**
 * The leading null character is the bundlers' sign for a module that is no file, so that other
 * plugins leave it alone.
 */
const ENTRY = '\0reading';
const source = PARTS.map(
  name => `export * from '${new URL(`../public/app/reading/${name}.ts`, import.meta.url).pathname}';`,
);

/**
 * The app's own configuration is left out. The strict signature keeps the exports of the entry,
 * though nothing in the bundle uses them.
 */
const built = /** @type {import('vite').Rolldown.RolldownOutput} */ (
  await build({
    configFile: false,
    logLevel: 'warn',
    plugins: [
      {
        name: 'entry',
        resolveId: id => (id === ENTRY ? id : null),
        load: id => (id === ENTRY ? source.join('') : null),
      },
    ],
    build: {
      write: false,
      rolldownOptions: { input: ENTRY, preserveEntrySignatures: 'strict', output: { format: 'iife', name: 'reading' } },
    },
  })
);

/** In the page. Milliseconds, the best of several rounds. */
async function race({ kind, address }) {
  // The browser gets this function as text, so it can use only its argument and the page's
  // globals.
  const { rdModel, METHODS, loadPhoto, rdGrab, pixelsOf } = globalThis.reading;
  const { detector, examine, measure } = METHODS[kind];
  const [detect, photo] = await Promise.all([rdModel(detector), loadPhoto(address)]);
  // Brings every photo to a height of 1100 and keeps its shape: 3000 × 4000 becomes 825 × 1100.
  const frame = rdGrab(photo, { width: Math.round((photo.width * 1100) / photo.height), height: 1100 });
  const hit = await detect(frame, 2);
  // Other work on the machine can only add time, so the least of nine rounds is nearest to the
  // true cost.
  async function best(work) {
    let least = Infinity;
    for (let round = 0; round < 9; round++) {
      const start = performance.now();
      await work();
      least = Math.min(least, performance.now() - start);
    }
    return least;
  }
  // The pixels are read anew in each round, so their reading is part of the price.
  const analysis = await best(() => [examine(pixelsOf(frame), hit.lm, { pictures: true }), measure(hit, frame)]);
  // The difference leaves out the search for the subject, and so is the detector at its quickest.
  const detection = ((await best(() => detect(frame, 4))) - (await best(() => detect(frame, 1)))) / 3;
  // If four looks take 130 ms and one takes 40, a look costs 90 / 3 = 30 ms.
  return { analysis, detection };
}

const server = await preview({ logLevel: 'warn', preview: { port: 0 } });
/**
 * WebGL is drawn in software, so the figures don't hang on a graphics card.
 */
const browser = await chromium.launch({
  executablePath: chromiumPath(),
  args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
});
try {
  const page = await browser.newPage();
  // A text file starts nothing of the app, yet gives the page the server's origin, from which the
  // detector's files can be fetched.
  await page.goto(`${server.resolvedUrls.local[0]}licenses.txt`);
  await page.addScriptTag({ content: built.output[0].code });
  // The palm photo serves two kinds, as each has its own detector and measures in `METHODS`.
  for (const [kind, name] of Object.entries({ face: 'face', hand: 'palm', edge: 'palm' })) {
    const address = `data:image/jpeg;base64,${readFileSync(`tests/vision/photos/${name}.jpg`, 'base64')}`;
    const { analysis, detection } = await page.evaluate(race, { kind, address });
    const times = `${analysis.toFixed(0)} ms, the detector ${detection.toFixed(0)} ms`;
    console.log(`${`analysis of a frame, ${kind}`.padEnd(28)} ${times}   ×${(analysis / detection).toFixed(1)}`);
  }
} finally {
  await browser.close();
  await server.close();
}
