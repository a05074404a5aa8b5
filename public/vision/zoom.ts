import { clamp } from '../clamp.ts';
import type { Landmark, LandmarkHit, Size } from './geometry.ts';

/** A part of a frame, in its pixels. */
export interface ZoomCrop extends Size {
  x: number;
  y: number;
  /** The size at which it is measured again. */
  enlarged: Size;
}

/** Width by height, as the box on the screen. */
const SHAPE = 3 / 4;
const TARGET_HEIGHT = 1100;
/** A crop that has this much of a frame's width and height gains nothing. */
const FILLED = 0.85;

/** The part of a frame around a face or hand, unless that fills the frame already. */
export function cropAround(landmarks: readonly Landmark[], frame: Size, face: boolean): ZoomCrop | null {
  const [xs, ys] = [landmarks.map(({ x }) => x * frame.width), landmarks.map(({ y }) => y * frame.height)];
  const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const wanted = Math.max(bottom - top, (right - left) / SHAPE) * (face ? 1.75 : 1.45);
  const height = Math.min(wanted, frame.height, frame.width / SHAPE);
  const width = height * SHAPE;
  if (!(height >= 1) || (height >= FILLED * frame.height && width >= FILLED * frame.width)) return null;
  // The points of a face leave out the hair.
  const lift = face ? 0.08 * (bottom - top) : 0;
  const scale = clamp(TARGET_HEIGHT / height, 1, 3);
  return {
    x: clamp((left + right - width) / 2, 0, frame.width - width),
    y: clamp((top + bottom - height) / 2 - lift, 0, frame.height - height),
    width,
    height,
    enlarged: { width: Math.round(width * scale), height: Math.round(height * scale) },
  };
}

/** What was found on a frame, as it lies in a crop of it. Depth is on the scale of the width, and follows it. */
export const movedInto = (crop: ZoomCrop, frame: Size, { lm, wl }: LandmarkHit): LandmarkHit => ({
  wl,
  lm: lm.map(({ x, y, z = 0 }) => ({
    x: (x * frame.width - crop.x) / crop.width,
    y: (y * frame.height - crop.y) / crop.height,
    z: (z * frame.width) / crop.width,
  })),
});
