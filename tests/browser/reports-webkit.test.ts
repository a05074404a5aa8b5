/*
 * Makes the report PDF inside WebKit with the canvas method fillText wrapped, so that each drawn
 * piece leaves its text, position and font. The recorded gaps are then held against widths
 * measured in the same browser.
 */
import { known } from './app.ts';
import { order } from './orders.ts';
import { expect, test } from './webkit.ts';

type Piece = [text: string, x: number, y: number, font: string];

test('in a PDF from WebKit each word has the room that its own font takes', async ({ webkit }) => {
  test.setTimeout(240_000);
  await webkit.open({ state: known({ orders: [order('qz1', 'all')] }), route: 'more' });
  const gaps = await webkit.run(async () => {
    const drawn: Piece[] = [];
    const { fillText } = CanvasRenderingContext2D.prototype;
    CanvasRenderingContext2D.prototype.fillText = function (text, x, y) {
      drawn.push([text, x, y, this.font]);
      fillText.call(this, text, x, y);
    };
    await (window as unknown as { __makePdf(key: string): Promise<string> }).__makePdf('qz1.tti');
    const ruler = document.createElement('canvas').getContext('2d')!;
    return drawn.flatMap(([text, x, y, font], i) => {
      const next = drawn[i + 1];
      // Only Hangul words of three or more letters count, and only when a space follows at the
      // same height, since its x shows the room the word got.
      if (!/^[가-힣]{3,}$/.test(text) || next?.[0] !== ' ' || next[2] !== y) return [];
      ruler.font = font;
      return next[1] - x - ruler.measureText(text).width;
    });
  });
  // Math.max of an empty list is -Infinity and would pass the next check.
  expect(gaps.length).toBeGreaterThan(100);
  expect(Math.max(...gaps.map(Math.abs))).toBeLessThan(1.5);
});
