/*
 * These journeys check the star match, the twelve signs, the three main signs and the natal chart
 * against known skies and against the app's own Korean texts. The chart needs a calculator in a
 * file of its own, so requests for that file are counted in one test and held back in another.
 * Where chance picks a wording, the test accepts any of the candidates but demands exactly one.
 */
import { ASTRO } from '../../public/lang/ko_astro.ts';
import { BIG3, MOON_ASPECT, STARMATCH } from '../../public/lang/ko_signs.ts';
import { MINA } from '../mina.ts';
import { expectAccessible } from './access.ts';
import { at, expect, holdBack, known, lines, openApp, steerTime, test, visit } from './app.ts';

/**
 * The eight characters stand for a part of the name that may change, as in `/natal-Ab3_x-9Z.js`.
 */
const CALCULATOR = /\/natal-[\w-]{8}\.js$/;

test('the star match begins with the first of the others', async ({ page }) => {
  // Shares Mina's birth data, and so her sign. The name must appear literally, markup and `$&`
  // included.
  const twin = { ...MINA, id: 'p2', name: '<b>$& 쌍둥이' };
  /** A Pisces, three signs from Mina's Sagittarius. */
  const jun = { ...MINA, id: 'p3', name: '준', y: 1992, m: 3, d: 8 };
  // The route names Mina, who can't be matched with herself, so the first other person is chosen.
  await openApp(page, { state: known({ people: [MINA, twin, jun] }), route: 'starmatch-p1' });
  await expect(page.locator('.chip.on b')).toHaveText(twin.name);
  await expect(page.locator('.ring')).toHaveAttribute('aria-label', '88점');
  await page.click('[href="#starmatch-p3"]');
  await expect(page.locator('.ring')).toHaveAttribute('aria-label', '64점');
  expect(await lines(page, '.fort p')).toContain(STARMATCH.square);
  await expectAccessible(page);
});

test('the star signs begin with one’s own and follow the Moon of the moment', async ({ page }) => {
  // The full moon of 31 May 2026 stood at 10° Sagittarius.
  await at(page, '2026-05-31T17:45:00');
  await openApp(page, { state: known(), route: 'star' });
  const rows = await lines(page, '.as-signs li');
  expect(rows).toHaveLength(12);
  // One's own sign comes first, the rest follow from Aries. With the Moon in Sagittarius, that
  // sign is in conjunction, Aries four signs on in trine, and Gemini six signs on in opposition.
  for (const [row, sign, aspect] of [
    [0, '사수자리 나', 'conj'],
    [1, '양자리', 'trine'],
    [3, '쌍둥이자리', 'opp'],
  ] as const) {
    expect(rows[row]).toContain(sign);
    const told = MOON_ASPECT[aspect].map(line => line('사수자리', '불'));
    expect(told.filter(line => rows[row]!.includes(line))).toHaveLength(1);
  }
  await visit(page, 'big3');
  expect(await lines(page, '.as-one h2')).toEqual(['♐\ufe0e 사수자리', '♒\ufe0e 물병자리', '♌\ufe0e 사자자리']);
});

test('every planet of the natal chart opens by tap and by key', async ({ page }) => {
  const fetched: string[] = [];
  page.on('request', request => CALCULATOR.test(request.url()) && fetched.push(request.url()));
  await openApp(page, { state: known(), route: 'big3' });
  // The three signs must do without the calculator; opening the chart fetches it, once.
  expect(fetched).toEqual([]);
  await visit(page, 'natal');
  await expect.poll(() => fetched).toHaveLength(1);
  await expect(page.locator('.as-sky .meta')).toContainText('1989.12.3 21:30');
  await expect(page.locator('.as-aspects li')).toHaveCount(7);
  await expect(page.locator('.as-houses li').first()).toContainText('사자자리');
  // Finds a sign that lacks the selector for its text form.
  expect(await page.locator('#view').textContent()).not.toMatch(/[♀♂♈-♓](?!\ufe0e)/);

  // Mercury, Venus, Saturn, Uranus and Neptune stand close together in this sky.
  const title = page.locator('.sheet-box h2');
  for (const [body, { n }] of ASTRO.planets.entries()) {
    // A mouse click at the centre lands on whatever lies on top there. If a neighbour's hit area
    // covered it, the wrong planet's title would open.
    const { x, y, width, height } = (await page.locator(`.nw [data-natal="${body}"] .hit`).boundingBox())!;
    await page.mouse.click(x + width / 2, y + height / 2);
    await expect(title).toContainText(n);
    await page.keyboard.press('Escape');
    await expect(title).toHaveCount(0);
  }
  const jupiter = page.locator('.nw [data-natal="5"]');
  await jupiter.press('Enter');
  expect(await lines(page, '.sheet-box h2')).toEqual(['♃\ufe0e 목성 · ♋\ufe0e 게자리 8°']);
  await expect(page.locator('.sheet-box')).toContainText(/12하우스.*역행/s);
  // In a low window the sheet scrolls, and keys must reach it.
  await page.setViewportSize({ width: 360, height: 400 });
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  // Focus must return to the planet that opened the sheet, or someone using keys would lose their
  // place in the wheel.
  await expect(jupiter).toBeFocused();
  await page.click('button[data-natal="0"]');
  await expect(title).toContainText('태양');
});

test('without a birth time there are no houses, axes or aspects of the Moon', async ({ page }) => {
  // Lunar 11.6 is 3 December 1989, the same day as Mina's solar date, so only the missing hour
  // makes the difference.
  const person = { ...MINA, calendar: 'lunar', m: 11, d: 6, timeUnknown: true };
  await openApp(page, { state: known({ people: [person] }), route: 'natal' });
  expect((await lines(page, '.as-sky .meta'))[0]).toMatch(/^음력 1989\.11\.6 · /);
  await expect(page.locator('.nw .house, .nw .axis, .as-houses')).toHaveCount(0);
  await expect(page.locator('.as-three b').last()).toHaveText('—');
  await page.click('button[data-natal="1"]');
  // The Moon moves some 13° in a day, so without an hour its aspects can't be told. The third
  // paragraph says so, whatever the first two are.
  expect(await lines(page, '.sheet-box p')).toEqual([expect.any(String), expect.any(String), ASTRO.aspNone]);
  await visit(page, 'big3');
  expect(await lines(page, '#view p')).toEqual(expect.arrayContaining([BIG3.moonNoTime, BIG3.needTime]));
});

test('a calculator that never comes is given up, and waited for again next time', async ({ page, troubles }) => {
  await steerTime(page);
  // The hold is in place before the app opens, so no request can slip past it.
  const arrive = await holdBack(page, CALCULATOR);
  await openApp(page, { state: known(), route: 'big3' });
  // Not `visit`, which waits for the screen's gaps to fill: here the unfinished chart is what must
  // be seen.
  await page.evaluate(() => location.assign('#natal'));
  await expect(page.locator('#natalbox')).toContainText('그리고 있어요');
  await page.clock.fastForward(31_000);
  await expect(page.locator('#natalbox')).toContainText('불러오지 못했어요');
  // Taking the error out of the list is needed as well as checking it: the fixture fails the
  // journey if any trouble remains at the end.
  expect(troubles.splice(0)).toEqual([expect.stringContaining('no answer')]);

  // Leaves the chart first, since going to the same route again would change nothing.
  await visit(page, 'big3');
  arrive();
  await visit(page, 'natal');
  await expect(page.locator('.nw .body')).toHaveCount(10);
});
