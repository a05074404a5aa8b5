import { dayElement } from '../../../fortune.ts';
import { ranked, sum } from '../../../tally.ts';
import { first1, type YearSummary } from '../../../ys/plan.ts';
import { extraTexts } from '../../concern/texts.ts';
import { grpSvg } from '../../group/drawing.ts';
import { type GroupPair, grpCalc, grpLv } from '../../group/map.ts';
import { MOST_OTHERS } from '../../group/members.ts';
import type { OrderView } from '../../orders/lookup.ts';
import { fillIn } from '../../shell/fill.ts';
import { type Html, html, verbatim } from '../../shell/html.ts';
import { NAMES, sentences } from '../../shell/language.ts';
import { rptTexts } from '../../shop/texts.ts';
import { matchLines } from '../../widgets/matchlines.ts';
import { ysTexts } from '../../widgets/ystexts.ts';
import { fine, panel, para, points, type ReportSection, section, ysSum } from '../contents/kit.ts';
import { othersBeside, type Subject, subjectOf } from '../contents/subject.ts';

/** With fewer, the map asks for more people. */
const FULL_ENOUGH = 4;

function pairRow(members: readonly Subject[], { i, j, s, m }: GroupPair): Html {
  const [first, second] = [members[i]!, members[j]!];
  const lines = matchLines({ ...m, stemHap: false }, NAMES.elements[dayElement(first.chart)]!, [
    first.name,
    second.name,
  ]);
  const title = html`<span>${verbatim(first.name)} · ${verbatim(second.name)}</span>`;
  return panel({ title, end: points(s) }, para(sentences(...lines)));
}

function summary(members: readonly Subject[], pairs: readonly GroupPair[]): YearSummary {
  const { group, but } = extraTexts().CN_XSEC;
  const told = ({ i, j, s }: GroupPair) => [members[i]!.name, members[j]!.name, s] as const;
  // All are in equally many pairs, so the highest sum is the highest mean.
  const sumOf = (member: number): number => sum(pairs.map(({ i, j, s }) => (i === member || j === member ? s : 0)));
  const [hub] = ranked([...members.keys()], sumOf);
  const [best, lowest] = [pairs[0]!, pairs.at(-1)!];
  // A single pair has no lower one to compare it with.
  const caution = first1(rptTexts().RPT.match.typeCaution[best.m.type]);
  return {
    good: [
      group.best(...told(best)),
      group.many(members.length, pairs.filter(({ s }) => grpLv(s) < 2).length),
      group.hub(members[hub!]!.name),
      group.mix,
    ],
    care:
      best === lowest
        ? but(fillIn(caution, { n: members[best.i]!.name, q: members[best.j]!.name }))
        : group.low(...told(lowest)),
    end: group.end,
  };
}

function groupSections(owner: Subject): ReportSection[] {
  const { mapT, pairsT, need } = extraTexts().CN_XSEC.group;
  const members = [owner, ...othersBeside(owner).slice(0, MOST_OTHERS)];
  if (members.length < 2) return [section(mapT, para(need))];
  const map = grpCalc(members);
  const rows = map.pairs.map(pair => pairRow(members, pair));
  return [
    section(mapT, grpSvg(members, map), fine(members.length < FULL_ENOUGH && need)),
    section(pairsT, rows),
    section(ysTexts().YS.sumT, ysSum(summary(members, map.pairs))),
  ];
}

export const reportSections = (view: OrderView): ReportSection[] => groupSections(subjectOf(view));
