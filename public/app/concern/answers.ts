import {
  type AnswerLevel,
  type CommonKey,
  type ConcernMonth,
  cnXKeys,
  inCalendar,
  type QuestionId,
  whenLevel,
} from '../../concern.ts';
import { mod } from '../../engine/manse.ts';
import { type Direction, directionOf } from '../../features.ts';
import { dayElement, GROUP_OF, groupLevel, strongestGroup } from '../../fortune.ts';
import type { Prepared } from '../../lang/ko_concern_answers.ts';
import { ranked } from '../../tally.ts';
import { FMT, L, NAMES } from '../shell/language.ts';
import { godName } from '../shell/names.ts';
import { onWorry } from '../shell/offers.ts';
import { matchLines } from '../widgets/matchlines.ts';
import type { ConcernCalc } from './calc.ts';
import { dayMaster, spouseLine, studyLine, weakest } from './nature.ts';
import { answerTexts, concernReadingTexts, temperTexts } from './texts.ts';
import { isTimeKey, type TimeKey, timeAnswer } from './times.ts';
import { type ConcernAnswer, cgRow, commonAnswer, jsp, type Lines, monthLabel, monthList, worded } from './wording.ts';

// An answer is chosen, not written: the same person gets the same one on the same day.

const reading = () => concernReadingTexts().CN_READING;
const texts = () => answerTexts().CN_ANSWERS;
const temper = () => temperTexts().TEMPER;

export const productOf = ({ prod }: Pick<ConcernCalc, 'prod'>) => texts().products[prod];

/* --- a concern's own four questions --- */

/** Each point of the compass belongs to an element, whose texts name it. */
const ELEMENT_AT: Record<Direction, number> = { E: 0, S: 1, W: 3, N: 4 };

/** The two directions that custom avoids in this saju year, and in the next once the outlook speaks of it. */
export function dirLine({ years, main }: ConcernCalc): string {
  const name = (direction: Direction): string => L.ELEMENT_INFO[ELEMENT_AT[direction]]!.dir;
  const lines = years
    .filter(({ Y }) => Y <= main.Y)
    .map(({ Y, g }) => {
      const { daejang, samsal } = directionOf(g.branch);
      return texts().lens.dirLine(Y, name(daejang), name(samsal));
    });
  return jsp(lines.join(' '));
}

export function workLine({ gg }: ConcernCalc): string {
  const { workLine, groups, JOB } = temper();
  return workLine(groups[strongestGroup(gg)], JOB[strongestGroup(gg)]);
}

/** What follows the opening sentence of a question that the chart alone answers. */
const FROM_CHART = {
  who(calc) {
    const { branch } = calc.r.pillars.year;
    const sign = (at: number): string => texts().sign(NAMES.animals[mod(at, 12)]!);
    return [spouseLine(calc), texts().whoTti(`${sign(branch + 4)}·${sign(branch + 8)}`, sign(13 - branch))];
  },
  where: ({ best }) => [texts().whereLine(monthLabel(best), texts().where[GROUP_OF[best.god]])],
  job: calc => [dayMaster(calc).work, workLine(calc)],
  study: calc => [studyLine(calc), temper().GRP.in[groupLevel(calc.gg.in)]],
  dir: calc => [dirLine(calc), texts().lens.fillDir(weakest(calc).name, weakest(calc).dir)],
  others: calc => [dayMaster(calc).others],
} satisfies Record<string, (calc: ConcernCalc) => Lines>;

function prepared(calc: ConcernCalc, question: Prepared): ConcernAnswer {
  const { V } = reading();
  const answer = (label: string, lv: AnswerLevel | null, lines: Lines): ConcernAnswer => ({
    q: question.q,
    label,
    lv,
    body: worded(calc, lines),
  });
  switch (question.k) {
    case 'can':
    case 'how':
      return answer(V[question.k][calc.lv], calc.lv, [question.a[calc.lv]]);
    case 'when': {
      const lv = whenLevel(calc.best.i);
      return answer(V.when[lv], lv, [question.a[lv], texts().ev.best(monthList(calc.top3), !!calc.b)]);
    }
    case 'grp': {
      const { pre, g, a } = question;
      return answer(V.calc, null, [pre && dayMaster(calc)[pre], a[groupLevel(calc.gg[g])]]);
    }
    default:
      return answer(V.calc, null, [question.a[0], ...FROM_CHART[question.k](calc)]);
  }
}

