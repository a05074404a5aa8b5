export { chooseLang, langSheet } from './languages.ts';
export { contact, setHaptics, setRule, setTheme, shareApp, shareToday, switchReminder, vMore } from './more.ts';
export { askWipe, testReset, wipe } from './wipe.ts';
