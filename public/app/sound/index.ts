/*
 * Connects sound to touches, page visibility, drawn screens, speech and language changes.
 * Background music is imported directly, while the tarot room's studio is a lazy module that
 * drawing the room starts to load.
 */
import { TESTM } from '../shell/build.ts';
import { lazy } from '../shell/lazy.ts';
import type { Owner } from '../shell/owner.ts';
import { lendVoice } from '../shell/speech.ts';
import { bgmButton, bgmDuck, bgmSync, toggleBgm } from './background.ts';
import { inRoom } from './switches.ts';

const studio = lazy(() => import('./studio.ts'));

const musicStart = studio.tap(m => m.musicStart);
const musicStop = studio.ifLoaded(m => m.musicStop);
const musicDuck = studio.ifLoaded(m => m.musicDuck);
const vcStop = studio.ifLoaded(m => m.vcStop);

/** The screen is drawn first; the music follows after so many ms. */
const SETTLING = 250;

function listen(): void {
  // A browser lets sound begin only with a touch, which it counts when the finger is lifted.
  addEventListener('pointerdown', bgmSync, { capture: true, once: true });
  // A second chance: bgmSync swallows a refused play, so the click can try again.
  addEventListener('click', bgmSync, { once: true });
  // These listeners stay for good, and capture lets them run before the touched element's own
  // handlers.
  for (const touch of ['pointerdown', 'click']) addEventListener(touch, () => inRoom() && musicStart(), true);
  document.addEventListener('visibilitychange', () => {
    bgmSync();
    if (document.hidden) musicStop(true);
    else if (inRoom()) musicStart();
  });
}

export const sound: Owner = {
  acts: { bgm: toggleBgm },
  blocks: { bar: { 10: bgmButton } },
  start() {
    listen();
    lendVoice(async signal => (await studio.load()).recording(signal));
    if (TESTM()) Object.assign(globalThis, { __musRender: async (s: number) => (await studio.load()).musRender(s) });
  },
  drawn: {
    20() {
      if (inRoom()) studio.load().catch(console.error);
      else musicStop();
      // In the room this fades the background music out, since bgmSync wants none there.
      setTimeout(bgmSync, SETTLING);
    },
  },
  speaking(on) {
    bgmDuck(on);
    musicDuck(on);
    if (!on) vcStop();
  },
  langChanged: studio.ifLoaded(m => m.resetVoice),
};
