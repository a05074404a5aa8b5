/*
 * Supplies the Japanese texts of the book viewer, from its button to its loading and failure
 * messages.
 */
import type * as ko from './ko_viewer.ts';

export const BOOKV = {
  btn: '四柱推命鑑定書・本で読む',
  // A page count of 0 or undefined drops the last part, while 80 adds ・80ページ.
  sub: (name, pages) => `${name}さんの命式を、韓紙の本一冊に${pages ? `・${pages}ページ` : ''}`,
  test: 'テスト',
  title: name => `${name}さんの四柱推命鑑定書`,
  close: '閉じる',
  loading: '鑑定書を開いています…',
  loadingSub: '初回は書体と紙の画像を読みこむため、少し時間がかかります。',
  hint: '2本の指で広げると拡大・ダブルタップで切り替え',
  fail: '鑑定書を読みこめませんでした。通信を確かめて、もう一度開いてください。',
} satisfies typeof ko.BOOKV;
