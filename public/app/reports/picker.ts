import { reportTexts } from '../concern/texts.ts';
import { keyOf, type OrderView } from '../orders/lookup.ts';
import { savedPerson } from '../orders/orders.ts';
import { CN_PMAX, cnPHas } from '../orders/places.ts';
import { type Html, html } from '../shell/html.ts';
import { choice } from '../shell/parts.ts';
import type { Person } from '../shell/person.ts';
import { addPersonChip, personChip } from '../widgets/chips.ts';
import { othersBeside, subjectOf } from './contents/subject.ts';
import { cnpAsk } from './partner.ts';
import { forTwo, pairedWith } from './titles.ts';

const choosing = (view: OrderView, id: string): Html =>
  html`data-act="cnp" data-order="${keyOf(view)}" data-id="${id}"`;

/** Asks before one of an all-in-one's places is taken. */
function question(view: OrderView, used: number): Html | false {
  const { partnerAsk, partnerYes, partnerNo } = reportTexts().CN_REPORT.T;
  const person = cnpAsk?.key === keyOf(view) && savedPerson(cnpAsk.id);
  if (!person) return false;
  return html`<div class="mr-ask" role="alert"><p>${partnerAsk(person.name, used + 1, CN_PMAX)}</p><div class="two">
    <button class="btn" ${choosing(view, person.id)} data-ok="1">${partnerYes}</button>
    <button class="btn sub" data-act="cnpx">${partnerNo}</button></div></div>`;
}

/** A report bought by itself takes its partner once; in an all-in-one the partner can be changed. */
export function partnerPicker(view: OrderView): Html | false {
  const { parent, prod } = view;
  const partner = pairedWith(view);
  if (!forTwo(view) || (partner && !parent)) return false;
  const { T } = reportTexts().CN_REPORT;
  const used = parent?.partners?.length ?? 0;
  const full = used >= CN_PMAX;
  const chip = (person: Person): Html => {
    const look = parent && full && !cnPHas(parent, person) ? 'locked' : '';
    return personChip(choosing(view, person.id), person, person.id === partner?.id, look);
  };
  return html`<section class="card mr-picker"><h2 class="label">${prod === 'match' ? T.pickPartner : T.partner}</h2>
    <div class="chips">${prod !== 'match' && choice(choosing(view, ''), T.partnerNone, !partner, 'chip')}
      ${othersBeside(subjectOf(view)).map(chip)}${!full && addPersonChip(T.partnerAdd)}</div>
    ${question(view, used)}<p class="fine">${parent ? T.partnerCnt(used, CN_PMAX) : T.partnerOnce}</p></section>`;
}
