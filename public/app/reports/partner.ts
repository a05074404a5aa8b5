import { cnSt, keyOf, orderOf, storedOf, tellPlacesFull } from '../orders/lookup.ts';
import { savedPerson } from '../orders/orders.ts';
import { CN_PMAX, cnPHas, cnPUse } from '../orders/places.ts';
import { redraw } from '../shell/router.ts';
import { commit } from '../shell/state.ts';

/** A choice that would take one of an all-in-one's places, and waits for the user's yes. */
export let cnpAsk: { key: string; id: string } | null = null;

export function choosePartner(_: string, { dataset: { order, id, ok } }: HTMLElement): unknown {
  const view = orderOf(order);
  if (!view) return;
  const partner = savedPerson(id);
  const { parent } = view;
  const needsPlace = parent && partner && !cnPHas(parent, partner);
  if (needsPlace && (parent.partners?.length ?? 0) >= CN_PMAX) return tellPlacesFull();

  cnpAsk = needsPlace && ok === undefined ? { key: keyOf(view), id: partner.id } : null;
  if (!cnpAsk)
    commit(() => {
      const state = cnSt(view);
      if ((state.partnerId ?? undefined) !== partner?.id) delete state.qa;
      state.partnerId = partner?.id ?? null;
      if (needsPlace) cnPUse(storedOf(view), partner);
    });
  redraw();
}

export function cancelPartner(): void {
  cnpAsk = null;
  redraw();
}
