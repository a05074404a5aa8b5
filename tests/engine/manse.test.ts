/*
 * Checks whole charts, from the birth details that go into `computeSaju` to the pillars,
 * corrections and warnings that come out. The bulk of it runs under three device time zones,
 * because a chart may depend on the zone of birth but not on that of the device. The rest covers
 * births of unknown time, the exact second at which a month changes, and the inputs that are
 * refused. Short texts are turned into input by `at`, and `read` turns a chart back into text.
 */
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { type ChartInput, computeSaju, gzHanja, yearPillarOf } from '../../public/engine/manse.ts';

const time = (iso: string): number => Date.parse(`${iso}Z`) / 1000;

/** The four pillars as text, the hour first as they are written. */
const read = (input: ChartInput): string => {
  const { year, month, day, hour } = computeSaju(input).hanja;
  return `${hour ?? '--'} ${day} ${month} ${year}`;
};

/** "1987-05-10 02:30", or only a date for an unknown time. */
function at(text: string, rest: Partial<ChartInput> = {}): ChartInput {
  // Each character that is not a digit separates, so the text must have single separators. A bare
  // date gives three numbers and leaves `h` and `mi` undefined, which means an unknown time.
  const [y, m, d, h, mi] = text.split(/\D/).map(Number);
  // `rest` comes last and can overrule what was read from the text.
  return { y: y!, m: m!, d: d!, h, mi, ...rest };
}

