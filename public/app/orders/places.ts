import { type PersonRecord, saveData } from '../shell/state.ts';

// An all-in-one order may be read with five partners in all. A place once taken is never given back.

export const CN_PMAX = 5;

interface Places {
  partners?: string[];
}
type Partner = Pick<PersonRecord, 'calendar' | 'leap' | 'y' | 'm' | 'd' | 'gender'>;

/** Without name, hour and place, so that saving somebody twice or correcting the time takes no second place. */
export const cnPKey = ({ calendar, leap, y, m, d, gender }: Partner): string =>
  `${calendar === 'lunar' ? 'L' : 'S'}${leap ? 'l' : ''}${y}-${m}-${d}${gender}`;

export const cnPHas = (order: Places, person: Partner): boolean => !!order.partners?.includes(cnPKey(person));

/** Whether the person has a place now. */
export function cnPUse(order: Places, person: Partner): boolean {
  if (cnPHas(order, person)) return true;
  const { partners = [] } = order;
  if (partners.length >= CN_PMAX) return false;
  order.partners = [...partners, cnPKey(person)];
  saveData();
  return true;
}
