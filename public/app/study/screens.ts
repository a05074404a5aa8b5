import './look.css';

export { cellSheet } from './cell.ts';
export { termSheet } from './course.ts';
export { quizPick, vLesson } from './lesson.ts';
