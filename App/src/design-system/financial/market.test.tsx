import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { RealtimeTextComponent } from '@/design-system/basics/RealtimeTextComponent';
import { AssetAllocationCard } from './AssetAllocationCard';
import { AssetCard } from './AssetCard';
import { AssetGraphHeader } from './AssetGraphHeader';
import { AssetGraphMutualFundsHeader } from './AssetGraphMutualFundsHeader';
import { AssetNetWorthCard } from './AssetNetWorthCard';
import { BarChartDetails } from './BarChartDetails';
import { HighestLowest } from './HighestLowest';
import { IndexOptionCard } from './IndexOptionCard';
import { NetWorth } from './NetWorth';
import { RealtimeMarketDepth } from './RealtimeMarketDepth';
import { RefreshButton } from './RefreshButton';
import { TransactionHistoryCard } from './TransactionHistoryCard';
import { draw } from './testing';
import { WatchListChip } from './WatchListChip';

const texts = () => [...document.querySelectorAll('[dir=auto]')].map((text) => text.textContent);

const payment = { label: 'Sold', icon: 'bank_white', variant: 'completed', dateTime: '5 Jan' } as const;
const index = { name: 'NIFTY', price: 100, change: '1,250.50', percentage: -2, percentageStateKey: 'change' };
test.each<[string, ReactElement]>([
  ['tile', <AssetNetWorthCard key="" {...index} />],
  ['chip', <WatchListChip key="" price={1} percentageChange={-2} percentageChangeStateKey="change" />],
  ['option', <IndexOptionCard key="" {...index} />],
])('a %s follows the live change, and a change of 0 has no direction', (_, card) => {
  const set = draw(card);
  expect(screen.getByLabelText('Down 2.00%')).toBeTruthy();
  set({ change: 1.234 });
  expect(screen.getByLabelText('Up 1.23%')).toBeTruthy();
  set({ change: 0 });
  expect(screen.getByLabelText('0.00%')).toBeTruthy();
});

test.each<[string, ReactElement]>([
  ['$187.30', <AssetCard key="" coinName="Gold" price="$187.30" />],
  ['$1,200', <NetWorth key="" netWorth="$1,200" />],
  ['High $190.10', <HighestLowest key="" highPrice="$190.10" />],
  ['₹2,500', <WatchListChip key="" price="₹2,500" percentageChange={1} />],
  ['0.00000089', <TransactionHistoryCard key="" {...payment} price={8.9e-7} currency="" />],
  ['0.00000089 BTC', <RealtimeTextComponent key="" value={8.9e-7} suffix=" BTC" />],
  ['33.33%', <AssetAllocationCard key="" allocationPercent={100 / 3} />],
])('an amount is shown as %s, written out and with its own currency', (text, card) => {
  render(card);
  expect(texts()).toContain(text);
});

test.each([
  [{ price: '₹500' }, '₹500', '₹5,12,345.1'],
  [{ price: '$500' }, '$500', '$512,345.1'],
  [{ price: '500', currency: '$' }, '500', '$512,345.1'],
] as const)('above a graph %j is %s until there is a live price: %s', (given, fixed, live) => {
  const set = draw(<AssetGraphHeader title="Price" {...given} priceStateKey="price" />);
  expect(texts()[1]).toBe(fixed);
  set({ price: 512345.1 });
  expect(texts()[1]).toBe(live);
});

test.each([
  ['marketUp', '12.4', 'Up 12.40%'],
  ['marketDown', '12.4', 'Down 12.40%'],
  ['marketDown', '-12.4', 'Down 12.40%'],
  ['marketDown', '-', undefined],
] as const)('the returns of a fund in %s of %s', (priceColor, percentChange, told) => {
  render(
    <AssetGraphMutualFundsHeader
      title="Fund"
      badges={[]}
      value_label="NAV"
      price="₹10"
      price_change_label="Returns"
      {...{ priceColor, percentChange }}
    />,
  );
  const figure = [...document.querySelectorAll('[dir=auto]')].at(-1);
  expect(figure?.closest('[role=img]')?.getAttribute('aria-label') ?? figure?.textContent).toBe(told ?? '--');
});

test('an order book shows the live level in each of its rows, whatever the store calls its fields', () => {
  const set = draw(
    <RealtimeMarketDepth
      bid={[{ price: 10, qty: 1 }, {}]}
      ask={[{ price: 11, qty: 2 }]}
      bidValueStateKey="book.bids"
      bidPriceKey="p"
      totSellQty={2}
    />,
  );
  set({ book: { bids: [{ p: 9, qty: 0 }, { p: 8 }, { p: 7, qty: 7 }] } });
  expect(texts()).toEqual([
    ...['Bid Price', 'Qty', '9', '0', '8', '--', 'Total', '--'],
    ...['Ask Price', 'Qty', '11', '2', 'Total', '2'],
  ]);
});

test.each([
  ['44,30,03,091.8', '44.3Cr'],
  [98214325.75, '9.82Cr'],
  ['1,20,000', '1,20,000'],
  ['0.00012345678', '0.00012345678'],
])('an offer of %s reads %s', (qty, shown) => {
  const set = draw(<RealtimeMarketDepth bid={[{ price: 10, qty: 1 }]} bidValueStateKey="bids" />);
  set({ bids: [{ qty }] });
  expect(texts()[3]).toBe(shown);
});

test('bars belong to the chosen tab, and to the first one when that is gone', () => {
  const choose = vi.fn();
  const retry = vi.fn();
  const bars = (name: string) => [{ name, label: '1%', percentChange: 1 }];
  const tabs = [
    { id: 'day', label: 'Day' },
    { id: 'week', label: 'Week' },
    { id: 'year', label: 'Year' },
  ];
  const chart = (tabNames?: typeof tabs) => (
    <BarChartDetails
      tabNames={tabNames}
      allData={{ day: bars('IT'), week: bars('Banks') }}
      onClick={choose}
      onRetryClick={retry}
    />
  );
  const { rerender } = render(chart());
  fireEvent.click(screen.getByText('Retry'));
  expect(retry).toHaveBeenCalledOnce();
  rerender(chart(tabs));
  expect(screen.getByText('IT')).toBeTruthy();
  fireEvent.click(screen.getByRole('tab', { name: 'Week' }));
  expect(screen.getByText('Banks')).toBeTruthy();
  fireEvent.click(screen.getByRole('tab', { name: 'Year' }));
  expect(screen.getByText('Oops! No Data Available')).toBeTruthy();
  expect(choose.mock.calls).toEqual([['week'], ['year']]);
  rerender(chart(tabs.slice(0, 2)));
  expect(screen.getByText('IT')).toBeTruthy();
});

test('a refresh button cannot be pressed while it is loading', () => {
  const refresh = vi.fn();
  const { rerender } = render(<RefreshButton onClick={refresh} />);
  fireEvent.click(screen.getByLabelText('Refresh'));
  rerender(<RefreshButton onClick={refresh} isLoading />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(refresh).toHaveBeenCalledOnce();
});
