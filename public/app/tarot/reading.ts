import { T5_TONE_POSE } from '../cat/cats.ts';
import { vmBlock } from '../cat/figure.ts';
import { catTexts } from '../cat/texts.ts';
import { type Html, html, type Piece } from '../shell/html.ts';
import { FMT, sentences, UI } from '../shell/language.ts';
import { cnOn } from '../shell/offers.ts';
import { rowBody } from '../shell/parts.ts';
import type { Person } from '../shell/person.ts';
import { slot } from '../shell/slots.ts';
import type { CardPair } from './deck.ts';
import { FAIRY_MINI, guestCard, keywordTags, labelled, miniCard } from './parts.ts';
import { type TarotReading, tarotSeen } from './record.ts';
import { themeLine } from './table.ts';
import { roomTexts, tarotCardTexts } from './texts.ts';
import { starsOf, t5ToneOf } from './tone.ts';
import {
  ADVICE,
  adviceClip,
  cardOf,
  closingLine,
  entryOf,
  FLOW,
  fieldOf,
  OBSTACLE,
  PRESENT,
  positionLine,
  ROOT,
  reversedLine,
  spokenOf,
  t5Line,
  t5Name,
  themeOf,
  untilMidnight,
} from './words.ts';

/* --- card by card --- */

function artLine([card, reversed]: CardPair): Piece {
  const { ART5, ARTUI } = tarotCardTexts();
  const art = ART5[card];
  if (!art) return false;
  const [seen, meant] = [sentences(art.who, art.hold), reversed ? ARTUI.rv : art.read];
  return html`<p class="t5line" data-say="${ARTUI.brief}. ${sentences(seen, meant)}"><b>🖼 ${ARTUI.brief}</b> ${seen}<em>${meant}</em></p>`;
}

function cardBlock(pick: CardPair, place: number, theme: string): Html {
  const { DEEPUI } = roomTexts();
  const { GODS5, DEEP5 } = tarotCardTexts();
  const [card, reversed] = pick;
  const { name, english, key, side, advice } = cardOf(pick);
  const { title, body } = spokenOf(pick, place);
  const line = t5Line(card, theme);
  const open = html`data-t5view="${place}"`;
  return html`<article class="card t5block">
    <header>${miniCard(pick, open)}<div><small>${positionLine(place)}</small>
      <h3 data-say="${title.text}" data-vc="${title.clips}"><span class="say">${name}</span> ${english !== name && html`<small lang="en">${english}</small>`}</h3>
      <small class="t5god">✦ ${GODS5[card]![0]}</small>
      <div class="chips"><span class="tag ${reversed ? 'turned' : 'new'}">${side}</span>${keywordTags(key)}</div></div></header>
    ${artLine(pick)}
    <p data-say data-vc="${body.clips}">${body.text}</p>
    ${line && html`<p class="t5well" data-say="${t5Name(theme)}. ${line}"><b>${themeLine(theme)}</b> · ${line}</p>`}
    ${place === ADVICE && html`<div class="t5well key">${labelled(UI.advice, advice, UI.advice, adviceClip(card))}</div>`}
    ${labelled(DEEPUI.hidden, DEEP5[card]!.hidden, `🔮 ${DEEPUI.hidden}`)}
    <button class="btn sub wide" ${open}>✦ ${DEEPUI.more} ›</button></article>`;
}

/* --- the five together --- */

function story(picks: readonly CardPair[]): string {
  const key = (place: number): string => cardOf(picks[place]!).key;
  const { name, advice } = cardOf(picks[ADVICE]!);
  return roomTexts().T5SUM.story(key(PRESENT), key(OBSTACLE), key(ROOT), name, advice, key(FLOW));
}

/** What flow and advice say of the theme; without one, what the flow says of love, money and work. */
function fieldLines({ theme, picks }: TarotReading): Html {
  const { fieldsH, fieldNames } = roomTexts().T5SUM;
  const [flow] = picks[FLOW]!;
  if (!t5Line(flow, theme)) {
    const lines = (['love', 'money', 'career'] as const).map(field => labelled(fieldNames[field], t5Line(flow, field)));
    return html`<h4>${fieldsH('')}</h4>${lines}`;
  }
  const field = fieldOf(theme);
  const spoken = field ? fieldNames[field] : t5Name(theme);
  const lines = [picks[FLOW]!, picks[ADVICE]!].map(pick => labelled(spoken, t5Line(pick[0], theme), cardOf(pick).name));
  return html`<h4>${fieldsH(t5Name(theme))}</h4>${lines}`;
}

