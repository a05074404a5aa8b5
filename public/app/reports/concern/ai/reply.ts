import { filled, maybe, number, oneOf, or } from '../../../shell/shape.ts';

/** Ends the text of an answer; a JSON record follows. */
export const CN_MARK = '@@RAZE@@';

const SERVER_REASONS = ['off', 'used_up', 'busy', 'no_order', 'refusal'] as const;
type Reason = (typeof SERVER_REASONS)[number] | 'net' | 'other';

export interface AiChatReply {
  /** There may be one in spite of an error. */
  answer: string;
  /** How many questions the order still has. */
  left?: number;
  error?: Reason;
}

const reason = or(oneOf(SERVER_REASONS), 'other');
const TAIL = filled({ left: maybe(number), error: value => (value ? reason(value) : undefined) });
const REFUSAL = filled({ left: maybe(number), reason });

function tailOf(json: string): Omit<AiChatReply, 'answer'> {
  try {
    const { left, error } = TAIL(JSON.parse(json));
    return { left, error };
  } catch {
    return {}; // not all of it has come
  }
}

/** How many characters at the end of a text may be the start of the marker. */
function begunMark(text: string): number {
  let length = CN_MARK.length - 1;
  while (!text.endsWith(CN_MARK.slice(0, length))) length--;
  return length;
}

/** What has arrived of a reply; `whole` once no more can come. */
export function replyOf(text: string, whole: boolean): AiChatReply {
  const mark = text.indexOf(CN_MARK);
  if (mark >= 0) return { answer: text.slice(0, mark).trim(), ...tailOf(text.slice(mark + CN_MARK.length)) };
  return { answer: text.slice(0, text.length - (whole ? 0 : begunMark(text))).trim() };
}

/** What a server says with a bad status. */
export function refusalOf(said: unknown): AiChatReply {
  const { left, reason: error } = REFUSAL(said);
  return { answer: '', left, error };
}
