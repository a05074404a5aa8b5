/*
 * Checks what the floating share button hands to the phone's share sheet on various screens, and
 * where the button hides. Before each test the page gets a phone that records its calls and a
 * clock set to nine on DAY; both must be in place before openApp. sharedBy presses a control,
 * waits for one more share call and gives its text with the link or picture, which the tests
 * compare with what the route should offer.
 */
import { bornOn, MINA } from '../mina.ts';
import { act, at, expect, known, openApp, stored, test, visit } from './app.ts';
import { giveSharingPhone, sharedBy } from './shared.ts';
import { DAY, DRAWN } from './tarot-room.ts';

test.beforeEach(async ({ page }) => {
  await giveSharingPhone(page);
  await at(page, `${DAY}T09:00`);
});

test('the button shares what the screen offers, and else the app', async ({ page, baseURL }) => {
  const web = new URL(baseURL!).origin;
  test.slow();
  await openApp(page, { state: known({ people: [MINA, bornOn(1)], t5intro: DAY }) });
  // `[^]*` also runs across line breaks. The closing group makes the address end there, so a text
  // from `saju` that led to `/#saju` would fail.
  const app = (tail = '') => ({ text: expect.stringMatching(new RegExp(`^🔮 Tavik[^]*${web}${tail}(\\s|$)`)) });
  for (const [route, shared] of [
    ['saju', app()],
    ['tti-all', app()],
    ['tarot5', app('/#tarot5')],
    ['ask', app('/#ask')],
  ] as const) {
    await visit(page, route);
    expect(await sharedBy(page), route).toMatchObject(shared);
  }
  // Sharing the app itself earns nothing. This has to be checked before the shares below, which do
  // earn the day's points.
  expect((await stored(page)).game).not.toHaveProperty(['days', DAY, 'share']);

  await visit(page, 'fortune-today');
  // Relies on the score standing before the heading in the document.
  const [score, title] = await page.locator('.fort .rn, .fort h2').allTextContents();
  const today = {
    text: `🔮 미나님의 오늘 운세 ${score}점 — ${title!.replaceAll('\u00a0', ' ')}\n너도 오늘 운세 봐 👉 ${web}`,
    picture: 'fortune_today.jpg 1080×1920',
  };
  for (const [route, shared] of [
    ['home', today],
    ['fortune-month', today],
    ['luck-love-year', today],
    ['tti-5', { text: expect.stringContaining('뱀띠') }],
    ['group', { text: expect.stringMatching(/^👥 .+\n.+\/#group$/), picture: 'velmo_group.jpg 1080×1350' }],
  ] as const) {
    await visit(page, route);
    expect(await sharedBy(page), route).toMatchObject(shared);
  }
  // Several shares have gone out by now, yet the day's entry is 1.
  await expect.poll(async () => (await stored(page)).game).toHaveProperty(['days', DAY, 'share'], 1);

  // Here the button opens an invitation instead of the share sheet, so sharedBy, which waits for a
  // share call, can't be used.
  await visit(page, 'match-f1');
  await page.locator('#sharefab').click();
  await expect(page.locator('#invsend')).toBeVisible();
  await expect(page.locator('#sharefab')).toBeHidden();
});

test('today’s spread is shared as its picture', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openApp(page, { state: known({ ...DRAWN, t5intro: DAY }), route: 'tarot5' });
  expect(await sharedBy(page)).toMatchObject({ picture: 'tarot_today.jpg 1080×1920' });
});

test('it keeps off private screens and tours', async ({ page }) => {
  // Marks only the tour of home as seen, so the one on `saju` still starts further down.
  await openApp(page, { state: known({ coach: { home: 1 } }) });
  const button = page.getByRole('button', { name: '공유', exact: true });
  for (const route of ['person-p1', 'gift', 'rpt-newyear', 'vmchat', 'doc-privacy']) {
    // Passing through `people` proves each time that the button was there before it is expected to
    // be gone.
    await visit(page, 'people');
    await expect(button).toBeVisible();
    await visit(page, route);
    await expect(button, route).toBeHidden();
  }
  await visit(page, 'saju');
  await expect(page.locator(act('tourskip'))).toBeVisible();
  await expect(page.locator('#sharefab')).toBeHidden();
  await page.click(act('tourskip'));
  await expect(button).toBeVisible();
});

test('a picture that can’t be painted leaves its text to go alone', async ({ page, troubles }) => {
  await openApp(page, { state: known({ people: [MINA, bornOn(1)] }) });
  await page.evaluate('HTMLCanvasElement.prototype.getContext = () => null; 0');
  expect(await sharedBy(page)).toMatchObject({ text: expect.stringContaining('오늘 운세') });
  await visit(page, 'group');
  expect(await sharedBy(page, act('gshare'))).toMatchObject({ text: expect.stringContaining('/#group') });
  await visit(page, 'wrap');
  await page.click('.wr-x');
  expect(await sharedBy(page)).toMatchObject({ text: expect.stringContaining('/#wrap') });
  // One trouble for each failed painting: today's fortune, the group and the wrap.
  expect(troubles.splice(0)).toHaveLength(3);
});

test('test tools get the pictures as data, the spread also before one is drawn', async ({ page }) => {
  await openApp(page, { state: known(), config: { TEST_MODE: true } });
  const shots = await page.evaluate<string[]>('Promise.all([__shareShot("t5"), __shareShot()])');
  for (const shot of shots) expect(shot.slice(0, 23)).toBe('data:image/jpeg;base64,');
  // Two equal pictures would leave a set of size 1, so this shows that the argument makes a
  // difference.
  expect(new Set(shots).size).toBe(2);
});
