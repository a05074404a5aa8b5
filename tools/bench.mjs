// Prints how fast the calendar engine is, beside the platform's own Korean calendar.
import { build } from 'vite';

const engine = new URL('../public/engine/manse.ts', import.meta.url).pathname;
const built = await build({
  configFile: false,
  logLevel: 'warn',
  build: { write: false, lib: { entry: engine, formats: ['es'], fileName: 'manse' } },
});
const { computeSaju, solarToLunar } = await import(
  `data:text/javascript,${encodeURIComponent(built[0].output[0].code)}`
);

const DAY = 86400000;
const dates = Array.from({ length: 50000 }, (_, i) => {
  const date = new Date(Date.UTC(1905, 0, 1) + i * DAY);
  return { y: date.getUTCFullYear(), m: date.getUTCMonth() + 1, d: date.getUTCDate(), h: i % 24, mi: i % 60 };
});
const dangi = new Intl.DateTimeFormat('en-u-ca-dangi', { timeZone: 'UTC' });

/** Calls a second, the best of several rounds. */
function speed(call) {
  const rounds = Array.from({ length: 7 }, () => {
    const start = performance.now();
    for (const date of dates) call(date);
    return performance.now() - start;
  });
  return (dates.length / Math.min(...rounds)) * 1000;
}

const platform = speed(({ y, m, d }) => dangi.format(Date.UTC(y, m - 1, d)));
const report = {
  'charts, Seoul': speed(computeSaju),
  'charts, Seoul, time unknown': speed(({ y, m, d }) => computeSaju({ y, m, d })),
  'charts, New York': speed(date => computeSaju({ ...date, tz: 'America/New_York', lon: -74 })),
  'lunar dates': speed(({ y, m, d }) => solarToLunar(y, m, d)),
  'lunar dates by the platform': platform,
};
for (const [name, perSecond] of Object.entries(report)) {
  const ratio = (perSecond / platform).toFixed(1);
  console.log(`${name.padEnd(28)} ${Math.round(perSecond).toLocaleString('en').padStart(11)} a second   ×${ratio}`);
}
