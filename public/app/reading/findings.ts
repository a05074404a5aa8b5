import {
  type EdgeFine,
  edgeMedian,
  type FaceFine,
  type FaceMeasures,
  type Frames,
  faceMedian,
  type HandMeasures,
  type Landmark,
  type LandmarkHit,
  type LineDrawing,
  mediansOf,
  type PalmFine,
  type Picture,
  type Places,
  palmMedian,
  rdEdgeDraw,
  rdEdgeFine,
  rdFaceDraw,
  rdFaceFine,
  rdFaceM,
  rdFineMed,
  rdHandDraw,
  rdHandM,
  rdP,
  rdPalmFine,
  type Size,
  type Wishes,
} from '../../vision.ts';
import type { DetectorKind } from './detector.ts';

interface Kinds {
  face: { measures: FaceMeasures; fine: FaceFine };
  hand: { measures: HandMeasures; fine: PalmFine };
  /** The side of the hand. */
  edge: { measures: Record<string, number>; fine: EdgeFine };
}
export type ShotKind = keyof Kinds;

interface Method<K extends ShotKind> {
  detector: DetectorKind;
  measure(hit: LandmarkHit, size: Size): Kinds[K]['measures'];
  examine(photo: Picture, landmarks: readonly Landmark[], wishes: Wishes): Kinds[K]['fine'];
  median(frames: Frames<Kinds[K]['fine']>): Kinds[K]['fine'];
  draw(P: Places, fine: Kinds[K]['fine'] | undefined, size: Size): LineDrawing;
}

export const METHODS: { [K in ShotKind]: Method<K> } = {
  face: { detector: 'face', measure: rdFaceM, examine: rdFaceFine, median: faceMedian, draw: rdFaceDraw },
  hand: { detector: 'hand', measure: rdHandM, examine: rdPalmFine, median: palmMedian, draw: rdHandDraw },
  edge: { detector: 'hand', measure: () => ({}), examine: rdEdgeFine, median: edgeMedian, draw: rdEdgeDraw },
};

export const isShotKind = (name: string): name is ShotKind => Object.hasOwn(METHODS, name);

/** A frame that showed the subject. */
export interface FrameRecord<K extends ShotKind> {
  hit: LandmarkHit;
  size: Size;
  fine?: Kinds[K]['fine'];
}

/** What a shot has found: the medians over its `n` frames, and what to draw on the first of them. */
export type Findings<K extends ShotKind = ShotKind> = {
  [P in K]: { kind: P; n: number; med: Kinds[P]['measures']; fine?: Kinds[P]['fine']; drawing: LineDrawing };
}[K];

/** None without a frame, or where some measure has no value in any. */
export function findingsOf<K extends ShotKind>(kind: K, frames: readonly FrameRecord<K>[]): Findings<K> | null {
  const [first] = frames;
  if (!first) return null;
  const { measure, median, draw } = METHODS[kind];
  const measured: Record<string, number>[] = frames.map(({ hit, size }) => measure(hit, size));
  const med = mediansOf(measured, Object.keys(measured[0]!));
  if (!Object.values(med).every(Number.isFinite)) return null;
  const fine = rdFineMed(
    frames.map(frame => frame.fine),
    median,
  );
  const drawing = draw(rdP(first.hit.lm, first.size), fine, first.size);
  return { kind, n: frames.length, med: med as Kinds[K]['measures'], fine, drawing };
}
