// The back of a card, drawn. It lies under the photograph of the back and shows when that is missing.

const [X, Y] = [56, 92];

const point = (x: number, y: number, radius: number, degrees: number): string => {
  const angle = (degrees * Math.PI) / 180;
  return `${(x + radius * Math.cos(angle)).toFixed(1)} ${(y + radius * Math.sin(angle)).toFixed(1)}`;
};

const times = (count: number, make: (i: number) => string): string =>
  Array.from({ length: count }, (_, i) => make(i)).join('');

const star = (x: number, y: number, radius: number): string =>
  `${times(8, i => `${i ? 'L' : 'M'}${point(x, y, i % 2 ? 0.38 * radius : radius, 45 * i - 90)}`)}Z`;

/** Each with its twin on the other side of the centre. */
const STARS = [
  [24, 34, 4],
  [88, 34, 4],
  [56, 22, 2.6],
  [18, 92, 2.6],
  [36, 60, 2.6],
  [76, 60, 2.6],
] as const;

function t5BackSvg(): string {
  const rays = times(32, i => `M${point(X, Y, 13, 11.25 * i)}L${point(X, Y, i % 2 ? 27 : 35, 11.25 * i)}`);
  const petals = times(8, i => `<path d="M56 92Q61 72 56 52Q51 72 56 92" transform="rotate(${45 * i} 56 92)"/>`);
  const stars = STARS.map(([x, y, radius]) => star(x, y, radius) + star(2 * X - x, 2 * Y - y, radius)).join('');
  const circle = (radius: number, line: number, more = ''): string =>
    `<circle cx="56" cy="92" r="${radius}" stroke-width="${line}" ${more}/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 112 184">
<radialGradient id="g" r="60%"><stop stop-color="#2c1f55"/><stop offset="1" stop-color="#120d24"/></radialGradient>
<rect width="112" height="184" rx="8" fill="url(#g)"/>
<g fill="none" stroke="#d8b25a" stroke-width=".6">
<rect x="4" y="4" width="104" height="176" rx="6" stroke-width="1.6"/><rect x="8.5" y="8.5" width="95" height="167" rx="4"/>
<path stroke-width=".9" d="M8.5 22Q22 22 22 8.5M103.5 22Q90 22 90 8.5M8.5 162Q22 162 22 175.5M103.5 162Q90 162 90 175.5"/>
<path stroke-width=".8" d="M56 10l6 8-6 8-6-8zM56 158l6 8-6 8-6-8z"/>
${circle(42, 0.7)}${circle(38, 0.5, 'stroke-dasharray="2 2"')}<path stroke-width=".7" d="${rays}"/>${petals}
${circle(12, 1.1)}${circle(9, 0.6, 'fill="#3a2770"')}</g>
<path fill="#d8b25a" d="${star(X, Y, 7.5)}${stars}"/></svg>`;
}

// By a short address: a style variable is parsed again for every element that uses it.
const address = URL.createObjectURL(new Blob([t5BackSvg()], { type: 'image/svg+xml' }));
document.documentElement.style.setProperty('--t5back', `url("${address}")`);
