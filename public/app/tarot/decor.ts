import { type Html, html } from '../shell/html.ts';
import { $ } from '../shell/page.ts';

// What stands and drifts in the room. With the room's photograph only the fog and the dust remain.

/** Park and Miller's generator: the same layout on every visit. */
function scatter(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 16_807) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

/* --- fog --- */

async function fogTexture(): Promise<string> {
  const [width, height] = [512, 256];
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  // Kept in memory, since its only use is to be read back.
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  const draw = scatter(5);
  for (let blob = 0; blob < 70; blob++) {
    const [middle, y, radius, opacity] = [draw() * width, 50 + draw() * 160, 26 + draw() * 74, 0.06 + draw() * 0.1];
    // What leaves on one side comes in on the other, so the texture repeats without a seam.
    for (const x of [middle - width, middle, middle + width]) {
      const fill = context.createRadialGradient(x, y, 0, x, y, radius);
      fill.addColorStop(0, `rgb(228 216 255 / ${opacity})`);
      fill.addColorStop(1, 'rgb(228 216 255 / 0)');
      context.fillStyle = fill;
      context.fillRect(x - radius, y - radius, 2 * radius, 2 * radius);
    }
  }
  return URL.createObjectURL((await new Promise<Blob | null>(done => canvas.toBlob(done)))!);
}

let fogUrl: Promise<string> | undefined;

/** Fills the bands of fog. The texture is painted once; where that fails they stay empty. */
export async function spreadFog(): Promise<void> {
  fogUrl ??= fogTexture().catch(() => '');
  const address = await fogUrl;
  if (address) $('.t5decor')?.style.setProperty('--fog', `url("${address}")`);
}

/* --- things on the table --- */

const CANDLE_SVG = html`<svg viewBox="0 0 44 50"><path d="M7 17h30l-3 28q-12 5-24 0z" fill="#6b3a3c"/>
  <path d="M12 19h20l-2 24q-8 3-16 0z" fill="#f0a85c" opacity=".75"/>
  <g fill="none" stroke="#d8b25a"><path d="M8 25l7-7M9 36l17-18M11 45l25-26M21 47l14-15M36 25l-7-7M35 36L18 18M33 45L8 19M23 47L9 32" stroke-width=".9"/>
  <path d="M7 17l3 28q12 5 24 0l3-28" stroke-width="1.6"/></g>
  <ellipse cx="22" cy="17" rx="15" ry="4" fill="#ffe9bd" stroke="#d8b25a" stroke-width="1.6"/><path d="M22 17v-6" stroke="#3a2418" stroke-width="1.4"/></svg>`;

/** A six-sided crystal that grows from the foot of a 42 by 48 picture. */
const shard = (lean: number, scale: number, [light, dark]: readonly [string, string]): Html =>
  html`<g transform="translate(21 47) rotate(${lean}) scale(${scale})"><path d="M-5 0l-2-34 7-12 7 12-2 34z" fill="${light}"/>
    <path d="M1 0V-33l-1-13 7 12-2 34z" fill="${dark}"/><path d="M-7-34l8 1 6-1" fill="none" stroke="#fff" stroke-opacity=".5" stroke-width=".7"/></g>`;
const cluster = (tints: readonly [string, string]): Html =>
  html`<svg viewBox="0 0 42 48">${shard(-30, 0.72, tints)}${shard(28, 0.8, tints)}${shard(-3, 1, tints)}</svg>`;

const CLEAR = ['#efeaff', '#b9b0dc'] as const;
const CRY_SVG = {
  ame: cluster(['#b98cf2', '#7547bd']),
  quartz: cluster(CLEAR),
  point: html`<svg viewBox="8 0 26 48">${shard(4, 1, CLEAR)}</svg>`,
  blue: html`<svg viewBox="0 0 22 18"><path d="M5 1h12l4 5-10 11L1 6z" fill="#5b9cf0"/><path d="M7 6l4-5 4 5-4 11z" fill="#b4d6ff"/></svg>`,
};

const ORB_SVG = html`<svg viewBox="0 0 58 44"><circle cx="29" cy="18" r="17" fill="#8e7be0"/><circle cx="27" cy="16" r="12" fill="#b9abf7" opacity=".7"/>
  <path d="M18 15a11 11 0 0 1 9-9" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round"/>
  <path d="M15 29q14 10 28 0l-3 8 7 6H11l7-6z" fill="#d8b25a"/><path d="M18 37h22" stroke="#8a6a2a"/></svg>`;

/** Left and top in per cent, and size. */
const STARS = [
  [24, 15, 1],
  [72, 9, 0.8],
  [31, 24, 0.7],
  [86, 23, 0.9],
  [6, 40, 0.7],
  [95, 46, 0.8],
  [10, 76, 0.6],
  [91, 80, 0.7],
  [36, 96, 0.8],
  [62, 97, 0.6],
  [79, 93, 0.9],
  [52, 4, 0.6],
] as const;

const goldStar = ([left, top, size]: (typeof STARS)[number], i: number): Html =>
  html`<i class="gold ${i % 3 === 0 && 'glint'}" style="left:${left}%;top:${top}%;scale:${size};rotate:${((i * 23) % 60) - 30}deg;animation-delay:${(i * 0.37).toFixed(2)}s"></i>`;

function dust(): Html[] {
  const draw = scatter(11);
  return Array.from({ length: 16 }, () => {
    const [left, delay, time, drift] = [draw() * 100, draw() * 9, 7 + draw() * 6, (draw() - 0.5) * 40];
    return html`<i class="dust" style="left:${left.toFixed(1)}%;animation-delay:${delay.toFixed(2)}s;animation-duration:${time.toFixed(1)}s;--drift:${Math.round(drift)}px"></i>`;
  });
}

export const t5Decor = (): Html =>
  html`<div class="t5decor" aria-hidden="true"><i class="fog high"></i><i class="fog middle"></i><i class="fog low"></i>
    <div class="props">
      ${['left', 'right'].map(side => html`<i class="wisp ${side}"></i><i class="candle ${side}">${CANDLE_SVG}</i>`)}
      <i class="cry quartz">${CRY_SVG.quartz}</i><i class="cry sprig">${CRY_SVG.ame}</i><i class="cry amethyst">${CRY_SVG.ame}</i>
      <i class="cry gem">${CRY_SVG.blue}</i><i class="cry point">${CRY_SVG.point}</i><i class="cry orb">${ORB_SVG}</i>
      ${STARS.map(goldStar)}
    </div>${dust()}</div>`;

/** The night sky behind a big card. */
export function t5Stars(): Html {
  const draw = scatter(7);
  const stars = Array.from({ length: 30 }, () => {
    const [left, top, delay, big] = [draw() * 100, draw() * 62, draw() * 3, draw() > 0.8];
    return html`<i class="${big && 'bright'}" style="left:${left.toFixed(1)}%;top:${top.toFixed(1)}%;animation-delay:${delay.toFixed(2)}s"></i>`;
  });
  return html`<div class="t5stars" aria-hidden="true">${stars}</div>`;
}
