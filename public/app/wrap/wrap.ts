/*
 * Draws the screen of the past year: a summary of the figures, buttons to play the story or share
 * it, and a look at the year to come. When the screen is drawn anew, the story starts by itself
 * after a short wait. The screen, the story and the shared picture each ask `wrapData` afresh for
 * the same person, and nothing is kept between them here.
 */
import './look.css';

import { CONFIG } from '../../config.ts';
import { rewardShare } from '../habits/xp.ts';
import { buzz } from '../shell/haptics.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { uncovered } from '../shell/layers.ts';
import { godName } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { ARROW, apart, disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { paidOff } from '../shell/routes.ts';
import { screenSignal } from '../shell/screen.ts';
import { shareImage } from '../shell/share.ts';
import { toast } from '../shell/sheet.ts';
import { after } from '../shell/wait.ts';
import { type WrapFigures, wrapData } from './figures.ts';
import { wrapShareCanvas } from './picture.ts';
import { REPORT_ROUTE } from './slides.ts';
import { wrapPlay } from './story.ts';
import { cardName, words, yearLine } from './words.ts';

export { wrapClose, wrapPlay } from './story.ts';

export function vWrap(): ViewResult {
  const { pageT, open, share } = words();
  const figures = wrapData(someone());
  const [headline, sentence] = yearLine('YEAR', figures.g);
  return {
    back: 'home',
    title: pageT(figures.Y),
    html: html`<section class="card wr-sum"><h2>${pageT(figures.Y)}</h2>${statRows(figures)}
        <h3 class="say">${headline}</h3><p>${sentence}</p></section>
      <div class="two wr-two"><button class="btn" data-act="wrapplay">${open}</button>
        <button class="btn sub" data-act="wrapshare">${share}</button></div>${preview(figures)}${disc()}`,
    // A mere redraw doesn't start the story again. The signal is taken now, before the wait, so
    // that it belongs to this screen and not to one opened meanwhile.
    drawn: anew => anew && playSoon(screenSignal()),
    share: wrapShare,
  };
}

/** A shared link opens the app on this screen, under the intro. */
async function playSoon(screen: AbortSignal): Promise<void> {
  // The 400 ms count only from the moment when nothing covers the screen any more; otherwise the
  // story could open beneath the intro.
  await uncovered();
  after(400, screen, wrapPlay);
}

function statRows({ days, best, hitN, hitRate, bestM, g, card }: WrapFigures): Html {
  const { stats } = words();
  const row = (label: string, value: string): Html =>
    html`<div class="pair"><dt>${label}</dt><dd>${apart(value)}</dd></div>`;
  // A streak is named only from two days on. Without hits a dash stands for the rate, since 0%
  // would read like a result, and the card's row is left out for null but not for card 0.
  return html`<dl>${row(stats.days, L.FMT.days(days) + (best > 1 ? ` · ${L.FMT.streak(best)}` : ''))}
    ${row(stats.hit, hitN ? `${hitRate}% · ${L.FMT.days(hitN)}` : '—')}
    ${row(stats.month, L.FMT.month(bestM))}${row(stats.god, godName(g))}${card !== null && row(stats.card, cardName(card))}</dl>`;
}

function preview({ Y, ng }: WrapFigures): Html {
  const { s7h, s7god } = words();
  const [headline, sentence] = yearLine('NEXT', ng);
  const body = html`<span><b>${apart(`${s7h(Y + 1)} · ${s7god(godName(ng))}`)}</b><small>${headline} — ${sentence}</small></span>`;
  // Once the report is paid off, the same lines stand in a plain card without link or arrow.
  return paidOff(REPORT_ROUTE)
    ? html`<p class="card row wr-next">${body}</p>`
    : html`<a class="card row wr-next" href="#${REPORT_ROUTE}">${body}${ARROW}</a>`;
}

async function wrapShare(): Promise<void> {
  const person = someone();
  const figures = wrapData(person);
  const text = words().shareText(figures.Y, `${CONFIG.WEB_BASE}/#wrap`);
  toast(L.HOME4.making);
  // The reward waits for the sharing: if `shareImage` rejects, the line below is never reached and
  // nothing is credited.
  await shareImage(wrapShareCanvas(person, figures), text, `velmo_wrap_${figures.Y}.jpg`);
  rewardShare('picture');
}

/**
 * For a press on the button, which is felt at once; the view's own `share` goes straight to
 * `wrapShare` without the buzz.
 */
export function pressShare(): Promise<void> {
  buzz();
  return wrapShare();
}
