import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { entries, setEntries } from '@/data/store/entries';
import { updatePortfolioState } from '@/data/store/portfolioRecord';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { addToastHost } from '@/design-system/sheets/toasts';
import { applyCoinPrices } from '@/features/portfolio/valuation/revalue';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { openNames, openScreens } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { onScreen, screenForTest } from '@/testing/screen';
import { useMarketCapGrowthData, usePortfolioListRealtime } from './marketCap';
import { PortfolioAnalysis } from './PortfolioAnalysis';
import { usePortfolioAssetCardListFilter, usePortfolioExploreCards } from './pills';

beforeAll(installRegistries);
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  put('user', { portfolioAnalysis: undefined });
  const held = (symbol: string) => ({
    symbol,
    main_balance: 1,
    invested_value: 100,
    invested_value_excluding_fee: 100,
  });
  onlyEntries({ portfolioData: updatePortfolioState({ portfolio_balance: [held('btc'), held('link')] }) });
  applyCoinPrices({ btc: { sell_rate: '110' }, link: { sell_rate: '90' } });
});

const pill = (id: string, label: string) => ({
  type: 'pills',
  attributes: { id, label, variant: 'secondary' },
});
const row = {
  attributes: {
    subComponentDetails: { type: 'pills' },
    defaultItem: { id: 'large_cap', label: 'Large cap' },
  },
  subComponents: [pill('large_cap', 'Large cap'), pill('mid_cap', 'Mid cap')],
};
const press = ({ attributes }: LayoutNode) => {
  const { name } = attributes?.actions?.onClick ?? {};
  if (typeof name === 'function') act(() => void name());
};

test('a pill changes the title, and shows the coins and the growth of its category', async () => {
  const button = { attributes: { component: 'explore_button', actions: { onClick: { name: 'goToPage' } } } };
  const lead = onScreen(usePortfolioExploreCards, button);
  expect(lead.shown()?.type).toBe('shimmer');
  const pills = onScreen(usePortfolioExploreCards, row);
  const title = onScreen(usePortfolioAssetCardListFilter, {
    subComponents: [{}, { subComponents: [{ type: 'text', attributes: { text: '…' } }] }],
  });
  const template = { type: 'AssetCardLiteMF', attributes: {} };
  const coins = onScreen(usePortfolioListRealtime, { attributes: { cardTemplate: template } });
  const growth = onScreen(useMarketCapGrowthData, {
    subComponents: [{ subComponents: [{ componentIdentifier: 'growth_percentage' }, { type: 'text' }] }],
  });
  const state = () => ({
    chosen: pills.shown()?.subComponents?.map(({ attributes }) => attributes?.variant),
    title: title.shown()?.subComponents?.[1]?.subComponents?.[0]?.attributes?.children,
    coins: coins.shown()?.subComponents?.map(({ uid }) => uid),
    growth: growth.shown()?.subComponents?.[0]?.subComponents?.map(({ attributes }) => attributes?.children),
  });
  expect(coins.shown()?.subComponents?.map(({ attributes }) => attributes?.isLoading)).toHaveLength(4);
  await vi.waitFor(() =>
    expect(state()).toEqual({
      chosen: ['primary', 'secondary'],
      title: 'Large cap',
      coins: ['btc', 'eth', 'sol', 'doge'],
      growth: ['10.00%', ' Growth with Large Cap!'],
    }),
  );
  act(() => applyCoinPrices({ btc: { sell_rate: '95' } }));
  expect(state().growth).toEqual(['5.00%', ' Loss with Large Cap!']);

  press(pills.shown()!.subComponents![1]!);
  expect(state()).toMatchObject({ chosen: ['secondary', 'primary'], title: 'Mid cap' });
  // the user has no coins in this category
  await vi.waitFor(() => expect(coins.shown()?.subComponents).toBeUndefined());
  expect(growth.shown()).toBeNull();
  expect(lead.shown()?.attributes?.actions?.onClick?.params).toMatchObject({ id: 'mid_cap' });
});

test('the user can try again when the coins of a category do not load', async () => {
  await sandbox.fault({ operation: 'getPortfolioMarketCapCard', kind: 'fail', times: 9 });
  const cardTemplate = { type: 'AssetCardLiteMF', attributes: {} };
  const coins = onScreen(usePortfolioListRealtime, { attributes: { cardTemplate } });
  await vi.waitFor(() => expect(JSON.stringify(coins.shown())).toContain('Try again'));
});

test('the page follows the prices, loads the chosen range, and starts with the first range next time', async () => {
  const { unmount } = render(<PortfolioAnalysis />, screenForTest());
  await screen.findByText('₹200.00');
  const asked = async (name: string) =>
    (await sandbox.arrived(name)).map(({ args }) => (args.params as { activeCap: string }).activeCap);
  act(() => applyCoinPrices({ btc: { sell_rate: '150' } }));
  expect(screen.getByText('₹240.00')).toBeTruthy();
  expect(screen.getByText('20%')).toBeTruthy();
  expect(await asked('fetchPortfolioAnalysis')).toEqual(['0']);

  act(() => setEntries({ portfolioGraphIndex: '1' }));
  await vi.waitFor(async () => {
    expect(await asked('fetchPortfolioAnalysis')).toEqual(['0', '1']);
    expect(await asked('fetchPortfolioGraph')).toEqual(['0', '1']);
  });
  fireEvent.click(screen.getByLabelText('What this page shows'));
  await screen.findByText('Got it');
  expect(store.getState().bottomSheet).toMatchObject({
    showBottomSheet: true,
    name: 'portfolioAnalysisHelp',
  });
  unmount();
  expect(entries().portfolioGraphIndex).toBe('0');
});

test.each([
  ['a user without coins', { current_value: 0, invested_value: 0 }, ['₹0.00', '0%']],
  ['a portfolio that has not loaded', {}, ['-', '-']],
])('%s', async (_, portfolio_summary, told) => {
  onlyEntries({ portfolioData: { portfolio_summary, portfolio_balance: {} } });
  render(<PortfolioAnalysis />, screenForTest());
  await screen.findByText('since you bought');
  for (const text of told) expect(screen.getAllByText(text).length).toBeGreaterThan(0);
});

test('when the page does not load, the user is told so and returns to the screen before', async () => {
  const told = vi.fn();
  addToastHost((toast) => toast && told(toast.props?.title));
  openScreens('HOME', 'ASSET');
  await sandbox.fault({ operation: 'fetchPortfolioAnalysis', kind: 'fail', times: 9 });
  render(<PortfolioAnalysis />, screenForTest());
  const words = 'Something Went Wrong, please try again after some time.';
  await vi.waitFor(() => expect(told).toHaveBeenCalledWith(words));
  expect(openNames()).toEqual(['HOME']);
});
