import { seedOf } from '../../features.ts';
import { type God, type LuckyPick, type PeriodFortune, SCORED } from '../../fortune.ts';
import type { Cheer, CheerKind } from '../../lang/cheer.ts';
import { highest } from '../../tally.ts';
import { missionOf } from '../habits/mission.ts';
import { XP } from '../habits/xp.ts';
import { iso, today } from '../shell/date.ts';
import { L } from '../shell/language.ts';
import { type Person, sajuOf } from '../shell/person.ts';
import { cheerTexts } from './texts.ts';

/** All of it is plain text; the body may be empty. */
export interface CheerCard extends Cheer {
  k: CheerKind;
  icn: string;
  href: string;
  head: string;
}

/** The eight cards of a person's day, the same all day. `good` are the month's best days to come, by date. */
export function cheerCards(
  person: Person,
  fortune: Pick<PeriodFortune, 'god' | 'cats'>,
  lucky: LuckyPick,
  good: readonly { d: number; god: God }[],
): CheerCard[] {
  const texts = cheerTexts().CHEER;
  const { name } = person;
  const now = today();
  const pick = <T>(list: readonly T[], slot: string): T =>
    list[seedOf(`${iso(now)}|${person.id || 'x'}|${slot}`) % list.length]!;
  const named = (text: string): string => text.replaceAll('{n}', () => name);
  const cheer = ({ t, b }: Cheer): Cheer => ({ t: named(t), b: named(b) });
  const card = (k: CheerKind, icn: string, href: string, words: Cheer): CheerCard => ({
    k,
    icn,
    href,
    head: k === 'me' ? texts.heads.me(name) : texts.heads[k],
    ...words,
  });

  const best = highest(SCORED, cat => fortune.cats[cat].score);
  const { color, dir, nums } = L.ELEMENT_INFO[lucky.element]!;
  const { items, act } = texts.lucky.els[lucky.element]!;
  const [next] = good;
  const [line, source] = pick(texts.words, 'word');
  return [
    card('god', 'sunrise', 'fortune-today', cheer(pick(texts.god[fortune.god], 'god'))),
    card('best', 'glowing_star', `luck-${best}-today`, {
      t: texts.best.t(L.CAT_NAMES[best], fortune.cats[best].score),
      b: named(pick(texts.best[best], 'best')),
    }),
    card('me', 'gem_stone', 'saju', cheer(pick(texts.me[sajuOf(person).pillars.day.stem]!, 'me'))),
    card('lucky', 'four_leaf_clover', 'lucky', {
      t: texts.lucky.t(color),
      b: texts.lucky.b(name, items, act, nums[lucky.numIdx]!, dir),
    }),
    card('mission', 'sparkles', 'level', { t: missionOf(person).text, b: texts.missionB(XP.mission) }),
    card('good', 'spiral_calendar', 'calendar', {
      t: next ? texts.goodT(now.m, next.d, L.DAY[next.god].title) : texts.goodNoneT,
      b: !next ? texts.goodNone : next.d === now.d ? texts.goodToday(name) : texts.goodSoon(name, next.d - now.d),
    }),
    card('word', 'scroll', 'fortune-today', { t: named(line), b: source ? `— ${source}` : '' }),
    card('night', 'crescent_moon', 'fairy', cheer(pick(texts.night, 'night'))),
  ];
}
