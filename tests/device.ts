import { vi } from 'vitest';
import { data, wipeData } from '../public/app/shell/state.ts';
import { MINA } from './mina.ts';

let full = false;

/** A fresh device on a date, with one person; `full` storage refuses to save. */
export function freshDevice(date: string): void {
  full = false;
  vi.useFakeTimers({ now: new Date(`${date}T09:00:00`) });
  vi.stubGlobal('localStorage', {
    getItem: () => null,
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

/** As much of a page as a change of language writes to. */
export const fakePage = (): void =>
  void vi.stubGlobal('document', { documentElement: {}, getElementById: () => ({ setAttribute() {} }) });
