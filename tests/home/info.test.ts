/*
 * Checks how complete a person's details are rated, and that the card's wording agrees with the
 * rating.
 */
import { expect, test } from 'vitest';
import { completeness, myInfoCard } from '../../public/app/home/info.ts';
import { MINA } from '../mina.ts';

// Each gap costs 20 points, and `need` names one to fill, time before city. A missing gender costs
// as much but is not named, and a friend loses nothing for having no interest.
test.each([
  ['everything', MINA, 100, undefined],
  ['no time', { ...MINA, timeUnknown: true }, 80, 'time'],
  ['an approximate time', { ...MINA, timeApprox: 11 }, 100, undefined],
  ['no time and no place', { ...MINA, timeUnknown: true, city: '' }, 60, 'time'],
  ['no place', { ...MINA, city: '' }, 80, 'city'],
  ['no interest', { ...MINA, interest: null }, 80, 'interest'],
  ['a friend without an interest', { ...MINA, rel: 'friend', interest: null }, 100, undefined],
  ['no gender', { ...MINA, gender: '' }, 80, undefined],
  ['neither gender nor interest', { ...MINA, gender: '', interest: null }, 60, 'interest'],
] as const)('%s', (_, person, percent, need) => {
  expect(completeness(person)).toMatchObject({ percent, need });
});

test('only complete details are called so', () => {
  const done = '내 정보로 맞춤 풀이 중이에요';
  expect(myInfoCard(MINA).text).toContain(done);
  // Here `need` is undefined but percent is 80, so the card can't go by `need` alone.
  expect(myInfoCard({ ...MINA, gender: '' }).text).not.toContain(done);
});
