import { afterEach, beforeAll, expect, test } from 'vitest';
import { bindLang } from '../../public/app/shell/language.ts';
import { sjMid, timeLabel } from '../../public/app/shell/names.ts';
import { citiesAbroad, defaultPlace, placeOf, REG_SETS } from '../../public/app/shell/places.ts';
import { fakePage } from '../device.ts';

beforeAll(fakePage);
afterEach(() => bindLang('ko'));

test('the regions are complete and their places lie where they should', () => {
  expect(REG_SETS.map(({ rows }) => [rows.length, new Set(rows.map(([, region]) => region)).size])).toEqual([
    [230, 17],
    [56, 8],
  ]);
  for (const [id, name, lon, lat, tz] of [
    ['kr11140', '서울 중구', 126.998, 37.564, 'Asia/Seoul'],
    ['kr28720', '인천 옹진군', 124.672, 37.95, 'Asia/Seoul'],
    ['kr47940', '경북 울릉군', 130.906, 37.484, 'Asia/Seoul'],
    ['jp01f', '釧路', 144.382, 42.985, 'Asia/Tokyo'],
    ['jp13b', '小笠原（東京都）', 142.192, 27.094, 'Asia/Tokyo'],
  ] as const)
    expect(placeOf(id)).toEqual({ id, name, lon, lat, tz });
});

test.each([
  ['ko', 'kr11140', 5, 'tokyo', '오사카', 'seoul'],
  ['ja', 'jp13', 25, 'seoul', '大阪', 'tokyo'],
  ['en', 'newyork', 23, 'seoul', '大阪', 'seoul'],
] as const)('places in %s', async (lang, usual, abroad, first, osaka, unknown) => {
  await bindLang(lang);
  expect(defaultPlace()).toBe(usual);
  expect(citiesAbroad()).toHaveLength(abroad);
  expect(citiesAbroad()[0]).toBe(first);
  expect(placeOf('osaka').name).toBe(osaka);
  expect(placeOf('constructor').id).toBe(unknown);
  expect(placeOf('kr11140').name).toBe('서울 중구');
});

test('a two-hour block stands for a time on the birth date, in the middle of its hours', async () => {
  const birth = { h: 7, mi: 5, timeUnknown: false };
  expect([sjMid(0), sjMid(11)]).toEqual([
    { h: 0, mi: 40 },
    { h: 22, mi: 30 },
  ]);
  expect([
    timeLabel(birth),
    timeLabel({ ...birth, timeApprox: 0 }),
    timeLabel({ ...birth, timeUnknown: true }),
  ]).toEqual(['07:05', '자시 무렵', '시각을 몰라요']);
  await bindLang('ja');
  expect([sjMid(0), sjMid(11)]).toEqual([
    { h: 0, mi: 10 },
    { h: 22, mi: 0 },
  ]);
});
