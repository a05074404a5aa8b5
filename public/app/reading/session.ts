import { ownPerson } from '../shell/person.ts';
import type { Facing } from './camera.ts';
import type { ShotKind } from './findings.ts';
import type { ReadingResult } from './read.ts';
import { discard, type Still } from './still.ts';

// All that the reading remembers. None of it is ever stored.

export type Side = 'left' | 'right';

export interface LastReading {
  rd: ReadingResult;
  still: Still;
  side?: Side;
  /** The marriage lines that the side of the hand showed. */
  edge?: number;
}

/** The palm's picture, set aside while the box has the side of the hand. */
type KeptPalm = Still;

/** The hand screen takes the palm, then its side. The other screens stay at the first step. */
type Step = 'first' | 'palmRead' | 'side' | 'sideRead';

/** From entering a shooting screen, or a retake, to the next. */
interface Session {
  screen: ShotKind;
  step: Step;
  /** The picture in the box; without one the camera shows. */
  still: Still | null;
  rdKeep: KeptPalm | null;
  rdSideE: Side | null;
  rdLast: LastReading | null;
  rdBusy: boolean;
  /** Ends whatever is under way: a shot, or the scroll to its result. */
  work: AbortController;
}

const fresh = (screen: ShotKind): Session => ({
  screen,
  step: 'first',
  still: null,
  rdKeep: null,
  rdSideE: null,
  rdLast: null,
  rdBusy: false,
  work: new AbortController(),
});

export let session = fresh('face');

/** Cancels what is under way and lets go of all pictures. */
export function startOver(screen = session.screen): void {
  session.work.abort();
  discard(session.still);
  discard(session.rdKeep);
  session = fresh(screen);
}

/** The signal for something new, which takes the place of what was under way. */
export function begin(): AbortSignal {
  session.work.abort();
  session.work = new AbortController();
  return session.work.signal;
}

export const shotKind = (): ShotKind => (session.step === 'side' ? 'edge' : session.screen);

/* --- choices that last until the app is closed --- */

export const rdFacing: Record<ShotKind, Facing> = { face: 'user', hand: 'environment', edge: 'environment' };

let rdSide: Side | null = null;

/** By the old rule a woman's right hand is read, and a man's left. */
const rdSideDef = (): Side => (ownPerson()?.gender === 'f' ? 'right' : 'left');

export const palmSide = (): Side => rdSide ?? rdSideDef();

export const rdSideNow = (): Side => session.rdSideE ?? palmSide();

export function chooseSide(side: Side): void {
  if (session.step === 'side') session.rdSideE = side;
  else rdSide = side;
}
