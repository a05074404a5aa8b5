import { orderTexts } from '../../orders/texts.ts';
import './look.css';
import { sharesOf, starRelation } from '../../../features.ts';
import type { BodyPosition, NatalChart } from '../../../natal.ts';
import type { YearSummary } from '../../../ys/plan.ts';
import { aspectRows, balanceCard, big3Card, housesCard } from '../../astrology/cards.ts';
import { birthLine, natalOf } from '../../astrology/chart.ts';
import { glyph, signLabel } from '../../astrology/symbols.ts';
import { natalTexts, signTexts } from '../../astrology/texts.ts';
import { natalWheel, pressPlanet, wheelLegend } from '../../astrology/wheel.ts';
import { extraTexts } from '../../concern/texts.ts';
import type { OrderView } from '../../orders/lookup.ts';
import { type Html, html, verbatim } from '../../shell/html.ts';
import { FMT, NAMES } from '../../shell/language.ts';
import { screenSignal } from '../../shell/screen.ts';
import { rptTexts } from '../../shop/texts.ts';
import { ysTexts } from '../../widgets/ystexts.ts';
import { fine, heading, panel, para, type ReportSection, section, ysSum } from '../contents/kit.ts';
import { othersBeside, type Subject, subjectOf } from '../contents/subject.ts';

const keywords = (sign: number, n = 2): string => FMT.list(signTexts().SIGNS[sign]!.keys.slice(0, n));

function sky(chart: NatalChart, person: Subject): Html {
  const { head, lead } = natalTexts().ASTRO;
  return html`<div class="as-sky mr-sky"><h3>✦ ${verbatim(head(person.name))} ✦</h3><p>${birthLine(person)}</p>${fine(lead)}
    ${natalWheel(chart)}${wheelLegend()}</div>`;
}

/** What a house brings out is told of its first body. */
function planetBlock({ sign, deg, house, retro }: BodyPosition, body: number, all: BodyPosition[]): Html {
  const { ASTRO } = natalTexts();
  const { n, g, what, line } = ASTRO.planets[body]!;
  const place = [n, `${NAMES.signs[sign]} ${ASTRO.deg(deg)}`, house && ASTRO.inHouse(house), retro && ASTRO.retro];
  return panel(
    { title: html`${glyph(g)}${place.filter(Boolean).join(' · ')}`, note: `${what} · ${keywords(sign, 3)}` },
    para(line[sign]),
    para(
      house &&
        !all.slice(0, body).some(earlier => earlier.house === house) &&
        ASTRO.houseLine(what, house, ASTRO.houses[house - 1]!),
    ),
  );
}

/** People whose signs stand alike to the owner's share one text. */
function starMatches(sun: number, others: readonly Subject[]): Html[] {
  const relationTo = ({ chart }: Subject) => starRelation(sun, chart.sunSign);
  return [...new Set(others.map(relationTo))].map(relation => {
    const alike = others.filter(other => relationTo(other) === relation);
    const names = alike.map(({ name, chart }) => heading([verbatim(name), ' · ', signLabel(chart.sunSign)]));
    return html`${names}${para(signTexts().STARMATCH[relation])}`;
  });
}

function summary({ P, ascSign, asp, el }: NatalChart): YearSummary {
  const { ASTRO } = natalTexts();
  const { astro } = extraTexts().CN_XSEC;
  const [sun, moon] = [P[0]!.sign, P[1]!.sign];
  const { strong, weak } = sharesOf(el);
  const harmonies = asp.filter(({ k }) => k === 'trine' || k === 'sext').length;
  return {
    good: [
      astro.sun(NAMES.signs[sun]!, keywords(sun)),
      astro.moon(NAMES.signs[moon]!, keywords(moon, 1)),
      ascSign === null
        ? astro.el(ASTRO.elements[strong]!, ASTRO.elLine[strong]!)
        : astro.asc(NAMES.signs[ascSign]!, keywords(ascSign)),
      harmonies ? astro.harm(harmonies) : astro.harm0,
    ],
    care: weak === null ? astro.careEven : astro.careLow(ASTRO.elements[weak]!, ASTRO.elLow[weak]!),
    end: astro.end,
  };
}

function astroSections(person: Subject): ReportSection[] {
  const { ASTRO } = natalTexts();
  const { astro } = extraTexts().CN_XSEC;
  const chart = natalOf(person)!;
  const houses = housesCard(chart, false);
  const matches = starMatches(chart.P[0]!.sign, othersBeside(person));
  return [
    section(astro.chartT, sky(chart, person), fine(person.timeUnknown && ASTRO.timeUnknown)),
    section(astro.big3T, big3Card(chart, false)),
    section(astro.planetsT, chart.P.map(planetBlock)),
    section(astro.balT, balanceCard(chart, false)),
    section(astro.aspT, aspectRows(chart)),
    houses && section(astro.housesT, houses),
    matches.length > 0 && section(astro.matchT, matches, fine(signTexts().STARMATCH.note)),
    section(ysTexts().YS.sumT, ysSum(summary(chart))),
    section(rptTexts().RPT.match.sec.end, fine(ASTRO.note), fine(orderTexts().REPORT.footer)),
  ].filter(part => !!part);
}

export const reportSections = (view: OrderView): ReportSection[] => astroSections(subjectOf(view));

export const shown = (): void => document.addEventListener('keydown', pressPlanet, { signal: screenSignal() });
