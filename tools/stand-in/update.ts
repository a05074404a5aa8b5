import { createHash } from 'node:crypto';
import { VERSION } from '../../public/app/shell/version.ts';
import { type Endpoints, json } from './endpoint.ts';

/** In place of an archive of web files. */
const ARCHIVE = { holds: 'web files' };
const CHECKSUM = createHash('sha256').update(JSON.stringify(ARCHIVE)).digest('hex');
const NEWER = { version: '9.9.9', url: '/app/web-9.9.9.zip', checksum: CHECKSUM };

export const update: Endpoints = {
  // The running version, so that nothing is offered.
  '/app/latest.json': () => json({ version: VERSION, url: `/app/web-${VERSION}.zip`, checksum: '' }),
  // Servers with something new, for an API base such as `${origin}/newer`: web files, broken ones, an installer.
  '/newer/app/latest.json': () => json(NEWER),
  '/newer/app/web-9.9.9.zip': () => json(ARCHIVE),
  '/spoilt/app/latest.json': () => json(NEWER),
  '/spoilt/app/web-9.9.9.zip': () => json('half of it'),
  '/installer/app/latest.json': () => json({ ...NEWER, apk: '9.9.0', apkNeeded: true }),
};
