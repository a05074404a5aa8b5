import type { Person } from '../shell/person.ts';
import { CV_SERIF, drawCover, gradient, loadFonts, loadImg, rrect, shareCanvas, wrapText } from '../widgets/canvas.ts';
import {
  type Context,
  fade,
  glowing,
  HEIGHT,
  MIDDLE,
  type Picture,
  panel,
  setType,
  type Type,
  WIDTH,
  webAddress,
  write,
} from '../widgets/poster.ts';
import { cardPicture, ROMAN22, T5_BAND } from './cards.ts';
import type { CardPair } from './deck.ts';
import type { TarotReading } from './record.ts';
import { roomTexts } from './texts.ts';
import { ADVICE, cardOf, FLOW, t5Name } from './words.ts';

// The day's spread as a picture for a story.

const [GOLD, WHITE, LAVENDER, NIGHT] = ['#f1d38a', '#fffaf0', '#d9cff5', '#120d24'];

/** The photo is busy, so a line has a dark blur behind it. */
const shaded = (context: Context, text: string, y: number, type: Type, x = MIDDLE, width = 960): void =>
  glowing(context, '#000c', 16, () => write(context, text, y, type, x, width));

function paintRoom(context: Context, photo: Picture): void {
  context.fillStyle = fade(context, 0, HEIGHT, '#2c1f55', '#0c0818');
  context.fillRect(0, 0, WIDTH, HEIGHT);
  if (photo) drawCover(context, photo, 0, 0, WIDTH, HEIGHT);
  const shade = (opacity: number): string => `rgb(12 8 24 / ${opacity})`;
  context.fillStyle = gradient(context, 0, HEIGHT, [
    [0, shade(0.62)],
    [0.2, shade(0.2)],
    [0.52, shade(0.28)],
    [1, shade(0.9)],
  ]);
  context.fillRect(0, 0, WIDTH, HEIGHT);
  // The crystal ball is bright, and the title stands in front of it.
  context.fillStyle = gradient(context, 30, 360, [
    [0, shade(0)],
    [0.25, shade(0.66)],
    [0.7, shade(0.66)],
    [1, shade(0)],
  ]);
  context.fillRect(0, 30, WIDTH, 330);
}

function paintCard(context: Context, pick: CardPair, place: number, face: Picture, back: Picture): void {
  const [card, reversed] = pick;
  const x = MIDDLE + (place - 2) * 204;
  const box = [-93, -153, 186, 306] as const;
  context.save();
  context.translate(x, 640 + [34, 12, 0, 12, 34][place]!);
  context.rotate(((place - 2) * 3.5 * Math.PI) / 180);
  rrect(context, ...box, 12);
  context.save();
  Object.assign(context, { fillStyle: NIGHT, shadowColor: '#000a', shadowBlur: 36, shadowOffsetY: 16 });
  context.fill();
  context.shadowColor = '#0000';
  context.clip();
  if (face) {
    if (reversed) context.rotate(Math.PI);
    drawCover(context, face, ...box);
    if (reversed) context.rotate(Math.PI);
    const band = (T5_BAND[card]! / 100 - 0.5) * box[3] * (reversed ? -1 : 1);
    shaded(context, ROMAN22[card]!, band + 6, [700, 17, GOLD, CV_SERIF()], 0);
  } else {
    if (back) drawCover(context, back, ...box);
    context.fillStyle = '#120d2499';
    context.fill();
    shaded(context, ROMAN22[card]!, 14, [700, 40, GOLD, CV_SERIF()], 0);
  }
  context.restore();
  Object.assign(context, { strokeStyle: GOLD, lineWidth: 3 });
  context.stroke();
  context.restore();
  shaded(context, roomTexts().T5.pos[place]![0], 870, [800, 32, GOLD], x, 196);
  shaded(context, cardOf(pick).name + (reversed ? ' ↻' : ''), 912, [700, 30, WHITE], x, 196);
}

/** Returns the panel's bottom edge. */
function paintMessage(context: Context, message: string, advice: string): number {
  const top = 990;
  const strong: Type = [700, 44, WHITE];
  const soft: Type = [500, 34, LAVENDER];
  const linesOf = (text: string, type: Type): string[] => {
    setType(context, type);
    const { length } = wrapText(context, text, 820);
    // As narrow as that many lines allow, so that the last one isn't a stub.
    let width = 820;
    while (length > 1 && length <= 3 && wrapText(context, text, width - 20).length === length) width -= 20;
    return wrapText(context, text, width).slice(0, 3);
  };
  const [upper, lower] = [linesOf(message, strong), linesOf(advice, soft)];
  const height = 180 + 62 * upper.length + 50 * lower.length;
  panel(context, [90, top, 900, height, 30], '#120d24c7', '#f1d38a99', 2);
  shaded(context, `✦ ${roomTexts().T5.sum} ✦`, top + 64, [700, 34, GOLD]);
  for (const [i, line] of upper.entries()) shaded(context, line, top + 136 + 62 * i, strong);
  for (const [i, line] of lower.entries()) shaded(context, line, top + 162 + 62 * upper.length + 50 * i, soft);
  return top + height;
}

function paintInvitation(context: Context, top: number, fairy: Picture, logo: Picture): void {
  const { cta, tag } = roomTexts().T5.shareImg;
  const gold = fade(context, top, top + 112, '#ffe7a3', '#d9a640');
  glowing(context, '#f1d38a99', 40, () => panel(context, [130, top, 700, 112, 56], gold));
  write(context, cta, top + 72, [800, 42, '#3a2408'], 480, 640);
  if (fairy) context.drawImage(fairy, 846, top - 150, 170, 305);
  shaded(context, webAddress(), top + 176, [600, 32, LAVENDER]);

  const type: Type = [800, 38, '#ffe9b8'];
  setType(context, type);
  const left = (WIDTH - 80 - context.measureText(tag).width) / 2;
  if (logo) context.drawImage(logo, left, top + 210, 64, 64);
  shaded(context, tag, top + 256, type, MIDDLE + 40);
}

export async function t5ShareCanvas({ theme, picks }: TarotReading, { name }: Person): Promise<HTMLCanvasElement> {
  const { title, key, shareImg } = roomTexts().T5;
  const { name: keyCard, advice } = cardOf(picks[ADVICE]!);
  const [sub, message] = [shareImg.sub(name, t5Name(theme)), key(keyCard, cardOf(picks[FLOW]!).key)];
  const files = [
    'tarot/room.jpg',
    'logo.webp',
    'tarot/back.jpg',
    'tarot/fairy.png',
    ...picks.map(([card]) => cardPicture(card)),
  ];
  const [[photo = null, logo = null, back = null, fairy = null, ...faces]] = await Promise.all([
    Promise.all(files.map(file => loadImg(`img/${file}`))),
    loadFonts([title, sub, message, ...ROMAN22].join('')),
  ]);

  const context = shareCanvas(WIDTH, HEIGHT);
  paintRoom(context, photo);
  glowing(context, '#f1d38a99', 16, () =>
    write(context, `✦ ${title} ✦`, 170, [700, 66, GOLD, CV_SERIF()], MIDDLE, 960),
  );
  shaded(context, sub, 246, [600, 44, WHITE]);
  for (const [place, pick] of picks.entries()) paintCard(context, pick, place, faces[place] ?? null, back);
  paintInvitation(context, Math.max(paintMessage(context, message, advice) + 70, 1560), fairy, logo);
  return context.canvas;
}
