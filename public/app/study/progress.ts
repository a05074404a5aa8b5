import type { LessonKey } from '../../lang/ko_study.ts';
import { gainXp, XP } from '../habits/xp.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { go } from '../shell/router.ts';
import { filled, listOf, such } from '../shell/shape.ts';
import { record, saveData } from '../shell/state.ts';
import { learn } from './texts.ts';

interface Study {
  /** Keys of the lessons read, in the order in which they were first finished. */
  done: LessonKey[];
}

declare module '../shell/state.ts' {
  interface Data {
    study?: Study;
  }
}

export const studyOf = record('study', filled({ done: listOf(such<LessonKey>(key => typeof key === 'string')) }));

/** Closes the row that leads to the course, before its texts are loaded. */
export function learnBadge(): Html {
  const { length } = studyOf().done;
  return html`${length > 0 && html`<span class="tag">${length}/${L.LEARN.count}</span>`} ›`;
}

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
