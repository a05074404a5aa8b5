import { cpSync, existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { build, type Plugin } from 'vite';
import { listFiles } from './builtin-files.ts';
import { copyDetectors } from './detectors.ts';
import { copyFonts } from './fonts.ts';
import { completeLicences } from './licences.ts';
import { file } from './stand-in/endpoint.ts';

// What the bundler leaves alone: the plain ad script, fonts, detectors, licences, and pictures that only markup names.

/** Texts of the licences of all that is built in, for the document on sources. */
export const LICENCES = 'licenses.txt';

const buildAds = (out: string) =>
  build({
    configFile: false,
    logLevel: 'warn',
    build: {
      outDir: `${out}/shared`,
      emptyOutDir: false,
      copyPublicDir: false,
      rolldownOptions: { input: 'public/shared/ads.ts', output: { format: 'iife', entryFileNames: 'ads.js' } },
    },
  });

function copyRest(out: string): void {
  copyFonts(`${out}/fonts`);
  copyDetectors(`${out}/detectors`);
  completeLicences(`${out}/${LICENCES}`);
}

export const rest: Plugin = {
  name: 'rest',
  apply: 'build',
  async closeBundle() {
    for (const path of ['icons', 'img', 'error.html']) cpSync(`public/${path}`, `dist/${path}`, { recursive: true });
    copyRest('dist');
    await buildAds('dist');
    listFiles('dist');
  },
};

/** Where the development server keeps them. */
const MADE = 'node_modules/.vite/rest';

export const restWhileDeveloping: Plugin = {
  name: 'rest-while-developing',
  apply: (_, { command }) => command === 'serve' && !process.env.VITEST,
  configureServer(server) {
    mkdirSync(MADE, { recursive: true });
    // The packages that the bundler would list are missing here.
    writeFileSync(`${MADE}/${LICENCES}`, '');
    copyRest(MADE);
    server.middlewares.use(async (request, response, next) => {
      const path = new URL(request.url!, 'http://localhost').pathname;
      if (path === '/shared/ads.js') await buildAds(MADE);
      else if (!/^\/(fonts\/|detectors\/|licenses)/.test(path) || !existsSync(MADE + path)) return next();
      const { type, body } = file(MADE + path);
      response.writeHead(200, type ? { 'Content-Type': type } : {}).end(body);
    });
  },
};
