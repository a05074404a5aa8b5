/** Cities that stand as a birthplace by themselves. A language offers those that it has a name for, in its own order. */
export interface CityEntry {
  /**
   * Degrees east of Greenwich, so a place west of it is negative: newyork has -74.006 and even
   * london -0.128. `RegionRow` counts in the same unit and also puts longitude before latitude,
   * the reverse of how coordinates are often written, so take care when copying a pair in.
   */
  lon: number;
  /**
   * Degrees north of the equator; the south is negative, as with sydney at -33.8688.
   */
  lat: number;
  /**
   * IANA zone name, to the letter, since `STANDARD_TIME` is keyed by the same names; it has a row
   * for each zone used below except Asia/Seoul. Cities may share a zone, which need not bear their
   * own name: beijing goes by Asia/Shanghai, houston by America/Chicago.
   */
  tz: string;
  /**
   * A missing language is deliberate data and not a gap to fill in passing: osaka has no `en`, and
   * the `en` list of `CITY_ORDER` leaves it out too. A name added here therefore calls for the id
   * in that language's list, and an id added there for a name here.
   */
  name: { ko?: string; ja?: string; en?: string };
}

/**
 * Keyed by the ids that `CITY_ORDER` spells out in its blank-separated texts. Those texts are
 * split at run time and the keys here are plain strings, so the compiler notices neither a
 * misspelled id nor one whose row was removed; the lookup just yields undefined. The order of the
 * rows decides nothing about a language's list: seoul stands first here, yet the `ja` list opens
 * with tokyo. To add a city, write its row, then put its id into the list of each language that it
 * is named in.
 */
