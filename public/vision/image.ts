import { clamp } from '../clamp.ts';
import { at, type Point, rdInv, type Size, type Transform } from './geometry.ts';

// Pictures as flat arrays, row by row: the pixel (x, y) has the index y × width + x.

/** Four bytes to a pixel, like the data of a canvas. */
export interface Picture extends Size {
  data: Uint8ClampedArray;
}

/** 1 inside, 0 outside. */
export type Mask = Uint8Array;

/** Draws a picture through a transform, each pixel mixed from the four nearest. What it doesn't cover stays black. */
export function rdWarp(source: Picture, transform: Transform, { width, height }: Size): Picture {
  const [a, b, c, d, e, f] = rdInv(transform);
  const { data: from, width: across, height: down } = source;
  const data = new Uint8ClampedArray(width * height * 4);
  for (let y = 0, out = 0; y < height; y++) {
    for (let x = 0; x < width; x++, out += 4) {
      // The middle of a pixel lies half a step from its corner.
      const u = a * (x + 0.5) + c * (y + 0.5) + e;
      const v = b * (x + 0.5) + d * (y + 0.5) + f;
      if (!(u >= 0 && v >= 0 && u < across && v < down)) continue;
      const column = Math.max(0, u - 0.5);
      const row = Math.max(0, v - 0.5);
      const left = column | 0;
      const top = row | 0;
      const right = left + 1 < across ? 4 : 0;
      const below = top + 1 < down ? across * 4 : 0;
      for (let channel = 0, i = (top * across + left) * 4; channel < 3; channel++, i++) {
        const upper = from[i]! + (from[i + right]! - from[i]!) * (column - left);
        const lower = from[i + below]! + (from[i + below + right]! - from[i + below]!) * (column - left);
        data[out + channel] = upper + (lower - upper) * (row - top);
      }
      data[out + 3] = 255;
    }
  }
  return { data, width, height };
}

/** Luma after ITU-R BT.601, from 0 to 255. */
export function rdGrayOf({ data }: Picture): Float32Array {
  const gray = new Float32Array(data.length / 4);
  for (let i = 0; i < gray.length; i++)
    gray[i] = 0.299 * data[4 * i]! + 0.587 * data[4 * i + 1]! + 0.114 * data[4 * i + 2]!;
  return gray;
}

/** The running mean of each row, written as a column: done twice, it has blurred both ways and turned the image back. */
function meanAndTurn(from: Float32Array, to: Float32Array, length: number, rows: number, radius: number): void {
  const share = 1 / (2 * radius + 1);
  for (let row = 0; row < rows; row++) {
    const first = row * length;
    const last = first + length - 1;
    let total = 0;
    for (let i = first - radius; i <= first + radius; i++) total += from[clamp(i, first, last)]!;
    for (let i = first, out = row; i <= last; i++, out += rows) {
      to[out] = total * share;
      total += from[Math.min(i + radius + 1, last)]! - from[Math.max(i - radius, first)]!;
    }
  }
}

/** Three box blurs, which come close to a Gaussian of variance r(r + 1) and cost the same for any radius. */
export function rdBox(gray: Float32Array, { width, height }: Size, radius: number): Float32Array {
  const [blurred, turned] = [gray.slice(), new Float32Array(gray.length)];
  for (let pass = 0; pass < 3; pass++) {
    meanAndTurn(blurred, turned, width, height, radius);
    meanAndTurn(turned, blurred, height, width, radius);
  }
  return blurred;
}

/** How much of a dark line each pixel is: `R` in all, `H` and `V` the parts of level and upright lines. */
export interface RidgeMaps {
  R: Float32Array;
  H: Float32Array;
  V: Float32Array;
}

/**
 * Finds valleys about as wide as the radius. Across a dark line the brightness curves upwards and along it not at all,
 * so the larger eigenvalue of the second derivatives is its strength, and the smaller one tells a spot from a line.
 * Divided by the contrast, the strength is the same in a bright photo and a dim one.
 */
export function rdRidge(gray: Float32Array, size: Size, radius: number, contrast: number): RidgeMaps {
  const { width, height } = size;
  const g = rdBox(gray, size, radius);
  const variance = radius * (radius + 1);
  const step = Math.max(1, Math.round(Math.sqrt(variance)));
  const [scale, down] = [variance / step ** 2 / contrast, step * width];
  const [R, H, V] = [new Float32Array(g.length), new Float32Array(g.length), new Float32Array(g.length)];
  for (let y = step; y < height - step; y++) {
    for (let i = y * width + step, end = (y + 1) * width - step; i < end; i++) {
      const xx = g[i + step]! - 2 * g[i]! + g[i - step]!;
      const yy = g[i + down]! - 2 * g[i]! + g[i - down]!;
      const xy = (g[i + down + step]! - g[i - down + step]! - g[i + down - step]! + g[i - down - step]!) / 4;
      const lean = (xx - yy) / 2;
      const spread = Math.sqrt(lean * lean + xy * xy);
      const across = (xx + yy) / 2 + spread;
      if (across <= 0) continue;
      const roundness = (across - 2 * spread) / across;
      const strength = across * Math.exp(-2 * roundness * roundness) * scale;
      // The squared sine of the direction of strongest curvature, by the cosine of twice that angle.
      const level = spread ? (1 - lean / spread) / 2 : 0;
      R[i] = strength;
      H[i] = strength * level;
      V[i] = strength * (1 - level);
    }
  }
  return { R, H, V };
}

