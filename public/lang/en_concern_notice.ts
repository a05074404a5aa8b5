/** Korean and Japanese have the reports on a concern whole, so only English needs this. */
export const KOREAN_ONLY = {
  text: 'This report isn’t written in English, so most of it shows in Korean. It reads best with the app in Korean or Japanese.',
  change: 'Change language',
};
