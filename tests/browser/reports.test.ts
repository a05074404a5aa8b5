/*
 * Opens saved orders in the browser and checks what the buyer sees: the list and shelf of reports,
 * the all-in-one with its parts, and the reports themselves. Most tests seed orders and people
 * through openOrders, go to a route of the form mine-key or mine-key.part, and read headings,
 * panels and scores off the page. What must outlast a view, such as the first opening, is read
 * back through stored. Three groups of tests run from tables whose columns are the input and the
 * expected outcome.
 */
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { act, expect, stored, test, visit } from './app.ts';
import { family, openOrders, order } from './orders.ts';
import { givePhone, spoken } from './phone.ts';

const ALL = order('qzall', 'all');
const HEADINGS = '#rptbody .rs-t';

test('the list has a row for each known order, and stands in for a key that finds none', async ({ page }) => {
  const orders = [
    order('qz3', 'mini', { concern: 'wealth', amount: 9_900, test: true }),
    order('qz2', 'unheard'),
    order('qz1', 'newyear'),
  ];
  // Three orders make two rows, because the product of qz2 is one the app doesn't know. Its key
  // therefore falls back to the list, just as qz9 does, which matches no order.
  await openOrders(page, 'mine', orders);
  for (const route of ['mine', 'mine-qz9', 'mine-qz2', 'mine-vm.wealth']) {
    await visit(page, route);
    await expect(page.locator('#view .row')).toHaveText([
      '한 가지 질문 리포트 · 재물 흐름 리포트2026. 11. 5. · 9,900원 · 시험 결제›',
      '2027 정미년 신년운세2026. 11. 5. · 29,900원›',
    ]);
  }
  // Falling back to the list must not count as opening a report.
  expect(JSON.stringify((await stored(page)).orders)).not.toContain('opened');
});

test('without orders, list and shelf say so', async ({ page }) => {
  await openOrders(page, 'mine', []);
  await expect(page.locator('#view .card')).toHaveText('아직 구매한 리포트가 없어요.');
  await visit(page, 'saju');
  await expect(page.locator('.card:has-text("내 리포트 책장") a[href="#premium"]')).toHaveText('리포트 둘러보기');
});

test('the shelf holds the twelve newest, in Korean only', async ({ page }) => {
  // The keys run from qz13 down to qz1, so with room for twelve it is qz1, the last in the list,
  // that drops out.
  const orders = Array.from({ length: 13 }, (_, i) => order(`qz${13 - i}`, 'match'));
  await openOrders(page, 'saju', orders);
  await expect(page.locator('.mr-shelf [href^="#mine"]')).toHaveCount(12);
  await expect(page.locator('.mr-shelf [href="#mine-qz1"]')).toHaveCount(0);
  await expectAccessible(page);
  // The language is changed in storage behind the app's back, so it takes the reload below for the
  // page to pick it up.
  await page.evaluate(() => localStorage.setItem('tavik.v2', localStorage['tavik.v2'].replace('"ko"', '"en"')));
  await page.reload();
  await expect(page.locator('.pillars')).toBeVisible();
  await expect(page.locator('.pending, .mr-shelf, .bk-card')).toHaveCount(0);
});

test('an all-in-one leads to fifteen reports and back, and notes its first opening', async ({ page }) => {
  await openOrders(page, 'mine-qzall', [ALL]);
  const rows = page.locator('#view a[href^="#mine-qzall."]');
  await expect(rows).toHaveCount(15);
  // The callback yields the index of each row with a tag, which pins the tag to the last three of
  // the fifteen rows.
  expect(await rows.evaluateAll(all => all.flatMap((row, i) => (row.querySelector('.tag') ? i : [])))).toEqual([
    12, 13, 14,
  ]);
  await expectAccessible(page);
  // The time of the first opening is kept here and compared again after a part has been opened, so
  // a later visit that overwrote it would fail the test.
  const { orders } = await stored(page);
  expect(orders).toMatchObject([{ opened: expect.any(Number) }]);

  await page.click('[href="#mine-qzall.newyear"]');
  await expect(page.locator(HEADINGS)).toHaveCount(18);
  await expect(page.locator('.bk-card')).toHaveAttribute('data-gold', '1');
  await expect(page.locator(act('pdfsave'))).toHaveAttribute('data-order', 'qzall.newyear');
  await expect(page.locator('#top .back')).toHaveAttribute('href', '#mine-qzall');
  expect((await stored(page)).orders).toMatchObject(orders as object[]);
});

