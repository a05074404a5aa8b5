import type { Page, Route } from '@playwright/test';
import sharp, { type Sharp } from 'sharp';
import { READING as JA } from '../../public/lang/ja_reading.ts';
import { READING as KO } from '../../public/lang/ko_reading.ts';
import { type HandMeasures, judgeHand, MAJOR_LINES, type PalmFine } from '../../public/vision.ts';
import { MINA } from '../mina.ts';
import { drawnPalm, imageOf, landmarksOf, MAIN_CREASES, photo, WRIST_CREASES } from '../vision/pictures.ts';
import { expectAccessible } from './access.ts';
import { act, expect, known, openApp, steerTime, stored, storedAtRest, test, visit } from './app.ts';
import { allowCamera, askFirst, cameraState, detects, giveCamera, giveQuickDetector, watchGraphics } from './camera.ts';
import { launchWith } from './launch.ts';
import { givePhone, phoneCalls } from './phone.ts';

// The detectors need WebGL, also on a machine without a graphics card.
test.use({
  launchOptions: launchWith('--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'),
  contextOptions: { reducedMotion: 'reduce' },
});
// Leaves room for two waits of the full 100 s below within one test, with 40 s over for the rest.
test.describe.configure({ timeout: 240_000 });

/** A real detector on a busy machine. */
const SLOWLY = { timeout: 100_000 };

/**
 * Soft hyphens are taken out and runs of white space become one space, so that a text broken for
 * the screen still equals its entry in the language file.
 */
const text = async (page: Page, selector: string): Promise<string> =>
  ((await page.locator(selector).first().textContent()) ?? '').replaceAll('\u00ad', '').replace(/\s+/g, ' ').trim();
/**
 * Polls instead of reading once, since the message changes only when the detector or its loading
 * has come to an end.
 */
const expectMessage = (page: Page, message: string) => expect.poll(() => text(page, '#rdmsg'), SLOWLY).toBe(message);
/**
 * The tests that compare this value open the app with TEST_MODE on. The one about slow models
 * calls read() without it and ignores what comes back.
 */
const lastShot = (page: Page) =>
  page.evaluate(() => (window as unknown as { __rdLast: Record<string, unknown> }).__rdLast);
/**
 * Names just the parts of the last shot that are compared between photos. The value is cast to it,
 * so nothing checks the shape while the test runs.
 */
interface Shot {
  med: HandMeasures;
  money: number;
  long: number;
  fine: PalmFine;
}
/**
 * Each entry of `live` tells whether that stream still runs, so [false, true] counts as 1.
 */
const liveStreams = async (page: Page): Promise<number> => (await cameraState(page)).live.filter(Boolean).length;

/**
 * Returns as soon as the scan is seen, not when it is done. Callers wait for the result or the
 * message themselves, which lets them leave or retake in the middle of a scan.
 */
async function shoot(page: Page): Promise<void> {
  // From readyState 2 on, the video has a frame to take. The hidden check matters after an earlier
  // shot, when a still picture may be shown in its place.
  await page.waitForFunction(
    () => document.querySelector('video')!.readyState >= 2 && !document.querySelector('video')!.hidden,
  );
  await page.locator('.rdshot').click();
  await expect(page.locator('#rdscan')).toBeVisible();
}

async function pick(page: Page, buffer: Buffer): Promise<void> {
  // The wait for the chooser starts together with the click. Begun after it, the wait could miss
  // the event.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.locator(act('rdpick')).click()]);
  await chooser.setFiles({ name: 'photo.jpg', mimeType: 'image/jpeg', buffer });
}

async function read(page: Page, picture: Buffer): Promise<unknown> {
  // The old result has to go before the new one is awaited. Without the check for hidden, a second
  // reading would find the first one's result still visible and return its measures.
  await pick(page, picture);
  await expect(page.locator('.rdout')).toBeHidden();
  await expect(page.locator('.rdout')).toBeVisible(SLOWLY);
  return lastShot(page);
}

