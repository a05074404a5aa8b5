import { hasAds, onRewardVideo, prepareRewardVideo, showRewardVideo } from '../shell/phone.ts';
import { after, within } from '../shell/wait.ts';
import { adsAllowed, unitOf } from './units.ts';

/** In ms: for consent and loading together; for a video that never reports back; for a reward told after the close. */
const PREPARING = 12_000;
const PLAYING = 120_000;
const LATE_REWARD = 150;

let rewardReady = false;
let rewardBusy = false;

async function prepare(): Promise<boolean> {
  if (!(await adsAllowed('reward'))) return false;
  await prepareRewardVideo(unitOf('reward'));
  return true;
}

/** Whether a video is ready. It doesn't wait for a preparation that is under way. */
export async function rewardPrep(): Promise<boolean> {
  if (!hasAds() || rewardBusy || rewardReady) return rewardReady;
  rewardBusy = true;
  try {
    rewardReady = await within(prepare(), PREPARING);
  } catch (error) {
    console.warn(error);
  }
  rewardBusy = false;
  return rewardReady;
}

/** Watched to the end, closed before that, or not to be had. */
type Outcome = 'ok' | 'skip' | 'fail';

export async function rewardAd(): Promise<Outcome> {
  if (!(await rewardPrep())) return 'fail';
  rewardReady = false;
  const playing = new AbortController();
  const { signal } = playing;
  return new Promise<Outcome>(end => {
    let earned = false;
    const earn = (): void => {
      earned = true;
    };
    const unlessEarned = (outcome: Outcome) => (): void => end(earned ? 'ok' : outcome);
    onRewardVideo('Rewarded', signal, earn);
    onRewardVideo('Dismissed', signal, () => after(LATE_REWARD, signal, unlessEarned('skip')));
    onRewardVideo('FailedToShow', signal, () => end('fail'));
    showRewardVideo().then(earn, unlessEarned('fail'));
    after(PLAYING, signal, unlessEarned('fail'));
  }).finally(() => playing.abort());
}
