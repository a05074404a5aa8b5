import { type Film, type Frame, SPIRIT_FRAMES, SPIRIT_VIDS } from '../../data/spirit_frames.ts';
import { hapt } from '../shell/haptics.ts';
import { type Html, html } from '../shell/html.ts';
import { FMT } from '../shell/language.ts';
import { $, replay, show } from '../shell/page.ts';
import { screenSignal } from '../shell/screen.ts';
import { readRunning, speakLine } from '../shell/speech.ts';
import { pause } from '../shell/wait.ts';
import { bgmDuck } from '../sound/background.ts';
import { sfxOn } from '../sound/switches.ts';
import { type FairyEntry, fairyImg } from './fairies.ts';
import { fairyName } from './record.ts';
import { fairyTexts } from './texts.ts';

// The large fairy of the house and of the morning call, and what moves her. Times are in ms.

const fileOf = ({ id }: FairyEntry, name: string): string => `img/spirit/${id}_${name}`;

/** Without a stage she stands in her plain size, and nothing glows. */
export function fairyFigure(fairy: FairyEntry, stage?: number): Html {
  const body = SPIRIT_VIDS[fairy.id]
    ? html`<video class="fyimg fyvid" poster="${fileOf(fairy, 'still.png')}" playsinline preload="none"></video>`
    : html`<img class="fyimg" src="img/${fairyImg(fairy)}" alt="" draggable="false">`;
  return html`<div class="fystage ${stage !== undefined && `st${stage}`}">
    <button data-act="fytap" aria-label="${fairyName(fairy)}">${stage === 3 && html`<i class="fycrown">👑</i>`}${body}</button></div>`;
}

/** Whether she has more than her still picture. */
export const fyLive = ({ id }: FairyEntry): boolean => id in SPIRIT_FRAMES || id in SPIRIT_VIDS;

const fyHas = ({ id }: FairyEntry, frame: Frame): boolean => !!SPIRIT_FRAMES[id]?.includes(frame);

export function fyPreload(fairy: FairyEntry): void {
  for (const frame of SPIRIT_FRAMES[fairy.id] ?? []) new Image().src = fileOf(fairy, `${frame}.png`);
}

/** Without the frame she looks as usual. */
function fySet(fairy: FairyEntry, frame?: Frame): void {
  const src = frame && fyHas(fairy, frame) ? fileOf(fairy, `${frame}.png`) : `img/${fairyImg(fairy)}`;
  const picture = $('img.fyimg');
  if (picture && picture.getAttribute('src') !== src) picture.setAttribute('src', src);
}

export function fyHop(): void {
  const picture = $('.fyimg');
  if (!picture) return;
  replay(picture, 'jump');
  picture.addEventListener('animationend', () => picture.classList.remove('jump'), { once: true });
}

export function fyBubble(line: string): void {
  const bubble = $('.fybub');
  if (bubble) show(bubble, html`${FMT.quoted(line)}`);
}

/* --- one thing at a time --- */

let fyRun = new AbortController();

const restoreMusic = (): void => bgmDuck(readRunning());

/** Ends what she is doing. The signal ends with the next run, or with the screen. */
export function newRun(): AbortSignal {
  fyRun.abort();
  fyRun = new AbortController();
  $('.fyimg')?.classList.remove('chew');
  restoreMusic();
  return AbortSignal.any([fyRun.signal, screenSignal()]);
}

/** Shows a frame for a while; false if the run has ended by then. */
function hold(fairy: FairyEntry, frame: Frame | undefined, ms: number, run: AbortSignal): Promise<boolean> {
  if (!run.aborted) fySet(fairy, frame);
  return pause(ms, run);
}

/** Her mouth moves while the voice speaks, for 6 s at most. */
async function fyTalk(fairy: FairyEntry, line: string, run: AbortSignal): Promise<void> {
  fyBubble(line);
  const talk = new AbortController();
  Promise.race([sfxOn() ? speakLine(line) : pause(1_500), pause(6_000)]).then(() => talk.abort());
  const talking = AbortSignal.any([run, talk.signal]);
  while (await hold(fairy, 'talk', 170, talking)) await hold(fairy, undefined, 110, talking);
}

async function fyFrames(fairy: FairyEntry, action: 'greet' | 'candy'): Promise<void> {
  const { sayHi, sayYum } = fairyTexts().SPV;
  const run = newRun();
  bgmDuck(true);
  hapt('tick');
  if (action === 'greet') {
    for (let wave = 0; wave < 3; wave++) {
      await hold(fairy, 'wave', 280, run);
      await hold(fairy, undefined, 190, run);
    }
  } else {
    $('.fyimg')?.classList.add('chew');
    if (await hold(fairy, 'candy', 1_800, run)) $('.fyimg')?.classList.remove('chew');
  }
  if (!run.aborted) await fyTalk(fairy, action === 'greet' ? sayHi : sayYum, run);
  if (run.aborted) return;
  fySet(fairy);
  restoreMusic();
}

/** False if she has no such film. */
function fyPlay(fairy: FairyEntry, action: Film): boolean {
  const video = $<HTMLVideoElement>('.fyvid');
  if (!video || !SPIRIT_VIDS[fairy.id]?.includes(action)) return false;
  if (action === 'pet' && !video.paused) return true;
  const rest = (): void => {
    video.removeAttribute('src');
    video.load();
    restoreMusic();
  };
  Object.assign(video, { src: fileOf(fairy, `${action}.webm`), muted: !sfxOn(), onended: rest, onerror: rest });
  bgmDuck(true);
  hapt('tick');
  // A platform that refuses sound may still show the film.
  video
    .play()
    .catch(() => Object.assign(video, { muted: true }).play())
    .catch(restoreMusic);
  return true;
}

/** She greets or eats, if she has the pictures for it. */
export async function fyAct(fairy: FairyEntry, action: 'greet' | 'candy'): Promise<void> {
  if (!fyPlay(fairy, action) && fairy.id in SPIRIT_FRAMES) await fyFrames(fairy, action);
}

/** She is being stroked; gives the way to tell her that it is over. */
export function fyPetFace(fairy: FairyEntry): () => void {
  if (fyPlay(fairy, 'pet') || !fyHas(fairy, 'blush')) return () => {};
  const run = newRun();
  fySet(fairy, 'blush');
  return async () => (await pause(500, run)) && fySet(fairy);
}
