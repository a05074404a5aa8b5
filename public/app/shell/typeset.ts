import { LANG } from './language.ts';

/**
 * Tags, which stay as they are, and the places in the text between them where a line must not end: before a dot, a dash
 * or an arrow; in Korean between a word and its bracket or the bracket and its particle; in English within a short
 * compound. Japanese sets its middle dot without spaces.
 */
const PLACES = {
  ko: /<[^>]*>| (?=[·—→›])|(?<=[)」’”](?:<\/b>)?)(?=[가-힣])|(?<=[가-힣])(?=\()/g,
  ja: /<[^>]*>| · | (?=[—→›])/g,
  en: /<[^>]*>| (?=[·—→›])|(?<=\b[\w’]{1,7}-)(?=[\w’]{1,7}\b)/g,
};
const NO_BREAK_SPACE = '\u00a0';
const WORD_JOINER = '\u2060';

/** Markup as the current language sets it in type. */
export const typeset = (markup: string): string =>
  markup.replace(PLACES[LANG()], place => {
    if (place.startsWith('<')) return place;
    if (place === ' · ') return '・';
    return place ? NO_BREAK_SPACE : WORD_JOINER;
  });
