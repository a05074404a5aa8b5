/*
 * Follows a paid concern report from its order form through reading it to asking the AI. Most
 * tests go through openReport, which puts one order into the app's state, opens its page and
 * collects each body posted to the chat address. They then compare three things: what the reader
 * sees, what the stored order keeps, and what was sent. Questions such as ~busy or ~cut provoke a
 * certain failure, and the number of questions left shows whether an attempt was counted.
 */
import { randomUUID } from 'node:crypto';
import type { Page } from '@playwright/test';
import { CN_COMMON, CN_DAILY } from '../../public/concern.ts';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import {
  act,
  at,
  expect,
  expectToast,
  holdBack,
  known,
  openApp,
  type Start,
  steerTime,
  stored,
  test,
  visit,
} from './app.ts';

/**
 * The apostrophe and the ampersand show whether names survive being put into markup. Three people
 * are needed so that a partner can be exchanged and a question can mention someone outside the
 * pair.
 */
const PEOPLE = [
  { ...MINA, name: "O'Neil" },
  { ...MINA, id: 'p2', name: 'A&B', gender: 'm', y: 1987, m: 6, d: 21 },
  { ...MINA, id: 'p3', name: '준호', gender: 'm', y: 1985, m: 8, d: 9 },
];
/** No prepared answer fits these. */
const ODD = ['강아지를 데려와도 괜찮을까', '피아노를 배워 볼까', '머리를 자를까'] as const;
const BUSY = '지금 질문이 몰려 있어요. 잠시 뒤에 다시 물어봐 주세요.';
const NET = '인터넷 연결을 확인하고 다시 물어봐 주세요.';

interface Sent {
  q: string;
  ctx: string;
  hist: unknown[];
}
/**
 * An order as the app stores it. An all-in-one order nests one more of these in sub for each
 * concern, so partner, questions and answers there belong to the concern and not to the order.
 */
interface Kept {
  qs?: string[];
  ai?: { q: string; a: string }[];
  qa?: Record<string, unknown>;
  sub: Record<string, Kept>;
}

const line = (page: Page) => page.locator('#cnai-line');
/**
 * A locator is looked up anew at each use, so this follows the newest bubble as the chat grows.
 */
const lastBubble = (page: Page) => page.locator('#cnchat .bub').last();
/**
 * Reads the first order, which is the one the test itself has placed or prepared.
 */
const kept = async (page: Page) => ((await stored(page)).orders as Kept[])[0]!;

/** The stand-in counts by order, so each journey has its own; `tail` ends its id. Gives what goes to the AI. */
async function openReport(
  page: Page,
  { tail = '', order = {}, state = {}, within = '', config = {} as Start['config'] } = {},
) {
  const sent: Sent[] = [];
  // The listener is in place before the app opens, because written questions can be sent without
  // any further action. The returned array keeps filling while the test runs.
  page.on('request', request => request.url().endsWith('/api/chat') && sent.push(request.postDataJSON()));
  // Digits of the UUID become x, so an id ending in -left2 contains no number but that 2.
  const orderId = `qz${randomUUID().replace(/\d/g, 'x')}${tail}`;
  // The spread comes last, so a test can replace the product or the partner, as the all-in-one
  // test does with both.
  const orders = [{ orderId, prod: 'reunion', who: 'p1', partnerId: 'p2', ...order }];
  await openApp(page, {
    state: known({ people: PEOPLE, orders, aiOk: 1, ...state }),
    route: `mine-${orderId}${within}`,
    config,
  });
  return { sent, orderId };
}

async function type(page: Page, text: string): Promise<void> {
  await line(page).fill(text);
  await line(page).press('Enter');
}

/**
 * Because the expectation retries, it also makes a test wait until the count has arrived from the
 * server before it goes on.
 */
const expectLeft = (page: Page, left: number) =>
  expect(page.locator('#cnai-hint')).toContainText(`지금 ${left}번 남았어요`);

/* --- ordering --- */

