export * from './folk.ts';
export * from './names.ts';
export * from './numerology.ts';
export * from './oracle.ts';
export * from './seed.ts';
export { ascendant, moonSignAt, type StarRelation, signOf, starRelation } from './stars.ts';
