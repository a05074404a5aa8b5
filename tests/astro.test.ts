/*
 * Compares the light formula for the Moon with the full planet calculation over two centuries.
 */
import { expect, test } from 'vitest';
import { moonLongitude } from '../public/astro.ts';
import { planetsAt } from '../public/natal.ts';

const J2000 = 946728000;

test('finds the Moon without an ephemeris', () => {
  expect(moonLongitude(J2000)).toBeCloseTo(223.31, 2);
  for (let years = -100; years <= 100; years++) {
    const utc = J2000 + years * 31_557_000;
    const off = Math.abs(moonLongitude(utc) - planetsAt(utc)[1]!.lon);
    // Longitudes wrap, so 359.9° and 0.1° must count as 0.2° apart.
    expect(Math.min(off, 360 - off)).toBeLessThan(0.15);
  }
});
