export * from './couple.ts';
export * from './decades.ts';
export * from './period.ts';
export * from './relations.ts';
export { type MoonAspect, moonAspect } from './stars.ts';
