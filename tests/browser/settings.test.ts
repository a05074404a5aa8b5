import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expectAccessible } from './access.ts';
import { act, expect, expectToast, holdBack, known, openApp, steerTime, stored, test, visit } from './app.ts';
import { type Answers, alarmCalls, givePhone, phoneCalls, rings } from './phone.ts';

const banner = '.updbar';

/**
 * Registering listeners is left out, so that the last entry tells how far the app really got with
 * a service.
 */
const methods = async (page: Page, service: string): Promise<string[]> =>
  (await phoneCalls(page, service)).map(call => call.method).filter(method => method !== 'addListener');

/* --- update --- */

test('a new version comes in quietly and waits for a tap', async ({ page, baseURL }) => {
  await givePhone(page);
  // The answer about the newest version is held until the user is typing, so that the update
  // arrives in the middle of the entry.
  const answer = await holdBack(page, '**/latest.json');
  await openApp(page, { state: known(), route: 'person-p1', config: { API_BASE: `${baseURL}newer` } });
  const name = page.locator('#pfname');
  await name.fill('미나리');
  // This handle is bound to the node itself, while the locator would find a new field after a
  // redraw. Only the node can show that field and focus survived.
  const field = await name.elementHandle();
  answer();
  await expect(page.locator(banner)).toContainText('새 버전 9.9.9 준비됐어요');
  expect(await field!.evaluate(node => node.isConnected && document.activeElement === node)).toBe(true);
  await expect(name).toHaveValue('미나리');
  // The array must match in length too, so a switch to the new version before the tap would show
  // up here as a fifth call.
  expect(await phoneCalls(page, 'CapacitorUpdater')).toMatchObject([
    { method: 'notifyAppReady' },
    { method: 'getBuiltinVersion' },
    { method: 'list' },
    { method: 'download', options: { version: '9.9.9', url: `${baseURL}newer/app/web-9.9.9.zip` } },
  ]);

  await visit(page, 'more');
  await page.click(banner);
  await expectToast(page, '새 버전 9.9.9으로 바꾸는 중…');
  await expect
    .poll(() => phoneCalls(page, 'CapacitorUpdater'))
    .toContainEqual(expect.objectContaining({ method: 'set', options: { id: 'web-9.9.9' } }));
});

/**
 * The phone already holds 9.9.9 under another id, which must be enough to switch without loading
 * it again.
 */
const LOADED = { 'CapacitorUpdater.list': { bundles: [{ id: 'old', version: '9.9.9', status: 'success' }] } };
const FAILED = '업데이트를 확인하지 못했어요. 잠시 뒤 다시 해 주세요.';

// The second column is appended to the server's address and picks the kind of answer. The last one
// names the final call to the updater and so marks where the attempt ends: a wrong checksum gets
// as far as the download but never to set, and an unusable answer leaves only the call made at the
// start.
for (const [road, base, answers, says, last] of [
  ['nothing newer', '', {}, '지금이 최신이에요(버전 0.49.0).', 'getBuiltinVersion'],
  ['loaded before', 'newer', LOADED, '새 버전 9.9.9으로 바꾸는 중…', 'set'],
  ['a wrong checksum', 'spoilt', {}, FAILED, 'download'],
  ['an answer that is no JSON', '~wrong', {}, FAILED, 'notifyAppReady'],
  ['a broken server', '~broken', {}, FAILED, 'notifyAppReady'],
  ['a server that never answers', '~silent', {}, FAILED, 'notifyAppReady'],
  ['a switch that fails', 'newer', { ...LOADED, 'CapacitorUpdater.set': { fails: 'gone' } }, FAILED, 'set'],
] as [string, string, Answers, string, string][]) {
  test(`asked for an update, it tells of ${road}`, async ({ page, baseURL, troubles }) => {
    await givePhone(page, answers);
    await steerTime(page);
    // The base address ends in a slash. For an empty suffix the slash would remain, so it is cut
    // off.
    await openApp(page, { state: known(), route: 'more', config: { API_BASE: (baseURL + base).replace(/\/$/, '') } });
    // Waiting starts before the click, or a quick request could be over before anyone listens.
    const asked = page.waitForRequest('**/latest.json');
    await page.click(act('update'));
    await asked;
    // The clock may jump only once the request is out. The jump of 20 seconds then uses up the
    // app's patience without a real wait.
    if (base === '~silent') await page.clock.fastForward(20_000);
    await expectToast(page, says);
    expect((await methods(page, 'CapacitorUpdater')).at(-1)).toBe(last);
    if (says === FAILED) troubles.length = 0;
  });
}

