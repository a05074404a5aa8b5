export const KEY = 'tavik.v2';
/** Where a stored text goes that can't be read, since the next save overwrites its place. */
const ASIDE = `${KEY}.broken`;

export interface Settings {
  timeRule: 'mean' | 'true' | 'clock';
  ziRule: 'unified' | 'split';
  notify: boolean;
  /** The older text-size flag: size 2 while `size` is absent. */
  big?: boolean;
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

export const freshData = (lang: string | null): Data => ({
  lang,
  people: [],
  active: null,
  demo: false,
  settings: { timeRule: 'mean', ziRule: 'unified', notify: false, big: false },
  visits: [],
});

type Raw = Record<string, unknown>;
const kind = (value: unknown): string => (value === null ? 'null' : Array.isArray(value) ? 'list' : typeof value);

/** Keeps what has the type that it should have, takes the rest from the fresh state, leaves unknown fields alone. */
function repaired(stored: Raw, fresh: Raw): Raw {
  const sound = Object.entries(fresh).map(([name, value]) => {
    const old = stored[name];
    if (kind(value) === 'object' && kind(old) === 'object') return [name, repaired(old as Raw, value as Raw)];
    const fits = kind(old) === kind(value) || (value === null && (old === null || typeof old === 'string'));
    return [name, fits ? old : value];
  });
  return { ...stored, ...Object.fromEntries(sound) };
}

/** Stands in for the answers that a stored person lacks; without a year no chart is computed. */
const NO_ANSWERS: Omit<PersonRecord, 'timeApprox' | 'interest'> = {
  id: '',
  name: '',
  rel: 'friend',
  gender: '',
  calendar: 'solar',
  leap: false,
  y: 0,
  m: 1,
  d: 1,
  h: 9,
  mi: 0,
  timeUnknown: true,
  city: '',
};

function parse(text: string): Data | null {
  const stored: unknown = JSON.parse(text);
  if (kind(stored) !== 'object') return null;
  const sound = repaired(stored as Raw, { ...freshData(null) }) as unknown as Data;
  const people = (sound.people as unknown[]).filter(person => kind(person) === 'object');
  sound.people = people.map(person => repaired(person as Raw, NO_ANSWERS) as unknown as PersonRecord);
  return sound;
}

function loadData(): Data | null {
  const text = read();
  if (!text) return null;
  try {
    const stored = parse(text);
    if (stored) return stored;
  } catch {
    // No JSON: as unreadable as any other stray value.
  }
  write(ASIDE, text);
  return null;
}

function read(): string | null {
  try {
    return localStorage.getItem(KEY);
  } catch {
    return null; // the page may not use the storage at all
  }
}

function write(key: string, text: string | null): boolean {
  try {
    if (text === null) localStorage.removeItem(key);
    else localStorage.setItem(key, text);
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

/** Writes the whole state; false when that failed. */
export function saveData(): boolean {
  const before = saved;
  saved = write(KEY, JSON.stringify(data));
  if (before && !saved) onFailure();
  return saved;
}

/** Starts over with the language alone. */
export function wipeData(): boolean {
  data = freshData(data.lang);
  write(ASIDE, null);
  return saveData();
}

/** Access to a feature's record, created on first use and in place of one of a wrong type; the next save writes it. */
export function record<K extends keyof Data>(key: K, fresh: () => NonNullable<Data[K]>): () => NonNullable<Data[K]> {
  return () => {
    const value = data[key];
    const start = fresh();
    if (kind(value) === kind(start)) return value as NonNullable<Data[K]>;
    data[key] = start;
    return start;
  };
}

// Another page of the app has saved: go on from its state, unless ours holds changes that could not be stored.
globalThis.addEventListener?.('storage', event => {
  const { key, newValue } = event as StorageEvent;
  if (key !== KEY || !newValue || !saved) return;
  data = parse(newValue) ?? data;
  onTakeover();
});
