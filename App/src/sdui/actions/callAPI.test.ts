import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, navigate, navigatePop } from '@/core/navigation/navigation';
import { entries, setEntries } from '@/data/store/entries';
import { addToastHost, forgetOwed, hideToast } from '@/design-system/sheets/toasts';
import { orderSent } from '@/sdui/kit/followSent';
import { doneBefore } from '@/sdui/kit/openAfter';
import { byPage } from '@/sdui/kit/origin';
import { install } from '@/sdui/kit/registries';
import { unconfirmed } from '@/sdui/kit/tellFailure';
import { onlyEntries } from '@/testing/entries';
import { openNames, openScreens } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { forgetUnanswered } from '@/testing/unanswered';
import { callAPI } from './callAPI';
import { actions } from './fragment';

install([actions]);
beforeEach(async () => {
  forgetUnanswered();
  onlyEntries({});
  await sandbox.reset();
});

const FEE = 'getActionFee';
const ORDER = 'placeActionOrder';

function type(text: string, more = {}) {
  setEntries({ amount: { value: text } });
  const queries = [{ name: FEE, variables: { identifiers: { amount: 'amount' } } }];
  return callAPI({ inputValue: text, params: { debounceDuration: 60, queries, ...more } });
}
const amountsSent = async () =>
  (await sandbox.arrived(FEE)).map(({ args }) => (args.params as { amount: { value: string } }).amount.value);
const order = (callBack = {}, type = 'mutation') =>
  callAPI({ params: { queries: [{ name: ORDER, type }], callBack } });

test('a text that is typed without a pause is sent once, when it is complete', async () => {
  await Promise.all(['1', '15', '150'].map((text) => type(text)));
  expect(await amountsSent()).toEqual(['150']);
  expect(entries().actions_fee).toBe('₹1.50 of ₹150');
});

test('a late answer to an older text changes nothing, and is no failure', async () => {
  await sandbox.fault({ operation: FEE, kind: 'delay', ms: 200 });
  const callBack = { failure: 'updateComponentState', callbackParams: { identifiers: { failed: true } } };
  const older = type('100', { callBack });
  await vi.waitFor(async () => expect(await amountsSent()).toEqual(['100']));
  await sandbox.reset();
  await Promise.all([older, type('900', { callBack })]);
  await sleep(200);
  expect(entries()).toMatchObject({ actions_fee: '₹9.00 of ₹900' });
  expect(entries()).not.toHaveProperty('failed');
});

// some of the backend's queries place orders, too
test.each(['mutation', 'query'])('an order that is pressed twice arrives once: %s', async (type) => {
  await Promise.all([order({}, type), order({}, type)]);
  expect(await sandbox.arrived(ORDER)).toHaveLength(1);
});

test('an answer opens a page only from its own screen, and changes nothing once that is closed', async () => {
  openScreens('HOME', 'ASSET');
  const goOn = { success: 'push', callbackParams: { page: 'WALLET', stateUpdates: { done: true } } };
  await act(() => Promise.all([order(goOn), order(goOn)]));
  expect(openNames()).toEqual(['HOME', 'ASSET', 'WALLET']);

  act(() => navigatePop());
  onlyEntries({});
  const covered = order(goOn);
  act(() => navigate('ORDERS'));
  await act(() => covered);
  expect(openNames()).toEqual(['HOME', 'ASSET', 'ORDERS']);
  expect(entries()).toMatchObject({ done: true, actions_orders: 2 });

  // the page is still there, and waits for what the answer writes
  const write = { success: 'onComponentClick', callbackParams: { params: { value: { shown: true } } } };
  const waiting = order(write);
  act(() => navigate('WALLET'));
  await act(() => waiting);
  expect(entries().shown).toBe(true);
  act(() => navigatePop());

  onlyEntries({});
  const closed = order(goOn);
  act(() => navigatePop());
  await act(() => closed);
  expect([openNames(), entries()]).toEqual([['HOME', 'ASSET'], {}]);
});

