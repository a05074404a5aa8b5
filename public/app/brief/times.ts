import { clamp } from '../../clamp.ts';
import type { Pack } from '../../lang/index.ts';

/** Which greeting fits an hour. */
export function partOfDay(hour: number): keyof Pack['BRIEF']['parts'] {
  if (hour < 5 || hour >= 21) return 'night';
  return hour < 11 ? 'morning' : hour < 17 ? 'noon' : 'evening';
}

/** How long the intro stays, in ms. `waited` is the time for which the phone's launch cover has shown the same cat. */
export const introTime = (firstToday: boolean, waited: number): number =>
  firstToday ? Math.max(1_600, 3_000 - waited) : Math.max(700, 1_400 - waited);

/** How long a step of a tour stays, in ms: by the length of its text without the tags. */
export function stepTime(heading: string, text: string): number {
  const { length } = heading + text.replace(/<[^>]+>/g, '');
  return clamp(2_200 + 62 * length, 4_200, 9_000);
}
