import type { NotificationTap } from './phone.ts';
import { maybe, number, or } from './shape.ts';
import { data, saveData } from './state.ts';

declare module './state.ts' {
  interface Settings {
    /** When the notifications were armed whose tap has been answered, by their ids. */
    tapped?: Record<string, number>;
  }
}

/**
 * Whether a tap is the user's. Android hands over an old one again whenever it opens the app anew from the list of open
 * apps, even days later. Whatever was tapped is armed anew afterwards, so each arming counts once.
 */
export function isNewTap({ id, armed }: NotificationTap): boolean {
  const answered = maybe(number)(data.settings.tapped?.[id]);
  const asked = or(number, 0)(armed);
  if (answered !== undefined && asked <= answered) return false;
  data.settings.tapped = { ...data.settings.tapped, [id]: asked };
  saveData();
  return true;
}
