import type { Page } from '@/core/layout';
import { box, node, note } from '@/core/nodes';
import { line, tile, withFooter } from '../../parts';
import { type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { grouped, rupees } from '../../world/market';
import { hasFeeOnTop, type Quote, quantity, quote } from '../../world/orders';
import { type TradeArgs, termsOf } from './offers';
import { coinPage } from './pages';

const price = ({ coin, rate }: Quote) => rupees(rate, coin.rateDecimals);
const onDay = (seconds = 0) =>
  new Date(seconds * 1000).toLocaleDateString('en-IN', { day: 'numeric', month: 'long', timeZone: 'UTC' });

/** How the order is named, what it does beside the usual, and what it is called on its button. */
function wordsFor(offer: Quote, { startDate }: TradeArgs) {
  const sum = rupees(offer.isSale ? offer.gets : offer.pays);
  const verb = offer.isSale ? 'Sell' : 'Buy';
  switch (offer.type) {
    case 'INSTANT':
      return { trade: `${verb} for ${sum}`, lines: [line('Price', price(offer))] };
    case 'LIMIT':
      return {
        trade: `${verb} for ${sum}`,
        lines: [
          line(offer.isSale ? 'As soon as it costs' : 'As soon as it costs only', price(offer)),
          line('Waits for', `${offer.days ?? 7} days`),
        ],
      };
    case 'SIP':
      return {
        trade: `Buy for ${sum} a month`,
        lines: [
          line('Price today', price(offer)),
          line('First purchase', 'Today'),
          line('Next purchase', onDay(startDate)),
        ],
      };
  }
}

const MUTATIONS = { INSTANT: 'createOrderV2', LIMIT: 'createLimitOrder', SIP: 'createSIPOrder' } as const;

function orderButton(offer: Quote, title: string, seconds: number): Page {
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
    const { coin, isSale, pays, gets, fee } = offer;
    const { trade, lines } = wordsFor(offer, args);
    const coins = quantity(coin, isSale ? pays : gets);
    const sum = rupees(isSale ? gets : pays);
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
          ...lines,
          line(hasFeeOnTop(coin, offer.type) ? 'Fee, on top' : 'Fee, in the price', rupees(fee)),
        ),
        ...(offer.type === 'LIMIT'
          ? []
          : [
              note(`The price holds for ${grouped(quoteSeconds, 0)} seconds.`, {
                textAlign: 'center',
                mt: 'sm',
              }),
            ]),
      ),
      orderButton(offer, trade, quoteSeconds),
    );
    return { ...page, isRealtime: offer.type === 'INSTANT' };
  } catch (error) {
    if (!(error instanceof Refusal) || error.status === 401) throw error;
    return { components: [], isError: true, errorMsg: error.message };
  }
}
