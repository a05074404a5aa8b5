/*
 * Scores the current year and the twelve months after this one against a person's chart, and packs
 * the outcome with chart figures and a body plan into one object. SajuExtras is inferred from that
 * object, so a change of its fields reaches the result cards through the type.
 */
import { godGroups } from '../../fortune.ts';
import { ranked } from '../../tally.ts';
import { bodyPlan } from '../../ys/health.ts';
import { today } from '../shell/date.ts';
import { FMT, NAMES } from '../shell/language.ts';
import { dayOf, fortuneOf, type Person, periodPillar, sajuOf } from '../shell/person.ts';
import { healthTexts } from '../widgets/ystexts.ts';
import { words } from './texts.ts';

/** What a person's chart adds to a reading: its wealth and output stars, this year, the best of the coming months. */
export function rdSaju(person: Person) {
  const [chart, now] = [sajuOf(person), today()];
  const { jae, sik } = godGroups(chart);
  const year = fortuneOf(person, periodPillar('year')).cats;
  const months = Array.from({ length: 12 }, (_, i) => {
    // With now.m at 11, i = 0 gives month 12 of this year and i = 1 month 1 of the next. The 15th
    // lies well past the solar term that starts a month's pillar.
    const date = { y: now.y + Math.floor((now.m + i) / 12), m: ((now.m + i) % 12) + 1, d: 15 };
    return { ...date, cats: fortuneOf(person, dayOf(date).pillars.month).cats };
  });
  function bestMonths(cat: 'money' | 'condition'): string {
    const best = ranked(months, ({ cats }) => cats[cat].score).slice(0, 3);
    // Restores calendar order after the ranking; includes compares by identity, so ranked must
    // return the same objects.
    const inOrder = months.filter(month => best.includes(month));
    return FMT.list(inOrder.map(({ y, m }) => words().ym(y, m, y === now.y)));
  }
  return {
    name: person.name,
    jae,
    sik,
    yMoney: year.money.score,
    yCond: year.condition.score,
    mMoney: bestMonths('money'),
    mCond: bestMonths('condition'),
    hp: bodyPlan({ HEALTH: healthTexts().HEALTH, NAMES }, chart, person.name),
  };
}

export type SajuExtras = ReturnType<typeof rdSaju>;
