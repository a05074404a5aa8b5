import { expect, test } from 'vitest';
import { completeness, myInfoCard } from '../../public/app/home/info.ts';
import { MINA } from '../habits/device.ts';

const mina = { ...MINA, interest: 'love' } as const;

test.each([
  ['everything', mina, 100, undefined],
  ['no time', { ...mina, timeUnknown: true }, 80, 'time'],
  ['an approximate time', { ...mina, timeApprox: 11 }, 100, undefined],
  ['no time and no place', { ...mina, timeUnknown: true, city: '' }, 60, 'time'],
  ['no place', { ...mina, city: '' }, 80, 'city'],
  ['no interest', { ...mina, interest: null }, 80, 'interest'],
  ['a friend without an interest', { ...mina, rel: 'friend', interest: null }, 100, undefined],
  ['no gender', { ...mina, gender: '' }, 80, undefined],
  ['neither gender nor interest', { ...mina, gender: '', interest: null }, 60, 'interest'],
] as const)('%s', (_, person, percent, need) => {
  expect(completeness(person)).toMatchObject({ percent, need });
});

test('only complete details are called so', () => {
  const done = '내 정보로 맞춤 풀이 중이에요';
  expect(myInfoCard(mina).text).toContain(done);
  expect(myInfoCard({ ...mina, gender: '' }).text).not.toContain(done);
});
