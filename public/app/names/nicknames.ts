import { STEM_ELEMENT, STEM_HANJA } from '../../engine/manse.ts';
import type { NICK } from '../../lang/ko_naming.ts';

interface Ingredients {
  /** Of the day. */
  stem: number;
  /** Of the year. */
  branch: number;
  weak: number;
  /** The two numbers of the weak element. */
  nums: readonly number[];
}

const SHOWN = 4;

/** Cute nicknames, user names and names for games. Each draw moves the generator on, so their order is part of the result. */
export function nicknames(
  words: typeof NICK,
  { stem, branch, weak, nums }: Ingredients,
  draw: () => number,
): Record<'ko' | 'en' | 'game', string[]> {
  const pick = <T>(list: readonly T[]): T => list[Math.floor(draw() * list.length)]!;
  const some = (candidates: string[]): string[] => {
    const shuffled = candidates.map(name => ({ name, lot: draw() })).sort((a, b) => a.lot - b.lot);
    return [...new Set(shuffled.map(({ name }) => name))].slice(0, SHOWN);
  };

  const [first, second, word] = words.stemImg[stem]!;
  const [stemAdj, animal, color] = [words.stemAdj[stem]!, words.animal[branch]!, words.colorAdj[weak]!];
  const [animalEn, colorEn] = [words.animalEn[branch]!, words.colorEn[weak]!];
  const of = words.of ?? ((image, role) => `${image}의 ${role}`);
  const image = () => pick([first, second]);
  const role = () => pick(words.role);
  const number = () => `${pick(nums)}${pick(nums)}`;

  return {
    ko: some([
      `${stemAdj} ${animal}`,
      `${color} ${image()}`,
      pick(words.adj) + animal,
      image() + animal,
      animal + number(),
      `${pick(words.adj)} ${image()}`,
    ]),
    en: some([
      colorEn + animalEn + number(),
      `${word}_${animalEn}`.toLowerCase(),
      `the.${word}.${animalEn}`.toLowerCase(),
      word + animalEn,
      animalEn.toLowerCase() + number(),
      `${colorEn}.${word}${pick(nums)}`.toLowerCase(),
    ]),
    game: some([
      of(image(), role()),
      color + role(),
      stemAdj + role(),
      animal + role(),
      stemWithElement(stem) + role(),
    ]),
  };
}

/** Such as 甲木. */
export const stemWithElement = (stem: number): string => STEM_HANJA[stem]! + '木火土金水'[STEM_ELEMENT[stem]!];
