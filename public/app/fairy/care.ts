import { gainXp, gameOf, levelOf } from '../habits/xp.ts';
import { $ } from '../shell/page.ts';
import { render } from '../shell/router.ts';
import { toast } from '../shell/sheet.ts';
import { commit } from '../shell/state.ts';
import { FAIRIES, type FairyEntry } from './fairies.ts';
import { fyAct, fyHop, newRun } from './figure.ts';
import { linesOf } from './lines.ts';
import { fairyCur, fairyName, fairyOf, loveOf, stageName, stageOf } from './record.ts';
import { fairyTexts } from './texts.ts';

/** What each kind of care brings, once a day; the keys are those of the day's log. */
const CARE = {
  fairyhi: { love: 5, xp: 5 },
  fairycandy: { love: 10, xp: 5 },
  fairypet: { love: 3, xp: 3 },
  fairychk: { love: 5, xp: 10 },
};

/** Nothing if this care was given today already, or could not be stored. */
export function fairyCare(fairy: FairyEntry, key: keyof typeof CARE): { grew: boolean } | undefined {
  const { love, xp } = CARE[key];
  const stage = stageOf(fairy);
  if (gainXp(key, xp) && commit(() => Object.assign(fairyOf().love, { [fairy.id]: loveOf(fairy) + love })))
    return { grew: stageOf(fairy) > stage };
}

export const grewLine = (fairy: FairyEntry): string => fairyTexts().FAIRY.grew(fairyName(fairy), stageName(fairy));

export const isOpen = ({ lv }: FairyEntry): boolean => lv <= levelOf(gameOf().xp).lv;

/* --- taps --- */

export function pickFairy(_: string, { dataset }: HTMLElement): void {
  const fairy = FAIRIES.find(({ id }) => id === dataset.id);
  if (!fairy) return;
  const adopt = (): void => {
    const record = fairyOf();
    record.pick = fairy.id;
    if (!record.met.includes(fairy.id)) record.met.push(fairy.id);
  };
  if (!commit(adopt)) return;
  toast(`🧚 ${fairyName(fairy)} · ${linesOf(fairy)[0]}`);
  newRun();
  render();
  $('.fystage button')?.focus({ preventScroll: true });
  scrollTo(0, 0);
}

const caring = (key: 'fairyhi' | 'fairycandy', got: 'gotHi' | 'gotCandy', action: 'greet' | 'candy') => () => {
  const fairy = fairyCur();
  if (!fairy) return;
  const given = fairyCare(fairy, key);
  if (given) {
    toast(given.grew ? grewLine(fairy) : fairyTexts().FAIRY[got](fairyName(fairy)));
    render();
    fyHop();
  }
  return fyAct(fairy, action);
};

export const sayHi = caring('fairyhi', 'gotHi', 'greet');
export const giveCandy = caring('fairycandy', 'gotCandy', 'candy');
