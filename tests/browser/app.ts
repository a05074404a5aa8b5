import { type BrowserContext, test as base, expect, type Page } from '@playwright/test';
import { plain } from '../../public/app/shell/typeset.ts';
import type { Config } from '../../public/config.ts';
import { GAPS, leaveIntro, shiftDate } from '../../tools/opened.mjs';
import { configFile, type Profile, servedBy } from '../../tools/profiles.ts';
import { MINA } from '../mina.ts';

export { expect };

/** When a journey begins unless it sets the page's clock: none depends on the day or the hour at which it is played. */
const MORNING = new Date('2026-10-21T09:00+09:00');

/** From the real time to the morning on which journeys begin, in ms. */
export const untilMorning = (): number => MORNING.getTime() - Date.now();

export async function beginInTheMorning(context: BrowserContext): Promise<void> {
  await context.addInitScript(shiftDate, untilMorning());
}

/** Every journey fails on a request that fails and on an error in the console, unless it says that it expects them. */
export const test = base.extend<{ troubles: string[] }>({
  context: async ({ context }, use) => {
    await beginInTheMorning(context);
    await use(context);
  },
  troubles: [
    async ({ page }, use) => {
      const troubles: string[] = [];
      page.on(
        'console',
        message => message.type() === 'error' && troubles.push(`${message.text()} ${message.location().url}`),
      );
      page.on('pageerror', error => troubles.push(String(error)));
      page.on(
        'response',
        response => response.status() >= 400 && troubles.push(`${response.status()} ${response.url()}`),
      );
      await use(troubles);
      expect(troubles).toEqual([]);
    },
    { auto: true },
  ],
});

export interface Start {
  /** Fields of the stored state; without any, the app opens as on its first day. */
  state?: Record<string, unknown>;
  route?: string;
  /** Origin of the app, where it isn't its server's. */
  home?: string;
  /** With the intro, and with the brief that opens on each day's first visit of the home screen. */
  welcome?: boolean;
  profile?: Profile;
  config?: Partial<Config>;
}

/** The state of a user with one person. */
export const known = (more: Record<string, unknown> = {}): Record<string, unknown> => ({
  lang: 'ko',
  people: [MINA],
  active: 'p1',
  demo: false,
  settings: { timeRule: 'mean', ziRule: 'unified', notify: false },
  visits: [],
  coach: { home: 1, saju: 1 },
  ...more,
});

/** Stores a state before the app starts, on request as if today's brief had been seen. */
export function store([text, briefed]: [string, boolean]): void {
  // Only for the first opening: a reload must find what the app itself has stored.
  if (localStorage.getItem('tavik.v2')) return;
  const state = JSON.parse(text);
  if (briefed) {
    const today = new Date().toLocaleDateString('sv');
    const game = { xp: 0, days: {}, cnt: { mission: 0, cards: 0 }, badges: [], once: [], ...state.game };
    state.game = { ...game, days: { ...game.days, [today]: { ...game.days[today], brief: 1 } } };
  }
  localStorage.setItem('tavik.v2', JSON.stringify(state));
}

/** Keeps what each toast says, since a busy machine may look away for as long as one lasts. */
const listen = (): void => {
  const said: string[] = [];
  let now = '';
  Object.assign(window, { said });
  new MutationObserver(() => {
    const text = (document.getElementById('toast')?.textContent ?? '')
      .replaceAll('\u00ad', '')
      .replace(/\s+/g, ' ')
      .trim();
    if (text && text !== now) said.push(text);
    now = text;
  }).observe(document, { childList: true, subtree: true, characterData: true });
};

export const skipIntro = (page: Page): Promise<void> => page.evaluate(leaveIntro);

/** The text of config.js for a page of this origin; none where a journey leaves it as it is served. */
export const configOf = ({ profile, config }: Start, origin: string): string | undefined =>
  profile || config ? configFile(profile ?? 'production', { ...servedBy(origin), ...config }) : undefined;

