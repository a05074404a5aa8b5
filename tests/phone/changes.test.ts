import { expect, test } from 'vitest';
import { adApp, banner, consent } from '../../tools/phone/ads.ts';
import { gradle, manifest, plugins, settings, variables } from '../../tools/phone/android.ts';
import { plist, project } from '../../tools/phone/ios.ts';

// Cut from what `npx cap add` makes, and from the ad plugin.
const MANIFEST = `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
    <application
        android:allowBackup="true"
        android:theme="@style/AppTheme">
        <activity android:theme="@style/AppTheme.NoActionBarLaunch"></activity>
    </application>
    <uses-permission android:name="android.permission.INTERNET" />
</manifest>
`;
const GRADLE = `    defaultConfig {
        versionCode 1
        versionName "1.0"
    }`;
const BANNER = `            if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.VANILLA_ICE_CREAM) {
                rootView.setOnApplyWindowInsetsListener((v, insets) -> insets);
            }`;
const CONSENT = `        DispatchQueue.main.async {
            self.consentExecutor.showConsentForm(call)
            self.consentExecutor.showPrivacyOptionsForm(call)
        }`;
const PLIST = `<plist version="1.0">
<dict>
	<key>LSRequiresIPhoneOS</key>
	<true/>
</dict>
</plist>
`;
const PROJECT = `/* End PBXBuildFile section */
/* End PBXFileReference section */
				504EC3131FED79650016851F /* Info.plist */,
			knownRegions = (
				en,
				Base,
			);
				504EC30F1FED79650016851F /* Assets.xcassets in Resources */,
/* End PBXVariantGroup section */
				IPHONEOS_DEPLOYMENT_TARGET = 15.0;
				IPHONEOS_DEPLOYMENT_TARGET = 15.0;
				CURRENT_PROJECT_VERSION = 1;
				MARKETING_VERSION = 1.0;
`;

const OLD = 'ca-app-pub-1111111111111111~1111111111';
const NEW = 'ca-app-pub-2222222222222222~2222222222';

test.each([
  {
    file: 'manifest',
    text: MANIFEST,
    change: (text: string, id: string) => manifest(text, id),
    holds: [
      'allowBackup="false"',
      'dataExtractionRules=',
      'permission.CAMERA"',
      'SCHEDULE_EXACT_ALARM',
      '"@style/Launch"',
    ],
  },
  {
    file: 'gradle',
    text: GRADLE,
    change: (text: string, id: string) => (id === OLD ? gradle(text, '0.9.0', 900) : gradle(text, '0.10.1', 1001)),
    holds: ['versionCode 1001\n', 'versionName "0.10.1"\n'],
  },
  { file: 'variables', text: 'minSdkVersion = 24\n', change: variables, holds: ['minSdkVersion = 26\n'] },
  { file: 'banner', text: BANNER, change: banner, holds: ['if (false) {'] },
  {
    file: 'consent',
    text: CONSENT,
    change: consent,
    holds: ['plugin = self; self.consentExecutor.showConsentForm', 'plugin = self; self.consentExecutor.showPrivacy'],
  },
  {
    file: 'plist',
    text: PLIST,
    change: (text: string, id: string) => plist(text, id),
    holds: [`<key>GADApplicationIdentifier</key>\n\t<string>${NEW}<`, 'NSCameraUsageDescription', 'SKAdNetworkItems'],
  },
  {
    file: 'project',
    text: PROJECT,
    change: (text: string, id: string) => (id === OLD ? project(text, '0.9.0', 900) : project(text, '0.10.1', 1001)),
    holds: ['TARGET = 17.5;\n\t\t\t\tIPHONEOS_DEPLOYMENT_TARGET = 17.5;', 'MARKETING_VERSION = 0.10.1;', 'ko.lproj'],
  },
])(
  'the $file takes new values, stays as it is when done again, and is refused when it is another',
  ({ text, change, holds }) => {
    const made = change(change(text, OLD), NEW);
    for (const part of holds) expect(made).toContain(part);
    expect(made).toBe(change(text, NEW));
    expect(change(made, NEW)).toBe(made);
    expect(() => change('something else', NEW)).toThrow('Nothing in it is like');
  },
);

test('what Xcode has sorted and commented gets no second copy of our files', () => {
  const saved = project(PROJECT, '1.0.0', 1)
    .replace(/7A51C0DE\d+/g, '$& /* named by Xcode */')
    .split('\n')
    .sort()
    .join('\n');
  expect(project(saved, '1.0.0', 1)).toBe(saved);
});

test('only Android gets a page for failed loads, beside the hosts of the payment', () => {
  const made = JSON.parse(settings('{"appId":"a","server":{"allowNavigation":["pay.example"]}}'));
  expect(made).toEqual({ appId: 'a', server: { allowNavigation: ['pay.example'], errorPath: 'error.html' } });
});

test('our own plugin stands once beside those that Capacitor found', () => {
  const found = { pkg: '@capacitor/app', classpath: 'com.example.AppPlugin' };
  const made = plugins(JSON.stringify([found]));
  expect(JSON.parse(made)).toEqual([found, expect.objectContaining({ classpath: 'app.velmo.tavik.LaunchCover' })]);
  expect(plugins(made)).toBe(made);
});

test('an ad unit is no ad app, and without an id each system gets its own sample', () => {
  expect(() => adApp('ca-app-pub-1111111111111111/1111111111', 'ios')).toThrow('ADS.app');
  expect(adApp(NEW, 'ios')).toBe(NEW);
  expect(adApp('', 'android')).not.toBe(adApp('', 'ios'));
});
