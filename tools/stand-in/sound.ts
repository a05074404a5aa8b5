import { readFileSync } from 'node:fs';
import { type Asked, type Endpoints, json, type Reply } from './endpoint.ts';

/** In parts on request: a player that can't seek can't loop. */
function music({ headers }: Asked): Reply {
  const piece = readFileSync('tools/stand-in/cosmic.m4a');
  const [range, first, last] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
  const from = Number(first ?? 0);
  const body = piece.subarray(from, last ? Number(last) + 1 : undefined);
  return {
    status: range ? 206 : 200,
    type: 'audio/mp4',
    headers: {
      'Accept-Ranges': 'bytes',
      'Access-Control-Allow-Origin': '*',
      'Content-Length': String(body.length),
      ...(range && { 'Content-Range': `bytes ${from}-${from + body.length - 1}/${piece.length}` }),
    },
    body,
  };
}

export const sound: Endpoints = {
  '/music/cosmic.m4a': music,
  // Nothing is recorded here. 304 is no success, and unlike 404 it leaves the browser's console clean.
  '/voice/': ({ path }) => (path.endsWith('/have.json') ? json({ ready: false, ids: [] }) : { status: 304, body: '' }),
};
