import { TESTM } from '../shell/build.ts';
import { iso, today } from '../shell/date.ts';
import { html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { applyTheme } from '../shell/looks.ts';
import { $, addAfter, addToPage, afterFrames, reduceMotion, removeFromPage } from '../shell/page.ts';
import { coverCat, hasCover, hideCover, statusBar } from '../shell/phone.ts';
import { currentRoute } from '../shell/router.ts';
import { data, saveData } from '../shell/state.ts';
import { introTime } from './times.ts';

declare module '../shell/state.ts' {
  interface Data {
    /** Date of the last launch with an intro. */
    appIntro?: string | null;
  }
}

/** The cat with its crystal ball lies over the first screen for a moment. */
function appIntroShow(): void {
  const date = iso(today());
  const firstToday = TESTM() || data.appIntro !== date;
  const layer = addToPage(html`<div id="appintro"><img src="img/intro/velmo.jpg" alt="">
    <button data-act="appenter">${L.APPINTRO.skip}</button><p>${L.APPINTRO.sub}</p></div>`);
  if (!reduceMotion()) afterFrames(() => playFilm(layer));
  handOver(layer);
  statusBar(true);
  data.appIntro = date;
  saveData();
  setTimeout(appIntroEnter, introTime(firstToday, hasCover() ? performance.now() : 0));
}

/** The film begins with the picture under it, so the first frames need not wait for its player. */
function playFilm(layer: HTMLElement): void {
  const film = addAfter(
    layer.querySelector('img')!,
    html`<video src="img/intro/velmo.mp4" poster="img/intro/velmo.jpg" muted autoplay playsinline preload="auto" aria-hidden="true"></video>`,
  ) as HTMLVideoElement;
  film.addEventListener('error', () => film.remove());
  film.addEventListener('ended', appIntroEnter);
  film.muted = true;
  film.play().catch(() => {});
}

/** The phone's launch cover shows the same picture: it goes once ours stands, and in any case. */
function handOver(layer: HTMLElement): void {
  const lift = (): void => void setTimeout(hideCover, 80);
  layer.querySelector('img')!.decode().then(lift, lift);
  setTimeout(hideCover, 1_500);
}

/** Leaves the intro, however often it is asked to. False when none covers the page. */
export function appIntroEnter(): boolean {
  const layer = $('#appintro:not(.gone)');
  if (layer && !layer.classList.contains('burst')) {
    layer.classList.add('burst');
    setTimeout(fade, reduceMotion() ? 50 : 500, layer);
  }
  return !!layer;
}

function fade(layer: HTMLElement): void {
  layer.classList.add('gone');
  applyTheme();
  setTimeout(() => {
    removeFromPage(layer);
    globalThis.Ads?.route(currentRoute());
  }, 750);
}

/** Whoever opens a document or an import wants to read. */
export function startIntro(): void {
  if (/^(lp|doc)-/.test(currentRoute())) hideCover();
  else appIntroShow();
  coverCat('velmo');
}
