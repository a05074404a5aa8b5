/*
 * Holds the Japanese labels and messages for the test controls: orders without payment, repeated
 * draws, a reset and full-screen ads. The one-minute interval in `interSub` is plain text and sets
 * nothing.
 */
import type * as ko from './ko_testmode.ts';

export const TESTM: typeof ko.TESTM = {
  orderBtn: '🧪 テスト用 — 支払わずに鑑定書を受け取る（PDF確認用）',
  order: 'テスト注文を作りました（支払いなし）',
  redo: '引き直す（テスト用）',
  lucky: 'もう一度回す（テスト用）',
  reset: 'テスト用リセット',
  resetSub: '今日のタロット・開運くじ・カード・ミッション・オープニング映像を消して、最初から',
  done: '最初の状態に戻しました',
  inter: '全画面広告をすぐ見る（テスト用）',
  interSub: 'テスト広告を1本表示します。テストモードでは、ホームに戻るたびに1分間隔で出ます',
  interWait: '全画面広告を読みこんでいます…',
  interApp: '全画面広告はアプリでのみ表示されます',
  interFail: '全画面広告を読みこめませんでした',
};
