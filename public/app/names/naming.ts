import { balance } from '../../fortune.ts';
import type { NameGender } from '../../lang/name_pools.ts';
import { type Html, html, raw } from '../shell/html.ts';
import { EL_CLASS } from '../shell/icons.ts';
import { L, NAMES } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc, naming, tabLinks } from '../shell/parts.ts';
import { chartOf, type Person, sajuOf, someone } from '../shell/person.ts';
import { go, redraw } from '../shell/router.ts';
import { copyText } from '../shell/share.ts';
import { data } from '../shell/state.ts';
import { addPersonChip, personChip } from '../widgets/chips.ts';
import { givenTab } from './given.ts';
import { type Named, nm, textIn } from './parts.ts';
import { nmS, typed } from './state.ts';
import { englishTab, nickTab, petTab } from './tabs.ts';
import { namingTexts } from './texts.ts';

const TABS = { name: givenTab, nick: nickTab, eng: englishTab, pet: petTab };
type Tab = keyof typeof TABS;
const TAB_KEYS = Object.keys(TABS) as Tab[];

const candidates = (): Person[] => data.people.filter(chartOf);

function whose(): Person {
  const [people, active] = [candidates(), someone()];
  return people.find(({ id }) => id === nmS.who) ?? (active.example ? people[0] : undefined) ?? active;
}

export function vNaming(argument: string): ViewResult {
  const tab = TAB_KEYS.find(key => key === argument) ?? 'name';
  const person = whose();
  const named = { person, ...balance(sajuOf(person).elements) };
  return {
    back: 'all',
    title: namingTexts().NAMING.title,
    html: html`${nmTabs(tab)}${nmWhoChips(person)}${needs(named, tab)}${TABS[tab](named)}${disc()}`,
  };
}

const nmTabs = (current: Tab): Html =>
  tabLinks(namingTexts().NAMING.tabs, current, tab => (tab === 'name' ? 'naming' : `naming-${tab}`), 'nm-tabs');

function nmWhoChips(person: Person): Html {
  const { whose, add } = namingTexts().NAMING;
  const chips = candidates().map(one => personChip(nm('who', one.id), one, one.id === person.id));
  return html`<section class="card nm-who"><h2 class="label">${whose}</h2>
    <div class="chips">${chips}${addPersonChip(add)}</div></section>`;
}

function needs({ person, weak }: Named, tab: Tab): Html {
  const { NAMING, SOUND_OF, PET_SOUND } = namingTexts();
  const [element, hanja] = [NAMES.elements[weak]!, NAMES.elementHanja[weak]!];
  const sounds = (tab === 'pet' && PET_SOUND) || SOUND_OF;
  return html`<section class="card nm-need ${EL_CLASS[weak]}">
    <p>${naming(name => NAMING.need(name, element, hanja, L.ELEMENT_INFO[weak]!.power), person)}</p>
    <p class="fine">${raw(NAMING.sounds(element, sounds[weak]!))}</p></section>`;
}

/* --- what its controls do --- */

function change(state: Partial<typeof nmS>): void {
  Object.assign(nmS, state);
  // The field must show the surname that the list was made with.
  redraw({ reset: 'sur' in state });
}

const ACTIONS: Record<string, (v: string) => unknown> = {
  who: id => change({ who: id, sur: undefined, more: 0 }),
  g: gender => change({ sur: textIn('nm-sur') || nmS.sur, g: gender as NameGender, more: 0 }),
  more: () => change({ more: nmS.more + 1 }),
  roll: () => change({ roll: nmS.roll + 1 }),
  engEl: element => change({ engEl: Number(element) }),
  engG: gender => change({ engG: gender as NameGender }),
  copy: text => copyText(text, namingTexts().NAMING.copied(text)),
  try(name) {
    typed.nameQ = name;
    go('name');
  },
};

export const nmAct = (_: string, { dataset }: HTMLElement): unknown => ACTIONS[dataset.k!]?.(dataset.v!);

export const submitSurname = (): void => change({ sur: textIn('nm-sur'), more: 0 });
