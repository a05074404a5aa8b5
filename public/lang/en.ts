export * from './en_core.ts';
export * from './en_home.ts';
export * from './en_kong.ts';
export * from './en_menu.ts';
export * from './en_names.ts';
export * from './en_people.ts';
export * from './en_trust.ts';
export * from './en_ui.ts';
