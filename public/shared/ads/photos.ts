/*
 * Chooses the photos that a welcome shows and writes the credits for them. The choice moves on
 * with every call, since `turn` keeps a counter in storage, so it should be made once per start.
 * The credits follow from each photo's licence code through `licenceOf`, both for the short line
 * under a photo and for the folded list of all sources.
 */
import { ask } from './bridge.ts';
import { make, secure } from './markup.ts';
import { options, store, stored } from './state.ts';
import type { Photo, Welcome } from './types.ts';

/* --- whose turn it is --- */

/** Counts from start to start, 0 to `length` − 1. */
function turn(key: string, length: number): number {
  // The stored count may equal `length` and wraps only here. A text that is no number gives NaN,
  // and so does a length of 0; both end as 0.
  const now = Math.max(0, Math.trunc(Number(stored(key)))) % length || 0;
  store(key, String(now + 1));
  return now;
}

export function photosOfThisStart({ photos = [], slides, feature, indexKey = 'app.wel_i' }: Welcome): Photo[] {
  const featured = photos.find(({ f }) => f === feature?.f);
  if (featured && feature && feature.times > 0 && !slides) {
    const others = photos.filter(photo => photo !== featured);
    // With `times` 3 and two others the turns run from 0 to 4. Turns 0 to 2 give the indexes −3 to
    // −1, where the array holds nothing, so the featured photo comes; 3 and 4 give the others.
    return [others[turn(feature.key ?? `${indexKey}_seq`, feature.times + others.length) - feature.times] ?? featured];
  }
  // Of four photos, turn 2 gives the order 2, 3, 0, 1. Without slides only the first of these is
  // kept.
  const first = turn(indexKey, photos.length);
  return [...photos.slice(first), ...photos.slice(0, first)].slice(0, slides ? undefined : 1);
}

/* --- credits --- */

interface Licence {
  /** Under the photo, and in the list of credits. */
  label: string;
  listed?: string;
  /** Its own page, and the words that lead there. */
  url?: string;
  name?: string;
}

const commons = (version: string): Licence => ({
  label: `CC BY-SA ${version}`,
  listed: `Wikimedia Commons · CC BY-SA ${version} · cropped`,
  url: `https://creativecommons.org/licenses/by-sa/${version}/`,
});

const PEXELS: Licence = { label: 'Pexels', name: 'Pexels License', url: 'https://www.pexels.com/license/' };
const LICENCES = new Map<string | undefined, Licence>([
  [
    'KOGL1',
    { label: 'KOGL Type 1', name: 'KOGL Type 1 (공공누리 제1유형)', url: 'https://www.kogl.or.kr/info/license.do' },
  ],
  ['Unsplash', { label: 'Unsplash' }],
  ['CCBYSA4', commons('4.0')],
  ['CCBYSA2', commons('2.0')],
]);

/**
 * A missing or unknown code counts as Pexels.
 */
const licenceOf = ({ src }: Photo): Licence => LICENCES.get(src) ?? PEXELS;

export const creditLine = (photo: Photo): string => `📷 ${photo.place} · ${photo.by} / ${licenceOf(photo).label}`;

/**
 * An address that isn't https leaves the bare words, without a link.
 */
const link = (href: string | undefined, words: string): Node | string =>
  secure(href) ? make('a', { href, target: '_blank', rel: 'noopener' }, words) : words;

const entry = (title: string, ...words: (Node | string)[]): Node => make('li', {}, make('b', {}, title), ' ', ...words);

export function credits(): string {
  const { welcome } = options;
  if (!welcome?.on) return '';
  const { photos = [], creditsCls = '' } = welcome;
  const sources = photos.map(photo => {
    const { label, listed = label } = licenceOf(photo);
    return entry(photo.place, link(photo.url, `${photo.by} / ${listed}`));
  });
  // Licences are compared by identity, which works because `licenceOf` hands out the map's own
  // objects. One without a page of its own is left out.
  const used = [...LICENCES.values()].filter(licence => licence.url && photos.map(licenceOf).includes(licence));
  // Pexels is named even if no photo needs it. Each link brings a separator before it, and `slice`
  // takes off the first.
  const pages = [PEXELS, ...used].flatMap(({ url, label, name = label }) => [' · ', link(url, name)]).slice(1);
  return make(
    'details',
    { className: `wel-credits ${creditsCls}`.trim() },
    make('summary', {}, ask(() => welcome.creditsTitle?.()) ?? '환영 사진 출처'),
    make('ul', {}, ...sources, entry(ask(() => welcome.licenseLabel?.()) ?? '라이선스', ...pages)),
  ).outerHTML;
}
