// What reports are printed on: mulberry paper, covers pressed with a pattern as old Korean books were, and the seal.
// A sheet is 794 × 1123. Each element has one motif, drawn in lines around the origin within a radius of 40.
import { backdrop, fade, fill, group, move, stroke } from '../kit/draw.mjs';
import { around } from '../kit/emblems.mjs';
import { mix, paint } from '../kit/palette.mjs';
import { circle, curl, polygon } from '../kit/path.mjs';

export const SHEET = [794, 1123];
const [W, H] = SHEET;
/** Clear of a title plate of three lines. */
const ROUNDEL = [W / 2, 166];
const GOLD = '#d9b560';

const turns = (count, shape) => (colour, width) => Array.from({ length: count }, (_, i) => move(0, 0, stroke(shape, colour, width), 1, i * 360 / count));
const lines = (...shapes) => (colour, width) => shapes.map(shape => stroke(shape, colour, width));
const both = (...parts) => (colour, width) => parts.map(part => part(colour, width));
const blade = (x, y, dx, dy) => `M${x} ${y}q${dx * 0.4 + dy * 0.2} ${dy * 0.4 - dx * 0.2} ${dx} ${dy}q${-dx * 0.6 - dy * 0.2} ${-dy * 0.6 + dx * 0.2} ${-dx} ${-dy}`;
const swell = (x, y) => [17, 11, 5].map(r => `M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0`).join('');

export const ELEMENTS = {
  // bamboo
  wood: { cover: '#22382a', tint: '#2f5d3a', motif: lines('M-12 37V12M-5 37V12M-14 9.5h11M-12 7V-14M-5 7V-14M-14-16.5h11M-12-19V-36M-5-19V-36', blade(-2, -17, 30, -10), blade(-2, -15, 32, 13), blade(-2, 10, 27, 14), blade(-15, 8, -21, -17)) },
  // a plum blossom
  fire: { cover: '#4a1c22', tint: '#9a2f3a', motif: both(turns(5, 'M-10.5-14.5C-27-44 27-44 10.5-14.5M0-9V-21'), lines(circle(0, 0, 5))) },
  // peaks under the sun
  earth: { cover: '#3d2a18', tint: '#8a5a22', motif: lines('M-23 20Q-12-4-3-22Q0-26 3-22Q12-4 23 20M-15 1L-21-8Q-23-10-25-7L-37 14M17 6L23-2Q25-4 27-1L36 14M-11 20L0-5L11 20M-31 20H31M-20 28H20', circle(21, -23, 5.5)) },
  // linked coins
  metal: { cover: '#26282c', tint: '#3f4650', paper: '#f6f4ef', motif: both(turns(4, 'M0-34A34 34 0 0 0 34 0'), lines(circle(0, 0, 34), polygon(around(0, 0, 7, 4)))) },
  // waves
  water: { cover: '#1b2a44', tint: '#24456e', motif: lines(swell(0, -12), swell(-18, 7), swell(18, 7), swell(0, 27)) },
};

/** The same numbers between 0 and 1 at every rendering. */
const dice = seed => () => {
  seed = seed * 16807 % 2147483647;
  return seed / 2147483647;
};

function fibres(count, colour, opacity, seed) {
  const roll = dice(seed), near = reach => ((roll() - 0.5) * reach).toFixed(1);
  const hair = () => `M${(roll() * W).toFixed(1)} ${(roll() * H).toFixed(1)}c${[16, 16, 36, 36, 60, 60].map(near).join(' ')}`;
  return stroke(Array.from({ length: count }, hair).join(''), colour, 0.6, { opacity });
}

/** Where the pulp lies thicker. It repeats without a seam, as the paper does under a long section. */
const clouding = (colour, opacity) =>
  `<filter id="pulp" x="0" y="0" width="1" height="1"><feTurbulence type="fractalNoise" baseFrequency=".012" numOctaves="4" stitchTiles="stitch"/>
  <feComposite in="SourceGraphic" operator="in"/></filter><rect width="${W}" height="${H}" fill="${colour}" opacity="${opacity}" filter="url(#pulp)"/>`;

/** Calls `draw` at the points of a slanted grid. */
const lattice = (columns, rows, draw) => Array.from({ length: 2 * rows + 1 }, (_, row) => Array.from({ length: columns + 1 }, (_, column) =>
  draw((column + row % 2 / 2) * W / columns, row * H / rows / 2)));

