/*
 * Checks the tarot tables of three languages against one deck, whose card numbers are the
 * positions in each table. The tables are loaded and merged per language before any case is
 * registered. Cases on order and symbols read them directly, while those on length and repetition
 * go through one flat list of texts with their kinds. Expected values stand here as constants, so
 * a card that moves in one table no longer agrees with them.
 */
import { describe, expect, test } from 'vitest';
import type { LineTheme } from '../../public/lang/tarot.ts';

const LANGS = ['ko', 'ja', 'en'] as const;
type Lang = (typeof LANGS)[number];

/**
 * Japanese and English take their type from the Korean files. Object.assign over dynamic imports
 * gives `any`, so the compiler does not compare them; the cases below must.
 */
type Tables = typeof import('../../public/lang/ko_tarot.ts') &
  typeof import('../../public/lang/ko_tarot_cards.ts') &
  typeof import('../../public/lang/ko_tarot_themes.ts') &
  typeof import('../../public/lang/ko_tarot_deep.ts') &
  typeof import('../../public/lang/ko_tarot_art.ts');

async function tablesOf(lang: Lang): Promise<Tables> {
  const files = ['', '_cards', '_themes', '_deep', '_art'].map(
    part => import(`../../public/lang/${lang}_tarot${part}.ts`),
  );
  // The five modules become one object; if two exported the same name, the later file would win.
  return Object.assign({}, ...(await Promise.all(files)));
}

/**
 * Loaded at the top level, because the describe callback below reads the tables while cases are
 * being collected and cannot wait for a promise.
 */
const PACKS = { ko: await tablesOf('ko'), ja: await tablesOf('ja'), en: await tablesOf('en') };

/**
 * Gives positions rather than entries, so a failure names the cards: for ['a', 'b', 'a'] and a
 * test for 'a' it returns [0, 2].
 */
const numbersOf = <T>(list: readonly T[], has: (entry: T) => boolean): number[] =>
  list.flatMap((entry, card) => (has(entry) ? [card] : []));

const THEMES = 'total month love reunion marriage money business career study people family move'.split(' ');

/** The Golden Dawn's attributions, with the outer planets beside its three elements. */
const STARS = {
  ko: '공기 · 천왕성,수성,달,금성,양자리,황소자리,쌍둥이자리,게자리,사자자리,처녀자리,목성,천칭자리,물 · 해왕성,전갈자리,사수자리,염소자리,화성,물병자리,물고기자리,태양,불 · 명왕성,토성',
  ja: '風・天王星,水星,月,金星,牡羊座,牡牛座,双子座,蟹座,獅子座,乙女座,木星,天秤座,水・海王星,蠍座,射手座,山羊座,火星,水瓶座,魚座,太陽,火・冥王星,土星',
  en: 'Air · Uranus,Mercury,Moon,Venus,Aries,Taurus,Gemini,Cancer,Leo,Virgo,Jupiter,Libra,Water · Neptune,Scorpio,Sagittarius,Capricorn,Mars,Aquarius,Pisces,Sun,Fire · Pluto,Saturn',
};

/** No, not yet, yes. */
const VERDICTS = { ko: ['아니요', '아직', '예'], ja: ['ノー', 'まだ', 'イエス'], en: ['No', 'Not yet', 'Yes'] };
/**
 * One level per card, as a position in VERDICTS: card 0 has 2, yes, and card 15 has 0, no.
 */
const LEVELS = [2, 2, 1, 2, 2, 2, 2, 2, 2, 1, 2, 2, 1, 1, 2, 0, 0, 2, 1, 2, 2, 2];
const JUSTICE = 11;
const DEATH = 13;

/** The fewest and the most characters of each kind of text. */
const LENGTHS: Record<Lang, Record<string, [number, number]>> = {
  ko: {
    keywords: [6, 13],
    advice: [13, 33],
    up: [30, 49],
    rvKeywords: [5, 14],
    rv: [22, 44],
    love: [14, 25],
    money: [15, 27],
    career: [15, 26],
    people: [14, 22],
    myth: [21, 47],
    line: [19, 40],
    question: [8, 22],
    hidden: [51, 92],
    symbol: [3, 20],
    meaning: [5, 30],
    up2: [47, 64],
    rv2: [39, 56],
    q: [20, 34],
    act: [20, 34],
    num: [13, 24],
    yn: [7, 18],
    who: [34, 52],
    gaze: [21, 45],
    hold: [19, 54],
    marks: [40, 74],
    read: [79, 111],
  },
  ja: {
    up: [29, 50],
    rv: [25, 48],
    love: [11, 29],
    money: [11, 29],
    career: [11, 29],
    people: [11, 29],
    myth: [16, 45],
    line: [15, 43],
    question: [8, 19],
    hidden: [50, 75],
    symbol: [1, 17],
    meaning: [3, 32],
    up2: [42, 69],
    rv2: [38, 59],
    q: [18, 35],
    act: [20, 34],
    num: [11, 24],
    yn: [10, 21],
    who: [30, 47],
    gaze: [19, 46],
    hold: [17, 44],
    marks: [34, 61],
    read: [70, 107],
  },
  en: {
    up: [59, 102],
    rv: [44, 89],
    love: [27, 71],
    money: [27, 71],
    career: [27, 71],
    people: [27, 71],
    myth: [33, 98],
    who: [58, 121],
    gaze: [41, 113],
    hold: [38, 105],
    marks: [79, 139],
    read: [166, 269],
  },
};

