import { mod } from './engine/manse.ts';

const DEGREE = Math.PI / 180;

/** Trigonometry in degrees. */
export const sin = (angle: number): number => Math.sin(angle * DEGREE);
export const cos = (angle: number): number => Math.cos(angle * DEGREE);
const tan = (angle: number): number => Math.tan(angle * DEGREE);

/** The direction of a point over the full circle, 0 ≤ angle < 360. */
export const atan2 = (y: number, x: number): number => mod(Math.atan2(y, x) / DEGREE, 360);

/** Days since J2000.0 of an instant in Unix seconds. */
export const daysSinceJ2000 = (utc: number): number => utc / 86400 + 2440587.5 - 2451545;

/** Ecliptic longitude of the point that rises in the east. */
export const risingPoint = (localSiderealAngle: number, obliquity: number, latitude: number): number =>
  atan2(cos(localSiderealAngle), -(sin(localSiderealAngle) * cos(obliquity) + tan(latitude) * sin(obliquity)));
