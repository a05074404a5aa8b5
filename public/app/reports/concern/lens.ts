import type { Field } from '../../../concern.ts';
import { DOHWA, type GodGroup, groupLevel, YEOKMA } from '../../../fortune.ts';
import { innerTies } from '../../../ys/nature.ts';
import { customTexts } from '../../almanac/texts.ts';
import { dirLine, productOf, workLine } from '../../concern/answers.ts';
import type { ConcernCalc } from '../../concern/calc.ts';
import { dayMaster, hasStar, spouseLine, studyLine, weakest } from '../../concern/nature.ts';
import { answerTexts, reportTexts, temperTexts } from '../../concern/texts.ts';
import { worded } from '../../concern/wording.ts';
import { html, type Piece } from '../../shell/html.ts';
import { sentences } from '../../shell/language.ts';
import { pillarsCard } from '../../widgets/chart.ts';
import { bullets, facts, fine, heading, para, type ReportSection, section } from '../contents/kit.ts';
import { premiumTexts } from '../contents/texts.ts';

// The places of the chart in which a concern is read, and what it advises.

const texts = () => reportTexts().CN_REPORT;
const lines = () => answerTexts().CN_ANSWERS.lens;

type Headings = ReturnType<typeof texts>['lens'];

const group = ({ gg }: ConcernCalc, name: GodGroup): Piece =>
  para(temperTexts().TEMPER.GRP[name][groupLevel(gg[name])]);

const travel = (calc: ConcernCalc): Piece => para(hasStar(calc, YEOKMA) ? lines().yeokmaY : lines().yeokmaN);

/** Which gods stand for a partner depends on the gender. */
function loveStar({ p: { gender }, gg }: ConcernCalc): Piece {
  const { starLine } = premiumTexts().PREM;
  return !!gender && para(sentences(gender === 'f' ? starLine.f(gg.gwan) : starLine.m(gg.jae), starLine.note));
}

function ties({ r }: ConcernCalc): Piece {
  const { peopleLine } = premiumTexts().PREM;
  return para(sentences(peopleLine.yearMonth, ...innerTies(r).map(tie => peopleLine[tie])));
}

const earning = (calc: ConcernCalc) => ({ jae: group(calc, 'jae'), sik: group(calc, 'sik'), bi: group(calc, 'bi') });

/** What stands under each heading. */
const LENSES: { [F in Field]: (calc: ConcernCalc) => Record<keyof Headings[F], Piece> } = {
  love: calc => ({
    dm: para(dayMaster(calc).love),
    spouse: para(spouseLine(calc)),
    star: loveStar(calc),
    dohwa: para(hasStar(calc, DOHWA) ? lines().dohwaY : lines().dohwaN),
  }),
  career: calc => ({
    dm: para(dayMaster(calc).work),
    gwan: group(calc, 'gwan'),
    in: group(calc, 'in'),
    fit: para(workLine(calc)),
    yeokma: travel(calc),
  }),
  study: calc => ({ style: para(studyLine(calc)), in: group(calc, 'in'), sik: group(calc, 'sik') }),
  business: calc => ({ dm: para(dayMaster(calc).work), ...earning(calc) }),
  money: calc => ({ dm: para(dayMaster(calc).money), ...earning(calc) }),
  move: calc => ({
    yeokma: travel(calc),
    dir: [para(dirLine(calc)), fine(customTexts().DIRECTION.note)],
    fill: para(worded(calc, [lines().fillDir(weakest(calc).name, weakest(calc).dir)])),
  }),
  people: calc => ({
    others: para(dayMaster(calc).others),
    bi: group(calc, 'bi'),
    rel: ties(calc),
    stress: [para(dayMaster(calc).stress), para(dayMaster(calc).recharge)],
  }),
};

export function lensSection(calc: ConcernCalc): ReportSection {
  const headings: Record<string, string> = texts().lens[calc.C.lens];
  const blocks = Object.entries<Piece>(LENSES[calc.C.lens](calc)).map(
    ([key, body]) => !!body && [heading(headings[key]), body],
  );
  return section(texts().T.sLens, pillarsCard(calc.r), blocks);
}

export function remedySection(calc: ConcernCalc): ReportSection {
  const { T, rxLead } = texts();
  const { luckRows } = temperTexts().TEMPER;
  const { dos, donts } = productOf(calc);
  const element = weakest(calc);
  const lucky = { ...element, number: element.nums.join(' · ') };
  return section(
    T.sRx,
    html`<div class="cn-rx"><div>${heading(T.doT)}${bullets(dos)}</div><div>${heading(T.dontT)}${bullets(donts)}</div></div>`,
    heading(T.rxT),
    para(worded(calc, [rxLead(element.name)])),
    facts((['color', 'number', 'dir', 'food', 'place', 'habit'] as const).map(row => [luckRows[row], lucky[row]])),
  );
}
