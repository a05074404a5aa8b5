import { CN_CORE, CN_DAILY, cnXKeys } from '../../../concern.ts';
import { cnAnswer } from '../../concern/answers.ts';
import { type ConcernCalc, cnCalc } from '../../concern/calc.ts';
import { reportTexts } from '../../concern/texts.ts';
import { worded } from '../../concern/wording.ts';
import { orderTexts } from '../../orders/texts.ts';
import { html } from '../../shell/html.ts';
import { onWorry } from '../../shell/offers.ts';
import { fine, heading, para, type ReportSection, section } from '../contents/kit.ts';
import { temperament } from '../contents/nature.ts';
import { reportChat } from './chat.ts';
import { lensSection, remedySection } from './lens.ts';
import type { ConcernOrder } from './order.ts';
import { cardsSection, daysSection, decadeSection, monthsSection, yearsSection } from './times.ts';
import { answerSection, duoSection, sumSection, yearSection } from './verdict.ts';
import { writtenAnswers } from './written.ts';

const texts = () => reportTexts().CN_REPORT;

/** What paper has in place of the chat. The daily questions would be out of date tomorrow. */
function printedAnswers(calc: ConcernCalc, core: readonly number[]): ReportSection {
  const blocks = [...core, ...cnXKeys(calc).filter(key => !CN_DAILY.includes(key))].map(id => {
    const { q, label, body } = cnAnswer(calc, id)!;
    return [heading(`Q. ${q}`), para(html`<b>${label}</b> — ${body}`)];
  });
  return section(texts().T.sQa, blocks);
}

function closing(calc: ConcernCalc): ReportSection {
  const { T, products, endNote } = texts();
  const last = worded(calc, [products[calc.prod].close]);
  return section(T.sEnd, para(last), fine(endNote), fine(orderTexts().REPORT.footer));
}

function sectionsOf(view: ConcernOrder, pdf: boolean): ReportSection[] {
  const { T } = texts();
  const calc = cnCalc(view);
  const answers = writtenAnswers(view, calc);
  const opening = [answerSection(calc, answers), yearSection(calc)];
  const months = [monthsSection(calc), cardsSection(calc), daysSection(calc)];
  const ending = [sumSection(calc), closing(calc)];
  if (view.mini) return [...opening, ...months, ...ending];

  const unasked = CN_CORE.filter(id => !answers.some(({ i }) => i === id));
  return [
    ...opening,
    lensSection(calc),
    { ...temperament({ ...calc.p, chart: calc.r }), t: T.sMe(calc.p.name) },
    yearsSection(calc),
    ...months,
    decadeSection(calc),
    duoSection(calc),
    remedySection(calc),
    pdf ? printedAnswers(calc, unasked) : section(T.sChat, reportChat(view, calc, unasked)),
    ...ending,
  ].filter(part => !!part);
}

export const concernSections = (view: ConcernOrder, pdf: boolean): ReportSection[] =>
  onWorry(() => sectionsOf(view, pdf));
