import { CN_SURE, type MatchCandidate } from '../../../concern.ts';
import { vmName } from '../../cat/cats.ts';
import { vmLive } from '../../cat/figure.ts';
import { catTexts } from '../../cat/texts.ts';
import type { ConcernCalc } from '../../concern/calc.ts';
import { cnAsk, cnChatHtml } from '../../concern/talk.ts';
import { chatTexts } from '../../concern/texts.ts';
import { keyOf } from '../../orders/lookup.ts';
import { type Html, html } from '../../shell/html.ts';
import { $, showLast } from '../../shell/page.ts';
import { screenSignal } from '../../shell/screen.ts';
import { after } from '../../shell/wait.ts';
import { aiBubbles, cnAiAsk } from './ai/ask.ts';
import { aiUsable } from './ai/server.ts';
import { type ConcernOrder, concernOrder } from './order.ts';
import { chatOf } from './record.ts';

const texts = () => chatTexts().CN_CHAT;

/** `core` are the concern's own questions that the report hasn't answered yet. */
export function reportChat(view: ConcernOrder, calc: ConcernCalc, core: readonly number[]): Html {
  const key = keyOf(view);
  const chat = cnChatHtml({
    key,
    calc,
    core,
    state: () => chatOf(concernOrder(key) ?? view),
    hello: texts().hello(calc.p.name),
    tail: aiBubbles(view, calc.p.name),
    takesLine: (text, best) => aiUsable(view.orderId) && withAi(text, best),
  });
  return html`<div class="cn-host">${vmLive('sm')}<div><b>${vmName()}</b><small>${catTexts().VELMO.chat.sub}</small></div></div>
    ${chat}<p class="fine" id="cnainote" hidden>${texts().aiNote}</p>`;
}

/** A prepared answer that fits costs nothing, so it comes first, and the AI is only offered. */
function withAi(text: string, best: MatchCandidate): true {
  if (best.score < CN_SURE) cnAiAsk(text);
  else {
    cnAsk(best.i, text);
    const offer = html`<button class="chip cn-force" data-act="cnaiforce" data-q="${text}">${texts().aiMore}</button>`;
    const box = $('#cnchat')!;
    after(1_000, screenSignal(), () => showLast(box, offer));
  }
  return true;
}
