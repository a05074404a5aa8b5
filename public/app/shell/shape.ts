// What comes from outside the code (the storage, a link, the server) is checked once, by a shape, where it is read.

export const UNSOUND = Symbol('unsound');

/** Gives a value back if it is sound, mended in its parts where these have defaults. */
export type Shape<T> = (value: unknown) => T | typeof UNSOUND;
/** A shape that has an answer to anything. */
export type Sure<T> = (value: unknown) => T;
export type Shaped<S> = S extends (value: unknown) => infer T ? Exclude<T, typeof UNSOUND> : never;

type Raw = Record<string, unknown>;
const isRecord = (value: unknown): value is Raw => typeof value === 'object' && value !== null && !Array.isArray(value);

/* --- single values --- */

/** Whatever passes a test. */
export const such =
  <T>(test: (value: unknown) => boolean): Shape<T> =>
  value =>
    test(value) ? (value as T) : UNSOUND;

export const text = such<string>(value => typeof value === 'string');
export const flag = such<boolean>(value => typeof value === 'boolean');
export const number = such<number>(Number.isFinite);

export const whole = (least = 0, most = 1e9): Shape<number> =>
  such(value => Number.isInteger(value) && (value as number) >= least && (value as number) <= most);

export const matching = (pattern: RegExp): Shape<string> =>
  such(value => typeof value === 'string' && pattern.test(value));

/** A day as `iso` writes it. */
export const isoDate = matching(/^\d{4}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])$/);

export const oneOf = <const T>(values: readonly T[]): Shape<T> => such(value => values.includes(value as T));

/** A wrong or missing value becomes the default. */
export const or =
  <T, const D>(shape: Shape<T>, fallback: D): Sure<T | D> =>
  value => {
    const sound = shape(value);
    return sound === UNSOUND ? fallback : sound;
  };

/** A wrong value counts as missing. */
export const maybe = <T>(shape: Shape<T>): Sure<T | undefined> => or(shape, undefined);

/** What is missing stays so, also where the shape could make it from nothing. */
export const ifThere =
  <T>(shape: Sure<T>): Sure<T | undefined> =>
  value =>
    value === undefined ? value : shape(value);

/* --- lists and records --- */

/** The bad entries of a list, on their way to the record that holds it. */
const leftOut = new WeakMap<object, unknown[]>();
const PASSED_OVER = Symbol('passed over');
let anyPassedOver = false;
type Holder = Raw & { [PASSED_OVER]?: Record<string, unknown[]> };

/** The sound entries; anything but a list is an empty one. */
export const listOf =
  <T>(entry: Shape<T>): Sure<T[]> =>
  value => {
    if (!Array.isArray(value)) return [];
    const checked = value.map(one => entry(one));
    const sound = checked.filter((one): one is T => one !== UNSOUND);
    const bad = value.filter((_, i) => checked[i] === UNSOUND);
    if (bad.length) leftOut.set(sound, bad);
    return sound;
  };

/** Exactly so many entries, all sound. */
export const tupleOf =
  <T>(length: number, entry: Shape<T>): Shape<T[]> =>
  value => {
    const sound = listOf(entry)(value);
    return sound.length === length && (value as unknown[]).length === length ? sound : UNSOUND;
  };

/** Puts a checked value into its place. */
export function settle(holder: object, key: string, value: unknown): void {
  const place = holder as Holder;
  const bad = Array.isArray(value) && leftOut.get(value);
  if (bad) {
    place[PASSED_OVER] = { ...place[PASSED_OVER], [key]: bad };
    anyPassedOver = true;
  }
  if (value === undefined) delete place[key];
  else place[key] = value;
}

function withPassedOver(this: Holder, key: string, value: unknown): unknown {
  return Array.isArray(value) && this[PASSED_OVER]?.[key] ? [...value, ...this[PASSED_OVER][key]] : value;
}

/** Entries that were passed over stay stored, since a newer version may know them. Looking for them takes as long as all the rest. */
export const asJson = (value: unknown): string => JSON.stringify(value, anyPassedOver ? withPassedOver : undefined);

/** Entries by any key, such as a date; bad ones go. Anything but a record is an empty one. */
export const tableOf =
  <T>(entry: Shape<T>): Sure<Record<string, T>> =>
  value => {
    if (!isRecord(value)) return {};
    for (const [key, one] of Object.entries(value)) settle(value, key, maybe(entry)(one));
    return value as Record<string, T>;
  };

type Values<S> = { [K in keyof S]: Shaped<S[K]> };
type Missing<S> = { [K in keyof S]: undefined extends Shaped<S[K]> ? K : never }[keyof S];
type Fields<S> = Omit<Values<S>, Missing<S>> & Partial<Pick<Values<S>, Missing<S>>>;

/** A record that is sound when all the named fields are. Fields that we don't know stay. */
export const fields =
  <S extends Record<string, Shape<unknown>>>(shapes: S): Shape<Fields<S>> =>
  value => {
    if (!isRecord(value)) return UNSOUND;
    const checked = Object.entries(shapes).map(([key, shape]) => [key, shape(value[key])] as const);
    if (checked.some(([, sound]) => sound === UNSOUND)) return UNSOUND;
    for (const [key, sound] of checked) settle(value, key, sound);
    return value as Fields<S>;
  };

/** A record whose fields all have defaults, so that it can be made from nothing. */
export const filled =
  <S extends Record<string, Sure<NonNullable<unknown> | null | undefined>>>(shapes: S): Sure<Fields<S>> =>
  value =>
    fields(shapes)(isRecord(value) ? value : {}) as Fields<S>;
