import { cos, sin } from '../../angles.ts';
import { type Html, html } from '../shell/html.ts';
import { $ } from '../shell/page.ts';
import { ttiTexts } from './texts.ts';

const CENTRE = 130;
const RADIUS = 120;
const SLICE = 45;

/** Angles run clockwise from the right. */
const point = (angle: number, radius: number): string[] =>
  [cos(angle), sin(angle)].map(part => (CENTRE + radius * part).toFixed(1));

function slice(label: string, i: number): Html {
  const middle = i * SLICE - 90;
  const [from, to] = [middle - SLICE / 2, middle + SLICE / 2].map(angle => point(angle, RADIUS).join(' '));
  const [x, y] = point(middle, 0.66 * RADIUS);
  return html`<path class="${i % 2 ? 'odd' : 'even'}" d="M${CENTRE} ${CENTRE}L${from}A${RADIUS} ${RADIUS} 0 0 1 ${to}Z"/><text x="${x}" y="${y}">${label}</text>`;
}

function bulb(_: unknown, i: number): Html {
  const [x, y] = point(15 * i, 125);
  return html`<circle class="bulb ${i % 2 ? 'odd' : 'even'}" cx="${x}" cy="${y}" r="2.6"/>`;
}

/** At rest the first slice stands under the pointer. */
export function wheelSvg(): Html {
  const { title, slices } = ttiTexts().LUCKY;
  return html`<svg id="luckywheel" viewBox="0 0 260 260" role="img" aria-label="${title}">
    <circle class="rim" cx="${CENTRE}" cy="${CENTRE}" r="128"/>${slices.map(slice)}${Array.from({ length: 24 }, bulb)}
    <circle class="rim" cx="${CENTRE}" cy="${CENTRE}" r="26"/><text class="hub" x="${CENTRE}" y="138">八</text></svg>`;
}

/** Turns the wheel for `duration` milliseconds. Once it stands, its words swing upright by the shorter way. */
export function turnWheel(angle: number, duration: number): void {
  const wheel = $('#luckywheel')!;
  wheel.animate(
    { rotate: ['0deg', `${angle}deg`] },
    { duration, easing: 'cubic-bezier(.15, .7, .12, 1)', fill: 'forwards' },
  );
  const upright = 360 * Math.round(angle / 360) - angle;
  for (const word of wheel.querySelectorAll('text'))
    word.animate(
      { rotate: `${upright}deg` },
      { delay: duration, duration: duration / 10, easing: 'ease-out', fill: 'forwards' },
    );
}
