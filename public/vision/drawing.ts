/*
 * Turns landmarks and what was measured on them into strokes, dots and labels for three pictures:
 * a face, an open hand and the side of a hand. Each can be drawn from the landmarks alone; creases
 * that were found are added when `fine` holds a `draw`. `between` makes strokes from landmark
 * numbers, while `strokes` gives classes to lines that are already points. The points in `fine`
 * must be pixels of the same photo as those of `P`, because nothing is converted here.
 */
import type { EdgeFine } from './edge.ts';
import type { FaceFine } from './face.ts';
import { at, type Curve, type Places, type Point, rdD, rdLerp, rdPct, rdQ, type Size } from './geometry.ts';
import { faceLevels } from './measures.ts';
import { type FoundLine, MAJOR_LINES, type PalmFine, palmCentre, palmGuides } from './palm.ts';
import { THIRDS } from './rules.ts';

// What is drawn over the photo, in its pixels. A stroke is named by its style classes.

const FINGERS = { th: 4, ix: 8, md: 12, rg: 16, pk: 20 } as const;

/**
 * `wrist2` has no label, so `labelOf` must drop that line.
 */
type LabelKey =
  | (typeof THIRDS)[number]
  | keyof typeof FINGERS
  | Exclude<FoundLine['k'], 'wrist2'>
  | 'gap'
  | 'nose'
  | 'mouth'
  | 'jaw'
  | 'mar';

export interface Label extends Point {
  key: LabelKey;
  percent?: number;
  /** It starts to the right of its point, unless it ends to the left of it or is centred on it. */
  anchor?: 'end' | 'middle';
}

type Stroke = [classes: string, points: readonly Point[]];

export interface LineDrawing {
  /** What was measured. */
  lines: Stroke[];
  /** Where creases are expected. */
  curves?: [classes: string, curve: Curve][];
  /** Creases that were found. */
  paths?: Stroke[];
  moles?: (Point & { r: number })[];
  dots: Point[];
  texts: Label[];
  img?: PalmFine['img'];
}

/** Straight lines between pairs of landmarks, written as "5-8 9-12". */
const between = (P: Places, classes: string, pairs: string): Stroke[] =>
  pairs.split(' ').map(pair => [`ln ${classes}`, pair.split('-').map(Number).map(P)]);

/**
 * Absent lines give no strokes, so callers can pass on an optional result as it is.
 */
const strokes = (classes: string, lines: readonly Point[][] = []): Stroke[] => lines.map(line => [classes, line]);

export function rdFaceDraw(P: Places, fine: FaceFine | undefined, { width }: Size): LineDrawing {
  const levels = faceLevels(P);
  const cheeks = [P(234).x, P(454).x];
  // The level lines reach past both cheeks by 3% of the photo's width. Taking the smaller and the
  // larger x keeps left and right true in a mirrored photo as well.
  const [left, right] = [Math.min(...cheeks) - 0.03 * width, Math.max(...cheeks) + 0.03 * width];
  const thirds = THIRDS.map((key, i): Label => {
    const [top, bottom] = [levels[i]!, levels[i + 1]!];
    // Each label sits halfway between its two levels, at the right end of the lines. With levels
    // at 100, 190, 300 and 400 the first part's share is 90 / 300, or 0.3, before `rdPct`.
    return { key, ...at(right, (top + bottom) / 2), percent: rdPct((bottom - top) / (levels[3] - levels[0])) };
  });
  return {
    lines: [
      ...levels.map((y): Stroke => ['ln sam', [at(left, y), at(right, y)]]),
      ['ln mid dash', [at(P(10).x, levels[0]), P(152)]],
      ...between(P, 'w', '234-454 172-397'),
      ...between(P, 'eye', '33-133 362-263'),
      ...between(P, 'eye dash', '133-362'),
      ...between(P, 'brw', '105-159 334-386'),
      ...between(P, 'nm', '129-358 61-291'),
      ...between(P, 'ph', '2-0'),
    ],
    paths: [...strokes('cv nl', fine?.draw?.nasol), ...strokes('cv fl', fine?.draw?.fore)],
    moles: fine?.draw?.moles,
    dots: [10, 9, 2, 0, 152, 234, 454, 172, 397, 33, 133, 362, 263, 61, 291, 129, 358].map(P),
    texts: [
      ...thirds,
      { key: 'gap', ...at((P(133).x + P(362).x) / 2, P(133).y - 0.25 * rdD(P(33), P(133))), anchor: 'middle' },
      { key: 'nose', ...P(358) },
      { key: 'mouth', ...P(61), anchor: 'end' },
      { key: 'jaw', ...P(397) },
    ],
  };
}

