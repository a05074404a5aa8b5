/*
 * Holds the Japanese texts that name the lucky days, and joins the names of several days into one
 * string. The `satisfies Record` check means that a tag added to `KaiunTag` won't compile until it
 * has a text here.
 */
import type { KaiunTag } from '../features.ts';

/** What the home screen needs of the lucky-day calendar. */
export const KAIUN_TODAY = {
  /** Name and meaning. */
  tags: {
    tensha: ['天赦日', '天がすべてを赦すとされる、年に数回だけの最上の吉日です。'],
    ichiryu: ['一粒万倍日', 'ひと粒のもみが万倍に実る日で、何かを始めるのに向きます。'],
    tora: ['寅の日', '千里を行って千里を帰る虎にちなみ、旅立ちと金運にいい日です。'],
    mi: ['巳の日', '弁財天の使いの蛇にちなむ、金運と芸ごとの吉日です。'],
    tsuchimi: ['己巳の日', '60日に一度めぐる、弁財天とのご縁がひときわ深い巳の日です。'],
    taian: ['大安', '六曜でいちばんの吉日で、朝から晩まで何をするにもいいとされます。'],
  } satisfies Record<KaiunTag, [string, string]>,
  todayIs: (names: string) => `今日は「${names}」です`,
  homeLabel: '開運日カレンダー',
  homeNone: '今月の開運日をチェック',
};

/**
 * Takes entry 0, the name, of each tag and keeps the order given: `taian` and `tora` give 大安・寅の日.
 * An empty list gives an empty string.
 */
export const tagNames = (tags: readonly KaiunTag[]): string => tags.map(tag => KAIUN_TODAY.tags[tag][0]).join('・');
