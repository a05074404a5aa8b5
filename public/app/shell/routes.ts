import { CONFIG } from '../../config.ts';
import { type Fact, owners, type Route } from './owner.ts';
import { active, nobody, setGuest } from './person.ts';

// Which screen an address leads to. The shell knows two of them: home, and the first questions.

export const routeName = (route: string): string => route.split('-', 1)[0]!;
const argumentOf = (route: string): string => route.slice(routeName(route).length + 1);

const owned = (key: string): Route | undefined =>
  owners().find(({ routes }) => routes && Object.hasOwn(routes, key))?.routes?.[key];

const entryOf = (route: string): Route | undefined => owned(route) ?? owned(routeName(route));

/** Whether this build leaves the route's screen out. */
export const paidOff = (route: string): boolean => CONFIG.NO_PAY && !!entryOf(route)?.paid;

export const holdsFor = (fact: Fact | undefined, argument: string): boolean =>
  typeof fact === 'function' ? fact(argument) : !!fact;

export interface Target extends Route {
  route: string;
  argument: string;
}

/** The screen that is really shown for a route. From here on a guest is active, if that screen welcomes one. */
export function targetOf(route: string): Target {
  const entry = entryOf(route);
  if (!entry || paidOff(route)) return targetOf('home');
  const argument = argumentOf(route);
  const other = entry.instead?.(argument);
  if (other) return targetOf(other);
  setGuest(holdsFor(entry.guest, argument) && nobody());
  return active() || entry.open ? { ...entry, route, argument } : targetOf('wiz');
}

/** Brings what the screen of a route needs. A failure is left to whoever opens it. */
export function prepare(route: string): void {
  const needs = entryOf(route)?.needs;
  needs?.load(argumentOf(route)).catch(() => {});
}
