import { CONFIG } from '../../config.ts';
import { CV_SANS, fitFont, gradient, rrect } from './canvas.ts';

// The strokes of which the posters are made. All are 1080 pixels wide; a text's height is that of its baseline.

export type Context = CanvasRenderingContext2D;
/** None where it failed to load. */
export type Picture = HTMLImageElement | null;
type Fill = string | CanvasGradient;
/** Without a family it is the sans-serif. */
export type Type = [weight: number, size: number, fill: Fill, family?: string];
export type Box = [x: number, y: number, width: number, height: number, radius: number];

/** Of a story. */
export const WIDTH = 1080;
export const HEIGHT = 1920;
export const MIDDLE = WIDTH / 2;

/** Where the app is found, as one would type it. */
export const webAddress = (): string => CONFIG.WEB_BASE.replace(/^\w+:\/\//, '');

export function setType(context: Context, type: Type, textAlign: CanvasTextAlign = 'left'): void {
  const [weight, size, fillStyle, family = CV_SANS()] = type;
  Object.assign(context, { font: `${weight} ${size}px ${family}`, fillStyle, textAlign });
}

const aligned =
  (align: CanvasTextAlign) =>
  (context: Context, text: string, y: number, type: Type, x = MIDDLE, width = 920): void => {
    setType(context, type, align);
    fitFont(context, text, type[0], type[1], width, type[3] ?? CV_SANS());
    context.fillText(text, x, y, width);
  };

/** One line around `x`, which shrinks until it fits. */
export const write = aligned('center');
/** The same from `x` on. */
export const writeFrom = aligned('left');

export function panel(context: Context, box: Box, fillStyle: Fill, strokeStyle = '#0000', lineWidth = 1): void {
  rrect(context, ...box);
  Object.assign(context, { fillStyle, strokeStyle, lineWidth });
  context.fill();
  context.stroke();
}

export function dot(context: Context, x: number, y: number, radius: number, fill: Fill): void {
  context.beginPath();
  context.arc(x, y, radius, 0, 2 * Math.PI);
  context.fillStyle = fill;
  context.fill();
}

/** Colours at even steps from `top` to `bottom`. */
export const fade = (context: Context, top: number, bottom: number, ...colours: string[]): CanvasGradient =>
  gradient(
    context,
    top,
    bottom,
    colours.map((colour, i) => [i / (colours.length - 1), colour]),
  );

/** Whatever `paint` paints has a blur of this colour behind it. */
export function glowing(context: Context, shadowColor: string, shadowBlur: number, paint: () => void): void {
  context.save();
  Object.assign(context, { shadowColor, shadowBlur });
  paint();
  context.restore();
}

/** Covers the whole canvas, and strews the same stars over it every time. */
export function starrySky(context: Context, fill: Fill): void {
  const { width, height } = context.canvas;
  context.fillStyle = fill;
  context.fillRect(0, 0, width, height);
  for (let k = 0; k < 140; k++)
    dot(context, (k * 733) % width, (k * 389) % height, (k % 3) + 1, `rgb(255 236 190 / ${0.25 + (k % 5) / 10})`);
}
