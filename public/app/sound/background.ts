import { clamp } from '../../clamp.ts';
import { CONFIG } from '../../config.ts';
import { drawTop } from '../shell/bars.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { $ } from '../shell/page.ts';
import { shownView } from '../shell/router.ts';
import { toast } from '../shell/sheet.ts';
import { data, saveData } from '../shell/state.ts';
import { ac } from './context.ts';
import { bgmOn, inRoom } from './switches.ts';

// One long piece from the web base, in a loop, everywhere but in the tarot room. Times are in ms.

const BGM_VOL = 0.3;

let bgm: HTMLAudioElement | undefined;
let level = 0;
/** An iPhone plays every element at full volume. There this node, which the music runs through, sets the level. */
let gain: GainNode | undefined;
/** The file can't be played; nothing more is tried in this run. */
let bad = false;
let bgmDucked = false;
let bgmFadeT: ReturnType<typeof setInterval> | undefined;

const bgmLevel = (): number => BGM_VOL * (bgmDucked ? 0.25 : 1);
const wanted = (): boolean => bgmOn() && !document.hidden && !inRoom();

function setLevel(to: number): void {
  level = to;
  if (gain) gain.gain.value = to;
  else if (bgm) bgm.volume = to;
}

function bgmEl(): HTMLAudioElement {
  if (bgm) return bgm;
  bgm = Object.assign(new Audio(), {
    loop: true,
    volume: 0,
    onerror() {
      bad = true;
      $('.bgmbtn')?.setAttribute('hidden', '');
    },
  });
  const context = bgm.volume ? ac() : undefined;
  if (context) {
    // Else the node would get silence from another origin.
    bgm.crossOrigin = 'anonymous';
    gain = new GainNode(context, { gain: 0 });
    context.createMediaElementSource(bgm).connect(gain).connect(context.destination);
  }
  bgm.src = `${CONFIG.WEB_BASE}/music/cosmic.m4a?v=1`;
  return bgm;
}

/** Goes to the level that is due now, and pauses once that is silence. */
function bgmFade(audio: HTMLAudioElement, ms: number): void {
  clearInterval(bgmFadeT);
  const [from, to, began] = [level, wanted() ? bgmLevel() : 0, performance.now()];
  if (to && from === to) return;
  bgmFadeT = setInterval(() => {
    const part = Math.min(1, (performance.now() - began) / ms);
    setLevel(clamp(from * (1 - part) + to * part, 0, 1));
    if (part < 1) return;
    clearInterval(bgmFadeT);
    if (!to) audio.pause();
  }, 50);
}

/** Brings the music in line with the switch and the screen. */
export function bgmSync(): void {
  if (bad) return;
  if (document.hidden) bgm?.pause();
  else if (bgm && !bgm.paused) bgmFade(bgm, wanted() ? 600 : 700);
  else if (wanted()) {
    const audio = bgmEl();
    if (gain) ac();
    // A browser refuses until the first touch.
    audio.play().then(
      () => (wanted() ? bgmFade(audio, 1_800) : audio.pause()),
      () => {},
    );
  }
}

/** Lowers the music while somebody speaks. */
export function bgmDuck(on: boolean): void {
  if (on === bgmDucked) return;
  bgmDucked = on;
  if (bgm && !bgm.paused) bgmFade(bgm, 500);
}

/* --- its button --- */

export const bgmButton = (): Html =>
  html`<button class="bgmbtn ${!bgmOn() && 'off'}" data-act="bgm" aria-label="${L.BGM.label}" aria-pressed="${String(bgmOn())}" ${
    bad && html`hidden`
  }>${bgmOn() ? '🎵' : '🔇'}</button>`;

export function toggleBgm(): void {
  data.settings.bgm = !bgmOn();
  if (saveData()) toast(bgmOn() ? L.BGM.on : L.BGM.off);
  drawTop(shownView() ?? { html: html`` });
  $('.bgmbtn')?.focus();
  bgmSync();
}