/** Sets the pixels whose middles a polygon winds around. */
function fill(mask: Mask, { width, height }: Size, polygon: readonly Point[], value: number): void {
  const edges = polygon.map((from, i) => ({ from, to: polygon[(i + 1) % polygon.length]! }));
  for (let row = 0; row < height; row++) {
    const y = row + 0.5;
    const crossings = edges
      .filter(({ from, to }) => from.y <= y !== to.y <= y)
      .map(({ from, to }) => ({
        x: clamp(Math.round(from.x + ((y - from.y) * (to.x - from.x)) / (to.y - from.y)), 0, width),
        turn: Math.sign(to.y - from.y),
      }))
      .sort((a, b) => a.x - b.x);
    let winding = 0;
    for (const [i, { x, turn }] of crossings.entries()) {
      winding += turn;
      if (winding) mask.fill(value, row * width + x, row * width + crossings[i + 1]!.x);
    }
  }
}

export function rdMask(size: Size, polygon: readonly Point[], holes: readonly Point[][] = []): Mask {
  const mask = new Uint8Array(size.width * size.height);
  fill(mask, size, polygon, 1);
  for (const hole of holes) fill(mask, size, hole, 0);
  return mask;
}

/** Below this, dividing by the contrast would only raise the noise of the camera. */
const LEAST_CONTRAST = 6;

/** The standard deviation inside a mask. */
export function rdStd(gray: Float32Array, mask: Mask): number {
  let [count, total, squares] = [0, 0, 0];
  for (let i = 0; i < mask.length; i++) {
    if (!mask[i]) continue;
    count++;
    total += gray[i]!;
    squares += gray[i]! * gray[i]!;
  }
  const variance = count ? squares / count - (total / count) ** 2 : 0;
  return Math.sqrt(Math.max(LEAST_CONTRAST ** 2, variance));
}

/** The value below which a share of the masked ones lie, held between two bounds. Every third pixel is enough for it. */
export function rdPerc(values: Float32Array, mask: Mask, share: number, low: number, high: number, every = 3): number {
  const sample = new Float32Array(Math.ceil(values.length / every));
  let count = 0;
  for (let i = 0; i < values.length; i += every) if (mask[i]) sample[count++] = values[i]!;
  return count < 50 ? high : clamp(sample.subarray(0, count).sort()[Math.floor(count * share)]!, low, high);
}

/** Pixels that touch along their sides. */
export interface BlobRecord extends Size {
  /** Their indexes. */
  pixels: number[];
  centre: Point;
}

/** The blobs of a mask that have at least so many pixels, in the order of their first ones. */
export function rdComps(mask: Mask, { width }: Size, leastArea: number): BlobRecord[] {
  const open = mask.slice();
  const blobs: BlobRecord[] = [];
  for (let seed = open.indexOf(1); seed >= 0; seed = open.indexOf(1, seed)) {
    const pixels: number[] = [];
    const take = (i: number): void => {
      if (!open[i]) return;
      open[i] = 0;
      pixels.push(i);
    };
    take(seed);
    let [left, right, bottom, xs, ys] = [width, 0, 0, 0, 0];
    // The list grows while it is read.
    for (const i of pixels) {
      const x = i % width;
      const y = (i - x) / width;
      left = Math.min(left, x);
      right = Math.max(right, x);
      bottom = Math.max(bottom, y);
      xs += x;
      ys += y;
      if (x > 0) take(i - 1);
      if (x < width - 1) take(i + 1);
      take(i - width);
      take(i + width);
    }
    if (pixels.length < leastArea) continue;
    const centre = at(xs / pixels.length, ys / pixels.length);
    blobs.push({ pixels, centre, width: right - left + 1, height: bottom - Math.floor(seed / width) + 1 });
  }
  return blobs;
}

/** A clear picture with some blobs in one colour. */
export function rdOverlay({ width, height }: Size, blobs: readonly BlobRecord[], colour: readonly number[]): Picture {
  const data = new Uint8ClampedArray(width * height * 4);
  for (const { pixels } of blobs) for (const i of pixels) data.set(colour, 4 * i);
  return { data, width, height };
}
