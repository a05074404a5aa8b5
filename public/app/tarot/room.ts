import './look.css';
import { CONFIG } from '../../config.ts';
import { seedOf } from '../../features.ts';
import { T5_TONE_POSE } from '../cat/cats.ts';
import { vmLine } from '../cat/figure.ts';
import { vmPreload, vmRoom, vmSet } from '../cat/room.ts';
import { catTexts } from '../cat/texts.ts';
import { gainXp, rewardShare, XP } from '../habits/xp.ts';
import { addEntry } from '../journal/entries.ts';
import { iso, today } from '../shell/date.ts';
import { buzz } from '../shell/haptics.ts';
import { type Html, html, later, verbatim } from '../shell/html.ts';
import type { ViewResult } from '../shell/owner.ts';
import { reduceMotion } from '../shell/page.ts';
import { type Person, someone } from '../shell/person.ts';
import { redraw } from '../shell/router.ts';
import { screenSignal, screenWhole } from '../shell/screen.ts';
import { shareImage } from '../shell/share.ts';
import { toast } from '../shell/sheet.ts';
import { data, saveData } from '../shell/state.ts';
import { after } from '../shell/wait.ts';
import { SFX } from '../sound/effects.ts';
import { musicStart, musicStop } from '../sound/music.ts';
import { musicOn, sfxOn } from '../sound/switches.ts';
import { spreadFog, t5Decor } from './decor.ts';
import { sceneIsDue, t5IntroShow } from './entry.ts';
import { FAIRY_SVG, film, SPEAKER, still } from './parts.ts';
import { t5ShareCanvas } from './picture.ts';
import { t5Reading } from './reading.ts';
import { forgetReading, type TarotReading, t5Today } from './record.ts';
import { ballPulse, newRun, say, T5S } from './run.ts';
import { t5Intro, t5Slots } from './table.ts';
import { roomTexts } from './texts.ts';
import { t5ToneOf } from './tone.ts';
import { cardList, t5Name, themeOf } from './words.ts';

export { vmTap } from '../cat/room.ts';
export { t5Replay, t5Shuffle } from './ceremony.ts';
export { t5IntroEnter } from './entry.ts';
export { chooseQuestion, chooseTheme } from './table.ts';

/* --- the room --- */

const IS_ON = { sfx: sfxOn, music: musicOn };
type Switch = keyof typeof IS_ON;

const NOTE = html`<svg viewBox="0 0 24 24" aria-hidden="true"><path d="M9.5 17V7l9-2v10"/><circle cx="7" cy="17" r="2.5" fill="currentColor"/><circle cx="16" cy="15" r="2.5" fill="currentColor"/></svg>`;

const soundSwitch = (setting: Switch, look: string, act: string, label: string, sign: Html): Html =>
  html`<button class="t5round ${look} ${!IS_ON[setting]() && 'off'}" data-act="${act}" aria-label="${label}" aria-pressed="${String(IS_ON[setting]())}">${sign}</button>`;

/** WebKit plays the fairy's film, but fills what is transparent in it with black. */
const SEES_THROUGH = !navigator.vendor.startsWith('Apple');

function roomHtml(reading?: TarotReading): Html {
  const { title, focus, ballLabel, sound, music } = roomTexts().T5;
  const moving = !reduceMotion();
  return html`${still('room.jpg', 'photo')}${moving && later(() => film('room.mp4', 'room.jpg', true))}
    <i class="t5glow"></i><i class="t5glow right"></i>${later(t5Decor)}
    <button class="t5ball" data-act="t5ball" aria-label="${ballLabel}"><i></i></button>
    <header><h2 class="say">~ ${title} ~</h2><p>${focus}</p></header>
    ${vmRoom(reading ? T5_TONE_POSE[t5ToneOf(reading.picks)] : 'ball')}
    <div class="t5talk"><div class="t5perch"><div id="t5fairy">${still('fairy.png', 'hasimg')}${moving && SEES_THROUGH && later(() => film('fairy.webm', 'fairy.png', true))}${later(() => FAIRY_SVG)}</div></div>
      <div id="t5say" aria-live="polite"></div></div>
    ${t5Slots(reading)}<div id="t5stage">${t5Intro(reading)}</div><div id="t5air"></div>
    ${soundSwitch('sfx', 't5snd', 't5sound', sound, SPEAKER)}${soundSwitch('music', 't5mus', 't5music', music, NOTE)}`;
}

