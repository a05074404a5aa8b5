import { vi } from 'vitest';
import { data, wipeData } from '../../public/app/shell/state.ts';

/** Somebody whose day stem is 丁. */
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
} as const;

let full = false;

/** A fresh device on a date, with one person; `full` storage refuses to save. */
export function freshDevice(date: string): void {
  full = false;
  vi.useFakeTimers({ now: new Date(`${date}T09:00:00`) });
  vi.stubGlobal('localStorage', {
    setItem: () => {
      if (full) throw new Error('full');
    },
    removeItem: () => {},
  });
  wipeData();
  data.people = [MINA];
  data.active = MINA.id;
}

export const fillStorage = (): void => {
  full = true;
};

export const moveTo = (date: string, time = '09:00:00'): void => void vi.setSystemTime(new Date(`${date}T${time}`));
