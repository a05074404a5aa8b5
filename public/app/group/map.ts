import { type ChartResult, STEM_HANJA } from '../../engine/manse.ts';
import { dayElement, type MatchResult, matchOf } from '../../fortune.ts';
import { type Person, sajuOf } from '../shell/person.ts';
import { firstLetters } from '../shell/typeset.ts';

/* --- who matches whom --- */

export interface GroupPair {
  /** Places in the list of members, the lower first. */
  i: number;
  j: number;
  s: number;
  /** As member `i` sees it. */
  m: MatchResult;
}

export interface GroupMap {
  rs: ChartResult[];
  /** The best first; equal ones in the order of the members. */
  pairs: GroupPair[];
}

export function grpCalc(members: readonly Person[]): GroupMap {
  const rs = members.map(sajuOf);
  const pairs = rs.flatMap((first, i) =>
    rs.slice(i + 1).map((second, later): GroupPair => {
      const m = matchOf(first, second);
      return { i, j: i + 1 + later, s: m.score, m };
    }),
  );
  return { rs, pairs: pairs.sort((a, b) => b.s - a.s) };
}

export const grpLv = (score: number): 0 | 1 | 2 => (score >= 85 ? 0 : score >= 72 ? 1 : 2);

/* --- where it all stands, for the screen's drawing and the poster alike --- */

export type Point = [x: number, y: number];

/** The side of the square in which the map is laid out. */
export const MAP_SIDE = 340;

/** By element; the same in every look, since they leave the app in pictures. */
const EL_HEX = ['#3cc78a', '#ff6b6b', '#f2b544', '#c3c8d6', '#5b8cff'];

/** On a circle in the middle of a square, clockwise from the top. */
export const grpPos = (n: number, side: number, radius: number): Point[] =>
  Array.from({ length: n }, (_, k) => {
    const angle = (2 * Math.PI * k) / n;
    return [side / 2 + radius * Math.sin(angle), side / 2 - radius * Math.cos(angle)];
  });

export interface MapNode {
  at: Point;
  colour: string;
  hanja: string;
  name: string;
}

export interface MapLine {
  from: Point;
  to: Point;
  score: number;
  level: 0 | 1 | 2;
  /** Where the score is written. A crowded map shows only the best ones. */
  label?: Point;
}

function nodeName({ name }: Person): string {
  const start = firstLetters(name, 6);
  return start === name ? name : `${start.trimEnd()}…`;
}

/** Parts of a line's length, the middle first. */
const PLACES = [0.5, 0.42, 0.58, 0.35, 0.65, 0.28, 0.72, 0.24, 0.76];
/** Distances from a line, away from the centre, where no other line runs. */
const ASIDE = [0, 12, 24, 36];

/**
 * Lines through the centre share their middle, and others have a name on it: there the score moves along its line,
 * and beside it where a name covers all of a short one.
 */
function labelPlace([x0, y0]: Point, [x1, y1]: Point, nodes: MapNode[], taken: Point[]): Point {
  const clear = ([x, y]: Point): boolean =>
    taken.every(([tx, ty]) => Math.hypot(x - tx, y - ty) > 26) &&
    nodes.every(({ at: [nx, ny] }) => Math.hypot(x - nx, y - ny) > 36) &&
    nodes.every(({ at: [nx, ny] }) => Math.abs(x - nx) > 40 || Math.abs(y - ny - 39) > 19);
  const [dx, dy] = [x1 - x0, y1 - y0];
  const outward = dx * (y0 - MAP_SIDE / 2) > dy * (x0 - MAP_SIDE / 2) ? 1 : -1;
  const places = ASIDE.map(distance => (outward * distance) / Math.hypot(dx, dy)).flatMap(aside =>
    PLACES.map((part): Point => [x0 + dx * part - dy * aside, y0 + dy * part + dx * aside]),
  );
  return places.find(clear) ?? places[0]!;
}

/** The lines come in the order of drawing: the weakest first, the best on top. */
export function grpLayout(members: readonly Person[], { rs, pairs }: GroupMap): { nodes: MapNode[]; lines: MapLine[] } {
  const nodes = grpPos(rs.length, MAP_SIDE, rs.length <= 3 ? 100 : 118).map((at, i) => ({
    at,
    colour: EL_HEX[dayElement(rs[i]!)]!,
    hanja: STEM_HANJA[rs[i]!.pillars.day.stem]!,
    name: nodeName(members[i]!),
  }));
  // A score on the centre would not tell to which of the crossing lines it belongs.
  const taken: Point[] = rs.length > 3 ? [[MAP_SIDE / 2, MAP_SIDE / 2]] : [];
  const lines = pairs.map(({ i, j, s }) => {
    const line: MapLine = { from: nodes[i]!.at, to: nodes[j]!.at, score: s, level: grpLv(s) };
    if (rs.length > 5 && line.level > 0) return line;
    const label = labelPlace(line.from, line.to, nodes, taken);
    taken.push(label);
    return { ...line, label };
  });
  return { nodes, lines: lines.reverse() };
}
