import { type EdgeFine, enlarges, sideSeen } from '../../vision.ts';
import { TESTM } from '../shell/build.ts';
import { html } from '../shell/html.ts';
import { $, leadTo, show } from '../shell/page.ts';
import { after, pause } from '../shell/wait.ts';
import { rdStop } from './camera.ts';
import { capture, releaseShown, type Shown, type Source } from './capture.ts';
import type { Findings } from './findings.ts';
import { rdRead } from './read.ts';
import { edgeBlock, rdEdgeResult, rdResult } from './result.ts';
import { begin, palmSide, rdSideNow, session, shotKind } from './session.ts';
import { dress, rdCam, say, scanShow, showResult, video } from './stage.ts';
import { discard, drawLines, freeze, paint, place, rdZoomShow, type Still } from './still.ts';
import { words } from './texts.ts';

/** Milliseconds: the least time of the scan, and how long the lines are watched before their reading comes up. */
const [SCAN, WATCH, WATCH_SIDE] = [3_600, 2_600, 600];

/** Takes the picture out of the box and shows the camera again. */
export function filmAgain(): Promise<void> {
  begin();
  discard(session.still);
  session.still = null;
  dress();
  return rdCam();
}

const scrollLater = (ms: number, selector: string, signal: AbortSignal): void =>
  after(ms, signal, () => leadTo($(selector)));

/** The palm's reading stays, and its side is filmed once more. False at any other step. */
export function rdAgainEdge(): boolean {
  if (session.step === 'side') filmAgain();
  return session.step === 'side';
}

function fail(message: string): void {
  say(message);
  if (rdAgainEdge()) return;
  showResult(html`<button class="btn sub wide" data-act="rdagain" data-k="${shotKind()}">${words().again}</button>`);
}

/** The side of the hand joins the palm's reading, with its picture, and the box has the palm again. */
function rdEdgeDone(slot: HTMLElement, still: Still, fine?: EdgeFine): void {
  if (session.rdLast && fine && sideSeen(fine)) session.rdLast.edge = fine.n;
  show(slot, edgeBlock(rdSideNow(), fine));
  place(still, 'result');
  $('#rdmini')!.append(still.element);
  Object.assign(session, { step: 'sideRead', still: session.rdKeep, rdKeep: null, rdSideE: null });
}

/** For a test tool. */
function publish({ n, fine }: Findings, more?: object): void {
  if (!TESTM()) return;
  const values = fine && Object.fromEntries(Object.entries(fine).filter(([key]) => key !== 'img' && key !== 'draw'));
  Object.assign(globalThis, { __rdLast: { n, ...more, fine: values } });
}

function present(findings: Findings, still: Still, zoomed: boolean, signal: AbortSignal): void {
  const note = zoomed && html`<p class="fine rd-zoomed">${words().zoomed[findings.kind]}</p>`;
  drawLines(still, findings.drawing);
  if (findings.kind === 'edge') {
    const slot = $('#rdedgeslot');
    if (slot) rdEdgeDone(slot, still, findings.fine);
    else showResult(html`${note}${rdEdgeResult(findings.fine, findings.n)}`);
    publish(findings, slot ? {} : { med: findings.med });
    scrollLater(slot ? WATCH_SIDE : WATCH, slot ? '#rdedgeslot' : '.rdout', signal);
    return;
  }
  const rd = rdRead(findings);
  const side = findings.kind === 'hand' ? palmSide() : undefined;
  session.rdLast = { rd, still, side };
  if (side) session.step = 'palmRead';
  showResult(html`${note}${rdResult(rd, findings.n, side)}`);
  publish(findings, { med: findings.med, money: rd.money, long: rd.long });
  scrollLater(WATCH, '.rdout', signal);
}

async function showMeasured(still: Still, shown: Shown, signal: AbortSignal): Promise<void> {
  if (!signal.aborted) paint(still, shown.frame);
  if (shown.crop) await rdZoomShow(still, shown.crop, shown.picture, signal);
  releaseShown(shown);
}

/** One shot, from the tap to its reading. A retake or leaving the screen ends it, and then it touches nothing more. */
export async function rdAnalyze(source: Source, kind = shotKind()): Promise<void> {
  if (session.rdBusy) return;
  const [signal, scan] = [begin(), new AbortController()];
  const still = freeze(video(), source.first);
  discard(session.still);
  Object.assign(session, { still, rdBusy: true });
  if (session.step !== 'side') {
    Object.assign(session, { step: 'first', rdLast: null });
    showResult();
  }
  if (!source.next) rdStop();
  say();
  dress();
  signal.addEventListener('abort', () => scan.abort());
  scanShow(kind, scan.signal);

  try {
    const scanned = pause(SCAN, signal);
    const outcome = await capture(kind, source, signal);
    if (!signal.aborted) rdStop();
    await scanned;
    scan.abort();
    if ('shown' in outcome) await showMeasured(still, outcome.shown, signal);
    if (signal.aborted) return;
    session.rdBusy = false;
    if ('shown' in outcome) present(outcome.findings, still, enlarges(outcome.shown.crop), signal);
    else fail(outcome.failure === 'loadFail' ? words().loadFail : words().notFound[kind]);
  } finally {
    scan.abort();
    if (!signal.aborted) {
      session.rdBusy = false;
      dress();
    }
  }
}
