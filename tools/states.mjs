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
  kong: { n: 10, log: [{ d: today, k: 'attend', n: 10 }] },
});

const DAY_MS = 86_400_000;
const WRITTEN = {
  ko: [
    '회의가 길어져 점심을 놓쳤다. 대신 퇴근길에 먹은 국수가 맛있었다.',
    '저녁에 강가를 걸었다. 물소리를 듣다 보니 화가 풀렸다.',
  ],
  ja: [
    '会議が長引いて昼食を逃した。帰りに食べたうどんがおいしかった。',
    '夕方、川べりを歩いた。水の音を聞いていたら落ち着いた。',
  ],
  en: [
    'The meeting ran over lunch, but the noodles on the way home were good.',
    'Walked along the river until I was no longer angry.',
  ],
};

/** What five years of daily use leave behind: two entries a day in the journal, and each record by day as full as it gets. */
function fiveYears(lang, today) {
  const at = Date.parse(today);
  const days = Array.from({ length: 1_826 }, (_, i) => new Date(at - i * DAY_MS).toISOString().slice(0, 10)).reverse();
  const byDay = (kept, entry) => Object.fromEntries(days.slice(-kept).map((day, i) => [day, entry(i)]));
  const snap = i => ({ score: 55 + (i % 40), level: ['caution', 'normal', 'good'][i % 3], god: 'siksin' });
  const entry = (date, i, part) => ({
    ...{ id: `${i}.${part}`, pid: 'p1', date, kind: 'event', cat: part ? 'total' : 'career' },
    ...{
      mood: ['good', 'soso', 'hard'][i % 3],
      text: WRITTEN[lang][part],
      snap: snap(i),
      at: at - (1_825 - i) * DAY_MS + part,
    },
  });
  const done = { brief: 1, visit: 1, fortune: 1, mission: 1, journal: 1, check: 1, 'card-am': 1, 'card-pm': 1 };
  return {
    visits: days.slice(-90),
    visitsBefore: days.length - 90,
    journal: days.flatMap((day, i) => [entry(day, i, 0), entry(day, i, 1)]),
    game: {
      xp: 100_000,
      days: byDay(60, () => done),
      cnt: { mission: 1_826, cards: 3_652 },
      badges: ['first'],
      once: [],
    },
    hits: byDay(400, i => ({ v: i % 3, s: 55 + (i % 40), g: 'siksin', at })),
    fairy: {
      pick: 'nuri',
      love: { nuri: 999 },
      met: ['nuri'],
      mood: byDay(60, i => ({ v: i % 5, t: WRITTEN[lang][1] })),
    },
    tarot5: byDay(30, i => ({ theme: 'total', picks: [0, 1, 2, 3, 4].map(card => [(card + i) % 22, i % 2]) })),
  };
}

/**
 * `new` knows nobody yet, `usual` has one person, `bought` three and every report, and with `long` that one person has come
 * every day for five years. `today` is a date such as "2026-10-21".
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
  long: (lang, today) => ({ ...STATES.usual(lang, today), ...fiveYears(lang, today) }),
};
