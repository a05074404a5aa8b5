/** Fills the gaps such as "{n}" in one pass, so that nothing in a name is taken for a gap or a pattern. */
export const fillIn = (text: string, words: Record<string, string | undefined>): string =>
  text.replace(/\{(\w)\}/g, (gap, key) => words[key] ?? gap);
