/*
 * Ties each kind of free reading to the product key that `rptCta` offers beneath it; an empty or
 * omitted key gives the general offer of the shop.
 */
import { CAT_RPT, isConcern } from '../../concern.ts';
import type { Category } from '../../fortune.ts';
import type { Period, Person } from '../shell/person.ts';
import { rptCta } from './cta.ts';

export const underFortune = (_: Person, period: Period) => rptCta(period === 'year' ? 'newyear' : '');
export const underLuck = (_: Person, cat: Category) => rptCta(CAT_RPT[cat]);
/**
 * A concern that is absent or unknown falls back to the general offer.
 */
export const underTarot = (_: Person, concern?: string) => rptCta(isConcern(concern) ? concern : '');
export const underMatch = (_: Person) => rptCta('match');
export const underSign = (_: Person) => rptCta();
export const underChart = (_: Person) => rptCta('all');
