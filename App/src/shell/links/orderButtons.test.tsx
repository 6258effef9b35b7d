import { act, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { currentRoute, navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { followSent, orderSent } from '@/sdui/kit/followSent';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { openAppSignedIn } from '@/testing/app';
import { sandbox, signInAs } from '@/testing/sandbox';
import { press } from '@/testing/user';

beforeEach(() => sandbox.reset());
afterEach(() => act(handleLogout));

const bitcoin = { pageName: 'TradePreview', symbol: 'btc', mode: 'BUY', orderType: 'INSTANT' };
const ethereum = { symbol: 'eth', staked_amount: 0.1, duration: 30 };
const transfer = { currency: 'btc', amount: 0.001, expectedWithdrawalFee: '0', purposeOfWithdrawal: 'Gift' };

test.each<[what: string, open: () => unknown, button: string]>([
  ['a coin', () => navigate('TRADEPREVIEW', { ...bitcoin, depositCoinAmount: 500 }), 'Buy for ₹500.00'],
  ['a stake', () => navigate('STAKING_PREVIEW_OLD', { data: ethereum }), 'Lock 0.1 ETH'],
  [
    'coins that are sent',
    () =>
      navigate<string>('SEND_CRYPTO_PREVIEW', {
        payload: { ...transfer, userCryptoWithdrawalAddressUuid: '1' },
      }),
    'Send btc',
  ],
  [
    'a fund',
    () => navigate<string>('MUTUAL_FUNDS_PAYMENT_MODE_SCREEN', { scheme: 'LIQUID', amount: 500 }),
    'UPI',
  ],
  [
    'a share',
    () => navigate('DYNAMIC', { pageName: 'IE_ORDER', symbol: 'RELIANCE', size: '1', tradeType: 'Buy' }),
    'Buy for',
  ],
])(
  'while the last order has no answer, the button for %s tells of it and sends nothing',
  async (_, open, name) => {
    await openAppSignedIn(() => signInAs('9876543212'));
    await act(async () => followSent(new Promise(() => {}), thisScreen(), orderSent, 'buy'));
    act(() => void open());
    await press(new RegExp(`^${name}`));
    await waitFor(() => expect(currentRoute()?.name).toBe('SENT_EARLIER'));
  },
);
