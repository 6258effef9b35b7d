/*
 * Tests the home against a sandbox backend: the stored and the fresh page, the choice of tabs and
 * asset classes, the header, the second load of coins and the question about terms. Most tests
 * reset the sandbox and sign in first, then write to device storage or the store what an earlier
 * visit would have left. Because storage and store are shared, the order of these steps decides
 * what a hook or component finds when it mounts.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { box, text } from '@/core/nodes';
import { Storage } from '@/core/storage/storage';
import { entries, setEntries } from '@/data/store/entries';
import { mergeField, put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { Home } from './Home';
import { HomeHeader } from './header/HomeHeader';
import { loadHomeData, useAssetClasses } from './initialData';
import { useTermsQuestion } from './questions';
import { useMissingCoins } from './useMissingCoins';

// A test that fails between faking and restoring the timers would otherwise leave the next one
// with a clock that stands still.
afterEach(() => vi.useRealTimers());

test('the stored page shows at once, and the fresh one loads again when the network is back', async () => {
  installRegistries();
  await sandbox.reset();
  await signInForTest();
  Storage.writeJson('homeLayout', { components: [text('As it was yesterday')] });
  // the start of the app has brought the user's coins
  setEntries({ portfolioData: { portfolio_summary: { current_value: 1 } } });
  render(<Home />, screenForTest());
  expect(screen.getByText('As it was yesterday')).toBeTruthy();
  // the page is only loaded once the user's data has arrived, a moment later
  await sleep(50);
  const userInfo = { is_kyc_complete: true };
  act(() => {
    setEntries({ userInfo });
    mergeField('authReducer', 'authState', { isUserKnown: true });
  });
  await screen.findByText('Popular coins');
  expect(screen.queryByText('As it was yesterday')).toBeNull();
  expect(JSON.stringify(Storage.readJson('homeLayout'))).toContain('Popular coins');

  // Gives the number of requests that have arrived, the layout first and the portfolio second.
  const asked = async () =>
    (await Promise.all(['getMainHomeLayoutV5', 'fetchPortfolioAPIv2'].map(sandbox.arrived))).map(
      ({ length }) => length,
    );
  // The coins were set above, so the page has loaded once and no portfolio has been asked for.
  expect(await asked()).toEqual([1, 0]);
  const [first] = await sandbox.arrived('getMainHomeLayoutV5');
  expect(first?.args).toMatchObject({ params: { userInfo } });
  // Two separate acts let the effect in Home run once for each value. In a single one the offline
  // step could go unnoticed, and nothing would load again.
  act(() => put('user', { isInternetConnected: false }));
  act(() => put('user', { isInternetConnected: true }));
  // The return of the network adds one layout request to the first, and the only portfolio
  // request.
  await vi.waitFor(async () => expect(await asked()).toEqual([2, 1]));
});

test('while the data of the home are late, users have the home that they had last', async () => {
  await sandbox.reset();
  await signInForTest();
  Storage.writeJson('whitelistedAssetClasses', { isMutualFundsEnabled: true });
  const hasFunds = () => store.getState().authReducer.authState.isSuperAppHome;
  renderHook(useAssetClasses);
  await vi.waitFor(() => expect(hasFunds()).toBe(true));
  // The answer has the last word: the funds that the device remembered gave true, and the
  // backend's entries now give false.
  await loadHomeData();
  expect(hasFunds()).toBe(false);
});

test('asset classes open at once as the device knows them, and then as the backend says', async () => {
  await sandbox.reset();
  await signInForTest();
  Storage.writeJson('whitelistedAssetClasses', { isFixedDepositEnabled: false, isUSStockEnabled: true });
  const open = () => {
    const { isFixedDepositEnabled, isUSStockEnabled } = store.getState().authReducer.authState;
    return [isFixedDepositEnabled, isUSStockEnabled];
  };
  // the second switch is missing, which closes nothing
  spoil('getAssetClassStatusDataV2', () => ({ isFixedDepositEnabled: true, isUSStockEnabled: null }));
  renderHook(useAssetClasses);
  // Checked without waiting, since the stored switches are applied in the effect itself, before
  // any answer can come.
  expect(open()).toEqual([false, true]);
  await vi.waitFor(() => expect(open()).toEqual([true, true]));
  vi.restoreAllMocks();
});

test('a stored header is used only if it is valid, and shows whether its story has been watched', async () => {
  installRegistries();
  const header = (kept: object) => {
    Storage.writeJson('homeHeaderLayout', kept);
    return render(<HomeHeader />, screenForTest());
  };
  // An object in place of a list holds no nodes, so the built-in header appears, known by its
  // "Refer & Earn" icon.
  const { unmount } = header({ version: 2 });
  expect(screen.getByLabelText('Refer & Earn')).toBeTruthy();
  unmount();
  const actions = { onClick: { name: 'goToPage', page: 'STORY' } };
  const story = { type: 'storyIcon', attributes: { imageUrl: 'https://pictures/story.png', actions } };
  header([{ type: 'cardContainer', subComponents: [story] }]);
  // The markup is compared as a whole, so the test holds for whatever look a watched story has.
  const before = screen.getByLabelText('Story').innerHTML;
  act(() => put('localState', { storyViewed: true }));
  expect(screen.getByLabelText('Story').innerHTML).not.toBe(before);
});

test('after the identity check the header greets the user by their name', async () => {
  installRegistries();
  await sandbox.reset();
  await signInForTest();
  Storage.removeItem('homeHeaderLayout');
  const verify = (is_kyc_complete: boolean) => act(() => setEntries({ userInfo: { is_kyc_complete } }));
  spoil('getHeaderLayout', () => ({ headerPageLayout: { components: [box({}, text('Hello'))] } }));
  verify(false);
  render(<HomeHeader />, screenForTest());
  await screen.findByText('Hello');
  // The sandbox must give its own answer again before the check is passed, because that change is
  // what makes the header load a second time.
  vi.restoreAllMocks();
  verify(true);
  await screen.findByText('Hello, Asha');
});

test('coins that failed to load at the start of the app are loaded again', async () => {
  await sandbox.reset();
  await signInForTest();
  setEntries({ portfolioData: undefined });
  // Only timeouts are faked. Five seconds pass the wait of 4000 ms, and the real clock must be
  // back before `waitFor`, which polls for the answer.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  renderHook(useMissingCoins, screenForTest());
  vi.advanceTimersByTime(5000);
  vi.useRealTimers();
  await vi.waitFor(() => expect(entries().portfolioData).toHaveProperty('portfolio_balance.btc'));
  expect(await sandbox.arrived('fetchPortfolioAPIv2')).toHaveLength(1);
});

test('the terms are asked for on the home, and never over another page', () => {
  vi.useFakeTimers();
  const { wrapper, cover } = screenForTest();
  const isOpen = () => store.getState().bottomSheet.currentBottomSheet === 'tosBottomSheet';
  mergeField('authReducer', 'authState', { isMutualFundsEnabled: true });
  setEntries({ lumethTos: 'CONSENT_DOES_NOT_EXIST' });
  renderHook(useTermsQuestion, { wrapper });
  // While another page covers the home, the five seconds must pass without a question, though its
  // wait is only 2000 ms.
  cover(true);
  vi.advanceTimersByTime(5000);
  expect(isOpen()).toBe(false);
  cover(false);
  // The wait starts afresh once the home is uncovered, so the question opens after two of these
  // five seconds.
  vi.advanceTimersByTime(5000);
  expect(isOpen()).toBe(true);
});
