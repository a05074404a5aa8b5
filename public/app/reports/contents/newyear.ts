/*
 * Assembles the whole New-Year report for one person. yearOf works out the year's pillar, fortune,
 * texts, plan and lucky things once, and the sections on the year share that result, so their
 * scores and words agree. The lifelong sections, the months and the health section get the subject
 * and do their own reckoning. newYearSections alone decides what appears and in which order.
 */
import { GODS, luckyOf, periodFortune } from '../../../fortune.ts';
import { ranked } from '../../../tally.ts';
import { monthFortunes, shortLabel } from '../../../ys/months.ts';
import { brightLine, careLine, first1, nyPlan, rankedCats } from '../../../ys/plan.ts';
import { REPORT_YEAR, reportPillar } from '../../../ys/year.ts';
import { orderTexts } from '../../orders/texts.ts';
import { html } from '../../shell/html.ts';
import { CAT_ICON, EL_CLASS, ic } from '../../shell/icons.ts';
import { FMT, isKo, L, NAMES, sentences, UI } from '../../shell/language.ts';
import { godBoth, gzBoth, gzHanja } from '../../shell/names.ts';
import { rptTexts } from '../../shop/texts.ts';
import { gcBox } from '../../widgets/gcbox.ts';
import { ysBlock } from '../../widgets/ysblock.ts';
import { ysTexts } from '../../widgets/ystexts.ts';
import { health } from './health.ts';
import {
  bullets,
  facts,
  fine,
  heading,
  numbered,
  panel,
  para,
  points,
  type ReportSection,
  scoreHead,
  section,
  tip,
  ysSum,
} from './kit.ts';
import { months } from './months.ts';
import { characters, decades, elements, guide, loveAndWork, moneyAndPeople, temperament, tenGods } from './nature.ts';
import { dayMasterOf, type Subject } from './subject.ts';
import { premiumTexts } from './texts.ts';

/** The report year as it meets one person. */
function yearOf({ chart, gender, name }: Subject) {
  const { PREM } = premiumTexts();
  const pillar = reportPillar();
  const fortune = periodFortune(chart, pillar, gender);
  // The lucky element comes from the chart and the year together, so it need not be the chart's
  // weakest, whose fill the elements section shows.
  const { element } = luckyOf(chart, pillar);
  const { color, nums, dir } = L.ELEMENT_INFO[element]!;
  // In lucky, the fill texts are spread first, so element, color, number and dir replace any entry
  // of the same name. The assertions on the lookups rely on texts existing for each god and
  // element.
  return {
    pillar,
    fortune,
    named: [REPORT_YEAR, gzHanja(pillar), NAMES.yearAnimal(pillar.branch)] as const,
    reading: PREM.Y27[GODS.indexOf(fortune.god)]!,
    plan: nyPlan({ ...L, PREM, YS: ysTexts().YS }, chart, gender, name),
    lucky: { ...PREM.EL[element]!.fill, element, color, number: nums.join(' · '), dir },
  };
}

/**
 * Taken from yearOf itself, so a field added there reaches the sections without a second
 * declaration.
 */
type Year = ReturnType<typeof yearOf>;

function summary(subject: Subject, { fortune, named, reading, plan, lucky }: Year): ReportSection {
  const { PREM } = premiumTexts();
  const me = dayMasterOf(subject);
  // The phrase is split at its spaced dash: the first part goes into the title, the second under
  // it. In a phrase without that dash, role is undefined and the line below the title is left out.
  const [image, role] = me.phrase.split(' — ');
  const title = `${FMT.hon(subject.name)} — ${image}`;
  // The color swatch is drawn only for "color"; its class comes from the lucky element, not from
  // the color's name.
  const luckyItem = (key: keyof typeof UI.lucky) =>
    html`<div><dt>${UI.lucky[key]}</dt><dd>${key === 'color' && html`<i class="${EL_CLASS[lucky.element]}"></i>`}${lucky[key]}</dd></div>`;
  return section(
    rptTexts().RPT.summary,
    scoreHead(fortune.score, { over: UI.yearLine(...named), title, under: role }),
    html`<p class="chips rp-keys"><b>${PREM.kwT}</b> ${reading.kw.map(word => html`<span class="tag">${word}</span> `)}</p>`,
    para(reading.flow),
    heading(PREM.sumArmsT),
    numbered(me.strengths.slice(0, 3)),
    heading(ysTexts().YS.t(REPORT_YEAR)),
    ysBlock(plan.good, plan.care, plan.lead),
    html`<dl class="trio rp-lucky">${(['color', 'number', 'dir'] as const).map(luckyItem)}</dl>`,
  );
}

