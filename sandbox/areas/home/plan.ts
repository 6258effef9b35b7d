import type { ActionRequest } from '@/core/layout';
import { box, node, note } from '@/core/nodes';
import { open, page } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { identityOf, mayTrade } from '../../world/identity';
import type { Coin } from '../../world/market';
import { watched } from '../../world/watchlist';
import { coinAttributes } from '../market/coinRows';

/** Of all coins that can gain, these have the steadiest prices. */
const STEADY = ['btc', 'eth', 'bnb'];

/** The order pad of a coin, with the monthly purchase chosen already. */
const toPad = ({ symbol }: Coin): ActionRequest => ({
  name: 'push',
  page: 'DYNAMIC',
  params: {
    page: 'TRADE_FORM_V2',
    pageName: 'TRADE_FORM_V2',
    pageTenant: 'CRYPTO',
    mode: 'BUY',
    selectedOrderType: 'SIP',
    symbol,
  },
});

/** The page on which the user begins a monthly plan. */
export function startPlan(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // otherwise the page of a coin asks for what is missing
  const isReady = mayTrade(account) && identityOf(account).state;
  return page(
    'A little every month',
    note('Choose a coin. Set an amount and a date, and we buy for you every month until you stop.', {
      mb: 'sm',
    }),
    box(
      { gap: 8 },
      ...watched(STEADY).map((coin) =>
        node('assetCardLite', {
          ...coinAttributes(coin, caller.origin, 'plan'),
          actions: { onClick: isReady ? toPad(coin) : open('ASSET', { symbol: coin.symbol }) },
        }),
      ),
    ),
    note('These three are among the largest coins. Their prices move, but less than most.', {
      variant: 'label2',
      mt: 'sm',
    }),
  );
}
