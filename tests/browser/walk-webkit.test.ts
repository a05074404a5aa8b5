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

for (const lang of ['ko', 'ja', 'en'] as const) {
  test(`every screen in ${lang} fits a phone with WebKit`, async ({ webkit }) => {
    test.setTimeout(240_000);
    await webkit.open({ state: known({ lang, people: [PEOPLE[lang]], orders: [order('qz1', 'newyear')] }) });
    const routes = await webkit.run(
      () => (window as unknown as { controls(): { routes: string[] } }).controls().routes,
    );
    const faults: string[] = [];
    for (const route of process.env.ROUTES?.split(',') ?? screensOf(routes)) {
      await webkit.visit(route);
      const { missing, width } = await webkit.run(async () => {
        const pictures = Array.from(document.images, image => Object.assign(image, { loading: 'eager' }));
        await Promise.allSettled(pictures.map(image => image.decode()));
        const missing = pictures.filter(({ naturalWidth }) => !naturalWidth).map(({ src }) => src);
        return { missing, width: document.documentElement.scrollWidth };
      });
      for (const picture of missing) faults.push(`#${route}: ${picture} is missing`);
      if (width > 360) faults.push(`#${route}: ${width} px wide`);
    }
    expect(faults).toEqual([]);
  });
}
