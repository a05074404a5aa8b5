import { cardTexts } from '../concern/texts.ts';
import type { Html } from '../shell/html.ts';
import { bigCard } from '../widgets/bigcard.ts';

export function shopCard(): Html {
  const { homeLabel: label, homeT: title } = cardTexts().CN_CARD;
  return bigCard({ to: 'premium', label, title, picture: 'menu/premium.png', icon: 'gem_stone' });
}
