/*
 * Labels ten concerns in Japanese and words their menu entries; the keys of names stay in English
 * for lookup.
 */
import type * as ko from './ko_concern_card.ts';

export const CN_CARD: typeof ko.CN_CARD = {
  names: {
    reunion: '復縁',
    newlove: '新しい縁',
    marriage: '結婚',
    breakup: '別れ・離婚',
    jobchange: '転職・退職',
    exam: '試験・合格',
    startup: '事業・起業',
    wealth: 'お金・金運',
    move: '引っ越し・住まい',
    people: '人間関係',
  },
  menuLabel: '無料・毎日',
  menuT: '悩みを選んで、毎日の運勢を見る',
  menuOn: c => `わたしの悩み・${c}`,
  // Takes the label, not the key: お金・金運 with 72 gives 「今日の「お金・金運」は72点」.
  menuScore: (c, sc) => `今日の「${c}」は${sc}点`,
  homeLabel: 'お悩みレポート12種',
  homeT: '悩みをひとつ、深く読む',
};
