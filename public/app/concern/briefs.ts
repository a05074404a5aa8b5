import './look.css';
import { LB_CATS } from '../../concern.ts';
import { type Pillar, STEM_ELEMENT } from '../../engine/manse.ts';
import { type Category, dayElement, type God, SCORED } from '../../fortune.ts';
import { ranked } from '../../tally.ts';
import { type Html, html } from '../shell/html.ts';
import { EL_CLASS } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import { godName, gzHanja, STEM_HANJA } from '../shell/names.ts';
import { apart } from '../shell/parts.ts';
import { fortuneOf, type Period, type Person, periodPillar, sajuOf } from '../shell/person.ts';
import { gcBox } from '../widgets/gcbox.ts';
import { cnCalcFor } from './calc.ts';
import { concernReadingTexts } from './texts.ts';
import { type TimeKey, timeAnswer } from './times.ts';
import { cgBox, questionAndAnswer, worded } from './wording.ts';

// Why a period looks as it does, under the score of a fortune screen.

/** The person's own character beside those of the period. */
function lbMeet(person: Person, pillar: Pillar, period: Period): Html {
  const cell = (label: string, characters: string, stem: number): Html =>
    html`<div class="${EL_CLASS[STEM_ELEMENT[stem]!]}"><small>${label}</small><b>${characters}</b><span>${L.DAY_MASTER[stem]!.image}</span></div>`;
  const { stem } = sajuOf(person).pillars.day;
  return html`<div class="cn-meet">${cell(L.BRIEFX.meL(person.name), STEM_HANJA[stem]!, stem)}<i aria-hidden="true">×</i>
    ${cell(UI.periods[period], gzHanja(pillar), pillar.stem)}</div>`;
}

const godLine = (pillar: Pillar, period: Period, god: God): string =>
  concernReadingTexts().CN_READING.lbGod(UI.periods[period], gzHanja(pillar), godName(god), '{n}');

/** What somebody who has read of one period asks next. */
const AHEAD: Record<Period, TimeKey[]> = {
  today: ['xtomorrow', 'xweek'],
  tomorrow: ['xweek', 'xmonth'],
  month: ['xnext'],
  year: ['xnyear'],
};

export function luckBrief(person: Person, cat: Category, period: Period): Html {
  const calc = cnCalcFor(LB_CATS[cat]!, person);
  const pillar = periodPillar(period);
  const { god } = fortuneOf(person, pillar);
  const meeting =
    (period === 'today' || period === 'tomorrow') && L.BRIEFX.meet[dayElement(calc.r)]![STEM_ELEMENT[pillar.stem]!];
  return html`<section class="card cn-brief"><h2>${concernReadingTexts().CN_READING.lbT(person.name, L.CAT_NAMES[cat])}</h2>
    ${lbMeet(person, pillar, period)}<p>${worded(calc, [godLine(pillar, period, god), meeting])}</p>
    ${cgBox(calc.C.cg, god)}${AHEAD[period].map(key => questionAndAnswer(timeAnswer(calc, key)))}</section>`;
}

export function fortBrief(person: Person, period: Period): Html {
  const { fbT, fDoT, fHoldT, fBest, act } = concernReadingTexts().CN_READING;
  const pillar = periodPillar(period);
  const { god, cats } = fortuneOf(person, pillar);
  const { d, h } = (period === 'month' || period === 'year' ? act[period] : L.BRIEFX.act)[god];
  const best = ranked(SCORED, cat => cats[cat].score)
    .slice(0, 2)
    .map(cat => `${L.CAT_NAMES[cat]} ${cats[cat].score}${UI.points}`);
  return html`<section class="card cn-brief"><h2>${fbT(person.name, UI.periods[period])}</h2>
    ${lbMeet(person, pillar, period)}<p>${worded({ p: person, q: null }, [godLine(pillar, period, god)])}</p>
    ${gcBox(`${fDoT} — ${d.join(' · ')}`, `${fHoldT} — ${h}`)}
    <p class="tip">✨ ${fBest}: ${apart(best.join(' · '))}</p></section>`;
}
