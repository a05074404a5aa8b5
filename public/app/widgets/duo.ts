import { type Html, html, type Piece, verbatim } from '../shell/html.ts';
import { UI } from '../shell/language.ts';
import { listItems } from '../shell/parts.ts';
import { chartOf, type Person } from '../shell/person.ts';
import { data } from '../shell/state.ts';
import { addPersonChip } from './chips.ts';
import { ring } from './ring.ts';

/** The saved people with whom somebody can be matched. */
export const othersOf = (person: Person): Person[] =>
  data.people.filter(other => other.id !== person.id && chartOf(other));

/** A link to `route` with the id of each of the others, and one to add somebody. */
export function partnerCard(title: string, route: string, others: Person[], chosen?: Person): Html {
  const chip = (other: Person): Html =>
    html`<a class="chip ${other === chosen && 'on'}" href="#${route}-${other.id}" ${other === chosen && html`aria-current="true"`}>${verbatim(other.name)}</a>`;
  return html`<section class="card partners"><h2>${title}</h2>
    <div class="chips">${others.map(chip)}${addPersonChip(UI.matchAdd)}</div>
    ${!others.length && html`<p class="fine">${UI.matchNeedPeople}</p>`}</section>`;
}

interface Side {
  name: string;
  /** What stands for the person, above the name. */
  mark?: Piece;
  sub?: string;
}

const side = ({ name, mark, sub }: Side): Html =>
  html`<div>${mark}<b>${verbatim(name)}</b>${sub && html`<small>${sub}</small>`}</div>`;

/** Two people with their score between them. */
export const duo = (left: Side, score: number, right: Side): Html =>
  html`<div class="facing">${side(left)}${ring(score, 96)}${side(right)}</div>`;

export const bullets = (lines: readonly string[]): Html => html`<ul class="dotted">${listItems(lines)}</ul>`;
