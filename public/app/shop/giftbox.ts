import './look.css';
import { html } from '../shell/html.ts';

export const GIFT_BOX = html`<svg class="sh-box" viewBox="0 0 120 120" aria-hidden="true">
  <rect class="sh-body" x="20" y="52" width="80" height="60" rx="7"/>
  <path class="sh-shade" d="M20 52h80v14H20z"/>
  <path class="sh-ribbon" d="M52 52h16v60H52z"/>
  <g class="sh-lid"><path class="sh-bow" d="M60 36C52 16 32 8 29 20s15 17 31 16Zm0 0c8-20 28-28 31-16S76 37 60 36Z"/>
    <rect class="sh-body" x="12" y="36" width="96" height="23" rx="7"/>
    <path class="sh-ribbon" d="M50 36h20v23H50z"/><rect class="sh-ribbon" x="53" y="28" width="14" height="12" rx="5"/></g></svg>`;
