/*
 * Runs the whole signed-in app through an order that the backend refuses with a 401. The app has
 * to go to the PIN screen and, after the unlock, return to the same preview without repeating the
 * request.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { currentRoute, navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { sandbox, unlockForTest } from '@/testing/sandbox';
import { press } from '@/testing/user';

// the app fetches them when they are first shown, for which a busy machine takes its time
beforeAll(() => import('@/features/trading/screens'));
beforeEach(() => sandbox.reset());
afterEach(() => act(handleLogout));

test('a user whose order finds the app locked is back at it after the unlock, and it is not sent again', async () => {
  await openAppSignedIn();
  const order = { symbol: 'btc', mode: 'BUY', orderType: 'INSTANT', depositCoinAmount: 700 };
  act(() => navigate('TRADEPREVIEW', { pageName: 'TradePreview', ...order }));
  // Only the first request fails, so an order repeated after the unlock would go through and be
  // counted below.
  await sandbox.fault({ operation: 'createOrderV2', kind: 'fail', status: 401, times: 1 });
  await press('Buy for ₹700.00');
  await waitFor(() => expect(currentRoute()?.name).toBe('LoginPin'));
  await act(unlockForTest);
  await screen.findByText('Buy for ₹700.00');
  // The route must carry the same parameters, or the preview would be for another order.
  expect(currentRoute()).toMatchObject({ name: 'TRADEPREVIEW', params: order });
  expect(await sandbox.arrived('createOrderV2')).toHaveLength(1);
});
