import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, test, vi } from 'vitest';
import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { PREVIEW_STAKING, STAKING_FEEDBACK } from '@/data/catalogue/trading';
import { send } from '@/data/graphql/send';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { sandbox } from '@/testing/sandbox';
import { spoil } from '@/testing/spoil';
import { fill, press } from '@/testing/user';

// the app fetches them when they are first shown, for which a busy machine takes its time
beforeAll(() => Promise.all([import('@/features/trading/screens'), import('./staking/widgets')]));

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
});
afterEach(() => {
  vi.restoreAllMocks();
  return act(handleLogout);
});

async function lockSome() {
  const preview = await send(PREVIEW_STAKING, { data: { symbol: 'eth', staked_amount: 0.1 } });
  await send(STAKING_FEEDBACK, { data: preview as object });
  act(() => navigate('STAKING_HOME', { tab: 1 }));
  fireEvent.click(await screen.findByText('0.1 ETH'));
}

const order = { pageName: 'TradePreview', symbol: 'btc', mode: 'BUY', orderType: 'INSTANT' };

test.each([
  [
    'an address that is none, and one with strange decimals',
    'getCryptoWalletDetails',
    ({ data }: AnyRecord) => ({
      data: [null, ...(data as object[]).map((each) => ({ ...each, coin_qty_precision: 'some' }))],
    }),
    () => void act(() => navigate('SEND_CRYPTO', { currency: 'btc' })),
    'Enter BTC Amount',
  ],
  [
    'kinds of orders without badges',
    'getTradeLayout',
    (page: AnyRecord) => ({ ...page, orderTypesData: [null, { label: 'Instant', tag: null }] }),
    () => void act(() => navigate('TRADEPREVIEW', { ...order, depositCoinAmount: 500 })),
    'Buy for ₹500.00',
  ],
  [
    'an order that only a newer app knows',
    'getTradeLayout',
    (page: AnyRecord) => JSON.parse(JSON.stringify(page).replaceAll('createOrderV2', 'createOrderV3')),
    async () => {
      act(() => navigate('TRADEPREVIEW', { ...order, depositCoinAmount: 500 }));
      fireEvent.click(await screen.findByText('Buy for ₹500.00'));
    },
    'Nothing was sent. Please try again',
  ],
  [
    'a form that does not tell which coin it is about',
    'getTradeInputData',
    (page: AnyRecord) => JSON.parse(JSON.stringify(page).replaceAll('"destinationCoin"', '"left out"')),
    async () => {
      act(() => navigate('TRADE', { pageQuery: 'TradeInput', assetCoinSymbol: 'btc', mode: 'buy' }));
      await press('Limit');
      await fill(/^For how much/, '500');
      await press('Set your price');
    },
    'We could not get a price. Please try again',
  ],
  [
    'an end of a stake that tells nothing',
    'unLockStakingItem',
    () => ({}),
    async () => {
      await lockSome();
      await press('Unlock Now');
      await press('Yes, Unlock');
    },
    'We could not confirm this. Please check what is locked before you try again',
  ],
  [
    'stakes of which hardly anything is known',
    'getManageStakingLayout',
    (page: AnyRecord) =>
      JSON.parse(JSON.stringify(page), (key, value) => {
        if (['children', 'duration_info', 'bottomSheetData'].includes(key)) return null;
        return key === 'data' && Array.isArray(value)
          ? [null, { title: 7, children: 'none' }, ...value]
          : value;
      }),
    lockSome,
    'Unlock Now',
  ],
  [
    'terms that are no text',
    'getStakingOnBoardLayout',
    (page: AnyRecord) => ({ ...page, bottomSheet_data: { tnc: { title: {}, description: {} } } }),
    async () => {
      act(() => navigate('STAKING_HOME'));
      fireEvent.click(await screen.findByText('Get started'));
    },
    'I Agree',
  ],
])('%s: the page stays, and is true', async (_, name, change, open, shown) => {
  spoil(name, change);
  await open();
  await screen.findByText(shown);
});
