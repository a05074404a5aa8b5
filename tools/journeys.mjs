import { ensureBrowser, ensurePackages, run } from './set-up.mjs';

// Builds the app and plays the journeys whose file names hold the given words: `npm run journeys -- journal`.
ensurePackages();
ensureBrowser();
run('npx', 'vite', 'build', '--logLevel', 'warn');
run('npx', 'playwright', 'test', ...process.argv.slice(2));
