import { html } from '../shell/html.ts';
import { $, reduceMotion, showFirst } from '../shell/page.ts';
import { pause } from '../shell/wait.ts';
import { FAN_CARD } from './arc.ts';
import { paced } from './run.ts';

// All that flies. It moves by transforms alone, and lies inside the room, so that it goes with it.
// The ceremony keeps time by the clock: a page in the background finishes no animation.

interface Point {
  x: number;
  y: number;
}

/** Measured from the room's corner. */
function middleOf(element: Element): Point {
  const [room, box] = [$('#t5room')!.getBoundingClientRect(), element.getBoundingClientRect()];
  return { x: box.left + box.width / 2 - room.left, y: box.top + box.height / 2 - room.top };
}

/** Adds something small that is there for one animation. */
function fleeting(look: string, { x, y }: Point, frames: Keyframe[], timing: KeyframeAnimationOptions): Element {
  // In a box of their own: whatever is added beside the room's parts has all of those styled again.
  const air = $('#t5air')!;
  showFirst(air, html`<i class="t5fly ${look}" style="left:${x}px;top:${y}px"></i>`);
  const element = air.firstElementChild!;
  element.animate(frames, { fill: 'forwards', ...timing });
  return element;
}

const pose = (x: number, y: number, turn = 0, scale = 1): string =>
  `translate(${x}px, ${y}px) rotate(${turn}deg) scale(${scale})`;

/** One pass: the cards of the stack leave it to either side, and slide back in. */
export function riffle(stack: Element, run: AbortSignal): Promise<boolean> {
  const [duration, lag] = [720, 32];
  for (const [k, card] of [...stack.children].entries()) {
    const side = k % 2 ? 1 : -1;
    const out = { offset: 0.45, transform: pose(74 * side, (k % 3) * 3 - 4, 9 * side) };
    card.animate([out], { duration, delay: k * lag, easing: 'ease-in-out' });
  }
  return pause(duration + (stack.children.length - 1) * lag, run);
}

/** A card rises out of the fan, where it stood at `angle`, and comes down on its place, where it lies at `tilt`. */
export async function flyCard(from: Element, angle: number, to: HTMLElement, tilt: number, run: AbortSignal) {
  const [start, end] = [middleOf(from), middleOf(to)];
  const [dx, dy, scale] = [end.x - start.x, end.y - start.y, to.offsetWidth / FAN_CARD.width];
  const frames = [
    { transform: pose(0, 0, angle) },
    { offset: 0.22, transform: pose(0, -34, angle, 1.16) },
    { offset: 0.62, transform: pose(0.55 * dx, 0.55 * dy - 60, angle / 3, 0.6 * (1 + scale)) },
    { transform: pose(dx, dy - 18, tilt, 1.2 * scale) },
  ];
  const duration = paced(760);
  const card = fleeting('t5back', start, frames, { duration, easing: 'cubic-bezier(.3, .7, .3, 1)' });
  const landed = await pause(duration, run);
  card.remove();
  return landed;
}

/* --- the fairy --- */

function spark(look: string, from: Point, frames: Keyframe[], duration: number): void {
  const element = fleeting(look, from, frames, { duration, easing: 'cubic-bezier(.2, .7, .3, 1)' });
  setTimeout(() => element.remove(), duration);
}

function moveFairy({ x, y }: Point, duration: number, easing: string, run: AbortSignal): Promise<boolean> {
  Object.assign($('#t5fairy')!.style, { transition: `translate ${duration}ms ${easing}`, translate: `${x}px ${y}px` });
  return pause(duration, run);
}

/** She flies to where her wand is over a card, and leaves a trail. */
export async function fairyTo(card: HTMLElement, run: AbortSignal): Promise<boolean> {
  const fairy = $('#t5fairy')!;
  const [home, target] = [fairy.parentElement!.getBoundingClientRect(), card.getBoundingClientRect()];
  const way = { x: target.left + target.width / 2 - home.left - 44, y: target.top - 44 - home.top };
  const sink = [{ opacity: 1 }, { opacity: 0, transform: pose(0, 10, 0, 0.2) }];
  const trail = reduceMotion() ? undefined : setInterval(() => spark('trail', middleOf(fairy), sink, 650), 45);
  const arrived = await moveFairy(way, paced(560), 'cubic-bezier(.45, .05, .35, 1)', run);
  clearInterval(trail);
  return arrived;
}

export const fairyHome = (run: AbortSignal): Promise<boolean> =>
  moveFairy({ x: 0, y: 0 }, paced(700), 'ease-in-out', run);

export function sparkle(card: Element): void {
  if (reduceMotion()) return;
  const middle = middleOf(card);
  for (let i = 0; i < 18; i++) {
    const [direction, far] = [2 * Math.PI * Math.random(), 26 + 48 * Math.random()];
    const end = pose(far * Math.cos(direction), far * Math.sin(direction), 180 * Math.random());
    const frames = [
      { opacity: 1, transform: pose(0, 0, 0, 0.2) },
      { opacity: 1, offset: 0.7 },
      { opacity: 0, transform: end },
    ];
    spark(i % 3 ? 'spark' : 'spark large', middle, frames, 650 + 350 * Math.random());
  }
}