function fieldBox(reading: TarotReading, { guest }: Person): Html {
  const { T5CAT } = tarotCardTexts();
  const { theme } = reading;
  const note = entryOf(T5CAT.note, theme);
  const { concern } = themeOf(theme);
  return html`<section>${fieldLines(reading)}${note && html`<p class="fine">${note}</p>`}
    ${cnOn() && concern && !guest && html`<a class="chip" href="#vmchat-${concern}">${T5CAT.chat(t5Name(theme))}</a>`}</section>`;
}

function t5Summary(reading: TarotReading, person: Person): Html {
  const { T5, T5SUM } = roomTexts();
  const { T5CAT, DEEP5 } = tarotCardTexts();
  const { VELMO } = catTexts();
  const { picks, q } = reading;
  const [tone, stars] = [t5ToneOf(picks), starsOf(picks)];
  const rating = `${T5SUM.stars} ${stars}/5`;
  const [turned, closing] = [reversedLine(picks), closingLine(person.id)];
  const deep = (place: number) => DEEP5[picks[place]![0]]!;
  return html`<article class="card t5sum" id="t5sumlines" data-fairy="1">
    <header>${FAIRY_MINI()}<div><h3 class="say">${T5SUM.title}</h3>${q && html`<small>${T5CAT.asked(q)}</small>`}
      <span class="t5rate" role="img" aria-label="${rating}">${'★'.repeat(stars)}<i>${'★'.repeat(5 - stars)}</i></span></div></header>
    ${vmBlock(T5_TONE_POSE[tone], VELMO.sumH, VELMO.sum[tone])}
    <p class="t5line" data-say="${T5SUM.title}. ${T5SUM.stars} ${FMT.starsSay(stars)} ${T5SUM.tone[tone]}"><b>${rating}</b> ${T5SUM.tone[tone]}</p>
    <section><h4>${T5SUM.storyH}</h4><p data-say>${story(picks)}</p></section>
    ${fieldBox(reading, person)}
    <section><p data-say data-vc="${turned.clips}">${turned.text}</p>
      <div class="t5well key">${labelled(T5SUM.oneH, deep(ADVICE).act, `✅ ${T5SUM.oneH}`)}</div>
      <div class="t5well">${labelled(T5SUM.qH, deep(PRESENT).q, `❓ ${T5SUM.qH}`)}</div></section>
    <p class="t5line"><b>${T5SUM.byeH}</b> <span data-say data-vc="${closing.clips}">${closing.text}</span></p>
    <button class="btn sub wide t5sumread" data-act="t5sumread" data-stop="⏸ ${T5SUM.stop}">🔊 ${T5SUM.read}</button>
    <div class="two"><button class="btn sub" data-act="t5save">${T5.save}</button><button class="btn" data-act="t5share">${T5.share}</button></div>
    <p class="fine">${T5.oncePerDay}<br>${untilMidnight()}</p></article>`;
}

export function t5Reading(reading: TarotReading, person: Person): Html {
  const { T5 } = roomTexts();
  const { theme, picks } = reading;
  // No report is about the family alone.
  const concern = theme === 'family' ? undefined : themeOf(theme).concern;
  return html`<section class="card t5voice">${FAIRY_MINI()}<div><h2>${T5.readTitle}</h2><small>${T5.readSub}</small></div>
      <button class="btn sub" id="t5readbtn" data-act="t5read" data-stop="${T5.readStop}">${T5.readBtn}</button></section>
    <div id="t5lines" data-fairy="1">${picks.map((pick, place) => cardBlock(pick, place, theme))}${t5Summary(reading, person)}</div>
    ${slot('tarot', [person, concern])}${guestCard(person)}
    <button class="card row" data-act="t5dex">${rowBody({ icon: 'glowing_star', title: T5.dex(tarotSeen().length), sub: T5.dexLead })}</button>`;
}