describe.each(['UTC', 'America/New_York', 'Asia/Seoul'])('on a device in %s', zone => {
  beforeAll(() => {
    vi.stubEnv('TZ', zone);
    // Proves that the zone really took hold; otherwise three runs in one zone would pass
    // unnoticed. `getTimezoneOffset` is positive west of Greenwich, so Seoul is −540.
    expect(new Date(1987, 0, 1).getTimezoneOffset()).toBe(
      { UTC: 0, 'America/New_York': 300, 'Asia/Seoul': -540 }[zone],
    );
  });
  afterAll(() => void vi.unstubAllEnvs());

  test('a whole chart', () => {
    const chart = computeSaju({ y: 1987, m: 7, d: 1, h: 12 });
    // Summer time puts the clock 36000 seconds ahead of UTC. The longitude is worth 126.978 × 240
    // = 30475, and the difference of −5525 turns 12:00 into 10:27:55, the hour of 巳. `elements`
    // counts wood, fire, earth, metal and water over the eight characters.
    expect(chart).toEqual({
      pillars: {
        year: { stem: 3, branch: 3, idx: 3 },
        month: { stem: 2, branch: 6, idx: 42 },
        day: { stem: 7, branch: 11, idx: 47 },
        hour: { stem: 9, branch: 5, idx: 29 },
      },
      hanja: { year: '丁卯', month: '丙午', day: '辛亥', hour: '癸巳' },
      elements: [1, 4, 0, 1, 2],
      solar: { y: 1987, m: 7, d: 1, h: 12, mi: 0 },
      lunar: { y: 1987, m: 6, d: 6, leap: false, monthDays: 30 },
      utc: time('1987-07-01T02:00'),
      utcOffset: 36000,
      dst: 3600,
      localSolarTime: { y: 1987, m: 7, d: 1, h: 10, mi: 27, s: 55 },
      correctionSeconds: -5525,
      sajuYear: 1987,
      sunTermK: 6,
      sunSign: 3,
      prevJeol: { k: 5, hanja: '芒種', utc: expect.closeTo(549955138, -1) },
      nextJeol: { k: 7, hanja: '小暑', utc: expect.closeTo(552670720, -1) },
      options: { tz: 'Asia/Seoul', lon: 126.978, timeRule: 'mean', ziRule: 'unified' },
      warnings: [],
    });
  });

  // In Seoul in 1980 local time is 32:05 behind the clock. 23:30 is therefore 22:57:55 and still
  // the hour of 亥, while 23:45 is 23:12:55 and already 子. From there `unified` goes on to the next
  // day's pillar, 甲戌, and `split` keeps 癸酉 until midnight. The hour is 甲子 under both, so under
  // `split` its stem already belongs to the coming day.
  test.each<[string, Partial<ChartInput>, string]>([
    ['2000-01-01 12:00', {}, '戊午 戊午 丙子 己卯'],
    ['1900-01-01 00:00', {}, '甲子 甲戌 丙子 己亥'],
    // Minutes before the start of spring, and the noon after it.
    ['1984-02-05 00:10', {}, '甲子 己巳 乙丑 癸亥'],
    ['1984-02-05', {}, '-- 己巳 丙寅 甲子'],
    // Around 23:00 and midnight of local solar time.
    ['1980-01-01 23:30', {}, '癸亥 癸酉 丙子 己未'],
    ['1980-01-01 23:30', { ziRule: 'split' }, '癸亥 癸酉 丙子 己未'],
    ['1980-01-01 23:45', {}, '甲子 甲戌 丙子 己未'],
    ['1980-01-01 23:45', { ziRule: 'split' }, '甲子 癸酉 丙子 己未'],
    ['1980-01-02 00:20', {}, '甲子 甲戌 丙子 己未'],
    ['1980-01-02 00:20', { ziRule: 'split' }, '甲子 癸酉 丙子 己未'],
    // The three clocks.
    ['1987-07-01 12:00', { timeRule: 'clock' }, '甲午 辛亥 丙午 丁卯'],
    ['1955-07-01 12:00', {}, '丁巳 癸亥 壬午 乙未'],
    ['1955-07-01 12:00', { timeRule: 'clock' }, '戊午 癸亥 壬午 乙未'],
    ['1974-11-15 12:00', { timeRule: 'clock', tz: 'America/New_York', lon: -74 }, '壬午 庚申 乙亥 甲寅'],
    // Lunar 1987-6-6.
    ['1987-06-06 12:00', { calendar: 'lunar' }, '癸巳 辛亥 丙午 丁卯'],
  ])('%s %o', (text, rest, expected) => {
    expect(read(at(text, rest))).toBe(expected);
  });

  // `mean` corrects for longitude and offset: 30475 − 34200 = −3725 in 1955. `true` adds the
  // equation of time, about −186 seconds on 1 January 1980, to −1925. `clock` takes off summer
  // time alone. Without a time there is no correction, and the warnings look at the whole day
  // instead of 30 minutes around a term. `timeUnknown` wins over an hour that is given.
  test.each<[string, Partial<ChartInput>, number, number, number | null, string[]]>([
    ['1900-01-01 00:00', {}, 30472, 0, 3, []],
    ['1955-07-01 12:00', {}, 34200, 3600, -3725, []],
    ['1980-01-01 12:00', { timeRule: 'true' }, 32400, 0, -2111, []],
    ['1987-07-01 12:00', { timeRule: 'clock' }, 36000, 3600, -3600, []],
    ['1987-05-10 02:30', {}, 36000, 3600, -5525, ['time_in_dst_gap']],
    ['1987-10-11 02:30', {}, 36000, 3600, -5525, ['time_ambiguous_dst']],
    ['1987-10-11 03:00', {}, 32400, 0, -1925, []],
    ['1987-05-10 02:30', { tz: { offsetMinutes: 540 } }, 32400, 0, -1925, []],
    ['1984-02-05 00:10', {}, 32400, 0, -1925, ['within_30min_of_jeolip']],
    ['1984-02-05', {}, 32400, 0, null, ['year_month_change_on_this_day']],
    ['1984-02-05 00:10', { timeUnknown: true }, 32400, 0, null, ['year_month_change_on_this_day']],
    ['1985-03-06', {}, 32400, 0, null, ['month_change_on_this_day']],
    ['1985-03-05', {}, 32400, 0, null, []],
  ])(
    '%s %o: offset %i, daylight saving %i, correction %s, %j',
    (text, rest, utcOffset, dst, correctionSeconds, warnings) => {
      // `toMatchObject` compares arrays in full, so an empty list of warnings means that there
      // must be none.
      expect(computeSaju(at(text, rest))).toMatchObject({ utcOffset, dst, correctionSeconds, warnings });
    },
  );
});