function greeting({ name }: Person): Html {
  // The name stands letter for letter within the typeset line.
  const [before, rest] = roomTexts().T5.say.hi('\0').split('\0');
  return html`${before}${verbatim(name)}${rest}`;
}

function enter(person: Person, reading: TarotReading | undefined, anew: boolean): void {
  const run = newRun();
  T5S.stage = reading ? 'done' : 'intro';
  if (anew) t5IntroShow();
  const greet = () => (reading ? say(roomTexts().T5.say.again, 'f_again') : say(greeting(person), 'f_hi'));
  screenWhole().then(async () => {
    after(60, run, greet);
    await spreadFog();
    vmPreload();
  });
  after(250, screenSignal(), musicStart);
  after(1_700, run, () => vmSet(null, vmLine(catTexts().VELMO.room[reading ? 'again' : 'hi'])));
}

export function vTarot5(): ViewResult {
  const { title, note } = roomTexts().T5;
  const [person, reading, date] = [someone(), t5Today(), iso(today())];
  // Behind the entry scene nobody sees the room.
  const room = sceneIsDue() ? later(() => roomHtml(reading)) : roomHtml(reading);
  return {
    title,
    back: 'home',
    noTabs: !!person.guest,
    html: html`<section id="t5room">${room}</section>
      <div id="t5read">${reading && later(() => t5Reading(reading, person))}</div>
      <p class="disc">${note}</p>`,
    drawn: anew => enter(person, reading, anew),
    // A reading stays until it is left, though the cards of a new day wait already.
    holds: () => (T5S.stage === 'done' ? date !== iso(today()) : T5S.stage !== 'intro'),
    get share() {
      return t5Today() && t5ShareImg;
    },
  };
}

/* --- its buttons --- */

function flip(setting: Switch, button: HTMLElement, [on, off]: [string, string]): boolean {
  const now = !IS_ON[setting]();
  data.settings[setting] = now;
  button.classList.toggle('off', !now);
  button.ariaPressed = String(now);
  if (saveData()) toast(now ? on : off);
  return now;
}

export function switchSound(_: string, button: HTMLElement): void {
  const { soundOn, soundOff } = roomTexts().T5;
  if (flip('sfx', button, [soundOn, soundOff])) SFX.pick();
}

export function switchMusic(_: string, button: HTMLElement): void {
  const { T5 } = roomTexts();
  if (flip('music', button, [T5.musicOn, T5.musicOff])) musicStart();
  else musicStop();
}

/** The ball goes through its lines in turn; the day decides where it begins. */
export function touchBall(): void {
  const { ball, ballSay } = roomTexts().T5;
  T5S.ballI = ((T5S.ballI ?? seedOf(iso(today()))) + 1) % ball.length;
  ballPulse(true);
  SFX.orb();
  buzz();
  say(ballSay(ball[T5S.ballI]!));
}

export function t5Save(): void {
  const reading = t5Today();
  if (!reading) return;
  const { journalText, saved } = roomTexts().T5;
  const text = journalText(t5Name(reading.theme), cardList(reading.picks));
  const entry = { date: iso(today()), kind: 'event', cat: themeOf(reading.theme).cat, mood: null, text } as const;
  if (addEntry(someone(), entry) && !gainXp('journal', XP.journal)) toast(saved);
}

export async function t5ShareImg(): Promise<void> {
  const reading = t5Today();
  if (!reading) return;
  const { making, saved, text } = roomTexts().T5.shareImg;
  const person = someone();
  const words = text(person.name, t5Name(reading.theme), cardList(reading.picks), `${CONFIG.WEB_BASE}/#tarot5`);
  toast(making);
  const picture = t5ShareCanvas(reading, person);
  picture.then(
    () => rewardShare('picture'),
    () => {},
  );
  await shareImage(picture, words, 'tarot_today.jpg', saved);
}

/** For testers: today's cards go back into the deck. */
export function t5Redo(): void {
  forgetReading();
  saveData();
  redraw();
}
