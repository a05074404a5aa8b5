import { type Html, html, type Piece, verbatim } from '../shell/html.ts';
import { UI } from '../shell/language.ts';
import { listItems } from '../shell/parts.ts';
import { chartOf, type Person } from '../shell/person.ts';
import { data } from '../shell/state.ts';
import { ring } from './ring.ts';

/** The saved people with whom somebody can be matched. */
export const othersOf = (person: Person): Person[] =>
  data.people.filter(other => other.id !== person.id && chartOf(other));

/** A link to `route` with the id of each of the others, below what `mark` draws for them, and one to add somebody. */
export function partnerCard(
  title: string,
  route: string,
  others: Person[],
  mark: (other: Person) => Piece,
  chosen?: Person,
): Html {
  const chip = (other: Person): Html =>
    html`<a class="chip ${other === chosen && 'on'}" href="#${route}-${other.id}" ${other === chosen && html`aria-current="true"`}><span class="sun" aria-hidden="true">${mark(other)}</span><b>${verbatim(other.name)}</b></a>`;
  return html`<section class="card dawn partners"><h2>${title}</h2>
    ${others.length ? html`<div class="people">${others.map(chip)}</div>` : html`<p>${UI.matchNeedPeople}</p>`}
    <a class="${others.length ? 'chip' : 'btn'} add" href="#person-new">${UI.matchAdd}</a></section>`;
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
