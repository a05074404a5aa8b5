import { mean } from '../tally.ts';

// Points in pixels, x to the right and y downwards, and the transforms between a photo and a standard layout.

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** As a detector gives it: x and y are fractions of the picture, z is a depth on the scale of its width. */
export interface Landmark extends Point {
  z?: number;
}

/**
 * A face has 478 points, a hand 21; `wl` are a hand's points in metres. `right` is the detector's certainty, up to 1,
 * that it sees a right hand in a mirror, or a left one as it is.
 */
export interface LandmarkHit {
  lm: readonly Landmark[];
  wl?: readonly Landmark[];
  right?: number;
}

/** The place of a landmark, by its number. */
export type Places = (landmark: number) => Point;

/** Start, control point and end of a quadratic curve. */
export type Curve = readonly [Point, Point, Point];

/** Takes (x, y) to (ax + cy + e, bx + dy + f), as a canvas does. */
export type Transform = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

export const at = (x: number, y: number): Point => ({ x, y });

export const rdP =
  (landmarks: readonly Landmark[], { width, height }: Size): Places =>
  i =>
    at(landmarks[i]!.x * width, landmarks[i]!.y * height);

export const rdD = (a: Point, b: Point): number => Math.hypot(b.x - a.x, b.y - a.y);

export const rdLerp = (a: Point, b: Point, t: number): Point => at(a.x + (b.x - a.x) * t, a.y + (b.y - a.y) * t);

export const rdPct = (share: number): number => Math.round(share * 100);

/** Of the finite values; without any, it is not a number. */
export function rdMed(values: readonly number[]): number {
  const sorted = values.filter(Number.isFinite).sort((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return sorted.length ? (sorted[Math.floor(middle)]! + sorted[Math.ceil(middle)]!) / 2 : Number.NaN;
}

export const centreOf = (points: readonly Point[]): Point => at(mean(points.map(p => p.x)), mean(points.map(p => p.y)));

/** Scales a polygon about the mean of its corners. */
export function rdShrink(polygon: readonly Point[], factor: number): Point[] {
  const centre = centreOf(polygon);
  return polygon.map(corner => rdLerp(centre, corner, factor));
}

export const rdQ = ([start, control, end]: Curve, t: number): Point =>
  rdLerp(rdLerp(start, control, t), rdLerp(control, end, t), t);

export const rdQpts = (curve: Curve, count = 14): Point[] =>
  Array.from({ length: count }, (_, i) => rdQ(curve, i / (count - 1)));

/** Points at equal distances along a polyline, from end to end. */
export function rdResample(line: readonly Point[], count: number): Point[] {
  const reached = [0];
  for (let i = 1; i < line.length; i++) reached.push(reached[i - 1]! + rdD(line[i - 1]!, line[i]!));
  let i = 1;
  return Array.from({ length: count }, (_, station) => {
    const way = (reached.at(-1)! * station) / (count - 1);
    while (i < line.length - 1 && reached[i]! < way) i++;
    return rdLerp(line[i - 1]!, line[i]!, (way - reached[i - 1]!) / (reached[i]! - reached[i - 1]! || 1));
  });
}

/** The turn and scaling, with or without a reflection, that takes p0 to q0 and p1 to q1. */
export function rdAff(p0: Point, p1: Point, q0: Point, q1: Point, mirrored = false): Transform {
  const sign = mirrored ? -1 : 1;
  const [dx, dy, ex, ey] = [p1.x - p0.x, (p1.y - p0.y) * sign, q1.x - q0.x, q1.y - q0.y];
  // As complex numbers, a + bi is the quotient of the two spans.
  const norm = dx * dx + dy * dy || 1;
  const [a, b] = [(ex * dx + ey * dy) / norm, (ey * dx - ex * dy) / norm];
  const [c, d] = [-b * sign, a * sign];
  return [a, b, c, d, q0.x - (a * p0.x + c * p0.y), q0.y - (b * p0.x + d * p0.y)];
}

export const rdAp = ([a, b, c, d, e, f]: Transform, { x, y }: Point): Point => at(a * x + c * y + e, b * x + d * y + f);

export function rdInv([a, b, c, d, e, f]: Transform): Transform {
  const k = a * d - b * c || 1;
  return [d / k, -b / k, -c / k, a / k, (c * f - d * e) / k, (b * e - a * f) / k];
}
