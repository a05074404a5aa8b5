import { mod } from '../engine/manse.ts';
import { sum } from '../tally.ts';

/** A sound of a name: a Hangul syllable, a kana, or a chunk of Latin letters. */
interface Unit {
  ch: string;
  el: number;
  strokes: number;
}

interface HangulSyllable {
  cho: string;
  jung: string;
  /** Empty without a final consonant. */
  jong: string;
  strokes: number;
}

export interface NameAnalysis {
  syllables: string[];
  /** 0 wood, 1 fire, 2 earth, 3 metal, 4 water. */
  els: number[];
  strokes: number[];
  /** "mixed": some sound controls the next; "same": one element throughout. */
  flow: 'mixed' | 'same' | 'good';
  /** "all": only odd or only even stroke counts. */
  yy: 'all' | 'good';
}

export interface NameMatch {
  /** The digits of both names in turn, then row by row their sums. */
  rows: number[][];
  /** 1 … 100. */
  pct: number;
}

/** The letters of a syllable block in Unicode order. */
const INITIALS = [...'ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ'];
const VOWELS = [...'ㅏㅐㅑㅒㅓㅔㅕㅖㅗㅘㅙㅚㅛㅜㅝㅞㅟㅠㅡㅢㅣ'];
const FINALS = ['', ...'ㄱㄲㄳㄴㄵㄶㄷㄹㄺㄻㄼㄽㄾㄿㅀㅁㅂㅄㅅㅆㅇㅈㅊㅋㅌㅍㅎ'];

/** Letters by stroke count; a compound letter has the strokes of its parts. */
const HANGUL_STROKES = strokeTable({
  1: 'ㅇㅡㅣ',
  2: 'ㄱㄴㅅㅏㅓㅗㅜㅢ',
  3: 'ㄷㅈㅋㅎㅐㅑㅔㅕㅚㅛㅟㅠ',
  4: 'ㄲㅁㅂㅆㅊㅌㅍㅒㅖㅘㅝㄳ',
  5: 'ㄹㅙㅞㄵㄶ',
  6: 'ㄸㅉㅄ',
  7: 'ㄺㄽ',
  8: 'ㅃㅀ',
  9: 'ㄻㄼㄾㄿ',
});

const KANA_ST = strokeTable({
  1: 'くしそつてのひへるろん',
  2: 'いうえこすちとぬねみめゆよらりれわ',
  3: 'あおかけさせにはまむもやを',
  4: 'きたなふほ',
});

/** Sounds by element, from wood to water. */
const SOUND_EL = ['ㄱㄲㅋ', 'ㄴㄷㄸㄹㅌ', 'ㅇㅎ', 'ㅅㅆㅈㅉㅊ', 'ㅁㅂㅃㅍ'];
const KANA_EL = [
  'かきくけこ',
  'たちつてとなにぬねのらりるれろ',
  'あいうえおやゆよわをん',
  'さしすせそ',
  'はひふへほまみむめも',
];
const LATIN_EL = ['gkcq', 'ndtlr', 'aeiouhwy', 'sjzx', 'mbpfv'];

function strokeTable(letters: Record<number, string>): Map<string, number> {
  return new Map(
    Object.entries(letters).flatMap(([strokes, list]) => [...list].map(letter => [letter, Number(strokes)] as const)),
  );
}

const elementOf = (groups: readonly string[], letter: string): number =>
  groups.findIndex(group => group.includes(letter));

/** The letters of a precomposed Hangul syllable; null for any other character. */
export function hangul(ch: string): HangulSyllable | null {
  if (!/^[가-힣]/.test(ch)) return null;
  const place = ch.charCodeAt(0) - 0xac00;
  const cho = INITIALS[Math.floor(place / 588)]!;
  const jung = VOWELS[Math.floor((place % 588) / 28)]!;
  const jong = FINALS[place % 28]!;
  const strokes = sum([cho, jung, jong].map(letter => HANGUL_STROKES.get(letter) ?? 0));
  return { cho, jung, jong, strokes };
}

