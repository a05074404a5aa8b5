import './look.css';

import { type Html, html } from '../shell/html.ts';
import { NAMES } from '../shell/language.ts';

/** The variation selector keeps a phone from drawing the symbol as an emoji. */
export const NG = (glyph: string): string => `${glyph}\ufe0e`;

/** A symbol that only repeats the name beside it. */
export const glyph = (symbol: string, look = ''): Html =>
  html`<span class="as-g ${look}" aria-hidden="true">${NG(symbol)}</span>`;

export const signGlyph = (sign: number, look = ''): Html => glyph(NAMES.signSymbols[sign]!, look);

export const signLabel = (sign: number): Html => html`${signGlyph(sign)}\u00a0${NAMES.signs[sign]}`;

export const SIGN_ORDER = Array.from({ length: 12 }, (_, sign) => sign);
