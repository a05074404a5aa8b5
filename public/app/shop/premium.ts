/*
 * Draws the premium screen in one of two forms, chosen by shopOn() each time the view is built.
 * The open shop shows the tiers first, then a block passed to later() with the comparison, the
 * priced groups and the products still to come; the closed shop is one plain list. Both walk the
 * same PRODUCTS texts and use ON_SALE to tell by index which entries can be ordered. Buttons made
 * by jump() carry an element id in data-to, which jumpTo reads back.
 */
import { isConcern, type ReportGroup } from '../../concern.ts';
import { productTexts } from '../match/texts.ts';
import { allSaving, fromPrice, priceOf, won } from '../orders/catalogue.ts';
import { ordersOf } from '../orders/orders.ts';
import { catalogueTexts, orderTexts } from '../orders/texts.ts';
import { type Html, html, later } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { UI } from '../shell/language.ts';
import { shopOn } from '../shell/offers.ts';
import type { ViewResult } from '../shell/owner.ts';
import { leadTo } from '../shell/page.ts';
import { apart, disc } from '../shell/parts.ts';
import { cmpCard, tierPrices } from './compare.ts';
import { checked, numbered, offerRow, priceNote, productRow, testTag } from './parts.ts';
import { shopTexts } from './texts.ts';

export const vPremium = (): ViewResult => (shopOn() ? shopScreen() : shortList());

/** The entries of the list of products that can be ordered, by their places in it. */
const ON_SALE: Record<number, 'newyear' | 'match'> = { 1: 'newyear', 2: 'match' };

/* --- the shop --- */

function shopScreen(): ViewResult {
  const { shopTitle, shopH, shopLead, how3, shopBtn, priceT, priceLead, tiers } = shopTexts().CN_SHOP;
  return {
    back: 'home',
    title: shopTitle,
    html: html`<section class="card sh-hero">${ic('gem_stone')}<h2>${shopH}</h2><p class="sh-sub">${shopLead}</p>
        ${numbered(how3)}<a class="btn sub wide" href="#counsel">${shopBtn}</a></section>
      <section class="card"><h2>${priceT}</h2><p class="sh-sub">${priceLead}</p>${tiers.map(tierCard)}</section>
      ${later(() => [cmpCard(), catalogueTexts().CN_CATALOGUE.groups.map(groupCard), toCome()])}
      ${ordersOf().length > 0 && html`<a class="btn sub wide" href="#mine">${orderTexts().REPORT.mine}</a>`}
      ${priceNote('sh-note')}${disc()}`,
  };
}

type Tier = ReturnType<typeof shopTexts>['CN_SHOP']['tiers'][number];

const jump = (to: string, label: string): Html =>
  html`<button class="btn sub" data-act="cnjump" data-to="${to}">${label}</button>`;

/**
 * Only the 'all' tier shows the struck-through sum and the saving, and it alone has no button to
 * the comparison. A tier with `go` links to that route; one without it sends the reader down to
 * the list to pick a report.
 */
function tierCard({ k, name, pages, has, go, btn }: Tier): Html {
  const { pickBtn, cmpJump } = shopTexts().CN_SHOP;
  const top = k === 'all';
  const { sum, saved, percent } = allSaving();
  return html`<article class="sh-tier ${top && 'sh-top'}">
    <p class="sh-price"><b>${tierPrices()[k]}</b>${top && html`<s>${won(sum)}</s>`}</p>
    ${top && html`<p class="sh-save">${catalogueTexts().CN_CATALOGUE.all.save(percent, won(saved))}</p>`}
    <h3>${name} <small>${pages}</small></h3>${checked(has)}
    <div class="sh-ways">${go ? html`<a class="btn ${!top && 'sub'}" href="#${go}">${btn}</a>` : jump('cnlist', pickBtn)}
      ${!top && jump('cncmp', cmpJump)}</div></article>`;
}

/**
 * The first group alone gets the id cnlist, the target of the tiers' pick button, so the id stays
 * unique on the page. Concerns share one starting price, while other keys show their own.
 */
const groupCard = ([, heading, keys]: ReportGroup, i: number): Html =>
  html`<section class="card list" ${i === 0 && html`id="cnlist"`}><h2>${heading}</h2>${keys.map(key =>
    productRow(key, isConcern(key) ? fromPrice() : won(priceOf(key)), `rpt-${key}`),
  )}</section>`;

const soon = (words: string): Html => html`<em class="tag">${words}</em>`;

/**
 * Places count from 0, so the entries at 1 and 2 are left out here. Reordering PRODUCTS without
 * changing ON_SALE would hide the wrong ones.
 */
const toCome = (): Html =>
  html`<section class="card list"><h2>${shopTexts().CN_SHOP.soonT}</h2>${productTexts().PRODUCTS.map(
    ({ icon, name, text }, i) => !ON_SALE[i] && offerRow({ icon, title: name, sub: text, price: soon(UI.soon) }),
  )}</section>`;

/** The page's scroll padding keeps the place clear of the top bar. */
export function jumpTo(_: string, { dataset }: HTMLElement): void {
  leadTo(document.getElementById(dataset.to!));
}

/* --- where the shop is closed --- */

function shortList(): ViewResult {
  const rows = productTexts().PRODUCTS.map(({ icon, name, text }, i) => {
    const key = ON_SALE[i];
    // The filter drops an empty test tag, so no separator is left dangling after the price.
    const price = key
      ? [won(priceOf(key)), testTag()].filter(Boolean).join(' · ')
      : html`<small>${apart(`${UI.soon} · ${UI.priceTbd}`)}</small>`;
    // The entry at place 1 leads to rpt-newyear; one that isn't on sale gets an undefined route.
    return offerRow({ icon, title: name, sub: text, price, route: key && `rpt-${key}` });
  });
  return {
    back: 'home',
    title: UI.menu.premium,
    html: html`<section class="card sh-hero">${ic('gem_stone')}<h2>${UI.premiumTitle}</h2><p class="sh-sub">${UI.premiumLead}</p></section>
      <section class="card list">${rows}</section>${disc()}`,
  };
}
