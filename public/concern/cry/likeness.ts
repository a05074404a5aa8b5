// How far a line resembles the cries that people have typed, and not their everyday lines, by the turns of speech that
// it shares with either. This hears what no table of stems foresees. `npm run cries` learns the weights.

/** Weights are kept in whole steps of 1. */
export const STEPS = 30;

export interface Turns {
  /** What a line weighs before any turn is known. */
  start: number;
  /** Turns with blanks between them, by their weight in steps. */
  weighing: Record<string, string>;
}

const runsOf = (letters: readonly string[], length: number): string[] =>
  letters.slice(length - 1).map((_, i) => letters.slice(i, i + length).join(''));

/**
 * Words, their parts, and pairs of words that stand beside each other or one apart. Where words run together: up to
 * three letters in a row.
 */
export function turnsIn(line: string, joined: boolean): string[] {
  const words = line.trim().split(/\s+/);
  if (!joined) {
    const all = ['<', ...words, '>'];
    const pairs = all.flatMap((word, i) => [`${word}_${all[i + 1]}`, `${word}_*_${all[i + 2]}`]);
    const parts = words.flatMap(word => [3, 4, 5].flatMap(length => runsOf([...`-${word}-`], length)));
    return [...new Set([...words, ...parts, ...pairs])];
  }
  const letters = [...`<${words.join('')}>`];
  const runs = [1, 2, 3].flatMap(length => runsOf(letters, length));
  return [...new Set([...runs, ...words.map(word => `_${word.slice(0, 2)}`)])];
}

/** Near 1 for a cry and near -1 for an everyday line. */
export function likenessBy({ start, weighing }: Turns, joined: boolean): (line: string) => number {
  const weights = new Map(
    Object.entries(weighing).flatMap(([weight, turns]) =>
      turns.split(' ').map(turn => [turn, Number(weight) / STEPS] as const),
    ),
  );
  return line => {
    const known = turnsIn(line, joined).flatMap(turn => weights.get(turn) ?? []);
    return start + known.reduce((total, weight) => total + weight, 0) / Math.sqrt(known.length || 1);
  };
}
