import type { Page } from '@playwright/test';

// A phone for the page: the native bridge of the shell, which notes every call and answers as a test wishes.

interface PhoneCall {
  service: string;
  method: string;
  options: Record<string, unknown>;
}

/** Answers by "Service.method"; { fails: 'why' } throws an error, { silent: true } never answers. */
export type Answers = Record<string, unknown>;

/** What our services are called on the phone. */
const SERVICES = {
  App: ['exitApp'],
  Haptics: ['impact', 'selectionStart', 'selectionChanged', 'selectionEnd'],
  LocalNotifications: [
    'schedule',
    'cancel',
    'checkPermissions',
    'requestPermissions',
    'createChannel',
    'checkExactNotificationSetting',
    'changeExactNotificationSetting',
  ],
  StatusBar: ['setStyle'],
  SystemBars: ['setStyle'],
  Share: ['share'],
  Filesystem: ['writeFile', 'readFile', 'deleteFile'],
  TextToSpeech: ['speak', 'stop', 'getSupportedVoices'],
  LaunchCover: ['hide', 'setCat'],
  CapacitorUpdater: ['notifyAppReady', 'getBuiltinVersion', 'list', 'download', 'set'],
};

/** Only a phone that is given an answer of the ad service has one. */
const AD_SERVICE = {
  AdMob: [
    'requestConsentInfo',
    'showConsentForm',
    'showPrivacyOptionsForm',
    'initialize',
    'showBanner',
    'hideBanner',
    'resumeBanner',
    'removeBanner',
    'prepareInterstitial',
    'showInterstitial',
    'loadAppOpen',
    'showAppOpen',
    'prepareRewardVideoAd',
    'showRewardVideoAd',
  ],
};

interface FakePhone {
  replies: Answers;
  calls: PhoneCall[];
  listeners: Record<string, (event: unknown) => void>;
}

export const VOICE = { voiceURI: 'ko-kr-x-ism-local', name: '한국어 대한민국', lang: 'ko-KR' };

export type System = 'android' | 'ios';

/** What an iPhone's services don't know. */
const ONLY_ANDROID = [
  'LocalNotifications.createChannel',
  'LocalNotifications.checkExactNotificationSetting',
  'LocalNotifications.changeExactNotificationSetting',
  'App.exitApp',
];

/** Call it before the page opens. */
export async function givePhone(page: Page, answers: Answers = {}, system: System = 'android'): Promise<void> {
  const usual: Answers = {
    ...(system === 'ios' && Object.fromEntries(ONLY_ANDROID.map(call => [call, { fails: 'not implemented' }]))),
    'LocalNotifications.checkPermissions': { display: 'granted' },
    'LocalNotifications.requestPermissions': { display: 'granted' },
    'CapacitorUpdater.list': { bundles: [] },
    'Filesystem.readFile': { fails: 'File does not exist' },
    'TextToSpeech.getSupportedVoices': { voices: [VOICE] },
  };
  const withAds = Object.keys(answers).some(call => call.startsWith('AdMob.'));
  await page.addInitScript(
    ({ services, replies, bridge }) => {
      const phone: FakePhone = { replies, calls: [], listeners: {} };
      const answer = async (service: string, method: string, options: Record<string, unknown> = {}) => {
        phone.calls.push({ service, method, options });
        const reply = replies[`${service}.${method}`] as { fails?: string; silent?: true } | undefined;
        if (reply?.fails) throw new Error(reply.fails);
        if (reply?.silent) return new Promise(() => {});
        return reply ?? (method === 'download' ? download(options) : {});
      };
      // As the phone's updater does, it keeps nothing that differs from what was announced.
      const download = async ({ url, version, checksum }: Record<string, unknown>) => {
        const archive = await (await fetch(url as string)).arrayBuffer();
        const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', archive));
        if (Array.from(digest, byte => byte.toString(16).padStart(2, '0')).join('') !== checksum)
          throw new Error('checksum');
        return { id: `web-${version}`, version, status: 'success' };
      };
      Object.assign(window, {
        phone,
        ...bridge,
        Capacitor: {
          PluginHeaders: Object.entries(services).map(([name, methods]) => ({
            name,
            methods: [
              ...methods.map(method => ({ name: method, rtype: 'promise' })),
              { name: 'addListener', rtype: 'callback' },
              { name: 'removeListener', rtype: 'promise' },
            ],
          })),
          nativePromise: answer,
          nativeCallback: (service: string, _: string, options: { eventName: string }, call: (e: unknown) => void) => {
            phone.listeners[`${service}.${options.eventName}`] = call;
            return Promise.resolve(options.eventName);
          },
        },
      });
    },
    {
      services: { ...SERVICES, ...(withAds && AD_SERVICE) },
      replies: { ...usual, ...answers },
      bridge: system === 'ios' ? { webkit: { messageHandlers: { bridge: {} } } } : { androidBridge: {} },
    },
  );
}

