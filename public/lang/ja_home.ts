import { FMT } from './ja_ui.ts';
import type * as ko from './ko.ts';

export const MASCOT = { name: 'Velmo' } satisfies typeof ko.MASCOT;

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

export const HOME4 = {
  checkT: '昨日の運勢、当たりましたか？',
  checkSub: (score, title) => `昨日は${score}点・${title}`,
  opts: [
    ['👍', '当たり'],
    ['😐', '半分'],
    ['👎', 'はずれ'],
  ],
  doneT: '昨日の答え合わせ、完了',
  doneLine: (rate, streak) => `的中率${rate}%・連続${streak}日`,
  more: '記録を見る',
  pageT: '当たりはずれ帳',
  lead: '毎朝、昨日の運勢が当たったかどうかを選ぶだけ。続けるほど、自分と占いの相性がわかります。',
  none: 'まだ記録がありません。明日の朝、ホーム画面で答え合わせをどうぞ。',
  rateT: '的中率',
  daysT: '記録した日',
  streakT: '連続記録',
  days: FMT.days,
  toneT: 'よく当たったのは、どんな日？',
  tones: ['好調な日（80点以上）', 'ふつうの日', '慎重な日（62点未満）'],
  toneRate: (rate, n) => (n > 0 ? `${rate}%・${n}日` : 'まだありません'),
  lastT: 'この14日間',
  marks: ['👎 はずれ', '😐 半分', '👍 当たり'],
  empty: '—',
  note: 'はずれた運勢も、その日を思い出すきっかけになります。当たりと並べておくと、自分の波が見えてきます。',

  saved: '画像を保存して、文章をコピーしました',
  share: 'シェア',
  appShare: url => `🔮 Velmo — 今日の運勢もタロットも干支占いも相性も、これひとつ！\nやってみて 👉 ${url}`,
  making: '画像を作っています…',
  shareSub: (name, m, d) => `${name}さんの今日の運勢・${m}月${d}日`,
  shareCta: '今日の運勢、見においで！',
  shareText: (name, score, title, url) =>
    `🔮 ${name}さんの今日の運勢は${score}点 — ${title}\n今日はどんな日か、見てみて 👉 ${url}`,
} satisfies typeof ko.HOME4;

export const HOME5 = {
  orderBtn: 'メニューの並びを変える',
  orderT: 'メニューの並びを変える',
  orderSub: '▲ ▼ で場所を入れ替えます。並びはこの端末に保存されます。',
  orderReset: '最初の並びに戻す',
  orderDone: '完了',
  natal: ['西洋占星術・ホロスコープ', (sun, moon) => `太陽 ${sun}・月 ${moon} — わたしの星の地図を見る`],
  tti: ['干支占い', (animal, stars) => `${animal} 今日 ${stars}`],
  tarot: ['星あかりのタロット館', '今日のカードを5枚引く', '今日のカードをもう一度見る'],
  ask: ['いまの悩みをひとこと', 'イエス・ノーですぐにお答えします'],
  naming: ['名前・ニックネーム・英語名・ペットの名前', '✍️ 命式に合う名前をつけてみる'],
} satisfies typeof ko.HOME5;

export const CARDS = {
  kaiun: ['開運日カレンダー', '今月の開運日をチェック'],
  vmchat: ['Velmoとおしゃべり', '見たいものを言えば、そこまで案内します'],
  counsel: ['無料・毎日', '悩みをひとつ選んで、毎日の運勢を見る'],
  premium: ['お悩み鑑定書・全12種', 'ひとつの悩みを、じっくり読み解きます'],
  reading: ['人相・手相', '顔と手のひらを撮って、話を聞く', 'カメラで撮ると、線を引きながら読み解きます'],
  fairy: ['毎日のお世話で育ちます', '🧚 わたしの守護妖精に会う'],
  group: ['わたしたちのグループ、だれとだれが合う？', '👥 グループ相性マップ'],
  gift: ['ご両親に、来年の運勢鑑定書をプレゼント', '🎁 親孝行ギフト'],
  invite: ['友だちと相性を見る', '相性の招待状を送る 💌'],
} satisfies typeof ko.CARDS;