for (const [lang, needPartner] of [
  ['ko', '상대를 고르면 리포트가 열려요.'],
  ['en', 'Choose a partner to open the report.'],
] as const) {
  test(`a compatibility report takes its partner once, in ${lang}`, async ({ page }) => {
    // The saved partner matches nobody in the list, so the report has to ask again instead of
    // opening or breaking.
    await openOrders(page, 'mine-qz1', [order('qz1', 'match', { partnerId: 'gone' })], { lang });
    await expect(page.locator('.mr-none')).toHaveText(needPartner);
    await expect(page.locator(`${act('rptread')}, ${act('pdfsave')}`)).toHaveCount(0);
    await page.click('[data-act="cnp"][data-id="p2"]');
    // The partner's name consists of markup characters. Seeing them as text proves that the name
    // is escaped on its way into the page.
    await expect(page.locator('.tp-who b')).toHaveText(/^미나\s·\s<b>&$/);
    await expect(page.locator(act('cnp'))).toHaveCount(0);
    await expectAccessible(page);
  });
}

test('a report is read aloud to its end, and then anew', async ({ page }) => {
  await givePhone(page);
  await openOrders(page, 'mine-qzall.tti', [ALL]);
  // The spoken lines add up over both rounds, so the closing heading is counted once after the
  // first and twice after the second.
  for (const times of [1, 2]) {
    await page.click(act('rptread'));
    await expect.poll(async () => (await spoken(page)).filter(line => line === '6 총평')).toHaveLength(times);
    // The label has to be back at its resting text before the next round clicks, or that click
    // could hit a reading still under way.
    await expect(page.locator(act('rptread'))).toHaveText('🔊 vu가 읽어 드려요');
  }
});

test.describe('the star-sign report', () => {
  test('has houses and neighbours only where there are any', async ({ page }) => {
    // The second person has no birth time, and without one neither houses nor an ascendant can be
    // worked out.
    const people = [MINA, { ...family(2)[1], timeUnknown: true }];
    await openOrders(page, 'mine-qzall.astro', [ALL, order('qz2', 'all', { who: 'p2' })], { people });
    await expect(page.locator(HEADINGS)).toHaveCount(9);
    await expect(page.locator('#rptbody .rp-panel')).toHaveCount(10);
    await expect(page.locator('#rptbody')).toContainText(/<b>&\s·\s.*쌍둥이자리/);
    await expect(page.locator('.rp-sum')).toContainText(/태양이 사수자리.*상승궁이/);
    await expectAccessible(page);

    await visit(page, 'mine-qz2.astro');
    // Without a birth time there is one heading fewer, 8 instead of 9, and the summary speaks of
    // the strongest element where it named the ascendant before.
    await expect(page.locator(HEADINGS)).toHaveCount(8);
    await expect(page.locator('#rptbody .rp-panel').first()).not.toContainText('하우스');
    await expect(page.locator('.rp-sum')).toContainText('가장 넉넉한 원소는');
  });

  test('says so when its calculator fails to load', async ({ page, troubles }) => {
    // The route must be blocked before the page opens, since the calculator is a script of its own
    // that is fetched for this report.
    await page.route('**/natal-*.js', road => road.abort());
    await openOrders(page, 'mine-qzall.astro', [ALL]);
    await expect(page.locator('#view .card h2')).toHaveText(/못했어요/);
    // The failed load is intended, so the troubles it caused are dropped.
    troubles.length = 0;
  });
});

// 2027 is a year of the sheep, whose opposite sign is the ox. That is why 1985 alone has a clash,
// and the lowest score of the three.
for (const [y, animal, score, clash] of [
  [1990, '말띠', 91, false],
  [1984, '쥐띠', 74, false],
  [1985, '소띠', 62, true],
] as const) {
  test(`2027 gives ${animal} ${score} points`, async ({ page }) => {
    await openOrders(page, 'mine-qzall.tti', [ALL], { people: [{ ...MINA, y }] });
    const year = page.locator('#rptbody .card:has(.ys)');
    await expect(year.locator('.ring')).toContainText(String(score));
    await expect(year.locator('.rp-head h3')).toHaveText(`${animal} · ${y}`);
    // The fourth good point depends on the clash: an ox gets the helpful colour there, the others
    // a line on the year of the sheep.
    await expect(year.locator('.ys-good li').nth(3)).toContainText(clash ? '힘이 되는 색' : '양의 해');
    await expect(year.locator('.ys-care')).toContainText(clash ? '「충」' : /\d\d점/);
    // The lookahead refuses a doubled opening word, which would appear if a sentence that already
    // starts with it were given another one.
    await expect(page.locator('.rp-sum .care + p')).toHaveText(/^다만 (?!다만).{15,}/);
    // An array makes the panels match in this order: the first month's pillar, ten further months,
    // then the twelfth month's pillar.
    await expect(page.locator('.rp-panel h3')).toContainText(['壬寅', ...Array(10).fill('월'), '癸丑']);
    await expect(page.locator('#rptbody')).not.toContainText('내 곁의 사람들');
  });
}

