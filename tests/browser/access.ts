import { readFileSync } from 'node:fs';
import { expect, type Locator, type Page } from '@playwright/test';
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

interface Hearing {
  heard: string[];
  nameOf: (element: Element) => string;
}

/** In the page: keeps what a screen reader says of its own accord, which is what gets the focus and what a status tells. */
export function listenIn(): void {
  const heard: string[] = [];
  const nameOf = (element: Element): string =>
    [element.ariaLabel || element.textContent, element.ariaPressed, element.ariaCurrent, element.ariaExpanded].join();
  Object.assign(window, { heard, nameOf });
  document.addEventListener('focusin', ({ target }) => heard.push(nameOf(target as Element)));
  new MutationObserver(changes => {
    for (const { target } of changes) {
      const element = target instanceof Element ? target : target.parentElement;
      const status = element?.closest('[role="status"], [role="alert"], [aria-live]');
      const words = status?.textContent?.trim();
      if (words) heard.push(words);
    }
  }).observe(document, { childList: true, subtree: true, characterData: true, attributeFilter: ['hidden'] });
}

/** Presses a control by key: something is heard that is neither the control as it was nor the title that stood there. */
export async function expectHeard(page: Page, control: Locator): Promise<void> {
  const known = await control.evaluate((element: HTMLElement) => {
    const { heard, nameOf } = window as unknown as Hearing;
    element.focus();
    heard.length = 0;
    return [element, document.querySelector('h1')!].map(nameOf);
  });
  await page.keyboard.press('Enter');
  const news = () => page.evaluate(() => (window as unknown as Hearing).heard);
  await expect.poll(async () => (await news()).filter(words => !known.includes(words)), known[0]).not.toEqual([]);
}
