import { beforeEach, expect, test } from 'vitest';
import { dayAfter } from '../../public/app/shell/date.ts';
import { data } from '../../public/app/shell/state.ts';
import { recordVisit, streak } from '../../public/app/shell/visits.ts';
import { freshDevice, moveTo } from '../device.ts';

const LAST = '2026-10-20';

/** Somebody has come on 401 days in a row, the last of them on 20 October. */
beforeEach(() => {
  freshDevice(LAST);
  data.visits = Array.from({ length: 90 }, (_, i) => dayAfter(LAST, i - 89));
  data.visitsBefore = 311;
});

test.each(['2099-01-01', '2026-10-28', '2026-09-05', '1970-01-01'])(
  'one start with the clock at %s doesn’t end a run of days',
  wrong => {
    moveTo(wrong);
    recordVisit();
    for (let day = 1; day <= 100; day++) {
      moveTo(dayAfter(LAST, day));
      recordVisit();
      expect(streak()).toBe(401 + day);
    }
    expect(data.visits).toHaveLength(90);
  },
);

test('after a flight to an earlier date the run is told up to that', () => {
  moveTo(dayAfter(LAST, -1));
  recordVisit();
  expect(streak()).toBe(400);
});

test('a day without a visit ends the run, also once it is long ago', () => {
  for (let day = 2; day <= 200; day++) {
    moveTo(dayAfter(LAST, day));
    recordVisit();
    expect(streak()).toBe(day - 1);
  }
});

test('after ninety visits by a clock that ran ahead, a run grows again', () => {
  for (const day of [-3, -2, -1]) {
    moveTo(dayAfter('2026-01-01', day));
    recordVisit();
  }
  expect(streak()).toBe(3);
});
