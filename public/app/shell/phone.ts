import { App } from '@capacitor/app';
import { Capacitor, registerPlugin, SystemBars, SystemBarsStyle } from '@capacitor/core';
import { Directory, Encoding, Filesystem } from '@capacitor/filesystem';
import { Haptics, ImpactStyle } from '@capacitor/haptics';
import { LocalNotifications } from '@capacitor/local-notifications';
import { Share } from '@capacitor/share';
import { StatusBar, Style } from '@capacitor/status-bar';
import { AdMob, type AdOptions, RewardAdPluginEvents } from '@capacitor-community/admob';
import { TextToSpeech } from '@capacitor-community/text-to-speech';
import type { BundleInfo, CapacitorUpdaterPlugin } from '@capgo/capacitor-updater';
import { bufB64 } from './bytes.ts';
import { browserVoice, MANNER, razeVoiceIdx } from './voices.ts';
import { pause, within } from './wait.ts';

// The only door to the phone. On the web, and where a service is missing, each call takes its fallback.

export const NATIVE = Capacitor.isNativePlatform();
export const ANDROID = Capacitor.getPlatform() === 'android';
const has = (service: string): boolean => NATIVE && Capacitor.isPluginAvailable(service);

/** For services that are a courtesy: their failure changes nothing else. */
const quietly = (service: string, call: () => Promise<unknown>): void => {
  if (has(service)) within(call()).catch(() => {});
};

/* --- the back button, and leaving --- */

export function onBackButton(press: () => void): void {
  quietly('App', () => App.addListener('backButton', press));
}
export const exitApp = (): void => quietly('App', () => App.exitApp());

/* --- haptics --- */

export type Feel = 'tap' | 'start' | 'tick' | 'end' | 'joy';

export function feel(kind: Feel): void {
  if (has('Haptics')) {
    const felt = {
      tap: () => Haptics.impact({ style: ImpactStyle.Light }),
      start: () => Haptics.selectionStart(),
      tick: () => Haptics.selectionChanged(),
      end: () => Haptics.selectionEnd(),
      joy: () => Promise.all([Haptics.impact({ style: ImpactStyle.Medium }), pause(160).then(() => feel('tap'))]),
    };
    quietly('Haptics', felt[kind]);
  } else if (kind === 'tick') navigator.vibrate?.(8);
  else if (kind === 'joy') navigator.vibrate?.([25, 60, 25]);
}

/* --- notifications --- */

export interface NotificationRecord {
  /** Fixed for each purpose, so that it can be cancelled. */
  id: number;
  title: string;
  body: string;
  channelId?: string;
  /** `on` repeats, each day or each week; a weekday counts from 1 for Sunday. `allowWhileIdle` wakes the phone. */
  schedule: ({ on: { weekday?: number; hour: number; minute: number; second: number } } | { at: Date }) & {
    allowWhileIdle: boolean;
  };
  /** The route that a tap opens, and whether its screen is then read aloud. */
  extra?: { route?: string; auto?: 1 };
}

export const canNotify = (): boolean => has('LocalNotifications');

/** Asks the user if need be. The dialog may stay open for a while. */
export async function mayNotify(): Promise<boolean> {
  const answer = await within(LocalNotifications.requestPermissions(), 120_000);
  return answer.display === 'granted';
}

/** Whether the user still allows them; asks only the phone. */
export async function notifyAllowed(): Promise<boolean> {
  return (await within(LocalNotifications.checkPermissions())).display === 'granted';
}

export async function arm(notifications: NotificationRecord[]): Promise<void> {
  // An iPhone is silent without a sound, and takes its own for a name that it doesn't know, as Android does.
  const armed = Date.now();
  const heard = notifications.map(one => ({ ...one, sound: 'default', extra: { ...one.extra, armed } }));
  await within(LocalNotifications.schedule({ notifications: heard }));
}

export async function disarm(ids: readonly number[]): Promise<void> {
  await within(LocalNotifications.cancel({ notifications: ids.map(id => ({ id })) }));
}

/** As loud as the phone allows, and shown on the lock screen. */
export async function makeChannel(id: string, name: string): Promise<void> {
  await within(LocalNotifications.createChannel({ id, name, importance: 5, visibility: 1, vibration: true }));
}

