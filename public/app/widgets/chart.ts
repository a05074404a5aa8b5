import { CONFIG } from '../../config.ts';
import {
  BRANCH_ELEMENT,
  BRANCH_HANJA,
  type ChartResult,
  STEM_ELEMENT,
  STEM_HANJA,
  STEM_YANG,
} from '../../engine/manse.ts';
import { balance, tenGod, tenGodOfBranch } from '../../fortune.ts';
import { type Html, html, later } from '../shell/html.ts';
import { EL_CLASS } from '../shell/icons.ts';
import { L, NAMES, sentences, UI } from '../shell/language.ts';
import { elSub, godName, pm } from '../shell/names.ts';

/* --- four pillars --- */

const PILLARS = ['hour', 'day', 'month', 'year'] as const;

function stemCell(stem: number): { el: number; hanja: string; read: string; sub: string } {
  const el = STEM_ELEMENT[stem]!;
  const read = (NAMES.stemsRead ?? NAMES.stems)[stem]!;
  return { el, hanja: STEM_HANJA[stem]!, read, sub: NAMES.elements[el] + pm(!!STEM_YANG[stem]) };
}

function branchCell(branch: number): ReturnType<typeof stemCell> {
  const el = BRANCH_ELEMENT[branch]!;
  const read = (NAMES.branchesRead ?? NAMES.branches)[branch]!;
  const animal = NAMES.animals[branch]!;
  const element = NAMES.elements[el]!;
  return { el, hanja: BRANCH_HANJA[branch]!, read, sub: animal === read ? element : `${element} · ${animal}` };
}

/** One character of a chart under its label; with a key a tap explains it. Readers tell its name, not the character too. */
function charCell(kind: 'stem' | 'branch', index: number, label: Html, key = ''): Html {
  const { el, hanja, read, sub } = kind === 'stem' ? stemCell(index) : branchCell(index);
  const inside = html`${label}<span class="hj" aria-hidden="true">${hanja}</span><span class="rd">${read}<small>${sub}</small></span>`;
  return key
    ? html`<button class="ch tap ${EL_CLASS[el]}" data-cell="${key}">${inside}</button>`
    : html`<div class="ch ${EL_CLASS[el]}">${inside}</div>`;
}

/** Stands for the two characters of an unknown hour, and leads to the form where the time can be added. */
function missingHour(addTime: string): Html {
  const cell = (sign: string, text: string) => {
    const inside = html`<span class="hj" aria-hidden="true">${sign}</span><span class="rd"><small>${text}</small></span>`;
    return addTime
      ? html`<a class="ch none" href="${addTime}">${inside}</a>`
      : html`<div class="ch none">${inside}</div>`;
  };
  return addTime
    ? html`${cell('＋', L.SIJIN.addT)}${cell('?', L.SIJIN.addS)}`
    : html`${cell('?', UI.unknownHour)}${cell('?', UI.unknownHour)}`;
}

interface PillarsOptions {
  /** What stands over the day stem. */
  mark?: string;
  /** A tap on a character explains it. */
  taps?: boolean;
  /** Where a missing birth time can be added, as a link. */
  addTime?: string;
}

/** The four-pillar table. The chart tour finds its targets by these classes and this order. */
export function pillarsCard(
  { pillars }: ChartResult,
  { taps = false, addTime = '', mark = UI.dayMaster }: PillarsOptions = {},
): Html {
  const me = pillars.day.stem;
  const god = (name: string) => html`<span class="god">${name}</span>`;
  const you = html`<em class="god">${mark}</em>`;
  const column = (name: (typeof PILLARS)[number]) => {
    const pillar = pillars[name];
    const key = (kind: string) => (taps ? `${name}-${kind}` : '');
    const cells = pillar
      ? html`${charCell('stem', pillar.stem, name === 'day' ? you : god(godName(tenGod(me, pillar.stem))), key('stem'))}
        ${charCell('branch', pillar.branch, god(godName(tenGodOfBranch(me, pillar.branch))), key('branch'))}`
      : missingHour(addTime);
    return html`<div class="col ${name === 'day' && 'me'}">
      <span class="lab"><b>${UI.pillarMarks[name]}</b> ${UI.pillarLabels[name]}</span>${cells}</div>`;
  };
  return html`<div class="pillars">${PILLARS.map(column)}</div>`;
}

/** A character in the round, in its element's colour: an ornament beside what is said of it. */
export function seal(index: number, kind: 'stem' | 'branch' = 'stem'): Html {
  const { el, hanja } = kind === 'stem' ? stemCell(index) : branchCell(index);
  return html`<span class="seal ${EL_CLASS[el]}" aria-hidden="true">${hanja}</span>`;
}

/** A day stem with its name, its key words and what it says of the person. */
export const portrait = (stem: number, name: Html | string): Html =>
  html`<div class="dm">${seal(stem)}<div><b>${name}</b>
    <p class="chips">${L.DAY_MASTER[stem]!.keys.map(key => html`<span class="tag">${key}</span>`)}</p></div></div>
    ${later(() => html`<p>${L.DAY_MASTER[stem]!.text}</p>`)}`;

/* --- five elements --- */

/** An element's character. Where its name is written beside it, readers tell that alone. */
export const elementMark = (el: number): Html =>
  html`<span ${elSub(el) && html`aria-hidden="true"`}>${NAMES.elementHanja[el]}</span>`;

/** The closing sentences of the note speak of paid screens. */
const ohengNote = (): string => (CONFIG.NO_PAY ? UI.ohengNote.replace(/^(.*?[.。]).*$/s, '$1') : UI.ohengNote);

export function barsMini({ elements }: ChartResult): Html {
  const most = Math.max(...elements);
  const bar = (count: number, el: number) =>
    html`<div class="bar ${EL_CLASS[el]}"><b>${elementMark(el)}${elSub(el) && html`<small>${elSub(el)}</small>`}</b>
      <span class="track"><i style="inline-size:${(count / most) * 100}%" ${!count && 'hidden'}></i></span><span>${count}</span></div>`;
  return html`<div class="bars">${elements.map(bar)}</div>`;
}

/** Which element a chart has most of, and which least. */
export function balanceText({ elements }: ChartResult): string {
  const { strong, weak } = balance(elements);
  return L.balanceLine(NAMES.elements[strong]!, elements[strong]!, NAMES.elements[weak]!, elements[weak]!);
}

export function barsCard(chart: ChartResult, titled = true): Html {
  const { strong, weak } = balance(chart.elements);
  const [strongInfo, weakInfo] = [L.ELEMENT_INFO[strong]!, L.ELEMENT_INFO[weak]!];
  return html`<section class="card">${titled && html`<h2>${UI.ohengTitle}</h2>`}
    ${barsMini(chart)}
    <p>${sentences(balanceText(chart), L.balanceMore(strongInfo.power, weakInfo.power))}</p>
    <p class="tip">${L.balanceTip(NAMES.elements[weak]!, weakInfo)}</p>
    <p class="fine">${ohengNote()}</p></section>`;
}
