import { daysSinceJ2000, sin } from './angles.ts';
import { mod } from './engine/manse.ts';

/**
 * The Moon's geocentric ecliptic longitude of date in degrees, good to 0.13° from 1900 to 2100: the largest
 * terms of Meeus, Astronomical Algorithms, chapter 47.
 */
export function moonLongitude(utc: number): number {
  const days = daysSinceJ2000(utc);
  const mean = 218.3165 + 13.17639648 * days;
  const elongation = 297.8502 + 12.19074912 * days;
  const sun = 357.5291 + 0.98560028 * days;
  const moon = 134.9634 + 13.06499295 * days;
  const latitude = 93.2721 + 13.22935024 * days;
  return mod(
    mean +
      6.2888 * sin(moon) +
      1.274 * sin(2 * elongation - moon) +
      0.6583 * sin(2 * elongation) +
      0.2136 * sin(2 * moon) -
      0.1851 * sin(sun) -
      0.1143 * sin(2 * latitude) +
      0.0588 * sin(2 * elongation - 2 * moon) +
      0.0572 * sin(2 * elongation - sun - moon) +
      0.0533 * sin(2 * elongation + moon) +
      0.0458 * sin(2 * elongation - sun) +
      0.041 * sin(moon - sun) -
      0.0348 * sin(elongation) -
      0.0305 * sin(sun + moon),
    360,
  );
}

/** The star sign, 0 Aries … 11 Pisces, of any ecliptic longitude in degrees. */
export const signOfLongitude = (longitude: number): number => Math.floor(mod(longitude, 360) / 30);
