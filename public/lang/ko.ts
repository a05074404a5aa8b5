export * from './ko_core.ts';
export * from './ko_course.ts';
export * from './ko_home.ts';
export * from './ko_kong.ts';
export * from './ko_menu.ts';
export * from './ko_names.ts';
export * from './ko_people.ts';
export * from './ko_ui.ts';
