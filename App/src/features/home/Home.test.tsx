import { act, render, renderHook, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { installRegistries } from '@/app/registries';
import { Storage } from '@/core/storage/storage';
import { sandbox, signInForTest } from '@/data/session/testing';
import { setMutualFundsEnabledFlag } from '@/data/store/authReducer';
import { store } from '@/data/store/store';
import { setInternetStatus } from '@/data/store/user';
import { updateLocalState } from '@/sdui/core/componentState';
import { screenForTest, text } from '@/sdui/page/testing';
import { useTermsQuestion } from './duties';
import { Home } from './Home';

afterEach(() => vi.useRealTimers());

test('the page of the last visit is there at once, and the fresh one comes alive again after a time without network', async () => {
  installRegistries();
  await sandbox.reset();
  await signInForTest();
  Storage.writeJson('homeLayout', { components: [text('As it was yesterday')] });
  render(<Home />, screenForTest());
  expect(screen.getByText('As it was yesterday')).toBeTruthy();
  await screen.findByText('Popular coins');
  expect(screen.queryByText('As it was yesterday')).toBeNull();
  expect(JSON.stringify(Storage.readJson('homeLayout'))).toContain('Popular coins');

  const asked = async () =>
    (await Promise.all(['getMainHomeLayoutV5', 'fetchPortfolioAPIv2'].map(sandbox.arrived))).map(
      ({ length }) => length,
    );
  expect(await asked()).toEqual([1, 0]);
  act(() => void store.dispatch(setInternetStatus(false)));
  act(() => void store.dispatch(setInternetStatus(true)));
  await vi.waitFor(async () => expect(await asked()).toEqual([2, 1]));
});

test('the terms are asked for on the home, and never over another page', () => {
  vi.useFakeTimers();
  const { wrapper, cover } = screenForTest();
  const isOpen = () => store.getState().bottomSheet.currentBottomSheet === 'tosBottomSheet';
  store.dispatch(setMutualFundsEnabledFlag(true));
  updateLocalState('lumethTos', 'CONSENT_DOES_NOT_EXIST');
  renderHook(useTermsQuestion, { wrapper });
  cover(true);
  vi.advanceTimersByTime(5000);
  expect(isOpen()).toBe(false);
  cover(false);
  vi.advanceTimersByTime(5000);
  expect(isOpen()).toBe(true);
});
