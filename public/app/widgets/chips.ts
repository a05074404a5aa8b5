import { type Html, html, verbatim } from '../shell/html.ts';
import { choice } from '../shell/parts.ts';
import type { Person } from '../shell/person.ts';

// For the rows in which saved people are chosen.

export const personChip = (action: Html, { name }: Person, on: boolean, look = ''): Html =>
  choice(action, verbatim(name), on, `chip ${look}`);

export const addPersonChip = (label: string): Html => html`<a class="chip" href="#person-new">${label}</a>`;
