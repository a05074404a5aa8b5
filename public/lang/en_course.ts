/*
 * The lesson total stands in count and again in both subtitles, so the three have to change
 * together.
 */
import type * as ko from './ko.ts';

export const LEARN = {
  title: 'Saju basics',
  menuSub: '10 lessons using your own chart',
  sajuRowSub: 'Stems, branches, elements, and the Ten Gods in ten lessons',
  tapHint: 'Tap any character to see what it means and what its place stands for.',
  tapHintMore: 'New to this? Start with the basics',
  count: 10,
} satisfies typeof ko.LEARN;
