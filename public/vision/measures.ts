import { mean, sum } from '../tally.ts';
import { at, type Landmark, type LandmarkHit, type Places, type Point, rdD, rdP, type Size } from './geometry.ts';

// Every measure is a ratio of two lengths in space, so neither the distance nor the pose changes it much.

type Vector = readonly [number, number, number];

const minus = (a: Vector, b: Vector, times = 1): Vector => [
  a[0] - b[0] * times,
  a[1] - b[1] * times,
  a[2] - b[2] * times,
];
const dot = (a: Vector, b: Vector): number => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];

function unit([x, y, z]: Vector): Vector {
  const length = Math.hypot(x, y, z) || 1;
  return [x / length, y / length, z / length];
}

const inSpace =
  (landmarks: readonly Landmark[], { width, height }: Size) =>
  (i: number): Vector => {
    const { x, y, z = 0 } = landmarks[i]!;
    return [x * width, y * height, z * width];
  };

/** A face as seen from straight ahead: x runs from cheek to cheek, y from the forehead to the chin. */
export function rdFrontal(landmarks: readonly Landmark[], size: Size): Places {
  const P = inSpace(landmarks, size);
  const [width, length] = [minus(P(454), P(234)), minus(P(152), P(10))];
  const [origin, across] = [minus(P(454), width, 0.5), unit(width)];
  const down = unit(minus(length, across, dot(length, across)));
  return i => at(dot(minus(P(i), origin), across), dot(minus(P(i), origin), down));
}

/** The heights of hairline, brows, the base of the nose and the chin. The detector's points end below the hairline. */
export const faceLevels = (P: Places): [number, number, number, number] => [
  P(10).y - 0.9 * (P(9).y - P(10).y),
  P(9).y,
  P(2).y,
  P(152).y,
];

export function rdFaceM({ lm }: LandmarkHit, size: Size) {
  const F = rdFrontal(lm, size);
  const d = (a: number, b: number): number => rdD(F(a), F(b));
  const [hairline, brows, nose, chin] = faceLevels(F);
  const [width, length] = [d(234, 454), chin - hairline];
  const [eye, wings, mouth] = [mean([d(33, 133), d(362, 263)]), d(129, 358), d(61, 291)];
  return {
    up: (brows - hairline) / length,
    mid: (nose - brows) / length,
    low: (chin - nose) / length,
    shape: width / length,
    jaw: d(172, 397) / width,
    gap: d(133, 362) / eye,
    /** Positive where the outer corners of the eyes are the higher ones. */
    tilt: mean([F(133).y - F(33).y, F(362).y - F(263).y]) / eye,
    brow: mean([d(105, 159), d(334, 386)]) / eye,
    browLen: mean([d(70, 107), d(300, 336)]) / eye,
    nose: wings / width,
    noseLen: d(168, 2) / length,
    phil: d(2, 0) / (chin - nose),
    mouth: mouth / wings,
    lip: d(0, 17) / mouth,
    sym: Math.min(d(1, 234), d(1, 454)) / Math.max(d(1, 234), d(1, 454)),
  };
}

/**
 * A hand as its picture and the mirror image of that show it on average: to a detector the two differ, most of all in
 * the length of the thumb, by up to a tenth.
 */
export function evenHand(hit: LandmarkHit, { wl: mirrored }: LandmarkHit): LandmarkHit {
  const between = ({ x, y, z = 0 }: Landmark, i: number): Landmark => {
    const other = mirrored![i]!;
    return { x: mean([x, -other.x]), y: mean([y, other.y]), z: mean([z, other.z ?? 0]) };
  };
  return { ...hit, wl: mirrored && hit.wl?.map(between) };
}

/** The first landmark of each finger; its other three follow. */
const [INDEX, MIDDLE, RING, LITTLE] = [5, 9, 13, 17];

/** In metres where the detector gives them. */
const handInSpace = ({ lm, wl }: LandmarkHit, size: Size) =>
  wl?.length === 21 ? inSpace(wl, { width: 1, height: 1 }) : inSpace(lm, size);

/** So certain must be whose hand it is, before its outline tells the back from the palm. */
const CERTAIN = 0.8;

/** Whether a hand surely shows no palm: it is a fist, or seen from behind. */
export function palmHidden(hit: LandmarkHit, size: Size): boolean {
  const [P, { lm, right = 0.5 }] = [handInSpace(hit, size), hit];
  const reach = (i: number): number => Math.hypot(...minus(P(i), P(0)));
  const folded = [INDEX, MIDDLE, RING, LITTLE].filter(base => reach(base + 3) < reach(base + 1));
  if (folded.length > 2) return true;
  const [wrist, index, little] = [0, INDEX, LITTLE].map(rdP(lm, size)) as [Point, Point, Point];
  const turn = (index.x - wrist.x) * (little.y - wrist.y) - (index.y - wrist.y) * (little.x - wrist.x);
  return turn > 0 ? right < 1 - CERTAIN : right > CERTAIN;
}

export function rdHandM(hit: LandmarkHit, size: Size) {
  const P = handInSpace(hit, size);
  const d = (a: number, b: number): number => Math.hypot(...minus(P(a), P(b)));
  // Bone by bone, a bent finger keeps its length.
  const finger = (base: number): number => sum([0, 1, 2].map(bone => d(base + bone, base + bone + 1)));
  return {
    palm: d(INDEX, LITTLE) / d(0, MIDDLE),
    fing: finger(MIDDLE) / d(0, MIDDLE),
    ir: finger(INDEX) / finger(RING),
    thumb: (d(2, 3) + d(3, 4)) / finger(INDEX),
    pinky: finger(LITTLE) / finger(RING),
    /** The share of the lowest bone in a finger. */
    base: mean([INDEX, MIDDLE, RING, LITTLE].map(base => d(base, base + 1) / finger(base))),
  };
}

export type FaceMeasures = ReturnType<typeof rdFaceM>;
export type HandMeasures = ReturnType<typeof rdHandM>;
