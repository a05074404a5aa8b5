/*
 * Checks what travels in an invite link and what is accepted when it comes back. `inviteLink`
 * packs a person into the fragment of the address, `inviterOf` and `resultOf` unpack a payload,
 * and `matchCats` derives the four category scores of a match. The helper `code` builds payloads
 * without the app's own encoder, so both directions are tested against a fixed format. A reader
 * either repairs a value or answers null for the whole payload.
 */
import { beforeEach, expect, test } from 'vitest';
import { inviteLink, inviterOf, resultOf } from '../../public/app/invite/links.ts';
import { matchCats } from '../../public/app/invite/scores.ts';
import type { MatchResult } from '../../public/fortune.ts';
import { freshDevice } from '../device.ts';
import { MINA } from '../mina.ts';

const code = (payload: unknown): string => Buffer.from(JSON.stringify(payload)).toString('base64url');
/**
 * The links are compared as text and JSON keeps the order of keys, so this order is part of the
 * expectation; `h` and `mi` come last.
 */
const INVITE = { n: '미나', g: 'f', c: 'solar', l: 0, y: 1989, m: 12, d: 3, ci: 'kr11140' };
const RESULT = { a: '미나', b: '준', s: 84, c: [84, 84, 90, 85] };

beforeEach(() => freshDevice('2026-10-21'));

test.each([
  ['미나', false, INVITE],
  ['미나', true, { ...INVITE, h: 21, mi: 30 }],
  ['??>>~\ud83d', false, { ...INVITE, n: '??>>~\ud83d' }],
])('the link of %j, with the time: %s', (name, withTime, payload) => {
  // The third name tests the alphabet and the encoding. Its `??>` falls on a three-byte boundary
  // and becomes `Pz8-`, where plain base64 would have a `+`. The lone surrogate survives because
  // JSON writes it as an escape.
  expect(inviteLink(MINA, name, withTime)).toBe(`https://velmo.example/#invite-${code(payload)}`);
});

test.each([
  [{}, { id: 'inv-them', name: '미나', gender: 'f', rel: 'friend', h: 12, mi: 0, timeUnknown: true, city: 'kr11140' }],
  [{ h: 0 }, { h: 0, mi: 0, timeUnknown: false }],
  [
    { g: 7, ci: '', y: '1989' },
    { gender: 'm', city: 'seoul', y: 1989 },
  ],
  [
    { c: 'lunar', l: 1, y: 2020, m: 4 },
    { calendar: 'lunar', leap: true },
  ],
  [{ n: 'abcdefghijklmno' }, { name: 'abcdefghijkl' }],
  [{ n: 'abcdefghijk👍🏽!' }, { name: 'abcdefghijk👍🏽' }],
  [{ n: '👨‍👩‍👧‍👦'.repeat(3) }, { name: '👨‍👩‍👧‍👦'.repeat(2) }],
])('an invitation with %j', (change, person) => {
  // Without `h` the time is unknown and noon is filled in, while hour 0 is a real midnight, so a
  // mere truth test on `h` would be wrong. Names are cut between visible characters: eleven
  // letters and a toned thumb make twelve. Three family emoji are 33 UTF-16 units and only two
  // stay, so size counts as well.
  expect(inviterOf(code({ ...INVITE, ...change }))).toMatchObject(person);
});

test.each([
  { y: 0 },
  { y: 1500 },
  { y: 2030 },
  { m: 2, d: 30 },
  { d: 1.5 },
  { c: 'lunar', l: 1 },
  { h: 24 },
  { h: 1, mi: 'x' },
  { n: { toString: 1 } },
  { ci: '"><img>' },
  { n: 'x'.repeat(5_000) },
])('an invitation is refused for fault %#', change => {
  // Some faults depend on other fields: the leap flag fails here because lunar 1989 has no leap
  // twelfth month, while 2020 with month 4 passes above. An object whose `toString` is no function
  // would throw when made into a string, yet the answer must be null.
  expect(inviterOf(code({ ...INVITE, ...change }))).toBeNull();
});

test.each(['', '%%%', code(INVITE).slice(0, -9), code(null), code([1])])('"%s" holds nothing', cut => {
  expect([inviterOf(cut), resultOf(cut)]).toEqual([null, null]);
});

test.each([
  [
    { s: 120, c: [30, 99, 50, 60] },
    { a: '미나', b: '준', s: 98, cats: [40, 98, 50, 60] },
  ],
  [
    { a: undefined, c: [70.5, '71', 72, 73, 74] },
    { a: '', b: '준', s: 84, cats: [71, 71, 72, 73] },
  ],
  [{ c: [70] }, { a: '미나', b: '준', s: 84, cats: [70] }],
  [{ c: 'abcd' }, null],
  [{ c: [70, null] }, null],
  [{ s: undefined }, null],
  [{ s: '1;color:red' }, null],
  [{ b: {} }, null],
])('a result with %j', (change, result) => {
  // Scores are held at 98 at the top, and categories between 40 and 98, so 30 becomes 40 and 99
  // becomes 98. 70.5 rounds to 71, and a fifth category is dropped. JSON leaves out undefined
  // keys: a missing `a` gives an empty name, a missing `s` refuses the result.
  expect(resultOf(code({ ...RESULT, ...change }))).toEqual(result);
});

test.each<[MatchResult['type'], boolean, MatchResult['dayRel'], MatchResult['ttiRel'], number, number[]]>([
  ['iGen', false, null, null, 84, [84, 84, 90, 85]],
  ['same', false, 'same', 'same', 74, [74, 78, 76, 71]],
  ['ctlMe', false, 'chung', 'chung', 50, [40, 42, 46, 55]],
  ['iCtl', true, 'hap', 'samhap', 90, [98, 98, 86, 98]],
  ['ctlMe', true, 'samhap', null, 81, [95, 81, 77, 89]],
  ['genMe', false, null, 'hap', 92, [92, 98, 98, 93]],
])('the categories of %s, combining stems %s, days %s, signs %s', (type, stemHap, dayRel, ttiRel, score, cats) => {
  // The bounds of `resultOf` show here too: the weakest row reaches 40 and the strongest 98, so a
  // sent result isn't changed by the reader.
  expect(matchCats({ type, stemHap, dayRel, ttiRel, score })).toEqual(cats);
});
