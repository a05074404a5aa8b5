/*
 * Covers reading a name, matching two names and having names suggested, in Korean, Japanese and
 * English. Each test stores its people first, opens a route and works the form there; the fields
 * start from the stored names where these can be used. Expected numbers are written out, so a
 * change in stroke counts or in the way they are summed shows up here.
 */
import { MINA } from '../mina.ts';
import { act, at, expect, expectToast, known, openApp, test, visit } from './app.ts';

/**
 * Leaving out `v` matches a control by its key alone, whatever its value.
 */
const control = (k: string, v?: string) => `[data-k="${k}"]${v ? `[data-v="${v}"]` : ''}`;
/**
 * Two names that can be read as Korean and one that can't. The space in the first must not count
 * as a syllable.
 */
const family = known({
  people: [
    { ...MINA, name: '김 하늘' },
    { ...MINA, id: 'p2', name: '이바다', y: 1992 },
    { ...MINA, id: 'p3', name: '<i>$&', y: 2020 },
  ],
});

test('a name is read, and two are matched', async ({ page }) => {
  await openApp(page, { state: family, route: 'name' });
  await expect(page.locator('.nm-units p')).toHaveText(['김 木 목 7획 · 양', '하 土 토 5획 · 양', '늘 火 화 8획 · 음']);
  // A Chinese character and a blank are both refused, and the earlier reading has to go along with
  // them.
  for (const name of ['金', ' ']) {
    await page.fill('#name-q', name);
    await page.keyboard.press('Enter');
    await expect(page.locator('.nm-units')).toHaveCount(0);
    await expect(page.locator('#view .err')).toBeVisible();
  }
  await visit(page, 'namematch');
  // The strokes of both names alternate: 7 5 8 and 2 6 5 become 725685. Each further row holds the
  // last digits of neighbouring sums, 7+2=9, 2+5=7, 5+6=11 giving 1, until two digits are left as
  // the percentage.
  await expect(page.locator('.nm-sums p')).toHaveText(['725685', '97143', '6857', '432', '75']);
  await expect(page.locator('.nm-match h2')).toHaveText('이름 궁합 75%');
  for (const field of ['#nm-a', '#nm-b']) await page.fill(field, '가'.repeat(24));
  await page.keyboard.press('Enter');
  // Twice 24 syllables make a first row of 48 digits. Each row is one shorter, down to 2, which
  // makes 47 rows.
  await expect(page.locator('.nm-sums p')).toHaveCount(47);
  // Even the row of 48 digits may not make the page wider than 360 px.
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(360);
  await page.fill('#nm-b', '');
  await page.keyboard.press('Enter');
  await expect(page.locator('.nm-match')).toHaveCount(0);
  await expect(page.locator('#view .err')).toBeVisible();
});

test('a name in kanji is not filled in, and a Korean one is explained by Korean rules', async ({ page }) => {
  const people = [
    { ...MINA, name: '田中 花子' },
    { ...MINA, id: 'p2', name: 'はなこ', y: 1992 },
  ];
  await openApp(page, { state: known({ lang: 'ja', people }), route: 'name' });
  // An unusable stored name leaves the field empty without an error; the error comes only once the
  // form is sent.
  await expect(page.locator('#name-q')).toHaveValue('');
  await expect(page.locator('#view .err')).toHaveCount(0);
  await visit(page, 'namematch');
  await expect(page.locator('#nm-a')).toHaveValue('');
  await expect(page.locator('#nm-b')).toHaveValue('はなこ');
  await page.click('#nmform button');
  await expect(page.locator('#view .err')).toContainText('ひらがな');

  await visit(page, 'naming');
  await page.click(`${control('try')} >> nth=0`);
  await expect(page.locator('.nm-reading')).toContainText('ハングル');
});

