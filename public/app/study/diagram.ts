import { type Html, html } from '../shell/html.ts';
import { EL_CLASS } from '../shell/icons.ts';
import { NAMES } from '../shell/language.ts';
import { elSub } from '../shell/names.ts';
import { learn } from './texts.ts';

type Point = readonly [x: number, y: number];

/** Wood to water clockwise, with fire on top. */
const NODES = [198, 270, 342, 54, 126].map((degrees): Point => {
  const angle = (degrees * Math.PI) / 180;
  return [150 + 100 * Math.cos(angle), 142 + 100 * Math.sin(angle)];
});

/** Control is drawn in the colour of fire. */
type Kind = 'gen' | 'fire';

/** From one node towards another, ending `gap` before the centre of each. */
function arrow([x1, y1]: Point, [x2, y2]: Point, gap: number, kind: Kind): Html {
  const share = gap / Math.hypot(x2 - x1, y2 - y1);
  const [dx, dy] = [(x2 - x1) * share, (y2 - y1) * share];
  const [ax, ay, bx, by] = [x1 + dx, y1 + dy, x2 - dx, y2 - dy].map(at => at.toFixed(1));
  return html`<line class="${kind}" x1="${ax}" y1="${ay}" x2="${bx}" y2="${by}" marker-end="url(#to-${kind})"/>`;
}

const head = (kind: Kind): Html =>
  html`<marker id="to-${kind}" class="${kind}" viewBox="0 0 10 10" refX="9" refY="5" markerWidth="7" markerHeight="7" orient="auto-start-reverse"><path d="M0 0L10 5L0 10z"/></marker>`;

/** How the five elements generate and control each other. */
export function ohengSvg(): Html {
  const arrows = (step: number, gap: number, kind: Kind) =>
    NODES.map((node, i) => arrow(node, NODES[(i + step) % 5]!, gap, kind));
  return html`<svg class="cycle" viewBox="0 0 300 285" role="img" aria-label="${learn().ex.diagramTitle}">
    <defs>${head('gen')}${head('fire')}</defs>${arrows(1, 35, 'gen')}${arrows(2, 37, 'fire')}
    ${NODES.map(node)}</svg>`;
}

/** An element's character over its name; the character takes the middle where both are the same. */
function node([x, y]: Point, el: number): Html {
  const name = elSub(el);
  const text = (words: string, below: number, kind = '') =>
    html`<text class="${kind}" x="${x.toFixed(1)}" y="${(y + below).toFixed(1)}">${words}</text>`;
  return html`<g class="${EL_CLASS[el]}"><circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="30"/>
    ${text(NAMES.elementHanja[el]!, name ? 3 : 8, 'hj')}${name && text(name, 19)}</g>`;
}
