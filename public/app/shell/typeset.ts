import { LANG } from './language.ts';
import { data } from './state.ts';

/** What stays letter for letter: typed and `verbatim` text, tags, links and e-mail addresses. */
const KEPT = /(<(bdi|textarea)\b[\s\S]*?<\/\2>|<[^>]*>|https?:\/\/[^\s<]+|\b[\w.+-]{1,64}@[\w.-]+)/;

const anyOf = (...places: RegExp[]): RegExp => new RegExp([KEPT, ...places].map(({ source }) => source).join('|'), 'g');

/** An emoji that closes a text. */
const LAST_EMOJI = / (?=[\ud83c-\ud83e].(?:<|$))/;

/** Safari knows no Japanese phrases. Its headings may end a line where a mark after a comma tells it to. */
const NEEDS_MARKS = globalThis.CSS?.supports('word-break: auto-phrase') === false;

/** Where a line must not end, or for Japanese headings in Safari may. */
const PLACES = {
  ko: anyOf(
    LAST_EMOJI,
    / (?=[·–—~→›+])/,
    // Between a number and what it counts.
    /(?<=[\s>‘(](?:한|두|세|네|몇|수)) /,
    // Within a month as lists give it: 27년 2월.
    /(?<=(?<!\d)\d\d년) (?=\d+월)/,
    // Between a sign or a name and the particle after it, and between a word and its bracket or dot.
    /(?<=[)」’”%](?:<\/b>)?|<\/bdi>)(?=[가-힣])/,
    /(?<=[가-힣一-龥])(?=[(·])/,
  ),
  ja: anyOf(
    LAST_EMOJI,
    // The middle dot is set without spaces.
    / · /,
    / (?=[—→›+])/,
    // Within a range, a count or a date, and within words that browsers take for two phrases: 方角, もう一度, the star signs.
    /(?<=\d[〜月]|[第約])(?=\d)/,
    /(?<=\d)(?=[回個行枚文点年月日番])/,
    /(?<=方)(?=[角法])/,
    /(?<=もう)(?=一度|少し)|(?<=も)(?=しかして)/,
    /(?<=[ぁ-ん])(?=[ぁ-ん]?座(?![らりるれろっ]))/,
    // Within その日 and the like, and before the 日 that ends a phrase: 「土」の日。
    /(?<=[こそ]の)(?=[一-龥])/,
    /(?<=の)(?=日[。、])/,
    // Between a bracket and the particle after it.
    /(?<=[」）])(?=[はがをにのとでも])/,
    ...(NEEDS_MARKS ? [/、(?=[^\s<]|<bdi)/] : []),
  ),
  en: anyOf(
    LAST_EMOJI,
    / (?=[·–—→›])/,
    // After an "A" that begins a text, within a time of day, a range or a short compound.
    /(?<=(?:^|[>“]|· )A) /,
    /(?<=\d–)(?=\d)/,
    /(?<=\d) (?=(?:AM|PM|am|pm)\b)/,
    /(?<=\b[\w’]{1,7}-)(?=[\w’]{1,7}\b)/,
  ),
};
const NO_BREAK_SPACE = '\u00a0';
/** A soft hyphen, at which the style sheet lets no line end: so it joins, and whoever searches a text doesn't notice it. */
const JOINER = '\u00ad';
const MAY_BREAK = '\u200b';

/** Many sentences take somebody's name as plain text. It is looked for in the stretches that escaping leaves alone. */
const inName = (markup: string, at: number): boolean =>
  data.people
    .flatMap(({ name }) => name.split(/[&<>"']/))
    .some(
      stretch =>
        stretch.includes(' · ') &&
        markup.slice(Math.max(0, at + 3 - stretch.length), at + stretch.length).includes(stretch),
    );

/** Markup as the current language sets it in type. */
export const typeset = (markup: string): string =>
  markup.replace(PLACES[LANG()], (place, kept, _tag, at) => {
    if (kept) return place;
    if (place === ' · ') return inName(markup, at) ? place : '・';
    if (place === '、') return `、${MAY_BREAK}`;
    return place ? NO_BREAK_SPACE : JOINER;
  });

/** The arrow that ends the label of a control, or begins it. */
const CHEVRON = /›(?<=\s›)(?=<\/(?:a|button|b|em|small|span)>)|‹(?<=<(?:a|button)\b[^>]*>‹)(?= )/g;

/** A screen reader would call such an arrow a quotation mark. It gets an element that no screen's style is meant for. */
export const muteChevrons = (markup: string): string =>
  markup.replace(CHEVRON, '<mute-sign aria-hidden="true">$&</mute-sign>');

/** A text of the page without what was added to it. */
export const untypeset = (text: string): string => text.replace(/[\u00ad\u200b]/g, '').replaceAll(NO_BREAK_SPACE, ' ');

/** The same on one line. */
export const plain = (text: string): string => untypeset(text).replace(/\s+/g, ' ');

/** What is copied from the page is clean text. A field holds only what was typed. */
export function copyClean(event: ClipboardEvent): void {
  const chosen = String(getSelection());
  if ((event.target as Element).matches?.('input, textarea') || untypeset(chosen) === chosen) return;
  event.clipboardData?.setData('text/plain', untypeset(chosen));
  event.preventDefault();
}

/** The start of a text, counted in what a reader takes for one character: a flag or a family of emoji stays whole. */
export const firstLetters = (text: string, most: number): string =>
  Array.from(new Intl.Segmenter().segment(text), ({ segment }) => segment)
    .slice(0, most)
    .join('');
