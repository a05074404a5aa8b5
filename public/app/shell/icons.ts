import { pad } from './date.ts';
import { type Html, html } from './html.ts';

/** Pictures only decorate. They load lazily even at the top, since asking for them delays a screen's first frame. */
const img = (attributes: Html): Html => html`<img ${attributes} alt="" loading="lazy">`;

/** A file of `img/`; the size is in pixels. */
export const picture = (file: string, width: number, height = width): Html =>
  img(html`src="img/${file}" width="${width}" height="${height}"`);

/** A picture that stands as an icon. The class gives its size on screen. */
export const ic = (name: string, size = ''): Html => img(html`class="ic ${size}" src="icons/${name}.png"`);

/** A file of `img/` in the size of a menu's icon; that icon takes its place if it can't be loaded. */
export const art = (file: string, icon: string): Html => img(html`class="ic q" src="img/${file}" data-icon="${icon}"`);

/** A picture that fails gives way to the icon it names; with an empty name it is removed. */
export function replaceArt({ target }: Event): void {
  if (!(target instanceof HTMLImageElement) || target.dataset.icon === undefined) return;
  if (target.dataset.icon) target.src = `icons/${target.dataset.icon}.png`;
  else target.remove();
  delete target.dataset.icon;
}

/** A tray with an arrow out of it, in the colour of the text. */
export const SHARE_SIGN = html`<svg class="sharesign" viewBox="0 0 24 24" aria-hidden="true"><path d="M12 15V4M8 8l4-4 4 4M5 13v6h14v-6"/></svg>`;

/** By the index of an earthly branch. */
export const ANIMAL_ICON = 'rat ox tiger rabbit dragon snake horse goat monkey rooster dog pig'.split(' ');

export const ttiArt = (animal: number): string => `tti/a${pad(animal)}.jpg`;

/** The style class of each element's colour. */
export const EL_CLASS = ['wood', 'fire', 'earth', 'metal', 'water'] as const;

export const CAT_ICON = {
  total: 'crystal_ball',
  love: 'red_heart',
  money: 'money_bag',
  business: 'office_building',
  career: 'briefcase',
  study: 'graduation_cap',
  people: 'handshake',
  family: 'house_with_garden',
  travel: 'airplane',
  condition: 'battery',
} as const;
