import { clamp } from '../clamp.ts';
import type { Landmark, LandmarkHit, Size } from './geometry.ts';

/** A part of a frame, in its pixels. Above and below it may reach beyond the frame. */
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
/** A hand's width with the wrist, where it lies across the frame. */
const WITH_WRIST = 1.3;

/** The part of a frame around a face or hand, unless that fills the frame already. */
export function cropAround(landmarks: readonly Landmark[], frame: Size, face: boolean): ZoomCrop | null {
  const [xs, ys] = [landmarks.map(({ x }) => x * frame.width), landmarks.map(({ y }) => y * frame.height)];
  const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const wanted = Math.max(bottom - top, (right - left) / SHAPE) * (face ? 1.75 : 1.45);
  // An upright part of a wide photo would cut off the ends of a hand that lies in it.
  const lying = face ? 0 : (WITH_WRIST * (right - left)) / SHAPE;
  const height = Math.min(wanted, Math.max(frame.height, lying), frame.width / SHAPE);
  const [width, spare] = [height * SHAPE, frame.height - height];
  const filled = height >= FILLED * frame.height && width >= FILLED * frame.width;
  if (!(height >= 1) || (filled && spare >= 0)) return null;
  // The points of a face leave out the hair.
  const lift = face ? 0.08 * (bottom - top) : 0;
  const scale = clamp(TARGET_HEIGHT / height, 1, 3);
  return {
    x: clamp((left + right - width) / 2, 0, frame.width - width),
    y: spare < 0 ? spare / 2 : clamp((top + bottom - height) / 2 - lift, 0, spare),
    width,
    height,
    enlarged: { width: Math.round(width * scale), height: Math.round(height * scale) },
  };
}

/** A crop that reaches beyond its frame shows more than fits the box, and nothing larger. */
export const enlarges = (crop: ZoomCrop | null): boolean => !!crop && crop.y >= 0;

/** What was found on a frame, as it lies in a crop of it. Depth is on the scale of the width, and follows it. */
export const movedInto = (crop: ZoomCrop, frame: Size, { lm, wl }: LandmarkHit): LandmarkHit => ({
  wl,
  lm: lm.map(({ x, y, z = 0 }) => ({
    x: (x * frame.width - crop.x) / crop.width,
    y: (y * frame.height - crop.y) / crop.height,
    z: (z * frame.width) / crop.width,
  })),
});
