import './viewer.css';
import { ordersOf, savedPerson } from '../../orders/orders.ts';
import { TESTM } from '../../shell/build.ts';
import { buzz } from '../../shell/haptics.ts';
import { type Html, html } from '../../shell/html.ts';
import { type Layer, openLayer } from '../../shell/layers.ts';
import { show } from '../../shell/page.ts';
import { choice } from '../../shell/parts.ts';
import { type Person, someone } from '../../shell/person.ts';
import { render } from '../../shell/router.ts';
import { after } from '../../shell/wait.ts';
import { bookAddress, listenTo, OFFLINE_PATIENCE } from './page.ts';
import { bookPages, bookPagesSet } from './record.ts';
import { viewerTexts } from './texts.ts';

const PATIENCE = 30_000;
const HINT_TIME = 3_500;

let open: { layer: Layer; person: Person; gold: boolean } | undefined;

function viewerHtml(person: Person, gold: boolean): Html {
  const { title, close, loading, loadingSub, hint } = viewerTexts().BOOKV;
  const name = title(person.name);
  return html`<div class="bk-viewer" role="dialog" aria-modal="true" aria-label="${name}">
    <header><button class="bk-close" data-act="bookclose" aria-label="${close}">‹</button><h2>${name}</h2>
      ${TESTM() && choice(html`data-act="bookgold"`, '金裝', gold, 'chip')}<span class="bk-page"></span></header>
    <div class="bk-body"><iframe src="${bookAddress('app', person, gold)}" title="${name}"></iframe>
      <div class="bk-wait" role="status"><i></i><b>${loading}</b><small>${loadingSub}</small></div>
      <p class="bk-hint" hidden>${hint}</p></div></div>`;
}

function bookOpen(person: Person, gold: boolean): void {
  if (open) return;
  const layer = openLayer(viewerHtml(person, gold));
  const { element, signal } = layer;
  const part = (name: string): HTMLElement => element.querySelector(`.bk-${name}`)!;
  const [wait, hint, known] = [part('wait'), part('hint'), bookPages(person)];
  open = { layer, person, gold };
  signal.addEventListener('abort', () => {
    open = undefined;
    // Cards and covers tell the length.
    if (bookPages(person) !== known) render();
  });

  after(navigator.onLine ? PATIENCE : OFFLINE_PATIENCE, signal, () =>
    show(wait, html`<b>${viewerTexts().BOOKV.fail}</b>`),
  );
  listenTo(element.querySelector('iframe')!, signal, ({ ready, page, total }) => {
    if (page && total) part('page').textContent = `${page} / ${total}`;
    if (!ready) return;
    wait.remove();
    hint.hidden = false;
    after(HINT_TIME, signal, () => hint.classList.add('gone'));
    bookPagesSet(person, total);
  });
}

export function pressBook(_: string, { dataset: { who, gold } }: HTMLElement): void {
  buzz();
  // The book of somebody who was deleted stays with their report.
  const person = savedPerson(who) ?? ordersOf().find(({ kept }) => kept?.id === who)?.kept ?? someone();
  bookOpen(person, gold !== undefined);
}

export const bookClose = (): void => open?.layer.close();

export function flipGold(): void {
  if (!open || !TESTM()) return;
  const { person, gold } = open;
  bookClose();
  bookOpen(person, !gold);
}
