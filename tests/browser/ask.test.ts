/*
 * These journeys put questions to a card: typed or preset, by a guest or a known person, within a
 * daily allowance. Each asks, picks a card, lets the clock run through the turn, then compares the
 * answer on the screen with the list in the stored state. The deck is stacked only where a certain
 * card is expected.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './access.ts';
import { act, expect, stored, test } from './app.ts';
import { givePhone, phoneCalls } from './phone.ts';
import { DAY, moveTo, openAt } from './tarot-room.ts';

const asked = async (page: Page) => ((await stored(page)).ask as { list: Record<string, unknown>[] }).list;
/**
 * Sends the event straight to the card, without waiting for it to lie still or uncovered, so a
 * pick can also hit a card that is already turning.
 */
const pick = (page: Page) => page.locator('[data-askpick="0"]').dispatchEvent('click');

/** Every deal begins with the Devil, reversed. */
const stackDeck = (page: Page) =>
  page.addInitScript(() => Object.assign(crypto, { getRandomValues: (words: Uint32Array) => words.fill(15) }));

test('a wish to die gets help lines in place of a card', async ({ page }) => {
  await openAt(page, '21:00', {}, { route: 'ask' });
  await page.fill('#askin', '죽고 싶은데 그래도 될까');
  await page.click(act('askown'));
  await expect(page.locator('#sheet a[href="tel:109"]')).toBeVisible();
  await expectAccessible(page, '#sheet');
  // Checked after the sheet is visible, so that zero means no cards were dealt, not that they are
  // still to come.
  await expect(page.locator('[data-askpick]')).toHaveCount(0);
});

test('a guest asks in their own words, gets the card’s answer and shares it', async ({ page }) => {
  await givePhone(page);
  // Must precede the opening: an init script takes effect only on pages loaded after it.
  await stackDeck(page);
  await openAt(page, '21:00', {}, { route: 'ask', state: undefined });
  // Blanks alone are no question. The stored list below has exactly one entry, so this attempt
  // left no trace.
  await page.fill('#askin', '   ');
  await page.click(act('askown'));
  // Markup and `$&` must come out as typed, in the heading and in the shared text. `$&` would be
  // replaced by the match if the question were passed to `replace` as a plain replacement string.
  await page.fill('#askin', ' <b>갈까</b> $& 말까? ');
  await page.click('[data-askcat="work"]');
  await page.click(act('askown'));
  await pick(page);
  await page.clock.runFor(1_080);
  await expect(page.locator('#asklines h2')).toHaveText('Q. <b>갈까</b> $& 말까?');
  await expect(page.locator('.askverdict h3')).toHaveText('아직이에요, 때를 기다려요');
  await expect(page.locator('#asklines')).not.toContainText(/\d점/);
  expect(await asked(page)).toMatchObject([{ cat: 'work', c: 15, rv: 1, v: 1, sc: null }]);
  expect((await stored(page)).tarotSeen).toEqual([15]);

  await page.locator(act('askshare')).dispatchEvent('click');
  await expect
    .poll(async () => (await phoneCalls(page, 'Share'))[0]?.options.text)
    .toMatch(/^🔮 「<b>갈까<\/b> \$& 말까\?」\nvu의 답: 아직이에요, 때를 기다려요\n.+\/#ask$/);
  await page.clock.resume();
  await expectAccessible(page);
  await page.locator('[data-t5card]').dispatchEvent('click');
  await expect(page.locator('#t5view h2')).toContainText('XV. 악마');
  await expect(page.locator('#t5view')).not.toContainText('거꾸로 나왔어요');
});

test('three questions a day, and three more after midnight', async ({ page }) => {
  await openAt(page, '23:50', {}, { route: 'ask' });
  for (const preset of [0, 1, 2]) {
    await expect(page.locator('.askhero b')).toHaveText(`오늘 남은 질문 ${3 - preset}번`);
    await page.locator(`[data-askq="${preset}"]`).dispatchEvent('click');
    await pick(page);
    // A second tap on the turning card must not use up another question: the number left falls by
    // one per round, 3, 2, 1, and the list ends with three.
    await pick(page);
    await page.clock.runFor(1_080);
    await expect(page.locator('#asklines')).toContainText(/오늘 연애 운 \d+점/);
    await page.locator(act('askagain')).dispatchEvent('click');
  }
  await expect(page.locator('#askbox')).toContainText('오늘 질문 3번을 다 썼어요');
  await expect(page.locator('.asked li')).toHaveCount(3);
  // Fifteen minutes, from 23:50 past midnight. Leaving and returning then draws the screen for the
  // new day.
  await page.clock.fastForward('15:00');
  await moveTo(page, 'more');
  await moveTo(page, 'ask');
  await expect(page.locator('.askhero b')).toHaveText('오늘 남은 질문 3번');
  await expect(page.locator('.asked')).toHaveCount(0);
});

test('a card that was left while it turned answers its own question, never the next', async ({ page }) => {
  await openAt(page, '21:00', {}, { route: 'ask' });
  await page.fill('#askin', '첫 질문');
  await page.click(act('askown'));
  await pick(page);
  await moveTo(page, 'more');
  await moveTo(page, 'ask');
  await page.click('[data-askcat="money"]');
  await page.fill('#askin', '둘째 질문');
  await page.click(act('askown'));
  // Long enough for any timer left over from the first card to fire. The second question must keep
  // its place.
  await page.clock.runFor(5_000);
  await expect(page.locator('.askdraw h2')).toHaveText('Q. 둘째 질문');
  // The first question keeps the category it was asked under, though another was chosen before its
  // answer was due. The second isn't listed, as no card has been picked for it.
  expect(await asked(page)).toMatchObject([{ q: '첫 질문', cat: 'love' }]);
  expect((await stored(page)).game).toHaveProperty(['days', DAY, 'ask'], 1);
});
