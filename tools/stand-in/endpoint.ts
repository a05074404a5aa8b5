import { readFileSync } from 'node:fs';
import type { IncomingHttpHeaders } from 'node:http';
import { extname } from 'node:path';

/** A request as an endpoint sees it. */
export interface Asked {
  path: string;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** What was posted: JSON is parsed, anything else is its text. */
  body: unknown;
  /** Under which the page reaches this server. */
  origin: string;
}

export interface Reply {
  status?: number;
  type?: string;
  headers?: Record<string, string>;
  /** The pieces of a stream are sent as they come; one that throws breaks the connection. */
  body: string | Uint8Array | AsyncIterable<string | Uint8Array>;
}

export type Endpoint = (asked: Asked) => Reply | Promise<Reply>;
/** By path; one that ends in "/" answers all paths below it. */
export type Endpoints = Record<string, Endpoint>;

export const json = (value: unknown, status = 200): Reply => ({
  status,
  type: 'application/json',
  body: JSON.stringify(value),
});

export const page = (markup: string): Reply => ({ type: 'text/html; charset=utf-8', body: markup });
export const script = (code: string): Reply => ({ type: 'text/javascript; charset=utf-8', body: code });

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
};

/** A file of the project, by its path from the root; never by a path that was asked for. */
export const file = (path: string): Reply => ({ type: TYPES[extname(path)], body: readFileSync(path) });
