import { ensureBrowser, ensurePackages, run } from './set-up.mjs';

// Everything that must hold before a change lands.
ensurePackages();
ensureBrowser();
run('npx', 'tsc', '-p', '.');
run('npx', 'tsc', '-p', 'tests');
run('npx', 'biome', 'ci', '--colors=off', '.');
run('npx', 'vitest', 'run');
run('npx', 'vite', 'build', '--logLevel', 'warn');
run('npx', 'playwright', 'test');
