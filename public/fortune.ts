// What charts say of people and of times: keys and numbers, which the texts turn into words.

export { type MoonAspect, moonAspect, moonTurn } from './features/stars.ts';
export * from './fortune/couple.ts';
export * from './fortune/decades.ts';
export * from './fortune/groups.ts';
export * from './fortune/period.ts';
export * from './fortune/relations.ts';