/** The hand screen in one line: markers, main button, chosen side, and what shows. */
const stage = (page: Page): Promise<string> =>
  page.evaluate(() => {
    // Gives null for a part that isn't in the page, and the optional call below then leaves it out
    // just like one that is there but not shown.
    const one = (selector: string) => document.querySelector<HTMLElement>(selector);
    const parts = {
      camera: '#rdvid',
      guide: '#rdguide',
      mirrored: '#rdguide.mirror',
      circle: '#rdguide .spot',
      picture: '#rdbox #rdcv',
      tip: '.rdside-tip',
      result: '.rdout',
      small: '#rdmini canvas',
    };
    const showing = Object.entries(parts).filter(([, selector]) => one(selector)?.checkVisibility());
    const markers = [...document.querySelectorAll('#rdsteps li')].map(marker => marker.className || '-');
    // In 'on - rdshot hand right camera tip' the first step is marked on, the second has no class,
    // the main button does rdshot for the hand, the right side is pressed, and camera and tip
    // show. Parts come in the order of the object above, so an expected line has to keep that
    // order.
    const { act, k } = one('.rdshot')!.dataset;
    return [...markers, act, k, one('[aria-pressed="true"]')!.dataset.v, ...showing.map(([name]) => name)].join(' ');
  });
const expectStage = (page: Page, line: string) => expect.poll(() => stage(page), SLOWLY).toBe(line);

/**
 * Camera and detector are put in place before the app opens. What the detector finds is set
 * afterwards and can be changed between shots, with null for nothing found.
 */
async function quickPalm(page: Page, state = known()): Promise<void> {
  await giveCamera(page, photo('palm'));
  await giveQuickDetector(page);
  await openApp(page, { state, route: 'reading-hand', config: { TEST_MODE: true } });
  await detects(page, landmarksOf('palm'));
}

test('a palm is filmed and read on the phone alone, and nothing of it is kept', async ({ page, baseURL }) => {
  const requests: string[] = [];
  page.on('request', request => requests.push(`${request.method()} ${request.url()}`));
  await giveCamera(page, imageOf(await drawnPalm(MAIN_CREASES + WRIST_CREASES)));
  await openApp(page, { state: known(), route: 'reading', config: { TEST_MODE: true } });
  // Taken before the hand screen is opened, so that the comparison at the end covers all that
  // filming and reading might have stored.
  const before = await storedAtRest(page);
  await page.locator('[href="#reading-hand"]').click();
  await shoot(page);
  await expect(page.locator('.rdout')).toBeVisible(SLOWLY);

  expect(await lastShot(page)).toMatchObject({ n: 6, fine: { wrist: { n: 2 } } });
  await expect(page.locator('#rdlines .tx')).toContainText(['생명선', '두뇌선', '감정선', '운명선', '손목선']);
  await expect(page.locator('.ys-good li')).toHaveCount(4);
  await expect(page.locator('.rdout h2').first()).toBeInViewport();
  await expectAccessible(page);
  // One stream was asked for, from the rear camera, and it has ended by the time the result shows.
  expect(await cameraState(page)).toEqual({ asked: ['environment'], live: [false] });
  expect(await stored(page)).toEqual(before);
  // The method is part of the line, so a POST would be caught even if it went to the app's own
  // address.
  expect(requests.filter(line => !line.startsWith(`GET ${baseURL}`))).toEqual([]);
});

test('a hand reads the same filmed or picked, also after the phone has taken the graphics away', async ({ page }) => {
  const palm = await photo('palm').png().toBuffer();
  // The camera films the very bytes that are picked from a file further down, which is why the
  // measures can be compared for equality and not just for closeness.
  await giveCamera(page, sharp(palm));
  const loseGraphics = await watchGraphics(page);
  await openApp(page, { state: known(), route: 'reading-hand', config: { TEST_MODE: true } });
  await shoot(page);
  await expect(page.locator('.rdout')).toBeVisible(SLOWLY);
  const { med, money, long } = await lastShot(page);

  // Comes between the two readings, so the second has to get its graphics anew and still arrive at
  // the same numbers.
  await loseGraphics();
  expect(await read(page, palm)).toMatchObject({ n: 1, med, money, long });
});

