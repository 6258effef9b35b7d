import { afterEach, expect, test, vi } from 'vitest';
import {
  appendComponentStateObject,
  createComponentState,
  localState,
  modifyComponentState,
  updateComponentState,
  updateMutationResult,
} from './localState';
import type { StoreAction } from './slice';
import { makeStore } from './store';

afterEach(() => vi.useRealTimers());

const entryAfter = (before: unknown, action: StoreAction) =>
  localState(localState(undefined, updateComponentState({ key: 'entry', value: before })), action)
    .componentState.entry;

const prices = { btc: { ltp: 4, buy: 3 }, eth: { ltp: 1 } };

test.each([
  // entry, value, together
  [undefined, [2], [2]],
  [0, { a: {} }, { a: {} }],
  [
    [1, 2],
    [2, 3],
    [1, 2, 3],
  ],
  [prices, { btc: { ltp: 5 } }, { btc: { ltp: 5, buy: 3 }, eth: { ltp: 1 } }],
  [
    { count: 4, text: 'old' },
    { count: 5, list: [1] },
    { count: 5, text: 'old', list: [1] },
  ],
  ['text', { a: 1 }, { a: 1 }],
  [prices, undefined, prices],
])('%j with %j appended', (entry, value, together) => {
  expect(entryAfter(entry, appendComponentStateObject({ key: 'entry', value }))).toEqual(together);
});

test('a list keeps repeats when asked to', () => {
  const action = appendComponentStateObject({ key: 'entry', value: [2, 3], unique: false });
  expect(entryAfter([1, 2], action)).toEqual([1, 2, 2, 3]);
});

test('a price message leaves the other coins identical, so that nobody draws them again', () => {
  const after = entryAfter(prices, appendComponentStateObject({ key: 'entry', value: { btc: { ltp: 5 } } }));
  expect((after as typeof prices).eth).toBe(prices.eth);
});

test.each([
  [{ a: 1, b: 1 }, { b: 2 }, { a: 1, b: 2 }],
  [undefined, { b: 2 }, { b: 2 }],
  [{ a: 1 }, [1], [1]],
  [{ a: 1 }, false, false],
  [{ a: 1 }, null, { a: 1 }],
])('%j created anew from %j', (entry, value, result) => {
  expect(entryAfter(entry, createComponentState({ key: 'entry', value }))).toEqual(result);
});

test('replacing the whole map keeps what is equal identical', () => {
  const before = localState(undefined, updateComponentState({ key: 'allCoins', value: prices }));
  const { userInfo: _, ...copy } = structuredClone(before.componentState);
  const { componentState } = localState(before, modifyComponentState({ ...copy, added: 1 }));
  expect(componentState.allCoins).toBe(prices);
  expect(componentState).toMatchObject({ added: 1 });
  expect(componentState).not.toHaveProperty('userInfo');
});

test('the answer of a mutation stays for its own 20 seconds', () => {
  vi.useFakeTimers();
  const store = makeStore();
  const held = () => store.getState().localState.mutationResult;
  store.dispatch(updateMutationResult('first'));
  vi.advanceTimersByTime(15_000);
  store.dispatch(updateMutationResult('second'));
  vi.advanceTimersByTime(15_000);
  expect(held()).toBe('second');
  vi.advanceTimersByTime(5_000);
  expect(held()).toEqual({});
});
