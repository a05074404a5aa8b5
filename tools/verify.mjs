// Compares the calendar's tables with independent ones. The texts on precision quote these figures.
import moonphase from 'astronomia/moonphase';
import ephemeris from 'ephemeris';
import { runnerImport } from 'vite';
import { terrestrial } from './terrestrial.mjs';

const load = async file => (await runnerImport(`./public/engine/${file}.ts`)).module;
const { TERMS } = await load('data_terms');
const { solarToLunar } = await load('manse');

const DAY = 86400;
const SUN_PER_SECOND = 360 / (365.2422 * DAY);

/** Seconds by which a term misses its place in Moshier's theory, which was fitted to another ephemeris than VSOP87. */
function termError(utc, longitude) {
  const time = terrestrial(utc);
  // The library takes whole seconds, and means terrestrial time.
  const second = Math.round(time);
  const { sun } = ephemeris.getPlanet('sun', new Date(second * 1000), 0, 0, 0).observed;
  const ahead = ((sun.apparentLongitudeDd - longitude + 540) % 360) - 180;
  return ahead / SUN_PER_SECOND - (second - time);
}

const errors = Array.from(TERMS.t, (utc, i) => Math.abs(termError(utc, (15 * (TERMS.k0 + i)) % 360)));
console.log(
  `solar terms  ${errors.length} of 1898–2101, at most ${Math.max(...errors).toFixed(1)} s from a second theory`,
);

/** The platform's own Korean calendar. */
const dangi = new Intl.DateTimeFormat('en-u-ca-dangi', { timeZone: 'UTC' });
const iso = ms => new Date(ms).toISOString().slice(0, 10);

let days = 0;
const differing = [];
for (let ms = Date.UTC(1900, 0, 1); ms < Date.UTC(2051, 0, 1); ms += DAY * 1000) {
  const [y, m, d] = iso(ms).split('-').map(Number);
  const lunar = solarToLunar(y, m, d);
  days++;
  if (dangi.format(ms) !== `${lunar.m}${lunar.leap ? 'bis' : ''}/${lunar.d}/${lunar.y}`) differing.push(ms);
}
console.log(`lunar dates  ${days} of 1900–2050, ${differing.length} of them unlike ICU ${process.versions.icu}`);

/** The new moon closest to a day, to the minute of Korean time. */
function newMoonNear(ms) {
  const julianDay = moonphase.newMoon(2000 + (ms - Date.UTC(2000, 0, 1)) / (365.25 * DAY * 1000));
  const time = (julianDay - 2440587.5) * DAY;
  const utc = time - (terrestrial(time) - time);
  return new Date((utc + 9 * 3600) * 1000).toISOString().slice(0, 16).replace('T', ' ');
}

// Where the two begin a month on different days, the new moon tells which of them is right.
for (const ms of differing.filter(day => !differing.includes(day - DAY * 1000))) {
  console.log(`             month of ${iso(ms)}: new moon at ${newMoonNear(ms)} in Korea`);
}
