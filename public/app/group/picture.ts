import { UI } from '../shell/language.ts';
import type { Person } from '../shell/person.ts';
import { CV_SERIF, loadFonts, shareCanvas } from '../widgets/canvas.ts';
import { type Context, dot, fade, glowing, MIDDLE, panel, starrySky, write } from '../widgets/poster.ts';
import { grpCalc, grpLayout, type MapLine, type MapNode, type Point } from './map.ts';
import { groupTexts } from './texts.ts';

// The map as a picture for a group chat: 1080 by 1350 pixels. It tells names and scores, and no birth.

const HEIGHT = 1350;
const [GOLD, WHITE, NIGHT] = ['#ffc56e', '#ffffff', '#120b2e'];

/** By level. */
const STROKES = [
  { strokeStyle: '#ffb15c', lineWidth: 12, dash: [] },
  { strokeStyle: 'rgba(167,139,250,.9)', lineWidth: 6, dash: [] },
  { strokeStyle: 'rgba(200,200,220,.35)', lineWidth: 3, dash: [14, 12] },
];

export const onPoster = ([x, y]: Point): Point => [98 + 2.6 * x, 170 + 2.6 * y];

function paintLine(context: Context, { from, to, level }: MapLine): void {
  const { dash, ...stroke } = STROKES[level]!;
  glowing(context, level ? '#0000' : '#ff9a3d99', 24, () => {
    Object.assign(context, stroke).setLineDash(dash);
    context.beginPath();
    context.moveTo(...onPoster(from));
    context.lineTo(...onPoster(to));
    context.stroke();
  });
}

function paintScore(context: Context, { label, level, score }: MapLine): void {
  if (!label) return;
  const [x, y] = onPoster(label);
  dot(context, x, y, 34, 'rgba(18,11,46,.85)');
  write(context, String(score), y + 12, [800, 36, level ? '#e9ddff' : GOLD], x);
}

function paintNode(context: Context, { at, colour, hanja, name }: MapNode): void {
  const [x, y] = onPoster(at);
  glowing(context, `${colour}99`, 44, () => dot(context, x, y, 66, colour));
  write(context, hanja, y + 22, [900, 62, '#16102e', CV_SERIF()], x);
  // Lines run under the name, so it gets a plate as wide as it turns out.
  const writeName = (): void => write(context, name, y + 118, [800, 44, WHITE], x, 200);
  writeName();
  const width = Math.min(200, context.measureText(name).width) + 28;
  panel(context, [x - width / 2, y + 74, width, 58, 29], `${NIGHT}f2`);
  writeName();
}

export async function grpShareCanvas(members: readonly Person[]): Promise<HTMLCanvasElement> {
  const { shareTitle, shareFoot, pt } = groupTexts().GROUP;
  const map = grpCalc(members);
  const { nodes, lines } = grpLayout(members, map);
  const { i, j, s } = map.pairs[0]!;
  const best = `🏆 ${members[i]!.name} × ${members[j]!.name}  ${pt(s)}`;
  await loadFonts([shareTitle, shareFoot, best, ...nodes.map(({ name, hanja }) => name + hanja)].join(''));

  const context = shareCanvas(2 * MIDDLE, HEIGHT);
  starrySky(context, fade(context, 0, HEIGHT, NIGHT, '#2a1650'));
  write(context, `👥 ${shareTitle}`, 120, [900, 64, GOLD]);
  for (const line of lines) paintLine(context, line);
  for (const line of lines) paintScore(context, line);
  for (const node of nodes) paintNode(context, node);
  panel(context, [70, 1108, 940, 106, 53], '#3a2566', 'rgba(255,197,110,.45)', 3);
  write(context, best, 1180, [900, 54, WHITE], MIDDLE, 870);
  write(context, `${shareFoot} · ${UI.appName}`, 1280, [800, 42, GOLD]);
  return context.canvas;
}
