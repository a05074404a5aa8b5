import type { Page } from '@playwright/test';
import type { Sharp } from 'sharp';
import type { Landmark } from '../../public/vision.ts';

interface Camera {
  /** Streams come only once this has ended. */
  allowed: Promise<unknown>;
  allow(): void;
  asked: string[];
  tracks: MediaStreamTrack[];
  /** What the stand-in detector finds. */
  points: Landmark[] | null;
}

declare const camera: Camera;

/** A camera that films one picture, and remembers what it was asked and has handed out. */
export async function giveCamera(page: Page, scene: Sharp): Promise<void> {
  const address = `data:image/png;base64,${(await scene.png().toBuffer()).toString('base64')}`;
  await page.addInitScript(src => {
    Object.assign(window, { camera: { allowed: Promise.resolve(), asked: [], tracks: [] } });
    navigator.mediaDevices.getUserMedia = async wish => {
      camera.asked.push((wish!.video as { facingMode: string }).facingMode);
      const picture = Object.assign(new Image(), { src });
      await Promise.all([picture.decode(), camera.allowed]);
      const canvas = Object.assign(document.createElement('canvas'), { width: picture.width, height: picture.height });
      const stream = canvas.captureStream();
      const [track] = stream.getTracks();
      camera.tracks.push(track!);
      const film = (): void => {
        canvas.getContext('2d')!.drawImage(picture, 0, 0);
        if (track!.readyState === 'live') setTimeout(film, 200);
      };
      film();
      return stream;
    };
  }, address);
}

/** The facings that were asked for, and which of the streams still run. */
export const cameraState = (page: Page): Promise<{ asked: string[]; live: boolean[] }> =>
  page.evaluate(() => ({ asked: camera.asked, live: camera.tracks.map(track => track.readyState === 'live') }));

/** Keeps the question for permission open until `allowCamera`. */
export const askFirst = (page: Page): Promise<void> =>
  page.evaluate(() => {
    camera.allowed = new Promise<void>(allow => Object.assign(camera, { allow }));
  });
export const allowCamera = (page: Page): Promise<void> => page.evaluate(() => camera.allow());

/** For journeys that are about the screens: a hand detector that answers at once with what `detects` has set. */
export const giveQuickDetector = (page: Page): Promise<unknown> =>
  page.route('**/hands.js', road =>
    road.fulfill({
      contentType: 'text/javascript',
      body: `window.Hands = class {
        setOptions() {}
        initialize() {}
        onResults(tell) { this.send = ({ image }) => tell({ multiHandLandmarks: image.width > 64 && camera.points ? [camera.points] : [] }); }
      }`,
    }),
  );

export const detects = (page: Page, points: Landmark[] | null): Promise<void> =>
  page.evaluate(found => void Object.assign(camera, { points: found }), points);

declare const graphics: WebGLRenderingContext[];

/** Gives a way to end all WebGL contexts of the page, as a phone does that is short of memory. */
export async function watchGraphics(page: Page): Promise<() => Promise<unknown>> {
  await page.addInitScript(() => {
    Object.assign(window, { graphics: [] });
    for (const { prototype } of [HTMLCanvasElement, OffscreenCanvas]) {
      const { getContext } = prototype;
      Object.assign(prototype, {
        getContext(...wishes: [string]) {
          const context = Reflect.apply(getContext, this, wishes);
          if (context && wishes[0].startsWith('webgl')) graphics.push(context);
          return context;
        },
      });
    }
  });
  return () =>
    page.evaluate(() => {
      for (const context of graphics) context.getExtension('WEBGL_lose_context')?.loseContext();
    });
}
