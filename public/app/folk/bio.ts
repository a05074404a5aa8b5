import { jdnFromYmd, type Ymd } from '../../engine/manse.ts';
import { biorhythm, cyclePhase } from '../../features.ts';
import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import type { ViewResult } from '../shell/owner.ts';
import { apart, disc } from '../shell/parts.ts';
import { sajuOf, someone } from '../shell/person.ts';
import { folkTexts } from './texts.ts';

const CYCLES = ['p', 'e', 'i'] as const;
type Cycle = (typeof CYCLES)[number];
const COLOUR = { p: 'fire', e: 'sun', i: 'water' };

/** The chart begins a week ago and spans thirty days. */
const [PAST, SPAN] = [7, 30];
const x = (day: number): string => ((day / SPAN) * 320).toFixed(1);
const y = (value: number): string => (60 - (value / 100) * 54).toFixed(1);

const jdn = ({ y, m, d }: Ymd): number => jdnFromYmd(y, m, d);

export function vBio(): ViewResult {
  const { BIO } = folkTexts();
  const [born, now] = [jdn(sajuOf(someone()).solar), jdn(today())];
  const days = Array.from({ length: SPAN + 1 }, (_, i) => biorhythm(born, now - PAST + i));
  const curve = (cycle: Cycle): Html =>
    html`<path class="${COLOUR[cycle]}" d="M${days.map((day, i) => `${x(i)} ${y(day[cycle])}`).join('L')}"/>`;
  const legend = (cycle: Cycle): Html => {
    const value = days[PAST]![cycle];
    return html`<div class="${COLOUR[cycle]}"><dt>${BIO.names[cycle]}</dt>
      <dd>${value}%<small>${BIO[cyclePhase(days[PAST - 1]![cycle], value)]}</small></dd></div>`;
  };
  return {
    back: 'all',
    title: BIO.title,
    html: html`<section class="card fk-bio"><p class="fine">${apart(BIO.cycles)}</p>
      <svg viewBox="0 0 320 120" role="img" aria-label="${BIO.title}"><line x2="320" y1="60" y2="60"/>
        <line class="now" x1="${x(PAST)}" x2="${x(PAST)}" y2="120"/>${CYCLES.map(curve)}</svg>
      <dl class="trio">${CYCLES.map(legend)}</dl></section><p class="fine">${BIO.note}</p>${disc()}`,
  };
}
