/*
 * Japanese wording for a 30-day fortune calendar and its morning notices, with dates, counts and
 * scores filled in by the caller.
 */
import type * as ko from './ko.ts';

/**
 * The entries of cats are identifiers, left untranslated, unlike the legend, whose values are
 * display text.
 */
export const DESTINY = {
  title: '運命ごよみ',
  lead: 'これから30日の運を、色で見わたせます。日付をタップすると、その日の読み解きが開きます。',
  cats: ['total', 'money', 'love', 'career', 'people', 'condition'],
  legend: { good: '好調', normal: 'ふつう', caution: '慎重に' },
  best: 'いい日',
  care: '慎重に過ごす日',
  none: 'この30日に、とくに慎重になる日はありません。',
  dayTitle: (m, d, weekday) => `${m}月${d}日（${weekday}）`,
  notify: 'いい日の朝に知らせる',
  notifySub: '選んだ運のいい日を3つ、その日の朝8時にお知らせします。',
  notifyOn: n => `いい日${n}日に、お知らせを入れました。`,
  notifyOff: 'いい日のお知らせをオフにしました。',
  notifyTitle: '今日はいい日です',
  notifyBody: (category, score, title) => `${category}が好調・${score}点・「${title}」`,
  premium: '30日ぶんのくわしい読み解きは、プレミアム鑑定書に続きます。',
} satisfies typeof ko.DESTINY;
