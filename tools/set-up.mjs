import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { chromiumPath } from './chromium.mjs';

export const run = (command, ...args) => execFileSync(command, args, { stdio: 'inherit' });

/** Installs the packages of the lock file where they are missing or from another lock file. */
export function ensurePackages() {
  const installed = 'node_modules/.package-lock.json';
  const wanted = Object.entries(JSON.parse(readFileSync('package-lock.json', 'utf8')).packages);
  const have = existsSync(installed) ? JSON.parse(readFileSync(installed, 'utf8')).packages : {};
  const missing = wanted.some(([path, { version, optional }]) => path && !optional && have[path]?.version !== version);
  if (missing) run('npm', 'ci', '--no-audit', '--no-fund');
}

/** Journeys need a browser and what a phone has of letters: three languages and emoji. Both come from the system's packages where that is allowed. */
export function ensureBrowser() {
  const fonts = ['ko', 'und-zsye'].every(lang => spawnSync('fc-list', [`:lang=${lang}`], { encoding: 'utf8' }).stdout);
  if (chromiumPath() && fonts) return;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', 'update', '-qq');
    const packages = ['chromium', 'fonts-noto-cjk', 'fonts-noto-color-emoji', 'fontconfig'];
    run('apt-get', 'install', '-y', '-qq', '-o', 'DPkg::Lock::Timeout=120', '--no-install-recommends', ...packages);
  }
  if (!chromiumPath()) throw new Error('The journeys need Chromium: install it or set CHROMIUM to its path.');
}
