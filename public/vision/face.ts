import { mean } from '../tally.ts';
import { at, type Landmark, type Places, type Point, rdAff, rdLerp, rdP, rdQpts, rdShrink } from './geometry.ts';
import { type BlobRecord, type Picture, rdBox, rdComps, rdMask, rdPerc, rdRidge, rdStd } from './image.ts';
import {
  columnShare,
  decimals,
  layOut,
  MOST_LINES,
  RD_T,
  type Region,
  rdProfilePeaks,
  rowProfile,
  type Wishes,
  zoneIn,
} from './layout.ts';
import { rdSkin } from './skin.ts';
import { type CreaseTrack, rdTrack, segmentsOf } from './track.ts';

// The lines and moles of a face, in a layout with its eyes level and at fixed places.

const LAYOUT = { width: 400, height: 540 };
const [LEFT_EYE, RIGHT_EYE] = [at(130, 210), at(270, 210)];
/** The distance of the eyes. */
const E = RIGHT_EYE.x - LEFT_EYE.x;
const MOST_MOLES = 5;
/** Where neither hair nor beard grows. */
const CHEEKS_AND_NOSE = [50, 280, 6];

const RD_OVAL = [
  10, 338, 297, 332, 284, 251, 389, 356, 454, 323, 361, 288, 397, 365, 379, 378, 400, 377, 152, 148, 176, 149, 150, 136,
  172, 58, 132, 93, 234, 127, 162, 21, 54, 103, 67, 109,
];

/** What is dark without being a line or a mole, and the factor by which it is cut out wider: eyes, brows, lips, nostrils. */
const RD_HOLES: [ring: number[], factor: number][] = [
  [[33, 7, 163, 144, 145, 153, 154, 155, 133, 173, 157, 158, 159, 160, 161, 246], 1.6],
  [[263, 249, 390, 373, 374, 380, 381, 382, 362, 398, 384, 385, 386, 387, 388, 466], 1.6],
  [[70, 63, 105, 66, 107, 55, 65, 52, 53, 46], 1.25],
  [[300, 293, 334, 296, 336, 285, 295, 282, 283, 276], 1.25],
  [[61, 146, 91, 181, 84, 17, 314, 405, 321, 375, 291, 409, 270, 269, 267, 0, 37, 39, 40, 185], 1.2],
  [[64, 98, 97, 2, 326, 327, 294], 1.35],
];

type MoleZone = 'forehead' | 'glabella' | 'brow' | 'undereye' | 'nose' | 'phil' | 'chin' | 'mouth' | 'cheek';

export interface FaceFine {
  /** The number of lines across the forehead. */
  fore: number;
  /** How much of an upright line there is between the brows. */
  glab: number;
  /** The mean cover of the folds from the nose past the mouth. */
  nasol: number;
  /** The largest first. */
  moles: MoleZone[];
  /** In pixels of the photo. */
  draw?: { nasol: Point[][]; fore: Point[][]; moles: (Point & { r: number })[] };
}

const leftToRight = (a: Point, b: Point): [Point, Point] => (a.x < b.x ? [a, b] : [b, a]);

function moleZone({ x, y }: Point, C: Places): MoleZone {
  const aside = Math.abs(x - LAYOUT.width / 2);
  if (y < (C(105).y + C(334).y) / 2 - 14) return 'forehead';
  if (y < LEFT_EYE.y - 14) return aside < 30 ? 'glabella' : 'brow';
  if (y < LEFT_EYE.y + 48 && aside > 35 && aside < 110) return 'undereye';
  if (y < C(2).y && aside < 32) return 'nose';
  if (y < C(0).y && aside < 18) return 'phil';
  if (y > C(17).y + 8) return 'chin';
  return Math.abs(x - (C(61).x + C(291).x) / 2) < 75 && y > C(2).y ? 'mouth' : 'cheek';
}

/** Only rows that are mostly bare count: the edge of a fringe is no wrinkle. */
function foreheadLines(H: Float32Array, bare: Region, C: Places) {
  const [left, right] = leftToRight(C(105), C(334));
  const bottom = Math.min(C(66).y, C(296).y) - 12;
  const zone = zoneIn(LAYOUT, { left: left.x, right: right.x, top: C(10).y + 6, bottom });
  const { rows } = rowProfile(i => H[i]!, bare, zone, 0.6 * (zone.right - zone.left));
  const peaks = rdProfilePeaks(rows, RD_T.wrinkle, 7).slice(0, MOST_LINES);
  return { rows, lines: peaks.map(row => [at(zone.left, zone.top + row), at(zone.right, zone.top + row)]) };
}

