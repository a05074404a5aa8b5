import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { expect } from './app.ts';
import { cached, givePhone, phoneCalls } from './phone.ts';

/** A phone that takes pictures into its cache. Call it before the page opens. */
export const giveSharingPhone = (page: Page) =>
  givePhone(page, { 'Filesystem.writeFile': { uri: 'file:///cache/a.jpg' } });

/** Presses a control and gives what reaches the phone's share sheet, with the name and size of its picture. */
export async function sharedBy(page: Page, control = '#sharefab') {
  const before = (await phoneCalls(page, 'Share')).length;
  await page.locator(control).click();
  await expect.poll(() => phoneCalls(page, 'Share')).toHaveLength(before + 1);
  const { text, url, files } = (await phoneCalls(page, 'Share')).at(-1)!.options as Record<string, string>;
  // Android joins the two, so a text that holds its link goes alone.
  if (!files) return { text, url: url ?? text!.match(/https?:\S+/)?.[0] };
  const { path, data } = (await cached(page)).at(-1)!.options;
  const { width, height } = await sharp(Buffer.from(data as string, 'base64')).metadata();
  return { text, picture: `${path} ${width}×${height}` };
}
