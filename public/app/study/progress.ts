import type { LessonKey } from '../../lang/ko_study.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { filled, listOf, such } from '../shell/shape.ts';
import { record } from '../shell/state.ts';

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
