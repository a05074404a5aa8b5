/*
 * Supplies what a lesson shows beside its text: for some a table of reference that holds for
 * everyone, and for each a part drawn from the person's own chart. LEARN_EXTRA picks the function
 * by the lesson's key and hands it the person and the chart. Most of them flatten the chart with
 * myChars and turn the characters into tiles, rows or counts. A missing hour is allowed
 * throughout, while the day pillar is required, because its stem is the day master. The functions
 * keep no state, so their results follow from the chart, the language and, in the last lesson,
 * today's date.
 */
import {
  BRANCH_MAIN_STEM,
  type BranchRelation,
  branchRelation,
  daeunStart,
  stemsCombine,
  tenGod,
  tenGodOfBranch,
} from '../../fortune.ts';
import type { LessonKey } from '../../lang/ko_study.ts';
import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { ANIMAL_ICON, ic } from '../shell/icons.ts';
import { L, NAMES, sentences, UI } from '../shell/language.ts';
import { godName, gzHanja, gzRead, pm } from '../shell/names.ts';
import { apart, row } from '../shell/parts.ts';
import { dayOf, type Person, type PersonChart, periodPillar } from '../shell/person.ts';
import { balanceText, barsMini, pillarsCard, portrait } from '../widgets/chart.ts';
import {
  branchText,
  type Char,
  type ChartChar,
  charOf,
  elName,
  explained,
  godWhy,
  type Kind,
  type LessonRow,
  listed,
  lrows,
  lt,
  myChars,
  type PillarKey,
  PK,
  whyLine,
  withRead,
} from './chars.ts';
import { ohengSvg } from './diagram.ts';
import { learn } from './texts.ts';

/** What a lesson shows beside its text. */
interface LessonExtra {
  /** A card of reference. */
  table?: Html;
  /** The subject of the lesson in the person's own chart. */
  mine: Html;
}

/**
 * The Record type demands an entry for each LessonKey, so a new key doesn't compile without its
 * function. The functions can stand further down because declarations are hoisted.
 */
export const LEARN_EXTRA: Record<LessonKey, (person: Person, chart: PersonChart) => LessonExtra> = {
  basics,
  yinyang,
  oheng,
  stems,
  branches,
  daymaster,
  tengods,
  pillars,
  hapchung,
  daeun,
};

/* --- parts of several lessons --- */

/** The chart in small, each character over a label. */
function miniGrid(chart: PersonChart, label: (char: ChartChar) => string): Html {
  const chars = myChars(chart);
  // Hour comes first here and year last, as the chart is shown from right to left. toReversed
  // makes a copy; reversing PK in place would upset the reading order everywhere else. A missing
  // hour gets two empty tiles, so that its column stays as high as the others.
  return html`<div class="mini">${PK.toReversed().map(k => {
    const cells = chars.filter(char => char.k === k);
    return html`<div><b>${UI.pillarMarks[k]}</b>${
      cells.length ? cells.map(char => html`${lt(char)}<small>${label(char)}</small>`) : html`${lt()}${lt()}`
    }</div>`;
  })}</div>`;
}

/** For a chart without an hour. */
const pending = (chart: PersonChart): Html | false =>
  !chart.pillars.hour && html`<p class="fine">${learn().pending}</p>`;

/**
 * An entry of SPOT is a pair of name and text; this takes the name.
 */
const spotName = (k: PillarKey, kind: Kind): string => learn().SPOT[k][kind][0];
const spotChar = (char: ChartChar): string => `${spotName(char.k, char.kind)} ${withRead(char)}`;

/* --- 1 to 3: the chart, yin and yang, the elements --- */

function basics(_: Person, chart: PersonChart): LessonExtra {
  const { pillarRead } = learn().ex;
  // Unlike the grid, this follows the reading order, year first, and passes over a missing hour.
  const reads = PK.flatMap(k => {
    const pillar = chart.pillars[k];
    return pillar ? [pillarRead(UI.pillarLabels[k], gzHanja(pillar), gzRead(pillar))] : [];
  });
  return { mine: html`${pillarsCard(chart)}<p>${apart(reads.join(' → '))}</p>${pending(chart)}` };
}

