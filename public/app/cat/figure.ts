import './look.css';
import { VELMO_CATS } from '../../data/velmo_frames.ts';
import { anyOf } from '../shell/chance.ts';
import { type Html, html } from '../shell/html.ts';
import { type Pose, vmCatId, vmDir, vmSrc } from './cats.ts';

const layer = (look: string, src: string): Html => html`<img class="${look}" src="${src}" alt="" draggable="false">`;

/* --- still --- */

export const vmImg = (pose: Pose, cls = ''): Html => layer(`vmimg ${cls}`, vmSrc(pose));

/** A pose beside something that the cat says. */
export const vmBlock = (pose: Pose, title: string, line: string, cls = ''): Html =>
  html`<div class="vm vmline ${cls}">${vmImg(pose)}<p><b>${title}</b>${line}</p></div>`;

/** Any of the lines, another one each time. */
export const vmLine: (lines: readonly string[]) => string = anyOf;

/* --- alive: pictures of one size in a stack, which the style sheet shows by turns --- */

export function vmLive(cls: '' | 'big' | 'sm' | 'pk' | 'intro' = '', id = vmCatId()): Html {
  const { frames = [], ball } = VELMO_CATS[id] ?? {};
  const file = (name: string): string => `${vmDir(id)}vm_${name}.webp`;
  const wags = frames.includes('tail');
  const faces = (['look', 'talk', 'blink'] as const).filter(name => frames.includes(name));
  const layers = [...(wags ? ['tail0', 'tail'] : []), ...faces].map(name => layer(`vml-f ${name}`, file(name)));
  const glow = ball && html`<i class="vml-glow" style="left:${ball.x}%;top:${ball.y}%;width:${ball.d}%"></i>`;
  const base = layer('vml-b', file(wags ? 'body' : 'idle'));
  return html`<span class="vml ${cls}" aria-hidden="true"><span class="vml-in">${base}${layers}${glow}</span></span>`;
}

/** Milliseconds for which the mouth stays open or shut. */
const SYLLABLE = 170;

let vmSpeakTm: ReturnType<typeof setInterval> | undefined;

/** Every living cat on the page talks for about so long. */
export function vmSpeak(ms = 1_500): void {
  const cats = document.querySelectorAll('.vml');
  if (!cats.length) return;
  clearInterval(vmSpeakTm);
  let steps = Math.max(2, Math.ceil(ms / SYLLABLE));
  for (const cat of cats) cat.classList.add('speak');
  vmSpeakTm = setInterval(() => {
    if (!--steps) clearInterval(vmSpeakTm);
    for (const { classList } of cats) {
      classList.toggle('mouth', steps % 2 === 1);
      classList.toggle('speak', steps > 0);
    }
  }, SYLLABLE);
}

/** A pose that doesn't load takes its block away; a living cat falls back on the first pose. */
export function mendCat({ target }: Event): void {
  if (!(target instanceof HTMLImageElement)) return;
  if (target.matches('.vmimg')) target.closest('.vm')?.classList.add('noimg');
  if (target.matches('.vml:not(.nofr) .vml-b')) {
    target.closest('.vml')!.classList.add('nofr');
    target.src = vmSrc('ball');
  }
}
