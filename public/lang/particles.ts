/** The word with the particle that fits its last sound; `rieul` is for 으로/로, where a final ㄹ counts as a vowel. */
export function josa(word: string, afterConsonant: string, afterVowel: string, rieul = false): string {
  const syllable = word.charCodeAt(word.length - 1) - 0xac00;
  const final = syllable >= 0 && syllable < 11172 ? syllable % 28 : 0;
  return word + (final === 0 || (rieul && final === 8) ? afterVowel : afterConsonant);
}

/** The particle alone, for a word in brackets. */
export const ending = (word: string, ...particles: [afterConsonant: string, afterVowel: string, rieul?: boolean]) =>
  josa(word, ...particles).slice(word.length);
