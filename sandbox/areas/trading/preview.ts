import type { TypedNode } from '@/core/layout';
import { box, node, note } from '@/core/nodes';
import { initialState, keyed, line, page, set, strong, tile, when, withFooter } from '../../parts';
import { type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { dateOf } from '../../world/clock';
import { coinLogo, rupees } from '../../world/market';
import {
  type CoinOrder,
  costs,
  hasFeeOnTop,
  isBeaten,
  nextPurchase,
  type Quote,
  quantity,
  quote,
  rateFor,
} from '../../world/orders';
import { type TradeArgs, termsOf } from './offers';
import { coinIcon, headline } from './pages';

/** Rupees by their names, in lines. */
export const sums = (figures: ReturnType<typeof costs>): readonly TypedNode[] =>
  figures.map(([label, amount]) => line(label, rupees(amount)));

/** The price at which the order trades, and when. */
export function conditions(terms: CoinOrder['terms']): TypedNode[] {
  const { type, coin, rate, price = rate, day = 1, days = 7 } = terms;
  const inRupees = (amount: number) => rupees(amount, coin.rateDecimals);
  if (type === 'INSTANT') return [line('Price', inRupees(rate))];
  if (type === 'LIMIT')
    return isBeaten(terms)
      ? [line('Limit price', inRupees(price)), line('Current price', inRupees(rate))]
      : [line('Limit price', inRupees(price)), line('Valid for', `${days} days`)];
  return [line('First purchase', 'Today'), line('Next purchase', dateOf(nextPurchase(day).getTime()))];
}

/**
 * How far a limit is from the market, and what that leads to, because a wrong digit in a long price is easily missed.
 */
function distance(terms: Quote): TypedNode {
  const { coin, isSale, price = 0, days = 7 } = terms;
  const percent = Math.round(100 * (price / rateFor(coin, isSale) - 1));
  const far = percent
    ? `${Math.abs(percent)}% ${percent < 0 ? 'below' : 'above'} today's price`
    : "Close to today's price";
  const [icon, then, words] = isBeaten(terms)
    ? ([
        'failed_pink',
        'this order will be executed right away',
        `You ${isSale ? 'sell' : 'buy'} at the market price, not at your limit.`,
      ] as const)
    : ([
        'time_grey',
        'this order waits',
        `For ${days} ${days === 1 ? 'day' : 'days'}. It costs nothing if the price is never reached.`,
      ] as const);
  return box(
    { color: 'black01', radius: 'lg', p: 'sm', gap: 12, flexDirection: 'row' },
    node('icon', { name: icon, size: 'sm' }),
    box({ flex: 1, gap: 4 }, strong(`${far}: ${then}`), note(words)),
  );
}

const PAST = 'trade_isPricePast';

/** The coin, in a ring that fills while its price holds. */
const ring = ({ id, coin }: Quote, origin: string, seconds: number) =>
  keyed(
    `ring ${id}`,
    node('circularProgressBar', {
      coinIcon: coin.symbol,
      coinSrc: coinLogo(coin, origin),
      size: 'xxxl',
      lineWidth: 4,
      barColor: 'green04',
      backgroundBarColor: 'black02',
      animationDelay: 0,
      progressDuration: seconds * 1000,
      accessibilityLabel: 'Time left for this price',
    }),
  );

const countdown = ({ id }: Quote, seconds: number): readonly TypedNode[] => [
  when(
    PAST,
    false,
    keyed(
      `countdown ${id}`,
      box(
        { flexDirection: 'row', justifyContent: 'center', gap: 4 },
        note('Price valid for'),
        node('countdownTimerText', {
          startVal: seconds,
          variant: 'body',
          weight: 700,
          actions: { onCompletion: set({ [PAST]: true }) },
        }),
        note('seconds'),
      ),
    ),
  ),
  when(PAST, true, note('This price has expired. Please refresh it.', { textAlign: 'center' })),
];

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

/** The page that shows the order before it is placed. Each request gets a new price. */
export function preview(args: TradeArgs, caller: Caller): PageAnswer {
  const { origin, world } = caller;
  const { quoteSeconds } = world;
  try {
    const offer = quote(signedIn(caller), termsOf(args), quoteSeconds);
    const { coin, isSale, type, pays, gets, fee, tax } = offer;
    const coins = quantity(coin, isSale ? pays : gets);
    const money = isSale ? gets : pays;
    const sum = rupees(money);
    const [brings, gives] = isSale ? [sum, coins] : [coins, sum];
    const title = isSale ? `Sell ${coins}` : `Buy for ${sum}${type === 'SIP' ? ' every month' : ''}`;
    const feeLabel = hasFeeOnTop(coin, type) ? 'Fee, extra' : 'Fee, included';
    const layout = withFooter(
      page(
        'Check your order',
        initialState({ [PAST]: false }),
        headline(
          type === 'LIMIT' ? coinIcon(coin, origin, 'xxxl') : ring(offer, origin, quoteSeconds),
          type === 'SIP' ? 'You get today' : isBeaten(offer) ? 'You get about' : 'You get',
          brings,
        ),
        ...(type === 'LIMIT' ? [distance(offer), box({ height: 12 })] : []),
        tile(
          line(isSale ? 'You sell' : 'You pay', gives),
          ...conditions(offer),
          ...sums(costs(isSale, { money, fee, tax }, feeLabel)),
        ),
        ...(type === 'LIMIT' ? [] : [box({ height: 16 }), ...countdown(offer, quoteSeconds)]),
      ),
      orderButton(offer, title, quoteSeconds),
    );
    return { ...layout, isRealtime: type === 'INSTANT' };
  } catch (error) {
    if (!(error instanceof Refusal) || error.status === 401) throw error;
    return { components: [], isError: true, errorMsg: error.message };
  }
}
