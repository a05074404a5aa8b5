import { shopTexts } from './texts.ts';
import './look.css';
import { allSaving, priceOf, won } from '../orders/catalogue.ts';
import { type Html, html } from '../shell/html.ts';
import { shopOn } from '../shell/offers.ts';

/** By tier; any concern's report stands for the single ones. */
export const tierPrices = () => ({
  free: shopTexts().CN_SHOP.ladder.free[0],
  mini: won(priceOf('mini')),
  rpt: won(priceOf('reunion')),
  all: won(priceOf('all')),
});

const NOT_INCLUDED = '—';
/** The all-in-one's column. */
const TOP = 3;

/** What each tier holds. `self` on the all-in-one's own screen, which needs no button to itself. */
export function cmpCard(self = false): Html | false {
  if (!shopOn()) return false;
  const { cmpT, cmpCols, cmp, cmpFoot, cmpBtn } = shopTexts().CN_SHOP;
  const prices = Object.values(tierPrices());
  const head = cmpCols.map(
    ([, name], i) => html`<th scope="col" class="${i === TOP && 'sh-top'}"><b>${prices[i]}</b>${name}</th>`,
  );
  const cell = (words: string, i: number): Html =>
    html`<td class="${words === NOT_INCLUDED ? 'sh-no' : i === TOP && 'sh-top'}">${words}</td>`;
  const rows = cmp.map(([name, ...cells]) => html`<tr><th scope="row">${name}</th>${cells.map(cell)}</tr>`);
  return html`<section class="card" id="cncmp"><h2>${cmpT}</h2>
    <table class="sh-cmp"><thead><tr><td></td>${head}</tr></thead><tbody>${rows}</tbody></table>
    <p class="fine">${cmpFoot(won(allSaving().sum))}</p>
    ${!self && html`<a class="btn wide" href="#rpt-all">${cmpBtn}</a>`}</section>`;
}
