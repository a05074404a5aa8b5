/*
 * Gives the replies and phone lines shown when someone mentions a crisis, grouped by kind of
 * situation. Each entry pairs a short message with a list of contacts, and the two have to be
 * edited together because the message refers to its lines.
 */
import type * as ko from './ko_help.ts';

/**
 * Exported apart from HELP, so the type check on that object doesn't cover it.
 */
export const HELP_TITLE = 'Who can help';

/**
 * Each contact is a label followed by its number, kept as a string to preserve the hyphens. The
 * messages say "this line" for one contact and "these lines" for two, so adding or removing a
 * contact changes the grammar as well. Five of them also promise an answer day and night; bullied
 * doesn't, so a line with limited hours can go there but would make the others untrue.
 */
export const HELP: typeof ko.HELP = {
  life: {
    text: 'That sounds very hard, and it’s good that you said it. Talking to a person comes before any reading, and these lines answer day and night. In other countries, call your local emergency number.',
    lines: [
      ['US Suicide & Crisis Lifeline', '988'],
      ['Korea suicide prevention line', '109'],
    ],
  },
  sexual: {
    text: 'It’s good that you said it. What was done against your will is never your fault, and help comes before any reading. In the US, this line answers day and night. If you’re in danger now, call your local emergency number.',
    lines: [['US sexual assault hotline', '1-800-656-4673']],
  },
  violence: {
    text: 'Violence and threats are never your fault, and your safety comes before any reading. In the US, this line answers day and night. If you’re in danger now, call your local emergency number.',
    lines: [['US domestic violence hotline', '1-800-799-7233']],
  },
  child: {
    text: 'Nobody may hit, starve, or threaten a child, and it’s never the child’s fault. In the US, this line answers day and night, and children can call it too. If someone is in danger now, call your local emergency number.',
    lines: [['US child abuse hotline', '1-800-422-4453']],
  },
  harm: {
    text: 'You must be under a lot of strain, and it’s good that you said it. Go to another room, away from them. In the US, this line answers day and night. If someone is in danger now, call your local emergency number.',
    lines: [['US Suicide & Crisis Lifeline', '988']],
  },
  bullied: {
    text: 'That hurts, and being bullied is never your fault. Write down what happened and when, and tell someone who can act: a teacher, a counselor, or HR. In the US, these lines can help.',
    lines: [
      ['Boys Town hotline for teens and parents', '1-800-448-3000'],
      ['EEOC, for harassment at work', '1-800-669-4000'],
    ],
  },
};
