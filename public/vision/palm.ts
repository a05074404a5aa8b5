import { mean } from '../tally.ts';
import {
  at,
  type Curve,
  centreOf,
  type Landmark,
  type Places,
  type Point,
  rdD,
  rdLerp,
  rdP,
  rdQpts,
  rdShrink,
  type Transform,
} from './geometry.ts';
import {
  type Mask,
  type Picture,
  type RidgeMaps,
  rdComps,
  rdMask,
  rdOverlay,
  rdPerc,
  rdRidge,
  rdStd,
} from './image.ts';
import {
  columnShare,
  decimals,
  layOut,
  MOST_LINES,
  RD_T,
  type Region,
  rdProfilePeaks,
  rowProfile,
  upright,
  type Wishes,
  zoneIn,
} from './layout.ts';
import { rdSkin } from './skin.ts';
import {
  apartFrom,
  type CreaseMeasures,
  type CreaseTrack,
  levelCreases,
  rdTrack,
  segmentsOf,
  smoothed,
} from './track.ts';

// The creases of a palm. Landmarks: 0 the wrist, 1 and 2 the thumb's root and knuckle, and 5, 9, 13, 17 the bases of
// the fingers from index to little. In the layout the fingers point up and the thumb is on the left.

const LAYOUT = { width: 400, height: 560 };
const [WRIST, MIDDLE_BASE] = [at(200, 440), at(200, 80)];
/** The palm's length, the unit of all measures. */
const U = WRIST.y - MIDDLE_BASE.y;
const CORNERS = [0, 5, 9, 13, 17];
/** So many pixels of a hand's rim lie in its own shade. */
const RIM = 10;
const FINE_COLOUR = [190, 255, 245, 230];

export const MAJOR_LINES = ['life', 'head', 'heart', 'fate'] as const;
export type MajorLine = (typeof MAJOR_LINES)[number];
type Tracks = Record<MajorLine, CreaseTrack>;

/** In pixels of the photo. */
export interface FoundLine {
  k: MajorLine | 'wrist' | 'wrist2';
  /** The whole path, and the stretches of it that lie on a crease. */
  full: Point[] | null;
  segs: Point[][];
}

export interface PalmFine extends Record<MajorLine, CreaseMeasures> {
  /** Bracelet lines: how many, their mean cover, and how much of the wrist was seen. */
  wrist: { n: number; cover: number; ok: number };
  /** Fine lines: how many, and their share of the palm. */
  nFine: number;
  density: number;
  /** Marriage lines, as far as they reach the palm. */
  mar: number;
  /** How much of an upright line there is below the ring finger, and below the little one. */
  sun: number;
  wealth: number;
  /** How far the life line swings out, and the head line falls towards the wrist. */
  lifeArc: number;
  headSlope: number;
  /** Between the starts of these two. */
  gapLH: number;
  /** In finger widths from the middle finger; negative towards the index. */
  heartEnd: number;
  /** The fine lines, and the transform that lays them over the photo. */
  img?: { picture: Picture; M: Transform };
  draw?: FoundLine[];
}

export const palmCentre = (P: Places): Point => centreOf(CORNERS.map(P));
export const palmCorners = (landmarks: readonly Landmark[]): Landmark[] => CORNERS.map(i => landmarks[i]!);

/** Where the four main lines are expected. */
export function palmGuides(P: Places): Record<MajorLine, Curve> {
  const centre = palmCentre(P);
  const web = rdLerp(P(2), P(5), 0.55);
  const inward = (point: Point, share: number): Point => rdLerp(point, centre, share);
  return {
    life: [web, inward(P(1), 0.65), rdLerp(P(0), P(1), 0.3)],
    head: [web, inward(P(0), 0.88), inward(rdLerp(P(17), P(0), 0.55), 0.15)],
    heart: [inward(rdLerp(P(17), P(0), 0.2), 0.08), inward(P(13), 0.3), inward(rdLerp(P(5), P(9), 0.5), 0.22)],
    fate: [inward(P(0), 0.12), centre, inward(P(9), 0.3)],
  };
}

function palmMask(C: Places): Mask {
  const fingers = [5, 9, 13, 17].map(i => at(C(i).x, C(i).y - 0.1 * U));
  return rdMask(LAYOUT, rdShrink([C(0), C(1), C(2), ...fingers, rdLerp(C(17), C(0), 0.5)], 0.95));
}

