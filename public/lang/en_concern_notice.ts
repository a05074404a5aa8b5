/** Korean and Japanese have the reports on a concern whole, so only English needs this. */
export const KOREAN_ONLY = {
  tag: 'In Korean',
  title: 'This report is written in Korean',
  text: 'It reads best with the app in Korean or Japanese.',
  change: 'Change language',
};
