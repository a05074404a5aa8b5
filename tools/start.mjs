import { ensurePackages, run } from './set-up.mjs';

// Builds the app and serves it with its stand-in server; Vite prints the address.
ensurePackages();
run('npx', 'vite', 'build', '--logLevel', 'warn', '--sourcemap');
run('npx', 'vite', 'preview', '--host', ...process.argv.slice(2));
