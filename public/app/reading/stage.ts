import { type Html, html } from '../shell/html.ts';
import { $, keep, show } from '../shell/page.ts';
import { pause } from '../shell/wait.ts';
import { openCamera } from './camera.ts';
import type { ShotKind } from './findings.ts';
import { RD_GUIDE } from './guides.ts';
import { privacy } from './parts.ts';
import { rdFacing, rdSideNow, session, shotKind } from './session.ts';
import { place } from './still.ts';
import { words } from './texts.ts';

// A shooting screen holds a camera, so it is made once; `dress` then brings its parts into line with the session.

/** Milliseconds for each line of the scan's progress. */
const PROGRESS = 650;

export function stageMarkup(kind: ShotKind): Html {
  const t = words();
  const hand = kind === 'hand';
  const sideButton = (side: 'left' | 'right'): Html =>
    html`<button data-act="rdside" data-v="${side}">✋ ${t.side[side]}</button>`;
  return html`<section class="rd-stage" data-k="${kind}">
    ${hand && html`<ol class="rd-steps" id="rdsteps"><li>① ${t.flow.s1}</li><li>② ${t.flow.s2}</li></ol>`}
    <div class="rd-box" id="rdbox"><video id="rdvid" playsinline muted autoplay aria-hidden="true"></video>
      <svg class="rd-guide" id="rdguide" viewBox="0 0 300 400" aria-hidden="true"></svg>
      <div class="rd-scan rd-sweep" id="rdscan" hidden><p id="rdstep" role="status"></p></div>
      <p class="rd-load" id="rdload" role="status" hidden>${t.loading}</p>
      <p class="err" id="rdmsg" role="alert" hidden></p></div>
    ${hand && html`<div class="rd-side" role="group" aria-label="${t.side.T}"><span>${t.side.T}</span><div class="seg">${sideButton('left')}${sideButton('right')}</div></div>`}
    <div class="rd-btns" id="rdbtns"><button class="btn rdshot"></button>
      <button class="btn sub" data-act="rdflip">🔄 ${t.flip}</button><button class="btn sub" data-act="rdpick">🖼 ${t.pick}</button>
      <input type="file" id="rdfile" accept="image/*" hidden></div>
    <p class="rdhint"></p>${hand && html`<p class="fine rdside-tip">${t.side.tip}</p>`}${privacy()}</section>
    <div id="rdres"></div>`;
}

export const video = (): HTMLVideoElement => $<HTMLVideoElement>('#rdvid')!;

/** What the main button does and says, and the looks of the two step markers. */
function stepNow(): [act: string, label: string, markers: string[]] {
  const { shoot, flow } = words();
  switch (session.step) {
    case 'first':
      return ['rdshot', `📸 ${shoot}`, ['on', '']];
    case 'palmRead':
      return ['rdedge', `💍 ${flow.next}`, ['done', 'on']];
    case 'side':
      return ['rdshot', `📸 ${flow.shoot2}`, ['done', 'on']];
    case 'sideRead':
      return ['rdagain', `📸 ${flow.redo}`, ['done', 'done']];
  }
}

/** The flip button follows the main one. */
function rdShotBtn(act: string, kind: ShotKind, label: string): void {
  const button = $('.rdshot')!;
  Object.assign(button.dataset, { act, k: kind });
  keep(button, html`${label}`);
  $('[data-act="rdflip"]')!.dataset.k = kind;
}

function dimButtons(busy: boolean): void {
  $('#rdbtns')!.classList.toggle('busy', busy);
  for (const control of document.querySelectorAll('#rdbtns button')) control.ariaDisabled = String(busy);
}

function rdSteps(looks: string[]): void {
  for (const [i, marker] of document.querySelectorAll('#rdsteps li').entries()) {
    marker.className = looks[i]!;
    marker.ariaCurrent = looks[i] === 'on' ? 'step' : null;
  }
}

function rdSideBtns(): void {
  for (const choice of document.querySelectorAll<HTMLElement>('[data-act="rdside"]'))
    choice.ariaPressed = String(choice.classList.toggle('on', choice.dataset.v === rdSideNow()));
}

/** The outline is a left hand's. A right hand turns it over, and so does the front camera. */
function rdGuideFlip(kind: ShotKind): void {
  const mirrored = kind !== 'face' && (rdSideNow() === 'right') !== (rdFacing[kind] === 'user');
  $('#rdguide')!.classList.toggle('mirror', mirrored);
}

function rdSetGuide(kind: ShotKind, hide: boolean): void {
  const guide = $('#rdguide')!;
  keep(guide, RD_GUIDE[kind]);
  guide.toggleAttribute('hidden', hide);
  rdGuideFlip(kind);
}

export function dress(): void {
  const { step, still, rdKeep, rdBusy } = session;
  const [kind, [act, label, markers]] = [shotKind(), stepNow()];
  rdShotBtn(act, kind, label);
  dimButtons(rdBusy);
  rdSteps(markers);
  rdSideBtns();
  rdSetGuide(kind, !!still);
  keep($('.rdhint')!, html`${words().hint[kind]}`);
  $('.rdside-tip')?.toggleAttribute('hidden', step === 'side' || step === 'sideRead');
  // During a shot it goes on filming under the picture.
  video().hidden = !!still && !rdBusy;
  if (rdKeep) place(rdKeep, 'aside');
  if (still) place(still, 'box');
}

/** What the message on the picture says. */
let said = '';

export function say(message = ''): void {
  const line = $('#rdmsg')!;
  said = message;
  line.hidden = !message;
  keep(line, html`${message}`);
}

export const showResult = (markup: Html = html``): void => show($('#rdres')!, markup);

/** Shows the camera, unless a picture stands in its place. */
export async function rdCam(): Promise<void> {
  if (session.still) return;
  const state = await openCamera(video(), rdFacing[shotKind()]);
  if (state === 'refused') say(words().camFail);
  else if (state === 'open' && said === words().camFail) say();
}

/** The sweeping light with its lines of progress, until the signal ends. */
export async function scanShow(kind: ShotKind, signal: AbortSignal): Promise<void> {
  const [scan, line, steps] = [$('#rdscan')!, $('#rdstep')!, words().steps[kind]];
  scan.hidden = false;
  signal.addEventListener('abort', () => scan.toggleAttribute('hidden', true));
  let shown = 0;
  do show(line, html`${steps[shown++ % steps.length]}`);
  while (await pause(PROGRESS, signal));
}
