/*
 * Builds the report for two people, from the shared score on the first page to the closing notes.
 * matchSections runs matchOf once on both charts; the result feeds the aspects, the type line and
 * the summary. The section on their times comes in two forms, a table of the report year or a
 * calculation of coming times, and both return the same shape, so the page order around them stays
 * fixed. The couple's order matters throughout: the first person is the one addressed, the second
 * the partner.
 */
import { nameMatch, starRelation } from '../../../features.ts';
import { dayElement, godGroups, type MatchResult, matchOf, periodFortune } from '../../../fortune.ts';
import { filledBy, isWonjin, monthTogether, scarceInBoth, sharedBy } from '../../../ys/couple.ts';
import { reportMonths } from '../../../ys/months.ts';
import { BRIGHT, first1 } from '../../../ys/plan.ts';
import { REPORT_YEAR, reportPillar } from '../../../ys/year.ts';
import { signTexts } from '../../astrology/texts.ts';
import { highForBoth } from '../../concern/answers.ts';
import { cnCalcFor } from '../../concern/calc.ts';
import { extraTexts } from '../../concern/texts.ts';
import { monthList } from '../../concern/wording.ts';
import { nameTexts } from '../../names/texts.ts';
import { orderTexts } from '../../orders/texts.ts';
import { fillIn } from '../../shell/fill.ts';
import { html, type Piece, verbatim } from '../../shell/html.ts';
import { FMT, L, NAMES, UI } from '../../shell/language.ts';
import { gzHanja, stemEl } from '../../shell/names.ts';
import { cnKo } from '../../shell/offers.ts';
import { rptTexts } from '../../shop/texts.ts';
import { barsMini, pillarsCard } from '../../widgets/chart.ts';
import { gcBox } from '../../widgets/gcbox.ts';
import { typeLine } from '../../widgets/matchlines.ts';
import { matchTexts } from '../../widgets/matchtexts.ts';
import { ysBlock } from '../../widgets/ysblock.ts';
import { ysTexts } from '../../widgets/ystexts.ts';
import { cardsSection, daysSection, monthsSection, yearsSection } from '../concern/times.ts';
import { bullets, fine, heading, para, type ReportSection, scoreHead, section, term, tip, ysSum } from './kit.ts';
import { bondOf, type Couple, timeTeller, yearRows } from './pair.ts';
import { dayMasterOf, elementNames, type Subject } from './subject.ts';
import { pairDayTexts, pairTexts, premiumTexts } from './texts.ts';

/* --- six aspects --- */

type Aspects = Record<'nature' | 'pull' | 'life' | 'family' | 'talk' | 'money', [good: string, care: string]>;

/**
 * Each aspect is a pair, the good line first and the caution second; detail spreads it into gcBox,
 * and matchSections picks from it by index. The text in like is used unchanged as the good side of
 * nature.
 */
function aspectsOf([a, b]: Couple, { type, stemHap, dayRel, ttiRel }: MatchResult, like: string): Aspects {
  const { match: words, relCaution } = rptTexts().RPT;
  const { MATCH_TEXT } = matchTexts();
  const [mine, theirs] = [godGroups(a.chart), godGroups(b.chart)];
  /** Where one alone has the stars for it, that one is "{n}". */
  function shared(table: typeof words.talk, own: number, others: number): [good: string, care: string] {
    // The person with the higher count becomes n, and a tie goes to the first. With counts 0 and
    // 2, n is the second person and q the first. sharedBy still gets the counts in the couple's
    // order, so it must not depend on this swap.
    const [n, q] = own >= others ? [a.name, b.name] : [b.name, a.name];
    const [good, care] = table[sharedBy(own, others)];
    return [fillIn(good, { n, q }), fillIn(care, { n, q })];
  }
  // With no relation between the days, the key "none" keeps the lookups in lifeGood and lifeCare
  // valid.
  const day = dayRel ?? 'none';
  // This one compares the year branches, not the days, and where it holds its line takes the place
  // of familyCare.
  const wonjin = isWonjin(a.chart.pillars.year.branch, b.chart.pillars.year.branch);
  // Where the days clash too, the line on a clash has been said.
  const familyCare = ttiRel === 'chung' && day !== 'chung' ? words.lifeCare.chung : relCaution.same;
  // A clash of days borrows the good line of "none" but keeps its own caution. So for day "chung",
  // life is lifeGood.none with lifeCare.chung, and family then falls back to relCaution.same
  // unless the wonjin line applies.
  return {
    nature: [like, fillIn(words.typeCaution[type], { n: a.name, q: b.name })],
    pull: [stemHap ? words.pullHap : words.pullNone, words.pullCare],
    life: [words.lifeGood[day === 'chung' ? 'none' : day], words.lifeCare[day]],
    family: [ttiRel ? MATCH_TEXT.tti[ttiRel] : words.ttiNone, wonjin ? words.wonjin : familyCare],
    talk: shared(words.talk, mine.sik, theirs.sik),
    money: shared(words.money, mine.jae, theirs.jae),
  };
}

