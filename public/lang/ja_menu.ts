/*
 * Holds the Japanese menu: a label for each feature, a string of related words for it, the titles
 * of the groups, and the texts for features marked as still in preparation. A feature is known by
 * one key throughout, and that key links its label, its words and its group. No key occurs in two
 * of the label tables, so a bare key is enough to find a label. The tables are split by theme,
 * each checked against the Korean table of the same name. The preparation texts read their titles
 * from the label tables, so those must be declared first.
 */
import type * as ko from './ko.ts';
import { menuGroups } from './menu_groups.ts';

/**
 * The property names are the identifiers shared with the other tables, and only the values are
 * translated. Renaming a property breaks the match with the Korean type and is reported when
 * compiling.
 */
export const MENU = {
  today: '今日の運勢',
  tomorrow: '明日の運勢',
  month: '今月の運勢',
  year: '今年の運勢',
  love: '恋愛運',
  money: '金運',
  business: '事業運',
  career: '仕事運',
  study: '学業運',
  people: '対人運',
  family: '家庭運',
  travel: '移動運',
  condition: 'コンディション運',
  saju: 'わたしの命式',
  oheng: '五行バランス',
  tti: '干支占い',
  star: '星座',
  match: '相性',
  calendar: '万年暦',
  friends: '家族・友だち',
  premium: 'プレミアム',
} satisfies typeof ko.MENU;

/**
 * Each value is one string of words separated by spaces, not an array. It mixes synonyms with kana
 * readings, as in 今日 and きょう, so that a feature can be matched by either spelling. The keys are
 * the same as those of `MENU`.
 */
export const MENU_KEYS = {
  today: '今日 きょう 本日 日運',
  tomorrow: '明日 あした',
  month: '今月 月運 こんげつ',
  year: '今年 新年 年運 来年 ことし',
  love: '恋愛 結婚 恋 愛 異性 恋人 彼氏 彼女 片思い 復縁 婚活',
  money: 'お金 金運 財運 給料 宝くじ 貯金 投資 収入',
  business: '事業 商売 起業 開業 取引 契約 お店 副業',
  career: '仕事 会社 昇進 転職 就職 キャリア',
  study: '勉強 試験 合格 学業 資格 受験',
  people: '人 友だち 人間関係 対人 同僚',
  family: '家族 家 両親 子ども 家庭 夫 妻',
  travel: '旅行 引っ越し 移動 出張',
  condition: '健康 コンディション 疲れ 体力 元気',
  saju: '四柱推命 命式 八字 日干 しちゅうすいめい サジュ',
  oheng: '五行 木 火 土 金 水 気',
  tti: '干支 えと 十二支 動物',
  star: '星座 黄道 ほし 占星術',
  match: '相性 カップル 恋人 パートナー',
  calendar: '暦 カレンダー 旧暦 節気 吉日 万年暦 こよみ',
  friends: '家族 友だち 保存 人',
  premium: '新年運勢 大運 精密 有料 鑑定書',
} satisfies typeof ko.MENU_KEYS;

export const MENU_DAILY = {
  learn: '四柱推命の基礎講座',
  destiny: '運命ごよみ',
  cards3: '朝昼夜の運命カード',
  journal: '運命の記録帳',
  level: '運命レベル',
} satisfies typeof ko.MENU_DAILY;

export const MENU_KEYS_DAILY = {
  learn:
    '基礎講座 入門 初心者 習いたい 学びたい 用語 天干 地支 五行 陰陽 通変星 十神 比肩 劫財 食神 傷官 偏財 正財 偏官 正官 偏印 印綬 日干 蔵干 大運 神殺',
  destiny: 'カレンダー 30日 一か月 吉日 いい日 日取り 日にち選び 先読み 通知',
  cards3: 'カード 3回 朝のカード 昼のカード 夜のカード チャンス',
  journal: '記録 日記 にっき メモ 目標 願いごと 思い出 博物館',
  level: 'レベル 経験値 バッジ ミッション 出席 運命の木',
} satisfies typeof ko.MENU_KEYS_DAILY;

export const MENU_LIFE = {
  lifegraph: '人生の運命グラフ',
  timemachine: '運命タイムマシン',
  turning: '人生の転換点',
} satisfies typeof ko.MENU_LIFE;

export const MENU_KEYS_LIFE = {
  lifegraph: '人生グラフ 一生 生涯 100歳 大運 20代 30代 40代 50代',
  timemachine: 'タイムマシン 過去 未来 10年前 10年後 年ごと 流年',
  turning: '転換点 転機 変わり目 節目 大運 立春 節気',
} satisfies typeof ko.MENU_KEYS_LIFE;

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

/**
 * Covers the keys of `MENU_MORE` except `all`, the entry for the complete list, which has a label
 * but no words of its own. A lookup by key has to allow for that.
 */
