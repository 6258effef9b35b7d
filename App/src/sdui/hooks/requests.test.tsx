import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { entries, setEntries } from '@/data/store/entries';
import { actions } from '@/sdui/actions/fragment';
import { sendLayoutCall } from '@/sdui/kit/layoutCall';
import { install } from '@/sdui/kit/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { onScreen, sendAway } from '@/testing/screen';
import { usePolling, usePollingWithTimeout } from './polling';
import { useSearchResponse } from './search';
import { useInputChangeHook } from './textInput';
import { useTimeBasedNavigation } from './timedNavigation';

install([actions]);
const later = (ms: number) => act(() => new Promise((go) => setTimeout(go, ms)));
const asked = async (name: string) => (await sandbox.arrived(name)).length;
const fetched = vi.spyOn(globalThis, 'fetch');
/** How many requests have set out, also those that have not arrived yet. */
const sent = (name: string) =>
  fetched.mock.calls.filter(([, options]) => String(options?.body).includes(name)).length;

beforeEach(async () => {
  fetched.mockClear();
  await sandbox.reset();
  onlyEntries({});
});

test('a search shows what was found for the newest text, however late the older answer comes', async () => {
  const type = (value: string) => act(() => setEntries({ word: { value, error: '' } }));
  const nothing = { type: 'text', attributes: { text: 'nothing' } };
  const search = onScreen(useSearchResponse, {
    dataFetchDetails: {
      query: 'searchCoins',
      inputStateKey: 'word',
      isSearchInput: true,
      searchListUpdatekey: 'list',
      emptyStateJSON: nothing,
      componentLoadingStateJSON: { type: 'shimmer' },
    },
  });
  expect(search.shown()?.type).toBe('shimmer');
  await vi.waitFor(() => expect(search.shown()).toBe(nothing));

  const names = () => JSON.stringify(search.shown()?.attributes?.list);
  await sandbox.fault({ operation: 'searchCoins', kind: 'delay', ms: 400, times: 1 });
  type('bitco');
  await vi.waitFor(async () => expect(await asked('searchCoins')).toBe(2));
  type('dogeco');
  await vi.waitFor(() => expect(names()).toContain('Dogecoin'));
  await later(400);
  expect(names()).toContain('Dogecoin');
  expect(names()).not.toContain('Bitcoin');
});

test('a search that fails shows neither the hits for another text nor that there are none, and can be tried again', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  setEntries({ word: { value: 'bitco' } });
  const search = onScreen(useSearchResponse, {
    dataFetchDetails: {
      query: 'searchCoins',
      inputStateKey: 'word',
      isSearchInput: true,
      networkOnly: true,
      searchListUpdatekey: 'list',
      emptyStateJSON: { type: 'text', attributes: { text: 'nothing' } },
    },
  });
  const shown = () => JSON.stringify(search.shown());
  await vi.waitFor(() => expect(shown()).toContain('Bitcoin'));
  await sandbox.fault({ operation: 'searchCoins', kind: 'fail', times: 1 });
  act(() => setEntries({ word: { value: 'dogeco' } }));
  await vi.waitFor(() => expect(shown()).toContain('Try again'));
  expect(shown()).not.toMatch(/Bitcoin|nothing/);
  const { name: retry } = search.shown()?.subComponents?.at(-1)?.attributes?.actions?.onClick ?? {};
  act(() => (retry as () => void)());
  await vi.waitFor(() => expect(shown()).toContain('Dogecoin'));
});

test('a bank is never shown beside the code of another one, even when that cannot be looked up', async () => {
  await signInForTest();
  vi.spyOn(console, 'warn').mockReturnValue();
  const type = (value: string) => act(() => setEntries({ code: { value, error: '' } }));
  const field = onScreen(useInputChangeHook, {
    stateIdentifier: 'code',
    dataFetchDetails: { query: 'getBankOfCode', params: { code: '' } },
  });
  type('HDFC0001234');
  await vi.waitFor(() => expect(entries().account_bank).toContain('HDFC'));
  await sandbox.fault({ operation: 'getBankOfCode', kind: 'fail', times: 1 });
  type('ICIC0001234');
  expect(entries()).not.toHaveProperty('account_bank');
  await vi.waitFor(() => expect(field.shown()?.attributes?.errorMessage).toContain('type it again'));
  type('ICIC0001235');
  await vi.waitFor(() => expect(entries().account_bank).toContain('ICICI'));
  expect(field.shown()?.attributes?.errorMessage).toBe('');
});

