import { CONFIG } from '../../config.ts';
import { gzHanja, yearPillarOf } from '../../engine/manse.ts';
import { TTI_C, TTI_P, type TtiRecord, ttiLv, ttiMates } from '../../features.ts';
import { today } from '../shell/date.ts';
import { type Html, html, later } from '../shell/html.ts';
import { CAT_ICON, ic, SHARE_SIGN } from '../shell/icons.ts';
import { FMT, L, NAMES, sentences, UI } from '../shell/language.ts';
import { calendarLabel } from '../shell/names.ts';
import type { Tap, View } from '../shell/owner.ts';
import { $ } from '../shell/page.ts';
import { apart, disc, tabLinks } from '../shell/parts.ts';
import { type Person, someone } from '../shell/person.ts';
import { shareText } from '../shell/share.ts';
import { slot } from '../shell/slots.ts';
import { listenButton, readAloud } from '../shell/speech.ts';
import { pause } from '../shell/wait.ts';
import { zodiacMeet } from './album.ts';
import { allTexts, animalName, recordLink, signOfPerson, starsHtml, ttiPic, ttiYearsHtml } from './parts.ts';
import { ttiNow } from './period.ts';
import { answersOf, cautionsOf, fieldsOf, parseTti, summaryOf, tipOf, yearsOf } from './reading.ts';
import { ttiTexts } from './texts.ts';

/** Milliseconds after which the day's animal says hello: the screen is seen first. */
const MEETING_DELAY = 700;

const badge = (score: number): Html => html`<span class="lv ${ttiLv(score)}">${score}</span>`;

const shareButton = ({ animal, period }: TtiRecord, look: string, label: Html | string): Html =>
  html`<button class="${look}" data-act="ttishare" data-b="${animal}" data-k="${period}">${label}</button>`;

function dateLine(record: TtiRecord): string {
  const { TTI2 } = ttiTexts();
  if (record.period === 'week') return TTI2.weekLine(record.from.m, record.from.d, record.to.m, record.to.d);
  const { y, m, d, wd } = record.t;
  return record.period === 'month' ? TTI2.monthLine(y, m) : TTI2.dateLine(y, m, d, UI.weekdays[wd]!);
}

function ownNote(person: Person, animal: number): Html {
  const { mine, birthNote, ipchun } = ttiTexts().TTI3;
  const { y, m, d, calendar } = person;
  // The start of spring may fall into the last lunar month too.
  const nearSpring = m <= 2 || (calendar === 'lunar' && m === 12);
  return html`<p class="tip tt-own"><b>✓ ${mine}</b><br><span class="part">${birthNote(y, m, d, NAMES.animals[animal]!, calendarLabel(person))}</span>
    ${nearSpring && html`<small>${ipchun}</small>`}</p>`;
}

function hero(record: TtiRecord, person: Person, myYear: number | undefined): Html {
  const { animal } = record;
  return html`<section class="card tt-hero">${ttiPic(animal, 'hero')}<h2>${animalName(animal)}</h2>
    <p class="tt-years">${ttiYearsHtml(animal, myYear)}</p><p class="tt-date">✦ ${dateLine(record)} ✦</p>
    ${myYear !== undefined && ownNote(person, animal)}
    ${shareButton(record, 'tshare', html`${SHARE_SIGN}${L.HOME4.share}`)}</section>`;
}

const starRow = ({ cats }: TtiRecord): Html =>
  html`<ul class="card tt-cats">${TTI_C.map(
    cat =>
      html`<li>${ic(cat === 'total' ? 'sparkles' : CAT_ICON[cat], 'c')}<span>${ttiTexts().TTI2.cats[cat]}</span>${starsHtml(cats[cat])}</li>`,
  )}</ul>`;

function summaryCard(record: TtiRecord): Html {
  const { TTI2 } = ttiTexts();
  const label = TTI2.periods[record.period];
  const { headline, body } = summaryOf(allTexts(), record);
  const best = record.period === 'week' && record.best;
  return html`<section class="card tt-sum"><div class="head"><h2>${TTI2.sumTitle(label)}</h2>${listenButton('ttiread', `🔊 ${TTI2.listen}`)}</div>
    <p class="say" data-say="${FMT.ttiSay(animalName(record.animal), label)} ${headline}">${headline}</p>
    <p data-say>${body}</p>
    ${best && html`<p class="tip" data-say>${TTI2.weekBest(best.m, best.d, UI.weekdays[best.wd]!)}</p>`}</section>`;
}

function ttiYearRows(record: TtiRecord, myYear: number | undefined): Html {
  const { TTI3, TTIY } = ttiTexts();
  const rows = yearsOf(allTexts(), record, today().y).map(({ year, score, line, ageLine }) => {
    const mine = year === myYear;
    return html`<li class="${mine && 'mine'}" data-say="${TTIY.yr(year)}. ${line} ${ageLine}">
      <div><span><b>${TTIY.yr(year)}</b><small>${gzHanja(yearPillarOf(year))}</small>${mine && html`<em>✓ ${TTIY.mine}</em>`}</span>${badge(score)}</div>
      <p>${sentences(line, ageLine)}</p></li>`;
  });
  return html`<section class="card"><h2>${TTIY.title(TTI3.periodWord[record.period])}</h2><p class="fine">${TTIY.sub}</p>
    <ul class="tt-born">${rows}</ul></section>`;
}

