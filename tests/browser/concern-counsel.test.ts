/*
 * Drives the counsel screen, where a reader picks a concern or writes a line that picks one, and
 * the short briefs on luck and fortune pages. Each test opens the app with a prepared state at a
 * fixed morning, acts through the page, then compares the screen with what was stored. Korean gets
 * the whole of it, Japanese gets it without the shop, and English gets neither the feature nor its
 * texts.
 */
import { expectAccessible } from './access.ts';
import { act, at, expect, expectToast, expectWhole, known, openApp, stored, test, visit } from './app.ts';

// For Mina, a change of job scores 89 in April 2026, and 1 March 2026 is a day of 甲戌, her 정인.
test.beforeEach(({ page }) => at(page, '2026-03-01T09:00'));

test('a written line picks the concern, which home then follows', async ({ page }) => {
  await openApp(page, { state: known(), route: 'counsel' });
  const write = async (line: string) => {
    await page.getByLabel('내 고민', { exact: true }).fill(line);
    await page.keyboard.press('Enter');
  };
  await write('글쎄요');
  await expectToast(page, '어떤 고민인지 먼저 골라 주세요.');
  await expect(page.locator('#view a[href="#premium"]')).toBeVisible();

  // The line would close an attribute, open a tag and expand as a replacement pattern if it were
  // pasted into markup unescaped. Finding it again unchanged in the field and in storage shows
  // that it is handled as plain text, with the outer spaces trimmed.
  const line = '"><b>$&</b> 회사 그만둘까';
  await write(` ${line} `);
  await expect(page.locator('#cspick .on')).toHaveText('이직·퇴사');
  await expect(page.locator('#cstoday h2')).toHaveText('「정인」의 날');
  await expect(page.locator('.cn-qa')).toHaveCount(3);
  await expect(page.locator('.cs-more')).toHaveCount(6);
  await expect(page.locator('#csform input')).toHaveValue(line);
  expect((await stored(page)).counsel).toEqual({ c: 'jobchange', memo: line });
  const score = await page.locator('#cstoday .rn').textContent();

  // An empty line clears the memo but leaves the concern chosen, so the score read just before
  // still applies to home and to the career page.
  await write('');
  expect((await stored(page)).counsel).toEqual({ c: 'jobchange', memo: '' });
  await page.locator(act('csbuy')).click();
  await expect(page).toHaveURL(/#rpt-jobchange$/);
  await visit(page, 'home');
  await expect(page.locator('.bigm[href="#counsel"]')).toContainText(`${score}점`);
  await visit(page, 'luck-career-today');
  await expect(page.locator('.fort .rn')).toHaveText(score!);
});

test('Japanese has the counsel without the shop, and a cry for help gets its numbers', async ({ page }) => {
  // The stored concern names no known choice and its memo is a number. The screen has to open with
  // nothing picked instead of failing.
  await openApp(page, { state: known({ lang: 'ja', counsel: { c: 'gone', memo: 7 } }), route: 'counsel' });
  await expect(page.locator('#cspick .on, #cstoday, #view a[href="#premium"]')).toHaveCount(0);
  await page.getByRole('button', { name: '別れ・離婚' }).click();
  await expect(page.locator('#cstoday')).toBeVisible();
  await expect(page.locator(act('csbuy'))).toHaveCount(0);
  await page.locator('#csform input').fill('夫の暴力がこわい');
  await page.keyboard.press('Enter');
  await expect(page.locator('.cs-help')).toContainText('#8008');
  // A ratio of 1 asks for the whole link to be in view, so the reader need not scroll to reach the
  // help.
  await expect(page.locator('.cs-help a').last()).toBeInViewport({ ratio: 1 });
  await expectAccessible(page);
});

test('the briefs explain the period, where a concern goes with it', async ({ page }) => {
  await openApp(page, { state: known() });
  for (const [route, briefs, answers] of [
    ['luck-career-today', 1, ['내일은 어때요?', '이번 주에 좋은 날은요?']],
    ['luck-travel-year', 1, ['내년은 어때요?']],
    ['luck-family-today', 0, []],
    ['fortune-today', 0, []],
    ['fortune-month', 1, []],
  ] as const) {
    await visit(page, route);
    await expect(page.locator('.cn-brief')).toHaveCount(briefs);
    // An empty list expects no headings at all, which is how the month page can have a brief
    // without any follow-up answers.
    await expect(page.locator('.cn-brief h3')).toHaveText([...answers]);
  }
  // This reads the page the loop ended on, so fortune-month must stay the last row.
  await expect(page.locator('.cn-meet b')).toHaveText(['丁', '庚寅']);
});

test('English has neither counsel nor briefs, and loads none of their texts', async ({ page }) => {
  const files: string[] = [];
  // Listening starts before the app opens, so files fetched during the first load are counted too.
  page.on('request', request => files.push(request.url()));
  await openApp(page, { state: known({ lang: 'en' }), route: 'luck-love-today' });
  await expectWhole(page);
  await expect(page.locator('.cn-brief')).toHaveCount(0);
  await visit(page, 'vmchat');
  expect(files.filter(file => /_concern_|_temper|_vmchat/.test(file))).toEqual([]);
  await visit(page, 'counsel');
  await expect(page.locator('#cspick')).toHaveCount(0);
});
