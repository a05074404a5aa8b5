/*
 * Plays the slides in a modal layer, one after another, with a row of bars that shows how far the
 * story has come. Every change of slide goes through `turn`, whether a timer, a tap or an arrow
 * key asks for it. `story` holds the open layer, so that a second one can't start over it, and the
 * abort of the layer's signal stops the clock and frees it again.
 */
import { clamp } from '../../clamp.ts';
import { buzz } from '../shell/haptics.ts';
import { html } from '../shell/html.ts';
import { type Layer, openLayer } from '../shell/layers.ts';
import { reduceMotion, replay, show } from '../shell/page.ts';
import { someone } from '../shell/person.ts';
import { wrapData } from './figures.ts';
import { wrapSlides } from './slides.ts';
import { words } from './words.ts';

/** In ms. */
const [SLIDE_TIME, COUNT_TIME] = [5_200, 1_200];
/** A tap this near the left edge, as a part of the window's width, goes back. */
const BACK_ZONE = 0.3;
const KEY_STEPS: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

let story: Layer | null = null;

function countUp(number: HTMLElement): void {
  const began = performance.now();
  const frame = (): void => {
    // With reduced motion the first frame is also the last.
    const part = reduceMotion() ? 1 : Math.min(1, (performance.now() - began) / COUNT_TIME);
    // Runs fast at first and slows down towards the end: at half the time 1 - 0.5³ = 0.875 is
    // reached, so a count of 40 already shows 35.
    number.textContent = String(Math.round(Number(number.dataset.count) * (1 - (1 - part) ** 3)));
    // A slide that has been replaced is no longer connected, and its count ends there instead of
    // running on unseen.
    if (part < 1 && number.isConnected) requestAnimationFrame(frame);
  };
  frame();
}

export function wrapPlay(): void {
  if (story) return;
  const person = someone();
  const figures = wrapData(person);
  const slides = wrapSlides(person, figures);
  const last = slides.length - 1;
  story = openLayer(
    html`<div class="wr-story nightly" id="wrapst" role="dialog" aria-modal="true" aria-label="${words().pageT(figures.Y)}">
      <div class="wr-sky"></div><div class="wr-bars" style="--slide:${SLIDE_TIME}ms">${slides.map(() => html`<i></i>`)}</div>
      <button class="wr-x" data-act="wrapclose" aria-label="${words().close}">✕</button>
      <div class="wr-stage" aria-live="polite"></div></div>`,
  );
  const { element, signal } = story;
  const stage = element.querySelector('.wr-stage')!;
  const bars = element.querySelectorAll<HTMLElement>('.wr-bars i');
  let current = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  // Whoever uses keys may be listening, and takes the time it needs.
  let byHand = reduceMotion();

  function turn(step: number): void {
    clearTimeout(timer);
    // A step beyond either end stays where it is and draws that slide afresh, with its counts and
    // its time.
    current = clamp(current + step, 0, last);
    // A button of the last slide would take the focus away with it.
    if (stage.contains(document.activeElement)) element.focus();
    show(stage, html`<div class="wr-slide">${slides[current]}</div>`);
    stage.querySelectorAll<HTMLElement>('[data-count]').forEach(countUp);
    const runs = current < last && !byHand;
    // A running slide leaves its own bar empty, to be filled by the animation. At `current` 2 the
    // bars 0 and 1 are full while it runs, and 0 to 2 when it stands still.
    for (const [i, bar] of bars.entries()) bar.className = i < current + Number(!runs) ? 'wr-full' : '';
    if (runs) {
      replay(bars[current]!, 'wr-filling');
      // The 1 is handed to `turn` as its step.
      timer = setTimeout(turn, SLIDE_TIME, 1);
    }
    buzz();
  }

  // Nothing sets `byHand` back, so after one key press this story no longer moves by itself. A tap
  // alone doesn't stop it, but gives the next slide its full time.
  function takeTime(): void {
    clearTimeout(timer);
    byHand = true;
    bars[current]!.className = 'wr-full';
  }

  element.addEventListener('click', ({ target, clientX }) => {
    // Buttons and links keep their own action. In a window 1000 pixels wide a tap at 299 goes back
    // and one at 300 goes on.
    if (!(target as Element).closest('a, button')) turn(clientX < BACK_ZONE * innerWidth ? -1 : 1);
  });
  element.addEventListener('keydown', ({ key }) => {
    // Comes before the turn, which would otherwise start the timer again. Keys without a step,
    // such as Tab, only stop the clock.
    takeTime();
    if (KEY_STEPS[key]) turn(KEY_STEPS[key]);
  });
  signal.addEventListener('abort', () => {
    clearTimeout(timer);
    story = null;
  });
  // A step of 0 draws the first slide and starts its time.
  turn(0);
}

export const wrapClose = (): void => story?.close();
