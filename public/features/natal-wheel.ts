import { cos, sin } from '../angles.ts';

/** Degrees that two neighbouring glyphs need between them. */
const GLYPH_GAP = 8.5;
/** Closer to the gap than this, a pair counts as parted. */
const SETTLED = 0.001;
/** Degrees to either side in which a glyph without neighbours takes a tap. */
const LONGEST_REACH = 14;

interface GlyphPlace {
  /** Where the glyph is drawn; like its reach, it may lie a little outside 0 … 360. */
  lon: number;
  /** The longitudes between which a tap means this body: halfway to its neighbours at most. */
  reach: [from: number, to: number];
}

/** Moves crowded glyphs apart, evenly and in their order round the wheel. The result is in the order given. */
export function spreadGlyphs(longitudes: readonly number[]): GlyphPlace[] {
  const round = longitudes.map((lon, body) => ({ lon, body })).sort((a, b) => a.lon - b.lon);
  const next = (i: number) => round[(i + 1) % round.length]!;
  // Negative while a glyph is pushed past its neighbour, so the turn is added only where the circle closes.
  const gapAfter = (i: number) => next(i).lon - round[i]!.lon + (i === round.length - 1 ? 360 : 0);

  while (round.some((_, i) => gapAfter(i) < GLYPH_GAP - SETTLED)) {
    for (const [i, glyph] of round.entries()) {
      const push = Math.max(0, GLYPH_GAP - gapAfter(i)) / 2;
      glyph.lon -= push;
      next(i).lon += push;
    }
  }

  const reachAfter = (i: number) => Math.min(LONGEST_REACH, gapAfter((i + round.length) % round.length) / 2);
  const places: GlyphPlace[] = [];
  for (const [i, { lon, body }] of round.entries())
    places[body] = { lon, reach: [lon - reachAfter(i - 1), lon + reachAfter(i)] };
  return places;
}

/** A point of a wheel that has `base` at its left end and runs counterclockwise; y grows downward. */
export const wheelPoint = (lon: number, radius: number, base: number): [x: number, y: number] => [
  -radius * cos(lon - base),
  radius * sin(lon - base),
];
