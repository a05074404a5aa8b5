// The names that every language suggests. A language adds what they mean and how its readers say them.

/** "u" suits either; as a filter it stands for all. */
export type NameGender = 'm' | 'f' | 'u';

/** By their usual spelling in Latin letters; a Sino-Korean name has one common choice of characters. */
const GIVEN = {
  Hangyeol: ['한결', 'm'],
  Hanul: ['한울', 'm'],
  Mireu: ['미르', 'm'],
  Maru: ['마루', 'm'],
  Chansol: ['찬솔', 'm'],
  Saebom: ['새봄', 'f'],
  Bomi: ['보미', 'f'],
  Yeoreum: ['여름', 'f'],
  Gaeul: ['가을', 'f'],
  Danbi: ['단비', 'f'],
  Narae: ['나래', 'f'],
  Dasom: ['다솜', 'f'],
  Sodam: ['소담', 'f'],
  Hanbyeol: ['한별', 'f'],
  Yesol: ['예솔', 'f'],
  Iseul: ['이슬', 'f'],
  Goun: ['고운', 'f'],
  Nari: ['나리', 'f'],
  Haneul: ['하늘', 'u'],
  Bada: ['바다', 'u'],
  Garam: ['가람', 'u'],
  Gaon: ['가온', 'u'],
  Raon: ['라온', 'u'],
  Daon: ['다온', 'u'],
  Nuri: ['누리', 'u'],
  Gyeoul: ['겨울', 'u'],
  Noeul: ['노을', 'u'],
  Boreum: ['보름', 'u'],
  Ideun: ['이든', 'u'],
  Hansol: ['한솔', 'u'],
  Dodam: ['도담', 'u'],
  Aram: ['아람', 'u'],
  Minjun: ['민준', 'm', '敏俊'],
  Seojun: ['서준', 'm', '瑞俊'],
  Doyun: ['도윤', 'm', '道潤'],
  Yejun: ['예준', 'm', '睿準'],
  Hajun: ['하준', 'm', '河峻'],
  Juwon: ['주원', 'm', '周源'],
  Jiho: ['지호', 'm', '智浩'],
  Junwoo: ['준우', 'm', '俊友'],
  Dohyeon: ['도현', 'm', '道賢'],
  Geonwoo: ['건우', 'm', '健祐'],
  Woojin: ['우진', 'm', '宇振'],
  Seonwoo: ['선우', 'm', '善佑'],
  Yujun: ['유준', 'm', '裕俊'],
  Eunwoo: ['은우', 'm', '恩雨'],
  Ijun: ['이준', 'm', '怡俊'],
  Minjae: ['민재', 'm', '敏才'],
  Taemin: ['태민', 'm', '泰旻'],
  Taeo: ['태오', 'm', '泰悟'],
  Gangmin: ['강민', 'm', '康旼'],
  Gyumin: ['규민', 'm', '奎旻'],
  Beomjun: ['범준', 'm', '範俊'],
  Dongha: ['동하', 'm', '東河'],
  Jaeyun: ['재윤', 'm', '才允'],
  Seungmin: ['승민', 'm', '昇旻'],
  Taegeon: ['태건', 'm', '泰建'],
  Mingyu: ['민규', 'm', '旼奎'],
  Seoyeon: ['서연', 'f', '瑞姸'],
  Seoyun: ['서윤', 'f', '舒潤'],
  Jian: ['지안', 'f', '智安'],
  Hayun: ['하윤', 'f', '夏昀'],
  Haeun: ['하은', 'f', '河恩'],
  Seoa: ['서아', 'f', '曙娥'],
  Sua: ['수아', 'f', '秀雅'],
  Jiyu: ['지유', 'f', '智柔'],
  Minseo: ['민서', 'f', '敏書'],
  Chaewon: ['채원', 'f', '彩園'],
  Daeun: ['다은', 'f', '多恩'],
  Yerin: ['예린', 'f', '藝潾'],
  Soyul: ['소율', 'f', '素律'],
  Yuna: ['유나', 'f', '柔娜'],
  Naeun: ['나은', 'f', '娜誾'],
  Arin: ['아린', 'f', '雅潾'],
  Gaeun: ['가은', 'f', '佳恩'],
  Gayun: ['가윤', 'f', '嘉昀'],
  Gyuri: ['규리', 'f', '奎璃'],
  Bomin: ['보민', 'f', '寶旼'],
  Dain: ['다인', 'f', '多仁'],
  Taeri: ['태리', 'f', '泰利'],
  Mina: ['민아', 'f', '珉雅'],
  Miso: ['미소', 'f', '美笑'],
  Subin: ['수빈', 'f', '秀彬'],
  Chaerin: ['채린', 'f', '彩璘'],
  Gabin: ['가빈', 'f', '佳彬'],
  Nagyeong: ['나경', 'f', '娜炅'],
  Doa: ['도아', 'f', '桃娥'],
  Jiwoo: ['지우', 'u', '知友'],
  Siwoo: ['시우', 'u', '時雨'],
  Yeonwoo: ['연우', 'u', '緣祐'],
  Suhyeon: ['수현', 'u', '秀賢'],
  Jiwon: ['지원', 'u', '志遠'],
  Yujin: ['유진', 'u', '有眞'],
  Jimin: ['지민', 'u', '智敏'],
  Dogyeong: ['도경', 'u', '道慶'],
  Gyubin: ['규빈', 'u', '奎彬'],
} satisfies Record<string, [hangul: string, gender: NameGender, hanja?: string]>;

