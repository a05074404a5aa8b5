/*
 * Checks the screens about the course of a life: the graph that is read with a finger, the alerts
 * for turning points, and the years that lead to the journal. Much depends on the day, so the
 * clock is mostly set before the app opens. Mina, born in 1989, is the usual person, which makes
 * age and year easy to convert. In January the year screens still count the year before, since
 * their year begins on 4 February.
 */
import type { Page } from '@playwright/test';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { at, expect, expectToast, known, openApp, stored, test, visit } from './app.ts';
import { finger, type Point } from './finger.ts';
import { alarmCalls, givePhone } from './phone.ts';

const bell = '#s-turn';
const readout = '.lifeage';
const cross = '.life .cross';

/** Lays a finger on the screen and leads it through these points. */
async function slide(page: Page, [first, ...rest]: Point[]): Promise<void> {
  const hand = await finger(page);
  await hand.down(first!);
  await hand.move(...rest);
  await hand.up();
}

test('the line follows the finger, and nothing else moves', async ({ page }) => {
  await at(page, '2026-10-21T09:00:00');
  await openApp(page, { state: known(), route: 'lifegraph' });
  await expect(page.locator('.life .now')).toHaveText('지금 37세');
  const chart = (await page.locator('.life').boundingBox())!;
  // The ages lie between 30 and 290 of the 340 units of the chart's width.
  const xOf = (age: number) => chart.x + ((30 + 2.6 * age) / 340) * chart.width;
  const y = chart.y + chart.height / 2;
  await page.evaluate(() => {
    // Notes where the page changes: in the readout, in the cross line, or anywhere "else".
    // Attributes and child lists are watched, not text nodes, so the targets are elements and have
    // `closest`. The class of an SVG element is an object, hence `toString`.
    const changed = new Set<string>();
    new MutationObserver(changes => {
      for (const { target } of changes)
        changed.add((target as Element).closest('.lifeage, .cross')?.className.toString() ?? 'else');
      // The body lies outside the watched `#view`, so this note doesn't trigger the observer
      // again.
      document.body.dataset.changed = [...changed].join();
    }).observe(document.getElementById('view')!, { attributes: true, childList: true, subtree: true });
  });
  // The first slide ends where it began, at 20, so the line has to follow backwards as well.
  for (const age of [20, 63]) {
    await slide(
      page,
      [20, 30, 45, age].map(stop => [xOf(stop), y]),
    );
    await expect(page.locator(`${readout} > b`)).toHaveText(`${age}세 · ${1989 + age}년`);
    const line = (await page.locator(`${cross} path`).boundingBox())!;
    // The middle of the line may be at most half a pixel from the finger's place.
    expect(line.x + line.width / 2).toBeCloseTo(xOf(age), 0);
  }
  // Right of age 100 the chart has no more ages, so the readout holds at 100, the year 2089.
  await slide(page, [
    [xOf(90), y],
    [359, y],
  ]);
  await expect(page.locator(`${readout} > b`)).toHaveText('100세 · 2089년');
  // The chart still lies where it was: the finger has neither scrolled the page nor shifted its
  // layout.
  expect(await page.locator('.life').boundingBox()).toEqual(chart);
  await expect(page.locator('body')).not.toHaveAttribute('data-changed', /else/);
});

test('one line at a time; a decade tells of the ten-year luck that it touches', async ({ page }) => {
  await at(page, '2026-10-21T09:00:00');
  await openApp(page, { state: known(), route: 'lifegraph' });
  await page.click('[data-lsel="people"]');
  await expect(page.locator('.life .series:not(.dim)')).toHaveText('대인');
  await expect(page.locator('[data-lsel="people"]')).toBeFocused();
  await expect(page.locator('.dec.on')).toHaveText(/^30대 나/);
  await page.click('[data-dec="0"]');
  // Ages 0 to 9 touch two stretches: age 0, before the first ten-year luck, and the luck from 1 to
  // 10.
  await expect(page.locator('#sheet h3')).toHaveText([
    '첫 대운 전(0세) · 타고난 월주의 기운',
    '1~10세 · 丙子(병자) 대운',
  ]);
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(page.locator('[data-dec="0"]')).toBeFocused();
  await expectAccessible(page);
});

test('without a gender the lines follow the years alone', async ({ page }) => {
  await openApp(page, { state: known({ people: [{ ...MINA, gender: '' }] }), route: 'lifegraph' });
  // The direction of the ten-year luck depends on the gender, so without one there are no turns to
  // mark, nor a legend for them.
  await expect(page.locator('.life .turn')).toHaveCount(0);
  await expect(page.getByText('▲ 대운이 바뀌는 나이')).toHaveCount(0);
  await page.click('[data-dec="90"]');
  await expect(page.locator('#sheet')).toContainText('성별을 넣으면 대운까지 그려 드려요.');
});