// Two ways lead to the installer: the shell is too old at 0.12.1, or it is at 0.49.0 and the new
// version itself asks for another.
for (const [why, base, answers] of [
  ['the phone’s shell is too old', '', { 'CapacitorUpdater.getBuiltinVersion': { version: '0.12.1' } }],
  ['the new version needs one', 'installer', { 'CapacitorUpdater.getBuiltinVersion': { version: '0.49.0' } }],
] as const) {
  test(`offers the installer when ${why}`, async ({ page, baseURL }) => {
    await givePhone(page, answers);
    // The download page is answered here, so the test doesn't depend on the network.
    await page.route('https://velmo.example/**', road => road.fulfill({ body: 'download page' }));
    await openApp(page, { state: known(), config: { API_BASE: (baseURL + base).replace(/\/$/, '') } });
    await expect(page.locator(banner)).toContainText('새 설치 파일이 나왔어요');
    await page.click(banner);
    await page.waitForURL('https://velmo.example/download');
  });
}

test('a store build leaves updates to the store', async ({ page }) => {
  await givePhone(page);
  await openApp(page, { state: known(), route: 'more', profile: 'store' });
  await expect(page.getByText('버전 0.49.0', { exact: true })).toBeVisible();
  await expect(page.locator(act('update'))).toHaveCount(0);
  await page.click(act('shareapp'));
  await expect.poll(() => phoneCalls(page, 'Share')).toMatchObject([{ options: { url: /store$/ } }]);
  // Not even the report that the app is ready may go out, as this build has no updater of its own.
  expect(await phoneCalls(page, 'CapacitorUpdater')).toEqual([]);
});

/* --- the daily reminder --- */

for (const [road, answers, says, on] of [
  ['allowed', {}, '알림을 켰어요. 매일 오전 8시에 알려 드릴게요.', true],
  [
    'refused',
    { 'LocalNotifications.requestPermissions': { display: 'denied' } },
    '알림 권한이 꺼져 있어요. 휴대폰 설정에서 켜 주세요.',
    false,
  ],
  [
    'impossible',
    { 'LocalNotifications.schedule': { fails: 'no alarm' } },
    '알림 권한이 꺼져 있어요. 휴대폰 설정에서 켜 주세요.',
    false,
  ],
] as [string, Answers, string, boolean][]) {
  test(`a reminder that is ${road}`, async ({ page, troubles }) => {
    await givePhone(page, answers);
    await openApp(page, { state: known(), route: 'more' });
    await page.click('#s-notify');
    await expectToast(page, says);
    await expect(page.locator('#s-notify')).toBeChecked({ checked: on });
    expect(await stored(page)).toMatchObject({ settings: { notify: on } });
    if (road === 'impossible') troubles.length = 0;
    if (!on) return;
    // The rings must fall on three days in a row at eight, as the message has just promised.
    expect(await rings(page, 3)).toEqual(['22 08:00', '23 08:00', '24 08:00']);
    const { options } = (await alarmCalls(page)).at(-1)!;
    expect(options.notifications).toContainEqual(
      expect.objectContaining({ title: 'Tavik', body: '미나님의 오늘 운세가 도착했어요' }),
    );
  });
}

test('the switches say so when the permission was taken back', async ({ page }) => {
  // All three reminders are on in the saved settings while the phone denies permission. The
  // switches have to follow the phone, or they would promise a reminder that never rings.
  await givePhone(page, { 'LocalNotifications.checkPermissions': { display: 'denied' } });
  const settings = { notify: true, destNotify: 'total', turnNotify: true };
  await openApp(page, { state: known({ settings }) });
  for (const route of ['more', 'destiny', 'turning']) {
    await visit(page, route);
    const bell = page.locator('.row', { hasText: '알림 권한이 꺼져 있어요. 휴대폰 설정에서 켜 주세요.' });
    await expect(bell.locator('input')).not.toBeChecked();
  }
});

