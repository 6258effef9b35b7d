import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { navigate, navigatePop } from '@/core/navigation/navigation';
import { componentState, modifyLocalState, updateLocalState } from '@/sdui/kit/componentState';
import { install } from '@/sdui/kit/registries';
import { openNames, openScreens } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { callAPI } from './callAPI';
import { actions } from './fragment';

install([actions]);
beforeEach(async () => {
  modifyLocalState({});
  await sandbox.reset();
});

const FEE = 'getActionFee';
const ORDER = 'placeActionOrder';

function type(text: string, more = {}) {
  updateLocalState('amount', { value: text });
  const queries = [{ name: FEE, variables: { identifiers: { amount: 'amount' } } }];
  return callAPI({ inputValue: text, params: { debounceDuration: 60, queries, ...more } });
}
const amountsSent = async () =>
  (await sandbox.arrived(FEE)).map(({ args }) => (args.params as { amount: { value: string } }).amount.value);
const order = (callBack = {}, type = 'mutation') =>
  callAPI({ params: { queries: [{ name: ORDER, type }], callBack } });

test('of what is typed without a pause only the whole text is sent', async () => {
  await Promise.all(['1', '15', '150'].map((text) => type(text)));
  expect(await amountsSent()).toEqual(['150']);
  expect(componentState().actions_fee).toBe('₹1.50 of ₹150');
});

test('a late answer to an older text changes nothing, and is no failure', async () => {
  await sandbox.fault({ operation: FEE, kind: 'delay', ms: 200 });
  const callBack = { failure: 'updateComponentState', callbackParams: { identifiers: { failed: true } } };
  const older = type('100', { callBack });
  await vi.waitFor(async () => expect(await amountsSent()).toEqual(['100']));
  await sandbox.reset();
  await Promise.all([older, type('900', { callBack })]);
  await sleep(200);
  expect(componentState()).toMatchObject({ actions_fee: '₹9.00 of ₹900' });
  expect(componentState()).not.toHaveProperty('failed');
});

// some of the backend's queries place orders, too
test.each(['mutation', 'query'])('an order that is pressed twice arrives once: %s', async (type) => {
  await Promise.all([order({}, type), order({}, type)]);
  expect(await sandbox.arrived(ORDER)).toHaveLength(1);
});

test('an answer leads on from its own screen only, and a closed one gets nothing', async () => {
  openScreens('HOME', 'ASSET');
  const goOn = { success: 'push', callbackParams: { page: 'WALLET', stateUpdates: { done: true } } };
  await act(() => Promise.all([order(goOn), order(goOn)]));
  expect(openNames()).toEqual(['HOME', 'ASSET', 'WALLET']);

  act(() => navigatePop());
  modifyLocalState({});
  const covered = order(goOn);
  act(() => navigate('ORDERS'));
  await act(() => covered);
  expect(openNames()).toEqual(['HOME', 'ASSET', 'ORDERS']);
  expect(componentState()).toMatchObject({ done: true, actions_orders: 2 });

  modifyLocalState({});
  const closed = order(goOn);
  act(() => navigatePop());
  await act(() => closed);
  expect([openNames(), componentState()]).toEqual([['HOME', 'ASSET'], {}]);
});

test('the outcome, the device and the layout decide what happens next', async () => {
  const count = { opened: { type: 'increment', defaultValue: 1 } };
  const storageKeyIdentifiers = ['opened'];
  const ask = (name: string) =>
    callAPI(
      {
        params: {
          storageKeyValue: count,
          queries: [{ name, variables: { storageKeyIdentifiers } }],
          callBack: {
            success: 'updateComponentState',
            failure: 'toggleBoolean',
            callbackParams: { identifiers: { asked: true }, params: { stateIdentifier: 'failed' } },
          },
        },
      },
      { nativeEvent: {} },
    );
  await ask(FEE);
  expect(componentState()).toMatchObject({ asked: true });
  await expect(ask('getActionFailure')).rejects.toThrow('always fails');
  expect(componentState()).toMatchObject({ failed: true });
  const [sent] = await sandbox.arrived('getActionFailure');
  expect(sent?.args.params).toMatchObject({ opened: 2, paramValue: {}, checkedParamValue: '' });
  await expect(ask('a { b } query c')).rejects.toThrow('no name');
});
