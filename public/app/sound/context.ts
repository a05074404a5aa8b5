let actx: AudioContext | undefined;

/** The app's one audio context, made at first use; none where the platform has no audio. */
export function ac(): AudioContext | undefined {
  try {
    actx ??= new AudioContext();
    // A browser holds it back until the first touch, and an iPhone after a call.
    if (actx.state !== 'running') actx.resume().catch(() => {});
    return actx;
  } catch {
    return undefined;
  }
}
