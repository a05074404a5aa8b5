import './drawing.css';

import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import type { Person } from '../shell/person.ts';
import { type GroupMap, grpLayout, MAP_SIDE, type MapLine, type MapNode, type Point } from './map.ts';

const [INK, NAME_ROOM] = ['#16102e', 16];

const short = (point: Point): string[] => point.map(part => part.toFixed(1));

function text(look: string, [x, y]: Point, below: number, words: string | number): Html {
  const [across, down] = short([x, y + below]);
  return html`<text class="${look}" x="${across}" y="${down}">${words}</text>`;
}

function line({ from, to, level }: MapLine, best: boolean): Html {
  const [[x1, y1], [x2, y2]] = [short(from), short(to)] as [string[], string[]];
  return html`<line class="grp-l${level} ${best && 'grp-top'}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}" stroke-linecap="round"/>`;
}

function node({ at, colour, hanja, name }: MapNode, i: number): Html {
  const [cx, cy] = short(at);
  return html`<g fill="${INK}"><circle cx="${cx}" cy="${cy}" r="25" fill="${colour}"/>${text('grp-hj', at, 8, hanja)}
    ${text('grp-name', at, 43, i ? name : `${name} ★`)}</g>`;
}

/** The first member is the one whom the map is for. */
export function grpSvg(members: readonly Person[], map: GroupMap): Html {
  const { nodes, lines } = grpLayout(members, map);
  return html`<svg class="grp-map" role="img" aria-label="${L.GROUP.title}" viewBox="0 0 ${MAP_SIDE} ${MAP_SIDE + NAME_ROOM}" stroke-linejoin="round">
    ${lines.map(one => line(one, one === lines.at(-1)))}
    ${lines.map(({ label, level, score }) => label && text(`grp-score grp-s${level}`, label, 4, score))}${nodes.map(node)}</svg>`;
}
