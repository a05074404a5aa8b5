import { readFileSync } from 'node:fs';
import { expect, type Page } from '@playwright/test';
import { expectWhole } from './app.ts';

/** Its steps wait for no timer, so it also runs while a journey holds the page's clock. */
const AXE = `{
  const setTimeout = (run, ms) => (ms ? window.setTimeout(run, ms) : queueMicrotask(run));
  ${readFileSync('node_modules/axe-core/axe.min.js', 'utf8')}
}`;

/** The screen as it stands, and an open sheet, hold nothing that shuts somebody out. */
export async function expectAccessible(page: Page, places = '#view, #sheet'): Promise<void> {
  if (places.includes('#view')) await expectWhole(page);
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(AXE);
  const faults = await page.evaluate(async where => {
    // What is still fading in would be too faint.
    const arriving = document
      .getAnimations()
      .filter(
        ({ effect, playState }) => playState === 'running' && Number(effect!.getComputedTiming().endTime) < 1_000,
      );
    await Promise.allSettled(arriving.map(({ finished }) => finished));
    const { violations } = await (window as unknown as { axe: typeof import('axe-core') }).axe.run(where);
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes }) => `${id} ${nodes[0]!.html}`);
  }, places);
  expect(faults, page.url()).toEqual([]);
}
