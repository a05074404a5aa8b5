import './look.css';
import { clamp } from '../../../clamp.ts';
import { type Html, html, verbatim } from '../../shell/html.ts';
import { show } from '../../shell/page.ts';
import { screenSignal } from '../../shell/screen.ts';

// A line chart of one or two people. Each element carries its own look, so that it prints as it shows, and the root
// carries all that the read-out needs.

export interface TrendSeries {
  k: 'me' | 'you';
  name: string;
  v: readonly number[];
}

interface TrendData {
  x0: number;
  x1: number;
  full: readonly string[];
  s: readonly TrendSeries[];
}

/* --- drawing; all measures are units of the view box --- */

const WIDTH = 340;
const [TOP, BOTTOM] = [20, 150];
/** The least distance between the names at the ends of two lines. */
const NAME_ROOM = 13;
/** Above a dot, as high as its value and another dot are together. */
const VALUE_ROOM = 24;

const COLOUR = { me: 'var(--cn-me,#f2650a)', you: 'var(--cn-you,#3182f6)' };
const FAINT = 'var(--ink-3,#8b95a1)';
const AXIS = `font:500 10px sans-serif;fill:${FAINT}`;
const VALUE =
  'font:700 11px sans-serif;fill:var(--ink,#191f28);paint-order:stroke;stroke:var(--card,#fff);stroke-width:3px;stroke-linejoin:round';
const NAME = 'font:700 10.5px sans-serif;fill:var(--ink-2,#4e5968)';

const at = (measure: number): string => measure.toFixed(1);

const label = (x: number, y: number, anchor: string, look: string, words: string | number): Html =>
  html`<text x="${at(x)}" y="${at(y)}" text-anchor="${anchor}" style="${look}">${words}</text>`;

/** Of two equal ones the second gives way. */
function apart([first, second]: number[]): number[] {
  return first! <= second!
    ? [first!, Math.max(second!, first! + NAME_ROOM)]
    : [Math.max(first!, second! + NAME_ROOM), second!];
}

/** `xl` are the labels of the axis, `full` those of the read-out. */
export function trendSvg(xl: readonly string[], full: readonly string[], series: readonly TrendSeries[]): Html {
  const two = series.length > 1;
  const [x0, x1] = [30, two ? 282 : 324];
  const values = series.flatMap(({ v }) => v);
  const lo = Math.floor((Math.min(...values) - 2) / 10) * 10;
  const hi = Math.ceil((Math.max(...values) + 2) / 10) * 10;
  const X = (i: number): number => x0 + (i / (xl.length - 1)) * (x1 - x0);
  const Y = (value: number): number => BOTTOM - ((value - lo) / (hi - lo)) * (BOTTOM - TOP);
  const ends = two && apart(series.map(({ v }) => Y(v.at(-1)!)));

  const grid = Array.from({ length: (hi - lo) / 10 + 1 }, (_, step) => lo + 10 * step).map(
    value =>
      html`<line x1="${x0}" x2="${x1}" y1="${at(Y(value))}" y2="${at(Y(value))}" style="stroke:var(--line,#e5e8eb);stroke-width:1"/>${label(x0 - 6, Y(value) + 3.5, 'end', AXIS, value)}`,
  );

  function line({ k, name, v }: TrendSeries, place: number): Html {
    const path = v.map((value, i) => `${i ? 'L' : 'M'}${at(X(i))} ${at(Y(value))}`).join('');
    const marks = v.map(
      (value, i) =>
        html`<circle cx="${at(X(i))}" cy="${at(Y(value))}" r="4" style="fill:${COLOUR[k]};stroke:var(--card,#fff);stroke-width:2"/>`,
    );
    return html`<path d="${path}" style="fill:none;stroke:${COLOUR[k]};stroke-width:2;stroke-linejoin:round;stroke-linecap:round${place > 0 && ';stroke-dasharray:5 4'}"/>
      ${marks}
      ${ends && label(x1 + 9, ends[place]! + 4, 'start', NAME, [...name].slice(0, 5).join(''))}`;
  }

  /** The first one's best value, under its dot where the other's dot is close above. */
  function peak([first, other]: readonly TrendSeries[]): Html {
    const { v } = first!;
    const highest = Math.max(...v);
    const i = v.indexOf(highest);
    const room = other ? Y(highest) - Y(other.v[i]!) : 0;
    return label(X(i), Y(highest) + (room > 0 && room < VALUE_ROOM ? 17 : -9), 'middle', VALUE, highest);
  }

  const data: TrendData = { x0, x1, full, s: series };
  return html`<svg class="cnsvg" viewBox="0 0 ${WIDTH} 176" role="img" aria-label="${series.map(({ name }) => name).join(' · ')}" data-cn="${JSON.stringify(data)}">
    ${grid}${xl.map((words, i) => label(X(i), BOTTOM + 16, 'middle', AXIS, words))}
    <line class="cn-x" y1="${TOP - 6}" y2="${BOTTOM}" display="none" style="stroke:${FAINT};stroke-width:1"/>${series.map(line)}${peak(series)}</svg>`;
}

/** A series by its colour and name. */
export const seriesKey = ({ k, name }: TrendSeries, value?: number): Html =>
  html`<span><i class="cn-dot ${k}"></i>${verbatim(name)} ${value}</span>`;

/* --- reading it out --- */

function cnPoint({ target, clientX }: PointerEvent): void {
  const chart = (target as Element).closest?.<SVGElement>('.cnsvg');
  if (!chart) return;
  const { x0, x1, full, s }: TrendData = JSON.parse(chart.dataset.cn!);
  const { left, width } = chart.getBoundingClientRect();
  const last = full.length - 1;
  const i = clamp(Math.round(((((clientX - left) / width) * WIDTH - x0) / (x1 - x0)) * last), 0, last);

  const cursor = chart.querySelector('.cn-x')!;
  cursor.removeAttribute('display');
  for (const end of ['x1', 'x2']) cursor.setAttribute(end, at(x0 + (i / last) * (x1 - x0)));
  const readOut = chart.parentElement!.querySelector('.cn-read');
  if (readOut) show(readOut, html`<b>${full[i]}</b> ${s.map(one => seriesKey(one, one.v[i]))}`);
}

/** Serves all charts of the screen until it is left. */
export function watchTrends(): void {
  const signal = screenSignal();
  const moved = (event: PointerEvent): unknown => (event.buttons || event.pointerType === 'mouse') && cnPoint(event);
  document.addEventListener('pointerdown', cnPoint, { signal });
  document.addEventListener('pointermove', moved, { signal });
}
