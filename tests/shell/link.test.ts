import { expect, test } from 'vitest';
import { b64d, b64e } from '../../public/app/shell/link.ts';

const coded = (text: string): string => Buffer.from(text).toString('base64url');

test.each([{}, { n: '미나' }, { n: 'a' }, { n: 'ab' }, { s: '???>>>~~~ 🎁 "\\' }])(
  '%j travels as base64url',
  record => {
    expect(b64e(record)).toBe(coded(JSON.stringify(record)));
    expect(b64d(b64e(record))).toEqual(record);
  },
);

test.each(['', 'e', '%%%', '한글', '_w', coded('{"n":'), coded('7'), coded('null'), coded('[1]')])(
  '"%s" holds no record',
  code => expect(b64d(code)).toBeNull(),
);
