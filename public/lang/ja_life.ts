/*
 * Supplies the Japanese wording for the life graph, the ten-years-each-way view and the turning
 * points of a life. Plain strings are shown as they are, while small functions place numbers and
 * names that the caller has already worked out. The Korean tables are imported only as types:
 * `satisfies` checks the keys against them and also gives the untyped arrow parameters their
 * types.
 */
import type * as ko from './ko.ts';

/**
 * The 70% and 30% weights and the two-year averaging in `how` are fixed text, so the sentence has
 * to be kept in step with the calculation it describes.
 */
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
  // Zero needs its own wording because the suffix 代 doesn't suit the first decade: 0 gives 0〜9歳,
  // while 20 gives 20代.
  decade: from => (from === 0 ? '0〜9歳' : `${from}代`),
  best: series => `${series}がいちばんいい時期`,
  daeunTick: '▲ 大運が変わる年齢',
  sheetDaeun: (gz, read, from, to) => `${from}〜${to}歳・${gz}（${read}）の大運`,
  // `start` is the age at which the first period begins, so the span before it ends one year
  // earlier: 4 gives 0〜3歳. A start of 1 leaves only age 0, which is written without a range.
  sheetBefore: start => `最初の大運の前（${start > 1 ? `0〜${start - 1}` : 0}歳）・生まれ持った月柱の気`,
  sheetGod: (stem, branch) => `大運の天干は自分にとって「${stem}」、地支は「${branch}」です。`,
  sheetIn: (god, word) => `この10年は、「${god}（${word}）」の気が入ってくる時期です。`,
  premium: '10年ごとの大運のくわしい読み解きは、プレミアム鑑定書にあります。',
  turningRow: '次の人生の転換点',
  tmRow: '運命タイムマシン・前後10年',
} satisfies typeof ko.LIFE;

export const TM = {
  title: '運命タイムマシン',
  lead: 'これまでの10年と、これからの10年。どんな運がめぐる年か、1年ずつ見られます。',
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
  lead: '大運、年、節気の月。運の変わり目を、前もってお知らせします。変わる前に備えておくと、落ち着いて迎えられます。',
  // Negative values are days already past, and the sign is turned round for display: 5 gives あと5日,
  // 0 gives 今日 and -3 gives 3日前.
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
  // The count goes straight into the sentence, and zero has no wording of its own here.
  notifyOn: n => `変わり目${n}回ぶんのお知らせを入れました。`,
  notifyOff: '変わり目のお知らせをオフにしました。',
  nTitle: '人生の変わり目のお知らせ',
  nBody: (what, line) => `${what}・${line}`,
  chungNote:
    '冲は悪いだけの運ではなく、ものごとが動くしるしです。引っ越しや転職などの変化は、早めに計画しておくと好機になります。',
} satisfies typeof ko.TURN;

/**
 * Advice keyed by the same ten names as the `God` records in ko_brief.ts.
 */
export const PREP = {
  bigyeon: '人とともに伸びる運なので、大仕事を分け合える仲間を選び、いまから息を合わせておきましょう。',
  geopjae: '自分の取り分を守れるよう、共同の商売、保証人、お金の貸し借りには、先に決まりを作っておくと安心です。',
  siksin: '特技が福を呼ぶ時期に向けて、長く楽しめる技術や趣味をひとつ、こつこつ始めておくと吉。',
  sanggwan: '思いつきを書きため、話し方と文章を磨いておけば、個性を出すときの強みになります。',
  pyeonjae: '大きなチャンスや取引が来る前に、受ける条件と断る条件を決めておいてください。',
  jeongjae: '積むほど育つ金運なので、少額でも毎月ためる習慣が、いちばんの備えです。',
  pyeongwan: '荷が重くなるときのために、休む時間と、弱音を吐ける相手を先に確保しておきましょう。',
  jeonggwan: '立場と責任が大きくなる流れに合わせて、望む役目に必要な実績や資格をそろえていくと吉。',
  pyeonin: 'ひとりで掘り下げたい分野を選んでおくと、向きを変えるときに、その学びが道になります。',
  jeongin: '学びと書類の運を生かせるよう、資格の勉強の計画を立て、契約に使う書類を整えておきましょう。',
} satisfies typeof ko.PREP;

export const SAMJAE = {
  note: '三災（サムジェ）は、干支の三合の組ごとに3年ずつ巡る、韓国の風習です。お楽しみの目安としてご覧ください。',
} satisfies typeof ko.SAMJAE;
