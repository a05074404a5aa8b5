export * from './en_tarot.ts';
export * from './en_tarot_art.ts';
export * from './en_tarot_cards.ts';
export * from './en_tarot_deep.ts';
export * from './en_tarot_themes.ts';
