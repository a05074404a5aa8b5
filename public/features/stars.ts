import { daysSinceJ2000, risingPoint } from '../angles.ts';
import { moonLongitude, signOfLongitude } from '../astro.ts';
import { mod } from '../engine/manse.ts';

export { signOfLongitude as signOf } from '../astro.ts';

export type MoonAspect = 'conj' | 'minor' | 'sextile' | 'square' | 'trine' | 'opp';
export type StarRelation = 'same' | 'other' | 'good' | 'square' | 'opp';

/** By the number of signs between the two, the shorter way round. */
const MOON_ASPECTS: readonly MoonAspect[] = ['conj', 'minor', 'sextile', 'square', 'trine', 'minor', 'opp'];
const STAR_RELATIONS: readonly StarRelation[] = ['same', 'other', 'good', 'square', 'same', 'other', 'opp'];

function signsApart(a: number, b: number): number {
  const ahead = mod(b - a, 12);
  return Math.min(ahead, 12 - ahead);
}

export const moonAspect = (sunSign: number, moonSign: number): MoonAspect =>
  MOON_ASPECTS[signsApart(sunSign, moonSign)]!;

/**
 * Picks among the lines of an aspect, as a running number: signs that meet the Moon alike follow one another, and each
 * moves on by one a day.
 */
export function moonTurn(sunSign: number, moonSign: number, jdn: number): number {
  const aspect = moonAspect(sunSign, moonSign);
  const ahead = mod(moonSign - sunSign, 12);
  return jdn + Array.from({ length: ahead }, (_, n) => moonAspect(0, n)).filter(earlier => earlier === aspect).length;
}

export const starRelation = (a: number, b: number): StarRelation => STAR_RELATIONS[signsApart(a, b)]!;

export const STAR_MATCH_SCORE: Record<StarRelation, number> = { same: 88, good: 84, opp: 76, other: 70, square: 64 };

/** The Moon's sign at an instant in Unix seconds. */
export const moonSignAt = (utc: number): number => signOfLongitude(moonLongitude(utc));

/**
 * Ecliptic longitude of the ascendant in degrees, from mean sidereal time and mean obliquity, so that it needs no
 * ephemeris. Latitude north and longitude east are positive.
 */
export function ascendant(utc: number, latitude: number, longitude: number): number {
  const days = daysSinceJ2000(utc);
  const centuries = days / 36525;
  // Meeus, Astronomical Algorithms, formula 12.4.
  const greenwich = 280.46061837 + 360.98564736629 * days + 0.000387933 * centuries ** 2 - centuries ** 3 / 38710000;
  return risingPoint(greenwich + longitude, 23.4392911 - 0.0130042 * centuries, latitude);
}
