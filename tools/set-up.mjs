import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { chromiumPath } from './chromium.mjs';
import { webkitPath } from './webkit.mjs';

export const run = (command, ...args) => execFileSync(command, args, { stdio: 'inherit' });

/** Installs the packages of the lock file where they are missing or from another lock file. */
export function ensurePackages() {
  const installed = 'node_modules/.package-lock.json';
  const wanted = Object.entries(JSON.parse(readFileSync('package-lock.json', 'utf8')).packages);
  const have = existsSync(installed) ? JSON.parse(readFileSync(installed, 'utf8')).packages : {};
  const missing = wanted.some(([path, { version, optional }]) => path && !optional && have[path]?.version !== version);
  if (missing) run('npm', 'ci', '--no-audit', '--no-fund');
}

const INSTALL = ['install', '-y', '-qq', '-o', 'DPkg::Lock::Timeout=120', '--no-install-recommends'];

const mayInstall = () => process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');

/** Journeys need a browser and what a phone has of letters: three languages and emoji. Both come from the system's packages where that is allowed. */
export function ensureBrowser() {
  const fonts = ['ko', 'und-zsye'].every(lang => spawnSync('fc-list', [`:lang=${lang}`], { encoding: 'utf8' }).stdout);
  if (chromiumPath() && fonts) return;
  if (mayInstall()) {
    run('apt-get', 'update', '-qq');
    run('apt-get', ...INSTALL, 'chromium', 'fonts-noto-cjk', 'fonts-noto-color-emoji', 'fontconfig');
  }
  if (!chromiumPath()) throw new Error('The journeys need Chromium: install it or set CHROMIUM to its path.');
}

/** Some journeys are played in the engine of iPhones too, where the system's packages have it. */
export function ensureWebkit() {
  if (webkitPath()) return;
  if (mayInstall()) {
    spawnSync('apt-get', ['update', '-qq']);
    spawnSync('apt-get', [...INSTALL, 'webkit2gtk-driver', 'xvfb']);
  }
  if (!webkitPath()) console.warn('Journeys in WebKit are left out: they need webkit2gtk-driver and xvfb.');
}
