import type { Ymd } from '../../engine/manse.ts';
import { NAMES, sentences } from '../shell/language.ts';
import type { FairyEntry } from './fairies.ts';
import type { MoodEntry } from './record.ts';
import { fairyTexts } from './texts.ts';

// What a fairy says. All of it is written beforehand; nothing that the user tells her leaves the device.

export const linesOf = ({ id }: FairyEntry): string[] => fairyTexts().FAIRY.LIST[id].lines;

/** Her line of the day, the same for everybody. */
export const fairyLine = (fairy: FairyEntry, { m, d }: Ymd): string => linesOf(fairy)[(d + m) % 3]!;

/** How her element stands to that of the day; each element feeds the next. */
export function fairyDay({ el }: FairyEntry, dayElement: number): string {
  const { same, gen, genMe, other } = fairyTexts().FAIRY.dayLine;
  return [same, gen, other, other, genMe][(dayElement - el + 5) % 5]!(NAMES.elements[dayElement]!);
}

export const cut = (words: string, length: number): string => [...words].slice(0, length).join('');

/** From this mood on a day was a hard one. */
export const HARD = 3;

/** What she remembers of yesterday's check-in. After a hard day she ends on the question how it is now. */
export function fyMemLine(yesterday: MoodEntry | undefined): string {
  if (!yesterday) return '';
  const { bad, good, note } = fairyTexts().FYCHK.MEM;
  const told = yesterday.t && note(cut(yesterday.t, 30));
  return yesterday.v >= HARD ? sentences(told, bad) : sentences(yesterday.v <= 1 && good, told);
}

/** Her answer to a mood, with a look at tomorrow's score. */
export function fyReply({ el }: FairyEntry, mood: number, { d }: Ymd, tomorrow: number): string {
  const { REPLY, tmr, CLOSE } = fairyTexts().FYCHK;
  return sentences(REPLY[mood]![(d + mood) % 3], tmr[tomorrow >= 80 ? 0 : tomorrow >= 62 ? 1 : 2], CLOSE[el]);
}

/** Keyboards capitalise, and each has its own apostrophe. */
const folded = (words: string): string => words.toLowerCase().replace(/['‘’ʼ`´]/g, '');

/** Whether a note speaks of a wish to die. */
export const fyRisk = (note: string): boolean =>
  fairyTexts().FYCHK.RISK.some(phrase => folded(note).includes(folded(phrase)));
