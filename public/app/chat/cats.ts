import { VM_CATS, vmCatId, vmName, vmTag } from '../cat/cats.ts';
import { vmLive } from '../cat/figure.ts';
import { catTexts } from '../cat/texts.ts';
import { type Html, html } from '../shell/html.ts';
import type { View } from '../shell/owner.ts';
import { choice, disc } from '../shell/parts.ts';

export const vCats: View = () => {
  const { title, h, sub, now } = catTexts().VELMO.pick;
  const tile = (id: string): Html => {
    const chosen = id === vmCatId();
    const inside = html`${vmLive('pk', id)}<b>${vmName(id)}</b><small>${vmTag(id)}</small>${chosen && html`<em class="tag new">${now}</em>`}`;
    return choice(html`data-act="vmcat" data-id="${id}"`, inside, chosen);
  };
  return {
    back: 'vmchat',
    title,
    html: html`<section class="card"><h2>${h}</h2><p class="fine">${sub}</p><div class="vm-cats">${VM_CATS.map(tile)}</div></section>${disc()}`,
  };
};
