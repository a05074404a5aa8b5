import { setTimeout as sleep } from 'node:timers/promises';
import { CN_MARK } from '../../public/app/reports/concern/ai/reply.ts';
import { type Asked, type Endpoints, json, type Reply } from './endpoint.ts';

// No AI stands behind this: it reads a few lines of the context back.
//
// A test asks for trouble by a question that begins with "~" and a reason code, which is then the refusal, or with
// "~late" (the answer begins after 2 s), "~stall" (its end never comes), "~endless" (it goes on and on), "~cut" (the connection breaks) or "~error" (an error
// follows it). An order id that ends in "-off" has its AI off; one that ends in "-left2" begins with two questions.

const QUESTIONS = 10;
const STATUS: Record<string, number> = { off: 503, used_up: 402, busy: 429, no_order: 403, refusal: 422 };

/** How many questions each order has asked, until the server stops. */
const asked = new Map<string, number>();

const isOn = (orderId: string): boolean => !orderId.endsWith('-off');
const leftOf = (orderId: string): number =>
  Number(/-left(\d+)$/.exec(orderId)?.[1] ?? QUESTIONS) - (asked.get(orderId) ?? 0);

function answerTo(question: string, context: string): string {
  const facts = context.split('\n').filter(line => /^(앞으로 1년|힘을 내기|좋은 날)/.test(line));
  return [
    `○○님, 「${question}」 질문을 받았어요.`,
    '이 글은 AI가 아니라 시험용 대역 서버가 쓴 답이에요. 앱이 보낸 자료를 그대로 읽어 드릴게요.',
    ...facts,
  ].join('\n');
}

/** Seven bytes at a time, so that pieces end within characters and within the marker. */
async function* trickle(text: string, trouble?: string): AsyncGenerator<Uint8Array> {
  const bytes = Buffer.from(text);
  if (trouble === 'late') await sleep(2_000);
  for (let at = 0; at < bytes.length; at += 7) {
    yield bytes.subarray(at, at + 7);
    await sleep(8);
  }
  while (trouble === 'endless') {
    yield bytes;
    await sleep(0);
  }
  if (trouble === 'cut') throw new Error('The connection was to break');
  if (trouble === 'stall') await new Promise(() => {});
}

function chat({ body }: Asked): Reply {
  const { orderId, q, ctx } = body as Record<'orderId' | 'q' | 'ctx', string>;
  const trouble = /^~(\w+)/.exec(q)?.[1];
  const reason = !orderId ? 'no_order' : !isOn(orderId) ? 'off' : leftOf(orderId) <= 0 ? 'used_up' : (trouble ?? '');
  if (Object.hasOwn(STATUS, reason)) return json({ reason, ...(reason === 'used_up' && { left: 0 }) }, STATUS[reason]);

  asked.set(orderId, (asked.get(orderId) ?? 0) + 1);
  const tail = JSON.stringify({ left: leftOf(orderId), ...(trouble === 'error' && { error: 'refusal' }) });
  const end = trouble === 'cut' || trouble === 'stall' ? '' : CN_MARK + tail;
  return { type: 'text/plain; charset=utf-8', body: trickle(answerTo(q, ctx) + end, trouble) };
}

function ping({ query }: Asked): Reply {
  const orderId = query.get('o') ?? '';
  return json({ on: isOn(orderId), left: leftOf(orderId), max: QUESTIONS });
}

export const aiChat: Endpoints = { '/api/chat': chat, '/api/chat/ping': ping };
