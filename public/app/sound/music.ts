import { clamp } from '../../clamp.ts';
import { bufB64 } from '../shell/bytes.ts';
import { readRunning } from '../shell/speech.ts';
import { MUS_VOL, type Music, musBuild, musSchedule } from './compose.ts';
import { ac } from './context.ts';
import { SILENT } from './nodes.ts';
import { inRoom, musicOn } from './switches.ts';

/** Notes are placed this many seconds ahead, by a timer of so many ms. */
const AHEAD = 1;
const PLACING = 300;

let mus: { music: Music; timer: ReturnType<typeof setInterval> } | undefined;

const levelOf = (lowered: boolean): number => MUS_VOL * (lowered ? 0.3 : 1);

/** Begins a new piece if the room is seen and wants one. A piece that a browser holds back is let go. */
export function musicStart(): void {
  const context = musicOn() && inRoom() && !document.hidden && ac();
  if (!context || mus) return;
  try {
    const music = musBuild(context, context.destination, context.currentTime, levelOf(readRunning()));
    const place = (): void => musSchedule(music, context.currentTime + AHEAD);
    place();
    mus = { music, timer: setInterval(place, PLACING) };
  } catch (error) {
    console.warn(error);
  }
}

/** The master level, held where it is now. */
function heldLevel({ master, context }: Music): AudioParam {
  const { gain } = master;
  const level = Math.max(SILENT, gain.value);
  return gain.cancelScheduledValues(context.currentTime).setValueAtTime(level, context.currentTime);
}

export function musicStop(fast = false): void {
  if (!mus) return;
  const { music, timer } = mus;
  mus = undefined;
  clearInterval(timer);
  const fade = fast ? 0.25 : 1.6;
  heldLevel(music).exponentialRampToValueAtTime(SILENT, music.context.currentTime + fade);
  setTimeout(music.end, (fade + 0.2) * 1000);
}

export function musicDuck(on: boolean): void {
  if (mus) heldLevel(mus.music).setTargetAtTime(levelOf(on), mus.music.context.currentTime, 0.35);
}

/** For tools that measure loudness: the first seconds of a piece as base64 of 16-bit stereo at 44,100 Hz. */
export async function musRender(seconds: number): Promise<string> {
  const context = new OfflineAudioContext(2, seconds * 44_100, 44_100);
  musSchedule(musBuild(context, context.destination, 0), seconds);
  const sound = await context.startRendering();
  const channels = [sound.getChannelData(0), sound.getChannelData(1)];
  const samples = Int16Array.from(
    { length: sound.length * 2 },
    (_, i) => clamp(channels[i % 2]![i >> 1]!, -1, 1) * 32_767,
  );
  return bufB64(samples.buffer);
}
