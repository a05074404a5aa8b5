import {
  Body,
  e_tilt,
  GeoVector,
  MakeTime,
  RotateVector,
  Rotation_EQJ_ECT,
  SiderealTime,
  SphereFromVector,
} from 'astronomy-engine';
import { atan2, cos, risingPoint, sin } from './angles.ts';
import { signOfLongitude } from './astro.ts';
import { mod } from './engine/manse.ts';

/** Their order numbers the bodies everywhere in a natal chart. */
export const BODIES = [
  'Sun',
  'Moon',
  'Mercury',
  'Venus',
  'Mars',
  'Jupiter',
  'Saturn',
  'Uranus',
  'Neptune',
  'Pluto',
] as const;
const MOON = 1;

/** 0 fire, 1 earth, 2 air, 3 water. */
export const ELEMENT_OF = (sign: number): number => sign % 4;

/** 0 cardinal, 1 fixed, 2 mutable. */
export const MODE_OF = (sign: number): number => sign % 3;

/** Exact angle and orb in degrees; at most one aspect fits a pair, even with a wider orb. */
export const ASPECTS = [
  { k: 'conj', angle: 0, orb: 8 },
  { k: 'sext', angle: 60, orb: 4.5 },
  { k: 'square', angle: 90, orb: 7 },
  { k: 'trine', angle: 120, orb: 7 },
  { k: 'opp', angle: 180, orb: 8 },
] as const;
export type AspectKey = (typeof ASPECTS)[number]['k'];

export interface BodyPosition {
  body: (typeof BODIES)[number];
  /** Apparent geocentric longitude on the true ecliptic of date, 0 ≤ lon < 360. */
  lon: number;
  sign: number;
  /** Degrees within the sign. */
  deg: number;
  retro: boolean;
  /** 1–12, with a known birth time only. */
  house?: number;
}

/** Ecliptic longitudes of the ascendant and the midheaven. */
interface Angles {
  asc: number;
  mc: number;
}

interface Aspect {
  k: AspectKey;
  /** Degrees from the exact angle. */
  off: number;
}

export interface NatalChart {
  P: BodyPosition[];
  ang: Angles | null;
  ascSign: number | null;
  /** Between bodies `a` < `b`, closest first. */
  asp: (Aspect & { a: number; b: number })[];
  /** Weights of fire, earth, air and water. */
  el: number[];
  /** Weights of the cardinal, fixed and mutable signs. */
  md: number[];
  timeKnown: boolean;
}

/** By body; a whole generation shares the signs of the outermost three. */
const WEIGHTS = [2, 2, 1, 1, 1, 1, 1, 0.5, 0.5, 0.5];
const ASCENDANT_WEIGHT = 2;

/** From −180 to 180. */
const turn = (from: number, to: number): number => mod(to - from + 180, 360) - 180;

const timeOf = (utc: number) => MakeTime(new Date(utc * 1000));

function longitudesAt(utc: number): number[] {
  const time = timeOf(utc);
  const toEcliptic = Rotation_EQJ_ECT(time);
  return BODIES.map(body =>
    mod(SphereFromVector(RotateVector(toEcliptic, GeoVector(Body[body], time, true))).lon, 360),
  );
}

/** Instants are Unix seconds. */
export function planetsAt(utc: number): BodyPosition[] {
  const later = longitudesAt(utc + 43200);
  return longitudesAt(utc).map((lon, i) => {
    const retro = i > MOON && turn(lon, later[i]!) < 0;
    return { body: BODIES[i]!, lon, sign: signOfLongitude(lon), deg: lon % 30, retro };
  });
}

/** Latitude north and longitude east are positive. */
export function anglesAt(utc: number, latitude: number, longitude: number): Angles {
  const time = timeOf(utc);
  const obliquity = e_tilt(time).tobl;
  const sidereal = 15 * SiderealTime(time) + longitude;
  return {
    asc: risingPoint(sidereal, obliquity, latitude),
    mc: atan2(sin(sidereal), cos(sidereal) * cos(obliquity)),
  };
}

/** The aspect of two longitudes; `wide` is added to every orb. */
export function aspectOf(a: number, b: number, wide = 0): Aspect | null {
  const apart = Math.abs(turn(a, b));
  for (const { k, angle, orb } of ASPECTS) {
    const off = Math.abs(apart - angle);
    if (off <= orb + wide) return { k, off };
  }
  return null;
}

function aspectsOf(planets: readonly BodyPosition[], timeKnown: boolean): NatalChart['asp'] {
  const found: NatalChart['asp'] = [];
  for (const [a, first] of planets.entries()) {
    for (let b = a + 1; b < planets.length; b++) {
      // Without a birth time the Moon may stand 6° further either way.
      if (!timeKnown && (a === MOON || b === MOON)) continue;
      const aspect = aspectOf(first.lon, planets[b]!.lon, a <= MOON ? 1 : 0);
      if (aspect) found.push({ a, b, ...aspect });
    }
  }
  return found.sort((x, y) => x.off - y.off);
}

export function natalChart(utc: number, latitude: number, longitude: number, timeKnown: boolean): NatalChart {
  const planets = planetsAt(utc);
  const ang = timeKnown ? anglesAt(utc, latitude, longitude) : null;
  const ascSign = ang && signOfLongitude(ang.asc);
  const el = [0, 0, 0, 0];
  const md = [0, 0, 0];
  const weigh = (sign: number, weight: number) => {
    el[ELEMENT_OF(sign)]! += weight;
    md[MODE_OF(sign)]! += weight;
  };
  planets.forEach(({ sign }, i) => {
    weigh(sign, WEIGHTS[i]!);
  });
  if (ascSign !== null) weigh(ascSign, ASCENDANT_WEIGHT);
  return {
    P: ascSign === null ? planets : planets.map(p => ({ ...p, house: mod(p.sign - ascSign, 12) + 1 })),
    ang,
    ascSign,
    asp: aspectsOf(planets, timeKnown),
    el,
    md,
    timeKnown,
  };
}