/**
 * The part number only marks the title. The headed boxes follow the order of keys, and whatever is
 * passed as more comes after them.
 */
function detail(aspects: Aspects, part: number, keys: (keyof Aspects)[], ...more: Piece[]): ReportSection {
  const words = rptTexts().RPT.match;
  const blocks = keys.map(key => [heading(words.aspects[key]), gcBox(...aspects[key])]);
  return section(`${words.sec.detail} (${part})`, blocks, ...more);
}

/* --- the two side by side --- */

function charts(couple: Couple): ReportSection {
  // The index tells the two apart: 0 is the first person and gets the default card, 1 is the
  // partner and gets another mark for the day master.
  const blocks = couple.map(({ name, chart }, i) => {
    const { stem } = chart.pillars.day;
    const dayMaster = premiumTexts().PREM.reading(stemEl(stem), L.DAY_MASTER[stem]!.image);
    // The partner's day stem isn't "you".
    return [
      heading([verbatim(name), ` · ${dayMaster}`]),
      pillarsCard(chart, i ? { mark: pairTexts().PAIR.dayMaster } : {}),
    ];
  });
  return section(rptTexts().RPT.match.sec.two, blocks);
}

function filling(couple: Couple): ReportSection {
  const words = rptTexts().RPT.match;
  const [a, b] = couple;
  // Both lists are tested before use below. When one comes back empty, tip receives a falsy value
  // and returns false, so its line drops out.
  const filled = elementNames(filledBy(a.chart.elements, b.chart.elements));
  const scarce = elementNames(scarceInBoth(a.chart.elements, b.chart.elements));
  return section(
    words.sec.fill,
    couple.map(({ name, chart }) => [heading(verbatim(name)), barsMini(chart)]),
    tip(filled && words.fillLine(a.name, b.name, filled)),
    tip(scarce && words.bothWeak(scarce)),
  );
}

/**
 * Returns loose blocks and no section, since both portraits stand in one section, one after the
 * other.
 */
function portrait(subject: Subject): Piece {
  const { PREM } = premiumTexts();
  const me = dayMasterOf(subject);
  return [
    heading([verbatim(subject.name), ` · ${PREM.quoted(me.phrase)}`]),
    me.core.map(para),
    term(PREM.strengthsT, me.strengths.slice(0, 3).join(' · ')),
    term(`💞 ${PREM.loveT}`, me.love),
    term(PREM.stressT, me.stress),
  ];
}

function signsAndNames([a, b]: Couple): ReportSection {
  const { STARMATCH } = signTexts();
  const { NAMEMATCH } = nameTexts();
  const names = nameMatch(a.name, b.name);
  // The tuple type fixes the length at two, which lets the signs be spread into the parameters of
  // starRelation.
  const signs = [a.chart.sunSign, b.chart.sunSign] as const;
  // The part on names appears only if nameMatch gave a result; otherwise the section ends after
  // the signs.
  return section(
    rptTexts().RPT.match.sec.more,
    heading(`${STARMATCH.title}: ${signs.map(sign => NAMES.signs[sign]).join(' × ')}`),
    para(STARMATCH[starRelation(...signs)]),
    names && [heading(NAMEMATCH.result(names.pct)), para(NAMEMATCH.msg(names.pct)), fine(NAMEMATCH.note)],
  );
}

/* --- their times --- */

interface Times {
  /** The line on the months that suit both. */
  goodMonths: string;
  /**
   * Printed between the two portraits and the section on signs and names, in this order.
   */
  sections: ReportSection[];
}

