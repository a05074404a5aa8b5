import type { Page } from '@playwright/test';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { act, comeBack, expect, expectToast, stored, test } from './app.ts';
import { finger, type Point } from './finger.ts';
import { givePhone, phoneCalls, pressBack, spoken } from './phone.ts';
import { DAY, DRAWN, FAN_READY, moveTo, openAt, openFan, SHUFFLE, type SPREAD, take } from './tarot-room.ts';

/**
 * Undefined when the day has no entry or the key was not paid on it, so a missing day needs no
 * case of its own.
 */
const paid = async (page: Page, key: string, day = DAY) =>
  ((await stored(page)).game as { days: Record<string, Record<string, 1>> }).days[day]?.[key];
/**
 * No record at all reads as an empty object, so tests can compare with {} in both cases.
 */
const readings = async (page: Page) => ((await stored(page)).tarot5 ?? {}) as Record<string, typeof SPREAD>;
/**
 * Sends the event straight to the element, without the checks for being visible, still and
 * uncovered that a real click waits for.
 */
const press = (page: Page, name: string) => page.locator(act(name)).first().dispatchEvent('click');

test('an evening in the room, from the entry scene to the reading', async ({ page }) => {
  test.slow();
  await givePhone(page);
  // The undefined state overrides the one that openAt would seed, so the room meets somebody it
  // knows nothing about.
  await openAt(page, '21:00', {}, { route: 'ask', state: undefined });
  await moveTo(page, 'tarot5');
  await expect(page.locator('#t5intro')).toContainText('들어가기');
  await expectAccessible(page, '#t5intro');
  // Going back ends the entry scene instead of leaving the room, and the day is then stored as if
  // the scene had been seen through.
  await pressBack(page);
  await page.clock.runFor(1_500);
  await expect(page.locator('#t5intro')).toHaveCount(0);
  await expect(page.locator('h1')).toBeFocused();
  expect((await stored(page)).t5intro).toBe(DAY);
  await expect(page.locator('#t5say')).toContainText('여행자님');
  await expect(page.locator('#tabbar')).toBeHidden();

  await page.click('[data-t5theme="money"]');
  await expect(page.locator('#t5say')).toContainText('「금전·재물」');
  await page.click('[data-t5q="1"]');
  const question = await page.locator('#t5qs .on').innerText();

  await press(page, 't5shuffle');
  // The shuffle takes 3 × 976 = 2,928 ms and the fan 1,672 ms. At 4,599 ms all 22 cards are there
  // but not ready; the next millisecond makes them so.
  await page.clock.runFor(SHUFFLE + FAN_READY - 1);
  await expect(page.locator('.t5fan:not(.ready) button')).toHaveCount(22);
  await page.clock.runFor(1);
  await expect(page.locator('.t5fan')).toHaveClass(/ready/);

  // The second tap on card 3 must not count: two cards are taken, so three are still to come.
  await take(page, 3, 3, 8);
  await page.clock.runFor(760);
  await expect(page.locator('#t5say')).toContainText('3장 더');
  // The cards 0, 21 and 12 fill the five places; 13 comes too late and is ignored.
  await take(page, 0, 21, 12, 13);
  await expect(page.locator('.t5fan .used')).toHaveCount(5);
  // 760 ms for the last card's flight and 7,600 ms for the reveal, less one. All cards are turned
  // by now, yet nothing may be stored before the reveal is over.
  await page.clock.runFor(760 + 7_599);
  await expect(page.locator('.t5slot .flip')).toHaveCount(5);
  expect(await readings(page)).toEqual({});
  await page.clock.runFor(1);

  await expect(page.locator('.t5block')).toHaveCount(5);
  const { [DAY]: reading } = await readings(page);
  // The text on the screen carries no-break spaces and soft hyphens for its line breaks; the
  // stored question has plain spaces and no hyphens of that kind.
  expect(reading).toMatchObject({ theme: 'money', q: question.replaceAll('\u00a0', ' ').replaceAll('\u00ad', '') });
  expect((await stored(page)).tarotSeen).toEqual(reading!.picks.map(([card]) => card));
  // Each pick is a pair of card and turn, where 1 stands for reversed.
  await expect(page.locator('.t5slot .o')).toHaveText(
    reading!.picks.map(([, turned]) => (turned ? '역방향' : '정방향')),
  );
  expect(await paid(page, 'tarot5')).toBe(1);
  await expect(page.locator('#t5read > a[href="#home"]')).toContainText('내 사주로 오늘 운세까지 보기');
  await expect(page.locator('#t5read a[href^="#vmchat"]')).toHaveCount(0);

  await moveTo(page, 'ask');
  await moveTo(page, 'tarot5');
  // Whoever returns on the same day finds the cards already turned, with neither entry scene nor
  // shuffle.
  await expect(page.locator('.t5slot .flip')).toHaveCount(5);
  await expect(page.locator(`#t5intro, ${act('t5shuffle')}`)).toHaveCount(0);
});

