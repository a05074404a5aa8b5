import * as ko from './ko.ts';

/** Every text that a screen may show at once. Korean is complete; the others are typed by it. */
export type Pack = typeof ko;
export type LangCode = 'ko' | 'ja' | 'en';

export const LANGS = [
  { code: 'ko', flag: '🇰🇷', name: '한국어', ready: true },
  { code: 'ja', flag: '🇯🇵', name: '日本語', ready: true },
  { code: 'en', flag: '🇺🇸', name: 'English', ready: true },
  { code: 'zh-TW', flag: '🇹🇼', name: '繁體中文', ready: false },
  { code: 'zh-CN', flag: '🇨🇳', name: '简体中文', ready: false },
  { code: 'vi', flag: '🇻🇳', name: 'Tiếng Việt', ready: false },
  { code: 'th', flag: '🇹🇭', name: 'ไทย', ready: false },
  { code: 'id', flag: '🇮🇩', name: 'Bahasa Indonesia', ready: false },
  { code: 'es', flag: '🇪🇸', name: 'Español', ready: false },
  { code: 'de', flag: '🇩🇪', name: 'Deutsch', ready: false },
] as const;

/** Device tags that don't begin with the code of their language. */
const ALIAS: Record<string, string> = {
  zh: 'zh-CN',
  'zh-hk': 'zh-TW',
  'zh-mo': 'zh-TW',
  'zh-tw': 'zh-TW',
  'zh-hant': 'zh-TW',
  'zh-cn': 'zh-CN',
  'zh-sg': 'zh-CN',
  'zh-hans': 'zh-CN',
  in: 'id',
};

export const isReady = (code: string | null | undefined): code is LangCode =>
  LANGS.some(lang => lang.code === code && lang.ready);

/** The saved language, else the first of the device's that is ready, else Korean. */
export function detectLang(saved: string | null, deviceTags: readonly string[]): LangCode {
  const asked = deviceTags.map(text => {
    const tag = text.toLowerCase();
    const short = tag.slice(0, 2);
    return ALIAS[tag] ?? ALIAS[tag.slice(0, 7)] ?? ALIAS[short] ?? short;
  });
  return [saved, ...asked].find(isReady) ?? 'ko';
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  !Array.isArray(value) &&
  // A module's own object has no prototype; a pattern has another one.
  [Object.prototype, null].includes(Object.getPrototypeOf(value));

/** Records merge key by key; of everything else the upper value is taken whole. */
export function merge<T>(lower: T, upper: unknown): T {
  if (upper === undefined) return lower;
  if (!isRecord(lower) || !isRecord(upper)) return upper as T;
  const all: Record<string, unknown> = { ...lower };
  for (const [key, value] of Object.entries(upper)) all[key] = merge(all[key], value);
  return all as T;
}

const kept = new Map<LangCode, Pack>([['ko', ko]]);

/** The texts of a language, its gaps filled from English and then from Korean. */
export async function pack(code: LangCode): Promise<Pack> {
  const known = kept.get(code);
  if (known) return known;
  const layers = code === 'ja' ? [import('./en.ts'), import('./ja.ts')] : [import('./en.ts')];
  const merged = (await Promise.all(layers)).reduce<Pack>(merge, ko);
  kept.set(code, merged);
  return merged;
}
