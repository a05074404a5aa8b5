/*
 * Shares the last reading as a picture with a text. The sheet asks whether the photo goes in and
 * writes the answer on its buttons as data-p, 1 or 0; rdShare reads it back from the pressed
 * button. Both take the reading from the session and share nothing when there is none.
 */
import { CONFIG } from '../../config.ts';
import { rewardShare } from '../habits/xp.ts';
import { TESTM } from '../shell/build.ts';
import { type Html, html } from '../shell/html.ts';
import { ownPerson } from '../shell/person.ts';
import { shareImage } from '../shell/share.ts';
import { closeSheet, openSheet, toast } from '../shell/sheet.ts';
import { fine } from './parts.ts';
import { rdShareCanvas } from './picture.ts';
import { session } from './session.ts';
import { words } from './texts.ts';

export function rdShareSheet(): void {
  if (!session.rdLast) return;
  const [t, { kind }] = [words().SHARE, session.rdLast.rd];
  // The index from choices.map arrives as place, so the first choice gets the main look and the
  // second the sub look.
  const choice = (photo: boolean, place: number): Html =>
    html`<button class="btn wide ${place ? 'sub' : ''}" data-act="rdsharego" data-p="${Number(photo)}">${photo ? t.withPhoto : t.noPhoto}</button>`;
  // A face is more private than a hand.
  const choices = kind === 'face' ? [false, true] : [true, false];
  openSheet(html`<h2>${t.T}</h2>${fine(t.note[kind])}${choices.map(choice)}${fine(t.warn)}`);
}

export async function rdShare(_: string, button: HTMLElement): Promise<void> {
  const last = session.rdLast;
  closeSheet();
  if (!last) return;
  const [t, name, { kind, money, long }] = [words().SHARE, ownPerson()?.name ?? '', last.rd];
  toast(t.making);
  rewardShare('picture');
  // Not awaited here: shareImage receives the promise and is called before the canvas is ready.
  const picture = rdShareCanvas(last, name, button.dataset.p === '1').then(canvas => {
    if (TESTM()) Object.assign(globalThis, { __rdShareURL: canvas.toDataURL('image/jpeg', 0.85) });
    return canvas;
  });
  const text = t.text(kind, name, money, long, `${CONFIG.WEB_BASE}/#reading`);
  await shareImage(picture, text, kind === 'face' ? 'velmo_face.jpg' : 'velmo_palm.jpg');
}
