import './look.css';
import { CONFIG } from '../../config.ts';
import type { AffItem } from '../../data/aff_coupang.ts';
import { type Html, html, verbatim } from '../shell/html.ts';
import { $, addBefore, part, showLast } from '../shell/page.ts';
import { ARROW } from '../shell/parts.ts';
import { affTexts, goods } from './texts.ts';

// Links that earn the operator a commission. Each block says so.

const secure = (address: string): boolean => /^https:\/\//i.test(address);
const outside = (address: string): Html => html`href="${address}" target="_blank" rel="sponsored noopener"`;

/* --- things in the lucky colour --- */

/** The sign lies under the picture, and shows when there is none. */
const item = ({ name, url, img }: AffItem): Html =>
  html`<a ${outside(url)}><span class="aff-pic" aria-hidden="true">🛍${
    secure(img) && html`<img src="${img}" alt="" loading="lazy" referrerpolicy="no-referrer" data-icon="">`
  }</span><span>${verbatim(name)}</span></a>`;

export function affCoupang(element: number): Html | false {
  const { coupangT, coupangTag } = affTexts().AFF;
  const items = (goods().AFF_COUPANG[element] ?? []).filter(({ url }) => secure(url)).slice(0, 2);
  return (
    items.length > 0 &&
    html`<section class="card aff-goods"><h2>🛍 ${coupangT}</h2><div class="two">${items.map(item)}</div>
      <p class="fine">${coupangTag}</p></section>`
  );
}

/* --- a partner whose service fits the screen --- */

type Kind = keyof typeof CONFIG.AFF;

const AFF_AT: readonly [route: RegExp, Kind][] = [
  [/^(sonday|direction)$/, 'move'],
  [/^luck-travel/, 'yeogi'],
  [/^match-./, 'marriage'],
  [/^luck-love/, 'marriage'],
  [/^luck-study/, 'study'],
];

function affSlot(kind: Kind): Html | false {
  const { slots, tag } = affTexts().AFF;
  const [sign, title, sub] = slots[kind];
  return (
    secure(CONFIG.AFF[kind]) &&
    html`<div class="aff-slot"><div class="card list"><a class="row" ${outside(CONFIG.AFF[kind])}><span class="aff-sign" aria-hidden="true">${sign}</span>
      <span><b>${title}</b><small>${sub}</small></span>${ARROW}</a></div>
      <p class="fine">${tag}</p></div>`
  );
}

export function affInject(route: string): void {
  const kind = AFF_AT.find(([pattern]) => pattern.test(route))?.[1];
  const slot = kind && affSlot(kind);
  if (!slot || $('.aff-slot')) return;
  const disclaimer = $('#view .disc');
  if (disclaimer) addBefore(disclaimer, slot);
  else showLast(part('view'), slot);
}
