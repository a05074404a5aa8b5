/*
 * Provides the English text that explains a chart in the premium report: the cover, the reading
 * guide, the eight positions, the ten gods and the five elements. Fixed passages sit next to
 * functions that build one line from chart values, and the reading helper gives a character the
 * same form wherever those functions print one. The day master texts and the everyday element tips
 * come from TEMPER, so a change there shows up here. Nothing is computed about the chart itself;
 * counts, names and characters arrive as arguments.
 */
import { TEMPER } from './en_temper.ts';
import type * as ko from './ko_premium1.ts';

/**
 * Puts a character before its pronunciation, so “甲” and “Gap” give “甲 (Gap)”. cellLine and dmT
 * call it directly, and P1 also exposes it as a member, which keeps the format in one place.
 */
const reading = (hj: string, rd: string): string => `${hj} (${rd})`;

/**
 * The annotation makes a missing or extra key a compile error, but it can't check the order inside
 * the lists, which carries meaning. EL runs wood, fire, earth, metal, water, and its entries take
 * FILL[0] to FILL[4] by fixed index, so reordering EL means keeping each index with its element.
 * GOD runs from the equal and the rival through skill, wealth and authority to the two kinds of
 * learning, the same sequence as MG in P2.
 */
export const P1: typeof ko.P1 = {
  stop: '. ',
  reading,
  // Adds the curly quotes itself, so the words passed in should come without any.
  quoted: words => `“${words}”`,
  // The year is a parameter here, while many passages in P2 name 2027 outright. A cover for
  // another year therefore needs new texts there as well.
  cover: y => `${y} Premium Four Pillars Reading`,
  coverSub: 'Your inborn self · The course of a lifetime · Twelve months of one year',
  guideT: 'How to read this report',
  guide: [
    [
      'Four pillars, eight characters (四柱八字)',
      'Your year, month, day, and hour of birth each make a pillar of two characters. Koreans call the method saju, and in Chinese it’s BaZi. Its years and months turn with the sun, so a year begins in early February.',
    ],
    [
      'Stems and branches (天干 · 地支)',
      'The top of a pillar is one of ten heavenly stems, and shows what you aim at. The bottom is one of twelve earthly branches, the zodiac animals, and shows the ground you stand on.',
    ],
    [
      'Day master (日干)',
      'The stem of your birth day is the character that stands for you. Every other character, and every passing year, is read by how it treats this one.',
    ],
    [
      'Five elements (五行)',
      'Each character is wood, fire, earth, metal, or water. They feed and check one another in a cycle, so how they fit matters more than how many you have.',
    ],
    [
      'Ten gods (十神)',
      'These are the ten ways a character can relate to your day master. The same fire is money to one person and honor to another. A branch counts as the main stem hidden in it. Some of the old names sound fierce, but none is bad in itself.',
    ],
    [
      'Luck pillars and yearly luck (大運 · 歲運)',
      'A new pair of characters arrives every ten years, and another every year. Good and careful times come from the way they meet your own eight.',
    ],
  ],
  guideNote:
    'Think of your chart as a weather map. A forecast of rain decides nothing about your day, except that you’ll be glad of the umbrella.',
  POS: {
    'year-stem': ['Year stem (年干)', 'Your family roots and the first impression you make'],
    'year-branch': ['Year branch (年支)', 'Your zodiac animal and the surroundings of your childhood'],
    'month-stem': ['Month stem (月干)', 'The abilities the world sees, and your parents and siblings'],
    'month-branch': ['Month branch (月支)', 'Your birth season and inborn ground, the strongest position in the chart'],
    'day-stem': ['Day stem (日干)', 'This is you'],
    'day-branch': ['Day branch (日支)', 'Your private heart, your spouse, and your home'],
    'hour-stem': ['Hour stem (時干)', 'The dreams you raise, and children and those who come after you'],
    'hour-branch': ['Hour branch (時支)', 'Your later years and what you finally harvest'],
  },
  // Returns four pieces that carry their own spaces and punctuation, so they join with nothing
  // between them; the god's name is a piece of its own and can be shown differently from the rest.
  // For the year stem with 甲, Gap, Wood and yang, the first two read “Year stem (年干) 甲 (Gap)” and
  // “ — Your family roots and the first impression you make. It’s yang wood, which for you is ”.
  // The element is lowercased here but yy is not, so yy must arrive ready for mid-sentence. No
  // period follows gl, so it must bring its own.
  cellLine: (pos, hj, rd, el, yy, god, gl) => [
    `${pos[0]} ${reading(hj, rd)}`,
    ` — ${pos[1]}. It’s ${yy} ${el.toLowerCase()}, which for you is `,
    god,
    `. ${gl}`,
  ],
  me: 'All the other characters are read in relation to it. The next section describes it in depth.',
  noHour:
    'Without a birth time, this report reads six characters of the eight. What it later calls scarce or missing could lie in your hour pillar.',
  GOD: [
    [
      'Energy like your own — friends, colleagues, siblings',
      'It lets you stand without leaning, and brings luck through equals.',
    ],
    [
      'Energy that competes with you — rivalry, boldness',
      'A good opponent sharpens you, and agreeing on who gets what keeps your friends.',
    ],
    ['Creating for the joy of it — talent, good living', 'It keeps you at what you love until the skill pays its way.'],
    [
      'Breaking the mold — eloquence, ideas',
      'You see what needs fixing first, and get credit when you put it as a proposal.',
    ],
    ['Wealth on the move — chances, business, activity', 'It gives you the wide view, and openings come with legwork.'],
    ['Wealth that piles up — diligence, thrift', 'Little of your effort is wasted, and your credit grows with time.'],
    [
      'Pressure that trains you — challenge, responsibility',
      'It keeps you from backing down, and turns hard tests into authority.',
    ],
    [
      'Order that sets you straight — career, honor',
      'You keep to promises and procedures, so people trust you with a post.',
    ],
    [
      'Unusual learning — intuition, special skills',
      'It draws you to subjects others skip, and your expertise grows there.',
    ],
    [
      'Help that raises you — study, elders, documents',
      'Teachers turn up when needed, and what you learn becomes a credential.',
    ],
  ],
  DM: TEMPER.DM,
  // Shows the day master's character through reading, so Alex with 甲 and Gap gives “Inborn nature:
  // Alex is “甲 (Gap)””.
  dmT: (nm, hj, rd) => `Inborn nature: ${nm} is “${reading(hj, rd)}”`,
  strengthsT: 'Your strengths',
  growthT: 'Ways to grow',
  othersT: 'How others see you',
  stressT: 'What wears you out',
  rechargeT: 'What restores you',
  EL: [
    {
      nature: 'Wood reaches upward — beginnings, growth, kindness',
      many: 'With plenty of it, you never run out of plans, and you love seeing people and projects grow. But trees in a crowded wood stay thin. Finish one old thing for each new one you take on, and your ambition leaves results behind.',
      few: 'With little of it, you’re better at improving what exists than at taking the first step. Don’t wait to feel ready. Set a start date, and always have one new thing you’re learning.',
      fill: TEMPER.FILL[0],
      body: 'Tradition says that a chart low in wood does best when tension isn’t left to set. After a frustrating day, walk part of the way home, and stretch your sides and legs before bed.',
    },
    {
      nature: 'Fire spreads and shines — passion, expression, courtesy',
      many: 'With plenty of it, a thought becomes word and deed at once, and you’re noticed wherever you go. The risk is burning through everything in one go. Sleep on what you decide in the heat, and it will drive you all the way to the end.',
      few: 'With little of it, you’re calm and hard to sweep away, but neither your successes nor your affection show much. Chances come late to those who wait to be noticed. Say hello first and show your work.',
      fill: TEMPER.FILL[1],
      body: 'A chart low in fire is said to draw its energy from light and warmth. Open the curtains as soon as you’re up, and put company on the calendar during gray weeks.',
    },
    {
      nature: 'Earth holds the center — stability, tolerance, trust',
      many: 'With plenty of it, you’re hard to shake, and people hand you their work and their secrets. You can stay in a familiar spot past the time to move. Turn the soil by changing one routine each season, and opportunities will take root.',
      few: 'With little of it, you travel light, but what you gain has nowhere to pile up. Keep a few things that never change: a regular café, an old circle of friends, an account you don’t touch. They become your ground.',
      fill: TEMPER.FILL[2],
      body: 'In the old reading, a chart low in earth takes its strength from regular days. Get up at about the same time on days off, and keep late snacks light.',
    },
    {
      nature: 'Metal gathers and hardens — resolve, principle, loyalty',
      many: 'With plenty of it, your standards are clear and you finish things cleanly. You judge yourself and those nearest you most strictly. Keep only the few rules that matter, and strictness turns into trust.',
      few: 'With little of it, you’re easygoing and free of sharp edges, but you put off refusals and endings. When you start something, write down when it’s due and what would make you stop. Every bit of pruning builds this element.',
      fill: TEMPER.FILL[3],
      body: 'A chart low in metal is thought to need a clear line between work and rest. Pick a time when the day is done, and put the work out of sight after it.',
    },
    {
      nature: 'Water flows and sinks in — wisdom, flexibility, rest',
      many: 'With plenty of it, you think deeply and change course with ease. Thoughts that only circle inside go stale and turn to worry. Give them a channel by writing or talking, and people will come to you for that depth.',
      few: 'With little of it, you act without calculating and seldom stop to look back. Before anything big, book some quiet time alone. Reading, listening, and resting are the springs of this element.',
      fill: TEMPER.FILL[4],
      body: 'Tradition holds that a chart low in water refills in stillness. Turn off screens 30 minutes before bed, and leave half a day unplanned after a busy week.',
    },
  ],
  elT: 'Your five elements and their strength',
  // The count is printed after the name, as in “Most plentiful: Wood ×3”. Choosing between tied
  // elements has to happen before the call.
  elMost: (e, n) => `Most plentiful: ${e} ×${n}`,
  // A zero count is a normal value here and prints as “×0”, which marks an element absent from the
  // characters that were read.
  elLeast: (e, n) => `Scarcest: ${e} ×${n}`,
  // Heads the suggestions whose row labels are in fillRows; the element name ends the title, so no
  // punctuation should follow it.
  fillT: e => `Everyday ways to build ${e}`,
  fillRows: { color: 'Color', food: 'Food', place: 'Place', habit: 'Habit' },
  bodyT: 'Wellbeing habits (for reference)',
};
