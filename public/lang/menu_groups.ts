import type { MenuKey } from './ko_menu.ts';

/** Which menus stand together on the all-fortunes screen. */
const GROUPS = {
  almanac: ['kaiun', 'tenchu', 'kyusei', 'calendar'],
  daily: ['destiny', 'cards3', 'journal', 'level'],
  study: ['learn', 'saju', 'oheng', 'calendar'],
  flow: ['lifegraph', 'timemachine', 'turning'],
  birth: [
    'today',
    'tomorrow',
    'month',
    'year',
    'saju',
    'oheng',
    'love',
    'money',
    'business',
    'career',
    'study',
    'people',
    'family',
    'travel',
    'condition',
    'calendar',
    'tojeong',
    'dangsaju',
    'jami',
  ],
  animals: ['tti', 'lucky', 'zodiac', 'samjae', 'direction', 'sonday'],
  stars: ['natal', 'star', 'big3', 'starmatch', 'synastry', 'transit', 'astroyear', 'astromission', 'astroai'],
  names: ['name', 'namematch', 'naming'],
  match: ['match', 'starmatch', 'namematch'],
  cards: ['ask', 'tarot5', 'tarot', 'iching', 'dream'],
  fun: ['bio', 'lifenum', 'face'],
  reports: ['rpt_newyear', 'rpt_match', 'premium'],
} satisfies Record<string, MenuKey[]>;

interface MenuGroup {
  title: string;
  keys: MenuKey[];
}

/** The groups that a language names, in its order. */
export const menuGroups = (titles: { [G in keyof typeof GROUPS]?: string }): MenuGroup[] =>
  Object.entries(titles).map(([group, title]) => ({ title, keys: GROUPS[group as keyof typeof GROUPS] }));
