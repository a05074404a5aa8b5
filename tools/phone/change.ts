// Changes to the texts of a phone project. Each may come again and again, also after the phone's own tools have saved the
// file in their way.

const gone = (text: string, what: string | RegExp) =>
  new Error(
    `A phone project is made differently now. Nothing in it is like ${what}; it begins with:\n${text.slice(0, 200)}`,
  );

/** Writes `value` wherever the pattern fits, which must fit the result too. */
export function set(text: string, pattern: RegExp, value: string): string {
  if (text.search(pattern) < 0) throw gone(text, pattern);
  return text.replace(pattern, () => value);
}

/** Puts `added` before `place`, unless the text holds `mark`. */
export function insert(text: string, mark: string, place: string, added: string): string {
  if (text.includes(mark)) return text;
  if (!text.includes(place)) throw gone(text, place);
  return text.replace(place, () => added + place);
}
