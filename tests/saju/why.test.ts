import { afterEach, expect, test } from 'vitest';
import { whyMine } from '../../public/app/saju/why.ts';
import { sajuOf } from '../../public/app/shell/person.ts';
import { data, type PersonRecord } from '../../public/app/shell/state.ts';
import { TRUST } from '../../public/lang/ko.ts';

const { me } = TRUST;

afterEach(() => {
  data.settings.timeRule = 'mean';
});

/** "1989-12-03 21:30", or only a date for an unknown time. */
function born(text: string, city = 'seoul'): PersonRecord {
  const [y, m, d, h, mi] = text.split(/\D/).map(Number) as [number, number, number, number?, number?];
  const time = { h: h ?? 12, mi: mi ?? 0, timeUnknown: h === undefined };
  return { id: 'p1', name: '미나', rel: 'me', gender: 'f', calendar: 'solar', leap: false, y, m, d, ...time, city };
}

const facts = (text: string, city?: string) => whyMine(sajuOf(born(text, city)));

// The month of 大雪 began on 7 December 1989 at 12:21, the year's spring on 5 February 1984 at 0:18:44.
test.each([
  ['1989-12-03 21:30', [me.place('서울', '21:30', '20:57', -32), me.diff('신해(辛亥)', '경술(庚戌)'), me.jeolFar(3)]],
  ['1984-02-05', [me.unknown, me.jeolDay]],
  ['1984-02-06', [me.unknown]],
] as const)('a birth in Seoul at %s is explained', (text, expected) => {
  expect(facts(text)).toEqual(expected);
});

test.each([
  ['1984-02-04 19:11', 'seoul', me.jeolNear(5, 7)],
  ['1984-02-01 04:10', 'seoul', me.jeolFar(3)],
  // The sun is nearly 4 minutes ahead of New York's clock.
  ['1990-01-10 21:30', 'newyork', me.place('뉴욕', '21:30', '21:33', 4)],
  // The sun is 32 minutes and 5 seconds behind Seoul's clock: the rat's hour hasn't begun.
  ['1989-12-03 23:32', 'seoul', me.place('서울', '23:32', '22:59', -32)],
  // The sun is 18 minutes and 46 seconds ahead of Tokyo's clock.
  ['1990-05-10 18:32', 'tokyo', me.same('을유(乙酉)', 10)],
  // By the sun it was 22:38, so the next day had not begun.
  ['1990-05-10 23:10', 'seoul', me.diff('무자(戊子)', '정해(丁亥)', ['병자(丙子)', '을해(乙亥)'])],
] as const)('a birth at %s in %s has its own fact', (text, city, fact) => {
  expect(facts(text, city)).toContain(fact);
});

const labels = (lines: string[]) => lines.map(line => /^<b>([^<]+)/.exec(line)![1]);

test.each([
  ['1957-07-15 12:00', 'seoul', ['태어난 곳', '서머타임', '옛 표준시', '결과', '절기']],
  ['1988-07-15 12:00', 'seoul', ['태어난 곳', '서머타임', '결과', '절기']],
  ['1957-07-15 12:00', 'beijing', ['태어난 곳', '결과', '절기']],
])('a birth at %s in %s owes its chart to %j', (text, city, expected) => {
  expect(labels(facts(text, city))).toEqual(expected);
});

test('without corrections the clock alone decides', () => {
  data.settings.timeRule = 'clock';
  expect(facts('1989-12-03 21:30')).toEqual([me.same('신해(辛亥)', 30), me.jeolFar(3)]);
});

test('a place is only a text', () => {
  const chart = sajuOf(born('1989-12-03 21:30'));
  expect(whyMine({ ...chart, city: { ...chart.city, name: '<i>서울' } })[0]).toContain('&lt;i&gt;서울');
});