test('the entry scene enters by itself, and comes again for whoever left during it', async ({ page }) => {
  await openAt(page, '21:00', { t5intro: '2026-10-20' }, { route: 'ask' });
  // After 11 seconds the scene is still running, so leaving then stores nothing, which the second
  // pass checks at its start. 13.5 seconds are enough for it to end by itself.
  for (const wait of [11_000, 13_500]) {
    await moveTo(page, 'more');
    expect((await stored(page)).t5intro).toBe('2026-10-20');
    await moveTo(page, 'tarot5');
    await expect(page.locator('#t5intro')).toBeVisible();
    await page.clock.runFor(wait);
  }
  await expect(page.locator('#t5intro')).toHaveCount(0);
  expect((await stored(page)).t5intro).toBe(DAY);
});

test('on a low screen at the largest text, the shuffle button leaves the first theme in sight', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openAt(page, '21:00', { lang: 'en', settings: { size: 2 } });
  const theme = (await page.locator('[data-t5theme="total"]').boundingBox())!;
  const shuffle = (await page.locator(act('t5shuffle')).boundingBox())!;
  // The button must begin below the first theme and, further down, end above the tab bar; covering
  // either would hide something that has to be tapped.
  expect(shuffle.y).toBeGreaterThan(theme.y + theme.height);
  const tabs = (await page.locator('#tabbar').boundingBox())!;
  expect(shuffle.y + shuffle.height).toBeLessThan(tabs.y);
});

test('the fan follows a finger, and letting go below it takes nothing', async ({ page }) => {
  await givePhone(page);
  await openAt(page, '21:00');
  await openFan(page);
  const fan = page.locator('.t5fan');
  await fan.scrollIntoViewIfNeeded();
  // The points below are worked out for cards at rest, so the last card has to finish its opening
  // first.
  await expect.poll(() => fan.evaluate(({ lastChild }) => (lastChild as Element).getAnimations().length)).toBe(0);
  const { x, y, width, height } = (await fan.boundingBox())!;
  const hand = await finger(page);
  /** At an angle, and at a distance from the point about which the cards turn. */
  const on = (degrees: number, far = 270): Point => {
    // Zero degrees points straight up from a centre 197.6 px below the fan. A distance of 270 then
    // lies 72.4 px above its lower edge, while 180 at -10 degrees lies about 20 px below it.
    const angle = (degrees * Math.PI) / 180;
    return [x + width / 2 + far * Math.sin(angle), y + height + 197.6 - far * Math.cos(angle)];
  };

  await hand.down(on(-30));
  await expect(fan.locator('.hov')).toHaveAccessibleName('1');
  await hand.move(on(10));
  await expect(fan.locator('.hov')).toHaveAccessibleName('15');
  await expect(fan.locator('.hov')).toHaveAccessibleDescription(/엎어 놓은 카드 22장/);
  // The finger is still at the angle of a card but has left the fan downwards, which calls the
  // choice off.
  await hand.move(on(-10, 180));
  await hand.up();
  await expect(fan.locator('.hov, .used')).toHaveCount(0);

  await hand.down(on(0.5));
  await hand.move(on(30));
  await hand.up();
  // Picks count from 0 while the spoken names count from 1, so this is the 22nd card.
  await expect(fan.locator('.used')).toHaveAttribute('data-t5pick', '21');
  const felt = (await phoneCalls(page, 'Haptics')).map(({ method }) => method);
  // Only the last five calls belong to this touch; those of the shuffle and of the first touch
  // come before them.
  expect(felt.slice(-5)).toEqual(['selectionStart', 'selectionChanged', 'selectionChanged', 'selectionEnd', 'impact']);
});

