/** Version of these web files, and of a phone shell that is built around them. */
export const VERSION = '0.49.0';
/** The oldest phone shell on which they run. */
export const NATIVE_MIN = '0.13.0';

/** The oldest systems on which they run: the major version of Android's web view, and iOS. */
export const OLDEST = { webView: 123, ios: '17.5' };
