import { expect, test } from 'vitest';
import { isSwiftCode } from './swiftCode';

test.each([
  ['HDFCINBB', true],
  ['hdfcinbb', true],
  ['HDFCINBBXXX', true],
  ['HDFCINB1A23', true],
  ['HDFCINBBxxx', false],
  ['HDFCINB', false],
  ['HDFCINBBX', false],
  ['HDFCINBBXX', false],
  ['HDFCINBBXXXX', false],
  ['HDFC1NBB', false],
  ['HDFCINBB\n', false],
  ['', false],
])('%j is the code of a bank: %s', (text, is) => expect(isSwiftCode(text)).toBe(is));
