/*
 * Supplies the English wording for the gift flow, from the sender's form and payment to the
 * recipient's opened box. The import is type-only, so the Korean module shapes the check at
 * compile time and adds nothing at run time. Plain labels are strings; wording that needs a name
 * or price is a function that the caller fills in.
 */
import type * as ko from './ko_gift.ts';

/**
 * Takes the year phrase first and returns the share function, so both variants keep one layout.
 * The phrase must bring its own possessive, because the template adds none: 'your 2027' gives "has
 * given you your 2027 fortune report!".
 */
const announcing = (year: string) => (to: string, from: string, url: string) =>
  `🎁 ${to}, ${from} has given you ${year} fortune report!\nTap to open your gift box 👉 ${url}`;

export const GIFT: typeof ko.GIFT = {
  heroT: 'Give your parents next year’s fortune',
  heroPts: [
    'Large, easy-to-read text',
    'Raze reads it aloud clearly',
    'Just one messenger link — opens without installing the app',
  ],
  to: 'Recipient',
  addParent: '＋ Add a parent’s details',
  needPerson: 'Add the recipient (your parent) first — name and birthday are enough.',
  needTo: 'Choose a recipient',
  from: 'From',
  msg: 'A message (optional)',
  msgPh: 'Mom, Dad — stay healthy next year too ❤️',
  pay: price => `Pay ${price} for the gift`,
  privacy:
    'The gift link contains the recipient’s name and birthday (for the report) plus your name and message. Send it only to the recipient.',
  readyT: 'Your gift is ready 🎁',
  readySub: name => `Send the link to ${name}. Tapping it opens a gift box and a large-print report.`,
  send: 'Send the gift by messenger',
  preview: 'Preview it myself',
  shareText: announcing('next year’s'),
  openT: from => `A gift from ${from} has arrived`,
  tapOpen: 'Tap the box to open it',
  checking: 'Checking your gift…',
  bad: 'We couldn’t verify the gift. Please ask the sender for the link again.',
  offline: 'Check your internet connection and tap again.',
  badLink: 'The gift link is broken. Please ask the sender for it again.',
  opened: 'Gift opened! Here it is in large print',
  fromLine: from => `💝 A gift from ${from}`,
  sentLine: to => `🎁 Gift sent to ${to}`,
  resend: 'Send the gift link again',
  dated: {
    heroT: 'Give your parents their 2027 fortune',
    msgPh: 'Mom, Dad — stay healthy this year too ❤️',
    shareText: announcing('your 2027'),
  },
  readBtn: '🔊 Raze will read it to you',
  readStop: '⏸ Stop reading',
};
