/*
 * Checks the book of a report in its two uses: shown in a viewer, and printed to a PDF. In both,
 * the app puts the book page into an iframe, hands it the person's data after the # of the address
 * and hears back through messages about readiness, page count, progress or failure. Some tests let
 * the real book page answer. Others replace it with a silent one and send the messages themselves,
 * with a steered clock where time limits matter.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { act, awaitTour, expect, expectToast, holdTime, steerTime, stored, test, visit } from './app.ts';
import { openOrders, order } from './orders.ts';
import { givePhone, pressBack } from './phone.ts';

const ORDERS = [order('qz0abc123', 'newyear'), order('qzall', 'all')];
const OPEN = act('bookopen');

/**
 * The part after the # is base64 of JSON in UTF-8. Decoding it through a Buffer keeps Korean names
 * whole, which atob alone would not.
 */
const codeOf = async (page: Page): Promise<string> =>
  Buffer.from((await page.getAttribute('iframe', 'src'))!.split('#')[1]!, 'base64').toString();

/** A book page that says nothing until the test does. */
async function quietBook(page: Page): Promise<(message: object) => Promise<void>> {
  await page.route('**/book/index.html*', road => road.fulfill({ contentType: 'text/html', body: '<p>book' }));
  // The message is posted from inside the frame, so its source is the frame's own window. A `k` in
  // the given message overrides 'book', which is how a message of another kind is sent.
  return message =>
    page
      .frameLocator('iframe')
      .locator('p')
      .evaluate((_, said) => parent.postMessage({ k: 'book', ...said }, '*'), message);
}

test('the viewer shows the book of its person, and its length is told everywhere', async ({ page }) => {
  await givePhone(page);
  await openOrders(page, 'mine-qz0abc123', ORDERS);
  await page.click(OPEN);
  expect(await codeOf(page)).toBe(
    '{"name":"미나","gender":"f","calendar":"solar","leap":false,"y":1989,"m":12,"d":3,"city":"kr11140","timeRule":"mean","ziRule":"unified","h":21,"mi":30}',
  );
  await expect(page.frameLocator('iframe').locator('h2').first()).toHaveText('丁酉 일주 — 태어난 날의 기둥');
  await expect(page.locator('.bk-page')).toHaveText('1 / 5');
  await expect(page.locator('.bk-wait')).toHaveCount(0);
  await expectAccessible(page, '.bk-viewer header');

  // The phone's back button must close the viewer and leave the report open, whose button now
  // tells the length.
  await pressBack(page);
  await expect(page.locator('.bk-viewer')).toHaveCount(0);
  await expect(page.locator(OPEN)).toContainText('· 5쪽');
  await expect(page.locator('.tp-who')).toContainText('분석서 5쪽');
  // The length is kept under the birth data and settings, not under the order: 21:30, f, solar, 0
  // for no leap month, then city and the two rules. That is why other screens can tell it too.
  expect((await stored(page)).bookPages).toEqual({ '1989|12|3|21:30|f|solar|0|kr11140|mean|unified': 5 });
  await visit(page, 'home');
  await expect(page.locator('[href="#rpt-newyear"]')).toContainText('분석서 5쪽');
});

test('the all-in-one asks for the gold book, and a tester can flip that', async ({ page }) => {
  await openOrders(page, 'mine-qzall', ORDERS, { people: [{ ...MINA, timeUnknown: true }] });
  await page.click(OPEN);
  // The end of the pattern matters: tier is the last entry here, and after the flip the code must
  // end right behind timeUnknown.
  expect(await codeOf(page)).toMatch(/"unified","timeUnknown":true,"tier":"gold"}$/);
  await page.click(act('bookgold'));
  expect(await codeOf(page)).toMatch(/"timeUnknown":true}$/);
});

test('the viewer hears its own frame alone, gives up after 30 s, and still takes a late book', async ({ page }) => {
  await steerTime(page);
  const say = await quietBook(page);
  await openOrders(page, 'saju', ORDERS);
  await page.click(OPEN);
  // The right message from the wrong window, then the right window with the wrong kind. Had either
  // been heard, the book would count as ready and the notice after 30 s would not come.
  await page.evaluate(() => postMessage({ k: 'book', ready: true, total: 9 }, '*'));
  await say({ k: 'other', ready: true, total: 9 });
  await say({ page: 3, total: 40 });
  await expect(page.locator('.bk-page')).toHaveText('3 / 40');
  await page.clock.fastForward(30_000);
  await expect(page.locator('.bk-wait')).toContainText('불러오지 못했어요');
  // A book that gets ready after the notice still takes it away, and its length is kept as usual.
  await say({ ready: true, total: 40 });
  await expect(page.locator('.bk-wait')).toHaveCount(0);
  await page.click(act('bookclose'));
  await expect(page.locator(OPEN)).toContainText('40쪽');
});

