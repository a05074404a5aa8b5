/*
 * Checks that the cheer cards fill the space reserved for them, by measuring the block before and
 * after their file arrives.
 */
import { MINA } from '../mina.ts';
import { expect, expectWhole, holdBack, known, openApp, test } from './app.ts';

test('the cheer cards take the room that was kept for them, show any name, and move their dots', async ({ page }) => {
  const deliver = await holdBack(page, '**/ko_cheer-*.js');
  // The opening is not awaited yet, so that the space can be measured while the cards are still
  // held back. It is awaited once they are delivered.
  const opened = openApp(page, { state: known({ people: [{ ...MINA, name: 'A$&B <i>' }] }) });
  // What lies above may still be loading, so the block is measured by its own height.
  const height = () => document.querySelector('.bigms')?.previousElementSibling?.getBoundingClientRect().height;
  const room = async () => (await page.waitForFunction(height)).jsonValue();
  const kept = await room();
  await expect(page.locator('.cheer')).toHaveCount(0);
  deliver();
  await opened;
  await expect(page.locator('.cheer-me small')).toHaveText(['A$&B <i>님만의 빛', '3 / 8']);
  expect(await room()).toBe(kept);
  await expectWhole(page);
  await page.locator('.cheer-mission').scrollIntoViewIfNeeded();
  await expect(page.locator('#advdots .on:nth-child(5)')).toHaveCount(1);
});
