/*
 * Builds the markup of a finished reading: a whole page for a face or a palm, and for the side of
 * the hand either a block to put inside a palm's page or a page of its own. rdResult looks up the
 * owner's chart extras once and passes them, or null, to the cards on money and long life, which
 * adapt to what is there. Nothing here touches the page or the session; buttons only name their
 * action in data-act.
 */
import { type EdgeFine, scoreBand } from '../../vision.ts';
import { type Html, html, type Piece } from '../shell/html.ts';
import { sentences, UI } from '../shell/language.ts';
import { meter } from '../shell/parts.ts';
import { ownPerson } from '../shell/person.ts';
import { ysBlock } from '../widgets/ysblock.ts';
import { healthTexts } from '../widgets/ystexts.ts';
import { rdEdgeBody } from './creases.ts';
import { fine, list, privacy } from './parts.ts';
import type { ReadingResult } from './read.ts';
import { rdSaju, type SajuExtras } from './saju.ts';
import type { Side } from './session.ts';
import { words } from './texts.ts';

const section = (title: string, ...blocks: Piece[]): Html =>
  html`<section class="card"><h2>${title}</h2>${blocks}</section>`;
const lead = (text: string): Html => html`<p class="rd-lead">${text}</p>`;
/**
 * Lines may hold false or undefined where a condition fails, and they go to list unfiltered.
 */
const inset = (title: string, lines: readonly Piece[]): Html =>
  html`<div class="tip"><h3>${title}</h3>${list(lines)}</div>`;

/**
 * There are two entries in any case: without a name the first is the empty string, so head keeps
 * index 1.
 */
export const headline = ({ head }: ReadingResult, name: string): string[] => [name && words().headName(name), head];

function rdScoreBox(topic: 'money' | 'long', rd: ReadingResult): Html {
  // In the texts, `score` holds the titles by kind, hence the rename; the number comes from the
  // reading itself.
  const [{ score: title, band, why }, score] = [words()[topic], rd[topic]];
  return html`<div class="rd-score"><p class="score"><b>${score}</b><small>${UI.points}</small></p>
    <div><b>${title[rd.kind]}</b><p>${band[scoreBand(score)]}</p></div>${meter(score)}${fine(why[rd.kind])}</div>`;
}

function glance(rd: ReadingResult, name: string, side?: Side): Html {
  const t = words();
  return html`<section class="card rd-top"><h2>${t.doneT[rd.kind]}</h2><p class="rd-head">${headline(rd, name)}</p>
    <div class="chips"><span class="rd-chip">💰 ${t.money.chip} <b>${rd.money}</b></span><span class="rd-chip">🌿 ${t.long.chip} <b>${rd.long}</b></span>
      <button class="chip" data-act="rdshare">📤 ${t.SHARE.top}</button></div>
    ${side && lead(`✋ ${t.side.res[side]}`)}<h3>${t.sumT}</h3>${ysBlock(rd.good, rd.care)}</section>`;
}

/**
 * Without a chart the name is empty and a link to #wiz takes the place of the chart's lines. The
 * sik line needs a value of at least 2, so 1 leaves false in the list.
 */
function money(rd: ReadingResult, saju: SajuExtras | null): Html {
  const t = words().money;
  return section(
    t.T,
    lead(t.lead(saju?.name ?? '', rd.kind)),
    rdScoreBox('money', rd),
    rd.moneyParts,
    rd.fine?.money,
    saju
      ? inset(t.sajuT, [t.jae(saju.jae), saju.sik >= 2 && t.sik, t.yMoney(saju.yMoney), t.mMoney(saju.mMoney)])
      : html`<a class="tip rd-wiz" href="#wiz">${t.noSaju}</a>`,
    inset(t.tipT, [t.tipMine[rd.moneyTop], ...t.tips]),
    fine(t.note),
  );
}

function bodyLines({ hp, yCond, mCond }: SajuExtras): Piece[] {
  const t = words().long;
  return [
    hp.bodyLine,
    html`<b>${hp.strong.t}</b><br>${hp.strong.line}`,
    html`<b>${hp.weak.t}</b><br>${sentences(hp.weak.line, t.habit(hp.weak.habit))}`,
    t.yCond(yCond),
    t.mCond(mCond),
  ];
}

/**
 * Unlike the money card, this one puts nothing in place of missing chart lines. The personal tip
 * is then undefined, and the general ones still follow.
 */
function longLife(rd: ReadingResult, saju: SajuExtras | null): Html {
  const t = words().long;
  return section(
    t.T,
    lead(t.lead(saju?.name ?? '', rd.kind)),
    rdScoreBox('long', rd),
    rd.fine?.long,
    rd.longParts,
    saju && inset(t.sajuT, bodyLines(saju)),
    inset(t.tipT, [saju?.hp.mine, ...healthTexts().HEALTH.long]),
    fine(t.note),
  );
}

const againButton = (kind: string): Html =>
  html`<button class="btn sub" data-act="rdagain" data-k="${kind}">📸 ${words().again}</button>`;

/**
 * The side is given for a palm only; a face leaves out its line and the button for the other hand.
 * The class rdout must stay on the outer element, as the scroll to the result looks for it.
 */
export function rdResult(rd: ReadingResult, frames: number, side?: Side): Html {
  const [t, person, { kind }] = [words(), ownPerson(), rd];
  const saju = person && rdSaju(person);
  return html`<div class="rdout">${glance(rd, saju?.name ?? '', side)}
    ${rd.fine && section(t.FINE.T[kind], lead(t.FINE.lead[kind]), rd.fine.all, fine(t.FINE.note[kind]))}
    ${money(rd, saju)}${longLife(rd, saju)}${section(t.partT[kind], rd.parts)}
    <details class="card rd-meas"><summary>${t.measT}</summary>
      <dl>${rd.meas.map(([label, value]) => html`<div><dt>${label}</dt><dd>${value}</dd></div>`)}</dl>${fine(t.measNote(frames))}</details>
    <div class="card"><p class="tip">${t.sumEnd}</p>${fine(t.fun)}${privacy()}</div>
    <div class="rd-acts"><button class="btn" data-act="rdshare">📤 ${t.SHARE.btn}</button>${againButton(kind)}
      ${side && html`<button class="btn sub" data-act="rdother">✋ ${t.side.other[side]}</button>`}
      <a class="btn sub" href="#reading-${kind === 'face' ? 'hand' : 'face'}">${t.other[kind]}</a></div></div>`;
}

/** The side of the hand within a palm's reading; its picture goes into the small box. */
export function edgeBlock(side: Side, found?: EdgeFine): Html {
  // The box rdmini starts empty: rdEdgeDone first shows this markup, then finds the box by its id
  // and moves the picture into it.
  const t = words();
  return html`<h3>${t.flow.edgeT}</h3>${lead(`✋ ${t.side.edgeRes[side]}`)}<div class="rd-box" id="rdmini"></div>
    ${rdEdgeBody(found)}${fine(t.EDGE.note)}`;
}

/** The side of the hand by itself. */
export function rdEdgeResult(found: EdgeFine | undefined, frames: number): Html {
  // Serves when the page has no slot in a palm's reading to take edgeBlock.
  const t = words();
  return html`<div class="rdout">
    ${section(t.doneT.edge, lead(t.EDGE.lead), rdEdgeBody(found), fine(t.EDGE.note), fine(t.measNote(frames)), privacy())}
    <div class="rd-acts">${againButton('edge')}<a class="btn sub" href="#reading-hand">✋ ${t.other.edge}</a></div></div>`;
}