// People make n(n-1)/2 pairs, so 3 give 3. Nine saved people give 28, which is 8·7/2: the map
// stops at eight and no longer asks for more.
for (const [saved, pairs, asksForMore] of [
  [1, 0, true],
  [2, 1, true],
  [3, 3, true],
  [9, 28, false],
] as const) {
  test(`the group map of ${saved} saved people has ${pairs} pairs`, async ({ page }) => {
    await openOrders(page, 'mine-qzall.group', [ALL], { people: family(saved) });
    await expect(page.locator(HEADINGS)).toHaveCount(pairs ? 3 : 1);
    await expect(page.getByText('더 저장하면 지도가 넓어져요')).toHaveCount(Number(asksForMore));
    await expect(page.locator('#rptbody')).not.toContainText('민재');
    const scores = (await page.locator('.rp-panel .rp-points b').allTextContents()).map(Number);
    expect(scores).toHaveLength(pairs);
    // One person alone has no scores, so there is nothing to rank or sum up.
    if (!pairs) return;
    // toSorted returns a copy. With sort the list would be reordered in place and compared with
    // itself.
    expect(scores).toEqual(scores.toSorted((a, b) => b - a));
    // A pair counts as good from 72 points on, and the summary must name the same number as the
    // panels add up to.
    const good = scores.filter(score => score >= 72).length;
    await expect(page.locator('.rp-sum .good + p')).toContainText(`${scores[0]}점이에요.`);
    await expect(page.locator('.rp-sum .good + p')).toContainText(`짝은 ${good}쌍`);
    // With a single pair the best score is also the lowest, so the caution must not quote a number
    // at all.
    await expect(page.locator('.rp-sum .care + p')).toHaveText(
      pairs > 1 ? RegExp(`^다만 .*${scores.at(-1)}점`) : /^다만 \D+$/,
    );
    await expectAccessible(page);
  });
}

test('a one-question report has no today card and no partner, and offers the whole report', async ({ page }) => {
  // The order carries a partner although a one-question report covers one person. The name on the
  // cover must stay the buyer's alone.
  await openOrders(page, 'mine-qz1', [order('qz1', 'mini', { concern: 'reunion', partnerId: 'p2' })]);
  await expect(page.locator('#top h1')).toContainText('한 가지 질문 리포트 · 재회');
  await expect(page.locator('.tp-plate small')).toHaveText('Tavik · 한 가지 질문 리포트');
  await expect(page.locator('.tp-who b')).toHaveText('미나');
  await expect(page.locator('.rp-today, .mr-picker')).toHaveCount(0);
  await expect(page.locator('#rptbody + a')).toHaveAttribute('href', '#rpt-reunion');
});

test('in English the extras are English throughout, and a report on a concern offers its own language', async ({
  page,
}) => {
  // The names are replaced by Latin ones, because a Korean name would trip the search for Hangul
  // below.
  const people = family(3).map((person, i) => ({ ...person, name: `Jo${i}`, city: 'seoul' }));
  await openOrders(page, 'mine', [ALL], { lang: 'en', people });
  for (const extra of ['astro', 'tti', 'group']) {
    await visit(page, `mine-qzall.${extra}`);
    // The last heading has to be there first, since the check for Hangul would also pass on a view
    // that is still empty.
    await expect(page.locator(HEADINGS).last()).toBeVisible();
    await expect(page.locator('#view')).not.toContainText(/[가-힣]/);
  }
  // A report on a concern exists in Korean only, so the English page says so and offers the
  // language switch, which disappears once Korean is chosen.
  await visit(page, 'mine-qzall.reunion');
  await expect(page.locator('#view')).toContainText('written in Korean');
  await expect(page.locator(HEADINGS).first()).toBeAttached();
  await page.click(`#view ${act('lang')}`);
  await page.getByRole('dialog').getByText('한국어').click();
  await expect(page.locator(HEADINGS).first()).toHaveText('1 질문에 대한 답');
  await expect(page.locator(`#view ${act('lang')}`)).toHaveCount(0);
});
