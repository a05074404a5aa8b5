import type { IncomingMessage, ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Plugin } from 'vite';
import { configFile, servedBy } from '../profiles.ts';
import { aiChat } from './chat.ts';
import { type Asked, type Endpoint, type Endpoints, json, page, type Reply, script } from './endpoint.ts';
import { gateway } from './gateway.ts';
import { reports } from './reports.ts';
import { shop } from './shop.ts';
import { sound } from './sound.ts';
import { update } from './update.ts';

const settings: Endpoint = ({ origin }) => script(configFile('production', servedBy(origin)));

/** What stands in for the app's own server and its web base: a file for each feature. */
const ENDPOINTS: Endpoints = {
  '/config.js': settings,
  // Under this name the page asks for it while nothing is built.
  '/config.ts': settings,
  ...aiChat,
  ...gateway,
  ...reports,
  ...shop,
  ...sound,
  ...update,
};

/**
 * How a test asks for trouble: it puts a word in front of the path, by an API base such as `${origin}/~late`.
 * `late` answers after 3 s, `wrong` with text that is no JSON, `broken` with an error, `silent` never.
 */
const TROUBLE = /^\/~(late|wrong|broken|silent)(?=\/)/;

const endpointOf = (path: string) =>
  Object.entries(ENDPOINTS).find(([own]) => own === path || (own.endsWith('/') && path.startsWith(own)))?.[1];

async function bodyOf(request: IncomingMessage): Promise<unknown> {
  const posted = await text(request);
  return request.headers['content-type']?.includes('json') ? JSON.parse(posted) : posted;
}

async function send(response: ServerResponse, { status = 200, type, headers, body }: Reply): Promise<void> {
  response.writeHead(status, { ...(type && { 'Content-Type': type }), ...headers });
  if (typeof body === 'string' || body instanceof Uint8Array) response.write(body);
  else
    for await (const piece of body) {
      if (response.destroyed) return;
      response.write(piece);
    }
  response.end();
}

async function serve(request: IncomingMessage, response: ServerResponse, next: () => void): Promise<void> {
  const { origin, pathname, searchParams: query } = new URL(`http://${request.headers.host}${request.url}`);
  const trouble = TROUBLE.exec(pathname)?.[1];
  const path = pathname.replace(TROUBLE, '');
  const endpoint = endpointOf(path);
  if (!endpoint) return next();
  if (trouble === 'silent') return;
  try {
    const asked: Asked = { path, query, origin, headers: request.headers, body: await bodyOf(request) };
    if (trouble === 'late') await sleep(3_000);
    if (trouble === 'wrong') await send(response, page('<!doctype html>'));
    else await send(response, trouble === 'broken' ? json({}, 500) : await endpoint(asked));
  } catch (error) {
    if (response.headersSent) response.destroy();
    else await send(response, json({ error: String(error) }, 400));
  }
}

/** The app's own address on Android and on iPhones: to a phone, the server is another origin, which has to allow it. */
const ON_PHONES = ['https://localhost', 'capacitor://localhost'];

export const standIn: Plugin = {
  name: 'stand-in',
  config: () => ({ server: { cors: { origin: ON_PHONES } } }),
  configurePreviewServer: server => void server.middlewares.use(serve),
  configureServer: server => void server.middlewares.use(serve),
};
