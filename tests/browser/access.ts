import { expect, type Page } from '@playwright/test';
import { expectWhole } from './app.ts';

/** The screen as it stands, and an open sheet, hold nothing that shuts somebody out. */
export async function expectAccessible(page: Page, places = '#view, #sheet'): Promise<void> {
  await expectWhole(page);
  if (!(await page.evaluate(() => 'axe' in window)))
    await page.addScriptTag({ path: 'node_modules/axe-core/axe.min.js' });
  const faults = await page.evaluate(async where => {
    const { violations } = await (window as unknown as { axe: typeof import('axe-core') }).axe.run(where);
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes }) => `${id} ${nodes[0]!.html}`);
  }, places);
  expect(faults, page.url()).toEqual([]);
}
