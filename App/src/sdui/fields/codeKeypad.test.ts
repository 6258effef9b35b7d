import { expect, test } from 'vitest';
import { componentState, modifyLocalState } from '@/sdui/kit/componentState';
import { numPadChange } from './codeKeypad';

test.each([
  ['12345', '6', '123456', false],
  ['123456', '7', '123456', 'before'],
  ['123456', 'cl', '12345', true],
  [undefined, '1', undefined, 'before'],
])('the code %s and the key %s', (code, key, next, isOff) => {
  modifyLocalState({ code, isOff: 'before' });
  numPadChange({ params: { stateIdentifier: 'code', buttonDisableState: 'isOff' } }, key);
  expect(componentState()).toEqual({ code: next, isOff });
});
