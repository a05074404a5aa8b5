import type { Page } from '@playwright/test';
import { expect } from './app.ts';
import { type Answers, givePhone, phoneCalls, type System } from './phone.ts';

export const CONSENT = 'AdMob.requestConsentInfo';

export const giveAdPhone = (page: Page, answers: Answers = {}, system?: System): Promise<void> =>
  givePhone(page, { [CONSENT]: { status: 'NOT_REQUIRED', canRequestAds: true }, ...answers }, system);

/** The calls to the ad service whose names match, oldest first. */
export const adCalls = async (page: Page, names: RegExp) =>
  (await phoneCalls(page, 'AdMob')).filter(({ method }) => names.test(method));

export const expectCalls = (page: Page, names: RegExp, methods: string[]): Promise<void> =>
  expect.poll(async () => (await adCalls(page, names)).map(({ method }) => method)).toEqual(methods);

/** What has been done with the banner so far, such as "show hide resume". */
export const expectBanner = (page: Page, deeds: string): Promise<void> =>
  expectCalls(page, /Banner$/, deeds.match(/\w+/g)?.map(deed => `${deed}Banner`) ?? []);

export const lastOptions = async (page: Page, method: string) =>
  (await adCalls(page, new RegExp(`^${method}$`))).at(-1)?.options;

export const rootLength = (page: Page, name: string): Promise<string> =>
  page.evaluate(variable => document.documentElement.style.getPropertyValue(variable), name);
