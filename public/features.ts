// The calculators behind the extra readings: keys and numbers, no texts.

export * from './features/almanac.ts';
export * from './features/folk.ts';
export * from './features/kyusei.ts';
export * from './features/names.ts';
export * from './features/naming.ts';
export * from './features/natal-balance.ts';
export * from './features/natal-wheel.ts';
export * from './features/numerology.ts';
export * from './features/oracle.ts';
export * from './features/seed.ts';
export { ascendant, moonSignAt, STAR_MATCH_SCORE, type StarRelation, signOf, starRelation } from './features/stars.ts';
export * from './features/tti.ts';
export * from './features/tti-period.ts';
