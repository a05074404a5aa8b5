/*
 * Checks what the app shows and loads in the first moments of a screen: long screens drawn in two
 * steps, screens left early or failing halfway, the fonts a chart asks for, and the notice for an
 * engine that is too old. Several tests send the hashchange event by hand, since the app then
 * draws before dispatchEvent returns and the markup can be read in the same breath. Listeners for
 * requests are set before the action that causes them.
 */
import type { Page } from '@playwright/test';
import { OLDEST } from '../../public/app/shell/version.ts';
import { MINA } from '../mina.ts';
import { at, expect, expectWhole, known, openApp, test, visit } from './app.ts';

/** Goes to a route and tells what stands at once: its words, and from where on something is missing, in px. */
const firstStep = (page: Page, route: string) =>
  page.evaluate(async hash => {
    location.hash = hash;
    // The event comes only after the assignment above has returned, so a listener added here still
    // hears it. It runs after the app's own, which was added earlier, and so finds the first step
    // drawn.
    await new Promise(done => addEventListener('hashchange', done, { once: true }));
    const gaps = [...document.querySelectorAll<HTMLElement>('#view > .later, #view > .list > .later')];
    // An element that isn't displayed has no box and would measure 0, so each gap is made to show
    // before its top is read.
    for (const gap of gaps) gap.style.display = 'block';
    const tops = gaps.map(gap => gap.getBoundingClientRect().top);
    // Without gaps Math.min gives Infinity, which passes the check against the tab bar; the
    // comparison of text lengths in the test then catches a screen that wasn't split.
    return { words: document.getElementById('view')!.textContent, end: Math.min(...tops) };
  }, route);

test('a long screen fills the window at once, and then is the same as one drawn whole', async ({ page }) => {
  await at(page, '2026-10-21T09:00:00');
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openApp(page, { state: known(), route: 'soon-jami' });
  const view = page.locator('#view');
  const tabs = (await page.locator('#tabbar').boundingBox())!;
  for (const route of ['home', 'fortune-today', 'saju', 'more', 'destiny', 'timemachine']) {
    // Its code has come by the second visit.
    await visit(page, route);
    await visit(page, 'soon-jami');
    const { words, end } = await firstStep(page, route);
    // The first gap must begin below the upper edge of the tab bar. With the bar at 700, an end of
    // 650 would mean 50 px of visible emptiness.
    expect(end, route).toBeGreaterThan(tabs.y);
    await expectWhole(page);
    // The first markup grew in steps, the second is the same route drawn again at once. The
    // tabindex is struck from both, so that it makes no difference.
    const [grown, redrawn] = await view.evaluate(place => {
      const before = place.innerHTML;
      dispatchEvent(new HashChangeEvent('hashchange'));
      return [before, place.innerHTML].map(markup => markup.replace(' tabindex="-1"', ''));
    });
    expect(grown, route).toBe(redrawn);
    expect(words.length, route).toBeLessThan((await view.textContent())!.length);
  }
});

test('a screen’s code and texts come while the finger still rests on its link', async ({ page }) => {
  await openApp(page, { state: known(), route: 'all' });
  await page.hover('#view [href="#learn"]');
  const asked = page.waitForRequest('**/ko_study-*.js');
  await page.mouse.down();
  await asked;
  // The button is still held down, so no click has happened and the route is unchanged.
  expect(page.url()).toMatch(/#all$/);
});

test('screens that are left at once do no harm to the next', async ({ page }) => {
  await openApp(page, { state: known(), route: 'soon-jami' });
  await page.evaluate(() => {
    // Both changes happen within one script, so nothing that waits can run between them.
    // replaceState fires no hashchange, hence the event sent by hand.
    for (const route of ['home', 'person-p1']) {
      history.replaceState(null, '', `#${route}`);
      dispatchEvent(new HashChangeEvent('hashchange'));
    }
  });
  await expectWhole(page);
  await expect(page.locator('[data-act="pickplacef"]')).toHaveText('서울 중구');
  // This element belongs to home; it must not arrive late on the person's screen.
  await expect(page.locator('.bigms')).toHaveCount(0);
});

test('a screen whose lower part fails gives way to home', async ({ page, troubles }) => {
  await openApp(page, { state: known({ kong: { n: 5, log: [{ d: '2026-03-07', k: 'check', n: 5 }] } }), route: 'all' });
  // Only the list of credits, far down, takes this date apart.
  await page.evaluate(() => {
    const { split } = String.prototype;
    Object.assign(String.prototype, {
      split(this: string, ...how: [never]) {
        // `this` may be a String object, which is never strictly equal to a string, so it is
        // converted first. All other strings go to the real split.
        if (String(this) === '2026-03-07') throw new TypeError('no date');
        return split.apply(this, how);
      },
    });
  });
  await visit(page, 'kong');
  await expect(page.locator('.hgreet')).toBeVisible();
  await expect(page.locator('.bigms')).toHaveCount(1);
  expect(troubles.splice(0)).toEqual([expect.stringContaining('TypeError')]);
});

// The first name must load no whole font file, the second the bold and the regular one.
for (const [name, whole] of [
  ['미나', []],
  // The name stands in a heading and in running text.
  ['갂똠', ['Pretendard-Bold.woff2', 'Pretendard-Regular.woff2']],
] as const) {
  test(`the chart of ${name} is set in the app’s own fonts, and loads no more of them than it needs`, async ({
    page,
  }) => {
    const files: string[] = [];
    page.on('request', request => files.push(request.url().split('/').at(-1)!));
    await openApp(page, { state: known({ people: [{ ...MINA, name }] }), route: 'saju' });
    const devtools = await page.context().newCDPSession(page);
    // The CSS domain of the protocol can only be enabled once DOM is.
    await devtools.send('DOM.enable');
    await devtools.send('CSS.enable');
    const { root } = await devtools.send('DOM.getDocument');
    const allOurs = async (selector: string): Promise<boolean> => {
      const { nodeId } = await devtools.send('DOM.querySelector', { nodeId: root.nodeId, selector });
      const { fonts } = await devtools.send('CSS.getPlatformFontsForNode', { nodeId });
      // `every` is true for an empty list, so the length is checked too.
      return fonts.length > 0 && fonts.every(font => font.isCustomFont);
    };
    for (const selector of ['.head h2', '.meta', '.hj', '.lab b', '.seal'])
      await expect.poll(() => allOurs(selector), { message: selector }).toBe(true);
    expect(files.filter(file => /^Pretendard-\w+\.woff2$/.test(file)).sort()).toEqual(whole);
  });
}

test('an engine that is too old is told so in three languages, and runs no app', async ({ page }) => {
  // Runs before the page's own scripts, so they already meet the engine that denies light-dark.
  await page.addInitScript(() => {
    const { supports } = CSS;
    CSS.supports = (...asked: string[]) => !asked.join().includes('light-dark') && Reflect.apply(supports, CSS, asked);
  });
  await page.goto('/', { waitUntil: 'commit' });
  const lines = page.locator('body > p');
  await expect(lines).toHaveText(Array(3).fill(new RegExp(`iOS ${OLDEST.ios}`)));
  expect(await lines.evaluateAll(all => all.map(line => line.getAttribute('lang')))).toEqual(['ko', 'ja', 'en']);
  // Waits until the document is parsed; before that, a count of 0 could simply mean that a script
  // tag further down hadn't been read.
  await page.waitForFunction(() => document.readyState !== 'loading');
  await expect(page.locator('script[type="module"]')).toHaveCount(0);
});
