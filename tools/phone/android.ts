import { insert, set } from './change.ts';

/** Android 8, the first that is given a web view as new as ours. */
const OLDEST_API = 26;

const AD_APP = 'com.google.android.gms.ads.APPLICATION_ID';

const permission = (text: string, name: string): string =>
  insert(
    text,
    `permission.${name}"`,
    '</manifest>',
    `    <uses-permission android:name="android.permission.${name}" />\n`,
  );

export function manifest(xml: string, adApp: string): string {
  let text = permission(permission(xml, 'CAMERA'), 'SCHEDULE_EXACT_ALARM');
  // Else the store leaves out devices without one.
  const camera = 'android:name="android.hardware.camera"';
  text = insert(text, camera, '</manifest>', `    <uses-feature ${camera} android:required="false" />\n`);

  // Before Android 12 the first switch was enough.
  text = set(text, /(?<=android:allowBackup=")\w+/, 'false');
  const rules = 'android:dataExtractionRules="@xml/data_extraction_rules"';
  text = insert(text, rules, 'android:allowBackup', `${rules}\n        `);

  text = set(text, /(?<=@style\/)(AppTheme\.NoActionBarLaunch|Launch)(?=")/, 'Launch');

  text = insert(text, AD_APP, '</application>', `    <meta-data android:name="${AD_APP}" android:value="" />\n    `);
  return set(text, /(?<=ads\.APPLICATION_ID"\s+android:value=")[^"]*/, adApp);
}

export const gradle = (text: string, version: string, build: number): string =>
  set(set(text, /(?<=versionCode )\d+/, `${build}`), /(?<=versionName )"[^"]*"/, `"${version}"`);

export const variables = (text: string): string => set(text, /(?<=minSdkVersion = )\d+/, `${OLDEST_API}`);

/**
 * A page for a web view that is too old, and for a payment page that doesn't load. Not on iPhones, which also take a page
 * for failed that made way for the next.
 */
export function settings(json: string): string {
  const all = JSON.parse(json);
  return JSON.stringify({ ...all, server: { ...all.server, errorPath: 'error.html' } }, null, '\t');
}

/** The plugins that start with the app. One of them is ours, and in files/. */
export function plugins(json: string): string {
  const ours = { pkg: 'launch-cover', classpath: 'app.velmo.tavik.LaunchCover' };
  const others = JSON.parse(json).filter(({ pkg }: typeof ours) => pkg !== ours.pkg);
  return JSON.stringify([...others, ours], null, '\t');
}