/* --- the common questions --- */

/** From here on a month counts as high for one of two. */
const HIGH_MONTH = 78;

export const highForBoth = ({ months }: ConcernCalc): ConcernMonth[] =>
  months.filter(({ a, b }) => a >= HIGH_MONTH && b !== null && b >= HIGH_MONTH);

export function bothLine(calc: ConcernCalc): string {
  const high = highForBoth(calc);
  return high.length ? texts().duo.both(monthList(high)) : texts().duo.bothNone;
}

function strengthLine(calc: ConcernCalc): string {
  const { love, work, money, others } = dayMaster(calc);
  const seen = reading().xa.seen(others);
  const byLens = { love, career: work, business: work, money, study: studyLine(calc), move: seen, people: seen };
  return byLens[calc.C.lens];
}

export const mainRow = ({ C, main }: ConcernCalc) => cgRow(C.cg, main.god);
const listed = (items: readonly string[]): string => items.join(reading().sep);

const COMMON: Record<Exclude<CommonKey, TimeKey>, (calc: ConcernCalc) => Lines> = {
  xfirst: calc => [reading().xa.first, mainRow(calc).act, productOf(calc).dos[0] + reading().dot],
  xstrong: calc => [reading().xa.strong(listed(dayMaster(calc).strengths.slice(0, 3))), strengthLine(calc)],
  xweak: calc => [reading().xa.weak(dayMaster(calc).stress, listed(dayMaster(calc).growth))],
  xdont: calc => [reading().xa.dont + listed(productOf(calc).donts) + reading().dot, mainRow(calc).dont],
  xinvest: calc => [reading().xa.invest(monthList(calc.top3), monthList(calc.care2), mainRow(calc).act)],
  xfill(calc) {
    const element = weakest(calc);
    const rows = (['color', 'dir', 'food', 'place', 'habit'] as const).map(
      row => `${temper().luckRows[row]} ${element[row]}`,
    );
    return [reading().xa.fill(element.name, listed(rows) + reading().dot)];
  },
  xlucky(calc) {
    const { color, nums, dir } = weakest(calc);
    return [reading().xa.lucky(color, FMT.list(nums.map(String)), dir)];
  },
  xmatch: ({ r, mt }) => [
    texts().ev.duo('{n}', '{q}', mt!.score),
    ...matchLines({ ...mt!, ttiRel: null }, NAMES.elements[dayElement(r)]!, ['{n}', '{q}']),
  ],
  xboth: calc => [bothLine(calc)],
  xyou: ({ months }) => [
    reading().xa.you(monthList(inCalendar(ranked(months, ({ b }) => b!).slice(0, 3)))),
    texts().duo.note,
  ],
  xscore: ({ S, main }) => [reading().xa.score(S, main.Y, godName(main.god))],
  xtrust: () => [reading().xa.trust(L.TRUST.line)],
  xtime: () => [reading().xa.time],
};

/** None for a question that this person can't ask. */
export function cnX(calc: ConcernCalc, key: CommonKey): ConcernAnswer | null {
  if (!cnXKeys(calc).includes(key)) return null;
  return isTimeKey(key) ? timeAnswer(calc, key) : commonAnswer(calc, key, COMMON[key](calc));
}

export const cnAnswer = (calc: ConcernCalc, id: QuestionId): ConcernAnswer | null =>
  onWorry(() => {
    if (typeof id !== 'number') return cnX(calc, id);
    const question = productOf(calc).qs[id];
    return question ? prepared(calc, question) : null;
  });

export const questionText = (calc: ConcernCalc, id: QuestionId): string =>
  typeof id === 'number' ? productOf(calc).qs[id]!.q : reading().xq[id][0];