test('the order form keeps what was typed through every choice, and the report answers it', async ({ page }) => {
  await openApp(page, { state: known({ people: PEOPLE }), route: 'rpt-reunion' });
  await expect(page.locator('.sh-steps li')).toHaveCount(11);
  await expectAccessible(page);
  await page.locator('#cn-q2').fill(' 언제 연락할까요 ');
  // The first suggestion lands in question 1, although question 2 was filled before it, and the
  // focus goes there.
  await page.locator(act('rqadd')).first().click();
  await expect(page.locator('#cn-q1')).toBeFocused();
  await page.locator('#rpt-email').fill('a@b.kr');
  await page.locator(`${act('rpn')}[data-id="p2"]`).click();
  // p2 was the partner and now becomes the one who asks. Nobody can be their own partner, so the
  // choice falls back to none until p3 is picked.
  await page.locator(`${act('rwho')}[data-id="p2"]`).click();
  await expect(page.locator('.cn-tease h2')).toContainText('A&B님');
  await expect(page.locator(`${act('rpn')}.on`)).toHaveText('상대 없이');
  await page.locator(`${act('rpn')}[data-id="p3"]`).click();
  await page.locator('#cn-q5').fill(ODD[0]);
  // Leaving for another screen and coming back must not lose the draft.
  await visit(page, 'person-new');
  await visit(page, 'rpt-reunion');
  expect((await stored(page)).aiOk).toBeUndefined();

  await page.locator('#rptform .btn').first().click();
  await page.locator(act('testorder')).click();
  // Fields 1, 2 and 5 were filled. The gaps close and the outer spaces go, which leaves three
  // questions in their order.
  await expect(page.locator('.cn-asked b')).toHaveText([
    '「다시 만날 수 있을까요?」',
    '「언제 연락할까요」',
    `「${ODD[0]}」`,
  ]);
  expect(await kept(page)).toMatchObject({ prod: 'reunion', who: 'p2', partnerId: 'p3' });
  expect((await stored(page)).email).toBe('a@b.kr');
  await expect(page.locator('.cn-answer').last()).toContainText('A&B님, ');
});

