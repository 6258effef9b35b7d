import { beforeAll, expect, test } from 'vitest';
import { requestId } from '@/data/session/requestId';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { patternLibrary } from '@/sdui/kit/patterns';
import { handleInputUpdate } from './keypad';

beforeAll(() => patternLibrary.fetch());

const field = { reduxAction: 'userPhoneNumber', reduxState: 'user.phoneNumber' };
const type = (keys: string, params: object) => {
  put('user', { phoneNumber: '' });
  for (const key of keys) handleInputUpdate({ params: { ...field, ...params } }, key === '<' ? 'cl' : key);
  return store.getState().user.phoneNumber;
};

test.each([
  ['98765432101', { length: 10 }, '9876543210'],
  ['<12<3', { length: 10 }, '13'],
  ['12', {}, ''],
  ['0010', { length: 4, replaceRegex: '^0+' }, '10'],
  ['1a2A', { length: 4, replaceRegex: 'a', regexFlag: 'gi' }, '12'],
  ['12', { length: 4, reduxAction: 'constructor' }, ''],
])('%s on a keypad with %j writes "%s"', (keys, params, text) => {
  expect(type(keys, params)).toBe(text);
});

test('a sequence that nobody types by accident marks the requests for the developers of the backend', () => {
  type('<0<0<0<1', { length: 10, isCanaryScreen: true });
  expect(requestId('graphql')).not.toMatch(/^canary/);
  type('<0<0<0<0', { length: 10 });
  expect(requestId('graphql')).not.toMatch(/^canary/);
  type('7<0<0<0<0', { length: 10, isCanaryScreen: true });
  expect(requestId('graphql')).toMatch(/^canary-app-/);
});
