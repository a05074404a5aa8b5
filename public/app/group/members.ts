import { active, type Person } from '../shell/person.ts';
import { listOf, type Sure, text } from '../shell/shape.ts';
import { commit, data, record } from '../shell/state.ts';
import { othersOf } from '../widgets/duo.ts';

declare module '../shell/state.ts' {
  interface Data {
    /** Ids of those who are chosen for the group map, also of people long deleted. Absent until a choice is made. */
    groupSel?: string[];
  }
}

/** Beside the person whom the map is for. */
export const MOST_OTHERS = 7;

const chosenIds: Sure<string[] | undefined> = value => (Array.isArray(value) ? listOf(text)(value) : undefined);
const groupSel = record('groupSel', chosenIds);

const chosenOthers = (person: Person): Person[] =>
  othersOf(person).filter(({ id }) => groupSel()?.includes(id) ?? true);

/** The active person first. */
export function grpMembers(): Person[] {
  const person = active();
  return person ? [person, ...chosenOthers(person).slice(0, MOST_OTHERS)] : [];
}

/** Takes somebody off the map, or puts them on it; false where there is no room. */
export function toggleMember(id: string): boolean {
  const others = grpMembers().slice(1);
  const chosen = groupSel() ?? others.map(other => other.id);
  const on = chosen.includes(id);
  const room = on || others.length < MOST_OTHERS;
  commit(() => {
    if (on) data.groupSel = chosen.filter(other => other !== id);
    else data.groupSel = room ? [...chosen, id] : chosen;
  });
  return room;
}
