import { type Html, html, type Piece } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { sentences } from '../shell/language.ts';
import { ROMAN22 } from './cards.ts';
import type { CardPair } from './deck.ts';
import { keywordTags, labelled } from './parts.ts';
import { roomTexts, tarotCardTexts } from './texts.ts';
import { adviceClip, cardOf, FIELDS, spokenOf, t5Line, t5Name } from './words.ts';

// All that can be said of one card.

/** Where a card lies in today's spread. */
export interface InSpread {
  place: number;
  theme: string;
}

const FIELD_ICON = { love: 'two_hearts', money: 'money_bag', career: 'briefcase', people: 'handshake' };

const section = (heading: Piece, body: Piece, look = ''): Html =>
  html`<section class="${look}"><h3>${heading}</h3>${body}</section>`;
const spoken = (text: string, clips?: string): Html =>
  html`<p data-say ${clips && html`data-vc="${clips}"`}>${text}</p>`;

function head(pick: CardPair, where?: InSpread): Html {
  const { name, english, key, side } = cardOf(pick);
  const title = where && spokenOf(pick, where.place).title;
  return html`<header><h2 data-say="${title?.text ?? name}" ${title && html`data-vc="${title.clips}"`}>
      <span class="say">${ROMAN22[pick[0]]}. ${name}</span> ${english !== name && html`<small lang="en">(${english})</small>`}</h2>
    <p>${pick[1] ? `${side} · ${key}` : key}</p></header>`;
}

function inItsPlace(pick: CardPair, { place, theme }: InSpread): Html {
  const { T5, DEEPUI } = roomTexts();
  const [position, meaning] = T5.pos[place]!;
  const { body } = spokenOf(pick, place);
  const line = t5Line(pick[0], theme);
  return section(
    html`✦ ${DEEPUI.here} · ${position} <small>${meaning}</small>`,
    [
      spoken(body.text, body.clips),
      line && html`<p data-say="${t5Name(theme)}. ${line}"><b>${t5Name(theme)}</b> · ${line}</p>`,
    ],
    'here',
  );
}

function itsPicture([card, reversed]: CardPair): Piece {
  const { ART5, ARTUI } = tarotCardTexts();
  const art = ART5[card];
  if (!art) return false;
  const lines = (['who', 'gaze', 'hold', 'marks'] as const).map(
    part => html`<dt>${ARTUI[part]}</dt><dd data-say>${art[part]}</dd>`,
  );
  return section(
    `🖼 ${ARTUI.title}`,
    html`<dl>${lines}</dl>${labelled(ARTUI.read, art.read)}${!!reversed && html`<p>↻ ${ARTUI.rv}</p>`}<p class="fine">${ARTUI.note}</p>`,
  );
}

/** The side that the card shows comes first. Its plain reading isn't repeated where its place has told it. */
function bothSides([card, shown]: CardPair, told: boolean): Html[] {
  const { up, rv, now } = roomTexts().DEEPUI;
  const { up2, rv2 } = tarotCardTexts().DEEP5[card]!;
  return (shown ? ([1, 0] as const) : ([0, 1] as const)).map(reversed => {
    const { key, text } = cardOf([card, reversed]);
    const current = reversed === shown;
    return section(
      html`${reversed ? rv : up} ${current && html`<span class="tag new">${now}</span>`}`,
      html`<div class="chips">${keywordTags(key)}</div>${spoken(sentences(!(current && told) && text, reversed ? rv2 : up2))}`,
      current ? 'side now' : 'side other',
    );
  });
}

export function t5Deep(pick: CardPair, where?: InSpread): Html {
  const { DEEPUI } = roomTexts();
  const { DEEP5, GODS5 } = tarotCardTexts();
  const [card, reversed] = pick;
  const deep = DEEP5[card]!;
  const [god, myth] = GODS5[card]!;
  const fields = FIELDS.map(field =>
    labelled(DEEPUI[field], t5Line(card, field), [ic(FIELD_ICON[field], 'xs2'), DEEPUI[field]]),
  );
  const symbols = deep.sym.map(([symbol, meaning]) => html`<dt>${symbol}</dt><dd>${meaning}</dd>`);
  return html`${head(pick, where)}${where && inItsPlace(pick, where)}${itsPicture(pick)}
    ${section(`🔮 ${DEEPUI.hidden}`, spoken(deep.hidden))}
    ${bothSides(pick, !!where)}
    ${section(`🧭 ${DEEPUI.fields}`, html`<div class="t5fields">${fields}</div>`)}
    ${section(`💡 ${DEEPUI.advice}`, spoken(cardOf(pick).advice, adviceClip(card)))}
    ${section(`📜 ${DEEPUI.sym}`, html`<dl>${symbols}</dl><p class="fine">${DEEPUI.symNote}</p>`)}
    ${section(`✨ ${DEEPUI.god} · ${god}`, spoken(myth))}
    ${section(`❓ ${DEEPUI.q}`, spoken(deep.q), 'question')}
    ${section(`✅ ${DEEPUI.act}`, spoken(deep.act))}
    <section><dl><dt>${DEEPUI.star}</dt><dd>${deep.star}</dd><dt>${DEEPUI.num}</dt><dd>${deep.num}</dd>
      <dt>${DEEPUI.yn}</dt><dd>${deep.yn} ${!!reversed && html`<small>(${DEEPUI.yesno})</small>`}</dd></dl></section>`;
}
