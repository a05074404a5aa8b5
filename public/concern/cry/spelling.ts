// Lines as people type them on phones, and patterns that find stems in them.

/** Spellings that hide a word, from filters or in haste, and letters that stand for a laugh or tears. */
const SPELLINGS: readonly [RegExp, string][] = [
  [/['‘’ʼ`´]/g, ''],
  [/ㅎh/g, '해'],
  [/ㅋ{2,}/g, ' ㅋ '],
  [/[ㅎㅠㅜㅡ]{2,}|[ㅠㅜ]/g, ' '],
  [/タヒ/g, '死'],
  [/4(?=に[たまそ])|氏(?=に(たい|たく))/g, '死'],
  [/自[◯○〇●*＊]/g, '自殺'],
  [/(?<=[にた])[ーぁぃ〜~]+(?=[たい])/g, ''],
  [/(?<=[a-z])[1!](?=[a-z])/g, 'i'],
  [/(?<=[a-z])0(?=[a-z])/g, 'o'],
  [/(?<=[a-z])3(?=[a-z])/g, 'e'],
];

const moved = (by: number) => (letter: string) => String.fromCharCode(letter.charCodeAt(0) + by);

/** Katakana as hiragana, and small vowels as large ones. */
const hiragana = (text: string): string => text.replace(/[ァ-ヶ]/g, moved(-0x60)).replace(/[ぁぃぅぇぉ]/g, moved(1));

/** In small letters, with single blanks between and around the words. */
export function spelt(line: string): string {
  const plain = SPELLINGS.reduce(
    (text, [hidden, word]) => text.replace(hidden, word),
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
