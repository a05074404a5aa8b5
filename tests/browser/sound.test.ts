/*
 * Checks what the app lets a user hear, and the figures that move along with it, in a real
 * browser. Tests of single functions go through `openBench`, which serves a bare page and injects
 * bench.ts as the global `bench`; tests of the background music and of the room's life cycle run
 * the whole app through `openApp`. Fakes and recorders are installed with init scripts and routes
 * before the page is opened, because an init script only reaches documents loaded after it. The
 * recorders leave their findings in page globals such as `heard` and `player`, which the tests
 * read back with `evaluate`.
 */
import type { Page } from '@playwright/test';
import { build, type Rolldown } from 'vite';
import { act, expect, expectToast, holdTime, known, openApp, stored, test, visit } from './app.ts';
import type * as Bench from './bench.ts';
import { givePhone, phoneCalls } from './phone.ts';

declare global {
  // These are `var` because only that makes them properties of `globalThis`, for code inside the
  // page and inside `evaluate`.
  var bench: typeof Bench;
  /** What was heard, in its order: a clip by its length in ms, the browser's voice by its words. */
  var heard: (number | string)[];
  // Set by `watchPlayer` at the first call of `play`, and undefined until then, whatever its type
  // says.
  var player: HTMLAudioElement;
  var __musRender: (seconds: number) => Promise<string>;
}

/**
 * Holds the promise rather than the code, so tests of one worker process share a single build,
 * even one still under way.
 */
let bundle: Promise<string> | undefined;

async function bundled(): Promise<string> {
  // The `iife` format assigns the exports to a global variable called `name`, which is how `bench`
  // comes to exist in the page.
  const lib = { entry: 'tests/browser/bench.ts', name: 'bench', formats: ['iife' as const] };
  // With `write: false` the result stays in memory, and a library build gives an array with one
  // output for each format, here one.
  const built = await build({ configFile: false, publicDir: false, logLevel: 'error', build: { write: false, lib } });
  return (built as Rolldown.RolldownOutput[])[0]!.output[0].code;
}

/**
 * The route must stand before `goto`, as it answers for a page that is made up here. The script is
 * added last, so the markup and the fakes of init scripts are in place when its code first runs.
 */
async function openBench(page: Page, markup = ''): Promise<void> {
  await page.route('**/bench', road =>
    road.fulfill({ contentType: 'text/html', body: `<nav id="tabbar"></nav>${markup}` }),
  );
  await page.goto('/bench');
  bundle ??= bundled();
  await page.addScriptTag({ content: await bundle });
}

const RATE = 44_100;

/** The amplitude of one frequency between two moments, under a Hann window. */
function strength(samples: number[], hz: number, from: number, to: number): number {
  // A negative start would make `slice` count from the end, so callers keep `from` at 0 or above.
  const part = samples.slice(Math.round(from * RATE), Math.round(to * RATE));
  const sum = (wave: (angle: number) => number) =>
    part.reduce(
      (all, value, i) => all + value * Math.sin((Math.PI * i) / part.length) ** 2 * wave((2 * Math.PI * hz * i) / RATE),
      0,
    );
  // Sine and cosine sums together make the result independent of the phase. A sine of amplitude A
  // times itself averages A/2 and the window averages 1/2, so the sum comes to A × length / 4, and
  // the factor 4 gives A back.
  return (4 * Math.hypot(sum(Math.sin), sum(Math.cos))) / part.length;
}

/* --- synthesis --- */

/** The first onset, and pitches with their onsets. */
const EFFECTS: [keyof typeof Bench.SFX, number, Record<number, number>][] = [
  ['chime', 0.01, { 1568: 0.01, 2349: 0.11, 3951: 0.26 }],
  ['pick', 0.01, { 1046.5: 0.01, 1568: 0.07 }],
  ['tick', 0.005, { 2300: 0.005 }],
  ['lay', 0.01, { 140: 0.01 }],
  ['rise', 0.01, { 392: 0.26, 659.25: 0.5 }],
  ['orb', 0.01, { 523.25: 0.01, 783.99: 0.17, 1318.5: 0.33 }],
  ['shuffle', 0.016, {}],
  ['deal', 0.01, {}],
  ['flip', 0.01, {}],
];

