import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';

// The linter's second half: who may import whom within public/app, however deep a file lies in its feature.

/**
 * What each feature may use of the others; one that isn't listed uses none. A screen or an `index.ts` is never shared.
 * @type {Record<string, string>}
 */
const USES = {
  ads: 'shop tarot',
  almanac: 'study',
  animals: 'habits sound',
  ask: 'cat habits sound tarot',
  astrology: 'home',
  brief: 'cat fairy habits reports sound',
  cat: 'sound',
  chat: 'ads cat concern home shop',
  cheer: 'calendar habits',
  concern: 'cat match shop',
  daycard: 'tarot',
  fairy: 'cat habits journal sound',
  group: 'habits match',
  home: 'calendar cat sharing',
  invite: 'habits match people',
  journal: 'habits',
  life: 'journal study',
  match: 'invite',
  people: 'cat',
  reading: 'habits',
  reports: 'almanac animals astrology cat concern group match names shop',
  saju: 'sharing',
  settings: 'home',
  sharing: 'habits tarot',
  shop: 'concern habits match people reports',
  study: 'habits',
  tarot: 'cat habits journal sound',
  wrap: 'habits tarot',
};

/** The floors under the features, and what they know. */
const BELOW = { shell: ['shell'], widgets: ['shell', 'widgets'] };

/** @param {string} path @param {string} target @param {string} names */
function faultOf(path, target, names) {
  const own = path.split('/')[0] ?? '';
  if (/^@cap(acitor|go)/.test(target)) return path !== 'shell/phone.ts' && 'the phone has one door, shell/phone.ts';
  const reached = posix.join(posix.dirname(path), target);
  const [other = '', file] = reached.split('/');
  if (!target.startsWith('.') || other === '..' || other === own) return false;
  if (own === 'shell' || own === 'widgets') return !BELOW[own].includes(other) && `${own} knows nothing above it`;
  if (other in BELOW) return false;
  if (!file || file === 'index.ts') return 'only the start knows whole features';
  if (/\bv[A-Z]/.test(names)) return 'features never share screens';
  return !USES[own]?.split(' ').includes(other) && `${own} may not use ${other}, says tools/imports.mjs`;
}

const IMPORT = /(?:^(?:import|export) ([^;]*?) from |^import |\bimport\()'([^']+)'/gm;

const paths = readdirSync('public/app', { recursive: true, encoding: 'utf8' }).map(path => path.replaceAll('\\', '/'));
for (const path of paths.filter(path => /\/.*\.ts$/.test(path))) {
  for (const [, names = '', target = ''] of readFileSync(`public/app/${path}`, 'utf8').matchAll(IMPORT)) {
    const fault = faultOf(path, target, names);
    if (!fault) continue;
    console.error(`public/app/${path} imports ${target}: ${fault}`);
    process.exitCode = 1;
  }
}
