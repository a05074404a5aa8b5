export * from './ja_tarot.ts';
export * from './ja_tarot_art.ts';
export * from './ja_tarot_cards.ts';
export * from './ja_tarot_deep.ts';
export * from './ja_tarot_themes.ts';
