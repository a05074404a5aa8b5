import { UI } from '../shell/language.ts';
import { drawCover, loadFonts, loadImg, shareCanvas, wrapText } from '../widgets/canvas.ts';
import {
  type Box,
  type Context,
  dot,
  fade,
  glowing,
  HEIGHT,
  MIDDLE,
  type Picture,
  panel,
  setType,
  WIDTH,
  webAddress,
  write,
} from '../widgets/poster.ts';
import { svgToImg } from '../widgets/svg.ts';
import { headline } from './result.ts';
import type { LastReading } from './session.ts';
import type { Still } from './still.ts';
import { words } from './texts.ts';

// A reading as a picture for a story.

const [WHITE, AMBER, LAVENDER, TEAL] = ['#ffffff', '#ffd9a0', '#e2dbf7', '#5fe0c8'];
const PHOTO: Box = [195, 236, 690, 900, 40];
/** Of the lines of a good point. */
const [LINE, LINE_WIDTH] = [50, 780];

/** As many whole sentences as fit into some lines; if not even the first does, it is cut short. */
export function brief(ruler: Parameters<typeof wrapText>[0], text: string, room: number, width: number): string[] {
  const all = text.split(/(?<=[.!?]\s|。)/);
  const linesOf = (count: number): string[] => wrapText(ruler, all.slice(0, count).join('').trim(), width);
  let count = 1;
  while (count < all.length && linesOf(count + 1).length <= room) count++;
  const lines = linesOf(count);
  if (lines.length <= room) return lines;
  const letters = [...lines[room - 1]!];
  while (letters.length && ruler.measureText(`${letters.join('')}…`).width > width) letters.pop();
  return [...lines.slice(0, room - 1), `${letters.join('')}…`];
}

/** Marked points from `y` downwards, as many as have room above the limit. Returns where the next would start. */
function items(context: Context, texts: string[], [mark, colour]: [string, string], y: number, limit: number): number {
  for (const text of texts) {
    const room = Math.floor((limit - y) / LINE);
    if (room < 1) break;
    setType(context, [800, 38, colour]);
    context.fillText(mark, 130, y);
    setType(context, [500, 36, LAVENDER]);
    const lines = brief(context, text, Math.min(2, room), LINE_WIDTH);
    for (const [i, line] of lines.entries()) context.fillText(line, 180, y + LINE * i);
    y += LINE * lines.length + 22;
  }
  return y;
}

/** Breaks after the name, if it must and that is enough. Returns the height of the line below it. */
function paintHeadline(context: Context, parts: string[], size: number, width: number, y: number): number {
  setType(context, [800, size, WHITE], 'center');
  const whole = brief(context, parts.join(''), 2, width);
  const parted = parts.flatMap(part => wrapText(context, part, width));
  const lines = parted.length === whole.length ? parted : whole;
  for (const [i, line] of lines.entries()) context.fillText(line, MIDDLE, y + (size + 14) * i);
  return y + (size + 14) * lines.length;
}

function paintSky(context: Context): void {
  context.fillStyle = fade(context, 0, HEIGHT, '#2c1f55', '#141a3c', '#090a14');
  context.fillRect(0, 0, WIDTH, HEIGHT);
  for (let i = 0; i < 46; i++)
    dot(context, (263 * i + 41) % WIDTH, 24 + ((137 * i) % 1840), (i % 3) * 0.9 + 1, '#ffffff8c');
}

/** The lines as they stand when all are drawn in. The picture can do without them. */
const linesOf = ({ lines }: Still): Promise<Picture> =>
  svgToImg(lines, 1, ['stroke-linecap', 'stroke-linejoin'], ({ style, classList }) => {
    style.strokeDashoffset = '0';
    style.opacity = classList.contains('soft') ? '.62' : '1';
  }).catch(error => {
    console.error(error);
    return null;
  });

function scoresOf({ rd }: LastReading): [label: string, score: number][] {
  const { money, long } = words();
  return [
    [`💰 ${money.chip}`, rd.money],
    [`🌿 ${long.chip}`, rd.long],
  ];
}

