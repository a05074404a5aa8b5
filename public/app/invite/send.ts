import './look.css';

import { rewardShare } from '../habits/xp.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import { ownPerson, someone } from '../shell/person.ts';
import { go } from '../shell/router.ts';
import { shareText } from '../shell/share.ts';
import { closeSheet, openSheet } from '../shell/sheet.ts';
import { tick } from '../widgets/fields.ts';
import { inviteLink, LONGEST_NAME, shortName } from './links.ts';
import { inviteTexts } from './texts.ts';

export function inviteRow(): Html {
  const { makeT, makeBtn } = L.INV;
  const { makeSub } = inviteTexts().INV;
  return html`<button class="card row inv-row" data-act="invmake">${ic('two_hearts', 's')}
    <span><b>${makeT}</b><small>${makeSub}</small><em>${makeBtn} ›</em></span></button>`;
}

export function openInviteSheet(): void {
  const person = ownPerson();
  if (!person) {
    go('wiz');
    return;
  }
  const { sheetT, nameL, timeL, privacy, send } = inviteTexts().INV;
  openSheet(html`<h2>${sheetT}</h2><form class="inv-form" id="invsend" novalidate>
    <label><span class="label">${nameL}</span>
      <input class="field" name="name" maxlength="${LONGEST_NAME}" value="${shortName(person.name)}" autocomplete="off"></label>
    ${!person.timeUnknown && tick('time', timeL, false)}
    <p class="fine">${privacy}</p><button class="btn wide">💌 ${send}</button></form>`);
}

export function invSend(form: HTMLFormElement): Promise<void> {
  const person = someone();
  const answers = new FormData(form);
  const name = shortName(answers.get('name')) || shortName(person.name);
  const link = inviteLink(person, name, answers.has('time'));
  closeSheet();
  rewardShare('link');
  return shareText(UI.appName, inviteTexts().INV.shareText(name, link), link);
}
