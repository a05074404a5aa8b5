import { hasSound, type NameMatch, nameMatch } from '../../features.ts';
import { type Html, html } from '../shell/html.ts';
import type { ViewResult } from '../shell/owner.ts';
import { $, hear } from '../shell/page.ts';
import { disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { redraw } from '../shell/router.ts';
import { data } from '../shell/state.ts';
import { nameField, textIn } from './parts.ts';
import { typed } from './state.ts';
import { nameTexts } from './texts.ts';

const legible = ({ name }: { name: string }): string => (hasSound(name) ? name : '');

export function vNameMatch(): ViewResult {
  const { title, a, b, go, note, bad } = nameTexts().NAMEMATCH;
  const person = someone();
  const other = data.people.find(({ id }) => id !== person.id);
  typed.nmA ??= legible(person);
  typed.nmB ??= other ? legible(other) : '';
  const match = nameMatch(typed.nmA, typed.nmB);
  return {
    back: 'all',
    title,
    html: html`<form class="card nm-form" id="nmform">
        <label class="label" for="nm-a">${a}</label>${nameField('nm-a', typed.nmA)}
        <label class="label" for="nm-b">${b}</label>${nameField('nm-b', typed.nmB)}
        <button class="btn wide">${go}</button></form>
      ${match ? triangle(match) : typed.sent === 'match' && html`<p class="err" role="alert">${bad}</p>`}<p class="fine">${note}</p>${disc()}`,
  };
}

function triangle({ rows, pct }: NameMatch): Html {
  const { result, msg } = nameTexts().NAMEMATCH;
  return html`<section class="card nm-match"><div class="nm-sums" style="--digits:${rows[0]!.length}">${rows.map(
    row => html`<p>${row.map(digit => html`<span>${digit}</span>`)}</p>`,
  )}</div><h2>${result(pct)}</h2><p>${msg(pct)}</p></section>`;
}

export function submitMatch(): void {
  Object.assign(typed, { nmA: textIn('nm-a'), nmB: textIn('nm-b'), sent: 'match' });
  redraw({ reset: true });
  hear($('.nm-match h2'));
}