function yinyang(_: Person, chart: PersonChart): LessonExtra {
  const { count, yyMore, yyLess, yyEven } = learn().ex;
  const chars = myChars(chart);
  // A branch counts by its own alternating polarity, not by that of its hidden stem. A full chart
  // has eight characters, so 5 yang leave 3 yin and the verdict is yyMore; without an hour there
  // are six.
  const yang = chars.filter(char => char.yang).length;
  const yin = chars.length - yang;
  const verdict = yang > yin ? yyMore : yang < yin ? yyLess : yyEven;
  return {
    mine: html`${miniGrid(chart, char => pm(char.yang))}<p class="lead-line">${count(yang, yin)}</p><p>${verdict}</p>`,
  };
}

function oheng(_: Person, chart: PersonChart): LessonExtra {
  const { diagramTitle, diagram } = learn().ex;
  return {
    table: html`<section class="card"><h2>${diagramTitle}</h2>${ohengSvg()}<p class="fine">${diagram}</p></section>`,
    mine: html`${barsMini(chart)}<p>${balanceText(chart)}</p>`,
  };
}

/* --- 4 and 5: all characters of a kind, and the person's --- */

const ofKind = (chart: PersonChart, kind: Kind): ChartChar[] => myChars(chart).filter(char => char.kind === kind);

/** One row for each character there is; those of the chart stand out. */
function allChars(chart: PersonChart, kind: Kind, title: (char: Char) => string, lines: (char: Char) => string[]) {
  // A set, because the same character can stand in several pillars but has only one row here.
  const mine = new Set(ofKind(chart, kind).map(({ idx }) => idx));
  // The position is the character's index in the engine's tables: 0 to 9 for stems, 0 to 11 for
  // branches.
  const rows = Array.from({ length: kind === 'stem' ? 10 : 12 }, (_, idx): LessonRow => {
    const char = charOf(kind, idx);
    const on = mine.has(idx);
    const tag = on && html` <em class="tag">${learn().ex.inMine}</em>`;
    return { tile: lt(char), title: html`${title(char)}${tag}`, lines: lines(char), on };
  });
  return lrows(rows);
}

/**
 * One row for each place, not for each character: a stem that stands in two pillars is listed
 * twice, each time with its own place.
 */
const myRows = (chart: PersonChart, kind: Kind, line: (idx: number) => string): Html =>
  lrows(ofKind(chart, kind).map(char => ({ tile: lt(char), title: spotChar(char), lines: [line(char.idx)] })));

function stems(_: Person, chart: PersonChart): LessonExtra {
  const { cell, STEM_NATURE } = learn();
  // Shared by both parts, so a stem reads the same in the table and in the person's rows.
  const nature = (idx: number) => STEM_NATURE[idx]!;
  const title = ({ rd, el, yang }: Char) => `${rd} · ${elName(el)} ${cell.yy(yang)}`;
  return {
    table: html`<section class="card">${allChars(chart, 'stem', title, ({ idx }) => [nature(idx)])}</section>`,
    mine: myRows(chart, 'stem', nature),
  };
}

function branches(_: Person, chart: PersonChart): LessonExtra {
  const { hiddenMain, groups, groupLine } = learn().ex;
  const title = ({ rd, el }: Char) => `${rd} · ${elName(el)}`;
  // The same hidden stem by which godWhy judges a branch, so this row agrees with the lesson on
  // the ten gods.
  const hidden = (idx: number) => `${hiddenMain} ${withRead(charOf('stem', BRANCH_MAIN_STEM[idx]!))}`;
  return {
    table: html`<section class="card">${allChars(chart, 'branch', title, ({ idx }) => [branchText(idx), hidden(idx)])}
      <p class="fine">${explained(groups, groupLine)}</p></section>`,
    mine: myRows(chart, 'branch', branchText),
  };
}

/* --- 6 and 7: the day master and what the others are to it --- */

function daymaster(_: Person, { pillars }: PersonChart): LessonExtra {
  const { cell, ex } = learn();
  // The day stem is looked up directly, as this lesson needs no other character.
  const { idx, hj, rd, el, yang } = charOf('stem', pillars.day.stem);
  return { mine: portrait(idx, apart(ex.dmLine(hj, rd, elName(el), cell.yy(yang), L.DAY_MASTER[idx]!.image))) };
}

