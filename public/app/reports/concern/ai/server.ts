import { cnCalc } from '../../../concern/calc.ts';
import { keyOf } from '../../../orders/lookup.ts';
import { bookKey } from '../../../shell/person.ts';
import { askServer, callServer, Refusal, streamed } from '../../../shell/server.ts';
import { filled, flag, number, or, type Shaped } from '../../../shell/shape.ts';
import { type ConcernOrder, concernOrder } from '../order.ts';
import type { Exchange } from '../record.ts';
import { cnAiContext } from './context.ts';
import { withoutNames } from './names.ts';
import { type AiChatReply, refusalOf, replyOf } from './reply.ts';

const PING = filled({ on: or(flag, false), left: or(number, 0), max: or(number, 0) });
type AiPing = Shaped<typeof PING> & { at: number };

export const cnAi = {
  /** By order id. */
  ping: new Map<string, AiPing>(),
  /** One question at a time is on its way, typed or written. */
  busy: false,
};

/** In ms: how long a status holds, how long it may take, and how long an answer may. */
const STATUS_HOLDS = 60_000;
const STATUS_WAIT = 10_000;
const ANSWER_WAIT = 90_000;
/** Characters, some ten times as many as an answer has. One that never ends would leave the page no time for anything else. */
const LONGEST_ANSWER = 10_000;

/* --- status --- */

/** A server that can't be reached has its AI off. */
export async function aiStatus(orderId: string): Promise<AiPing> {
  const known = cnAi.ping.get(orderId);
  if (known && Date.now() - known.at <= STATUS_HOLDS) return known;
  const said = await askServer(`/api/chat/ping?o=${encodeURIComponent(orderId)}`, PING, { ms: STATUS_WAIT }).catch(
    error => PING(error instanceof Refusal && error.answer),
  );
  const status = { ...said, at: Date.now() };
  cnAi.ping.set(orderId, status);
  return status;
}

/** By the last status. */
export function aiUsable(orderId: string): boolean {
  const status = cnAi.ping.get(orderId);
  return !!status?.on && status.left > 0;
}

/** Without a count the status is only outdated, so that the AI doesn't seem off until it has been fetched anew. */
function noteLeft(orderId: string, left: number | undefined): void {
  const status = cnAi.ping.get(orderId);
  if (status) Object.assign(status, left === undefined ? { at: 0 } : { left });
}

/* --- answers --- */

type Listener = (answer: string) => void;

/** It goes on when the screen is left: the question is paid for. `writing` hears the answer grow. */
export async function askAi(
  view: ConcernOrder,
  question: string,
  history: readonly Exchange[] = [],
  writing?: Listener,
): Promise<AiChatReply> {
  const calc = cnCalc(view);
  const body = {
    orderId: view.orderId,
    prod: view.prod,
    q: withoutNames(question, calc),
    ctx: cnAiContext(view, calc),
    hist: history.map(({ q, a }) => ({ q: withoutNames(q, calc), a })),
  };
  const reply = await replyTo(body, writing);
  noteLeft(view.orderId, reply.left);
  return reply;
}

async function replyTo(body: object, writing?: Listener): Promise<AiChatReply> {
  let text = '';
  try {
    for await (const piece of streamed(await callServer('/api/chat', { body, ms: ANSWER_WAIT }))) {
      text += piece;
      if (text.length > LONGEST_ANSWER) return { answer: '', error: 'other' };
      writing?.(replyOf(text, false).answer);
    }
    return replyOf(text, true);
  } catch (error) {
    return error instanceof Refusal ? refusalOf(error.answer) : { ...replyOf(text, false), error: 'net' };
  }
}

function pairOf(view: ConcernOrder): string {
  const { p, q } = cnCalc(view);
  return [p, q].map(person => person && bookKey(person)).join('#');
}

/** Gives a way to look a report up later, which finds it only while it is about the same people. */
export function whileSame(view: ConcernOrder): () => ConcernOrder | undefined {
  const [key, pair] = [keyOf(view), pairOf(view)];
  return () => {
    const now = concernOrder(key);
    return now && pairOf(now) === pair ? now : undefined;
  };
}
