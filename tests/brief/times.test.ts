/*
 * Checks the brief's timing: the part of the day for an hour, and how long the intro and a tour
 * step stay.
 */
import { expect, test } from 'vitest';
import { introTime, partOfDay, stepTime } from '../../public/app/brief/times.ts';

test.each([
  [4, 'night'],
  [5, 'morning'],
  [11, 'noon'],
  [17, 'evening'],
  [21, 'night'],
])('%i o’clock belongs to the %s', (hour, part) => {
  expect(partOfDay(hour)).toBe(part);
});

// Time already waited is deducted down to a floor: 3,000 - 2,000 would leave 1,000, but a first
// intro keeps 1,600.
test.each([
  [true, 0, 3_000],
  [false, 0, 1_400],
  [true, 900, 2_100],
  [false, 900, 700],
  [true, 2_000, 1_600],
  [false, 2_000, 700],
])('the intro (first today: %s) after %i ms of launch cover stays %i ms', (first, waited, time) => {
  expect(introTime(first, waited)).toBe(time);
});

test.each([
  [20, 4_200],
  [50, 5_300],
  [150, 9_000],
])('a tour step of %i characters stays %i ms', (length, time) => {
  // The title has 7 characters and tags do not count.
  expect(stepTime('나무 한 그루', `<b>${'가'.repeat(length - 7)}</b>`)).toBe(time);
});
