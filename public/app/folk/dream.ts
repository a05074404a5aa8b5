import { dreamsFor } from '../../features.ts';
import { html } from '../shell/html.ts';
import { FMT } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { $, hear } from '../shell/page.ts';
import { disc } from '../shell/parts.ts';
import { render } from '../shell/router.ts';
import { helpFor } from '../widgets/help.ts';
import { folkTexts } from './texts.ts';

let dreamQ = '';

/** Said of a dream, death and violence are its pictures; only a wish of one's own is still a cry for help. */
const DREAMT = '꿈에 夢で in a dream ';

export function vDream(): ViewResult {
  const { title, ph, go, none, note, items } = folkTexts().DREAM;
  const found = dreamsFor(dreamQ, items).map(
    ([keyword, reading]) => html`<p class="row"><span><b>${FMT.dream(keyword)}</b><small>${reading}</small></span></p>`,
  );
  const help = helpFor(DREAMT + dreamQ);
  return {
    back: 'all',
    title,
    html: html`<form class="card oneline" id="dreamform" role="search">
        <input class="field" id="dream-q" value="${dreamQ}" placeholder="${ph}" aria-label="${ph}" autocomplete="off" enterkeyhint="search">
        <button class="btn" aria-label="${go}">→</button></form>
      ${help && html`<section class="card" role="alert">${help}</section>`}
      ${found.length ? html`<section class="card list fk-dreams">${found}</section>` : html`<section class="card"><p role="status">${none}</p></section>`}
      <p class="fine">${note}</p>${disc()}`,
  };
}

export function searchDreams(form: HTMLFormElement): void {
  dreamQ = form.querySelector('input')!.value;
  render();
  hear($('.fk-dreams .row'));
}

export function forgetDream(): void {
  dreamQ = '';
}
