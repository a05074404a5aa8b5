import type * as ko from './ko.ts';

export const HOME = { hi: n => `こんにちは、${n}さん` } satisfies typeof ko.HOME;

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

export const APPINTRO = { sub: 'Velmoが今日の運勢を照らします', skip: 'スキップ' } satisfies typeof ko.APPINTRO;