test('each effect begins on time and at its pitches, and with the sound off none is made', async ({ page }) => {
  for (const [name, onset, pitches] of EFFECTS) {
    // A fresh page for each effect, because an offline context can be rendered only once.
    await openBench(page);
    const [madeWhileOff, rendered] = await page.evaluate(async effect => {
      let context: OfflineAudioContext | undefined;
      // Takes the place of the real context and ignores what it is told. Its 30,000 samples last
      // 0.68 s, enough for the latest pitch checked, 0.5 s plus a window of 0.04 s.
      class Offline extends OfflineAudioContext {
        constructor() {
          super(1, 30_000, 44_100);
          context = this;
        }
      }
      Object.assign(window, { AudioContext: Offline });
      // The silent call comes first: `context` is set by the constructor, so it would stay set
      // after an audible call and prove nothing.
      bench.data.settings.sfx = false;
      bench.SFX[effect]();
      const made = !!context;
      // Without the setting the effect has to sound, so a missing value counts as on.
      delete bench.data.settings.sfx;
      bench.SFX[effect]();
      return [made, JSON.stringify([...(await context!.startRendering()).getChannelData(0)])] as const;
    }, name);
    // `findIndex` below gives the first sample that is not zero. In full silence it gives -1,
    // which is about 0 s and so misses each onset by more than its tolerance.
    const samples: number[] = JSON.parse(rendered);
    expect(madeWhileOff).toBe(false);
    // The shuffle's first rustle comes up to 6 ms sooner or later.
    expect(Math.abs(samples.findIndex(Boolean) / RATE - onset), name).toBeLessThan(name === 'shuffle' ? 0.007 : 0.001);
    for (const [hz, at] of Object.entries(pitches)) {
      // The 40 ms before the onset are cut short at the start of the recording: an onset at 0.01 s
      // leaves 10 ms. The fixed 0.003 below keeps a faint trace after pure silence from passing.
      const before = strength(samples, Number(hz), Math.max(0, at - 0.04), at);
      expect(strength(samples, Number(hz), at, at + 0.04), `${name} ${hz}`).toBeGreaterThan(0.003 + 4 * before);
    }
  }
});

test('half a minute of the room has sound without clipping, and goes from D to B minor after 9 s', async ({ page }) => {
  await openBench(page);
  const text = await page.evaluate(() => __musRender(30));
  // 30 s × 44,100 frames × 4 bytes are 5,292,000 bytes, and base64 turns each 3 bytes into 4
  // characters, so 7,056,000.
  expect(text).toHaveLength(7_056_000);
  const bytes = Buffer.from(text, 'base64');
  // A frame holds two 16-bit samples, hence the step of 4 bytes; only the first of each pair is
  // read.
  const left = Array.from({ length: 30 * RATE }, (_, i) => bytes.readInt16LE(i * 4) / 32_767);
  const peak = left.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  expect(peak).toBeGreaterThan(0.05);
  expect(peak).toBeLessThan(0.99);
  // E4 is only in the first chord and B3 only in the second; each is sounded 7 cents sharp by a triangle.
  const [e4, b3] = [330.96, 247.94];
  // 330.96 is E4, 329.63 Hz, times 2^(7/1200). Both windows last 3.7 s and lie 9 s apart, one in
  // each chord.
  expect(strength(left, e4, 4.1, 7.8)).toBeGreaterThan(5 * strength(left, e4, 13.1, 16.8));
  expect(strength(left, b3, 13.1, 16.8)).toBeGreaterThan(5 * strength(left, b3, 5.6, 9.3));
});

