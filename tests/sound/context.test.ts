import { expect, test, vi } from 'vitest';
import { ac } from '../../public/app/sound/context.ts';

test('the context is woken from whatever has silenced it, and else left alone', () => {
  const resume = vi.fn(async () => {});
  let now = '';
  class Context {
    resume = resume;
    get state() {
      return now;
    }
  }
  vi.stubGlobal('AudioContext', Context);
  // An iPhone's is interrupted by a call.
  for (const [state, calls] of [
    ['running', 0],
    ['suspended', 1],
    ['interrupted', 2],
  ] as const) {
    now = state;
    ac();
    expect(resume).toHaveBeenCalledTimes(calls);
  }
});
