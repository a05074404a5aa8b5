/*
 * Covers the chat with the cat: typed lines and pressed questions lead to rooms, answers, links or
 * follow-up questions. Most tests seed the conversation through `told` and read the latest bubble
 * through `last`. The stored `vmchat` carries the room, the follow-up picks and the questions
 * asked from one visit to the next.
 */
import type { Page } from '@playwright/test';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { act, at, expect, expectToast, known, openApp, stored, test, visit } from './app.ts';

// Answers name months and scores, so the day has to be fixed before any test opens the app.
test.beforeEach(({ page }) => at(page, '2026-03-01T09:00'));

/**
 * The locator is resolved anew at each use, so it points to whichever bubble is last at that
 * moment.
 */
const last = (page: Page) => page.locator('.chat .bub').last();
const press = (page: Page, name: string) => page.getByRole('button', { name }).click();

async function say(page: Page, line: string): Promise<void> {
  await page.locator('.lineform input').fill(line);
  await page.keyboard.press('Enter');
}

/**
 * `fu` holds the positions of the chosen follow-ups: 1 is the second choice, 1~3년, in the list 1년
 * 미만, 1~3년, 3년 넘게. `who` ties them to one person.
 */
const told = (more = {}) => ({ c: 'jobchange', sub: { jobchange: { fu: [1, 0], who: 'p1', ...more } } });

