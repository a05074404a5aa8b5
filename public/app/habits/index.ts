/*
 * Connects points, beans, the mission and the cards to the app shell through one Owner object. The
 * visit is rewarded on start and on a new day, today's fortune after its screen is drawn. gainXp
 * turns down what has already paid that day, so these hooks may fire repeatedly. The screens come
 * through a dynamic import, while the small blocks for home, bell and bar are imported directly.
 */
import { iso, today } from '../shell/date.ts';
import type { Owner } from '../shell/owner.ts';
import { active } from '../shell/person.ts';
import { render, shownRoute } from '../shell/router.ts';
import { saveData } from '../shell/state.ts';
import './blocks.css';
import { L } from '../shell/language.ts';
import { lazy } from '../shell/lazy.ts';
import { row } from '../shell/parts.ts';
import { type Answer, hitCard, hitSave } from './hits.ts';
import { ATTENDANCE, kongAdd, kongOf, kongPill, pill } from './kong.ts';
import { missionCard, missionDone, missionOf } from './mission.ts';
import { dayLog, gainXp, gameOf, levelOf, lvName, XP } from './xp.ts';

const screens = lazy(() => import('./screens.ts'));

/** The points follow the screen, so that both are seen. */
const AFTER_START = 600;
const AFTER_FORTUNE = 400;

/** Today's fortune: also without a period, or with one that doesn't exist. */
const TODAYS = /^fortune(-(?!(tomorrow|month|year)$)|$)/;

/**
 * gainXp returns false when today's visit has already paid, so the redraw follows a fresh reward
 * alone, and just while home is on show.
 */
function rewardVisit(): void {
  if (!active()) return;
  setTimeout(() => gainXp('visit', XP.visit) && shownRoute() === 'home' && render(), AFTER_START);
}

/** States from before there were beans have today's visit without them. */
function addMissedBeans(): void {
  const date = iso(today());
  // Nothing is due while the visit is unpaid, since gainXp will credit its beans along with the
  // points, nor once the log holds an attend credit of today.
  if (!dayLog().visit || kongOf().log.some(({ k, d }) => k === 'attend' && d === date)) return;
  kongAdd(...ATTENDANCE);
  if (saveData()) kongPill();
}

function levelRow() {
  const { lv } = levelOf(gameOf().xp);
  return row({ route: 'level', icon: 'chart_increasing', title: L.LEVEL.title, sub: L.LEVEL.lv(lv, lvName(lv)) });
}

export const habits: Owner = {
  routes: {
    level: screens.route(m => m.vLevel),
    kong: screens.route(m => m.vKong),
    hits: screens.route(m => m.vHits),
    cards3: { ...screens.route(m => m.vCards3), tab: 'fortune' },
  },
  attrs: {
    hit: (answer, button) => {
      hitSave(Number(answer) as Answer, button.dataset.d!);
      render();
    },
    card3: screens.tap(m => m.turnCard),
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
  drawn: { 20: route => TODAYS.test(route) && setTimeout(gainXp, AFTER_FORTUNE, 'fortune', XP.fortune) },
  // Keeps the visit marked, so that a reset day doesn't pay it again; points, counters and badges
  // stay as they are.
  testReset() {
    const { days } = gameOf();
    const date = iso(today());
    if (days[date]) days[date] = { visit: 1 };
  },
  blocks: {
    home: { 60: hitCard, 120: missionCard },
    more: { 60: levelRow },
    bell: {
      30: person =>
        row({ route: 'level', icon: 'glowing_star', title: L.HOME3.bell.mission, sub: missionOf(person).text }),
    },
    bar: { 20: person => !!person && pill() },
  },
};
