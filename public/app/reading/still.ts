import type { LineDrawing, ZoomCrop } from '../../vision.ts';
import { html } from '../shell/html.ts';
import { addAfter, reduceMotion, show } from '../shell/page.ts';
import { pause } from '../shell/wait.ts';
import { rdSvg } from './overlay.ts';
import { release } from './surface.ts';

/** A frozen picture with the lines over it. Both fill their box alike, so the lines lie on the picture. */
export interface Still {
  element: HTMLElement;
  canvas: HTMLCanvasElement;
  lines: SVGSVGElement;
}

/** Milliseconds in which a picture glides to its crop, and a little rest. */
const [GLIDE, GLIDED] = [700, 740];

export function paint({ canvas }: Still, picture: HTMLCanvasElement): void {
  Object.assign(canvas, { width: picture.width, height: picture.height });
  canvas.getContext('2d')!.drawImage(picture, 0, 0);
}

export function freeze(video: HTMLVideoElement, picture: HTMLCanvasElement): Still {
  const element = addAfter(
    video,
    html`<div class="rd-still" aria-hidden="true"><canvas></canvas><svg class="rd-lines" preserveAspectRatio="xMidYMid slice"></svg></div>`,
  ) as HTMLElement;
  const still = { element, canvas: element.querySelector('canvas')!, lines: element.querySelector('svg')! };
  paint(still, picture);
  return still;
}

/** Only the picture that stands in the shooting box has the ids. */
export function place({ element, canvas, lines }: Still, where: 'box' | 'aside' | 'result'): void {
  element.hidden = where === 'aside';
  for (const [id, layer] of Object.entries({ rdcv: canvas, rdlines: lines })) {
    if (where === 'box') layer.id = id;
    else layer.removeAttribute('id');
  }
}

export function discard(still: Still | null): void {
  if (!still) return;
  release(still.canvas);
  still.element.remove();
}

/** Moves in on a crop until it fills the box, and then shows the enlargement itself. */
export async function rdZoomShow(still: Still, crop: ZoomCrop, enlarged: HTMLCanvasElement, signal: AbortSignal) {
  const { canvas, element } = still;
  if (!reduceMotion()) {
    const { clientWidth: width, clientHeight: height } = element;
    const cover = Math.max(width / canvas.width, height / canvas.height);
    const zoom = width / (crop.width * cover);
    const left = (width - canvas.width * cover) / 2 + crop.x * cover;
    const top = (height - canvas.height * cover) / 2 + crop.y * cover;
    const transform = `translate(${-left * zoom}px, ${-top * zoom}px) scale(${zoom})`;
    const glide = canvas.animate(
      { transform },
      { duration: GLIDE, easing: 'cubic-bezier(.3,.7,.2,1)', fill: 'forwards' },
    );
    await pause(GLIDED, signal);
    glide.cancel();
  }
  if (!signal.aborted) paint(still, enlarged);
}

export function drawLines({ canvas, lines }: Still, drawing: LineDrawing): void {
  lines.setAttribute('viewBox', `0 0 ${canvas.width} ${canvas.height}`);
  show(lines, rdSvg(drawing, canvas));
}
