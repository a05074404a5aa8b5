import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rdEdgeBody, rdFineCards } from '../../public/app/reading/creases.ts';
import { findingsOf } from '../../public/app/reading/findings.ts';
import { brief } from '../../public/app/reading/picture.ts';
import { rdRead } from '../../public/app/reading/read.ts';
import { rdResult } from '../../public/app/reading/result.ts';
import { rdSaju } from '../../public/app/reading/saju.ts';
import { readingTexts } from '../../public/app/reading/texts.ts';
import { html, type Piece } from '../../public/app/shell/html.ts';
import { data } from '../../public/app/shell/state.ts';
import { healthTexts, ysTexts } from '../../public/app/widgets/ystexts.ts';
import { READING as JA } from '../../public/lang/ja_reading.ts';
import { READING as KO } from '../../public/lang/ko_reading.ts';
import type { PalmFine } from '../../public/vision.ts';
import { freshDevice, moveTo } from '../device.ts';
import { MINA } from '../mina.ts';
import { landmarksOf } from '../vision/pictures.ts';
import { USUAL_FACE, USUAL_HAND } from '../vision/usual.ts';

await Promise.all([readingTexts, ysTexts, healthTexts].map(texts => texts.load()));
beforeEach(() => freshDevice('2026-12-10'));
afterEach(() => void vi.useRealTimers());

const { FINE, EDGE } = KO;
const markup = (...pieces: Piece[]): string => html`${pieces}`.source;

const line = (cover: number, longest = cover) => ({ cover, longest, segs: 1, strength: 2 });
const PALM: PalmFine = {
  ...{ life: line(0.6), head: line(0.6), heart: line(0.6), fate: line(0.6), wrist: { n: 0, cover: 0, ok: 1 } },
  ...{ nFine: 15, density: 0, mar: 0, sun: 0, wealth: 0, lifeArc: 0.1, headSlope: 0.35, gapLH: 0.06, heartEnd: -0.15 },
};

test.each<[Partial<PalmFine>, string[], string[]?]>([
  [
    {},
    [
      `${FINE.life.clear[1]} ${FINE.life.narrow}`,
      `${FINE.head.flat} ${FINE.head.join}`,
      FINE.heart.middle,
      FINE.fine.mid,
      FINE.wrist.none,
    ],
  ],
  [
    { lifeArc: 0.11, headSlope: 0.36, gapLH: 0.07, heartEnd: -0.2 },
    [FINE.life.wide, `${FINE.head.down} ${FINE.head.apart}`, FINE.heart.index],
  ],
  [{ life: line(0.6, 0.44), head: line(0.3) }, [FINE.life.part[1], FINE.head.part[1]]],
  [{ life: line(0.29), fate: line(0.02) }, [FINE.life.faint[1], 'size:4%', '찾은 정도 2%'], [FINE.life.narrow]],
  [{ sun: 0.35, wealth: 0.34, nFine: 46 }, [FINE.sun.yes[1], FINE.wealth.no[1], FINE.fine.many]],
  [{ mar: 3 }, ['결혼선이 3줄', `「${KO.flow.next}」`]],
  [{ wrist: { n: 4, cover: 0.6, ok: 0.3 } }, ['4줄', `${FINE.wrist[3]} ${FINE.wrist.clear}`]],
  [{ wrist: { n: 2, cover: 0.5, ok: 0.2 } }, [FINE.wrist.off, '찾은 정도 50%'], ['2줄']],
])('the cards of a palm with %j', (found, said, unsaid = []) => {
  const { all, money, long } = rdFineCards.hand({ ...PALM, ...found });
  for (const text of said) expect(markup(all, money, long)).toContain(text);
  for (const text of unsaid) expect(markup(all, money, long)).not.toContain(text);
});

test('the cards of a face name each place of its moles once', () => {
  const marked = rdFineCards.face({ fore: 3, glab: 0.45, nasol: 0.25, moles: ['cheek', 'cheek', 'nose'] });
  for (const text of [FINE.glab.yes[1], FINE.nasol.part[1], '3곳']) expect(markup(marked.all)).toContain(text);
  expect(markup(marked.all).match(/(?<=<li><b>)[^<]+/g)).toEqual(['뺨', '코']);
  expect(marked.good).toBe(FINE.fore.three);
  expect(rdFineCards.face({ fore: 0, glab: 0, nasol: 0.55, moles: [] }).good).toBe(FINE.nasol.clear[1]);
});

