import { daeunStart } from '../../fortune.ts';
import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L, sentences, UI } from '../shell/language.ts';
import { row } from '../shell/parts.ts';
import { type Person, sajuOf } from '../shell/person.ts';
import { type TurningPoint, turnings } from './turnings.ts';

// The ways from one life-flow screen to the next, and from the chart to all of them.

export const graphRow = (sub?: string) =>
  row({ route: 'lifegraph', icon: 'chart_increasing', title: L.LIFE.title, sub });

export const timeRow = () => row({ route: 'timemachine', icon: 'milky_way', title: L.LIFE.tmRow });

/** In days. */
const YEAR = 365;

/** How far off a turning point is: in years as they are counted on a calendar, since its own year stands beside it. */
export const countdown = ({ days, at }: Pick<TurningPoint, 'days' | 'at'>): string =>
  days > YEAR ? L.TURN.inYears(at.y - today().y) : L.TURN.dday(days);

/** Tells the nearest turning point. */
export function turningRow(person: Person, title: string) {
  const nearest = turnings(person, sajuOf(person))[0]!;
  return row({ route: 'turning', icon: 'compass', title, sub: `${countdown(nearest)} · ${L.TURN[nearest.kind]}` });
}

export const decadesRow = (sub: string) =>
  row({ route: 'premium', icon: 'gem_stone', title: UI.daeunTitle, sub, end: ic('locked', 'xs') });

/** What the menu calls the group of the life-flow screens. */
const MENU_GROUP_LIFE = (): string => L.ALL_GROUPS.find(({ keys }) => keys.includes('lifegraph'))?.title ?? '';

/** The way from the chart to what becomes of it. */
export function lifeCard(person: Person): Html {
  const start = daeunStart(sajuOf(person), person.gender);
  const decades = start ? UI.daeunLine(start.age, start.fwd) : UI.daeunNoGender;
  return html`<section class="card list"><h2>${MENU_GROUP_LIFE()}</h2>
    ${graphRow(L.LIFE.lead.split(',', 1)[0])}${timeRow()}${turningRow(person, L.TURN.title)}
    ${decadesRow(sentences(decades, UI.daeunLock))}</section>`;
}
