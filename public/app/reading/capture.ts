import {
  cropAround,
  evenHand,
  type LandmarkHit,
  movedInto,
  type Picture,
  palmCorners,
  palmHidden,
  type Wishes,
  type ZoomCrop,
} from '../../vision.ts';
import { TESTM } from '../shell/build.ts';
import { guarded } from '../shell/owner.ts';
import { pause } from '../shell/wait.ts';
import { type Detector, rdModel } from './detector.ts';
import { type Findings, type FrameRecord, findingsOf, METHODS, type ShotKind } from './findings.ts';
import { addressOf, enlarge, lightAround, lighten, pixelsOf, rdGrab, release } from './surface.ts';

/** The frames of a camera shot, the milliseconds between them, and how many are searched for creases. */
const [RD_N, RD_GAP, FINE_FRAMES] = [6, 170, 3];
/** At each picture that is measured. With fewer for the camera, a subject would read otherwise than on its photo. */
const [LOOKS, LOOKS_AT_PALM] = [3, 2];
/** The least light on a palm, of white. */
const WELL_LIT = 0.45;

export interface Source {
  /** The frame of the tap, or a photo. */
  first: HTMLCanvasElement;
  /** A camera's further frames. */
  next?: () => HTMLCanvasElement;
}

/** A frame, and the picture that was measured: the frame itself, or a crop of it. */
export interface Shown {
  frame: HTMLCanvasElement;
  picture: HTMLCanvasElement;
  crop: ZoomCrop | null;
}

export function releaseShown({ frame, picture }: Shown): void {
  release(frame);
  release(picture);
}

/** For a test tool: `__rdFineDbg` and its like. */
const probe: Wishes['probe'] = (name, { picture, ...values }) =>
  Object.assign(
    globalThis,
    picture
      ? { [`__rd${name}URL`]: { url: addressOf(picture as Picture), ...values } }
      : { [`__rd${name}Dbg`]: values },
  );

/**
 * Measures a palm so that it stays the same hand in the mirror and in the dark, where the detector sees other lengths.
 * It cuts the hand out of the frame by itself, so an enlargement would tell it no more. A fist or the back of a hand
 * counts as none.
 */
async function findPalm(detect: Detector, frame: HTMLCanvasElement): Promise<LandmarkHit | null> {
  const view = rdGrab(frame, frame);
  let hit = await detect(view, LOOKS_AT_PALM);
  const light = hit ? lightAround(view, palmCorners(hit.lm)) : 1;
  if (light < WELL_LIT) {
    lighten(view, WELL_LIT / light);
    hit = (await detect(view, LOOKS_AT_PALM)) ?? hit;
  }
  const mirror = rdGrab(view, view, true);
  const mirrored = hit && (await detect(mirror, LOOKS_AT_PALM));
  release(view);
  release(mirror);
  if (!hit || !mirrored) return hit;
  return palmHidden(hit, frame) && palmHidden(mirrored, frame) ? null : evenHand(hit, mirrored);
}

/** Finds the subject, and then looks at it closely: enlarged, if it is small in its frame. */
async function rdZoom(detect: Detector, kind: ShotKind, frame: HTMLCanvasElement) {
  const palm = kind === 'hand';
  const rough = palm ? await findPalm(detect, frame) : await detect(frame, 1);
  if (!rough) return null;
  const crop = cropAround(rough.lm, frame, kind === 'face');
  const picture = crop ? enlarge(frame, crop) : frame;
  const close = palm ? null : await detect(picture, LOOKS);
  const hit = close ?? (crop ? movedInto(crop, frame, rough) : rough);
  return { hit, frame, picture, crop };
}

type Outcome = { findings: Findings; shown: Shown } | { failure: 'loadFail' | 'notFound' };

/** Measures the frames of a shot. Of their canvases only those in the outcome are left to be released. */
export async function capture(kind: ShotKind, { first, next }: Source, signal: AbortSignal): Promise<Outcome> {
  const { detector, examine } = METHODS[kind];
  const frames: FrameRecord<ShotKind>[] = [];
  let shown: Shown | undefined;
  let failure: 'loadFail' | 'notFound' = 'notFound';
  try {
    const detect = await rdModel(detector);
    for (let i = 0; i < (next ? RD_N : 1) && (await pause(i && RD_GAP, signal)); i++) {
      const frame = i ? next!() : first;
      const seen = await rdZoom(detect, kind, frame);
      if (!seen) {
        release(frame);
        continue;
      }
      const { hit, picture } = seen;
      const wishes = { pictures: !shown, probe: TESTM() ? probe : undefined };
      const fine = frames.length < FINE_FRAMES ? guarded(() => examine(pixelsOf(picture), hit.lm, wishes)) : undefined;
      frames.push({ hit, size: { width: picture.width, height: picture.height }, fine });
      if (shown) releaseShown(seen);
      else shown = seen;
    }
  } catch (error) {
    console.error(error);
    failure = 'loadFail';
  }
  const findings = findingsOf(kind, frames);
  if (first !== shown?.frame) release(first);
  if (findings && shown && !signal.aborted) return { findings, shown };
  if (shown) releaseShown(shown);
  return { failure };
}
