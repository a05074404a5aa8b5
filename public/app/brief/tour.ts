import { clamp } from '../../clamp.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { $, addToPage, reduceMotion, removeFromPage, show } from '../shell/page.ts';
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

export const coachOf = record('coach', () => ({}));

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
  layer: HTMLDialogElement;
  onEnd: () => void;
  quietEnd: boolean;
  timers: ReturnType<typeof setTimeout>[];
  /** Ends the listeners. */
  over: AbortController;
}

let tour: Tour | null = null;

const targets = ({ els }: TourStep): HTMLElement[] => [...document.querySelectorAll<HTMLElement>(els)];

/** Walks through the steps whose targets are there, unless another tour is up. A quiet one ends without a word. */
export function tourRun(key: TourKey, steps: readonly TourStep[], onEnd = (): void => {}, quietEnd = false): void {
  if (tour) return;
  const there = steps.filter(step => targets(step).length);
  const layer = addToPage(html`<dialog class="tour" data-act="tournext" aria-labelledby="tour-h" tabindex="-1">
    <div class="tour-box"></div>
    <div class="tour-tip"><div aria-live="polite"></div>
      <div class="two"><button class="btn ghost" data-act="tourskip">${L.TOUR.skip}</button><button class="btn" data-act="tournext"></button></div></div>
    </dialog>`) as HTMLDialogElement;
  const over = new AbortController();
  tour = { key, steps: there, i: -1, layer, onEnd, quietEnd, timers: [], over };
  document.documentElement.classList.add('touring');
  layer.showModal();
  layer.focus();
  // The browser's own gesture back.
  layer.addEventListener('cancel', () => endTour('skipped'));
  let frame = 0;
  const placeSoon = (): void => {
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(place);
  };
  addEventListener('scroll', placeSoon, { capture: true, passive: true, signal: over.signal });
  addEventListener('resize', placeSoon, { signal: over.signal });
  nextStep();
}

export function nextStep(): void {
  if (!tour) return;
  const { steps, timers, layer } = tour;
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
    html`<i style="animation-duration:${time}ms"></i><h2 id="tour-h">${step.h}</h2><small>${i + 1} / ${steps.length}</small><p>${step.t}</p>`,
  );
  layer.querySelector('.btn:last-child')!.textContent = i === steps.length - 1 ? L.TOUR.done : L.TOUR.next;
  bringIntoView(step);
  // The second time, a smooth scroll has come to rest.
  timers.push(setTimeout(place, 60), setTimeout(place, 420), setTimeout(nextStep, time));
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
  targets(step)[0]!.scrollIntoView({ block, behavior: reduceMotion() ? 'auto' : 'smooth' });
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
  Object.assign(tip.style, { top: `${y}px`, left: `${x}px` });
}

/* --- the end --- */

/** A tour that is left for another screen comes again; one that was skipped counts as seen. */
export function endTour(how: 'finished' | 'skipped' | 'left'): boolean {
  if (!tour) return false;
  const { key, layer, onEnd, quietEnd, timers, over } = tour;
  tour = null;
  timers.forEach(clearTimeout);
  over.abort();
  // Closing gives the focus back to where it was.
  layer.close();
  removeFromPage(layer);
  document.documentElement.classList.remove('touring');
  if (how !== 'left') {
    coachOf()[key] = 1;
    if (saveData() && how === 'finished' && !quietEnd) toast(L.TOUR.end);
  }
  onEnd();
  return true;
}
