import { type Html, html, type Piece } from '../shell/html.ts';
import type { View, ViewResult } from '../shell/owner.ts';
import { disc, meter } from '../shell/parts.ts';
import { ownPerson } from '../shell/person.ts';
import { duo } from '../widgets/duo.ts';
import { type Result, resultOf } from './links.ts';
import { inviteTexts } from './texts.ts';

export function invResultHtml({ a, b, s, cats }: Result, below?: Piece): Html {
  const { resT, cats: labels } = inviteTexts().INV;
  const bar = (score: number, i: number): Html =>
    html`<li title="${labels[i]} ${score}"><span>${labels[i]}</span>${meter(score)}<b>${score}</b></li>`;
  return html`<section class="card fort inv-result"><h2>${resT}</h2>${duo({ name: a }, s, { name: b })}
    <ul class="inv-bars">${cats.map(bar)}</ul>${below}</section>`;
}

export const badLink = (title: string): ViewResult => ({
  back: 'home',
  title,
  noTabs: true,
  html: html`<p class="card inv-bad">${inviteTexts().INV.bad}</p>`,
});

/** The result that a friend has sent back. */
export const vMres: View = code => {
  const { mresT, mresLead, makeMine, start } = inviteTexts().INV;
  const result = resultOf(code);
  if (!result) return badLink(mresT);
  const known = !!ownPerson();
  const next = known
    ? html`<a class="btn wide" href="#match">💌 ${makeMine}</a>`
    : html`<a class="btn wide" href="#wiz" data-act="newme">💌 ${start}</a>`;
  return {
    back: 'home',
    title: mresT,
    noTabs: !known,
    html: html`<p class="inv-line">${mresLead}</p>${invResultHtml(result)}${next}${disc()}`,
  };
};
