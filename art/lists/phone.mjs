// These go into the phone projects, not into the app.
import { stamp } from '../drawings/mascot.mjs';
import { icon, launch, mark } from '../drawings/phone.mjs';

const root = '../tools/phone/files/', android = 'android/app/src/main/res', iphone = 'ios/App/App/Assets.xcassets';

export const phone = [
  { root, file: `${android}/drawable-xxhdpi/icon_mark.png`, canvas: [400, 400], width: 864, draw: mark },
  { root, file: `${android}/drawable-xxxhdpi/notification.png`, canvas: [96, 96], width: 96, draw: stamp },
  { root, file: `${iphone}/AppIcon.appiconset/AppIcon-512@2x.png`, canvas: [400, 400], width: 1024, draw: icon },
  { root, file: `${iphone}/Splash.imageset/launch.png`, canvas: [400, 400], width: 2732, draw: launch },
];