test.each([
  [ORDER, 'mutation', 'Your request was received'],
  [ORDER, 'query', 'Your request was received'],
  [FEE, 'query', undefined],
])('a page that is opened after %s, a %s, knows what was done: %s', async (name, type, title) => {
  openScreens('HOME');
  const callBack = { success: 'push', callbackParams: { page: 'WALLET' } };
  await act(() => callAPI({ params: { queries: [{ name, type }], callBack } }));
  expect([openNames(), doneBefore(currentRoute()?.key)?.title]).toEqual([['HOME', 'WALLET'], title]);
});

test('a call that is repeated by its own answer waits before each repetition, and ends with its page', async () => {
  openScreens('HOME', 'ASSET');
  const queries = [{ name: FEE }];
  const again = (times: number): object => ({
    queries,
    callBack: times && { success: 'callAPI', callbackParams: { params: again(times - 1) } },
  });
  const sent = async () => (await sandbox.arrived(FEE)).length;
  await callAPI({ params: again(4) });
  await sleep(100);
  expect(await sent()).toBe(1);
  // the user has left, so the wait ends at once
  act(() => navigate('ORDERS'));
  await vi.waitFor(async () => expect(await sent()).toBe(2));
  act(() => navigatePop(2));
  await sleep(100);
  expect(await sent()).toBe(2);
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
  expect(entries()).toMatchObject({ asked: true });
  await expect(ask('getActionFailure')).rejects.toThrow('always fails');
  expect(entries()).toMatchObject({ failed: true });
  const [sent] = await sandbox.arrived('getActionFailure');
  expect(sent?.args.params).toMatchObject({ opened: 2, paramValue: {}, checkedParamValue: '' });
  await expect(ask('a { b } query c')).rejects.toThrow('no name');
});

const told = vi.fn();
addToastHost((toast) => toast && told(toast.props?.title));
const save = { queries: [{ name: ORDER, type: 'mutation' }] };
const CLOSED = 'The market is closed';
const toast = { failure: 'handleShowToast', callbackParams: { params: { message: 'Not saved' } } };
const page = { failure: 'push', callbackParams: { page: 'WALLET' } };

test.each([
  ['a press', () => callAPI({ params: save }), CLOSED],
  [
    'a press that names an action for it',
    () => callAPI({ params: { ...save, callBack: toast } }),
    'Not saved',
  ],
  [
    'a press whose next page cannot open any more',
    () => callAPI({ params: { ...save, callBack: page } }),
    CLOSED,
  ],
  ['a save that still waits', () => callAPI({ params: { ...save, debounceDuration: 60_000 } }), CLOSED],
  [
    'a typed save that still waits',
    () => callAPI({ inputValue: 'x', params: { ...save, debounceDuration: 60_000 } }),
    CLOSED,
  ],
  ['what the page does by itself', () => byPage(() => callAPI({ params: save })), undefined],
] as const)(
  '%s: sent although the user leaves at once, and a refusal told to whom it concerns',
  async (_, press, text) => {
    forgetOwed();
    hideToast();
    told.mockClear();
    openScreens('HOME', 'ASSET');
    await sandbox.fault({ operation: ORDER, kind: 'fail', status: 409, message: CLOSED });
    const pressed = Promise.allSettled([press()]);
    act(() => navigatePop());
    await act(() => pressed);
    expect(await sandbox.arrived(ORDER)).toHaveLength(1);
    expect([openNames(), told.mock.lastCall?.[0]]).toEqual([['HOME'], text]);
  },
);

const RECEIVED = 'Your request was received. Please check the result before you send it again.';
const withNextPage = { callBack: { success: 'push', callbackParams: { page: 'WALLET' } } };

test.each([
  ['an order with an empty answer', { sent: orderSent }, false, unconfirmed()],
  ['a request with an empty answer', {}, false, RECEIVED],
  ['a request whose next page opens', withNextPage, false, undefined],
  ['a request whose next page stays closed, for the user has left', withNextPage, true, RECEIVED],
])('%s is no silent press', async (_, more, isLeft, text) => {
  forgetOwed();
  hideToast();
  told.mockClear();
  openScreens('HOME', 'ASSET');
  await sandbox.fault({ operation: ORDER, kind: 'empty', acts: true });
  const pressed = Promise.allSettled([callAPI({ params: { ...save, ...more } }, { nativeEvent: {} })]);
  if (isLeft) act(() => navigatePop());
  await act(() => pressed);
  expect(told.mock.lastCall?.[0]).toBe(text);
});
