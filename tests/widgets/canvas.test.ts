import { afterEach, expect, test, vi } from 'vitest';
import { drawCover, fitFont, loadFonts, loadImg, wrapText } from '../../public/app/widgets/canvas.ts';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Every character is as wide as the font is high. */
const ruler = () => ({
  font: '400 10px serif',
  // Spreading the text counts a cat as one character, not two, and reading the font at each call
  // lets a changed size take effect.
  measureText(text: string) {
    return { width: [...text].length * Number(/(\d+)px/.exec(this.font)![1]) };
  },
});

test.each([
  ['', []],
  ['a  b', ['a  b']],
  ['one three', ['one', 'three']],
  ['a moonlights b', ['a', 'moonl', 'ights', 'b']],
  ['今日の鍵は星です', ['今日の鍵は', '星です']],
  ['進みましょ。', ['進みまし', 'ょ。']],
  ['今日の鍵「星」', ['今日の鍵', '「星」']],
  ['🐱🐱🐱🐱🐱🐱', ['🐱🐱🐱🐱🐱', '🐱']],
])('"%s" in lines of five characters', (text, lines) => {
  // The small ょ and the full stop can't begin a line, so the break moves before both; an opening
  // bracket can't end one.
  expect(wrapText(ruler(), text, 50)).toEqual(lines);
});

test.each([
  [50, 200, 50],
  [50, 170, 42],
  [50, 10, 16],
  [51, 10, 15],
])('four characters from %i px in a width of %i end at %i px', (size, width, end) => {
  const context = ruler();
  // The size falls in steps of 2 until the text fits or 16 is reached: 44 × 4 = 176 is too wide
  // for 170, 42 fits. From 51 the steps pass 17 and end at 15.
  fitFont(context, 'moon', 700, size, width, 'serif');
  expect(context.font).toBe(`700 ${end}px serif`);
});

test.each([
  [200, 100, [0, 0, 200, 100]],
  [400, 100, [100, 0, 200, 100]],
  [100, 150, [0, 50, 100, 50]],
])('a picture of %i by %i covers a wide box with its middle', (width, height, source) => {
  const [drawImage, picture] = [vi.fn(), { width, height } as HTMLImageElement];
  // The box is 2:1, so a picture of 400 by 100 loses 100 on the left and right.
  drawCover({ drawImage }, picture, 5, 6, 100, 50);
  expect(drawImage).toHaveBeenCalledWith(picture, ...source, 5, 6, 100, 50);
});

test('pictures and fonts that never come are given up within seconds', async () => {
  vi.useFakeTimers();
  // This image never reports success or failure, so only the timeout can end the wait.
  vi.stubGlobal('Image', class {});
  vi.stubGlobal('document', { fonts: { load: () => new Promise(() => {}) } });
  const both = Promise.all([loadImg('img/logo.webp'), loadFonts('별')]);
  await vi.advanceTimersByTimeAsync(5_000);
  expect(await both).toEqual([null, undefined]);
});
