import type { MenuKey } from '../../lang/ko_menu.ts';
import type { Html } from '../shell/html.ts';
import { ANIMAL_ICON, art, ttiArt } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import { rdOn } from '../shell/offers.ts';
import { active, periodPillar, sajuOf } from '../shell/person.ts';
import { paidOff } from '../shell/routes.ts';

export type { MenuKey };

type Entry = readonly [icon: string, route: string];

/** Every reading of the app. Year and animal sign get the icon of the animal in question. */
const MENU_DEF: Record<MenuKey, Entry> = {
  today: ['crystal_ball', 'fortune-today'],
  tomorrow: ['sunrise', 'fortune-tomorrow'],
  month: ['crescent_moon', 'fortune-month'],
  year: ['rat', 'fortune-year'],
  love: ['red_heart', 'luck-love-today'],
  money: ['money_bag', 'luck-money-today'],
  business: ['office_building', 'luck-business-today'],
  career: ['briefcase', 'luck-career-today'],
  study: ['graduation_cap', 'luck-study-today'],
  people: ['handshake', 'luck-people-today'],
  family: ['house_with_garden', 'luck-family-today'],
  travel: ['airplane', 'luck-travel-today'],
  condition: ['battery', 'luck-condition-today'],
  saju: ['scroll', 'saju'],
  oheng: ['yin_yang', 'oheng'],
  tti: ['rat', 'tti'],
  star: ['milky_way', 'star'],
  match: ['two_hearts', 'match'],
  calendar: ['spiral_calendar', 'calendar'],
  friends: ['busts_in_silhouette', 'people'],
  premium: ['gem_stone', 'premium'],
  learn: ['books', 'learn'],
  destiny: ['spiral_calendar', 'destiny'],
  cards3: ['glowing_star', 'cards3'],
  journal: ['pencil', 'journal'],
  level: ['chart_increasing', 'level'],
  tarot5: ['crystal_ball', 'tarot5'],
  lucky: ['four_leaf_clover', 'lucky'],
  zodiac: ['glowing_star', 'zodiac'],
  lifegraph: ['chart_increasing', 'lifegraph'],
  timemachine: ['milky_way', 'timemachine'],
  turning: ['compass', 'turning'],
  samjae: ['fire', 'samjae'],
  direction: ['compass', 'direction'],
  sonday: ['spiral_calendar', 'sonday'],
  big3: ['milky_way', 'big3'],
  starmatch: ['glowing_star', 'starmatch'],
  name: ['pencil', 'name'],
  namematch: ['two_hearts', 'namematch'],
  naming: ['scroll', 'naming'],
  iching: ['yin_yang', 'iching'],
  tarot: ['sparkles', 'tarot'],
  dream: ['crescent_moon', 'dream'],
  bio: ['battery', 'bio'],
  lifenum: ['input_numbers', 'lifenum'],
  tojeong: ['scroll', 'soon-tojeong'],
  dangsaju: ['scroll', 'soon-dangsaju'],
  jami: ['glowing_star', 'soon-jami'],
  face: ['busts_in_silhouette', 'soon-face'],
  kaiun: ['spiral_calendar', 'kaiun'],
  tenchu: ['crescent_moon', 'tenchu'],
  kyusei: ['compass', 'kyusei'],
  rpt_newyear: ['gem_stone', 'rpt-newyear'],
  rpt_match: ['two_hearts', 'rpt-match'],
  all: ['four_leaf_clover', 'all'],
  ask: ['crystal_ball', 'ask'],
  natal: ['milky_way', 'natal'],
  transit: ['crescent_moon', 'soon-transit'],
  astroyear: ['sunrise', 'soon-astroyear'],
  synastry: ['two_hearts', 'soon-synastry'],
  astroai: ['crystal_ball', 'soon-astroai'],
  astromission: ['glowing_star', 'soon-astromission'],
};

/** The menu as it stands today for this person, in this language and build. */
export function MENU_DEF2(): Map<string, Entry> {
  const person = active();
  const animal = person ? sajuOf(person).pillars.year.branch : 0;
  const menu: Record<MenuKey, Entry> = {
    ...MENU_DEF,
    year: [ANIMAL_ICON[periodPillar('year').branch]!, MENU_DEF.year[1]],
    tti: [ANIMAL_ICON[animal]!, MENU_DEF.tti[1]],
    ...(rdOn() && { face: [MENU_DEF.face[0], 'reading'] }),
  };
  return new Map(Object.entries(menu).filter(([, [, route]]) => !paidOff(route)));
}

/** The labels, in the order in which the chat proposes menus. */
export const MENU_ALL = (): Partial<Record<MenuKey, string>> => ({
  ...L.MENU,
  ...L.MENU_MORE,
  ...L.MENU_DAILY,
  ...L.MENU_LIFE,
  ...L.MENU_TAROT,
  ...L.MENU_TTI,
  ...L.MENU_ASTRO,
  ...L.MENU_ASK,
});

/* --- pictures --- */

/** The quick menu of the home screen has pictures of its own, which stand for its readings everywhere. */
const QUICK_ART = ['today', 'saju', 'money', 'love', 'career', 'match', 'tti'];

/** The picture of a menu. The animal signs show the person's own. */
export function mic(key: string, icon: string): Html {
  const person = active();
  if (key === 'tti' && person && !person.example) return art(ttiArt(sajuOf(person).pillars.year.branch), icon);
  if (key === 'tarot5') return art('quick/q_tarot.png', icon);
  return art(QUICK_ART.includes(key) ? `quick/q_${key}.png` : `menu/${key}.png`, icon);
}
