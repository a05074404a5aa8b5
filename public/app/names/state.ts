import type { NameGender } from '../../lang/name_pools.ts';

// Nothing here is saved: it lasts while the page is open.

interface Typed {
  nameQ?: string;
  nmA?: string;
  nmB?: string;
  /** The form that was sent last, and so owes an answer. */
  sent?: 'name' | 'match';
}

interface Naming {
  /** Whose chart is used. */
  who?: string;
  /** Without one, the surname is that of the person's name. */
  sur?: string | undefined;
  g: NameGender;
  /** Pages of names after the first. */
  more: number;
  roll: number;
  /** Without one, the weak element. */
  engEl?: number;
  engG: NameGender;
}

const untouched = (): Naming => ({ g: 'u', more: 0, roll: 0, engG: 'u' });

export let typed: Typed = {};
export let nmS = untouched();

export function forgetSurname(): void {
  nmS.sur = undefined;
}

export function forgetNames(): void {
  typed = {};
  nmS = untouched();
}
