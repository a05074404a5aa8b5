/*
 * Checks the home menu: its size, the animals it shows and the files behind its entries.
 * `MENU_DEF2` maps a key to a pair that starts with the icon, and `mic` turns key and icon into
 * markup from which the tests read the picture path. Owners, `CONFIG` and `data` are shared module
 * state, so each test starts from `freshDevice`.
 */
import { existsSync } from 'node:fs';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { MENU_ALL, MENU_DEF2, mic } from '../../public/app/home/menu.ts';
import { html } from '../../public/app/shell/html.ts';
import { setOwners } from '../../public/app/shell/owner.ts';
import { data } from '../../public/app/shell/state.ts';
import { CONFIG } from '../../public/config.ts';
import * as ja from '../../public/lang/ja.ts';
import { ALL_GROUPS } from '../../public/lang/ko.ts';
import { freshDevice } from '../device.ts';

beforeEach(() => freshDevice('2026-10-21'));
afterEach(() => {
  CONFIG.NO_PAY = false;
});

test('a build without paid screens has three menus less', () => {
  const paid = { view: () => ({ html: html`` }), paid: true };
  setOwners([{ routes: { premium: paid, rpt: paid } }]);
  expect(MENU_DEF2().size).toBe(62);
  // `MENU_DEF2` reads the switch at each call, so 62 drops to 59 without setting the owners again.
  CONFIG.NO_PAY = true;
  expect(MENU_DEF2().size).toBe(59);
});

test('the animals are those of the year and of the person', () => {
  expect(MENU_DEF2().get('year')).toEqual(['horse', 'fortune-year']);
  expect(MENU_DEF2().get('tti')).toEqual(['snake', 'tti']);
  expect(mic('tti', 'snake').text).toContain('img/tti/a05.jpg');
  // With no people and `demo` set, the general picture wins although the icon passed is still the
  // snake.
  Object.assign(data, { people: [], active: null, demo: true });
  expect(mic('tti', 'snake').text).toContain('img/quick/q_tti.png');
});

test('every menu of the groups has its picture, its icon and its label', () => {
  const labels = { ...ja.MENU_MORE, ...MENU_ALL() };
  const keys = [...ALL_GROUPS, ...ja.ALL_GROUPS].flatMap(group => group.keys);
  for (const key of keys) {
    const [icon] = MENU_DEF2().get(key)!;
    const file = /src="([^"]+)"/.exec(mic(key, icon).text)![1];
    // The key stands in the compared row so that a failure names the menu. The paths are relative,
    // so the tests must run from the folder that holds `public`.
    expect([key, !!labels[key], existsSync(`public/${file}`), existsSync(`public/icons/${icon}.png`)]).toEqual([
      key,
      true,
      true,
      true,
    ]);
  }
});
