import { CONFIG } from '../../config.ts';
import { type Shape, UNSOUND } from './shape.ts';

// The only door to the network. A call ends with its answer, its signal or its time.

const PATIENCE = 30_000;

interface Call {
  /** Posted as JSON; without one the call is a GET. */
  body?: unknown;
  signal?: AbortSignal;
  /** The limit for all of it, the reading of the answer too. */
  ms?: number;
}

/** The server has answered, but not with what was asked for. Any other error means that no answer came. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    /** What it said, if that was JSON; unchecked. */
    readonly answer: unknown,
  ) {
    super(`The server answered ${status}`);
  }
}

const jsonOf = (words: string): unknown => {
  try {
    return JSON.parse(words);
  } catch {
    return undefined;
  }
};

/** A good answer from any address: a file of the app or of the web base, say. */
export async function request(
  address: string,
  { body, signal, ms = PATIENCE }: Call = {},
  cache?: RequestCache,
): Promise<Response> {
  const limit = new AbortController();
  setTimeout(() => limit.abort(new DOMException(`no answer within ${ms} ms`, 'TimeoutError')), ms);
  const answer = await fetch(address, {
    cache,
    signal: AbortSignal.any(signal ? [limit.signal, signal] : [limit.signal]),
    ...(body !== undefined && {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    }),
  });
  if (!answer.ok) throw new Refusal(answer.status, jsonOf(await answer.text()));
  return answer;
}

/** The server's answer as it is, for a caller that tells by its headers what kind it is. */
export const callServer = (path: string, call?: Call): Promise<Response> =>
  request(CONFIG.API_BASE + path, call, 'no-store');

/** An answer's JSON, if it has the shape. */
export async function checked<T>(answer: Response, shape: Shape<T>): Promise<T> {
  const said = jsonOf(await answer.text());
  const sound = shape(said);
  if (sound === UNSOUND) throw new Refusal(answer.status, said);
  return sound;
}

export const askServer = async <T>(path: string, shape: Shape<T>, call?: Call): Promise<T> =>
  checked(await callServer(path, call), shape);

/** An answer's text piece by piece, as it arrives; no piece ends within a character. */
export async function* streamed(answer: Response): AsyncGenerator<string> {
  const reader = answer.body!.pipeThrough(new TextDecoderStream()).getReader();
  try {
    for (let piece = await reader.read(); !piece.done; piece = await reader.read()) yield piece.value;
  } finally {
    reader.cancel().catch(() => {});
  }
}
