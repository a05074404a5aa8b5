import { type Html, html } from './html.ts';

/** A picture that stands as an icon. The class gives its size on screen. */
export const ic = (name: string, size = ''): Html =>
  html`<img class="ic ${size}" src="icons/${name}.png" alt="" width="48" height="48">`;

/** By the index of an earthly branch. */
export const ANIMAL_ICON = 'rat ox tiger rabbit dragon snake horse goat monkey rooster dog pig'.split(' ');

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
