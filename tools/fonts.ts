import { cpSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { BRANCH_HANJA, STEM_HANJA } from '../public/engine/cycle.ts';
import { NAMES } from '../public/lang/ko_names.ts';

// The fonts that come with the app. Every face in the style sheet costs time whenever a letter is looked for, and every
// file that arrives lays the page out anew: so there are as few as will do.

interface Face {
  family: string;
  weight: number;
  /** Within node_modules. */
  file: string;
  /** As in a style sheet; without one the face is tried for any character. */
  range?: string;
}

const HANGUL = 'U+1100-11FF,U+AC00-D7A3';

/**
 * One file for each weight has Latin letters and the common syllables. The whole font, which is tried after it, is
 * loaded only for a rare syllable in a name or a journal entry.
 */
const textFaces = (): Face[] =>
  Object.entries({ Regular: 400, SemiBold: 600, Bold: 700 }).flatMap(([name, weight]) => {
    const [family, folder] = ['Pretendard', 'pretendard/dist/web/static'];
    return [
      { family, weight, file: `${folder}/woff2/Pretendard-${name}.woff2`, range: HANGUL },
      { family, weight, file: `${folder}/woff2-subset/Pretendard-${name}.subset.woff2` },
    ];
  });

/** What stands in those files of `public` whose paths match, without their comments. */
function textOf(paths: RegExp): string {
  const files = readdirSync('public', { recursive: true, encoding: 'utf8' }).map(path => path.replaceAll('\\', '/'));
  const source = files.filter(path => paths.test(path)).map(path => readFileSync(`public/${path}`, 'utf8'));
  return source.join('\n').replace(/^\s*(\/\/|\/?\*).*/gm, '');
}

/** Whether a range such as "U+41-5A,U+61" holds a code point. */
const holds = (range: string, code: number): boolean =>
  range.split(',').some(part => {
    const [from, to = from] = part.match(/(?<=[+-])\w+/g)!.map(hex => Number.parseInt(hex, 16));
    return from! <= code && code <= to!;
  });

/** The serif sets only the app's own texts: of its pieces those are kept that hold one of their characters. */
function serifFaces(region: 'KR' | 'JP', weight: number, text: string): Face[] {
  const folder = `@fontsource/noto-serif-${region.toLowerCase()}`;
  const sheet = readFileSync(`node_modules/${folder}/${weight}.css`, 'utf8');
  const open = new Set(Array.from(text, letter => letter.codePointAt(0)!));
  // Of two pieces with the same character the later one counts.
  const pieces = [...sheet.matchAll(/url\(\.\/([^)]+\.woff2)\).*?unicode-range: ([^;]+)/gs)].reverse();
  return pieces.flatMap(([, file, range]) => {
    const codes = [...open].filter(code => holds(range!, code));
    for (const code of codes) open.delete(code);
    const used = codes.map(code => `U+${code.toString(16)}`).join();
    return used ? { family: `Noto Serif ${region}`, weight, file: `${folder}/${file}`, range: used } : [];
  });
}

/** The black weight is for the characters of a chart alone. */
const CHART = [...STEM_HANJA, ...BRANCH_HANJA, ...NAMES.elementHanja].join('');

const faces = (): Face[] => [
  ...textFaces(),
  ...serifFaces('KR', 700, textOf(/^(?!lang\/ja|data\/).*\.ts$/)),
  ...serifFaces('KR', 900, CHART),
  ...serifFaces('JP', 700, textOf(/^(?!lang\/ko|data\/).*\.ts$/)),
  ...serifFaces('JP', 900, CHART),
];

const rule = ({ family, weight, file, range }: Face): string =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url(${basename(file)})${range ? `;unicode-range:${range}` : ''}}`;

/** Puts the fonts and their style sheet into a folder. */
export function copyFonts(out: string): void {
  mkdirSync(out, { recursive: true });
  const all = faces();
  for (const { file } of all) cpSync(`node_modules/${file}`, `${out}/${basename(file)}`);
  writeFileSync(`${out}/fonts.css`, all.map(rule).join('\n'));
}
