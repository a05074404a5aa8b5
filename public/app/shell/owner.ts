import type { Html } from './html.ts';
import type { LazyTexts } from './language.ts';

export interface ViewResult {
  html: Html;
  /** Route of the top bar's back link; without one the top bar shows the logo. */
  back?: string;
  title?: string;
  /** The logo bar even where `back` is set. */
  logo?: boolean;
  noTabs?: boolean;
}

/** Gets what follows the first "-" of the route. */
export type View = (argument: string) => ViewResult;
/** A tap's value is that of the attribute that brought it here. */
export type Tap = (value: string, control: HTMLElement) => unknown;
type Field = HTMLInputElement | HTMLSelectElement;

/** What a feature brings to the shell. The shell keeps the order, the owner brings the functions. */
export interface Owner {
  /** By route name. A screen with texts of its own is drawn once they are loaded. */
  routes?: Record<string, View | { view: View; needs: LazyTexts<unknown> }>;
  /** By action attribute, without "data-": `hit` for data-hit. A control carries one action attribute. */
  attrs?: Record<string, Tap>;
  /** By the value of data-act. */
  acts?: Record<string, Tap>;
  /** By the id of a form; the page's own submission is cancelled. */
  forms?: Record<string, (form: HTMLFormElement, button: HTMLElement | null) => unknown>;
  /** By the id of a form, else by the name or id of the changed field. */
  changes?: Record<string, (field: Field) => unknown>;

  /** Once at start-up, before the first screen: listeners and the like. */
  start?: () => void;
  /** Once after the first screen stands. */
  started?: () => void;
  /** After the screen of another day stands, in an app that stayed open over night. */
  newDay?: () => void;
  /** Before a screen is drawn. `last` is the route drawn before, empty at first. */
  before?: (route: string, last: string) => void;
  /** After a screen stands on the page; called for redraws too. */
  drawn?: (route: string, last: string) => void;
  /** When the route changes: close what lies over the old screen, be silent. */
  left?: () => void;

  /** Buttons at the right of the logo bar. */
  bar?: () => Html;
  /** Stands above every screen. */
  banner?: () => Html | null;
  /** Closes an open layer over the page and says so; asked by the back button, in the owners' order. */
  closeLayer?: () => boolean;
  /** Takes the back button's press for a screen with steps of its own. */
  back?: () => boolean;
}

/** One table out of all owners'; two owners of one name are a mistake. */
export function joined<T>(tables: readonly (Record<string, T> | undefined)[]): Map<string, T> {
  const all = new Map<string, T>();
  for (const [name, value] of tables.flatMap(table => Object.entries(table ?? {}))) {
    if (all.has(name)) throw new Error(`"${name}" has two owners`);
    all.set(name, value);
  }
  return all;
}
