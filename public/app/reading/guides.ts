import { type Html, html } from '../shell/html.ts';
import type { ShotKind } from './findings.ts';

/** An open left palm as the back camera sees it: from the wrist round the thumb and over the fingers. */
const HAND = `M108 404C108 372 104 352 92 334 70 304 54 262 42 234 33 212 16 198 14 185 13 170 30 166 42 178
  58 194 72 222 92 236 102 242 108 230 108 214 108 170 104 110 104 74 104 50 134 50 136 72L146 172C147 180 155 180 156 172
  L164 58C166 36 196 38 196 60L193 176C193 184 200 185 202 177L210 80C213 60 240 63 238 85L229 194C228 202 235 204 238 197
  L258 132C264 114 287 122 282 140 274 172 258 214 252 244 246 290 232 326 214 352 209 364 208 384 208 404Z`;

/** On a field of 300 by 400. */
export const RD_GUIDE: Record<ShotKind, Html> = {
  face: html`<ellipse cx="150" cy="195" rx="96" ry="128"/><path class="eyes" d="M78 172H222"/>`,
  hand: html`<path d="${HAND}"/>`,
  edge: html`<path d="${HAND}" transform="matrix(.6 0 0 1 60 0)"/><ellipse class="spot" cx="212" cy="225" rx="24" ry="42"/>`,
};
