import type { Page } from '@playwright/test';
import { screensOf } from '../../tools/screens.mjs';
import { MINA } from '../mina.ts';
import { expectAccessible, expectHeard, listenIn } from './access.ts';
import { expect, expectWhole, known, openApp, test, visit } from './app.ts';
import { order } from './orders.ts';

// Walks every route in every language and looks for what no single journey would notice. LOOK=dark and SIZE=2 walk in
// the dark and at the largest text size, ROUTES=a,b only there.

/** They travel with an action and need no handler. */
const ARGUMENTS =
  'theme icon id k v i d y m b c p q to key order prod who gold ok tier say vc fairy marks pose stop count cn ivg'.split(
    ' ',
  );

interface Controls {
  routes: string[];
  acts: string[];
  attrs: string[];
  forms: string[];
}
const controlsOf = (page: Page): Promise<Controls> =>
  page.evaluate(() => (window as unknown as { controls: () => Controls }).controls());

/** Also those far down, which wait to be scrolled to. Fails for one that can't be shown. */
const loadPictures = (page: Page) =>
  page.evaluate(() =>
    Promise.all(Array.from(document.images, image => Object.assign(image, { loading: 'eager' }).decode())),
  );

/** The actions, forms and texts of the screen as it stands. */
const inspect = (page: Page) =>
  page.evaluate(() => {
    const all = [...document.querySelectorAll<HTMLElement>('body *')];
    // Korean names are suggested in every language, and marked as Korean.
    const page = document.body.cloneNode(true) as HTMLElement;
    for (const korean of page.querySelectorAll('[lang="ko"]')) korean.remove();
    const shown = page.textContent;
    const labels = [...page.querySelectorAll('*')].flatMap(element =>
      ['aria-label', 'placeholder', 'title'].map(name => element.getAttribute(name)),
    );
    return {
      data: all.flatMap(element => Object.entries(element.dataset)),
      forms: [...document.forms].map(form => form.id),
      words: `${shown}\n${labels.join('\n')}`,
      width: document.documentElement.scrollWidth,
      wide: all
        .filter(
          element =>
            element.getBoundingClientRect().right > innerWidth + 1 && element.closest('[data-scroll]') === null,
        )
        .map(element => element.className),
    };
  });

const heardAt = (page: Page) =>
  page.evaluate(() => ({
    focus: document.activeElement!.textContent,
    view: document.getElementById('view')!.textContent,
  }));

async function isNews(page: Page, before: Awaited<ReturnType<typeof heardAt>>): Promise<boolean> {
  const now = await heardAt(page);
  return now.focus !== before.focus || now.view === before.view;
}

const PEOPLE = {
  ko: MINA,
  ja: { ...MINA, name: 'さくら', city: 'jp13' },
  en: { ...MINA, name: 'Alex', city: 'newyork' },
};

for (const lang of ['ko', 'ja', 'en'] as const) {
  test(`every screen in ${lang} is whole`, async ({ page }) => {
    test.setTimeout(240_000);
    const settings = { timeRule: 'mean', ziRule: 'unified', notify: false, size: Number(process.env.SIZE ?? 0) };
    const orders = [order('qz1', 'newyear')];
    await openApp(page, {
      state: known({
        lang,
        people: [PEOPLE[lang]],
        orders,
        settings: { ...settings, theme: process.env.LOOK ?? 'light' },
      }),
    });
    const { routes, acts, attrs, forms } = await controlsOf(page);
    const faults: string[] = [];
    let before = await heardAt(page);
    for (const route of process.env.ROUTES?.split(',') ?? screensOf(routes)) {
      await visit(page, route);
      // A listener must notice that another screen stands there. Some routes lead to the same.
      await expect.poll(() => isNews(page, before), `what is heard at #${route}`).toBe(true);
      before = await heardAt(page);
      await expectWhole(page);
      await loadPictures(page);
      await expectAccessible(page);
      const screen = await inspect(page);
      const fault = (what: string) => faults.push(`#${route}: ${what}`);
      for (const [name, value] of screen.data) {
        if (name === 'act' ? !acts.includes(value!) : !ARGUMENTS.includes(name) && !attrs.includes(name))
          fault(`data-${name}="${value}" has no handler`);
      }
      for (const form of screen.forms) if (!forms.includes(form)) fault(`form "${form}" has no handler`);
      if (lang !== 'ko') for (const word of screen.words.match(/.*[가-힣].*/g) ?? []) fault(`Korean: ${word}`);
      if (/undefined|\[object|NaN/.test(screen.words)) fault('a value is missing in a text');
      if (screen.width > 360) fault(`${screen.width} px wide: ${screen.wide.slice(0, 3).join(', ')}`);
    }
    expect(faults).toEqual([]);
  });
}

/** Presses that are answered on the same screen, each with its control. */
const ANSWERED = {
  calendar: '.monthbar button',
  cards3: '[data-card3]',
  'fortune-today': '[href="#fortune-tomorrow"]',
  learn: '[href="#learn-basics"]',
  match: '[href="#match-p2"]',
  name: '#nameform button',
  namematch: '#nmform button',
  dream: '#dreamform button',
  premium: '[data-act="cnjump"]',
  tti: '[href="#tti-5"]',
};

test('what a press brings is heard, though the title stays', async ({ page }) => {
  await page.addInitScript(listenIn);
  await openApp(page, { state: known({ people: [MINA, { ...MINA, id: 'p2', name: '지호' }] }) });
  for (const [route, control] of Object.entries(ANSWERED)) {
    await visit(page, route);
    await expectHeard(page, page.locator(control).first());
  }
});
