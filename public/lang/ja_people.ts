/*
 * Supplies the Japanese texts for entering a birth time and a birthplace, along with the name used
 * for a guest. A time may be given as one of twelve two-hour blocks, which `mid` turns into a
 * clock time.
 */
import type * as ko from './ko_people.ts';

export const SIJIN: ko.Sijin = {
  t: '正確な時刻がわからなくても大丈夫',
  sub: '時柱は2時間きざみ。だいたいの時間帯でも出せます',
  list: [
    ['子の刻', '夜11時〜深夜1時'],
    ['丑の刻', '深夜1時〜3時'],
    ['寅の刻', '明け方3時〜5時'],
    ['卯の刻', '朝5時〜7時'],
    ['辰の刻', '朝7時〜9時'],
    ['巳の刻', '午前9時〜11時'],
    ['午の刻', '昼11時〜1時'],
    ['未の刻', '午後1時〜3時'],
    ['申の刻', '午後3時〜5時'],
    ['酉の刻', '夕方5時〜7時'],
    ['戌の刻', '夜7時〜9時'],
    ['亥の刻', '夜9時〜11時'],
  ],
  ziNote: '夜11時から12時のあいだに生まれた方は、上で時刻を選んでください。日付が変わることがあります。',
  approx: name => `${name}ごろ`,
  formOpt: '時刻のかわりに時間帯で選ぶ',
  addT: '時刻を入れる',
  addS: 'だいたいでOK',
  // `block` is the index in `list`, so the order of that list must not change. Block 5 runs from 9
  // to 11 and gives 10:00. Block 0 spans midnight and gives 0:10, just inside the new day.
  mid: block => (block === 0 ? { h: 0, mi: 10 } : { h: 2 * block, mi: 0 }),
};

export const REGION = {
  step1: 'まず地方を選んでください',
  step2: name => `${name} — 都道府県・地域を選んでください`,
  back: '地方を選び直す',
  count: 'か所',
} satisfies typeof ko.REGION;

export const GUEST = { name: 'ゲスト' } satisfies typeof ko.GUEST;