/** By element, from wood to water. */
const ENGLISH = [
  { Olivia: 'f', Hazel: 'f', Ivy: 'f', Sylvia: 'f', Ashton: 'm', Forrest: 'm', Rowan: 'u', Aspen: 'u' },
  { Lucy: 'f', Aurora: 'f', Phoebe: 'f', Ember: 'f', Aidan: 'm', Samson: 'm', Sunny: 'u', Phoenix: 'u' },
  { Gaia: 'f', Georgia: 'f', Sierra: 'f', Adam: 'm', Peter: 'm', Clay: 'm', Glen: 'm', Dale: 'u' },
  { Ruby: 'f', Jade: 'f', Gemma: 'f', Aurelia: 'f', Crystal: 'f', Jasper: 'm', Sterling: 'm', Onyx: 'u' },
  { Marina: 'f', Brooke: 'f', Talia: 'f', Maris: 'f', Dylan: 'm', Douglas: 'm', Kai: 'u', River: 'u' },
] as const;

/** The initial consonants of each element. */
export const CONSONANTS = ['ㄱ ㅋ', 'ㄴ ㄷ ㄹ ㅌ', 'ㅇ ㅎ', 'ㅅ ㅈ ㅊ', 'ㅁ ㅂ ㅍ'];

/** The two most common surnames. */
export const [KIM, LEE] = ['김', '이'];

/**
 * What Korean and English suggestions have in common, so that one piece of code can show both.
 */
export interface PoolName {
  /**
   * In Hangul for a Korean name, in Latin letters for an English one.
   */
  name: string;
  gender: NameGender;
  /**
   * Comes from the glosses of the language, not from the shared pool.
   */
  meaning: string;
  /** For those who don't read the name's own script. */
  reading?: string | undefined;
}

export interface GivenName extends PoolName {
  /**
   * Derived in `givenNames`: 'hj' if the pool gives characters for the name, 'ko' if it has none.
   */
  kind: 'ko' | 'hj';
  hanja?: string | undefined;
}

/**
 * A language gives either the meaning alone or the meaning with its own way of reading the name.
 */
type Gloss = string | [meaning: string, reading: string];
/**
 * A plain `keyof` on a union yields only the keys that all its members share, and the five groups
 * in `ENGLISH` share none. The conditional type goes through the members one by one and so gathers
 * every name.
 */
type KeysOf<T> = T extends unknown ? keyof T : never;

/**
 * A reading that the language gives itself wins, and `usual` serves only a gloss that is a bare
 * string. Without either, `reading` is undefined.
 */
const glossed = (gloss: Gloss, usual?: string): Pick<PoolName, 'meaning' | 'reading'> =>
  typeof gloss === 'string' ? { meaning: gloss, reading: usual } : { meaning: gloss[0], reading: gloss[1] };

/**
 * The record type asks for a gloss for every key of `GIVEN`, so a name added there fails to
 * compile in each language until it is explained. With `romanised` set, the key doubles as the
 * reading: Minjun with a plain gloss becomes '민준', 'm', 'hj', '敏俊' and the reading 'Minjun'. Maru
 * has no characters, so its kind is 'ko' and `hanja` is undefined. The result keeps the order of
 * the pool.
 */
export const givenNames = (glosses: Record<keyof typeof GIVEN, Gloss>, { romanised = false } = {}): GivenName[] =>
  Object.entries(GIVEN).map(([key, [name, gender, hanja]]) => ({
    name,
    gender,
    kind: hanja ? 'hj' : 'ko',
    hanja,
    ...glossed(glosses[key as keyof typeof GIVEN], romanised ? key : undefined),
  }));

/**
 * The glosses form one flat record, but the result stays grouped by element, with wood at 0 and
 * water at 4, so callers can index it by element. No usual reading is passed on, so `reading` is
 * set only where a language supplies one.
 */
export const englishNames = (glosses: Record<KeysOf<(typeof ENGLISH)[number]>, Gloss>): PoolName[][] =>
  ENGLISH.map(names =>
    Object.entries(names).map(([name, gender]) => ({
      name,
      gender,
      ...glossed(glosses[name as keyof typeof glosses]),
    })),
  );

/* --- user names are English in every language --- */

const STEM_WORDS = ['Pine', 'Ivy', 'Sun', 'Candle', 'Peak', 'Meadow', 'Steel', 'Gem', 'Ocean', 'Dew'];

/** Adds the English word to each day stem's two pictures. */
export const stemImages = (pictures: [string, string][]): [string, string, string][] =>
  pictures.map((pair, stem) => [...pair, STEM_WORDS[stem]!]);

/**
 * Both lists go by position: the animals follow the zodiac from rat to pig, under friendlier names
 * in places, and the colours follow the elements from wood to water. They are plain string arrays,
 * so the compiler won't notice a change of order or a missing word.
 */
export const USER_NAME_WORDS = {
  animalEn: [
    'Mouse',
    'Ox',
    'Tiger',
    'Bunny',
    'Dragon',
    'Snake',
    'Pony',
    'Lamb',
    'Monkey',
    'Rooster',
    'Puppy',
    'Piglet',
  ],
  colorEn: ['Green', 'Red', 'Gold', 'Silver', 'Navy'],
};
