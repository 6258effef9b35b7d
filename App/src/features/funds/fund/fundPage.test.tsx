/*
 * These tests drive the hooks and components of the fund page against the shared store, the
 * registered actions and a sandbox backend. A hook gets a hand-made layout node through
 * `onScreen`; the test then reads the node it gives back with `shown()`, or looks at the store and
 * the open screens after a press. The store is emptied before each test, so a test first puts in
 * what its case depends on. Those that use the backend reset the sandbox and sign in before
 * anything else.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { readPath } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { openBottomSheet } from '@/data/store/sheets';
import { clearStore, store } from '@/data/store/store';
import { runAction } from '@/sdui/kit/runAction';
import { installRegistries } from '@/shell/registries';
import { openNames, openScreens, topParams } from '@/testing/navigation';
import { sandbox, signInAs, signInForTest } from '@/testing/sandbox';
import { Connected, onScreen } from '@/testing/screen';
import { FundHeader } from './FundHeader';
import { FundPage } from './FundPage';
import { useFiguresCard } from './figuresCard';
import { useAllHoldingsButton, useHoldingBars } from './fundHoldings';
import { useInvestButton } from './investButton';
import { useProfileSheet } from './useProfileSheet';

// Actions are run by name here, so the registries have to be filled before the first test.
installRegistries();
beforeEach(clearStore);

const press = { name: 'onComponentClick', page: 'WALLET' };
/**
 * `callback` is in the parameters in order to be dropped: it serves the press itself and must not
 * travel on to the next page.
 */
const invest: LayoutNode = {
  attributes: {
    actions: {
      onClick: {
        ...press,
        params: {
          fund: 'FLEXI',
          schemeRiskStatus: 'High',
          callback: { action: 'handleMFToggleBottomSheet' },
        },
      },
    },
  },
};
/**
 * What is left of the parameters of `invest` once `callback` is taken out.
 */
const order = { fund: 'FLEXI', schemeRiskStatus: 'High' };

/** What a press on the button opens: a page by its name, or the sheet. */
const opened = async () => {
  openScreens('HOME');
  // The hook replaces the descriptor's name with a function, so the press is called directly and
  // not looked up.
  const press = onScreen(useInvestButton, invest).shown()?.attributes?.actions?.onClick?.name;
  // The result of the press is awaited inside `act`, so a press that rejects makes `opened` reject
  // too.
  await act(async () => typeof press === 'function' && press());
  // HOME is at index 0, so index 1 is the page that the press opened. If there is none, the name
  // of the current sheet is the answer, which is '' while no sheet is open.
  return openNames()?.at(1) ?? store.getState().bottomSheet.currentBottomSheet;
};

// An order needs both an investor who is ready and a clear risk. The store holds no risk profile
// here, so only `disableMFRiskProfile` can clear the risk: the first row fails on that, the last
// on readiness.
test.each([
  ['who is ready, and needs a profile', { is_ready_for_trade: true }, false, 'mutualFundBottomSheet'],
  ['who is ready', { is_ready_for_trade: true }, true, 'WALLET'],
  ['who is not ready', { is_ready_for_trade: false }, true, 'mutualFundBottomSheet'],
])('the button to an order leads there at once: %s', async (_, mfHome, disableMFRiskProfile, end) => {
  put('user', { mfHome, MFKYCData: { mf_workflow_status: 'IN_PROCESS' } });
  setEntries({ disableMFRiskProfile });
  expect(await opened()).toBe(end);
  if (end === 'WALLET') return expect(topParams()).toMatchObject(order);
  // The sheet keeps the way to the order in `buttonOnClick`, with page and parameters, so that its
  // button can go on from there. `kycDetails` mixes the risk status of the fund with the fields of
  // `MFKYCData`.
  return expect(store.getState().bottomSheet).toMatchObject({
    queryParams: {
      bottomSheetData: 'mutualFundAssetBottomSheet',
      kycDetails: { schemeRiskStatus: 'High', mf_workflow_status: 'IN_PROCESS' },
      buttonOnClick: { page: 'WALLET', name: 'handleMFKycStatusBottomSheetNavigation', params: order },
    },
  });
});