test('names are suggested for a person, a surname and a gender', async ({ page }) => {
  await openApp(page, { state: family, route: 'naming' });
  const [cards, surname] = [page.locator('.nm-name'), page.locator('#nm-sur')];
  await expect(surname).toHaveValue('김');
  await expect(cards).toHaveCount(8);
  await surname.fill('남궁');
  await page.click(control('g', 'm'));
  for (let i = 0; i < 6; i++) await page.click(control('more'));
  // Eight cards at first and 46 more after six clicks. The button must then be gone, as nothing is
  // left to show.
  await expect(cards).toHaveCount(54);
  await expect(page.locator(control('more'))).toHaveCount(0);
  const scores = (await page.locator('.nm-fit b').allTextContents()).map(Number);
  // toSorted copies; sorting in place would compare the list with itself. Equal scores may stand
  // side by side.
  expect(scores).toEqual(scores.toSorted((a, b) => b - a));

  const best = (await cards.locator('h2').first().textContent())!;
  expect(best).toMatch(/^남궁..$/);
  await page.click(`${control('try')} >> nth=0`);
  await expect(page.locator('#name-q')).toHaveValue(best);

  await visit(page, 'naming');
  await page.click(control('who', 'p2'));
  await expect(surname).toHaveValue('이');
  await expect(cards).toHaveCount(8);
  await page.click(control('who', 'p3'));
  // No surname can be taken from this name, so the field shows 김 rather than the 이 left by p2.
  await expect(surname).toHaveValue('김');
  await expect(page.locator('.nm-need')).toContainText('<i>$&님');
  await surname.fill('');
  await page.keyboard.press('Enter');
  await expect(page.locator('#view .err')).toBeVisible();
  await expect(cards).toHaveCount(0);
});

test('a language switch forgets the surname; in English a given name may stand alone', async ({ page }) => {
  await openApp(page, { state: known({ people: [{ ...MINA, name: 'Alex' }] }), route: 'naming' });
  await page.fill('#nm-sur', '박');
  await page.keyboard.press('Enter');
  await visit(page, 'more');
  await page.click(act('lang'));
  await page.click('[data-lang="en"]');
  await expect(page.locator('html')).toHaveAttribute('lang', 'en');
  await visit(page, 'naming');
  // Neither the 박 typed before the switch nor anything from "Alex" may fill the field. The
  // suggestions then consist of a Latin spelling and two Korean syllables.
  await expect(page.locator('#nm-sur')).toHaveValue('');
  await expect(page.locator('.nm-name h2').first()).toHaveText(/^[A-Z][a-z]+ [가-힣]{2}$/);
});

test('nicknames last a day or until a roll, and "copied" is said only when one was', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await at(page, '2026-03-05T09:00');
  await openApp(page, { state: known(), route: 'naming-nick' });
  const all = () => page.locator('.nm-nicks bdi').allTextContents();
  const first = await all();
  expect(first).toHaveLength(12);
  await visit(page, 'naming-eng');
  await page.click(control('engEl', '2'));
  await page.click(control('engG', 'm'));
  await expect(page.locator('.nm-english .row')).toHaveCount(5);
  await visit(page, 'naming-nick');
  // The clock was set before the page opened, so the day is the same. Choosing English names in
  // between must not draw new nicknames.
  expect(await all()).toEqual(first);

  await page.click(control('copy', first[0]));
  await expectToast(page, `「${first[0]}」 복사했어요`);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(first[0]);
  // Playwright calls a function that a string expression evaluates to. The trailing 0 keeps it
  // from calling the new writeText, whose rejection would fail the test here.
  await page.evaluate('navigator.clipboard.writeText = () => Promise.reject(new Error()), 0');
  await page.click(control('copy', first[1]));
  await expect(page.locator('#sheet .tocopy')).toHaveText(first[1]!);
  // The toast may still show the first nickname, so only the second is ruled out.
  await expect(page.locator('#toast')).not.toContainText(first[1]!);
  await page.keyboard.press('Escape');

  await page.click(control('roll'));
  await expect.poll(all).not.toEqual(first);
});
