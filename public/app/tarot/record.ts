import { iso, keepLatest, today } from '../shell/date.ts';
import {
  fields,
  isoDate,
  listOf,
  maybe,
  type Shape,
  such,
  tableOf,
  text,
  tupleOf,
  UNSOUND,
  whole,
} from '../shell/shape.ts';
import { data, record, saveData } from '../shell/state.ts';
import { type CardPair, DECK_SIZE } from './deck.ts';

// The device has one spread a day, whoever is active.

export interface TarotReading {
  theme: string;
  /** Present, obstacle, root, advice, flow. */
  picks: CardPair[];
  /** The example question that was chosen, in the language of that day. */
  q?: string;
}

declare module '../shell/state.ts' {
  interface Data {
    /** By date; the newest dates are kept. */
    tarot5?: Record<string, TarotReading>;
    /** Every card that was ever drawn, in the order of meeting. */
    tarotSeen?: number[];
    /** The last day on which the entry scene was passed. */
    t5intro?: string;
  }
}

const DAYS_KEPT = 30;

export const cardNumber = whole(0, DECK_SIZE - 1);
const cardPair: Shape<CardPair> = such(
  value => Array.isArray(value) && cardNumber(value[0]) !== UNSOUND && (value[1] === 0 || value[1] === 1),
);

export const tarot5 = record('tarot5', tableOf(fields({ theme: text, picks: tupleOf(5, cardPair), q: maybe(text) })));
export const tarotSeen = record('tarotSeen', listOf(cardNumber));
const introDay = record('t5intro', maybe(isoDate));

export const t5Today = (): TarotReading | undefined => tarot5()[iso(today())];

/** The next save writes them. */
export function meetCards(cards: readonly number[]): void {
  const seen = tarotSeen();
  for (const card of cards) if (!seen.includes(card)) seen.push(card);
}

export function storeReading(reading: TarotReading): void {
  const readings = tarot5();
  readings[iso(today())] = reading;
  keepLatest(readings, DAYS_KEPT);
  meetCards(reading.picks.map(([card]) => card));
  saveData();
}

export function forgetReading(): void {
  delete tarot5()[iso(today())];
}

export const enteredToday = (): boolean => introDay() === iso(today());

export function noteEntering(): void {
  data.t5intro = iso(today());
  saveData();
}

export function resetRoom(): void {
  forgetReading();
  delete data.t5intro;
}
