import { fileCheckIn } from '../journal/entries.ts';
import { iso, keepLatest, today } from '../shell/date.ts';
import { type Html, html, verbatim } from '../shell/html.ts';
import { picture } from '../shell/icons.ts';
import { $, glideTo } from '../shell/page.ts';
import { choice } from '../shell/parts.ts';
import { fortuneOf, periodPillar, someone } from '../shell/person.ts';
import { render } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { openSheet, toast } from '../shell/sheet.ts';
import { commit } from '../shell/state.ts';
import { firstLetters } from '../shell/typeset.ts';
import { helpIn, helpLines, supportFor } from '../widgets/help.ts';
import { helpTexts } from '../widgets/helptexts.ts';
import { fairyCare } from './care.ts';
import { type FairyEntry, fairyImg } from './fairies.ts';
import { fyComfort, fyReply, HARD, WORST } from './lines.ts';
import { fairyCur, fairyName, fairyOf, type MoodEntry } from './record.ts';
import { fairyTexts } from './texts.ts';

// In the evening she asks how the day was.

const NOTE_LENGTH = 60;
const DAYS_KEPT = 60;
const JOURNAL_MOOD = ['good', 'good', 'soso', 'hard', 'hard'] as const;

/** The chosen mood, the note as it was when the screen was left, and whether today is being told again. It lasts as long as the page. */
let FYCK: { v?: number; t?: string; edit?: boolean } = {};

export function forgetCheckIn(): void {
  FYCK = {};
}

/** The emoji shows when the picture can't be loaded. */
const fyFace = (mood: number): Html =>
  html`<span class="fyface" aria-hidden="true"><img src="img/menu/mood${mood}.png" alt="" data-icon=""><i>${fairyTexts().FYCHK.moods[mood]![0]}</i></span>`;

function form(): Html {
  const { eveQ, eveSub, moods, notePh, send } = fairyTexts().FYCHK;
  const buttons = moods.map(([, label], v) =>
    choice(html`data-act="fymood" data-v="${v}"`, html`${fyFace(v)}${label}`, v === FYCK.v),
  );
  return html`<h2>${eveQ(someone().name)}</h2><p class="fine">${eveSub}</p><div class="fymoods">${buttons}</div>
    <textarea class="field" id="fy-note" rows="2" maxlength="${NOTE_LENGTH}" placeholder="${notePh}" aria-label="${notePh}"></textarea>
    <button class="btn wide" data-act="fycksend" ${FYCK.v === undefined && html`disabled`}>${send}</button>`;
}

/** Of a heavy heart she speaks in her own words. */
function fyCare(help = helpTexts().HELP.life): Html {
  const words = help === helpTexts().HELP.life ? fairyTexts().FYCHK.care : help.text;
  return html`<div class="fycare">${helpLines(help, words)}</div>`;
}

function answer(fairy: FairyEntry, { v, t }: MoodEntry): Html {
  const { doneT, moods, breathe, again } = fairyTexts().FYCHK;
  const { score } = fortuneOf(someone(), periodPillar('tomorrow'));
  // After such words the help lines come before anything else that she says.
  const help = helpIn(t);
  const reply = help ? fyComfort(today()) : fyReply(fairy, v, today(), score);
  return html`<h2>${doneT}</h2><p class="fytold">${fyFace(v)}${t ? verbatim(t) : moods[v]![1]}</p>${help ? fyCare(help) : supportFor(t)}
    <div class="fyreply">${picture(fairyImg(fairy, true), 45, 54)}<p>${reply}</p></div>
    ${v >= HARD && html`<button class="btn sub wide" data-act="fybreathe">${breathe}</button>`}${!help && v === WORST && fyCare()}
    <button class="btn ghost wide" data-act="fyckagain">${again}</button>`;
}

export function fyCheckCard(fairy: FairyEntry): Html {
  const told = fairyOf().mood[iso(today())];
  return html`<section class="card fycheck">${told && !FYCK.edit ? answer(fairy, told) : form()}</section>`;
}

/** A note in the making outlasts its screen. */
export function keepNote(): void {
  const note = (): HTMLTextAreaElement | null => $('#fy-note');
  const field = note();
  if (field) field.value = FYCK.t ?? '';
  screenSignal().addEventListener('abort', () => {
    FYCK.t = note()?.value;
  });
}

/* --- taps --- */

export function pickMood(_: string, { dataset }: HTMLElement): void {
  FYCK.v = Number(dataset.v);
  render();
}

export function tellAgain(): void {
  FYCK = { edit: true };
  render();
}

export function fyCheckSave(): void {
  const [fairy, { v }] = [fairyCur(), FYCK];
  if (!fairy || v === undefined) return;
  const { moods, saved } = fairyTexts().FYCHK;
  const [emoji, label] = moods[v]!;
  const t = firstLetters($<HTMLTextAreaElement>('#fy-note')!.value.trim(), NOTE_LENGTH);
  const stored = commit(() => {
    const { mood } = fairyOf();
    mood[iso(today())] = { v, t };
    keepLatest(mood, DAYS_KEPT);
    fileCheckIn(someone(), JOURNAL_MOOD[v]!, `🧚 ${emoji} ${t || label}`);
  });
  if (stored) {
    fairyCare(fairy, 'fairychk');
    forgetCheckIn();
    toast(saved);
  }
  // Words that could not be stored still get their help lines.
  else if (v === WORST || helpIn(t)) openSheet(html`<h2>${fairyName(fairy)}</h2>${fyCare(helpIn(t))}`);
  render();
  const help = $('.fycheck .fycare');
  if (help) glideTo(help, 'center');
}