test.each([
  [undefined, [KO.notFound.edge]],
  [{ n: 2, len: 1, pos: 0, ok: 0.29 }, [EDGE.off]],
  [{ n: 0, len: 0, pos: 0, ok: 0.3 }, [EDGE.none]],
  [{ n: 4, len: 0.55, pos: 0.35, ok: 1 }, [EDGE.count[3], EDGE.len.long[1], EDGE.when.mid[1]]],
  [{ n: 1, len: 0.54, pos: 0.66, ok: 1 }, [EDGE.count[1], EDGE.len.short[1], EDGE.when.late[1]]],
])('the side of a hand with %j', (found, texts) => {
  expect(markup(rdEdgeBody(found)).match(/(?<=<p>)[^<]+/g)).toEqual(texts);
});

test('a leaning measure gets its own label over the middle text, and a palm without findings its line places', () => {
  const med = { ...USUAL_HAND, ir: 0.989, thumb: 0.731 };
  const plain = rdRead({ kind: 'hand', med });
  for (const text of ['<em>검지가 조금 긴 편', '<em>조금 부드러운 편', 'left:30%', KO.HF.thumb.mid[1], KO.lines.note])
    expect(markup(plain.parts, plain.moneyParts, plain.longParts)).toContain(text);
  expect(markup(rdResult(plain, 1, 'left'))).not.toContain('rdedgeslot');
  expect(rdRead({ kind: 'hand', med, fine: PALM }).good).toEqual([...plain.good.slice(0, 3), FINE.life.clear[1]]);
});

test('a saved person gets name and chart, anybody else the way to enter theirs', () => {
  const face = rdRead({ kind: 'face', med: USUAL_FACE });
  expect(face.meas[3]).toEqual(['눈꼬리 기울기', '+9']);
  data.people = [{ ...MINA, name: '<미나>' }];
  const own = markup(rdResult(face, 6));
  // 庚 and 酉 are wealth to 丁, 己 and 戌 output.
  for (const text of ['&lt;미나&gt;님은 삼정이 고른 달걀형 얼굴이에요.', '재성이 2개', KO.money.sik, '6장을'])
    expect(own).toContain(text);
  expect(own).not.toMatch(/#wiz|<미나/);

  Object.assign(data, { people: [], active: null, demo: true });
  expect(markup(rdResult(face, 1))).toContain('href="#wiz"');
  expect(markup(rdResult(face, 1))).not.toMatch(/님|🔮/);
});

test('the bright months lie in the next twelve, and carry their year unless it is this one', () => {
  expect(rdSaju(MINA).mMoney).toMatch(/^2027년 \d+월(, 2027년 \d+월){2}$/);
  moveTo('2027-01-10');
  // For 丁, the months of 庚 and 辛 bring wealth: 庚戌 in October and 辛亥 in November.
  expect(rdSaju(MINA).mMoney).toMatch(/(^|, )10월, 11월/);
});

test('points that have no extent give no reading, but one sound frame among them does', () => {
  const size = { width: 480, height: 640 };
  const flat = { hit: { lm: new Array(21).fill({ x: 0.5, y: 0.5 }) }, size };
  expect(findingsOf('hand', [flat, flat])).toBeNull();
  const sound = { hit: { lm: landmarksOf('palm') }, size };
  expect(findingsOf('hand', [flat, sound])!.med).toEqual(findingsOf('hand', [sound])!.med);
});

test.each([
  ['One. Two two. Three.', 2, ['One. Two', 'two.']],
  ['A <b> c. D.', 2, ['A <b> c.', 'D.']],
  ['Far too long a start. B.', 2, ['Far too', 'long a…']],
  ['一二三四五。六七八九十。', 1, ['一二三四五。']],
])('the share picture cuts "%s" to %i lines', (text, room, lines) => {
  expect(brief({ font: '', measureText: ({ length }: string) => ({ width: length }) }, text, room, 8)).toEqual(lines);
});

test.each([KO, JA])('texts name the real buttons, and no reading is said twice', texts => {
  expect(texts.camFail).toContain(`「${texts.pick}」`);
  const readings = JSON.stringify(texts).match(/"[^"]{30,}[.。]"/g)!;
  expect(readings.length).toBeGreaterThan(130);
  expect(new Set(readings).size).toBe(readings.length);
  for (const [key, { lo, hi, low, high }] of Object.entries({ ...texts.FF, ...texts.HF }))
    expect([key === 'browLen' ? lo : low[0], high[0]]).toEqual([lo, hi]);
});
