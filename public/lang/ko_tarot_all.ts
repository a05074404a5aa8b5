export * from './ko_tarot.ts';
export * from './ko_tarot_art.ts';
export * from './ko_tarot_cards.ts';
export * from './ko_tarot_deep.ts';
export * from './ko_tarot_themes.ts';