export async function openApp(page: Page, start: Start = {}): Promise<void> {
  const { state, route = '', home = '', welcome = false } = start;
  await page.addInitScript(listen);
  if (start.profile || start.config) {
    await page.route('**/config.js', road =>
      road.fulfill({ contentType: 'text/javascript', body: configOf(start, new URL(road.request().url()).origin) }),
    );
  }
  if (state) await page.addInitScript(store, [JSON.stringify(state), !welcome] as [string, boolean]);
  await page.goto(`${home}/${route && `#${route}`}`);
  // The first drawing is over. The page's own marks can't tell: a journey that moves the clock replaces them.
  await expect(page.locator('#top')).not.toBeEmpty();
  if (welcome) return;
  await skipIntro(page);
  await expect(page.locator(GAPS)).toHaveCount(0);
}

/** Waits until the screen has its texts, and what it has left for after its first frames. */
export const expectWhole = (page: Page): Promise<void> => expect(page.locator(`#top:empty, ${GAPS}`)).toHaveCount(0);

/** The state that the next start would find. */
export const stored = (page: Page): Promise<Record<string, unknown>> =>
  page.evaluate(() => {
    // Whoever closes the app has saved.
    dispatchEvent(new Event('pagehide'));
    return JSON.parse(localStorage.getItem('tavik.v2')!);
  });

/** The state once the start has stored all it has to: the reward for the day's visit comes last. */
export async function storedAtRest(page: Page): Promise<Record<string, unknown>> {
  await expectToast(page, '경험치 +10', 'part');
  return stored(page);
}

/** From now on the page can store nothing. */
export const fillStorage = (page: Page): Promise<void> =>
  page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('full', 'QuotaExceededError');
    };
  });

/** The texts of all elements that match, as a reader sees them. */
export const lines = async (page: Page, selector: string): Promise<string[]> =>
  (await page.locator(selector).allTextContents()).map(text => plain(text).trim());

/** Moves on inside the running app. */
export async function visit(page: Page, route: string): Promise<void> {
  await page.evaluate(async hash => {
    const before = location.hash;
    location.hash = hash;
    if (location.hash !== before) await new Promise(done => addEventListener('hashchange', done, { once: true }));
  }, route);
  await expect(page.locator(GAPS)).toHaveCount(0);
}

/** Stops the page's clock at a moment of Korean time, such as "2026-10-21T09:00". */
export const at = (page: Page, moment: string): Promise<void> => page.clock.setFixedTime(new Date(`${moment}+09:00`));

/** Brings the app back to the front, where it looks at the date. */
export const comeBack = (page: Page): Promise<unknown> =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

/** Stops the page's clock at another moment. It gets there without a leap, which would end the wait for a file on its way. */
export async function stopAt(page: Page, moment: number): Promise<void> {
  await page.clock.setSystemTime(moment - 5_000);
  await page.clock.pauseAt(moment);
}

/** Lets time run as usual, and a test move it forward. */
export const steerTime = (page: Page): Promise<void> => page.clock.install({ time: MORNING });

/** Lets the page's timers run only when a test says so. */
export async function holdTime(page: Page): Promise<void> {
  // A film would play on in real time, and end the intro.
  await page.route('**/img/intro/*.mp4', road => road.fulfill({ body: '' }));
  await page.clock.install({ time: 0 });
  await page.clock.pauseAt(new Date('2026-10-21T08:00:01+09:00'));
}

/** Stops steered time. It aims only just ahead, since a long leap would end the wait for a file that is on its way. */
export const stopTime = (page: Page): Promise<void> =>
  expect(async () => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 2_000)).toPass({ intervals: [0] });

/** Lets held time pass until something stands on the page. */
export const runUntil = (page: Page, selector: string): Promise<void> =>
  expect(async () => {
    await page.clock.runFor(500);
    expect(await page.locator(selector).count()).toBe(1);
  }).toPass({ intervals: [50], timeout: 30_000 });

/** A tour must not begin while the intro lies over the screen. */
export async function awaitTour(page: Page): Promise<void> {
  await page.clock.runFor(2_900);
  await expect(page.locator('.tour')).toHaveCount(0);
  await runUntil(page, '.tour');
}

/** The controls that carry out an action. */
export const act = (name: string): string => `[data-act="${name}"]`;

/** Waits until a toast has said this, be it gone again, and forgets what was said before. */
export async function expectToast(page: Page, text: string, how: 'whole' | 'part' = 'whole'): Promise<void> {
  const heard = () =>
    page.evaluate(
      ([wanted, whole]) => {
        const { said } = window as unknown as { said: string[] };
        const at = said.findIndex(line => line === wanted || (!whole && line.includes(wanted as string)));
        return at < 0 ? said.join(' / ') : said.splice(0, at + 1).at(-1);
      },
      [text, how === 'whole'],
    );
  await expect.poll(heard)[how === 'whole' ? 'toBe' : 'toContain'](text);
}

/** Keeps the files of a pattern from loading until the function that it gives is called. */
export async function holdBack(page: Page, pattern: string | RegExp): Promise<() => void> {
  let deliver = (): void => {};
  const late = new Promise<void>(resolve => {
    deliver = resolve;
  });
  await page.route(pattern, road => late.then(() => road.continue()));
  return deliver;
}
