import { expect, test } from 'vitest';
import { openedBy } from '@/testing/openedBy';
import { handlePushAfterValidation } from './checkedNavigation';

const theme = { reducerPath: 'settings', stateCheckKey: 'theme' };

test.each([
  ['WALLET', { conditionParams: { ...theme, compareValue: 'dark' } }],
  ['', { conditionParams: theme }],
  ['', {}],
])('leads to "%s" by %o', (shown, action) => {
  expect(openedBy(() => handlePushAfterValidation({ page: 'WALLET', ...action }))).toBe(shown);
});