function questionsCard(record: TtiRecord): Html {
  const { TTI3 } = ttiTexts();
  const rows = answersOf(allTexts(), record).map(
    ({ field, question, level, answer }) =>
      html`<li data-say="${question} ${answer}">${ic(CAT_ICON[field])}<span>${question}</span><b class="${level}">${answer}</b></li>`,
  );
  return html`<section class="card"><h2>${TTI3.qaT(TTI3.periodWord[record.period])}</h2><ul class="tt-qa">${rows}</ul></section>`;
}

function cautionsCard(record: TtiRecord): Html {
  const { TTI3 } = ttiTexts();
  return html`<section class="card"><h2>⚠ ${TTI3.cautionT(TTI3.periodWord[record.period])}</h2>
    <ul class="dotted">${cautionsOf(allTexts(), record).map(line => html`<li data-say>${line}</li>`)}</ul></section>`;
}

function fieldsCard(record: TtiRecord): Html {
  const texts = allTexts();
  const { TTI2, TTI3, LUCKY, CAT_SHORT } = texts;
  const rows = fieldsOf(texts, record).map(
    ({ field, score, line, more, tip }) =>
      html`<details class="tt-fold"><summary data-say="${CAT_SHORT[field]}. ${line}">${ic(CAT_ICON[field], 'c')}
        <b>${CAT_SHORT[field]} ${badge(score)}</b><small>${line}</small></summary>
        <p data-say>${more}</p><p class="tip" data-say>${tip}</p></details>`,
  );
  const tip = tipOf(texts, record);
  return html`<h2 class="head">${TTI3.fieldsT} <small>${TTI3.fieldsSub}</small></h2>
    <section class="card list">${rows}
      <details class="tt-fold"><summary>${ic('four_leaf_clover', 'c')}
        <b>${TTI2.tipTitle}</b><small>${LUCKY.lead.split(/[.。]/, 1)[0]}</small></summary>
        <p data-say="${TTI2.tipTitle}. ${tip}">${tip}</p><a class="btn sub" href="#lucky">${LUCKY.title} ›</a></details></section>`;
}

function matesCards(animal: number): Html {
  const { TTI3 } = ttiTexts();
  const { good, hours, bad } = ttiMates(animal);
  return html`<div class="two tt-mates">
    <section class="card"><h2>🕰 ${TTI3.timeT}</h2><ul>${hours.map(hour => html`<li>${TTI3.hours[hour]}</li>`)}</ul>
      <p class="fine">${TTI3.timeSub}</p></section>
    <section class="card"><h2>🤝 ${TTI3.matchT}</h2><dl><dt class="good">${TTI3.good}</dt><dd>${apart(good.map(animalName).join(' · '))}</dd>
      <dt class="caution">${TTI3.bad}</dt><dd>${animalName(bad)}</dd></dl></section></div>`;
}

function nextSteps(record: TtiRecord): Html {
  const { TTI2 } = ttiTexts();
  const { animal, period } = record;
  const next = TTI_P[(TTI_P.indexOf(period) + 1) % TTI_P.length];
  return html`<div class="tt-next">${shareButton(record, 'btn sub', TTI2.share)}
    <a class="btn" href="#tti-${animal}-${next}">${TTI2.next[period]} →</a></div>`;
}

export const vTtiDetail: View = argument => {
  const { TTI2, TTI3 } = ttiTexts();
  const { animal, period } = parseTti(argument);
  const record = ttiNow(animal, period);
  const person = someone();
  const own = signOfPerson(person);
  const myYear = !person.example && own.animal === animal ? own.year : undefined;
  return {
    back: 'tti',
    title: TTI2.title,
    html: html`<div class="tt-box" id="ttibox">
      <div class="tt-head">${recordLink()}${!person.example && html`<a class="more" href="#tti">${TTI3.other} ›</a>`}</div>
      ${hero(record, person, myYear)}${tabLinks(TTI2.periods, period, tab => `tti-${animal}-${tab}`)}
      ${starRow(record)}${summaryCard(record)}
      ${later(() => [
        ttiYearRows(record, myYear),
        questionsCard(record),
        cautionsCard(record),
        fieldsCard(record),
        matesCards(animal),
        nextSteps(record),
      ])}</div>${slot('tti', [person])}${disc()}`,
    // The meeting counts even if the screen is left meanwhile.
    drawn: () => period === 'today' && pause(MEETING_DELAY).then(zodiacMeet),
    share: () => share(record),
  };
};

export const readTti: Tap = (_, button) => readAloud($('#ttibox')!, button);

function share(record: TtiRecord): Promise<void> {
  const { TTI2 } = ttiTexts();
  const { headline } = summaryOf(allTexts(), record);
  const text = TTI2.shareText(NAMES.animals[record.animal]!, TTI2.periods[record.period], headline);
  return shareText(UI.appName, text, CONFIG.DOWNLOAD_URL);
}

export const shareTti: Tap = (_, { dataset: { b, k } }) => {
  const { animal, period } = parseTti(`${b}-${k}`);
  return share(ttiNow(animal, period));
};
