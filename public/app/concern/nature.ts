import { balance, dayElement, GODS, tenGodOfBranch } from '../../fortune.ts';
import { L, NAMES } from '../shell/language.ts';
import type { ConcernCalc } from './calc.ts';
import { answerTexts, temperTexts } from './texts.ts';

// What a chart says of the person, whatever the time.

type Charted = Pick<ConcernCalc, 'r'>;

export const dayMaster = ({ r }: Charted) => temperTexts().TEMPER.DM[r.pillars.day.stem]!;

export function spouseLine({ r }: Charted): string {
  const { stem, branch } = r.pillars.day;
  return temperTexts().TEMPER.SPOUSE[GODS.indexOf(tenGodOfBranch(stem, branch))]!;
}

export const studyLine = ({ r }: Charted): string => answerTexts().CN_ANSWERS.lens.study5[dayElement(r)]!;

/** The element of which the chart has least, and what fills it. */
export function weakest({ r }: Charted) {
  const { weak } = balance(r.elements);
  return { ...temperTexts().TEMPER.FILL[weak]!, ...L.ELEMENT_INFO[weak]!, name: NAMES.elements[weak]! };
}

/** Whether a branch of the chart is the one that a star has for the triad of its day or of its year. */
export function hasStar({ r }: Charted, star: readonly number[]): boolean {
  const { year, day } = r.pillars;
  const wanted = [star[day.branch % 4], star[year.branch % 4]];
  return Object.values(r.pillars).some(pillar => pillar && wanted.includes(pillar.branch));
}
