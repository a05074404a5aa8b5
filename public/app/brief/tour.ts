import { clamp } from '../../clamp.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { type Layer, openLayer } from '../shell/layers.ts';
import { $, glideTo, part, show } from '../shell/page.ts';
import { filled, maybe, oneOf } from '../shell/shape.ts';
import { toast } from '../shell/sheet.ts';
import { record, saveData } from '../shell/state.ts';
import { stepTime } from './times.ts';

type TourKey = 'home' | 'saju';

declare module '../shell/state.ts' {
  interface Data {
    /** The tours that were seen, to their end or not. */
    coach?: Partial<Record<TourKey, 1>>;
  }
}

export const coachOf = record('coach', filled({ home: maybe(oneOf([1])), saju: maybe(oneOf([1])) }));

/** Something on the screen and what is said of it. */
export interface TourStep {
  /** Selector of the elements that are framed together. */
  els: string;
  h: string;
  t: Html;
}

interface Tour {
  key: TourKey;
  steps: readonly TourStep[];
  /** Index of the step shown. */
  i: number;
  layer: Layer;
  quietEnd: boolean;
  /** Whoever uses keys or the buttons may be listening, and turns each step by hand. */
  byHand: boolean;
  timers: ReturnType<typeof setTimeout>[];
}

let tour: Tour | null = null;

const targets = ({ els }: TourStep): HTMLElement[] => [...document.querySelectorAll<HTMLElement>(els)];

/** Walks through the steps whose targets are there, unless another tour is up. A quiet one ends without a word. */
export function tourRun(key: TourKey, steps: readonly TourStep[], onEnd = (): void => {}, quietEnd = false): void {
  if (tour) return;
  const there = steps.filter(step => targets(step).length);
  const layer = openLayer(
    html`<dialog class="tour" open data-act="tournext" aria-modal="true" aria-labelledby="tour-h">
    <div class="tour-box"></div>
    <div class="tour-tip"><div aria-live="polite"></div>
      <div class="two"><button class="btn ghost" data-act="tourskip">${L.TOUR.skip}</button><button class="btn" data-act="tournext"></button></div></div>
    </dialog>`,
    { dismiss: () => endTour('skipped') },
  );
  const { signal } = layer;
  const timers: Tour['timers'] = [];
  tour = { key, steps: there, i: -1, layer, quietEnd, byHand: false, timers };
  document.documentElement.classList.add('touring');
  signal.addEventListener('abort', () => {
    tour = null;
    timers.forEach(clearTimeout);
    document.documentElement.classList.remove('touring');
    onEnd();
  });
  layer.element.addEventListener('keydown', takeTime, { signal });
  $('.tour-tip')!.addEventListener('focusin', takeTime, { signal });
  let frame = 0;
  const placeSoon = (): void => {
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(place);
  };
  addEventListener('scroll', placeSoon, { capture: true, passive: true, signal });
  addEventListener('resize', placeSoon, { signal });
  // A font or a block that comes late moves the targets, and changes the height of the tip.
  const sizes = new ResizeObserver(() => {
    bringIntoView(there[tour!.i]!);
    place();
  });
  for (const element of [part('view'), $('.tour-tip')!]) sizes.observe(element);
  signal.addEventListener('abort', () => sizes.disconnect());
  nextStep();
}

function takeTime(): void {
  if (!tour || tour.byHand) return;
  tour.byHand = true;
  clearTimeout(tour.timers.pop());
  $('.tour-tip i')?.remove();
}

export function nextStep(): void {
  if (!tour) return;
  const { steps, timers, byHand } = tour;
  const i = ++tour.i;
  const step = steps[i];
  timers.splice(0).forEach(clearTimeout);
  if (!step) {
    endTour('finished');
    return;
  }
  const time = stepTime(step.h, step.t.text);
  show(
    $('.tour-tip > div')!,
    html`${!byHand && html`<i style="animation-duration:${time}ms"></i>`}<h2 id="tour-h">${step.h}</h2><small>${i + 1} / ${steps.length}</small><p>${step.t}</p>`,
  );
  show($('.tour-tip .btn:last-child')!, html`<span>${i === steps.length - 1 ? L.TOUR.done : L.TOUR.next}</span>`);
  bringIntoView(step);
  // The second time, a smooth scroll has come to rest.
  timers.push(setTimeout(place, 60), setTimeout(place, 420));
  if (!byHand) timers.push(setTimeout(nextStep, time));
}

/* --- the frame and its tip; all in px --- */

/** Between the targets and their frame. */
const ROOM = 6;
/** Between the targets and the tip. */
const GAP = 20;
/** Between the tip and the edge of the screen. */
const EDGE = 8;

/** The smallest rectangle around all targets of a step. */
function bounds(step: TourStep): { top: number; left: number; bottom: number; right: number } | null {
  const rects = targets(step).map(element => element.getBoundingClientRect());
  return rects.length === 0
    ? null
    : {
        top: Math.min(...rects.map(rect => rect.top)),
        left: Math.min(...rects.map(rect => rect.left)),
        bottom: Math.max(...rects.map(rect => rect.bottom)),
        right: Math.max(...rects.map(rect => rect.right)),
      };
}

/** To the middle of the screen; what is so tall that the tip would cover it there goes to the top. */
function bringIntoView(step: TourStep): void {
  const frame = bounds(step);
  if (!frame) return;
  const below = (innerHeight - (frame.bottom - frame.top)) / 2;
  const block = below < GAP + $('.tour-tip')!.offsetHeight + EDGE ? 'start' : 'center';
  glideTo(targets(step)[0]!, block);
}

function place(): void {
  const frame = tour?.steps[tour.i] && bounds(tour.steps[tour.i]!);
  if (!frame) return;
  const { top, left, bottom, right } = frame;
  Object.assign($('.tour-box')!.style, {
    top: `${top - ROOM}px`,
    left: `${left - ROOM}px`,
    width: `${right - left + 2 * ROOM}px`,
    height: `${bottom - top + 2 * ROOM}px`,
  });

  const tip = $('.tour-tip')!;
  const { offsetWidth: width, offsetHeight: height } = tip;
  const lowest = innerHeight - EDGE - height;
  const above = top - GAP - height;
  // Where there is room on neither side, it covers the end of what is shown.
  const y = bottom + GAP <= lowest || above < EDGE ? Math.min(bottom + GAP, lowest) : above;
  const x = clamp((left + right - width) / 2, 12, innerWidth - 12 - width);
  // It stays on the screen while its targets are still on their way there.
  Object.assign(tip.style, { top: `${clamp(y, EDGE, lowest)}px`, left: `${x}px` });
}

/* --- the end --- */

/** One that was skipped counts as seen; a tour that is left for another screen comes again. */
export function endTour(how: 'finished' | 'skipped'): void {
  if (!tour) return;
  const { key, layer, quietEnd } = tour;
  coachOf()[key] = 1;
  layer.close();
  if (saveData() && how === 'finished' && !quietEnd) toast(L.TOUR.end);
}
