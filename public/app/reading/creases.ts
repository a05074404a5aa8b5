import type { Pair } from '../../lang/reading.ts';
import {
  type CreaseMeasures,
  type EdgeFine,
  type FaceFine,
  type MajorLine,
  type PalmFine,
  sideSeen,
} from '../../vision.ts';
import { type Html, html, type Piece } from '../shell/html.ts';
import { sentences } from '../shell/language.ts';
import { card, foundShare, list } from './parts.ts';
import { words } from './texts.ts';

/** The cards of what was found on the photo, by the section that shows them, and the best of it in a sentence. */
export interface FineCards {
  all: Piece;
  money?: Piece;
  long?: Piece;
  good: string;
}

const upToThree = (count: number) => Math.min(3, count) as 1 | 2 | 3;

function faceCards({ fore, glab, nasol, moles }: FaceFine): FineCards {
  const t = words().FINE;
  const forehead = t.fore[fore === 0 ? 0 : fore >= 3 ? 'three' : 'few'];
  const folds = nasol >= 0.55 ? 'clear' : nasol >= 0.25 ? 'part' : 'faint';
  const zones = [...new Set(moles)].map(zone => html`<b>${t.mole.z[zone][0]}</b> — ${t.mole.z[zone][1]}`);
  return {
    all: [
      card('〰\ufe0f', t.fore.T, [t.fore.n(fore), forehead]),
      card('🎯', t.glab.T, t.glab[glab >= 0.45 ? 'yes' : 'no']),
      card('⛰\ufe0f', t.nasol.T, t.nasol[folds], { figure: foundShare(nasol) }),
      card('🔹', t.mole.T, [t.mole.n(moles.length), moles.length ? t.mole.some : t.mole.none], {
        below: moles.length > 0 && list(zones, 'ml rd-moles'),
      }),
    ],
    good: folds === 'clear' ? t.nasol.clear[1] : forehead,
  };
}

const stateOf = ({ cover, longest }: CreaseMeasures): 'clear' | 'part' | 'faint' =>
  cover >= 0.6 && longest >= 0.45 ? 'clear' : cover >= 0.3 ? 'part' : 'faint';

/** The course of a line that was hardly found says nothing. */
function lineCard(palm: PalmFine, line: MajorLine, icon: string, ...course: string[]): Html {
  const [texts, state] = [words().FINE[line], stateOf(palm[line])];
  const [label, text] = texts[state];
  const reading = sentences(text, ...(state === 'faint' ? [] : course));
  return card(icon, texts.T, [label, reading], { figure: foundShare(palm[line].cover) });
}

function wristCard({ n, cover, ok }: PalmFine['wrist']): Html {
  const t = words().FINE.wrist;
  const found = n ? sentences(t[upToThree(n)], cover >= 0.6 && t.clear) : t.none;
  const reading: Pair = ok < 0.3 ? [t.offLab, t.off] : [t.n(n), found];
  return card('⌚', t.T, reading, { figure: n > 0 && foundShare(cover) });
}

/** What the palm shows of the marriage lines, until the side of the hand takes its place. */
function edgeSlot(count: number): Html {
  const { FINE, flow } = words();
  const t = FINE.mar;
  const seen = count > 1 ? t.many(count) : t[count ? 1 : 0];
  return html`<div class="rd-slot" id="rdedgeslot">${card('💍', t.T, [t.n(count), sentences(seen, t.more(flow.next))])}
    <button class="btn sub wide" data-act="rdedge">💍 ${flow.next}</button></div>`;
}

function palmCards(palm: PalmFine): FineCards {
  const { life, head, heart, fine, sun, wealth } = words().FINE;
  const { nFine, lifeArc, headSlope, gapLH, heartEnd } = palm;
  return {
    all: [
      lineCard(palm, 'head', '🧠', headSlope > 0.35 ? head.down : head.flat, gapLH > 0.06 ? head.apart : head.join),
      lineCard(palm, 'heart', '💗', heartEnd < -0.15 ? heart.index : heart.middle),
      lineCard(palm, 'fate', '🧭'),
      card('✨', fine.T, [fine.label(nFine), nFine < 15 ? fine.few : nFine > 45 ? fine.many : fine.mid]),
      edgeSlot(palm.mar),
    ],
    money: [
      card('☀\ufe0f', sun.T, palm.sun >= 0.35 ? sun.yes : sun.no),
      card('💰', wealth.T, palm.wealth >= 0.35 ? wealth.yes : wealth.no),
    ],
    long: [lineCard(palm, 'life', '🌱', lifeArc > 0.1 ? life.wide : life.narrow), wristCard(palm.wrist)],
    good: life[stateOf(palm.life)][1],
  };
}

export const rdFineCards = { face: faceCards, hand: palmCards };

export function rdEdgeBody(side?: EdgeFine): Html {
  const { EDGE: t, notFound } = words();
  if (!side) return html`<p>${notFound.edge}</p>`;
  if (!sideSeen(side)) return card('💍', t.T, [t.offLab, t.off]);
  const { n, len, pos } = side;
  if (!n) return card('💍', t.T, [t.n(0), t.none]);
  return html`${card('💍', t.T, [t.n(n), t.count[upToThree(n)]])}${card('📏', t.lenT, t.len[len >= 0.55 ? 'long' : 'short'])}
    ${card('⏳', t.whenT, t.when[pos < 0.35 ? 'early' : pos > 0.65 ? 'late' : 'mid'])}`;
}
