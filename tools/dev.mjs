import { ensurePackages, run } from './set-up.mjs';

// Serves the sources with the stand-in server; the page follows every change.
ensurePackages();
run('npx', 'vite', '--host', ...process.argv.slice(2));
