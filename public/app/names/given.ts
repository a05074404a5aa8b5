import { type NamingReason, namingScore, type ScoredName, seedOf, surnameOf } from '../../features.ts';
import { type GivenName, KIM } from '../../lang/name_pools.ts';
import { type Html, html, later } from '../shell/html.ts';
import { EL_CLASS } from '../shell/icons.ts';
import { isKo, NAMES } from '../shell/language.ts';
import { genderStrip, type Named, nm, ofGender } from './parts.ts';
import { nmS } from './state.ts';
import { namingTexts } from './texts.ts';

const PAGE = 8;

type Suggestion = GivenName & ScoredName;

/** The tab of Korean given names. */
export function givenTab(named: Named): Html {
  const { sur, surPh, go, surBad, note } = namingTexts().NAMING;
  const surname = nmS.sur ?? (surnameOf(named.person.name) || (isKo() ? KIM : ''));
  // Outside Korea a given name may stand alone.
  const valid = /^[가-힣]{1,2}$/.test(surname) || (!surname && !isKo());
  return html`<form class="card nm-form" id="namingform"><label class="label" for="nm-sur">${sur}</label>
      <input class="field" id="nm-sur" lang="ko" value="${surname}" placeholder="${surPh}" maxlength="2" autocomplete="off">
      ${genderStrip('g', nmS.g)}<button class="btn wide">${go}</button></form>
    ${valid ? later(() => suggestions(surname, named)) : html`<p class="err" role="alert">${surBad}</p>`}<p class="fine">${note}</p>`;
}

function suggestions(surname: string, named: Named): Html {
  const { NAMING, NAME_POOL } = namingTexts();
  // Names that suit equally keep one order for each person.
  const lot = ({ name }: Suggestion): number => seedOf(named.person.id + name);
  const ranked = ofGender(NAME_POOL, nmS.g)
    .flatMap(entry => {
      const score = namingScore(surname, entry.name, named.weak, named.strong);
      return score ? { ...entry, ...score } : [];
    })
    .sort((a, b) => b.sc - a.sc || b.hit - a.hit || lot(a) - lot(b));
  const shown = ranked.slice(0, PAGE * (1 + nmS.more));
  return html`${shown.map(suggestion => card(surname + suggestion.name, suggestion, named))}
    ${shown.length < ranked.length && html`<button class="btn sub wide" ${nm('more')}>${NAMING.more}</button>`}`;
}

function reasonText(reason: NamingReason, { weak, strong }: Named): string {
  const text = namingTexts().NAMING.why[reason];
  return typeof text === 'string' ? text : text(NAMES.elements[reason === 'strong' ? strong : weak]!);
}

function card(full: string, { reading, kind, meaning, hanja, sc, a, why }: Suggestion, named: Named): Html {
  const T = namingTexts().NAMING;
  const sound = (syllable: string, i: number): Html =>
    html`${i > 0 && html`<i>→</i>`}<span class="${EL_CLASS[a.els[i]!]}"><span lang="ko">${syllable}</span> <b>${NAMES.elementHanja[a.els[i]!]}</b></span>`;
  return html`<section class="card nm-name"><div class="head">
      <h2>${reading ? html`${reading} <small lang="ko">${full}</small>` : full}</h2>
      <p class="nm-fit">${T.fit} <b>${sc}</b>${T.pts}</p></div>
    <p class="nm-meaning"><em class="tag">${T.kind[kind]}</em> <span>${meaning}</span> ${hanja && html`<small>${T.hanjaEx} <b>${hanja}</b></small>`}</p>
    <p class="nm-sounds">${a.syllables.map(sound)}</p>
    <ul>${why.map(reason => html`<li>${reasonText(reason, named)}</li>`)}</ul>
    <button class="more" ${nm('try', full)}>${T.tryName}</button></section>`;
}
