// Prints how far the natal chart's ten bodies stray from full planetary theories between 1900 and 2100:
// VSOP87 for Sun and planets, ELP/MPP02 for the Moon, Meeus's fit of a numerical integration for Pluto.
import elpTables from 'astronomia/data/elpMppDe';
import earthTables from 'astronomia/data/vsop87Bearth';
import Jupiter from 'astronomia/data/vsop87Bjupiter';
import Mars from 'astronomia/data/vsop87Bmars';
import Mercury from 'astronomia/data/vsop87Bmercury';
import Neptune from 'astronomia/data/vsop87Bneptune';
import Saturn from 'astronomia/data/vsop87Bsaturn';
import Uranus from 'astronomia/data/vsop87Buranus';
import Venus from 'astronomia/data/vsop87Bvenus';
import elliptic from 'astronomia/elliptic';
import elp from 'astronomia/elp';
import nutation from 'astronomia/nutation';
import planetposition from 'astronomia/planetposition';
import pluto from 'astronomia/pluto';
import precess from 'astronomia/precess';
import solar from 'astronomia/solar';
import { MakeTime } from 'astronomy-engine';
import { runnerImport } from 'vite';

const { module: natal } = await runnerImport('./public/natal.ts');

const J2000 = 2451545;
const DAY = 86400;
const FROM = Date.UTC(1900, 0, 1) / 1000;
const TO = Date.UTC(2101, 0, 1) / 1000;
/** No whole fraction of a body's or the Moon's period, so that every part of the orbits is met. */
const STEP = 5.37 * DAY;

// @ts-expect-error The package's types don't fit its own tables.
const earth = new planetposition.Planet(earthTables);
// @ts-expect-error The package's types don't fit its own tables.
const moon = new elp.Moon(elpTables);

const apparent = planet => jde => {
  const [, tilt] = nutation.nutation(jde);
  return elliptic.position(planet, earth, jde).toEcliptic(nutation.meanObliquity(jde) + tilt).lon;
};
const plutoOfDate = {
  position(jde) {
    const { range, ...direction } = pluto.heliocentric(jde);
    // @ts-expect-error Only the two angles are read.
    return { ...precess.eclipticPosition(direction, 2000, 2000 + (jde - J2000) / 365.25), range };
  },
};

/** Apparent longitudes of date in radians, by Julian Ephemeris Day. */
const theories = {
  Sun: jde => solar.apparentVSOP87(earth, jde).lon,
  Moon: jde => moon.position(jde - moon.lightTime(jde)).lon + nutation.nutation(jde)[0],
  Pluto: apparent(plutoOfDate),
};
for (const [body, tables] of Object.entries({ Mercury, Venus, Mars, Jupiter, Saturn, Uranus, Neptune })) {
  // @ts-expect-error The package's types don't fit its own tables.
  theories[body] = apparent(new planetposition.Planet(tables));
}

const largest = Object.fromEntries(natal.BODIES.map(body => [body, { off: 0 }]));
for (let utc = FROM; utc < TO; utc += STEP) {
  // The same dynamical time for both: how the Earth's rotation will slow down is no matter of theory.
  const jde = J2000 + MakeTime(new Date(utc * 1000)).tt;
  for (const { body, lon } of natal.planetsAt(utc)) {
    const turn = lon / 360 - theories[body](jde) / (2 * Math.PI);
    const off = 360 * Math.abs(turn - Math.round(turn));
    if (off > largest[body].off) largest[body] = { off, utc };
  }
}

const line = (name, off, note) => console.log(`${name.padEnd(8)} ${off.toFixed(4)}°  ${note}`);
for (const [body, { off, utc }] of Object.entries(largest)) {
  line(body, off, new Date(utc * 1000).toISOString().slice(0, 10));
}
line('largest', Math.max(...Object.values(largest).map(({ off }) => off)), 'of all bodies, 1900–2100');
