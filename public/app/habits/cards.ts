import { computeSaju, type Pillar, STEM_ELEMENT } from '../../engine/manse.ts';
import { type God, tenGod } from '../../fortune.ts';
import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { EL_CLASS, ic } from '../shell/icons.ts';
import { FMT, L, NAMES } from '../shell/language.ts';
import { godName, gzHanja } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { $, hear } from '../shell/page.ts';
import { disc } from '../shell/parts.ts';
import { type PersonChart, sajuOf, someone } from '../shell/person.ts';
import { render } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { onMinute } from '../shell/wait.ts';
import { cardFlag, cardsDrawn, type Slot } from './todo.ts';
import { dayLog, gainXp, XP } from './xp.ts';

/** From which hour of the device's clock a card can be drawn, and the hour whose energy it reads. */
export const SLOTS: Record<Slot, { opens: number; reads: number }> = {
  am: { opens: 5, reads: 9 },
  pm: { opens: 12, reads: 15 },
  ev: { opens: 18, reads: 20 },
};

const isOpen = (slot: Slot): boolean => new Date().getHours() >= SLOTS[slot].opens;

/** Today's card: the ten god that the hour is to the person picks it. */
export function cardOf(chart: PersonChart, slot: Slot): { hp: Pillar; god: God; card: [string, string] } {
  const { pillars } = computeSaju({ ...today(), h: SLOTS[slot].reads, mi: 0, timeRule: 'clock' });
  const hp = pillars.hour!;
  const god = tenGod(chart.pillars.day.stem, hp.stem);
  return { hp, god, card: L.CARD3[slot][god] };
}

/** The card that the next drawing of the screen turns over. */
let flipNow: Slot | null = null;

/** Once a day. A card left over from before midnight may not be open yet. */
export function drawCard(slot: Slot): void {
  if (isOpen(slot) && gainXp(cardFlag(slot), XP.card)) flipNow = slot;
}

export function turnCard(slot: string): void {
  drawCard(slot as Slot);
  render();
  hear($('.c3.flip h3'));
}

export function vCards3(): ViewResult {
  const { title, lead, drawn } = L.CARD3;
  const flip = flipNow;
  flipNow = null;
  const slots = Object.keys(SLOTS) as Slot[];
  return {
    back: 'home',
    title,
    html: html`<p class="fine">${lead}</p>${slots.map(slot => tile(slot, slot === flip))}
      <p class="fine drawn">${drawn(cardsDrawn())}</p>${disc()}`,
    drawn: anew => anew && watchClock(),
  };
}

/** A card opens at its hour, also where the phone has slept through it. */
function watchClock(): void {
  const open = (): number => (Object.keys(SLOTS) as Slot[]).filter(isOpen).length;
  let shown = open();
  onMinute(screenSignal(), () => {
    if (shown === open()) return;
    shown = open();
    render();
  });
}

function tile(slot: Slot, flip: boolean): Html {
  const [label, sub] = L.CARD3.slots[slot];
  return html`<h2 class="head">${label}<small>${sub}</small></h2>${
    dayLog()[cardFlag(slot)] ? face(slot, flip) : isOpen(slot) ? back(slot) : locked(slot)
  }`;
}

const locked = (slot: Slot): Html => html`<p class="c3 shut">${ic('locked', 'xs2')}${L.CARD3.opens[slot]}</p>`;

const back = (slot: Slot): Html =>
  html`<button class="c3 back dawn ${slot}" data-card3="${slot}"><b class="sun">八</b><span>${L.CARD3.tap}</span></button>`;

function face(slot: Slot, flip: boolean): Html {
  const { hp, god, card } = cardOf(sajuOf(someone()), slot);
  const hour = FMT.hourOf(NAMES.branches[hp.branch]!);
  return html`<article class="c3 face ${EL_CLASS[STEM_ELEMENT[hp.stem]!]} ${flip && 'flip'}"><i>${gzHanja(hp)}</i>
    <h3 class="say">${card[0]}</h3><p>${card[1]}</p><small>${L.CARD3.hourLine(hour, gzHanja(hp), godName(god))}</small>${
      slot === 'ev' && html`<a class="more" href="#journal">${L.CARD3.toJournal}</a>`
    }</article>`;
}
