import type { Picture, Size, ZoomCrop } from '../../vision.ts';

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
