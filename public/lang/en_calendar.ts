/*
 * Supplies the English labels, date titles and alert messages for a 30-day luck calendar, with
 * `satisfies` holding its keys to those in ko.ts.
 */
import { FMT } from './en_ui.ts';
import type * as ko from './ko.ts';

export const DESTINY = {
  title: 'Destiny calendar',
  lead: 'The next 30 days, colored by your luck. Tap a date to read it.',
  cats: ['total', 'money', 'love', 'career', 'people', 'condition'],
  legend: { good: 'Good', normal: 'Fair', caution: 'Careful' },
  best: 'Best days',
  care: 'Days to go easy',
  none: 'No day in this stretch needs extra care.',
  dayTitle: (m, d, weekday) => `${weekday}, ${FMT.month(m)} ${d}`,
  notify: 'Tell me when it’s a good day',
  notifySub: 'At 8 AM on the three best days in the area you picked.',
  // Only exactly 1 takes the singular: 1 gives “1 good day”, 3 gives “3 good days”.
  notifyOn: n => `Alerts set for ${n} good ${n === 1 ? 'day' : 'days'}.`,
  notifyOff: 'Good-day alerts are off.',
  notifyTitle: 'Today’s a good one',
  notifyBody: (category, score, title) => `${category} · ${score} pts · “${title}”`,
  premium: 'The premium report goes through all 30 days, area by area.',
} satisfies typeof ko.DESTINY;
