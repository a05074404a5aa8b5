import { jpDay } from '../../features.ts';
import { KAIUN_TODAY, tagNames } from '../../lang/ja_kaiun.ts';
import { today } from '../shell/date.ts';
import type { Html } from '../shell/html.ts';
import { bigCard } from '../widgets/bigcard.ts';

export function kaiunCard(): Html {
  const { homeLabel, homeNone, todayIs } = KAIUN_TODAY;
  const { tags } = jpDay(today());
  return bigCard({
    to: 'kaiun',
    label: homeLabel,
    title: tags.length ? `✨ ${todayIs(tagNames(tags))}` : homeNone,
    picture: 'menu/kaiun.png',
    icon: 'spiral_calendar',
  });
}
