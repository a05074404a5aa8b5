export { askByChip, cnSend, showAllChips } from './talk.ts';
