import '../../animals/look.css';
import { gzHanja } from '../../../engine/manse.ts';
import { feedingElement, ttiLv, ttiMates, ttiScore } from '../../../features.ts';
import { branchRelation, LEVELS } from '../../../fortune.ts';
import { type AnimalMonth, type AnimalYear, animalYear, type ScoredField } from '../../../ys/animal.ts';
import { monthNames } from '../../../ys/months.ts';
import { brightLine, careLine, first1, worthLine } from '../../../ys/plan.ts';
import { REPORT_YEAR, reportPillar } from '../../../ys/year.ts';
import { animalName, signOfPerson, starsHtml } from '../../animals/parts.ts';
import { ttiTexts } from '../../animals/texts.ts';
import { extraTexts } from '../../concern/texts.ts';
import type { OrderView } from '../../orders/lookup.ts';
import { type Html, html, type Piece, verbatim } from '../../shell/html.ts';
import { FMT, L, NAMES, UI } from '../../shell/language.ts';
import { ysBlock } from '../../widgets/ysblock.ts';
import { ysTexts } from '../../widgets/ystexts.ts';
import {
  bullets,
  heading,
  panel,
  para,
  points,
  type ReportSection,
  scoreHead,
  section,
  term,
  ysSum,
} from '../contents/kit.ts';
import { othersBeside, type Subject, subjectOf } from '../contents/subject.ts';
import { premiumTexts } from '../contents/texts.ts';

const RING = 104;

const words = () => extraTexts().CN_XSEC.tti;

const bestMonths = ({ best }: AnimalYear): string => FMT.list(monthNames(premiumTexts().PREM.MONTHS, best));

function luckyTip(animal: number): string {
  const { color, nums, dir } = L.ELEMENT_INFO[feedingElement(animal)]!;
  return words().lucky(color, nums[0]!, dir);
}

const careOf = ({ field, score }: ScoredField): string => careLine(L.LUCK[field], ttiLv(score), 0);

function yearPoints(animal: number, year: AnimalYear): { good: string[]; care: string } {
  const { top, bestM, yrel } = words();
  const told = ({ field, score }: ScoredField, line: string): string => top(L.CAT_SHORT[field], score, line);
  const bright = (one: ScoredField, line: 0 | 1): string =>
    told(one, worthLine(L.LUCK[one.field], ttiLv(one.score), line));
  const meeting = yrel[year.relation ?? 'none'](NAMES.animals[reportPillar().branch]!);
  const clash = year.relation === 'chung';
  const [first, second] = year.fields;
  const lowest = year.fields.at(-1)!;
  return {
    good: [bright(first!, 0), bright(second!, 1), bestM(bestMonths(year)), clash ? luckyTip(animal) : meeting],
    care: clash ? meeting : told(lowest, careOf(lowest)),
  };
}

function monthRow({ i, pillar, score, relation, band, top }: AnimalMonth, _: number, all: AnimalMonth[]): Html {
  const { mrel, mband, field } = words();
  const lines = mband[band]!;
  const turn = all.slice(0, i).filter(other => !other.relation && other.band === band).length;
  const topTurn = all.slice(0, i).filter(other => other.top.field === top.field).length % 2;
  const title = `${premiumTexts().PREM.MONTHS[i]![0]} · ${gzHanja(pillar)}`;
  return panel(
    { title, end: html`${starsHtml(score)}${points(score)}` },
    para(relation ? mrel[relation] : lines[turn % lines.length]),
    para(field(L.CAT_SHORT[top.field], top.score, brightLine(L.LUCK[top.field], ttiLv(top.score), topTurn))),
  );
}

/** People whose animals stand alike to the owner's share one text. */
function family(animal: number, others: readonly Subject[]): Piece[] {
  const relationTo = ({ chart }: Subject) => branchRelation(animal, chart.pillars.year.branch) ?? 'none';
  const scored = ({ name, chart }: Subject): Html => {
    const { branch } = chart.pillars.year;
    const score = `${REPORT_YEAR} · ${ttiScore(branch, reportPillar())}${UI.points}`;
    return term([verbatim(name), ` · ${animalName(branch)}`], score);
  };
  return [...new Set(others.map(relationTo))].map(relation => [
    others.filter(other => relationTo(other) === relation).map(scored),
    para(words().fam[relation]),
  ]);
}

function company(animal: number, person: Subject): Piece {
  const { TTI3 } = ttiTexts();
  const { goodWith, careWith, famT } = words();
  const { good, bad } = ttiMates(animal);
  const others = othersBeside(person);
  return [
    [heading(TTI3.good), term(good.map(animalName).join(' · '), goodWith)],
    [heading(TTI3.bad), term(animalName(bad), careWith)],
    others.length > 0 && [heading(famT), family(animal, others)],
  ];
}

const answers = ({ fields }: AnimalYear): Html[] =>
  ttiTexts().TTI3.qa.map(([asked, question, byLevel]) => {
    const { score } = fields.find(({ field }) => field === asked)!;
    return term(question, byLevel[LEVELS.indexOf(ttiLv(score))]);
  });

function ttiSections(person: Subject): ReportSection[] {
  const { TTI2, TTI3 } = ttiTexts();
  const tti = words();
  const { animal, year: born } = signOfPerson(person);
  const [year, pillar, mates] = [animalYear(animal), reportPillar(), ttiMates(animal)];
  const { good, care } = yearPoints(animal, year);
  const head = {
    over: UI.yearLine(REPORT_YEAR, gzHanja(pillar), NAMES.yearAnimal(pillar.branch)),
    title: born > 0 ? `${animalName(animal)} · ${born}` : animalName(animal),
  };
  const firstTwo = <T>(all: readonly T[], name: (one: T) => string): string => FMT.list(all.slice(0, 2).map(name));
  const summary = {
    good: [
      tti.sum(NAMES.animals[animal]!, year.score),
      tti.sumTop(firstTwo(year.fields, ({ field }) => L.CAT_SHORT[field])),
      tti.sumBest(bestMonths(year)),
      tti.sumGood(firstTwo(mates.good, animalName)),
    ],
    // The line on a clash begins with its own "but".
    care: year.relation === 'chung' ? first1(care) : extraTexts().CN_XSEC.but(first1(careOf(year.fields.at(-1)!))),
    end: tti.end,
  };
  return [
    section(tti.yearT(NAMES.animals[animal]!), scoreHead(year.score, head, RING), ysBlock(good, care)),
    section(tti.monthsT, year.months.map(monthRow)),
    section(tti.matchT, company(animal, person)),
    section(
      tti.luckT,
      [heading(TTI3.timeT), bullets(mates.hours.map(branch => TTI3.hours[branch]))],
      [heading(TTI2.tipTitle), para(luckyTip(animal))],
    ),
    section(tti.qaT, answers(year)),
    section(ysTexts().YS.sumT, ysSum(summary)),
  ];
}

export const reportSections = (view: OrderView): ReportSection[] => ttiSections(subjectOf(view));
