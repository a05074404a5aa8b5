import './look.css';

export { cellSheet } from './cell.ts';
export { termSheet } from './course.ts';
export { learnDone } from './done.ts';
export { quizPick, vLesson } from './lesson.ts';
