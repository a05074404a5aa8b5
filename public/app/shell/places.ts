import { CITIES, CITY_ORDER } from '../../data/cities.ts';
import type { RegionRow } from '../../data/region.ts';
import { REGIONS_JP } from '../../data/regions_jp.ts';
import { REGIONS_KR } from '../../data/regions_kr.ts';
import { LANG } from './language.ts';

export interface PlaceRecord {
  id: string;
  name: string;
  /** Degrees east. */
  lon: number;
  /** Degrees north. */
  lat: number;
  tz: string;
}

interface RegionSet {
  lang: string;
  rows: readonly RegionRow[];
  tz: string;
  name: (row: RegionRow) => string;
}

export const REG_SETS: readonly RegionSet[] = [
  { lang: 'ko', rows: REGIONS_KR, tz: 'Asia/Seoul', name: ([, region, place]) => `${region} ${place}` },
  { lang: 'ja', rows: REGIONS_JP, tz: 'Asia/Tokyo', name: ([, , place]) => place },
];

/** The regions in which this language lets its users choose; English has none and offers cities only. */
export const regionSet = (): RegionSet | undefined => REG_SETS.find(({ lang }) => lang === LANG());

/** The cities on offer beside the regions. */
export function citiesAbroad(): string[] {
  const home = regionSet()?.tz;
  return CITY_ORDER[LANG()].filter(id => CITIES[id]!.tz !== home);
}

const DEFAULT_PLACE = { ko: 'kr11140', ja: 'jp13', en: 'newyork' };
export const defaultPlace = (): string => DEFAULT_PLACE[LANG()];

/** The place of an id; an unknown id is taken for the first city of the current language. */
export function placeOf(id: string): PlaceRecord {
  for (const { rows, tz, name } of REG_SETS) {
    const row = rows.find(([key]) => key === id);
    if (row) return { id, name: name(row), lon: row[3], lat: row[4], tz };
  }
  const known = Object.hasOwn(CITIES, id) ? id : CITY_ORDER[LANG()][0]!;
  const { name, ...where } = CITIES[known]!;
  return { id: known, name: (name[LANG()] ?? name.en ?? name.ja ?? name.ko)!, ...where };
}
