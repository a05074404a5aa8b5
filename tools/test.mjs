import { ensureBrowser, ensurePackages, ensureWebkit, run } from './set-up.mjs';

// Everything that must hold before a change lands.
ensurePackages();
ensureBrowser();
ensureWebkit();
for (const project of ['.', 'tests', 'tools']) run('npx', 'tsc', '-p', project);
run('npm', 'run', '--silent', 'lint');
run('npx', 'vitest', 'run');
run('npx', 'vite', 'build', '--logLevel', 'warn');
run('npx', 'playwright', 'test');
