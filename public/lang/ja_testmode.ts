import type * as ko from './ko_testmode.ts';

export const TESTM: typeof ko.TESTM = {
  redo: '引き直す（テスト用）',
  lucky: 'もう一度回す（テスト用）',
  reset: 'テスト用リセット',
  resetSub: '今日のタロット・開運くじ・カード・ミッション・オープニング映像を消して、最初から',
  done: '最初の状態に戻しました',
};