// Eight in the morning in Korea is 23 hours of the day before in Greenwich.
for (const [day, alerts] of [
  ['2026-10-21', { 201: '2027-02-03', 202: '2030-11-02', 203: '2026-11-06' }],
  ['2030-11-20', { 201: '2031-02-03', 203: '2030-12-06' }],
] as const) {
  test(`the phone tells of what is still to come after ${day}`, async ({ page }) => {
    await givePhone(page);
    await at(page, `${day}T09:00:00`);
    await openApp(page, { state: known(), route: 'turning' });
    await expectAccessible(page);
    await page.click(bell);
    // In the second case the alert 202 is missing, because 2 November 2030 has passed by the 20th.
    // The other two have moved on to later dates.
    const count = Object.keys(alerts).length;
    await expectToast(page, `전환점 ${count}곳에 알림을 걸었어요.`);
    await expect(page.locator(bell)).toBeChecked();
    expect(await stored(page)).toMatchObject({ settings: { turnNotify: true } });
    const { method, options } = (await alarmCalls(page)).at(-1)!;
    expect(method).toBe('schedule');
    expect(options.notifications).toMatchObject(
      Object.entries(alerts).map(([id, date]) => ({
        id: Number(id),
        title: '인생 전환점 알림',
        body: expect.stringMatching(/ \(.+\) · .+ 시작$/),
        schedule: { at: new Date(`${date}T23:00:00Z`), allowWhileIdle: true },
      })),
    );
    await page.click(bell);
    await expectToast(page, '전환점 알림을 껐어요.');
    expect(await stored(page)).toMatchObject({ settings: { turnNotify: false } });
    expect((await alarmCalls(page)).at(-1)).toMatchObject({
      method: 'cancel',
      options: { notifications: [{ id: 201 }, { id: 202 }, { id: 203 }] },
    });
  });
}

const year = (y: number) => `[data-tmy="${y}"]`;

test('the years around this one, each with what was written about it', async ({ page }) => {
  // The date is also the id and the text, so the lists below can be read as dates and deleted by
  // them.
  const entry = (date: string) => ({
    id: date,
    pid: 'p1',
    date,
    kind: 'event',
    cat: 'total',
    mood: null,
    text: date,
    snap: { score: 70, level: 'normal', god: 'siksin' },
    at: 1,
  });
  const dates = ['2019-01-20', '2019-02-10', '2019-12-31', '2019-05-05', '2019-08-15', '2019-03-01'];
  await at(page, '2026-03-31T09:00:00');
  await openApp(page, { state: known({ journal: [...dates, '2020-01-01'].map(entry) }), route: 'timemachine' });
  await expect(page.locator('.years .on')).toHaveText(/^올해2026/);
  await expect(page.locator('.years button')).toHaveCount(21);

  await page.click(year(2019));
  // Choosing a year must leave its button fully in view within the row.
  await expect(page.locator(year(2019))).toBeInViewport({ ratio: 1 });
  await expect(page.locator('.fort .meta')).toHaveText('2019년 己亥(기해)년 · 돼지의 해 · 30세 · 그때 대운 戊寅(무인)');
  await expect(page.getByText('그해 내 기록 6개')).toBeVisible();
  const written = page.locator('.entry .lines');
  // Six entries belong to 2019, with 1 January 2020 left out, and the newest five are shown.
  await expect(written).toHaveText(['2019-12-31', '2019-08-15', '2019-05-05', '2019-03-01', '2019-02-10']);
  await page.click('[data-jdel="2019-12-31"]');
  await page.click('[data-act="jdelyes"]');
  // With the newest deleted, the sixth entry, 20 January, moves up into the last place.
  await expect(written.last()).toHaveText('2019-01-20');
  await expectAccessible(page);

  // From 31 March another year opens on 28 March, a day that exists in any month, while this year
  // opens on today. A coming year asks for a goal, past and present for something that happened.
  for (const [y, kind, date] of [
    [2019, '있었던 일', '2019. 3. 28.'],
    [2026, '있었던 일', '2026. 3. 31.'],
    [2027, '목표', '2027. 3. 28.'],
  ] as const) {
    await visit(page, 'timemachine');
    await page.click(year(y));
    await page.click('[data-jgo]');
    await expect(page.locator('[data-act="jcal"]')).toContainText(date);
    await expect(page.locator('[data-jkind].on')).toHaveText(kind);
  }
});

test('a newborn of January starts with the first year of life', async ({ page }) => {
  await at(page, '2027-01-20T09:00:00');
  const people = [{ ...MINA, y: 2027, m: 1, d: 10 }];
  await openApp(page, { state: known({ people }), route: 'timemachine' });
  // On 20 January the year still counts as 2026, when the child wasn't born yet, so the first year
  // of life is chosen instead.
  await expect(page.locator('.years .on')).toHaveText(/^0세2027/);
  await visit(page, 'lifegraph');
  await expect(page.locator('.dec')).toHaveCount(10);
  // The graph keeps its ten decades but marks none as the present one.
  await expect(page.locator('.life .now, .dec.on')).toHaveCount(0);
});

test('until spring the year screens say that “this year” is the last one, and what happens now is dated today', async ({
  page,
}) => {
  await at(page, '2027-01-20T09:00:00');
  await openApp(page, { state: known(), route: 'fortune-year' });
  await expect(page.locator('.when + .fine')).toContainText('2월 4일');
  await visit(page, 'timemachine');
  await expect(page.locator('.years .on')).toHaveText(/^올해2026/);
  await expect(page.locator('#view .fine').first()).toContainText('2월 4일');
  await page.click('[data-jgo]');
  // The year chosen is 2026, yet the entry is dated today, 20 January 2027, and not in the January
  // of 2026.
  await expect(page.locator('[data-act="jcal"]')).toContainText('2027. 1. 20.');
});
