/*
 * Makes the pictures and landmarks for the vision tests: photos from disk, a palm drawn as SVG,
 * and marks on plain skin. Everything passes through sharp into raw pixels of four channels, and
 * can go back again to be changed. The drawn palm and its stored landmarks belong together, so
 * moving the hand in the drawing would put the two out of step.
 */
import { readFileSync } from 'node:fs';
import sharp, { type Sharp } from 'sharp';
import type { Landmark, Picture, Size } from '../../public/vision.ts';

/**
 * The path is relative to the working directory, so the tests have to start at the root of the
 * project.
 */
export const photo = (name: 'face' | 'palm' | 'back' | 'fist'): Sharp => sharp(`tests/vision/photos/${name}.jpg`);

export async function pixels(image: Sharp): Promise<Picture> {
  // The alpha channel is added where it is missing, because the readers here step through the data
  // by four. The size is taken after all changes, such as a rotation.
  const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  return { data: new Uint8ClampedArray(data), width: info.width, height: info.height };
}

/**
 * Raw data carries no header, so size and channels have to be told.
 */
export const imageOf = ({ data, width, height }: Picture): Sharp =>
  sharp(data, { raw: { width, height, channels: 4 } });

/** Base, middle joint and tip of each finger, and its width. */
const FINGERS = [
  [120, 170, 112, 110, 108, 58, 30],
  [152, 160, 150, 95, 149, 40, 31],
  [184, 165, 189, 102, 193, 52, 29],
  [212, 185, 226, 135, 236, 95, 25],
] as const;

/**
 * The coordinates are in the hand's own units, which the drawing enlarges by 1.7 and centres.
 */
export const MAIN_CREASES =
  'M104 222Q165 245 150 335 M104 222Q165 222 208 275 M226 222Q180 225 140 190 M176 330Q174 270 160 215';
export const WRIST_CREASES = 'M120 348Q160 356 206 348 M122 358Q160 366 204 358';

/**
 * An SVG path goes on with straight lines when more pairs follow its M, so six numbers draw both
 * parts of a finger.
 */
const fingers = (width: (own: number) => number): string =>
  FINGERS.map(
    finger => `<path d="M${finger.slice(0, 6).join(' ')}" stroke-width="${width(finger[6])}" fill="none"/>`,
  ).join('');

/**
 * Called twice, dark with 3 added to the stroke widths and then light with 2 taken off, it leaves
 * a dark rim of (3 + 2) / 2 = 2.5 units round the hand.
 */
const body = (grown: number, colour: string, blur: number): string =>
  `<g stroke="${colour}" fill="${colour}" filter="url(#blur${blur})">${fingers(width => width + grown)}
    <path d="M120 270 76 222 46 176" stroke-width="${36 + grown}" fill="none"/>
    <path d="M114 180Q100 230 108 290L122 345 120 700 205 700 206 345Q238 290 222 185Z" stroke-width="${20 + grown}"/></g>`;

/**
 * Three short arcs across each finger, at 2, 36 and 68 percent of the straight way from base to
 * tip, 0.76 of its width wide: 22.8 units on the first finger.
 */
const JOINTS = FINGERS.flatMap(([x, y, , , tipX, tipY, width]) =>
  [0.02, 0.36, 0.68].map(
    along => `M${x + (tipX - x) * along - 0.38 * width} ${y + (tipY - y) * along}q${0.38 * width} 3 ${0.76 * width} 0`,
  ),
).join(' ');

/** A left palm of 720 by 960 pixels that the detector takes for one, with the creases of an SVG path. */
export async function drawnPalm(creases: string): Promise<Picture> {
  // The ids have to match the names used in the drawing: blur0.4, blur1 and blur3.
  const blurs = [0.4, 1, 3].map(
    blur =>
      `<filter id="blur${blur}" filterUnits="userSpaceOnUse" x="0" y="0" width="320" height="520"><feGaussianBlur stdDeviation="${blur}"/></filter>`,
  );
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="960">${blurs.join('')}
    <rect width="720" height="960" fill="#344355"/>
    <g transform="translate(360 480) scale(1.7) translate(-160 -215)" stroke-linecap="round" stroke-linejoin="round">
      ${body(3, '#b57a58', 1)}${body(-2, '#e0ac8a', 1)}
      <g filter="url(#blur3)" opacity=".55" fill="#f0c6a8"><g stroke="#f0c6a8">${fingers(width => 0.4 * width)}</g>
        <ellipse cx="118" cy="285" rx="20" ry="42" transform="rotate(-17 118 285)"/><ellipse cx="205" cy="290" rx="18" ry="50"/>
        <ellipse cx="160" cy="260" rx="26" ry="36" fill="#b57a58" opacity=".6"/></g>
      <path d="${creases} ${JOINTS}" fill="none" stroke="#8d5638" stroke-width="1.5" opacity=".5" filter="url(#blur0.4)"/></g></svg>`;
  const picture = await pixels(sharp(Buffer.from(drawing)));
  // The grain of a camera, the same each time. Without any, the detector finds no hand.
  for (let i = 0, seed = 7; i < picture.data.length; i += 4) {
    // The mask keeps the seed from being negative, so the remainder lies in 0 to 12 and the grain
    // in −6 to 6. The three channels get the same step, and the clamped array stops at 0 and 255
    // where a plain byte array would wrap round.
    seed = (Math.imul(seed, 1103515245) + 12345) & 0x7fffffff;
    for (const channel of [0, 1, 2]) picture.data[i + channel]! += ((seed >> 16) % 13) - 6;
  }
  return picture;
}

const LANDMARKS: Record<string, [number, number, number][]> = JSON.parse(
  readFileSync('tests/vision/photos/landmarks.json', 'utf8'),
);

/** What the detectors found on the photos, and on the drawn palm with all its creases. */
export const landmarksOf = (name: 'face' | 'palm' | 'drawn'): Landmark[] =>
  LANDMARKS[name]!.map(([x, y, z]) => ({ x, y, z }));

/** Dark marks, given as SVG, on plain skin. */
export const marked = ({ width, height }: Size, marks: string): Promise<Picture> =>
  pixels(
    sharp(
      Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
        <rect width="100%" height="100%" fill="#d9a585"/><g fill="#6b3f2a" stroke="#b98465" stroke-width="2">${marks}</g></svg>`),
    ),
  );
