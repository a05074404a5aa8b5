import type { ConcernYear } from '../../../concern.ts';
import { dayElement } from '../../../fortune.ts';
import { first1 } from '../../../ys/plan.ts';
import { bothLine, mainRow, productOf } from '../../concern/answers.ts';
import type { ConcernCalc } from '../../concern/calc.ts';
import { dayMaster } from '../../concern/nature.ts';
import { answerTexts, chatTexts, concernReadingTexts, concernTexts, reportTexts } from '../../concern/texts.ts';
import { monthList, monthNames, worded } from '../../concern/wording.ts';
import { type Html, html, verbatim } from '../../shell/html.ts';
import { FMT, NAMES, UI } from '../../shell/language.ts';
import { godName, gzHanja } from '../../shell/names.ts';
import { gcBox } from '../../widgets/gcbox.ts';
import { helpFor, supportFor } from '../../widgets/help.ts';
import { matchLines } from '../../widgets/matchlines.ts';
import { ysBlock } from '../../widgets/ysblock.ts';
import { ysTexts } from '../../widgets/ystexts.ts';
import { bullets, fine, heading, type ReportSection, scoreHead, section, tip, ysSum } from '../contents/kit.ts';
import type { QuestionAnswer } from './written.ts';

// The sections that say how things stand.

const texts = () => reportTexts().CN_REPORT;
const verdict = ({ lv }: ConcernCalc): string => concernReadingTexts().CN_READING.V.can[lv];
const scored = ({ Y, g, j }: ConcernYear) => [Y, gzHanja(g), j] as const;

/** In pixels. */
const RING = 104;

function yearLine(calc: ConcernCalc): string {
  const { Y, g, god } = calc.main;
  return worded(calc, [answerTexts().CN_ANSWERS.ev.year(Y, gzHanja(g), godName(god), calc.next), mainRow(calc).flow]);
}

const pairLines = ({ p, q, r, mt }: ConcernCalc): string[] =>
  matchLines(mt!, NAMES.elements[dayElement(r)]!, [p.name, q!.name]);

/* --- the questions --- */

function answerBox({ q, canon, label, lv, body, ai }: QuestionAnswer): Html {
  const help = helpFor(q);
  if (help) return html`<div class="cn-answer help">${help}</div>`;
  const over = canon && canon !== q ? chatTexts().CN_CHAT.matched(canon) : texts().T.answer;
  return html`<div class="cn-answer ${lv !== null && `lv${lv}`}">${supportFor(q)}<small>${over}</small>${heading(label)}
    <p>${ai ? verbatim(body) : body}</p></div>`;
}

function reasons(calc: ConcernCalc): Html {
  const { ev } = answerTexts().CN_ANSWERS;
  const { top3, care2, bestYear, mt } = calc;
  const scores = monthNames(top3).map((name, i) => ysTexts().YS.cat(name, top3[i]!.j, UI.points));
  return bullets([
    yearLine(calc),
    ev.best(FMT.list(scores), !!mt),
    ev.bestYear(...scored(bestYear), !!mt),
    ev.care(monthList(care2)),
    ...(mt ? [worded(calc, [ev.duo('{n}', '{q}', mt.score)])] : []),
  ]);
}

export function answerSection(calc: ConcernCalc, answers: readonly QuestionAnswer[]): ReportSection {
  const { T } = texts();
  const several = answers.length > 1;
  const [first, ...others] = answers.map(
    (
      answer,
      n,
    ) => html`<div class="cn-written"><p class="cn-asked"><small>${T.asked(calc.p.name)}${several && ` ${n + 1}`}</small>
      <b>「${verbatim(answer.q)}」</b></p>${answerBox(answer)}</div>`,
  );
  return section(
    T.sAnswer,
    first,
    scoreHead(calc.S, { over: T.score, title: verdict(calc) }, RING),
    heading(T.evT),
    reasons(calc),
    tip(html`<b>${T.nowDo}</b> — ${productOf(calc).dos[0]}${concernReadingTexts().CN_READING.dot}`),
    several && [heading(T.moreQ), others],
  );
}

/* --- the year, the two, and all in short --- */

export function yearSection(calc: ConcernCalc): ReportSection {
  const { ys } = texts();
  const { YS } = ysTexts();
  const { main, bestYear, top3, best, mt } = calc;
  const good = [
    ys.gMonths(monthList(top3), best.j),
    worded(calc, [bestYear.Y === main.Y ? ys.bestNow(main.Y, bestYear.j) : ys.best(...scored(bestYear))]),
    mt ? ys.duoN(mt.score, pairLines(calc)[0]!) : ys.arm(dayMaster(calc).strengths[0]),
  ];
  // One block, so that no printed page ends after the lead.
  return section(
    YS.t(main.Y),
    html`<div class="cn-year">${ysBlock(good, mainRow(calc).dont, YS.lead(calc.p.name))}</div>`,
  );
}

/** From so many points apart, two people feel a month differently. */
const GAP = 12;

export function duoSection(calc: ConcernCalc): ReportSection | null {
  const { p, q, mt, months, top3 } = calc;
  if (!q || !mt) return null;
  const { duo } = answerTexts().CN_ANSWERS;
  // A month that is recommended to both isn't held against them.
  const gaps = months.filter(month => !top3.includes(month) && Math.abs(month.a - month.b!) >= GAP);
  const names = [verbatim(p.name), ' · ', verbatim(q.name)];
  return section(
    texts().T.sDuo,
    scoreHead(mt.score, { over: UI.matchScore, title: names, under: UI.scoreWord(mt.score) }, RING),
    bullets(pairLines(calc)),
    gcBox(bothLine(calc), gaps.length ? duo.gap(monthList(gaps)) : duo.gapNone),
    fine(duo.note),
  );
}

export function sumSection(calc: ConcernCalc): ReportSection {
  const { ys } = texts();
  const { prod, S, lv, top3, care2, bestYear, main } = calc;
  const { good, care, end } = ys.sum({
    topic: concernTexts().CN_CARD.names[prod],
    score: S,
    word: verdict(calc),
    months: monthList(top3),
    best: ys.bestS(bestYear.Y, bestYear.j, bestYear.Y === main.Y),
    arm: dayMaster(calc).strengths[0],
    care: first1(answerTexts().CN_ANSWERS.ev.care(monthList(care2))),
    lv,
  });
  const fill = (line: string): string => worded(calc, [line]);
  return section(ysTexts().YS.sumT, ysSum({ good: good.map(fill), care, end: fill(end) }));
}
