import { T5_TONE_POSE } from '../cat/cats.ts';
import { vmLine } from '../cat/figure.ts';
import { vmSet } from '../cat/room.ts';
import { catTexts } from '../cat/texts.ts';
import { gainXp, XP } from '../habits/xp.ts';
import { buzz } from '../shell/haptics.ts';
import { html } from '../shell/html.ts';
import { $, glideTo, leadTo, reduceMotion, show, showInstead, tellListeners } from '../shell/page.ts';
import { someone } from '../shell/person.ts';
import { stopRead } from '../shell/speech.ts';
import { after, pause } from '../shell/wait.ts';
import { SFX } from '../sound/effects.ts';
import { fanAngle } from './arc.ts';
import { type CardPair, DECK_SIZE, shuffledDeck } from './deck.ts';
import { fanBind, fanHtml, focusNext } from './fan.ts';
import { fairyHome, fairyTo, flyCard, riffle, sparkle } from './motion.ts';
import { CARD_BACK } from './parts.ts';
import { t5Reading } from './reading.ts';
import { storeReading, type TarotReading, t5Today } from './record.ts';
import { ballPulse, busy, newRun, paced, say, T5S } from './run.ts';
import { cardAt, slotAt, slotCard, slotLabel, TILT, t5Intro } from './table.ts';
import { roomTexts } from './texts.ts';
import { t5ToneOf } from './tone.ts';
import { cardOf, questionsOf } from './words.ts';

// From the shuffle to the reading. Every wait hangs on the run, so that nothing follows whoever has left.

const SPREAD = 5;
/** Each card of the fan starts this many ms after its neighbour. */
const STAGGER = 26;
/** From the first card of the fan until the last one stands, in ms. */
const FAN_OPENS = DECK_SIZE * STAGGER + 1_100;

interface Draw {
  run: AbortSignal;
  deck: CardPair[];
  /** Places in the fan, in the order of choosing. */
  taken: Set<number>;
}

const catLines = () => catTexts().VELMO.room;
const endDrawing = (): void => document.body.classList.remove('t5drawing');
/** The cat's hop lays the page out, so it waits until the cards have had their frame. */
const catThen = (run: AbortSignal, ...turn: Parameters<typeof vmSet>): void =>
  after(paced(80), run, () => vmSet(...turn));
const stage = (): HTMLElement => $('#t5stage')!;

export async function t5Shuffle(): Promise<void> {
  if (T5S.stage !== 'intro' || t5Today()) return;
  const run = newRun();
  T5S.stage = 'shuffle';
  document.body.classList.add('t5drawing');
  run.addEventListener('abort', endDrawing);
  say(roomTexts().T5.say.shuffle, 'f_shuffle');
  vmSet('think', vmLine(catLines().shuffle));
  const backs = Array.from({ length: 9 }, (_, k) => html`<span style="--place:${k}">${CARD_BACK}</span>`);
  show(stage(), html`<div class="t5stack">${backs}</div>`);
  glideTo($('#t5room'), 'end');
  for (let pass = 0; pass < 3 && !reduceMotion(); pass++) {
    SFX.shuffle();
    if (!(await riffle($('.t5stack')!, run))) return;
  }
  t5Spread({ run, deck: shuffledDeck(), taken: new Set() });
}

function t5Spread(draw: Draw): void {
  const { run, taken } = draw;
  show(stage(), fanHtml(!reduceMotion()));
  const fan = $('.t5fan')!;
  fanBind(fan, taken, place => t5Pick(draw, fan, place));
  const ready = (): void => {
    fan.classList.add('ready');
    // The shuffle button has taken the focus with it.
    if (!fan.contains(document.activeElement)) fan.focus({ preventScroll: true });
  };
  if (reduceMotion()) ready();
  else {
    for (const [i, card] of [...fan.children].entries()) after(STAGGER * i, run, () => card.removeAttribute('hidden'));
    for (let card = 0; card < 7; card++) after(85 * card, run, () => SFX.deal());
    after(420, run, () => SFX.rise());
    after(FAN_OPENS, run, ready);
  }
  T5S.stage = 'spread';
  say(roomTexts().T5.say.pick(0), 'f_pick0');
  catThen(run, 'pick', vmLine(catLines().pick));
}

