/*
 * Provides the English text for reading one name and for matching two. `NAME` has a ready sentence
 * for each outcome of the sound and yin-yang checks and one on the method for each script, so the
 * caller works out the outcome and picks the key. In `NAMEMATCH` a percentage goes in and text
 * comes out, with `matchBand` turning the number into a position in the list of remarks.
 */
import type * as ko from './ko_name_reading.ts';
import { matchBand } from './name_match.ts';

export const NAME = {
  title: 'Name reading',
  ph: 'Name, e.g. Alex Kim',
  go: 'Read',
  sound: 'Flow of the sounds',
  yinyang: 'Yin and yang',
  // The unit follows the script: `(1, 'latin')` gives “1 letter” and `(3, 'latin')` gives “3
  // letters”. Any other script falls to “stroke”, and 0 takes the plural.
  strokes: (n, script) => `${n} ${script === 'latin' ? 'letter' : 'stroke'}${n === 1 ? '' : 's'}`,
  flowGood:
    'The sounds of this name feed one another. Tradition reads that as help from other people, and plans that carry through.',
  flowMixed:
    'Two of the sounds clash, which makes a name people remember. It’s read as someone who gets stronger when things get hard.',
  flowSame:
    'One element runs through the whole name. It suggests a steady will, and luck that comes from staying with one thing.',
  yyGood:
    'Odd and even counts mix, so yin and yang are in balance. It’s a name that knows when to push and when to wait.',
  yyAll:
    'The counts are all odd or all even, which gives the name a clear character. You do well teamed with your opposite.',
  school: {
    hangul:
      'This name is in Hangul, so it’s read the Korean way: elements by the first consonant of each syllable, yin and yang by its strokes.',
    kana: 'This name is in kana, so it’s read the Japanese way: elements by the row of the kana chart, yin and yang by hiragana strokes.',
    latin:
      'Korean naming sorts consonants into the five elements. As a playful adaptation, we apply that to the first letter of each part of your name.',
  },
  hanjaSoon: 'A reading by the 81 numbers of Chinese-character strokes is in the works.',
  bad: 'Enter a name of two syllables or more in the letters A to Z, without accents. Adding your last name helps.',
} satisfies typeof ko.NAME;

export const NAMEMATCH = {
  title: 'Name match',
  a: 'Your name',
  b: 'Their name',
  go: 'See the match',
  bad: 'Enter both names in the letters A to Z, without accents.',
  // `p` is printed as it comes, with no rounding: 87.5 would show as “Name match: 87.5%”.
  result: p => `Name match: ${p}%`,
  // `matchBand` has to return a whole number from 0 to 3, 0 for the warmest remark. The `!` only
  // quiets the compiler; any other band would give undefined at run time. Adding or reordering
  // remarks calls for a matching change in `matchBand`.
  msg: p =>
    [
      'A perfect pair, right down to the names.',
      'A good match. These two names belong on the same card.',
      'You two get better the more you know each other.',
      'Each of you has a different charm, which keeps things interesting.',
    ][matchBand(p)]!,
  note: 'This game alternates the counts of two names and keeps adding neighbors. It has no basis at all, so just enjoy it.',
} satisfies typeof ko.NAMEMATCH;
