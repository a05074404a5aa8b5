import type { PersonRecord } from '../public/app/shell/state.ts';

/** Somebody whose day stem is 丁, in 己巳 乙亥 丁酉 庚戌. */
export const MINA = {
  id: 'p1',
  name: '미나',
  rel: 'me',
  gender: 'f',
  calendar: 'solar',
  leap: false,
  y: 1989,
  m: 12,
  d: 3,
  h: 21,
  mi: 30,
  timeUnknown: false,
  city: 'kr11140',
  interest: 'love',
} as const satisfies PersonRecord;

/** A friend from the first days of 2000, in the year 己卯. The 1st is a 戊午 day, the 2nd 己未, the 3rd 庚申. */
export const bornOn = (d: number, name = `친구${d}`): PersonRecord => ({
  ...MINA,
  id: `f${d}`,
  name,
  rel: 'friend',
  y: 2000,
  m: 1,
  d,
  h: 12,
});
