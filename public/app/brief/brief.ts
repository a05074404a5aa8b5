import { STEM_ELEMENT } from '../../engine/manse.ts';
import { luckyOf, SCORED } from '../../fortune.ts';
import { ranked } from '../../tally.ts';
import { fairyImg } from '../fairy/fairies.ts';
import { fairyCur, fairyName } from '../fairy/record.ts';
import { kongOf } from '../habits/kong.ts';
import { missionOf } from '../habits/mission.ts';
import { dayLog } from '../habits/xp.ts';
import { iso } from '../shell/date.ts';
import { type Html, html, later } from '../shell/html.ts';
import { EL_CLASS, picture } from '../shell/icons.ts';
import { FMT, L, NAMES, sentences, UI } from '../shell/language.ts';
import { godName, gzHanja, STEM_HANJA } from '../shell/names.ts';
import { part, show } from '../shell/page.ts';
import { apart } from '../shell/parts.ts';
import { active, isOwn, type Period, type Person, sajuOf, someone } from '../shell/person.ts';
import { openSheet } from '../shell/sheet.ts';
import { listenButton } from '../shell/speech.ts';
import { saveSoon } from '../shell/state.ts';
import { streak } from '../shell/visits.ts';
import { bestBlock, type Day, dayFor, starsOf, weekOf } from './day.ts';
import type { DayStar } from './stars.ts';
import { partOfDay } from './times.ts';

/** The adopted fairy speaks, and until there is one the guide of the tarot room. */
function speaker(): { name: string; file: string } {
  const own = fairyCur();
  return own ? { name: fairyName(own), file: fairyImg(own, true) } : { name: FMT.raze, file: 'tarot/fairy_sm.png' };
}

/** Lines that are read aloud carry `data-say`. */
const say = (text: string): Html => html`<p data-say>${text}</p>`;

type Point = [emoji: string, title: string, text: string];

const point = ([emoji, title, text]: Point): Html =>
  html`<li><i aria-hidden="true">${emoji}</i><p data-say><b>${title}</b> ${text}</p></li>`;

/* --- greeting and beans --- */

/** Today's beans, once they are credited. */
function beansLine({ date }: Day): Html | false {
  const { log } = kongOf();
  const credit = (kind: string) => log.find(({ d, k }) => d === iso(date) && k === kind);
  const [visit, bonus] = [credit('attend'), credit('streak7')];
  return (
    !!visit && html`<p class="fine">${L.BRIEF.attend(visit.n, streak())}${bonus && ` · ${L.BRIEF.bonus(bonus.n)}`}</p>`
  );
}

/* --- today's score --- */

function trend(person: Person, { fortune }: Day): string {
  const { up, down, flat, weekBest, weekRank } = L.BRIEFX;
  const change = fortune.score - dayFor(person, -1).fortune.score;
  const { rank, best } = weekOf(person);
  return [
    change > 0 ? up(change) : change < 0 ? down(-change) : flat,
    rank === 1 ? weekBest : weekRank(rank, UI.weekdays[best.date.wd]!, best.fortune.score),
  ].join(' · ');
}

/* --- why today is as it is --- */

const cell = (element: number, label: string, hanja: string, image: string): Html =>
  html`<div class="${EL_CLASS[element]}"><small>${label}</small><b>${hanja}</b><small>${image}</small></div>`;

function starName({ key, element }: DayStar): string {
  const [, name] = L.BRIEFX.stars[key];
  return typeof name === 'string' ? name : name(NAMES.elements[element!]!);
}

function starLine(star: DayStar, name: string): Html {
  const [emoji, , line] = L.BRIEFX.stars[star.key];
  return point([emoji, starName(star), line(name, NAMES.elements[star.element!] ?? '')]);
}

function starList(person: Person, day: Day): Html {
  const { starsT, starsNone } = L.BRIEFX;
  const { name } = person;
  const stars = starsOf(person, day);
  return html`<h3>${starsT(name)}</h3>
    ${stars.length ? html`<ul>${stars.map(star => starLine(star, name))}</ul>` : say(starsNone)}`;
}

function why(person: Person, day: Day): Html {
  const { meL, dayL, born, meet, god, mean } = L.BRIEFX;
  const { name } = person;
  const { date, pillar, fortune } = day;
  const { stem } = sajuOf(person).pillars.day;
  const [mine, todays] = [L.DAY_MASTER[stem]!.image, L.DAY_MASTER[pillar.stem]!.image];
  const [myElement, element] = [STEM_ELEMENT[stem]!, STEM_ELEMENT[pillar.stem]!];
  const picture = meet[myElement]![element]!.replaceAll('{n}', () => name);
  return html`<div class="br-meet">${cell(myElement, meL(name), STEM_HANJA[stem]!, mine)}<i>×</i>
      ${cell(element, dayL(date.m, date.d), gzHanja(pillar), `${todays} · ${NAMES.animals[pillar.branch]}`)}</div>
    ${say(sentences(born(name, mine, todays), picture))}
    ${say(god(name, godName(fortune.god), mean[fortune.god]))}${later(() => starList(person, day))}`;
}

