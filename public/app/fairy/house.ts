import { STEM_ELEMENT } from '../../engine/manse.ts';
import { vmName } from '../cat/cats.ts';
import { fyPos } from '../cat/home.ts';
import { catTexts } from '../cat/texts.ts';
import { dayLog } from '../habits/xp.ts';
import { iso, today } from '../shell/date.ts';
import { type Html, html, verbatim } from '../shell/html.ts';
import { EL_CLASS, picture } from '../shell/icons.ts';
import { FMT, L, NAMES } from '../shell/language.ts';
import { uncovered } from '../shell/layers.ts';
import type { ViewResult } from '../shell/owner.ts';
import { $ } from '../shell/page.ts';
import { apart, disc } from '../shell/parts.ts';
import { fortuneOf, periodPillar, sajuOf, someone } from '../shell/person.ts';
import { screenSignal } from '../shell/screen.ts';
import { listenButton, readAloud } from '../shell/speech.ts';
import { pause } from '../shell/wait.ts';
import { bond } from './bond.ts';
import { fyAlarmCard } from './calls.ts';
import { isOpen } from './care.ts';
import { fyCheckCard, keepNote } from './checkin.ts';
import { FAIRIES, type FairyEntry, fairyImg, fairyRec } from './fairies.ts';
import { fairyFigure, fyLive, fyPreload } from './figure.ts';
import { fairyDay, fairyLine, fyMemLine } from './lines.ts';
import { fairyCur, fairyName, fairyOf, stageName, stageOf } from './record.ts';
import { bindStroking } from './stroke.ts';
import { fairyTexts } from './texts.ts';
import { takeWakeUp } from './woken.ts';

/* --- what she says today --- */

const bubble = (fairy: FairyEntry): Html =>
  html`<p class="fybub" role="status" data-say>${FMT.quoted(fairyLine(fairy, today()))}</p>`;

const dayLine = (fairy: FairyEntry): Html =>
  html`<p class="fyday" data-say>${fairyDay(fairy, STEM_ELEMENT[periodPillar('today').stem]!)}</p>`;

function memory(): Html | false {
  const line = fyMemLine(fairyOf().mood[iso(today(-1))]);
  return !!line && html`<p class="fymem" data-say>${verbatim(line)}</p>`;
}

/* --- all ten --- */

const recommended = (): FairyEntry => fairyRec(sajuOf(someone()));

function tile(fairy: FairyEntry): Html {
  const { LIST, locked, recTag } = fairyTexts().FAIRY;
  const face = picture(fairyImg(fairy, true), 50, 60);
  if (!isOpen(fairy))
    return html`<button class="locked" disabled>${face}<b>?</b><small>${locked(fairy.lv)}</small></button>`;
  return html`<button data-act="fypick" data-id="${fairy.id}" aria-pressed="${String(fairy === fairyCur())}">${face}
    <b>${fairyName(fairy)}</b><small>${LIST[fairy.id].tag}</small>${fairy === recommended() && html`<em class="tag new">${recTag}</em>`}</button>`;
}

const grid = (): Html => html`<div class="fygrid">${FAIRIES.map(tile)}</div>`;

function pickCard(): Html {
  const { pickT, pickSub, rec } = fairyTexts().FAIRY;
  const fairy = recommended();
  return html`<section class="card"><h2>${pickT}</h2><p class="fyday">${pickSub}</p>
    <p class="fyrec ${EL_CLASS[fairy.el]}">${rec(NAMES.elements[fairy.el]!, fairyName(fairy))}</p>${grid()}</section>`;
}

function collection(): Html {
  const { coll, collSub } = fairyTexts().FAIRY;
  return html`<section class="card"><div class="head"><h2>${coll}</h2>
    <small class="fine">${collSub(FAIRIES.filter(isOpen).length)}</small></div>${grid()}</section>`;
}

/* --- her house --- */

/** One who can move does it again and again, though only the first time counts. */
function careButton(fairy: FairyEntry, kind: 'hi' | 'candy'): Html {
  const { FAIRY, SPV } = fairyTexts();
  const given = !!dayLog()[`fairy${kind}`];
  const label = !given ? FAIRY[kind] : fyLive(fairy) ? SPV[`${kind}Again`] : FAIRY.done;
  return html`<button class="btn sub" data-act="fy${kind}" ${given && !fyLive(fairy) && html`disabled`}>
    <img class="ic c" src="img/menu/fy_${kind}.png" alt="" data-icon="">${label}</button>`;
}

function hero(fairy: FairyEntry): Html {
  const { petHint, LIST, fortune } = fairyTexts().FAIRY;
  return html`<section class="card fyhero ${EL_CLASS[fairy.el]}">${fairyFigure(fairy, stageOf(fairy))}
    ${!dayLog().fairypet && html`<p class="fine fyhint">👆 ${petHint}</p>`}${bubble(fairy)}${memory()}
    <h2>${fairyName(fairy)}<small>${LIST[fairy.id].tag} · ${stageName(fairy)}</small></h2>${bond(fairy)}${dayLine(fairy)}
    <div class="two">${careButton(fairy, 'hi')}${careButton(fairy, 'candy')}</div>
    <a class="btn ghost wide" href="#fortune-today">${fortune}</a></section>`;
}

function catPlace(): Html {
  const { reset, hint } = catTexts().FYPOS;
  return fyPos()
    ? html`<button class="btn sub wide" data-act="fyposreset">🏠 ${reset(vmName())}</button>`
    : html`<p class="fine fytip">💡 ${hint(vmName())}</p>`;
}

export function vFairy(argument: string): ViewResult {
  const fairy = fairyCur();
  const frame = { back: 'home', title: fairyTexts().FAIRY.title };
  if (!fairy) return { ...frame, html: html`${pickCard()}${disc()}` };
  if (argument === 'morning') return vFairyMorning(fairy);
  return {
    ...frame,
    html: html`${hero(fairy)}${fyCheckCard(fairy)}${collection()}${fyAlarmCard()}${catPlace()}${disc()}`,
    drawn(anew) {
      if (anew) keepNote();
      fyPreload(fairy);
      bindStroking(fairy);
    },
  };
}

/* --- her morning call --- */

export const readMorning = (): Promise<void> => readAloud($('#fymornlines'), $('[data-act="fylisten"]'));

/** Whoever was woken by her is read to, once the intro is out of the way. */
async function readIfWoken(): Promise<void> {
  if (!takeWakeUp()) return;
  const screen = screenSignal();
  await uncovered();
  if ((await pause(900, screen)) && !$('.listen.on')) await readMorning();
}

function vFairyMorning(fairy: FairyEntry): ViewResult {
  const { alarmT, mornT, mornScore, listen, readStop, toFortune } = fairyTexts().FYCHK;
  const person = someone();
  const { score, god } = fortuneOf(person, periodPillar('today'));
  return {
    back: 'home',
    title: alarmT,
    html: html`<section class="card fyhero ${EL_CLASS[fairy.el]}">${fairyFigure(fairy)}
      <div id="fymornlines"><h2 data-say>${mornT(person.name)}</h2>${memory()}${bubble(fairy)}
        <p data-say><b>${apart(mornScore(score, L.DAY[god].title))}</b></p>${dayLine(fairy)}</div>
      ${listenButton('fylisten', listen, readStop)}<a class="btn wide" href="#fortune-today">${toFortune}</a></section>${disc()}`,
    drawn() {
      bindStroking(fairy);
      return readIfWoken();
    },
  };
}
