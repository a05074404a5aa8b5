/*
 * Gives the Japanese title and home-screen line for the face and palm reading.
 */
import type * as ko from './ko_reading_card.ts';

export const READING_CARD = {
  title: '人相・手相',
  homeSub: 'カメラで撮ると、線を引きながら読み解きます',
} satisfies typeof ko.READING_CARD;
