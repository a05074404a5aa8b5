import { brief } from './brief/index.ts';
import { calendar } from './calendar/index.ts';
import { habits } from './habits/index.ts';
import { home } from './home/index.ts';
import { journal } from './journal/index.ts';
import { life } from './life/index.ts';
import { people } from './people/index.ts';
import { saju } from './saju/index.ts';
import { settings } from './settings/index.ts';
import type { Owner } from './shell/owner.ts';
import { study } from './study/index.ts';

/** The only list of all features; layers over the page close in this order. */
export const OWNERS: readonly Owner[] = [brief, people, saju, study, habits, calendar, journal, life, home, settings];
