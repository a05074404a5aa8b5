import { expect, test, vi } from 'vitest';
import { clickHandler } from '../../public/app/shell/dispatch.ts';
import { setOwners } from '../../public/app/shell/owner.ts';

test.each([
  ['its action', { act: 'pay', order: '7' }, 'pay', 'pay'],
  ['an attribute where it has no action', { order: '7' }, 'order', '7'],
])('a control is told by %s', (_, dataset, called, value) => {
  const taps = { pay: vi.fn(), order: vi.fn() };
  setOwners([{ attrs: { order: taps.order } }, { acts: { pay: taps.pay } }]);
  const target = { dataset, closest: () => target };
  clickHandler()({ target } as unknown as Event);
  expect(Object.entries(taps).flatMap(([name, tap]) => tap.mock.calls.map(([told]) => [name, told]))).toEqual([
    [called, value],
  ]);
});
