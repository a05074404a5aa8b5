/*
 * Supplies the English wording for adding a partner to a report, from the first offer to the
 * confirmation and the count of places used.
 */
import type * as ko from './ko_concern_report.ts';
import type { Gaps } from './shape.ts';

/** The choice of a partner, which the compatibility report has too. */
export const CN_REPORT: Gaps<typeof ko.CN_REPORT> = {
  T: {
    partner: 'Read it with someone (optional)',
    partnerNone: 'Just me',
    partnerAdd: '＋ Add someone',
    pickPartner: 'Who is the match with?',
    // n is the place about to be taken, not the number already used: with one of five gone, pass 2
    // for “partner 2 of 5”. partnerCnt takes the used count.
    partnerAsk: (name, n, max) => `Make ${name} partner ${n} of ${max}? A place can’t be given back.`,
    partnerYes: 'Yes, this person',
    partnerNo: 'Cancel',
    partnerCnt: (n, max) =>
      `You’ve used ${n} of ${max} partner places. Anyone you’ve picked stays available, and people are counted by birth date.`,
    partnerOnce: 'Once chosen, the partner stays with this report.',
    needPartner: 'Choose a partner to open the report.',
  },
};