export const CITIES: Record<string, CityEntry> = {
  seoul: { lon: 126.978, lat: 37.5665, tz: 'Asia/Seoul', name: { ko: '서울', ja: 'ソウル', en: 'Seoul' } },
  busan: { lon: 129.075, lat: 35.1796, tz: 'Asia/Seoul', name: { ko: '부산', ja: '釜山', en: 'Busan' } },
  incheon: { lon: 126.705, lat: 37.4563, tz: 'Asia/Seoul', name: { ko: '인천', ja: '仁川', en: 'Incheon' } },
  daegu: { lon: 128.601, lat: 35.8714, tz: 'Asia/Seoul', name: { ko: '대구', en: 'Daegu' } },
  daejeon: { lon: 127.385, lat: 36.3504, tz: 'Asia/Seoul', name: { ko: '대전', en: 'Daejeon' } },
  gwangju: { lon: 126.851, lat: 35.1595, tz: 'Asia/Seoul', name: { ko: '광주', en: 'Gwangju' } },
  ulsan: { lon: 129.311, lat: 35.5384, tz: 'Asia/Seoul', name: { ko: '울산' } },
  sejong: { lon: 127.289, lat: 36.48, tz: 'Asia/Seoul', name: { ko: '세종' } },
  suwon: { lon: 127.029, lat: 37.2636, tz: 'Asia/Seoul', name: { ko: '수원' } },
  chuncheon: { lon: 127.73, lat: 37.8813, tz: 'Asia/Seoul', name: { ko: '춘천' } },
  gangneung: { lon: 128.876, lat: 37.7519, tz: 'Asia/Seoul', name: { ko: '강릉' } },
  cheongju: { lon: 127.489, lat: 36.6424, tz: 'Asia/Seoul', name: { ko: '청주' } },
  jeonju: { lon: 127.148, lat: 35.8242, tz: 'Asia/Seoul', name: { ko: '전주' } },
  pohang: { lon: 129.343, lat: 36.019, tz: 'Asia/Seoul', name: { ko: '포항' } },
  changwon: { lon: 128.681, lat: 35.228, tz: 'Asia/Seoul', name: { ko: '창원' } },
  jeju: { lon: 126.531, lat: 33.4996, tz: 'Asia/Seoul', name: { ko: '제주', ja: '済州', en: 'Jeju' } },
  tokyo: { lon: 139.692, lat: 35.6762, tz: 'Asia/Tokyo', name: { ko: '도쿄', ja: '東京', en: 'Tokyo' } },
  osaka: { lon: 135.502, lat: 34.6937, tz: 'Asia/Tokyo', name: { ko: '오사카', ja: '大阪' } },
  beijing: { lon: 116.407, lat: 39.9042, tz: 'Asia/Shanghai', name: { ko: '베이징', ja: '北京', en: 'Beijing' } },
  newyork: {
    lon: -74.006,
    lat: 40.7128,
    tz: 'America/New_York',
    name: { ko: '뉴욕', ja: 'ニューヨーク', en: 'New York' },
  },
  la: {
    lon: -118.244,
    lat: 34.0522,
    tz: 'America/Los_Angeles',
    name: { ko: '로스앤젤레스', ja: 'ロサンゼルス', en: 'Los Angeles' },
  },
  shanghai: { lon: 121.474, lat: 31.2304, tz: 'Asia/Shanghai', name: { ja: '上海' } },
  hongkong: { lon: 114.169, lat: 22.3193, tz: 'Asia/Hong_Kong', name: { ja: '香港', en: 'Hong Kong' } },
  taipei: { lon: 121.565, lat: 25.033, tz: 'Asia/Taipei', name: { ja: '台北' } },
  bangkok: { lon: 100.502, lat: 13.7563, tz: 'Asia/Bangkok', name: { ja: 'バンコク' } },
  singapore: { lon: 103.82, lat: 1.3521, tz: 'Asia/Singapore', name: { ja: 'シンガポール', en: 'Singapore' } },
  manila: { lon: 120.984, lat: 14.5995, tz: 'Asia/Manila', name: { ja: 'マニラ', en: 'Manila' } },
  kualalumpur: {
    lon: 101.687,
    lat: 3.139,
    tz: 'Asia/Kuala_Lumpur',
    name: { ja: 'クアラルンプール', en: 'Kuala Lumpur' },
  },
  honolulu: { lon: -157.858, lat: 21.3069, tz: 'Pacific/Honolulu', name: { ja: 'ホノルル' } },
  chicago: { lon: -87.63, lat: 41.8781, tz: 'America/Chicago', name: { ja: 'シカゴ', en: 'Chicago' } },
  houston: { lon: -95.37, lat: 29.7604, tz: 'America/Chicago', name: { ja: 'ヒューストン', en: 'Houston' } },
  toronto: { lon: -79.383, lat: 43.6532, tz: 'America/Toronto', name: { ja: 'トロント', en: 'Toronto' } },
  vancouver: { lon: -123.121, lat: 49.2827, tz: 'America/Vancouver', name: { ja: 'バンクーバー', en: 'Vancouver' } },
  saopaulo: { lon: -46.633, lat: -23.5505, tz: 'America/Sao_Paulo', name: { ja: 'サンパウロ' } },
  london: { lon: -0.128, lat: 51.5074, tz: 'Europe/London', name: { ja: 'ロンドン', en: 'London' } },
  paris: { lon: 2.352, lat: 48.8566, tz: 'Europe/Paris', name: { ja: 'パリ' } },
  sydney: { lon: 151.209, lat: -33.8688, tz: 'Australia/Sydney', name: { ja: 'シドニー', en: 'Sydney' } },
  melbourne: { lon: 144.963, lat: -37.8136, tz: 'Australia/Melbourne', name: { ja: 'メルボルン', en: 'Melbourne' } },
  auckland: { lon: 174.763, lat: -36.8485, tz: 'Pacific/Auckland', name: { ja: 'オークランド', en: 'Auckland' } },
};

/** The first is also where an unknown place is taken to be. */
export const CITY_ORDER = {
  ko: 'seoul busan incheon daegu daejeon gwangju ulsan sejong suwon chuncheon gangneung cheongju jeonju pohang changwon jeju tokyo osaka beijing newyork la'.split(
    ' ',
  ),
  ja: 'tokyo osaka seoul busan incheon jeju beijing shanghai hongkong taipei bangkok singapore manila kualalumpur honolulu la newyork chicago houston toronto vancouver saopaulo london paris sydney melbourne auckland'.split(
    ' ',
  ),
  en: 'seoul busan incheon daegu daejeon gwangju jeju newyork la chicago houston toronto vancouver london sydney melbourne auckland singapore manila kualalumpur hongkong tokyo beijing'.split(
    ' ',
  ),
};
