/*
 * Holds the texts for giving a yearly report to a parent, from choosing the recipient and paying
 * to sharing the link and opening the box. The default wording says "next year"; dated has
 * replacements for the time when that would no longer be true.
 */
import { josa } from './particles.ts';
import type { Tuple } from './shape.ts';

/**
 * Takes the year first and returns the function that writes the message, so shareText and
 * dated.shareText differ only in that word and are called alike.
 */
const announcing = (year: string) => (to: string, from: string, url: string) =>
  `🎁 ${to}님, ${josa(from, '이', '가')} ${year} 운세 리포트를 선물했어요!\n눌러서 선물 상자를 열어 보세요 👉 ${url}`;

/**
 * The keys in dated repeat those of the texts they replace, so a new text that says 내년 needs an
 * entry there as well.
 */
export const GIFT = {
  heroT: '부모님께 내년 운세를 선물하세요',
  heroPts: [
    '큰 글씨라 읽기 편해요',
    'vu가 또박또박 읽어 드려요',
    '카카오톡 링크 하나면 끝, 앱을 깔지 않아도 열려요',
  ] as Tuple<string, 3>,
  to: '받는 분',
  addParent: '＋ 부모님 정보 넣기',
  needPerson: '받는 분(부모님)의 정보를 먼저 넣어 주세요. 이름과 생일만 있으면 돼요.',
  needTo: '받는 분을 골라 주세요',
  from: '보내는 사람',
  msg: '한마디 (선택)',
  msgPh: '엄마 아빠, 내년에도 건강하세요 ❤️',
  pay: (price: string) => `${price} 선물 결제하기`,
  privacy:
    '선물 링크에는 받는 분의 이름과 생일(리포트 계산용), 보내는 사람과 한마디가 담겨요. 받는 분께만 보내 주세요.',
  readyT: '선물이 준비됐어요 🎁',
  readySub: (name: string) => `${name}님께 링크를 보내 주세요. 누르면 선물 상자가 열리고 큰 글씨 리포트가 나와요.`,
  send: '카카오톡으로 선물 보내기',
  preview: '내가 먼저 보기',
  shareText: announcing('내년'),
  openT: (from: string) => `${from}님이 보낸 선물이 도착했어요`,
  tapOpen: '상자를 눌러 열어 보세요',
  checking: '선물을 확인하고 있어요…',
  bad: '선물을 확인하지 못했어요. 보낸 분께 링크를 다시 받아 주세요.',
  offline: '인터넷 연결을 확인하고 다시 눌러 주세요.',
  badLink: '선물 링크가 올바르지 않아요. 보낸 분께 다시 받아 주세요.',
  opened: '선물을 열었어요! 큰 글씨로 보여 드릴게요',
  fromLine: (from: string) => `💝 ${from}님의 선물`,
  // Names the recipient, for the sender's side; fromLine names the sender.
  sentLine: (to: string) => `🎁 ${to}님께 보낸 선물`,
  resend: '선물 링크 다시 보내기',
  /** In place of the texts that say "next year", once the report's year has begun. */
  dated: {
    heroT: '부모님께 2027년 운세를 선물하세요',
    msgPh: '엄마 아빠, 올해도 건강하세요 ❤️',
    shareText: announcing('2027년'),
  },
  /** These two serve every report. */
  readBtn: '🔊 vu가 읽어 드려요',
  readStop: '⏸ 그만 읽기',
};
