import './look.css';

export { forgetDraft } from './entries.ts';
export { askDelete, confirmDelete } from './entry.ts';
export { pickCat, pickKind, pickMood, saveJournal } from './form.ts';
export { filterMuseum, toggleMonth, vJournal } from './journal.ts';
export { jCalSheet, pickDate, turnMonth } from './picker.ts';
