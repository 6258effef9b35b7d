import { CommonActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { StillWaiting } from '@/core/async';
import type { Told } from '@/core/layout';
import { currentRoute, dispatch, goBack, navigate, rootState } from '@/core/navigation/navigation';
import { Refused, Unconfirmed } from '@/data/graphql/outcomes';
import { handleLogout } from '@/data/session/session';
import { followSent, orderSent, requestSent } from '@/sdui/kit/followSent';
import { gated, type Sending } from '@/sdui/kit/gated';
import { byPage } from '@/sdui/kit/origin';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { openAppSignedIn } from '@/testing/app';
import { pressOn } from '@/testing/user';

afterEach(() => act(handleLogout));

/** Sends something from the wallet, and goes on to another page. */
async function sendFromWallet(outcome: () => Promise<unknown>, told: Told = orderSent) {
  await openAppSignedIn();
  act(() => navigate('WALLET'));
  await screen.findByText('Deposits and withdrawals');
  await act(async () => followSent(outcome(), thisScreen(), told, 'buy'));
  act(() => navigate('ORDERS'));
}
const press = (place: () => unknown, order: Sending = { isOrder: true }) =>
  act(async () => void gated(() => [order], place)());

test('as long as nobody knows how an order has ended, the next press first tells of it', async () => {
  const place = vi.fn();
  await sendFromWallet(() => Promise.reject(new Unconfirmed('lost')));
  await press(place);
  await screen.findByText('Your last order was sent');
  expect(place).not.toHaveBeenCalled();

  await pressOn(await screen.findByText('Go on anyway'));
  await waitFor(() => expect(currentRoute()?.name).toBe('ORDERS'));
  expect(place).not.toHaveBeenCalled();
  await press(place);
  expect(place).toHaveBeenCalledOnce();
});

test.each<[what: string, end: () => Promise<unknown>]>([
  ['answered', () => Promise.resolve({})],
  ['refused', () => Promise.reject(new Refused('The market is closed'))],
  [
    'refused after all',
    () => Promise.reject(new Unconfirmed(new StillWaiting(Promise.reject(new Refused('No'))))),
  ],
])('an order that was %s holds no other one back', async (_, end) => {
  const place = vi.fn();
  await sendFromWallet(end);
  await press(place);
  expect(place).toHaveBeenCalledOnce();
});

test('a request that may be an order is not sent from two pages at once, but holds nothing else back', async () => {
  const place = vi.fn();
  await sendFromWallet(() => new Promise(() => {}), requestSent);
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 6000);
  await press(place, { operation: 'save' });
  await press(place);
  await act(async () => void byPage(gated(() => [{ operation: 'buy', isOrder: true }], place)));
  expect(place).toHaveBeenCalledTimes(3);
  await press(place, { operation: 'buy' });
  await screen.findByText('This was already sent');
  expect(place).toHaveBeenCalledTimes(3);
  vi.restoreAllMocks();
});

test('a page that has sent an order, and is brought back by a browser, leads back again', async () => {
  await openAppSignedIn();
  act(() => navigate('WALLET'));
  await screen.findByText('Deposits and withdrawals');
  await act(async () => followSent(Promise.resolve({}), thisScreen(), orderSent, 'buy'));
  const before = rootState()!;
  act(goBack);
  act(() => dispatch(CommonActions.reset(before)));
  await waitFor(() => expect(currentRoute()?.name).toBe('HOME'));
});
