const MONTHS = 'January February March April May June July August September October November December'.split(' ');

/** In a sentence. */
export const wholeMonth = (m: number) => MONTHS[m - 1]!;

/** In dates, tables and labels. */
export const monthName = (m: number) => wholeMonth(m).slice(0, 3);
