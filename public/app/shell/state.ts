import {
  fields,
  filled,
  flag,
  ifThere,
  isoDate,
  listOf,
  maybe,
  number,
  oneOf,
  or,
  type Sure,
  settle,
  text,
  whole,
  withPassedOver,
} from './shape.ts';

export const KEY = 'tavik.v2';
/** Where a stored text goes that can't be read, since the next save overwrites its place. */
const ASIDE = `${KEY}.broken`;

export interface Settings {
  timeRule: 'mean' | 'true' | 'clock';
  ziRule: 'unified' | 'split';
  notify: boolean;
  /** The older text-size flag: size 2 while `size` is absent. */
  big?: boolean;
  theme?: 'system' | 'light' | 'dark';
  /** Text and screen size 0, 1 or 2. */
  size?: number;
}

/** The stored object. A feature adds its own record by declaring it here from its own file. */
export interface Data {
  /** The chosen language; none leaves it to the device. */
  lang: string | null;
  people: PersonRecord[];
  active: string | null;
  /** The example person stands in while nobody is saved. */
  demo: boolean;
  settings: Settings;
  /** Days on which the app was opened, oldest first. */
  visits: string[];
  /** Days in a row that led up to the oldest date of `visits` and are no longer in it. */
  visitsBefore?: number;
}

export interface PersonRecord {
  id: string;
  name: string;
  rel: 'me' | 'family' | 'friend';
  gender: 'f' | 'm' | '';
  calendar: 'solar' | 'lunar';
  leap: boolean;
  y: number;
  m: number;
  d: number;
  /** Hour and minute are there even when the time is unknown, and not used then. */
  h: number;
  mi: number;
  timeUnknown: boolean;
  /** The two-hour block that was chosen in place of a time, 0 to 11. */
  timeApprox?: number | null;
  city: string;
  interest?: 'love' | 'money' | 'work' | 'self' | null;
}

/** A person keeps the answers that are sound; without a year no chart is computed. */
export const PERSON = fields({
  id: or(text, ''),
  name: or(text, ''),
  rel: or(oneOf(['me', 'family', 'friend']), 'friend'),
  gender: or(oneOf(['f', 'm']), ''),
  calendar: or(oneOf(['solar', 'lunar']), 'solar'),
  leap: or(flag, false),
  y: or(number, 0),
  m: or(number, 1),
  d: or(number, 1),
  h: or(number, 9),
  mi: or(number, 0),
  timeUnknown: or(flag, true),
  timeApprox: ifThere(or(whole(0, 11), null)),
  city: or(text, ''),
  interest: ifThere(or(oneOf(['love', 'money', 'work', 'self']), null)),
});

const STATE: Sure<Data> = filled({
  lang: or(text, null),
  people: listOf(PERSON),
  active: or(text, null),
  demo: or(flag, false),
  settings: filled({
    timeRule: or(oneOf(['true', 'clock']), 'mean'),
    ziRule: or(oneOf(['split']), 'unified'),
    notify: or(flag, false),
    big: or(flag, false),
    theme: maybe(oneOf(['system', 'light', 'dark'])),
    size: maybe(whole(0, 2)),
  }),
  visits: listOf(isoDate),
  visitsBefore: maybe(whole()),
});

export const freshData = (lang: string | null): Data => STATE({ lang });

/** None for a text that is no state. */
function parse(stored: string): Data | null {
  try {
    if (!stored.trimStart().startsWith('{')) return null;
    const state = STATE(JSON.parse(stored));
    // Saved people are never locked behind the first questions.
    if (!state.demo) state.active ??= state.people[0]?.id ?? null;
    return state;
  } catch {
    return null;
  }
}

function loadData(): Data | null {
  const stored = readStored(KEY);
  const state = stored ? parse(stored) : null;
  if (stored && !state) writeStored(ASIDE, stored);
  return state;
}

/** For the few things that are stored beside the state. */
export function readStored(key: string): string | null {
  try {
    return localStorage.getItem(key);
  } catch {
    return null; // the page may not use the storage at all
  }
}

/** False when it failed; `null` removes the text. */
export function writeStored(key: string, words: string | null): boolean {
  try {
    if (words === null) localStorage.removeItem(key);
    else localStorage.setItem(key, words);
    return true;
  } catch {
    return false; // a failed write leaves the old text whole
  }
}

/** Read it anew after every wait: another page of the app may have replaced it. */
export let data: Data = loadData() ?? freshData(null);

let saved = true;
let onFailure = (): void => {};
let onTakeover = (): void => {};

/** `failure` runs once when saving begins to fail; `takeover` when another page's state replaces ours. */
export function watchState(failure: () => void, takeover: () => void): void {
  onFailure = failure;
  onTakeover = takeover;
}

const stateText = (): string => JSON.stringify(data, withPassedOver);

/** Writes the whole state; false when that failed. */
export function saveData(): boolean {
  const before = saved;
  saved = writeStored(KEY, stateText());
  if (before && !saved) onFailure();
  return saved;
}

/** Makes a change that counts only if it can be stored. Else it is undone, the user is told, and the answer is false. */
export function commit(change: () => void): boolean {
  const before = stateText();
  change();
  if (writeStored(KEY, stateText())) {
    saved = true;
    return true;
  }
  data = parse(before)!;
  onFailure();
  return false;
}

/** Starts over with the language alone. */
export function wipeData(): boolean {
  data = freshData(data.lang);
  writeStored(ASIDE, null);
  return saveData();
}

/** Access to a feature's record: checked and mended when it is first read, and written by the next save. */
export function record<K extends keyof Data, T extends Data[K]>(key: K, shape: Sure<T>): () => T {
  let checked: { value: T } | undefined;
  return () => {
    if (!checked || checked.value !== data[key]) {
      checked = { value: shape(data[key]) };
      settle(data, key, checked.value);
    }
    return checked.value;
  };
}

// Another page of the app has saved: go on from its state, unless ours holds changes that could not be stored.
globalThis.addEventListener?.('storage', event => {
  const { key, newValue } = event as StorageEvent;
  if (key !== KEY || !newValue || !saved) return;
  const theirs = parse(newValue);
  if (!theirs) return;
  data = theirs;
  onTakeover();
});
