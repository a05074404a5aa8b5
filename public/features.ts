// The calculators behind the extra readings: keys and numbers, no texts.

export * from './folk.ts';
export * from './names.ts';
export * from './numerology.ts';
export * from './oracle.ts';
export * from './seed.ts';
export { ascendant, moonSignAt, type StarRelation, signOf, starRelation } from './stars.ts';
export * from './tti.ts';
