/*
 * Holds the stored tables of solar terms and lunar months against independent sources. Term
 * instants are compared with known values and with the sun's place from an astronomy library. The
 * lunar calendar is then built anew from computed new moons and those same terms, so it relies on
 * the term tests before it. Last, single days are compared with the platform's own Korean
 * calendar.
 */
import moonphase from 'astronomia/moonphase';
import { AstroTime, SunPosition } from 'astronomy-engine';
import { expect, test } from 'vitest';
import { TERMS } from '../../public/engine/data_terms.ts';
import { jdnFromYmd, mod, solarToLunar, ymdFromJdn } from '../../public/engine/manse.ts';
import { termIndexAt } from '../../public/engine/terms.ts';

const DAY = 86400;

/** Seconds from UTC to terrestrial time, near enough for a look at the sky. */
const terrestrial = (utc: number): number => (utc < Date.UTC(1972, 0) / 1000 ? 42 : 69);

/** Korea's almanac counted its days by UTC+8 before 1912. */
const koreanDay = (utc: number): number =>
  Math.floor((utc + (utc < Date.UTC(1912, 0) / 1000 ? 8 : 9) * 3600) / DAY) + 2440588;

test('term instants computed with the DE440s ephemeris', () => {
  const known = {
    0: -2271692201,
    2: -2269143906,
    48: -2208578207,
    50: -2206030155,
    1253: -624309907,
    1973: 322398580,
    2066: 444755924,
    2138: 539427099,
    2205: 627725077,
  };
  // The keys are positions in `TERMS.t`, which `Object.entries` hands back as text.
  for (const [index, utc] of Object.entries(known)) {
    expect(Math.abs(TERMS.t[Number(index)]! - utc), `term ${index}`).toBeLessThanOrEqual(1);
  }
});

test('the sun stands at its place at every term', () => {
  expect(TERMS.t).toHaveLength(4896);
  // Turns an error in degrees into seconds: the sun needs about 87,658 seconds for one degree.
  const degreesPerSecond = 360 / (365.2422 * DAY);
  const seconds = Array.from(TERMS.t, (utc, i) => {
    // The library counts days from noon on 1 January 2000, which is 10957.5 days after the start
    // of 1970.
    const { elon } = SunPosition(AstroTime.FromTerrestrialTime((utc + terrestrial(utc)) / DAY - 10957.5));
    // Terms lie 15 degrees apart. Adding 180 before `mod` and taking it off after brings the
    // difference between −180 and 180: 359.99 against 0 becomes −0.01, not almost a full circle.
    return (mod(elon - 15 * (TERMS.k0 + i) + 180, 360) - 180) / degreesPerSecond;
  });
  // This library's own error is just under a minute.
  expect(Math.max(...seconds.map(Math.abs))).toBeLessThan(60);
});

test('a term begins at its instant', () => {
  const spring = TERMS.t[2066]!;
  expect([spring - 1, spring, spring + 1].map(termIndexAt)).toEqual([2065, 2066, 2066]);
  // The last stored instant is refused as well, since nothing tells where its term ends.
  for (const utc of [TERMS.t[0]! - 1, TERMS.t.at(-1)!, Number.NaN]) {
    expect(() => termIndexAt(utc)).toThrow(
      expect.objectContaining({ code: 'termRange', message: '절기 자료 범위 밖' }),
    );
  }
});

test('lunar months follow from new moons and solar terms', () => {
  // Enough new moons to reach past 2100. They come in terrestrial time and are brought to UTC
  // before the Korean day is taken, as a minute can decide the date.
  const starts = Array.from({ length: 2515 }, (_, i) => {
    const utc = (moonphase.newMoon(1898.9 + (i * moonphase.meanLunarMonth) / 365.25) - 2440587.5) * DAY;
    return koreanDay(utc - terrestrial(utc));
  });
  // Only even `k` are middle terms, the ones that decide leap months.
  const midTerms = Array.from(TERMS.t, (utc, i) => ({ day: koreanDay(utc), k: (TERMS.k0 + i) % 24 })).filter(
    ({ k }) => k % 2 === 0,
  );
  // A month ends where the next begins, so the last new moon only closes the month before it.
  const months = starts.slice(0, -1).map((start, i) => {
    const end = starts[i + 1]!;
    return { start, monthDays: end - start, terms: midTerms.filter(({ day }) => day >= start && day < end) };
  });

  // 冬至 (18) stands in the eleventh month. Where thirteen months lie between two of these, the first month without
  // a middle term is the leap month.
  const elevenths = months.flatMap(({ terms }, i) => (terms.some(({ k }) => k === 18) ? [i] : []));
  let y = 1898;
  let checked = 0;
  for (const [n, from] of elevenths.slice(0, -1).entries()) {
    const span = months.slice(from, elevenths[n + 1]);
    // A month without a middle term is a leap month only in a span of thirteen. In one of twelve
    // it stays an ordinary month.
    const leapAt = span.length === 13 ? span.findIndex(({ terms }) => terms.length === 0) : -1;
    for (const [i, { start, monthDays }] of span.entries()) {
      const leap = i === leapAt;
      // A span starts with month 11. From the leap month on, numbers fall back by one: with
      // `leapAt` 3, positions 2 and 3 are both month 1.
      const m = ((10 + i - (leapAt >= 0 && i >= leapAt ? 1 : 0)) % 12) + 1;
      // A leap first month must not count the year up a second time.
      if (m === 1 && !leap) y++;
      if (y < 1899 || y > 2100) continue;
      const date = ymdFromJdn(start);
      expect(solarToLunar(date.y, date.m, date.d), JSON.stringify(date)).toEqual({ y, m, d: 1, leap, monthDays });
      checked++;
    }
  }
  // The 202 years from 1899 to 2100 with 74 leap months. A loop that skipped months would fail
  // here.
  expect(checked).toBe(202 * 12 + 74);
});

test('every day of 1900 to 2050 against the platform', () => {
  const dangi = new Intl.DateTimeFormat('en-u-ca-dangi', { timeZone: 'UTC' });
  const differing: string[] = [];
  for (let jdn = jdnFromYmd(1900, 1, 1); jdn <= jdnFromYmd(2050, 12, 31); jdn++) {
    const date = ymdFromJdn(jdn);
    const { y, m, d, leap } = solarToLunar(date.y, date.m, date.d);
    const ours = `${m}${leap ? 'bis' : ''}/${d}/${y}`;
    // Midnight UTC, formatted in UTC, so the device's zone cannot move the date.
    const theirs = dangi.format((jdn - 2440588) * DAY * 1000);
    if (ours !== theirs) differing.push(`${ours} ${theirs}`);
  }
  // The new moon of 2017-02-26 came at 23:58 in Korea; the platform puts it on the next day.
  const expected = Array.from({ length: 30 }, (_, i) => `2/${i + 1}/2017 ${i ? `2/${i}` : '1/30'}/2017`);
  // Exactly these thirty days may differ, each by one: 2/1 here is 1/30 there, and 2/30 here is
  // 2/29 there.
  expect(differing).toEqual(expected);
});
