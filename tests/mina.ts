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