/** What can be done to a photo of a hand without making it another hand. */
const PHOTOGRAPHED: [string, (image: Sharp) => Sharp][] = [
  ['lying', image => image.rotate(90)],
  ['with the front camera', image => image.flop()],
  ['from farther away', image => image.extend({ top: 200, bottom: 250, left: 180, right: 150, extendWith: 'copy' })],
  ['in the dark', image => image.linear(0.5, 0)],
];

test('a hand reads the same however it is photographed, and not like another', async ({ page }) => {
  await steerTime(page);
  await openApp(page, { state: known(), route: 'reading-hand', config: { TEST_MODE: true } });
  // Puts a picture straight into the page's test hook, past camera and chooser.
  async function showHand(image: Sharp): Promise<void> {
    const address = `data:image/png;base64,${(await image.png().toBuffer()).toString('base64')}`;
    // Not awaited here, because the scan has to be seen and its clock moved on while the call is
    // still running. It is awaited last, so the measures are there when the function returns.
    const read = page.evaluate(
      picture => (window as unknown as { __rdTest(...what: string[]): Promise<string> }).__rdTest('hand', picture),
      address,
    );
    await expect(page.locator('#rdscan')).toBeVisible();
    await page.clock.fastForward(3_600);
    await read;
  }
  async function readHand(image: Sharp) {
    await showHand(image);
    const { med, money, long, fine } = (await lastShot(page)) as unknown as Shot;
    return {
      type: judgeHand(med).type,
      scores: [money, long],
      covers: MAJOR_LINES.map(line => fine[line].cover),
      fine,
    };
  }
  // The largest gap between values at the same place: [60, 70] against [62, 65] gives 5. One value
  // far off therefore fails the comparison even if the others agree.
  const apart = (a: number[], b: number[]): number => Math.max(...a.map((value, i) => Math.abs(value - b[i]!)));

  const palm = await readHand(photo('palm'));
  for (const [how, change] of PHOTOGRAPHED) {
    const again = await readHand(change(photo('palm')));
    // Soft checks let the loop go through all the ways of photographing in one run, and `how` says
    // which of them failed.
    expect.soft(again.type, how).toBe(palm.type);
    expect.soft(apart(again.scores, palm.scores), how).toBeLessThanOrEqual(4);
    expect.soft(apart(again.covers, palm.covers), how).toBeLessThan(0.25);
  }
  const drawn = imageOf(await drawnPalm(MAIN_CREASES + WRIST_CREASES));
  for (const name of ['back', 'fist'] as const) {
    // The back of a hand and a fist must end in the message, not in a reading.
    await showHand(photo(name));
    await expectMessage(page, KO.notFound.hand);
  }
  const other = await readHand(drawn.rotate(90));
  expect(other.fine.wrist.n).toBe(2);
  // More than 4 is just what the same hand is not allowed above. This keeps the tolerance honest:
  // a reading that gave every hand the same scores would pass the loop but fail here.
  expect(apart(other.scores, palm.scores)).toBeGreaterThan(4);
});

test('without a camera a guest’s photo is read: the same twice, however large, and never a blank', async ({ page }) => {
  await openApp(page, { state: { lang: 'ja' }, route: 'reading-face', config: { TEST_MODE: true } });
  // No camera is given in this test, so the screen starts with its message and picking a photo is
  // the way left.
  await expectMessage(page, JA.camFail);
  await pick(page, Buffer.from('no picture'));
  await expectMessage(page, JA.badPhoto);

  const face = await photo('face').toBuffer();
  const first = await read(page, face);
  expect(await text(page, '#rdres')).toContain(JA.zoomed.face);
  // Hangul would be a text left untranslated, and NaN or undefined a measure that went missing on
  // its way into a sentence.
  expect(await text(page, '#rdres')).not.toMatch(/[가-힣]|NaN|undefined/);
  await expect(page.locator('.rdout [href="#wiz"]')).toBeVisible();
  await expectAccessible(page);
  // Filled to 6000 by 5000, the face is stretched as well as large, so it should be read but come
  // out differently. It also stands between the two readings of the first photo, which must be
  // equal although another came in between.
  expect(await read(page, await photo('face').resize(6000, 5000, { fit: 'fill' }).toBuffer())).not.toEqual(first);
  expect(await read(page, face)).toEqual(first);

  // Blurred this strongly, the photo has no face to find. The earlier result must then be gone,
  // with the button to try again as the one thing left.
  await pick(page, await photo('face').blur(60).toBuffer());
  await expectMessage(page, JA.notFound.face);
  await expect(page.locator('#rdres > *')).toHaveText([JA.again]);
});

