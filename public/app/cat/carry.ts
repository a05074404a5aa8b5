import { clamp } from '../../clamp.ts';
import { hapt } from '../shell/haptics.ts';
import { $, part } from '../shell/page.ts';
import { render } from '../shell/router.ts';
import { toast } from '../shell/sheet.ts';
import { commit, data } from '../shell/state.ts';
import { after } from '../shell/wait.ts';
import { vmName } from './cats.ts';
import { type Spot, sideOf, spotStyle } from './home.ts';
import { catTexts } from './texts.ts';

/** A finger that rests so many ms lifts the cat; one that strays so many px before that is scrolling. */
const LONG_PRESS = 450;
const STRAY = 10;

/** Where the cat hangs from a finger that took hold of it so far from its top centre. */
function spotAt(cat: HTMLElement, finger: Touch, hold: { x: number; y: number }): Spot {
  const greeting = $('.hgreet')!.getBoundingClientRect();
  const { width, height } = cat.getBoundingClientRect();
  const lowest = part('view').getBoundingClientRect().bottom - greeting.top - 0.6 * height;
  return {
    x: clamp(finger.clientX - hold.x - greeting.left, width / 4, greeting.width - width / 4) / greeting.width,
    y: clamp(finger.clientY - hold.y - greeting.top, -0.3 * height, lowest),
  };
}

function fyDrop(cat: HTMLElement, spot: Spot | undefined): void {
  cat.classList.remove('lifted');
  // The finger's click may follow, and must not open the chat.
  cat.classList.add('dragged');
  setTimeout(() => cat.classList.remove('dragged'), 500);
  hapt('tick');
  if (spot && !commit(() => Object.assign(data.settings, { fyPos: spot }))) render();
  else catTexts.load().then(({ FYPOS }) => toast(FYPOS.saved(vmName())), console.error);
}

function follow(cat: HTMLElement, first: Touch): void {
  const touch = new AbortController();
  const { signal } = touch;
  const { left, top, width } = cat.getBoundingClientRect();
  const hold = { x: first.clientX - left - width / 2, y: first.clientY - top };
  const lifted = (): boolean => cat.classList.contains('lifted');
  let spot: Spot | undefined;

  after(LONG_PRESS, signal, () => {
    cat.classList.add('lifted');
    hapt('tick');
  });
  const move = (event: TouchEvent): void => {
    const finger = event.targetTouches[0]!;
    const strayed = Math.hypot(finger.clientX - first.clientX, finger.clientY - first.clientY) > STRAY;
    if (!cat.isConnected || (strayed && !lifted())) touch.abort();
    if (signal.aborted || !lifted()) return;
    event.preventDefault();
    spot = spotAt(cat, finger, hold);
    Object.assign(cat.parentElement!, { className: `hfigures ${sideOf(spot)}`, style: spotStyle(spot) });
  };
  const end = (): void => {
    touch.abort();
    if (lifted() && cat.isConnected) fyDrop(cat, spot);
  };
  cat.addEventListener('touchmove', move, { signal, passive: false });
  for (const type of ['touchend', 'touchcancel']) cat.addEventListener(type, end, { signal });
}

/** For each drawing of home. Only a touch on the cat itself ever makes the scrolling wait. */
export function bindCarrying(): void {
  const cat = $('#hfairyFree');
  if (!cat || cat.onclick) return;
  cat.onclick = () => !cat.classList.contains('dragged');
  cat.oncontextmenu = () => false;
  cat.addEventListener('touchstart', ({ touches }) => touches.length === 1 && follow(cat, touches[0]!), {
    passive: false,
  });
}
