import { centreOf, type Places, rdLerp, rdMed, type Size } from './geometry.ts';
import type { Mask, Picture } from './image.ts';

// No colour is skin as such: it is whatever looks like this hand in this light. The ratios of red and blue to green
// hardly change with shade, so they are learnt where the hand surely is and then looked for everywhere.

/** The side of the cells that are judged, in pixels: enough to even out noise. */
const CELL = 4;
/** The sample reaches so many cells around each of its places. */
const REACH = 3;
/** In natural logarithms: how far the ratios stray on any hand, and how much darker or brighter a part of it can be. */
const [LEAST_RANGE, DARKER, BRIGHTER] = [0.11, 1, 0.7];

interface Cells extends Size {
  red: Float32Array;
  blue: Float32Array;
  /** Minus infinity where the photo doesn't reach. */
  light: Float32Array;
}

function cellsOf({ data, ...size }: Picture): Cells {
  const [width, height] = [Math.floor(size.width / CELL), Math.floor(size.height / CELL)];
  const plane = (): Float32Array => new Float32Array(width * height);
  const [red, blue, light] = [plane(), plane(), plane()];
  for (let cell = 0; cell < light.length; cell++) {
    const corner = (Math.floor(cell / width) * size.width + (cell % width)) * CELL;
    let [r, g, b, covered] = [1, 1, 1, true];
    for (let n = 0; n < CELL * CELL; n++) {
      const i = 4 * (corner + Math.floor(n / CELL) * size.width + (n % CELL));
      r += data[i]!;
      g += data[i + 1]!;
      b += data[i + 2]!;
      covered &&= data[i + 3]! > 0;
    }
    red[cell] = Math.log(r / g);
    blue[cell] = Math.log(b / g);
    light[cell] = covered ? Math.log(r + g + b) : -Infinity;
  }
  return { width, height, red, blue, light };
}

/** Tells whether a cell is as near to the sample's median as the sample itself mostly is. */
function likeSample(values: Float32Array, sample: readonly number[]): (cell: number) => boolean {
  const middle = rdMed(sample.map(cell => values[cell]!));
  const range = Math.max(LEAST_RANGE, 4 * rdMed(sample.map(cell => Math.abs(values[cell]! - middle))));
  return cell => Math.abs(values[cell]! - middle) <= range;
}

/** A crease is darker and redder than the skin around it, and must not cut a gap into it. */
function closeGaps(skin: Mask, { width }: Size): Mask {
  const near = (cell: number, step: number): boolean => !!(skin[cell + step] || skin[cell + 2 * step]);
  return skin.map((is, cell) => Number(is || (near(cell, -width) && near(cell, width))));
}

/** Marks skin all over a layout, learnt inside `region` near some landmarks. None if too little is seen there. */
export function rdSkin(layout: Picture, region: Mask, C: Places, landmarks: readonly number[]): Mask | null {
  const cells = cellsOf(layout);
  const centre = centreOf(landmarks.map(C));
  // A landmark itself may lie at the hand's rim.
  const places = [centre, ...landmarks.map(i => rdLerp(C(i), centre, 0.25))];
  const sample: number[] = [];
  for (const place of places) {
    const [column, row] = [Math.round(place.x / CELL), Math.round(place.y / CELL)];
    for (let y = Math.max(0, row - REACH); y <= Math.min(cells.height - 1, row + REACH); y++)
      for (let x = Math.max(0, column - REACH); x <= Math.min(cells.width - 1, column + REACH); x++)
        if (region[(y * layout.width + x) * CELL] && cells.light[y * cells.width + x]! > -Infinity)
          sample.push(y * cells.width + x);
  }
  if (sample.length < 20) return null;

  const [red, blue] = [likeSample(cells.red, sample), likeSample(cells.blue, sample)];
  const usual = rdMed(sample.map(cell => cells.light[cell]!));
  const alike = Uint8Array.from(cells.light, (light, cell) =>
    Number(light > usual - DARKER && light < usual + BRIGHTER && red(cell) && blue(cell)),
  );
  const skin = new Uint8Array(region.length);
  closeGaps(alike, cells).forEach((is, cell) => {
    const corner = (Math.floor(cell / cells.width) * layout.width + (cell % cells.width)) * CELL;
    for (let row = 0; is && row < CELL; row++)
      skin.fill(1, corner + row * layout.width, corner + row * layout.width + CELL);
  });
  return skin;
}
