import { expect, test } from 'vitest';
import { yearNote } from '../../public/app/widgets/period.ts';
import { freshDevice } from '../device.ts';

// The sun reaches 立春 at 10:46 on 4 February 2027 in Seoul.
test.each([
  ['2026-12-31', undefined],
  ['2027-01-01', '사주의 새해는 입춘인 2월 4일에 시작해요. 그 전까지 ‘올해’는 2026년이에요.'],
  ['2027-02-05', undefined],
])('on %s a year screen says of its year: %s', (date, note) => {
  freshDevice(date);
  expect(yearNote()).toBe(note);
});
