import { ads } from './ads/index.ts';
import { almanac } from './almanac/index.ts';
import { animals } from './animals/index.ts';
import { ask } from './ask/index.ts';
import { astrology } from './astrology/index.ts';
import { brief } from './brief/index.ts';
import { calendar } from './calendar/index.ts';
import { cat } from './cat/index.ts';
import { chat } from './chat/index.ts';
import { cheer } from './cheer/index.ts';
import { concern } from './concern/index.ts';
import { daycard } from './daycard/index.ts';
import { fairy } from './fairy/index.ts';
import { folk } from './folk/index.ts';
import { group } from './group/index.ts';
import { habits } from './habits/index.ts';
import { home } from './home/index.ts';
import { invite } from './invite/index.ts';
import { journal } from './journal/index.ts';
import { life } from './life/index.ts';
import { match } from './match/index.ts';
import { names } from './names/index.ts';
import { people } from './people/index.ts';
import { reading } from './reading/index.ts';
import { reports } from './reports/index.ts';
import { saju } from './saju/index.ts';
import { settings } from './settings/index.ts';
import { sharing } from './sharing/index.ts';
import type { Owner } from './shell/owner.ts';
import { shop } from './shop/index.ts';
import { sound } from './sound/index.ts';
import { study } from './study/index.ts';
import { tarot } from './tarot/index.ts';
import { wrap } from './wrap/index.ts';

/** The only list of all features, by name: what needs an order has a rank. */
export const OWNERS: readonly Owner[] = [
  ads,
  almanac,
  animals,
  ask,
  astrology,
  brief,
  calendar,
  cat,
  chat,
  cheer,
  concern,
  daycard,
  fairy,
  folk,
  group,
  habits,
  home,
  invite,
  journal,
  life,
  match,
  names,
  people,
  reading,
  reports,
  saju,
  settings,
  sharing,
  shop,
  sound,
  study,
  tarot,
  wrap,
];
