import { L, UI } from '../shell/language.ts';
import { godName } from '../shell/names.ts';
import type { Person } from '../shell/person.ts';
import { cardPicture, ROMAN22, T5_BAND } from '../tarot/cards.ts';
import { gradient, loadFonts, loadImg, shareCanvas } from '../widgets/canvas.ts';
import {
  type Box,
  type Context,
  fade,
  glowing,
  HEIGHT,
  MIDDLE,
  panel,
  starrySky,
  WIDTH,
  write,
  writeFrom,
} from '../widgets/poster.ts';
import { barHeights, type WrapFigures } from './figures.ts';
import { cardName, words, yearLine } from './words.ts';

// The year as a picture for a story.

const [GOLD, WHITE, LAVENDER, EDGE] = ['#ffc56e', '#ffffff', '#d9c9ff', 'rgba(255,197,110,.45)'];

const heightAt = (picture: HTMLImageElement, width: number): number => (width * picture.height) / picture.width;

function tilesOf({ days, hitN, hitRate, bestM, g }: WrapFigures): [label: string, value: string][] {
  const { stats } = words();
  return [
    [stats.days, L.FMT.days(days)],
    [stats.hit, hitN ? `${hitRate}%` : '—'],
    [stats.month, L.FMT.month(bestM)],
    [stats.god, godName(g)],
  ];
}

function paintTile(context: Context, [label, value]: [string, string], n: number): void {
  const [x, y] = [90 + (n % 2) * 470, 400 + Math.floor(n / 2) * 300];
  panel(context, [x, y, 430, 260, 36], '#ffffff14', EDGE, 3);
  write(context, label, y + 82, [700, 40, LAVENDER], x + 215, 380);
  // Two long words stay larger on two lines than on one.
  const lines = value.length > 8 ? value.split(' ') : [value];
  if (lines.length === 1) write(context, value, y + 200, [900, 96, WHITE], x + 215, 380);
  else for (const [i, line] of lines.entries()) write(context, line, y + 156 + 66 * i, [900, 62, WHITE], x + 215, 380);
}

function paintCard(context: Context, card: number, picture: HTMLImageElement, caption: string): void {
  const height = heightAt(picture, 300);
  const box: Box = [390, 1030, 300, height, 18];
  glowing(context, '#ffb15c99', 70, () => panel(context, box, GOLD, GOLD, 6));
  context.save();
  context.clip();
  context.drawImage(picture, 390, 1030, 300, height);
  context.restore();
  write(context, ROMAN22[card]!, 1039 + (height * T5_BAND[card]!) / 100, [700, 24, GOLD]);
  write(context, caption, 1030 + height + 64, [800, 40, WHITE]);
}

function paintYear(context: Context, godLine: string, headline: string, { months, bestM }: WrapFigures): void {
  write(context, godLine, 1160, [800, 54, WHITE]);
  write(context, headline, 1240, [600, 40, '#e9ddff']);
  for (const [i, percent] of barHeights(months).entries()) {
    const [x, height, best] = [MIDDLE + (i - 5.5) * 64, 2.2 * percent, i + 1 === bestM];
    const fill = best ? fade(context, 1310, 1530, '#ffe7a3', '#ff9a5a') : '#d9c9ff40';
    panel(context, [x - 20, 1530 - height, 40, height, 12], fill);
    write(context, String(i + 1), 1574, [700, 28, best ? GOLD : LAVENDER], x);
  }
}

export async function wrapShareCanvas({ name }: Person, figures: WrapFigures): Promise<HTMLCanvasElement> {
  const { shareTitle, shareFoot, s6god, stats } = words();
  const { Y, card, g } = figures;
  const [who, tiles, godLine, [headline]] = [L.FMT.hon(name), tilesOf(figures), s6god(godName(g)), yearLine('YEAR', g)];
  const caption = card === null ? '' : `${stats.card} · ${cardName(card)}`;
  const [logo, fairy, face] = await Promise.all([
    loadImg('img/logo.webp'),
    loadImg('img/tarot/fairy.png'),
    card === null ? null : loadImg(`img/${cardPicture(card)}`),
    loadFonts([shareTitle(Y), who, tiles, godLine, headline, caption, shareFoot].join()),
  ]);

  const context = shareCanvas(WIDTH, HEIGHT);
  starrySky(
    context,
    gradient(context, 0, 1920, [
      [0, '#120b2e'],
      [0.55, '#2a1650'],
      [1, '#3b1d4f'],
    ]),
  );
  // Both lines end before the fairy.
  write(context, shareTitle(Y), 190, [800, 46, GOLD], MIDDLE, 520);
  write(context, who, 310, [900, 92, WHITE], MIDDLE, 520);
  for (const [n, tile] of tiles.entries()) paintTile(context, tile, n);
  if (fairy) context.drawImage(fairy, 820, 90, 200, heightAt(fairy, 200));
  if (face) paintCard(context, card!, face, caption);
  else paintYear(context, godLine, headline, figures);
  write(context, shareFoot, 1700, [800, 46, GOLD]);
  if (logo) context.drawImage(logo, 416, 1750, 80, 80);
  writeFrom(context, UI.appName, 1808, [900, 50, WHITE], 516);
  return context.canvas;
}
