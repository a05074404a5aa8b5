// Every drawing: the file it becomes, its canvas, the width it is rendered at, and the function that draws it.
import { book } from './lists/book.mjs';
import { cards } from './lists/cards.mjs';
import { figures } from './lists/figures.mjs';
import { icons } from './lists/icons.mjs';
import { menus } from './lists/menus.mjs';
import { phone } from './lists/phone.mjs';

export const drawings = [...icons, ...menus, ...figures, ...cards, ...book, ...phone];
