import { expect, test } from 'vitest';
import { verGt } from '../../public/app/settings/update.ts';

test.each([
  ['0.50.0', '0.49.0', true],
  ['0.49', '0.49.0', false],
  ['1.0', '0.99.99', true],
  ['0.10.0', '0.9.0', true],
  ['0.49.0.1', '0.49.0', false],
  ['0.48.9', '0.49.0', false],
  ['new', '0.0.1', false],
])('%s newer than %s: %s', (a, b, newer) => {
  expect(verGt(a, b)).toBe(newer);
});
