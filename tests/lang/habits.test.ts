/*
 * Checks the daily missions, cards and bean rewards in each language by the same numbers, so that
 * no translation is short of an entry.
 */
import { expect, test } from 'vitest';
import * as en from '../../public/lang/en.ts';
import * as ja from '../../public/lang/ja.ts';
import * as ko from '../../public/lang/ko.ts';

test.each(Object.entries({ ko, ja, en }))('%s has thirty missions and thirty cards, none a copy', (_, pack) => {
  const { MISSION, CARD3, KONG } = pack;
  const missions = Object.values(MISSION.list).flat();
  const cards = [CARD3.am, CARD3.pm, CARD3.ev].flatMap(slot => Object.values(slot));
  expect([missions.length, cards.length]).toEqual([30, 30]);
  const all = [...missions, ...cards.flat()];
  // A text is a copy if its first occurrence lies further up. Filtering, rather than comparing
  // sizes, makes a failure show the text.
  expect(all.filter((text, i) => !text || all.indexOf(text) !== i)).toEqual([]);
  for (const [title] of Object.values(CARD3.ev)) expect(title).toMatch(/[?？]$/);
  expect(KONG.how.map(([, , beans]) => beans)).toEqual([10, 30, 5, 5, 5]);
});