test('the two shots of a hand, with a miss at each, the share, and the other hand', async ({ page }) => {
  await givePhone(page);
  await page.addInitScript(() => {
    // Notes each text drawn on a canvas and still draws it, by calling the kept original on the
    // same context. It has to be an init script, so that it is in place before the app runs.
    const [painted, { fillText }] = [[] as string[], CanvasRenderingContext2D.prototype];
    Object.assign(window, { painted });
    CanvasRenderingContext2D.prototype.fillText = function (...what) {
      painted.push(what[0]);
      fillText.apply(this, what);
    };
  });
  // The name holds a tag on purpose. Further down it must turn up letter by letter in the shared
  // text and on the picture.
  await quickPalm(page, known({ people: [{ ...MINA, name: '<b>미나' }] }));
  await expectStage(page, 'on - rdshot hand right camera guide mirrored tip');
  await detects(page, null);
  await shoot(page);
  await expectMessage(page, KO.notFound.hand);
  // A miss on the palm keeps the still picture and leaves the first step on. A miss on the edge,
  // further down, goes back to the live camera and keeps the first result.
  await expectStage(page, 'on - rdshot hand right picture tip');
  const usual = page.viewportSize()!;
  // On a small screen the main button must end above the tab bar, or it could not be pressed. The
  // usual size is set again before the shots go on.
  await page.setViewportSize({ width: 360, height: 640 });
  const [button, tabs] = await Promise.all(['.rdshot', '#tabbar'].map(part => page.locator(part).boundingBox()));
  expect(button!.y + button!.height).toBeLessThan(tabs!.y);
  await page.setViewportSize(usual);

  await detects(page, landmarksOf('palm'));
  await page.locator(act('rdagain')).click();
  await shoot(page);
  await expectStage(page, 'done on rdedge hand right picture tip result');
  await page.locator('#rdedgeslot button').click();
  await expectStage(page, 'done on rdshot edge right camera guide mirrored circle result');
  expect([await text(page, '.rdhint'), await text(page, '#rdedgeslot > .fine')]).toEqual([KO.hint.edge, KO.flow.wait]);
  // Choosing the left side takes the mirroring off the guide, and turning to the front camera puts
  // it back. The two steps are checked one by one, since together they would look as if nothing
  // had changed.
  await page.locator('[data-v="left"]').click();
  await expectStage(page, 'done on rdshot edge left camera guide circle result');
  await page.locator(act('rdflip')).click();
  await expectStage(page, 'done on rdshot edge left camera guide mirrored circle result');

  await detects(page, null);
  await shoot(page);
  await expectMessage(page, KO.notFound.edge);
  await expectStage(page, 'done on rdshot edge left camera guide mirrored circle result');
  await detects(page, landmarksOf('palm'));
  await shoot(page);
  await expectStage(page, 'done done rdagain hand right picture result small');
  expect(await text(page, '#rdedgeslot')).toContain(KO.side.edgeRes.left);
  // One canvas and one list of lines: the second shot must not leave another set beside those of
  // the first.
  await expect(page.locator('#rdcv, #rdlines')).toHaveCount(2);
  expect(await liveStreams(page)).toBe(0);

  await page.locator(act('rdshare')).first().click();
  await expect(page.locator(act('rdsharego'))).toHaveText([KO.SHARE.withPhoto, KO.SHARE.noPhoto]);
  await expectAccessible(page);
  await page.locator(act('rdsharego')).first().click();
  await expect
    .poll(async () => JSON.stringify(await phoneCalls(page, 'Share')))
    .toMatch(/<b>미나님의 손금.*\/#reading/);
  const { painted, __rdShareURL } = await page.evaluate(() => {
    const { painted, __rdShareURL } = window as unknown as { painted: string[]; __rdShareURL: string };
    return { painted, __rdShareURL };
  });
  expect(painted).toEqual(
    expect.arrayContaining(['<b>미나님의 손금 · 오른손', KO.SHARE.edgeT, expect.stringMatching(/^<b>미나님은/)]),
  );
  const shared = sharp(Buffer.from(__rdShareURL.split(',')[1]!, 'base64'));
  expect(await shared.metadata()).toMatchObject({ width: 1080, height: 1920 });
  // The photo has nothing as blue as the head line.
  const rgb = await shared.extract({ left: 215, top: 256, width: 650, height: 860 }).raw().toBuffer();
  // Raw pixels come as red, green, blue, so every third byte is a red one and its blue lies two
  // further on. Red 40 with blue 200 counts, red 100 with blue 200 doesn't. The step of three
  // holds for a picture without transparency.
  expect(rgb.filter((red, i) => i % 3 === 0 && rgb[i + 2]! - red > 120).length).toBeGreaterThan(300);

  await page.locator(act('rdother')).click();
  await expectStage(page, 'on - rdshot hand left camera guide tip');
  // The rear camera is asked for on opening, after the retake and for the edge; the front one
  // after the flip and again after the missed edge; the rear one once more for the other hand.
  // That makes three, two and one.
  await expect
    .poll(async () => (await cameraState(page)).asked.join())
    .toMatch(/^(environment,){3}user,user,environment$/);
});

test('a shot that is left or retaken ends there, and no stream outlives its screen', async ({ page }) => {
  await steerTime(page);
  await quickPalm(page);
  await shoot(page);
  // Leaves while the scan of the palm is still running. Its stream must end, and the second one,
  // for the edge, must be the only one alive.
  await visit(page, 'reading-edge');
  await expect.poll(async () => (await cameraState(page)).live).toEqual([false, true]);
  // Unlike fastForward, runFor fires every timer on the way, so an abandoned scan would have its
  // full chance to show a result on the wrong screen.
  await page.clock.runFor(8_000);
  await expect(page.locator('.rdout, .rd-still, #rdscan:visible')).toHaveCount(0);
  expect((await cameraState(page)).live).toEqual([false, true]);
  await shoot(page);
  await expect(page.locator('.rdout h2')).toHaveText(KO.doneT.edge, SLOWLY);

  await visit(page, 'reading-hand');
  await shoot(page);
  await page.locator('#rdedgeslot button').click(SLOWLY);
  await shoot(page);
  // A dispatched event doesn't wait until the button can be pressed, so the retake lands in the
  // middle of the second scan.
  await page.locator(`.rdout ${act('rdagain')}`).dispatchEvent('click');
  await page.clock.runFor(8_000);
  await expectStage(page, 'on - rdshot hand right camera guide mirrored tip');
  await expect.poll(() => liveStreams(page)).toBe(1);

  await askFirst(page);
  await page.locator(act('rdflip')).click();
  // The screen is left while the camera question is still open, and only then is it allowed. The
  // stream that arrives late has to be stopped too.
  await visit(page, 'reading');
  await allowCamera(page);
  // Equal lengths show that the late stream has really come. Without that, the check could pass
  // before there was anything to stop.
  await expect
    .poll(() => cameraState(page).then(({ asked, live }) => live.length === asked.length && !live.includes(true)))
    .toBe(true);
});

test('after ten readings the page holds no more than after two', async ({ page }) => {
  await steerTime(page);
  await quickPalm(page);
  // Speaks the browser's DevTools protocol, which Playwright offers for Chromium only.
  const tools = await page.context().newCDPSession(page);
  const held = [];
  // Two readings first, so that what is loaded or cached once is already in the first measurement.
  // The eight after them should then add next to nothing.
  for (const readings of [2, 8]) {
    for (let n = 0; n < readings; n++) {
      await visit(page, 'reading-hand');
      await shoot(page);
      // Moves the clock a second per try and looks once, with no pause between tries, until the
      // result is there. The count is read directly, so a try that comes too early fails at once.
      await expect(async () => {
        await page.clock.runFor(1_000);
        expect(await page.locator('.rdout').count()).toBe(1);
      }).toPass({ ...SLOWLY, intervals: [0] });
      await visit(page, 'reading');
    }
    await page.clock.runFor(1_000);
    // What becomes free only through the first collection is taken by the second.
    for (const _ of [1, 2]) await tools.send('HeapProfiler.collectGarbage');
    held.push({ ...(await tools.send('Memory.getDOMCounters')), ...(await tools.send('Runtime.getHeapUsage')) });
  }
  const [early, late] = held;
  // One reading is some five hundred nodes, and one of its frames more than a megabyte.
  expect(late!.nodes - early!.nodes).toBeLessThan(100);
  // Pixel data can lie in array buffers outside the script heap, so both sizes are added. The
  // limit is in bytes and lies below a single frame kept by mistake.
  expect(late!.usedSize + late!.backingStorageSize - early!.usedSize - early!.backingStorageSize).toBeLessThan(1e6);
  expect(await liveStreams(page)).toBe(0);
});

test('a detector that can’t be loaded says so, and is tried again', async ({ page, troubles }) => {
  await giveCamera(page, photo('palm'));
  await page.route('**/hands.js', road => road.abort());
  await openApp(page, { state: known(), route: 'reading-hand' });
  await shoot(page);
  await expectMessage(page, KO.loadFail);
  // The failed load was wanted here, so what it left behind is dropped before the second try.
  troubles.length = 0;

  await giveQuickDetector(page);
  await detects(page, landmarksOf('palm'));
  // After the miss the still picture is showing. This press brings the camera back, and shoot()
  // then waits for the video and presses again for the picture.
  await page.locator('.rdshot').click();
  await shoot(page);
  await expect(page.locator('.rdout')).toBeVisible(SLOWLY);
});

test('models that fail to come are told of at once, and slow ones go on coming for the next shot', async ({
  page,
  troubles,
}) => {
  const [palm, roads] = [await photo('palm').toBuffer(), [] as Route[]];
  await steerTime(page);
  // Holds each request for a model without an answer until the test lets it fail or go on.
  await page.route('**/*.data', road => void roads.push(road));
  await openApp(page, { state: known(), route: 'reading-hand' });
  await pick(page, palm);
  await expect(page.locator('#rdscan')).toBeVisible();
  await expect.poll(() => roads.length, SLOWLY).toBe(1);
  // From here on no time limit can run out by itself.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 15_000);
  // The clock stands still, so the message can only come from the failed request and not from a
  // time limit.
  await roads[0]!.abort();
  await expectMessage(page, KO.loadFail);

  await pick(page, palm);
  await expect.poll(() => roads.length, SLOWLY).toBe(2);
  // The second request is left hanging, and this time the limit has to bring the message.
  await page.clock.fastForward(60_000);
  await expectMessage(page, KO.loadFail);
  await page.clock.resume();
  // Lets the late download finish after its shot was given up. The next reading must use it: the
  // count stays at two, where a fresh start would have made it three.
  await roads[1]!.continue();
  await read(page, palm);
  expect(roads).toHaveLength(2);
  troubles.length = 0;
});

test('in English it is still to come', async ({ page }) => {
  await openApp(page, { state: known({ lang: 'en' }), route: 'reading-face' });
  await expect(page.locator('.soon')).toBeVisible();
  await expect(page.locator('video')).toHaveCount(0);
});
