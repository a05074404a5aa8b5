import { DECK_SIZE } from './deck.ts';

// Where the cards of the fan lie. Pixels and degrees; the style sheet lays them out by the same figures.

export const FAN_CARD = { width: 56, height: 92 };
/** From the fan's bottom edge down to the point about which its cards turn. */
const PIVOT_BELOW = 3.3 * FAN_CARD.height - FAN_CARD.height - 14;
/** A finger that is this far from every card means none. */
const REACH = 7;
/** Letting go this far below the fan, or further, takes no card. */
const LET_GO = 8;

export const fanAngle = (place: number): number => Number((-30 + (60 * place) / (DECK_SIZE - 1)).toFixed(2));

export interface FanBox {
  left: number;
  width: number;
  bottom: number;
}

/** The place of the card under a point. It goes by the angle, since the outlines overlap. */
export function fanAt(fan: FanBox, x: number, y: number, taken: ReadonlySet<number>): number | null {
  const angle = (Math.atan2(x - fan.left - fan.width / 2, fan.bottom + PIVOT_BELOW - y) * 180) / Math.PI;
  let nearest: number | null = null;
  let least = REACH;
  for (let place = 0; place < DECK_SIZE; place++) {
    const off = Math.abs(fanAngle(place) - angle);
    if (off < least && !taken.has(place)) [nearest, least] = [place, off];
  }
  return nearest;
}

export const takesCard = (fan: FanBox, y: number): boolean => y < fan.bottom + LET_GO;
