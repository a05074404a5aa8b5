import { row } from '../shell/parts.ts';
import { journalTexts } from './texts.ts';

/** The way in from the user's own page, with the first sentence of the journal's lead. */
export function journalRow() {
  const { title, lead } = journalTexts().JOURNAL;
  return row({ route: 'journal', icon: 'pencil', title, sub: lead.split(/[.。]/, 1)[0] });
}
