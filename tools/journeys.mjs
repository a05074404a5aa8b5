import { ensureBrowser, ensurePackages, ensureWebkit, run } from './set-up.mjs';

// Builds the app and plays the journeys of the given features: `npm run journeys -- journal shop`. Their files begin with
// the name of the feature's folder. Anything else goes to Playwright as it is.
ensurePackages();
ensureBrowser();
ensureWebkit();
run('npx', 'vite', 'build', '--logLevel', 'warn');
const asked = process.argv.slice(2).map(word => (/^[a-z]+$/.test(word) ? `browser/${word}[.-]` : word));
run('npx', 'playwright', 'test', ...asked);
