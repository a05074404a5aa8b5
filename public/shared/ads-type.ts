/** What the page's `Ads` object offers to the app. */
export interface AdModule {
  ready: boolean;
  init(options: { banner: string; inter: string }): void;
  /** The route now on screen. */
  route(route: string): void;
  /** Attaches the banner anew, so that its band takes the tab bar's colour. */
  replace(force?: boolean): void;
  /** Something may cover the page now, or no longer does. */
  overlayCheck(): void;
}

declare global {
  /** Absent when the ad script could not be loaded. */
  var Ads: AdModule | undefined;
}
