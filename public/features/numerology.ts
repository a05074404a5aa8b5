import { sum } from '../tally.ts';

interface Biorhythm {
  /** Physical, emotional and intellectual value, −100 … 100. */
  p: number;
  e: number;
  i: number;
  /** Days since birth. */
  days: number;
}

/** Both days are Julian Day Numbers. */
export function biorhythm(birthJdn: number, jdn: number): Biorhythm {
  const days = jdn - birthJdn;
  // The added zero turns a rounded −0, which would be shown as "-0", into 0.
  const wave = (period: number) => Math.round(100 * Math.sin((2 * Math.PI * days) / period)) + 0;
  return { p: wave(23), e: wave(28), i: wave(33), days };
}

const digitSum = (text: string): number => sum([...text].map(Number));

/** 1–9 or one of the master numbers 11, 22 and 33. */
export function lifeNumber(y: number, m: number, d: number): number {
  let n = digitSum(`${y}${m}${d}`);
  while (n > 9 && n !== 11 && n !== 22 && n !== 33) n = digitSum(`${n}`);
  return n;
}

/** A change of sign makes a turning day. Zero has a sign of its own, so the day after it turns too. */
export function cyclePhase(yesterday: number, value: number): 'zero' | 'high' | 'low' {
  if (Math.sign(value) !== Math.sign(yesterday)) return 'zero';
  return value >= 0 ? 'high' : 'low';
}
