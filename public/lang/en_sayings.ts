import type * as ko from './ko_sayings.ts';

/** Sayings by their authors, in the same order in every language. Above each: work, chapter and original wording. */
const BY_AUTHOR = {
  Confucius: [
    // 論語 1 學而: 學而時習之，不亦說乎
    'To learn a thing and then keep trying it out: isn’t that a joy?',
    // 論語 1 學而: 有朋自遠方來，不亦樂乎
    'A friend turns up from far away. Isn’t that a delight?',
    // 論語 1 學而: 不患人之不己知，患不知人也
    'Don’t worry that others fail to know you. Worry that you fail to know them.',
    // 論語 2 為政: 溫故而知新，可以為師矣
    'Warm up the old until you find something new in it, and you’re fit to teach.',
    // 論語 2 為政: 知之為知之，不知為不知，是知也
    'Say you know when you know, and say you don’t when you don’t. That is knowing.',
    // 論語 4 里仁: 德不孤，必有鄰
    'Goodness is never alone. It always has neighbors.',
    // 論語 5 公冶長: 老者安之，朋友信之，少者懷之
    'May the old be at ease, may friends trust me, and may the young be cared for.',
    // 論語 6 雍也: 知之者不如好之者，好之者不如樂之者
    'Knowing a thing isn’t as good as liking it, and liking it isn’t as good as delighting in it.',
    // 論語 6 雍也: 知者樂水，仁者樂山
    'The wise love water. The kind love mountains.',
    // 論語 7 述而: 飯疏食飲水，曲肱而枕之，樂亦在其中矣
    'Coarse food, plain water, and a bent arm for a pillow: there’s joy in that, too.',
    // 論語 7 述而: 發憤忘食，樂以忘憂，不知老之將至云爾
    'I get so eager I forget to eat, so happy I forget my worries, and I don’t notice old age coming.',
    // 論語 7 述而: 三人行，必有我師焉
    'When three of us walk together, there’s bound to be a teacher for me.',
    // 論語 9 子罕: 譬如平地，雖覆一簣，進，吾往也
    'Leveling the ground, I tip out a single basket of earth. Even so, I’ve moved forward.',
    // 論語 9 子罕: 歲寒，然後知松柏之後彫也
    'Only when the year turns cold do we see that the pine and the cypress are the last to fade.',
    // 論語 12 顏淵: 己所不欲，勿施於人
    'What you wouldn’t want for yourself, don’t do to others.',
    // 論語 12 顏淵: 君子成人之美，不成人之惡
    'A good person helps others bring out their best, and never their worst.',
    // 論語 13 子路: 無欲速，無見小利。欲速，則不達
    'Don’t try to be quick. Hurry, and you won’t arrive.',
    // 論語 13 子路: 近者說，遠者來
    'Make those nearby happy, and those far away will come.',
    // 論語 15 衛靈公: 工欲善其事，必先利其器
    'To do good work, a craftsman sharpens the tools first.',
    // 論語 15 衛靈公: 躬自厚而薄責於人，則遠怨矣
    'Ask much of yourself and little of others, and resentment keeps its distance.',
  ],
  'Lao Tzu': [
    // 道德經 8: 上善若水。水善利萬物而不爭
    'The highest good is like water. Water helps all things and competes with none.',
    // 道德經 11: 埏埴以為器，當其無，有器之用
    'Clay is shaped into a pot, but it’s the hollow inside that makes it useful.',
    // 道德經 15: 孰能濁以靜之徐清
    'Who can let muddy water stand until, little by little, it clears?',
    // 道德經 23: 飄風不終朝，驟雨不終日
    'A gale doesn’t blow all morning, and a downpour doesn’t last all day.',
    // 道德經 24: 企者不立，跨者不行
    'On tiptoe, nobody stands for long. In giant strides, nobody walks far.',
    // 道德經 33: 知人者智，自知者明
    'To know others is clever. To know yourself is to see clearly.',
    // 道德經 41: 大器晚成
    'A great vessel takes a long time to finish.',
    // 道德經 44: 知足不辱，知止不殆，可以長久
    'Know what’s enough, and you won’t be shamed. Know when to stop, and you’ll be safe. That is how to last.',
    // 道德經 45: 大巧若拙，大辯若訥
    'Great skill looks clumsy, and great speech seems to stammer.',
    // 道德經 60: 治大國若烹小鮮
    'Governing a large country is like cooking a small fish.',
    // 道德經 63: 天下難事，必作於易；天下大事，必作於細
    'Whatever is hard in this world starts out easy. Whatever is great starts out small.',
    // 道德經 64: 合抱之木，生於毫末
    'A tree you can barely reach around grew from a shoot as fine as a hair.',
    // 道德經 64: 千里之行，始於足下
    'A journey of a thousand miles begins beneath your feet.',
    // 道德經 81: 既以為人己愈有，既以與人己愈多
    'The more you do for others, the more you have. The more you give them, the more is yours.',
  ],
  Mencius: [
    // 孟子 1A 梁惠王上: 不為也，非不能也
    'You aren’t doing it. That’s not the same as being unable to.',
    // 孟子 1B 梁惠王下: 獨樂樂，與人樂樂，孰樂
    'Enjoying music alone, or enjoying it with others: which is the greater joy?',
    // 孟子 2B 公孫丑下: 天時不如地利，地利不如人和
    'The right moment matters less than the right ground, and the right ground less than people who get along.',
    // 孟子 4A 離婁上: 道在爾而求諸遠，事在易而求之難
    'The way is near, and we look for it far off. The work is easy, and we look for something harder.',
    // 孟子 4B 離婁下: 大人者，不失其赤子之心者也
    'A great person is one who never lost the heart of a newborn.',
    // 孟子 4B 離婁下: 原泉混混，不舍晝夜。盈科而後進，放乎四海
    'A spring wells up day and night. It fills each hollow, moves on, and reaches the sea.',
    // 孟子 4B 離婁下: 愛人者，人恆愛之；敬人者，人恆敬之
    'Love others, and they’ll always love you. Respect others, and they’ll always respect you.',
    // 孟子 6A 告子上: 雖有天下易生之物也，一日暴之，十日寒之，未有能生者也
    'Even the easiest thing to grow won’t live on one day of sun and ten of cold.',
    // 孟子 6A 告子上: 人有雞犬放，則知求之；有放心，而不知求
    'When a chicken or a dog strays, people know to go and look. When their heart strays, they don’t.',
    // 孟子 7B 盡心下: 山徑之蹊間，介然用之而成路；為間不用，則茅塞之矣
    'Keep using a mountain trail, and it becomes a road. Leave it for a while, and the grass closes over.',
  ],
  Zhuangzi: [
    // 莊子 1 逍遙遊: 鷦鷯巢於深林，不過一枝；偃鼠飲河，不過滿腹
    'A wren nesting in a deep forest needs one branch. A mole drinking from a river needs one bellyful.',
    // 莊子 4 人間世: 人皆知有用之用，而莫知無用之用也
    'Everyone knows the use of what is useful. No one knows the use of what is useless.',
  ],
  Xunzi: [
    // 荀子 1 勸學: 騏驥一躍，不能十步；駑馬十駕，功在不舍
    'The finest horse can’t cover ten paces in one leap. A slow one gets far in ten days by not giving up.',
  ],
};

export const SAYINGS: typeof ko.SAYINGS = Object.entries(BY_AUTHOR).flatMap(([author, sayings]) =>
  sayings.map((saying): [string, string] => [saying, author]),
);
