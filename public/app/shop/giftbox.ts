import './look.css';
import { html } from '../shell/html.ts';
import { picture } from '../shell/icons.ts';

export const GIFT_BOX = html`<span class="sh-box">${picture('gift/box.webp', 240)}${picture('gift/lid.webp', 240)}</span>`;