export const MENU_KEYS_MORE = {
  kaiun: '開運日 吉日 大安 天赦日 一粒万倍日 寅の日 巳の日 かいうん てんしゃにち いちりゅうまんばいび カレンダー',
  tenchu: '天中殺 空亡 算命学 てんちゅうさつ くうぼう',
  kyusei:
    '九星気学 九星 気学 吉方位 方位 きゅうせいきがく 一白水星 二黒土星 三碧木星 四緑木星 五黄土星 六白金星 七赤金星 八白土星 九紫火星 五黄殺 暗剣殺 歳破',
  samjae: '三災 サムジェ さんさい 入りの年 中の年 出の年 韓国 干支',
  direction: '引っ越し ひっこし 方位 方角 ほうがく 東西南北 転居 新居',
  sonday: '引っ越し ひっこし 吉日 日取り 転居 韓国 旧暦',
  big3: '太陽星座 月星座 上昇星座 アセンダント ビッグスリー 星座',
  starmatch: '星座 相性 あいしょう 星座占い 12星座 カップル 恋人',
  name: '名前 なまえ 姓名判断 せいめいはんだん 画数 苗字',
  namematch: '名前 なまえ 相性 あいしょう 画数 カップル 片思い',
  naming: '名前 名づけ 命名 改名 ニックネーム あだ名 英語名 ペット 赤ちゃん ハンドルネーム',
  iching: '易 易経 えききょう 周易 八卦 六十四卦 卦',
  tarot: 'タロット たろっと カード 一枚引き 大アルカナ',
  dream: '夢 夢占い ゆめうらない 夢診断 正夢 悪夢 初夢',
  bio: 'バイオリズム 身体 感情 知性 周期 リズム',
  lifenum: 'ライフパスナンバー 数秘術 すうひじゅつ 運命数 誕生数 数字',
  tojeong: '土亭秘訣 トジョンビギョル どていひけつ 韓国 お正月 新年',
  dangsaju: '唐四柱 とうしちゅう 韓国 絵本 晩年',
  jami: '紫微斗数 しびとすう 紫微星 命盤 十二宮',
  face: '人相 手相 にんそう てそう 手のひら 生命線 感情線 頭脳線 カメラ 写真',
  rpt_newyear: '新年運勢 新年 2027 来年 お正月 鑑定書 レポート pdf',
  rpt_match: '相性 あいしょう 結婚 カップル 鑑定書 レポート pdf',
} satisfies typeof ko.MENU_KEYS_MORE;

export const MENU_TAROT = { tarot5: '星あかりのタロット館' } satisfies typeof ko.MENU_TAROT;

export const MENU_KEYS_TAROT = {
  tarot5: 'タロット タロット占い カード 5枚 スプレッド 妖精 zu 占いの館 今日 運勢 恋愛 金運 Velmo ねこ 猫 占い師',
} satisfies typeof ko.MENU_KEYS_TAROT;

export const MENU_TTI = {
  lucky: '今日のラッキー\u200bルーレット',
  zodiac: '十二支コレクション',
} satisfies typeof ko.MENU_TTI;

export const MENU_KEYS_TTI = {
  lucky: 'ラッキー ルーレット 幸運 ラッキーカラー ラッキーナンバー 抽選',
  zodiac: '十二支 じゅうにし 干支 えと コレクション 集める 図鑑',
} satisfies typeof ko.MENU_KEYS_TTI;

/**
 * `natal` is the one entry here without a text in `SOON_ASTRO` below; the other five have one.
 */
export const MENU_ASTRO = {
  natal: 'ホロスコープ',
  transit: '惑星の動きで見る月間運勢',
  astroyear: '今年の星の流れ',
  synastry: '星の相性くらべ',
  astroai: 'AI占星術師に相談',
  astromission: '毎日の星座ミッション',
} satisfies typeof ko.MENU_ASTRO;

export const MENU_KEYS_ASTRO = {
  natal: 'ホロスコープ 出生図 ネイタル 占星術 せんせいじゅつ 惑星 ハウス アセンダント birth chart',
  transit: 'トランジット 惑星 月間 毎月 逆行 水星逆行 占星術',
  astroyear: '今年 1年 木星 土星 星の流れ 占星術',
  synastry: 'シナストリー 相性 星の相性 ホロスコープ 占星術 恋人',
  astroai: 'ai 人工知能 占星術師 占星術 相談 チャット',
  astromission: '星座 ミッション 毎日 日課 月星座',
} satisfies typeof ko.MENU_KEYS_ASTRO;

export const MENU_ASK = { ask: 'いまの悩みをひとこと' } satisfies typeof ko.MENU_ASK;

export const MENU_KEYS_ASK = {
  ask: '悩み 質問 イエス ノー してもいい 連絡 告白 転職 決断 カード 1枚 相談 聞く',
} satisfies typeof ko.MENU_KEYS_ASK;

/**
 * Passes titles only, keyed by group name; which features belong to a group isn't decided here.
 * ja_menu_all.ts has the same twelve titles in the same order, with the feature keys of each group
 * written out.
 */
export const ALL_GROUPS = menuGroups({
  almanac: '日本の暦・開運',
  daily: '毎日のぞく場所',
  study: '四柱推命を学ぶ',
  flow: 'わたしの人生の流れ',
  birth: '生年月日で見る四柱推命',
  animals: '干支で見る運',
  stars: '西洋占星術・星座',
  names: '名前で見る運',
  match: '相性',
  cards: '易・カード・夢',
  fun: 'お楽しみ',
  reports: 'プレミアム鑑定書（PDF）',
});

export const ALLP = {
  title: 'すべての占い',
  lead: '占いをひとつ残らず、棚から出して並べました。',
  soon: '準備中',
} satisfies typeof ko.ALLP;

/**
 * Each entry is a list whose positions carry the meaning: the title, what the feature offers, and
 * what has to be done before it opens. The title is read from `MENU_MORE` while the module loads,
 * so this constant must stay below it. Reusing the label keeps the two names equal, and it brings
 * along the zero-width spaces in `tojeong`.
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

/**
 * Has the same three positions as `SOON`, with titles read from `MENU_ASTRO`. When a label changes
 * there, the title here follows without an edit.
 */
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