/** Every text of the tables with its kind. */
function textsOf({ TAROT, CARDS5, GODS5, DEEP5, ART5, T5CAT }: Tables): [kind: string, text: string][] {
  // `rv` is a pair of keywords and text. Both are set after the spread, so that the text replaces
  // the pair and each half is measured under its own kind.
  const records: Record<string, string>[] = [
    ...TAROT.cards.map(([, , keywords, advice]) => ({ keywords, advice })),
    ...CARDS5.map(card => ({ ...card, rvKeywords: card.rv[0], rv: card.rv[1] })),
    ...GODS5.map(([, myth]) => ({ myth })),
    ...DEEP5.flatMap(({ sym, ...deep }) => [deep, ...sym.map(([symbol, meaning]) => ({ symbol, meaning }))]),
    ...ART5.map(art => ({ ...art })),
    ...Object.values(T5CAT.lines).flatMap(lines => lines.map(line => ({ line }))),
    ...Object.values(T5CAT.q).flatMap(questions => questions.map(question => ({ question }))),
  ];
  return records.flatMap(record => Object.entries(record));
}

describe.each(LANGS)('the tarot in %s', lang => {
  const { TAROT, CARDS5, GODS5, DEEP5, ART5, T5CAT } = PACKS[lang];
  const texts = textsOf(PACKS[lang]);

  test('keeps the order of the 1909 deck, with its correspondences', () => {
    // The article is dropped before comparing. Strength stands at 8 and Justice at 11 in this
    // order, and the constants above depend on that.
    expect(TAROT.cards.map(([, english]) => english.replace('The ', '')).join()).toBe(
      'Fool,Magician,High Priestess,Empress,Emperor,Hierophant,Lovers,Chariot,Strength,Hermit,Wheel of Fortune,Justice,Hanged Man,Death,Temperance,Devil,Tower,Star,Moon,Sun,Judgement,World',
    );
    expect(DEEP5.map(({ star }) => star).join()).toBe(STARS[lang]);
    // Each number text must begin with the card's own position, as in "0 — " for the first.
    expect(DEEP5.filter(({ num }, card) => !num.startsWith(`${card} — `))).toEqual([]);
  });

  test('answers yes or no as the question card does', () => {
    const said = DEEP5.map(({ yn }) => VERDICTS[lang].indexOf(yn.split(' — ')[0]!));
    // The verdict is what stands before the dash. Justice and Death do not open with a plain
    // verdict, so indexOf gives -1 for them, whatever their level.
    expect(said).toEqual(LEVELS.map((level, card) => (card === JUSTICE || card === DEATH ? -1 : level)));
    // Justice has its yes at the end instead; the flag i lets English write it small within the
    // sentence.
    expect(DEEP5[JUSTICE].yn).toMatch(new RegExp(`${VERDICTS[lang][2]}$`, 'i'));
  });

  test('joins keywords so that they split into the right chips', () => {
    // Japanese joins keywords with a bare ・, the others with a spaced dot. A card without the
    // separator has one keyword and yields one chip.
    const single = (keywords: string) => !keywords.includes(lang === 'ja' ? '・' : ' · ');
    expect(numbersOf(TAROT.cards, card => single(card[2]))).toEqual([9, 10, 13, 16]);
    expect(numbersOf(CARDS5, card => single(card.rv[0]))).toEqual([10, 11, 16, 17, 18, 19, 21]);
  });

  test('says of Death that it is no bad sign', () => {
    // The text must close with a bracket that holds the word for bad, followed by the full stop.
    for (const text of [TAROT.cards[DEATH][3], CARDS5[DEATH].up])
      expect(text).toMatch(/[(（].*(나쁜|悪い|bad).*[)）][.。]$/);
  });

  test('names the deity of each card in its picture', () => {
    expect(ART5.filter(({ who }, card) => !who.includes(GODS5[card]![0]))).toEqual([]);
  });

  test('has questions and lines for the themes on offer, and names and notes for those of any language', () => {
    const offered = lang === 'en' ? ['total', 'love', 'money', 'career', 'people'] : THEMES;
    expect(T5CAT.keys).toEqual(offered);
    expect(T5CAT.keys.map(key => T5CAT.q[key]?.length)).toEqual(
      offered.map(key => (key === 'love' && lang !== 'en' ? 4 : 3)),
    );
    // A theme takes its text either from a field of each card, as love does, or from lines of its
    // own, as month does. Only total has neither.
    expect(T5CAT.keys.filter(key => !(key in CARDS5[0]) && !T5CAT.lines[key as LineTheme])).toEqual(['total']);
    // Names cover the twelve themes in order even in English, which offers five.
    expect(Object.keys(T5CAT.names)).toEqual(THEMES);
    expect(Object.keys(T5CAT.note).sort()).toEqual(['business', 'money', 'move', 'study']);
  });

  test('keeps every text to its length', () => {
    const unfit = texts.filter(([kind, { length }]) => {
      // Kinds without limits of their own, such as the Japanese keywords, may run from 1 to 200
      // characters.
      const [fewest, most] = LENGTHS[lang][kind] ?? [1, 200];
      return length < fewest || length > most;
    });
    expect(unfit.map(([kind, text]) => `${kind} ${text.length}: ${text}`)).toEqual([]);
  });

  test('reads no sentence twice', () => {
    // A sentence runs from the first non-space character to the next stop. Texts without a stop,
    // such as keywords, yield none and may therefore repeat.
    const sentences = texts.flatMap(([, text]) => text.match(/\S.*?[.?。？]/g) ?? []);
    expect(sentences.length).toBeGreaterThan(600);
    expect(sentences.filter((sentence, i) => sentences.indexOf(sentence) !== i)).toEqual([]);
  });
});
