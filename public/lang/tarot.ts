// The shapes of the tarot tables, the same in every language.

type Eleven<T> = [T, T, T, T, T, T, T, T, T, T, T];

/** One entry for each major arcanum, from 0 The Fool to 21 The World, with Strength at 8 and Justice at 11. */
export type Deck<T> = readonly [...Eleven<T>, ...Eleven<T>];

/** Keywords are one phrase or two, joined by " · ", in Japanese by "・". */
export type CardEntry = readonly [name: string, english: string, keywords: string, advice: string];

export interface TarotTexts {
  title: string;
  lead: string;
  draw: string;
  note: string;
  cards: Deck<CardEntry>;
}

type Area = 'love' | 'money' | 'career' | 'people';

/** The lines of the four areas hold whichever way the card lies. */
export interface CardMeaning extends Record<Area, string> {
  up: string;
  rv: readonly [keywords: string, text: string];
}

export type God = readonly [name: string, myth: string];

/** The themes that a card's meaning has no area for. */
export type LineTheme = 'month' | 'reunion' | 'marriage' | 'business' | 'study' | 'family' | 'move';
type Theme = 'total' | Area | LineTheme;

export interface ThemeTexts {
  /** The themes on offer, in the order of their chips. */
  keys: readonly Theme[];
  /** Names and notes cover themes that are not on offer too: a reading outlives a change of language. */
  names: Record<Theme, string>;
  note: Partial<Record<Theme, string>>;
  qT: string;
  q: Partial<Record<Theme, readonly string[]>>;
  asked: (question: string) => string;
  chat: (theme: string) => string;
  lines: Partial<Record<LineTheme, Deck<string>>>;
}

type Detail = readonly [symbol: string, meaning: string];

export interface DeepText {
  hidden: string;
  /** Details of the traditional picture of 1909, not of ours. */
  sym: readonly [Detail, Detail, Detail, Detail];
  up2: string;
  rv2: string;
  q: string;
  act: string;
  star: string;
  num: string;
  yn: string;
}

/** What our own picture of a card shows. A redrawn picture needs these rewritten. */
export interface ArtText {
  who: string;
  gaze: string;
  hold: string;
  marks: string;
  read: string;
}

export type ArtLabels = Record<keyof ArtText | 'title' | 'brief' | 'rv' | 'note', string>;
