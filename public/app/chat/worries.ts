import { type Concern, topicOf } from '../../concern.ts';
import { WORRIES } from '../../lang/en_worries.ts';
import type { MenuKey } from '../home/menu.ts';
import { type Html, html } from '../shell/html.ts';
import { linkChips, menuReply, menusOf, namesMenu, vmMenuHits } from './menus.ts';

// Where there are no chats on one concern, a typed worry leads to the readings that suit it.

const READINGS: Record<Concern, MenuKey[]> = {
  reunion: ['love', 'match'],
  newlove: ['love', 'match'],
  marriage: ['match', 'love'],
  breakup: ['match', 'love'],
  jobchange: ['career'],
  exam: ['study'],
  startup: ['business'],
  wealth: ['money'],
  move: ['direction', 'travel'],
  people: ['people', 'family'],
};
/** Days and months that are good for something. */
const TIMES: MenuKey[] = ['destiny', 'month'];
const WHEN = /\b(when|how (long|soon)|(what|which|good|best) (day|date|month|year|time))\b/i;

export function worryReply(line: string): Html {
  const concern = namesMenu(line) ? null : topicOf(line, WORRIES.words);
  const reply = (words: string, menus: MenuKey[]): Html =>
    html`<p>${words}</p>${linkChips(menusOf([...menus, 'ask']))}`;
  if (concern) return reply(WORRIES.heard, [...READINGS[concern], ...(WHEN.test(line) ? TIMES : [])]);
  // The search words of "ask" turn up in any sentence.
  const named = vmMenuHits(line).some(({ k }) => k !== 'ask') || namesMenu(line);
  return (named && menuReply(line)) || reply(WORRIES.lost, ['today']);
}
