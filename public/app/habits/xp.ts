import { iso, keepLatest, today } from '../shell/date.ts';
import { L } from '../shell/language.ts';
import { filled, listOf, oneOf, or, such, tableOf, text, whole } from '../shell/shape.ts';
import { toast } from '../shell/sheet.ts';
import { data, record, saveData, takeOver } from '../shell/state.ts';
import { streak } from '../shell/visits.ts';
import { kongEarn, kongOf, kongPill } from './kong.ts';

/** What was done on a day, by the name of the action. */
export type DayLog = Record<string, 1>;

interface Game {
  /** Experience points; they only grow. */
  xp: number;
  /** By date; the newest dates are kept. */
  days: Record<string, DayLog>;
  /** Missions done and cards drawn in all this time. */
  cnt: { mission: number; cards: number };
  badges: BadgeKey[];
  /** Actions that pay once in a lifetime. */
  once: string[];
}

declare module '../shell/state.ts' {
  interface Data {
    game?: Game;
  }
}

/** Points of each kind of action. */
export const XP = {
  visit: 10,
  fortune: 5,
  tarot: 10,
  lucky: 5,
  mission: 20,
  card: 5,
  journal: 10,
  learn: 15,
  share: 10,
  check: 5,
  ask: 5,
};

const DAYS_KEPT = 60;

const count = or(whole(), 0);

export const gameOf: () => Game = record(
  'game',
  filled({
    xp: count,
    days: tableOf(tableOf(oneOf([1]))),
    cnt: filled({ mission: count, cards: count }),
    badges: listOf(such<BadgeKey>(key => Object.hasOwn(BADGES, key as string))),
    once: listOf(text),
  }),
);

export function dayLog(date = iso(today())): DayLog {
  const { days } = gameOf();
  days[date] ??= {};
  return days[date];
}

/* --- levels --- */

/** The level of a total: `cur` of the `need` points that lead to the next one. */
export function levelOf(xp: number): { lv: number; cur: number; need: number } {
  let lv = 1;
  let cur = xp;
  let need = 100;
  while (cur >= need) {
    cur -= need;
    lv++;
    need += 20;
  }
  return { lv, cur, need };
}

/** Past the last name every level keeps it. */
export const lvName = (lv: number): string => L.LEVEL.names[lv - 1] ?? L.LEVEL.names.at(-1)!;

/* --- badges --- */

export type BadgeKey = keyof typeof L.LEVEL.badges;

/** In the order in which they stand and are announced. */
const BADGES: Record<BadgeKey, (game: Game) => boolean> = {
  first: () => true,
  streak7: () => streak() >= 7,
  streak30: () => streak() >= 30,
  mission10: ({ cnt }) => cnt.mission >= 10,
  cards30: ({ cnt }) => cnt.cards >= 30,
  journal10: () => (data.journal?.length ?? 0) >= 10,
  learnAll: () => (data.study?.done?.length ?? 0) >= L.LEARN.count,
  level5: ({ xp }) => levelOf(xp).lv >= 5,
};

/** Gives the badges that have become due. A badge stays, whatever happens to its reason. */
function checkBadges(): BadgeKey[] {
  const game = gameOf();
  const keys = Object.keys(BADGES) as BadgeKey[];
  const earned = keys.filter(key => !game.badges.includes(key) && BADGES[key](game));
  game.badges.push(...earned);
  return earned;
}

/* --- the reward --- */

/**
 * Rewards an action: once a day, a lesson ("learn-…") once for ever. False when it has paid already or the reward
 * could not be stored; then nothing has changed and nothing was announced.
 */
export function gainXp(key: string, points: number): boolean {
  // Another page may have earned more meanwhile.
  takeOver();
  const game = gameOf();
  const log = dayLog();
  const lesson = key.startsWith('learn-');
  if (lesson ? game.once.includes(key) : log[key]) return false;
  const before = structuredClone({ game, kong: kongOf() });

  if (lesson) game.once.push(key);
  log[lesson ? 'learn' : key] = 1;
  if (key === 'mission') game.cnt.mission++;
  if (key.startsWith('card-')) game.cnt.cards++;
  const { lv } = levelOf(game.xp);
  game.xp += points;
  keepLatest(game.days, DAYS_KEPT);
  const beans = kongEarn(key);
  const badges = checkBadges();

  if (!saveData()) {
    Object.assign(data, before);
    return false;
  }
  if (beans) kongPill();
  toast([...news(lv, badges[0], points), ...(beans ? [L.KONG.gain(beans)] : [])].join(' · '));
  return true;
}

/** The best of what a reward brought: a new level, else a badge and the points, else the points. */
function news(lvBefore: number, badge: BadgeKey | undefined, points: number): string[] {
  const { up, badgesTitle, badges, gain } = L.LEVEL;
  const { lv } = levelOf(gameOf().xp);
  if (lv > lvBefore) return [up(lv, lvName(lv))];
  return badge ? [badgesTitle, badges[badge][0], gain(points)] : [gain(points)];
}

/** Nobody learns whether a share was sent, so trying counts. The toast waits until the share sheet is up. */
export function rewardShare(kind: 'link' | 'picture'): void {
  setTimeout(() => gainXp('share', XP.share), kind === 'link' ? 1_200 : 1_500);
}
