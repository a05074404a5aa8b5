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
} as const;

/** The app's table of menus is typed by the Korean labels, so a key without a menu fails there. */
type Grouped = (typeof GROUPS)[keyof typeof GROUPS][number];

interface MenuGroup {
  title: string;
  keys: readonly Grouped[];
}

/** The groups that a language names, in its order. */
export const menuGroups = (titles: { [G in keyof typeof GROUPS]?: string }): MenuGroup[] =>
  Object.entries(titles).map(([group, title]) => ({ title, keys: GROUPS[group as keyof typeof GROUPS] }));
