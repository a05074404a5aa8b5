/*
 * Gives the Japanese home-card texts announcing the yearly summary, with the year passed in.
 */
import type * as ko from './ko_wrap_card.ts';

export const WRAP = {
  homeT: year => `🎁 ${year}年の運勢まとめが届きました`,
  homeSub: '一緒に過ごした日・的中率・ラッキー月。タップで開きます',
} satisfies typeof ko.WRAP;
