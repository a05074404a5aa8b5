/*
 * Measures how well typed worries are understood, against lists in which each line carries its
 * concern and the kind of question. In Korean and Japanese a line must be given the right concern
 * and then a prepared answer that suits it. In English it is enough that the reply links to a
 * fitting reading. The results are percentages held against a minimum for each folder, so single
 * misses are allowed. A language has to be bound and the lazy modules loaded before a line is
 * judged.
 */
import { readFileSync } from 'node:fs';
import { beforeEach, expect, test } from 'vitest';
import { catTexts } from '../../public/app/cat/texts.ts';
import { worryReply } from '../../public/app/chat/worries.ts';
import { cnCalc } from '../../public/app/concern/calc.ts';
import { cnMatch } from '../../public/app/concern/matcher.ts';
import { wordTexts } from '../../public/app/concern/texts.ts';
import { bindLang } from '../../public/app/shell/language.ts';
import { lazy } from '../../public/app/shell/lazy.ts';
import { CN_NEAR, type Concern, type Kind, type QuestionId, topicOf } from '../../public/concern.ts';
import { fakePage, freshDevice } from '../device.ts';

// Worries as people type them, by writers who had never seen the keywords.

type Worry = [line: string, concern: Concern, kind: Kind];
/**
 * The path is resolved from this module, not from the working directory. The parsed JSON is taken
 * as `Worry[]` without a check.
 */
const worriesIn = (folder: string, lang: string): Worry[] =>
  JSON.parse(readFileSync(new URL(`${folder}/${lang}.json`, import.meta.url), 'utf8')).worries;

/**
 * Accepted for a `when` of whichever concern, on top of what `FITS` lists. For a change of job
 * that makes 1 and these four.
 */
const TIMES: QuestionId[] = ['xdays', 'xweek', 'xbestm', 'xbesty'];

/** The prepared answers that somebody who asked this would accept. Where none is listed, there is none. */
const FITS: Record<Concern, Partial<Record<Kind, QuestionId[]>>> = {
  reunion: { when: [1], may: [0, 1, 3], will: [0, 2], how: ['xfirst', 1, 3], howmuch: [1], open: [0, 2, 3] },
  newlove: { when: [0], may: [1], will: [0, 1], how: ['xfirst', 1], who: [2], where: [3], open: [0, 1] },
  marriage: { when: [0], may: [1], will: [0, 1], how: ['xfirst', 3], who: [2], howmuch: [3], open: [0, 1, 3] },
  breakup: { when: [2], may: [0, 2, 3], will: [0, 1, 3], how: ['xfirst', 1], open: [0, 1, 3] },
  jobchange: { when: [1], may: [0, 2], will: [0, 1, 2], how: ['xfirst', 1, 2], who: [3], where: [3], open: [0, 1, 2] },
  exam: { when: [1], may: [0], will: [0], how: [2, 3], who: [2], howmuch: [2], open: [0, 2, 3] },
  startup: {
    when: [1],
    may: [0, 2],
    will: [0, 3],
    how: ['xfirst'],
    who: [2, 3],
    where: ['xlucky', 'xfill'],
    howmuch: ['xfirst', 0],
    open: [0],
  },
  wealth: {
    when: [1],
    may: [0, 3, 'xinvest', 'xdont'],
    will: [0, 'xinvest'],
    how: ['xfirst', 0, 2],
    howmuch: [0, 2],
    open: [0],
  },
  move: { when: [1], may: [0, 3], will: [0, 3], how: ['xfirst', 3], where: [2], howmuch: [3], open: [0, 3] },
  people: { when: [1], may: [0, 1], will: [0, 2], how: ['xfirst', 1], open: [0, 3] },
};

const LOVE = ['luck-love-today', 'match'];
/**
 * One of the routes is enough for a worry to count as well led.
 */
const LEADS_TO: Record<Concern, string[]> = {
  reunion: LOVE,
  newlove: LOVE,
  marriage: LOVE,
  breakup: LOVE,
  jobchange: ['luck-career-today'],
  exam: ['luck-study-today'],
  startup: ['luck-business-today'],
  wealth: ['luck-money-today'],
  move: ['direction', 'luck-travel-today'],
  people: ['luck-people-today'],
};

/**
 * Rounds to whole percents, so 169 of 200, or 84.5, passes for 85. An empty list gives NaN, which
 * is not at least anything, and the test fails.
 */
const share = (lines: readonly Worry[], held: (line: Worry) => boolean): number =>
  Math.round((100 * lines.filter(held).length) / lines.length);

// `fakePage` must come before the tests call `bindLang`, which writes to the document.
beforeEach(() => {
  freshDevice('2026-12-26');
  fakePage();
});

/** In %. The words were written beside `lines`; `unlearned` tells how they do in the world, so write none for those. */
const LEAST = { lines: 85, unlearned: 70 };
/**
 * The keys of `LEAST` are also the names of the folders. A new key therefore needs a file there
 * for each of the three languages.
 */
const FOLDERS = Object.keys(LEAST) as (keyof typeof LEAST)[];

test.each(FOLDERS.flatMap(folder => (['ko', 'ja'] as const).map(lang => [folder, lang] as const)))(
  'among %s in %s a worry gets an answer to what was asked',
  async (folder, lang) => {
    await bindLang(lang);
    await lazy(() => import('../../public/app/concern/talk.ts')).load();
    const worries = worriesIn(folder, lang);
    const topic = ([line]: Worry) => topicOf(line, wordTexts().CN_WORDS);
    // Three things at once: the line is recognised as its concern, the first match is near enough,
    // and that match is among the fitting answers.
    const isAnswered = (worry: Worry): boolean => {
      const [line, concern, kind] = worry;
      // The match is sought within the concern noted in the list, even if the line itself was
      // taken for another. That is why the topic is compared separately below.
      const { i, score } = cnMatch(cnCalc({ prod: concern }), line)[0]!;
      const fitting = [...(FITS[concern][kind] ?? []), ...(kind === 'when' ? TIMES : [])];
      return topic(worry) === concern && score >= CN_NEAR && fitting.includes(i);
    };
    // `when` is also counted alone. It is part of `answer`, where a poor result could be hidden by
    // the other kinds.
    const figures = {
      concern: share(worries, worry => topic(worry) === worry[1]),
      answer: share(worries, isAnswered),
      when: share(
        worries.filter(([, , kind]) => kind === 'when'),
        isAnswered,
      ),
    };
    console.info(folder, lang, 'worries, in %:', figures);
    // The weakest of the three figures decides; a good one cannot make up for it.
    expect(Math.min(...Object.values(figures))).toBeGreaterThanOrEqual(LEAST[folder]);
  },
);

test.each(FOLDERS)('among %s in English a worry leads to a reading that suits it', async folder => {
  await bindLang('en');
  await lazy(() => import('../../public/app/chat/worries.ts'), catTexts).load();
  // The `#` before and the quotation mark after the route make it match a whole link target.
  // `match` would not be found in a longer route that merely starts with it.
  const leads = share(worriesIn(folder, 'en'), ([line, concern]) =>
    LEADS_TO[concern].some(route => worryReply(line).source.includes(`#${route}"`)),
  );
  console.info(folder, 'en worries that lead somewhere that fits, in %:', leads);
  expect(leads).toBeGreaterThanOrEqual(LEAST[folder]);
});
