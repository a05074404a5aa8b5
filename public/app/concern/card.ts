import { cnScore } from '../../concern.ts';
import { vmFaceFile } from '../cat/cats.ts';
import type { Html } from '../shell/html.ts';
import { fortuneOf, type Person, periodPillar } from '../shell/person.ts';
import { bigCard } from '../widgets/bigcard.ts';
import { csOf } from './record.ts';
import { concernTexts } from './texts.ts';

function csMenu(person: Person): [label: string, title: string] {
  const { names, menuLabel, menuT, menuOn, menuScore } = concernTexts().CN_CARD;
  const { c } = csOf();
  if (!c) return [menuLabel, menuT];
  return [menuOn(names[c]), menuScore(names[c], cnScore(c, fortuneOf(person, periodPillar('today'))))];
}

export function counselCard(person: Person): Html {
  const [label, title] = csMenu(person);
  return bigCard({ to: 'counsel', label, title, picture: vmFaceFile(), icon: 'sparkles' });
}
