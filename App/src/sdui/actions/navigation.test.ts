/*
 * Drives the navigation actions by name through runAction, as a layout would, against a real stack
 * of test screens. The table covers single actions from the same start, and the later tests cover
 * the home of all asset classes and a push that waits for the server. Results are read from the
 * names of the open pages, the parameters of the top one, and the entries. Entries and the home
 * flag are set afresh before each test, because both influence where an action leads.
 */
import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { entries } from '@/data/store/entries';
import { mergeField } from '@/data/store/put';
import { addToastHost } from '@/design-system/sheets/toasts';
import { install } from '@/sdui/kit/registries';
import { runAction } from '@/sdui/kit/runAction';
import { onlyEntries } from '@/testing/entries';
import { openNames, openScreens, topParams } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { actions } from './fragment';

// runAction finds actions by their registered names, so this has to come before the first test
// runs.
install([actions]);

/**
 * Covers the kinds of entry that a parameter can point to: a plain text, a field that wraps its
 * text in `value`, and an entry that holds the name of a page.
 */
const state = { word_main: 'apples', amount_textInput_main: { value: '15', error: '' }, next_main: 'WALLET' };
beforeEach(() => {
  onlyEntries(state);
  mergeField('authReducer', 'authState', { isSuperAppHome: false });
});

const web = 'https://example.org/';
/**
 * Maps the route in a web address to a page. An address ending in 'route=back' opens WALLET, as
 * the name is put in capitals.
 */
const route = { back: { page: 'wallet', params: { id: 1 } } };

// Each row gives a title, the action, the names of the pages open afterwards and the parameters of
// the top page, where undefined leaves them unchecked. In the second row `word` is 'pears' and not
// 'apples', because handleNavigate writes its updates before it resolves the references.
test.each([
  ['in capitals', () => runAction('goToPage', { page: 'wallet' }), 'HOME ASSET WALLET', {}],
  [
    'with values of the state, as they are after its updates',
    () =>
      runAction('goToPage', {
        page: 'WALLET',
        params: { stateIdentifiers: { word: 'word_main' }, stateIdentifiersToUpdate: { word_main: 'pears' } },
      }),
    'HOME ASSET WALLET',
    { word: 'pears' },
  ],
  [
    'to the web by the layout',
    () => runAction('goToPage', { page: 'GENERIC_WEBVIEW', params: { webURL: web } }, 'x'),
    'HOME ASSET GENERIC_WEBVIEW',
    { webURL: web },
  ],
  [
    'to the web by the widget',
    () => runAction('goToPage', { page: 'GENERIC_WEBVIEW' }, web),
    'HOME ASSET GENERIC_WEBVIEW',
    { webURL: web },
  ],
  [
    'nowhere without an address',
    () => runAction('goToPage', { page: 'GENERIC_WEBVIEW' }, { nativeEvent: {} }),
    'HOME ASSET',
    undefined,
  ],
  [
    'from the web back into the app',
    () =>
      runAction(
        'goToPage',
        { page: 'GENERIC_WEBVIEW', params: { navigationParams: route } },
        `${web}@inAppRoute?route=back`,
      ),
    'HOME ASSET WALLET',
    { id: 1 },
  ],
  [
    'nowhere by a name that every object knows',
    () =>
      runAction(
        'goToPage',
        { page: 'GENERIC_WEBVIEW', params: { navigationParams: route } },
        '@inAppRoute?route=constructor',
      ),
    'HOME ASSET',
    undefined,
  ],
  ['back', () => runAction('goToBack'), 'HOME', undefined],
  ['back by a number in a text', () => runAction('navigationPop', { count: '1' }), 'HOME', undefined],
  [
    'nowhere by what is no number',
    () => runAction('navigationPop', { count: 'two' }),
    'HOME ASSET',
    undefined,
  ],
  [
    'on after no pop',
    () => runAction('popStackAndNavigation', { page: 'WALLET', params: { count: '' } }),
    'HOME ASSET WALLET',
    { count: '' },
  ],
  [
    'nowhere without a count',
    () => runAction('popStackAndNavigation', { page: 'WALLET' }),
    'HOME ASSET',
    undefined,
  ],
  [
    'on with the reported value',
    () => runAction('push', { page: 'WALLET', params: { hasParamsValue: true } }, 7),
    'HOME ASSET WALLET',
    { callBackValue: 7 },
  ],
  [
    'to the page of an entry, with what was typed',
    () =>
      runAction('pushPostConsolidatingStateIdentifiers', {
        page: 'next_main',
        params: {
          page: 'word_main',
          details: { kept: 1 },
          stateIdentifiers: { amount: 'amount_textInput_main' },
        },
      }),
    'HOME ASSET WALLET',
    { page: 'apples', amount: '15', details: { kept: 1, amount: '15' } },
  ],
])('leads %s', async (_, go, names, params) => {
  openScreens('HOME', 'ASSET');
  // Some actions are asynchronous, so the result is awaited inside `act`; otherwise the names
  // could be read before the page has changed.
  await act(async () => void (await go()));
  expect(openNames()?.join(' ')).toBe(names);
  if (params) expect(topParams()).toMatchObject(params);
});