test('an investor whom nobody knows yet reads that something failed, never that they lack an account', async () => {
  await sandbox.reset();
  await signInAs('9876543212');
  // With the risk cleared, only the unknown investor can stop the press.
  setEntries({ disableMFRiskProfile: true });
  // The fault strikes once, so the second press below gets a proper answer.
  await sandbox.fault({ operation: 'getMFInvestorAndKYCData', kind: 'fail', status: 400, times: 1 });
  // A press that merely did nothing would give '', so 'nothing' proves that it rejected.
  expect(await opened().catch(() => 'nothing')).toBe('nothing');
  expect(store.getState().bottomSheet.currentBottomSheet).toBe('');
  // The failure is not remembered: a new press asks again and reaches the order.
  expect(await opened()).toBe('WALLET');
});

test('figures are explained only while their card is open, and the page can close it', () => {
  const meaning = { componentIdentifier: 'assetTableRowDefinition_mutual_funds_main' };
  const row = { uid: 'row' };
  const card = onScreen(useFiguresCard, { subComponents: [{ subComponents: [row, meaning] }] });
  // Read anew at each call, because the hook returns another node after each change.
  const rows = () => card.shown()?.subComponents?.[0]?.subComponents;
  expect(rows()).toEqual([row]);
  const toggle = card.shown()?.attributes?.actions?.onIconClick?.name as () => void;
  act(toggle);
  expect([rows(), card.shown()?.attributes?.isOpened]).toEqual([[row, meaning], true]);
  // `void` keeps the callback from returning a promise, so `act` stays synchronous.
  act(() => void runAction('handleAssetCollapsibleCard'));
  expect([rows(), card.shown()?.attributes?.isOpened]).toEqual([[row], false]);
});

const shares = (count: number, of: string) =>
  Array.from({ length: count }, (_, i) => ({ name: `${of} ${i}`, value: '₹5', percentage: '5 %' }));

// `SECTORS` lists the sectors and another type the companies; empty sectors fall back to the
// companies. `maxLimit` cuts 8 bars to 5, yet the button still counts all 8. In the fallback the
// button shows no count, although there are 3 bars.
test.each([
  ['sectors, cut', 'SECTORS', 'value', { sectors: shares(8, 'S'), maxLimit: 5 }, 5, 'S 0 ₹5', 'All(8)'],
  ['companies', 'X', 'asset', { sectors: shares(2, 'S'), companies: shares(3, 'C') }, 3, 'C 0 5 %', 'All(3)'],
  ['no sectors', 'SECTORS', 'value', { sectors: [], companies: shares(3, 'C') }, 3, 'C 0 ₹5', 'All'],
  ['nothing', 'SECTORS', 'value', undefined, 0, undefined, 'All'],
])('what a fund invests in: %s', (_, type, key, holdingData, count, first, words) => {
  put('assets', {
    assetHoldingsTypeData: type,
    assetHoldingsValueType: { index: 0, data: { key, label: '' } },
  });
  const bars = onScreen(useHoldingBars, {
    holdingData,
    attributes: { subComponentData: { type: 'statusProgressBar' } },
  }).shown()?.subComponents;
  expect(bars).toHaveLength(count);
  const { label, value } = bars?.[0]?.attributes ?? {};
  // Without bars there is no label, and the guard gives `undefined` instead of the text "undefined
  // undefined".
  expect(label && `${label} ${value}`).toBe(first);

  const button = { attributes: { text: 'All', actions: { onClick: { name: 'goToPage' } } } };
  // Two buttons go in, but only one may come out.
  const all = onScreen(useAllHoldingsButton, {
    holdingData,
    attributes: { actions: { onClick: { params: { symbol: 'GOLD' } } } },
    subComponents: [button, button],
  }).shown()?.subComponents;
  expect(all).toHaveLength(1);
  // The button takes its symbol from the node around it, and gets the holdings uncut, or an empty
  // list if there are none.
  expect(all?.[0]?.attributes).toEqual({
    text: words,
    actions: { onClick: { name: 'goToPage', params: { symbol: 'GOLD', holdingsData: holdingData ?? [] } } },
  });
});

