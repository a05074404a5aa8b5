/*
 * Holds the Japanese texts of the home screen, its mascot, fairies and menu entries. They reach
 * the screens through ja.ts, whose exports pack lays over English and Korean. A key left out of a
 * record therefore falls back to those languages, while an array replaces the lower one whole and
 * must be complete.
 */
import type * as ko from './ko.ts';

/**
 * Each entry of cats is a pair, name first and description second.
 */
export const MASCOT: typeof ko.MASCOT = {
  name: 'Velmo',
  tag: '水晶玉の占い猫',
  cats: {
    cheese: ['チーズにゃん', 'おひさまみたいな応援係'],
    kkamang: ['クロにゃん', '夜空を読む猫'],
    samsaek: ['ミケにゃん', '福を呼ぶ三毛猫'],
    gureum: ['くもにゃん', 'のんびり雲の猫'],
  },
  homeTap: 'Velmoとおしゃべり',
  hint: 'タップで話す',
  menuLabel: 'Velmoとおしゃべり',
  menuT: '見たいものを言えば、そこまで案内します',
};

/**
 * STAGES runs from youngest to fully grown, so its order carries meaning.
 */
export const FAIRIES = {
  names: {
    chorong: 'チョロン',
    harang: 'ハラン',
    nuri: 'ヌリ',
    eunbi: 'ウンビ',
    ara: 'アラ',
    daon: 'ダオン',
    chaeni: 'チェニ',
    tori: 'トリ',
    seola: 'ソラ',
    mir: 'ミル',
  },
  STAGES: ['赤ちゃん妖精', 'ちび妖精', '守護妖精', '伝説の妖精'],
  menuSub: '毎日のお世話で育ちます',
  homeNone: '🧚 わたしの守護妖精に会う',
  homeMeet: '🧚 妖精に会う',
  homeTap: 'タップしてお世話',
} satisfies typeof ko.FAIRIES;

export const BGM = {
  label: 'BGM',
  on: '🎵 BGMをオンにしました',
  off: '🔇 BGMをオフにしました',
} satisfies typeof ko.BGM;

export const HOME = { hi: n => `こんにちは、${n}さん` } satisfies typeof ko.HOME;

/**
 * acc expects a whole percentage, not a fraction: 80 gives 「80%入力ずみ」. The keys of need name the
 * missing detail that each hint asks for.
 */
export const HOME2 = {
  infoT: 'わたしの情報',
  acc: percent => `${percent}%入力ずみ`,
  edit: '直す',
  steps: ['名前・性別', '生年月日', '生まれた時刻', '生まれた場所', '気になる運'],
  need: {
    time: '生まれた時刻がわかると、時柱とアセンダントも出せます',
    city: '生まれた場所がわかると、時刻をより正確に直せます',
    interest: '気になる運を選ぶと、その占いが先に並びます',
  },
  needBtn: '足りない情報を入れる',
  done: 'すべて入力ずみ。自分に合わせて占っています',
  add: '家族・友だちを追加',
  people: n => `保存した人 ${n}人`,
  lock: '情報は、このスマホの中だけに保存します',
  startT: '命式も星の地図も、\n1分で開きます',
  startSub: '名前と生年月日だけで、今日と今年の運勢、命式の八字、ホロスコープがすぐ見られます',
  startBtn: '自分の情報を入れて見る',
  startNote: 'いまは、サンプルのさくらさんを表示しています',
} satisfies typeof ko.HOME2;

export const HOME3 = {
  fortuneT: '今日の運勢',
  more: '今日の運勢をくわしく見る',
  total: '総合運',
  money: '金運',
  love: '恋愛運',
  career: '仕事運',
  quick: 'すぐ占う',
  all: 'すべて見る',
  q: {
    today: '今日の運勢',
    saju: '四柱推命',
    tarot: 'タロット',
    astro: '占星術',
    tti: '干支占い',
    money: '金運',
    love: '恋愛運',
    career: '仕事運',
    match: '相性',
    reading: '人相・手相を見る',
  },
  bell: {
    title: '今日のお知らせ',
    fortune: score => `今日の運勢が届きました・${score}点`,
    tarot: '星あかりのタロット館',
    tarotNew: '今日のカードが5枚、伏せてあります',
    tarotDone: '今日のカードをもう一度見られます',
    mission: '今日のミッション',
    notify: '吉日のお知らせ',
    notifySub: 'これから30日の吉日を、その日の朝にお知らせします',
  },
} satisfies typeof ko.HOME3;

/**
 * The arrays are read by position, title first. tarot then has the line for before the draw and
 * the one for after it. In natal, the no-break spaces keep 太陽 and 月 on the same line as their
 * signs.
 */
export const HOME5 = {
  orderBtn: 'メニューの並びを変える',
  orderT: 'メニューの並びを変える',
  orderSub: '▲ ▼ で場所を入れ替えます。並びはこの端末に保存されます。',
  orderReset: '最初の並びに戻す',
  orderDone: '完了',
  natal: ['西洋占星術・ホロスコープ', (sun, moon) => `太陽\u00a0${sun}・月\u00a0${moon} — わたしの星の地図を見る`],
  tti: ['干支占い', (animal, stars) => `${animal} 今日 ${stars}`],
  tarot: ['星あかりのタロット館', '今日のカードを5枚引く', '今日のカードをもう一度見る'],
  ask: ['いまの悩みをひとこと', 'イエス・ノーですぐにお答えします'],
  naming: ['名前・ニックネーム・英語名・ペットの名前', '✍️ 命式に合う名前をつけてみる'],
} satisfies typeof ko.HOME5;

export const GROUP: typeof ko.GROUP = {
  title: 'グループ相性マップ',
  menuSub: 'わたしたちのグループ、だれとだれが合う？',
};
/**
 * Carries menu text only. ja_gift.ts exports another GIFT with a different shape, so the two can't
 * both be re-exported from ja.ts under this name.
 */
export const GIFT: typeof ko.GIFT = {
  menuT: '親孝行ギフト',
  menuSub: 'ご両親に、来年の運勢鑑定書をプレゼント',
  menuSubDated: 'ご両親に、2027年の運勢鑑定書をプレゼント',
};
export const INV: typeof ko.INV = { makeT: '友だちと相性を見る', makeBtn: '相性の招待状を送る' };
