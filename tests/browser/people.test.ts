/*
 * Follows people through the app: the first questions, the list, the form for changes, and
 * deletion. Most tests open the app with an empty or prepared state, act by tap or keyboard, and
 * then compare the page with what was stored. The answers build on each other, so the order of
 * taps matters: a picker is opened, filled and confirmed before the next step is asked for.
 */
import type { Page } from '@playwright/test';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { act, expect, expectToast, fillStorage, known, openApp, stored, test, visit } from './app.ts';
import { givePhone, pressBack } from './phone.ts';

/**
 * Only sets the three lists of an open picker. The caller still has to confirm, which lets a test
 * look at a refused date first.
 */
const chosenDate = async (page: Page, [y, m, d]: readonly [string, string, string]): Promise<void> => {
  await page.selectOption('[name="y"]', y);
  await page.selectOption('[name="m"]', m);
  await page.selectOption('[name="d"]', d);
};
const people = async (page: Page) => (await stored(page)).people as Record<string, unknown>[];

// The same taps run in each language; a row holds what differs. An empty `place` means that the
// cities are offered at once, with no region to choose first.
for (const { locale, name, date, place, city, greeting } of [
  {
    locale: 'ko-KR',
    name: '하늘',
    date: '1989년 12월 3일 (양력)',
    place: '경북',
    city: 'kr47940',
    greeting: '하늘님, 준비됐어요!',
  },
  {
    locale: 'ja-JP',
    name: '美咲',
    date: '1989年12月3日（新暦）',
    place: '関東',
    city: 'jp13b',
    greeting: '美咲さん、準備ができました！',
  },
  { locale: 'en-US', name: 'Amy', date: 'Dec 3, 1989 (solar)', place: '', city: 'la', greeting: 'All set, Amy!' },
] as const) {
  test.describe(locale, () => {
    test.use({ locale });
    test('a new user taps through to the finished chart', async ({ page }) => {
      await openApp(page);
      // Taken before the first answer and compared at the end. history.length doesn't shrink on
      // going back, so an entry added by a step would still be counted.
      const steps = await page.evaluate(() => history.length);
      await page.tap('[data-wz="money"]');
      // The spaces around the name must be gone from the stored person and from the greeting.
      await page.fill('#wzname', ` ${name} `);
      await page.tap(act('wznext'));
      await page.tap('[data-wz="f"]');
      await page.tap(act('pickdate'));
      await chosenDate(page, ['1989', '12', '3']);
      await page.tap(act('pkdate'));
      await expect(page.locator(act('pickdate'))).toHaveText(date);
      await page.tap(act('wznext'));
      await page.tap(act('picktime'));
      await page.tap(`${act('sj')}[data-i="11"]`);
      await page.tap(act('wznext'));
      await page.tap(act('pickplace'));
      if (place) await page.tap(`[data-sido="${place}"]`);
      await page.tap(`[data-city="${city}"]`);
      await page.tap(act('wznext'));
      await expect(page.locator('h1')).toHaveText(greeting);
      await expect(page.locator('.pillars .hj')).toHaveCount(8);
      const [person] = await people(page);
      expect(person).toMatchObject({ name, rel: 'me', gender: 'f', interest: 'money', y: 1989, m: 12, d: 3, city });
      // The rough time is kept as its index, 11, along with an hour inside that period, 22. It
      // counts as known, so the chart has all eight characters.
      expect(person).toMatchObject({ timeUnknown: false, timeApprox: 11, h: 22 });
      expect(await stored(page)).toMatchObject({ active: person!.id, demo: false });
      await page.tap(act('wizend'));
      await expect(page).toHaveURL(/#home$/);
      // Nobody who goes back meets the questions again.
      expect(await page.evaluate(() => history.length)).toBe(steps);
    });
  });
}

/** Tabs on until the focus is where it should be. */
async function tabTo(page: Page, selector: string): Promise<void> {
  // The limit turns a control that can't be reached into an error naming it, instead of an endless
  // loop.
  for (let i = 0; i < 30; i++) {
    await page.keyboard.press('Tab');
    // Tab is pressed before the first look, so an element that already has the focus is found only
    // after going round. The selector must match exactly one element, or evaluate throws.
    if (await page.locator(selector).evaluate(element => element === document.activeElement)) return;
  }
  throw new Error(`no way to ${selector}`);
}

test('the keyboard alone gets there too', async ({ page }) => {
  await openApp(page);
  const press = async (selector: string) => {
    await tabTo(page, selector);
    await page.keyboard.press('Enter');
  };
  await press('[data-wz="self"]');
  await page.keyboard.type('하늘');
  await page.keyboard.press('Enter');
  await press('[data-wz="m"]');
  // Tab stops only at the checked radio of a group; the arrows move the focus and the choice.
  // Going right and left again ends on the solar calendar.
  await tabTo(page, '[name="wzcal"]:checked');
  await page.keyboard.press('ArrowRight');
  await expect(page.locator('[value="lunar"]')).toBeFocused();
  await page.keyboard.press('ArrowLeft');
  await press(act('pickdate'));
  await tabTo(page, '[name="y"]');
  // Typing in a focused list picks the matching option. Month and day are left alone and are
  // stored as 1 and 1.
  await page.keyboard.type('1977');
  await press(act('pkdate'));
  // The first of three goes on from the birthday; the other two skip time and place. Skipping
  // stores an unknown time and the city kr11140.
  await press(act('wznext'));
  await press(act('wznext'));
  await press(act('wznext'));
  await expect(page.locator('h1')).toHaveText('하늘님, 준비됐어요!');
  expect(await people(page)).toMatchObject([{ y: 1977, m: 1, d: 1, timeUnknown: true, city: 'kr11140' }]);
  // Left by other means than its button, the last step doesn't outlive its person.
  await visit(page, 'people');
  await page.click('.edit');
  await page.click('[data-del]');
  await expect(page.locator('h1')).toHaveText('어떤 운이 가장 궁금하세요?');
});

test('a missing answer is asked for, and an impossible date is refused', async ({ page }) => {
  await openApp(page);
  await page.tap('[data-wz="self"]');
  await page.tap(act('wznext'));
  await expectToast(page, '이름이나 별명을 넣어 주세요');
  await page.fill('#wzname', '하늘');
  await page.tap(act('wznext'));
  await page.tap(act('wznext'));
  await expectToast(page, '성별');
  await page.tap('[data-wz="m"]');
  await page.tap('label:has-text("음력")');
  await page.tap(act('pickdate'));
  // 1990 had a leap fifth month, and no other.
  await chosenDate(page, ['1990', '4', '1']);
  // The tick stays while the month changes from 4 to 5, so the second try is the leap fifth month
  // that did exist.
  await page.check('[name="leap"]');
  await page.tap(act('pkdate'));
  await expect(page.getByRole('alert')).toHaveText('1990년에는 윤4월이 없습니다');
  await page.selectOption('[name="m"]', '5');
  await page.tap(act('pkdate'));
  await expect(page.locator(act('pickdate'))).toHaveText('1990년 5월 1일 (음력 윤달)');
  // Changing the calendar drops the chosen date, so going on asks for the birthday although one
  // had been picked.
  await page.tap('label:has-text("양력")');
  await page.tap(act('wznext'));
  await expectToast(page, '생일을 골라 주세요');
});

test('the questions can be left and taken up again', async ({ page }) => {
  // The bridge is installed by an init script, so it has to be given before the app opens.
  await givePhone(page);
  await openApp(page);
  await page.tap('[data-wz="work"]');
  await page.fill('#wzname', '하늘');
  await page.tap(act('wznext'));
  await pressBack(page);
  await expect(page.locator('#wzname')).toHaveValue('하늘');
  // An answer given earlier is still marked when its question comes up again.
  await page.tap(act('wzprev'));
  await expect(page.locator('.wz-card.on')).toHaveAttribute('data-wz', 'work');
  // Trying the demo stores no person, but the name typed so far must survive it, as the next visit
  // to the questions shows.
  await page.tap(act('demo'));
  await expect(page).toHaveURL(/#home$/);
  expect(await stored(page)).toMatchObject({ demo: true, people: [] });
  await visit(page, 'wiz');
  await page.tap('[data-wz="work"]');
  await expect(page.locator('#wzname')).toHaveValue('하늘');
  await page.tap(act('wzlater'));
  await expect(page).toHaveURL(/#home$/);
  await expect(page.locator('.wz')).toHaveCount(0);
});

test('somebody else is added without taking the user’s place', async ({ page }) => {
  await openApp(page, { state: known(), route: 'people' });
  await page.tap('a[href="#person-new"]');
  await expect(page.locator('#wzname')).toBeFocused();
  await page.fill('#wzname', '엄마');
  await page.tap(act('wznext'));
  // For somebody else the questions begin with the name, not with the interest, and the relation
  // is asked as well.
  await expect(page.locator('.wz-top span')).toHaveText('2 / 6');
  await page.tap('[data-wz="family"]');
  await page.tap('[data-wz="f"]');
  await page.tap(act('pickdate'));
  // Confirmed untouched, the picker's preset date counts as an answer.
  await page.tap(act('pkdate'));
  await page.tap(act('wznext'));
  await page.tap(act('picktime'));
  await page.tap(act('pktimeunk'));
  await page.tap(act('wznext'));
  await page.tap(act('wznext'));
  await expect(page.locator('h1')).toHaveText('엄마님, 준비됐어요!');
  await page.tap(act('wizend'));
  await expect(page).toHaveURL(/#people$/);
  await expect(page.locator('.who')).toHaveCount(2);
  await expect(page.locator('.who.on')).toContainText('미나');
  // The new person is listed but not active; only this tap makes them so, which the stored
  // `active` confirms.
  await page.tap('.who:not(.on) [data-pick]');
  await expectToast(page, '엄마님으로 바꿨어요.');
  const state = await stored(page);
  expect(state.active).toBe((state.people as { id: string }[])[1]!.id);
});

test('a person is changed: the times rule each other out, the place keeps what is typed', async ({ page }) => {
  await openApp(page, { state: known(), route: 'person-p1' });
  // FormData leaves out disabled fields, so null means disabled and an empty string means enabled
  // but without a choice.
  const time = () =>
    page
      .locator('#pf')
      .evaluate(form => ['h', 'mi', 'sj'].map(name => new FormData(form as HTMLFormElement).get(name)));
  // Period 0 sets the clock time to 0:40. Choosing an hour afterwards clears the period, while the
  // minutes stay at 40.
  await page.selectOption('[name="sj"]', '0');
  expect(await time()).toEqual(['0', '40', '0']);
  await page.selectOption('[name="h"]', '5');
  expect(await time()).toEqual(['5', '40', '']);
  await page.check('[name="timeUnknown"]');
  expect(await time()).toEqual([null, null, '']);
  await expect(page.locator('[name="leap"]')).toBeHidden();
  await page.tap('label:has-text("음력")');
  await expect(page.locator('[name="leap"]')).toBeVisible();
  await page.fill('[name="name"]', '민아');
  await page.tap(act('pickplacef'));
  // No city is tapped: this region alone settles the place, which is stored as kr36.
  await page.tap('[data-sido="세종"]');
  await expect(page.locator(act('pickplacef'))).toHaveText('세종 세종');
  // The day is chosen before month and year, so 30 can be picked at first. The first lunar month
  // of 1990 has 29 days, and saving has to refuse it.
  await page.selectOption('[name="d"]', '30');
  await page.selectOption('[name="m"]', '1');
  await page.selectOption('[name="y"]', '1990');
  await page.tap('text="저장"');
  await expect(page.getByRole('alert')).toHaveText('그달은 29일까지입니다');
  await page.selectOption('[name="d"]', '29');
  await page.tap('text="저장"');
  await expectToast(page, '저장했어요.');
  // The whole record is compared, so a stray field fails too. The time is unknown, yet 5:40 is
  // kept, although its disabled fields submit nothing.
  expect(await people(page)).toEqual([
    {
      ...MINA,
      name: '민아',
      calendar: 'lunar',
      y: 1990,
      m: 1,
      d: 29,
      h: 5,
      mi: 40,
      timeUnknown: true,
      timeApprox: null,
      city: 'kr36',
    },
  ]);
});

test('after the last person is deleted the questions begin anew', async ({ page }) => {
  const mother = { ...MINA, id: 'p2', name: '엄마', rel: 'family' };
  await openApp(page, { state: known({ people: [MINA, mother] }), route: 'person-p1' });
  await page.tap('[data-del]');
  // Deleting the active person makes the remaining one active.
  await expect(page.locator('.who.on')).toContainText('엄마');
  await page.tap('.edit');
  await page.tap('[data-del]');
  await expect(page.locator('h1')).toHaveText('어떤 운이 가장 궁금하세요?');
});

test('no success is told while nothing can be stored', async ({ page }) => {
  await openApp(page, { state: known(), route: 'person-p1' });
  // Storage is filled only after opening, since the prepared state has to be stored first. Saving
  // must then report the lack of space.
  await fillStorage(page);
  await page.tap('text="저장"');
  await expectToast(page, '저장 공간이 부족해 기록하지 못했어요');
});

test('a birth that can’t be computed locks nobody out', async ({ page }) => {
  const broken = { ...MINA, id: 'p0', name: '먼 조상', y: 1500 };
  await openApp(page, { state: known({ people: [broken, MINA], active: 'p0' }), route: 'people' });
  // The broken birth is stored as the active one, yet Mina is marked as being viewed. The `s` flag
  // lets the pattern run across line breaks.
  await expect(page.locator('.who')).toHaveText([/먼 조상/, /미나.*지금 보는 중/s]);
  // Nothing can be shown for them, so a tap leads to where the birth is put right.
  await page.locator('[data-pick="p0"]').tap();
  await expect(page.locator('[name="name"]')).toHaveValue('먼 조상');
});

test('a name is shown as it was typed, whatever it holds', async ({ page }) => {
  // The start would end a quoted attribute and its tag, so a name put in as markup would leave an
  // image with the source x in the page.
  const name = '"><img src=x onerror=alert(1)>';
  await openApp(page, { state: known({ people: [{ ...MINA, name }] }) });
  for (const route of ['home', 'saju', 'people', 'person-p1', 'more']) {
    await visit(page, route);
    // Without this an empty view would pass the check for the image.
    await expect(page.locator('#view')).not.toBeEmpty();
    await expect(page.locator('img[src="x"]')).toHaveCount(0);
  }
  await visit(page, 'people');
  await expect(page.locator('.who')).toContainText(name);
  await page.tap('.edit');
  await expect(page.locator('[name="name"]')).toHaveValue(name);
});

for (const colorScheme of ['light', 'dark'] as const)
  test(`the questions, the list and the form are accessible, ${colorScheme}`, async ({ page }) => {
    // Called after each step, also while a picker lies open, because a check covers only what is
    // on the page at that moment.
    const check = () => expectAccessible(page);
    // Colours are measured where they have come to rest.
    await page.emulateMedia({ reducedMotion: 'reduce', colorScheme });
    await openApp(page);
    await check();
    await page.tap('[data-wz="self"]');
    await check();
    await page.fill('#wzname', '하늘');
    await page.tap(act('wznext'));
    await page.tap('[data-wz="m"]');
    await check();
    await page.tap(act('pickdate'));
    await check();
    await page.tap(act('pkdate'));
    await page.tap(act('wznext'));
    await page.tap(act('picktime'));
    await check();
    await page.tap(act('pktime'));
    await page.tap(act('wznext'));
    await page.tap(act('pickplace'));
    await page.tap('[data-sido="경기"]');
    await check();
    await page.locator('[data-city]').first().tap();
    await page.tap(act('wznext'));
    await check();
    await visit(page, 'people');
    await check();
    await page.tap('.edit');
    await check();
  });
