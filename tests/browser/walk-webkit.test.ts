import { screensOf } from '../../tools/screens.mjs';
import { MINA } from '../mina.ts';
import { known } from './app.ts';
import { order } from './orders.ts';
import { expect, test } from './webkit.ts';

test.use({ still: true });

const PEOPLE = {
  ko: MINA,
  ja: { ...MINA, name: 'さくら', city: 'jp13' },
  en: { ...MINA, name: 'Alex', city: 'newyork' },
};

/** What no other browser would show. A field with letters below 16 px makes an iPhone zoom in. */
async function inspect() {
  const pictures = Array.from(document.images, image => Object.assign(image, { loading: 'eager' }));
  await Promise.allSettled(pictures.map(image => image.decode()));
  const fields = document.querySelectorAll(
    'textarea, select, input:not([type="range"], [type="checkbox"], [type="radio"])',
  );
  const { scrollWidth } = document.documentElement;
  return [
    ...pictures.filter(({ naturalWidth }) => !naturalWidth).map(({ src }) => `${src} is missing`),
    ...Array.from(fields, field => getComputedStyle(field).fontSize)
      .filter(size => Number.parseFloat(size) < 16)
      .map(size => `a field has letters of ${size}`),
    ...(scrollWidth > 360 ? [`${scrollWidth} px wide`] : []),
  ];
}

for (const lang of ['ko', 'ja', 'en'] as const) {
  test(`every screen in ${lang} fits a phone with WebKit`, async ({ webkit }) => {
    test.setTimeout(400_000);
    const orders = [order('qz1', 'newyear'), order('qz2', 'exam')];
    await webkit.open({ state: known({ lang, people: [PEOPLE[lang]], orders }) });
    const routes = await webkit.run(
      () => (window as unknown as { controls(): { routes: string[] } }).controls().routes,
    );
    const faults: string[] = [];
    for (const route of process.env.ROUTES?.split(',') ?? [...screensOf(routes), 'mine-qz2']) {
      await webkit.visit(route);
      for (const fault of await webkit.run(inspect)) faults.push(`#${route}: ${fault}`);
    }
    expect(faults).toEqual([]);
  });
}
