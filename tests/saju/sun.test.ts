import { expect, test } from 'vitest';
import { sunTime } from '../../public/app/saju/sun.ts';
import { computeSaju } from '../../public/engine/manse.ts';

// Seoul lies 8.022 degrees west of its clock's meridian, which makes 32 minutes. In 1988 summer time began on 8 May at
// two, so that no clock showed half past two.
test.each([
  [7, { minutes: -32, time: '01:57' }],
  [8, { minutes: -32, time: '01:57' }],
  [9, { minutes: -92, time: '00:57' }],
])('the correction leads from the typed time to the sun’s on %i May 1988', (d, sun) => {
  expect(sunTime(computeSaju({ y: 1988, m: 5, d, h: 2, mi: 30 }))).toEqual(sun);
});
