// What is the same about the 22 cards in every language, by card number.

import { pad } from '../shell/date.ts';

export const ROMAN22 = '0 I II III IV V VI VII VIII IX X XI XII XIII XIV XV XVI XVII XVIII XIX XX XXI'.split(' ');

/** The middle of the empty name band at the foot of each picture, in per cent of its height. */
export const T5_BAND = [
  92.4, 91.9, 90.0, 89.1, 90.1, 91.3, 93.6, 89.9, 91.3, 90.6, 91.1, 90.6, 92.9, 90.5, 91.8, 90.5, 89.1, 91.7, 92.9,
  91.9, 89.9, 92.8,
];

/** The icon that stands for a card when its picture can't be loaded. */
export const EMBLEMS = [
  'dog',
  'sparkles',
  'scroll',
  'four_leaf_clover',
  'office_building',
  'graduation_cap',
  'two_hearts',
  'horse',
  'tiger',
  'compass',
  'yin_yang',
  'handshake',
  'crystal_ball',
  'snake',
  'artist_palette',
  'locked',
  'fire',
  'glowing_star',
  'crescent_moon',
  'sunrise',
  'bell',
  'milky_way',
];

/** The card's file in `img/`, 560 × 920 px. */
export const cardPicture = (card: number): string => `tarot/t${pad(card)}.jpg`;
