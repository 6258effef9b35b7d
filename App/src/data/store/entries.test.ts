import { beforeEach, expect, test } from 'vitest';
import { appendEntry, entries, mergeEntry, removeEntries, setEntries, setEntryAt } from './entries';
import { storeProfile } from './mirrored';
import { clearStore, store } from './store';

beforeEach(clearStore);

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
  setEntries({ entry });
  appendEntry('entry', value);
  expect(entries().entry).toEqual(together);
});

test('null in the profile takes a field away, but neither who the user is nor what was verified', () => {
  setEntries({ userInfo: { city: 'Chennai' } });
  const profile = { id: 7, email: 'a@b.in', is_verified_email: true, is_rekyc_enabled: true };
  storeProfile(profile);
  storeProfile({ id: null, email: null, is_verified_email: null, is_rekyc_enabled: null } as object);
  expect(entries().userInfo).toStrictEqual({ city: 'Chennai', id: 7, is_verified_email: true });
  expect(store.getState().user.userInfo).toMatchObject({ id: 7, is_verified_email: true });
  expect(store.getState().user.userInfo).not.toHaveProperty('email');
});

test('a list keeps repeats when asked to', () => {
  setEntries({ entry: [1, 2] });
  appendEntry('entry', [2, 3], false);
  expect(entries().entry).toEqual([1, 2, 2, 3]);
});

test('each write leaves all else identical, so that nobody draws it again', () => {
  setEntries({ prices, form: { list: [1], chosen: 1 }, gone: 1 });
  const before = entries();
  appendEntry('prices', { btc: { ltp: 5 } });
  mergeEntry('form', { chosen: 2 });
  setEntryAt('form.list', [1, 2]);
  removeEntries(['gone', 'never there']);
  const { gone, ...others } = before;
  expect(entries()).toEqual({
    ...others,
    prices: { btc: { ltp: 5, buy: 3 }, eth: { ltp: 1 } },
    form: { list: [1, 2], chosen: 2 },
  });
  expect((entries().prices as typeof prices).eth).toBe(prices.eth);
  expect(entries().userInfo).toBe(before.userInfo);
});
