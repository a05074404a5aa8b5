import { clamp } from '../../clamp.ts';
import { mean } from '../../tally.ts';
import type { Picture, Point, Size, ZoomCrop } from '../../vision.ts';

// Canvases of a camera's size are heavy, and a phone frees them late unless they are shrunk.

function surface({ width, height }: Size): CanvasRenderingContext2D {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.imageSmoothingQuality = 'high';
  return context;
}

export function release(canvas: HTMLCanvasElement): void {
  canvas.width = canvas.height = 1;
}

/** A frame as the user saw it: that of the front camera is mirrored. */
export function rdGrab(source: CanvasImageSource, size: Size, mirror = false): HTMLCanvasElement {
  const context = surface(size);
  if (mirror) context.setTransform(-1, 0, 0, 1, size.width, 0);
  context.drawImage(source, 0, 0, size.width, size.height);
  return context.canvas;
}

/** How light the part of a picture around some of its points is: 1 is white. */
export function lightAround(canvas: HTMLCanvasElement, points: readonly Point[]): number {
  const [xs, ys] = [points.map(({ x }) => clamp(x, 0, 1)), points.map(({ y }) => clamp(y, 0, 1))];
  const [left, top] = [Math.min(...xs) * canvas.width, Math.min(...ys) * canvas.height];
  const [width, height] = [Math.max(...xs) * canvas.width - left, Math.max(...ys) * canvas.height - top];
  const { data } = canvas.getContext('2d')!.getImageData(left, top, Math.max(1, width), Math.max(1, height));
  // Green stands for all of it, as the eye sees.
  return mean([...data.filter((_, i) => i % 4 === 1)]) / 255;
}

/** Makes a picture so many times as light. */
export function lighten(canvas: HTMLCanvasElement, times: number): void {
  const context = canvas.getContext('2d')!;
  const grey = Math.round(255 * (1 - 1 / times));
  // Divides by what this colour leaves of white.
  context.globalCompositeOperation = 'color-dodge';
  context.fillStyle = `rgb(${grey} ${grey} ${grey})`;
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.globalCompositeOperation = 'source-over';
}

export function enlarge(frame: HTMLCanvasElement, { x, y, width, height, enlarged }: ZoomCrop): HTMLCanvasElement {
  const context = surface(enlarged);
  context.drawImage(frame, x, y, width, height, 0, 0, enlarged.width, enlarged.height);
  return context.canvas;
}

export const pixelsOf = (canvas: HTMLCanvasElement): Picture =>
  canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);

/** A PNG, as a data address. */
export function addressOf(picture: Picture): string {
  const context = surface(picture);
  const image = context.createImageData(picture.width, picture.height);
  image.data.set(picture.data);
  context.putImageData(image, 0, 0);
  const address = context.canvas.toDataURL();
  release(context.canvas);
  return address;
}

/** A phone's photo has many times the pixels that are measured. */
const LONGEST_SIDE = 2048;

/** None for what is no picture. */
export async function loadPhoto(address: string): Promise<HTMLCanvasElement | null> {
  const photo = new Image();
  const loaded = await new Promise<boolean>(done => {
    Object.assign(photo, { onload: () => done(true), onerror: () => done(false), src: address });
  });
  const scale = Math.min(1, LONGEST_SIDE / Math.max(photo.naturalWidth, photo.naturalHeight));
  const size = { width: Math.round(photo.naturalWidth * scale), height: Math.round(photo.naturalHeight * scale) };
  return loaded && size.width && size.height ? rdGrab(photo, size) : null;
}
