import { at, type Landmark, type Point, rdP } from './geometry.ts';
import { type Picture, rdRidge, rdStd } from './image.ts';
import { decimals, layOut, type Profile, rowProfile, upright, type Wishes, type Zone } from './layout.ts';
import { rdSkin } from './skin.ts';
import { levelCreases, smoothed } from './track.ts';

// Marriage lines lie on the side of the hand, between the base of the little finger and the end of the heart line.
// In the layout that finger's base is at the top, the wrist at the bottom and the hand's rim on the right.

const LAYOUT = { width: 300, height: 400 };
const [FINGER_BASE, WRIST] = [at(150, 60), at(150, 360)];
const COLUMNS = { left: 120, right: 246 };
/** The heart line is the strongest level crease in here. */
const HEART: Zone = { ...COLUMNS, top: 105, bottom: 225 };
/** The highest row of a marriage line. */
const TOP = 45;
const MARGIN = 4;

export interface EdgeFine {
  /** The number of lines. */
  n: number;
  /** Of the clearest: its unbroken share of the side, and its place from 0 at the heart line to 1 at the finger. */
  len: number;
  pos: number;
  /** How much of the side was seen. */
  ok: number;
  /** In pixels of the photo; `best` is the index of the clearest line. */
  draw?: { lines: Point[][]; best: number; heart: Point[] };
}

export function rdEdgeFine(photo: Picture, landmarks: readonly Landmark[], { pictures, probe }: Wishes = {}): EdgeFine {
  const P = rdP(landmarks, photo);
  const { warped, gray, C, inPhoto } = layOut(photo, P, upright(P(17), P(0), FINGER_BASE, WRIST, P(13)), LAYOUT);
  const all = new Uint8Array(gray.length).fill(1);
  const side = { ...LAYOUT, mask: rdSkin(warped, all, C, [17, 0]) ?? all };
  const contrast = rdStd(gray, side.mask);
  const [big, fine] = [rdRidge(gray, LAYOUT, 2, contrast), rdRidge(gray, LAYOUT, 1, contrast)];
  const profileOf = (zone: Zone): Profile => rowProfile(i => Math.max(big.H[i]!, fine.H[i]!), side, zone, 8);

  const { rows } = profileOf(HEART);
  const heartValue = Math.max(...rows);
  const heartRow = HEART.top + rows.indexOf(heartValue);
  const zone = { ...COLUMNS, top: TOP, bottom: heartRow - 8 };
  const profile = profileOf(zone);
  // The heart line shows how deep this hand's creases look in this light.
  const peak = Math.max(0.03, 0.35 * heartValue);
  const search = { peak, separation: 5, margin: MARGIN, half: 5, threshold: Math.max(0.05, peak), cover: 0.2 };
  const lines = levelCreases(fine.R, side, zone, profile, search);
  const covers = lines.map(({ track }) => track.cover);
  const best = covers.indexOf(Math.max(...covers));
  const clearest = lines[best];
  probe?.('Edge', {
    profile: decimals(profile.rows, 3),
    heartRow,
    heart: heartValue.toFixed(3),
    threshold: peak.toFixed(3),
    ok: profile.seen.toFixed(2),
  });

  const found: EdgeFine = {
    n: lines.length,
    len: clearest?.track.longest ?? 0,
    pos: clearest ? (heartRow - clearest.y) / (heartRow - TOP) : 0,
    ok: profile.seen,
  };
  if (!pictures) return found;
  const heart = inPhoto([at(COLUMNS.left + MARGIN, heartRow), at(COLUMNS.right - MARGIN, heartRow)]);
  return { ...found, draw: { lines: lines.map(({ track }) => inPhoto(smoothed(track))), best, heart } };
}

/** With less of the side in the picture, its count means nothing. */
export const sideSeen = ({ ok }: EdgeFine): boolean => ok >= 0.3;
