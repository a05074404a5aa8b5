import './look.css';
import { CONCERNS, type CommonKey, type Concern, isConcern, topicOf } from '../../concern.ts';
import { buzz } from '../shell/haptics.ts';
import { type Html, html, later } from '../shell/html.ts';
import { godName } from '../shell/names.ts';
import { shopOn } from '../shell/offers.ts';
import type { View } from '../shell/owner.ts';
import { $, glideTo } from '../shell/page.ts';
import { choice, disc } from '../shell/parts.ts';
import { redraw } from '../shell/router.ts';
import { toast } from '../shell/sheet.ts';
import { slot } from '../shell/slots.ts';
import { commit } from '../shell/state.ts';
import { lineForm, typedLine } from '../widgets/chat.ts';
import { helpFor, supportFor } from '../widgets/help.ts';
import { ring } from '../widgets/ring.ts';
import { cnX } from './answers.ts';
import { type ConcernCalc, cnCalc } from './calc.ts';
import { csOf } from './record.ts';
import { concernReadingTexts, concernTexts, counselTexts, wordTexts } from './texts.ts';
import { timeAnswer } from './times.ts';
import { cgBox, questionAndAnswer } from './wording.ts';

const texts = () => counselTexts().CN_COUNSEL;
const nameOf = (concern: Concern): string => concernTexts().CN_CARD.names[concern];

const MEMO_MAX = 80;
const CS_SOON = ['xtomorrow', 'xweek', 'xmonth'] as const;
const CS_MORE: CommonKey[] = ['xfirst', 'xstrong', 'xweak', 'xdont', 'xlucky', 'xfill'];

/* --- view --- */

export const vCounsel: View = () => {
  const { c, memo } = csOf();
  const cry = helpFor(memo);
  const help = cry ?? supportFor(memo);
  return {
    back: 'home',
    title: texts().title,
    html: html`${pickCard(c, memo)}${help && html`<section class="card cs-help" role="alert">${help}</section>`}
      ${c && readings(cnCalc({ prod: c }))}${!cry && slot('counsel', [c])}${disc()}`,
  };
};

function pickCard(chosen: Concern | null, memo: string): Html {
  const t = texts();
  const chip = (concern: Concern): Html =>
    choice(html`data-act="csc" data-k="${concern}"`, nameOf(concern), concern === chosen, 'chip');
  return html`<section class="card cs-pick"><p>${t.lead}</p><h2 class="label" id="cspickt">${t.pickT}</h2>
    <div class="chips" id="cspick" role="group" aria-labelledby="cspickt">${CONCERNS.map(chip)}</div>
    ${lineForm({
      id: 'csform',
      label: t.memoT,
      placeholder: t.memoPh,
      button: t.memoSave,
      hint: shopOn() && !helpFor(memo) ? t.memoHint : t.memoHintFree,
      most: MEMO_MAX,
      kept: memo,
    })}</section>`;
}

function readings(calc: ConcernCalc): Html {
  const { today, dayOf } = concernReadingTexts().CN_READING;
  const { a, god } = calc.dayIn(0);
  const folded = (key: CommonKey): Html | null => {
    const answer = cnX(calc, key);
    return answer && html`<details class="cs-more"><summary>${answer.q}</summary><p>${answer.body}</p></details>`;
  };
  return html`<article class="card fort" id="cstoday">
      <div class="fort-t">${ring(a, 96)}<div><small>${today} · ${nameOf(calc.prod)}</small><h2 class="say">${dayOf(godName(god))}</h2></div></div>
      ${cgBox(calc.C.cg, god)}<p class="fine">${texts().daily}</p></article>
    ${later(
      () => html`<section class="card"><h2>${texts().soonT}</h2>${CS_SOON.map(key => questionAndAnswer(timeAnswer(calc, key)))}</section>
        <section class="card list"><h2>${texts().moreT}</h2>${CS_MORE.map(folded)}</section>`,
    )}`;
}

/* --- actions --- */

export function pickConcern(_: string, { dataset: { k } }: HTMLElement): void {
  if (isConcern(k) && commit(() => Object.assign(csOf(), { c: k }))) redraw();
}

export function csSend(form: HTMLFormElement): void {
  const memo = typedLine(form);
  const cry = helpFor(memo);
  // Who cries for help gets no reading unless they choose one.
  const c = cry ? null : (topicOf(memo, wordTexts().CN_WORDS) ?? csOf().c);
  if (!commit(() => Object.assign(csOf(), { c, memo }))) return;
  if (!c && !cry) toast(texts().pickFirst);
  else buzz();
  redraw({ reset: true });
  const help = $('.cs-help');
  if (help) glideTo(help, 'center');
}
