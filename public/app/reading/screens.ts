/*
 * Chooses the view for the reading's route: a shooting stage for a kind that isShotKind accepts,
 * otherwise a page with a tile each for face and hand. It also passes on the exports of flow and
 * share, so that importers need this module alone.
 */
import './look.css';
import './result.css';
import { TESTM } from '../shell/build.ts';
import { html } from '../shell/html.ts';
import { ic, picture } from '../shell/icons.ts';
import { LANG } from '../shell/language.ts';
import type { View, ViewResult } from '../shell/owner.ts';
import { isShotKind } from './findings.ts';
import { enter } from './flow.ts';
import { installHooks } from './hooks.ts';
import { privacy } from './parts.ts';
import { stageMarkup } from './stage.ts';
import { words } from './texts.ts';

export * from './flow.ts';
export * from './share.ts';

if (TESTM()) installHooks();

function picker(): ViewResult {
  const t = words();
  const tile = (kind: 'face' | 'hand') =>
    html`<a class="rd-tile" href="#reading-${kind}"><span class="rd-sweep">${picture(`reading/${kind}.jpg`, 160)}</span>
      <b>${t[kind]}</b><small>${t[`${kind}Sub`]}</small></a>`;
  return {
    back: 'home',
    title: t.title,
    html: html`<section class="card rd-hero"><h2>${ic('magnifier', 's')}${t.title}</h2><p>${t.lead}</p></section>
      ${privacy()}<div class="rd-tiles">${tile('face')}${tile('hand')}</div><p class="disc">${t.fun}</p>`,
  };
}

export const vReading: View = kind => {
  if (!isShotKind(kind)) return picker();
  // Kept from the moment the markup is built, for holds to compare with later.
  const language = LANG();
  return {
    back: 'reading',
    title: words()[kind],
    html: stageMarkup(kind),
    // Entering waits for this callback because the stage's functions find their elements by id,
    // which needs the markup in the page.
    drawn: () => enter(kind),
    // Another open page may change the language.
    holds: () => LANG() === language,
  };
};
