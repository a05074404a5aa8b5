import { KOREAN_ONLY } from '../../lang/en_concern_notice.ts';
import { reportTexts } from '../concern/texts.ts';
import { PROD, prodIcon } from '../orders/catalogue.ts';
import { keyOf, type OrderView, orderOf, storedOf } from '../orders/lookup.ts';
import { boughtFor } from '../orders/orders.ts';
import { catalogueTexts, orderTexts } from '../orders/texts.ts';
import { type Html, html } from '../shell/html.ts';
import { bringKorean } from '../shell/lazy.ts';
import type { Need, ViewResult } from '../shell/owner.ts';
import { $ } from '../shell/page.ts';
import { disc, rowBody } from '../shell/parts.ts';
import { ownPerson } from '../shell/person.ts';
import { listenButton, readAloud } from '../shell/speech.ts';
import { saveData } from '../shell/state.ts';
import { concernChoice } from '../shop/choice.ts';
import { giftBanner } from '../shop/giftlink.ts';
import { giftTexts } from '../shop/texts.ts';
import { bookBtn } from './book/card.ts';
import type { ReportSection } from './contents/kit.ts';
import { subjectOf } from './contents/subject.ts';
import { todayBox } from './contents/today.ts';
import { type Contents, contentsOf, untranslated } from './kinds.ts';
import { hubList, orderList } from './list.ts';
import { partnerPicker } from './picker.ts';
import { hasBook, tplFont, tplVars } from './template.ts';
import { coverOf, orderDate, reportTitle, sectionHeading } from './titles.ts';

/** What has to be loaded before the report of a key can be shown. */
export function needsOf(key: string | undefined): Need | undefined {
  const view = orderOf(key);
  if (view && untranslated(view.prod)) bringKorean();
  return view && contentsOf(view);
}

function cover(view: OrderView): Html {
  const vars = tplVars(view);
  return html`<div class="mr-cover ${vars.cls}" style="${vars.style}">${coverOf(view, vars, orderDate(view))}</div>`;
}

function upgrade({ prod }: OrderView): Html {
  const { upT, upSub } = catalogueTexts().CN_CATALOGUE.mini;
  return html`<a class="card row" href="#rpt-${prod}">${rowBody({ icon: prodIcon(prod), title: upT(PROD(prod)!.title), sub: upSub })}</a>`;
}

function pdfCard(view: OrderView): Html {
  const { save, share, mail } = orderTexts().REPORT;
  const button = (act: string, label: string, look = 'sub'): Html =>
    html`<button class="btn wide ${look}" data-act="${act}" data-order="${keyOf(view)}">${label}</button>`;
  return html`<section class="card mr-pdf">${button('pdfsave', save, '')}${button('pdfshare', share)}${button('pdfmail', mail)}
    <p class="fine" id="pdf-msg" role="status"></p></section>`;
}

function body(view: OrderView, sections: ReportSection[]): Html {
  if (!sections.length) return html`<p class="fine mr-none">${reportTexts().CN_REPORT.T.needPartner}</p>`;
  const { readBtn, readStop } = giftTexts().GIFT;
  const { cls, style } = tplVars(view);
  const cards = sections.map(
    ({ t, h }, i) => html`<section class="card rp-body">${sectionHeading(t, i)}${h}</section>`,
  );
  return html`${listenButton('rptread', readBtn, readStop)}
    <div class="mr-body ${cls}" id="rptbody" style="${style}" ${untranslated(view.prod) && html`lang="ko-KR"`}>${!view.mini && todayBox(view)}${cards}</div>
    ${view.mini && upgrade(view)}${pdfCard(view)}`;
}

const hub = (view: OrderView): ViewResult => ({
  back: 'mine',
  title: orderTexts().REPORT.mine,
  html: html`${cover(view)}${bookBtn(subjectOf(view), true, true)}${hubList(view)}${disc()}`,
});

const languageNotice = (): Html =>
  html`<section class="card"><h2>${KOREAN_ONLY.title}</h2><p>${KOREAN_ONLY.text}</p>
    <button class="btn sub wide" data-act="lang">${KOREAN_ONLY.change}</button></section>`;

function report(view: OrderView, contents: Contents): ViewResult {
  const book = view.prod === 'newyear' && hasBook(view) && bookBtn(subjectOf(view), true, !!view.parent);
  return {
    back: view.parent ? `mine-${view.orderId}` : 'mine',
    title: reportTitle(view),
    html: html`${untranslated(view.prod) && languageNotice()}${cover(view)}${giftBanner(view)}${partnerPicker(view)}${contents.aboveBody?.(view)}${book}
      ${body(view, contents.reportSections(view, false))}${disc()}`,
    drawn: anew => contents.shown?.(view, anew),
  };
}

/** Whoever it was bought for may be unknown, as after a wipe. Then it belongs to the first real person who opens it. */
function noteOpened(view: OrderView): void {
  const order = storedOf(view);
  const owner = boughtFor(order) ? undefined : ownPerson()?.id;
  if (order.opened && !owner) return;
  order.opened ??= Date.now();
  order.who = owner ?? order.who;
  saveData();
}

/** The report of a key, or else the list of all orders. */
export function vMine(key: string): ViewResult {
  const view = orderOf(key);
  const contents = view && contentsOf(view)?.ifLoaded(loaded => () => loaded)();
  if (!view || !(contents || view.prod === 'all')) return concernChoice(key) ?? orderList();
  noteOpened(view);
  tplFont();
  return contents ? report(view, contents) : hub(view);
}

export const readReport = (_: string, button: HTMLElement): Promise<void> => readAloud($('#rptbody'), button);