function withPhoto(context: Context, last: LastReading, head: string[], lines: Picture): void {
  const [x, y, width, height] = PHOTO;
  context.save();
  panel(context, PHOTO, '#000');
  context.clip();
  for (const layer of [last.still.canvas, lines])
    if (layer && layer.width > 1) drawCover(context, layer, x, y, width, height);
  context.restore();
  panel(context, PHOTO, '#0000', '#f1d38acc', 4);

  const { edgeT, edgeN } = words().SHARE;
  const pills = scoresOf(last).map(([label, score]): [string, string] => [label, score + UI.points]);
  if (last.edge !== undefined) pills.push([edgeT, edgeN(last.edge)]);
  const top = paintHeadline(context, head, 48, 920, 1212) + 6;
  const wide = pills.length > 2 ? 290 : 380;
  for (const [i, [label, value]] of pills.entries()) {
    const centre = MIDDLE + (i - (pills.length - 1) / 2) * (wide + 24);
    panel(context, [centre - wide / 2, top, wide, 120, 60], '#ff9a5a2e', '#ffb98a', 2.5);
    write(context, label, top + 46, [700, 32, AMBER], centre);
    write(context, value, top + 98, [900, 46, WHITE], centre);
  }
  items(context, last.rd.good.slice(0, 1), ['✓', TEAL], top + 186, 1575);
}

function paintScore(context: Context, label: string, score: number, centre: number, top: number): void {
  panel(context, [centre - 200, top, 400, 250, 36], '#00000042');
  write(context, label, top + 62, [700, 38, AMBER], centre);
  const gold = fade(context, top + 80, top + 220, '#ffe7a3', '#ff9a5a');
  const widthOf = (text: string, size: number): number => {
    setType(context, [900, size, gold]);
    return context.measureText(text).width;
  };
  const [unit, number] = [widthOf(UI.points, 54), widthOf(String(score), 150)];
  const left = centre - (number + 6 + unit) / 2;
  context.fillText(String(score), left, top + 218);
  setType(context, [900, 54, gold]);
  context.fillText(UI.points, left + number + 6, top + 218);
}

function withoutPhoto(context: Context, last: LastReading, head: string[]): void {
  const [{ doneT, SHARE }, { rd, edge }] = [words(), last];
  panel(context, [70, 236, 940, 1304, 48], fade(context, 236, 1540, '#43307c', '#241b4d'), '#ff9a5a80', 3);
  write(context, `✨ ${doneT[rd.kind]}`, 318, [800, 42, LAVENDER]);
  const top = paintHeadline(context, head, 52, 860, 406) + 30;
  for (const [i, [label, score]] of scoresOf(last).entries()) paintScore(context, label, score, i ? 765 : 315, top);
  let y = top + 300;
  if (edge !== undefined) {
    write(context, `${SHARE.edgeT} · ${SHARE.edgeN(edge)}`, y, [700, 38, '#fff0b3']);
    y += 70;
  }
  y = items(context, rd.good, ['✓', TEAL], y + 10, 1420);
  items(context, [rd.care], ['△', '#ffc15e'], y + 6, 1550);
}

function paintInvitation(context: Context, invitation: string, logo: Picture): void {
  glowing(context, '#ff8a3d99', 30, () =>
    panel(context, [140, 1600, 800, 112, 56], fade(context, 1600, 1712, '#f9853a', '#dc5310')),
  );
  write(context, invitation, 1674, [800, 48, WHITE], MIDDLE, 700);
  write(context, webAddress(), 1770, [600, 32, '#c4bbe6']);
  setType(context, [800, 38, '#ffe9b8']);
  const left = (WIDTH - 76 - context.measureText(UI.appName).width) / 2;
  if (logo) context.drawImage(logo, left, 1802, 60, 60);
  context.fillText(UI.appName, left + 76, 1846);
}

export async function rdShareCanvas(last: LastReading, name: string, photo: boolean): Promise<HTMLCanvasElement> {
  const [{ SHARE, side }, { rd }] = [words(), last];
  const [sub, head] = [SHARE.sub(rd.kind, name, last.side ? side[last.side] : ''), headline(rd, name)];
  const [logo, lines] = await Promise.all([
    loadImg('img/logo_flat.webp'),
    photo ? linesOf(last.still) : null,
    loadFonts([sub, ...head, ...rd.good, rd.care].join('')),
  ]);
  const context = shareCanvas(WIDTH, HEIGHT);
  paintSky(context);
  write(context, UI.appName, 118, [800, 56, WHITE]);
  write(context, sub, 188, [700, 46, AMBER]);
  if (photo) withPhoto(context, last, head, lines);
  else withoutPhoto(context, last, head);
  paintInvitation(context, SHARE.cta[rd.kind], logo);
  return context.canvas;
}
