import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';

const LIST = 'ota-builtin-hashes.json';

/** Lists every file of a finished build, so that the phone's updater need not load again what the installer brought. */
export function listFiles(folder: string): void {
  const paths = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map(path => path.replaceAll('\\', '/'))
    .filter(path => path !== LIST && statSync(`${folder}/${path}`).isFile())
    .sort();
  const files = paths.map(path => {
    const bytes = readFileSync(`${folder}/${path}`);
    return [path, { sha256: createHash('sha256').update(bytes).digest('hex'), size: bytes.length }];
  });
  writeFileSync(`${folder}/${LIST}`, `${JSON.stringify({ files: Object.fromEntries(files) }, null, 1)}\n`);
}