/** How many characters of a chart belong to each group of gods. The day master is none of them. */
export function groupCounts(chart: Pick<PersonChart, 'pillars'>): number[] {
  // One place for each value of `rel`, in the order of GROUP. The sum is 7 for a full chart and 5
  // without an hour.
  const counts = [0, 0, 0, 0, 0];
  for (const char of others(chart)) counts[godWhy(chart.pillars.day.stem, char).rel]!++;
  return counts;
}

/**
 * Told by its place and not by its index: the same stem in another pillar is a character like the
 * others and has to be counted.
 */
const isMe = ({ k, kind }: ChartChar): boolean => k === 'day' && kind === 'stem';
const others = (chart: Pick<PersonChart, 'pillars'>): ChartChar[] => myChars(chart).filter(char => !isMe(char));

function tengods(_: Person, chart: PersonChart): LessonExtra {
  const { cell, ex, GROUP } = learn();
  const me = charOf('stem', chart.pillars.day.stem);
  // Measures a character against the day stem; the grid and the rows both use it, so they can't
  // name different gods.
  const why = (char: ChartChar) => godWhy(me.idx, char);
  const rows = others(chart).map(char => ({
    tile: lt(char),
    title: apart(`${spotChar(char)} → ${godName(why(char).g)}`),
    lines: [whyLine(char, why(char))],
  }));
  const counts = groupCounts(chart);
  // Several groups can share the highest count; all of them are then highlighted and named.
  const max = Math.max(...counts);
  // Cuts a name at its first ASCII parenthesis, so "A (B)" becomes "A". Full-width parentheses
  // stay, and only the list of counts drops them.
  const names = GROUP.map(({ name }) => name.split('(')[0]!.trim());
  // A Japanese name carries its reading, for which the count has no room.
  const short = (name: string) => name.split('（')[0]!;
  // Names the groups with exactly this count. For counts of 2, 0, 3, 0, 2 the highest is 3 and
  // names the third group, while 0 names the second and the fourth.
  const withCount = (wanted: number) => listed(names.filter((_, i) => counts[i] === wanted));
  return {
    table: godTable(),
    mine: html`<p class="fine">${ex.godFrom(me.hj, me.rd)} · ${elName(me.el)} ${cell.yy(me.yang)}</p>
      ${miniGrid(chart, char => (isMe(char) ? UI.dayMaster : godName(why(char).g)))}
      <h3>${ex.godWalk}</h3>${lrows(rows)}
      <h3>${ex.godCount}</h3>
      <ul class="counts">${counts.map((n, i) => html`<li class="${n === max && 'on'}"><b>${n}</b>${short(names[i]!)}</li>`)}</ul>
      <p>${sentences(ex.godMost(withCount(max)), counts.includes(0) && ex.godZero(withCount(0)))}</p>`,
  };
}

function godTable(): Html {
  const { cell, ex, GROUP, GOD, REL, godHow } = learn();
  // The position of a group serves as its `rel`, so GROUP and REL must keep the same order. Within
  // a group the order matters too: godHow gets true for the first god and false for any after it.
  return html`<section class="card gods"><h2>${ex.godTable}</h2>${GROUP.map(
    ({ name, what, text, gods }, rel) =>
      html`<div><h3>${apart(`${name} · ${what}`)}</h3><p class="fine">${text}</p><dl>${gods.map((god, i) => {
        const [name, second] = NAMES.tenGods[god] as [string, string];
        return html`<dt>${cell.god(name, second)} <em class="tag">${godHow(REL[rel]!, i === 0)}</em></dt><dd>${GOD[god].text}</dd>`;
      })}</dl></div>`,
  )}</section>`;
}

/* --- 8 and 9: places, and what meets in them --- */

const stacked = (...tiles: Html[]): Html => html`<span class="lts">${tiles}</span>`;

