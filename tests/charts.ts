import type { PersonChart } from '../public/app/shell/person.ts';
import { BRANCH_HANJA, gzFrom, type Pillar, STEM_HANJA } from '../public/engine/manse.ts';

const ELEMENTS = ['甲乙寅卯', '丙丁巳午', '戊己辰戌丑未', '庚辛申酉', '壬癸亥子'];

export const pillar = (hanja: string): Pillar => gzFrom(STEM_HANJA.indexOf(hanja[0]!), BRANCH_HANJA.indexOf(hanja[1]!));

/** Pillars and elements of a chart as it is read: year, month, day and perhaps hour. */
export function chartOf(characters: string): PersonChart {
  const [year, month, day, hour = null] = characters.split(' ').map(([stem, branch]) => ({
    stem: STEM_HANJA.indexOf(stem!),
    branch: BRANCH_HANJA.indexOf(branch!),
  }));
  const elements = ELEMENTS.map(kin => [...characters].filter(character => kin.includes(character)).length);
  return { pillars: { year, month, day, hour }, elements } as PersonChart;
}
