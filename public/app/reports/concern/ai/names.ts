import type { ConcernCalc } from '../../../concern/calc.ts';
import { data } from '../../../shell/state.ts';

// No name goes to the AI. It reads and writes these words, and the owner's name is put in on the phone.

export const OWNER = '○○';
const PARTNER = '상대';
const SOMEBODY = '지인';

type Pair = Pick<ConcernCalc, 'p' | 'q'>;

export const withName = (answer: string, name: string): string => answer.replaceAll(OWNER, () => name);

/** Whatever is worded from this never held a name. */
export const nameless = (calc: ConcernCalc): ConcernCalc => ({
  ...calc,
  p: { ...calc.p, name: OWNER },
  q: calc.q && { ...calc.q, name: PARTNER },
});

const TITLE = '님|씨|さん|くん|ちゃん';
/** How a word goes on after a name: with a particle or a term of address, or not at all. */
const AFTER_NAME = `${TITLE}|[이가은는을를과와랑의도만아야에한께보로예인였입라네]|부터|까지|처럼|오빠|언니|누나|형|선배|[^가-힣a-z]|$`;

function patternOf(name: string): string {
  const letters = name.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
  // A single syllable is part of too many words to be taken for a name without a title.
  return `(?<![가-힣a-z])(${letters})(?=${[...name].length > 1 ? AFTER_NAME : ` ?(?:${TITLE})`})`;
}

/** A text that the user wrote, without the names of the people whom the app knows. */
export function withoutNames(text: string, { p, q }: Pair): string {
  const people = [
    { name: p.name, word: OWNER },
    ...(q ? [{ name: q.name, word: PARTNER }] : []),
    ...data.people.map(({ name }) => ({ name, word: SOMEBODY })),
  ]
    .filter(({ name }) => name.trim())
    .sort((one, other) => other.name.length - one.name.length);
  if (!people.length) return text;
  const anyName = new RegExp(people.map(({ name }) => patternOf(name.trim())).join('|'), 'giu');
  return text.replace(anyName, (_, ...found) => people[found.findIndex(Boolean)]!.word);
}
