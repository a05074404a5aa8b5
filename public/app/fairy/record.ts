import { L } from '../shell/language.ts';
import { fields, filled, listOf, or, tableOf, text, whole } from '../shell/shape.ts';
import { record } from '../shell/state.ts';
import { FAIRIES, type FairyEntry, fairyStage } from './fairies.ts';

/** The check-in of a day. */
export interface MoodEntry {
  /** From 0, the best, to 4. */
  v: number;
  t: string;
}

interface FairyRecord {
  pick: string | null;
  /** Affection by fairy: one who is left behind keeps hers. */
  love: Record<string, number>;
  /** Who was ever adopted, the first one first. */
  met: string[];
  /** By date, whoever was active. */
  mood: Record<string, MoodEntry>;
}

declare module '../shell/state.ts' {
  interface Data {
    fairy?: FairyRecord;
  }
}

export const fairyOf: () => FairyRecord = record(
  'fairy',
  filled({
    pick: or(text, null),
    love: tableOf(whole()),
    met: listOf(text),
    mood: tableOf(fields({ v: whole(0, 4), t: or(text, '') })),
  }),
);

export const fairyCur = (): FairyEntry | undefined => FAIRIES.find(({ id }) => id === fairyOf().pick);

export const loveOf = ({ id }: FairyEntry): number => fairyOf().love[id] ?? 0;
export const stageOf = (fairy: FairyEntry): number => fairyStage(loveOf(fairy));

export const fairyName = ({ id }: FairyEntry): string => L.FAIRIES.names[id];
export const stageName = (fairy: FairyEntry): string => L.FAIRIES.STAGES[stageOf(fairy)]!;
