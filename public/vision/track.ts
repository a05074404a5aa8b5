import { mean } from '../tally.ts';
import { at, type Point, rdD, rdResample } from './geometry.ts';
import { MOST_LINES, type Profile, type Region, rdProfilePeaks, type Zone } from './layout.ts';

// A crease seldom lies just where the shape of a hand or face says. So it is looked for in a band along that guide:
// the path that gathers the most valley strength with the least swerving, found by dynamic programming.

const STATIONS = 40;
/** From one station to the next, a path moves sideways by so many offsets at most. */
const SWERVE = 3;
/** Stations of two tracks that are nearer than this, in pixels, have found one crease. */
const SAME_VALLEY = 8;

interface Station extends Point {
  /** The valley strength here. */
  v: number;
  /** Whether that is a crease. */
  on: boolean;
}

export interface CreaseMeasures {
  /** The share of the path that lies on a crease, and that of its longest unbroken run. */
  cover: number;
  longest: number;
  /** The number of runs. */
  segs: number;
  /** How many times the threshold the runs are. */
  strength: number;
}

export interface CreaseTrack extends CreaseMeasures {
  path: Station[];
}

/** The band's points across each station of the guide. */
function bandOf(guide: readonly Point[], half: number): Point[][] {
  const stations = rdResample(guide, STATIONS);
  const offsets = 2 * Math.max(4, Math.round(half / 2)) + 1;
  return stations.map(({ x, y }, i) => {
    const [before, after] = [stations[Math.max(0, i - 1)]!, stations[Math.min(STATIONS - 1, i + 1)]!];
    const length = rdD(before, after) || 1;
    const normal = at((before.y - after.y) / length, (after.x - before.x) / length);
    return Array.from({ length: offsets }, (_, k) => {
      const offset = (2 * half * k) / (offsets - 1) - half;
      return at(x + normal.x * offset, y + normal.y * offset);
    });
  });
}

/** The offset to take at each station. Of equal ways the lowest wins. */
function bestWay(scores: readonly number[][], threshold: number): number[] {
  // The cap keeps one very dark spot from pulling the path.
  const [cap, penalty] = [3 * threshold, threshold / 4];
  const cameFrom: Uint8Array[] = [];
  let best = Float32Array.from(scores[0]!, score => Math.min(score, cap));
  for (const row of scores.slice(1)) {
    const [before, from] = [best, new Uint8Array(row.length)];
    best = before.map((_, k) => {
      let most = -Infinity;
      for (let j = Math.max(0, k - SWERVE); j <= Math.min(row.length - 1, k + SWERVE); j++) {
        const value = before[j]! - penalty * Math.abs(j - k);
        if (value <= most) continue;
        most = value;
        from[k] = j;
      }
      return most + Math.min(row[k]!, cap);
    });
    cameFrom.push(from);
  }
  const way = [best.indexOf(Math.max(...best))];
  for (const from of cameFrom.reverse()) way.unshift(from[way[0]!]!);
  return way;
}

function runsOf(path: readonly Station[]): Station[][] {
  const runs: Station[][] = [];
  for (const [i, station] of path.entries()) {
    if (!station.on) continue;
    if (path[i - 1]?.on) runs.at(-1)!.push(station);
    else runs.push([station]);
  }
  return runs;
}

function measured(path: Station[], threshold: number): CreaseTrack {
  const runs = runsOf(path);
  return {
    path,
    cover: runs.flat().length / STATIONS,
    longest: Math.max(0, ...runs.map(run => run.length)) / STATIONS,
    segs: runs.length,
    strength: mean(runs.flat().map(({ v }) => v)) / threshold,
  };
}

/** Follows a valley of `R` within `half` pixels of a guide. */
export function rdTrack(
  R: Float32Array,
  { mask, width, height }: Region,
  guide: readonly Point[],
  half: number,
  threshold: number,
): CreaseTrack {
  const scoreAt = (point: Point): number => {
    const [x, y] = [Math.round(point.x), Math.round(point.y)];
    const i = y * width + x;
    if (x < 1 || y < 1 || x >= width - 1 || y >= height - 1 || !mask[i]) return 0;
    return Math.max(R[i]!, R[i - 1]!, R[i + 1]!, R[i - width]!, R[i + width]!);
  };
  const band = bandOf(guide, half);
  const scores = band.map(points => points.map(scoreAt));
  const path = bestWay(scores, threshold).map((k, i) => {
    const v = scores[i]![k]!;
    return { ...band[i]![k]!, v, on: v > threshold };
  });
  return measured(path, threshold);
}

/** A track without those of its runs that mostly lie on other lines. A run that only crosses them stays. */
export function apartFrom({ path }: CreaseTrack, others: readonly Point[], threshold: number): CreaseTrack {
  const shared = (run: Station[]): boolean =>
    run.filter(station => others.some(other => rdD(station, other) < SAME_VALLEY)).length > run.length / 2;
  const borrowed = runsOf(path).filter(shared).flat();
  return measured(
    path.map(station => (borrowed.includes(station) ? { ...station, on: false } : station)),
    threshold,
  );
}

/** The stretches of a track that lie on a crease. */
export const segmentsOf = ({ path }: CreaseTrack): Point[][] => runsOf(path).filter(run => run.length > 1);

const smoothOnce = (line: readonly Point[]): Point[] =>
  line.map((point, i) => {
    const [before, after] = [line[i - 1] ?? point, line[i + 1] ?? point];
    return at((before.x + 2 * point.x + after.x) / 4, (before.y + 2 * point.y + after.y) / 4);
  });

export const smoothed = ({ path }: CreaseTrack): Point[] => smoothOnce(smoothOnce(path));

interface Search {
  /** A row is tried where the profile has a peak above this, so many rows from the last. */
  peak: number;
  separation: number;
  /** It is tracked this far from the zone's sides, in a band and with a threshold. */
  margin: number;
  half: number;
  threshold: number;
  /** The least cover of a line. */
  cover: number;
}

/** Whether most of what a track found lies on another along the same columns. */
function retraces({ path }: CreaseTrack, other: CreaseTrack): boolean {
  const shared = path.filter(({ on, y }, i) => on && Math.abs(y - other.path[i]!.y) < 3);
  return shared.length > path.filter(({ on }) => on).length / 2;
}

/** The strongest level creases of a zone, from top to bottom. */
export function levelCreases(R: Float32Array, region: Region, zone: Zone, { rows }: Profile, search: Search) {
  const found: { y: number; track: CreaseTrack }[] = [];
  for (const row of rdProfilePeaks(rows, search.peak, search.separation).sort((a, b) => rows[b]! - rows[a]!)) {
    const y = zone.top + row;
    const guide = [at(zone.left + search.margin, y), at(zone.right - search.margin, y)];
    const track = rdTrack(R, region, guide, search.half, search.threshold);
    // A curved or slanting crease makes more than one peak.
    if (track.cover >= search.cover && !found.some(other => retraces(track, other.track))) found.push({ y, track });
  }
  return found.slice(0, MOST_LINES).sort((a, b) => a.y - b.y);
}
