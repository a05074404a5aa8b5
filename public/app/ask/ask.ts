import './look.css';
import { CONFIG } from '../../config.ts';
import { vmBlock } from '../cat/figure.ts';
import { catTexts } from '../cat/texts.ts';
import { gainXp, rewardShare, XP } from '../habits/xp.ts';
import { buzz } from '../shell/haptics.ts';
import { type Html, html, type Piece, verbatim } from '../shell/html.ts';
import { SHARE_SIGN } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { $, glideTo, hear, show } from '../shell/page.ts';
import { ARROW, choice, disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { redraw } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { shareText } from '../shell/share.ts';
import { after, pause } from '../shell/wait.ts';
import { SFX } from '../sound/effects.ts';
import { ROMAN22 } from '../tarot/cards.ts';
import type { CardPair } from '../tarot/deck.ts';
import { FAIRY_MINI, faceOf, guestCard, miniCard, twoSides } from '../tarot/parts.ts';
import { paced } from '../tarot/run.ts';
import { roomTexts, tarotCardTexts } from '../tarot/texts.ts';
import { cardOf, fieldOf, t5Line } from '../tarot/words.ts';
import { openHelp, supportFor } from '../widgets/help.ts';
import { type AskEntry, answer, askDay, askLeft } from './day.ts';
import { askTexts } from './texts.ts';
import { ASK_CAT, dealThree, LONGEST_QUESTION, questionOf, type Worry } from './verdict.ts';

type Step =
  | { stage: 'q' | 'flip' }
  | { stage: 'cards'; q: string; cat: Worry; deck: CardPair[] }
  | { stage: 'done'; res: AskEntry };

/** All of it lasts as long as the page. */
let step: Step = { stage: 'q' };
let category: Worry = 'love';
let own = '';

/* --- the view --- */

const question = (q: string): Html => html`<h2 class="askq">Q. ${verbatim(q)}</h2>`;

function picker(): Html {
  const { ASK } = askTexts();
  const chips = Object.entries(ASK.cats).map(([key, label]) =>
    choice(html`data-askcat="${key}"`, label, key === category, 'chip'),
  );
  const presets = ASK.presets[category].map((preset, i) => html`<button data-askq="${i}">${preset}${ARROW}</button>`);
  return html`<section class="card askpick"><h2>${ASK.catT}</h2><div class="chips">${chips}</div>
    <h3 class="label">${ASK.pickT}</h3><div class="presets">${presets}</div>
    <label class="label" for="askin">${ASK.own}</label>
    <input class="field" id="askin" maxlength="${LONGEST_QUESTION}" placeholder="${ASK.ownPh}" value="${own}" autocomplete="off">
    <button class="btn wide" data-act="askown">${ASK.ownGo}</button></section>`;
}

function threeCards(q: string): Html {
  const { focus, change } = askTexts().ASK;
  const { name, ask } = catTexts().VELMO;
  const cards = [0, 1, 2].map(
    i =>
      html`<button class="t5card" data-askpick="${i}" style="--tilt:${5 * (i - 1)}deg;--place:${i}">${twoSides(String(i + 1))}</button>`,
  );
  return html`<section class="card askdraw">${question(q)}<p>${focus}</p>${vmBlock('pick', name, ask.pick)}
    <div class="askcards" role="group" aria-label="${focus}">${cards}</div>
    <button class="btn ghost wide" data-act="askback">‹ ${change}</button></section>`;
}

const LEVELS = [
  ['✋', 'comfort'],
  ['⏳', 'comfort'],
  ['🌿', 'cheer'],
  ['✨', 'wow'],
] as const;

function askAnswerHtml({ q, cat, c, rv, v, sc }: AskEntry): Html {
  const { ASK } = askTexts();
  const { VELMO } = catTexts();
  const [sign, pose] = LEVELS[v];
  const [title, line] = ASK.verdicts[v];
  const { name, side, text } = cardOf([c, rv]);
  const field = fieldOf(ASK_CAT[cat]);
  const deep = tarotCardTexts().DEEP5[c]!;
  const box = (heading: string, words: string, look = ''): Html =>
    html`<p class="t5well t5line ${look}"><b>${heading}</b> <span data-say>${words}</span></p>`;
  return html`<section class="card askans" id="asklines" data-fairy="1">${question(q)}${supportFor(q)}
    <div class="askverdict v${v}"><i aria-hidden="true">${sign}</i><h3 class="say" data-say>${title}</h3><p data-say>${line}</p></div>
    ${vmBlock(pose, VELMO.name, VELMO.ask.v[v]!)}
    <div class="askcard">${miniCard([c, rv], html`data-t5card="${c}"`)}<div><small>${ASK.cardH}</small>
      <h3 data-say>${ROMAN22[c]}. ${name} ${!!rv && html`<small>(${side})</small>`}</h3><p data-say>${text}</p></div></div>
    ${field && html`<p data-say>${t5Line(c, field)}</p>`}
    ${sc !== null && html`<p class="tag">${ASK.todayLine(L.CAT_SHORT[ASK_CAT[cat]], sc)}</p>`}
    ${box(`✅ ${ASK.actH}`, deep.act, 'key')}${box(`❓ ${ASK.qH}`, deep.q)}
    <div class="two"><button class="btn sub" data-act="askshare">${SHARE_SIGN}${ASK.share}</button>
      <button class="btn sub" data-act="askread">🔊 ${roomTexts().T5.readBtn}</button></div>
    <button class="btn wide" data-act="askagain">${ASK.again}</button><p class="fine">${ASK.note}</p></section>`;
}

function askBox(): Html {
  if (step.stage === 'done') return askAnswerHtml(step.res);
  if (!askLeft()) return html`<p class="card">${askTexts().ASK.noneLeft}</p>`;
  return step.stage === 'cards' ? threeCards(step.q) : picker();
}

function history(): Piece {
  const { ASK } = askTexts();
  const rows = askDay().list.map(({ q, c, rv, v }) => {
    const { name, side } = cardOf([c, rv]);
    return html`<li><b>${verbatim(q)}</b><small>${name}${!!rv && ` (${side})`} · ${ASK.verdicts[v][0]}</small></li>`;
  });
  return rows.length > 0 && html`<section class="card asked"><h2>${ASK.history}</h2><ul>${rows}</ul></section>`;
}

/** An answer is seen once; cards that still lie face down wait. */
function leave(): void {
  if (step.stage !== 'cards') step = { stage: 'q' };
}

export function forgetQuestions(): void {
  step = { stage: 'q' };
  own = '';
}

export function vAsk(): ViewResult {
  const { title, lead, left } = askTexts().ASK;
  const person = someone();
  return {
    title,
    back: 'home',
    noTabs: !!person.guest,
    html: html`<section class="card askhero">${FAIRY_MINI()}<p>${lead}<b>${left(askLeft())}</b></p></section>
      <div id="askbox">${askBox()}</div>${history()}${guestCard(person)}${disc()}`,
    drawn: () => screenSignal().addEventListener('abort', leave),
    holds: () => step.stage === 'flip',
    ...(step.stage === 'done' && { share: askShare }),
  };
}

/* --- its actions --- */

function moveOn(next: Step): void {
  step = next;
  redraw();
  hear($('.askverdict h3') ?? $('.askq'));
}

export function askCategory(key: string): void {
  category = key as Worry;
  redraw();
}

function askStart(q: string): void {
  moveOn(askLeft() ? { stage: 'cards', q, cat: category, deck: dealThree() } : { stage: 'q' });
  glideTo($('#askbox'), 'end');
}

export const askPreset = (index: string): void => askStart(askTexts().ASK.presets[category][Number(index)]!);

export function askOwn(): void {
  const typed = questionOf($<HTMLInputElement>('#askin')!.value);
  if (!typed) return;
  own = typed;
  // No card says yes or no to a cry for help.
  if (!openHelp(own)) askStart(own);
}

export const askAgain = (): void => moveOn({ stage: 'q' });

export async function askPick(slot: string, card: HTMLElement): Promise<void> {
  if (step.stage !== 'cards') return;
  if (!askLeft()) return askAgain();
  const pick = step.deck[Number(slot)]!;
  // Answered at the tap: whatever happens while the card turns, it belongs to this question.
  const res = answer(someone(), step.q, step.cat, pick);
  const screen = screenSignal();
  step = { stage: 'flip' };
  show(card.querySelector('.t5front')!, faceOf(pick));
  card.classList.add('chosen');
  $<HTMLButtonElement>('[data-act="askback"]')!.disabled = true;
  SFX.pick();
  buzz();
  after(60, screen, () => card.classList.add('flip'));
  after(180, screen, () => SFX.flip());
  const stayed = await pause(180 + paced(900, 50), screen);
  gainXp('ask', XP.ask);
  if (!stayed) return;
  SFX.chime();
  moveOn({ stage: 'done', res });
  glideTo($('#askbox'));
}

export async function askShare(): Promise<void> {
  if (step.stage !== 'done') return;
  const { ASK } = askTexts();
  rewardShare('link');
  await shareText(UI.appName, ASK.shareText(step.res.q, ASK.verdicts[step.res.v][0], `${CONFIG.WEB_BASE}/#ask`));
}