for (const [who, orders, state, cards] of [
  ['a buyer', ORDERS, {}, 1],
  ['somebody with another report', [order('qz1', 'match')], {}, 0],
  ['a relative of the buyer', ORDERS, { active: 'p2' }, 0],
  ['the example person', [order('qz1', 'newyear', { who: 'example' })], { people: [], active: null, demo: true }, 0],
] as const) {
  test(`in the store's build ${who} has ${cards} book cards`, async ({ page }) => {
    await openOrders(page, 'saju', [...orders], state, { profile: 'store' });
    // The shelf is awaited first, because a count of 0 would also hold on a screen that isn't
    // drawn yet.
    await expect(page.locator('.mr-shelf')).toBeVisible();
    await expect(page.locator(OPEN)).toHaveCount(cards);
  });
}

test('a Korean New-Year report is printed by the book page', async ({ page }) => {
  await openOrders(page, 'mine-qz0abc123', ORDERS);
  const [download] = await Promise.all([page.waitForEvent('download'), page.click(act('pdfsave'))]);
  expect(download.suggestedFilename()).toBe('velmo_book_abc123.pdf');
  // Read as latin1, each byte is one character, so binary data does no harm to the search. The s
  // flag lets the pattern run across line ends from the header to the page count.
  expect(readFileSync(await download.path(), 'latin1')).toMatch(/^%PDF-.*\/Count 5\//s);
  await expect(page.locator('iframe')).toHaveCount(0);
});

for (const failure of ['종이가 없어요', '분석서 PDF를 만들지 못했어요.']) {
  test(`a book that isn't printed ends in "${failure}"`, async ({ page, troubles }) => {
    await steerTime(page);
    const say = await quietBook(page);
    await openOrders(page, 'mine-qz0abc123', ORDERS);
    await page.click(act('pdfmail'));
    await say({ pdfProg: 7, total: 41 });
    await expect(page.locator('#pdf-msg')).toContainText('7 / 41쪽');
    // Two minutes of silence after some progress must not end the job, and the button stays
    // disabled meanwhile.
    await page.clock.fastForward(120_000);
    await expect(page.locator(act('pdfsave'))).toBeDisabled();
    // The text with PDF in it is the app's own, which comes after 180 s more without a word. The
    // other is sent by the book page and has to be shown as it stands.
    await (failure.includes('PDF') ? page.clock.fastForward(180_000) : say({ pdfErr: failure }));
    await expectToast(page, failure, 'part');
    // However it ended, no frame, disabled button or progress text may be left, so that another
    // try is possible.
    await expect(page.locator('iframe, #view :disabled, #pdf-msg:not(:empty)')).toHaveCount(0);
    expect(troubles.splice(0)).toHaveLength(1);
  });
}

test('without a network, viewer and PDF say so within seconds', async ({ page, troubles }) => {
  // Set before the app runs, so it finds itself offline from the start. The clock isn't steered
  // here: the notices have to come within the ordinary waiting time.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await quietBook(page);
  await openOrders(page, 'mine-qz0abc123', ORDERS);
  await page.click(OPEN);
  await expect(page.locator('.bk-wait')).toContainText('인터넷 연결');
  await page.click(act('bookclose'));
  await page.click(act('pdfsave'));
  await expectToast(page, '인터넷 연결', 'part');
  await expect(page.locator(act('pdfsave'))).toBeEnabled();
  expect(troubles.splice(0)).toHaveLength(1);
});

for (const [lang, ending] of [
  ['ko', '분석서도 여기서 열려요.'],
  ['ja', '八字が開きます。'],
] as const) {
  test(`in ${lang} the tour of home ends with "${ending}"`, async ({ page }) => {
    await holdTime(page);
    await openOrders(page, 'home', [], { lang, coach: {} }, { welcome: true });
    await awaitTour(page);
    const words = page.locator('.tour-tip [aria-live]');
    // Five presses lead from step 1 to step 6, whose text is then checked below without pressing
    // on.
    for (let step = 1; step < 6; step++) {
      await expect(words).toContainText(`${step} / 6`);
      await page.click('.tour-tip button:last-child');
    }
    await expect(words).toContainText(ending);
    if (lang === 'ja') await expect(words).not.toContainText(/[가-힣]/);
  });
}
