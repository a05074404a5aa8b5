import { detectLang, type LangCode, type Pack, pack } from '../../lang/index.ts';
import * as ko from '../../lang/ko.ts';
import { data } from './state.ts';
import { within } from './wait.ts';

// The current language. All of these change with a switch, so read them when drawing and keep no copy.
let curLang: LangCode = 'ko';
export let L: Pack = ko;
export let UI = L.UI;
export let NAMES = L.NAMES;
export let FMT = L.FMT;

export const LANG = (): LangCode => curLang;
export const isKo = (): boolean => curLang === 'ko';
const LOCALES = { ko: 'ko-KR', ja: 'ja-JP', en: 'en-US' };
/** Joins sentences the way the language does: Japanese leaves no space between them. */
export const sentences = (...all: (string | false | null | undefined)[]): string =>
  all.filter(Boolean).join(L.BRIEFX.sp ?? ' ');

/** For dates and numbers that the platform formats. */
export const DLOC = (): string => LOCALES[curLang];

function use(code: LangCode, texts: Pack): void {
  L = texts;
  ({ UI, NAMES, FMT } = L);
  curLang = code;
}

/** For what is written in Korean alone, so that all of it is: also the names, dates and numbers within it. */
export function inKorean<T>(run: () => T): T {
  const before = [curLang, L] as const;
  use('ko', ko);
  try {
    return run();
  } finally {
    use(...before);
  }
}

export async function bindLang(code: LangCode): Promise<void> {
  use(code, await pack(code));
  document.documentElement.lang = code;
  document.title = UI.appName;
  document.getElementById('tabbar')!.setAttribute('aria-label', UI.menuLabel);
}

/**
 * Binds the language that the state asks for, and tells whether it is another one than before. If its texts don't come,
 * the old one stays: at first Korean, which is part of the app's own code.
 */
export async function followLang(): Promise<boolean> {
  const before = curLang;
  const code = detectLang(data.lang, navigator.languages ?? [navigator.language ?? '']);
  const loaded = await within(pack(code)).catch(console.error);
  await bindLang(loaded ? code : before);
  return curLang !== before;
}
