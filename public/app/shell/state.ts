import {
  asJson,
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
  /** Days in a row that are no longer in `visits`. */
  visitsBefore?: number;
  /** The last of them; if missing, the day before the oldest of `visits`. */
  visitsUntil?: string;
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
  visitsUntil: maybe(isoDate),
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

/** The stored text that our state began with or was last written as. Any other one is another page's, and newer. */
let ours = readStored(KEY);

/** None for nothing; a text that is no state is kept aside. */
function sound(stored: string | null): Data | null {
  const state = stored ? parse(stored) : null;
  if (stored && !state) writeStored(ASIDE, stored);
  return state;
}

/** Read it anew after every wait: another page of the app may have replaced it. */
export let data: Data = sound(ours) ?? freshData(null);

let saved = true;
let onFailure = (): void => {};
let onTakeover = (): void => {};

/** `failure` runs once when saving begins to fail; `takeover` soon after another page's state has replaced ours. */
export function watchState(failure: () => void, takeover: () => void): void {
  onFailure = failure;
  onTakeover = takeover;
}

/** Goes on from what another page has stored, if it has; what we haven't saved by then is dropped. */
export function takeOver(): boolean {
  const stored = readStored(KEY);
  if (!stored || stored === ours) return false;
  ours = stored;
  const theirs = sound(stored);
  if (!theirs) return false;
  due = false;
  data = theirs;
  // Whoever was about to save finishes first.
  queueMicrotask(() => onTakeover());
  return true;
}

// A page that slept, or that the browser's back button brings back, may have missed what others stored. One that goes may
// never wake again. Caught on the way down, before anybody acts on the old state.
for (const name of ['storage', 'pageshow', 'visibilitychange', 'pagehide'])
  globalThis.addEventListener?.(
    name,
    event => {
      // A page that has just been loaded has read the newest state, and after years of use reading it again takes long.
      const fresh = name === 'pageshow' && !(event as PageTransitionEvent).persisted;
      if (!fresh && !takeOver()) saveDue();
    },
    true,
  );

let onWrite = (_: string): void => {};

/** Is handed the text of each state that was stored. */
export function watchWrites(hear: (words: string) => void): void {
  onWrite = hear;
}

const stateText = (): string => asJson(data);

function write(): boolean {
  due = false;
  const words = stateText();
  saved = writeStored(KEY, words);
  if (saved) {
    ours = words;
    onWrite(words);
  }
  return saved;
}

/** Goes on from a copy of the stored text, for a storage that was emptied. */
export function restore(copy: string): void {
  const state = parse(copy);
  if (!state) return;
  data = state;
  write();
}

/**
 * Writes the whole state; false when that failed, or when another page has stored a newer one, which holds from now on.
 * A change that must not be lost to another page is made by `commit`.
 */
export function saveData(): boolean {
  const before = saved;
  if (takeOver()) return false;
  if (!write() && before) onFailure();
  return saved;
}

/** In ms. After the first, a browser that can tell waits until it serves no finger, for no longer than the second. */
const [REST, PATIENCE] = [1_500, 500];
let due = false;

const saveAtRest = (): unknown =>
  'requestIdleCallback' in globalThis ? requestIdleCallback(saveDue, { timeout: PATIENCE }) : saveDue();

/** For what nobody waits for, such as a greeting that was shown: it goes with the next save, or when the page has come to rest. */
export function saveSoon(): void {
  if (!due) setTimeout(saveAtRest, REST);
  due = true;
}

/** Writes now what would be written soon. */
export const saveDue = (): unknown => due && saveData();

/**
 * Makes a change to the newest state, so it has to read what it changes by itself.
 * It counts only if it can be stored. Else it is undone, the user is told, and the answer is false.
 */
export function commit(change: () => void): boolean {
  takeOver();
  const before = stateText();
  change();
  if (write()) return true;
  data = parse(before)!;
  onFailure();
  return false;
}

/** Starts over with the language alone. */
export function wipeData(): boolean {
  data = freshData(data.lang);
  writeStored(ASIDE, null);
  if (!write()) onFailure();
  return saved;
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