test('the room has music while it is seen: none after leaving, and a new piece on coming back', async ({ page }) => {
  // Only the drones and their modulator are started without a time to stop.
  await page.addInitScript(() => {
    // Holds the oscillators that were started and not yet told to stop. A stop set for a later
    // time takes one out at once, so notes with a planned end don't count.
    const endless = new Set<unknown>();
    const reverbs: unknown[] = [];
    // Counts reverbs made with `new ConvolverNode`; a node from `createConvolver` would not pass
    // through here.
    class Convolver extends ConvolverNode {
      constructor(...told: ConstructorParameters<typeof ConvolverNode>) {
        super(...told);
        reverbs.push(this);
      }
    }
    Object.assign(window, { reverbs, ConvolverNode: Convolver });
    const { start, stop } = OscillatorNode.prototype;
    Object.assign(window, { endless });
    OscillatorNode.prototype.start = function (when) {
      endless.add(this);
      start.call(this, when);
    };
    OscillatorNode.prototype.stop = function (when) {
      endless.delete(this);
      stop.call(this, when);
    };
  });
  const drones = (count: number) => expect.poll(() => page.evaluate('endless.size')).toBe(count);
  // The property on `document` itself hides the browser's own getter, and must be configurable to
  // be defined again on the way back. Changing it fires nothing, so the event is sent by hand.
  const hide = (hidden: boolean) =>
    page.evaluate(value => {
      Object.defineProperty(document, 'hidden', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
  await openApp(page, { state: known(), route: 'tarot5' });
  await drones(7);
  await hide(true);
  await drones(0);
  await hide(false);
  await drones(7);
  // A phone stands still while it makes one.
  expect(await page.evaluate('reverbs.length')).toBe(1);
  // Leaving by route must silence the room as hiding the page does, though the page stays visible
  // here.
  await visit(page, 'home');
  await drones(0);
});

/* --- voices --- */

/** A clip of silence. */
function clip(ms: number): Buffer {
  // Eight bytes last one millisecond, so `clip(10)` carries 80 bytes and shows up in `heard` as
  // 10. Tests tell clips apart by these lengths.
  const size = ms * 8;
  const head = Buffer.from(
    '52494646_57415645666d74201000000001000100401f0000401f00000100080064617461_'.replaceAll('_', '00000000'),
    'hex',
  );
  // Both size fields depend on the length: for 80 bytes of sound they become 116 and 80.
  head.writeUInt32LE(36 + size, 4);
  head.writeUInt32LE(size, 40);
  return Buffer.concat([head, Buffer.alloc(size, 128)]);
}

/** Serves these files of the web base's voice folder, and gives the list of those asked for. */
async function serveVoice(page: Page, files: Record<string, Buffer | string | Promise<Buffer>>): Promise<string[]> {
  // The caller gets this very array, and it goes on growing with later requests.
  const asked: string[] = [];
  await page.route('**/voice/**', async road => {
    const file = new URL(road.request().url()).pathname.replace('/voice/', '');
    asked.push(file);
    // A promise that never settles leaves its request hanging, which is how a clip that never
    // comes is played. A name that isn't listed gets 304, which `fetch` doesn't count as ok. The
    // catch covers a page that has gone before its answer.
    await road.fulfill({ body: (await files[file]) ?? '', status: file in files ? 200 : 304 }).catch(() => {});
  });
  await page.addInitScript(() => {
    globalThis.heard = [];
    const { start } = AudioBufferSourceNode.prototype;
    // The length is noted at the start of playing, so a clip that is fetched or decoded but not
    // played leaves no trace.
    AudioBufferSourceNode.prototype.start = function () {
      heard.push(Math.round(this.buffer!.duration * 1000));
      start.call(this);
    };
    // Says nothing aloud and ends within the call, so a reading moves on at once and doesn't
    // depend on the voices of the machine.
    speechSynthesis.speak = words => {
      heard.push(words.text);
      words.dispatchEvent(new Event('end'));
    };
  });
  return asked;
}

/**
 * One paragraph has two clips, one has words of its own in place of those shown, and one is inside
 * closed details, which the reading must open.
 */
const FAIRY_BOX = `<div data-fairy="1"><p data-say data-vc="a b">one</p><p data-say="said">shown</p>
  <details><p data-say data-vc="c">three</p></details></div>`;
const CLIPS = { 'dorazarez/a.mp3': clip(10), 'dorazarez/b.mp3': clip(20), 'dorazarez/c.mp3': clip(30) };
const READY = { 'dorazarez/ready.json': '{}' };
const never = new Promise<Buffer>(() => {});
/**
 * Gives the list only after the promise of `readAloud` has settled, so it covers the whole
 * reading.
 */
const readBox = (page: Page) => page.evaluate(() => bench.readAloud(document.querySelector('div')).then(() => heard));

// Clips are used only with the marker there. After a failure the paragraph is spoken from its
// beginning and the later ones by voice too: with b broken, clip a (10) is heard, then all of
// "one", and "three" in place of clip c.
for (const [when, files, sounds] of [
  ['the set is complete', { ...CLIPS, ...READY }, [10, 20, 'said', 30]],
  ['it is not', CLIPS, ['one', 'said', 'three']],
  ['a clip is broken', { ...CLIPS, ...READY, 'dorazarez/b.mp3': 'noise' }, [10, 'one', 'said', 'three']],
  ['a clip never comes', { ...CLIPS, ...READY, 'dorazarez/a.mp3': never }, ['one', 'said', 'three']],
  ['the marker never comes', { ...CLIPS, 'dorazarez/ready.json': never }, ['one', 'said', 'three']],
] as const)
  test(`a fairy box is read to its end when ${when}`, async ({ page }) => {
    await serveVoice(page, files);
    await openBench(page, FAIRY_BOX);
    expect(await readBox(page)).toEqual(sounds);
    await expect(page.locator('details')).toHaveAttribute('open');
  });

test('a body without marks is read by its titles, paragraphs and items', async ({ page }) => {
  await serveVoice(page, {});
  // The lone dash has no words and is skipped, the line break becomes one space, the item with a
  // paragraph inside is read once, and the `i` element is left out.
  await openBench(
    page,
    '<div><b class="rs-t">Title</b><p> - </p><p>Two\n  words</p><ul><li><p>Item</p></li></ul><i>No</i></div>',
  );
  expect(await readBox(page)).toEqual(['Title', 'Two words', 'Item']);
});

test('a clip that comes after a newer line or a stop stays unheard', async ({ page }) => {
  let deliver = (_: Buffer): void => {};
  // The executor runs at once, so `deliver` is the real resolver before anyone can call it. Both
  // late files share this promise and arrive together.
  const late = new Promise<Buffer>(resolve => {
    deliver = resolve;
  });
  await serveVoice(page, { ...CLIPS, 'dorazarez/old.mp3': late, 'dorazarez/stopped.mp3': late, ...READY });
  await openBench(page, '<div data-fairy="1"></div>');
  await readBox(page);
  await page.evaluate(() => {
    const { decodeAudioData } = AudioContext.prototype;
    AudioContext.prototype.decodeAudioData = async function (file) {
      const sound = await decodeAudioData.call(this, file);
      // The mark is added in a later task, when code awaiting the sound has had its turn to play
      // it.
      setTimeout(() => document.body.append(`(${Math.round(sound.duration * 1000)} ms)`));
      return sound;
    };
  });
  await page.evaluate(() => ['old', 'b'].forEach(bench.fairySay));
  await expect.poll(() => page.evaluate(() => heard)).toEqual([20]);
  await page.evaluate(() => [bench.fairySay('stopped'), bench.stopRead()]);
  deliver(clip(90));
  // Waits until both late clips are decoded. Without this the last check could pass simply because
  // nothing had arrived yet.
  await expect(page.locator('body')).toContainText('(90 ms)(90 ms)');
  expect(await page.evaluate(() => heard)).toEqual([20]);
});

test('in Japanese the bubble fetches only what the list holds, and nothing with the sound off', async ({ page }) => {
  const asked = await serveVoice(page, { 'dorazarez_ja/have.json': '{"ids":["a"]}', 'dorazarez_ja/a.mp3': clip(10) });
  await openBench(page);
  await page.evaluate(() => bench.bindLang('ja').then(() => bench.fairySay('b')));
  // The one request is for the list, so "b" was turned down without asking for its clip.
  await expect.poll(() => asked).toHaveLength(1);
  await page.evaluate(() => bench.fairySay('a'));
  await expect.poll(() => page.evaluate(() => heard)).toEqual([10]);
  await page.evaluate(() => {
    bench.data.settings.sfx = false;
    bench.fairySay('a');
  });
  // Three calls led to two requests: the list was fetched once, and "a" neither fetched nor played
  // again with the sound off.
  expect([asked, await page.evaluate(() => heard)]).toEqual([['dorazarez_ja/have.json', 'dorazarez_ja/a.mp3'], [10]]);
});

test('without a voice 10 characters take 1.5 s and 40 take 4.2 s; another button takes over', async ({ page }) => {
  await page.addInitScript(() => Reflect.deleteProperty(window, 'speechSynthesis'));
  await holdTime(page);
  const box = `<div><p data-say>${'a'.repeat(10)}</p><p data-say>${'b'.repeat(40)}</p><button data-stop="Stop"><b>Listen</b></button></div>`;
  await openBench(page, box + box);
  // `void` keeps `evaluate` from awaiting the reading, which cannot end before the test moves the
  // clock.
  const press = (n: number) =>
    page
      .locator('button')
      .nth(n)
      .evaluate((button: HTMLElement) => void bench.readAloud(button.parentElement, button));
  await press(0);
  await expect(page.locator('button')).toHaveText(['Stop', 'Listen']);
  await press(1);
  await expect(page.locator('button')).toHaveText(['Listen', 'Stop']);
  // The times add up: the first line still stands at 1,499 ms and gives way at 1,500, the second
  // stands for another 4,199 ms and is gone at 5,700.
  for (const [ms, lines] of [
    [1_499, [/a/]],
    [1, [/b/]],
    [4_199, [/b/]],
    [1, []],
  ] as const) {
    await page.clock.runFor(ms);
    await expect(page.locator('.speaking')).toHaveText(lines);
  }
  // Asks for the `b` element and not just the word, so the button must get back its markup as
  // well.
  await expect(page.locator('button:not(.on) b')).toHaveCount(2);
});

test('the cat talks in steps of 170 ms and opens its mouth on every second one', async ({ page }) => {
  await holdTime(page);
  await openBench(page);
  await page.evaluate(() => document.body.insertAdjacentHTML('beforeend', bench.vmLive().text));
  // Eight steps of 170 ms make 1,360 ms, and the ninth, at 1,530, is past the 1,500 asked for. A
  // talk of 100 ms, shorter than one step, still opens the mouth once.
  for (const [ms, steps] of [
    [1_500, '-o-o-o-o.'],
    [100, 'o.'],
  ] as const) {
    await page.evaluate(length => bench.vmSpeak(length), ms);
    let seen = '';
    while (!seen.endsWith('.')) {
      await page.clock.runFor(170);
      const look = (await page.locator('.vml').getAttribute('class'))!;
      // The mouth is looked for first, as a class list may hold both words. The full stop for a
      // silent cat also ends the loop.
      seen += look.includes('mouth') ? 'o' : look.includes('speak') ? '-' : '.';
    }
    expect(seen).toBe(steps);
  }
});

test('a cat with a tail has one tail at a time behind its faces', async ({ page }) => {
  // One existing picture answers for all three names, so the test needs no files of a tail.
  await page.route('**/vm_{body,tail,tail0}.webp', road => road.fulfill({ path: 'public/img/velmo/vm_idle.webp' }));
  await openBench(page);
  await page.addStyleTag({ path: 'public/app/cat/look.css' });
  const layers = await page.evaluate(() => {
    bench.VELMO_CATS.velmo!.frames = ['blink', 'tail'];
    document.body.insertAdjacentHTML('beforeend', bench.vmLive().text);
    return Array.from(document.images, ({ src }) => src.split('vm_')[1]);
  });
  // Document order is also the order of painting here: the body at the back, the tails next, the
  // face in front.
  expect(layers).toEqual(['body.webp', 'tail0.webp', 'tail.webp', 'blink.webp']);
  for (const [ms, lowered, raised] of [
    [3_000, 1, 0],
    [0.7 * 6_400, 0, 1],
  ] as const) {
    await page.evaluate(currentTime => {
      // A rate of 0 holds each animation at the chosen moment, so the opacities don't depend on
      // when they are read. The second moment is 4,480 ms.
      for (const motion of document.getAnimations()) Object.assign(motion, { playbackRate: 0, currentTime });
    }, ms);
    const seen = await page
      .locator('.tail0, .tail')
      .evaluateAll(tails => tails.map(tail => Number(getComputedStyle(tail).opacity)));
    expect(seen).toEqual([expect.closeTo(lowered), expect.closeTo(raised)]);
  }
});

test('a fairy with a film loads it for her greeting, and shows her still again when it ends', async ({ page }) => {
  await page.route('**/nuri_still.png', road => road.fulfill({ path: 'public/img/spirit/nuri.png' }));
  await page.route('**/nuri_greet.webm', road => road.fulfill({ path: 'public/img/tarot/fairy.webm' }));
  await openBench(page);
  const perform = (action: 'greet' | 'candy') => page.evaluate(what => bench.fyAct(bench.FAIRIES[2], what), action);
  await page.evaluate(async () => {
    await bench.bindLang('ko');
    // Only the greeting has a film, so "candy" must leave the video without a source.
    bench.SPIRIT_VIDS.nuri = ['greet'];
    document.body.insertAdjacentHTML('beforeend', bench.fairyFigure(bench.FAIRIES[2]).text);
  });
  // Looped, it waits for a busy machine to look.
  const film = page.locator('video');
  // `Object.assign` returns the element itself; the trailing `.loop` makes the result a plain
  // boolean to send back.
  await film.evaluate((video: HTMLVideoElement) => Object.assign(video, { loop: true }).loop);
  await perform('candy');
  await expect(film).not.toHaveAttribute('src');
  await perform('greet');
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.played.length)).toBe(1);
  // Without the loop and at 16 times the speed the film soon reaches its end, which must take its
  // source away.
  await film.evaluate((video: HTMLVideoElement) => Object.assign(video, { loop: false, playbackRate: 16 }).loop);
  await expect(film).not.toHaveAttribute('src');
});

/* --- the background music --- */

/** Keeps the app's player within reach; a slow one takes until `letPlay` to begin. */
const watchPlayer = (page: Page, slow = false) =>
  page.addInitScript(waits => {
    const { play } = HTMLMediaElement.prototype;
    // A quick player finds the gate open already. A slow one waits for the page's `letPlay`, which
    // is this promise's resolver.
    const gate = new Promise<void>(letPlay => (waits ? Object.assign(window, { letPlay }) : letPlay()));
    HTMLAudioElement.prototype.play = function () {
      // Noted before the wait, so a test can reach a player that hasn't begun. The patch sits on
      // audio elements only and leaves videos alone.
      globalThis.player = this;
      return gate.then(() => play.call(this));
    };
  }, slow);

/**
 * Returns a polling expectation for the caller to finish with a matcher, since fades take time.
 * Before there is a player the level counts as paused.
 */
const level = (page: Page) =>
  expect.poll(() => page.evaluate(() => (globalThis.player?.paused === false ? player.volume : 'paused')));

test('the music fades in, ducks under a reading, gives way to the room, loops, and obeys its button', async ({
  page,
}) => {
  await givePhone(page, { 'TextToSpeech.speak': { silent: true } });
  await watchPlayer(page);
  await openApp(page, { state: known(), route: 'fortune-today' });
  await page.tap(act('brieflisten'));
  // Under the reading the music falls to a quarter of its full 0.3.
  await level(page).toBe(0.075);
  expect((await phoneCalls(page, 'TextToSpeech')).at(-1)!.options).toMatchObject({
    rate: 0.98,
    pitch: 1.2,
    category: 'playback',
  });
  await visit(page, 'tarot5');
  await level(page).toBe('paused');
  await visit(page, 'home');
  await level(page).toBe(0.3);

  // Jumps close to the end; a time under 30 s while still playing then counts as having begun
  // again.
  await page.evaluate(() => Object.assign(player, { currentTime: player.duration - 0.2 }));
  await page.waitForFunction(() => player.currentTime < 30 && !player.paused);

  await page.tap(act('bgm'));
  await expectToast(page, '🔇 배경 음악을 껐어요');
  await expect(page.locator('.bgmbtn.off')).toHaveText('🔇');
  await level(page).toBe('paused');
  expect(await stored(page)).toMatchObject({ settings: { bgm: false } });
});

test('on an iPhone, whose players know no volume, the music ducks and fades all the same', async ({ page }) => {
  await givePhone(page, { 'TextToSpeech.speak': { silent: true } });
  await watchPlayer(page);
  await page.addInitScript(() => {
    // Setting the volume does nothing and reading it gives 1, so the app has to find another way
    // to fade.
    Object.defineProperty(HTMLMediaElement.prototype, 'volume', { get: () => 1, set() {} });
    const { connect } = AudioNode.prototype;
    // When a media element's source is connected, the element gets a `volume` that reads the gain
    // of the next node, so `level` works here unchanged. Only `next` is passed on, so output and
    // input numbers would be lost.
    AudioNode.prototype.connect = function (this: AudioNode, next: AudioNode) {
      // Gains are 32-bit floats, and 0.3 would read as 0.30000001; three decimals make exact
      // comparison possible.
      const heard = () => Number((next as GainNode).gain.value.toFixed(3));
      if (this instanceof MediaElementAudioSourceNode)
        Object.defineProperty(this.mediaElement, 'volume', { get: heard });
      return Reflect.apply(connect, this, [next]);
    } as typeof connect;
  });
  await openApp(page, { state: known(), route: 'fortune-today' });
  await page.tap(act('brieflisten'));
  await level(page).toBe(0.075);
  await visit(page, 'tarot5');
  await level(page).toBe('paused');
  await visit(page, 'home');
  await level(page).toBe(0.3);
});

test('music that is switched off while it is starting stays off, also in the first questions', async ({ page }) => {
  await watchPlayer(page, true);
  await openApp(page);
  // The button must be pressed after `play` was called and before it takes effect, which is the
  // moment under test.
  await page.waitForFunction(() => globalThis.player);
  await page.tap(act('bgm'));
  await expect(page.locator('.bgmbtn.off')).toBeVisible();
  const volumeAtPause = () =>
    new Promise(done => {
      // The listener is added before the gate opens, or the pause could pass unnoticed. A volume
      // of 0 at that point means the music didn't become audible.
      player.addEventListener('pause', () => done(player.volume));
      Reflect.get(window, 'letPlay')();
    });
  expect(await page.evaluate(volumeAtPause)).toBe(0);
});

test('without its file the music button goes, and stays away', async ({ page }) => {
  // The request succeeds but its body is no sound, so the failure shows only when the player tries
  // to use it.
  await page.route('**/music/*', road => road.fulfill({ body: 'no music' }));
  await openApp(page, { state: known() });
  await expect(page.locator('.bgmbtn')).toBeHidden();
  await visit(page, 'fortune-today');
  await visit(page, 'home');
  // Coming back home must not bring the button out again: it is there, but carries `hidden`.
  await expect(page.locator('.bgmbtn[hidden]')).toHaveCount(1);
});
