import { once } from 'node:events';
import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { json } from 'node:stream/consumers';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { askServer, callServer, streamed } from '../../public/app/shell/server.ts';
import { fields, whole } from '../../public/app/shell/shape.ts';
import { CONFIG } from '../../public/config.ts';

const WORD = Buffer.from('사주');
const ANSWERS: Record<string, RequestListener> = {
  '/echo': async (request, response) => response.end(JSON.stringify(await json(request))),
  '/refused': (_, response) => response.writeHead(402).end('{"why":"unpaid"}'),
  '/page': (_, response) => response.end('<!doctype html>'),
  '/stalls': (_, response) => response.write('{"n":'),
  '/split': (_, response) =>
    response.write(WORD.subarray(0, 4), () => setTimeout(() => response.end(WORD.subarray(4)), 20)),
};
const server = createServer((request, response) => ANSWERS[request.url!]!(request, response));
const COUNT = fields({ n: whole() });

beforeAll(async () => {
  await once(server.listen(0, '127.0.0.1'), 'listening');
  CONFIG.API_BASE = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close().closeAllConnections());

test('a sound answer comes back', async () => {
  expect(await askServer('/echo', COUNT, { body: { n: 3 } })).toEqual({ n: 3 });
});

test.each([
  ['/echo', { body: { n: '3' } }, { status: 200, answer: { n: '3' } }],
  ['/refused', {}, { status: 402, answer: { why: 'unpaid' } }],
  ['/page', {}, { status: 200, answer: undefined }],
  ['/stalls', { ms: 200 }, { name: 'TimeoutError' }],
  ['/stalls', { signal: AbortSignal.abort() }, { name: 'AbortError' }],
])('%s with %o fails', async (path, call, error) => {
  await expect(askServer(path, COUNT, call)).rejects.toMatchObject(error);
});

test('a stream that is cut within a character gives whole ones', async () => {
  let heard = '';
  for await (const piece of streamed(await callServer('/split'))) heard += piece;
  expect(heard).toBe('사주');
});
