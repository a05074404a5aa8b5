/*
 * Settles whether ads may be requested, then initializes the plugin. `consented` asks the network
 * and shows its form if need be, `start` acts on the answer, and `ready` shares the one outcome
 * with every caller that has to wait for it.
 */
import { diag, errorText, quietly, service } from './bridge.ts';
import { isTest } from './state.ts';

/** For the network's answer, in ms. The form takes as long as the user reads it. */
const PATIENCE = 10_000;

async function consented(): Promise<boolean> {
  let timer: number | undefined;
  const late = new Promise<undefined>(end => {
    timer = setTimeout(end, PATIENCE);
  });
  try {
    // If the timer wins, `info` is undefined, which counts as a refusal below.
    const info = await Promise.race([service().requestConsentInfo({}), late]).finally(() => clearTimeout(timer));
    diag('ump', info ? (info.status ?? '?') : 'timeout');
    if (!info) return false;
    // A missing `canRequestAds` passes here, as only an explicit false refuses; after the form
    // only an explicit true will do.
    if (info.status !== 'REQUIRED') return info.canRequestAds !== false;
    // Where consent is required, silence isn't a yes.
    if (!info.isConsentFormAvailable) return info.canRequestAds === true;
    const answer = await service().showConsentForm();
    diag('ump', `form→${answer.status}`);
    return answer.canRequestAds === true;
  } catch (error) {
    diag('ump', `ERR ${errorText(error)}`);
    return false;
  }
}

export let consent = false;

async function start(): Promise<boolean> {
  consent = await consented();
  // Test mode goes on to initialize even without consent.
  if (!consent && !isTest()) {
    diag('init', 'no consent → no ads');
    return false;
  }
  try {
    await service().initialize({ initializeForTesting: isTest() });
    diag('init', isTest() ? 'ok(test)' : 'ok');
    return true;
  } catch (error) {
    diag('init', `ERR ${errorText(error)}`);
    return false;
  }
}

let started: Promise<boolean> | undefined;

/** The outcome holds for the whole run. */
export function ready(): Promise<boolean> {
  // The promise is kept, not its value, so calls made while the form is open join it instead of
  // opening a second one.
  started ??= start();
  return started;
}

function openPrivacyOptions(tap: Event): void {
  tap.preventDefault();
  tap.stopImmediatePropagation();
  quietly(() => service().showPrivacyOptionsForm());
}

export const privacyRow = (element?: HTMLElement | null): Promise<void> =>
  quietly(async () => {
    if (!element) return;
    await ready();
    const info = await service().requestConsentInfo({});
    if (info.privacyOptionsRequirementStatus !== 'REQUIRED') return;
    element.hidden = false;
    // Listening in the capture phase puts this ahead of handlers inside the row. Adding the same
    // function twice has no effect, so a repeated call for one element is harmless.
    element.addEventListener('click', openPrivacyOptions, true);
  });
