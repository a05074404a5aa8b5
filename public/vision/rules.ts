/*
 * Turns raw measures of a face or hand into places from 0.04 to 0.96, and those into text keys and
 * scores. `judgeFace` and `judgeHand` each call `placesOf` once and pass the result to helpers
 * that keep no state. Only `leadingThird` goes back to the raw measures, as it compares shares
 * with shares.
 */
import { clamp } from '../clamp.ts';
import { highest, sum } from '../tally.ts';
import type { FaceMeasures, HandMeasures } from './measures.ts';

// From measures to the keys of a reading. Texts change only far from the middle and every tie has a fixed winner, so
// that a second shot reads like the first.

type Reference = readonly [centre: number, halfWidth: number];

/**
 * A value one half width off its centre lands on 0 or 1 before the clamp; a jaw of 0.796 gives 0.5
 * + 0.014 / 0.056 = 0.75. `placesOf` walks these keys, so a new one needs a measure of the same
 * name.
 */
export const RD_REF = {
  face: {
    low: [0.336, 0.022],
    shape: [0.697, 0.04],
    jaw: [0.782, 0.028],
    gap: [1.375, 0.14],
    tilt: [0.088, 0.03],
    brow: [0.882, 0.1],
    browLen: [1.7, 0.14],
    nose: [0.292, 0.026],
    noseLen: [0.258, 0.018],
    phil: [0.218, 0.038],
    mouth: [1.317, 0.22],
    lip: [0.325, 0.056],
  },
  hand: {
    palm: [0.668, 0.08],
    fing: [1.016, 0.13],
    ir: [0.967, 0.055],
    thumb: [0.755, 0.06],
    pinky: [0.82, 0.09],
    base: [0.369, 0.025],
  },
} as const;

export const THIRDS = ['up', 'mid', 'low'] as const;
/** Their usual shares. */
const RD_SAM = { up: 0.313, mid: 0.35, low: 0.336 };

/**
 * `toSorted` is stable, so of two equally distinct features the one listed earlier wins, and a new
 * order can change readings. `low` and `shape` have places too but are not ranked.
 */
export const FACE_FEATURES = [
  'gap',
  'tilt',
  'brow',
  'browLen',
  'nose',
  'noseLen',
  'phil',
  'mouth',
  'lip',
  'jaw',
] as const;
export const HAND_FEATURES = ['palm', 'fing', 'ir', 'thumb', 'pinky', 'base'] as const;
export type FaceFeature = (typeof FACE_FEATURES)[number];
export type HandFeature = (typeof HAND_FEATURES)[number];

/** The place of a measure on its bar, 0.5 being the usual. */
export const rdPos = (value: number, [centre, halfWidth]: Reference): number =>
  clamp(0.5 + (value - centre) / (2 * halfWidth), 0.04, 0.96);

/** Which text a place gets. */
export const rdBand = (place: number): 'low' | 'mid' | 'high' => (place < 0.22 ? 'low' : place > 0.78 ? 'high' : 'mid');

/** Which label: it has a step more on either side. */
export function rdLean(place: number): 'low' | 'low2' | 'mid' | 'high2' | 'high' {
  // A place of 0.3 is still `mid` to `rdBand` but `low2` here; exactly 0.38 or 0.62 stays `mid`.
  const band = rdBand(place);
  return band !== 'mid' ? band : place < 0.38 ? 'low2' : place > 0.62 ? 'high2' : 'mid';
}

/** From 63 to 94. */
export const rdScore = (...parts: [place: number, weight: number][]): number =>
  Math.round(62 + (33 * sum(parts.map(([place, weight]) => place * weight))) / sum(parts.map(([, weight]) => weight)));

export const scoreBand = (score: number): 'high' | 'mid' | 'low' =>
  score >= 82 ? 'high' : score >= 72 ? 'mid' : 'low';

function placesOf<K extends string>(references: Record<K, Reference>, measures: Record<NoInfer<K>, number>) {
  const keys = Object.keys(references) as K[];
  return Object.fromEntries(keys.map(key => [key, rdPos(measures[key], references[key])])) as Record<K, number>;
}

/** The farthest from the usual first. */
const byDistinctness = <K extends string>(keys: readonly K[], places: Record<NoInfer<K>, number>): K[] =>
  keys.toSorted((a, b) => Math.abs(places[b] - 0.5) - Math.abs(places[a] - 0.5));

type FacePlaces = Record<keyof typeof RD_REF.face, number>;

function leadingThird(measures: FaceMeasures) {
  // Without taking off the usual share, the middle third would be favoured by its size. Shares of
  // 0.33, 0.35 and 0.32 exceed by 0.017, 0 and -0.016, so `up` leads.
  const excess = (third: (typeof THIRDS)[number]): number => measures[third] - RD_SAM[third];
  const largest = highest(THIRDS, excess);
  return excess(largest) < 0.012 ? 'even' : largest;
}

/**
 * The jaw is asked first, so it can turn a `round` into a `square`, but has no say where `shape`
 * is below 0.4.
 */
function faceShape({ jaw, shape }: FacePlaces) {
  if (jaw > 0.74 && shape >= 0.4) return 'square';
  return ({ high: 'round', low: 'long', mid: 'oval' } as const)[rdBand(shape)];
}

/**
 * The first match wins: a `gap` of 0.85 gives `wide` even if `tilt` is high as well.
 */
function faceCare({ gap, tilt, brow, mouth }: FacePlaces) {
  if (rdBand(gap) !== 'mid') return gap < 0.5 ? 'close' : 'wide';
  if (rdBand(tilt) === 'high') return 'up';
  if (rdBand(brow) === 'low') return 'narrow';
  return rdBand(mouth) === 'low' ? 'small' : 'base';
}

export function judgeFace(measures: FaceMeasures) {
  const p = placesOf(RD_REF.face, measures);
  return {
    places: p,
    third: leadingThird(measures),
    shape: faceShape(p),
    distinct: byDistinctness(FACE_FEATURES, p).slice(0, 2),
    care: faceCare(p),
    money: rdScore([p.nose, 0.35], [p.brow, 0.2], [p.jaw, 0.2], [p.mouth, 0.15], [p.low, 0.1]),
    long: rdScore([p.phil, 0.35], [p.browLen, 0.25], [p.jaw, 0.2], [p.low, 0.2]),
    moneyTop: byDistinctness(['nose', 'brow', 'mouth', 'jaw'], p)[0]!,
  } as const;
}

export function judgeHand(measures: HandMeasures) {
  const p = placesOf(RD_REF.hand, measures);
  // Exactly 0.5 counts as wide and long, so a hand of usual measures is `air`. A palm of 0.7
  // (place 0.7) with fingers of 0.95 (about 0.25) is `earth`.
  const [wide, longFingered] = [p.palm >= 0.5, p.fing >= 0.5];
  return {
    places: p,
    type: wide ? (longFingered ? 'air' : 'earth') : longFingered ? 'water' : 'fire',
    distinct: byDistinctness(['ir', 'thumb', 'pinky', 'base'], p).slice(0, 3),
    // It is the longer ring finger that counts towards money.
    money: rdScore([p.pinky, 0.25], [p.base, 0.25], [p.thumb, 0.2], [1 - p.ir, 0.15], [p.palm, 0.15]),
    long: rdScore([p.thumb, 0.6], [p.palm, 0.4]),
    moneyTop: byDistinctness(['pinky', 'base'], p)[0]!,
  } as const;
}
