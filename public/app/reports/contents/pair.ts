import type { ConcernYear } from '../../../concern.ts';
import type { Pillar } from '../../../engine/manse.ts';
import { dayElement, type God, type MatchType, tenGod } from '../../../fortune.ts';
import { monthTogether } from '../../../ys/couple.ts';
import type { ConcernCalc } from '../../concern/calc.ts';
import { fillIn } from '../../shell/fill.ts';
import { html, type Piece, verbatim } from '../../shell/html.ts';
import { FMT, L, sentences, UI } from '../../shell/language.ts';
import { godName, gzHanja } from '../../shell/names.ts';
import { bullets, panel, term } from './kit.ts';
import type { Subject } from './subject.ts';
import { pairTexts } from './texts.ts';

// What the two of a compatibility report are like together, and what the times ahead bring them both.

/** The buyer's person and the partner. */
export type Couple = readonly [Subject, Subject];

/** With the one whom the words call "{n}" first. */
const named = (words: string, [n, q]: Couple): string => fillIn(words, { n: n.name, q: q.name });

const isLow = (score: number): boolean => monthTogether(score, score) === 'care';

const godOf = ({ chart }: Subject, { stem }: Pillar): God => tenGod(chart.pillars.day.stem, stem);

/** What the elements of the two make of each other. */
export function bondOf([a, b]: Couple, type: MatchType): Record<'like' | 'quarrel' | 'mend', string> {
  const { same, feeds, holds } = pairTexts().PAIR;
  const table = { same, iGen: feeds, genMe: feeds, iCtl: holds, ctlMe: holds }[type];
  const couple: Couple = type === 'genMe' || type === 'ctlMe' ? [b, a] : [a, b];
  const { like, quarrel, mend } = table[dayElement(couple[0].chart)]!;
  return { like: named(like, couple), quarrel: named(quarrel, couple), mend: named(mend, couple) };
}

/** Tells days or months one after the other: the one with better luck leads, and who has a hard time is spared. */
export function timeTeller([a, b]: Couple): (pillar: Pillar, scores: readonly [number, number]) => string {
  const { tides } = pairTexts().PAIR;
  const told = new Set<string>();
  return (pillar, scores) => {
    /** New words where there are any left, else words that the same person hasn't heard. */
    function line(kind: 'lead' | 'care', couple: Couple): string {
      const lines = tides[godOf(couple[0], pillar)][kind];
      const words =
        lines.find(words => !told.has(words)) ?? lines.find(words => !told.has(named(words, couple))) ?? lines[0];
      told.add(words).add(named(words, couple));
      return named(words, couple);
    }
    const [ahead, behind]: Couple = scores[0] >= scores[1] ? [a, b] : [b, a];
    return sentences(
      line(isLow(Math.max(...scores)) ? 'care' : 'lead', [ahead, behind]),
      isLow(Math.min(...scores)) && line('care', [behind, ahead]),
    );
  };
}

/* --- ten years --- */

/** From here on one of two is said to stand higher. */
const AHEAD = 8;

function yearPanel([a, b]: Couple, { Y, g, a: mine, b: theirs }: ConcernYear): Piece {
  const row = (who: Subject, score: number): Piece => {
    const god = godOf(who, g);
    return term(verbatim(who.name), [`${score}${UI.points} · ${godName(god)} · `, html`<b>${L.YEAR[god].title}</b>`]);
  };
  return panel({ title: pairTexts().PAIR.years.year(Y), end: gzHanja(g) }, row(a, mine), row(b, theirs!));
}

/** Which years suit both and which one of them, then each year by itself. */
export function yearRows(couple: Couple, { years, bestYear, main }: ConcernCalc): Piece {
  const words = pairTexts().PAIR.years;
  const [a, b] = couple;
  const listed = (fits: (mine: number, theirs: number) => boolean): string =>
    FMT.list(years.filter(({ Y, a, b }) => Y >= main.Y && fits(a, b!)).map(({ Y }) => words.year(Y)));
  const mine = listed((one, other) => one >= other + AHEAD);
  const theirs = listed((one, other) => other >= one + AHEAD);
  const rest = listed((...scores) => scores.every(isLow));
  const lines = [
    words.best(words.year(bestYear.Y)),
    mine && named(words.ahead(mine), couple),
    theirs && named(words.ahead(theirs), [b, a]),
    rest && words.rest(rest),
  ].filter(line => typeof line === 'string' && line);
  return [bullets(lines), years.map(year => yearPanel(couple, year))];
}
