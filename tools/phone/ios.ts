import { OLDEST } from '../../public/app/shell/version.ts';
import { insert, set } from './change.ts';

/** The ad network's own id, by which an advertiser learns that an ad led to an installation. */
const AD_NETWORK = `	<key>SKAdNetworkItems</key>
	<array>
		<dict>
			<key>SKAdNetworkIdentifier</key>
			<string>cstr6suwn9.skadnetwork</string>
		</dict>
	</array>
`;

const END = '</dict>\n</plist>';

function entry(text: string, key: string, value: string): string {
  const there = insert(text, `<key>${key}</key>`, END, `\t<key>${key}</key>\n\t<string></string>\n`);
  return set(there, new RegExp(`(?<=<key>${key}</key>\\s*<string>)[^<]*`), value);
}

export function plist(xml: string, adApp: string): string {
  const text = insert(xml, '<key>SKAdNetworkItems</key>', END, AD_NETWORK);
  // Must be there, but people read the text in their language's InfoPlist.strings.
  return entry(entry(text, 'NSCameraUsageDescription', 'Face and palm readings'), 'GADApplicationIdentifier', adApp);
}

/** Two files that become part of the app, the second in three languages, as lines of the project's sections. */
const FILES: [place: string, lines: string][] = [
  [
    '/* End PBXBuildFile section */',
    `		7A51C0DE0000000000000001 = {isa = PBXBuildFile; fileRef = 7A51C0DE0000000000000002; };
		7A51C0DE0000000000000003 = {isa = PBXBuildFile; fileRef = 7A51C0DE0000000000000004; };
`,
  ],
  [
    '/* End PBXFileReference section */',
    `		7A51C0DE0000000000000002 = {isa = PBXFileReference; lastKnownFileType = text.xml; path = PrivacyInfo.xcprivacy; sourceTree = "<group>"; };
		7A51C0DE0000000000000005 = {isa = PBXFileReference; lastKnownFileType = text.plist.strings; name = en; path = en.lproj/InfoPlist.strings; sourceTree = "<group>"; };
		7A51C0DE0000000000000006 = {isa = PBXFileReference; lastKnownFileType = text.plist.strings; name = ko; path = ko.lproj/InfoPlist.strings; sourceTree = "<group>"; };
		7A51C0DE0000000000000007 = {isa = PBXFileReference; lastKnownFileType = text.plist.strings; name = ja; path = ja.lproj/InfoPlist.strings; sourceTree = "<group>"; };
`,
  ],
  [
    '/* End PBXVariantGroup section */',
    `		7A51C0DE0000000000000004 = {
			isa = PBXVariantGroup;
			children = (
				7A51C0DE0000000000000005,
				7A51C0DE0000000000000006,
				7A51C0DE0000000000000007,
			);
			name = InfoPlist.strings;
			sourceTree = "<group>";
		};
`,
  ],
  // The folder that Xcode shows, the files that are copied into the app, and its languages.
  [
    '504EC3131FED79650016851F /* Info.plist */,',
    '7A51C0DE0000000000000002,\n				7A51C0DE0000000000000004,\n				',
  ],
  [
    '504EC30F1FED79650016851F /* Assets.xcassets in Resources */,',
    '7A51C0DE0000000000000001,\n				7A51C0DE0000000000000003,\n				',
  ],
  ['Base,\n', 'ko,\n				ja,\n				'],
];

export function project(text: string, version: string, build: number): string {
  // Xcode sorts what it saves, so our lines are known by their ids alone.
  const whole = text.includes('7A51C0DE')
    ? text
    : FILES.reduce((made, [place, lines]) => insert(made, lines, place, lines), text);
  const values = { IPHONEOS_DEPLOYMENT_TARGET: OLDEST.ios, MARKETING_VERSION: version, CURRENT_PROJECT_VERSION: build };
  return Object.entries(values).reduce(
    (made, [name, value]) => set(made, new RegExp(`(?<=${name} = )[^;]+`, 'g'), `${value}`),
    whole,
  );
}
