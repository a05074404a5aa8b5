import { type Html, html, verbatim } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import { ARROW, meter } from '../shell/parts.ts';
import type { Person } from '../shell/person.ts';
import { isOwn } from '../shell/person.ts';
import { data, type PersonRecord } from '../shell/state.ts';

type Need = keyof typeof L.HOME2.need;

interface Completeness {
  /** In the order of the steps that the pack names. */
  steps: boolean[];
  percent: number;
  /** The first missing item that has a text of its own. */
  need?: Need;
}

export function completeness(person: PersonRecord): Completeness {
  const { name, gender, y, m, d, timeUnknown, city, rel, interest } = person;
  const checks: [boolean, Need?][] = [
    [!!(name && gender)],
    [!!(y && m && d)],
    [!timeUnknown, 'time'],
    [!!city, 'city'],
    [rel !== 'me' || !!interest, 'interest'],
  ];
  const steps = checks.map(([passed]) => passed);
  return {
    steps,
    percent: (100 * steps.filter(Boolean).length) / steps.length,
    need: checks.find(([passed, need]) => !passed && need)?.[1],
  };
}

/** On the home screen: what would make the readings more exact, or the way in for whoever looks round with the example. */
export function infoBar(person: Person): Html | false {
  const { infoT, acc, need: needs, startBtn, startNote, lock } = L.HOME2;
  if (person.example)
    return html`<a class="card row" href="#wiz" data-act="newme">${ic('pencil', 's')}
      <span><b>${startBtn}</b><small>${startNote}</small><small>🔒 ${lock}</small></span>${ARROW}</a>`;
  const { percent, need } = completeness(person);
  return (
    !!need &&
    html`<a class="card" href="#person-${person.id}"><span class="grow"><b>${infoT} ${acc(percent)}</b>${meter(percent)}
      <small>${needs[need]} ›</small></span></a>`
  );
}

const stepList = (steps: readonly boolean[]): Html =>
  html`<ol class="infosteps">${L.HOME2.steps.map(
    (label, i) => html`<li class="${steps[i] && 'on'}"><b>${steps[i] ? '✓' : i + 1}</b>${label}</li>`,
  )}</ol>`;

/** On the user's own page: how complete the person's details are. */
export function myInfoCard(person: Person): Html {
  const { infoT, acc, edit, need: needs, needBtn, done, add, people, lock } = L.HOME2;
  if (!isOwn(person)) return startCard();
  const { steps, percent, need } = completeness(person);
  const form = `#person-${person.id}`;
  return html`<section class="card">
    <div class="head"><h2>${infoT} · ${verbatim(person.name)}</h2><a class="more" href="${form}">${edit} ›</a></div>
    <div class="grow">${meter(percent)}<small>${acc(percent)}</small></div>
    ${stepList(steps)}
    ${
      percent < 100
        ? html`<a class="btn sub wide" href="${form}">${needBtn}${need && ` — ${needs[need]}`} ›</a>`
        : html`<p class="infodone">✓ ${done}</p>`
    }
    <div class="links"><a class="more" href="#person-new">＋ ${add}</a><a class="more" href="#people">${people(data.people.length)} ›</a></div>
    <p class="fine">🔒 ${lock}</p></section>`;
}

function startCard(): Html {
  const { startT, startSub, startBtn, startNote, lock } = L.HOME2;
  return html`<section class="card"><h2 class="lines">${startT}</h2><p>${startSub}</p>${stepList([])}
    <a class="btn wide" href="#wiz" data-act="newme">${startBtn} ›</a>
    <p class="fine">🔒 ${lock} · ${startNote}</p></section>`;
}
