/*
 * Builds the two pages on which a user sets up an order for a US stock. usPad asks for the size
 * and leads to the preview for a market order, or to usLimitPad for a limit order, which asks for
 * the price and then leads to the preview. Nothing is stored on the way: each page hands its
 * arguments to the next, and termsOf reads them anew every time.
 */
import { cutAmount, multiply } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { node } from '@/core/nodes';
import { type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { countOf } from '../../world/shares';
import { type UsStock, usPriceAt, usStocks } from '../../world/usStocks';
import { balanceOf } from '../../world/wallet';
import { companyLogo } from './logo';
import { dollars } from './usStock';

/** How the app passes an order from page to page. */
export interface UsOrderArgs {
  symbol?: string;
  mode?: string;
  orderType?: string;
  /** Dollars for a purchase at the price of the market, else shares. */
  depositCoinAmount?: number;
  limitPrice?: number;
}

/**
 * Turns loose arguments into definite terms, and refuses a symbol that is not in the list. Upper
 * and lower case do not matter, and whatever is not SELL or LIMIT counts as a purchase or a market
 * order.
 */
export function termsOf({ symbol, mode = '', orderType = '', ...more }: UsOrderArgs) {
  const stock = usStocks.find((each) => each.symbol === symbol);
  if (!stock) throw new Refusal(404, 'We could not find this stock');
  const isSale = mode.toUpperCase() === 'SELL';
  const isLimit = orderType.toUpperCase() === 'LIMIT';
  // The price is not among the arguments, so each page looks it up again and may show another one
  // than the page before.
  const price = usPriceAt(stock);
  return {
    stock,
    isSale,
    isLimit,
    price,
    // an address could hold anything
    size: Math.max(0, parseAmount(more.depositCoinAmount) ?? 0),
    limit: isLimit ? Number(more.limitPrice ?? price) : undefined,
  };
}

const head = ({ name, symbol }: UsStock, isSale: boolean, origin: string) => ({
  headerTitle: `${isSale ? 'Sell' : 'Buy'} ${name}`,
  assetLogo: companyLogo(symbol, origin),
});

/**
 * Shares of the whole as fractions, for market orders: 0.25 is a quarter.
 */
const parts = [
  { label: '25%', value: 0.25 },
  { label: '50%', value: 0.5 },
  { label: 'MAX', value: 1 },
];
/**
 * Numbers of shares and not fractions, since a limit order is sized in shares.
 */
const shares = [1, 2, 5].map((value) => ({ label: countOf(value), value }));

/** The page for the size of an order. */
export function usPad(args: UsOrderArgs, { origin }: Caller): PageAnswer {
  const { stock, isSale, price } = termsOf(args);
  const { symbol, isClosed } = stock;
  // Goes into the parameters of both next pages, so stock and side survive the step.
  const order = { symbol, mode: isSale ? 'SELL' : 'BUY' };
  return [
    node('usStockTradeForm', {
      ...head(stock, isSale, origin),
      orderDetails: order,
      inputDetails: {
        inputTitle: `${isSale ? 'How many shares' : 'For how much'}? One share is about ${dollars(price)}`,
        defaultInputPlaceholder: '0',
        inputRangeMin: isSale ? '0.01' : '1',
        inputRangeMax: '1000',
      },
      percentData: { Market: parts, Limit: shares },
      orderTypeTitle: 'Order type',
      defaultOrderType: 'Market',
      orderTypesData: [{ label: 'Market' }, { label: 'Limit' }],
      buttonCTA: { Market: 'Check your order', Limit: 'Set your price' },
      onClickParams: {
        Market: {
          page: 'TRADEPREVIEW',
          params: { ...order, pageName: 'USStockPreview', orderType: 'MARKET' },
        },
        Limit: { page: 'TRADELIMIT', params: { ...order, pageQuery: 'USStockLimit', orderType: 'LIMIT' } },
      },
      marketStatus: {
        isOpen: !isClosed,
        title: 'The market is closed',
        subTitle: 'It opens',
        time: 'Tomorrow',
        description: 'You can order now. We will place your order then.',
      },
    }),
  ];
}

/** The page for the price of a limit order. */
export function usLimitPad(args: UsOrderArgs, caller: Caller): PageAnswer {
  // The size is in shares here, also for a purchase, because the order type is LIMIT.
  const { stock, isSale, price, size } = termsOf(args);
  const mode = isSale ? 'SELL' : 'BUY';
  // Only a buyer needs to know the balance; a sale takes no dollars from it.
  const means = isSale ? '' : `, and you have ${dollars(balanceOf(signedIn(caller), 'usd'))}`;
  // The price may lie between half and one and a half times the current one: 50 to 150 at a price
  // of 100. The quick choices are factors of that price, so -5 percent becomes 0.95 and would give
  // 95. They point down for a purchase and up for a sale, as the titles do.
  return [
    node('usStockTradeFormLimit', {
      ...head(stock, isSale, caller.origin),
      orderDetails: { mode },
      amountDetails: {
        title: isSale ? 'You sell' : 'You buy',
        depositCoinAmount: countOf(size),
        currentPriceText: `One costs ${dollars(price)} now${means}`,
      },
      currentPrice: price,
      inputDetails: {
        inputTitle: isSale ? 'Sell when the price rises to' : 'Buy when the price falls to',
        defaultInputPlaceholder: '0',
        currency: '$',
        inputRangeMin: cutAmount(multiply(price, 0.5), 2),
        inputRangeMax: cutAmount(multiply(price, 1.5), 2),
      },
      percentData: (isSale ? [2, 5, 10] : [-2, -5, -10]).map((percent) => ({
        label: `${percent > 0 ? '+' : ''}${percent}%`,
        value: 1 + percent / 100,
      })),
      buttonCTA: 'Check your order',
      onClickInfo: {
        page: 'TRADEPREVIEW',
        params: {
          pageName: 'USStockPreview',
          symbol: stock.symbol,
          mode,
          orderType: 'LIMIT',
          depositCoinAmount: size,
        },
      },
    }),
  ];
}
