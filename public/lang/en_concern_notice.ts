/** Korean and Japanese have the reports on a concern whole, so only English needs this. */
export const KOREAN_ONLY = {
  tag: 'In Korean',
  title: 'This report is written in Korean',
  text: 'It stays yours. Switch the app to Korean or Japanese to read it, ask your questions, and save the PDF.',
  change: 'Change language',
};
