import { clamp } from '../../clamp.ts';
import type { Label, LineDrawing, Point, Size } from '../../vision.ts';
import { type Html, html } from '../shell/html.ts';
import { addressOf } from './surface.ts';
import { words } from './texts.ts';

/** Seconds from one part to the next, and for all of them: soon after, the reading scrolls into view. */
const [STEP, ALL_DRAWN] = [0.12, 1.8];

const n = (value: number): string => value.toFixed(1);
const xy = ({ x, y }: Point): string => `${n(x)} ${n(y)}`;

/** In ems, roughly: Korean and Japanese letters are square. */
const widthOf = (text: string): number => [...text].reduce((sum, letter) => sum + (letter < '\u0100' ? 0.6 : 1), 0);

/** The inside of the drawing that lies over a photo of this size. Its parts come in one after the other. */
export function rdSvg({ lines, curves = [], paths = [], moles = [], dots, texts, img }: LineDrawing, size: Size): Html {
  const [stroke, font] = [Math.max(2, size.width / 230), Math.round(Math.max(14, size.width / 30))];
  const step = Math.min(STEP, ALL_DRAWN / [lines, curves, paths, moles, dots, texts].flat().length);
  let count = 0;
  const delay = (): Html => html`style="animation-delay:${(0.15 + step * count++).toFixed(2)}s"`;
  const path = (classes: string, course: string, weight: number): Html =>
    html`<path class="${classes}" d="M${course}" pathLength="1" stroke-width="${n(weight * stroke)}" ${delay()}/>`;
  const circle = (classes: string, { x, y }: Point, radius: number): Html =>
    html`<circle class="${classes}" cx="${n(x)}" cy="${n(y)}" r="${n(radius)}" stroke-width="${n(stroke)}" ${delay()}/>`;

  function label({ key, percent, anchor, x, y }: Label): Html {
    const text = percent === undefined ? words().lab[key] : `${words().lab[key]} ${percent}%`;
    const width = widthOf(text) * font;
    const left = anchor === 'middle' ? x - width / 2 : anchor === 'end' ? x - 3 * stroke - width : x + 3 * stroke;
    // A label beside a point near the rim moves in, or it would be cut off.
    const middle = clamp(left, stroke, size.width - stroke - width) + width / 2;
    const baseline = clamp(y, font, size.height - font / 2);
    return html`<text class="tx" x="${n(middle)}" y="${n(baseline)}" font-size="${font}" stroke-width="${n(font / 4)}" ${delay()}>${text}</text>`;
  }

  return html`${
    img &&
    html`<image class="rdfine" href="${addressOf(img.picture)}" width="${img.picture.width}" height="${img.picture.height}"
      transform="matrix(${img.M.map(value => value.toFixed(5)).join(' ')})"/>`
  }${[
    lines.map(([classes, ends]) => path(classes, ends.map(xy).join(' '), classes.includes('bone') ? 0.6 : 1)),
    curves.map(([classes, [start, control, end]]) => path(classes, `${xy(start)}Q${xy(control)} ${xy(end)}`, 1.4)),
    paths.map(([classes, points]) => path(classes, points.map(xy).join(' '), classes.includes('soft') ? 1.6 : 2.3)),
    moles.map(mole => circle('mole', mole, mole.r)),
    dots.map(dot => circle('dt', dot, 1.3 * stroke)),
    texts.map(label),
  ]}`;
}
