import type { NameGender, PoolName } from '../../lang/name_pools.ts';
import { type Html, html } from '../shell/html.ts';
import { $ } from '../shell/page.ts';
import { choice } from '../shell/parts.ts';
import type { Person } from '../shell/person.ts';
import { namingTexts } from './texts.ts';

/** The person for whom names are made, with the elements that their chart has least and most of. */
export interface Named {
  person: Person;
  weak: number;
  strong: number;
}

export const nameField = (id: string, value: string, more: Html | false = false): Html =>
  html`<input class="field" id="${id}" value="${value}" maxlength="24" autocomplete="off" ${more}>`;

export const textIn = (id: string): string => $<HTMLInputElement>(`#${id}`)?.value.trim() ?? '';

/** The attributes of a control of the naming screen. */
export const nm = (k: string, v: string | number = ''): Html => html`data-act="nm" data-k="${k}" data-v="${v}"`;

export const genderStrip = (k: 'g' | 'engG', chosen: NameGender): Html =>
  html`<div class="seg">${(['m', 'f', 'u'] as const).map(gender =>
    choice(nm(k, gender), namingTexts().NAMING.gender[gender], gender === chosen),
  )}</div>`;

export const ofGender = <Name extends PoolName>(names: Name[], filter: NameGender): Name[] =>
  names.filter(({ gender }) => filter === 'u' || gender === 'u' || gender === filter);

/** The sign ⧉, drawn: the fonts of many phones lack it. */
export const COPY_MARK = html`<svg class="nm-copy" viewBox="0 0 16 16" aria-hidden="true"><rect x="5" y="5" width="10" height="10" rx="2"/><path d="M2.5 11A2 2 0 0 1 1 9V3a2 2 0 0 1 2-2h6a2 2 0 0 1 2 1.5"/></svg>`;
