import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { GET_MANDATE_LAYOUT, MF_SUCCESS_LAYOUT } from '@/data/catalogue/funds';
import { layoutOperation } from '@/data/catalogue/layoutOperation';
import { client } from '@/data/graphql/client';
import { useAsk } from '@/data/graphql/useAsk';
import { setEntries } from '@/data/store/entries';
import { mergeField } from '@/data/store/put';
import { store } from '@/data/store/store';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { isEligible, setAutoPayMandateMaintenance, setReportMaintenanceMode } from './maintenance';

const announce = (flags: object, users?: unknown) =>
  setEntries({ maintenanceBottomSheetData: { ...flags, maintenanceBottomSheetData: { users } } });
const funds = { isMFUnderMaintenance: true };
const isSheetOpen = () => store.getState().localState.componentState.isMaintenanceBottomSheetOpened;

test.each([
  ['no maintenance', {}, [], false],
  ['everybody', funds, [], true],
  ['nobody named', funds, undefined, false],
  ['the user, as a text', { isFDUnderMaintenance: true }, ['7'], true],
  ['others', funds, [70], false],
  ['no list', funds, '7', false],
])('whom a maintenance concerns: %s', (_, flags, users, expected) => {
  mergeField('user', 'userInfo', { id: 7 });
  announce(flags, users);
  expect(isEligible()).toBe(expected);
});

test('pages under maintenance are not asked for: the user is told instead', async () => {
  await signInForTest();
  announce(funds, []);
  const ask = (name: string, tenant: string) =>
    client.query({
      query: layoutOperation('query', name),
      variables: { params: {} },
      context: { tenant },
      fetchPolicy: 'no-cache',
    });
  await ask('getSearchLayout', 'CRYPTO');
  await client.query({ query: MF_SUCCESS_LAYOUT, variables: { params: {} } });
  expect(isSheetOpen()).toBe(false);
  await expect(ask('getSearchLayout', 'MUTUAL_FUNDS')).rejects.toThrow('maintenance');
  expect(isSheetOpen()).toBe(true);
  expect(await sandbox.arrived('getSearchLayout')).toHaveLength(1);
});

test('a user who has closed the notice of a maintenance does not get it again by itself', async () => {
  vi.useFakeTimers();
  announce(funds, []);
  renderHook(() => useAsk(GET_MANDATE_LAYOUT, { pageName: 'setup' }));
  await vi.waitFor(() => expect(isSheetOpen()).toBe(true));
  setEntries({ isMaintenanceBottomSheetOpened: false });
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect(isSheetOpen()).toBe(false);
  vi.useRealTimers();
});

test('during a maintenance, a card of the profile opens the notice instead of its page', () => {
  const card = { type: 'verificationCard', attributes: { actions: { onClick: { name: 'goToPage' } } } };
  announce(funds, []);
  expect(setAutoPayMandateMaintenance(card).attributes?.actions?.onClick?.name).toBe('updateComponentState');
  expect(setAutoPayMandateMaintenance({ type: 'verificationCard' }).attributes?.actions).toBeDefined();
  announce({});
  expect(setAutoPayMandateMaintenance(card)).toBe(card);
  setEntries({ isMaintenanceBottomSheetOpened: false });
  setReportMaintenanceMode({ tabName: 'Mutual Funds' });
  expect(isSheetOpen()).toBe(false);
});
