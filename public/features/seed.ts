/**
 * 32-bit FNV-1a, taken over code points instead of bytes. Stored choices and shared links depend on its values:
 * the same text must give the same seed in every version of the app.
 */
export function seedOf(text: string): number {
  let hash = 0x811c9dc5;
  for (const char of text) hash = Math.imul(hash ^ char.codePointAt(0)!, 0x01000193);
  return hash >>> 0;
}

/** A repeatable generator of draws in [0, 1). */
export function rng(seed: number): () => number {
  let state = seed >>> 0 || 1;
  return () => {
    state = (Math.imul(state ^ (state >>> 15), 0x85ebca6b) ^ Math.imul(state ^ (state >>> 13), 0xc2b2ae35)) >>> 0;
    return state / 2 ** 32;
  };
}
