/*
 * Japanese labels for a ten-lesson course; count must agree with the 10 written in two subtitles.
 */
import type * as ko from './ko.ts';

export const LEARN = {
  title: '四柱推命の基礎講座',
  menuSub: '自分の命式で学ぶ全10回',
  sajuRowSub: '十干、十二支、五行、通変星。言葉の意味を、10回に分けて学びます',
  tapHint: '文字をタップすると、意味と、その場所の役割が出てきます。',
  tapHintMore: '初めての方は基礎講座から',
  count: 10,
} satisfies typeof ko.LEARN;