test('an unknown time leaves empty what depends on it', () => {
  const chart = computeSaju(at('1984-02-05'));
  // Noon in Korea, 03:00 UTC, serves as the instant, so the year and month can still be settled.
  expect(chart).toMatchObject({
    pillars: { hour: null },
    hanja: { hour: null },
    solar: { h: null, mi: null },
    localSolarTime: null,
    utc: time('1984-02-05T03:00'),
  });
  // Three pillars of two characters each; the missing hour adds nothing.
  expect(chart.elements.reduce((sum, count) => sum + count)).toBe(6);
});

test('the instant of a month-opening term belongs to the new month', () => {
  const { nextJeol } = computeSaju(at('1984-02-04 12:00'));
  // These fields go no finer than a minute, so the offset sets the second: with −utc seconds, this
  // midnight falls exactly on `utc`.
  const since1970 = { y: 1970, m: 1, d: 1, h: 0, mi: 0 };
  // A clock whose midnight of 1970 is that instant; offsets are whole seconds.
  const chart = (utc: number) => computeSaju({ ...since1970, tz: { offsetMinutes: -utc / 60 } });
  // Only year and month are compared. Day and hour follow from the made-up clock and mean nothing
  // here.
  expect(chart(nextJeol.utc).hanja).toMatchObject({ year: '甲子', month: '丙寅' });
  expect(chart(nextJeol.utc - 1).hanja).toMatchObject({ year: '癸亥', month: '乙丑' });
  expect(chart(nextJeol.utc).warnings).toEqual(['within_30min_of_jeolip']);
});

describe('range', () => {
  // The limits lie in UTC, from the start of 31 December 1899 up to but not including 2 January
  // 2101. Seoul was 8:27:52 ahead in 1899, so 08:28 falls 8 seconds inside and 08:27 falls 52
  // seconds outside. At the far end 09:00 is midnight UTC and already too late.
  test.each(['1899-12-31 08:28', '2101-01-02 08:59'])('%s is computed', text => {
    expect(() => computeSaju(at(text))).not.toThrow();
  });

  // A valid input, in which each case below spoils a single field.
  const noon = at('2000-01-01 12:00');
  const range = ['range', '1900~2100년만 계산합니다'];
  // A lunar date is judged by the solar day it falls on: the third of the twelfth month of 2100 is
  // 2 January 2101. A leap month that does not exist, or a day too many in one, keeps its own code
  // instead of `range`.
  test.each<[ChartInput, string[]]>([
    [at('1899-12-31 08:27'), range],
    [at('2101-01-02 09:00'), range],
    [at('2100-12-03 12:00', { calendar: 'lunar' }), range],
    [at('999999-01-01 12:00', { tz: 'Asia/Tokyo' }), range],
    [{ ...noon, y: Number.NaN }, range],
    [{ ...noon, d: undefined as never }, range],
    [{ ...noon, m: '3' as never }, range],
    [{ ...noon, h: 1.5 }, range],
    [{ ...noon, lon: Number.NaN }, range],
    [{ ...noon, tz: { offsetMinutes: Number.NaN } }, range],
    [at('2024-02-01', { calendar: 'lunar', leap: true }), ['noLeapMonth', '2024년에는 윤2월이 없습니다']],
    [at('2023-02-30', { calendar: 'lunar', leap: true }), ['noDay', '그달은 29일까지입니다']],
  ])('%o is refused', (input, [code, message]) => {
    expect(() => computeSaju(input)).toThrow(expect.objectContaining({ code, message }));
    // The line above would accept an error of another class with the same code and message.
    expect(() => computeSaju(input)).toThrow(RangeError);
  });
});

test.each([
  [1900, '庚子'],
  [2024, '甲辰'],
  [2120, '庚辰'],
])('the year %i is %s, also after the calendar tables', (year, hanja) => {
  // The pillar follows from the sixty-year cycle: 2024 − 4 leaves 40 when divided by 60, which is
  // 甲辰. That is why 2120 has one, though charts end long before it.
  expect(gzHanja(yearPillarOf(year))).toBe(hanja);
});
