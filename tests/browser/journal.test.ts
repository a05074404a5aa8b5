/*
 * Checks the journal from the draft to the stored entry and its return in later months and years.
 * A draft consists of text, kind, category, mood and date, and it has to survive visits elsewhere,
 * redraws and failed saves. The tests work through three shared selectors and read both the page
 * and the stored state. Clock changes are followed by a visit or a reload, so that the screen is
 * drawn for the new time.
 */
import type { Page } from '@playwright/test';
import { plain } from '../../public/app/shell/typeset.ts';
import { STATES } from '../../tools/states.mjs';
import { expectAccessible } from './access.ts';
import { act, at, expect, expectToast, fillStorage, known, openApp, stored, test, visit } from './app.ts';

const field = '#jform textarea';
const save = '#jform .btn';
const entries = (page: Page) => page.locator('.museum .entry');

test('an entry keeps its fortune and comes back after a month and a year', async ({ page }) => {
  await at(page, '2026-10-21T23:58:00');
  await openApp(page, { state: known(), route: 'journal' });
  // Category and mood are chosen below while this filter is on, and the saved entry, an event,
  // still shows under it.
  await page.click('[data-jfilter="event"]');
  await page.fill(field, ' 첫 출근 <b>$& 🙂\n길을 잃었다 ');
  await page.click('[data-jcat="career"]');
  await page.click('[data-jmood="good"]');
  // A second tap on the same mood takes it back.
  await page.click('[data-jmood="good"]');
  await expect(page.locator('[data-jmood].on')).toHaveCount(0);
  // Begun before midnight: the entry stays with that day, and waits while one looks elsewhere.
  await visit(page, 'home');
  await at(page, '2026-10-22T00:01:00');
  await visit(page, 'journal');
  await page.click('[data-jmood="hard"]');
  await page.click(save);
  await expectToast(page, '경험치 +10', 'part');
  await expect(page.locator(field)).toHaveValue('');
  await expect(page.locator('[data-jmood].on')).toHaveCount(0);
  // Saving clears the text and the mood but keeps the category for the next entry.
  await expect(page.locator('[data-jcat].on')).toHaveText('직장');
  // The spaces at both ends are gone and the markup is plain text. `useInnerText` makes the line
  // break count as it is rendered.
  await expect(entries(page).locator('.lines')).toHaveText('첫 출근 <b>$& 🙂\n길을 잃었다', { useInnerText: true });

  const told = await entries(page).locator('small').textContent();
  // Goes back to the day of the entry to read its career fortune. The score and level there must
  // be those that the entry kept, although it was saved after midnight.
  await at(page, '2026-10-21T12:00:00');
  await visit(page, 'luck-career-today');
  const score = await page.locator('.fort .ring').getAttribute('aria-label');
  expect(plain(told!)).toContain(`그날 운세 · 직장 ${score} ${await page.locator('.fort .lv').textContent()}`);

  for (const [day, heading] of [
    ['2026-11-21', '한 달 전 오늘의 기록'],
    ['2027-10-21', '1년 전 오늘의 기록'],
  ]) {
    await at(page, `${day}T09:00:00`);
    await page.reload();
    await visit(page, 'journal');
    await expect(page.locator('.card', { hasText: heading }).locator('.entry')).toContainText('10.21수');
  }
});