/* --- wiping --- */

for (const silent of [false, true]) {
  test(`a wipe leaves nothing but the language${silent ? ', though the phone is silent' : ''}`, async ({
    page,
    troubles,
  }) => {
    // In the silent case the phone gives no answer to the cancelling, and the wipe must still come
    // to its end.
    await givePhone(page, silent ? { 'LocalNotifications.cancel': { silent: true } } : {});
    // This script runs before the app on each page load. A reload after the wipe would therefore
    // bring the broken copy back and fail the comparison of the storage.
    await page.addInitScript(() => {
      localStorage.setItem('tavik.v2.broken', '{"people":');
      localStorage.setItem('tavik.pending', '{"orderId":"qz1","prod":"tti"}');
    });
    // Theme and time rule differ from the defaults, so that the comparison below can tell a reset
    // from settings left alone.
    const settings = { notify: !silent, theme: 'dark', timeRule: 'clock' };
    await openApp(page, { state: known({ lang: 'en', journal: [{ id: 'j1' }], settings }), route: 'person-new' });
    // Somebody who is half entered is forgotten, too.
    await page.fill('#wzname', 'Sam');
    await page.click(act('wznext'));
    await visit(page, 'more');
    await page.click(act('wipe'));
    await expect(page.locator(act('wipeyes'))).toBeVisible();
    await expectAccessible(page, '#sheet');
    await page.click(act('wipeyes'));
    await expectToast(page, 'Everything deleted.');
    await expect(page.getByText('What are you most curious about?')).toBeVisible();
    await expect(page.locator('html')).not.toHaveAttribute('data-theme');
    // The whole storage is compared, so a forgotten key fails the test. The pending order is meant
    // to stay, since a payment under way must still find its report. The main entry is compared as
    // a string, which fixes the order of its keys too.
    expect(await page.evaluate(() => ({ ...localStorage }))).toEqual({
      'tavik.v2': JSON.stringify({
        lang: 'en',
        people: [],
        active: null,
        demo: false,
        settings: { timeRule: 'mean', ziRule: 'unified', notify: false, big: false },
        visits: [],
      }),
      'tavik.pending': expect.stringContaining('"orderId":"qz1"'),
    });
    // The file may be deleted after the message has appeared, hence the polling.
    await expect.poll(async () => (await phoneCalls(page, 'Filesystem')).at(-1)?.method).toBe('deleteFile');
    const { method, options } = (await alarmCalls(page)).at(-1)!;
    expect(method).toBe('cancel');
    const ids = (options.notifications as { id: number }[]).map(({ id }) => id);
    // The list may hold more ids, but none of these may be absent, even when the reminder was off
    // before the wipe. An alarm that isn't cancelled would still ring for a person already
    // deleted.
    expect(ids).toEqual(expect.arrayContaining([1, 11, 101, 102, 103, 201, 202, 203, 301, 302, 311, 327]));
    if (silent) troubles.length = 0;
  });
}

/* --- the other settings --- */

test('the language changes at once, one that isn’t ready doesn’t', async ({ page }) => {
  await openApp(page, { state: known(), route: 'more' });
  await page.click(act('lang'));
  await expect(page.locator('[data-lang="vi"]')).toBeVisible();
  await expectAccessible(page, '#sheet');
  // A language that isn't ready leaves the sheet open, which the next click relies on.
  await page.click('[data-lang="vi"]');
  await expectToast(page, '준비 중이에요. 곧 열려요!');
  await page.click('[data-lang="ja"]');
  await expect(page.locator('#sheet')).toBeHidden();
  await expect(page.locator(act('lang'))).toContainText('言語');
  await expect(page.locator('html')).toHaveAttribute('lang', 'ja');
  expect((await stored(page)).lang).toBe('ja');
});

