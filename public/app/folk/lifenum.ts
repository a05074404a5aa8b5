import { lifeNumber } from '../../features.ts';
import { html } from '../shell/html.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { sajuOf, someone } from '../shell/person.ts';
import { folkTexts } from './texts.ts';

export function vLifenum(): ViewResult {
  const { title, lead, texts, note } = folkTexts().LIFENUM;
  const { y, m, d } = sajuOf(someone()).solar;
  const number = lifeNumber(y, m, d) as keyof typeof texts;
  const [role, text] = texts[number];
  return {
    back: 'all',
    title,
    html: html`<p class="fine">${lead}</p>
      <section class="card fk-number"><p class="score"><b>${number}</b></p><h2 class="say">${role}</h2><p>${text}</p></section>
      <p class="fine">${note}</p>${disc()}`,
  };
}
