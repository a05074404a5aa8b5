import type { Landmark, LandmarkHit } from '../../vision.ts';
import { loadScript } from '../shell/script.ts';
import { within } from '../shell/wait.ts';

// The only file that knows whose detectors these are. They come with the app (tools/detectors.ts) and send nothing.

export type DetectorKind = 'face' | 'hand';

/**
 * Finds the one face or hand on a still picture. The first look is rough: it can be a fifth off on a finger's length.
 * Each further one starts from the points of the last, and they settle.
 */
export type Detector = (picture: HTMLCanvasElement, looks: number) => Promise<LandmarkHit | null>;

interface Results {
  image?: unknown;
  multiFaceLandmarks?: Landmark[][];
  multiHandLandmarks?: Landmark[][];
  multiHandWorldLandmarks?: Landmark[][];
  multiHandedness?: { label: 'Left' | 'Right'; score: number }[];
}

interface Solution {
  setOptions(options: object): void;
  onResults(listener: (results: Results) => void): void;
  initialize(): Promise<void>;
  send(inputs: { image: HTMLCanvasElement }): Promise<void>;
}

type Library = Record<string, new (config: { locateFile(name: string): string }) => Solution>;

const RD_V = 'detectors';

const RD_MODEL = {
  face: { script: 'face_mesh', name: 'FaceMesh', options: { maxNumFaces: 1, refineLandmarks: true } },
  hand: { script: 'hands', name: 'Hands', options: { maxNumHands: 1, modelComplexity: 1 } },
};

/** A shot waits so long. Ten to sixteen megabytes may take longer on a slow line, and go on coming for the next one. */
const [PATIENCE, DOWNLOAD] = [45_000, 300_000];

let last: Promise<unknown> = Promise.resolve();

/** The two share globals while they load, and each answers one picture at a time. */
function inTurn<T>(work: () => Promise<T>, ms: number): Promise<T> {
  const turn = last.then(() => within(work(), ms));
  last = turn.catch(() => {});
  return turn;
}

/**
 * Without WebGL the library would stop the page with an alert of its own. And when a phone takes the graphics away from
 * an app in the background, it goes on answering, but sees only black. A context of our own tells of both.
 */
function watchGraphics(lost: () => void): WebGLRenderingContext {
  const canvas = Object.assign(document.createElement('canvas'), { width: 1, height: 1 });
  const context = canvas.getContext('webgl2') ?? canvas.getContext('webgl');
  if (!context) throw new Error('The detectors need WebGL');
  canvas.addEventListener('webglcontextlost', lost);
  return context;
}

/** When its models don't come, the library throws at the page and never answers. */
function initialize(solution: Solution): Promise<void> {
  const done = new AbortController();
  const thrown = new Promise<never>((_, reject) => {
    const heard = ({ filename, error }: ErrorEvent): unknown => filename.includes(`/${RD_V}/`) && reject(error);
    addEventListener('error', heard, { signal: done.signal });
  });
  return Promise.race([solution.initialize(), thrown]).finally(() => done.abort());
}

/** `forget` is called when the detector is of no more use. */
async function make(kind: DetectorKind, forget: () => void): Promise<Detector> {
  const { script, name, options } = RD_MODEL[kind];
  const locateFile = (file: string): string => `${RD_V}/${script}/${file}`;
  const graphics = watchGraphics(forget);
  await loadScript(locateFile(`${script}.js`));
  const solution = new (globalThis as unknown as Library)[name]!({ locateFile });
  let found: LandmarkHit | null = null;
  solution.setOptions({ ...options, useCpuInference: true });
  solution.onResults(results => {
    const lm = (results.multiFaceLandmarks ?? results.multiHandLandmarks)?.[0];
    const side = results.multiHandedness?.[0];
    const right = side && (side.label === 'Right' ? side.score : 1 - side.score);
    if (lm) found = { lm, wl: results.multiHandWorldLandmarks?.[0], right };
    // A copy of the whole picture, which would wait for the garbage collector.
    if (results.image instanceof ImageBitmap) results.image.close();
  });
  await initialize(solution);

  // It follows its subject from picture to picture. After an empty one it looks afresh, so one photo has one reading.
  const empty = Object.assign(document.createElement('canvas'), { width: 64, height: 64 });
  empty.getContext('2d')!.fillRect(0, 0, 64, 64);
  // The first picture takes longest, and shouldn't be the user's.
  await solution.send({ image: empty });

  async function rdDetect(image: HTMLCanvasElement, looks: number): Promise<LandmarkHit | null> {
    await solution.send({ image: empty });
    found = null;
    await solution.send({ image });
    for (let look = 1; found && look < looks; look++) await solution.send({ image });
    if (graphics.isContextLost()) throw new Error('The detector has lost its graphics');
    return found;
  }
  return (image, looks) => {
    const answer = inTurn(() => rdDetect(image, looks), PATIENCE);
    answer.catch(forget);
    return answer;
  };
}

const rdMods = new Map<DetectorKind, Promise<Detector>>();

/** Made once, and anew after it has failed. */
export function rdModel(kind: DetectorKind): Promise<Detector> {
  if (!rdMods.has(kind)) {
    const made: Promise<Detector> = inTurn(() => make(kind, forget), DOWNLOAD);
    const forget = (): unknown => rdMods.get(kind) === made && rdMods.delete(kind);
    made.catch(forget);
    rdMods.set(kind, made);
  }
  return within(rdMods.get(kind)!, PATIENCE);
}
