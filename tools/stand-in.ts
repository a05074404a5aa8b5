import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Plugin } from 'vite';
import { configFile } from './profiles.ts';

type Answer = (request: IncomingMessage) => unknown;

/** In place of an archive of web files. */
const ARCHIVE = { holds: 'web files' };
const CHECKSUM = createHash('sha256').update(JSON.stringify(ARCHIVE)).digest('hex');
const NEWER = { version: '9.9.9', url: '/app/web-9.9.9.zip', checksum: CHECKSUM };

/** What stands in for the app's own server. A feature adds its endpoint here; the answer is sent as JSON. */
const ENDPOINTS: Record<string, Answer> = {
  // The running version, so that nothing is offered.
  '/app/latest.json': () => ({ version: '0.49.0', url: '/app/web-0.49.0.zip', checksum: '' }),
  // Servers with something new, for an API base such as `${origin}/newer`: web files, broken ones, an installer.
  '/newer/app/latest.json': () => NEWER,
  '/newer/app/web-9.9.9.zip': () => ARCHIVE,
  '/spoilt/app/latest.json': () => NEWER,
  '/spoilt/app/web-9.9.9.zip': () => 'half of it',
  '/installer/app/latest.json': () => ({ ...NEWER, apk: '9.9.0', apkNeeded: true }),
};

/**
 * How a test asks for trouble: it puts a word in front of the path, by an API base such as `${origin}/~late`.
 * `late` answers after 3 s, `wrong` with text that is no JSON, `broken` with an error, `silent` never.
 */
const TROUBLE = /^\/~(late|wrong|broken|silent)(?=\/)/;

function serve(request: IncomingMessage, response: ServerResponse, next: () => void): unknown {
  const path = request.url!.split('?')[0]!;
  const trouble = TROUBLE.exec(path)?.[1];
  const answer = ENDPOINTS[path.replace(TROUBLE, '')];
  const send = (body: string, type = 'application/json') => {
    response.setHeader('Content-Type', type);
    response.end(body);
  };
  if (path === '/config.js') {
    const origin = `http://${request.headers.host}`;
    return send(configFile('production', { API_BASE: origin, WEB_BASE: origin }), 'text/javascript');
  }
  if (!answer) return next();
  if (trouble === 'silent') return null;
  if (trouble === 'wrong') return send('<!doctype html>');
  if (trouble === 'broken') response.statusCode = 500;
  return setTimeout(() => send(JSON.stringify(answer(request))), trouble === 'late' ? 3_000 : 0);
}

export const standIn: Plugin = {
  name: 'stand-in',
  configurePreviewServer: server => void server.middlewares.use(serve),
  configureServer: server => void server.middlewares.use(serve),
};