function wholeYear({ pillar, fortune: { god, score, relDay }, named, reading }: Year): ReportSection {
  const { PREM } = premiumTexts();
  // When the year has no relation to the day, the tip uses the text under "none".
  return section(
    PREM.yT(...named),
    scoreHead(score, { over: UI.relation(gzBoth(pillar), godBoth(god)), title: L.YEAR[god].title }),
    heading(PREM.flowT),
    para(reading.why),
    para(sentences(reading.flow, L.YEAR[god].text)),
    heading(PREM.chanceT),
    para(reading.chance),
    heading(PREM.careT),
    para(first1(reading.care)),
    tip(PREM.YREL[relDay ?? 'none']),
  );
}

function categories({ fortune }: Year): ReportSection {
  // The panels keep the order given by rankedCats. Level and pick go to both brightLine and
  // careLine, so the two lines in a box are chosen on the same footing.
  const rows = rankedCats(fortune).map(({ cat, level, score }) => {
    const lines = L.LUCK[cat];
    return panel(
      {
        title: [ic(CAT_ICON[cat]), L.CAT_NAMES[cat]],
        end: [html`<em class="lv ${level}">${UI.levels[level]}</em>`, points(score)],
      },
      gcBox(brightLine(lines, level, fortune.pick), careLine(lines, level, fortune.pick), lines.tip[level]),
    );
  });
  return section(rptTexts().RPT.sec.cats, rows);
}

function prescription({ lucky }: Year): ReportSection {
  const { PREM } = premiumTexts();
  // Each key must exist both in luckRows and in lucky: food, place and habit come from the
  // element's fill, the first three from the lucky values set in yearOf.
  const rows = ['color', 'number', 'dir', 'food', 'place', 'habit'] as const;
  return section(
    PREM.luckT,
    para(PREM.luckSub(NAMES.elements[lucky.element]!)),
    facts(rows.map(row => [PREM.luckRows[row], lucky[row]])),
    heading(PREM.habitsT),
    bullets(PREM.habits5),
  );
}

function letter(subject: Subject, { reading }: Year): ReportSection {
  const { PREM } = premiumTexts();
  // Inside this function the name hides the imported months, which builds sections.
  const months = ranked(monthFortunes(subject.chart, subject.gender), ({ score }) => score);
  // The two best months by score are put back into calendar order, so indexes 9 and 2 are named as
  // 2, then 9. At least two months must exist, as the next line asserts.
  const [first, second] = ranked(months.slice(0, 2), ({ i }) => -i);
  const best = FMT.list([first!, second!].map(({ i }) => shortLabel(PREM.MONTHS[i]![0])));
  const paragraphs = PREM.letter(subject.name, dayMasterOf(subject).phrase, FMT.list(reading.kw), best);
  return section(
    PREM.letterT(subject.name),
    paragraphs.map(words => html`<p class="rp-letter">${words}</p>`),
    heading(PREM.familyT),
    para(PREM.family),
    fine(PREM.disclaimer),
    fine(orderTexts().REPORT.footer),
  );
}

export function newYearSections(subject: Subject): ReportSection[] {
  // Computed once and passed on, so that the summary, the year, the categories, the prescription,
  // the closing sum and the letter rest on the same values.
  const year = yearOf(subject);
  return [
    guide(),
    summary(subject, year),
    characters(subject),
    temperament(subject),
    elements(subject),
    tenGods(subject),
    loveAndWork(subject),
    moneyAndPeople(subject),
    ...(isKo() ? [health(subject)] : []),
    decades(subject),
    wholeYear(year),
    categories(year),
    ...months(subject),
    prescription(year),
    section(ysTexts().YS.sumT, ysSum(year.plan.sum)),
    letter(subject, year),
  ];
}