test('with reduced motion and by keyboard, the draw takes half a second', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openAt(page, '21:00');
  await page.locator(act('t5shuffle')).press('Enter');
  await expect(page.locator('.t5fan')).toHaveClass(/ready/);
  // Five of the seven keys take a card. Enter pressed twice in a row takes two different ones, so
  // the focus has to move on from a card that is taken.
  for (const key of ['ArrowLeft', 'Enter', 'Enter', 'ArrowLeft', 'Space', 'Enter', 'Enter'])
    await page.keyboard.press(key);
  // One millisecond short of the end: the cards are turned, but the reading comes only at 520 ms.
  await page.clock.runFor(10 + 509);
  await expect(page.locator('.t5slot .flip')).toHaveCount(5);
  expect(await readings(page)).toEqual({});
  await page.clock.runFor(1);
  await expect(page.locator('.t5block')).toHaveCount(5);
  await page.clock.runFor(300);
  await expect(page.locator('.t5voice h2')).toBeFocused();
  await expect(page.locator('#said p')).toHaveText(Array(5).fill(/, (정|역)방향$/));
  await expect(page.locator('.t5voice')).toBeInViewport();
});

/**
 * Each entry brings a fresh room to one moment of the draw and leaves the clock standing there.
 * The later stages build on the flight, in which five cards are taken and no time has passed
 * since.
 */
const STAGES: Record<string, (page: Page) => Promise<unknown>> = {
  shuffle: page => press(page, 't5shuffle'),
  'opening of the fan': page => press(page, 't5shuffle').then(() => page.clock.runFor(SHUFFLE + 100)),
  flight: page => openFan(page).then(() => take(page, 0, 1, 2, 3, 4)),
  // The flight is over after 760 ms, so this is 1.1 seconds into a reveal of 7.6.
  reveal: page => STAGES.flight!(page).then(() => page.clock.runFor(760 + 1_100)),
  'return of the fairy': page => STAGES.flight!(page).then(() => page.clock.runFor(760 + 7_500)),
};

for (const [stage, reach] of Object.entries(STAGES)) {
  test(`nothing follows whoever leaves during the ${stage}`, async ({ page }) => {
    await page.addInitScript(() => {
      const heard = { count: 0 };
      // AudioBufferSourceNode has a start of its own that hides the inherited one, so both
      // prototypes are replaced. Nothing is played, only counted.
      for (const { prototype } of [AudioScheduledSourceNode, AudioBufferSourceNode])
        prototype.start = () => void heard.count++;
      // As no source is really started, the real stop would throw.
      AudioScheduledSourceNode.prototype.stop = () => {};
      Object.assign(window, { heard });
    });
    const sounds = () => page.evaluate('heard.count');
    await openAt(page, '21:00', { settings: { bgm: false } });
    await page.click('[data-t5theme="love"]');
    await reach(page);
    await moveTo(page, 'more');
    const before = await sounds();
    // Without a sound so far, an unchanged count later would prove nothing.
    expect(before).toBeGreaterThan(0);
    // From the first shuffle to the stored reading takes 4,600 + 8,360 = 12,960 ms, so any timer
    // left running would have fired within this time.
    await page.clock.runFor(20_000);
    expect([await sounds(), await readings(page), await paid(page, 'tarot5')]).toEqual([before, {}, undefined]);
    await expect(page.locator('.t5fly')).toHaveCount(0);
    await moveTo(page, 'tarot5');
    // The draw is lost by leaving, but the chosen theme is kept.
    await expect(page.locator('[data-t5theme].on')).toContainText('연애');
  });
}

