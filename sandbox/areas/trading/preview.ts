import type { TypedNode } from '@/core/layout';
import { box, node, note } from '@/core/nodes';
import { line, tile, withFooter } from '../../parts';
import { type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { grouped, rupees } from '../../world/market';
import { type CoinOrder, hasFeeOnTop, nextPurchase, type Quote, quantity, quote } from '../../world/orders';
import { type TradeArgs, termsOf } from './offers';
import { coinPage } from './pages';

/** At which price it trades, and when. */
export function conditions({ type, coin, isSale, rate, day = 1, days = 7 }: CoinOrder['terms']): TypedNode[] {
  const price = rupees(rate, coin.rateDecimals);
  if (type === 'INSTANT') return [line('Price', price)];
  if (type === 'LIMIT')
    return [line(`${isSale ? 'Sells' : 'Buys'} at`, price), line('Waits for', `${days} days`)];
  const next = nextPurchase(day).toLocaleDateString('en-IN', {
    day: 'numeric',
    month: 'long',
    timeZone: 'UTC',
  });
  return [line('First purchase', 'Today'), line('Next purchase', next)];
}

const MUTATIONS = { INSTANT: 'createOrderV2', LIMIT: 'createLimitOrder', SIP: 'createSIPOrder' } as const;

function orderButton(offer: Quote, title: string, seconds: number): TypedNode {
  const { id, coin, isSale, type, amount, gets } = offer;
  const [depositCoin, destinationCoin] = isSale ? [coin.symbol, 'inr'] : ['inr', coin.symbol];
  return node('button', {
    title,
    isButtonFluid: true,
    buttonTitle: { trade: title, refresh: 'Refresh price' },
    forceRefreshAfterInSec: seconds,
    onClickInfo: {
      name: 'goToPage',
      page: type === 'INSTANT' ? 'LOADINGSCREEN' : 'TRADEFEEDBACK',
      tenant: 'CRYPTO',
      params: {},
      queryMutationParams: {
        isQueryMutation: 'mutation',
        queryMutationName: MUTATIONS[type],
        queryMutationVariables: {
          offerReferenceId: id,
          depositCoin,
          destinationCoin,
          depositCoinAmount: amount,
          destinationCoinAmount: gets,
          symbol: coin.symbol,
          mode: isSale ? 'SELL' : 'BUY',
          orderType: type,
          pageName: 'TradeFeedback',
        },
      },
    },
  });
}

/** The order as it will be placed, at a price of its own each time it is asked for. */
export function preview(args: TradeArgs, caller: Caller): PageAnswer {
  const { quoteSeconds } = caller.world;
  try {
    const offer = quote(signedIn(caller), termsOf(args), quoteSeconds);
    const { coin, isSale, type, pays, gets, fee } = offer;
    const coins = quantity(coin, isSale ? pays : gets);
    const sum = rupees(isSale ? gets : pays);
    const title = `${isSale ? 'Sell' : 'Buy'} for ${sum}${type === 'SIP' ? ' a month' : ''}`;
    const page = withFooter(
      coinPage(
        coin,
        'Check your order',
        tile(
          line(isSale ? 'You sell' : 'You pay', isSale ? coins : sum),
          line('You get', isSale ? sum : coins),
        ),
        box({ height: 12 }),
        tile(
          ...conditions(offer),
          line(hasFeeOnTop(coin, type) ? 'Fee, on top' : 'Fee, in the price', rupees(fee)),
        ),
        ...(type === 'LIMIT'
          ? []
          : [
              note(`The price holds for ${grouped(quoteSeconds, 0)} seconds.`, {
                textAlign: 'center',
                mt: 'sm',
              }),
            ]),
      ),
      orderButton(offer, title, quoteSeconds),
    );
    return { ...page, isRealtime: type === 'INSTANT' };
  } catch (error) {
    if (!(error instanceof Refusal) || error.status === 401) throw error;
    return { components: [], isError: true, errorMsg: error.message };
  }
}
