/*
 * Holds the short English reading for each of the 22 cards numbered 0 to 21, as plain data with no
 * logic of its own. Each entry carries an upright line, a two-part reversed text and one line each
 * for love, money, career and people. An entry has no id or name field, so its position in the
 * array is the only thing in the data that ties it to a card. DEEP5 in en_tarot_deep.ts follows
 * the same order, so one index picks matching texts from both arrays. The import is type-only and
 * disappears when compiled, which leaves this module with no runtime dependency.
 */
import type { CardMeaning, Deck } from './tarot.ts';

/**
 * Keep the order: the number in each entry's comment is its array index, so CARDS5[8] is Strength
 * and CARDS5[11] is Justice. Inserting, dropping or swapping an entry puts texts under the wrong
 * card with no runtime error. In rv, item 0 is a short heading and item 1 the full advice; a
 * heading holds one phrase, as at 10, or two joined by ' · ', as at 0. Reversed does not mean
 * worse: at 15, up warns of a tie while rv tells of breaking free. Apostrophes are the curly ’,
 * since a straight one would end these single-quoted strings.
 */
export const CARDS5: Deck<CardMeaning> = [
  // 0 The Fool
  {
    up: 'A new road opens, and you don’t need the whole map. Luck favors setting out light.',
    rv: ['Recklessness · Cold feet', 'You’re either leaping blind or not leaving at all. Check your footing, then go.'],
    love: 'Love favors a light heart and a first step with no plan.',
    money: 'It’s easy to spend on a whim and skip the math. Set a limit first.',
    career: 'Work you’ve never tried brings out a talent.',
    people: 'A hello to someone new brings you luck.',
  },
  // 1 The Magician
  {
    up: 'Everything you need is already on the table. Ideas turn real as soon as you start on them.',
    rv: ['All talk · Scattered skill', 'The pitch is running ahead of the work. Finish one thing and show it.'],
    love: 'You have the charm to make something start, so make the first move.',
    money: 'A skill you already have could earn you something.',
    career: 'A pitch lands when you have real work to show.',
    people: 'Your way with words wins people over. Use it on what you mean.',
  },
  // 2 The High Priestess
  {
    up: 'Your intuition knows something that isn’t out yet. Keep quiet, watch, and it comes clear.',
    rv: [
      'Self-doubt · Missed signals',
      'Other opinions are drowning out your hunch. Go back to what first bothered you.',
    ],
    love: 'Your intuition picks up what goes unsaid in love. Listen to it.',
    money: 'If a hunch says no to a deal, look for the hidden clause.',
    career: 'Research and careful reading are where you shine.',
    people: 'Keeping a confidence earns you a closer friend.',
  },
  // 3 The Empress
  {
    up: 'What you’ve tended is ripening. Enjoy it and share it, since there’s enough to go around.',
    rv: ['Smothering · Running dry', 'You’ve fed everyone but yourself. Put your own meals and rest first.'],
    love: 'Love ripens with plenty of care, both given and received.',
    money: 'What you’ve tended is yielding. Enjoy some and keep some for seed.',
    career: 'Give a project room to ripen and it bears fruit.',
    people: 'Friendships grow fastest over a shared meal.',
  },
  // 4 The Emperor
  {
    up: 'The ground is firm and you’re in charge. Set clear rules and things settle into place.',
    rv: [
      'Stubbornness · Too much control',
      'Holding everything has made your grip stiff. Hand one thing to someone else.',
    ],
    love: 'Love feels safest on firm ground, so be the one who’s dependable.',
    money: 'Money obeys rules now. Set a budget and enforce it.',
    career: 'Take charge and make the call. Authority suits you.',
    people: 'Clear limits make you easier to get along with.',
  },
  // 5 The Hierophant
  {
    up: 'A good teacher is in your corner. The tried and tested way is the quickest one here.',
    rv: ['Stale rules · Conformity', 'The usual way doesn’t fit you anymore. Ask what the rule is for.'],
    love: 'Introductions and serious intentions are favored.',
    money: 'The old advice about saving is still the best you’ll get.',
    career: 'Doing it by the book earns you credit.',
    people: 'Someone older or wiser is your best ally.',
  },
  // 6 The Lovers
  {
    up: 'A true match, and a choice that matters. Luck goes with the one you can make wholeheartedly.',
    rv: ['Mismatch · Indecision', 'Wanting both has pulled you in two. Name the one thing you won’t give up.'],
    love: 'Love luck follows honesty, so say what you really feel.',
    money: 'Shared costs go smoothly if you talk them over first.',
    career: 'The right partner doubles what you get done.',
    people: 'One kindred spirit stands out, and you make a natural pair.',
  },
  // 7 The Chariot
  {
    up: 'Willpower wins the race. Pick a direction and stalled things gather speed.',
    rv: ['Haste · Lost direction', 'There’s plenty of power and no one steering. Slow down and check the destination.'],
    love: 'Love moves forward once you agree on where it’s going.',
    money: 'Savings pick up speed once you name a target.',
    career: 'Choose one contest and you have the drive to win it.',
    people: 'Lead the way, and check that the others are keeping up.',
  },
  // 8 Strength
  {
    up: 'The lion is tamed with a bare hand. Calm and persistence get you what force can’t.',
    rv: ['Lost nerve · A short fuse', 'You’ve held on so long that you’re worn thin. Rest before you snap.'],
    love: 'A soft answer tames a temper, and love is stronger for it.',
    money: 'Every urge you wait out is money kept.',
    career: 'The fiercest task turns tame if you stay calm and keep at it.',
    people: 'Difficult people soften when you stay friendly.',
  },
  // 9 The Hermit
  {
    up: 'One lantern is enough to find your way. Step back from the noise and the answer sharpens.',
    rv: [
      'Isolation · Overthinking',
      'Time alone has become hiding, and the lantern lights only your feet. Talk to someone.',
    ],
    love: 'You’re learning what you really want from love.',
    money: 'Skip a few outings and spend an hour alone with your accounts.',
    career: 'An hour with the door shut does the most for your work.',
    people: 'One thoughtful friend beats a full room.',
  },
  // 10 Wheel of Fortune
  {
    up: 'The wheel is moving, and this is a turning point. Catch the chance that looks like an accident.',
    rv: ['Bad timing', 'The timing is a little off. The wheel comes around, so get ready for your turn.'],
    love: 'A chance meeting could turn into something.',
    money: 'Money comes and goes. Keep some when it comes.',
    career: 'Roles tend to shift, and being ready makes it your chance.',
    people: 'Luck turns, and people you lost touch with come around again.',
  },
  // 11 Justice
  {
    up: 'You get back what you put in, to the ounce. Decide on the facts and the result will hold.',
    rv: ['A tilted scale', 'Only one side has been heard. Get the other before you decide.'],
    love: 'Love lasts when the scales are level and both do a fair share.',
    money: 'Check the contract and keep the receipt.',
    career: 'Keep a record of your work and it gets a fair hearing.',
    people: 'Hearing both sides earns you people’s trust.',
  },
  // 12 The Hanged Man
  {
    up: 'Things are on hold, and the wait has a use. Seen upside down, the problem has another way out.',
    rv: ['Wasted effort · Stalling', 'The sacrifice has stopped paying off. Set a date when the waiting ends.'],
    love: 'Love is in a holding pattern. Use the wait to see it from their side.',
    money: 'Money is slow to move. Put off large purchases.',
    career: 'A stalled task gives way if you try it backward.',
    people: 'See it from their side, and giving in costs you little.',
  },
  // 13 Death
  {
    up: 'One chapter closes so the next can open. What you clear away makes room (this isn’t a bad card).',
    rv: [
      'Holding on · A delayed ending',
      'Clinging to what’s over keeps the next thing waiting. Let go of one small piece.',
    ],
    love: 'Let an old chapter end, and love has room for the next.',
    money: 'Cancel the subscriptions you no longer use.',
    career: 'It’s time to retire an old way of working.',
    people: 'If someone is drifting away, part kindly.',
  },
  // 14 Temperance
  {
    up: 'Different things are blending in just the right measure. Keep an even pace and it all runs smoothly.',
    rv: ['Excess · A broken rhythm', 'Too much has gone into one cup. Start by getting your bedtime back.'],
    love: 'Neither too hot nor too cold is the mix that makes love last.',
    money: 'Match what goes out to what comes in, and money steadies.',
    career: 'Credit goes to whoever finds the middle ground.',
    people: 'Bringing two people together brings you luck.',
  },
  // 15 The Devil
  {
    up: 'A habit or a tie holds you more than you admit. The chain is loose, so name it and step back.',
    rv: ['Breaking free · Clear eyes', 'An old habit is losing its grip. Enjoy the time you get back.'],
    love: 'The pull is strong. Make sure it leaves you free.',
    money: 'Watch out for impulse buys and talk of easy money.',
    career: 'Ask what a tempting offer will cost you.',
    people: 'A tie that drains you is hard to quit. Loosen it a little.',
  },
  // 16 The Tower
  {
    up: 'A sudden change shows where things were weak. Rebuild from the base and it stands stronger.',
    rv: ['A change put off', 'You know what needs to change, and you’re propping it up. Fix one crack now.'],
    love: 'Unsaid things tend to burst out. Say them calmly.',
    money: 'Keep something in reserve for a surprise bill.',
    career: 'Plans can flip quickly, so have a second one.',
    people: 'A sudden clash clears the ground for a sounder friendship.',
  },
  // 17 The Star
  {
    up: 'The storm is over and hope is back. You’re getting closer to something you’ve long wished for.',
    rv: ['Dimmed hope', 'High hopes made for a hard letdown. Start again with a goal you can reach.'],
    love: 'Old hurts are healing, and it’s safe to hope for love again.',
    money: 'After a dry spell there’s reason for hope. Save for the long run.',
    career: 'Steer by your farthest dream and prospects brighten.',
    people: 'A friend who believes in your plans keeps you going.',
  },
  // 18 The Moon
  {
    up: 'The road is dim, and worries look bigger than they are. Large decisions can wait for daylight.',
    rv: ['The fog lifting', 'The fog is lifting and a mix-up starts to clear. Act on what you’ve confirmed.'],
    love: 'Fears in love look bigger in the dark. Ask before you guess.',
    money: 'If the terms are vague, keep your money where it is.',
    career: 'The brief is foggier than it looks. Get it in writing.',
    people: 'Believe about half of what you hear secondhand.',
  },
  // 19 The Sun
  {
    up: 'Success and plain happiness, without a cloud. The more openly you act, the better it goes.',
    rv: ['Joy behind a cloud', 'The good result is only running late. Count what has already gone right.'],
    love: 'Love warms up quickest where there’s something to laugh about.',
    money: 'Money luck stays bright if you celebrate within your budget.',
    career: 'Put your results on show and praise follows.',
    people: 'Your good cheer is catching, and people gather in its warmth.',
  },
  // 20 Judgement
  {
    up: 'News arrives, and with it a second chance. What you learned last time is your head start.',
    rv: [
      'Regret · A call unanswered',
      'Replaying an old mistake makes you miss the call. Keep the lesson and move on.',
    ],
    love: 'Feelings that had cooled can wake up again.',
    money: 'Look for a refund or points you forgot to claim.',
    career: 'Past work gets a second, better look.',
    people: 'An apology or a pardon can bring an old friendship back to life.',
  },
  // 21 The World
  {
    up: 'A long effort comes full circle. Take your bow, because a wider stage comes next.',
    rv: ['One piece missing', 'It’s easy to ease off this close to the end. Tie up the last loose thread.'],
    love: 'A long story in love is reaching its happy fulfillment.',
    money: 'A long stretch of saving is nearly complete. See it through.',
    career: 'Finishing something big makes your name.',
    people: 'Your circle widens, even across long distances.',
  },
];
