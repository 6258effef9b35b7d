/*
 * Checks the keypad action by the complete entries that it leaves behind.
 */
import { expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { numPadChange } from './codeKeypad';

// The flag stays "before" where nothing is written: at a seventh digit and for a code of null.
test.each([
  ['12345', '6', '123456', false],
  ['123456', '7', '123456', 'before'],
  ['123456', 'cl', '12345', true],
  [null, '1', null, 'before'],
])('the code %s and the key %s', (code, key, next, isOff) => {
  onlyEntries({ code, isOff: 'before' });
  numPadChange({ params: { stateIdentifier: 'code', buttonDisableState: 'isOff' } }, key);
  expect(entries()).toEqual({ code: next, isOff });
});