/** Whether the phone rings to the minute; some wait for the user's leave. */
export const ringsExactly = async (): Promise<boolean> =>
  (await within(LocalNotifications.checkExactNotificationSetting())).exact_alarm === 'granted';
/** Ends when the user is back from the phone's settings. */
export const openExactSetting = (): Promise<unknown> =>
  within(LocalNotifications.changeExactNotificationSetting(), 120_000);

export interface NotificationTap {
  id: number;
  route?: unknown;
  auto?: unknown;
  /** When the notification was armed, in Unix milliseconds; older versions didn't tell. */
  armed?: unknown;
}

export function onNotificationTap(tap: (notification: NotificationTap) => void): void {
  quietly('LocalNotifications', () =>
    LocalNotifications.addListener('localNotificationActionPerformed', ({ notification: { id, extra } }) =>
      tap({ ...extra, id }),
    ),
  );
}

/* --- the phone's own bars --- */

/**
 * A dark page has light signs on them. Two plugins give these back their colour when the phone is turned or its theme
 * changes, so both have to know; only the second knows the bar below.
 */
export function statusBar(dark: boolean): void {
  quietly('StatusBar', () => StatusBar.setStyle({ style: dark ? Style.Dark : Style.Light }));
  quietly('SystemBars', () => SystemBars.setStyle({ style: dark ? SystemBarsStyle.Dark : SystemBarsStyle.Light }));
}

/* --- sharing, and files to share --- */

/** The user takes time to choose; a sheet that never reports back still ends. */
const SHARING = 300_000;
const sheet = (open: Promise<unknown>) => Promise.race([open, pause(SHARING)]);

interface Shared {
  title: string;
  text: string;
  url?: string;
  files?: File[];
}

/** The user's own no, as browsers and phones word it. */
function cancelled(error: unknown): boolean {
  const { name, message } = Object(error) as Partial<Error>;
  return name === 'AbortError' || /cancel/i.test(message || String(error));
}

/** False where nothing can share, and for files that the system didn't take. A cancelled share is a share. */
export async function share({ files, ...words }: Shared): Promise<boolean> {
  // Android's plugin puts the link behind the text, which may carry it already.
  if (ANDROID && words.url && words.text.includes(words.url)) delete words.url;
  const cached = async (file: File) => toCache(file.name, bufB64(await file.arrayBuffer()));
  try {
    if (has('Share') && (!files || has('Filesystem'))) {
      const uris = files && (await Promise.all(files.map(cached)));
      await sheet(Share.share({ ...words, ...(uris && { files: uris }) }));
    } else if (navigator.share && (!files || navigator.canShare?.({ files }))) {
      await sheet(navigator.share(files ? { text: words.text, files } : words));
    } else return false;
  } catch (error) {
    if (!files || cancelled(error)) return true;
    console.error(error);
    return false;
  }
  return true;
}

/** Hands one file, in base64, to the phone's sheet; false where there is none. A cancelled share is a share. */
export async function shareFile(name: string, data: string): Promise<boolean> {
  if (!has('Share') || !has('Filesystem')) return false;
  const files = [await toCache(name, data)];
  await sheet(Share.share({ title: name, files })).catch(error => cancelled(error) || Promise.reject(error));
  return true;
}

async function toCache(path: string, data: string): Promise<string> {
  return (await within(Filesystem.writeFile({ path, data, directory: Directory.Cache }), 30_000)).uri;
}

/* --- the app's own files: the phone neither clears them when room runs out nor copies them to a cloud --- */

const OWN = { directory: Directory.LibraryNoCloud, encoding: Encoding.UTF8 };

export const hasFiles = (): boolean => has('Filesystem');
/** Rejects where there is none. */
export const keptFile = async (path: string): Promise<string> =>
  String((await within(Filesystem.readFile({ path, ...OWN }), 3_000)).data);
export const keepFile = (path: string, data: string): Promise<unknown> =>
  within(Filesystem.writeFile({ path, data, recursive: true, ...OWN }), 30_000);
export const forgetFile = (path: string): Promise<unknown> => within(Filesystem.deleteFile({ path, ...OWN }));

/* --- speech --- */

let phoneVoices: Promise<SpeechSynthesisVoice[]> | undefined;

