/*
 * Derives today's open and finished tasks from the day log, and the level bar from the total
 * points. Nothing is stored here: the level screen and the mission card call these functions anew
 * for each drawing.
 */
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { apart, meter } from '../shell/parts.ts';
import { type DayLog, dayLog, gameOf, levelOf, XP } from './xp.ts';

/* --- what today still has to offer --- */

/** The three cards of a day. */
export type Slot = 'am' | 'pm' | 'ev';
/**
 * The prefix matters beyond this file: gainXp counts keys that start with "card-" towards the
 * badge for drawn cards.
 */
export const cardFlag = (slot: Slot): string => `card-${slot}`;
export const cardsDrawn = (log: DayLog = dayLog()): number =>
  (['am', 'pm', 'ev'] as const).filter(slot => log[cardFlag(slot)]).length;

export interface Task {
  key: keyof typeof L.LEVEL.tasks;
  icon: string;
  route: string;
  done: boolean;
  points: number;
  /** For a task of several steps. */
  progress?: string;
}

export function todoState(): Task[] {
  const log = dayLog();
  const drawn = cardsDrawn(log);
  // The flag is the name in the day log; it differs from the key for tarot, which is logged as
  // "tarot5".
  const task = (key: Task['key'], icon: string, route: string, points: number, flag: string = key): Task => ({
    key,
    icon,
    route,
    done: !!log[flag],
    points,
  });
  return [
    task('visit', 'house', 'home', XP.visit),
    task('fortune', 'crystal_ball', 'fortune-today', XP.fortune),
    task('tarot', 'glowing_star', 'tarot5', XP.tarot, 'tarot5'),
    task('mission', 'sparkles', 'home', XP.mission),
    { ...task('cards', 'glowing_star', 'cards3', 3 * XP.card), done: drawn === 3, progress: `${drawn}/3` },
    task('journal', 'pencil', 'journal', XP.journal),
    task('learn', 'books', 'learn', XP.learn),
  ];
}

/** How far the level has come, with a line of figures below. */
export function levelBar(...more: string[]): Html {
  const { xp } = gameOf();
  // With 250 points, levels 1 and 2 use up 100 and 120, so cur is 30 of 140: the bar stands at
  // about 21 percent and 110 points are left.
  const { cur, need } = levelOf(xp);
  const line = [L.LEVEL.xp(xp), L.LEVEL.toNext(need - cur), ...more].join(' · ');
  return html`${meter((100 * cur) / need)}<small>${apart(line)}</small>`;
}
