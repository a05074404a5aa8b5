/*
 * Supplies the baseline that the judging tests copy and then change in a few measures, so altering
 * a number here can shift their verdicts.
 */
import type { FaceMeasures, HandMeasures } from '../../public/vision.ts';

// Every measure in the middle of its bar.

export const USUAL_FACE: FaceMeasures = {
  up: 0.313,
  mid: 0.35,
  low: 0.336,
  shape: 0.697,
  jaw: 0.782,
  gap: 1.375,
  tilt: 0.088,
  brow: 0.882,
  browLen: 1.7,
  nose: 0.292,
  noseLen: 0.258,
  phil: 0.218,
  mouth: 1.317,
  lip: 0.325,
  sym: 1,
};

export const USUAL_HAND: HandMeasures = { palm: 0.668, fing: 1.016, ir: 0.967, thumb: 0.755, pinky: 0.82, base: 0.369 };
