import { LICHUN, type Pillar, type TermRef, termsInYear, type Ymd } from '../../engine/manse.ts';
import { dateAt, today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { NAMES, UI } from '../shell/language.ts';
import { gzHanja } from '../shell/names.ts';
import { tabLinks } from '../shell/parts.ts';
import { dayOf, PERIODS, type Period } from '../shell/person.ts';

// What the fortune of a period and that of one category have in common.

/** Anything else means today. */
export const periodOf = (name: string | undefined): Period => PERIODS.find(period => period === name) ?? 'today';

/** Links to the same screen for each of the periods. */
export const periodTabs = (current: Period, route: (period: Period) => string): Html =>
  tabLinks(UI.periods, current, route);

function termDate({ k, utc }: TermRef): string {
  const { m, d } = dateAt(utc);
  return `${m}.${d} ${NAMES.terms[k]}`;
}

/** The day on which the saju year of that number begins, as far as the table of solar terms goes. */
export function springOf(y: number): Ymd | undefined {
  const spring = termsInYear(y).find(({ k }) => k === LICHUN);
  return spring && dateAt(spring.utc);
}

/** From New Year to the start of spring, the year that a fortune tells of is the calendar's last one. */
export function yearNote(): string | undefined {
  const now = today();
  const { sajuYear } = dayOf(now);
  const spring = sajuYear < now.y && springOf(now.y);
  return spring ? UI.yearTurns(sajuYear, spring.m, spring.d) : undefined;
}

/** The date of a period, by the calendar and by its pillar. */
function periodLine(period: Period, pillar: Pillar): string {
  const date = today(period === 'tomorrow' ? 1 : 0);
  const { lunar, prevJeol, nextJeol, sajuYear } = dayOf(date);
  const hanja = gzHanja(pillar);
  if (period === 'year') return UI.yearLine(sajuYear, hanja, NAMES.yearAnimal(pillar.branch));
  if (period === 'month') return UI.monthLine(date.m, hanja, termDate(prevJeol), termDate(nextJeol));
  return UI.dateLine(date.m, date.d, UI.weekdays[date.wd]!, lunar.m, lunar.d, lunar.leap, hanja);
}

export function periodHead(period: Period, pillar: Pillar): Html {
  const note = period === 'year' && yearNote();
  return html`<p class="when">${periodLine(period, pillar)}</p>${!!note && html`<p class="fine">${note}</p>`}`;
}
