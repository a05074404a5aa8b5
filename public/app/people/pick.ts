import { type Html, html } from '../shell/html.ts';
import { L, UI } from '../shell/language.ts';
import { sjMid } from '../shell/names.ts';
import { $, part } from '../shell/page.ts';
import { render } from '../shell/router.ts';
import { closeSheet, openSheet } from '../shell/sheet.ts';
import { dateLists, errorLine, picked, showError, tick, timeLists } from '../widgets/fields.ts';
import { sjGrid } from './blocks.ts';
import { validate } from './check.ts';
import { type Wizard, type WizardDraft, wiz } from './wizard.ts';

// The wizard's sheets for date and time.

const dateSheet = ({ draft: { y, m, d, calendar, leap } }: Wizard): Html =>
  html`<h2>${L.WIZ.birthTitle}</h2>${dateLists({ y: y ?? 1990, m, d })}
    ${calendar === 'lunar' && tick('leap', UI.form.leap, leap)}${errorLine()}
    <button class="btn wide" data-act="pkdate">${L.WIZ.confirm}</button>`;

const timeSheet = ({ draft, timeSet }: Wizard): Html =>
  html`<h2>${L.WIZ.timeTitle}</h2>${timeLists(draft)}
    <div class="two"><button class="btn sub" data-act="pktimeunk">${L.WIZ.unknownTime}</button><button class="btn" data-act="pktime">${L.WIZ.confirm}</button></div>
    ${sjGrid(timeSet ? draft.timeApprox : null)}`;

export function wizPick(what: 'date' | 'time'): void {
  if (wiz) openSheet(what === 'date' ? dateSheet(wiz) : timeSheet(wiz));
}

function answer(wizard: Wizard, change: Partial<WizardDraft>): void {
  Object.assign(wizard.draft, change);
  closeSheet();
  render();
}

/** The date of the sheet, if there was such a day. */
export function pickDate(): void {
  if (!wiz) return;
  const sheet = part('sheet');
  const date = { y: picked(sheet, 'y'), m: picked(sheet, 'm'), d: picked(sheet, 'd') };
  const leap = $<HTMLInputElement>('#sheet [name="leap"]')?.checked ?? false;
  const error = validate({ ...wiz.draft, ...date, leap, id: '', timeUnknown: true });
  if (error) showError(sheet, error);
  else answer(wiz, { ...date, leap });
}

function answerTime(change: Pick<WizardDraft, 'timeUnknown' | 'timeApprox'> & Partial<WizardDraft>): void {
  if (!wiz) return;
  wiz.timeSet = true;
  answer(wiz, change);
}

export function pickTime(): void {
  const sheet = part('sheet');
  answerTime({ h: picked(sheet, 'h'), mi: picked(sheet, 'mi'), timeUnknown: false, timeApprox: null });
}

export const pickUnknownTime = (): void => answerTime({ timeUnknown: true, timeApprox: null });

/** One of the twelve blocks of the day in place of a time. */
export const sjPick = (block: number): void => answerTime({ ...sjMid(block), timeUnknown: false, timeApprox: block });

/** The same numbers mean another day in the other calendar, so the date is asked again. */
export function switchCalendar(calendar: string): void {
  if (!wiz) return;
  Object.assign(wiz.draft, { calendar, leap: false, y: null });
  render();
}
