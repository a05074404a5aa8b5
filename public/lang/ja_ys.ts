/*
 * Builds the Japanese good-and-careful summaries, for one person's year and for a couple. The
 * functions only place finished words and sentences; scores and choices are made by the caller.
 */
import type * as ko from './ko_ys.ts';

export const YS = {
  cat: (name, score, points) => `${name}（${score}${points}）`,
  t: y => `${y}年のよいところと注意点`,
  lead: n =>
    `${n}さんの一年を、よいところと注意点に分けました。よい運は存分に受けとり、注意はひとつだけ覚えておいてください。`,
  goodT: 'ここがよいところです',
  careT: 'これひとつだけ気をつけて',
  sumT: '総評',
  sumGood: 'よいこと',
  sumCare: '気をつけること',
  gYear: (god, chance) => `「${god}」の気がめぐる年です。${chance}`,
  gCats: (list, line) => `分野では、${list}の運気が高めです。${line}`,
  gMonths: list => `運気がいちばん高まるのは${list}です。大事な約束や新しいスタートは、この時期に合わせると吉。`,
  gArm: arm => `生まれ持った武器は「${arm}」。これを前に出すほど、一年がうまく運びます。`,
  // `_care` is unused in this wording but holds its place, because the arguments are passed by
  // position.
  cYear: (_care, cat, month) => `${cat}には少し気を配り、${month}の大きな決断はもう一度見直しましょう。`,
  // `kw` should hold three words, as the sentence says 3つ. `care` has to be a full sentence, since
  // only ただ、 is put before it. `hi` picks the closing line.
  sumNy: (n, title, score, kw, cats, months, arm, care, hi) => ({
    good: [
      `${n}さんの2027年は「${title}」、年の運気は${score}点です。`,
      `一年を導く言葉は「${kw}」の3つ。`,
      `分野では${cats}が高く、${months}には追い風がいちばん強く吹きます。`,
      `「${arm}」を生かせば、めぐってきたチャンスはさらに大きく育ちます。`,
    ],
    care: `ただ、${care}`,
    end: hi
      ? '気がかりよりも、よい流れのほうがずっと大きい年。安心して進んでください。'
      : 'いま固めた土台のぶんだけ、次の好運を大きく受けとれます。',
  }),
  mGoodM: list => `ふたりの運気がそろって上がるのは${list}です。一緒にしたいことは、この時期に計画すると吉。`,
  mGoodMNone: 'ふたりの好調な月は、かわるがわるめぐってきます。片方が疲れたとき、もう片方が支えになれる流れです。',
  // `type`, `months` and `life` become lines of their own, so each must arrive as a complete
  // sentence.
  sumMt: (a, b, score, word, type, months, life, care, hi) => ({
    good: [`${a}さんと${b}さんの相性は${score}点、ひとことで言えば「${word}」です。`, type, months, life],
    care: `ただ、${care}`,
    end: hi
      ? '違いまで大事にできたとき、ふたりの2027年はいっそうあたたかくなります。'
      : 'どこが違うかを知ることが、近づくためのいちばんの早道です。',
  }),
} satisfies typeof ko.YS;
