import './ysblock.css';
import { type Html, html, type Piece } from '../shell/html.ts';
import { listItems } from '../shell/parts.ts';
import { ysTexts } from './ystexts.ts';

/** The good points, four as a rule, and after them the one thing to watch. */
export function ysBlock(good: readonly Piece[], care: Piece, lead?: Piece): Html {
  const { goodT, careT } = ysTexts().YS;
  return html`${!!lead && html`<p class="fine">${lead}</p>`}<div class="ys">
    <div class="ys-good"><p><b>✓ ${goodT}</b></p><ol>${listItems(good)}</ol></div>
    <div class="ys-care"><p><b>△ ${careT}</b></p><p>${care}</p></div></div>`;
}
