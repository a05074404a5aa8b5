// What effects and music are both made of. Times are seconds on the context's clock, gains are linear.

/** An exponential ramp can neither start from zero nor reach it. */
export const SILENT = 0.0001;

/** A gain that rises from silence to `peak` and has died away `decay` after its start. */
export function struck(
  context: BaseAudioContext,
  start: number,
  attack: number,
  peak: number,
  decay: number,
): GainNode {
  const envelope = new GainNode(context);
  envelope.gain
    .setValueAtTime(SILENT, start)
    .exponentialRampToValueAtTime(peak, start + attack)
    .exponentialRampToValueAtTime(SILENT, start + decay);
  return envelope;
}

/** Sounds into a node from `start`, until `stop` if there is one. */
export function oscillate(into: AudioNode, options: OscillatorOptions, start: number, stop?: number): OscillatorNode {
  const oscillator = new OscillatorNode(into.context, options);
  oscillator.connect(into);
  oscillator.start(start);
  if (stop !== undefined) oscillator.stop(stop);
  return oscillator;
}

/** White noise; `level` shapes it over its length, which runs from 0 to 1. */
export function noiseBuffer(
  { sampleRate }: BaseAudioContext,
  numberOfChannels: number,
  seconds: number,
  level: (part: number) => number = () => 1,
): AudioBuffer {
  const length = Math.floor(sampleRate * seconds);
  const buffer = new AudioBuffer({ numberOfChannels, length, sampleRate });
  for (let channel = 0; channel < numberOfChannels; channel++) {
    const samples = buffer.getChannelData(channel);
    for (let i = 0; i < length; i++) samples[i] = (Math.random() * 2 - 1) * level(i / length);
  }
  return buffer;
}
