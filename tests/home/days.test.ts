/*
 * Checks how long the good-days card names a day, by drawing it afresh on different dates.
 */
import { expect, test } from 'vitest';
import { goodDaysCard } from '../../public/app/home/days.ts';
import { freshDevice } from '../device.ts';
import { MINA } from '../mina.ts';

/** The days that the card names when it is drawn on a date. */
function daysOn(date: string): string[] {
  freshDevice(date);
  return [...goodDaysCard(MINA).text.matchAll(/<time><b>([\d.]+)/g)].map(([, day]) => day!);
}

test('a good day is told until it is over', () => {
  const coming = daysOn('2026-10-01');
  expect(coming).toHaveLength(3);
  for (const day of coming) {
    // The card writes month.day, and `on` takes the month to be October.
    const d = Number(day.split('.')[1]);
    const on = (date: number) => daysOn(`2026-10-${String(date).padStart(2, '0')}`);
    // On the day itself it leads the list; one day later it is gone.
    expect(on(d)[0]).toBe(day);
    expect(on(d + 1)).not.toContain(day);
  }
});
