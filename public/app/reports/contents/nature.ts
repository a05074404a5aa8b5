/*
 * Builds the sections that depend on the birth chart and not on the report year: the eight
 * characters, the day master, the elements, the ten gods, lifelong tendencies and the ten-year
 * periods. Each function takes what it needs from the subject and returns finished sections, so
 * they can be called in any order. Most texts are found by an index or key worked out from the
 * chart, which means the text tables must keep the order of GODS and of the element numbers. The
 * ten-year section alone also depends on today's date.
 */
import { BRANCH_ELEMENT, BRANCH_HANJA, STEM_ELEMENT, STEM_HANJA, STEM_YANG } from '../../../engine/manse.ts';
import {
  balance,
  daeunOn,
  daeunStart,
  GOD_GROUPS,
  GODS,
  type God,
  type GodGroup,
  godGroups,
  groupLevel,
  pilAt,
  strongestGroup,
  tenGod,
  tenGodOfBranch,
} from '../../../fortune.ts';
import { innerTies, strengthOf } from '../../../ys/nature.ts';
import { today } from '../../shell/date.ts';
import { type Html, html } from '../../shell/html.ts';
import { FMT, NAMES, sentences } from '../../shell/language.ts';
import { godName, gzHanja, gzRead, stemEl } from '../../shell/names.ts';
import { rptTexts } from '../../shop/texts.ts';
import { barsMini, pillarsCard } from '../../widgets/chart.ts';
import { gcBox } from '../../widgets/gcbox.ts';
import { bullets, facts, fine, heading, motto, para, type ReportSection, section, term, tip } from './kit.ts';
import { dayMasterOf, elementNames, type Subject } from './subject.ts';
import { premiumTexts } from './texts.ts';

// The sections of the New-Year report on what holds for life.

const godLines = (god: God) => premiumTexts().PREM.GOD[GODS.indexOf(god)]!;

export function guide(): ReportSection {
  const { PREM } = premiumTexts();
  return section(
    PREM.guideT,
    PREM.guide.map(([name, meaning]) => term(name, meaning)),
    tip(PREM.guideNote),
  );
}

/* --- the eight characters --- */

function character(kind: 'stem' | 'branch', index: number, dayStem: number) {
  // Stems and branches have separate tables, and the same index means different things in each.
  // Yin and yang of a stem come from STEM_YANG; for a branch an even index is yang, so 0 is yang
  // and 1 is yin.
  return kind === 'stem'
    ? {
        hanja: STEM_HANJA[index]!,
        read: NAMES.stems[index]!,
        element: STEM_ELEMENT[index]!,
        yang: !!STEM_YANG[index],
        god: tenGod(dayStem, index),
      }
    : {
        hanja: BRANCH_HANJA[index]!,
        read: NAMES.branches[index]!,
        element: BRANCH_ELEMENT[index]!,
        yang: index % 2 === 0,
        god: tenGodOfBranch(dayStem, index),
      };
}

export function characters({ chart }: Subject): ReportSection {
  const { PREM } = premiumTexts();
  // Shared by all calls of line in this section. It works only because the pillars are mapped from
  // year to hour, stem before branch, which is also the order of reading.
  const explained = new Set<God>();

  function line(pillar: keyof typeof chart.pillars, kind: 'stem' | 'branch'): Html | false {
    const index = chart.pillars[pillar]?.[kind];
    // The hour pillar can be absent, and its two lines are then left out. The test is against
    // undefined because 0 is a valid index.
    if (index === undefined) return false;
    const { hanja, read, element, yang, god } = character(kind, index, chart.pillars.day.stem);
    const position = PREM.POS[`${pillar}-${kind}`];
    const [meaning, effect] = godLines(god);
    // A ten god is explained where it first stands.
    const about = explained.has(god) ? '' : `${meaning}${PREM.stop}${effect}`;
    const polarity = yang ? FMT.yang : FMT.yin;
    // The sentence comes back in four runs, of which the first and third are set in bold.
    const runs = PREM.cellLine(position, hanja, read, NAMES.elements[element]!, polarity, godName(god), about);
    // The day stem stands for the person, so it gets its own line in place of a god's. Returning
    // before the add below leaves its god unmarked, and the same god further on is still explained
    // if it hasn't been before.
    if (pillar === 'day' && kind === 'stem') return term(runs[0], position[1] + PREM.stop + PREM.me, 'me');
    explained.add(god);
    return html`<p class="rp-term"><b>${runs[0]}</b>${runs[1]}<b>${runs[2]}</b>${runs[3]}</p>`;
  }

  return section(
    rptTexts().RPT.sec.me,
    pillarsCard(chart),
    (['year', 'month', 'day', 'hour'] as const).map(pillar => [line(pillar, 'stem'), line(pillar, 'branch')]),
    fine(!chart.pillars.hour && PREM.noHour),
  );
}

