import { CN_MID, type ConcernDay, type ConcernMonth, type ConcernYear } from '../../../concern.ts';
import type { Pillar } from '../../../engine/manse.ts';
import { sonDays } from '../../../features.ts';
import { GODS, type God, tenGod } from '../../../fortune.ts';
import { ranked } from '../../../tally.ts';
import { first1 } from '../../../ys/plan.ts';
import { productOf } from '../../concern/answers.ts';
import type { ConcernCalc } from '../../concern/calc.ts';
import { concernReadingTexts, reportTexts } from '../../concern/texts.ts';
import { cgBox, cgRow, monthLabel, monthList } from '../../concern/wording.ts';
import { type Html, html, type Piece, verbatim } from '../../shell/html.ts';
import { sentences, UI } from '../../shell/language.ts';
import { godName, gzHanja } from '../../shell/names.ts';
import { rptTexts } from '../../shop/texts.ts';
import { gcBox } from '../../widgets/gcbox.ts';
import { bullets, fine, heading, panel, para, points, type ReportSection, section } from '../contents/kit.ts';
import { premiumTexts } from '../contents/texts.ts';
import { seriesKey, type TrendSeries, trendSvg } from './trend.ts';

// A concern by years, months and days. The compatibility report has these sections too.

const texts = () => reportTexts().CN_REPORT.T;
const reading = () => concernReadingTexts().CN_READING;

const signOf = ({ g, god }: ConcernYear | ConcernMonth): string => `${gzHanja(g)} · ${godName(god)}`;
const dayLabel = ({ m, d, wd }: ConcernDay): string => reading().md(m, d, UI.weekdays[wd]!);
const listed = (items: readonly string[]): string => items.join(' · ') || '—';
const alsoFor = ({ C }: ConcernCalc, god: God): string => reportTexts().CN_REPORT.also[C.cg][GODS.indexOf(god)]!;

/* --- years --- */

function trend({ p, q, years }: ConcernCalc): Html {
  const { yy, yFull, T } = reportTexts().CN_REPORT;
  const series: TrendSeries[] = [{ k: 'me', name: q ? p.name : T.me, v: years.map(({ a }) => a) }];
  if (q) series.push({ k: 'you', name: q.name, v: years.map(({ b }) => b!) });
  const short = years.map(({ Y }) => yy(Y));
  const full = years.map(({ Y, g }) => yFull(Y, gzHanja(g)));
  return html`<div class="cn-trend">${q && html`<p class="cn-legend">${series.map(one => seriesKey(one))}</p>`}
    ${trendSvg(short, full, series)}<p class="cn-read" aria-live="polite"></p></div>`;
}

function yearRow({ q, bestYear }: ConcernCalc, year: ConcernYear): Html {
  const { flow, chance, care } = premiumTexts().PREM.Y27[GODS.indexOf(year.god)]!;
  const best = year.Y === bestYear.Y && html`<em class="tag cn-best">${q ? texts().bestDuo : texts().best}</em>`;
  const partner = q && [' · ', verbatim(q.name), ` ${year.b}${reading().pts}`];
  return panel(
    { title: [year.Y, best], note: [signOf(year), partner], end: points(year.a) },
    gcBox(sentences(flow, chance), first1(care)),
  );
}

export function yearsSection(
  calc: ConcernCalc,
  rows: Piece = calc.years.map(year => yearRow(calc, year)),
): ReportSection {
  const { sYears, yearsLead } = texts();
  // The rest of the lead invites a touch, which paper doesn't answer.
  const meaning = first1(yearsLead);
  return section(
    sYears,
    para(html`${meaning}<span class="cn-touch">${yearsLead.slice(meaning.length)}</span>`),
    trend(calc),
    rows,
  );
}

export function decadeSection({ C, r, decade, main }: ConcernCalc): ReportSection | null {
  if (!decade?.cur) return null;
  const T = texts();
  const block = (pillar: Pillar, title: (gz: string, god: string) => string): Piece => {
    const god = tenGod(r.pillars.day.stem, pillar.stem);
    // What to do is a matter of days, so ten years go without it.
    const { flow, dont } = cgRow(C.cg, god);
    const { daeun, godCaution } = rptTexts().RPT;
    // The year of that god has been told in these words, and so has its month.
    const words = god === main.god ? ([daeun[god], godCaution[god]] as const) : ([flow, dont] as const);
    return [heading(title(gzHanja(pillar), godName(god))), gcBox(...words, undefined, 'flow')];
  };
  return section(
    T.sDaeun,
    para(T.daeunLead),
    block(decade.cur, (gz, god) => T.daeunNow(decade.from, decade.to, gz, god)),
    block(decade.next, (gz, god) => T.daeunNext(decade.nfrom, gz, god)),
  );
}

/* --- months --- */

function markOf({ top3, care2 }: ConcernCalc, month: ConcernMonth) {
  if (top3.includes(month)) return { look: 'good', sign: '★', name: texts().top3 };
  if (care2.includes(month)) return { look: 'care', sign: '△', name: reading().careT };
}

