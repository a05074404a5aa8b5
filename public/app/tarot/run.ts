import { type Html, html } from '../shell/html.ts';
import { $, reduceMotion, show } from '../shell/page.ts';
import { screenSignal } from '../shell/screen.ts';
import { fairySay } from '../sound/voice.ts';

type Stage = 'intro' | 'shuffle' | 'spread' | 'reveal' | 'done';

/** What the room keeps in mind for as long as the app runs. */
export const T5S = {
  theme: 'total',
  /** Which of the theme's example questions is chosen. */
  q: null as number | null,
  stage: 'intro' as Stage,
  /** The line that the crystal ball whispered last. */
  ballI: null as number | null,
};

export const busy = (): boolean => T5S.stage === 'shuffle' || T5S.stage === 'reveal';

let run = new AbortController();

/** Entering, shuffling and replaying each begin a run. It ends with the next one, or when the room is left. */
export function newRun(): AbortSignal {
  run.abort();
  const next = new AbortController();
  run = next;
  screenSignal().addEventListener('abort', () => next.abort(), { signal: next.signal });
  return next.signal;
}

/** The ms that a step takes; `brief` for those who have asked for less motion. */
export const paced = (ms: number, brief = 10): number => (reduceMotion() ? brief : ms);

/** The fairy's bubble, with her recorded voice where the line has one. */
export function say(line: Html | string, clip?: string): void {
  const bubble = $('#t5say');
  if (!bubble) return;
  if (clip) fairySay(clip);
  show(bubble, html`<p>${line}</p>`);
}

export function ballPulse(big = false): void {
  const [scale, ms] = big ? [2.2, 1_600] : [1.4, 1_000];
  const frames = reduceMotion() ? { opacity: [0.6, 0] } : { opacity: [0, 1, 0.5, 0], scale: [0.8, scale] };
  $('.t5ball i')?.animate(frames, { duration: ms, easing: 'ease-out' });
}
