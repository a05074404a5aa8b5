// Writes the table of solar terms: the instants at which the sun's apparent longitude is a multiple of 15°.
import { writeFileSync } from 'node:fs';
import earthTables from 'astronomia/data/vsop87Bearth';
import planetposition from 'astronomia/planetposition';
import solar from 'astronomia/solar';
import { terrestrial } from './terrestrial.mjs';

const FIRST_SLOT = 19;
const COUNT = 204 * 24;
const DAY = 86400;
const YEAR = 31556925;
const J2000 = Date.UTC(2000, 0, 1, 12) / 1000;

// @ts-expect-error The package's types don't fit its own tables.
const earth = new planetposition.Planet(earthTables);

/** Degrees at a Unix second. */
function sunLongitude(utc) {
  const days = (terrestrial(utc) - J2000) / DAY;
  const centuries = days / 36525;
  // VSOP87 counts from an older precession than IAU 2006.
  const precession = (0.3003 * centuries + 0.0057 * centuries ** 2) / 3600;
  return (solar.apparentVSOP87(earth, 2451545 + days).lon * 180) / Math.PI - precession;
}

function instantNear(guess, longitude) {
  let utc = guess;
  let step;
  do {
    const ahead = (((longitude - sunLongitude(utc) + 180) % 360) + 360) % 360;
    step = ((ahead - 180) / 360) * YEAR;
    utc += step;
  } while (Math.abs(step) > 0.05);
  return utc;
}

const instants = [];
let next = Date.UTC(1898, 0, 5) / 1000;
for (let i = 0; i < COUNT; i++) {
  const instant = instantNear(next, 15 * ((FIRST_SLOT + i) % 24));
  instants.push(Math.round(instant));
  next = instant + YEAR / 24;
}

// A term comes a year after its namesake, give or take twenty minutes: two characters out of 52 say how much.
const DIGITS = 52;
const ZERO = '('.charCodeAt(0);
const shortest = YEAR - DIGITS ** 2 / 2;
const steps = instants.slice(24).map((instant, i) => {
  const rest = instant - instants[i] - shortest;
  if (rest < 0 || rest >= DIGITS ** 2) throw new Error(`Year of ${instant - instants[i]} s doesn't fit`);
  return String.fromCharCode(ZERO + Math.floor(rest / DIGITS), ZERO + (rest % DIGITS));
});

writeFileSync(
  new URL('../public/engine/data_terms.ts', import.meta.url),
  `// Made by \`npm run terms\`.

/** Instants of the first 24 terms, Unix seconds. */
const FIRST = [
${instants
  .slice(0, 24)
  .map(instant => `  ${instant},\n`)
  .join('')}];

/** For each later term two digits to base ${DIGITS}: by how many seconds it follows its namesake of the year before. */
const STEPS =
  '${steps.join('')}';

const t = new Float64Array(FIRST.length + STEPS.length / 2);
t.set(FIRST);
for (let i = FIRST.length, at = 0; i < t.length; i++, at += 2) {
  t[i] = t[i - 24]! + ${shortest - ZERO * (DIGITS + 1)} + ${DIGITS} * STEPS.charCodeAt(at) + STEPS.charCodeAt(at + 1);
}

/** Solar terms of 1898 to 2101 in order; \`k0\` is the slot of the first, at 15·k0° of the sun's longitude. */
export const TERMS = { k0: ${FIRST_SLOT}, t };
`,
);
