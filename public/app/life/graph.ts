import { clamp } from '../../clamp.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { $, show } from '../shell/page.ts';
import { LAST_AGE, LIFE_SERIES, type LifeFlow, type Scores, type Series, scoresOf } from './flow.ts';

// The chart of a life. All lengths are in units of its view box, which is stretched to the width of the card.

const WIDTH = 340;
const HEIGHT = 218;
const PLOT = { left: 30, right: 290, top: 18, bottom: 192 };
/** Between two names at the end of their lines. */
const LABEL_ROOM = 13;

const round = (n: number): string => n.toFixed(1);
const xOf = (age: number): number => PLOT.left + (age / LAST_AGE) * (PLOT.right - PLOT.left);

/** The tens between which all lines lie, with three points of room at least. */
export function rangeOf({ sm }: LifeFlow): { lo: number; hi: number } {
  const all = Object.values(sm).flat();
  return {
    lo: Math.floor((Math.min(...all) - 3) / 10) * 10,
    hi: Math.ceil((Math.max(...all) + 3) / 10) * 10,
  };
}

type Height = (score: number) => number;

const heightIn =
  ({ lo, hi }: ReturnType<typeof rangeOf>): Height =>
  score =>
    PLOT.bottom - ((score - lo) / (hi - lo)) * (PLOT.bottom - PLOT.top);

/** Moves names down that would stand in the one above; of equal ones the earlier series stays on top. */
export function spread(ends: Scores): Scores {
  const placed = { ...ends };
  let above = Number.NEGATIVE_INFINITY;
  for (const series of LIFE_SERIES.toSorted((a, b) => ends[a] - ends[b])) {
    above = Math.max(ends[series], above + LABEL_ROOM);
    placed[series] = above;
  }
  return placed;
}

/** The chart on the page and the age that the finger reads there. */
let lifeCur: { flow: LifeFlow; yOf: Height; age?: number } | null = null;

export function lifeSvg(flow: LifeFlow, nowAge: number, chosen: Series | 'all'): Html {
  const { sm, st } = flow;
  const { lo, hi } = rangeOf(flow);
  const yOf = heightIn({ lo, hi });
  lifeCur = { flow, yOf };
  const { left, right, top, bottom } = PLOT;

  const tens = Array.from({ length: (hi - lo) / 10 + 1 }, (_, i) => lo + 10 * i);
  const grid = tens.map(
    ten =>
      html`<path d="M${left} ${round(yOf(ten))}H${right}"/><text class="ten" x="24" y="${round(yOf(ten) + 3.5)}">${ten}</text>`,
  );
  const ages = [0, 20, 40, 60, 80, 100].map(age => html`<text x="${round(xOf(age))}" y="212">${age}</text>`);
  // The first is at ten at the latest, so that all ten lie on the chart.
  const turns = st ? Array.from({ length: 10 }, (_, i) => st.age + 10 * i) : [];
  const ticks = turns.map(age => html`<path class="turn" d="M${round(xOf(age))} 193l3.5 5h-7z"/>`);
  const now =
    nowAge >= 0 &&
    nowAge <= LAST_AGE &&
    html`<g class="now"><path d="M${round(xOf(nowAge))} 12V${bottom}"/><text x="${round(xOf(nowAge))}" y="10">${L.LIFE.now(nowAge)}</text></g>`;
  const names = spread(scoresOf(series => yOf(sm[series].at(-1)!)));
  const lines = LIFE_SERIES.map(series => {
    const points = sm[series].map((score, age) => `${round(xOf(age))} ${round(yOf(score))}`).join('L');
    const y = names[series];
    return html`<g class="series ${chosen !== 'all' && chosen !== series && 'dim'}" style="--s:var(--${series})"><path d="M${points}"/>
      <circle cx="297" cy="${round(y)}" r="3.5"/><text x="303" y="${round(y + 4)}">${L.LIFE.series[series]}</text></g>`;
  });
  const cross = html`<g class="cross" hidden><path d="M0 ${top}V${bottom}"/>${LIFE_SERIES.map(
    series => html`<circle r="4.5" style="--s:var(--${series})"/>`,
  )}</g>`;
  return html`<svg class="life" viewBox="0 0 ${WIDTH} ${HEIGHT}" role="img" aria-label="${L.LIFE.title}">
    ${grid}${ages}${ticks}${now}${lines}${cross}<rect x="${left}" y="8" width="${right - left}" height="${bottom - 8}"/></svg>`;
}

/** Four scores, each behind the colour of its series. */
export const marks = (scores: Scores): Html =>
  html`<span class="marks">${LIFE_SERIES.map(
    series => html`<span style="--s:var(--${series})"><i>${L.LIFE.series[series]}</i> <b>${scores[series]}</b></span>`,
  )}</span>`;

/** What the lines say of one age. */
export const ageMarks = ({ by, sm }: LifeFlow, age: number): Html =>
  html`<b>${L.LIFE.age(age, by + age)}</b>${marks(scoresOf(series => sm[series][age]!))}`;

/** Reads the age under the finger. */
function lifePoint({ target, clientX }: PointerEvent): void {
  const chart = target instanceof Element && target.closest('.life');
  if (!chart || !lifeCur) return;
  const { flow, yOf } = lifeCur;
  const { left, width } = chart.getBoundingClientRect();
  const x = ((clientX - left) / width) * WIDTH;
  const share = (x - PLOT.left) / (PLOT.right - PLOT.left);
  const age = clamp(Math.round(share * LAST_AGE), 0, LAST_AGE);
  if (age === lifeCur.age) return;
  lifeCur.age = age;

  const cross = chart.querySelector('.cross')!;
  cross.removeAttribute('hidden');
  cross.setAttribute('transform', `translate(${round(xOf(age))})`);
  for (const [i, dot] of cross.querySelectorAll('circle').entries())
    dot.setAttribute('cy', round(yOf(flow.sm[LIFE_SERIES[i]!][age]!)));
  show($('.lifeage')!, ageMarks(flow, age));
}

/** A mouse reads by hovering, a finger while it is down. */
export function followPointer(signal: AbortSignal): void {
  document.addEventListener('pointerdown', lifePoint, { signal });
  document.addEventListener(
    'pointermove',
    event => (event.buttons || event.pointerType === 'mouse') && lifePoint(event),
    { signal },
  );
}
