import { CONFIG } from '../../config.ts';
import { buzz } from '../shell/haptics.ts';
import { html } from '../shell/html.ts';
import { SHARE_SIGN } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import { $, addToPage, keep } from '../shell/page.ts';
import { active } from '../shell/person.ts';
import { shownRoute, shownView } from '../shell/router.ts';
import { routeName } from '../shell/routes.ts';
import { shareText } from '../shell/share.ts';

// One button at the screen's edge shares whatever the screen offers, and else the app itself.

/** Where people type, pay or read what is theirs alone. */
const FAB_HIDE = 'wiz person premium counsel vmchat cats pay rpt mine doc gift giftsend reading'.split(' ');

/** The app's link leads straight to these, since a guest can use them. */
const LINKED = ['tarot5', 'ask'];

export function fabUpdate(route: string): void {
  const button = $('#sharefab') ?? addToPage(html`<button class="fab" id="sharefab" data-act="fabshare"></button>`);
  keep(button, html`${SHARE_SIGN}${L.HOME4.share}`);
  button.hidden = !active() || FAB_HIDE.includes(routeName(route));
}

export function fabShare(): unknown {
  buzz();
  const offer = shownView()?.share;
  if (offer) return offer();
  const name = routeName(shownRoute());
  const link = CONFIG.WEB_BASE + (LINKED.includes(name) ? `/#${name}` : '');
  return shareText(UI.appName, L.HOME4.appShare(link), link);
}
