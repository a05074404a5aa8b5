import { hapt } from '../shell/haptics.ts';
import { introCatSync } from '../shell/phone.ts';
import { render } from '../shell/router.ts';
import { toast } from '../shell/sheet.ts';
import { commit, data } from '../shell/state.ts';
import { VM_CATS, vmName } from './cats.ts';
import { catTexts } from './texts.ts';

export function chooseCat(_: string, { dataset: { id = '' } }: HTMLElement): void {
  if (!VM_CATS.includes(id) || !commit(() => Object.assign(data.settings, { vmCat: id }))) return;
  introCatSync(id);
  hapt('tick');
  toast(catTexts().VELMO.pick.picked(vmName(id)));
  render();
}

export function resetSpot(): void {
  if (commit(() => delete data.settings.fyPos)) toast(catTexts().FYPOS.resetDone(vmName()));
  render();
}
