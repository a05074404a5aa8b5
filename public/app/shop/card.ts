/*
 * Builds the card that leads to the shop, with label and title read from the concern texts at each
 * call.
 */
import { concernTexts } from '../concern/texts.ts';
import type { Html } from '../shell/html.ts';
import { bigCard } from '../widgets/bigcard.ts';

export function shopCard(): Html {
  const { homeLabel: label, homeT: title } = concernTexts().CN_CARD;
  return bigCard({ to: 'premium', label, title, picture: 'menu/premium.png', icon: 'gem_stone' });
}