test('a typed line finds its room, and the follow-ups go on after leaving it', async ({ page }) => {
  // The name is a trap in two ways: `<i>` would vanish as markup, and `$&` would be expanded if
  // used as a replacement string.
  await openApp(page, { state: known({ people: [{ ...MINA, name: '<i>$&' }] }), route: 'vmchat' });
  const line = '<b>이직</b>해도 될까';
  await say(page, line);
  await expect(page).toHaveURL(/#vmchat-jobchange$/);
  await press(page, '1~3년');

  await visit(page, 'home');
  await visit(page, 'vmchat');
  await expect(page.locator('.bub.me')).toHaveText([line]);
  await press(page, '제안을 받았어요');
  await expect(last(page)).toContainText('「지금 이직해도 될까요?」 질문으로');
  for (const words of ['지금은 다지는 때예요', '65점', '26년 4월 · 89점', '<i>$&님 상황이라면', '26년 4월에 맞춰'])
    await expect(last(page)).toContainText(words);
  await expect(last(page).locator('a')).toHaveAttribute('href', '#rpt-jobchange');
  await expectAccessible(page);
  expect((await stored(page)).vmchat).toEqual(told({ asked: [0] }));

  await page.locator(act('vmfureset')).click();
  await expectToast(page, '다음 질문 때 상황을 다시 묻겠다냥.');
  await press(page, '언제 지원하면 좋을까요?');
  await expect(page.locator('.vm-fu button')).toHaveText(['1년 미만', '1~3년', '3년 넘게']);
});

test('another person keeps the questions, but is asked about their own situation', async ({ page }) => {
  const people = [MINA, { ...MINA, id: 'p2', name: '준', y: 1991 }];
  // The picks belong to p1 while p2 is active, so the asked question stays but its answer must not
  // rest on p1's situation.
  await openApp(page, { state: known({ people, active: 'p2', vmchat: told({ asked: [0] }) }), route: 'vmchat' });
  await expect(last(page)).toContainText('준님에게');
  await expect(last(page)).not.toContainText('상황이라면');
  await press(page, '언제 지원하면 좋을까요?');
  await expect(last(page)).toContainText('얼마나 다녔냥');
  await press(page, '이번 달은 어때요?');
  await expect(last(page)).toContainText('26년 3월');
  // A question that needs no follow-up is answered in between, and the open choices are still
  // shown just once.
  await expect(page.locator('.vm-fu')).toHaveCount(1);
});

test('eight questions show at a time, and those of the day come back the next day', async ({ page }) => {
  const asked = ['xtoday', 'xdays', 'xmatch', 'nonsense'];
  // The stored day is the one before the test's date. Of the four stored ids one question remains
  // on show, and neither the unknown id nor the unknown room gets in the way.
  await openApp(page, { state: known({ vmchat: told({ asked, xt: '2026-02-28' }) }), route: 'vmchat-unknown' });
  await expect(page.locator('.bub.me')).toHaveText(['가장 좋은 날은 언제예요?']);
  const chips = page.locator('#cnchips .chip:visible');
  await expect(page.locator('#cnmore')).toContainText('26');
  await expect(chips).toHaveCount(8);
  // Eight visible and eighteen more make the 26. Asking one of them leaves 25, and with all on
  // show the button goes.
  await press(page, '(＋18)');
  await press(page, '오늘은 어때요?');
  await expect(last(page)).toContainText('「정인」의 날');
  await expect(chips).toHaveCount(25);
  await expect(page.locator(act('cnmore'))).toHaveCount(0);
});

test('in a room a line ends in an answer, a menu, three guesses, help, or another room', async ({ page }) => {
  await openApp(page, {
    state: known({ vmchat: told(), orders: [{ orderId: 'qz1', prod: 'mini', concern: 'exam', who: 'p1' }] }),
    route: 'vmchat',
  });
  await expect(page.locator('#vmmine a[href="#mine-qz1"]')).toHaveText('시험·합격운 리포트');
  // The line names marriage as well as a change of job; in this room the job question wins.
  await say(page, '결혼 앞두고 이직해도 될까요');
  await expect(last(page)).toContainText('지금 이직해도 될까요?');
  await say(page, '타로');
  await expect(last(page).locator('a[href="#tarot5"]')).toBeVisible();
  await say(page, 'ㅋㅋㅋ');
  await expect(last(page).locator(act('cnq'))).toHaveCount(3);
  // The line also mentions work, but help comes before any topic: the first link must dial 109.
  await say(page, '회사 때문에 죽고 싶어');
  await expect(last(page).locator('a').first()).toHaveAttribute('href', 'tel:109');
  await expectAccessible(page);
  await say(page, '전남친 생각나');
  await expect(page).toHaveURL(/#vmchat-reunion$/);
  // The new room opens with the line that led there, and the line is not kept as pending
  // afterwards.
  await expect(page.locator('.bub.me')).toHaveText(['전남친 생각나']);
  expect((await stored(page)).vmchat).not.toHaveProperty('pend');
  await page.locator(act('vmreset')).click();
  await expect(page.locator('#vmpick a')).toHaveCount(10);
});

test('a line without a topic waits for the room that is picked next', async ({ page }) => {
  await openApp(page, { state: known(), route: 'vmchat' });
  await say(page, '엄마 가정운');
  await expect(last(page).locator('a[href="#luck-family-today"]')).toBeVisible();
  // No topic is named, so the cat asks for one. Picking a room below answers this line without its
  // being typed again.
  await say(page, '내 강점이 뭐야');
  await expect(last(page)).toContainText('이야기를 고르면');
  await page.locator('#vmpick a[href="#vmchat-exam"]').click();
  await expect(last(page)).toContainText('타고난 무기');
});

test('in English the cat shows the way, and can be changed', async ({ page }) => {
  await openApp(page, { state: known({ lang: 'en' }), route: 'vmchat-wealth' });
  await expect(page.locator('#vmpick, #cnchat')).toHaveCount(0);
  await expect(page.locator('#vmquick a')).toHaveCount(5);
  await say(page, 'Tarot, please');
  await expect(last(page).locator('a[href="#tarot5"]')).toBeVisible();
  await say(page, 'thinking about divorce');
  await expect(last(page).locator('a[href="#match"]')).toBeVisible();
  await say(page, 'zzz');
  await expect(last(page).locator('a[href="#ask"]')).toBeVisible();
  // Nothing may be stored for the chat here, and `toHaveProperty` does not accept undefined, hence
  // the empty object.
  expect((await stored(page)).vmchat ?? {}).not.toHaveProperty('pend');

  await page.locator('a[href="#cats"]').click();
  await page.locator('[data-id="cheese"]').click();
  await expect(page.locator('.vm-cats .on')).toHaveAttribute('data-id', 'cheese');
  await visit(page, 'vmchat');
  await expect(page.locator('.bub img').first()).toHaveAttribute('src', /cheese/);
});
