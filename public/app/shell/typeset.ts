import { LANG } from './language.ts';

/**
 * Tags, which stay as they are, and the places in the text between them where a line must not end: before a dot, a dash,
 * an arrow or a gain; in Korean between a number and what it counts, and between a dot or a bracket and the word or particle
 * beside it; in English within a short compound; in Japanese within a range, and within 方角, 方法 and the name of a star
 * sign, which browsers take for two phrases. Japanese also sets its middle dot without spaces.
 */
const PLACES = {
  ko: /<[^>]*>| (?=[·–—~→›+])|(?<=[\s>‘(](?:한|두|세|네|몇|수)) |(?<=[)」’”](?:<\/b>)?)(?=[가-힣])|(?<=[가-힣])(?=[(·])/g,
  ja: /<[^>]*>| · | (?=[—→›+])|(?<=方)(?=[角法])|(?<=\d〜)(?=\d)|(?<=[ぁ-ん])(?=[ぁ-ん]?座(?![らりるれろっ]))/g,
  en: /<[^>]*>| (?=[·–—→›])|(?<=\b[\w’]{1,7}-)(?=[\w’]{1,7}\b)/g,
};
const NO_BREAK_SPACE = '\u00a0';
/** A soft hyphen, at which the style sheet lets no line end: so it joins, and whoever searches a text doesn't notice it. */
const JOINER = '\u00ad';

/** Markup as the current language sets it in type. */
export const typeset = (markup: string): string =>
  markup.replace(PLACES[LANG()], place => {
    if (place.startsWith('<')) return place;
    if (place === ' · ') return '・';
    return place ? NO_BREAK_SPACE : JOINER;
  });

/** The text of the page without what was added to it. */
export const plain = (text: string): string => text.replaceAll(JOINER, '').replace(/\s+/g, ' ');
