/*
 * Japanese wording for choosing a concern, noting it down and moving on to a report.
 */
import type * as ko from './ko_concern_counsel.ts';

/**
 * Shared by memoHint and memoHintFree, so an edit here changes both.
 */
const memoHint = '書いた内容から、いちばん近い悩みを探します。文章はこの端末にだけ残ります。';

export const CN_COUNSEL: typeof ko.CN_COUNSEL = {
  title: 'わたしの悩み・毎日の運勢',
  toShop: 'お悩みレポートを見る',
  lead: 'いま、いちばん気がかりなことを選んでください。毎日、その悩みに合わせて運勢を読みます。',
  pickT: 'どんな悩みですか？',
  pickFirst: '先に、どの悩みかを選んでください。',
  memoT: 'わたしの悩み',
  memoPh: '1行で書いてもOK',
  memoSave: '保存',
  memoHint,
  memoHintFree: memoHint,
  soonT: '明日・今週・今月',
  moreT: 'こちらも気になったら',
  daily: 'この運勢は日替わりです。また明日どうぞ。',
  ctaT: t => `${t}を受け取る`,
  ctaSub: won => `質問を5つまで書くと、レポートがお答えします・${won}から`,
};