test('choosing, filtering and deleting leave alone what is typed', async ({ page }) => {
  await at(page, '2026-10-21T09:00:00');
  await openApp(page, { state: known(), route: 'journal' });
  const typed = page.locator(field);
  for (const text of ['하나', '둘']) {
    await typed.fill(text);
    await page.click(save);
    // The emptied field shows that the first entry is saved; filling it sooner could mix the two.
    await expect(typed).toHaveValue('');
  }
  await expectToast(page, '기록했어요');
  await typed.fill('셋');
  await page.click('[data-jmood="soso"]');
  await page.click('[data-jkind="goal"]');
  // A goal has no mood, so the choice disappears, and the "soso" picked before is stored as null.
  await expect(page.locator('[data-jmood]')).toHaveCount(0);
  await page.click(act('jcal'));
  await page.click(`${act('jcalm')} >> nth=0`);
  await page.click('[data-v="2026-09-30"]');
  await expect(page.locator(act('jcal'))).toHaveText('📅 2026. 9. 30. (수)');
  await expect(page.locator(act('jcal'))).toBeFocused();
  await page.click('[data-jfilter="goal"]');
  await expect(page.getByText('아직 기록이 없어요. 첫 기록을 남겨 보세요.')).toBeVisible();
  const all = page.locator('[data-jfilter="all"]');
  // A click scrolls its target into view by itself. Doing that first means that any later
  // difference in `scrollY` comes from the app.
  await all.scrollIntoViewIfNeeded();
  const scrolled = await page.evaluate(() => scrollY);
  expect(scrolled).toBeGreaterThan(0);
  await all.click();
  await expect(entries(page)).toHaveCount(2);
  expect(await page.evaluate(() => scrollY)).toBe(scrolled);
  await entries(page).filter({ hasText: '하나' }).locator('[data-jdel]').click();
  await page.click(act('jdelyes'));
  await expectToast(page, '기록을 지웠어요');
  await expect(typed).toHaveValue('셋');
  await page.click(save);
  await expect(entries(page).locator('.lines')).toHaveText(['둘', '셋']);
  await expect(page.locator('.museum h3')).toHaveText(['2026년 10월', '2026년 9월']);
  // An array must match in length too, so the deleted 하나 is really gone from storage.
  expect(await stored(page)).toMatchObject({
    journal: [{ text: '둘' }, { kind: 'goal', mood: null, date: '2026-09-30' }],
  });
});

test('of five years the older months stand folded, and the browser’s search finds them', async ({ page }) => {
  await at(page, '2026-10-21T09:00:00');
  await openApp(page, { state: { ...STATES.long!('ko', '2026-10-21') }, route: 'journal' });
  // Entries in folded months aren't in the page at all, which keeps it under the 1,500 elements
  // checked next.
  await expect(entries(page)).toHaveCount(42);
  expect(await page.evaluate(() => document.querySelectorAll('*').length)).toBeLessThan(1_500);
  // `window.find` is the browser's own text search. It can find the month because the summary is
  // in the page even while its entries are not.
  expect(await page.evaluate('find("2022년 2월")')).toBe(true);
  const february = page.locator('details', { hasText: '2022년 2월' });
  await february.locator('summary').press('Enter');
  await expect(february.locator('.entry')).toHaveCount(56);
  await expectAccessible(page);
  // Opening adds 56 entries to the page, and the keyboard must not lose its place over it.
  await expect(february.locator('summary')).toBeFocused();
  await february.locator('[data-jdel]').first().click();
  await page.click(act('jdelyes'));
  // Deleting redraws the list, but the month has to stay open with the other 55.
  await expect(february.locator('.entry')).toHaveCount(55);
  await february.locator('summary').click();
  // Folding takes the entries out of the page again, instead of just hiding them.
  await expect(february.locator('.entry')).toHaveCount(0);
  await expect(february).not.toHaveAttribute('open');
});

test('what could not be stored isn’t called recorded', async ({ page }) => {
  await openApp(page, { state: known(), route: 'journal' });
  await page.click(save);
  await expect(page.locator('#jform .err')).toHaveText('내용을 한 줄 적어 주세요.');
  await fillStorage(page);
  await page.fill(field, '아직 못 적은 말');
  await page.click(save);
  // Both failures, an empty text and full storage, are told at the form, and the second leaves the
  // text there for another try.
  await expect(page.locator('#jform .err')).toHaveText('저장 공간이 부족해 기록하지 못했어요');
  await expect(page.locator(field)).toHaveValue('아직 못 적은 말');
  await expect(entries(page)).toHaveCount(0);
});

for (const [moment, arrow, month] of [
  ['1900-01-15T12:00:00', 0, '1900년 1월'],
  ['2100-12-15T12:00:00', 1, '2100년 12월'],
] as const) {
  test(`no date is offered beyond ${month}, in the example either`, async ({ page }) => {
    await openApp(page, { state: known({ people: [], active: null, demo: true }), route: 'more' });
    await at(page, moment);
    await visit(page, 'journal');
    await page.click(act('jcal'));
    // `dispatchEvent` sends the click without waiting for the arrow to be usable, so the limit is
    // tested even if the arrow is disabled.
    await page.locator(act('jcalm')).nth(arrow).dispatchEvent('click');
    await expect(page.locator('.jcal h2')).toHaveText(month);
    await page
      .locator(act('jcalm'))
      .nth(1 - arrow)
      .click();
    await expect(page.locator('.jcal h2')).not.toHaveText(month);
  });
}