test('a replay that runs over midnight keeps its reading, and stores nothing', async ({ page }) => {
  await openAt(page, '23:59:57', DRAWN);
  await press(page, 't5replay');
  await expect(page.locator('.t5slot .flip')).toHaveCount(0);
  // These 8.3 seconds end about five seconds after midnight, so the replay finishes on a day that
  // has no reading. It must neither store one there nor pay for it.
  await page.clock.runFor(700 + 7_600);
  await expect(page.locator('.t5slot .o')).toHaveText(['정방향', '역방향', '정방향', '역방향', '정방향']);
  await expect(page.locator('.t5block')).toHaveCount(5);
  expect(await readings(page)).toEqual(DRAWN.tarot5);
  expect(await paid(page, 'tarot5', '2026-10-22')).toBeUndefined();
});

test('a reading stays on the table past midnight until it is left, and is yesterday’s by then', async ({ page }) => {
  await openAt(page, '23:59:50', DRAWN);
  await page.clock.runFor(20_000);
  await comeBack(page);
  expect((await stored(page)).visits).toEqual([DAY, '2026-10-22']);
  // The day has changed under the reading, so none of the three may act on it: the cards stay
  // turned and no journal comes into being.
  for (const name of ['t5save', 't5replay', 't5share']) await press(page, name);
  await page.clock.runFor(10_000);
  await expect(page.locator('.t5block')).toHaveCount(5);
  await expect(page.locator('.t5slot .flip')).toHaveCount(5);
  expect(await stored(page)).not.toHaveProperty('journal');
  await moveTo(page, 'more');
  await moveTo(page, 'tarot5');
  await expect(page.locator('#t5intro')).toBeVisible();
  await expect(page.locator('.t5block')).toHaveCount(0);
});

test('the reading tells the five cards, and each press of save adds to the journal', async ({ page }) => {
  await openAt(page, '21:00', { ...DRAWN, lang: 'en' });
  await expect(page.locator('.t5block header > div > :first-child').nth(3)).toHaveText(
    '4 · Advice — what is worth trying',
  );
  await expect(page.getByRole('img', { name: 'Today’s energy 4/5' })).toBeVisible();
  await expect(page.locator('#t5sumlines')).toContainText('Seen through Love');
  // The Tower and the Chariot are the two reversed cards of the spread.
  await expect(page.locator('#t5sumlines [data-vc="rv2"]')).toContainText('2 cards');
  await expect(page.locator('a[href^="#vmchat"]')).toHaveCount(0);
  await press(page, 't5save');
  await expectToast(page, '+10', 'part');
  await press(page, 't5save');
  await expectToast(page, 'Saved to your destiny journal');
  const text =
    'Starlight tarot, 5 cards (Love) · The Sun · The Tower(reversed) · The Hermit · The Chariot(reversed) · The Star';
  const entry = { pid: 'p1', date: DAY, kind: 'event', cat: 'love', text };
  // Saving again is not taken for a duplicate. The match allows further fields in an entry but no
  // further entries.
  expect((await stored(page)).journal).toMatchObject([entry, entry]);
});

