/*
 * Sends raw touch events through a DevTools session, so that the browser itself judges the
 * gesture. Await `down`, then `move`, then `up`, which sends no points because no finger is left
 * on the screen.
 */
import type { Page } from '@playwright/test';

export type Point = [x: number, y: number];

/** A real finger, which the browser may take for scrolling. */
export async function finger(page: Page) {
  const device = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: Point[]) =>
    device.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y]) => ({ x, y })) });
  return {
    down: (point: Point) => touch('touchStart', point),
    async move(...points: Point[]) {
      for (const point of points) await touch('touchMove', point);
    },
    up: () => touch('touchEnd'),
  };
}
