import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { text } from '@/core/nodes';
import { Storage } from '@/core/storage/storage';
import { entries } from '@/data/store/entries';
import { mergeField } from '@/data/store/put';
import { runAction } from '@/sdui/kit/runAction';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { AssetHome } from './AssetHome';
import { Market } from './Market';

beforeAll(installRegistries);
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  await sandbox.fault({ operation: 'getMarketRows', kind: 'empty' });
  onlyEntries({});
});

test('the market of the last visit is there at once, and gives way to that of today', async () => {
  Storage.writeJson('marketLayout', { components: [text('As it was yesterday')] });
  render(<Market />, screenForTest());
  expect(screen.getByText('As it was yesterday')).toBeTruthy();
  await screen.findByRole('tab', { name: 'Gainers' });
  expect(screen.queryByText('As it was yesterday')).toBeNull();
  await screen.findByText(/^Market is (up|down|steady) in the last 24H$/);
});

test('each route of an asset class has its tab, which the user keeps until he leaves', async () => {
  const open = () => screen.getAllByRole('tab', { selected: true })[0]?.getAttribute('aria-label');
  const { unmount } = render(
    <AssetHome route={{ name: 'ORDERS', params: { asset: 'crypto', version: 'v2' } }} />,
    screenForTest(),
  );
  await vi.waitFor(() => expect(open()).toBe('Orders'));
  const [asked] = await sandbox.arrived('getAssetClassHomeLayout');
  expect(asked?.args.params).toMatchObject({ asset: 'crypto', version: 'v2', from: '' });

  mergeField('authReducer', 'authState', { isSuperAppHome: true });
  act(() => void runAction('goToPage', { page: 'MARKET', params: { categoryKey: 'losers' } }));
  expect(open()).toBe('Market');
  await vi.waitFor(() => expect(screen.getByRole('tab', { name: 'Losers', selected: true })).toBeTruthy());
  fireEvent.click(screen.getByRole('tab', { name: 'Explore' }));
  await screen.findByText('Popular coins');
  unmount();
  expect(entries()).toMatchObject({ assetHomeSelectedTab: undefined, nestedSelectedTabData: undefined });
});
