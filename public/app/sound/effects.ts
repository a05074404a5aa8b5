import { ac } from './context.ts';
import { noiseBuffer, oscillate, SILENT, struck } from './nodes.ts';
import { sfxOn } from './switches.ts';

/** A source stops this long after its envelope has ended, which releases its nodes. */
const RELEASE = 0.03;

function tone(a: AudioContext, frequency: number, start: number, length: number, type: OscillatorType, peak: number) {
  const envelope = struck(a, start, 0.012, peak, length);
  envelope.connect(a.destination);
  oscillate(envelope, { type, frequency }, start, start + length + RELEASE);
}

/** Shared by all bursts, so none lasts longer than its half second. */
let noiseBuf: AudioBuffer | undefined;

function noise(a: AudioContext, start: number, length: number, centre: number, gain: number) {
  noiseBuf ??= noiseBuffer(a, 1, 0.5);
  const source = new AudioBufferSourceNode(a, { buffer: noiseBuf });
  const envelope = new GainNode(a);
  envelope.gain.setValueAtTime(gain, start).exponentialRampToValueAtTime(SILENT, start + length);
  source
    .connect(new BiquadFilterNode(a, { type: 'bandpass', frequency: centre, Q: 0.9 }))
    .connect(envelope)
    .connect(a.destination);
  source.start(start);
  source.stop(start + length + RELEASE);
}

/** `lead` keeps the start ahead of the audio thread. With the sound off, no context is made. */
const effect =
  (play: (a: AudioContext, t: number) => void, lead = 0.01) =>
  (): void => {
    const a = sfxOn() && ac();
    if (a) play(a, a.currentTime + lead);
  };

/** The app's short sounds. Nobody waits for one, and they overlap freely. */
export const SFX = {
  /** A sparkle. */
  chime: effect((a, t) => {
    for (const [i, f] of [1568, 1976, 2349, 2794, 3136, 3951].entries()) {
      tone(a, f, t + 0.05 * i, 0.75, 'sine', 0.1);
      tone(a, f * 2.005, t + 0.05 * i, 0.28, 'triangle', 0.022);
    }
    noise(a, t + 0.05, 0.45, 8000, 0.018);
  }),
  shuffle: effect((a, t) => {
    for (let i = 0; i < 16; i++)
      noise(a, t + 0.04 * i + Math.random() * 0.012, 0.05, 2400 + Math.random() * 2200, 0.08);
  }),
  /** One card slid out. */
  deal: effect((a, t) => noise(a, t, 0.07, 3200, 0.05)),
  pick: effect((a, t) => {
    tone(a, 1046.5, t, 0.3, 'triangle', 0.09);
    tone(a, 1568, t + 0.06, 0.35, 'sine', 0.07);
  }),
  flip: effect((a, t) => noise(a, t, 0.16, 1500, 0.07)),
  /** A finger runs over the fan. */
  tick: effect((a, t) => tone(a, 2300, t, 0.04, 'sine', 0.03), 0.005),
  /** A card lands in its slot. */
  lay: effect((a, t) => {
    noise(a, t, 0.09, 700, 0.09);
    tone(a, 140, t, 0.14, 'sine', 0.09);
  }),
  /** The spread fans open. */
  rise: effect((a, t) => {
    noise(a, t, 0.5, 1100, 0.025);
    for (const [i, f] of [392, 523.25, 659.25].entries()) tone(a, f, t + 0.25 + 0.12 * i, 0.6, 'sine', 0.035);
  }),
  /** The crystal ball is touched. */
  orb: effect((a, t) => {
    for (const [i, f] of [523.25, 659.25, 783.99, 1046.5, 1318.5].entries())
      tone(a, f, t + 0.08 * i, 1.5, 'sine', 0.045);
    noise(a, t, 1.1, 6500, 0.012);
  }),
};
