import { dayElement, matchOf } from '../../fortune.ts';
import { freshId, validate } from '../people/check.ts';
import { fromIso, iso, today } from '../shell/date.ts';
import { buzz } from '../shell/haptics.ts';
import { type Html, html } from '../shell/html.ts';
import { SHARE_SIGN } from '../shell/icons.ts';
import { NAMES, UI } from '../shell/language.ts';
import type { View } from '../shell/owner.ts';
import { $, leadTo } from '../shell/page.ts';
import { disc, naming } from '../shell/parts.ts';
import { chartOf, ownPerson, sajuOf } from '../shell/person.ts';
import { go, redraw } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { shareText } from '../shell/share.ts';
import { toast } from '../shell/sheet.ts';
import { commit, data, type PersonRecord } from '../shell/state.ts';
import { bullets } from '../widgets/duo.ts';
import { matchLines } from '../widgets/matchlines.ts';
import { inviterOf, LONGEST_NAME, type Result, resultLink, shortName } from './links.ts';
import { badLink, invResultHtml } from './result.ts';
import { matchCats } from './scores.ts';
import { inviteTexts } from './texts.ts';

/** An opened invitation. It lasts as long as its screen, and only the two save buttons store anything of it. */
interface Invitation {
  screen: AbortSignal;
  them: PersonRecord;
  /** The user has a person of their own but answers for somebody else. */
  other?: boolean;
  /** Whoever has filled in the form. */
  me?: PersonRecord;
}

let INVS: Invitation | undefined;

const words = () => inviteTexts().INV;

/** Who answers: the visitor of the form, or else the user's own person. */
const answerer = ({ me, other }: Invitation): PersonRecord | null => me ?? (other ? null : ownPerson());

/** The inviter comes first, so that the score is the one that the inviter's own app would give. */
function resultFor(them: PersonRecord, me: PersonRecord): Result {
  const match = matchOf(sajuOf(them), sajuOf(me));
  return { a: them.name, b: me.name, s: match.score, cats: matchCats(match) };
}

/* --- the screen --- */

export const vInvite: View = code => {
  const { pageT, hello, lead, mine, other } = words();
  const them = inviterOf(code);
  if (!them) return badLink(pageT);
  if (INVS?.screen !== screenSignal()) INVS = { screen: screenSignal(), them };
  const me = answerer(INVS);
  const own = !!me && !INVS.me;
  const ownLine =
    own && html`<p class="inv-line">${naming(mine, me)} · <button data-act="invother">${other}</button></p>`;
  return {
    back: 'home',
    title: pageT,
    noTabs: !ownPerson(),
    html: html`<header class="inv-hero"><span aria-hidden="true">💌</span><h2>${naming(hello, them)}</h2><p>${lead}</p></header>
      ${ownLine || visitorForm()}${me && resultCard(them, me, own)}${disc()}`,
    ...(me && { share: sendBack }),
  };
};

function visitorForm(): Html {
  const { fName, fGender, male, female, fBirth, fTime, go, local } = words();
  const field = (label: string, attributes: Html): Html =>
    html`<label><span class="label">${label}</span><input class="field" ${attributes}></label>`;
  return html`<form class="card inv-form" id="invgo" novalidate>
    ${field(fName, html`name="name" maxlength="${LONGEST_NAME}" autocomplete="off"`)}
    <fieldset><legend class="label">${fGender}</legend><div class="seg">
      <label><input type="radio" name="gender" value="m" data-ivg="m" checked>${male}</label>
      <label><input type="radio" name="gender" value="f" data-ivg="f">${female}</label></div></fieldset>
    ${field(fBirth, html`name="date" type="date" min="1920-01-01" max="${iso(today())}"`)}
    ${field(fTime, html`name="time" type="time"`)}
    <button class="btn wide">💞 ${go}</button><p class="fine">${local}</p></form>`;
}

function resultCard(them: PersonRecord, me: PersonRecord, own: boolean): Html {
  const chart = sajuOf(me);
  const element = NAMES.elements[dayElement(chart)]!;
  const lines = matchLines(matchOf(chart, sajuOf(them)), element, [me.name, them.name]);
  return invResultHtml(resultFor(them, me), html`${bullets(lines)}${invBack(them, own)}`);
}

function invBack(them: PersonRecord, own: boolean): Html {
  const { sendBack, saveThem, saveMe } = words();
  return html`<button class="btn wide" data-act="invback"><span>${SHARE_SIGN} ${naming(sendBack, them)}</span></button>
    <button class="btn sub wide" data-act="${own ? 'invsavethem' : 'invsaveme'}"><span>${own ? naming(saveThem, them) : saveMe}</span></button>`;
}

/* --- actions --- */

export function askOther(): void {
  INVS!.other = true;
  redraw();
}

/** Null while the name or the date is missing. */
function visitorOf(form: HTMLFormElement): PersonRecord | null {
  const answers = new FormData(form);
  const [name, date, time] = [shortName(answers.get('name')), String(answers.get('date')), String(answers.get('time'))];
  if (!name || !/^\d{4}-\d\d-\d\d$/.test(date)) return null;
  const { y, m, d } = fromIso(date);
  const [h = 12, mi = 0] = time ? time.split(':').map(Number) : [];
  const gender = answers.get('gender') === 'f' ? 'f' : 'm';
  return {
    id: 'inv-me',
    name,
    rel: 'me',
    gender,
    calendar: 'solar',
    leap: false,
    y,
    m,
    d,
    h,
    mi,
    timeUnknown: !time,
    city: 'seoul',
  };
}

export function invGo(form: HTMLFormElement): void {
  const me = visitorOf(form);
  if (!me || !chartOf(me)) {
    toast(me ? UI.errors.range : words().need);
    return;
  }
  INVS!.me = me;
  redraw();
  leadTo($('.inv-result'));
  buzz();
}

export function sendBack(): Promise<void> {
  const result = resultFor(INVS!.them, answerer(INVS!)!);
  const link = resultLink(result);
  return shareText(UI.appName, words().resShare(result.a, result.b, result.s, link), link);
}

/** Adds a copy to the people, and gives its id. */
function add(person: PersonRecord): string {
  const id = freshId();
  data.people.push({ ...person, id });
  return id;
}

export function saveInviter(): void {
  if (commit(() => add(INVS!.them))) toast(words().saved);
}

export function saveVisitor(): void {
  const { me, them } = INVS!;
  // A day still to come can be matched, but is nobody's birthday.
  const fault = validate(me!);
  if (fault) {
    toast(fault);
    return;
  }
  const saved = commit(() => {
    data.active = add(me!);
    data.demo = false;
    add(them);
  });
  if (!saved) return;
  toast(words().saved);
  go('home');
}
