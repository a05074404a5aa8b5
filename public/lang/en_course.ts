import type * as ko from './ko.ts';

export const COURSE = {
  title: 'Saju basics',
  menuSub: '10 lessons using your own chart',
  sajuRowSub: 'Stems, branches, elements, and the Ten Gods in ten lessons',
  tapHint: 'Tap any character to see what it means and what its place stands for.',
  tapHintMore: 'New to this? Start with the basics',
  count: 10,
} satisfies typeof ko.COURSE;

export const TOUR = {
  again: '? Show guide',
  skip: 'Skip',
  next: 'Next ›',
  done: 'Got it',
  end: 'You can see this again anytime with "? Show guide"',
  saju: {
    s1h: 'This is your Saju chart',
    s1: '<b>Four pillars</b> with two characters each make eight. “Saju” is simply Korean for “four pillars.”',
    s2h: 'Your birth details',
    s2: 'Birthday by the solar and the lunar calendar, birth time, and birthplace. All eight characters come out of this line.',
    s3h: 'Time correction',
    s3: 'One clock serves a whole time zone. We turned its time into <b>solar time</b> at your birthplace, so the two are some minutes apart.',
    s4h: 'Names of the four pillars',
    s4: 'Read them <b>from the right</b>. Year: roots and childhood. Month: parents and society. Day: you and your spouse. Hour: children and later life.',
    s5h: 'Upper row = heavenly stems (天干)',
    s5: 'The energy of heaven, and your <b>outer side</b>: what people notice before they know you.',
    s6h: 'Lower row = earthly branches (地支)',
    s6: animal =>
      `The zodiac’s <b>twelve animals</b> live down here. The one on the far right is yours: the <b>${animal}</b>.`,
    s7h: '“You” = the day master (日干)',
    s7: (name, hanja, stem, image) =>
      `The upper character of the birth day plays the lead. For ${name}, that’s <b>${hanja} (${stem})</b>: ${image}.`,
    s8h: 'Small print = the Ten Gods (十神)',
    s8: god =>
      `What this character is to you. Here, it’s <b>${god}</b>. All ten names come down to five things: peers, self-expression, money, duty, and support.`,
    s9h: 'Colors and + / − = elements and yin–yang',
    s9: 'Green is wood, red is fire, yellow is earth, gray is metal, and blue is water. <b>+</b> means yang, <b>−</b> means yin.',
    s10h: 'Tap to learn more',
    s10: 'Tap any character for its meaning and its place. If this is all new, the <b>ten lessons</b> start from zero.',
  },
} satisfies typeof ko.TOUR;