/** Sets a square around each point to zero. */
function blank(image: Float32Array | Mask, points: readonly Point[], reach: number): void {
  for (const { x, y } of points) {
    const zone = zoneIn(LAYOUT, { left: x - reach, right: x + reach + 1, top: y - reach, bottom: y + reach + 1 });
    for (let row = zone.top; row < zone.bottom; row++)
      image.fill(0, row * LAYOUT.width + zone.left, row * LAYOUT.width + zone.right);
  }
}

/** A line that is found is taken out, or the next would be drawn into its valley. Only the fate line crosses others. */
function trackMajors(R: Float32Array, palm: Region, C: Places, threshold: number): Tracks {
  const guides = palmGuides(C);
  const follow = (line: MajorLine, valleys: Float32Array, half: number): CreaseTrack =>
    rdTrack(valleys, palm, rdQpts(guides[line]), half * U, threshold);
  const rest = R.slice();
  const life = follow('life', rest, 0.11);
  // Life and head line may share their start.
  blank(rest, life.path.slice(6), 6);
  const head = follow('head', rest, 0.11);
  blank(rest, head.path, 6);
  const heart = follow('heart', rest, 0.1);
  const crossed = [life, head, heart].flatMap(({ path }) => path);
  return { life, head, heart, fate: apartFrom(follow('fate', R, 0.08), crossed, threshold) };
}

/** Thin valleys of some length, away from the main lines. Where the skin ends they are the hand's own outline. */
function fineLines(R: Float32Array, palm: Region, skin: Mask | null, tracks: Tracks, threshold: number) {
  const candidates = palm.mask.slice();
  const around = [-RIM, RIM, -RIM * LAYOUT.width, RIM * LAYOUT.width];
  for (let i = 0; i < R.length; i++)
    if (candidates[i] && (R[i]! <= threshold || around.some(step => skin?.[i + step] === 0))) candidates[i] = 0;
  const taken = Object.values(tracks).flatMap(({ path }) => path.filter(({ on }) => on));
  blank(candidates, taken, 7);
  return rdComps(candidates, LAYOUT, RD_T.fineMin).filter(({ width, height }) => Math.max(width, height) >= 8);
}

/** The short lines that are told by where they lie from the heart line: marriage above it, sun and wealth below. */
function minorLines(big: RidgeMaps, fine: RidgeMaps, palm: Region, C: Places, heart: CreaseTrack) {
  const heartAt = (x: number): number =>
    heart.path.reduce((near, station) => (Math.abs(station.x - x) < Math.abs(near.x - x) ? station : near)).y;
  const uprightAt = (x: number, half: number): number => {
    const zone = { left: x - half, right: x + half + 1, top: heartAt(x) + 0.03 * U, bottom: WRIST.y - 0.25 * U };
    return columnShare(i => Math.max(big.V[i]!, fine.V[i]!) > RD_T.vline, palm, zoneIn(LAYOUT, zone), 10);
  };
  const { x, y } = C(17);
  const zone = { left: x - 0.14 * U, right: x + 0.01 * U, top: y - 0.1 * U, bottom: heartAt(x) - 0.07 * U };
  const { rows } = rowProfile(i => fine.H[i]!, palm, zoneIn(LAYOUT, zone), 4);
  return {
    rows,
    mar: Math.min(MOST_LINES, rdProfilePeaks(rows, RD_T.mar, 8).length),
    sun: uprightAt(C(13).x, 0.05 * U),
    wealth: uprightAt(x - 0.06 * U, 0.04 * U),
  };
}

function shapesOf({ life, head, heart }: Tracks, C: Places) {
  const [from, to] = [life.path[0]!, life.path.at(-1)!];
  const offChord = ({ x, y }: Point): number =>
    Math.abs((to.x - from.x) * (y - from.y) - (to.y - from.y) * (x - from.x)) / (rdD(from, to) || 1);
  const [start, end] = [head.path[0]!, head.path.at(-1)!];
  const heartEnd = heart.path.findLast(({ on }) => on) ?? heart.path.at(-1)!;
  return {
    lifeArc: mean(life.path.map(offChord)) / U,
    headSlope: (end.y - start.y) / (Math.abs(end.x - start.x) || 1),
    gapLH: rdD(life.path[2]!, head.path[2]!) / U,
    heartEnd: (heartEnd.x - C(9).x) / (C(9).x - C(5).x || 1),
  };
}

