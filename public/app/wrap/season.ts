import { TESTM } from '../shell/build.ts';
import { today } from '../shell/date.ts';

/** January still looks back on the old year. */
export function wrapYear(): number {
  const { y, m } = today();
  return m === 1 ? y - 1 : y;
}

export const wrapSeason = (): boolean => TESTM() || [11, 12, 1].includes(today().m);
