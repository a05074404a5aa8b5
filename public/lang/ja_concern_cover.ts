/*
 * Japanese cover wording for reports: tier names, page counts and notes.
 */
import type * as ko from './ko_concern_cover.ts';

/**
 * book must stay a function, though it returns fixed text here.
 */
export const CN_COVER: typeof ko.CN_COVER = {
  tier: { mini: '基本', std: '正本', gold: '金装' },
  pg: { mini: '約10ページ', std: '約20ページ', all: '15種すべて', book: () => '約20ページ' },
  coverApp: '日替わりの「この悩みで見る今日」は、アプリのレポートの本棚から読めます。',
  coverMini: '生年月日から立てた命式をもとに、おひとりのために作ったレポートです。',
};