/* --- day master, elements, ten gods --- */

export function temperament(subject: Subject): ReportSection {
  const { PREM } = premiumTexts();
  const { stem } = subject.chart.pillars.day;
  const me = dayMasterOf(subject);
  // The pieces of core are separate paragraphs, while strengths and growth are lists; all of them
  // come from the one day master entry.
  return section(
    PREM.dmT(subject.name, STEM_HANJA[stem]!, stemEl(stem)),
    motto(PREM.quoted(me.phrase)),
    me.core.map(para),
    heading(PREM.strengthsT),
    bullets(me.strengths),
    heading(PREM.growthT),
    bullets(me.growth),
    term(PREM.othersT, me.others),
    term(PREM.stressT, me.stress),
    term(PREM.rechargeT, me.recharge),
  );
}

export function elements({ chart }: Subject): ReportSection {
  const { PREM } = premiumTexts();
  // Both are element indexes, used alike for the texts, the names and the counts in the chart.
  const { strong, weak } = balance(chart.elements);
  const [most, least] = [PREM.EL[strong]!, PREM.EL[weak]!];
  const { kind, helps } = strengthOf(chart);
  // The order of keys in fillRows sets the order of the rows, and each key must also exist in the
  // fill of the elements. The cast is needed because Object.keys returns plain strings.
  const rows = Object.keys(PREM.fillRows) as (keyof typeof PREM.fillRows)[];
  return section(
    PREM.elT,
    barsMini(chart),
    heading(PREM.elMost(NAMES.elements[strong]!, chart.elements[strong]!)),
    para(most.nature + PREM.stop + most.many),
    heading(PREM.elLeast(NAMES.elements[weak]!, chart.elements[weak]!)),
    para(least.nature + PREM.stop + least.few),
    heading(PREM.STR[kind][0]),
    para(PREM.STR[kind][1]),
    tip(PREM.helpLine(elementNames(helps))),
    fine(PREM.strNote),
    heading(PREM.fillT(NAMES.elements[weak]!)),
    facts(rows.map(row => [PREM.fillRows[row], least.fill[row]])),
  );
}

export function tenGods({ chart }: Subject): ReportSection {
  const { PREM } = premiumTexts();
  const counts = godGroups(chart);
  // The narrow column shows the group's name up to its first bracket, so "abc (def)" becomes
  // "abc"; the list below uses the full name. The level serves as the class.
  const column = (group: GodGroup): Html =>
    html`<div class="${groupLevel(counts[group])}"><b>${counts[group]}</b>${PREM.groups[group].split('(')[0]!.trim()}</div>`;
  return section(
    PREM.grpT,
    html`<div class="rp-groups">${GOD_GROUPS.map(column)}</div>`,
    GOD_GROUPS.map(group => {
      // One level picks both the label and the text, so the two can't drift apart.
      const level = groupLevel(counts[group]);
      return term(`${PREM.groups[group]} · ${PREM.grpLv[level]}`, PREM.GRP[group][level]);
    }),
  );
}

