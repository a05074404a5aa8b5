/*
 * Holds the English sentences for reading two people’s match, one for each outcome, with the
 * Korean table used only as a type to check this one against. `same` builds its sentence from an
 * argument, the other four functions return fixed text, and the rest are plain strings. `{n}` and
 * `{q}` sit in ordinary quotes, so they leave here unfilled and whoever shows the text has to put
 * the two names in.
 */
import type * as ko from './ko_match.ts';

export const MATCH_TEXT = {
  same: el => `You’re both ${el} by nature, so you get each other like old friends, with little explaining.`,
  iGen: () =>
    '{n}’s element feeds {q}’s, a generous match in which one thrives on the care and the other enjoys giving it.',
  // Mirror of `iGen`: here `{q}` does the feeding and `{n}` receives, so mixing up the two keys
  // would credit the wrong person.
  genMe: () => '{q}’s element feeds {n}’s, a lucky match in which {n} grows steadier and bolder with {q} around.',
  iCtl: () =>
    '{n} tends to take the lead in this match, and it works well when {q} is asked before anything is decided.',
  ctlMe: () =>
    '{q} keeps {n} on track, and the match teaches you both a lot as long as {n} speaks up when it’s too much.',
  stemHap:
    'The characters that stand for you two form one of Saju’s five natural pairs, a sign of an easy pull toward each other.',
  day: {
    hap: 'The days you were born on are a matched pair, so long stretches in each other’s company stay comfortable.',
    samhap: 'Give you two a shared goal and you’re a strong team, since you were born on allied days.',
    chung: 'Born on opposing days, you keep different habits, and a little time apart keeps the peace.',
    same: 'You were born on days of the same animal, and you share both your tastes and your stubborn spots.',
  },
  tti: {
    hap: 'Your zodiac animals are traditional best friends, each good at what the other lacks.',
    samhap: 'Your zodiac animals are allies, with a similar outlook and good luck in joint plans.',
    chung:
      'Your zodiac animals face off and opinions often split, but with separate roles you cover each other’s blind spots.',
    same: 'You share a zodiac animal, so your luck rises and dips together and sympathy comes quickly.',
  },
} satisfies typeof ko.MATCH_TEXT;
