/**
 * Computes how far sundial time runs ahead of mean solar time, from the sun's mean longitude and
 * anomaly and the tilt of the earth's axis.
 */
const RADIANS = Math.PI / 180;

/** Apparent less mean solar time in seconds at a Unix second; series of the NOAA solar calculator. */
export function equationOfTime(utc: number): number {
  // Julian centuries from noon on 1 January 2000; 2440587.5 is the Julian date of the Unix epoch.
  const t = (utc / 86400 + 2440587.5 - 2451545) / 36525;
  const longitude = (280.46646 + t * (36000.76983 + 0.0003032 * t)) * RADIANS;
  const anomaly = (357.52911 + t * (35999.05029 - 0.0001537 * t)) * RADIANS;
  const e = 0.016708634 - t * (0.000042037 + 0.0000001267 * t);
  const meanObliquity = 23 + (26 + (21.448 - t * (46.815 + t * (0.00059 - 0.001813 * t))) / 60) / 60;
  const obliquity = meanObliquity + 0.00256 * Math.cos((125.04 - 1934.136 * t) * RADIANS);
  const y = Math.tan((obliquity * RADIANS) / 2) ** 2;
  const angle =
    y * Math.sin(2 * longitude) -
    2 * e * Math.sin(anomaly) +
    4 * e * y * Math.sin(anomaly) * Math.cos(2 * longitude) -
    0.5 * y * y * Math.sin(4 * longitude) -
    1.25 * e * e * Math.sin(2 * anomaly);
  // Radians become degrees, and each degree is 240 seconds, 86400 / 360.
  return (angle / RADIANS) * 240;
}
