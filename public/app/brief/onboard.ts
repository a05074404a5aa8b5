import { dayLog } from '../habits/xp.ts';
import { covered } from '../shell/layers.ts';
import { ownPerson } from '../shell/person.ts';
import { screenSignal, screenWhole } from '../shell/screen.ts';
import { pause } from '../shell/wait.ts';
import { showBrief } from './brief.ts';
import { coachOf } from './tour.ts';
import { homeTour } from './tours.ts';

/** On arrival at home: its tour once, and the day's brief. Whoever leaves or is busy gets them the next time. */
async function welcome(screen: AbortSignal): Promise<void> {
  await pause(1_100, screen);
  // The tour leaves out what isn't there yet.
  if (!coachOf().home) await screenWhole();
  for (let looks = 0; looks < 40 && !screen.aborted && covered(); looks++) await pause(800, screen);
  if (screen.aborted || covered()) return;
  if (!coachOf().home) {
    await new Promise<void>(homeTour);
    if (!screen.aborted) scrollTo(0, 0);
    await pause(400, screen);
  }
  if (!screen.aborted && !covered() && !dayLog().brief) showBrief();
}

/** A redraw during a welcome doesn't start another. */
let ONB = false;

export function homeOnboard(): void {
  if (ONB || !ownPerson() || (coachOf().home && dayLog().brief)) return;
  ONB = true;
  welcome(screenSignal()).finally(() => {
    ONB = false;
  });
}