function pillars(_: Person, chart: PersonChart): LessonExtra {
  const { PILLAR, SPOT } = learn();
  // All four pillars get a row, even a missing hour, since the meaning of the place holds without
  // it. Such a row has empty tiles and no reading in its title.
  const rows = PK.map((k): LessonRow => {
    const { name, image, text } = PILLAR[k];
    const pillar = chart.pillars[k];
    // Undefined without a pillar; the title puts an empty string in its place, or it would show
    // the word "undefined".
    const read = pillar && ` — ${withRead({ hj: gzHanja(pillar), rd: gzRead(pillar) })}`;
    return {
      tile: pillar
        ? stacked(lt(charOf('stem', pillar.stem)), lt(charOf('branch', pillar.branch)))
        : stacked(lt(), lt()),
      title: `${name} · ${image}${read ?? ''}`,
      lines: [text, explained(...SPOT[k].stem), explained(...SPOT[k].branch)],
    };
  });
  return { mine: html`${lrows(rows)}${pending(chart)}` };
}

interface Meeting {
  /**
   * Tells which character of both pillars is meant; hapchung needs it to look them up again.
   */
  kind: Kind;
  rel: BranchRelation | 'stemHap';
  /** The pillars in which the two characters stand. */
  of: readonly [PillarKey, PillarKey];
}

/** What the characters of a chart are to each other, pillar by pillar; branches before stems. */
export function meetings({ pillars }: Pick<PersonChart, 'pillars'>): Meeting[] {
  // Only pillars that exist go on, which is what the assertions below rely on.
  const keys = PK.filter(k => pillars[k]);
  // Each pillar meets only those after it, so no pair comes twice and `of` stays in reading order.
  // Four pillars make 3 + 2 + 1 = 6 pairs, three make 3.
  return keys.flatMap((a, i) =>
    keys.slice(i + 1).flatMap((b): Meeting[] => {
      const rel = branchRelation(pillars[a]!.branch, pillars[b]!.branch);
      const pair = stemsCombine(pillars[a]!.stem, pillars[b]!.stem);
      // A pair gives no entry, one or two, as its branches and its stems are judged apart from
      // each other.
      return [
        ...(rel ? [{ kind: 'branch', rel, of: [a, b] } as const] : []),
        ...(pair ? [{ kind: 'stem', rel: 'stemHap', of: [a, b] } as const] : []),
      ];
    }),
  );
}

function hapchung(_: Person, chart: PersonChart): LessonExtra {
  const { hapList, rel: words, relNone } = learn().ex;
  const rows = meetings(chart).map(({ kind, rel, of }) => {
    // `kind` picks the same half of both pillars, so a meeting of branches shows two branches and
    // one of stems two stems.
    const chars = of.map(k => ({ k, ...charOf(kind, chart.pillars[k]![kind]) }));
    return {
      tile: stacked(...chars.map(char => lt(char))),
      title: apart(chars.map(({ k, hj }) => `${spotName(k, kind)} ${hj}`).join(' · ')),
      lines: [words[rel]],
    };
  });
  // The table explains the kinds of meeting whatever the chart holds; a chart without any gets a
  // sentence in place of an empty list.
  return {
    table: html`<section class="card"><dl class="pairs">${hapList.map(([name, list]) => html`<dt>${apart(name)}</dt><dd>${apart(list)}</dd>`)}</dl></section>`,
    mine: rows.length ? lrows(rows) : html`<p>${relNone}</p>`,
  };
}

/* --- 10: what comes from outside --- */

function daeun({ gender }: Person, chart: PersonChart): LessonExtra {
  const { ex } = learn();
  // Needs the gender as well as the chart. Without a result, the line says that the gender is
  // missing instead of giving an age and a direction.
  const start = daeunStart(chart, gender);
  const year = periodPillar('year');
  const { sajuYear } = dayOf(today());
  const me = chart.pillars.day.stem;
  // The year's stem and branch are each measured against the day stem, which gives two names.
  // Their order, stem first, is the one in which thisYear receives them.
  const gods = [tenGod(me, year.stem), tenGodOfBranch(me, year.branch)].map(godName) as [string, string];
  return {
    mine: html`<p class="lead-line">${start ? ex.daeunStart(start.age, start.fwd) : ex.daeunNoGender}</p>
      <p>${ex.thisYear(sajuYear, gzHanja(year), gzRead(year), ...gods)}</p>
      <div>${row({ route: 'fortune-year', icon: ANIMAL_ICON[year.branch]!, title: L.MENU.year })}
      ${row({ route: 'premium', icon: 'chart_increasing', title: UI.daeunTitle, sub: ex.daeunMore, end: ic('locked', 'xs') })}</div>`,
  };
}
