import { CONFIG } from '../../config.ts';
import { LANGS } from '../../lang/index.ts';
import { dotted } from '../shell/date.ts';
import './look.css';
import { myInfoCard } from '../home/info.ts';
import { alarmSwitch, setAlarm, showAlarm } from '../shell/alarms.ts';
import { STORE, TESTM, verText } from '../shell/build.ts';
import { type Html, html, later, verbatim } from '../shell/html.ts';
import { ANIMAL_ICON } from '../shell/icons.ts';
import { L, LANG, UI } from '../shell/language.ts';
import { applyTheme, sizeOf } from '../shell/looks.ts';
import type { ViewResult } from '../shell/owner.ts';
import { choice, phoneSwitch, pressRow, row, rowBody, ticked } from '../shell/parts.ts';
import { clearCharts, fortuneOf, type Person, periodPillar, sajuOf, someone } from '../shell/person.ts';
import { render } from '../shell/router.ts';
import { shareText } from '../shell/share.ts';
import { openSheet, toast } from '../shell/sheet.ts';
import { slot } from '../shell/slots.ts';
import { data, type Settings, saveData } from '../shell/state.ts';
import { VERSION } from '../shell/version.ts';
import { reminder } from './reminder.ts';

/* --- the screen --- */

function aboutMe(person: Person): Html | false {
  const { id, name } = person;
  if (person.example) return row({ route: 'wiz', icon: 'pencil', title: UI.exampleCta });
  const icon = ANIMAL_ICON[sajuOf(person).pillars.year.branch]!;
  return row({
    route: `person-${id}`,
    icon,
    title: UI.moreMenu.profile,
    sub: html`${verbatim(name)} · ${dotted(person)}`,
  });
}

function languageRow(): Html {
  const { flag, name } = LANGS.find(({ code }) => code === LANG())!;
  return pressRow('lang', { icon: 'compass', title: UI.moreMenu.lang, end: html`<small>${flag} ${name}</small>` });
}

const rule = (id: string, label: string, names: Record<string, string>, chosen: string): Html =>
  html`<label class="label" for="${id}">${label}</label><select id="${id}">${Object.entries(names).map(
    ([value, name]) => html`<option value="${value}" ${value === chosen && html`selected`}>${name}</option>`,
  )}</select>`;

export function vMore(): ViewResult {
  const person = someone();
  return {
    html: html`${myInfoCard(person)}${ownRows(person)}${later(settingCards)}${later(aboutCards)}`,
    drawn: () => showAlarm(reminder),
  };
}

const own = {
  10: aboutMe,
  20: () =>
    row({
      route: 'people',
      icon: 'busts_in_silhouette',
      title: UI.moreMenu.people,
      sub: UI.peopleCount(data.people.length),
    }),
  40: () => TESTM() && pressRow('testreset', { icon: 'sparkles', title: L.TESTM.reset, sub: L.TESTM.resetSub }),
  80: languageRow,
};

const ownRows = (person: Person): Html => html`<section class="card list">${slot('more', [person], { own })}</section>`;

function settingCards(): Html {
  const { moreMenu, calc } = UI;
  const { theme = 'system', haptic, timeRule, ziRule } = data.settings;
  const size = sizeOf();
  return html`<section class="card"><h2>${UI.themeTitle}</h2>
      <div class="seg">${Object.entries(UI.themes).map(([value, label]) =>
        choice(html`data-themeset="${value}"`, label, value === theme),
      )}</div>
      ${phoneSwitch('s-hap', haptic !== false, { icon: 'bell', title: UI.haptic })}
    </section>
    <section class="card list">
      ${pressRow('shareapp', { icon: 'two_hearts', title: UI.shareApp })}
      ${pressRow('sharetoday', { icon: 'crystal_ball', title: UI.shareToday })}
    </section>
    <section class="card"><h2>${moreMenu.calc}</h2>
      ${rule('s-tr', calc.timeRule, calc.timeRules, timeRule)}
      ${rule('s-zr', calc.ziRule, calc.ziRules, ziRule)}
    </section>
    <section class="card list">
      ${alarmSwitch(reminder, moreMenu.notify)}
      <div class="row">${rowBody({ icon: 'pencil', title: moreMenu.big, end: html`` })}
        <div class="seg">${UI.sizes.map((label, i) => choice(html`data-size="${i}"`, label, i === size))}</div></div>
      ${pressRow('wipe', { icon: 'locked', title: moreMenu.wipe })}
    </section>`;
}

const aboutCards = (): Html =>
  html`<section class="card list">
      ${row({ route: 'doc-sources', icon: 'chart_increasing', title: UI.docs.sources })}
      ${row({ route: 'doc-privacy', icon: 'locked', title: UI.docs.privacy })}
      ${row({ route: 'doc-terms', icon: 'scroll', title: UI.docs.terms })}
      ${
        STORE
          ? html`<div class="row">${rowBody({ icon: 'sparkles', title: verText(), end: html`` })}</div>`
          : pressRow('update', { icon: 'sparkles', title: UI.update, sub: UI.version(VERSION) })
      }
      ${pressRow('contact', { icon: 'pencil', title: UI.contact })}
    </section>
    <section class="card"><h2>${UI.moreMenu.about}</h2><p>${UI.aboutText}</p>
      <p class="fine">${UI.iconCredit} · ${verText()}</p></section>`;

/* --- what its controls do --- */

export function setTheme(theme: string): void {
  data.settings.theme = theme as Settings['theme'];
  saveData();
  applyTheme();
  render();
}

export function setHaptics(field: HTMLElement): void {
  data.settings.haptic = ticked(field);
  saveData();
}

export const switchReminder = (field: HTMLElement): Promise<void> => setAlarm(reminder, ticked(field));

/** Every chart from now on follows the new rule. */
export function setRule({ id, value }: { id: string; value: string }): void {
  Object.assign(data.settings, { [id === 's-tr' ? 'timeRule' : 'ziRule']: value });
  clearCharts();
  if (saveData()) toast(UI.saved);
}

export const shareApp = (): Promise<void> =>
  shareText(UI.appName, UI.shareAppText, STORE ? CONFIG.STORE_URL : CONFIG.DOWNLOAD_URL);

export function shareToday(): Promise<void> {
  const person = someone();
  const { score, god } = fortuneOf(person, periodPillar('today'));
  return shareText(UI.appName, UI.shareTodayText(person.name, score, L.DAY[god].title), CONFIG.WEB_BASE);
}

export function contact(): void {
  const { CONTACT } = CONFIG;
  if (!CONTACT) toast(UI.contactSoon);
  else
    openSheet(html`<h2>${UI.contact}</h2><p class="address">${CONTACT}</p>
    <a class="btn wide" href="mailto:${CONTACT}">✉\ufe0e ${UI.contact}</a>`);
}
