/*
 * Shares today's fortune as a picture with a text. Both are made from the same person and fortune,
 * so their scores agree.
 */
import { CONFIG } from '../../config.ts';
import { rewardShare } from '../habits/xp.ts';
import { L } from '../shell/language.ts';
import { fortuneOf, periodPillar, someone } from '../shell/person.ts';
import { shareImage } from '../shell/share.ts';
import { toast } from '../shell/sheet.ts';
import { fortuneShareCanvas } from './picture.ts';

export function shareToday(): Promise<void> {
  const person = someone();
  const fortune = fortuneOf(person, periodPillar('today'));
  const text = L.HOME4.shareText(person.name, fortune.score, L.DAY[fortune.god].title, CONFIG.WEB_BASE);
  toast(L.HOME4.making);
  rewardShare('picture');
  // The canvas goes in as a promise, so `shareImage` is called without waiting for the painting.
  return shareImage(fortuneShareCanvas(person, fortune), text, 'fortune_today.jpg');
}
