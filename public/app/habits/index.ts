import { iso, today } from '../shell/date.ts';
import type { Owner } from '../shell/owner.ts';
import { active } from '../shell/person.ts';
import { currentRoute, render } from '../shell/router.ts';
import { saveData } from '../shell/state.ts';
import { vKong } from './beans.ts';
import { drawCard, vCards3 } from './cards.ts';
import { vHits } from './hitlog.ts';
import { type Answer, hitSave } from './hits.ts';
import { ATTENDANCE, kongAdd, kongOf, kongPill, pill } from './kong.ts';
import { vLevel } from './level.ts';
import { missionDone } from './mission.ts';
import type { Slot } from './todo.ts';
import { dayLog, gainXp, XP } from './xp.ts';

/** The points follow the screen, so that both are seen. */
const AFTER_START = 600;
const AFTER_FORTUNE = 400;

/** Today's fortune: also without a period, or with one that doesn't exist. */
const TODAYS = /^fortune(-(?!(tomorrow|month|year)$)|$)/;

function rewardVisit(): void {
  if (!active()) return;
  setTimeout(() => gainXp('visit', XP.visit) && currentRoute() === 'home' && render(), AFTER_START);
}

/** States from before there were beans have today's visit without them. */
function addMissedBeans(): void {
  const date = iso(today());
  if (!dayLog().visit || kongOf().log.some(({ k, d }) => k === 'attend' && d === date)) return;
  kongAdd(...ATTENDANCE);
  if (saveData()) kongPill();
}

export const habits: Owner = {
  routes: { level: vLevel, kong: vKong, hits: vHits, cards3: vCards3 },
  attrs: {
    hit: (answer, button) => {
      hitSave(Number(answer) as Answer, button.dataset.d!);
      render();
    },
    card3: slot => {
      drawCard(slot as Slot);
      render();
    },
  },
  acts: {
    mission: (_, button) => {
      missionDone(button.dataset.d!);
      render();
    },
  },
  started: () => {
    addMissedBeans();
    rewardVisit();
  },
  newDay: rewardVisit,
  drawn: route => {
    if (TODAYS.test(route) && active()) setTimeout(gainXp, AFTER_FORTUNE, 'fortune', XP.fortune);
  },
  bar: pill,
};
