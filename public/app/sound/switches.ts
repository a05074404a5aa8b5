import { data } from '../shell/state.ts';

declare module '../shell/state.ts' {
  /** Only false switches one of these off. */
  interface Settings {
    /** Effects and the fairies' voices. */
    sfx?: boolean;
    /** The music of the tarot room. */
    music?: boolean;
    /** The music everywhere else. */
    bgm?: boolean;
  }
}

export const sfxOn = (): boolean => data.settings.sfx !== false;
export const musicOn = (): boolean => data.settings.music !== false;
export const bgmOn = (): boolean => data.settings.bgm !== false;

/** The tarot room has music of its own. */
export const inRoom = (): boolean => !!document.getElementById('t5room');
