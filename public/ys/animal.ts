/*
 * Scores the report year and its twelve months for one animal sign. `animalYear` judges each
 * pillar through the same `meeting`, then passes that score on to `rankedFields` as the base for
 * the single fields. The finished months are ranked once more to pick the best three.
 */
import { fieldScore, TTI_FIELDS, type TtiField, ttiScore } from '../features.ts';
import { branchRelation } from '../fortune.ts';
import { ranked } from '../tally.ts';
import { type ReportMonth, reportMonths } from './months.ts';
import { REPORT_YEAR, reportPillar } from './year.ts';

// The report year for everybody born under one animal sign.

export interface ScoredField {
  field: TtiField;
  score: number;
}

interface Meeting {
  score: number;
  relation: ReturnType<typeof branchRelation>;
}

export interface AnimalMonth extends ReportMonth, Meeting {
  /** 0 (the brightest) to 4. */
  band: number;
  top: ScoredField;
}

export interface AnimalYear extends Meeting {
  /** The best first. */
  fields: ScoredField[];
  months: AnimalMonth[];
  /** Three of them. */
  best: AnimalMonth[];
}

/** The lowest score of each band but the last. */
const BANDS = [80, 74, 68, 62];

const rankedFields = (animal: number, base: number, key: string): ScoredField[] =>
  ranked(
    TTI_FIELDS.map(field => ({ field, score: fieldScore(animal, base, key, field) })),
    ({ score }) => score,
  );

export function animalYear(animal: number): AnimalYear {
  const meeting = (pillar: ReportMonth['pillar']): Meeting => ({
    score: ttiScore(animal, pillar),
    relation: branchRelation(animal, pillar.branch),
  });
  const months = reportMonths().map(month => {
    const { score, relation } = meeting(month.pillar);
    // Counts the limits that the score falls short of: 80 gives 0, 75 gives 1 and 61 gives 4.
    const band = BANDS.filter(least => score < least).length;
    // The key differs for each month and from the year's own, which starts with `y`. Taking the
    // first entry relies on `TTI_FIELDS` not being empty.
    return { ...month, score, relation, band, top: rankedFields(animal, score, `m${month.i}`)[0]! };
  });
  const year = meeting(reportPillar());
  return {
    ...year,
    fields: rankedFields(animal, year.score, `y${REPORT_YEAR}`),
    months,
    best: ranked(months, ({ score }) => score).slice(0, 3),
  };
}
