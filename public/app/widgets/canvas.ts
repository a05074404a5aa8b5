import { LANG } from '../shell/language.ts';
import { within } from '../shell/wait.ts';

// What every picture for sharing is painted with. All measures are pixels of the canvas.

type Context = CanvasRenderingContext2D;
type Ruler = Pick<Context, 'font'> & { measureText(text: string): { width: number } };

/** A picture goes out without what hasn't come by then. */
const PATIENCE = 4_000;
const SMALLEST = 16;

/** No Korean family stands in the Japanese lists: it would draw kanji in their Korean forms. */
export const CV_SANS = (): string =>
  LANG() === 'ja'
    ? 'Pretendard, "Hiragino Sans", "Hiragino Kaku Gothic ProN", "Yu Gothic", "Noto Sans JP", sans-serif'
    : 'Pretendard, "Noto Sans KR", sans-serif';

export const CV_SERIF = (): string =>
  LANG() === 'ja' ? '"Noto Serif JP", "Hiragino Mincho ProN", "Yu Mincho", serif' : '"Noto Serif KR", serif';

export function shareCanvas(width: number, height: number): Context {
  const canvas = Object.assign(document.createElement('canvas'), { width, height, lang: LANG() });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('no canvas to paint on');
  return context;
}

/** None for a picture that doesn't come. */
export function loadImg(path: string): Promise<HTMLImageElement | null> {
  const picture = new Image();
  const loaded = new Promise<HTMLImageElement>((resolve, reject) => {
    picture.onload = () => resolve(picture);
    picture.onerror = reject;
  });
  picture.src = path;
  return within(loaded, PATIENCE).catch(() => null);
}

/** A canvas waits for no font, and the page has only the faces that it has shown so far. */
export async function loadFonts(text: string): Promise<void> {
  const fonts = [...[400, 600, 700].map(weight => `${weight} 1px ${CV_SANS()}`), `700 1px ${CV_SERIF()}`];
  await within(Promise.allSettled(fonts.map(font => document.fonts.load(font, text))), PATIENCE).catch(() => {});
}

/** Makes a rounded rectangle the current path. */
export function rrect(context: Context, x: number, y: number, width: number, height: number, radius: number): void {
  context.beginPath();
  context.roundRect(x, y, width, height, radius);
}

/** Colours from `top` to `bottom`, each with its place between 0 and 1. */
export function gradient(context: Context, top: number, bottom: number, stops: [number, string][]): CanvasGradient {
  const fill = context.createLinearGradient(0, top, 0, bottom);
  for (const [place, colour] of stops) fill.addColorStop(place, colour);
  return fill;
}

/** Fills the box with the middle of the picture. */
export function drawCover(
  context: Pick<Context, 'drawImage'>,
  picture: HTMLImageElement | HTMLCanvasElement,
  x: number,
  y: number,
  width: number,
  height: number,
): void {
  const scale = Math.max(width / picture.width, height / picture.height);
  const [across, down] = [width / scale, height / scale];
  const [left, top] = [(picture.width - across) / 2, (picture.height - down) / 2];
  context.drawImage(picture, left, top, across, down, x, y, width, height);
}

/** Sets the largest font from `size` downwards in which the text fits, or else the smallest that can be read. */
export function fitFont(ruler: Ruler, text: string, weight: number, size: number, width: number, family: string): void {
  for (let px = size; ; px -= 2) {
    ruler.font = `${weight} ${px}px ${family}`;
    if (px <= SMALLEST || ruler.measureText(text).width <= width) return;
  }
}

/** One character, with the Japanese marks that mustn't be parted from it by the end of a line. */
const LETTER = /[「『（]?.[。、！？」』）]{0,2}/gsu;

/** The lines of a text in the current font. They end at blanks; only a word wider than a line is broken. */
export function wrapText(ruler: Ruler, text: string, width: number): string[] {
  const fits = (line: string): boolean => ruler.measureText(line).width <= width;
  const lines: string[] = [];
  let line = '';
  const close = (): void => {
    if (line) lines.push(line);
    line = '';
  };
  for (const word of text.split(' ')) {
    const longer = line ? `${line} ${word}` : word;
    if (fits(longer)) {
      line = longer;
      continue;
    }
    close();
    for (const [letter] of word.matchAll(LETTER)) {
      if (!fits(line + letter)) close();
      line += letter;
    }
  }
  close();
  return lines;
}
