import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { afterAll, expect, test } from 'vitest';

// Runs where the tools for a phone build are installed (README, Builds) and a build lies in dist/.
const tools = existsSync('node_modules/@capacitor/cli') && Number.parseInt(process.versions.node, 10) >= 22;
const ready = tools && existsSync('dist/config.js');

const root = join(tmpdir(), `phone-${process.pid}`);
afterAll(() => rmSync(root, { recursive: true, force: true }));

const read = (path: string) => readFileSync(join(root, path), 'utf8');
const cap = (...words: string[]) =>
  execFileSync(process.execPath, [resolve('node_modules/@capacitor/cli/bin/capacitor'), ...words], { cwd: root });

/** A copy of this project in which nothing but the ad plugin is changed. */
function copyProject(): void {
  for (const path of ['package.json', 'capacitor.config.ts', 'tools/phone', 'public/app/shell/version.ts'])
    cpSync(path, join(root, path), { recursive: true });
  mkdirSync(join(root, 'dist'));
  for (const file of ['index.html', 'config.js', 'error.html']) cpSync(`dist/${file}`, join(root, 'dist', file));
  mkdirSync(join(root, 'node_modules'));
  for (const name of readdirSync('node_modules')) {
    const [from, to] = [resolve('node_modules', name), join(root, 'node_modules', name)];
    if (name === '@capacitor-community') cpSync(from, to, { recursive: true });
    else symlinkSync(from, to);
  }
}

/** Every file of both projects with its content. */
const everything = () =>
  ['android', 'ios'].flatMap(platform =>
    readdirSync(join(root, platform), { recursive: true, withFileTypes: true })
      .filter(entry => entry.isFile())
      .map(({ parentPath, name }) => `${join(parentPath, name)}\n${readFileSync(join(parentPath, name), 'latin1')}`),
  );

test.runIf(ready)(
  'both phone projects are made whole, and stay as they are when made again',
  () => {
    copyProject();
    for (const platform of ['android', 'ios']) cap('add', platform);

    const need = createRequire(import.meta.url);
    const info = need('plist').parse(read('ios/App/App/Info.plist'));
    expect(Object.keys(info)).toEqual(expect.arrayContaining(['GADApplicationIdentifier', 'NSCameraUsageDescription']));

    // What the Xcode project says of our files leads to files that are there.
    const { objects } = need('xcode').project(join(root, 'ios/App/App.xcodeproj/project.pbxproj')).parseSync()
      .hash.project;
    const [{ files }] = Object.values<{ files: unknown[] }>(objects.PBXResourcesBuildPhase) as [{ files: unknown[] }];
    const copied = files
      .map(file => objects.PBXBuildFile[Object(file).value ?? file].fileRef)
      .flatMap(id => objects.PBXVariantGroup[id]?.children ?? [id])
      .map(id => objects.PBXFileReference[id.value ?? id].path);
    expect(copied).toEqual(expect.arrayContaining(['PrivacyInfo.xcprivacy', 'ko.lproj/InfoPlist.strings']));
    for (const path of copied) expect(existsSync(join(root, 'ios/App/App', path)), path).toBe(true);

    // So do the names in the manifest and in the resources.
    const manifest = read('android/app/src/main/AndroidManifest.xml');
    need('xml2js').parseString(manifest, { async: false }, (error: unknown) => expect(error).toBeNull());
    const resources = everything()
      .filter(file => file.includes('/src/main/res/'))
      .join('\n');
    for (const [, name] of `${manifest}${resources}`.matchAll(/@(?:drawable|mipmap|string|style|xml)\/([\w.]+)/g))
      expect(resources.includes(`/${name}.`) || resources.includes(`name="${name}"`), name).toBe(true);

    cap('sync');
    const once = everything();
    cap('sync');
    expect(everything()).toEqual(once);
  },
  300_000,
);
