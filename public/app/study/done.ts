import { gainXp, XP } from '../habits/xp.ts';
import { go } from '../shell/router.ts';
import { saveData } from '../shell/state.ts';
import { studyOf } from './progress.ts';
import { learn } from './texts.ts';

/** Files a lesson as read and opens the next one. */
export function learnDone(key: string): void {
  const { LESSONS } = learn();
  const { done } = studyOf();
  const place = LESSONS.findIndex(lesson => lesson.key === key);
  const lesson = LESSONS[place];
  if (!lesson) return;
  const read = done.includes(lesson.key);
  if (!read) done.push(lesson.key);
  // Asked for again each time, in case the reward itself could not be stored.
  if (read || saveData()) gainXp(`learn-${key}`, XP.learn);
  else done.pop();
  const next = LESSONS[place + 1];
  go(next ? `learn-${next.key}` : 'learn');
}
