import { seedOf } from '../../features.ts';
import type { Category } from '../../fortune.ts';
import { iso, pad, today } from '../shell/date.ts';
import { sentences } from '../shell/language.ts';
import type { CardPair } from './deck.ts';
import { roomTexts, tarotCardTexts } from './texts.ts';

// Which text goes with a theme, a card and a position.

/** Places in the spread. */
export const [PRESENT, OBSTACLE, ROOT, ADVICE, FLOW] = [0, 1, 2, 3, 4];

/* --- themes --- */

interface Theme {
  icon: string;
  /** Under which the journal files the reading. */
  cat: Category;
  /** What a chat or a report on it is about. */
  concern?: string;
}

const THEMES: Record<string, Theme> = {
  total: { icon: '🌙', cat: 'total' },
  month: { icon: '🗓', cat: 'total' },
  love: { icon: '💕', cat: 'love', concern: 'newlove' },
  reunion: { icon: '💔', cat: 'love', concern: 'reunion' },
  marriage: { icon: '💍', cat: 'love', concern: 'marriage' },
  money: { icon: '💰', cat: 'money', concern: 'wealth' },
  business: { icon: '📈', cat: 'business', concern: 'startup' },
  career: { icon: '💼', cat: 'career', concern: 'jobchange' },
  study: { icon: '📚', cat: 'study', concern: 'exam' },
  people: { icon: '👥', cat: 'people', concern: 'people' },
  family: { icon: '🏠', cat: 'family', concern: 'people' },
  move: { icon: '🏡', cat: 'travel', concern: 'move' },
};

/** A stored theme may be any text. */
export const entryOf = <T>(table: Partial<Record<string, T>>, key: string): T | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined;

export const themeOf = (key: string): Theme => entryOf(THEMES, key) ?? THEMES.total!;

/** The themes that the current language offers. */
export const t5Keys = (): readonly string[] => tarotCardTexts().T5CAT.keys;

export const t5Name = (key: string): string =>
  entryOf(tarotCardTexts().T5CAT.names, key) ?? roomTexts().T5.themes.total;

export const questionsOf = (key: string): readonly string[] => entryOf(tarotCardTexts().T5CAT.q, key) ?? [];

/** The parts of life on which every card has a line of its own. */
export const FIELDS = ['love', 'money', 'career', 'people'] as const;
export const fieldOf = (key: string) => FIELDS.find(field => field === key);

/** What a card means for a theme; nothing for the day as a whole. */
export function t5Line(card: number, theme: string): string {
  const { CARDS5, T5CAT } = tarotCardTexts();
  if (!t5Keys().includes(theme)) return '';
  const field = fieldOf(theme);
  return field ? CARDS5[card]![field] : (entryOf(T5CAT.lines, theme)?.[card] ?? '');
}

/* --- cards --- */

/** A card's texts for the side that it shows. */
export function cardOf([card, reversed]: CardPair) {
  const { TAROT, CARDS5 } = tarotCardTexts();
  const { T5 } = roomTexts();
  const [name, english, keywords, advice] = TAROT.cards[card]!;
  const { up, rv } = CARDS5[card]!;
  const [key, text] = reversed ? rv : [keywords, up];
  return { name, english, advice, key, text, side: reversed ? T5.reversed : T5.upright };
}

export const cardList = (picks: readonly CardPair[]): string =>
  picks
    .map(pick => {
      const { name, side } = cardOf(pick);
      return pick[1] ? `${name}(${side})` : name;
    })
    .join(' · ');

export const positionLine = (place: number): string => `${place + 1} · ${roomTexts().T5.pos[place]!.join(' — ')}`;

/** A line with the fairy's recordings of it. */
interface Spoken {
  text: string;
  clips: string;
}

/** What the fairy says of a card in its place. */
export function spokenOf(pick: CardPair, place: number): Record<'title' | 'body', Spoken> {
  const { sayCard, pos, lead } = roomTexts().T5;
  const { name, side, key, text } = cardOf(pick);
  const [card, reversed] = pick;
  return {
    title: { text: sayCard(place + 1, pos[place]![0], name, side), clips: `p${place} n${pad(card)} o${reversed}` },
    body: { text: sentences(lead[place]!(key), text), clips: `b${pad(card)}${reversed ? 'r' : 'u'}` },
  };
}

export const adviceClip = (card: number): string => `a${pad(card)}`;

/* --- the day --- */

export function reversedLine(picks: readonly CardPair[]): Spoken {
  const { rv } = roomTexts().T5;
  const count = picks.filter(([, reversed]) => reversed).length;
  return { text: count === 0 ? rv[0] : count < 3 ? rv.few(count) : rv.many(count), clips: `rv${count}` };
}

/** The same for one person all day. */
export function closingLine(personId: string): Spoken {
  const { bye } = roomTexts().T5;
  const index = seedOf(`${iso(today())}|${personId || 'x'}`) % bye.length;
  return { text: bye[index]!, clips: `by${index}` };
}

export function untilMidnight(): string {
  const { y, m, d } = today(1);
  const minutes = Math.max(0, Math.round((new Date(y, m - 1, d).getTime() - Date.now()) / 60_000));
  return roomTexts().T5.next(Math.floor(minutes / 60), minutes % 60);
}
