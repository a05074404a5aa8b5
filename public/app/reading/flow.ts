import { html } from '../shell/html.ts';
import { $, glideTo, showInstead } from '../shell/page.ts';
import { screenSignal } from '../shell/screen.ts';
import { after } from '../shell/wait.ts';
import { filming, rdStop } from './camera.ts';
import { rdModel } from './detector.ts';
import { METHODS, type ShotKind } from './findings.ts';
import { chooseSide, palmSide, rdFacing, type Side, session, shotKind, startOver } from './session.ts';
import { filmAgain, rdAgainEdge, rdAnalyze } from './shot.ts';
import { dress, rdCam, say, showResult, video } from './stage.ts';
import { loadPhoto, rdGrab } from './surface.ts';
import { words } from './texts.ts';

// What the controls of a shooting screen do.

/** Milliseconds after the screen is drawn. The detector loads while the user frames the picture. */
const [CAMERA_START, PRELOAD] = [60, 400];

function leave(): void {
  rdStop();
  startOver();
}

function preload(kind: ShotKind): void {
  const sign = $('#rdload')!;
  sign.hidden = false;
  // A shot tries again, and tells of a failure.
  rdModel(METHODS[kind].detector)
    .catch(() => {})
    .then(() => sign.toggleAttribute('hidden', true));
}

export function enter(kind: ShotKind): void {
  const screen = screenSignal();
  screen.addEventListener('abort', leave);
  startOver(kind);
  dress();
  after(CAMERA_START, screen, rdCam);
  after(PRELOAD, screen, () => preload(kind));
}

export function rdAgain(): void {
  startOver();
  showResult();
  filmAgain();
  scrollTo(0, 0);
  $('.rdshot')!.focus({ preventScroll: true });
}

export function shoot(): unknown {
  if (session.rdBusy) return;
  // With a picture in the box the camera is off, and has to be shown first.
  if (session.still) return rdAgainEdge() || rdAgain();
  const camera = video();
  if (!filming(camera)) return say(words().camFail);
  const size = { width: camera.videoWidth, height: camera.videoHeight };
  const next = (): HTMLCanvasElement => rdGrab(camera, size, camera.classList.contains('mirror'));
  return rdAnalyze({ first: next(), next });
}

export function flip(): unknown {
  if (session.rdBusy) return;
  const kind = shotKind();
  rdFacing[kind] = rdFacing[kind] === 'user' ? 'environment' : 'user';
  dress();
  return rdCam();
}

export function pickPhoto(): void {
  if (!session.rdBusy) $('#rdfile')!.click();
}

export async function rdFromFile(field: HTMLInputElement | HTMLSelectElement): Promise<void> {
  const [file] = (field as HTMLInputElement).files ?? [];
  // Or the same photo would be no change the next time.
  field.value = '';
  if (!file) return;
  const [address, asked] = [URL.createObjectURL(file), session];
  const first = await loadPhoto(address);
  URL.revokeObjectURL(address);
  if (session !== asked) return;
  if (first) await rdAnalyze({ first });
  else say(words().badPhoto);
}

export function pickSide(_: string, button: HTMLElement): void {
  chooseSide(button.dataset.v as Side);
  dress();
}

export function otherHand(): void {
  const other = palmSide() === 'left' ? 'right' : 'left';
  startOver();
  chooseSide(other);
  rdAgain();
}

/** The second step: the palm's picture is set aside, and its reading stays below the camera. */
export function rdEdgeStart(): void {
  if (session.rdBusy || !$('#rdsteps')) return;
  if (session.step !== 'side')
    Object.assign(session, { step: 'side', rdKeep: session.still, still: null, rdSideE: palmSide() });
  const button = $('#rdedgeslot button');
  if (button) showInstead(button, html`<p class="fine">${words().flow.wait}</p>`);
  say();
  filmAgain();
  $('.rdshot')!.focus({ preventScroll: true });
  glideTo($('.rd-stage'));
}
