/*
 * Follows an invitation from the sender to a guest and back as a result, then tries the same links
 * on users who have people already, and broken ones. All data travels in the address as `link`
 * builds it, so the tests compare whole addresses. People are stored when a save button is
 * pressed, not by opening a link or answering. Each page gets its sharing phone before the app
 * opens.
 */
import type { Page } from '@playwright/test';
import { bornOn, MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { act, at, expect, expectToast, known, openApp, stored, test, visit } from './app.ts';
import { giveSharingPhone, sharedBy } from './shared.ts';

/**
 * Addresses are compared as text, so the order of the keys in `payload` matters: `h` and `mi` must
 * come last. Base64url needs no escaping after the "#".
 */
const link = (route: string, payload: object) =>
  `${route}-${Buffer.from(JSON.stringify(payload)).toString('base64url')}`;
const INVITE = { n: '미나', g: 'f', c: 'solar', l: 0, y: 1989, m: 12, d: 3, ci: 'kr11140' };
/** Mina's fire feeds the earth of somebody born on 1 January 2000, and their branches have no tie. */
const SCORES = ['84', '84', '84', '90', '85'];

const scores = (page: Page) => page.locator('.inv-result .rn, .inv-bars b');
const people = async (page: Page) => (await stored(page)).people as { id: string }[];

async function answer(page: Page, name: string, date: string): Promise<void> {
  await page.getByLabel('내 이름').fill(name);
  await page.getByLabel('생년월일').fill(date);
  await page.locator('#invgo .btn').click();
}

// This covers the test's own `page`; the friend's page below needs a call of its own.
test.beforeEach(({ page }) => giveSharingPhone(page));

test('an invitation goes to an empty browser, and its result comes back', async ({ page, browser, baseURL }) => {
  const web = new URL(baseURL!).origin;
  await openApp(page, { state: known() });
  await page.click(`.bigms ${act('invmake')}`);
  await expectAccessible(page);
  // A blank name doesn't go out: the invitation still says 미나.
  await page.getByLabel('초대장에 보일 내 이름').fill(' ');
  await page.getByLabel('태어난 시각도').check();
  const invitation = await sharedBy(page, '#invsend .btn');
  expect(invitation.url).toBe(`${web}/#${link('invite', { ...INVITE, h: 21, mi: 30 })}`);

  // A page made by the browser itself gets a context of its own, so nothing of Mina's storage is
  // there.
  const friend = await browser.newPage({ locale: 'ko-KR' });
  await giveSharingPhone(friend);
  await at(friend, '2026-10-21T09:00');
  await openApp(friend, { route: invitation.url!.split('#')[1]! });
  await expect(friend.locator('#tabbar')).toBeHidden();
  expect(await sharedBy(friend)).toMatchObject({ url: web });
  await answer(friend, '<b>준$&', '');
  await expectToast(friend, '이름과 생년월일을 넣어 주세요');
  await answer(friend, '<b>준$&', '2000-01-01');
  await expect(scores(friend)).toHaveText(SCORES);
  await expect(friend.locator('.dotted')).toContainText('미나님의 기운이 <b>준$&님을 북돋는');
  await expectAccessible(friend);
  // Answering alone stores nobody; that waits for the button further down.
  expect(await people(friend)).toEqual([]);
  const result = await sharedBy(friend);
  expect(result.url).toBe(`${web}/#${link('mres', { a: '미나', b: '<b>준$&', s: 84, c: [84, 84, 90, 85] })}`);

  await friend.click(act('invsaveme'));
  await expect(friend).toHaveURL(/#home$/);
  const [me, inviter] = await people(friend);
  // The form asked for no time of birth, so noon stands in and `timeUnknown` says that it isn't
  // real. The inviter sent hour 21, which counts as known.
  expect(me).toMatchObject({
    id: (await stored(friend)).active,
    rel: 'me',
    y: 2000,
    h: 12,
    timeUnknown: true,
    city: 'seoul',
  });
  expect(inviter).toMatchObject({ name: '미나', rel: 'friend', h: 21, timeUnknown: false });
  expect(inviter!.id).not.toBe(me!.id);
  await friend.close();

  await visit(page, result.url!.split('#')[1]!);
  await expect(scores(page)).toHaveText(SCORES);
  await expect(page.locator('.facing b')).toHaveText(['미나', '<b>준$&']);
  await expectAccessible(page);
  await page.getByText('나도 궁합 초대장 보내기').click();
  await expect(page).toHaveURL(/#match$/);
});

test('a user sees the match at once, and may answer for somebody else', async ({ page }) => {
  await openApp(page, { state: known({ people: [bornOn(1)], active: 'f1' }), route: link('invite', INVITE) });
  await expect(scores(page)).toHaveText(SCORES);
  await page.click(act('invsavethem'));
  await page.click(act('invsavethem'));
  // Saving twice makes two people with ids of their own, beside the one who was there. The active
  // person doesn't change.
  expect(new Set((await people(page)).map(({ id }) => id)).size).toBe(3);
  expect(await stored(page)).toMatchObject({ active: 'f1' });

  await page.click(act('invother'));
  await answer(page, '옛사람', '1500-01-01');
  await expect(page.locator('.inv-result')).toHaveCount(0);
  await answer(page, '아기', '2099-01-01');
  // A date in 2099 does get a result, or this button would not be there to click, but nobody is
  // added. The year 1500 gets no result at all.
  await page.click(act('invsaveme'));
  expect(await people(page)).toHaveLength(3);

  await visit(page, 'home');
  await visit(page, link('invite', INVITE));
  // The answer for somebody else was for that visit; coming back shows the user's own match again.
  await expect(scores(page)).toHaveText(SCORES);
});

test('broken links show a card and store nothing; a result leads a guest to the questions', async ({ page }) => {
  await openApp(page, { state: { lang: 'ko' }, route: 'invite' });
  // One link cut short, one with a thirteenth month, one far too long, and one with markup where a
  // number belongs.
  for (const route of [
    link('invite', INVITE).slice(0, -7),
    link('invite', { ...INVITE, m: 13 }),
    link('mres', { a: 'x'.repeat(9_000), s: 70, c: [] }),
    link('mres', { s: '"><img src=x>', c: [] }),
  ]) {
    await visit(page, route);
    await expect(page.locator('#view')).toHaveText('초대장 링크가 잘못됐어요. 다시 받아 주세요.');
  }
  expect(await people(page)).toEqual([]);
  await visit(page, link('mres', { b: MINA.name, s: 120, c: [30, 99, 50, 60] }));
  // Scores are held between 40 and 98: 120 and 99 become 98, 30 becomes 40, while 50 and 60 stay.
  // The missing name `a` does no harm.
  await expect(scores(page)).toHaveText(['98', '40', '98', '50', '60']);
  await page.click(act('newme'));
  await expect(page.locator('.wz')).toBeVisible();
  await expect(page.locator('#sharefab')).toBeHidden();
});

test('the sheet shows the name as it will be sent', async ({ page }) => {
  await openApp(page, { state: known({ people: [{ ...MINA, name: 'Anna-Katharina Lee' }] }), route: 'match' });
  await page.click(act('invmake'));
  // The name is cut to its first twelve characters.
  await expect(page.getByLabel('초대장에 보일 내 이름')).toHaveValue('Anna-Kathari');
});

test('the example person invites nobody', async ({ page }) => {
  await openApp(page, { state: known({ people: [], active: null, demo: true }), route: 'match' });
  await page.click(act('invmake'));
  await expect(page).toHaveURL(/#wiz$/);
});