/** The app's address on Android. Its server is another origin there, also for the journeys. */
export const AT_HOME = 'https://localhost';

/** Has the app's files come from the phone, which answers no redirect. Call it before the page opens. */
export async function liveOnPhone(page: Page): Promise<void> {
  await page.route(`${AT_HOME}/**`, async road => {
    const { pathname } = new URL(road.request().url());
    await road.fulfill({ response: await page.request.get(pathname) });
  });
}

/** From now on the phone answers otherwise. */
export const changeAnswers = (page: Page, answers: Answers): Promise<void> =>
  page.evaluate(news => void Object.assign((window as unknown as { phone: FakePhone }).phone.replies, news), answers);

/** What the app asked of the phone, oldest first. */
export const phoneCalls = async (page: Page, service: string): Promise<PhoneCall[]> =>
  (await page.evaluate(() => (window as unknown as { phone: FakePhone }).phone.calls)).filter(
    call => call.service === service,
  );

/** The files that the phone was given to share, oldest first. */
export const cached = async (page: Page): Promise<PhoneCall[]> =>
  (await phoneCalls(page, 'Filesystem')).filter(({ options }) => options.directory === 'CACHE');

/** The lines that the phone was given to read aloud, oldest first. */
export const spoken = async (page: Page): Promise<unknown[]> =>
  (await phoneCalls(page, 'TextToSpeech')).flatMap(({ options }) => options.text ?? []);

/** What the app did about notifications, oldest first, without merely listening or looking. */
export const alarmCalls = async (page: Page): Promise<PhoneCall[]> =>
  (await phoneCalls(page, 'LocalNotifications')).filter(call => !/^(add|check)/.test(call.method));

interface Armed {
  id: number;
  schedule: { on?: { weekday?: number; hour: number; minute: number }; allowWhileIdle?: boolean };
}

/**
 * When a sleeping phone would ring on the coming days if nobody opened the app, such as "22 06:30". Android wakes up for
 * the first ring of a repeated notification only; an iPhone does for all.
 */
export async function rings(page: Page, days: number): Promise<string[]> {
  const armed = new Map<number, Armed>();
  for (const { method, options } of await alarmCalls(page))
    for (const one of (options.notifications ?? []) as Armed[])
      if (method === 'schedule') armed.set(one.id, one);
      else armed.delete(one.id);
  return page.evaluate(
    ([all, count]) => {
      const rung = new Set<number>();
      const heard: string[] = [];
      for (let ahead = 0; ahead <= count; ahead++)
        for (const { id, schedule } of all) {
          const { weekday, hour, minute } = schedule.on!;
          const at = new Date();
          at.setDate(at.getDate() + ahead);
          at.setHours(hour, minute, 0, 0);
          if (at.getTime() <= Date.now() || (weekday && weekday !== at.getDay() + 1)) continue;
          if (!('androidBridge' in window) || (schedule.allowWhileIdle && !rung.has(id)))
            heard.push(`${at.getDate()} ${at.toTimeString().slice(0, 5)}`);
          rung.add(id);
        }
      return heard;
    },
    [[...armed.values()], days] as const,
  );
}

/** Something happens on the phone: the back button, or a tap on a notification. */
export async function phoneEvent(page: Page, event: string, detail: unknown = {}): Promise<void> {
  await page.waitForFunction(name => name in (window as unknown as { phone: FakePhone }).phone.listeners, event);
  await page.evaluate(
    ([name, value]) => (window as unknown as { phone: FakePhone }).phone.listeners[name as string]!(value),
    [event, detail],
  );
}

export const pressBack = (page: Page): Promise<void> => phoneEvent(page, 'App.backButton', { canGoBack: true });

/** The phone's clock and its gesture bar lie over the page, so many px high. */
export async function layOverPage(page: Page, top: number, bottom: number): Promise<void> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top, bottom } });
}
