import { CommonActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { StillWaiting } from '@/core/async';
import { isUnderWay } from '@/core/navigation/flow';
import { currentRoute, dispatch, goBack, navigate, rootState } from '@/core/navigation/navigation';
import { Refused, Unconfirmed } from '@/data/graphql/outcomes';
import { handleLogout } from '@/data/session/session';
import { followSent, orderSent, sentFromScreen } from '@/sdui/kit/followSent';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { openAppSignedIn } from '@/testing/app';

afterEach(() => act(handleLogout));

test.each([
  ['whose answer does not come', false],
  ['to which a browser has returned meanwhile', true],
])('the page of an order %s is closed, until the order is refused after all', async (_, isBroughtBack) => {
  await openAppSignedIn();
  act(() => navigate('WALLET'));
  await screen.findByText('Add money');
  let refuse = (_: unknown) => {};
  const late = new Promise((_, reject) => {
    refuse = reject;
  });
  const order = isBroughtBack ? late : Promise.reject(new Unconfirmed(new StillWaiting(late)));
  act(() => followSent(order, thisScreen(), orderSent));
  if (isBroughtBack) {
    const before = rootState()!;
    act(goBack);
    act(() => dispatch(CommonActions.reset(before)));
  }
  await screen.findByText('This order was already sent');
  expect(screen.queryByText('Add money')).toBeNull();
  refuse(new Refused('The market is closed'));
  await waitFor(() => expect(screen.getByText('Add money')).toBeTruthy());
});

test('the page for which the user buys a coin stays as it is when the answer to that order is lost', async () => {
  await openAppSignedIn();
  act(() => navigate('STAKING_BUY', { data: { symbol: 'eth' } }));
  const stake = currentRoute()!.key;
  await waitFor(() => expect(isUnderWay('staking')).toBe(true));
  act(() => navigate('TRADE', { symbol: 'eth', mode: 'BUY' }));
  await waitFor(() => expect(isUnderWay('trade')).toBe(true));
  act(() => followSent(Promise.reject(new Unconfirmed('lost')), thisScreen(), orderSent));
  await screen.findByText('This order was already sent');
  expect(sentFromScreen(stake)).toBeUndefined();
});

test('an order that the user checks again before it is answered is not offered a second time, but another one is', async () => {
  await openAppSignedIn();
  const check = (depositAmount: number) => act(() => navigate('DEPOSIT', { depositAmount }));
  check(500);
  let answer = () => {};
  const order = new Promise<void>((done) => {
    answer = done;
  });
  act(() => followSent(order, thisScreen(), orderSent));
  act(goBack);
  check(700);
  expect(screen.queryByText('This order was already sent')).toBeNull();
  act(goBack);
  check(500);
  await screen.findByText('This order was already sent');
  act(goBack);
  await act(async () => answer());
  check(500);
  expect(screen.queryByText('This order was already sent')).toBeNull();
});
