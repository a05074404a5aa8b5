import { jdnFromYmd, type Pillar, type Ymd, yearPillarOf } from '../../engine/manse.ts';
import { samjae } from '../../features.ts';
import { branchRelation, type God, pilAt, tenGod } from '../../fortune.ts';
import { dateAt, today } from '../shell/date.ts';
import { L, NAMES } from '../shell/language.ts';
import { gzHanja, gzRead } from '../shell/names.ts';
import { dayOf, type PersonChart } from '../shell/person.ts';
import type { PersonRecord } from '../shell/state.ts';
import { springOf } from '../widgets/period.ts';
import { daeunNow } from './pillars.ts';

/** A day on which a person's luck changes, and what is said of it. */
export interface TurningPoint {
  kind: 'month' | 'seun' | 'daeun' | 'chung' | 'samjae';
  at: Ymd;
  /** From today; negative when past. */
  days: number;
  line: string;
  /** What comes in, and what its stem is to the person. */
  pil?: Pillar;
  god?: God;
  prep: string;
}
type Turn = Omit<TurningPoint, 'days'>;

const daysTo = ({ y, m, d }: Ymd): number => {
  const now = today();
  return jdnFromYmd(y, m, d) - jdnFromYmd(now.y, now.m, now.d);
};

/** A year begins about then; the exact day is told only of the next one. */
const aboutSpring = (y: number): Ymd => ({ y, m: 2, d: 4 });

type GodOf = (pillar: Pillar) => God;

function monthTurn(godOf: GodOf): Turn {
  const noon = dayOf(today());
  // Noon in Seoul is the evening before in America, and a term may still fall on that evening.
  const eve = daysTo(dateAt(noon.nextJeol.utc)) < 0 ? dayOf(today(1)) : noon;
  const { k, utc } = eve.nextJeol;
  const at = dateAt(utc);
  const pil = pilAt(eve, 1, true);
  const god = godOf(pil);
  const line = L.TURN.monthLine(at.m, at.d, NAMES.terms[k]!, gzHanja(pil));
  return { kind: 'month', at, line, pil, god, prep: L.MONTH[god].tip };
}

function seunTurn(godOf: GodOf): Turn | null {
  const { y } = today();
  const at = [y, y + 1].map(springOf).find(date => date && daysTo(date) > 0);
  if (!at) return null; // past the end of the table
  const pil = yearPillarOf(at.y);
  const god = godOf(pil);
  const line = L.TURN.seunLine(at.m, at.d, at.y, gzHanja(pil), gzRead(pil));
  return { kind: 'seun', at, line, pil, god, prep: L.PREP[god] };
}

function daeunTurn(chart: PersonChart, gender: string, godOf: GodOf): Turn | null {
  const now = daeunNow(chart, gender);
  if (!now) return null;
  const { next: pil, nfrom } = now;
  const { y, m, d } = chart.solar;
  const at = { y: y + nfrom, m, d: Math.min(d, 28) };
  const god = godOf(pil);
  const line = L.TURN.daeunLine(at.y, nfrom, gzHanja(pil), gzRead(pil));
  return { kind: 'daeun', at, line, pil, god, prep: L.PREP[god] };
}

/** The next year that clashes with the birth day, unless it is more than ten years away. */
function chungTurn({ pillars }: PersonChart, thisYear: number, godOf: GodOf): Turn | null {
  const years = Array.from({ length: 10 }, (_, i) => thisYear + 1 + i);
  const y = years.find(year => branchRelation(yearPillarOf(year).branch, pillars.day.branch) === 'chung');
  if (!y) return null;
  const pil = yearPillarOf(y);
  return {
    kind: 'chung',
    at: aboutSpring(y),
    line: L.TURN.chungLine(y, gzHanja(pil)),
    pil,
    god: godOf(pil),
    prep: L.TURN.chungNote,
  };
}

function samjaeTurn({ pillars }: PersonChart, thisYear: number): Turn | null {
  const { yearsUntil } = samjae(pillars.year.branch, yearPillarOf(thisYear).branch);
  if (yearsUntil < 1 || yearsUntil > 3) return null;
  const y = thisYear + yearsUntil;
  return { kind: 'samjae', at: aboutSpring(y), line: L.TURN.samjaeLine(y), prep: L.SAMJAE.note };
}

/** The next turning points of a person, the nearest first. */
export function turnings({ gender }: Pick<PersonRecord, 'gender'>, chart: PersonChart): TurningPoint[] {
  const { sajuYear } = dayOf(today());
  const godOf: GodOf = ({ stem }) => tenGod(chart.pillars.day.stem, stem);
  return [
    monthTurn(godOf),
    seunTurn(godOf),
    daeunTurn(chart, gender, godOf),
    chungTurn(chart, sajuYear, godOf),
    samjaeTurn(chart, sajuYear),
  ]
    .filter(turn => turn !== null)
    .map(turn => ({ ...turn, days: daysTo(turn.at) }))
    .sort((a, b) => a.days - b.days);
}
