/*
 * Checks which line greets a person. homeLine combines the counter in data.hl with a hash of the
 * person's id to pick a named line, a quote or a trust link, and hlBump moves the counter on. Data
 * is wiped before each test, so a test sets the counter it needs.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { hlBump, homeLine } from '../../public/app/home/line.ts';
import { data, wipeData } from '../../public/app/shell/state.ts';
import { HOMELINE, TRUST } from '../../public/lang/ko.ts';

beforeEach(() => {
  vi.stubGlobal('localStorage', { setItem() {}, removeItem() {} });
  wipeData();
});

const { cheer, bless, quotes } = HOMELINE;
/** FNV-1a makes 3826002220 of "a": 20 more than a multiple of 100, 26 more than one of 47. */
const person = { id: 'a', name: '미나' };
const named = (line: string) => `Velmo · “${line.replaceAll('{n}', '미나')}”`;
const said = ([saying, author]: [string, string]) => `“${saying}” <span class="hl-w">— ${author}</span>`;
const trust = (line: string) => `<a class="hl-trust" href="#why">🛰️ ${line} ›</a>`;

test.each([
  [0, named(cheer[10]!)],
  [1, named(bless[10]!)],
  [2, named(cheer[11]!)],
  [3, said(quotes[26]!)],
  [4, named(bless[11]!)],
  [5, named(cheer[12]!)],
  [6, trust(TRUST.home[0]!)],
  [7, said(quotes[27]!)],
  [8, named(bless[12]!)],
  [14, trust(TRUST.home[1]!)],
  [46, trust(TRUST.home[0]!)],
  // 5 × 37499 + 4 + 20 is 19 more than a multiple of 100.
  [299_997, named(bless[9]!)],
])('line %i', (c, line) => {
  data.hl = { c };
  expect(homeLine(person).source).toBe(line);
});

test('the first line is number 0, and after the last comes the first', () => {
  hlBump();
  expect(data.hl).toEqual({ c: 0 });
  data.hl = { c: 299_999 };
  hlBump();
  expect(data.hl).toEqual({ c: 0 });
});

test('a name stands as it was typed, wherever the line has it', () => {
  const twice = cheer.findIndex(line => line.split('{n}').length === 3);
  // That far from this person's first line; five of eight lines are of this kind.
  const turn = (2 * twice + 80) % 100;
  // Turns the wanted cheer index back into a counter: index 12 gives turn 4, and so counter 5.
  data.hl = { c: 8 * Math.floor(turn / 5) + [0, 1, 2, 4, 5][turn % 5]! };
  // In a replacement string `$&` would insert the matched text, and `<` has to come out escaped.
  const { text } = homeLine({ ...person, name: '$&<b>' });
  expect(text.split('$&amp;&lt;b&gt;')).toHaveLength(3);
});