test('a change that a layout asks for is done when its answer is empty', async () => {
  await signInForTest();
  await sandbox.fault({ operation: 'payIn', kind: 'empty', times: 1 });
  expect(await sendLayoutCall({ name: 'payIn', type: 'mutation' })).toBeNull();
});

test('a poll rests while its screen is covered, ends with the work, and does not begin again by its own answer', async () => {
  await signInForTest();
  await sendLayoutCall({ name: 'payIn', type: 'mutation', params: { amount: { value: '500' } } });
  const payment = onScreen(usePolling, {
    dataFetchDetails: {
      query: 'getPaymentProgress',
      identifiers: { isPaying: 'wallet_isPaying' },
      pollInterval: 60,
      startOnRender: true,
    },
  });
  await vi.waitFor(async () => expect(await asked('getPaymentProgress')).toBeGreaterThan(1));
  payment.cover(true);
  const before = sent('getPaymentProgress');
  await later(200);
  expect(sent('getPaymentProgress')).toBe(before);
  payment.cover(false);
  await vi.waitFor(() => expect(entries().wallet_isPaying).toBe(false));
  const all = sent('getPaymentProgress');
  await later(200);
  expect(sent('getPaymentProgress')).toBe(all);
});

test('a poll that may wait for a payment in another app asks once before the user leaves, and repeatedly after they return', async () => {
  onScreen(usePolling, { dataFetchDetails: { query: 'getBankWait', pollInterval: 80 } });
  // React draws between these
  for (let i = 0; i < 6; i++) await later(50);
  sendAway(true);
  for (let i = 0; i < 4; i++) await later(50);
  expect(sent('getBankWait')).toBe(1);
  sendAway(false);
  await vi.waitFor(async () => expect(await asked('getBankWait')).toBeGreaterThan(3));
});

test('a poll without a pause between its requests asks once', async () => {
  const details = { query: 'getBankWait', pollInterval: 0, startOnRender: true };
  onScreen(usePolling, { dataFetchDetails: details });
  await later(200);
  expect(sent('getBankWait')).toBe(1);
});

test('a poll that takes too long gives up once, and only in front of the user', async () => {
  const node = (name: string) => ({
    dataFetchDetails: {
      query: 'getBankWait',
      pollInterval: 30,
      startOnRender: true,
      timeout: 150,
      timeoutFunctionName: 'toggleBoolean',
      timeoutNavigationParams: { params: { stateIdentifier: name } },
    },
  });
  onScreen(usePollingWithTimeout, node('seen'));
  onScreen(usePollingWithTimeout, node('covered')).cover(true);
  onScreen(usePollingWithTimeout, node('left')).leave();
  await vi.waitFor(() => expect(entries().seen).toBe(true));
  // a last request may have been on its way
  await later(100);
  const all = sent('getBankWait');
  await later(100);
  expect(sent('getBankWait')).toBe(all);
  const { seen, covered, left } = entries();
  expect({ seen, covered, left }).toEqual({ seen: true });
});

test('a page that opens another one by itself does so once, and not when the user has gone elsewhere', async () => {
  const opened: unknown[] = [];
  install([{ actions: { pushPostConsolidatingStateIdentifiers: ({ page }) => opened.push(page) } }]);
  const open = (page: string) =>
    onScreen(useTimeBasedNavigation, { attributes: { page, redirectionTime: 80 } });
  const stays = open('A');
  open('B').cover(true);
  open('C').leave();
  await vi.waitFor(() => expect(opened).toEqual(['A']));
  stays.cover(true);
  stays.cover(false);
  await later(50);
  expect(opened).toEqual(['A']);
});
