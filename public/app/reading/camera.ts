export type Facing = 'user' | 'environment';

let rdStream: MediaStream | null = null;
let screen: HTMLVideoElement | null = null;
/** Counts starts and stops, so that a stream which comes late can tell that nobody waits for it. */
let turn = 0;

function close(stream: MediaStream | null): void {
  for (const track of stream?.getTracks() ?? []) track.stop();
}

export function rdStop(): void {
  turn++;
  close(rdStream);
  // Or the element keeps its last frame.
  if (screen) screen.srcObject = null;
  [rdStream, screen] = [null, null];
}

/** Shows a camera in a video element. "late" if it was stopped or started again before it came. */
export async function openCamera(video: HTMLVideoElement, facingMode: Facing): Promise<'open' | 'refused' | 'late'> {
  rdStop();
  const mine = turn;
  let stream: MediaStream;
  try {
    const wish = { facingMode, width: { ideal: 1280 }, height: { ideal: 960 } };
    stream = await navigator.mediaDevices.getUserMedia({ audio: false, video: wish });
  } catch {
    return mine === turn ? 'refused' : 'late';
  }
  if (mine !== turn) {
    close(stream);
    return 'late';
  }
  [rdStream, screen] = [stream, video];
  video.srcObject = stream;
  video.classList.toggle('mirror', facingMode === 'user');
  video.play().catch(() => {});
  return 'open';
}

/** Whether there is a frame to take. */
export const filming = (video: HTMLVideoElement): boolean =>
  !!rdStream?.active && video.videoWidth > 0 && video.readyState >= video.HAVE_CURRENT_DATA;
