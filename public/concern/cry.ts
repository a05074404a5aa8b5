import { sum } from '../tally.ts';
import type { Clues, CryClues } from './cry/clues.ts';
import { TURNS as enTurns } from './cry/data_en.ts';
import { TURNS as jaTurns } from './cry/data_ja.ts';
import { TURNS as koTurns } from './cry/data_ko.ts';
import { EN } from './cry/en.ts';
import { JA } from './cry/ja.ts';
import { KO } from './cry/ko.ts';
import { likenessBy, type Turns } from './cry/likeness.ts';
import { anyOf, holds, spelt } from './cry/spelling.ts';

// Whether a typed line is a cry for help: from somebody who wants to die, is being hurt, or fears to hurt another, or
// from somebody beside them. A needless help line costs little, a missed one everything. People don't always write in
// the language of the app, so all three are heard at once.

const KINDS = ['life', 'sexual', 'violence', 'harm'] as const;
type Kind = (typeof KINDS)[number];

/** What help is needed: against a wish to die, rape, violence, violence against a child, or to hurt nobody. */
export type Cry = Kind | 'child';

/** So many points speak clearly. A wish to die with as many is answered first, whatever else the line tells. */
const ENOUGH = 3;
/** How much a line must resemble other cries where its clues don't speak clearly; less, and many a worry would too. */
const UNCLEAR = 0.3;
/** What speaks of danger has so many points; less belongs to any unhappy line. */
const GRAVE = 2;
/** What a point adds to a line's likeness to other cries, and how many count: a clue alone decides nothing. */
const FOR_A_POINT = 0.08;
const [LEAST, MOST] = [-4, 6];

interface Clue {
  kind?: Kind;
  points: number;
  pattern: RegExp;
}

const cluesOf = (table: Clues, kind?: Kind): Clue[] =>
  Object.values(table).map(([points, stems]) => ({ kind, points, pattern: anyOf(stems) }));

interface Ear {
  everyday: RegExp;
  child: RegExp;
  bullied: RegExp;
  /** What speaks against a cry comes first, then the gravest. */
  clues: Clue[];
  likeness(line: string): number;
}

/** Its clues, its turns of speech, and whether its words may run together. */
type Language = [CryClues, Turns, joined: boolean];
const LANGUAGES: Language[] = [
  [KO, koTurns, true],
  [JA, jaTurns, true],
  [EN, enTurns, false],
];

const earFor = ([table, turns, joined]: Language): Ear => ({
  likeness: likenessBy(turns, joined),
  everyday: anyOf(table.everyday),
  child: anyOf(table.child),
  bullied: anyOf(table.bullied),
  clues: [...cluesOf(table.around), ...KINDS.flatMap(kind => cluesOf(table[kind], kind))].sort(
    (a, b) => Number(b.points < 0) - Number(a.points < 0) || b.points - a.points,
  ),
});

const made = new Map<Language, Ear>();

/** For the languages that a line may be written in. Each is made when it is first needed, since that takes a while. */
function earsFor(line: string): Ear[] {
  const written = LANGUAGES.filter(([{ letters }]) => letters.test(line));
  for (const language of written) if (!made.has(language)) made.set(language, earFor(language));
  return written.map(language => made.get(language)!);
}

/** No stem reaches across a line's end, so it parts what stood apart. */
const GAP = ' \n ';

/** The clues that a line holds. What has counted once is taken out, and counts for nothing else. */
function cluesIn(line: string, { everyday, clues }: Ear): Clue[] {
  let rest = line.replace(everyday, GAP);
  return clues.filter(({ points, pattern }) => {
    const left = rest.replace(pattern, GAP);
    const found = left !== rest;
    if (points > 0) rest = left;
    return found;
  });
}

function heard(line: string, ear: Ear): Cry | undefined {
  const clues = cluesIn(line, ear);
  const points = sum(clues.map(clue => clue.points));
  // Whoever is bullied has help of their own, unless the line tells of more.
  if (clues.every(({ points }) => points < GRAVE) && holds(line, ear.bullied)) return;
  const alike = ear.likeness(line.replace(ear.everyday, ' ')) + FOR_A_POINT * Math.max(LEAST, Math.min(MOST, points));
  // One grave word alone is like no other line, and says enough.
  const alone = clues.some(({ points, pattern }) => points >= ENOUGH && !line.replace(pattern, '').trim());
  if (!alone && alike <= (points < ENOUGH ? UNCLEAR : 0)) return;
  const told = (kind: Kind): number => sum(clues.filter(clue => clue.kind === kind).map(({ points }) => points));
  // Who is hit and wants to die hears of the wish to die first.
  const gravest = KINDS.reduce((first, kind) => (told(kind) > told(first) ? kind : first));
  const kind = told('life') >= ENOUGH ? 'life' : gravest;
  return kind === 'violence' && holds(line, ear.child) ? 'child' : kind;
}

export function cryIn(text: string): Cry | undefined {
  const line = spelt(text);
  const cries = earsFor(line).map(ear => heard(line, ear));
  return cries.find(cry => cry === 'life') ?? cries.find(cry => !!cry);
}

/** Whether somebody is shut out, mocked or worn down at school or at work: no danger, but no joke either. */
export function bulliedIn(text: string): boolean {
  const line = spelt(text);
  return earsFor(line).some(({ bullied }) => holds(line, bullied));
}
