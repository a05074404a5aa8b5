/*
 * Checks how names are split into sounds and how two names are matched. Hangul, kana and Latin
 * letters each have their own rule for sounds and strokes, and both functions work on such counts.
 * Names that cannot be read give null.
 */
import { expect, test } from 'vitest';
import { hangul, nameAnalysis, nameMatch } from '../public/features.ts';

test.each([
  ['김', { cho: 'ㄱ', jung: 'ㅣ', jong: 'ㅁ', strokes: 7 }],
  ['하', { cho: 'ㅎ', jung: 'ㅏ', jong: '', strokes: 5 }],
  ['힣', { cho: 'ㅎ', jung: 'ㅣ', jong: 'ㅎ', strokes: 7 }],
  ['ㄱ', null],
  ['a', null],
  ['', null],
])('takes "%s" apart', (ch, letters) => {
  expect(hangul(ch)).toEqual(letters);
});

// Beside Hangul, Latin letters are ignored; kanji, small っ and the long mark count for nothing.
// Latin names split in two, with letters as strokes. Strokes 2 and 2 are both even and give 'all',
// 1 and 2 give 'good'.
test.each([
  ['김철수', ['김', '철', '수'], [0, 3, 3], [7, 11, 4], 'mixed', 'good'],
  ['이영희', ['이', '영', '희'], [2, 2, 2], [2, 5, 5], 'same', 'good'],
  ['김 하늘 Kim', ['김', '하', '늘'], [0, 2, 1], [7, 5, 8], 'mixed', 'good'],
  ['たなか はなこ', ['た', 'な', 'か', 'は', 'な', 'こ'], [1, 1, 0, 4, 1, 0], [4, 4, 3, 3, 4, 2], 'mixed', 'good'],
  ['田中ガッパー', ['ガ', 'パ'], [0, 4], [5, 4], 'good', 'good'],
  ['がっこう', ['が', 'こ', 'う'], [0, 0, 2], [5, 2, 2], 'mixed', 'good'],
  ['Michael', ['Mic', 'hael'], [4, 2], [3, 4], 'mixed', 'good'],
  ['JOHN smith', ['John', 'Smith'], [3, 3], [4, 5], 'same', 'good'],
  ['anna', ['An', 'na'], [2, 1], [2, 2], 'good', 'all'],
  ['ada', ['A', 'da'], [2, 1], [1, 2], 'good', 'good'],
])('reads the name %s', (name, syllables, els, strokes, flow, yy) => {
  expect(nameAnalysis(name)).toEqual({ syllables, els, strokes, flow, yy });
  // Decomposed input splits 김 into letters and が into か and a mark, and must read the same.
  expect(nameAnalysis(name.normalize('NFD'))).toEqual({ syllables, els, strokes, flow, yy });
});

test.each(['김', '田中', 'Strengths', 'José', '', undefined])('needs two sounds to read a name: %s', name => {
  expect(nameAnalysis(name)).toBeNull();
});

test('matches two names down to a percentage', () => {
  // Strokes alternate between the names, keeping the last digit (11 becomes 1). Neighbours are
  // then added the same way, 7 + 2 = 9 and 9 + 3 = 2, until two digits remain.
  expect(nameMatch('김철수', '이영희')).toEqual({
    rows: [
      [7, 2, 1, 5, 4, 5],
      [9, 3, 6, 9, 9],
      [2, 9, 5, 8],
      [1, 4, 3],
      [5, 7],
    ],
    pct: 57,
  });
});

// Order counts: this pair gives 97 here and 57 the other way round. One sound is enough for a
// match.
test.each([
  ['이영희', '김철수', 97],
  ['김', '이', 72],
  // 7, 2, 5, 5 → 9, 7, 0 → 6, 7
  ['김', '이영희', 67],
  // ten letters each: 0 and 0
  ['Schtroumpf', 'Schtroumpf', 100],
  ['田中', '김', undefined],
  ['김', '', undefined],
])('matches %s with %s', (a, b, pct) => {
  expect(nameMatch(a, b)?.pct).toBe(pct);
});
