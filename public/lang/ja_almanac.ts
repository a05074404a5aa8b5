/*
 * Holds Japanese wording for three almanac topics: the three-year samjae, directions for moving,
 * and lucky moving days. The functions only insert the values they get, so years, pillars and
 * directions must be worked out beforehand.
 */
import type * as ko from './ko_almanac.ts';

/**
 * stage and stageText share one order: index 0 names the first year and explains it, so reorder
 * both together.
 */
export const SAMJAE = {
  title: '三災（サムジェ）',
  stage: ['入りの年', '中の年', '出の年'],
  now: stage => `今年は三災の「${stage}」です`,
  stageText: [
    '三災の1年目は身のまわりが変わりやすいので、新しいことは小さく試してから広げると吉。',
    '2年目は足踏みを感じやすいものの、続けてきたことを守るほど地力がつきます。',
    '三災が明ける前の年で、やり残しを片づけておくと、次の運気に軽やかに乗れます。',
  ],
  none: (from, to) => `今年は三災ではありません。次は${from}年から${to}年までです。`,
  table: '今年の干支別の三災',
} satisfies typeof ko.SAMJAE;

export const DIRECTION = {
  title: '今年の引っ越しの方位',
  dirs: { E: '東', W: '西', S: '南', N: '北' },
  daejang: '大将軍',
  samsal: '三殺',
  // Equal directions get one joint sentence: 東 and 東 give 「大将軍も三殺も東」.
  line: (year, pillar, daejang, samsal) =>
    daejang === samsal
      ? `${year}年（${pillar}）は、大将軍も三殺も${daejang}にあります。`
      : `${year}年（${pillar}）は、大将軍が${daejang}、三殺が${samsal}にあります。`,
  advice:
    'いまの住まいから見て、印のない方角が動きやすい方位です。印のある方角へ移るときは、韓国では引っ越し吉日を選んできました。',
  note: '引っ越しの方位は、その年の干支で決める韓国の古い風習です。住まい選びは、暮らしの条件を先に。',
} satisfies typeof ko.DIRECTION;

export const SONDAY = {
  title: '韓国の引っ越し吉日',
  lead: '韓国では、旧暦の日付が9か0で終わる日を、いたずらな神「ソン」が留守にする日と呼び、引っ越しや開店に選びます。',
  list: m => `${m}月の引っ越し吉日`,
  lunar: (m, d) => `旧暦 ${m}/${d}`,
  mine: '自分にとってもいい日',
  note: '旧暦の日付は、韓国標準時をもとにした万年暦によります。',
} satisfies typeof ko.SONDAY;