function frownLine(V: Float32Array, face: Region, C: Places): number {
  const [a, b] = leftToRight(C(55), C(285));
  // The ends of the brows would pass for lines.
  const [left, right] = [rdLerp(a, b, 0.15).x, rdLerp(a, b, 0.85).x + 1];
  const zone = zoneIn(LAYOUT, { left, right, top: Math.min(a.y, b.y) - 24, bottom: C(9).y + 6 });
  return columnShare(i => V[i]! > RD_T.glab, face, zone, 8);
}

/** From beside each wing of the nose down past the corner of the mouth, the left one first. */
function folds(R: Float32Array, face: Region, C: Places): CreaseTrack[] {
  const sides = [
    { wing: C(129), corner: C(61) },
    { wing: C(358), corner: C(291) },
  ].sort((a, b) => a.wing.x - b.wing.x);
  return sides.map(({ wing, corner }, side) => {
    const moved = ({ x, y }: Point, out: number, down: number): Point => at(x + (side ? out : -out) * E, y + down * E);
    const guide = rdQpts([
      moved(wing, 0.07, -0.02),
      moved(rdLerp(wing, corner, 0.5), 0.17, 0),
      moved(corner, 0.2, 0.1),
    ]);
    return rdTrack(R, face, guide, 0.11 * E, RD_T.nasol);
  });
}

/** All that is much darker than its surroundings. */
function darkSpots(gray: Float32Array, { mask }: Region, contrast: number): BlobRecord[] {
  const [around, dark] = [rdBox(gray, LAYOUT, 4), mask.slice()];
  for (let i = 0; i < dark.length; i++) if (around[i]! - gray[i]! <= RD_T.mole * contrast) dark[i] = 0;
  return rdComps(dark, LAYOUT, 4);
}

const smallAndRound = ({ pixels, width, height }: BlobRecord): boolean =>
  pixels.length <= 90 && Math.max(width, height) / Math.min(width, height) <= 2.2;

export function rdFaceFine(photo: Picture, landmarks: readonly Landmark[], { pictures, probe }: Wishes = {}): FaceFine {
  const P = rdP(landmarks, photo);
  const eyes = leftToRight(rdLerp(P(33), P(133), 0.5), rdLerp(P(362), P(263), 0.5));
  const { warped, gray, C, inverse, inPhoto } = layOut(photo, P, rdAff(...eyes, LEFT_EYE, RIGHT_EYE), LAYOUT);
  const holes = RD_HOLES.map(([ring, factor]) => rdShrink(ring.map(C), factor));
  const face = { ...LAYOUT, mask: rdMask(LAYOUT, rdShrink(RD_OVAL.map(C), 0.93), holes) };
  const contrast = rdStd(gray, face.mask);
  const { R, H, V } = rdRidge(gray, LAYOUT, 2, contrast);

  const skin = rdSkin(warped, face.mask, C, CHEEKS_AND_NOSE);
  const bare = { ...LAYOUT, mask: skin?.map((is, i) => is & face.mask[i]!) ?? face.mask };
  const forehead = foreheadLines(H, bare, C);
  const tracks = folds(R, face, C);
  const spots = darkSpots(gray, face, contrast);
  const moles = spots
    .filter(smallAndRound)
    .sort((a, b) => b.pixels.length - a.pixels.length)
    .slice(0, MOST_MOLES);
  const found: FaceFine = {
    fore: forehead.lines.length,
    glab: frownLine(V, bare, C),
    nasol: mean(tracks.map(({ cover }) => cover)),
    moles: moles.map(({ centre }) => moleZone(centre, C)),
  };
  probe?.('Fine', {
    spread: [0.5, 0.9, 0.97, 0.99].map(p => rdPerc(R, face.mask, p, 0, Infinity, 5).toFixed(2)).join('/'),
    areas: spots.map(({ pixels }) => pixels.length).join(),
    fore: decimals(forehead.rows, 2),
    glab: found.glab.toFixed(2),
    nasol: tracks.map(({ cover, strength }) => `${cover}/${strength}`),
    blobs: spots.length,
    contrast: contrast.toFixed(1),
  });
  if (!pictures) return found;

  const scale = Math.hypot(inverse[0], inverse[1]);
  const circles = moles.map(({ centre, pixels }) => ({
    ...inPhoto([centre])[0]!,
    r: Math.max(6, 1.6 * Math.sqrt(pixels.length)) * scale,
  }));
  const nasol = tracks.flatMap(segmentsOf).map(inPhoto);
  return { ...found, draw: { nasol, fore: forehead.lines.map(inPhoto), moles: circles } };
}
