// The forms of the face and palm reading's texts.

export type Pair = [label: string, reading: string];
export const pair = (label: string, reading: string): Pair => [label, reading];

/** A measure's bar: title, icon, the words at its ends, and what is said in each of its three bands. */
export interface GaugeText {
  T: string;
  ic: string;
  lo: string;
  hi: string;
  low: Pair;
  mid: Pair;
  high: Pair;
  /** The labels for leaning to either end, where "slightly" doesn't go before the end's word. */
  lean?: [low: string, high: string];
}

export const G = (
  T: string,
  ic: string,
  lo: string,
  hi: string,
  low: Pair,
  mid: Pair,
  high: Pair,
  lean?: GaugeText['lean'],
): GaugeText => ({ T, ic, lo, hi, low, mid, high, lean });

export type Subject = 'face' | 'hand';