test('one question without a written one takes no consent and has seven sections', async ({ page }) => {
  await openApp(page, { state: known({ email: 'a@b.kr' }), route: 'rpt-all' });
  // The saving is 358,800 − 99,900 = 258,900, and 258,900 / 358,800 is about 72%.
  await expect(page.locator('.sh-hero')).toContainText(/358,800원\s*99,900원.*258,900원 절약 \(약\s72%/s);
  await expect(page.locator('.cn-all .row')).toHaveCount(15);
  await expect(page.locator('[data-tier]')).toHaveCount(0);
  await page.locator('.cn-all [href="#rpt-exam"]').click();
  await expect(page.locator('.sh-steps li')).toHaveCount(10);
  await expect(page.locator(act('rpn'))).toHaveCount(0);
  await page.locator('[data-tier="mini"]').click();
  await expect(page).toHaveURL(/#pay-mini$/);
  await page.locator(act('testorder')).click();
  await expect(page.locator('#rptbody > .card')).toHaveCount(7);
  // The plate must repeat the question. Its text is read once without retrying, so the card count
  // above has to be awaited first.
  await expect(page.locator('.tp-plate p')).toHaveText((await page.locator('.cn-asked b').textContent())!);
  expect((await stored(page)).aiOk).toBeUndefined();
});

/* --- reading --- */

test('the chart reads out the year under the finger, in the compatibility report too', async ({ page }) => {
  await at(page, '2026-10-21T09:00');
  const orders = ['reunion', 'match'].map(prod => ({ orderId: prod, prod, who: 'p1', partnerId: 'p2' }));
  await openApp(page, { state: known({ people: PEOPLE, orders }) });
  for (const { orderId } of orders) {
    await visit(page, `mine-${orderId}`);
    // Two pixels from the left edge lies the first year, 2026, and two pixels from the right edge
    // the tenth, 2035. The two-digit numbers after the names are the scores of the pair for that
    // year.
    await page.locator('.cnsvg').click({ position: { x: 2, y: 60 } });
    await expect(page.locator('.cn-read')).toHaveText(/^2026년 丙午 O'Neil \d\d\s*A&B \d\d$/);
    const { x, y, width } = (await page.locator('.cnsvg').boundingBox())!;
    await page.mouse.move(x + width - 2, y + 60);
    await expect(page.locator('.cn-read b')).toHaveText('2035년 乙卯');
    // x1 is in the units of the drawing, not in screen pixels, so the value holds at any display
    // width.
    await expect(page.locator('.cn-x')).toHaveAttribute('x1', '282.0');
    await expectAccessible(page);
  }
});

test('with the AI off, the chat has its prepared answers alone', async ({ page }) => {
  const { sent } = await openReport(page, { tail: '-off', order: { qs: [ODD[0]] } });
  await expect(page.locator('#cnchips .chip:visible')).toHaveCount(8);
  await page.locator('#cnchips .chip').first().click();
  await expect(lastBubble(page).locator('.bub-t')).toBeVisible();
  await type(page, ODD[1]);
  // A question without a prepared answer is met with three suggestions. After the reload only the
  // answered question is left in the chat.
  await expect(lastBubble(page).locator('.chip')).toHaveCount(3);
  await expect(page.locator('#cnainote')).toBeHidden();
  await page.reload();
  await expect(page.locator('#cnchat .bub.me')).toHaveText('언제 연락하면 좋을까요?');
  // Even the written question that came with the order stays unsent while the AI is off.
  expect(sent).toEqual([]);
});

test('of twelve questions left, eight are shown', async ({ page }) => {
  // With a partner and a running decade there are 26 common ones, and three of the concern's own are unanswered.
  const asked = CN_COMMON.filter(key => !CN_DAILY.includes(key)).slice(0, 18);
  await openReport(page, { order: { asked } });
  // Twelve are left and eight are visible, so the button for more has to offer 12 − 8 = 4.
  await expect(page.locator('#cnmore')).toContainText('12개');
  await expect(page.locator('#cnchips .chip:visible')).toHaveCount(8);
  await expect(page.locator(act('cnmore'))).toContainText('＋4');
});

/* --- asking the AI --- */

test('a question waits for consent, and its answer comes as plain text with no name sent', async ({ page }) => {
  const { sent } = await openReport(page, { state: { aiOk: undefined }, config: { AI_PROVIDER: 'Acme' } });
  // Names the partner and a third person and wraps one name in a tag. The names must be replaced
  // before sending, and the tag must show as text.
  const question = '<b>A&B</b>랑 준호가 볼링을 칠까';
  await expectLeft(page, 10);
  await type(page, question);
  await expect(page.locator('.sheet-box')).toContainText('(Acme)');
  await expectAccessible(page);
  // Closing the sheet is no consent: the question stays in the field and nothing is sent. The next
  // Enter has to ask again.
  await page.locator(`.sheet-box .btn${act('close')}`).click();
  await expect(line(page)).toHaveValue(question);
  expect(sent).toEqual([]);

  await line(page).press('Enter');
  await page.locator(act('cnaiok')).click();
  await expectLeft(page, 9);
  await expect(line(page)).toHaveValue('');
  await expect(lastBubble(page)).toContainText("O'Neil님, 「<b>상대</b>랑 지인가 볼링을 칠까」");
  // The replacement character turns up when a character of several bytes is decoded in pieces, as
  // can happen when a stream is cut between its bytes.
  await expect(lastBubble(page)).not.toContainText(/@|\ufffd/);
  // The stored question keeps the reader's own words, while the stored answer keeps ○○ where the
  // name belongs. The name is filled in for display, which the check after the reload confirms.
  expect((await kept(page)).ai).toMatchObject([{ q: question, a: expect.stringMatching(/^○○님/) }]);

  // A prepared answer that fits comes first, and the AI only on request.
  await type(page, '우리 둘의 궁합은 어때요?');
  await page.locator(act('cnaiforce')).click();
  await expectLeft(page, 8);
  // The first request has no history and the second carries one entry. The prepared answer shown
  // in between adds none.
  expect(sent.map(({ hist }) => hist.length)).toEqual([0, 1]);
  expect(JSON.stringify(sent)).not.toMatch(/Neil|A&|준호|1989|1987/);
  await page.reload();
  await expect(page.locator('.cn-ai')).toHaveText([/^O'Neil님/, /^O'Neil님/]);
  await expectAccessible(page);
});

test('a refusal gives the question back; an answer that breaks off stays', async ({ page, troubles }) => {
  await openReport(page);
  for (const [code, message] of [
    ['off', 'AI 상담은 준비 중이에요.'],
    ['busy', BUSY],
    ['no_order', '결제한 리포트에서만'],
    ['refusal', '답해 드리기 어려워요'],
  ] as const) {
    // Still finding 10 at the start of each round shows that the refusal before it was not
    // counted.
    await expectLeft(page, 10);
    await type(page, `~${code}`);
    await expect(lastBubble(page)).toContainText(message);
    await expect(line(page)).toHaveValue(`~${code}`);
  }
  await type(page, '~error');
  await expectToast(page, '답해 드리기 어려워요', 'part');
  await type(page, '~cut');
  await expectToast(page, NET);
  // Unlike the refusals above, these two count, 10 − 2 = 8, and both are kept with the order.
  await expectLeft(page, 8);
  expect((await kept(page)).ai!.map(({ q }) => q)).toEqual(['~error', '~cut']);
  await type(page, '~used_up');
  await expect(page.locator('#cnai-hint')).toContainText('모두 썼어요');
  // These failures were provoked on purpose. The list is emptied in place, since assigning a new
  // array would leave the fixture's own untouched.
  troubles.length = 0;
});

test('an answer without an end, or no network for the first question, leaves the page alive', async ({
  page,
  context,
  troubles,
}) => {
  await openReport(page);
  // Wait for the count while the network is still up, so that the question is the first thing to
  // fail.
  await expectLeft(page, 10);
  await context.setOffline(true);
  await type(page, '~endless');
  await expectToast(page, '인터넷 연결을 확인하고', 'part');
  await context.setOffline(false);
  await type(page, '~endless');
  await expect(lastBubble(page)).toContainText('답을 가져오지 못했어요');
  troubles.length = 0;
});

test('while an answer stalls, prepared ones come and a second question keeps its text', async ({ page }) => {
  await steerTime(page);
  const { sent, orderId } = await openReport(page);
  await expectLeft(page, 10);
  await type(page, '~stall');
  await expect(page.locator('.cn-writing')).toContainText('좋은 날:');
  // A prepared answer needs no request, so it comes while the AI's answer is still open. A second
  // question for the AI is turned away and stays in the field.
  await type(page, '언제 연락하면 좋을까요?');
  await expect(lastBubble(page).locator('.bub-t')).toBeVisible();
  await type(page, ODD[0]);
  await expectToast(page, BUSY);
  await expect(line(page)).toHaveValue(ODD[0]);

  // The other chat about the same concern has its own bubbles and shows nothing of the answer
  // being written. Returning to the report shows the writing again, so leaving the page has not
  // ended it.
  await visit(page, 'vmchat-reunion');
  await type(page, '언제 연락하면 좋을까요?');
  await expect(page.locator('#cnchat .bub.me')).toHaveCount(1);
  await expect(page.locator('.cn-writing')).toHaveCount(0);
  await visit(page, `mine-${orderId}`);
  await expect(page.locator('.cn-writing')).toContainText('좋은 날:');
  // Steering the clock saves a real wait of 90 seconds. The answer is then given up as a network
  // failure, the part that arrived is kept, and the question turned away earlier was never sent.
  await page.clock.fastForward(90_000);
  await expectToast(page, NET);
  expect((await kept(page)).ai).toHaveLength(1);
  expect(sent).toHaveLength(1);
});

/* --- written questions --- */

test('written questions are answered once each, as far as the count goes, and the reader is not disturbed', async ({
  page,
}) => {
  await steerTime(page);
  // The status request is held before the page opens, so both drawings of the report are waiting
  // when it is released. Each question must still be sent once.
  const release = await holdBack(page, '**/api/chat/ping?*');
  const { sent, orderId } = await openReport(page, { tail: '-left2', order: { qs: ODD } });
  // Two drawings wait for the status at once.
  await page.clock.runFor(500);
  await visit(page, 'mine');
  await visit(page, `mine-${orderId}`);
  await page.clock.runFor(500);
  // Half a question is typed before the answers arrive. The text, the focus and the place on the
  // page must outlast the redrawing.
  await line(page).fill('반쯤 쓴');
  release();

  // Two questions are left for three written ones, so the third gets an answer whose heading does
  // not begin with AI.
  await expect(page.locator('.cn-answer h3')).toHaveText(['AI Velmo의 답', 'AI Velmo의 답', /^(?!AI)/]);
  await expect(page.locator('#cnai-hint')).toContainText('모두 썼어요');
  await expect(line(page)).toHaveValue('반쯤 쓴');
  await expect(line(page)).toBeFocused();
  await expect(line(page)).toBeInViewport();
  expect(sent.map(({ q }) => q)).toEqual(ODD.slice(0, 2));
});

test('a written question that is refused is asked once, and holds up no other', async ({ page }) => {
  await steerTime(page);
  const { sent, orderId } = await openReport(page, { order: { qs: ['~error', ODD[0]] } });
  await expect(page.locator('.cn-answer h3')).toHaveText([/^(?!AI)/, 'AI Velmo의 답']);
  await visit(page, 'mine');
  await visit(page, `mine-${orderId}`);
  // Gives the reopened page time to send the refused question again, which it must not do.
  await page.clock.runFor(500);
  await type(page, ODD[1]);
  // The refused question, the answered one and the one typed now make three, and 10 − 3 = 7.
  await expectLeft(page, 7);
  expect(sent.map(({ q }) => q)).toEqual(['~error', ODD[0], ODD[1]]);
});

test('a second open page does not ask what the first is asking', async ({ page, context }) => {
  const release = await holdBack(page, '**/api/chat');
  const { sent } = await openReport(page, { order: { qs: [ODD[0]] } });
  await expect.poll(() => sent.length).toBe(1);
  // Pages of one context share their storage, which is how the second can learn that the question
  // is already under way.
  const second = await context.newPage();
  await steerTime(second);
  await openApp(second, { route: new URL(page.url()).hash.slice(1) });
  await expectLeft(second, 10);
  await second.clock.runFor(500);
  release();
  await expect(second.locator('.cn-answer h3')).toHaveText('AI Velmo의 답');
  await page.reload();
  // The listener hears the first page alone, so the count is the proof for both: 9 left means that
  // one question was used.
  await expectLeft(page, 9);
});

test('in an all-in-one, an answer for the former partner is not kept for the new one', async ({ page }) => {
  const release = await holdBack(page, '**/api/chat');
  const order = { prod: 'all', partnerId: null, sub: { reunion: { partnerId: 'p2' } } };
  const { sent } = await openReport(page, { order, within: '.reunion', state: { aiOk: undefined } });
  // Saving empty fields sends nothing, so it must not be recorded as consent. Saving a written
  // question is what counts, as the text beside it says.
  await page.locator(act('cnqsave')).click();
  expect((await stored(page)).aiOk).toBeUndefined();
  await expect(page.locator('.cn-ask')).toContainText('동의한 것으로 봐요');
  await page.locator('#cn-q3').fill(ODD[0]);
  await page.locator(act('cnqsave')).click();
  await expect(page.locator('#cn-q1')).toHaveValue(ODD[0]);
  await expect.poll(() => sent.length).toBe(1);

  // The partner changes while the answer for p2 is still held back, so two answers arrive after
  // the release. The one for p2 has to be dropped.
  await page.locator(`${act('cnp')}[data-id="p3"]`).click();
  await page.locator(`${act('cnp')}[data-ok]`).click();
  release();
  await expect(page.locator('.cn-answer h3')).toHaveText('AI Velmo의 답');
  expect(sent).toHaveLength(2);
  // The dot stops at the end of the line, so this takes just the line of good days. It differs
  // between partners and thus tells whose answer was kept.
  const goodDays = (text: string) => /좋은 날: .*/.exec(text)![0];
  expect(goodDays(sent[1]!.ctx)).not.toBe(goodDays(sent[0]!.ctx));
  expect((await kept(page)).sub.reunion!.qa).toMatchObject({
    [ODD[0]]: { a: expect.stringContaining(goodDays(sent[1]!.ctx)) },
  });
});
