import type * as ko from './ko.ts';

export const LIFE = {
  title: '人生の運命グラフ',
  lead: '0歳から100歳まで、恋愛・仕事・お金・対人の流れを線で描きます。',
  series: { love: '恋愛', career: '仕事', money: 'お金', people: '対人' },
  all: 'すべて',
  now: age => `いま${age}歳`,
  age: (age, y) => `${age}歳・${y}年`,
  touch: 'グラフに指を置いて横へすべらせると、年齢ごとの点数が出ます。',
  how: '大運70%とその年の運30%を命式に照らし、前後2年ずつの平均でならした、お楽しみの点数です。',
  noGender: '性別を入れると、大運も描けます。いまは、年ごとの運だけの線です。',
  decades: '年代ごとの流れ',
  decade: from => (from === 0 ? '0〜9歳' : `${from}代`),
  best: series => `${series}がいちばんいい時期`,
  daeunTick: '▲ 大運が変わる年齢',
  sheetDaeun: (gz, read, from, to) => `${from}〜${to}歳・${gz}（${read}）の大運`,
  sheetBefore: start => `最初の大運の前（${start > 1 ? `0〜${start - 1}` : 0}歳）・生まれ持った月柱の気`,
  sheetGod: (stem, branch) => `大運の天干は自分にとって「${stem}」、地支は「${branch}」です。`,
  sheetIn: (god, word) => `この10年は、「${god}（${word}）」の気が入ってくる時期です。`,
  premium: '10年ごとの大運のくわしい読み解きは、プレミアム鑑定書にあります。',
  turningRow: '次の人生の転換点',
  tmRow: '運命タイムマシン・前後10年',
} satisfies typeof ko.LIFE;

export const TM = {
  title: '運命タイムマシン',
  lead: 'これまでの10年をたどり、これからの10年をのぞいて、1年ずつの気を見ます。',
  yearLine: (y, gz, read, animal, age) => `${y}年 ${gz}（${read}）・${animal}の年・${age}歳`,
  daeunAt: (gz, read) => `そのころの大運 ${gz}（${read}）`,
  before: '最初の大運の前',
  past: '過ぎた年',
  future: 'これからの年',
  thisYear: '今年',
  myRecords: n => `この年の記録 ${n}件`,
  noRecords: 'この年の記録は、まだありません。',
  addPast: 'この年のできごとを書く ›',
  addGoal: 'この年の目標を書いておく ›',
  cats: 'この年のジャンル別の点数',
} satisfies typeof ko.TM;

export const TURN = {
  title: '人生の転換点',
  lead: '大運、年、節気の月。運の変わり目を、前もってお知らせします。引っ越しと同じで、先にわかれば荷造りができます。',
  dday: days => (days === 0 ? '今日' : days > 0 ? `あと${days}日` : `${-days}日前`),
  inYears: years => `${years}年後`,
  daeun: '大運が変わります（10年の流れ）',
  seun: '年の運が変わります（立春）',
  month: '月の運が変わります（節気）',
  chung: '動きの多い年',
  samjae: '三災（サムジェ）が始まります',
  daeunLine: (y, age, gz, read) => `${y}年ごろ・${age}歳・${gz}（${read}）の大運が始まる`,
  seunLine: (m, d, y, gz, read) => `${m}月${d}日 立春・${y}年 ${gz}（${read}）の年が始まる`,
  monthLine: (m, d, term, gz) => `${m}月${d}日 ${term}・${gz}の月が始まる`,
  chungLine: (y, gz) => `${y}年 ${gz}の年・年の地支が、自分の日支と向かい合う（冲）`,
  samjaeLine: y => `${y}年から3年・韓国の風習で、慎重に過ごすとされる年`,
  godLine: (stem, branch) => `入ってくる気は、天干が${stem}、地支が${branch}`,
  prep: '準備しておくといいこと',
  noGender: '性別を入れると、大運の変わり目もお知らせします。',
  notify: '変わり目のお知らせ',
  notifySub: '立春と節気は当日、大運は30日前の、朝8時にお知らせします。',
  notifyOn: n => `変わり目${n}回ぶんのお知らせを入れました。`,
  notifyOff: '変わり目のお知らせをオフにしました。',
  nTitle: '人生の変わり目のお知らせ',
  nBody: (what, line) => `${what}・${line}`,
  chungNote: '冲は、動きのしるしです。引っ越しや転職のように居場所の変わる話は、早めに日取りを決めておきましょう。',
} satisfies typeof ko.TURN;

export const PREP = {
  bigyeon: '大仕事を分け合いたい人の名前と、頼みたい役目を、紙に書いて線で結んでおくと吉。',
  geopjae: '共同の商売、保証人、お金の貸し借りは、どこまでなら引き受けるかを家族にも話しておいてください。',
  siksin: '楽器でも庭いじりでも、10年かけてうまくなりたいことを、のんびり始めておきましょう。',
  sanggwan: 'まくらもとにメモ帳を置き、書いた言葉はひと晩寝かせてから人に見せる習慣をどうぞ。',
  pyeonjae: '大きな話が来る前に、受ける条件と断る条件を3つずつ決めておいてください。',
  jeongjae: '使う口座とためる口座を分けて、お金を移す日を毎月同じ日に決めておくと吉。',
  pyeongwan: '休む曜日を先に予定表へ書き、弱音を吐きに行ける家を一軒、思い浮かべておいて。',
  jeonggwan: '役目がふえる前に、いま受け持っていることを書き出し、ひとつは人にゆずっておきましょう。',
  pyeonin: 'ひとりで掘り下げたい分野をひとつ選び、図書館でお気に入りの席を見つけておいて。',
  jeongin: 'とりたい資格、そろえる書類、交わす契約を1枚の紙に並べ、勉強の順番を振っておきましょう。',
} satisfies typeof ko.PREP;

export const SAMJAE = {
  note: '三災（サムジェ）は、干支の三合の組ごとに3年ずつ巡る、韓国の風習です。お楽しみの目安にどうぞ。',
} satisfies typeof ko.SAMJAE;
