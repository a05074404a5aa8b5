/*
 * Checks the group map from choice to picture. toggleMember changes the choice, grpMembers turns
 * it into the people to show, grpCalc scores their pairs, and grpLayout places nodes and lines,
 * which onPoster converts to poster points. Pairs name members by index, so the order of the array
 * matters throughout. The choice lives in the shared data, so each test starts from a fresh
 * device.
 */
import { beforeEach, expect, test } from 'vitest';
import { grpCalc, grpLayout, grpLv } from '../../public/app/group/map.ts';
import { grpMembers, toggleMember } from '../../public/app/group/members.ts';
import { onPoster } from '../../public/app/group/picture.ts';
import { data } from '../../public/app/shell/state.ts';
import { fillStorage, freshDevice } from '../device.ts';
import { bornOn, MINA } from '../mina.ts';

const friends = (count: number) => Array.from({ length: count }, (_, i) => bornOn(i + 1));
const layoutOf = (count: number, first = MINA as ReturnType<typeof bornOn>) => {
  const members = [first, ...friends(count - 1)];
  return grpLayout(members, grpCalc(members));
};
const onMap = () =>
  grpMembers()
    .map(({ id }) => id)
    .join(' ');

beforeEach(() => freshDevice('2026-10-21'));

test('levels begin at 85 and 72', () => {
  expect([98, 85, 84, 72, 71, 50].map(grpLv)).toEqual([0, 0, 1, 1, 2, 2]);
});

test('pairs are seen from the earlier member, the best first and equal ones in their order', () => {
  // Fire feeds earth: 84. Earth beside earth is 72, and the 午 and 未 days combine for 8 more.
  const { pairs } = grpCalc([MINA, ...friends(2)]);
  expect(pairs.map(({ i, j, s }) => [i, j, s])).toEqual([
    [0, 1, 84],
    [0, 2, 84],
    [1, 2, 80],
  ]);
  // Swapped, the same two people score 86 instead of 84.
  expect(grpCalc([bornOn(1), MINA]).pairs[0]!.s).toBe(86);
});

// The first member stands at the top and the rest follow clockwise round (540, 612). Two stand at
// radius 260, so 612 ± 260 gives 352 and 872; four stand at radius 307.
test.each([
  [
    2,
    [
      [540, 352],
      [540, 872],
    ],
  ],
  [
    4,
    [
      [540, 305],
      [847, 612],
      [540, 919],
      [233, 612],
    ],
  ],
])('%i members stand round the middle of the poster', (count, places) => {
  expect(layoutOf(count).nodes.map(({ at }) => onPoster(at).map(Math.round))).toEqual(places);
});

test.each([2, 3, 4, 5])('among %i members every score can be read', count => {
  const labels = layoutOf(count).lines.map(({ label }) => label!);
  for (const [i, [x, y]] of labels.entries())
    for (const [u, v] of labels.slice(i + 1)) expect(Math.hypot(x - u, y - v)).toBeGreaterThan(26);
  expect(labels).toHaveLength((count * (count - 1)) / 2);
});

test.each([6, 7, 8])('among %i members no score lies under a name', count => {
  const members = [MINA, ...friends(count - 1)];
  const map = grpCalc(members);
  // Only neighbours on the circle get 90, enough for a label on a large map, so the labels lie
  // near the rim, where the names are. The first and last member are neighbours too, count − 1
  // apart.
  const neighbours = map.pairs.map(pair => ({ ...pair, s: [1, count - 1].includes(pair.j - pair.i) ? 90 : 60 }));
  const { nodes, lines } = grpLayout(members, { ...map, pairs: neighbours });
  const labels = lines.flatMap(({ label }) => (label ? [label] : []));
  expect(labels).toHaveLength(count);
  // A name of six letters is 75 wide and 13 high, and stands 43 below its node.
  for (const [x, y] of labels)
    expect(nodes.filter(({ at: [nx, ny] }) => Math.abs(x - nx) < 38 && Math.abs(y - ny - 38) < 13)).toEqual([]);
});

test('a full map writes only the best scores, and draws those on top', () => {
  const { lines } = layoutOf(8);
  expect(lines).toHaveLength(28);
  expect(lines.map(({ label }) => !!label)).toEqual(lines.map(({ score }) => score >= 85));
  // Later lines cover earlier ones, so the best score must come last.
  expect(lines.at(-1)!.score).toBe(Math.max(...lines.map(({ score }) => score)));
});

// Six visible characters are kept; a joined family emoji or a flag counts as one, though it is
// several code points.
test.each([
  ['Alexandra', 'Alexan…'],
  ['Sophie', 'Sophie'],
  ['우리집막내👨‍👩‍👧야', '우리집막내👨‍👩‍👧…'],
  ['Seoul🇰🇷🇯🇵', 'Seoul🇰🇷…'],
])('%s is written %s', (name, short) => {
  expect(layoutOf(2, { ...MINA, name }).nodes[0]!.name).toBe(short);
});

test('seven others fit, and the deleted take no room', () => {
  data.people = [...friends(9), MINA];
  expect(onMap()).toBe('p1 f1 f2 f3 f4 f5 f6 f7');
  // Seven others are already chosen, so f8 is refused.
  toggleMember('f8');
  expect(data.groupSel).toEqual('f1 f2 f3 f4 f5 f6 f7'.split(' '));
  // f1 stays in the stored choice after its person is gone but is not counted, which leaves room
  // for f9.
  data.people.shift();
  toggleMember('f9');
  toggleMember('f3');
  expect(onMap()).toBe('p1 f2 f4 f5 f6 f7 f9');
  expect(data.groupSel).toContain('f1');
});

test('an empty choice stays empty, and one that can’t be stored is undone', () => {
  data.people = [MINA, bornOn(1)];
  // Taking off the only other member must not bring back the starting choice.
  toggleMember('f1');
  expect(onMap()).toBe('p1');
  fillStorage();
  toggleMember('f1');
  expect(onMap()).toBe('p1');
});