async function t5Pick({ run, deck, taken }: Draw, fan: HTMLElement, from: number): Promise<void> {
  if (taken.size === SPREAD || taken.has(from)) return;
  const place = taken.size;
  const card = fan.children[from]!;
  taken.add(from);
  SFX.pick();
  buzz();
  const flight = flyCard(card, fanAngle(from), cardAt(place), TILT[place]!, run);
  if (card === document.activeElement && !focusNext(fan, from, 1, taken)) focusNext(fan, from, -1, taken);
  card.classList.add('used');
  fan.inert = taken.size === SPREAD;
  if (!(await flight)) return;

  SFX.lay();
  ballPulse();
  showInstead(cardAt(place), slotCard(deck[from]!, place, 'drop'));
  if (place === SPREAD - 1)
    return firstReveal(
      [...taken].map(at => deck[at]!),
      run,
    );
  if (taken.size === SPREAD) return;
  say(roomTexts().T5.say.pick(taken.size), `f_pick${taken.size}`);
  catThen(run, null, catLines().picked[place]!, 2_200);
}

/* --- the fairy wakes the cards --- */

function turnCard(place: number, shown?: CardPair): void {
  const card = cardAt(place);
  card.className = shown ? 't5card flip woken' : 't5card';
  card.firstElementChild!.ariaLabel = slotLabel(place, shown);
  show(slotAt(place).querySelector('.o')!, html`${shown && cardOf(shown).side}`);
}

/** Whether it came to its end. */
async function t5Reveal(picks: readonly CardPair[], run: AbortSignal): Promise<boolean> {
  T5S.stage = 'reveal';
  say(roomTexts().T5.say.reveal, 'f_reveal');
  catThen(run, 'think', null);
  $('.t5fan')?.classList.add('gone');
  if (!(await pause(paced(500, 50), run))) return false;
  for (const [place, pick] of picks.entries()) {
    if (!(await fairyTo(cardAt(place), run))) return false;
    if (place === 0) vmSet('wow', vmLine(catLines().reveal), 2_600);
    sparkle(cardAt(place));
    SFX.chime();
    buzz();
    ballPulse();
    turnCard(place, pick);
    tellListeners(slotLabel(place, pick));
    after(140, run, () => SFX.flip());
    if (!(await pause(paced(720, 80), run))) return false;
  }
  return fairyHome(run);
}

function showReading(reading: TarotReading, run: AbortSignal): void {
  const tone = t5ToneOf(reading.picks);
  const place = $('#t5read')!;
  T5S.stage = 'done';
  endDrawing();
  show(stage(), t5Intro(reading));
  show(place, t5Reading(reading, someone()));
  say(roomTexts().T5.say.done, 'f_done');
  vmSet(T5_TONE_POSE[tone], vmLine(catLines()[tone]), 4_200);
  after(300, run, () => leadTo(place));
}

async function firstReveal(picks: CardPair[], run: AbortSignal): Promise<void> {
  const { theme } = T5S;
  const q = T5S.q === null ? undefined : questionsOf(theme)[T5S.q];
  if (!(await t5Reveal(picks, run))) return;
  const reading = { theme, picks, ...(q && { q }) };
  storeReading(reading);
  gainXp('tarot5', XP.tarot);
  showReading(reading, run);
}

export async function t5Replay(): Promise<void> {
  // Taken now: midnight may come before the last card is awake.
  const reading = t5Today();
  if (!reading || busy()) return;
  const run = newRun();
  T5S.stage = 'reveal';
  stopRead();
  for (const place of reading.picks.keys()) turnCard(place);
  if ((await pause(700, run)) && (await t5Reveal(reading.picks, run))) showReading(reading, run);
}
