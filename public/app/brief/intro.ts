import { vmCatId, vmName } from '../cat/cats.ts';
import { vmLive } from '../cat/figure.ts';
import { TESTM } from '../shell/build.ts';
import { iso, today } from '../shell/date.ts';
import { html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { type Layer, openLayer } from '../shell/layers.ts';
import { lazy } from '../shell/lazy.ts';
import { applyTheme } from '../shell/looks.ts';
import { addAfter, afterFrames, reduceMotion } from '../shell/page.ts';
import { hasCover, introCatSync, introCoverOff, NATIVE, statusBar } from '../shell/phone.ts';
import { currentRoute } from '../shell/router.ts';
import { data, saveSoon } from '../shell/state.ts';
import { after } from '../shell/wait.ts';
import { sfxOn } from '../sound/switches.ts';
import { introTime } from './times.ts';

const studio = lazy(() => import('../sound/studio.ts'));

declare module '../shell/state.ts' {
  interface Data {
    /** Date of the last launch with an intro. */
    appIntro?: string | null;
  }
}

/** In ms. The banner waits until the picture is gone. */
const FADING = 750;

let intro: Layer | undefined;

/** The cat with its crystal ball lies over the first screen for a moment. */
function appIntroShow(): void {
  const date = iso(today());
  const firstToday = TESTM() || data.appIntro !== date;
  const filmed = vmCatId() === 'velmo';
  const caption = L.APPINTRO.sub(vmName());
  intro = openLayer(
    html`<div id="appintro" role="dialog" aria-label="${caption}">${filmed ? html`<img src="img/intro/velmo.jpg" alt="">` : vmLive('intro')}
    <button data-act="appenter">${L.APPINTRO.skip}</button><p>${caption}</p></div>`,
    { front: true, dismiss: hurry },
  );
  const { element, signal } = intro;
  if (filmed && !reduceMotion()) afterFrames(() => signal.aborted || playFilm(element));
  handOver(element);
  signal.addEventListener('abort', () => {
    applyTheme();
    setTimeout(() => globalThis.Ads?.route(), element.isConnected ? FADING : 0);
  });
  statusBar(true);
  data.appIntro = date;
  saveSoon();
  after(introTime(firstToday, hasCover() ? performance.now() : 0), signal, appIntroEnter);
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
  const lift = (): void => void setTimeout(introCoverOff, 80);
  layer.querySelector('img')!.decode().then(lift, lift);
  setTimeout(introCoverOff, 1_500);
}

/** A browser that nobody has touched would hold the sound back, and play it at some later touch. */
function chime(): void {
  if (sfxOn() && (NATIVE || navigator.userActivation?.hasBeenActive))
    studio.load().then(({ SFX }) => SFX.chime(), console.error);
}

/** Leaves the intro, however often it is asked to. */
export function appIntroEnter(): void {
  if (!intro || intro.element.classList.contains('burst')) return;
  const { element, signal, close } = intro;
  element.classList.add('burst');
  chime();
  after(reduceMotion() ? 50 : 500, signal, () => {
    element.classList.add('gone');
    close(FADING);
  });
}

/** A second press of the back button doesn't wait for the end of the show. */
const hurry = (): void => (intro!.element.classList.contains('burst') ? intro!.close() : appIntroEnter());

/** Whoever opens a document or an import wants to read. */
export function startIntro(): void {
  if (/^(lp|doc)-/.test(currentRoute())) introCoverOff();
  else appIntroShow();
  introCatSync(vmCatId());
}
