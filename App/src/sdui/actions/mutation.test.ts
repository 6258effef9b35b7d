/*
 * Submits mutations to the sandbox and checks what arrives there, what the callback hears, what
 * the store keeps and what the user is told. The names are installed once for all tests, while the
 * sandbox is reset before each.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { RISK_PROFILE } from '@/data/catalogue/funds';
import { store } from '@/data/store/store';
import { addToastHost, forgetOwed } from '@/design-system/sheets/toasts';
import { install } from '@/sdui/kit/registries';
import { sandbox } from '@/testing/sandbox';
import { handleGlobalMutationCall, keepResult } from './mutation';

const words = { refused: 'Refused', unconfirmed: 'Please check your orders', done: 'Ordered' };
// Both names share one document, so a fault set for saveRiskProfile also hits `order`. They differ
// only in the words, which have no `sent`, so the gate does not treat `order` as placing an order.
install([
  { mutations: { saveRiskProfile: RISK_PROFILE, order: RISK_PROFILE }, mutationWords: { order: words } },
]);
beforeEach(() => sandbox.reset());

/** Of the service that saves risk profiles. */
const context = { tenant: 'MUTUAL_FUNDS' };

test('what is submitted twice arrives once, and its caller hears of a failure', async () => {
  const call = {
    params: {},
    Mutation: 'saveRiskProfile',
    variables: { params: { profile: 'Bold' } },
    context,
  };
  const cb = vi.fn();
  // A submission may reject as well as call `cb`. Settling it keeps the test running, since the
  // outcome is read from the callback.
  const submit = (more = {}) => Promise.allSettled([handleGlobalMutationCall({ ...call, cb, ...more })]);
  await Promise.all([submit(), submit()]);
  expect(cb.mock.calls).toEqual([
    [{ success: true, result: { data: { saveRiskProfile: { label: 'Saved: Bold' } } } }],
  ]);
  expect(await sandbox.arrived('saveRiskProfile')).toHaveLength(1);

  await sandbox.fault({ operation: 'saveRiskProfile', kind: 'fail' });
  await submit();
  await submit({ Mutation: 'constructor' });
  expect(cb.mock.calls.slice(1)).toMatchObject([[{ success: false }], [{ success: false }]]);
});

test('the answer of a mutation stays for its own 20 seconds', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const held = () => store.getState().localState.mutationResult;
  // The first answer would be cleared at 20 seconds. The second comes at 15 and restarts the wait,
  // so it is still held at 30 and gone at 35.
  keepResult('first');
  vi.advanceTimersByTime(15_000);
  keepResult('second');
  vi.advanceTimersByTime(15_000);
  expect(held()).toBe('second');
  vi.advanceTimersByTime(5_000);
  expect(held()).toEqual({});
});

// A mutation without words may be answered with nothing, so the user reads no message. With words
// an empty answer counts as unconfirmed, and that text is shown.
test.each([
  ['saveRiskProfile', []],
  ['order', ['Please check your orders']],
])('after an empty answer to %s the user reads %j', async (Mutation, texts) => {
  const told: unknown[] = [];
  onTestFinished(addToastHost((toast) => toast && told.push(toast.props?.title)));
  await sandbox.fault({ operation: 'saveRiskProfile', kind: 'empty', acts: true });
  const call = { params: {}, Mutation, variables: { params: {} }, context };
  await Promise.allSettled([handleGlobalMutationCall(call)]);
  expect(told).toEqual(texts);
  forgetOwed();
});
