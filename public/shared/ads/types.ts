/** What the page's `Ads` object offers. */
export interface AdModule {
  /** The page runs in the phone's shell. */
  native: boolean;
  /** The shell has an ad service; else every call does nothing. */
  active: boolean;
  /** Once, at start-up. It asks for consent at once. */
  init(options: AdOptions): AdModule;
  /** The route now on screen; without one the last is judged again. */
  route(route?: string): unknown;
  /** Attaches the banner anew if its place or colour has changed, and always when forced. */
  replace(force?: boolean): unknown;
  /** Something may cover the page now, or no longer does. */
  overlayCheck(): unknown;
  /** Whether ads may be requested in this run. */
  ready(): Promise<boolean>;
  /** Known once `ready` has ended. Test ads are ready without it; real ones never come without it. */
  readonly consent?: boolean;

  /** The welcome of a cold start; false where the page has none. */
  boot(): boolean;
  /** A welcome or an app-open ad is under way. */
  busy(): boolean;
  /** Markup that names the sources of the welcome photos. */
  credits(): string;
  /** Shows the element, and lets it open the privacy options, where the law asks for them. */
  privacyRow(element?: HTMLElement | null): unknown;
  pause(ms?: number): boolean;
  unpause(): unknown;
  paused(): boolean;
  pauseLeftMs(): number;
  pauseEnabled(): boolean;
  fallback?: { show(): boolean; hide(): void; readonly on: boolean };
  readonly shown?: boolean;
  readonly lastRoute?: string;
}

/** Lengths are in CSS pixels. */
export interface AdOptions {
  /** Test ads, which are also used without a `real` unit. */
  test?: boolean;
  real?: string;
  testBanner?: string;
  size?: string;
  testSize?: string;
  tabbarId?: string;
  /** For a tab bar that can't be measured. */
  defaultMargin?: number;
  defaultBg?: string;
  /** Whether a screen may carry the banner. */
  want?(route: string): boolean;
  screen?(): string;
  onHeight?(height: number): void;
  /** Ids of the body's children that never count as overlays, and a test of the page's own. */
  overlay?: { skip?: RegExp; extra?(): boolean };

  welcome?: Welcome;
  appOpen?: { open?: string; inter?: string; gapMs?: number; loadTimeoutMs?: number };
  /** The screen must not get an app-open ad. */
  noAdScreen?(): boolean;
  fallback?: Fallback;
  adPauseEnabled?: boolean;
  adPauseMs?: number;
  /** Storage keys: for the end of a pause, and for the banner's settings, which other pages may read. */
  pauseKey?: string;
  shareKey?: string;
  /** Another page may have left its banner standing. */
  removeStaleFirst?: boolean;
  /** For a page that doesn't call `route` itself. */
  observe?: { relevant?(change: MutationRecord): boolean; overlaySig?(change: MutationRecord): boolean };
}

export interface Photo {
  /** The file's name, without its folder and ".webp". */
  f: string;
  fit?: string;
  pos?: string;
  by: string;
  url: string;
  place: string;
  /** The code of its licence. */
  src?: string;
}

export interface Welcome {
  on?: boolean;
  photos?: Photo[];
  dir?: string;
  slides?: boolean;
  slideMs?: number;
  totalMs?: number;
  /** How much longer it may wait for the ad. */
  holdMaxMs?: number;
  /** No ad, unless it is loaded when the welcome ends. */
  requireLoaded?: boolean;
  /** Markup before the title. */
  mark?: string;
  title?(name: string): string;
  sub?(): string;
  go?(): string;
  name?(): string;
  creditsTitle?(): string;
  licenseLabel?(): string;
  skip?(): boolean;
  /** Is handed a welcome that was skipped, to start it later. */
  defer?(start: () => void): void;
  onDone?(): void;
  onceKey?: string;
  indexKey?: string;
  /** One photo that comes so many starts in a row, before each of the others comes once. */
  feature?: { f: string; times: number; key?: string };
  cls?: string;
  creditsCls?: string;
  /** False: photos without app-open ads. */
  ad?: boolean;
}

/** A link of the page's own, where the network fills no banner. */
interface Fallback {
  pick?(): { href?: string; brand?: string; title?: string; note?: string; cta?: string } | null | undefined;
  retryMs?: number;
  retries?: number;
  /** With "1" stored under this key the network isn't asked at all. */
  testKey?: string;
  height?: number;
  id?: string;
  cls?: string;
  onClick?(href: string): void;
}

declare global {
  /** Absent when the ad script could not be loaded. */
  var Ads: AdModule | undefined;
}
