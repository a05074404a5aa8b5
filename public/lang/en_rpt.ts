/*
 * Holds the English wording of a fortune report: general sections for one person first, then,
 * under match, the sections for two people. Fixed sentences are plain strings, while sentences
 * that need ages, names or scores are small functions that return the finished line. A third kind
 * carries the markers {n} and {q}; nothing here replaces them, so whoever displays those strings
 * has to put the two names in. Text is selected by key, so the keys must stay the same across
 * languages while the values change. The Korean module is imported for its type only and isn't
 * loaded at run time by this import.
 */
import type * as ko from './ko_rpt.ts';

/**
 * The annotation gives RPT the Korean shape, and the function parameters below get their types
 * from it. In typeCaution, {n} is the person the key speaks for: the giver in iGen, the receiver
 * in genMe. In talk.one and money.one, {n} is the one who has the trait, so swapping the names
 * turns the advice around. Each pair in talk and money holds the strength first and the caution
 * second. A clash has its own text in lifeCare under chung, with no counterpart in lifeGood. The
 * year 2027 is written into several headings and changes by hand.
 */
export const RPT: typeof ko.RPT = {
  summary: '2027 at a glance',
  sec: { me: 'Your chart, explained', cats: '2027, area by area' },
  today: 'Today, as this report reads it',
  todayNote: 'This part changes every day. Have a look whenever you open the app.',
  coverApp: 'A fresh reading for each day is in the Velmo app, under My reports.',
  godCaution: {
    bigyeon: 'Insisting on your own way can cost you a helper. Hear one other opinion before you decide.',
    geopjae: 'Money leaks through rivalry and loyalty. Agree on shares before you lend or split anything.',
    siksin: 'Comfort pushes work to later. Give pleasure its own hours and keep your deadlines.',
    sanggwan: 'Being right comes out sharp, and people talk. With anyone senior, turn the criticism into a proposal.',
    pyeonjae: 'Chances look plentiful, and spending grows to match. Set a limit of money and time for anything new.',
    jeongjae:
      'Counting too closely can make you late, or make you look stingy. Keep a little aside to spend on people.',
    pyeongwan: 'Duties and pressure arrive together. Put them in order and hand some over.',
    jeonggwan:
      'Minding your reputation gets you jobs you never wanted. Promise only what you can keep, and trust still grows.',
    pyeonin: 'Your thinking deepens and your start slips. Check a conclusion you reached alone with someone you trust.',
    jeongin: 'With so much help around, it’s easy to let others decide. Take the advice, and read the papers yourself.',
  },
  relCaution: {
    same: 'Every family has its own idea of normal. Settle holidays and gatherings between you before you tell anyone.',
  },
  daeun: {
    bigyeon:
      'Ten years of standing on your own feet. You know your mind, allies turn up, and luck favors work that carries your name.',
    geopjae: 'Competition makes you grow in this decade. You find the nerve for goals you wouldn’t have tried alone.',
    siksin: 'Talent turns into a living. Keep at one thing you love, and comfort tends to follow.',
    sanggwan:
      'Your ideas and your voice are at their best. These years favor changing old methods and getting known for a skill.',
    pyeonjae:
      'Your world widens and money moves in larger sums. The more people you meet, the more offers come your way.',
    jeongjae:
      'Steady work adds up to something you own. It’s a good decade for building a regular income and a home base.',
    pyeongwan: 'Hard assignments make you bigger. Each one you get through brings more skill and more say.',
    jeonggwan:
      'Your name and position settle in these ten years. Luck favors promotions, qualifications, and lasting commitments.',
    pyeonin:
      'An unusual line of study becomes your edge. Your hunches sharpen, which suits research, planning, and specialist work.',
    jeongin:
      'Mentors and paperwork are in your corner. Learning leads to credentials, and experienced people are glad to back you.',
  },
  // Both ages are printed as passed, with no arithmetic here, so the caller works out the last
  // year of the decade. With 4, 13 and “Jia Chen” the line reads “Age 4–13 · the Jia Chen decade”.
  // A ten-year span that includes both ends has a last age nine above the first, and the next one
  // then starts at 14.
  daeunLine: (first, last, gz) => `Age ${first}–${last} · the ${gz} decade`,
  // Covers the years before the first luck cycle, when there is no decade pillar to describe yet
  // and the month of birth stands in for it. The age is the start of the first cycle, not the
  // reader's present age: 4 gives “begins at 4”, which matches a first daeunLine that opens with
  // 4.
  daeunBefore: age =>
    `Your first ten-year cycle begins at ${age}. Until then, the month you were born in sets the tone.`,
  daeunNoGender: 'Add a gender and we’ll work out your ten-year cycles.',
  endText: [
    'A match shows where two people have it easy and where they have to try. The score doesn’t decide how it ends.',
    'Lean on what fits. Where you differ, make an agreement before it becomes an argument.',
    'Luck shifts from year to year. One of you holding steady through the other’s hard stretch is a good match, too.',
  ],
  match: {
    sum: 'The two of you at a glance',
    advice: 'Advice for you both',
    adviceList: [
      'Save big decisions for a month that’s good for both of you.',
      'Raise one complaint at a time, and leave the old ones out of it.',
      'Each take charge of something you’re good at, and let the other do theirs their way.',
    ],
    sec: {
      two: 'Your two charts',
      detail: 'The match in detail',
      fill: 'What each of you adds',
      year: 'Your 2027 together',
      more: 'Animal signs, star signs, and names',
      end: 'In closing',
    },
    aspects: {
      nature: 'Temperament',
      pull: 'Attraction',
      life: 'Daily rhythm',
      family: 'Animal signs and family',
      talk: 'Conversation',
      money: 'Money habits',
    },
    typeCaution: {
      same: 'You’re alike enough to dig in over the same things. When you’re deadlocked, take turns deciding.',
      iGen: 'Always being the giver can wear {n} out first. Wishes need saying, too.',
      genMe:
        '{n} can come to take {q}’s care for granted. Thanks on the spot, and a favor returned now and then, keep it even.',
      iCtl: 'Advice from {n} can sound like interference to {q}. Ask about the wish before offering the answer.',
      ctlMe: '{n} tends to swallow a wish or two to meet {q}’s standards. Name what bothers you before it piles up.',
    },
    pullHap:
      'There’s a natural pull between you, and it draws you back after time apart. Your day masters, the characters that stand for each of you, form one of saju’s five pairs.',
    pullNone: 'Yours is a bond that gets warmer with time. The hours you spend together turn into trust.',
    pullCare: 'Affection gets said less once it’s familiar. Put time for the two of you on the calendar first.',
    lifeGood: {
      hap: 'You eat and rest at the same pace, so sharing a space is easy. Your day branches, which stand for home life, lock together.',
      samhap:
        'You work well on shared projects, from trips to housekeeping. Your day branches, which stand for home life, point the same way.',
      same: 'Your habits and tastes are close, and much goes without saying. You share a day branch, the character for home life.',
      none: 'You keep your own rhythms, and neither of you has to give one up. The more room you leave, the better your time together gets.',
    },
    lifeCare: {
      chung:
        'Your charts hold a clash, so what feels normal to one is often backward to the other. Divide the territory and skip the question of who’s right.',
      hap: 'You’re so comfortable together that other ties can thin out. Keep your own friends and hobbies.',
      samhap: 'Chasing the same goal, you both forget to rest. Leave a day unplanned now and then.',
      same: 'You put off the same chores, so the same gaps open. Take turns at what you both dislike.',
      none: 'Your days can slide past each other. Fix one daily thing you share, like a meal or a walk.',
    },
    wonjin:
      'Korean tradition calls your two animals a wonjin pair, prone to feeling slighted over very little. When a tone stings, ask what was meant.',
    ttiNone:
      'Your animal signs neither bond nor clash. That leaves you free to make your own customs, whatever your families do.',
    talk: {
      both: [
        'You rarely run out of things to say, and you can talk your way out of a quarrel. Both charts are rich in expression.',
        'With so much to say, you tend to cut each other off. Let one finish before the other answers.',
      ],
      one: [
        '{n} gets the conversation going, and {q} listens well. Nobody has to fight for the floor.',
        '{q}’s view can get lost. Ask for it before you settle anything.',
      ],
      none: [
        'You both show what you feel by what you do. A favor done without a word is remembered for years.',
        'Hurt feelings go unsaid, and guesses fill the gap. Mention it the same day, in one sentence.',
      ],
    },
    money: {
      both: [
        'You’re equally practical about money, and saving speeds up once you share a goal. Both charts are strong in wealth.',
        'You both have firm ideas about money, and they can collide. Decide who has the last word on what.',
      ],
      one: [
        '{n} has the better head for figures, so shared money is in good hands. {q} knows how to enjoy it.',
        'Leave it all to {n}, and {q} loses track. Go over it together each month.',
      ],
      none: [
        'Time together matters more to you both than money does. Nobody keeps score of who paid, and that’s restful.',
        'Neither of you counts closely, so small leaks go unnoticed. Agree on a limit for what you share.',
      ],
    },
    // The arguments come in the opposite order to the sentence: a is the one who lacks the
    // elements, b the one who supplies them. Passing A, B and “water” gives “B brings the water
    // that A is short of.” To describe help in the other direction, call it again with the names
    // exchanged and with the elements B lacks.
    fillLine: (a, b, els) => `${b} brings the ${els} that ${a} is short of.`,
    // For elements that both charts are short of, where neither person can fill the gap for the
    // other as in fillLine. The value goes in unchanged, so several elements have to be joined
    // into one phrase first, for example “wood and water”. The second sentence avoids naming them
    // again and so fits one element or several.
    bothWeak: els => `You’re both low on ${els}. Bring in the matching colors, directions, and activities together.`,
    goodMonths: 'Good months to share',
    careMonths: 'Months to go easy on each other',
    // Each name is followed by its own score, so the arguments alternate: A, 72, B, 65 gives
    // “Today: A 72 pts · B 65 pts”. The scores are shown as received, without rounding, so they
    // should arrive ready for display.
    todayLine: (a, sa, b, sb) => `Today: ${a} ${sa} pts · ${b} ${sb} pts`,
  },
};
