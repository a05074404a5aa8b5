/*
 * Paints today's fortune onto one canvas, from the sky down to the call at the bottom.
 * `fortuneShareCanvas` loads pictures and fonts first, then runs the four painters in turn on the
 * same context, so what comes later lies on top. The painters share the context's type setting,
 * and several measure a text in the type that the last writing left there.
 */
import type { PeriodFortune } from '../../fortune.ts';
import { today } from '../shell/date.ts';
import { L, UI } from '../shell/language.ts';
import type { Person } from '../shell/person.ts';
import { drawCover, gradient, loadFonts, loadImg, shareCanvas, wrapText } from '../widgets/canvas.ts';
import {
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
  writeFrom,
} from '../widgets/poster.ts';

// Today's fortune as a picture for a story.

const [GROUND, WHITE, LAVENDER] = ['#0e1130', '#ffffff', '#ddd6f7'];

function paintSky(context: Context, photo: Picture, sub: string): void {
  context.fillStyle = GROUND;
  context.fillRect(0, 0, WIDTH, HEIGHT);
  if (photo) {
    drawCover(context, photo, 0, 0, WIDTH, 640);
    // The ground colour goes from clear at 300 to solid at 660. At 640, where the photo ends, it
    // is already about 94% opaque, so no hard edge shows.
    context.fillStyle = fade(context, 300, 660, `${GROUND}00`, GROUND);
    context.fillRect(0, 0, WIDTH, 660);
  }
  glowing(context, '#000a', 12, () => {
    writeFrom(context, UI.appName, 180, [800, 60, WHITE], 90);
    // It ends before the moon.
    writeFrom(context, sub, 250, [600, 40, LAVENDER], 90, 680);
  });
}

function paintReading(context: Context, { score, god }: PeriodFortune, ball: Picture): void {
  const { title, text } = L.DAY[god];
  panel(context, [70, 480, 940, 940, 48], fade(context, 480, 1420, '#3a2a72', '#1f1848'), '#ff9a5a80', 3);
  // The ball is optional: without it the panel is painted all the same.
  if (ball) glowing(context, '#ffab5c80', 60, () => context.drawImage(ball, 600, 500, 380, 380));
  writeFrom(context, `✨ ${L.HOME3.fortuneT}`, 590, [800, 46, LAVENDER], 130, 480);
  const gold = gradient(context, 640, 860, [
    [0, '#ffe7a3'],
    [0.55, '#ffa14e'],
    [1, '#f4732a'],
  ]);
  writeFrom(context, String(score), 850, [900, 240, gold], 120);
  // The width is measured before this call sets its own smaller type, so it is that of the big
  // score. A score 300 wide puts the unit at 130 + 300 = 430.
  writeFrom(context, UI.points, 850, [900, 92, gold], 130 + context.measureText(String(score)).width);
  writeFrom(context, title, 970, [800, 64, WHITE], 130, 820);

  // A long reading is set smaller before its end is given up.
  const linesAt = (size: number): string[] => {
    setType(context, [500, size, LAVENDER]);
    return wrapText(context, text, 820);
  };
  // The first size that gives at most three lines wins: a text of four lines at 42 and three at 40
  // is set at 40. If even 38 is too large, 36 is taken and anything after the third line is
  // dropped.
  const size = [42, 40, 38].find(size => linesAt(size).length <= 3) ?? 36;
  // `linesAt` is called once more because it also sets the type, which the search may have left at
  // another size. The lines stand at 1050, 1112 and 1174, above the panel of categories at 1250.
  for (const [i, line] of linesAt(size).slice(0, 3).entries()) context.fillText(line, 130, 1050 + 62 * i);
}

function paintCategories(context: Context, { score, cats }: PeriodFortune): void {
  const { total, money, love, career } = L.HOME3;
  const columns = [
    [total, score, '#5b8cff'],
    [money, cats.money.score, '#a98bff'],
    [love, cats.love.score, '#ff5c7a'],
    [career, cats.career.score, '#3cc78a'],
  ] as const;
  panel(context, [110, 1250, 860, 130, 30], '#00000047');
  for (const [i, [label, points, colour]] of columns.entries()) {
    // The panel's 860 make four columns of 215, with centres at 217, 432, 647 and 862.
    const x = 217 + 215 * i;
    write(context, label, 1312, [600, 34, LAVENDER], x + 14, 160);
    // Must follow the label, whose type it measures. The dot's centre lies 20 left of the label:
    // at x = 217 a label 100 wide begins at 181 and the dot sits at 161.
    dot(context, x - 6 - context.measureText(label).width / 2, 1300, 9, colour);
    write(context, String(points), 1362, [800, 46, WHITE], x);
  }
}

function paintCall(context: Context, logo: Picture): void {
  glowing(context, '#ff8a3d99', 30, () =>
    panel(context, [140, 1520, 800, 120, 60], fade(context, 1520, 1640, '#f9853a', '#dc5310')),
  );
  write(context, L.HOME4.shareCta, 1598, [800, 50, WHITE], MIDDLE, 700);
  write(context, webAddress(), 1720, [600, 34, LAVENDER]);
  write(context, UI.appName, 1808, [800, 40, '#ffe9b8'], MIDDLE + 43);
  // Logo and name are centred as one group: 68 for the logo, a gap of 18 and the name. Half of
  // those 86 is the 43 by which the name moves right and the logo left.
  if (logo) context.drawImage(logo, MIDDLE - 43 - context.measureText(UI.appName).width / 2, 1760, 68, 68);
}

export async function fortuneShareCanvas({ name }: Person, fortune: PeriodFortune): Promise<HTMLCanvasElement> {
  const { m, d } = today();
  const sub = L.HOME4.shareSub(name, m, d);
  const { title, text } = L.DAY[fortune.god];
  // A canvas doesn't redraw itself when a font arrives late, so the fonts are awaited with the
  // pictures. Their result isn't used.
  const [photo, ball, logo] = await Promise.all([
    loadImg('img/home/night.jpg'),
    loadImg('img/home/ball.png'),
    loadImg('img/logo_flat.webp'),
    loadFonts(sub + title + text + L.HOME4.shareCta),
  ]);
  const context = shareCanvas(WIDTH, HEIGHT);
  paintSky(context, photo, sub);
  paintReading(context, fortune, ball);
  paintCategories(context, fortune);
  paintCall(context, logo);
  return context.canvas;
}
