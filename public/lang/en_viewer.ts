/*
 * Supplies the English labels, hint and messages for reading a chart as a book.
 */
import type * as ko from './ko_viewer.ts';

export const BOOKV = {
  btn: 'Read your Saju as a book',
  // A missing or zero page count drops the separator along with the number.
  sub: (name, pages) => `${name}’s chart on mulberry paper${pages ? ` · ${pages} pages` : ''}`,
  test: 'Test',
  title: name => `${name}’s Saju book`,
  close: 'Close',
  loading: 'Opening the book…',
  loadingSub: 'The first time takes longer, while the type and the paper load.',
  hint: 'Pinch to zoom · Double-tap to fit',
  fail: 'The book didn’t load. Check your connection and open it again.',
} satisfies typeof ko.BOOKV;
