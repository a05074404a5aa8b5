export * from './ja_core.ts';
export * from './ja_home.ts';
export * from './ja_kong.ts';
export * from './ja_menu.ts';
export * from './ja_names.ts';
export * from './ja_people.ts';
export * from './ja_ui.ts';
