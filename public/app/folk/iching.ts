import { hexagramFor, seedOf } from '../../features.ts';
import { iso, today } from '../shell/date.ts';
import { html } from '../shell/html.ts';
import { FMT } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { apart, disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { folkTexts } from './texts.ts';

export function vIching(): ViewResult {
  const { title, lead, note, names } = folkTexts().ICHING;
  const { lines, num } = hexagramFor(seedOf(`${someone().id}${iso(today())}iching`));
  const [name, hanja, keywords] = names[num - 1]!;
  return {
    back: 'all',
    title,
    html: html`<p class="fine">${lead}</p><section class="card fk-gua">
      <div class="fk-lines">${lines.toReversed().map(yang => html`<i class="${yang ? 'yang' : 'yin'}"></i>`)}</div>
      <div><small>${FMT.gua(num)}</small><h2 class="say">${name}<span class="part">(${hanja})</span></h2><p>${apart(keywords)}</p></div></section>
      <p class="fine">${note}</p>${disc()}`,
  };
}
