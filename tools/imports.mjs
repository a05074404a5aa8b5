import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';

// The linter's second half: who may import whom within public/app, however deep a file lies in its feature.

/**
 * What each feature may use of the others; one that isn't listed uses none. A screen or an `index.ts` is never shared.
 * @type {Record<string, string>}
 */
const USES = {
  ads: 'orders tarot',
  almanac: 'study',
  animals: 'habits sound',
  ask: 'cat habits sound tarot',
  astrology: 'home',
  brief: 'cat fairy habits reports sound',
  cat: 'sound',
  chat: 'ads cat concern home orders',
  cheer: 'calendar habits',
  concern: 'cat orders',
  daycard: 'tarot',
  fairy: 'cat habits journal sound',
  group: 'habits',
  home: 'calendar cat sharing',
  invite: 'habits people',
  journal: 'habits',
  life: 'journal study',
  match: 'invite',
  people: 'cat',
  reading: 'habits',
  reports: 'almanac animals astrology cat concern group names orders shop',
  saju: 'sharing',
  settings: 'home orders',
  sharing: 'habits tarot',
  shop: 'concern habits match orders people',
  study: 'habits',
  tarot: 'cat habits journal sound',
  wrap: 'habits tarot',
};

/**
 * The features by which one would reach itself again.
 * @param {string} feature @param {string[]} way @returns {string[] | undefined}
 */
function circleFrom(feature, way = []) {
  if (way.includes(feature)) return way.slice(way.indexOf(feature));
  for (const next of USES[feature]?.split(' ') ?? []) {
    const circle = circleFrom(next, [...way, feature]);
    if (circle) return circle;
  }
}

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

/** @param {string} fault */
function refuse(fault) {
  console.error(fault);
  process.exitCode = 1;
}

for (const feature in USES) {
  const circle = circleFrom(feature);
  if (!circle) continue;
  refuse(`tools/imports.mjs lets features use each other in a circle: ${[...circle, circle[0]].join(' → ')}`);
  break;
}

const IMPORT = /(?:^(?:import|export) ([^;]*?) from |^import |\bimport\()'([^']+)'/gm;

const paths = readdirSync('public/app', { recursive: true, encoding: 'utf8' }).map(path => path.replaceAll('\\', '/'));
for (const path of paths.filter(path => /\/.*\.ts$/.test(path))) {
  for (const [, names = '', target = ''] of readFileSync(`public/app/${path}`, 'utf8').matchAll(IMPORT)) {
    const fault = faultOf(path, target, names);
    if (fault) refuse(`public/app/${path} imports ${target}: ${fault}`);
  }
}
