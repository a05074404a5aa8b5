/*
 * Checks which lines are told about a pair and in what order: elements first, then day stem, day
 * branch and animal. Expected lines come from the text table itself, which must be loaded before
 * the first case.
 */
import { beforeAll, expect, test } from 'vitest';
import { matchLines } from '../../public/app/widgets/matchlines.ts';
import { matchTexts } from '../../public/app/widgets/matchtexts.ts';
import { gzFrom } from '../../public/engine/manse.ts';
import { matchOf } from '../../public/fortune.ts';
import { MATCH_TEXT } from '../../public/lang/ko_match.ts';

const { same, iGen, genMe, iCtl, stemHap, day, tti } = MATCH_TEXT;
/**
 * Stem and branch of a pillar are both even or both odd, so the year stem takes the parity of the
 * animal.
 */
const born = (stem: number, branch: number, animal: number) => ({
  pillars: { day: gzFrom(stem, branch), year: gzFrom(animal % 2, animal) },
});
const rat = born(0, 0, 0);

beforeAll(() => matchTexts.load());

test.each([
  ['twins', rat, rat, [same('목'), day.same, tti.same]],
  ['a pair with no tie but their elements', rat, born(2, 2, 3), [iGen()]],
  ['the same pair, seen by the other', born(2, 2, 3), rat, [genMe()]],
  ['a pair with every tie', rat, born(5, 1, 6), [iCtl(), stemHap, day.hap, tti.chung]],
])('tells of %s', (_, a, b, lines) => {
  // Names equal to the placeholders leave the templates unchanged, ready for comparison.
  expect(matchLines(matchOf(a, b), '목', ['{n}', '{q}'])).toEqual(lines);
});

test('the two are called by their names, whatever these hold', () => {
  // `$&` has a meaning in replacement strings, and a name of {q} could be filled in again by a
  // second pass.
  const [line] = matchLines(matchOf(rat, born(5, 1, 6)), '목', ['{q}', '$&']);
  expect(line).toBe('{q}님이 이끌게 되는 궁합이라, 정하기 전에 $&님의 뜻을 물으면 손발이 잘 맞아요.');
});
