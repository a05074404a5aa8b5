import { type NameAnalysis, type NameScript, nameAnalysis, nameScript } from '../../features.ts';
import { type Html, html, verbatim } from '../shell/html.ts';
import { art, EL_CLASS } from '../shell/icons.ts';
import { FMT } from '../shell/language.ts';
import { elSub } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { $, hear } from '../shell/page.ts';
import { ARROW, apart, disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { redraw } from '../shell/router.ts';
import { elementMark } from '../widgets/chart.ts';
import { nameField, textIn } from './parts.ts';
import { typed } from './state.ts';
import { nameTexts, namingTexts } from './texts.ts';

export function vName(): ViewResult {
  const { title, ph, go, bad } = nameTexts().NAME;
  typed.nameQ ??= nameAnalysis(someone().name) ? someone().name : '';
  const analysis = nameAnalysis(typed.nameQ);
  return {
    back: 'all',
    title,
    html: html`<form class="card oneline" id="nameform">
        ${nameField('name-q', typed.nameQ, html`placeholder="${ph}" aria-label="${ph}"`)}<button class="btn">${go}</button></form>
      ${analysis ? reading(analysis, nameScript(typed.nameQ)) : typed.sent === 'name' && html`<p class="err" role="alert">${bad}</p>`}${namingLink()}${disc()}`,
  };
}

function reading({ syllables, els, strokes, flow, yy }: NameAnalysis, script: NameScript): Html {
  const T = nameTexts().NAME;
  const unit = (text: string, i: number): Html => {
    const [el, count] = [els[i]!, strokes[i]!];
    return html`<li>${i > 0 && html`<i>→</i>`}<p class="${EL_CLASS[el]}"><b>${verbatim(text)}</b>
      <span>${elementMark(el)} ${elSub(el)}</span>
      <small>${apart(`${T.strokes(count, script)} · ${count % 2 ? FMT.yang : FMT.yin}`)}</small></p></li>`;
  };
  return html`<section class="card nm-reading"><ul class="nm-units">${syllables.map(unit)}</ul>
    <h2>${T.sound}</h2><p>${{ good: T.flowGood, mixed: T.flowMixed, same: T.flowSame }[flow]}</p>
    <h2>${T.yinyang}</h2><p>${yy === 'good' ? T.yyGood : T.yyAll}</p>
    <p class="fine">${T.school[script]}</p><p class="fine">${T.hanjaSoon}</p></section>`;
}

function namingLink(): Html {
  const { title, tabs } = namingTexts().NAMING;
  return html`<a class="row card" href="#naming">${art('menu/naming.png', 'scroll')}
    <span><small>${apart([tabs.nick, tabs.eng, tabs.pet].join(' · '))}</small><b>${title}</b></span>${ARROW}</a>`;
}

export function submitName(): void {
  Object.assign(typed, { nameQ: textIn('name-q'), sent: 'name' });
  redraw({ reset: true });
  hear($('.nm-reading h2'));
}
