import './home.css';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { isOwn, type Person, sajuOf } from '../shell/person.ts';
import { bigCard } from '../widgets/bigcard.ts';
import { FAIRIES, fairyImg, fairyRec } from './fairies.ts';
import { fairyCur, fairyName, stageName, stageOf } from './record.ts';

/** Beside the cat: the adopted fairy, else one who would like to be. */
export function homeFairy(person: Person): Html {
  const own = fairyCur();
  const shown = own ?? (isOwn(person) ? fairyRec(sajuOf(person)) : FAIRIES[0]);
  const hint = own ? `🧚 ${fairyName(own)}` : L.FAIRIES.homeMeet;
  return html`<a id="hfy2" class="hfy2 ${own ? `st${stageOf(own)}` : 'st0 none'}" href="#fairy" aria-label="${hint}, ${L.FAIRIES.homeTap}" draggable="false">
    <img src="img/${fairyImg(shown, true)}" alt="" draggable="false" data-icon=""><span class="vmhint">${hint}</span></a>`;
}

export function fairyCard(): Html {
  const own = fairyCur();
  const { menuSub: label, homeNone } = L.FAIRIES;
  const title = own ? `🧚 ${fairyName(own)} · ${stageName(own)}` : homeNone;
  return bigCard({ to: 'fairy', label, title, picture: fairyImg(own ?? FAIRIES[1], true), icon: 'sparkles' });
}
