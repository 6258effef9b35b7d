import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { text } from '@/core/nodes';
import { Storage } from '@/core/storage/storage';
import { entries, mergeEntry, setEntries } from '@/data/store/entries';
import { mergeField } from '@/data/store/put';
import { runAction } from '@/sdui/kit/runAction';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { backend } from '@/testing/pages';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { AssetHome } from './AssetHome';
import { Explore } from './Explore';
import { Market } from './Market';

beforeAll(installRegistries);
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  await sandbox.fault({ operation: 'getMarketRows', kind: 'empty' });
  onlyEntries({});
});

test('the stored market page is shown at once, until the fresh one arrives', async () => {
  Storage.writeJson('marketLayout', { components: [text('As it was yesterday')] });
  render(<Market />, screenForTest());
  expect(screen.getByText('As it was yesterday')).toBeTruthy();
  await screen.findByLabelText('Gainers');
  expect(screen.queryByText('As it was yesterday')).toBeNull();
  await screen.findByText(/^Market is (up|down|steady) in the last 24H$/);
});

test('each route of an asset class opens its tab, and the last choice is forgotten when the user leaves', async () => {
  // asking by role takes long on a whole page
  const open = () =>
    Array.from(document.querySelectorAll('[role=tab][aria-selected=true]'), (tab) => tab.ariaLabel);
  const { unmount } = render(
    <AssetHome route={{ name: 'ORDERS', params: { asset: 'crypto', version: 'v2' } }} />,
    screenForTest(),
  );
  await vi.waitFor(() => expect(open()[0]).toBe('Orders'));
  const [asked] = await sandbox.arrived('getAssetClassHomeLayout');
  expect(asked?.args.params).toMatchObject({ asset: 'crypto', version: 'v2', from: '' });

  mergeField('authReducer', 'authState', { isSuperAppHome: true });
  act(() => void runAction('goToPage', { page: 'MARKET', params: { categoryKey: 'losers' } }));
  await vi.waitFor(() => expect(open()).toEqual(expect.arrayContaining(['Market', 'Losers'])));
  fireEvent.click(screen.getByLabelText('Explore'));
  await screen.findByText('Popular coins');
  unmount();
  expect(entries()).toMatchObject({ assetHomeSelectedTab: null, nestedSelectedTabData: null });
});

test('a home that opens above another one shows the tab of its own route, and the one below keeps its tab', async () => {
  const home = (name: string) => <AssetHome route={{ name, params: { asset: 'crypto' } }} />;
  const { wrapper, cover } = screenForTest();
  const below = render(home('ASSETHOME'), { wrapper });
  fireEvent.click(await screen.findByLabelText('Portfolio'));
  cover(true);
  const above = render(home('ORDERS'), screenForTest());
  const tabIn = ({ container }: typeof below) =>
    container.querySelector('[role=tab][aria-selected=true]')?.getAttribute('aria-label');
  await vi.waitFor(() => expect(tabIn(above)).toBe('Orders'));
  act(() => {
    // its list of orders has just appeared, and writes this
    mergeEntry('nestedSelectedTabData', { 3: { selectedNestedName: 'Closed', selectedNestedIndex: 1 } });
    above.unmount();
  });
  cover(false);
  await vi.waitFor(() => expect(tabIn(below)).toBe('Portfolio'));
});

test('a home that closes leaves the tab that a link to the home below has chosen', async () => {
  const home = (name: string) => <AssetHome route={{ name, params: { asset: 'crypto' } }} />;
  const [lower, upper] = [screenForTest(), screenForTest()];
  render(home('ORDERS'), lower);
  lower.cover(true);
  const above = render(home('PORTFOLIO'), upper);
  upper.cover(true);
  const link = { assetHomeSelectedTab: 'ORDERS', assetHomeSelectedTabParams: { activeTab: 'history' } };
  act(() => setEntries(link));
  above.unmount();
  lower.cover(false);
  expect(entries()).toMatchObject(link);
});

test('nothing of an asset class stays when the user opens another one, even if that fails to load', async () => {
  const home = (asset: string) => <AssetHome route={{ name: 'ASSETHOME', params: { asset } }} />;
  const { rerender } = render(home('crypto'), screenForTest());
  await screen.findByLabelText('Explore');
  await sandbox.fault({ operation: 'getAssetClassHomeLayout', kind: 'fail', status: 400 });
  rerender(home('MF'));
  await screen.findByText('Try again');
  expect(screen.queryByLabelText('Explore')).toBeNull();
});

test('the page for exploring an asset class is drawn in steps, the first screenful at once', async () => {
  vi.useFakeTimers();
  const { asked, answer } = backend();
  render(<Explore route={{}} />, screenForTest());
  const seen = () => screen.queryAllByText(/^Node/).length;
  const after = (wait: number) => act(() => vi.advanceTimersByTimeAsync(wait));
  await answer({ pageLayout: { components: Array.from({ length: 10 }, (_, i) => text(`Node ${i}`)) } });
  expect(asked).toHaveLength(1);
  expect(seen()).toBe(4);
  await after(390);
  expect(seen()).toBe(4);
  await after(20);
  expect(seen()).toBe(8);
  await after(50);
  expect(seen()).toBe(10);
});