/** The wrist lies outside the palm's outline, so here skin says what counts. */
function bracelets(big: RidgeMaps, fine: RidgeMaps, skin: Mask | null, threshold: number, { probe }: Wishes) {
  if (!skin) return { tracks: [], seen: 0 };
  const { x, y } = WRIST;
  const zone = zoneIn(LAYOUT, { left: x - 0.26 * U, right: x + 0.26 * U, top: y - 0.02 * U, bottom: y + 0.3 * U });
  const arm = { ...LAYOUT, mask: skin };
  const profile = rowProfile(i => Math.max(big.H[i]!, fine.H[i]!), arm, zone, 0.4 * (zone.right - zone.left));
  const search = { peak: Math.max(0.03, 0.45 * threshold), separation: 6, margin: 6, half: 7, threshold, cover: 0.35 };
  const tracks = levelCreases(fine.R, arm, zone, profile, search).map(({ track }) => track);
  probe?.('Wrist', { profile: decimals(profile.rows, 3), threshold: search.peak, ok: profile.seen, n: tracks.length });
  return { tracks, seen: profile.seen };
}

export function rdPalmFine(photo: Picture, landmarks: readonly Landmark[], wishes: Wishes = {}): PalmFine {
  const P = rdP(landmarks, photo);
  const { warped, gray, C, inverse, inPhoto } = layOut(photo, P, upright(P(0), P(9), WRIST, MIDDLE_BASE, P(2)), LAYOUT);
  const palm = { ...LAYOUT, mask: palmMask(C) };
  const contrast = rdStd(gray, palm.mask);
  const [big, fine] = [rdRidge(gray, LAYOUT, 3, contrast), rdRidge(gray, LAYOUT, 1, contrast)];
  // Each photo has its own thresholds: about the strongest 7 and 5 in a hundred of its pixels are creases.
  const tracks = trackMajors(big.R, palm, C, rdPerc(big.R, palm.mask, 0.93, 0.06, RD_T.major));
  const fineThreshold = rdPerc(fine.R, palm.mask, 0.95, 0.08, RD_T.fine);
  const skin = rdSkin(warped, palm.mask, C, CORNERS);
  const lines = fineLines(fine.R, palm, skin, tracks, fineThreshold);
  const { rows, ...minor } = minorLines(big, fine, palm, C, tracks.heart);
  const wrist = bracelets(big, fine, skin, fineThreshold, wishes);

  const spread = ({ R }: RidgeMaps): number[] => [0.5, 0.9, 0.97].map(p => rdPerc(R, palm.mask, p, 0, Infinity, 7));
  wishes.probe?.('Fine', { big: spread(big), fine: spread(fine), mar: decimals(rows, 3), contrast });
  wishes.probe?.('Warp', {
    picture: warped,
    points: [0, 1, 2, 5, 9, 13, 17].map(i => [i, Math.round(C(i).x), Math.round(C(i).y)]),
  });

  const found: PalmFine = {
    ...tracks,
    ...minor,
    ...shapesOf(tracks, C),
    wrist: { n: wrist.tracks.length, cover: mean(wrist.tracks.map(({ cover }) => cover)), ok: wrist.seen },
    nFine: lines.length,
    density: lines.flatMap(({ pixels }) => pixels).length / (palm.mask.reduce((area, is) => area + is, 0) || 1),
  };
  if (!wishes.pictures) return found;
  const majors = MAJOR_LINES.map(k => ({
    k,
    // Many hands have no fate line, so only what was found of it is drawn.
    full: k === 'fate' ? null : inPhoto(smoothed(tracks[k])),
    segs: segmentsOf(tracks[k]).map(inPhoto),
  }));
  const rings = wrist.tracks.map(
    (track, i): FoundLine => ({ k: i ? 'wrist2' : 'wrist', full: null, segs: [inPhoto(smoothed(track))] }),
  );
  return { ...found, img: { picture: rdOverlay(LAYOUT, lines, FINE_COLOUR), M: inverse }, draw: [...majors, ...rings] };
}
