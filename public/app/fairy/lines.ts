import { cryIn } from '../../concern/cry.ts';
import type { Ymd } from '../../engine/manse.ts';
import { NAMES, sentences } from '../shell/language.ts';
import { firstLetters } from '../shell/typeset.ts';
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

/** From this mood on a day was a hard one. */
export const HARD = 3;
export const WORST = 4;

const QUOTED = 30;
/** Before a space, after a mark, and where a Japanese phrase begins. */
const PHRASE_END = /(?=\s)|(?<=[、。！？])|(?<=[ぁ-ん])(?=[一-龥ァ-ヶ])/g;

/** A long note as far as its last whole phrase. */
function quote(note: string): string {
  const start = firstLetters(note, QUOTED);
  if (start === note) return note;
  const ends = [...note.matchAll(PHRASE_END)].map(({ index }) => index).filter(end => end <= start.length);
  return `${note.slice(0, ends.at(-1) || start.length).replace(/[\s,.、。]+$/, '')}…`;
}

/** What she remembers of yesterday's check-in. After a hard day she ends on the question how it is now. */
export function fyMemLine(yesterday: MoodEntry | undefined): string {
  if (!yesterday) return '';
  const { bad, good, note } = fairyTexts().FYCHK.MEM;
  // Words of distress are not shown again, nor read aloud at the bedside.
  if (cryIn(yesterday.t)) return bad;
  const told = yesterday.t && note(quote(yesterday.t));
  return yesterday.v >= HARD ? sentences(told, bad) : sentences(yesterday.v <= 1 && good, told);
}

/** Her answer to a mood, with a look at tomorrow's score. */
export function fyReply({ el }: FairyEntry, mood: number, { d }: Ymd, tomorrow: number): string {
  const { REPLY, tmr, CLOSE } = fairyTexts().FYCHK;
  return sentences(REPLY[mood]![(d + mood) % 3], tmr[tomorrow >= 80 ? 0 : tomorrow >= 62 ? 1 : 2], CLOSE[el]);
}

/** After words of distress she only stays near, whatever mood was tapped, and tells no fortune. */
export const fyComfort = ({ d }: Ymd): string => fairyTexts().FYCHK.REPLY[WORST][(d + WORST) % 3]!;
