import { ask } from './bridge.ts';
import type { AdOptions } from './types.ts';

export let options: AdOptions = {};

export function configure(given: AdOptions): void {
  options = given;
}

export const isTest = (): boolean => !!options.test || !options.real;

export const state = {
  /** A banner has been requested and not removed since. */
  shown: false,
  /** It is hidden under an overlay. */
  hiddenOv: false,
  lastRoute: '',
  /** A welcome or an app-open ad is under way. */
  welBusy: false,
  /** Unix milliseconds. */
  pausedUntil: 0,
};

export const pauseLeftMs = (): number => Math.max(0, state.pausedUntil - Date.now());

/** Asked anew after every wait, so that the latest screen decides. */
export const wanted = (): boolean => !state.welBusy && !pauseLeftMs() && !!ask(() => options.want?.(state.lastRoute));

export const screenName = (): string => (options.screen ? (ask(() => options.screen?.()) ?? '?') : state.lastRoute);

/** Of the band that the banner takes, in px. */
export function setHeight(asked: number): void {
  const height = Math.max(0, asked);
  document.documentElement.style.setProperty('--ad-h', `${height}px`);
  ask(() => options.onHeight?.(height));
}

/** The next screen may ask for a banner again. */
export function giveUp(): void {
  state.shown = false;
  setHeight(0);
}

export const stored = (key: string | undefined): string | null | undefined =>
  key && ask(() => localStorage.getItem(key));

/** Nothing without a key; `null` removes the text. */
export function store(key: string | undefined, text: string | null): void {
  if (key) ask(() => (text === null ? localStorage.removeItem(key) : localStorage.setItem(key, text)));
}
