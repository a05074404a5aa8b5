/*
 * Supplies the English wording of a once-a-day tarot card as one typed constant. A small helper
 * turns three strings into an entry, and the constant calls it 22 times while the module loads, so
 * importers get finished data. The import is type-only and erased at compile time, so this module
 * pulls in no other code at run time.
 */
import type { CardEntry, TarotTexts } from './tarot.ts';

/**
 * Puts the name in both of the first two slots, so card('Justice', k, a) gives ['Justice',
 * 'Justice', k, a]. The parameters are all strings, so the compiler won't notice keywords and
 * advice being swapped.
 */
const card = (name: string, keywords: string, advice: string): CardEntry => [name, name, keywords, advice];

/**
 * Entries carry no number, so array position is the only order: The Fool is 0, Strength 8, Justice
 * 11, The World 21. Inserting or sorting shifts every later card against lists that use the same
 * order. The 22 in the note is plain text and doesn't follow the array length.
 */
export const TAROT: TarotTexts = {
  title: 'Tarot of the day',
  lead: 'One card chosen from today’s date and your details. It changes once a day.',
  draw: 'Flip the card',
  note: 'Short meanings of the 22 Major Arcana (Rider–Waite–Smith, 1909) in our own words. The full 78 cards and spreads are being prepared.',
  cards: [
    card('The Fool', 'Fresh start · Adventure', 'Beginner’s luck is with you, so take the first step.'),
    card('The Magician', 'Skill · Initiative', 'Put one idea to work with the tools you already have.'),
    card(
      'The High Priestess',
      'Intuition · Quiet wisdom',
      'Write down your first hunch before anyone talks you out of it.',
    ),
    card('The Empress', 'Abundance · Care', 'Share a good meal, because generosity brings you luck.'),
    card('The Emperor', 'Stability · Authority', 'Put your tasks in order and the day will fall in line.'),
    card('The Hierophant', 'Guidance · Tradition', 'Ask someone who has done it before.'),
    card('The Lovers', 'Attraction · Choice', 'If you’re torn, pick the one you’ll still like next year.'),
    card('The Chariot', 'Drive · Victory', 'Settle on a single goal and the momentum follows.'),
    card('Strength', 'Courage · Patience', 'Lower your voice and you’ll get further.'),
    card('The Hermit', 'Time alone to think', 'Take ten minutes by yourself before you answer.'),
    card('Wheel of Fortune', 'A turn of luck', 'Luck turns without notice, so give a surprise offer a hearing.'),
    card('Justice', 'Fairness · Clear judgment', 'Before you decide, sort what you know from what you assume.'),
    card(
      'The Hanged Man',
      'A pause · A new angle',
      'Leave the stuck thing alone, then look at it from the other side.',
    ),
    card('Death', 'An ending that makes room', 'Let one finished thing go (this isn’t a bad sign).'),
    card('Temperance', 'Harmony · Moderation', 'Stop a little short of too much and it comes out right.'),
    card('The Devil', 'Temptation · Old habits', 'Put the thing you keep reaching for out of sight.'),
    card('The Tower', 'Sudden change', 'Plans may shift, so leave a gap in your schedule.'),
    card('The Star', 'Hope · Renewal', 'A wish has better luck once it’s in writing.'),
    card('The Moon', 'Uncertainty · Illusion', 'Check the facts before a worry has time to grow.'),
    card('The Sun', 'Success · Joy', 'Luck finds you in the open, so show what you’ve done.'),
    card('Judgement', 'A second chance · A calling', 'Reopen something you gave up on too soon.'),
    card('The World', 'Completion · Reward', 'Finish whatever is closest to done, and the reward is yours.'),
  ],
};
