import { GODS, type God } from '../../fortune.ts';
import { tarotTexts } from '../tarot/texts.ts';
import { wrapTexts } from './texts.ts';

export const words = () => wrapTexts().WRAP;

/** How a year under this ten god went, or what it will ask. */
export const yearLine = (table: 'YEAR' | 'NEXT', god: God): [headline: string, sentence: string] =>
  words()[table][GODS.indexOf(god)]!.split(' — ') as [string, string];

export const cardName = (card: number): string => tarotTexts().TAROT.cards[card]![0];
