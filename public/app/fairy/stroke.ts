import { clamp } from '../../clamp.ts';
import { dayLog } from '../habits/xp.ts';
import { anyOf, between } from '../shell/chance.ts';
import { hapt } from '../shell/haptics.ts';
import { html } from '../shell/html.ts';
import type { Tap } from '../shell/owner.ts';
import { $, addAfter } from '../shell/page.ts';
import { render } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { toast } from '../shell/sheet.ts';
import { after } from '../shell/wait.ts';
import { SFX } from '../sound/effects.ts';
import { showBond } from './bond.ts';
import { fairyCare, grewLine } from './care.ts';
import type { FairyEntry } from './fairies.ts';
import { fyBubble, fyHop, fyPetFace } from './figure.ts';
import { linesOf } from './lines.ts';
import { fairyCur, fairyName } from './record.ts';
import { fairyTexts } from './texts.ts';

/** How far the finger has gone, in px: when a touch is a stroke, between two hearts, and when she is happy. */
const STROKE = 14;
const HEART = 34;
const HAPPY = 700;
/** The least time between two haptic ticks, in ms. */
const TICK = 80;

const HEARTS = ['💗', '💖', '💕', '💞', '❤️'];

/** A heart rises from a point of the window. */
function petHeart(x: number, y: number, big = false): void {
  const stage = $('.fystage');
  if (!stage) return;
  const { left, top } = stage.getBoundingClientRect();
  const style = `left:${x - left}px;top:${y - top}px;--drift:${between(-35, 35)}px;--turn:${between(-25, 25)}deg`;
  const heart = addAfter(
    stage.firstElementChild!,
    html`<i class="fyheart ${big && 'big'}" style="${style}" aria-hidden="true">${anyOf(HEARTS)}</i>`,
  );
  setTimeout(() => heart.remove(), 1_400);
}

function petHappy(fairy: FairyEntry, picture: HTMLElement): void {
  const { PET, gotPet } = fairyTexts().FAIRY;
  const { left, top, width, height } = picture.getBoundingClientRect();
  const screen = screenSignal();
  for (let i = 0; i < 10; i++)
    after(60 * i, screen, () => petHeart(left + width * between(0.15, 0.85), top + height * between(0.2, 0.65), true));
  hapt('joy');
  SFX.pick();
  picture.classList.remove('pet');
  fyHop();
  fyBubble(anyOf(PET));

  const given = fairyCare(fairy, 'fairypet');
  if (!given) return;
  toast(gotPet(fairyName(fairy)));
  $('.fyhint')?.classList.add('done');
  // A redraw would take her from under the finger.
  if (!given.grew) showBond(fairy);
  else
    after(1_500, screen, () => {
      render();
      toast(grewLine(fairy));
    });
}

/** Follows one finger from where it came down until it is lifted. */
function follow(fairy: FairyEntry, picture: HTMLElement, down: PointerEvent): void {
  const stage = picture.closest('.fystage')!;
  const stroke = new AbortController();
  let last = down;
  let [total, sinceHeart, tickedAt] = [0, 0, -Infinity];
  let endFace: (() => void) | undefined;

  const move = (now: PointerEvent): void => {
    if (!picture.isConnected) return;
    const dx = now.clientX - last.clientX;
    const step = Math.hypot(dx, now.clientY - last.clientY);
    last = now;
    total += step;
    sinceHeart += step;
    picture.style.setProperty('--lean', `${clamp(dx * 0.7, -9, 9)}deg`);
    if (total <= STROKE) return;
    picture.classList.add('pet');
    stage.classList.add('petting');
    endFace ??= fyPetFace(fairy);
    if (sinceHeart >= HEART) {
      sinceHeart = 0;
      petHeart(now.clientX, now.clientY);
      if (now.timeStamp - tickedAt > TICK) {
        tickedAt = now.timeStamp;
        hapt('tick');
      }
    }
    if (total > HAPPY && total - step <= HAPPY) petHappy(fairy, picture);
  };

  const end = (): void => {
    stroke.abort();
    picture.classList.remove('pet');
    stage.classList.remove('petting');
    if (!endFace) return;
    endFace();
    picture.classList.add('rubbed');
    setTimeout(() => picture.classList.remove('rubbed'), 350);
  };

  const steps = { pointermove: move, pointerup: end, pointercancel: end };
  for (const type of ['pointermove', 'pointerup', 'pointercancel'] as const)
    addEventListener(type, event => event.pointerId === down.pointerId && steps[type](event), {
      signal: stroke.signal,
    });
}

/** For each drawing, since a redraw brings a new picture. */
export function bindStroking(fairy: FairyEntry): void {
  const picture = $('.fyimg')!;
  picture.addEventListener('pointerdown', down => down.isPrimary && follow(fairy, picture, down));
  picture.addEventListener('contextmenu', event => event.preventDefault());
}

/** A tap brings one of her lines. The day's first press of a key strokes her, as a finger would. */
export const tapFairy: Tap = (_, button, event) => {
  const fairy = fairyCur();
  // The end of a stroke is no tap.
  if (!fairy || $('.fyimg.rubbed')) return;
  const byKey = (event as MouseEvent).detail === 0;
  if (byKey && !dayLog().fairypet) return petHappy(fairy, button.querySelector('.fyimg')!);
  fyHop();
  toast(`${fairyName(fairy)} · ${anyOf(linesOf(fairy))}`);
};
