import type { EdgeFine } from './edge.ts';
import type { FaceFine } from './face.ts';
import { rdMed } from './geometry.ts';
import type { PalmFine } from './palm.ts';
import type { CreaseMeasures } from './track.ts';

// Several frames are measured and the middle value taken, so that one hand reads the same from shot to shot.
// Pictures and moles can't be averaged: they are the first frame's.

/** The medians of some fields over the frames; those of `counts` are whole numbers. */
export function mediansOf<K extends string>(
  frames: readonly Record<NoInfer<K>, number>[],
  values: readonly K[],
  counts: readonly K[] = [],
): Record<K, number> {
  const entries = [...values, ...counts].map(key => {
    const median = rdMed(frames.map(frame => frame[key]));
    return [key, counts.includes(key) ? Math.round(median) : median];
  });
  return Object.fromEntries(entries);
}

/** One frame at least. */
export type Frames<T> = readonly [T, ...T[]];

export const faceMedian = (frames: Frames<FaceFine>): FaceFine => ({
  ...frames[0],
  ...mediansOf(frames, ['glab', 'nasol'], ['fore']),
});

export const edgeMedian = (frames: Frames<EdgeFine>): EdgeFine => ({
  ...frames[0],
  ...mediansOf(frames, ['len', 'pos', 'ok'], ['n']),
});

export function palmMedian(frames: Frames<PalmFine>): PalmFine {
  const line = (of: (frame: PalmFine) => CreaseMeasures): CreaseMeasures =>
    mediansOf(frames.map(of), ['cover', 'longest', 'strength'], ['segs']);
  const wrists = frames.map(({ wrist }) => wrist);
  return {
    ...frames[0],
    ...mediansOf(frames, ['density', 'sun', 'wealth', 'lifeArc', 'headSlope', 'gapLH', 'heartEnd'], ['nFine', 'mar']),
    wrist: mediansOf(wrists, ['cover', 'ok'], ['n']),
    life: line(frame => frame.life),
    head: line(frame => frame.head),
    heart: line(frame => frame.heart),
    fate: line(frame => frame.fate),
  };
}

/** Combines the frames whose analysis gave something. */
export function rdFineMed<T>(frames: readonly (T | undefined)[], median: (frames: Frames<T>) => T): T | undefined {
  const [first, ...others] = frames.filter(frame => frame !== undefined);
  return first && median([first, ...others]);
}
