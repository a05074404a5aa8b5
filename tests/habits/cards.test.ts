/*
 * Checks what a day gives to one person: three cards by the hour and one mission. cardOf finds the
 * hour pillar of a slot on the current date and relates it to the chart; missionOf relates the day
 * itself to the person. Both read the clock, so moveTo has to come before them.
 */
import { beforeEach, expect, test } from 'vitest';
import { cardOf } from '../../public/app/habits/cards.ts';
import { missionOf } from '../../public/app/habits/mission.ts';
import { sajuOf } from '../../public/app/shell/person.ts';
import { gzHanja } from '../../public/engine/manse.ts';
import { CARD3, MISSION } from '../../public/lang/ko.ts';
import { freshDevice, moveTo } from '../device.ts';
import { MINA } from '../mina.ts';

beforeEach(() => freshDevice('2026-10-21'));

const SLOTS = ['am', 'pm', 'ev'] as const;

// 1 January 2000 was a 戊午 day.
test.each([
  ['甲 or 己', ['2000-01-07', '2000-01-02'], ['己巳', '壬申', '甲戌']],
  ['乙 or 庚', ['2000-01-08', '2000-01-03'], ['辛巳', '甲申', '丙戌']],
  ['丙 or 辛', ['2000-01-09', '2000-01-04'], ['癸巳', '丙申', '戊戌']],
  ['丁 or 壬', ['2000-01-10', '2000-01-05'], ['乙巳', '戊申', '庚戌']],
  ['戊 or 癸', ['2000-01-01', '2000-01-06'], ['丁巳', '庚申', '壬戌']],
])('the three cards of a %s day read its hours', (_, dates, hours) => {
  // Two days that lie five apart share their hour stems, so both dates must give the same three
  // pillars.
  for (const date of dates) {
    moveTo(date);
    expect(SLOTS.map(slot => gzHanja(cardOf(sajuOf(MINA), slot).hp))).toEqual(hours);
  }
});

test('what an hour is to the person picks the card', () => {
  moveTo('2000-01-07');
  // Born on a 甲 day as well.
  const chart = sajuOf({ ...MINA, y: 2000, m: 1, d: 7, h: 12 });
  // To a 甲 birth day the hour stems 己, 壬 and 甲 are jeongjae, pyeonin and bigyeon.
  expect(SLOTS.map(slot => cardOf(chart, slot).card)).toEqual([CARD3.am.jeongjae, CARD3.pm.pyeonin, CARD3.ev.bigyeon]);
});

test('the mission comes from the day’s ten god and stays all day', () => {
  // Fire of one kind feeds earth of the other.
  moveTo('2000-01-01', '00:00:01');
  const { god, text } = missionOf(MINA);
  expect(god).toBe('sanggwan');
  expect(MISSION.list.sanggwan).toContain(text);
  // The last second of the same date: the text may depend on the day but not on the time.
  moveTo('2000-01-01', '23:59:59');
  expect(missionOf(MINA).text).toBe(text);
});
