/*
 * English names for three report tiers and their page counts, following the Korean table's shape.
 */
import type * as ko from './ko_concern_cover.ts';
import type { Gaps } from './shape.ts';

export const CN_COVER: Gaps<typeof ko.CN_COVER> = {
  tier: { mini: 'Basic', std: 'Standard', gold: 'Gold' },
  pg: { mini: 'about 10 pages', std: 'about 20 pages', all: 'All 15 reports', book: () => 'about 20 pages' },
};
