// The tiles of the home screen and of the all-fortunes menu.
export const menus = [];
