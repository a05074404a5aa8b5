import { YEOKMA } from '../../fortune.ts';
import { productOf } from '../concern/answers.ts';
import type { ConcernCalc } from '../concern/calc.ts';
import { dayMaster, hasStar, spouseLine, studyLine } from '../concern/nature.ts';
import { answerTexts, concernReadingTexts, concernTexts } from '../concern/texts.ts';
import { cgRow, monthLabel, worded } from '../concern/wording.ts';
import { catalogueTexts } from '../orders/texts.ts';
import { fillIn } from '../shell/fill.ts';
import { type Html, html, type Piece } from '../shell/html.ts';
import { godName, gzHanja } from '../shell/names.ts';
import { shopOn } from '../shell/offers.ts';
import { listItems } from '../shell/parts.ts';
import { chosenOptions } from './followups.ts';
import { locked, lockedRest } from './quota.ts';
import { vmchatTexts } from './texts.ts';

/** Two reasons from the chart: one of the year, one of the person. */
function vmWhy(calc: ConcernCalc): string[] {
  const { ev, lens } = answerTexts().CN_ANSWERS;
  const { C, main, next } = calc;
  const { work, money, others } = dayMaster(calc);
  const byLens = {
    love: spouseLine(calc),
    study: studyLine(calc),
    money,
    people: others,
    move: hasStar(calc, YEOKMA) ? lens.yeokmaY : lens.yeokmaN,
    career: work,
    business: work,
  };
  const year = [ev.year(main.Y, gzHanja(main.g), godName(main.god), next), cgRow(C.cg, main.god).flow];
  return [worded(calc, year), worded(calc, [byLens[C.lens]])];
}

const headed = (sign: string, title: string, lines: readonly Piece[]): Html | false =>
  lines.length > 0 &&
  html`<div class="vm-part"><b><span aria-hidden="true">${sign}</span> ${title}</b><ul>${listItems(lines)}</ul></div>`;

/** What the cat adds to the answer to one of a concern's own questions; `answer` is what it has said already. */
export function vmAns(calc: ConcernCalc, i: number, answer: string): Html {
  const t = vmchatTexts().VMQ;
  const { prod, p, best } = calc;
  const score = html`<p class="vm-score">${t.score(concernTexts().CN_CARD.names[prod], calc.S, t.lvW[calc.lv])}</p>`;
  if (locked(prod, i)) return html`${score}${lockedRest(i)}`;
  const { dos, donts } = productOf(calc);
  const situation = chosenOptions(prod)
    .filter(option => !!option)
    .map(([label, line]) => html`<b>${label}</b> — ${fillIn(line, { m: monthLabel(best), n: p.name })}`);
  const report = shopOn() && t.rpt(catalogueTexts().CN_CATALOGUE.products[prod].title);
  return html`${score}
    ${headed(
      '🔎',
      t.whyT,
      vmWhy(calc).filter(reason => !answer.includes(reason)),
    )}
    ${headed('📅', t.bestT, [t.best(monthLabel(best), best.j)])}
    ${headed('🐾', t.situT(p.name), situation)}
    ${headed('✅', t.doT, [dos[i % dos.length] + concernReadingTexts().CN_READING.dot])}
    ${headed('⚠️', t.dontT, [donts[i % donts.length]])}
    ${report && html`<a class="vm-rpt" href="#rpt-${prod}">${report}</a>`}`;
}
