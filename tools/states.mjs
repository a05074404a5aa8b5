// States to open the app in, as it would have stored them itself.

const BIRTH = { gender: 'f', calendar: 'solar', leap: false, timeUnknown: false };
const MINA = { ...BIRTH, id: 'p1', rel: 'me', y: 1989, m: 12, d: 3, h: 21, mi: 30, interest: 'love' };
const PARTNER = { ...BIRTH, id: 'p2', rel: 'family', gender: 'm', y: 1987, m: 5, d: 21, h: 7, mi: 10 };
const FRIEND = { ...BIRTH, id: 'p3', rel: 'friend', y: 1991, m: 8, d: 14, h: 13, mi: 0 };

const PLACES = { ko: 'kr11140', ja: 'jp13', en: 'newyork' };
const NAMES = { ko: ['미나', '준호', '서연'], ja: ['さくら', '健太', '美咲'], en: ['Alex', 'Sam', 'Julia'] };

/** With a partner, where the report takes one. */
const SOLD = {
  ...{ reunion: 1, newlove: 0, marriage: 1, breakup: 1, jobchange: 0, exam: 0, startup: 0, wealth: 0, move: 0 },
  ...{ people: 1, match: 1, newyear: 0 },
};

/** Every report that is sold alone, and the all-in-one, each under its own name: `mine-exam`, `mine-all.astro`. */
function orders(at) {
  const order = { who: 'p1', email: 'mina@example.com', amount: 29_900, at, opened: at };
  const partnerOf = prod => (SOLD[prod] ? 'p2' : null);
  const alone = Object.keys(SOLD).map(prod => ({ ...order, orderId: prod, prod, partnerId: partnerOf(prod) }));
  const sub = Object.fromEntries(Object.keys(SOLD).map(prod => [prod, { partnerId: partnerOf(prod) }]));
  return [{ ...order, orderId: 'all', prod: 'all', partnerId: null, partners: ['S1987-5-21m'], sub }, ...alone];
}

/** Today's greetings and the tours have been seen, so that no layer lies over the screen. */
const greeted = today => ({
  visits: [today],
  appIntro: today,
  t5intro: today,
  coach: { home: 1, saju: 1 },
  game: {
    xp: 10,
    days: { [today]: { brief: 1, visit: 1 } },
    cnt: { mission: 0, cards: 0 },
    badges: ['first'],
    once: [],
  },
});

/**
 * `new` knows nobody yet, `usual` has one person, `bought` three and every report. `today` is a date such as
 * "2026-10-21".
 * @type {Record<string, (lang: string, today: string) => object>}
 */
export const STATES = {
  new: (lang, today) => ({ ...greeted(today), lang }),
  usual: (lang, today) => ({
    ...greeted(today),
    lang,
    people: [{ ...MINA, name: NAMES[lang][0], city: PLACES[lang] }],
    active: 'p1',
  }),
  bought: (lang, today) => ({
    ...STATES.usual(lang, today),
    people: [MINA, PARTNER, FRIEND].map((one, i) => ({ ...one, name: NAMES[lang][i], city: PLACES[lang] })),
    orders: orders(Date.parse(today)),
  }),
};
