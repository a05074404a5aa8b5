/*
 * Builds the year-end story as a list of seven slides, all drawn from one person and one set of
 * figures. Each builder takes its wording from `words()` and falls back to a milder text where a
 * figure is zero or missing. The slides only carry markup: story.ts shows them by their place in
 * the list and runs up whatever bears `data-count`, while the buttons at the end name their
 * actions in `data-act`.
 */
import type { God } from '../../fortune.ts';
import { type Html, html, raw } from '../shell/html.ts';
import { godName } from '../shell/names.ts';
import { naming } from '../shell/parts.ts';
import type { Person } from '../shell/person.ts';
import { paidOff } from '../shell/routes.ts';
import { ROMAN22 } from '../tarot/cards.ts';
import { t5Face } from '../tarot/face.ts';
import { tarotTexts } from '../tarot/texts.ts';
import { barHeights, type WrapFigures } from './figures.ts';
import { cardName, words, yearLine } from './words.ts';

/**
 * Serves both as the key that `paidOff` is asked about and as the hash of the links to the report,
 * here and in wrap.ts, so the two must stay one string.
 */
export const REPORT_ROUTE = 'rpt-newyear';

const key = (text: string): Html => html`<h2 class="wr-key">${text}</h2>`;
const middle = (text: Html | string): Html => html`<p class="wr-mid">${text}</p>`;
const sub = (text: Html | string): Html => html`<p class="wr-sub">${text}</p>`;

/** Whoever listens hears where the count ends, and not its every step. */
const counted = (number: number, unit: string): Html =>
  html`<p class="wr-big" role="img" aria-label="${number} ${unit}"><b aria-hidden="true" data-count="${number}">0</b>${unit}</p>`;

function opening(person: Person, { Y }: WrapFigures): Html {
  const { s1, s1sub, tapHint } = words();
  return html`<img class="wr-fairy" src="img/tarot/fairy.png" alt="" width="680" height="1220" data-icon="">
    <h2 class="wr-title">${naming(name => s1(name, Y), person)}</h2>${sub(s1sub)}<p class="wr-hint">${tapHint}</p>`;
}

function visits({ days, best }: WrapFigures): Html {
  const { s2h, s2, s2sub } = words();
  return html`${key(s2h)}${counted(days, s2(days))}${sub(raw(s2sub(best)))}`;
}

function hits({ hitN, hitRate }: WrapFigures): Html {
  const { s3h, s3sub, s3none, s3noneSub } = words();
  // With no hits the slide shows a text of its own, since a count up to 0% would say nothing.
  return html`${key(s3h)}${hitN ? [counted(hitRate, '%'), sub(s3sub(hitN))] : [middle(s3none), sub(s3noneSub)]}`;
}

function tarot({ card, cardN, seen }: WrapFigures): Html {
  const { s4h, s4n, s4seen, s4none, s4noneSub } = words();
  const met = raw(s4seen(seen));
  // Card 0 is an index like the others, so only null means that no card stands out. Even then the
  // number of cards seen is told, unless it is 0 too.
  if (card === null) return html`${key(s4h)}${seen ? middle(met) : [middle(s4none), sub(s4noneSub)]}`;
  return html`${key(s4h)}<div class="wr-card" aria-hidden="true">${t5Face(tarotTexts().TAROT.cards, card, false)}</div>
    ${middle(`${ROMAN22[card]} · ${cardName(card)}`)}${sub(html`<span class="part">${s4n(cardN)} · </span> <span class="part">${met}</span>`)}`;
}

function brightest({ months, bestM }: WrapFigures): Html {
  const { s5h, s5, s5sub } = words();
  const [number, unit] = s5(bestM);
  // `bestM` counts from 1 and `i` from 0: for a `bestM` of 3 the bar with `i` 2 is lit.
  const bar = (height: number, i: number): Html =>
    html`<li class="${i + 1 === bestM && 'on'}"><i style="block-size:${height}%"></i>${i + 1}</li>`;
  return html`${key(s5h)}<p class="wr-big"><b>${number}</b>${unit}</p>
    <ul class="wr-months" aria-hidden="true">${barHeights(months).map(bar)}</ul>${sub(s5sub)}`;
}

/**
 * Serves this year and the next alike; `table` chooses which set of sentences `yearLine` reads for
 * the god.
 */
function year(heading: string, godLine: (name: string) => string, table: 'YEAR' | 'NEXT', god: God): Html {
  const [headline, sentence] = yearLine(table, god);
  return html`${key(heading)}<p class="wr-god say">${godLine(godName(god))}</p>
    <p class="wr-sub wr-large"><b>${headline}</b> ${sentence}</p>`;
}

function ending({ Y, ng }: WrapFigures): Html {
  const { s7h, s7god, s7sub, share, report, close } = words();
  // While the report isn't paid off, the slide also offers it, with a fine-print line and a link;
  // afterwards only sharing and closing are left.
  const sold = !paidOff(REPORT_ROUTE);
  return html`${year(s7h(Y + 1), s7god, 'NEXT', ng)}${sold && html`<p class="fine">${s7sub}</p>`}
    <div class="wr-acts"><button class="btn" data-act="wrapshare">${share}</button>
      ${sold && html`<a class="btn sub" href="#${REPORT_ROUTE}" data-act="wrapclose">${report(Y + 1)} ›</a>`}
      <button class="btn ghost" data-act="wrapclose">${close}</button></div>`;
}

/**
 * The order is the order of play. story.ts sets no timer on the last slide, so `ending` must stay
 * last, or its buttons would be taken away after a few seconds.
 */
export const wrapSlides = (person: Person, figures: WrapFigures): Html[] => [
  opening(person, figures),
  visits(figures),
  hits(figures),
  tarot(figures),
  brightest(figures),
  year(words().s6h(figures.Y), words().s6god, 'YEAR', figures.g),
  ending(figures),
];
