import { dayLog } from '../habits/xp.ts';
import { $ } from '../shell/page.ts';
import { active } from '../shell/person.ts';
import { currentRoute } from '../shell/router.ts';
import { sheetOpen } from '../shell/sheet.ts';
import { showBrief } from './brief.ts';
import { coachOf } from './tour.ts';
import { homeTour } from './tours.ts';

const pause = (ms: number): Promise<void> => new Promise(done => setTimeout(done, ms));

const atHome = (): boolean => currentRoute() === 'home';
/** By the intro, a tour or the sheet. */
const covered = (): boolean => sheetOpen() || !!$('#appintro, .tour');

/** On arrival at home: its tour once, and the day's brief. Whoever leaves or is busy gets them the next time. */
async function welcome(): Promise<void> {
  await pause(1_100);
  for (let looks = 0; looks < 40 && atHome() && covered(); looks++) await pause(800);
  if (!atHome() || covered()) return;
  if (!coachOf().home) {
    await new Promise<void>(homeTour);
    scrollTo(0, 0);
    await pause(400);
  }
  if (atHome() && !covered() && !dayLog().brief) showBrief();
}

/** A redraw during a welcome doesn't start another. */
let welcoming = false;

export function homeOnboard(): void {
  const person = active();
  if (welcoming || !person || person.example || person.guest || (coachOf().home && dayLog().brief)) return;
  welcoming = true;
  welcome().finally(() => {
    welcoming = false;
  });
}
