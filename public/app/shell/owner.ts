import type { Concern } from '../../concern.ts';
import type { Category } from '../../fortune.ts';
import type { Html, Piece } from './html.ts';
import type { Period, Person } from './person.ts';

/* --- screens --- */

export interface ViewResult {
  html: Html;
  /** Route of the top bar's back link; without one the top bar shows the logo. */
  back?: string;
  title?: string;
  /** The logo bar even where `back` is set. */
  logo?: boolean;
  noTabs?: boolean;
  /** Once the markup stands; `anew` is false for a redraw. What it starts hangs on `screenSignal()`. */
  drawn?: (anew: boolean) => unknown;
  /** While this says so, only the screen's own `redraw` draws it again: it holds a camera, a film, a payment frame. */
  holds?: () => boolean;
  /** What the share button does here. */
  share?: () => unknown;
}

/** Gets what follows the first "-" of the route. */
export type View = (argument: string) => ViewResult;

/** Code or texts that come on first use. A route's need is told the route's argument. */
export interface Need {
  ready(argument?: string): boolean;
  load(argument?: string): Promise<unknown>;
}

export type Tab = 'home' | 'fortune' | 'saju' | 'match' | 'more';
/** May depend on the route's argument. */
export type Fact = boolean | ((argument: string) => boolean);

export interface Route {
  view: View;
  needs?: Need;
  /** The tab that is marked; home without one. */
  tab?: Tab;
  /** A shared link opens it for somebody who has entered nothing yet. */
  guest?: Fact;
  /** It needs no person. */
  open?: boolean;
  /** It wears the night look. */
  night?: Fact;
  /** The build without paid screens leaves it out. */
  paid?: boolean;
  /** The route whose screen is shown in its place, where this language or build doesn't offer it. */
  instead?: (argument: string) => string | false;
}

/* --- blocks --- */

/** The places where one feature puts blocks on another's screen, and what a block is told there. */
export interface Slots {
  home: [person: Person];
  /** Beside the cat on the home screen, wherever that is carried. */
  beside: [person: Person];
  fortune: [person: Person, period: Period];
  luck: [person: Person, cat: Category, period: Period];
  saju: [person: Person];
  /** Below the day's tarot spread, with the concern that its theme stands for. */
  tarot: [person: Person, concern: string | undefined];
  /** The couple match: ways to match with others above it, offers below. */
  match: [person: Person];
  /** Below an animal sign's fortune. */
  tti: [person: Person];
  /** Below the counsel, with the concern that is chosen. */
  counsel: [concern: Concern | null];
  /** Below the things of the lucky draw. */
  lucky: [element: number];
  /** Rows of the user's own page. */
  more: [person: Person];
  /** Rows of the bell's sheet. */
  bell: [person: Person];
  /** Buttons at the right of the logo bar, also where there is nobody yet. */
  bar: [person: Person | null];
  /** Above and below every screen. */
  top: [route: string];
  end: [route: string];
}

export type Block<Told extends unknown[]> = (...told: Told) => Piece;
/** By rank, the lowest first. */
export type Ranked<T> = Record<number, T>;

/* --- a feature --- */

/** A tap's value is that of the attribute that brought it here. */
export type Tap = (value: string, control: HTMLElement, event: Event) => unknown;
type Field = HTMLInputElement | HTMLSelectElement;
/** Told the screen that is really shown, which needn't be the address's, and the one before it; at first that is empty. */
type Step = (route: string, last: string) => unknown;

interface Hooks {
  /** Once at start-up, before the first screen: listeners and the like. */
  start: () => unknown;
  /** Once after the first drawing. */
  started: () => unknown;
  /** After the screen of another day stands, in an app that stayed open over night. */
  newDay: () => unknown;
  /** Before a screen is made. */
  before: Step;
  /** The language has changed; the screen is redrawn next. */
  langChanged: () => unknown;
  /** A text begins to be read aloud, or all speaking has ended. */
  speaking: (on: boolean) => unknown;
  /** A notification was tapped and its screen comes next; `auto` asks for that to be read aloud. */
  notified: (auto: boolean) => unknown;
  /** A person is about to be deleted; what this changes in the state is saved with that. */
  deleting: (id: string) => unknown;
  /** All is deleted: forget what is kept in memory or beside the state. */
  wiped: () => unknown;
  /** For testers: let what happens once a day happen again. It is saved afterwards. */
  testReset: () => unknown;
}

/** What a feature brings to the shell. The shell keeps the order, the owner brings the functions. */
export interface Owner extends Partial<Hooks> {
  /** By route name; or by a whole route, which then comes before its name. */
  routes?: Record<string, Route>;
  /** By action attribute, without "data-": `hit` for data-hit. It decides where the control has no data-act. */
  attrs?: Record<string, Tap>;
  /** By the value of data-act. */
  acts?: Record<string, Tap>;
  /** By the id of a form; the page's own submission is cancelled. */
  forms?: Record<string, (form: HTMLFormElement, button: HTMLElement | null) => unknown>;
  /** By the id of a form, else by the name or id of the changed field. */
  changes?: Record<string, (field: Field) => unknown>;

  blocks?: { [S in keyof Slots]?: Ranked<Block<Slots[S]>> };
  /** Cards of home's big menu, by the key under which the user's own order knows them. */
  cards?: Record<string, { rank: number; card: Block<[Person]> }>;

  /** After a screen's first markup stands on the page; for redraws too. */
  drawn?: Ranked<Step>;
  /** After it stands in its full length, with all its blocks. */
  whole?: Ranked<Step>;
  /** Takes the back button's press for a screen with steps of its own. */
  back?: () => boolean | undefined;
}

/* --- all of them --- */

let all: readonly Owner[] = [];

export const owners = (): readonly Owner[] => all;

export function setOwners(features: readonly Owner[]): void {
  all = features;
}

/** One table out of all owners'; two owners of one name are a mistake. */
export function joined<T>(tableOf: (owner: Owner) => Record<string, T> | undefined): Map<string, T> {
  const table = new Map<string, T>();
  for (const [name, value] of all.flatMap(owner => Object.entries(tableOf(owner) ?? {}))) {
    if (table.has(name)) throw new Error(`"${name}" has two owners`);
    table.set(name, value);
  }
  return table;
}

export const byRank = <T>(tables: readonly (Ranked<T> | undefined)[]): [rank: number, entry: T][] =>
  tables
    .flatMap(table => Object.entries(table ?? {}).map(([rank, entry]): [number, T] => [Number(rank), entry]))
    .sort(([a], [b]) => a - b);

/** One feature's failure stops nobody else. */
export function guarded<T>(run: () => T): T | undefined {
  try {
    const result = run();
    if (result instanceof Promise) result.catch(console.error);
    return result;
  } catch (error) {
    console.error(error);
  }
}

export function tell<H extends keyof Hooks>(hook: H, ...news: Parameters<Hooks[H]>): void {
  for (const owner of all) guarded(() => (owner[hook] as ((...news: unknown[]) => unknown) | undefined)?.(...news));
}

export function runSteps(kind: 'drawn' | 'whole', route: string, last: string): void {
  for (const [, step] of byRank(all.map(owner => owner[kind]))) guarded(() => step(route, last));
}
