/*
 * Runs validateAndPush against settings.theme in the store: the page opens when compareValue is
 * 'dark', and none opens when compareValue is left out or there are no conditionParams at all.
 */
import { expect, test } from 'vitest';
import { install } from '@/sdui/kit/registries';
import { runAction } from '@/sdui/kit/runAction';
import { openedBy } from '@/testing/openedBy';
import { actions } from './fragment';

install([actions]);

const theme = { reducerPath: 'settings', stateCheckKey: 'theme' };

test.each([
  ['WALLET', { conditionParams: { ...theme, compareValue: 'dark' } }],
  ['', { conditionParams: theme }],
  ['', {}],
])('leads to "%s" by %o', (shown, action) => {
  expect(openedBy(() => runAction('validateAndPush', { page: 'WALLET', ...action }))).toBe(shown);
});
