/*
 * Words a gift in Japanese for both sides, from choosing the recipient and paying to opening the
 * link. The dated group repeats three of the texts with 2027 named in place of “next year”.
 */
import type * as ko from './ko_gift.ts';

/**
 * Works in two steps: the year is fixed first, and the function returned takes recipient, sender
 * and link. This lets announcing('来年') and announcing('2027年') share one message.
 */
const announcing = (year: string) => (to: string, from: string, url: string) =>
  `🎁 ${to}さんへ、${from}から${year}の運勢鑑定書のプレゼントです！\nタップしてギフトボックスを開けてみてください 👉 ${url}`;

export const GIFT: typeof ko.GIFT = {
  heroT: 'ご両親に、来年の運勢を贈りましょう',
  heroPts: [
    '大きな文字で読みやすく',
    'zuがはっきり読み上げます',
    'LINEのリンクひとつで完了 — アプリを入れなくても開けます',
  ],
  to: '受け取る方',
  addParent: '＋ ご両親の情報を入れる',
  needPerson: '受け取る方（ご両親）の情報を先に入れてください — 名前と誕生日だけでOKです。',
  needTo: '受け取る方を選んでください',
  from: '贈る人',
  msg: 'ひとこと（任意）',
  msgPh: 'お父さん、お母さん、来年もずっと元気でいてね ❤️',
  pay: price => `${price} ギフトを決済する`,
  privacy:
    'ギフトのリンクには、受け取る方の名前・誕生日（鑑定の計算用）と、贈る人・ひとことが含まれます。受け取る方にだけ送ってください。',
  readyT: 'ギフトの準備ができました 🎁',
  readySub: name =>
    `${name}さんにリンクを送ってください。タップするとギフトボックスが開き、大きな文字の鑑定書が出てきます。`,
  send: 'LINEでギフトを送る',
  preview: '先に自分で見る',
  shareText: announcing('来年'),
  // さん is added here, so the name must come without an honorific.
  openT: from => `${from}さんからギフトが届きました`,
  tapOpen: 'ボックスをタップして開けてください',
  checking: 'ギフトを確認しています…',
  bad: 'ギフトを確認できませんでした。贈ってくれた方から、もう一度リンクを受け取ってください。',
  offline: 'インターネット接続を確認して、もう一度タップしてください。',
  badLink: 'ギフトのリンクが正しくありません。贈ってくれた方から、もう一度受け取ってください。',
  opened: 'ギフトを開けました！大きな文字でお見せします',
  fromLine: from => `💝 ${from}さんからのギフト`,
  sentLine: to => `🎁 ${to}さんに贈ったギフト`,
  resend: 'ギフトのリンクをもう一度送る',
  dated: {
    heroT: 'ご両親に、2027年の運勢を贈りましょう',
    msgPh: 'お父さん、お母さん、今年もずっと元気でいてね ❤️',
    shareText: announcing('2027年'),
  },
  readBtn: '🔊 zuが読み上げます',
  readStop: '⏸ 読み上げを止める',
};
