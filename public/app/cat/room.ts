import './room.css';
import { hapt } from '../shell/haptics.ts';
import { type Html, html } from '../shell/html.ts';
import { $, replay } from '../shell/page.ts';
import { SFX } from '../sound/effects.ts';
import { type Pose, VM_POSE, vmSrc } from './cats.ts';
import { vmImg, vmLine } from './figure.ts';
import { catTexts } from './texts.ts';

// The cat of the tarot room: a button that changes its pose, hops, and has a bubble of its own.

export const vmRoom = (pose: Pose): Html =>
  html`<button id="vmroom" class="vm vmroom" data-act="t5vm" data-pose="${pose}">
    <span role="img" aria-label="${catTexts().VELMO.tapLabel}">${vmImg(pose)}</span><span class="vmb" aria-live="polite"></span></button>`;

let vmPre = false;

/** So that a change of pose doesn't flash. */
export function vmPreload(): void {
  if (vmPre) return;
  vmPre = true;
  for (const pose of Object.keys(VM_POSE) as Pose[]) new Image().src = vmSrc(pose);
}

let vmTimer: ReturnType<typeof setTimeout> | undefined;

/** The cat hops; without a pose it keeps its own, without a line its bubble stays as it is. */
export function vmSet(pose: Pose | null, line: string | null, ms = 3_400): void {
  const cat = $('#vmroom');
  if (!cat) return;
  if (pose && pose !== cat.dataset.pose) {
    cat.querySelector('img')!.src = vmSrc(pose);
    cat.dataset.pose = pose;
  }
  replay(cat, 'hop');
  if (!line) return;
  const bubble = cat.querySelector<HTMLElement>('.vmb')!;
  bubble.textContent = line;
  replay(bubble, 'on');
  clearTimeout(vmTimer);
  vmTimer = setTimeout(() => bubble.classList.remove('on'), ms);
}

export function vmTap(): void {
  if (!$('#vmroom')) return;
  hapt('tick');
  SFX.pick();
  vmSet(null, vmLine(catTexts().VELMO.tap), 2_600);
}
