import { anyOf, between } from '../shell/chance.ts';
import { noiseBuffer, oscillate, SILENT, struck } from './nodes.ts';

// The endless piece of the tarot room, in D major. Notes are MIDI numbers, times are seconds on the context's clock.

export const MUS_VOL = 0.7;

/** D add 9, B minor, G major, A suspended fourth. */
const MUS_CHORDS = [
  [50, 57, 62, 64, 66],
  [47, 54, 59, 62, 66],
  [43, 50, 55, 59, 62],
  [45, 52, 57, 62, 64],
];
const CHORD_LENGTH = 9;
/** The pentatonic scale, from D5 and from A6. */
const MUS_HARP = [74, 76, 78, 81, 83, 86, 88, 90, 93];
const MUS_CHIME = [93, 95, 98, 100, 102, 105];
const BOWLS = [62, 69, 57];
/** Ratio, peak and decay of a singing bowl's partials, which are no whole multiples. */
const PARTIALS = [
  [1, 0.06, 7.5],
  [2.76, 0.02, 5],
  [5.4, 0.009, 3.2],
] as const;
const DRONES = [
  [38, 'sine', 0.11],
  [45, 'sine', 0.07],
  [50, 'triangle', 0.03],
] as const;

const mtof = (note: number): number => 440 * 2 ** ((note - 69) / 12);

export interface Music {
  context: BaseAudioContext;
  master: GainNode;
  dry: GainNode;
  echo: GainNode;
  /** Silences what has no stop time of its own, and takes the piece off the context. */
  end(): void;
  /** How many chords have been placed. */
  chord: number;
  /** When each voice sounds next. */
  next: Record<'pad' | 'bowl' | 'harp' | 'chime', number>;
}

/** The reverberation's impulse. */
const musIR = (context: BaseAudioContext, seconds: number): AudioBuffer =>
  noiseBuffer(context, 2, seconds, part => (1 - part) ** 2.8);

const reverbs = new WeakMap<BaseAudioContext, ConvolverNode>();

/** Making one stops a phone for a third of a second, so the pieces of a context share it. */
function reverbOf(context: BaseAudioContext): ConvolverNode {
  const reverb = reverbs.get(context) ?? new ConvolverNode(context, { buffer: musIR(context, 3.4) });
  reverbs.set(context, reverb);
  return reverb;
}

/** Six low notes under a filter that opens and closes every 22 s. */
function drones(dry: GainNode, t0: number): OscillatorNode[] {
  const { context } = dry;
  const filter = new BiquadFilterNode(context, { type: 'lowpass', frequency: 520, Q: 0.4 });
  filter.connect(dry);
  const sweep = new GainNode(context, { gain: 220 });
  sweep.connect(filter.frequency);
  const notes = DRONES.flatMap(([note, type, gain]) =>
    [-5, 5].map(detune => {
      const level = new GainNode(context, { gain });
      level.connect(filter);
      return oscillate(level, { type, detune, frequency: mtof(note) }, t0);
    }),
  );
  return [oscillate(sweep, { frequency: 0.045 }, t0), ...notes];
}

/** A new piece, fading in to `level` from `t0`. Only its drones sound until it is scheduled. */
export function musBuild(context: BaseAudioContext, destination: AudioNode, t0: number, level = MUS_VOL): Music {
  const gain = (value: number) => new GainNode(context, { gain: value });
  const [master, dry, wet, echo] = [gain(SILENT), gain(0.55), gain(0.6), gain(0.35)];
  master.gain.setValueAtTime(SILENT, t0).exponentialRampToValueAtTime(level, t0 + 3);
  dry.connect(master).connect(destination);

  const reverb = reverbOf(context);
  dry.connect(reverb).connect(wet).connect(master);

  const delay = new DelayNode(context, { maxDelayTime: 1.5, delayTime: 0.43 });
  echo.connect(delay).connect(gain(0.3)).connect(delay).connect(reverb);

  const next = { pad: t0 + 0.3, bowl: t0 + 2.5, harp: t0 + 5, chime: t0 + 14 };
  const endless = drones(dry, t0);
  const end = (): void => {
    for (const oscillator of endless) oscillator.stop();
    for (const node of [master, dry, delay]) node.disconnect();
    reverb.disconnect(wet);
  };
  return { context, master, dry, echo, end, chord: 0, next };
}

/** The next chord swells, stands, and fades under the one after it. */
export function musPad(music: Music, t: number): void {
  const { context, dry } = music;
  for (const note of MUS_CHORDS[music.chord++ % MUS_CHORDS.length]!) {
    const filter = new BiquadFilterNode(context, { type: 'lowpass', frequency: 680, Q: 0.3 });
    const envelope = new GainNode(context);
    envelope.gain
      .setValueAtTime(SILENT, t)
      .exponentialRampToValueAtTime(0.011, t + 3.8)
      .setValueAtTime(0.011, t + 7.5)
      .exponentialRampToValueAtTime(SILENT, t + 11.5);
    filter.connect(envelope).connect(dry);
    oscillate(filter, { type: 'sawtooth', detune: -7, frequency: mtof(note) }, t, t + 11.7);
    oscillate(filter, { type: 'triangle', detune: 7, frequency: mtof(note) }, t, t + 11.7);
  }
}

/** Each partial is a pair 0.9 Hz apart, which makes the bowl throb. */
function musBowl({ context, dry }: Music, t: number): void {
  const base = mtof(anyOf(BOWLS));
  for (const [ratio, peak, decay] of PARTIALS) {
    const envelope = struck(context, t, 0.015, peak, decay);
    envelope.connect(dry);
    for (const beat of [0, 0.9]) oscillate(envelope, { frequency: base * ratio + beat }, t, t + decay + 0.05);
  }
}

/** A plucked note with a little of its octave. */
export function musNote(music: Music, t: number, note: number, peak: number, decay: number, echoes = false): void {
  const envelope = struck(music.context, t, 0.006, peak, decay);
  envelope.connect(music.dry);
  if (echoes) envelope.connect(music.echo);
  const octave = new GainNode(music.context, { gain: 0.25 });
  octave.connect(envelope);
  const stop = t + decay + 0.05;
  oscillate(envelope, { type: 'triangle', frequency: mtof(note) }, t, stop);
  oscillate(octave, { frequency: 2 * mtof(note) }, t, stop);
}

function musChimes(music: Music, t: number): void {
  const count = Math.floor(between(3, 6));
  for (let i = 0; i < count; i++) musNote(music, t + i * between(0.09, 0.23), anyOf(MUS_CHIME), 0.012, 1.4);
}

/** Places everything that starts before `until`. */
export function musSchedule(music: Music, until: number): void {
  const { next } = music;
  for (; next.pad < until; next.pad += CHORD_LENGTH) musPad(music, next.pad);
  for (; next.bowl < until; next.bowl += between(11, 20)) musBowl(music, next.bowl);
  // Now and then the harp takes a breath.
  for (; next.harp < until; next.harp += between(0.55, 2.25) + (Math.random() < 0.18 ? 3.5 : 0))
    musNote(music, next.harp, anyOf(MUS_HARP), 0.03, 2.6, true);
  for (; next.chime < until; next.chime += between(15, 30)) musChimes(music, next.chime);
}
