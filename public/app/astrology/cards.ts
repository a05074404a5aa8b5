import { type Shares, sharesOf, signOf } from '../../features.ts';
import type { BodyPosition, NatalChart } from '../../natal.ts';
import { type Html, html, type Piece } from '../shell/html.ts';
import { NAMES } from '../shell/language.ts';
import { ARROW, apart } from '../shell/parts.ts';
import { glyph, SIGN_ORDER, signLabel } from './symbols.ts';
import { natalTexts } from './texts.ts';

// What a natal chart says, card by card.

const LISTED_ASPECTS = 7;

/** In a report the section's own title stands above the card. */
type Headed = boolean;

/** `foot` closes the card. */
export function big3Card({ P, ang, ascSign }: NatalChart, headed: Headed = true, foot?: Html): Html {
  const { ASTRO } = natalTexts();
  const [sun, moon] = ASTRO.planets;
  const tile = (label: string, what: string, sign: number | null, line: (sign: number) => string): Html =>
    html`<li><small>${label} · ${what}</small><b>${sign === null ? '—' : signLabel(sign)}</b>
      ${sign !== null && html`<p>${line(sign)}</p>`}</li>`;
  const top = ang && signOf(ang.mc);
  return html`<section class="card">${headed && html`<h2>${ASTRO.big3}</h2>`}<ul class="as-three">
      ${tile(sun.n, sun.what, P[0]!.sign, sign => sun.line[sign]!)}${tile(moon.n, moon.what, P[1]!.sign, sign => moon.line[sign]!)}
      ${tile(ASTRO.asc, ASTRO.ascWhat, ascSign, sign => ASTRO.ascLine(ASTRO.style[sign]!))}</ul>
    ${top !== null && html`<p class="tip">${ASTRO.mc} · ${signLabel(top)} — ${ASTRO.mcLine(NAMES.signs[top]!)}</p>`}${foot}</section>`;
}

export function planetsCard({ P }: NatalChart): Html {
  const { ASTRO } = natalTexts();
  const planetRow = ({ sign, deg, house, retro }: BodyPosition, body: number): Html => {
    const { n, g, line } = ASTRO.planets[body]!;
    const place = [n, `${NAMES.signs[sign]} ${ASTRO.deg(deg)}`, ...(house ? [ASTRO.inHouse(house)] : [])];
    return html`<button class="row" data-natal="${body}">${glyph(g, 'disc-g')}<span>
      <b>${apart(place.join(' · '))} ${retro && html`<em class="tag">${ASTRO.retro}</em>`}</b>
      <small>${line[sign]}</small></span>${ARROW}</button>`;
  };
  return html`<section class="card list"><h2>${ASTRO.sec.planets}</h2>${P.map(planetRow)}</section>`;
}

const bars = ({ bars: all, strong }: Shares, labels: string[], subs?: string[]): Html =>
  html`<div class="bars as-bars">${all.map(
    ({ fill, share }, i) =>
      html`<div class="bar ${i === strong && 'strong'}" title="${labels[i]} ${share}%"><span>${labels[i]}${subs && html`<small>${subs[i]}</small>`}</span>
        <span class="track"><i style="inline-size:${fill}%"></i></span><span>${share}%</span></div>`,
  )}</div>`;

const verdict = (label: Piece, name: Piece, line: Piece): Html =>
  html`<p class="as-verdict"><b>${label} · ${name}</b>${line}</p>`;

export function balanceCard({ el, md }: NatalChart, headed: Headed = true): Html {
  const { ASTRO } = natalTexts();
  const [elements, modes] = [sharesOf(el), sharesOf(md)];
  const { strong, weak } = elements;
  return html`<section class="card">${headed && html`<h2>${ASTRO.sec.balance}</h2>`}${bars(elements, ASTRO.elements)}
    ${verdict(ASTRO.strong, ASTRO.elements[strong], ASTRO.elLine[strong])}
    ${weak !== null && verdict(ASTRO.weak, ASTRO.elements[weak], ASTRO.elLow[weak])}
    ${bars(modes, ASTRO.modes, ASTRO.modeWhat)}
    ${verdict(ASTRO.modes[modes.strong], ASTRO.modeWhat[modes.strong], ASTRO.modeLine[modes.strong])}
    <p class="fine">${ASTRO.eastWest}</p></section>`;
}

/** The closest aspects of a chart, or all those of one body, told from its side. */
export function aspectRows({ asp }: NatalChart, body?: number): Html {
  const { ASTRO } = natalTexts();
  const whole = body === undefined;
  const listed = whole ? asp.slice(0, LISTED_ASPECTS) : asp.filter(({ a, b }) => a === body || b === body);
  const rows = listed.map(({ a, b, k, off }, i) => {
    const [near, far] = b === body ? [ASTRO.planets[b]!, ASTRO.planets[a]!] : [ASTRO.planets[a]!, ASTRO.planets[b]!];
    const [name, symbol, meaning] = ASTRO.asp[k];
    const told = listed.slice(0, i).some(earlier => earlier.k === k);
    return html`<li class="row"><span class="as-trio">${glyph(near.g)}${glyph(symbol, k)}${glyph(far.g)}</span><span>
      <b>${apart(`${whole ? ASTRO.aspPair(near.n, far.n) : far.n} · ${name}`)}</b>
      <small>${apart([`${near.what} × ${far.what}`, ...(whole && told ? [] : [meaning]), ...(whole ? [ASTRO.orb(off)] : [])].join(' · '))}</small></span></li>`;
  });
  return rows.length ? html`<ul class="as-aspects">${rows}</ul>` : html`<p>${ASTRO.aspNone}</p>`;
}

/** None without a birth time. */
export function housesCard({ P, ascSign }: NatalChart, headed: Headed = true): Html | false {
  if (ascSign === null) return false;
  const { ASTRO } = natalTexts();
  const cell = (i: number): Html => {
    const inside = ASTRO.planets.filter((_, body) => P[body]!.house === i + 1);
    return html`<li><em>${i + 1}</em><b>${signLabel((ascSign + i) % 12)}</b><small>${ASTRO.houses[i]}</small>
      ${inside.length > 0 && html`<span role="img" aria-label="${inside.map(({ n }) => n).join(', ')}">${inside.map(({ g }) => glyph(g))}</span>`}</li>`;
  };
  return html`<section class="card">${headed && html`<h2>${ASTRO.sec.houses}</h2>`}<ul class="as-houses">${SIGN_ORDER.map(cell)}</ul></section>`;
}
