import { clamp } from '../clamp.ts';
import { type Places, type Point, rdAff, rdAp, rdInv, type Size, type Transform } from './geometry.ts';
import { type Mask, type Picture, rdGrayOf, rdWarp } from './image.ts';

// What the three analyses share. Each lays its subject into a fixed pose and size, where a crease is always about as
// wide and lies about where it is expected, and then looks along the rows or columns of small zones.

/** Strengths of valleys are in units of the region's contrast. */
export const RD_T = {
  /** Upper bounds of the palm's own thresholds, for its main and its fine lines. */
  major: 0.2,
  fine: 0.2,
  /** The least area of a fine line, in pixels. */
  fineMin: 12,
  mar: 0.06,
  vline: 0.15,
  wrinkle: 0.038,
  glab: 0.14,
  nasol: 0.15,
  /** How much darker than its surroundings a mole is. */
  mole: 1.6,
};

export interface Wishes {
  /** Also what is needed to draw the findings over the photo. */
  pictures?: boolean;
  /** Is told the inner values, for whoever tunes the thresholds. */
  probe?: (name: string, values: Record<string, unknown>) => void;
}

interface Layout {
  warped: Picture;
  gray: Float32Array;
  /** The landmarks in the layout. */
  C: Places;
  /** From the layout into the photo. */
  inverse: Transform;
  inPhoto: (line: readonly Point[]) => Point[];
}

export function layOut(photo: Picture, P: Places, transform: Transform, size: Size): Layout {
  const [warped, inverse] = [rdWarp(photo, transform, size), rdInv(transform)];
  return {
    warped,
    gray: rdGrayOf(warped),
    C: i => rdAp(transform, P(i)),
    inverse,
    inPhoto: line => line.map(point => rdAp(inverse, point)),
  };
}

/** Stands a hand on an upright axis, mirrored if need be so that `left` lies left of it: both hands then look alike. */
export function upright(p0: Point, p1: Point, q0: Point, q1: Point, left: Point): Transform {
  const plain = rdAff(p0, p1, q0, q1);
  return rdAp(plain, left).x > q0.x ? rdAff(p0, p1, q0, q1, true) : plain;
}

/** Whole pixels; `right` and `bottom` are the first that don't belong to it. */
export interface Zone {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** Rounded, and clear of the layout's outermost pixels. */
export function zoneIn({ width, height }: Size, { left, right, top, bottom }: Zone): Zone {
  const within = (value: number, length: number): number => clamp(Math.round(value), 1, length - 2);
  return {
    left: within(left, width),
    right: within(right, width),
    top: within(top, height),
    bottom: within(bottom, height),
  };
}

/** A value for each pixel, by its index. */
type Field = (pixel: number) => number;

/** The pixels of a layout that count. */
export interface Region extends Size {
  mask: Mask;
}

/** Along a row or column; none where no more than `few` of its pixels count. */
function meanAlong(field: Field, mask: Mask, first: number, length: number, step: number, few: number): number | null {
  let [count, total] = [0, 0];
  for (let i = first; i < first + length * step; i += step) {
    if (!mask[i]) continue;
    count++;
    total += field(i);
  }
  return count > few ? total / count : null;
}

export interface Profile {
  /** The mean of each row, in which a level line shows as a peak. */
  rows: number[];
  /** The share of rows in which there was enough to see. */
  seen: number;
}

export function rowProfile(field: Field, { mask, width }: Region, zone: Zone, few: number): Profile {
  const means = Array.from({ length: zone.bottom - zone.top }, (_, row) =>
    meanAlong(field, mask, (zone.top + row) * width + zone.left, zone.right - zone.left, 1, few),
  );
  return { rows: means.map(row => row ?? 0), seen: means.filter(row => row !== null).length / (means.length || 1) };
}

/** The largest share that the marked pixels have in any one column: near 1 where an upright line runs through. */
export function columnShare(marked: (pixel: number) => boolean, region: Region, zone: Zone, few: number): number {
  const { left, right, top, bottom } = zone;
  const shareOf = (x: number): number =>
    meanAlong(i => Number(marked(i)), region.mask, top * region.width + x, bottom - top, region.width, few) ?? 0;
  return Math.max(0, ...Array.from({ length: right - left }, (_, column) => shareOf(left + column)));
}

/** The indexes of the peaks above a threshold. Of two that lie too close, the first counts. */
export function rdProfilePeaks(profile: readonly number[], threshold: number, separation: number): number[] {
  const peaks: number[] = [];
  for (let i = 1; i < profile.length - 1; i++) {
    const value = profile[i]!;
    const peak = value > threshold && value >= profile[i - 1]! && value >= profile[i + 1]!;
    if (peak && i - (peaks.at(-1) ?? -Infinity) >= separation) peaks.push(i);
  }
  return peaks;
}

/** Of any kind of line, more than this is not counted. */
export const MOST_LINES = 4;

/** For a probe. */
export const decimals = (values: readonly number[], digits: number): string =>
  values.map(value => value.toFixed(digits)).join();