test('the big view opens from the table and from the album, and the back button closes it first', async ({ page }) => {
  await givePhone(page);
  await openAt(page, '21:00', DRAWN);
  const view = page.locator('#t5view');
  const clips = () => view.locator('[data-vc]').evaluateAll(lines => lines.map(line => line.dataset.vc));
  // Places count from 0, so this is the fourth card, the reversed Chariot. Its reversed meaning
  // has to come first, marked as the present one.
  await page.click('.t5slot [data-t5view="3"]');
  await expect(view).toContainText('거꾸로 나왔어요');
  await expect(view.locator('.side h3')).toHaveText(['역방향일 때 지금 카드', '정방향일 때']);
  expect(await clips()).toEqual(['p3 n07 o1', 'b07r', 'a07']);
  await press(page, 't5readv');
  await expect.poll(async () => (await spoken(page))[0]).toBe('4번째 조언 카드, 전차, 역방향.');
  await pressBack(page);
  await expect(view).toHaveCount(0);

  await press(page, 't5dex');
  await expect(page.locator('.t5dex > button')).toHaveCount(5);
  // Five cards seen and 17 still face down make up the 22 of the deck.
  await expect(page.locator('.t5dex > .t5back')).toHaveCount(17);
  await expectAccessible(page, '#sheet');
  await page.locator('[data-t5card="7"]').dispatchEvent('click');
  await expect(view.locator('.t5head')).toHaveText('카드 도감 · VII');
  // The album shows the same card upright first, although it lies reversed on the table.
  await expect(view.locator('.side h3')).toHaveText(['정방향일 때 지금 카드', '역방향일 때']);
  expect(await clips()).toEqual(['a07']);
  // One press closes the view together with the album beneath it; the next one leaves the room.
  await pressBack(page);
  await expect(page.locator('#t5view, .t5dex')).toHaveCount(0);
  await pressBack(page);
  await expect(page).toHaveURL(/#home/);
});

test('the fairy says a name as typed, and the ball goes through its ten lines', async ({ page }) => {
  // Besides markup, the name holds $& and $', which String.replace would expand if the name were
  // handed to it as a replacement string.
  await openAt(page, '21:00', { people: [{ ...MINA, name: "A&B <i>$&'" }] });
  const bubble = page.locator('#t5say');
  await expect(bubble).toContainText("A&B <i>$&'님");
  const lines: string[] = [];
  for (let touch = 0; touch < 11; touch++) {
    await press(page, 't5ball');
    lines.push(await bubble.innerText());
  }
  // Ten different lines, and the eleventh touch starts again with the first.
  expect([new Set(lines).size, lines[10]]).toEqual([10, lines[0]]);
  await press(page, 't5sound');
  await expectToast(page, '소리 꺼짐');
  await expect(page.locator('.t5snd')).toHaveAttribute('aria-pressed', 'false');
  expect((await stored(page)).settings).toMatchObject({ sfx: false });
});

test('home and the bell know of today’s reading, until the test reset takes it back', async ({ page }) => {
  // The empty config replaces the one in openAt that turns TEST_MODE off.
  await openAt(page, '21:00', DRAWN, { route: 'ask', config: {} });
  await page.clock.resume();
  await moveTo(page, 'home');
  await expect(page.locator('.bigm[href="#tarot5"]')).toContainText('오늘의 카드 다시 보기');
  await press(page, 'bell');
  await expect(page.locator('#sheet')).toContainText('오늘의 카드를 다시 볼 수 있어요');
  await moveTo(page, 'more');
  await press(page, 'testreset');
  await expect.poll(() => readings(page)).toEqual({});
  const { t5intro, tarotSeen } = await stored(page);
  // The reset takes back the day's reading and entry scene, but not the cards collected in the
  // album.
  expect([t5intro, tarotSeen]).toEqual([undefined, DRAWN.tarotSeen]);
});

test('without its pictures and films the room is drawn', async ({ page, troubles }) => {
  // openAt adds its route for the films later, and the later route is asked first. So the films
  // arrive empty, while the pictures fail.
  await page.route('**/img/tarot/*', road => road.abort());
  await openAt(page, '21:00');
  await expect(page.locator('#t5room > :is(img, video), #t5fairy video')).toHaveCount(0);
  await expect(page.locator('.candle.left')).toBeVisible();
  await expect(page.locator('#t5fairy svg')).toBeVisible();
  await expect(page.locator('.t5ball')).toBeHidden();
  // Only the lines about the missing pictures are taken out; any other trouble stays in the list.
  troubles.splice(0, troubles.length, ...troubles.filter(line => !line.includes('img/tarot/')));
});

test('the fan, the reading and the big view are accessible', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openAt(page, '21:00');
  await page.clock.resume();
  await expectAccessible(page);
  await openFan(page);
  await take(page, 0, 1);
  // While the draw is unfinished, the slot is named after its place and does not give the card
  // away.
  await expect(page.locator('.t5slot button').first()).toHaveAccessibleName('현재');
  await expectAccessible(page);
  await take(page, 2, 3, 4);
  await expect(page.locator('.t5block')).toHaveCount(5);
  await expectAccessible(page);
  await page.click('.t5block .t5open');
  await expect(page.locator('#t5view')).toBeVisible();
  await expectAccessible(page, '#t5view');
});
