/*
 * Makes a card for each month of the report year, with its score, advice and best days, and groups
 * the cards by four. A card also looks at the months before it, so that a god which returns gets
 * different words.
 */
import { GODS } from '../../../fortune.ts';
import { ranked } from '../../../tally.ts';
import { type MonthFortune, monthFortunes, shortLabel } from '../../../ys/months.ts';
import { type Html, html } from '../../shell/html.ts';
import { FMT, L, sentences, UI } from '../../shell/language.ts';
import { gzHanja } from '../../shell/names.ts';
import { goodDays } from '../../shell/person.ts';
import { gcBox } from '../../widgets/gcbox.ts';
import { fine, panel, para, points, type ReportSection, section } from './kit.ts';
import type { Subject } from './subject.ts';
import { premiumTexts } from './texts.ts';

/**
 * Picks the three highest scores, then ranks by the negated day to restore calendar order: days
 * 21, 4 and 13 print as 4, 13, 21. With no good days the result is empty, and monthCard shows
 * noGood.
 */
function bestDays({ y, m }: MonthFortune, { chart, ...person }: Subject): string {
  const best = ranked(goodDays(y, m, person), ({ score }) => score).slice(0, 3);
  return ranked(best, ({ d }) => -d)
    .map(({ d, wd }) => premiumTexts().PREM.reading(`${m}/${d}`, UI.weekdays[wd]!))
    .join(' · ');
}

function monthCard(month: MonthFortune, earlier: readonly MonthFortune[], subject: Subject): Html {
  const { PREM } = premiumTexts();
  const { i, god, pillar, relDay, score } = month;
  const [label, start, season] = PREM.MONTHS[i]!;
  // Earlier months with the same god decide the wording: the first gets 0, the second 1, the third
  // 0 again.
  const turn = earlier.filter(other => other.god === god).length % 2;
  const { good, care, act } = PREM.MG[GODS.indexOf(god)]![turn]!;
  return panel(
    { title: label, note: `${start} · ${FMT.gzMonth(gzHanja(pillar))}`, end: points(score) },
    html`<p class="rp-theme">${L.MONTH[god].title}</p>`,
    para(season),
    gcBox(good, sentences(care, relDay && PREM.MREL[relDay]), act),
    fine(`📅 ${PREM.goodDays}: ${bestDays(month, subject) || PREM.noGood}`),
  );
}

/** The report year in three sections of four months. */
export function months(subject: Subject): ReportSection[] {
  const { PREM } = premiumTexts();
  const all = monthFortunes(subject.chart, subject.gender);
  // Only the months before this one are passed, since turn counts them.
  const cards = all.map((month, i) => monthCard(month, all.slice(0, i), subject));
  const label = (i: number): string => shortLabel(PREM.MONTHS[i]![0]);
  return [0, 4, 8].map(first => section(PREM.monthsT(label(first), label(first + 3)), cards.slice(first, first + 4)));
}