/* --- lifelong tendencies --- */

export function loveAndWork(subject: Subject): ReportSection {
  const { PREM } = premiumTexts();
  const { chart, gender } = subject;
  const { stem, branch } = chart.pillars.day;
  const me = dayMasterOf(subject);
  const counts = godGroups(chart);
  const top = strongestGroup(counts);
  // The group counted depends on gender: gwan for "f", jae for "m". For other values stars is
  // false, and the fine print with its note disappears.
  const stars = gender === 'f' ? PREM.starLine.f(counts.gwan) : gender === 'm' && PREM.starLine.m(counts.jae);
  return section(
    `${PREM.lifeT} (1)`,
    heading(`💞 ${PREM.loveT}`),
    para(me.love),
    para(PREM.SPOUSE[GODS.indexOf(tenGodOfBranch(stem, branch))]),
    fine(stars && sentences(stars, PREM.starLine.note)),
    heading(`💼 ${PREM.workT}`),
    para(me.work),
    para(PREM.workLine(PREM.groups[top], PREM.JOB[top])),
  );
}

export function moneyAndPeople(subject: Subject): ReportSection {
  const { PREM } = premiumTexts();
  const { chart } = subject;
  // The sentence for year and month always opens the last paragraph, followed by one for each tie
  // found in the chart. Without ties it stands alone.
  return section(
    `${PREM.lifeT} (2)`,
    heading(`💰 ${PREM.moneyT}`),
    para(dayMasterOf(subject).money),
    para(PREM.GRP.jae[groupLevel(godGroups(chart).jae)]),
    heading(`🌿 ${PREM.bodyLifeT}`),
    para(PREM.EL[balance(chart.elements).weak]!.body),
    fine(PREM.disclaimer),
    heading(`👨‍👩‍👧 ${PREM.peopleT}`),
    para(sentences(PREM.peopleLine.yearMonth, ...innerTies(chart).map(tie => PREM.peopleLine[tie]))),
  );
}

/* --- ten-year luck --- */

const DECADES = 9;

export function decades({ chart, gender }: Subject): ReportSection {
  const { PREM } = premiumTexts();
  const { RPT } = rptTexts();
  const start = daeunStart(chart, gender);
  const now = daeunOn(chart, gender, today());
  // Without a start or a current position no rows can be worked out, so the section holds just the
  // explanation.
  if (!start || !now) return section(PREM.daeunT, para(RPT.daeunNoGender));

  const godOf = ({ stem }: { stem: number }): God => tenGod(chart.pillars.day.stem, stem);
  // Row k covers ten years from the starting age, with the pillar k + 1 steps along in the
  // direction of fwd. For a start at 4, row 2 runs from 24 to 33 and takes step 3; the ninth and
  // last row runs from 84 to 93.
  const row = (_: unknown, k: number): Html => {
    const pillar = pilAt(chart, k + 1, start.fwd);
    const from = start.age + 10 * k;
    // Before the first period there is no current pillar, so no row is marked, and the text above
    // the rows is daeunBefore.
    const current = !!now.cur && from === now.from;
    const title = PREM.daeunRow(from, from + 9, PREM.reading(gzHanja(pillar), gzRead(pillar)), godName(godOf(pillar)));
    return html`<p class="rp-decade ${current && 'now'}"><b>${current && '▶\ufe0e '}${title}</b> <span>${godLines(godOf(pillar))[0]}</span></p>`;
  };
  return section(
    PREM.daeunT,
    now.cur
      ? [
          heading(`${PREM.daeunNow}: ${RPT.daeunLine(now.from, now.to, gzHanja(now.cur))}`),
          gcBox(RPT.daeun[godOf(now.cur)], RPT.godCaution[godOf(now.cur)]),
        ]
      : para(RPT.daeunBefore(start.age)),
    Array.from({ length: DECADES }, row),
    fine(PREM.daeunNote),
  );
}