const FINGER_BONES = '1-2 2-3 3-4 5-6 6-7 7-8 9-10 10-11 11-12 13-14 14-15 15-16 17-18 18-19 19-20';
const PALM_BONES = '0-1 0-5 5-9 9-13 13-17 0-17';

/**
 * The label goes on the whole course of the line if that is known, else in the middle of its
 * longest piece. A line with neither gets none.
 */
function labelOf({ k, full, segs }: FoundLine): Label[] {
  const [longest = []] = segs.toSorted((a, b) => b.length - a.length);
  const along = k === 'life' ? 0.62 : k === 'head' ? 0.8 : 0.35;
  // On a whole course of 50 points the label of `life` sits at index 31, that of `head` at 40, and
  // the others at 18, as 17.5 is rounded up.
  const point = full ? full[Math.round(full.length * along)] : longest[Math.floor(longest.length / 2)];
  return point && k !== 'wrist2' ? [{ key: k, ...point, anchor: k === 'life' ? 'end' : undefined }] : [];
}

export function rdHandDraw(P: Places, fine?: PalmFine): LineDrawing {
  // One straight stroke for each finger, past its joints, laid over the bones.
  const fingers = between(P, 'fg', '2-4 5-8 9-12 13-16 17-20');
  const names = Object.entries(FINGERS).map(([key, tip]): Label => ({ key: key as LabelKey, ...P(tip) }));
  // Found creases take the place of the guides: this drawing has no `curves`, and its dots are the
  // fingertips only. A soft stroke along the whole course lies under the pieces that were really
  // found.
  if (fine?.draw) {
    return {
      lines: [...between(P, 'bone', FINGER_BONES), ...fingers],
      paths: fine.draw.flatMap(({ k, full, segs }) => [
        ...strokes(`cv ${k} soft`, full ? [full] : []),
        ...strokes(`cv ${k}`, segs),
      ]),
      img: fine.img,
      dots: Object.values(FINGERS).map(P),
      texts: [...names, ...fine.draw.flatMap(labelOf)],
    };
  }
  // Nothing was found, so the expected courses are drawn, with all 21 landmarks and labels at
  // fixed places on the guides.
  const guides = palmGuides(P);
  return {
    lines: [...between(P, 'bone', `${PALM_BONES} ${FINGER_BONES}`), ...fingers, ...between(P, 'w', '5-17')],
    curves: MAJOR_LINES.map(line => [`cv ${line}`, guides[line]]),
    dots: Array.from({ length: 21 }, (_, i) => P(i)),
    texts: [
      ...names,
      { key: 'life', ...rdQ(guides.life, 0.6), anchor: 'end' },
      { key: 'head', ...guides.head[2] },
      { key: 'heart', ...guides.heart[0] },
      { key: 'fate', ...rdLerp(P(0), palmCentre(P), 0.3) },
    ],
  };
}

export function rdEdgeDraw(P: Places, fine?: EdgeFine): LineDrawing {
  const finger: LineDrawing = {
    lines: between(P, 'fg', '17-18 18-19 19-20'),
    dots: [P(17), P(20)],
    texts: [{ key: 'pk', ...P(20) }],
  };
  // Without pictures asked for there is only the little finger to show.
  if (!fine?.draw) return finger;
  const { lines, best, heart } = fine.draw;
  // The label goes to the last point of a line, so a line that is given must not be empty. If no
  // line was found, `best` is −1, `lines[best]` is undefined and the label is left out.
  const endOf = (key: LabelKey, line?: Point[]): Label[] => (line ? [{ key, ...line.at(-1)! }] : []);
  return {
    ...finger,
    paths: [['cv heart soft', heart], ...lines.map((line, i): Stroke => [i === best ? 'cv mar' : 'cv mar soft', line])],
    texts: [...finger.texts, ...endOf('mar', lines[best]), ...endOf('heart', heart)],
  };
}
