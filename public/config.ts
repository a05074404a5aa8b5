/** The build's settings. A store build writes its own file over `config.js`; the names stay. */
export interface Config {
  /** Origin of the app's server, without a trailing slash; paths are appended. */
  API_BASE: string;
  /** Origin of shared links, voice clips, music and report pictures. */
  WEB_BASE: string;
  DOWNLOAD_URL: string;
  /** Of the payment gateway's widget. With a test key no money moves. */
  TOSS_CLIENT_KEY: string;
  /** Address of the gateway's browser script, and the name of the global function that it brings. */
  PAY_SCRIPT: string;
  PAY_GLOBAL: string;
  /**
   * Hosts of the gateway's pages, to the letter. A phone opens them inside the app, where they can reach the phone's
   * services; it hands every other page to the browser. In the app's own page, only they and the script's host may serve
   * frames and scripts of the gateway, and take its forms.
   */
  PAY_HOSTS: string[];
  /** Address of the page by which a payment comes back into the phone's app; its host serves nothing else. */
  PAY_RETURN: string;
  /** Whether orders are marked, and prices tagged, as tests. */
  TEST_PAYMENT: boolean;
  /** Tools for testers, among them every report without a payment: off in a build that sells. */
  TEST_MODE: boolean;
  /** Affiliate link of each slot; an empty one hides its slot. */
  AFF: { move: string; yeogi: string; marriage: string; study: string };
  /** Leaves out every paid screen. */
  NO_PAY: boolean;
  /** Updates come through the store only. */
  STORE: boolean;
  STORE_URL: string;
  /**
   * Ids of the ad network, which has others for Android and for iPhones. `app` is the app's own, which its phone project
   * needs; the rest are units. An empty one stands for the network's sample.
   */
  ADS: { app: string; banner: string; inter: string; reward?: string };
  /** The operator's e-mail address; empty while there is none. */
  CONTACT: string;
  /** The company whose AI writes the answers, as consent and privacy policy name it; empty while there is none. */
  AI_PROVIDER: string;
  /** Version shown in the store build, if it isn't the bundle's. */
  STORE_VER?: string;
}

export const CONFIG: Config = {
  API_BASE: 'https://velmo.example',
  WEB_BASE: 'https://velmo.example',
  DOWNLOAD_URL: 'https://velmo.example/download',
  TOSS_CLIENT_KEY: 'test_ck_abcdefghijklmnopqrstuvwx',
  PAY_SCRIPT: 'https://gateway.example/v2/standard',
  PAY_GLOBAL: 'PaymentGateway',
  PAY_HOSTS: ['gateway.example'],
  PAY_RETURN: 'https://return.velmo.example/',
  TEST_PAYMENT: true,
  TEST_MODE: true,
  AFF: { move: '', yeogi: '', marriage: '', study: '' },
  NO_PAY: false,
  STORE: false,
  STORE_URL: 'https://velmo.example/store',
  ADS: { app: '', banner: '', inter: '' },
  CONTACT: '',
  AI_PROVIDER: '',
};