test('the next chart follows a changed rule', async ({ page }) => {
  await openApp(page, { state: known(), route: 'saju' });
  await expect(page.getByText('시각 보정 -32분')).toBeVisible();
  await visit(page, 'more');
  await page.selectOption('#s-tr', 'clock');
  await expectToast(page, '저장했어요.');
  await visit(page, 'saju');
  // By the clock rule the birth time is used as entered, so the line about the 32 minutes has to
  // go.
  await expect(page.getByText('시각 보정')).toHaveCount(0);
});

test('an address to write to, once there is one', async ({ page }) => {
  await openApp(page, { state: known(), route: 'more', config: { CONTACT: 'hi@velmo.example' } });
  await page.click(act('contact'));
  await expect(page.locator('#sheet a')).toHaveAttribute('href', 'mailto:hi@velmo.example');
});

test('a tester starts the day again and keeps the days before', async ({ page }) => {
  // The reset takes mission and fortune from 21 October, the current day, but leaves its visit.
  // The day before, the points, the counters and the badges stay as they are.
  const days = { '2026-10-20': { visit: 1, mission: 1 }, '2026-10-21': { visit: 1, mission: 1, fortune: 1 } };
  const game = { xp: 90, days, cnt: { mission: 2, cards: 0 }, badges: ['first'], once: [] };
  await openApp(page, { state: known({ game }), route: 'more' });
  await page.click(act('testreset'));
  await expectToast(page, '처음 상태로 돌렸어요');
  expect((await stored(page)).game).toEqual({ ...game, days: { ...days, '2026-10-21': { visit: 1 } } });
});

/* --- documents --- */

test('documents open for anybody, unknown ones don’t', async ({ page, troubles }) => {
  // No state is given, so the document has to open without any saved person, and its way back
  // leads to the start.
  await openApp(page, { route: 'doc-sources' });
  await expect(page.locator('#view > :first-child')).toHaveAttribute('href', '#why');
  await expect(page.locator('#tabbar')).toBeHidden();
  await page.click(act('licences'));
  await expect(page.locator('#sheet')).toContainText('SIL OPEN FONT LICENSE');
  await visit(page, 'doc-cookies');
  await expect(page.locator('.wz')).toBeVisible();
  troubles.length = 0;
});

test('every package that reaches the user has its licence in full', async ({ request }) => {
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
  const sections = (await (await request.get('licenses.txt')).text()).split(/^## /m);
  // A heading may list several packages, divided by commas or spaces, so one text can serve them
  // all. Matching whole names keeps a short one from being found inside a longer one, and the
  // search for a warranty clause rules out a heading without its licence.
  const isThere = (name: string) =>
    sections.some(text => text.split('\n', 1)[0]!.split(/,? /).includes(name) && /warrant/i.test(text));
  expect(Object.keys(dependencies).filter(name => !isThere(name))).toEqual([]);
});

test('the privacy policy names the operator’s address and AI provider', async ({ page }) => {
  // In a replacement string $& stands for the text that was matched. If the provider were put in
  // that way, the placeholder with its brace would return in the middle of the name.
  const config = { CONTACT: 'hi@velmo.example', AI_PROVIDER: 'A$&I' };
  await openApp(page, { state: known({ lang: 'en' }), route: 'doc-privacy', config });
  await expect(page.locator('.doc')).toContainText('the AI provider (A$&I):');
  await expect(page.locator('.doc')).not.toContainText('{');
  await expect(page.locator('.doc h3:last-of-type + p')).toHaveText('hi@velmo.example');
});

test('a build without payment has documents of its own', async ({ page }) => {
  const config = { NO_PAY: true, CONTACT: 'hi@velmo.example' };
  await openApp(page, { state: known(), route: 'doc-privacy', config });
  await expect(page.locator('#top')).toHaveText('‹개인정보처리방침');
  // The number of headings tells this policy from the usual one, and the contact must still close
  // it.
  await expect(page.locator('.doc h3')).toHaveCount(10);
  await expect(page.locator('.doc h3:last-of-type + p')).toHaveText('hi@velmo.example');
});
