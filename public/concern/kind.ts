import type { Concern } from './catalogue.ts';
import type { QuestionId } from './questions.ts';

// What kind of thing a typed line asks, and which of a concern's questions answer it.

/** "open" tells how things are, or asks how they go. */
export const KINDS = ['when', 'who', 'where', 'howmuch', 'how', 'may', 'will', 'open'] as const;
export type Kind = (typeof KINDS)[number];

/** The first that is found counts. */
export type KindSigns = readonly (readonly [Kind, RegExp])[];

export const kindOf = (text: string, signs: KindSigns): Kind => {
  const line = text.toLowerCase().replace(/\s+/g, '');
  return signs.find(([, sign]) => sign.test(line))?.[0] ?? 'open';
};

type Answers = Record<Exclude<Kind, 'when'>, readonly QuestionId[]> & { when: number };

/** The question that answers each kind, then others that a line's own words may prefer. */
const ANSWERS: Record<Concern, Answers> = {
  reunion: {
    when: 1,
    may: [0, 1, 3],
    will: [0, 2],
    how: ['xfirst', 1, 3],
    who: [2],
    where: [0],
    howmuch: [1],
    open: [0, 2, 3],
  },
  newlove: { when: 0, may: [1], will: [1, 0], how: [1, 'xfirst'], who: [2], where: [3], howmuch: [0], open: [1, 0] },
  marriage: {
    when: 0,
    may: [1],
    will: [0, 1],
    how: ['xfirst', 3],
    who: [2],
    where: [3],
    howmuch: [3],
    open: [0, 1, 3],
  },
  breakup: {
    when: 2,
    may: [0, 2, 3],
    will: [0, 1, 3],
    how: ['xfirst', 1],
    who: [0],
    where: [0],
    howmuch: [0],
    open: [0, 1],
  },
  jobchange: {
    when: 1,
    may: [0, 2],
    will: [0, 1, 2],
    how: ['xfirst', 1, 2],
    who: [3],
    where: [3],
    howmuch: ['xfirst', 2],
    open: [0, 1, 2],
  },
  exam: { when: 1, may: [0], will: [0], how: [2, 3], who: [2], where: [0], howmuch: [2], open: [0, 2, 3] },
  startup: {
    when: 1,
    may: [0, 2],
    will: [0, 3],
    how: ['xfirst'],
    who: [3, 2],
    where: ['xlucky'],
    howmuch: ['xfirst', 0],
    open: [0],
  },
  wealth: {
    when: 1,
    may: [3, 'xinvest', 'xdont', 0],
    will: [0, 'xinvest'],
    how: ['xfirst', 0, 2],
    who: ['xinvest', 2],
    where: [0],
    howmuch: [0, 2],
    open: [0],
  },
  move: { when: 1, may: [0, 3], will: [0, 3], how: ['xfirst', 3], who: [2], where: [2], howmuch: [3], open: [0, 3] },
  people: { when: 1, may: [0, 1], will: [0, 2], how: ['xfirst', 1], who: [2], where: [0], howmuch: [0], open: [0, 3] },
};
/** Common questions that answer when, if a line asks for a day or a year. */
const WHEN_TOO: readonly QuestionId[] = ['xdays', 'xweek', 'xbesty'];

/** Points of the first and of the others, beside those of the keywords. */
const KIND_AND_TOPIC = [8, 6] as const;
const ONE_OF_THEM = [2, 1] as const;

/** What the kind of a line adds to a concern's questions. `topic` is the concern that the line itself speaks of. */
export function askedPoints(concern: Concern, kind: Kind, topic: Concern | null): Map<QuestionId, number> {
  if (topic ? topic !== concern : kind === 'open') return new Map();
  const [first, others] = topic && kind !== 'open' ? KIND_AND_TOPIC : ONE_OF_THEM;
  const answers = kind === 'when' ? [ANSWERS[concern].when, ...WHEN_TOO] : ANSWERS[concern][kind];
  return new Map(answers.map((id, i) => [id, i ? others : first]));
}
