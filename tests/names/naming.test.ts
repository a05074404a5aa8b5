/*
 * Checks the naming tools: surnames, the score of a given name, nicknames and the pools that names
 * are drawn from. Random choice is replaced by a constant or a seeded generator, so that drawn
 * names can be compared exactly. The pools are checked by counts and by the same sound analysis
 * that the score rests on.
 */
import { describe, expect, test } from 'vitest';
import { nicknames } from '../../public/app/names/nicknames.ts';
import { nameAnalysis, namingScore, nmSeed, surnameOf } from '../../public/features.ts';
import * as en from '../../public/lang/en_naming.ts';
import * as ja from '../../public/lang/ja_naming.ts';
import { NAMEMATCH } from '../../public/lang/ko_name_reading.ts';
import * as ko from '../../public/lang/ko_naming.ts';

// Without a space the first syllable is the surname; a space allows a longer one such as 남궁. Latin
// names give an empty text.
test.each([
  ['김하늘', '김'],
  ['김 하늘', '김'],
  ['남궁 하늘', '남궁'],
  ['김하늘'.normalize('NFD'), '김'],
  ['Alex Kim', ''],
])('the surname of %s is "%s"', (name, surname) => expect(surnameOf(name)).toBe(surname));

test.each([
  ['김', '하늘', 1, 0, 77, ['need', 'clash', 'yy']],
  ['김', '나래', 1, 2, 99, ['need2', 'flow', 'yy']],
  ['김', '지수', 1, 3, 59, ['clash', 'yy', 'strong']],
  ['김', '시아', 1, 1, 62, ['clash']],
  ['김', '시시', 1, 3, 55, ['clash', 'strong']],
  ['', '보미', 4, 0, 93, ['need2', 'flowSame', 'yy']],
])('%s%s for weak %i and strong %i scores %i', (surname, given, weak, strong, sc, why) => {
  // 하늘 has one sound of the weak element, hence 'need', while 나래 has two, hence 'need2'. 'yy' is
  // missing where the stroke counts are all odd, as with 김시아: 7, 3, 3.
  expect(namingScore(surname, given, weak, strong)).toMatchObject({ sc, why });
});

test('the match has a message from 90, 70 and 50 on, and one below', () => {
  const messages = [100, 90, 89, 70, 69, 50, 49, 1].map(NAMEMATCH.msg);
  // Each message is replaced by the first place where it occurs, so 100 and 90 share 0, and 89
  // begins a new one at 2.
  expect(messages.map(message => messages.indexOf(message))).toEqual([0, 0, 2, 2, 4, 4, 6, 6]);
});

describe('nicknames', () => {
  const chart = { stem: 0, branch: 0, weak: 2, nums: [5, 10] };

  // The exact value is pinned because a change in the generator would give people other names for
  // the same seed.
  test('their generator is fixed', () => expect(nmSeed('abc')()).toBe(0.4632202435750514));

  test('their forms', () => {
    // A source that returns 0 picks the first entry of each list.
    expect(nicknames(ko.NICK, chart, () => 0)).toEqual({
      ko: ['올곧은 생쥐', '황금 소나무', '말랑생쥐', '소나무생쥐'],
      en: ['GoldMouse55', 'pine_mouse', 'the.pine.mouse', 'PineMouse'],
      game: ['소나무의 수호자', '황금수호자', '올곧은수호자', '생쥐수호자'],
    });
    expect(nicknames(en.NICK, chart, () => 0).game[0]).toBe('Guardian of the Oak');
  });

  test('user names are the same in every language, and others after a roll', () => {
    // The seed joins an id, a date and the number of the roll. With equal seeds, the language must
    // not affect the draw.
    const drawn = (pack: typeof ko, roll: number) => nicknames(pack.NICK, chart, nmSeed('p1', '2026-03-05', roll)).en;
    expect([drawn(ja, 0), drawn(en, 0)]).toEqual([drawn(ko, 0), drawn(ko, 0)]);
    expect(drawn(ko, 1)).not.toEqual(drawn(ko, 0));
  });
});

const tally = (keys: string[]) =>
  Object.fromEntries(keys.map(key => [key, keys.filter(other => other === key).length]));

test('the pools have their counts, and no name twice', () => {
  const kinds = tally(ko.NAME_POOL.map(({ kind, gender }) => `${kind} ${gender}`));
  expect(kinds).toEqual({ 'ko m': 5, 'ko f': 13, 'ko u': 14, 'hj m': 26, 'hj f': 29, 'hj u': 9 });
  expect(new Set(ko.NAME_POOL.map(({ name }) => name)).size).toBe(96);
  // Pure Korean names have no hanja; the default fills the gap so that one pattern can demand two
  // syllables and two characters.
  expect(
    ko.NAME_POOL.filter(({ name, hanja = '一一' }) => !/^[가-힣]{2}\p{Script=Han}{2}$/u.test(name + hanja)),
  ).toEqual([]);
  // Five groups of eight, with their genders in order.
  expect(ko.ENG_NAMES.map(names => names.map(({ gender }) => gender).join(''))).toEqual([
    'ffffmmuu',
    'ffffmmuu',
    'fffmmmmu',
    'fffffmmu',
    'ffffmmuu',
  ]);
});

test.each(Object.entries({ ko, ja, en }))(
  'in %s a pet name begins with a sound of its element',
  (_, { PET_NAMES, NICK }) => {
    // The name is doubled because the analysis needs two sounds, and a pet name may have only one.
    // Its first element must be the position of its list.
    const strays = PET_NAMES.flatMap((pets, el) =>
      pets.filter(([name]) => nameAnalysis(`${name} ${name}`)!.els[0] !== el),
    );
    expect(strays).toEqual([]);
    const { stemImg, stemAdj, adj, animal, colorAdj, role } = NICK;
    // Ten entries serve the stems, twelve the branches and five the elements.
    expect([stemImg, stemAdj, adj, animal, colorAdj, role].map(list => list.length)).toEqual([10, 10, 12, 12, 5, 8]);
  },
);