test('on the home of all asset classes a page is shown as a tab, and opened only from elsewhere', () => {
  mergeField('authReducer', 'authState', { isSuperAppHome: true });
  const toOrders = () =>
    act(() => void runAction('goToPage', { page: 'ORDERS', params: { categoryKey: 'open' } }));
  // PORTFOLIO can show tabs itself, so choosing ORDERS only writes the two entries and the stack
  // stays as it is.
  openScreens('HOME', 'PORTFOLIO');
  toOrders();
  expect(openNames()).toEqual(['HOME', 'PORTFOLIO']);
  expect(entries()).toMatchObject({
    assetHomeSelectedTab: 'ORDERS',
    assetHomeSelectedTabParams: { categoryKey: 'open' },
  });
  // Leaves HOME on top, which cannot show the tabs. The same action then writes the entries and
  // also opens ORDERS.
  act(() => void runAction('navigationPop'));
  toOrders();
  expect(openNames()).toEqual(['HOME', 'ORDERS']);
});

test('the next page gets what the server has checked, not what is typed later, and opens neither once the user has left nor silently fails', async () => {
  await sandbox.reset();
  openScreens('HOME', 'ASSET');
  const go = () =>
    runAction('pushPostConsolidatingStateIdentifiers', {
      page: 'WALLET',
      params: {
        stateIdentifiers: { word: 'word_main' },
        queryParams: { queryType: 'query', queryName: 'checkAction', queryVariables: { word: 'word_main' } },
      },
    });
  // Left unawaited on purpose: the entry changes to 'pears' while the check is still under way.
  // Both the query and the next page must get 'apples', the value at the time of the press.
  const first = go();
  onlyEntries({ word_main: 'pears' });
  await act(() => first);
  expect(topParams()).toMatchObject({ word: 'apples' });
  expect((await sandbox.arrived('checkAction'))[0]?.args.params).toMatchObject({ word: 'apples' });

  // Going back closes the WALLET that the first push opened, while the second check is still
  // running. Its answer then comes for a page the user has left, so it must not open WALLET again.
  const second = go();
  act(() => void runAction('goToBack'));
  await act(() => second);
  expect(openNames()).toEqual(['HOME', 'ASSET']);

  const told = vi.fn();
  const stop = addToastHost((toast) => toast && told(toast.props?.title));
  // When the check fails, the user stays on ASSET and gets exactly one message, neither silence
  // nor a repeat.
  await sandbox.fault({ operation: 'checkAction', kind: 'fail' });
  await act(go);
  expect([openNames(), told.mock.calls.length]).toEqual([['HOME', 'ASSET'], 1]);
  stop();
});
