/*
 * Builds the sheet that explains one character of a chart. It works the chart out again from the
 * person, finds the tapped cell by its name and joins four parts: a heading, the meaning of the
 * place, the relation to the day stem and links to lessons. The day stem is what the others are
 * measured against, so it gets a part of its own instead of a relation.
 */
import { type Html, html } from '../shell/html.ts';
import { L, NAMES, UI } from '../shell/language.ts';
import { apart } from '../shell/parts.ts';
import { sajuOf, someone } from '../shell/person.ts';
import { openSheet } from '../shell/sheet.ts';
import { seal } from '../widgets/chart.ts';
import { branchText, type ChartChar, elName, godWhy, myChars, whyLine } from './chars.ts';
import { learn } from './texts.ts';

/** Explains a character of the chart; the cell is named like "day-stem". */
export function cellSheet(cell: string): void {
  const chars = myChars(sajuOf(someone()));
  // A name that matches no character, such as "hour-stem" in a chart without an hour, leaves this
  // undefined and no sheet opens.
  const char = chars.find(({ k, kind }) => `${k}-${kind}` === cell);
  // Taken from the same array as `char`, since the sheet tells the day stem by object identity.
  const me = chars.find(({ k, kind }) => k === 'day' && kind === 'stem')!;
  if (char)
    openSheet(
      html`<div class="cell">${headOf(char)}${placeOf(char)}${char === me ? meOf(me) : godOf(me.idx, char)}${moreOf(char)}</div>`,
    );
}

function headOf({ k, kind, idx, el, yang, hj, rd }: ChartChar): Html {
  const { cell, STEM_NATURE } = learn();
  const stem = kind === 'stem';
  // The reading is dropped where it equals the character. Only a stem has its polarity named; a
  // branch shows its element alone.
  const name = [rd === hj ? hj : `${hj} ${rd}`, stem ? `${elName(el)} ${cell.yy(yang)}` : elName(el)].join(' · ');
  return html`<div class="dm">${seal(idx, kind)}<div>
    <p class="meta">${UI.pillarMarks[k]} ${UI.pillarLabels[k]} · ${cell[kind]}</p><h2>${name}</h2>
    <p class="meta">${apart(stem ? STEM_NATURE[idx]! : branchText(idx))}</p></div></div>`;
}

function placeOf({ k, kind }: ChartChar): Html {
  const { cell, SPOT } = learn();
  const [name, text] = SPOT[k][kind];
  return html`<h3>${apart(`${cell.place} · ${name}`)}</h3><p>${text}</p>`;
}

function meOf({ idx }: ChartChar): Html {
  const { cell } = learn();
  const { image, text } = L.DAY_MASTER[idx]!;
  return html`<h3>${cell.me}</h3><p>${cell.meText}</p><p><b>${image}</b><br>${text}</p>
    <a class="btn ghost wide" href="#learn-daymaster">${cell.moreMe}</a>`;
}

function godOf(dm: number, char: ChartChar): Html {
  const { cell, GOD, godGood, godCare } = learn();
  // For a branch, the god is that of the main stem hidden in it, which whyLine then names.
  const why = godWhy(dm, char);
  const [name, second] = NAMES.tenGods[why.g] as [string, string];
  const { word, text, good, care } = GOD[why.g];
  return html`<h3>${apart(`${cell.god(name, second)} · ${word}`)}</h3><p class="meta">${apart(whyLine(char, why))}</p><p>${text}</p>
    <div class="twosides"><p class="good"><b>${godGood}</b>${good}</p><p class="care"><b>${godCare}</b>${care}</p></div>
    <a class="btn ghost wide" href="#learn-tengods">${cell.moreGods}</a>`;
}

function moreOf({ kind }: ChartChar): Html {
  const { cell } = learn();
  return kind === 'stem'
    ? html`<a class="btn ghost wide" href="#learn-stems">${cell.moreStem}</a>`
    : html`<a class="btn ghost wide" href="#learn-branches">${cell.moreBranch}</a>`;
}