function reportYear(couple: Couple): Times {
  const words = rptTexts().RPT.match;
  const { YS } = ysTexts();
  const months = reportMonths().map(({ m, pillar }) => {
    // Each person is scored against the same month pillar, but with their own chart and gender.
    const scoreOf = ({ chart, gender }: Subject): number => periodFortune(chart, pillar, gender).score;
    const scores = [scoreOf(couple[0]), scoreOf(couple[1])] as const;
    return { m, pillar, scores, kind: monthTogether(...scores) };
  });
  // An empty string stands for no months. Both uses depend on it: the summary line switches to
  // mGoodMNone, and the box shows a dash.
  const listOf = (wanted: 'good' | 'care'): string => {
    const found = months.filter(({ kind }) => kind === wanted).map(({ m }) => m);
    return found.length ? FMT.months(found) : '';
  };
  // The kind of month doubles as the row's class, so renaming a kind also means changing the
  // styles. The score cells follow the couple's order and must match the name columns in heads.
  const rows = months.map(
    ({ m, pillar, scores, kind }) =>
      html`<tr class="${kind}"><th scope="row">${FMT.month(m)} <small>${gzHanja(pillar)}</small></th>${scores.map(score => html`<td>${score}</td>`)}</tr>`,
  );
  const heads = couple.map(({ name }) => html`<th scope="col">${verbatim(name)}</th>`);
  const good = listOf('good');
  const tell = timeTeller(couple);
  const told = months.map(({ m, pillar, scores }) => term(FMT.month(m), tell(pillar, scores)));
  const { PAIR } = pairTexts();
  return {
    goodMonths: good ? YS.mGoodM(good) : YS.mGoodMNone,
    sections: [
      section(
        words.sec.year,
        html`<table class="rp-table"><thead><tr><td></td>${heads}</tr></thead><tbody>${rows}</tbody></table>`,
        gcBox(`${words.goodMonths}: ${good || '—'}`, `${words.careMonths}: ${listOf('care') || '—'}`),
        fine(FMT.yearGz(REPORT_YEAR, gzHanja(reportPillar()))),
      ),
      section(PAIR.months, told),
      section(PAIR.years.t, yearRows(couple, cnCalcFor('marriage', ...couple))),
    ],
  };
}

/** In Korean the times are scored as for a marriage, from this month on. */
function comingYears(couple: Couple): Times {
  // One calculation serves all four sections and the months picked for the first page, so these
  // can't disagree.
  const calc = cnCalcFor('marriage', ...couple);
  const { lead, act } = pairDayTexts().PAIR_DAYS;
  const tell = timeTeller(couple);
  // Two wordings for a god alternate by turn: turns 0 and 2 take the first, 1 and 3 the second.
  // The second score on a card is asserted to exist because the calculation was made with both
  // people.
  const times = [
    yearsSection(calc, yearRows(couple, calc)),
    monthsSection(calc),
    cardsSection(calc, ({ g, a, b }) => para(tell(g, [a, b!]))),
    daysSection(calc, { lead, told: (god, turn, days) => html`<b>${days}</b> — ${act[god][turn % 2]}` }),
  ];
  const { YS } = ysTexts();
  const high = highForBoth(calc);
  return {
    goodMonths: high.length ? YS.mGoodM(monthList(high)) : YS.mGoodMNone,
    sections: times,
  };
}

/**
 * Aspects need the text from bondOf, and the summary needs the aspects, so the steps before the
 * return must keep this order.
 */
export function matchSections(couple: Couple): ReportSection[] {
  const { match: words, endText } = rptTexts().RPT;
  const { YS } = ysTexts();
  const [a, b] = couple;
  const match = matchOf(a.chart, b.chart);
  const { score } = match;
  const verdict = UI.scoreWord(score);
  const { like, quarrel, mend } = bondOf(couple, match.type);
  const aspects = aspectsOf(couple, match, like);
  const { nature, pull, life, talk, money } = aspects;
  const type = typeLine(match.type, NAMES.elements[dayElement(a.chart)]!, [a.name, b.name]);
  const { goodMonths, sections: times } = cnKo() ? comingYears(couple) : reportYear(couple);
  // The first page quotes the other sides.
  const [closing, means, caution] = [talk[0], money[0], life[1]].map(first1) as [string, string, string];
  // The last argument is a flag for a score of at least BRIGHT, so a score equal to that limit
  // counts as bright.
  const sum = YS.sumMt(a.name, b.name, score, verdict, first1(like), closing, means, caution, score >= BRIGHT);
  return [
    section(
      words.sum,
      scoreHead(score, { over: UI.matchScore, title: [verbatim(a.name), ' · ', verbatim(b.name)], under: verdict }),
      ysBlock([type, first1(pull[0]), first1(life[0]), goodMonths], nature[1]),
      heading(words.advice),
      bullets(words.adviceList),
    ),
    charts(couple),
    detail(aspects, 1, ['nature', 'pull', 'life'], heading(pairTexts().PAIR.quarrel), para(quarrel), tip(mend)),
    detail(aspects, 2, ['family', 'talk', 'money']),
    filling(couple),
    section(extraTexts().CN_XSEC.duoMe, couple.map(portrait)),
    ...times,
    signsAndNames(couple),
    section(YS.sumT, ysSum(sum)),
    section(words.sec.end, bullets(endText), fine(orderTexts().REPORT.footer)),
  ];
}
