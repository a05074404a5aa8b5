import { CONFIG } from '../../config.ts';
import { isKo, LANG } from '../shell/language.ts';
import { checked, request } from '../shell/server.ts';
import { filled, flag, listOf, or, text } from '../shell/shape.ts';
import type { Recording } from '../shell/speech.ts';
import { within } from '../shell/wait.ts';
import { ac } from './context.ts';
import { sfxOn } from './switches.ts';

// The guide fairy's recorded lines: a clip for each id, in a folder of the web base for each language.

const FAIRY_VOICES = { ko: 'dorazarez', ja: 'dorazarez_ja', en: 'dorazarez_en' };

/** A voice that takes longer than this, in ms, gives way to the next best. */
const PATIENCE = 4_000;

const vcDir = (): string => FAIRY_VOICES[LANG()];
const fetchFile = (path: string): Promise<Response> => request(`${CONFIG.WEB_BASE}/voice/${path}`, { ms: PATIENCE });

/* --- what is recorded; asked once in a run --- */

const LIST = filled({ ready: or(flag, false), ids: listOf(text) });
const vcHave = new Map<string, Promise<{ ready: boolean; ids: string[] }>>();

/** Korean has only a marker that it is complete. The lists' address changes daily, so that no cache keeps them. */
async function askList(dir: string) {
  if (isKo()) return LIST({ ready: !!(await fetchFile(`${dir}/ready.json`)) });
  return checked(await fetchFile(`${dir}/have.json?d=${new Date().toISOString().slice(0, 10)}`), LIST);
}

function vcList() {
  const dir = vcDir();
  const list = vcHave.get(dir) ?? askList(dir).catch(() => LIST({}));
  vcHave.set(dir, list);
  return list;
}

/* --- clips --- */

const vcCache = new Map<string, Promise<AudioBuffer>>();

function vcBuf(context: AudioContext, id: string): Promise<AudioBuffer> {
  const key = `${vcDir()}/${id}`;
  const decode = async () => context.decodeAudioData(await (await fetchFile(`${key}.mp3`)).arrayBuffer());
  const clip = vcCache.get(key) ?? within(decode(), PATIENCE);
  vcCache.set(key, clip);
  clip.catch(() => vcCache.delete(key));
  return clip;
}

let vcSrc: AudioBufferSourceNode | undefined;
/** Moves on with every line and every stop: a clip that arrives later than that stays unheard. */
let turn = 0;
/** A clip of a reading has failed, so the device reads until a clip is heard again. */
let failed = false;

export function vcStop(): void {
  turn++;
  vcSrc?.stop();
  vcSrc = undefined;
}

/** Ends with the clip, or when it is stopped; false if it was stopped before it came. */
async function vcPlay(id: string): Promise<boolean> {
  vcStop();
  const own = turn;
  const context = ac();
  if (!context) throw new Error('no audio');
  const [buffer] = await Promise.all([vcBuf(context, id), within(context.resume(), PATIENCE)]);
  if (own !== turn) return false;
  const source = new AudioBufferSourceNode(context, { buffer });
  vcSrc = source;
  source.connect(context.destination);
  source.start();
  await within(new Promise(ended => source.addEventListener('ended', ended)), buffer.duration * 1000 + PATIENCE);
  return true;
}

/** What the fairy's bubble says, if the sound is on and the line is recorded. */
export function fairySay(id?: string): void {
  if (!id || !sfxOn()) return;
  const say = async (): Promise<void> => {
    const own = ++turn;
    if (!isKo() && !((await vcList()).ids.includes(id) && own === turn)) return;
    if (await vcPlay(id)) failed = false;
  };
  say().catch(() => {});
}

/** Only a complete set reads aloud, so that one reading doesn't mix two voices. */
export async function recording(signal: AbortSignal): Promise<Recording | undefined> {
  if (!(await vcList()).ready) return;
  return async ids => {
    try {
      for (const id of ids) if (!failed && !signal.aborted) await vcPlay(id);
    } catch {
      failed = true;
    }
    return !failed;
  };
}

export function resetVoice(): void {
  vcStop();
  failed = false;
}
