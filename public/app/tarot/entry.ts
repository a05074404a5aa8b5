import { TESTM } from '../shell/build.ts';
import { html } from '../shell/html.ts';
import { type Layer, openLayer } from '../shell/layers.ts';
import { addAfter, afterFrames, reduceMotion } from '../shell/page.ts';
import { after } from '../shell/wait.ts';
import { SFX } from '../sound/effects.ts';
import { film, still } from './parts.ts';
import { enteredToday, noteEntering } from './record.ts';
import { paced } from './run.ts';
import { roomTexts } from './texts.ts';

// The scene that opens the room once a day.

/** It enters by itself after so many ms, whatever became of the film. */
const LONGEST = 12_000;

let scene: Layer | null = null;

export const sceneIsDue = (): boolean => !enteredToday() || TESTM();

export function t5IntroShow(): void {
  if (!sceneIsDue()) return;
  const { title, sub, enter, skip } = roomTexts().T5INTRO;
  scene = openLayer(
    html`<div id="t5intro" role="dialog" aria-modal="true" aria-label="${title}">
      ${still('intro.jpg', 'hasimg')}
      <button class="skip" data-act="t5enter">${skip}</button>
      <div><b class="say">${title}</b><p>${sub}</p><button class="btn t5go" data-act="t5enter">✦ ${enter} ✦</button></div></div>`,
    { dismiss: t5IntroEnter },
  );
  const { element, signal } = scene;
  signal.addEventListener('abort', () => {
    scene = null;
  });
  afterFrames(() => {
    if (signal.aborted || reduceMotion()) return;
    addAfter(element.querySelector('.skip')!, film('intro.mp4', 'intro.jpg', false)).addEventListener(
      'ended',
      t5IntroEnter,
      { signal },
    );
  });
  after(LONGEST, signal, t5IntroEnter);
}

export function t5IntroEnter(): void {
  if (!scene || scene.element.classList.contains('leaving')) return;
  const { element, signal, close } = scene;
  noteEntering();
  SFX.chime();
  element.classList.add('leaving');
  after(paced(750, 50), signal, () => {
    element.classList.add('gone');
    close(750);
  });
}
