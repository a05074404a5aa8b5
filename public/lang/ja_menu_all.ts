/*
 * Gives the labels, groups and preparation texts that a Japanese list of all readings needs,
 * without the related-word strings of ja_menu.ts. The groups hold feature keys rather than labels,
 * so showing one means looking up each key in a label table. Labels for keys such as `today` or
 * `learn` aren't among the tables here and have to come from elsewhere. The wording repeats that
 * of ja_menu.ts, so a change of text has to be made in both to keep them equal.
 */
import type * as ko from './ko.ts';

/**
 * Must stay above `SOON`, which reads five of these labels while the module loads. The zero-width
 * spaces mark places where a narrow layout may break the word.
 */
export const MENU_MORE = {
  kaiun: '開運日カレンダー',
  tenchu: '天中殺',
  kyusei: '九星気学・吉方位',
  samjae: '三災（サムジェ）',
  direction: '引っ越しの方位',
  sonday: '韓国の引っ越し吉日',
  big3: 'わたしの3つの星座',
  starmatch: '星座の相性',
  name: '名前うらない',
  namematch: '名前の相性',
  naming: '名前・ニックネームづくり',
  iching: '今日の易',
  tarot: '今日のタロット',
  dream: '夢占い',
  bio: 'バイオリズム',
  lifenum: 'ライフパス\u200bナンバー',
  tojeong: '土亭秘訣\u200b（トジョン\u200bビギョル）',
  dangsaju: '唐四柱',
  jami: '紫微斗数',
  face: '人相・手相',
  rpt_newyear: '新年運勢 PDF',
  rpt_match: '相性 PDF',
  all: 'すべての占い',
} satisfies typeof ko.MENU_MORE;

export const MENU_TAROT = { tarot5: '星あかりのタロット館' } satisfies typeof ko.MENU_TAROT;

export const MENU_TTI = {
  lucky: '今日のラッキー\u200bルーレット',
  zodiac: '十二支コレクション',
} satisfies typeof ko.MENU_TTI;

/**
 * Read by `SOON_ASTRO` for its titles, so it has to be declared before that table.
 */
export const MENU_ASTRO = {
  natal: 'ホロスコープ',
  transit: '惑星の動きで見る月間運勢',
  astroyear: '今年の星の流れ',
  synastry: '星の相性くらべ',
  astroai: 'AI占星術師に相談',
  astromission: '毎日の星座ミッション',
} satisfies typeof ko.MENU_ASTRO;

export const MENU_ASK = { ask: 'いまの悩みをひとこと' } satisfies typeof ko.MENU_ASK;

/**
 * The order of the groups, and of the keys inside them, is the order of the list. A key may stand
 * in several groups: `calendar` is in three, and `starmatch` and `namematch` are each in two. Code
 * that counts features or builds a list without repeats must therefore remove duplicates.
 * `friends` and `all` have labels but belong to no group. The annotation gives the constant the
 * Korean type, so the literal texts aren't kept in its type.
 */
export const ALL_GROUPS: typeof ko.ALL_GROUPS = [
  { title: '日本の暦・開運', keys: ['kaiun', 'tenchu', 'kyusei', 'calendar'] },
  { title: '毎日のぞく場所', keys: ['destiny', 'cards3', 'journal', 'level'] },
  { title: '四柱推命を学ぶ', keys: ['learn', 'saju', 'oheng', 'calendar'] },
  { title: 'わたしの人生の流れ', keys: ['lifegraph', 'timemachine', 'turning'] },
  {
    title: '生年月日で見る四柱推命',
    keys: [
      'today',
      'tomorrow',
      'month',
      'year',
      'saju',
      'oheng',
      'love',
      'money',
      'business',
      'career',
      'study',
      'people',
      'family',
      'travel',
      'condition',
      'calendar',
      'tojeong',
      'dangsaju',
      'jami',
    ],
  },
  { title: '干支で見る運', keys: ['tti', 'lucky', 'zodiac', 'samjae', 'direction', 'sonday'] },
  {
    title: '西洋占星術・星座',
    keys: ['natal', 'star', 'big3', 'starmatch', 'synastry', 'transit', 'astroyear', 'astromission', 'astroai'],
  },
  { title: '名前で見る運', keys: ['name', 'namematch', 'naming'] },
  { title: '相性', keys: ['match', 'starmatch', 'namematch'] },
  { title: '易・カード・夢', keys: ['ask', 'tarot5', 'tarot', 'iching', 'dream'] },
  { title: 'お楽しみ', keys: ['bio', 'lifenum', 'face'] },
  { title: 'プレミアム鑑定書（PDF）', keys: ['rpt_newyear', 'rpt_match', 'premium'] },
];

export const ALLP = {
  title: 'すべての占い',
  lead: '占いをひとつ残らず、棚から出して並べました。',
  soon: '準備中',
} satisfies typeof ko.ALLP;

/**
 * Position matters in each entry: title, description, then what is still to be done. Swapping the
 * last two would still compile if both are plain strings, so the order has to be kept by hand.
 */
export const SOON = {
  tojeong: [
    MENU_MORE.tojeong,
    '韓国の家庭で、お正月に開かれてきた占いの本です。旧暦の誕生日で卦を出し、1年と12か月を読み解きます。',
    '卦は144通り。読み解きも、同じ数だけ書き下ろします。',
  ],
  dangsaju: [
    MENU_MORE.dangsaju,
    '生まれた年・月・日・時の星をひとつずつ探し、幼いころから晩年までを絵で並べます。',
    '絵本のように眺める占いなので、絵が1枚ずつ必要です。',
  ],
  jami: [
    MENU_MORE.jami,
    '旧暦の誕生日と生まれた時刻で、12の宮に星を座らせます。どの部屋にどの星が住むかを読む占いです。',
    '星の置き方は流派で違います。どれに従うかを決めてから始めます。',
  ],
  naming: [
    MENU_MORE.naming,
    '命式に足りない気を補う名前を考えます。ニックネームも英語名も、ペットの名前もどうぞ。',
    '候補の名前を、意味と響きの両方で確かめてから開きます。',
  ],
  face: [
    MENU_MORE.face,
    '顔や手のひらを撮ると、線を引きながら、昔から伝わる人相と手相の話をします。',
    '写真はスマホの中だけで調べ、保存も送信もしないように作ります。',
  ],
} satisfies typeof ko.SOON;

export const SOON_ASTRO = {
  transit: [
    MENU_ASTRO.transit,
    'いまの空の惑星が、自分のホロスコープのどこを通っているかを、月ごとに見ます。',
    '惑星の位置は計算ずみ。残るは、毎月ぶんの文章です。',
  ],
  astroyear: [
    MENU_ASTRO.astroyear,
    '歩みの遅い木星と土星を追いかけて、1年の大きな筋を読みます。',
    '12の星座に別々の文章を書くので、少しお時間をください。',
  ],
  synastry: [
    MENU_ASTRO.synastry,
    'ふたりのホロスコープを重ねて、通じ合うところと、ぶつかりやすいところを見ます。',
    '円を2枚重ねても見やすい図が、まだできていません。',
  ],
  astroai: [
    MENU_ASTRO.astroai,
    '自分のホロスコープを広げて、気になることを好きな言葉で聞ける場所です。',
    'でたらめを言わないと確かめてから、お店を開けます。',
  ],
  astromission: [
    MENU_ASTRO.astromission,
    'その日の月がいる星座に合わせて、ちょっとした用事をひとつお渡しします。',
    '同じ用事がすぐ戻ってこないよう、多めに書きためてから始めます。',
  ],
} satisfies typeof ko.SOON_ASTRO;