function hangulUnits(name: string): Unit[] {
  return [...name].flatMap(ch => {
    const syllable = hangul(ch);
    return syllable ? { ch, el: elementOf(SOUND_EL, syllable.cho), strokes: syllable.strokes } : [];
  });
}

/** Small kana, the long-vowel mark and kanji make no unit. */
function kanaUnits(name: string): Unit[] {
  return [...name].flatMap(ch => {
    const hiragana = /[ァ-ヶ]/.test(ch) ? String.fromCharCode(ch.charCodeAt(0) - 0x60) : ch;
    const [base = '', mark] = hiragana.normalize('NFD');
    const strokes = KANA_ST.get(base);
    if (!strokes) return [];
    // The ring of ぱ is one stroke, the two dots of ば are two.
    const marks = mark ? (mark === '\u309a' ? 1 : 2) : 0;
    return { ch, el: elementOf(KANA_EL, base), strokes: strokes + marks };
  });
}

/**
 * A chunk is what is spoken in one go: consonants, vowels, and the consonant that closes them, which is every one
 * left at the end of a word.
 */
const LATIN_CHUNK = /[^aeiouy]*[aeiouy]+(?:[^aeiouy]+$|[^aeiouy](?=[^aeiouy]))?|[^aeiouy]+/g;

function latinUnits(name: string): Unit[] {
  const words = name.toLowerCase().match(/[a-z]+/g) ?? [];
  return words.flatMap(word =>
    word.match(LATIN_CHUNK)!.map((chunk, i) => ({
      ch: i ? chunk : chunk[0]!.toUpperCase() + chunk.slice(1),
      el: elementOf(LATIN_EL, chunk[0]!),
      strokes: chunk.length,
    })),
  );
}

const UNITS = { hangul: hangulUnits, kana: kanaUnits, latin: latinUnits };
export type NameScript = keyof typeof UNITS;

// Some systems hand over text with letters and marks apart.
const composed = (name: string): string => name.normalize('NFC');

/** The script by whose rules a name is read. */
export function nameScript(name: string): NameScript {
  const text = composed(name);
  if (/[가-힣]/.test(text)) return 'hangul';
  return /[ぁ-ゖァ-ヶ]/.test(text) ? 'kana' : 'latin';
}

const nameUnits = (name: string): Unit[] => UNITS[nameScript(name)](composed(name));

/** Kanji alone have no sound that could be read. */
export const hasSound = (name: string): boolean => nameUnits(name).length > 0;

/** Null for a name of fewer than two units. */
export function nameAnalysis(name = ''): NameAnalysis | null {
  const units = nameUnits(name);
  if (units.length < 2) return null;
  const els = units.map(({ el }) => el);
  const strokes = units.map(unit => unit.strokes);
  const steps = els.slice(1).map((el, i) => mod(el - els[i]!, 5));
  const controls = steps.some(step => step === 2 || step === 3);
  const odd = strokes.filter(count => count % 2).length;
  return {
    syllables: units.map(({ ch }) => ch),
    els,
    strokes,
    flow: controls ? 'mixed' : steps.every(step => step === 0) ? 'same' : 'good',
    yy: odd === 0 || odd === strokes.length ? 'all' : 'good',
  };
}

/** Null when either name has no unit. The first name leads, so the order matters. */
export function nameMatch(a = '', b = ''): NameMatch | null {
  const first = nameUnits(a);
  const second = nameUnits(b);
  if (!first.length || !second.length) return null;
  let row = Array.from({ length: Math.max(first.length, second.length) }, (_, i) => [first[i], second[i]])
    .flat()
    .flatMap(unit => (unit ? [unit.strokes % 10] : []));
  const rows = [row];
  while (row.length > 2) {
    row = row.slice(1).map((digit, i) => (row[i]! + digit) % 10);
    rows.push(row);
  }
  return { rows, pct: 10 * row[0]! + row[1]! || 100 };
}
