/*
 * Supplies the English wording for tarot reading themes as one constant checked against
 * ThemeTexts. The five entries in keys match the five question sets in q, while names also labels
 * themes outside that list. Notes exist for just four themes, so code reading note must cope with
 * a missing entry.
 */
import type { ThemeTexts } from './tarot.ts';

/**
 * A theme added to keys also needs an entry in names and in q under the same spelling. For
 * example, 'career' leads to the label 'Work' and its three sample questions.
 */
export const T5CAT: ThemeTexts = {
  keys: ['total', 'love', 'money', 'career', 'people'],
  names: {
    total: 'Today’s cards',
    month: 'This month',
    love: 'Love',
    reunion: 'Getting back together',
    marriage: 'Marriage',
    money: 'Money',
    business: 'Business',
    career: 'Work',
    study: 'Exams and study',
    people: 'Relationships',
    family: 'Family',
    move: 'Moving and contracts',
  },
  note: {
    money:
      'Tarot is a mirror for your own thoughts. Don’t let the cards decide on large sums or investments: set a limit you can afford to lose, and check with a professional.',
    business:
      'Tarot is a mirror for your own thoughts. Check big decisions, such as contracts and investments, once more against the numbers and the paperwork.',
    study: 'The cards are here to cheer you on. They don’t decide the result.',
    move: 'Documents come before the cards. Check who owns the property, and read the special terms of the contract.',
  },
  qT: 'Hold a question like these in mind',
  q: {
    total: ['How will my day unfold?', 'What should I watch out for today?', 'What do I need to hear today?'],
    love: ['Is someone new on the way?', 'Will my feelings be returned?', 'Where is this relationship heading?'],
    money: ['Will my savings grow?', 'Should I cut back now?', 'Will I earn more?'],
    career: ['Should I change jobs?', 'Am I better off staying?', 'How will my review or promotion go?'],
    people: ['Can I get along with this person?', 'Should I keep some distance?', 'Should I reach out first?'],
  },
  asked: question => `You asked · “${question}”`,
  // Takes display text, not a key: names.people puts “Relationships” in the sentence, while the
  // raw key would show “people”.
  chat: theme => `🐾 Talk more about “${theme}” with Velmo`,
  lines: {},
};
