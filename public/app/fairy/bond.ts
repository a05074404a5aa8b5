import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { $, showInstead } from '../shell/page.ts';
import { type FairyEntry, growth } from './fairies.ts';
import { loveOf, stageOf } from './record.ts';
import { fairyTexts } from './texts.ts';

/** Her affection, and how far it is to the next stage. */
export function bond(fairy: FairyEntry): Html {
  const { love, next, max } = fairyTexts().FAIRY;
  const { percent, missing } = growth(loveOf(fairy));
  const rest = missing ? next(missing, L.FAIRIES.STAGES[stageOf(fairy) + 1]!) : max;
  return html`<div class="fybond"><div class="fybar"><i style="inline-size:${percent}%"></i></div>
    <p class="fine">${love} ${loveOf(fairy)} · ${rest}</p></div>`;
}

export function showBond(fairy: FairyEntry): void {
  const old = $('.fybond');
  if (old) showInstead(old, bond(fairy));
}
