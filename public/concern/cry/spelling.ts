// Lines as people type them on phones, and patterns that find stems in them.

const FIRST = 'ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ';
const VOWEL = 'ㅏㅐㅑㅒㅓㅔㅕㅖㅗㅘㅙㅚㅛㅜㅝㅞㅟㅠㅡㅢㅣ';
const LAST = ' ㄱㄲㄳㄴㄵㄶㄷㄹㄺㄻㄼㄽㄾㄿㅀㅁㅂㅄㅅㅆㅇㅈㅊㅋㅌㅍㅎ';
const SYLLABLES = 0xac00;

/** ㅈㅏㅅㅏㄹ is 자살. */
const syllable = (_: string, first: string, vowel: string, last = ' '): string =>
  String.fromCharCode(
    SYLLABLES + (FIRST.indexOf(first) * VOWEL.length + VOWEL.indexOf(vowel)) * LAST.length + LAST.indexOf(last),
  );
/** 주ㄱ is 죽. */
const closed = (both: string, open: string, last: string): string => {
  const code = open.charCodeAt(0);
  return (code - SYLLABLES) % LAST.length ? both : String.fromCharCode(code + LAST.indexOf(last));
};

/** Spellings that hide a word, from filters or in haste, and letters that stand for a laugh or tears. */
const SPELLINGS: readonly [RegExp, string | ((...found: string[]) => string)][] = [
  [/\bsa['’]d\b/g, 'sexually assaulted'],
  [/['‘’ʼ`´]/g, ''],
  [/ㅎh/g, '해'],
  [/ㅋ{2,}/g, ' ㅋ '],
  [/[ㅎㅠㅜㅡ]{2,}|(?<![ㄱ-ㅎ] ?)[ㅠㅜ]/g, ' '],
  [/([ㄱ-ㅎ]) ?([ㅏ-ㅣ])(?: ?([ㄱ-ㄷㄹ-ㅂㅄ-ㅈㅊ-ㅎ])(?! ?[ㅏ-ㅣ]))?/g, syllable],
  [/([가-힣]) ?([ㄱㄴㄹㅁㅂㅅㅇ])(?= ?[가-힣])/g, closed],
  [/(?<=죽)[9구](?=싶)/g, '고'],
  [/ㅈ살|자ㅅ(?![가-힣])|자[^가-힣\s]살/g, '자살'],
  [/ㄱㄱ(?= ?당)/g, '강간'],
  [/タヒ/g, '死'],
  [/4(?=に[たまそ])|氏(?=に(たい|たく))/g, '死'],
  [/シ[二ニ]/g, '死に'],
  [/自[◯○〇●*＊]|自 ?(サ ?ツ|さ ?つ)/g, '自殺'],
  [/レ[◯○〇●*＊]プ/g, 'レイプ'],
  [/(?<=[にた])[ーぁぃ〜~]+(?=[たい])/g, ''],
  [/(?<=[a-z])[1!](?=[a-z])/g, 'i'],
  [/(?<=[a-z])0(?=[a-z])/g, 'o'],
  [/(?<=[a-z])3(?=[a-z])/g, 'e'],
  [/(?<=[a-z])@(?=[a-z])/g, 'a'],
  [/\$(?=[a-z])/g, 's'],
  [/\bs\/h\b/g, 'self harm'],
  [/\b[a-z](?: [a-z]){2,}\b/g, spaced => spaced.replaceAll(' ', '')],
];

const moved = (by: number) => (letter: string) => String.fromCharCode(letter.charCodeAt(0) + by);

/** Katakana as hiragana, and small vowels as large ones. */
const hiragana = (text: string): string => text.replace(/[ァ-ヶ]/g, moved(-0x60)).replace(/[ぁぃぅぇぉ]/g, moved(1));

/** In small letters, with single blanks between and around the words. */
export function spelt(line: string): string {
  const plain = SPELLINGS.reduce(
    (text, [hidden, word]) => text.replace(hidden, word as string),
    line.normalize('NFC').toLowerCase(),
  );
  return ` ${hiragana(plain.normalize('NFKC'))
    .replace(/[^\p{L}\p{N}*○]+/gu, ' ')
    .trim()} `;
}

/** A Korean or Japanese letter, or a choice of them, and how often it stands. */
const LETTER = /(\[[가-힣ぁ-ゖー一-鿿々][^\]]*\]|[가-힣ぁ-ゖー一-鿿々])([?*+]|\{[^}]*\})?/g;

function patternOf(stem: string): string {
  const pattern = hiragana(stem)
    .replace(LETTER, (_, letter, count) => (count ? `(?:${letter} ?)${count}` : `${letter} ?`))
    .replaceAll('(?!', '(?! ?')
    .replaceAll('_', ' ');
  return /^\(?[a-z]/.test(pattern) ? `(?<![a-z])${pattern}` : pattern;
}

/** One pattern for all stems of a table, with blanks between them. */
export const anyOf = (stems: string): RegExp =>
  new RegExp(stems.trim().split(/\s+/).map(patternOf).join('|').normalize('NFKC'), 'g');

export const holds = (line: string, pattern: RegExp): boolean => line.search(pattern) >= 0;
