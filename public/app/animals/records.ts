import { iso, today } from '../shell/date.ts';
import { fields, isoDate, maybe, or, tableOf, whole } from '../shell/shape.ts';
import { data, record } from '../shell/state.ts';

declare module '../shell/state.ts' {
  interface Data {
    /** Meetings by the animal's branch, and the date of the last one. */
    zodiac?: { got: Record<string, number>; last: string };
    /** The day of the last spin, on this device and for everybody on it. */
    lucky?: { date: string } | null;
  }
}

export const zodiacOf = record('zodiac', maybe(fields({ got: tableOf(whole(1)), last: or(isoDate, '') })));

export const t5luckyDone = (): boolean => data.lucky?.date === iso(today());

/** Lets today's animal be met and the wheel be spun once more. */
export function forgetToday(): void {
  const zodiac = zodiacOf();
  if (zodiac) zodiac.last = '';
  data.lucky = null;
}
