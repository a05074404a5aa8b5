import { test as base, expect } from '@playwright/test';
import { plain } from '../../public/app/shell/typeset.ts';
import { GAPS, leaveIntro, shiftDate } from '../../tools/opened.mjs';
import { launchWebkit, serveAhead, webkitPath } from '../../tools/webkit.mjs';
import { configOf, known, type Start, store, untilMorning } from './app.ts';

export { expect };

/** A script that calls a function in the page. */
const calling = <A>(code: (arg: A) => void, arg: A): string => `(${code})(${JSON.stringify(arg)});`;

/** The app in the engine of iPhones. What a journey taps or reads is waited for; each step ends when the screen is whole. */
async function webkitApp(server: string, still: boolean, failed: (what: string) => void) {
  let script = '';
  let opened: Start = {};
  const [browser, { origin, close }] = await Promise.all([
    launchWebkit({ still }),
    serveAhead(server, { script: () => script, config: own => configOf(opened, own), failed }),
  ]);
  const { run, picture } = browser;

  /** Waits until a function in the page gives something that counts as true, and gives that. */
  async function until<A extends unknown[], R>(code: (...args: A) => R, ...args: A): Promise<NonNullable<Awaited<R>>> {
    let found: Awaited<R>;
    await expect(async () => {
      found = await run(code, ...args);
      expect(found, `${code} ${args}`).toBeTruthy();
    }).toPass({ intervals: [20, 50, 100], timeout: 30_000 });
    return found!;
  }
  const present = (selector: string) => until(wanted => !!document.querySelector(wanted), selector);
  const whole = () => until(gaps => !document.querySelector(gaps), `#top:empty, ${GAPS}`);

  return {
    run,
    until,
    whole,
    /** A PNG of the window. */
    picture,
    async open(start: Omit<Start, 'welcome' | 'home'> = {}): Promise<void> {
      const { state = known(), route = '' } = start;
      opened = start;
      script = calling(shiftDate, untilMorning()) + calling(store, [JSON.stringify(state), true]);
      await browser.open(`${origin}/${route && `#${route}`}`);
      await present('#top:not(:empty)');
      await run(leaveIntro);
      await whole();
    },
    /** Moves on inside the running app. */
    async visit(route: string): Promise<void> {
      await run(async hash => {
        const moved = new Promise(done => addEventListener('hashchange', done, { once: true }));
        const before = location.hash;
        location.hash = hash;
        if (location.hash !== before) await moved;
      }, route);
      await whole();
    },
    async tap(selector: string): Promise<void> {
      await present(selector);
      await browser.press(selector);
      await whole();
    },
    /** What a reader sees of the first element that matches. */
    async text(selector: string): Promise<string> {
      await present(selector);
      return plain(await run(wanted => document.querySelector<HTMLElement>(wanted)!.textContent, selector)).trim();
    },
    async close(): Promise<void> {
      await browser.close();
      close();
    },
  };
}

interface Fixtures {
  webkit: Awaited<ReturnType<typeof webkitApp>>;
  /** Spares the machine: `test.use({ still: true })` where a journey isn't about motion. */
  still: boolean;
  troubles: string[];
}

/** Every journey fails on an error and on a request that fails. Where WebKit isn't installed, it is left out. */
export const test = base.extend<Fixtures>({
  still: [false, { option: true }],
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from it what a fixture needs.
  troubles: async ({}, use) => {
    const troubles: string[] = [];
    await use(troubles);
    expect(troubles).toEqual([]);
  },
  webkit: async ({ baseURL, still, troubles }, use) => {
    test.skip(!webkitPath(), 'WebKit is not installed');
    const app = await webkitApp(baseURL!, still, what => troubles.push(what));
    await use(app).finally(app.close);
  },
});
