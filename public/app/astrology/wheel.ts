import { mod } from '../../engine/manse.ts';
import { spreadGlyphs, wheelPoint } from '../../features.ts';
import type { NatalChart } from '../../natal.ts';
import { type Html, html } from '../shell/html.ts';
import { NAMES } from '../shell/language.ts';
import { NG, SIGN_ORDER } from './symbols.ts';
import { natalTexts } from './texts.ts';

/** From the rim inward: the band of signs, that of houses, the glyphs, the circle of aspects. */
const R = { sky: 168, rim: 166, sign: 150, signs: 134, house: 124, houses: 114, glyph: 96, aspects: 76, axis: 62 };

const f1 = (n: number): string => n.toFixed(1);

/** The sky of a birth, drawn round the origin, with the ascendant or else 0° Aries at the left. */
export function natalWheel({ P, ang, ascSign, asp }: NatalChart): Html {
  const { planets, sec } = natalTexts().ASTRO;
  const at = (lon: number, radius: number): string[] => wheelPoint(lon, radius, ang?.asc ?? 0).map(f1);
  const xy = (lon: number, radius: number): string => at(lon, radius).join(' ');
  const spoke = (lon: number, from: number, to: number): string => `M${xy(lon, from)}L${xy(lon, to)}`;
  const path = (look: string, strokes: string[]): Html => html`<path class="${look}" d="${strokes.join('')}"/>`;
  const circle = (look: string, radius: number, [x, y]: string[] = ['0', '0']): Html =>
    html`<circle class="${look}" cx="${x}" cy="${y}" r="${radius}"/>`;
  const text = (look: string, words: string | number, [x, y]: string[]): Html =>
    html`<text class="${look}" x="${x}" y="${y}">${words}</text>`;
  const cusps = (from: number, to: number): string[] => SIGN_ORDER.map(sign => spoke(30 * sign, from, to));

  const signs = [
    path('edge', cusps(R.rim, R.signs)),
    SIGN_ORDER.map(sign => text('sign', NG(NAMES.signSymbols[sign]!), at(30 * sign + 15, R.sign))),
  ];
  const houses = ascSign !== null && [
    circle('thin', R.houses),
    path('thin', cusps(R.signs, R.houses)),
    SIGN_ORDER.map(sign => text('house', mod(sign - ascSign, 12) + 1, at(30 * sign + 15, R.house))),
  ];
  const ticks = Array.from({ length: 72 }, (_, i) => 5 * i)
    .filter(lon => lon % 30)
    .map(lon => spoke(lon, R.signs, R.signs - (lon % 10 ? 3 : 5)));
  const aspects = asp
    .filter(({ k }) => k !== 'conj')
    .map(({ a, b, k }) =>
      path(k === 'trine' || k === 'sext' ? 'harm' : 'tens', [
        `M${xy(P[a]!.lon, R.aspects)}L${xy(P[b]!.lon, R.aspects)}`,
      ]),
    );
  const axis = (label: string, lon: number) => [
    path('axis', [spoke(lon, R.aspects, R.signs)]),
    text('axis-name', label, at(lon, R.axis)),
  ];
  const bodies = spreadGlyphs(P.map(({ lon }) => lon)).map(({ lon: spread, reach: [from, to] }, body) => {
    const { lon } = P[body]!;
    const { n, g } = planets[body]!;
    // The round highlights of close bodies overlap, so a wedge of the wheel takes the tap.
    const wedge = `${spoke(from, R.axis, R.signs)}L${xy(to, R.signs)}L${xy(to, R.axis)}Z`;
    return html`${path('mark', [spoke(lon, R.houses, R.houses - 6)])}${circle('dot', 2.2, at(lon, R.aspects))}
      <g class="body" role="button" tabindex="0" aria-label="${n}" data-natal="${body}">${path('reach', [wedge])}
      ${circle('hit', 12.5, at(spread, R.glyph))}${text(body < 2 ? 'light' : '', NG(g), at(spread, R.glyph))}</g>`;
  });

  return html`<svg class="nw" viewBox="-170 -170 340 340" role="group" aria-label="${sec.wheel}">
    <g aria-hidden="true">${circle('sky', R.sky)}${circle('edge', R.rim)}${circle('edge', R.signs)}${circle('thin', R.aspects)}
    ${signs}${houses}${path('thin', ticks)}${aspects}${ang && [axis('ASC', ang.asc), axis('MC', ang.mc)]}</g>
    ${bodies}${circle('dot', 3)}</svg>`;
}

export function wheelLegend(): Html {
  const { harm, tens } = natalTexts().ASTRO.legend;
  return html`<p class="nw-legend"><span class="harm">${harm}</span><span class="tens">${tens}</span></p>`;
}

/** A drawing has no buttons of its own, so its planets learn their two keys here. */
export function pressPlanet(event: KeyboardEvent): void {
  const planet = event.target as Element;
  if (!planet.matches('.nw .body') || !['Enter', ' '].includes(event.key)) return;
  event.preventDefault();
  planet.dispatchEvent(new MouseEvent('click', { bubbles: true }));
}
