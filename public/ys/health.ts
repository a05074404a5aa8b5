/*
 * Fills the health texts of a report from a chart's fullest and scarcest element. `bodyPlan` needs
 * nothing but the element counts; `healthPlan` spreads its result and adds what depends on the day
 * stem, the months and the seasons. Elements are passed around as indexes, which must mean the
 * same in `HEALTH.el`, `NAMES.elements` and `HEALTH.seasons`.
 */
import type { ChartResult } from '../engine/manse.ts';
import { balance } from '../fortune.ts';
import type { Pack } from '../lang/index.ts';
import type { HEALTH } from '../lang/ko_health.ts';
import { ranked } from '../tally.ts';
import { type MonthTexts, monthFortunes, monthNames } from './months.ts';

/**
 * The Korean texts set the shape, so those of any other language must have the same keys and
 * functions.
 */
interface BodyTexts extends Pick<Pack, 'NAMES'> {
  HEALTH: typeof HEALTH;
}

interface HealthTexts extends BodyTexts, Pick<Pack, 'FMT'> {
  PREM: { DM: readonly { stress: string; recharge: string }[]; MONTHS: MonthTexts };
}

/** What tradition reads in a chart's fullest and scarcest element, whatever the year. */
export function bodyPlan({ HEALTH, NAMES }: BodyTexts, { elements }: Pick<ChartResult, 'elements'>, name: string) {
  const { strong, weak } = balance(elements);
  const [most, least] = [HEALTH.el[strong]!, HEALTH.el[weak]!];
  const [mostName, leastName] = [NAMES.elements[strong]!, NAMES.elements[weak]!];
  return {
    bodyLine: HEALTH.bodyLine(mostName, leastName),
    strong: { t: HEALTH.strongT(mostName, most.parts), line: most.strong, move: most.move },
    weak: { t: HEALTH.weakT(leastName, least.parts), line: least.care, habit: least.habit, food: least.food },
    long: HEALTH.long,
    mine: HEALTH.longMine(name, least.habit),
  };
}

/** The same with the months and seasons of the report year. */
export function healthPlan(texts: HealthTexts, chart: ChartResult, gender: string | undefined, name: string) {
  const { FMT, HEALTH, NAMES, PREM } = texts;
  const body = bodyPlan(texts, chart, name);
  // Worked out again because `bodyPlan` returns texts, not the indexes that `seasonLine` compares.
  const { strong, weak } = balance(chart.elements);
  const { stress, recharge } = PREM.DM[chart.pillars.day.stem]!;
  // Ranked by condition, so the slices below take the first three and the last two. `monthNames`
  // then restores calendar order: months 5, 0 and 3 are listed as 0, 3, 5.
  const months = ranked(monthFortunes(chart, gender), ({ cats }) => cats.condition.score);
  const listed = (some: typeof months): string => FMT.list(monthNames(PREM.MONTHS, some));
  const good = listed(months.slice(0, 3));

  function seasonLine(element: number): string {
    const { move, habit, food } = HEALTH.el[element]!;
    // The fullest element is tested first, so it would win if both indexes were equal. Elements
    // that are neither get the food line.
    if (element === strong) return HEALTH.seasonGood(move);
    return element === weak ? HEALTH.seasonCare(habit) : HEALTH.seasonMid(food);
  }

  return {
    ...body,
    lead: HEALTH.lead(name),
    goodM: HEALTH.goodM(good),
    restM: HEALTH.restM(listed(months.slice(-2))),
    seasons: HEALTH.seasons.map(([label, element]) => [label, seasonLine(element)] as const),
    mind: { stress, recharge },
    sum: {
      good: HEALTH.sum.good(NAMES.elements[strong]!, body.strong.line, good, body.strong.move),
      care: HEALTH.sum.care(body.weak.line),
    },
    note: HEALTH.note,
  };
}
