import type * as ko from './ko.ts';

/** A character with its reading, unless the reading is the character itself. */
export const withReading = (hanja: string, read: string) => (read && read !== hanja ? `${hanja}（${read}）` : hanja);

export const COURSE = {
  title: '四柱推命の基礎講座',
  menuSub: '自分の命式で学ぶ全10回',
  sajuRowSub: '十干、十二支、五行、通変星。言葉の意味を、10回に分けて学びます',
  tapHint: '文字をタップすると、意味と、その場所の役割が出てきます。',
  tapHintMore: '初めての方は基礎講座から',
  count: 10,
} satisfies typeof ko.COURSE;

export const TOUR = {
  again: '？ 説明を見る',
  skip: 'スキップ',
  next: '次へ ›',
  done: 'わかりました',
  end: 'いつでも「？ 説明を見る」でもう一度見られます',
  saju: {
    s1h: 'これがあなたの命式です',
    s1: '生まれた年・月・日・時が、4本の柱になって並んでいます。1本に2文字で、合わせて<b>八字</b>。',
    s2h: '生まれた情報',
    s2: '新暦と旧暦の誕生日、時刻、場所です。<b>八字</b>は、ここから計算しました。',
    s3h: '時刻補正',
    s3: '太陽は、東の町から順に昇ります。そこで時計の時刻を、生まれた場所の<b>太陽時</b>に直しました。',
    s4h: '4本の柱の名前',
    s4: '<b>右から左へ</b>読みます。年柱はルーツと幼いころ、月柱は親と社会、日柱は自分と配偶者、時柱は子どもと晩年。',
    s5h: '上の段 ＝ 天干',
    s5: '天の気を表す文字です。人の目にふれやすい、<b>外向きの顔</b>を読みます。',
    s6h: '下の段 ＝ 地支',
    s6: animal => `おなじみの十二支が住んでいます。右はしの文字が、生まれ年の干支の<b>${animal}</b>です。`,
    s7h: '「自分」＝ 日干',
    s7: (name, hanja, stem, image) =>
      `生まれた日の上の文字が、八字の主人公。${name}さんは<b>${withReading(hanja, stem)}</b>、絵にすると${image}です。`,
    s8h: '小さな文字 ＝ 通変星',
    s8: god =>
      `自分から見た、その文字との<b>間柄</b>です。ここは<b>${god}</b>。比肩・劫財は仲間、食神・傷官は表現、偏財・正財はお金、偏官・正官は役目、偏印・印綬は学びです。`,
    s9h: '色と＋・− ＝ 五行と陰陽',
    s9: '緑は木、赤は火、黄は土、灰色は金、青は水。<b>＋</b>は陽、<b>−</b>は陰です。',
    s10h: 'タップしてもっと知る',
    s10: '気になる文字をタップしてみてください。意味から知りたい方は、全10回の<b>基礎講座</b>へどうぞ。',
  },
} satisfies typeof ko.TOUR;
