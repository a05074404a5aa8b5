// `npx cap sync` runs this for each phone project, and writes into it all that the app needs beyond Capacitor's own part.
import { cpSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { VERSION } from '../../public/app/shell/version.ts';
import { adApp, banner, consent, type Platform } from './ads.ts';
import * as android from './android.ts';
import * as ios from './ios.ts';
import { CONFIG } from './settings.ts';

/** The stores want a whole number that grows with each version. */
const BUILD = VERSION.split('.').reduce((number, part) => number * 100 + Number(part), 0);

const MAIN = 'android/app/src/main';
const ADS = 'node_modules/@capacitor-community/admob';

type Changes = Record<string, (text: string) => string>;
const CHANGES: Record<Platform, (app: string) => Changes> = {
  android: app => ({
    [`${MAIN}/AndroidManifest.xml`]: text => android.manifest(text, app),
    [`${MAIN}/assets/capacitor.config.json`]: android.settings,
    [`${MAIN}/assets/capacitor.plugins.json`]: android.plugins,
    'android/app/build.gradle': text => android.gradle(text, VERSION, BUILD),
    'android/variables.gradle': android.variables,
    [`${ADS}/android/src/main/java/com/getcapacitor/community/admob/banner/BannerExecutor.java`]: banner,
  }),
  ios: app => ({
    'ios/App/App/Info.plist': text => ios.plist(text, app),
    'ios/App/App.xcodeproj/project.pbxproj': text => ios.project(text, VERSION, BUILD),
    [`${ADS}/ios/Sources/AdMobPlugin/AdMobPlugin.swift`]: consent,
  }),
};

function complete(platform: Platform): void {
  for (const [path, change] of Object.entries(CHANGES[platform](adApp(CONFIG.ADS.app, platform)))) {
    const old = readFileSync(path, 'utf8');
    const text = change(old);
    if (text === old) continue;
    // A package's file may be shared with other projects: ours becomes a new one.
    rmSync(path);
    writeFileSync(path, text);
  }
  // Capacitor's own launch pictures have other names.
  if (platform === 'ios') rmSync('ios/App/App/Assets.xcassets/Splash.imageset', { recursive: true, force: true });
  cpSync(`tools/phone/files/${platform}`, platform, { recursive: true });
  console.log(
    `Version ${VERSION}, with ${CONFIG.ADS.app ? 'your ad app' : 'the sample ad app, since ADS.app is empty'}.`,
  );
}

const platform = process.env.CAPACITOR_PLATFORM_NAME!;
// The web is a platform too, without a project.
if (platform in CHANGES) complete(platform as Platform);
