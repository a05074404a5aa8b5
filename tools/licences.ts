import { readFileSync, writeFileSync } from 'node:fs';

// The bundler lists the licence files of the packages that it builds in. The rest of what reaches the user is added here.

const read = (path: string): string => readFileSync(path, 'utf8');
const shipped = (file: string): string => read(`node_modules/${file}`);

/** It has no licence file: the text heads its source. */
const astronomyEngine = (): string =>
  /MIT License.*?(?=\*\/)/s.exec(shipped('astronomy-engine/esm/astronomy.js'))![0].replace(/^ +/gm, '');

const others = (): Record<string, string> => ({
  '@capgo/capacitor-updater (MPL-2.0)': `Source code: https://github.com/Cap-go/capacitor-updater\n\n${shipped('@capgo/capacitor-updater/LICENSE')}`,
  '@mediapipe/face_mesh, @mediapipe/hands (Apache-2.0)': `Copyright The MediaPipe Authors\n\n${read('tools/licences/Apache-2.0.txt')}`,
  'pretendard (OFL-1.1)': shipped('pretendard/dist/LICENSE.txt'),
  '@fontsource/noto-serif-kr, @fontsource/noto-serif-jp (OFL-1.1)': shipped('@fontsource/noto-serif-kr/LICENSE'),
  '@fontsource/nanum-myeongjo (OFL-1.1)': shipped('@fontsource/nanum-myeongjo/LICENSE'),
});

export function completeLicences(file: string): void {
  const bundled = read(file).replace(/^## astronomy-engine .*/m, heading => `${heading}\n\n${astronomyEngine()}`);
  const added = Object.entries(others()).map(([name, text]) => `## ${name}\n\n${text}`);
  writeFileSync(file, [bundled, ...added].join('\n\n'));
}