/** How far a point lies towards the sheet's edge: 0 within the quiet middle, 1 at the edge. */
const outwards = (x, y, quiet) => Math.min(1, Math.max(0, (Math.max(Math.abs(2 * x / W - 1), Math.abs(2 * y / H - 1)) - quiet) / (1 - quiet)));

export const paper = ({ tint, motif, paper: ground = '#f3ecdd' }) => [
  backdrop(mix(ground, '#ffffff', 0.12)),
  clouding(mix(ground, tint, 0.5), 0.07),
  lattice(3, 4, (x, y) => move(x, y, group({ opacity: 0.045 }, motif(tint, 2.4)), 0.72)),
  fibres(260, '#ffffff', 0.45, 7),
  fibres(110, tint, 0.07, 11),
];

/** Five holes, sewn with the red thread. */
const binding = [
  fill(`M0 0h15v${H}h-15z`, '#000', { opacity: 0.22 }),
  stroke(`M14 70V${H - 70}${[0, 1, 2, 3, 4].map(i => `M0 ${70 + i * (H - 140) / 4}h14`).join('')}`, mix(paint.thread, '#000000', 0.15), 2.4),
];

const cloud = colour => [
  stroke(curl(0, -6, 13, { turn: 100, way: 1 }), colour, 1.6), stroke(curl(24, 0, 9, { turn: 100 }), colour, 1.6),
  stroke('M-14 8H40Q54 8 54 14T40 20H26Q18 20 18 25T28 30H84', colour, 1.6),
];

const roundel = (motif, colour, gilt) => move(...ROUNDEL, [
  stroke(circle(0, 0, 66), colour, 2), stroke(circle(0, 0, 60), colour, 0.8), move(0, 0, motif(colour, 1.7), 1.25),
  gilt && [
    around(0, 0, 75, 48).map(([x, y]) => fill(circle(x, y, 1.7), colour)), stroke(circle(0, 0, 84), colour, 0.8),
    [1, -1].map(way => group({ transform: `scale(${way} 1)` }, move(122, -4, cloud(colour), 1.15))),
  ],
]);

export function cover({ cover: ground, motif }, gilt) {
  const pressed = gilt ? GOLD : mix(ground, '#ffffff', 0.5);
  const diamond = polygon([[0, -H / 20], [W / 14, 0], [0, H / 20], [-W / 14, 0]]);
  const tile = (x, y) => move(x, y, group({ opacity: 0.03 + (gilt ? 0.2 : 0.13) * outwards(x, y, 0.55) }, stroke(diamond, pressed, 0.5), move(0, 0, motif(pressed, 2.4), 0.56)));
  return [
    backdrop(ground),
    fill(`M0 0H${W}V${H}H0z`, fade([[0, '#ffffff', 0.06], [1, '#000000', 0.2]], { to: [1, 1] })),
    clouding('#000000', 0.18),
    lattice(7, 10, tile),
    fibres(140, '#ffffff', 0.04, 5),
    fill(circle(...ROUNDEL, gilt ? 84 : 66), ground),
    roundel(motif, gilt ? GOLD : mix(ground, '#f4ead2', 0.55), gilt),
    gilt && stroke(`M17 17H${W - 17}V${H - 17}H17z`, GOLD, 2.5),
    binding,
  ];
}

/** 命, a life's allotment, as a seal cutter would square it; the ink has missed some of the stone. */
export const seal = () => [
  `<filter id="worn"><feTurbulence type="fractalNoise" baseFrequency=".09" numOctaves="3" result="stone"/><feDisplacementMap in="SourceGraphic" in2="stone" scale="5" result="cut"/>
  <feColorMatrix in="stone" values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 -14 0 0 0 10.7"/><feComposite in="cut" operator="in"/></filter>`,
  group({ filter: 'url(#worn)' },
    fill('M26 10H214q16 0 16 16V214q0 16-16 16H26q-16 0-16-16V26q0-16 16-16z', '#c22f2a'),
    stroke('M40 96V82Q40 70 56 65L120 38L184 65Q200 70 200 82V96M80 94H160M46 124H104V180H46zM136 204V124H194V172Q194 182 184 182H168', '#fbeedd', 13)),
];
