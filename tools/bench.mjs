// Prints how fast the calendar engine is, beside the platform's own Korean calendar.
import { build } from 'vite';

/** A module of the app as it is shipped. */
async function bundled(file) {
  const entry = new URL(`../public/${file}`, import.meta.url).pathname;
  const built = await build({
    configFile: false,
    logLevel: 'warn',
    build: { write: false, lib: { entry, formats: ['es'], fileName: 'module' } },
  });
  return import(`data:text/javascript,${encodeURIComponent(built[0].output[0].code)}`);
}

const { computeSaju, solarToLunar } = await bundled('engine/manse.ts');
const { CONCERNS, concernScores } = await bundled('concern.ts');

const DAY = 86400000;
const dates = Array.from({ length: 50000 }, (_, i) => {
  const date = new Date(Date.UTC(1905, 0, 1) + i * DAY);
  return { y: date.getUTCFullYear(), m: date.getUTCMonth() + 1, d: date.getUTCDate(), h: i % 24, mi: i % 60 };
});
const dangi = new Intl.DateTimeFormat('en-u-ca-dangi', { timeZone: 'UTC' });

/** Calls a second, the best of several rounds. */
function speed(call, inputs = dates) {
  const rounds = Array.from({ length: 7 }, () => {
    const start = performance.now();
    for (const date of inputs) call(date);
    return performance.now() - start;
  });
  return (inputs.length / Math.min(...rounds)) * 1000;
}

/** Ten years and twelve months of one concern, with all the charts that takes. */
function scoreConcern(birth) {
  const calendar = { today: { y: 2026, m: 10, d: 21 }, dayOf: day => computeSaju({ ...day, h: 12, mi: 0 }) };
  return concernScores(CONCERNS[birth.d % CONCERNS.length], { chart: computeSaju(birth), gender: 'f' }, null, calendar);
}

const platform = speed(({ y, m, d }) => dangi.format(Date.UTC(y, m - 1, d)));
const report = {
  'charts, Seoul': speed(computeSaju),
  'charts, Seoul, time unknown': speed(({ y, m, d }) => computeSaju({ y, m, d })),
  'charts, New York': speed(date => computeSaju({ ...date, tz: 'America/New_York', lon: -74 })),
  'concerns scored': speed(scoreConcern, dates.slice(0, 2000)),
  'lunar dates': speed(({ y, m, d }) => solarToLunar(y, m, d)),
  'lunar dates by the platform': platform,
};
for (const [name, perSecond] of Object.entries(report)) {
  const ratio = (perSecond / platform).toFixed(1);
  console.log(`${name.padEnd(28)} ${Math.round(perSecond).toLocaleString('en').padStart(11)} a second   ×${ratio}`);
}
