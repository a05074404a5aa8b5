import { type Html, html } from '../shell/html.ts';
import { UI } from '../shell/language.ts';

const CIRCLE = 2 * Math.PI * 44;

/** A score from 0 to 100; the size is in pixels. */
export const ring = (score: number, size = 112): Html =>
  html`<svg class="ring" role="img" aria-label="${score}${UI.points}" width="${size}" height="${size}" viewBox="0 0 100 100">
    <circle class="rt" cx="50" cy="50" r="44"/>
    <circle class="ra" cx="50" cy="50" r="44" stroke-dasharray="${((score / 100) * CIRCLE).toFixed(1)} ${CIRCLE.toFixed(1)}" transform="rotate(-90 50 50)"/>
    <text class="rn" x="50" y="55">${score}</text><text class="ru" x="50" y="72">${UI.points}</text></svg>`;
