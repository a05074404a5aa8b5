import { TESTM } from '../shell/build.ts';
import { iso, today } from '../shell/date.ts';
import { fortuneOf, type Person, periodPillar } from '../shell/person.ts';
import { fields, filled, isoDate, listOf, number, oneOf, or, text } from '../shell/shape.ts';
import { data, record, saveData } from '../shell/state.ts';
import type { CardPair } from '../tarot/deck.ts';
import { cardNumber, meetCards } from '../tarot/record.ts';
import { ASK_CAT, askVerdict, type Verdict, type Worry } from './verdict.ts';

export interface AskEntry {
  q: string;
  cat: Worry;
  /** The card, and whether it was reversed. */
  c: number;
  rv: 0 | 1;
  v: Verdict;
  /** The day's score that had a say; a guest has none. */
  sc: number | null;
  /** Time of the answer in ms since 1970. */
  at: number;
}

interface AskDay {
  date: string;
  list: AskEntry[];
}

declare module '../shell/state.ts' {
  interface Data {
    /** The questions of one day, whoever asked them. */
    ask?: AskDay;
  }
}

const PER_DAY = 3;

const entry = fields({
  q: text,
  cat: oneOf(Object.keys(ASK_CAT) as Worry[]),
  c: cardNumber,
  rv: oneOf([0, 1]),
  v: oneOf([0, 1, 2, 3]),
  sc: or(number, null),
  at: or(number, 0),
});
const stored = record('ask', filled({ date: or(isoDate, ''), list: listOf(entry) }));

export function askDay(): AskDay {
  const date = iso(today());
  if (stored().date !== date) data.ask = { date, list: [] };
  return stored();
}

export const askLeft = (): number => (TESTM() ? PER_DAY : Math.max(0, PER_DAY - askDay().list.length));

/** Answers a question with a card, and keeps both. */
export function answer(person: Person, q: string, cat: Worry, pick: CardPair): AskEntry {
  const sc = person.guest ? null : fortuneOf(person, periodPillar('today')).cats[ASK_CAT[cat]].score;
  const [c, rv] = pick;
  const answered = { q, cat, c, rv, v: askVerdict(pick, sc), sc, at: Date.now() };
  askDay().list.push(answered);
  meetCards([c]);
  saveData();
  return answered;
}
