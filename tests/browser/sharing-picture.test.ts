/*
 * Checks what becomes of a shared tarot spread on a phone, in a browser that shares files, and in
 * one that has to download and copy instead. shareSpread opens a drawn spread, runs a script that
 * changes one ability of the page, and presses the share button. The tests then read the outcome
 * from the recorded phone calls, the downloads, the clipboard or the page's `said`. Phone answers
 * must be given before shareSpread, because it opens the page.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { act, expect, expectToast, stored, test } from './app.ts';
import { type Answers, cached, givePhone, phoneCalls } from './phone.ts';
import { DAY, DRAWN, openAt } from './tarot-room.ts';

const TEXT =
  /^🔮 미나님의 오늘 타로\(연애\)\n태양 · 탑\(역방향\) · 은둔자 · 전차\(역방향\) · 별\n너도 오늘의 카드 뽑아 봐 👉 \S+\/#tarot5$/;
const SAVED = '카드 사진을 저장하고 글을 복사했어요';

// readText in `clipboard` needs the read permission; without it the promise would be rejected.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

/** Runs a script in the page, then shares today's spread. Gives the names of all that is downloaded. */
async function shareSpread(page: Page, before = ''): Promise<string[]> {
  const downloads: string[] = [];
  // Listens before the page opens. The array goes on filling after it is returned, which is why a
  // test can poll it.
  page.on('download', file => downloads.push(file.suggestedFilename()));
  await openAt(page, '21:00', DRAWN);
  await page.clock.resume();
  // The braces keep the script's own names local. The closing 0 is the value of the whole, so
  // evaluate sends back a plain number and not an assigned function.
  await page.evaluate(`{${before}}; 0`);
  await page.locator(`#t5sumlines ${act('t5share')}`).click();
  return downloads;
}

/** The points come last. */
const expectRewarded = (page: Page) =>
  expect.poll(async () => (await stored(page)).game).toHaveProperty(['days', DAY, 'share'], 1);
const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());
const WRITTEN: Answers = { 'Filesystem.writeFile': { uri: 'file:///cache/tarot_today.jpg' } };

test('the phone gets a story-sized JPEG in its cache, and the text', async ({ page }) => {
  await givePhone(page, WRITTEN);
  const downloads = await shareSpread(page);
  await expectRewarded(page);
  const [{ options: file }] = (await cached(page)) as unknown as [{ options: { data: string } }];
  expect(file).toMatchObject({ path: 'tarot_today.jpg', directory: 'CACHE' });
  expect(await sharp(Buffer.from(file.data, 'base64')).metadata()).toMatchObject({
    format: 'jpeg',
    width: 1080,
    height: 1920,
  });
  // Comparing the whole list also proves that there was one share call, carrying text and picture
  // together.
  expect((await phoneCalls(page, 'Share')).map(({ options }) => options)).toEqual([
    { title: 'Tavik', text: expect.stringMatching(TEXT), files: ['file:///cache/tarot_today.jpg'] },
  ]);
  expect(downloads).toEqual([]);
});

// A closed share sheet is a choice: nothing is copied and no trouble is noted. A phone without a
// fitting app is a failure: the link is copied and one trouble noted. The points come in both
// cases.
for (const [fails, copied] of [
  ['Share canceled', ''],
  ['No activity found', '링크를 복사했어요. 메신저에 붙여 넣어 보내세요.'],
] as const) {
  test(`when the phone says "${fails}", no picture is called saved`, async ({ page, troubles }) => {
    await givePhone(page, { ...WRITTEN, 'Share.share': { fails } });
    const downloads = await shareSpread(page);
    await expectRewarded(page);
    if (copied) await expectToast(page, copied);
    expect(await page.evaluate('said')).not.toContain(SAVED);
    expect(downloads).toEqual([]);
    expect(troubles.splice(0)).toHaveLength(copied ? 1 : 0);
  });
}

test('a browser that shares files gets the picture and the text alone', async ({ page }) => {
  // The share function keeps name and type as plain strings, which can be read back from the page.
  // `rest` catches whatever else is passed, so an added title or url would fail the comparison.
  await shareSpread(
    page,
    `navigator.canShare = () => true;
    navigator.share = async ({ files: [{ name, type }], ...rest }) => { window.sent = { name, type, ...rest } }`,
  );
  await expect
    .poll(() => page.evaluate('window.sent'))
    .toEqual({ name: 'tarot_today.jpg', type: 'image/jpeg', text: expect.stringMatching(TEXT) });
});

test('any other browser downloads the picture and copies the text', async ({ page }) => {
  const downloads = await shareSpread(page);
  await expectToast(page, SAVED);
  await expect.poll(() => downloads).toEqual(['tarot_today.jpg']);
  expect(await clipboard(page)).toMatch(TEXT);
});

test('a text that can’t be copied is shown, and not called copied', async ({ page }) => {
  await shareSpread(page, 'navigator.clipboard.writeText = () => Promise.reject(new Error())');
  await expect(page.locator('#sheet')).toContainText('미나님의 오늘 타로');
  expect(await page.evaluate('said')).not.toContain(SAVED);
});

// A missing drawing context stops the painting; "data:," is a data URL without any picture in it.
for (const [step, fault] of [
  ['painting', 'HTMLCanvasElement.prototype.getContext = () => null'],
  ['encoding', 'HTMLCanvasElement.prototype.toDataURL = () => "data:,"'],
]) {
  test(`when ${step} fails, the text goes alone`, async ({ page, troubles }) => {
    await givePhone(page);
    await shareSpread(page, fault);
    await expect
      .poll(async () => (await phoneCalls(page, 'Share')).map(({ options }) => options))
      .toEqual([{ title: 'Tavik', text: expect.stringMatching(TEXT) }]);
    expect(troubles.splice(0)).toHaveLength(1);
  });
}
