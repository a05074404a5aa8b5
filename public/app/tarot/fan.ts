import { hapt } from '../shell/haptics.ts';
import { type Html, html } from '../shell/html.ts';
import { SFX } from '../sound/effects.ts';
import { type FanBox, fanAngle, fanAt, takesCard } from './arc.ts';
import { DECK_SIZE } from './deck.ts';
import { CARD_BACK } from './parts.ts';
import { roomTexts } from './texts.ts';

/** Cards that are to be dealt one by one are hidden until their turn. */
export const fanHtml = (dealt: boolean): Html =>
  html`<div class="t5fan" role="group" tabindex="-1" aria-label="${roomTexts().T5.focus}">${Array.from(
    { length: DECK_SIZE },
    (_, place) =>
      html`<button data-t5pick="${place}" aria-label="${place + 1}" aria-description="${roomTexts().T5.faceDown}" style="--angle:${fanAngle(place)}deg;--place:${place}" ${dealt && 'hidden'}><span>${CARD_BACK}</span></button>`,
  )}</div>`;

const KEY_STEPS: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** Moves the focus to the next card on that side that is still there; false at the end of the fan. */
export function focusNext(fan: HTMLElement, from: number, step: number, taken: ReadonlySet<number>): boolean {
  let place = from + step;
  while (taken.has(place)) place += step;
  const card = fan.children[place] as HTMLElement | undefined;
  card?.focus({ preventScroll: true });
  return !!card;
}

/** A finger rests on the fan and slides; the card under it lifts, and is taken when the finger leaves. */
export function fanBind(fan: HTMLElement, taken: ReadonlySet<number>, take: (place: number) => void): void {
  /** The one pointer that drags. */
  let fanDrag: number | null = null;
  let lifted: number | null = null;
  const ready = (): boolean => fan.classList.contains('ready');
  /** Measured once for a drag, during which the page doesn't scroll. */
  let box: FanBox;
  function under({ clientX, clientY }: PointerEvent): number | null {
    if (fanDrag === null) box = fan.getBoundingClientRect();
    return fanAt(box, clientX, clientY, taken);
  }

  function fanHover(place: number | null): void {
    if (place === lifted) return;
    if (lifted !== null) fan.children[lifted]!.classList.remove('hov');
    lifted = place;
    if (place === null) return;
    fan.children[place]!.classList.add('hov');
    if (fanDrag === null) return;
    hapt('tick');
    SFX.tick();
  }

  function release(event: PointerEvent): void {
    if (event.pointerId !== fanDrag) return;
    const place = lifted;
    fanDrag = null;
    hapt('end');
    fanHover(null);
    const meant = event.type === 'pointerup' && takesCard(box, event.clientY);
    if (meant && place !== null) take(place);
  }

  fan.addEventListener('pointerdown', event => {
    if (!ready() || fanDrag !== null || event.button !== 0) return;
    event.preventDefault();
    try {
      fan.setPointerCapture(event.pointerId);
    } catch {
      // A screen reader's press has no pointer to hold.
    }
    const place = under(event);
    fan.focus({ preventScroll: true });
    fanDrag = event.pointerId;
    hapt('start');
    fanHover(place);
  });
  fan.addEventListener('pointermove', event => {
    const follows = fanDrag === null ? event.pointerType === 'mouse' : event.pointerId === fanDrag;
    if (follows && ready()) fanHover(under(event));
  });
  fan.addEventListener('pointerup', release);
  fan.addEventListener('pointercancel', release);
  fan.addEventListener('pointerleave', () => fanDrag === null && fanHover(null));
  fan.addEventListener('contextmenu', event => event.preventDefault());

  const placeOf = ({ target }: Event): number => Number((target as HTMLElement).closest('button')?.dataset.t5pick);
  // Only a key's click counts no presses; a finger's has been answered above.
  fan.addEventListener('click', event => event.detail === 0 && placeOf(event) >= 0 && take(placeOf(event)));
  fan.addEventListener('keydown', event => {
    const step = KEY_STEPS[event.key];
    if (step) focusNext(fan, event.target === fan ? (DECK_SIZE - 1 - step) / 2 : placeOf(event), step, taken);
  });
}
