import './home.css';
import { clamp } from '../../clamp.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import type { Person } from '../shell/person.ts';
import { fields, maybe, number } from '../shell/shape.ts';
import { slot } from '../shell/slots.ts';
import { data } from '../shell/state.ts';
import { vmLive } from './figure.ts';

/** `x` is the cat's middle as a part of the greeting's width, `y` its top in px below the greeting's. */
export interface Spot {
  x: number;
  y: number;
}

declare module '../shell/state.ts' {
  interface Settings {
    /** Where the user has put the cat down on the home screen. */
    fyPos?: Spot;
  }
}

export const fyPos = (): Spot | undefined => maybe(fields({ x: number, y: number }))(data.settings.fyPos);

/** The cat looks to the middle, and the fairy stands on that side. Its first spot is at the right. */
export const sideOf = (spot?: Spot): string => (spot && spot.x <= 0.5 ? '' : 'right');

export const spotStyle = ({ x, y }: Spot): string => `--x:${clamp(x, 0, 1) * 100}%;--y:${y}px`;

/** The cat and whoever keeps it company. They float over the greeting, from a box that both share with it. */
export function vmHomeAnchor(person: Person): Html {
  const spot = fyPos();
  return html`<div class="hfigures ${sideOf(spot)}" style="${spot && spotStyle(spot)}">
    <a id="hfairyFree" class="hfairy vmhome" href="#vmchat" aria-label="${L.MASCOT.homeTap}, ${L.MASCOT.hint}" draggable="false">
      ${vmLive()}<span class="vmhint">${L.MASCOT.hint}</span></a>${slot('beside', [person])}</div>`;
}
