// One worry at a time: its scores, its questions, and which of them a typed line means.

export * from './concern/catalogue.ts';
export * from './concern/kind.ts';
export * from './concern/match.ts';
export * from './concern/questions.ts';
export * from './concern/scores.ts';
export * from './concern/topic.ts';
