import { UI } from './language.ts';
import { arm, canNotify, disarm, mayNotify, type NotificationRecord } from './phone.ts';
import { toast } from './sheet.ts';

/**
 * Puts new notifications in the place of those with these ids; without new ones it only takes the old away. Answers
 * whether any are armed now, or nothing where all has stayed as it was. What went wrong is already told.
 */
export async function rearm(
  ids: readonly number[],
  fresh: (() => NotificationRecord[]) | null,
): Promise<boolean | undefined> {
  if (!canNotify()) {
    toast(UI.notifyWebOnly);
    return;
  }
  let armed: boolean | undefined;
  try {
    if (fresh && !(await mayNotify())) {
      toast(UI.notifyDenied);
      return;
    }
    await disarm(ids);
    armed = false;
    if (fresh) {
      await arm(fresh());
      armed = true;
    }
  } catch (error) {
    console.error(error);
    toast(UI.notifyDenied);
  }
  return armed;
}
