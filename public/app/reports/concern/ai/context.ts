import type { ConcernDay, ConcernMonth } from '../../../../concern.ts';
import { type ChartResult, type Pillar, STEM_ELEMENT, STEM_HANJA } from '../../../../engine/manse.ts';
import { ageOn, balance, tenGod, tenGodOfBranch } from '../../../../fortune.ts';
import { type ConcernCalc, cnCalc } from '../../../concern/calc.ts';
import { concernReadingTexts } from '../../../concern/texts.ts';
import { monthLabel } from '../../../concern/wording.ts';
import { PROD } from '../../../orders/catalogue.ts';
import { iso, today } from '../../../shell/date.ts';
import { NAMES, UI } from '../../../shell/language.ts';
import { godName, gzHanja } from '../../../shell/names.ts';
import { helpFor } from '../../../widgets/help.ts';
import { type ConcernOrder, cnQs, concernOrder } from '../order.ts';
import { cnQA } from '../written.ts';
import { nameless, OWNER, withoutNames } from './names.ts';

// What the AI is told: results of the calculation, and neither a name nor a date of birth. The server's prompt relies
// on these Korean labels, whatever the app's language.

const SEX = { f: '여성', m: '남성', '': '성별 모름' };
const PLACES = { year: '연주', month: '월주', day: '일주', hour: '시주' } as const;

const pillarsOf = ({ pillars: { hour, day, month, year } }: ChartResult): string =>
  [hour, day, month, year].map(pillar => (pillar ? gzHanja(pillar) : '모름')).join(' ');

function chartLines({ p, r, gg, decade }: ConcernCalc): (string | null | undefined)[] {
  const me = r.pillars.day.stem;
  const stemGod = ({ stem }: Pillar): string => godName(tenGod(me, stem));
  const gods = (['year', 'month', 'day', 'hour'] as const).flatMap(place => {
    const pillar = r.pillars[place];
    if (!pillar) return [];
    const above = place === 'day' ? '나' : stemGod(pillar);
    return `${PLACES[place]} ${gzHanja(pillar)}(천간 ${above} · 지지 ${godName(tenGodOfBranch(me, pillar.branch))})`;
  });
  const { elements } = NAMES;
  const counts = r.elements.map((count, element) => `${elements[element]} ${count}`);
  const { strong, weak } = balance(r.elements);
  return [
    `손님(${OWNER}님): ${SEX[p.gender]} · 만 ${ageOn(r, today())}세`,
    `사주(시·일·월·연): ${pillarsOf(r)} · 일간 ${STEM_HANJA[me]}(${elements[STEM_ELEMENT[me]!]})${r.pillars.hour ? '' : ' · 태어난 시각 모름'}`,
    `자리별 십신: ${gods.join(', ')}`,
    `오행 개수: ${counts.join(' · ')} · 가장 많은 기운 ${elements[strong]} · 가장 적은 기운 ${elements[weak]}`,
    `십신 무리 개수: 비겁 ${gg.bi} · 식상 ${gg.sik} · 재성 ${gg.jae} · 관성 ${gg.gwan} · 인성 ${gg.in}`,
    decade?.cur && `지금 대운: ${decade.from}~${decade.to}세 ${gzHanja(decade.cur)}(${stemGod(decade.cur)})`,
  ];
}

const row = <T>(all: readonly T[], words: (one: T) => string): string => all.map(words).join(' / ');

function timeLines({ S, lv, years, months, top3, care2, bestYear, days, dayIn }: ConcernCalc): string[] {
  const now = dayIn(0);
  const some = (chosen: ConcernMonth[]): string => chosen.map(monthLabel).join(', ');
  const dayLabel = ({ d, wd }: ConcernDay): string => `${d}일(${UI.weekdays[wd]})`;
  return [
    `오늘: ${iso(today())} · 오늘 이 고민의 점수 ${now.a}점(${godName(now.god)}의 날)`,
    `앞으로 1년 기운 ${S}점 → 리포트의 답 단계: ${concernReadingTexts().CN_READING.V.can[lv]}`,
    `앞으로 10년(해 간지 십신 점수): ${row(years, ({ Y, g, god, a }) => `${Y} ${gzHanja(g)} ${godName(god)} ${a}`)}`,
    `앞으로 12달(달 간지 십신 점수): ${row(months, x => `${monthLabel(x)} ${gzHanja(x.g)} ${godName(x.god)} ${x.a}`)}`,
    `힘을 내기 좋은 달: ${some(top3)} · 살살 다룰 달: ${some(care2)} · 5년 안 가장 좋은 해: ${bestYear.Y}년`,
    `좋은 날: ${row(days(), ({ x, list }) => `${monthLabel(x)} ${list.map(dayLabel).join('·')}`)}`,
  ];
}

function partnerLine({ q, b, mt, years, months }: ConcernCalc): string {
  if (!q || !b || !mt) return '상대 자료: 없음';
  return [
    `상대: ${SEX[q.gender]}`,
    `사주(시·일·월·연) ${pillarsOf(b)}`,
    `궁합 점수 ${mt.score}점`,
    `상대의 10년 점수 ${row(years, year => `${year.Y} ${year.b}`)}`,
    `상대의 12달 점수 ${row(months, month => `${monthLabel(month)} ${month.b}`)}`,
  ].join(' · ');
}

export function cnAiContext(view: ConcernOrder, calc: ConcernCalc): string {
  const { title, sub } = PROD(view.prod)!;
  // What was met with help lines has had no answer, and stays on the phone.
  const [first] = cnQs({ ...view, qs: view.qs?.filter(text => !helpFor(text)) });
  const { q, label, body } = cnQA(view, nameless(calc), first!);
  return [
    `고민: ${title} — ${sub}`,
    ...chartLines(calc),
    ...timeLines(calc),
    partnerLine(calc),
    `리포트가 이미 낸 답: 「${withoutNames(q, calc)}」 → ${label}. ${body.replace(/\s+/g, ' ')}`,
  ]
    .filter(Boolean)
    .join('\n');
}

export function contextForTest(key: string): string | undefined {
  const view = concernOrder(key);
  return view && cnAiContext(view, cnCalc(view));
}
