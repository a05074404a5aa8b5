import { isConcern } from '../../concern.ts';
import { orderTexts } from '../orders/texts.ts';
import { $ } from '../shell/page.ts';
import { go, redraw } from '../shell/router.ts';
import { data, saveData } from '../shell/state.ts';
import { showError } from '../widgets/fields.ts';
import { openHelp } from '../widgets/help.ts';
import { type OrderDraft, rptDraft } from './draft.ts';
import { rqRead } from './questions.ts';

// What the order forms of all products do.

declare module '../shell/state.ts' {
  interface Data {
    /** When the user agreed that questions go to the AI, in Unix milliseconds. */
    aiOk?: number;
  }
}

export const isEmail = (address: string): boolean => /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(address);

const typedEmail = (): string | undefined => $<HTMLInputElement>('#rpt-email')?.value.trim();

/** Takes what is typed into a draft whose form hasn't been accepted. */
export function keepTyped(draft: OrderDraft): void {
  if (draft.tier === undefined) Object.assign(draft, { email: typedEmail() ?? draft.email, qs: rqRead() });
}

/** The form has to be sent anew. */
function choose(change: Partial<OrderDraft>): void {
  if (!rptDraft) return;
  keepTyped(Object.assign(rptDraft, { tier: undefined }, change));
  if (rptDraft.partnerId === rptDraft.who) rptDraft.partnerId = null;
  redraw({ reset: true });
}

export const pickPartner = (id: string | undefined): void => choose({ partnerId: id || null });
export const pickConcernPartner = (_: string, { dataset }: HTMLElement): void => pickPartner(dataset.id);
export const pickOwner = (_: string, { dataset }: HTMLElement): void => choose({ who: dataset.id });

export function submitOrder(form: HTMLFormElement, button: HTMLElement | null): void {
  const draft = rptDraft;
  if (!draft) return;
  const { badEmail, needPartner } = orderTexts().REPORT;
  const email = typedEmail() ?? '';
  const error = !isEmail(email) ? badEmail : draft.prod === 'match' && !draft.partnerId ? needPartner : null;
  showError(form, error);
  if (error) return;

  const concern = isConcern(draft.prod);
  if (concern) draft.qs = rqRead();
  // No report answers a cry for help, so none is sold for it.
  if (concern && openHelp(...draft.qs)) return;
  if (concern && draft.qs.length) data.aiOk ||= Date.now();
  draft.email = email;
  draft.tier = concern && button?.dataset.tier === 'mini' ? 'mini' : '';
  data.email = email;
  saveData();
  go(`pay-${draft.tier || draft.prod}`);
}
