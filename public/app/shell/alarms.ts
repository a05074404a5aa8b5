import { UI } from './language.ts';
import { $ } from './page.ts';
import { arm, canNotify, disarm, mayNotify, type NotificationRecord, notifyAllowed } from './phone.ts';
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

/** What stands under a switch for notifications. */
export const alarmHint = (hint: string): string => (canNotify() ? hint : UI.notifyWebOnly);

/** Shows such a switch as things stand: the user may have taken the permission back in the phone's settings. */
export async function showAlarm(id: string, on: () => boolean, hint: string): Promise<void> {
  const blocked = on() && canNotify() && !(await notifyAllowed().catch(() => true));
  const box = $<HTMLInputElement>(`#${id}`);
  if (!box) return;
  box.checked = on() && !blocked;
  box.closest('.row')!.querySelector('small')!.textContent = blocked ? UI.notifyDenied : alarmHint(hint);
}
