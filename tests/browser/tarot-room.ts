import type { Page } from '@playwright/test';
import { act, expect, known, openApp, type Start, stopAt } from './app.ts';

export const DAY = '2026-10-21';

/** The Sun, the Tower reversed, the Hermit, the Chariot reversed, the Star: a score of 7. */
export const SPREAD = {
  theme: 'love',
  picks: [
    [19, 0],
    [16, 1],
    [9, 0],
    [7, 1],
    [17, 0],
  ],
};

/** Of somebody who has drawn today. */
export const DRAWN = { tarot5: { [DAY]: SPREAD }, tarotSeen: [19, 16, 9, 7, 17] };

/** Opens a screen of the store's build on that day, past the entry scene. The page's clock then moves only when told. */
export async function openAt(page: Page, time: string, state: Record<string, unknown> = {}, start: Start = {}) {
  const moment = new Date(`${DAY}T${time}+09:00`).getTime();
  // Decoding the films costs more than all the rest of a journey; their still pictures stand in.
  await page.route('**/img/tarot/*.{mp4,webm}', road => road.fulfill({ body: '' }));
  await page.clock.install({ time: moment - 600_000 });
  await openApp(page, {
    state: known({ t5intro: DAY, ...state }),
    route: 'tarot5',
    config: { TEST_MODE: false },
    ...start,
  });
  await expect(page.locator('#t5room, #askbox')).toBeVisible();
  // The app's own intro takes its time to leave.
  await page.clock.runFor(6_000);
  await stopAt(page, moment);
}

export const SHUFFLE = 3 * 976;
export const FAN_READY = 1_672;

export async function openFan(page: Page): Promise<void> {
  await page.locator(act('t5shuffle')).dispatchEvent('click');
  await page.clock.runFor(SHUFFLE + FAN_READY);
  await expect(page.locator('.t5fan')).toHaveClass(/ready/);
}

/** As a screen reader does. */
export async function take(page: Page, ...places: number[]): Promise<void> {
  for (const place of places)
    await page.locator(`[data-t5pick="${place}"]`).evaluate((card: HTMLElement) => card.click());
}

/** Moves on while the clock stands, so without waiting for what a screen leaves to its next frames. */
export async function moveTo(page: Page, route: string): Promise<void> {
  await page.evaluate(
    hash =>
      new Promise(done => {
        addEventListener('hashchange', done, { once: true });
        location.hash = hash;
      }).then(() => {}),
    route,
  );
  await expect(page.locator('#view > .working')).toHaveCount(0);
}
