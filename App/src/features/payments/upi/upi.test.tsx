import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { goBack, navigate, push } from '@/core/navigation/navigation';
import { tellSession } from '@/data/session/events';
import { handleLogout } from '@/data/session/session';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { runAction } from '@/sdui/kit/runAction';
import { openAppSignedIn } from '@/testing/app';
import { openNames, topParams } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { press, pressOn } from '@/testing/user';
import { shareDeposits } from './keptPayments';
import { useKeptShareDeposits } from './keptShareDeposits';
import { PAYMENT_STARTED } from './shareDepositStart';
import { UpiIdList } from './UpiIdList';
import { useKeptDeposits } from './upiDepositEnd';

afterEach(() => vi.restoreAllMocks());

describe('in the app', () => {
  beforeEach(async () => {
    await sandbox.reset();
    await openAppSignedIn();
  });
  afterEach(() => act(handleLogout));

  test.each([
    ['1,000', 100, '1,00,000', true],
    ['100', '100', 100, true],
    ['99.99', 100, 100_000, false],
    ['1,000', 100, undefined, false],
    ['', 100, 100_000, false],
  ])('%s can be paid between %s and %s: %s', async (typed, upiDepositMinLimit, upiDepositMaxLimit, can) => {
    put('localState', { depositInputVal: typed });
    await act(() => runAction('handleUpiPayment', { params: { upiDepositMinLimit, upiDepositMaxLimit } }));
    expect(openNames()?.at(-1) === 'UPI').toBe(can);
  });

  test.each([
    ['that the backend has refused', '103', 'This amount is not possible by UPI', 0],
    ['that no app has taken', '500', 'There is no UPI app on this phone', 1],
  ])('the app does not wait for a payment %s', async (_, amount, words, opened) => {
    const opens = vi.spyOn(window, 'open').mockReturnValue(null);
    put('localState', { depositInputVal: amount });
    act(() => navigate('UPI'));
    await press(`Pay ₹${amount}`);
    await screen.findByText(words);
    expect(opens).toHaveBeenCalledTimes(opened);
    expect(store.getState().upi).toMatchObject({ isPaymentInitiated: false, depositId: '' });
  });

  test('no other UPI ID can be chosen between a press on "Pay" and the payment app', async () => {
    vi.spyOn(window, 'open').mockReturnValue(null);
    put('localState', { depositInputVal: '500' });
    act(() => navigate('UPI'));
    const pay = await screen.findByRole('button', { name: 'Pay ₹500' });
    const areClosed = () =>
      screen.getAllByRole('radio').map((row) => row.getAttribute('aria-disabled') === 'true');
    expect(areClosed()).not.toContain(true);
    const release = sandbox.hold('getRedirectionLink');
    await pressOn(pay);
    await waitFor(() => expect(areClosed()).not.toContain(false));
    release();
    await waitFor(() => expect(areClosed()).not.toContain(true));
  });

  test('the user is told of a payment during which the phone has ended the app', async () => {
    const opens = vi.spyOn(window, 'open').mockReturnValue(window);
    put('localState', { depositInputVal: '500' });
    act(() => navigate('UPI'));
    await press('Pay ₹500');
    await waitFor(() => expect(store.getState().upi.isPaymentInitiated && opens.mock.calls[0]).toBeTruthy());
    act(() => navigate('HOME'));
    // what was only in memory is gone
    act(() => tellSession('ended'));
    await fetch(String(opens.mock.calls[0]![0]), {
      method: 'POST',
      body: new URLSearchParams({ choice: 'Pay' }),
    });
    renderHook(useKeptDeposits);
    await screen.findByText('₹500 is in your wallet');
  });

  test('the same holds for a payment for shares', async () => {
    const variables = { way: 'PAGE', amount: { value: '500' } };
    const queries = [{ name: 'payForShares', type: 'mutation', variables }];
    await act(() => runAction('callAPI', { params: { queries } }));
    await waitFor(() => expect(openNames()?.at(-1)).toBe('IE_DEPOSIT_WEBVIEW'));
    const { webURL } = topParams() as { webURL: string };
    act(() => tellSession('ended'));
    await fetch(webURL, { method: 'POST', body: new URLSearchParams({ choice: 'Pay' }) });
    renderHook(useKeptShareDeposits);
    await screen.findByText(/^There is an update on your payment/);
    expect(shareDeposits.all()).toEqual({});
  });

  test('a user who leaves the page for a payment is not asked about it after the next start', async () => {
    act(() => navigate('IE_DEPOSIT_WEBVIEW', { deposit_id: 'd1' }));
    await waitFor(() => expect(shareDeposits.all()).toHaveProperty('d1'));
    act(goBack);
    await waitFor(() => expect(shareDeposits.all()).toEqual({}));
  });

  test('a payment for shares is shown as pending when no answer comes in time', async () => {
    act(() => navigate('DEPOSIT'));
    act(() => push('GATEWAY', { depositAmount: '500' }));
    setEntries({ [PAYMENT_STARTED]: 'INITIATED' });
    const shown: number[] = [];
    const leave = store.subscribe(() => shown.push(store.getState().localState.loadingProgress));
    act(() => push('IE_PAYMENT_LOADING_SCREEN', { waitTimeSeconds: 3, upi_app: 'demo' }));
    await waitFor(() =>
      expect(topParams()).toEqual({
        page: 'IE_DEPOSIT_FEEDBACK',
        params: { type: 'pending', upi_app: 'demo' },
      }),
    );
    leave();
    expect(shown.some((progress) => progress > 0 && progress < 100)).toBe(true);
    expect(openNames()?.slice(-2)).toEqual(['DEPOSIT', 'DYNAMIC']);
    expect(entries()[PAYMENT_STARTED]).toBeUndefined();
  });
});

test('the UPI ID that the backend has marked is used, until the user chooses another one', () => {
  const ids = ['a@demo', 'b@demo', 'c@demo'].map((upi_id, id) => ({
    id,
    upi_id,
    selected: id === 1,
    isHaveRadioButton: true,
  }));
  render(<UpiIdList verifiedUpiIds={ids} />, { wrapper: Connected });
  const chosen = () => store.getState().upi.selectedUpiId;
  expect(chosen()).toBe('b@demo');
  fireEvent.click(screen.getByText('c@demo'));
  expect(chosen()).toBe('c@demo');
});
