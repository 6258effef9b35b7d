import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { node, text } from '@/core/nodes';
import { Storage } from '@/core/storage/storage';
import { entries, setEntries } from '@/data/store/entries';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { NewPortfolio } from './NewPortfolio';

beforeAll(installRegistries);
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
});

const tab = { params: { isFocused: true, pageName: 'PORTFOLIO_SCREEN', assetClass: 'CRYPTO' } };
const counts = async () =>
  (await Promise.all(['fetchDynamicLayout', 'fetchPortfolioCoinList'].map(sandbox.arrived))).map(
    ({ length }) => length,
  );
const trade = () => act(() => setEntries({ has_traded_successfully: true }));

test('the stored page is used until the user trades, but its old balances are ignored', async () => {
  const old = { portfolioData: { btc: { main_balance: 99 } } };
  const kept = [text('Kept'), text('Summary'), text('Above'), node('portfolioHackingComp', { data: old })];
  Storage.writeJson('portfolioLayout', { components: kept });
  const { wrapper, cover } = screenForTest();
  render(<NewPortfolio route={tab} />, { wrapper });
  expect(screen.getByText('Kept')).toBeTruthy();
  await screen.findByText('Bitcoin');
  expect(await counts()).toEqual([0, 1]);
  expect(entries().portfolioData).not.toHaveProperty('portfolio_balance.btc.main_balance', 99);

  fireEvent.click(screen.getByRole('tab', { name: 'Boosted' }));
  cover(true);
  trade();
  expect(await counts()).toEqual([0, 1]);
  cover(false);
  await screen.findByText('Performance');
  await vi.waitFor(() => expect(entries().has_traded_successfully).toBe(false));
  expect(await counts()).toEqual([1, 2]);
  expect(screen.getByRole('tab', { name: 'Spot' }).getAttribute('aria-selected')).toBe('true');
  expect(JSON.stringify(Storage.readJson('portfolioLayout'))).toContain('Performance');
});

test('a button works on a page that an older version of the app has stored with null', async () => {
  const params = { stateIdentifier: 'pressed', value: 1, selectedProps: null };
  const actions = { onClick: { name: 'onComponentClick', params } };
  Storage.writeJson('portfolioLayout', {
    components: [{ type: 'button', attributes: { title: 'Invest', actions } }],
  });
  render(<NewPortfolio route={tab} />, screenForTest());
  fireEvent.click(await screen.findByRole('button', { name: 'Invest' }));
  await vi.waitFor(() => expect(entries().pressed).toBe(1));
});

test('the user can try again after a failure, and a trade still reloads the page later', async () => {
  await sandbox.fault({ operation: 'fetchPortfolioCoinList', kind: 'fail', times: 1 });
  const { wrapper, cover } = screenForTest();
  render(<NewPortfolio route={tab} />, { wrapper });
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Bitcoin');

  await sandbox.fault({ operation: 'fetchDynamicLayout', kind: 'fail', times: 1 });
  trade();
  await vi.waitFor(async () => expect((await counts())[0]).toBe(2));
  await vi.waitFor(() => expect(entries().has_traded_successfully).toBe(true));
  cover(true);
  cover(false);
  await vi.waitFor(() => expect(entries().has_traded_successfully).toBe(false));
  expect(screen.getByText('Bitcoin')).toBeTruthy();
});

test('inside another page the portfolio loads when its tab opens, and does not replace the stored page for coins', async () => {
  Storage.writeJson('portfolioLayout', { components: [text('Of coins')] });
  const funds = { pageName: 'PORTFOLIO_SCREEN', assetClass: 'MUTUAL_FUNDS' };
  const { rerender } = render(<NewPortfolio {...funds} />, screenForTest());
  expect(await counts()).toEqual([0, 0]);
  rerender(<NewPortfolio {...funds} isFocused />);
  await screen.findByText('No funds yet');
  const [asked] = await sandbox.arrived('fetchDynamicLayout');
  expect(asked?.args.params).toMatchObject({ assetClass: 'MUTUAL_FUNDS', isSuperAppHome: false });
  expect(Storage.readJson('portfolioLayout')).toEqual({ components: [text('Of coins')] });
});