test('the switch shows one kind of value after the other, and then starts again', () => {
  const { data } = store.getState().assets.assetHoldingsValueType;
  const share = { key: 'asset', label: 'Share' };
  const next = (dataList: readonly object[]) => {
    // The store is read right after this call without waiting, so the action has to change it
    // synchronously.
    void runAction('toggleAssetHoldingsValueTypeData', { params: { dataList } });
    return store.getState().assets.assetHoldingsValueType;
  };
  expect(next([data, share])).toEqual({ index: 1, data: share });
  expect(next([data, share])).toEqual({ index: 0, data });
  // An empty list has nothing to switch to, and leaves the choice as it was.
  expect(next([])).toEqual({ index: 0, data });
});

// A return of 0 is a known figure and reads 0.00%; only a missing one reads "--". An empty period
// leaves the bare word "Returns".
test.each([
  [2.5, '1M', '1M Returns', /2\.50?%/],
  [0, '', 'Returns', '0.00%'],
  [undefined, '1M', '1M Returns', '--'],
])('returns of %s over "%s"', (returns, returnsKeyParam, label, words) => {
  const fund = { title: 'A fund', badges: [], value_label: 'Price', price: '₹10' };
  render(
    <FundHeader
      {...fund}
      returnsData={returns === undefined ? {} : { one_month: returns }}
      completeDataSet={{ one_month: { returnsKeyParam } }}
    />,
    { wrapper: Connected },
  );
  screen.getByText(label);
  screen.getByText(words);
});

test('a sheet shows the risk profile from the backend, and the other sheet stays closed', async () => {
  await sandbox.reset();
  await signInForTest();
  const answers = { risk_time: 'Much later', risk_loss: 'Buy more', risk_income: 'Very safe' };
  // The profile is saved on the backend first, so the sheet has something to fetch.
  await act(() =>
    runAction('callMutation', {
      Mutation: 'saveRiskProfile',
      variables: { params: { params: answers } },
      context: { tenant: 'MUTUAL_FUNDS' },
    }),
  );
  const sheet = (name: string): LayoutNode => ({
    name,
    subComponents: [{ attributes: { text: 'You are $USER_RISK_PROFILE' } }],
  });
  const profile = onScreen(useProfileSheet, sheet('riskProfile'));
  const missing = onScreen(useProfileSheet, sheet('pendingKyc'));
  act(() => openBottomSheet('riskProfileProfileBottomSheet'));
  // The placeholder is filled only once the backend has answered, hence the wait.
  await waitFor(() =>
    expect(profile.shown()?.subComponents?.[0]?.attributes?.text).toBe('You are Aggressive'),
  );
  const isVisible = () => [profile, missing].map((each) => each.shown()?.attributes?.isVisible);
  expect(isVisible()).toEqual([true, false]);
  // The store names one current sheet, so opening this one closes the other.
  act(() => openBottomSheet('pendingKYCProfileBottomSheet'));
  expect(isVisible()).toEqual([false, true]);
});

test('a fund that the user has just seen opens as it was, until its fresh page arrives', async () => {
  await sandbox.reset();
  await signInForTest();
  const open = () => {
    const page = render(<FundPage route={{ params: { symbol: 'LIQUID' } }} />, { wrapper: Connected });
    return page.unmount;
  };
  const close = open();
  await screen.findAllByText(/^Start a SIP$/);
  close();
  // The second answer is held back, so whatever shows after `open` can only come from the first
  // visit.
  const answer = sandbox.hold('getMutualFundsAssetLayout');
  open();
  // `getAllByText` does not wait: the old page must be there at the first render.
  expect(screen.getAllByText(/^Start a SIP$/)).not.toEqual([]);
  answer();
  await waitFor(async () => expect(await sandbox.arrived('getMutualFundsAssetLayout')).toHaveLength(2));
});

test('the backend is told that an account for funds is missing only once that is known', async () => {
  await sandbox.reset();
  await signInForTest();
  render(<FundPage route={{ params: { symbol: 'GILT' } }} />, { wrapper: Connected });
  const told = async () =>
    (await sandbox.arrived('getMutualFundsAssetLayout')).map(({ args }) =>
      readPath(args, 'params.mf_kyc_status'),
    );
  // The status is left out while `mfHome` is unknown, since a guess would reach the backend as a
  // fact.
  await waitFor(async () => expect(await told()).toEqual([undefined]));
  act(() => put('user', { mfHome: { is_ready_for_trade: false } }));
  await waitFor(async () => expect(await told()).toEqual([undefined, 'NOT_STARTED']));
});
