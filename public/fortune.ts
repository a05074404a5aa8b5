// What charts say of people and of times: keys and numbers, which the texts turn into words.

export * from './couple.ts';
export * from './decades.ts';
export * from './period.ts';
export * from './relations.ts';
export { type MoonAspect, moonAspect } from './stars.ts';
