import { cutAmount, multiply } from '@/core/money/decimal';
import { node } from '@/core/nodes';
import { type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { type Coin, coinBySymbol, grouped, roughly, rupees } from '../../world/market';
import { LIMITS, type OrderType, PRICES, rateFor } from '../../world/orders';
import { balanceOf } from '../../world/wallet';
import { feesOf, limitsOf, type TradeArgs, termsOf } from './offers';

const KINDS = {
  INSTANT: {
    label: 'Instant',
    descriptionTitle: 'Instant order',
    descriptionInfo: 'Executed at the current price, which you see before you order.',
  },
  LIMIT: {
    label: 'Limit',
    descriptionTitle: 'Limit order',
    descriptionInfo:
      'You set the price. The order waits for it, and costs nothing if the price is never reached.',
  },
  SIP: {
    label: 'SIP',
    descriptionTitle: 'Monthly SIP',
    descriptionInfo: 'Buy for the same amount every month. You can pause it at any time.',
    tag: ['New'],
  },
} as const;

/** What the next page is told of an order. */
function orderParams(coin: Coin, isSale: boolean, orderType: OrderType, pageName = 'TradePreview') {
  const [depositCoin, destinationCoin] = isSale ? [coin.symbol, 'inr'] : ['inr', coin.symbol];
  const mode = isSale ? 'SELL' : 'BUY';
  return { pageName, symbol: coin.symbol, mode, orderType, depositCoin, destinationCoin };
}

const quarters = [
  { label: '25%', value: 0.25 },
  { label: '50%', value: 0.5 },
  { label: 'MAX', value: 1 },
];

function form(coin: Coin, isSale: boolean, isPlan: boolean, caller: Caller) {
  const params = (type: OrderType) => orderParams(coin, isSale, type);
  const name = coin.symbol.toUpperCase();
  const account = signedIn(caller);
  const question = `${isSale ? 'How many' : 'For how much'}? 1 ${name} is about ${roughly(rateFor(coin, isSale))}`;
  return node('tradeForm', {
    headerTitle: `${isSale ? 'Sell' : 'Buy'} ${coin.name}`,
    orderDetails: { symbol: coin.symbol, mode: isSale ? 'SELL' : 'BUY' },
    inputDetails: {
      inputTitle: isSale && !balanceOf(account, coin.symbol) ? `You have no ${name} to sell` : question,
      defaultInputPlaceholder: '0',
      currency: isSale ? '' : '₹',
      instantOrderMaxError: `For more than ${rupees(LIMITS.INSTANT.most, 0)}, place a limit order`,
      ...limitsOf(account, coin, isSale),
    },
    percentData: quarters,
    orderTypeTitle: 'Order type',
    defaultOrderType: isPlan && !isSale ? 'SIP' : 'Instant',
    orderTypesData: isSale ? [KINDS.INSTANT, KINDS.LIMIT] : Object.values(KINDS),
    precision: { inr_decimal_precision: 2, coin_qty_decimal_precision: coin.quantityDecimals },
    sipDetails: { defaultSIPDate: 5, label: 'SIP date' },
    buttonCTA: { Instant: 'Check your order', Limit: 'Set your price', SIP: 'Check your SIP' },
    onClickInfo: {
      Instant: { page: 'TRADEPREVIEW', params: params('INSTANT') },
      Limit: {
        page: 'TRADELIMIT',
        queryMutationParams: orderParams(coin, isSale, 'LIMIT', 'TradeLimit'),
      },
      SIP: { page: 'TRADEPREVIEW', params: params('SIP') },
    },
    getMaxTradeAmount: feesOf(account, coin, isSale),
  });
}

/** Where an order for a coin begins. A request that names no coin is for Bitcoin. */
export function tradeInput({ symbol, mode = '', selectedOrderType }: TradeArgs, caller: Caller): PageAnswer {
  const coin = coinBySymbol.get(symbol || 'btc');
  if (!coin) throw new Refusal(404, 'We could not find this coin');
  return {
    pagename: 'trade',
    pageAttributes: { fragmentContainer: true },
    components: [form(coin, mode.toUpperCase() === 'SELL', selectedOrderType === 'SIP', caller)],
  };
}
export const orderPad = ({ params = {} }: { params?: TradeArgs }, caller: Caller): PageAnswer =>
  tradeInput(params, caller);

/** The page for the price of a limit order. */
export function limitPad(args: TradeArgs): PageAnswer {
  const { coin, isSale, amount } = termsOf(args, 'LIMIT');
  const rate = rateFor(coin, isSale);
  const price = (factor: number) =>
    grouped(Number(cutAmount(multiply(rate, factor), coin.rateDecimals)), coin.rateDecimals);
  const step = (percent: number) => ({
    label: `${percent > 0 ? '+' : ''}${percent}%`,
    value: 1 + percent / 100,
  });
  return [
    node('tradeFormLimit', {
      headerTitle: `${isSale ? 'Sell' : 'Buy'} ${coin.name}`,
      orderDetails: { symbol: coin.symbol, mode: args.mode },
      amountDetails: {
        title: isSale
          ? `${coin.symbol.toUpperCase()} to sell, worth ${roughly(amount * rate)} today`
          : // not what the user pays, because for some coins the fee comes on top
            `You buy ${coin.name} for`,
        depositCoinAmount: amount,
        currentPriceText: `₹${price(1)}`,
      },
      currentPrice: rate,
      inputDetails: {
        inputTitle: isSale ? 'Sell when the price rises to' : 'Buy when the price falls to',
        defaultInputPlaceholder: '0',
        currency: '₹',
        inputRangeMin: price(PRICES.least),
        inputRangeMax: price(PRICES.most),
      },
      percentData: (isSale ? [2, 5, 10] : [-2, -5, -10]).map(step),
      expiryPeriodTitle: 'Order valid for',
      expiryData: [
        { label: '1D', value: 1 },
        { label: '7D', value: 7 },
        { label: '30D', value: 30 },
      ],
      precision: {
        coin_rate_decimal_display_precision: coin.rateDecimals,
        coin_qty_decimal_precision: coin.quantityDecimals,
      },
      buttonCTA: 'Check your order',
      onClickInfo: {
        page: 'TRADEPREVIEW',
        params: { ...orderParams(coin, isSale, 'LIMIT'), depositCoinAmount: amount },
      },
    }),
  ];
}