/* --- what to make of it --- */

function tomorrowLine(person: Person, { fortune }: Day): string {
  const { tm, tmStar, tmEnd } = L.BRIEFX;
  const next = dayFor(person, 1);
  // The others are everyday marks, or ask for care.
  const star = starsOf(person, next).find(({ key }) => !['same', 'chung', 'fill', 'over'].includes(key));
  return sentences(
    tm(L.DAY[next.fortune.god].title, next.fortune.score - fortune.score),
    star && tmStar(person.name, starName(star)),
    tmEnd(FMT.subj(speaker().name), person.name),
  );
}

function advice(person: Person, day: Day): Point[] {
  const { bestT, timeT, time, luckyT, lucky, missionT, careT } = L.BRIEF;
  const { doT, holdT, act, timeWhy, tmT } = L.BRIEFX;
  const { pillar, fortune } = day;
  const order = ranked(SCORED, cat => fortune.cats[cat].score);
  const best = order.slice(0, 2).map(cat => `${L.CAT_NAMES[cat]} ${fortune.cats[cat].score}`);
  const { block, god } = bestBlock(person);
  const [name, hours] = L.SIJIN.list[block] as [string, string];
  const { element, numIdx } = luckyOf(sajuOf(person), pillar);
  const { color, nums, dir } = L.ELEMENT_INFO[element]!;
  return [
    ['✨', bestT, best.join(' · ')],
    ['✅', doT, act[fortune.god].d.join(' · ')],
    ['⏸️', holdT, act[fortune.god].h],
    ['⏰', timeT, `${time(name, hours)} · ${timeWhy(L.GOD_KEYWORD[god])}`],
    ['🍀', luckyT, lucky(color, nums[numIdx]!, dir)],
    ['🎯', missionT, missionOf(person).text],
    ['🌙', careT, L.LUCK[order.at(-1)!].watch],
    ['🔮', tmT, tomorrowLine(person, day)],
  ];
}

/* --- the whole --- */

const greeting = (person: Person, day: Day): Html =>
  html`<header>${picture(speaker().file, 60, 72)}
      <div><h2 data-say>${L.BRIEF.hi(L.BRIEF.parts[partOfDay(new Date().getHours())], person.name)}</h2>${beansLine(day)}</div></header>
    ${say(L.BRIEFX.lead(FMT.subj(speaker().name), person.name))}`;

const scoreLine = (person: Person, day: Day): Html =>
  html`<div>${say(L.BRIEF.score(day.fortune.score, L.DAY[day.fortune.god].title))}
    <p class="fine">${apart(trend(person, day))}</p></div>`;

/** `leave` is what a tap on the link to the fairies does besides. */
const points = (person: Person, day: Day, leave?: Html): Html =>
  html`<ul>${later(() => advice(person, day).map(point))}</ul>
    ${!fairyCur() && html`<a class="br-fairy" href="#fairy" ${leave}>${L.BRIEF.noFairy}</a>`}`;

const listen = (): Html => listenButton('brieflisten', L.BRIEF.listen);

function briefSheet(person: Person): Html {
  const { more, close } = L.BRIEF;
  const day = dayFor(person);
  return html`<div class="brief" id="brieflines">${greeting(person, day)}
    <div class="br-score"><p class="score"><b>${day.fortune.score}</b>${UI.points}</p>${scoreLine(person, day)}</div>
    <section><h3>${L.BRIEFX.whyT(person.name)}</h3>${why(person, day)}</section>
    ${points(person, day, html`data-act="closesheet"`)}
    <div class="br-foot">${listen()}<a class="btn sub" href="#fortune-today" data-act="readon">${more}</a>
      <button class="btn" data-act="close">${close}</button></div></div>`;
}

/**
 * Today's fortune begins with it, for somebody who has entered their own birth. The score stands large in the reading
 * below, which a fold keeps near.
 */
export function briefCard(person: Person, period: Period): Html | false {
  if (period !== 'today' || !isOwn(person)) return false;
  const day = dayFor(person);
  return html`<section class="card"><div class="brief" id="briefinline">${greeting(person, day)}${scoreLine(person, day)}
    <details><summary><h3>${L.BRIEFX.whyT(person.name)}</h3></summary>${why(person, day)}${points(person, day)}</details>
    ${listen()}</div></section>`;
}

/** Opens the day's brief; from then on it doesn't open by itself today. */
export function showBrief(): void {
  const person = active();
  if (!person || person.example) return;
  dayLog().brief = 1;
  saveSoon();
  openSheet(briefSheet(person));
}

/** For testers: opens the brief and tells its text, or tells it for somebody with other details. */
export function briefText(details?: Partial<Person>): string {
  if (!details) {
    showBrief();
    return part('sheet').textContent;
  }
  const place = document.createElement('div');
  show(place, briefSheet({ ...someone(), ...details }));
  return place.textContent;
}