/** After the start, Android's speech engine knows no voice for a moment, and would refuse to speak. */
async function askVoices(): Promise<SpeechSynthesisVoice[]> {
  for (let tries = 0; tries < 10; tries++) {
    const voices = await within(TextToSpeech.getSupportedVoices(), 2_000).then(
      answer => answer.voices,
      () => [],
    );
    if (voices.length) return [...voices];
    await pause(300);
  }
  return [];
}

async function speakOnPhone(text: string, lang: string, signal: AbortSignal): Promise<void> {
  phoneVoices ??= askVoices();
  const voice = razeVoiceIdx(await phoneVoices, lang);
  if (signal.aborted) return;
  const words = { text, lang, ...MANNER, volume: 1, category: 'playback', ...(voice !== undefined && { voice }) };
  await within(TextToSpeech.speak(words), 5_000 + 200 * text.length);
}

/** Some browsers never report the end of a line, so the wait has its own. */
const speakInBrowser = (text: string, lang: string, signal: AbortSignal): Promise<unknown> =>
  new Promise((resolve, reject) => {
    const voice = browserVoice(speechSynthesis.getVoices(), lang) ?? null;
    const ends = { onend: resolve, onerror: reject };
    speechSynthesis.speak(Object.assign(new SpeechSynthesisUtterance(text), { lang, voice }, MANNER, ends));
    pause(1_500 + 160 * text.length, signal).then(resolve);
  });

/** Reads a text aloud and ends with it; `lang` is a tag such as "ko-KR". Without a voice it takes the time of reading. */
export async function speak(text: string, lang: string, signal: AbortSignal): Promise<void> {
  try {
    await (has('TextToSpeech') ? speakOnPhone : speakInBrowser)(text, lang, signal);
  } catch {
    // The next line may be heard again.
    await pause(Math.max(1_500, 105 * text.length), signal);
  }
}

export function hush(): void {
  quietly('TextToSpeech', () => TextToSpeech.stop());
  globalThis.speechSynthesis?.cancel();
}

/* --- ads that take the whole screen; consent and the banner are the ad script's --- */

export const hasAds = (): boolean => has('AdMob');

export const prepareInterstitial = (unit: AdOptions): Promise<unknown> =>
  within(AdMob.prepareInterstitial(unit), 60_000);
export const showInterstitial = (): Promise<void> => within(AdMob.showInterstitial(), 120_000);

/** Whoever waits for a video sets the limits. The show ends with the reward, and never for a video closed early. */
export const prepareRewardVideo = (unit: AdOptions): Promise<unknown> => AdMob.prepareRewardVideoAd(unit);
export const showRewardVideo = (): Promise<unknown> => AdMob.showRewardVideoAd();

export function onRewardVideo(event: keyof typeof RewardAdPluginEvents, signal: AbortSignal, hear: () => void): void {
  // The plugin types each event's listener by itself; ours looks at none of their details.
  const handle = AdMob.addListener(RewardAdPluginEvents[event] as RewardAdPluginEvents.Dismissed, hear).catch(() => {});
  signal.addEventListener('abort', () => quietly('AdMob', async () => (await handle)?.remove()));
}

/* --- the one service of our own shell --- */

interface LaunchCover {
  hide(): Promise<void>;
  /** The cat on the cover of the next launch. */
  setCat(options: { cat: string }): Promise<void>;
}
const LaunchCover = registerPlugin<LaunchCover>('LaunchCover');

/** Whether the shell shows the cat from the moment that the app is opened. */
export const hasCover = (): boolean => has('LaunchCover');
export const introCoverOff = (): void => quietly('LaunchCover', () => LaunchCover.hide());
export const introCatSync = (cat: string): void => quietly('LaunchCover', () => LaunchCover.setCat({ cat }));

/* --- the updater of the app's own files --- */

export type Bundle = BundleInfo;

/** By its name alone: the plugin's own script would take over the page's history, for a service that we don't use. */
export const Updater = registerPlugin<CapacitorUpdaterPlugin>('CapacitorUpdater');
export const canUpdate = (): boolean => has('CapacitorUpdater');

/* --- the world outside --- */

/** Opens an address in the browser; the phone's shell leaves foreign origins to it. */
export function openOutside(address: string): void {
  if (new URL(address).protocol === 'https:') location.href = address;
}