export function monthsSection(calc: ConcernCalc): ReportSection {
  const T = texts();
  const { pts, careT } = reading();
  const { p, q } = calc;
  const heads = [T.month, T.gz, ...(q ? [verbatim(p.name), verbatim(q.name)] : [pts])];
  const row = (month: ConcernMonth): Html => {
    const mark = markOf(calc, month);
    return html`<tr class="${mark?.look}"><th scope="row">${monthLabel(month)}</th><td>${signOf(month)}</td>
      <td><span class="cn-bar"><i><i style="inline-size:${month.a}%"></i></i>${month.a}</span></td>${q && html`<td>${month.b}</td>`}
      <td>${mark && html`<span role="img" aria-label="${mark.name}">${mark.sign}</span>`}</td></tr>`;
  };
  return section(
    T.sMonths,
    para(T.monthsLead),
    html`<table class="rp-table cn-months"><thead><tr>${heads.map(head => html`<th scope="col">${head}</th>`)}<td></td></tr></thead>
      <tbody>${calc.months.map(row)}</tbody></table>`,
    fine(`★ ${T.top3} · △ ${careT}`),
    gcBox(`${T.top3}: ${monthList(calc.top3)}`, `${careT}: ${monthList(calc.care2)}`),
  );
}

/** The days without wandering spirits that are still to come in a month. They matter to a move alone. */
function spiritFree({ C, dayIn }: ConcernCalc, { i, y, m }: ConcernMonth): number[] {
  const first = i === 0 ? dayIn(0).d : 1;
  return C.cg === 'move' ? sonDays(y, m).flatMap(({ d }) => (d >= first ? [d] : [])) : [];
}

/** What a month says of the worry; its god's second month looks back to the first. */
function ofWorry(calc: ConcernCalc, month: ConcernMonth): Html {
  const { C, months } = calc;
  const first = months.find(({ god }) => god === month.god)!;
  if (first === month) return cgBox(C.cg, month.god);
  const { donts } = productOf(calc);
  const again = texts().again(monthLabel(first), godName(month.god));
  return gcBox(again, donts[month.i % donts.length], alsoFor(calc, month.god), 'flow');
}

function monthCard(calc: ConcernCalc, month: ConcernMonth, said: Piece): Html {
  const T = texts();
  const { C, q } = calc;
  const mark = markOf(calc, month);
  return panel(
    {
      title: [monthLabel(month), mark && html`<em class="tag cn-${mark.look}">${mark.sign} ${mark.name}</em>`],
      note: html`<span class="cn-under"><span>${signOf(month)}</span>${q && T.avg}</span>`,
      end: points(month.j),
    },
    said,
    fine(`📅 ${reading().goodDays}: ${listed(calc.daysOf(month).map(dayLabel))}`),
    C.cg === 'move' && fine(`🏠 ${T.sonDays}: ${listed(spiritFree(calc, month).map(d => `${month.m}/${d}`))}`),
  );
}

type Said = (month: ConcernMonth) => Piece;

export const cardsSection = (calc: ConcernCalc, said: Said = month => ofWorry(calc, month)): ReportSection =>
  section(
    texts().sCards,
    para(texts().cardsLead),
    calc.months.map(month => monthCard(calc, month, said(month))),
  );

/* --- days --- */

const GOOD_DAYS = 5;
const REST_DAYS = 3;

interface DaysTold {
  lead: string;
  /** `turn` counts the months in which days of this god have stood before. */
  told(god: God, turn: number, days: string): Piece;
}

/** Each month that a god's days return in has another action for them; the third, one that suits any day. */
function daysOfWorry(calc: ConcernCalc): DaysTold {
  const { dos } = productOf(calc);
  let spare = 0;
  return {
    lead: texts().daysLead,
    told(god, turn, days) {
      const action =
        [cgRow(calc.C.cg, god).act, alsoFor(calc, god)][turn] ?? dos[spare++ % dos.length]! + reading().dot;
      return html`<b>「${godName(god)}」 ${days}</b> — ${action}`;
    },
  };
}

export function daysSection(calc: ConcernCalc, { lead, told }: DaysTold = daysOfWorry(calc)): ReportSection {
  const T = texts();
  const turns = new Map<God, number>();

  function calendar(month: ConcernMonth): Piece {
    const good = calc.daysOf(month, GOOD_DAYS);
    const free = spiritFree(calc, month);
    const dated = (day: ConcernDay): string =>
      `${dayLabel(day)} ${day.j}${reading().pts}${free.includes(day.d) ? ` 🏠 ${T.sonDays}` : ''}`;
    // A stem comes back every ten days, so one god rules most of a month's good days.
    const gods = [...new Set(good.map(({ god }) => god))];
    function entry(god: God): Piece {
      const turn = turns.get(god) ?? 0;
      turns.set(god, turn + 1);
      return told(god, turn, listed(good.filter(day => day.god === god).map(dated)));
    }
    const rest = calc
      .dayAll(month)
      .filter(({ j }) => j < CN_MID)
      .slice(-REST_DAYS);
    return [
      heading(month.i === 0 && calc.dayIn(0).d > 1 ? T.daysLeft(monthLabel(month)) : monthLabel(month)),
      good.length ? bullets(gods.map(entry)) : para(T.daysNone),
      rest.length > 0 && fine(`${T.restDays}: ${listed(ranked(rest, ({ d }) => -d).map(dayLabel))}`),
    ];
  }

  return section(T.sDays, para(lead), calc.months.slice(0, 3).map(calendar));
}
