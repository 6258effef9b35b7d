/*
 * Takes an order for a US stock from its preview to its result. The button of the preview carries
 * the whole order as variables of createUSStockTrade, which order answers by placing it and
 * returning its id and status. The result page then finds the order by that id, and tell chooses
 * the words for its state. The pads for size and price come from usPads, and termsOf there reads
 * the arguments for the preview too.
 */
import type { TypedNode } from '@/core/layout';
import { cutAmount, divide, multiply } from '@/core/money/decimal';
import { box, button, node, note, text } from '@/core/nodes';
import { line, open, page, tile, withFooter } from '../../parts';
import { type Answer, type Area, type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { never } from '../../world/fates';
import { countOf } from '../../world/shares';
import { isClosed, placeStockOrder, type StockOrder, stockOrdersOf } from '../../world/stockOrders';
import { headline } from '../trading/pages';
import { companyLogo } from './logo';
import { termsOf, type UsOrderArgs, usLimitPad, usPad } from './usPads';
import { dollars } from './usStock';

/** Says at which price the order trades, and when. */
function conditions({ stock, isSale, isLimit, price, limit = price }: ReturnType<typeof termsOf>) {
  // A closed market comes first, since then even a limit that is already met has to wait.
  if (stock.isClosed) return 'The market is closed. We will place your order when it opens.';
  if (!isLimit) return 'The price may change before your order is executed.';
  // A limit is met from the user's side. At a price of 100, a purchase with limit 105 goes through
  // at once and one with limit 95 waits; for a sale it is the reverse.
  const isThere = isSale ? price >= limit : price <= limit;
  return isThere
    ? 'The market is already at your price, so this order will be executed right away.'
    : 'Your order waits for your price. You can cancel it at any time.';
}

/** The page that shows the order before it is placed. */
function preview(args: UsOrderArgs, { origin, world }: Caller): PageAnswer {
  const terms = termsOf(args);
  const { stock, isSale, isLimit, price, size, limit = price } = terms;
  // Only a purchase at the market price is sized in dollars; in the other three cases size is a
  // number of shares.
  const isForDollars = !isSale && !isLimit;
  // For 100 dollars at a price of 30, this gives 3.333333 shares.
  const shares = isForDollars ? cutAmount(divide(size, price), 6) : size;
  // Shares are valued at the limit: 3 shares with limit 95 make 285 dollars. Without a limit, the
  // current price takes its place through the default above.
  const sum = dollars(isForDollars ? size : multiply(size, limit));
  const title = isSale ? `Sell ${countOf(size)}` : `Buy for ${sum}`;
  const about = isLimit ? '' : ' about';
  const mode = isSale ? 'SELL' : 'BUY';
  // The button sends size as either amount or depositCoinAmount and zero as the other, so its unit
  // is not lost. limitPrice is left out altogether for a market order.
  return withFooter(
    page(
      'Check your order',
      headline(
        node('coinIcon', { src: companyLogo(stock.symbol, origin), alt: stock.name, size: 'xxxl' }),
        `You get${isForDollars || isSale ? about : ''}`,
        isSale ? sum : countOf(shares),
      ),
      tile(
        line('Company', stock.name),
        isSale ? line('You sell', countOf(size)) : line('You pay', sum),
        ...(isLimit ? [line('Limit price', dollars(limit))] : []),
        line('Current price', dollars(price)),
      ),
      note(conditions(terms), { textAlign: 'center', mt: 'sm' }),
    ),
    node('button', {
      title,
      isButtonFluid: true,
      buttonTitle: { trade: title, refresh: 'Refresh price' },
      forceRefreshAfterInSec: world.quoteSeconds,
      onClickInfo: {
        name: 'goToPage',
        page: 'TRADEFEEDBACK',
        tenant: 'CRYPTO',
        params: {},
        queryMutationParams: {
          isQueryMutation: 'mutation',
          queryMutationName: 'createUSStockTrade',
          queryMutationVariables: {
            stockTicker: stock.symbol,
            operation: mode,
            orderType: isLimit ? 'LIMIT' : 'MARKET',
            // dollars; the other one is a number of shares
            amount: isForDollars ? size : 0,
            depositCoinAmount: isForDollars ? 0 : size,
            ...(isLimit && { limitPrice: limit }),
            symbol: stock.symbol,
            mode,
            pageName: 'USStockFeedback',
          },
        },
      },
    }),
  );
}

/**
 * Every field is optional because the values come with the request. The amount is in dollars, the
 * quantity in shares.
 */
interface Ordered {
  stockTicker?: string;
  operation?: string;
  orderType?: string;
  amount?: number;
  quantity?: number;
  limitPrice?: number;
}

/**
 * A partly executed order counts as SUCCESS, like any state that is neither open nor rejected.
 */
const statusOf = ({ state }: StockOrder) =>
  state === 'OPEN' ? 'PENDING' : state === 'REJECTED' ? 'FAILED' : 'SUCCESS';

const order: Answer = ({ stockTicker = '', operation, orderType, ...wanted }: Ordered, caller) => {
  try {
    // A zero means that the order is sized the other way, so || turns it into undefined, where ??
    // would let it through. A limitPrice that comes with a market order is ignored.
    const placed = placeStockOrder(signedIn(caller), {
      exchange: 'USST',
      symbol: stockTicker,
      isSale: operation === 'SELL',
      quantity: wanted.quantity || undefined,
      amount: wanted.amount || undefined,
      limit: orderType === 'LIMIT' ? wanted.limitPrice : undefined,
    });
    // The order has been placed by now, so it exists even though its caller is not told.
    if (placed.fate === 'isNeverAnswered') return never();
    // This fate hides the real state: even an executed order is reported as PENDING.
    const status = placed.fate === 'isNeverTold' ? 'PENDING' : statusOf(placed);
    return {
      success: true,
      code: 200,
      mType: 'TRADE',
      msg: `Your order for ${placed.name} is placed`,
      data: { order_id: placed.id, status },
    };
  } catch (error) {
    // A Refusal becomes an ordinary answer with its status and message, which the app can show.
    // Any other error is thrown on, so a bug does not pass for a refused order.
    if (!(error instanceof Refusal)) throw error;
    return { success: false, code: error.status, mType: 'TRADE', msg: error.message };
  }
};

/** The headline about an order, and its figures. */
function tell(placed: StockOrder): [headline: string, TypedNode] {
  // The order of the tests matters. A rejected order says so whatever its fate, and an open limit
  // order shows its price even while the market is closed.
  const { name, isSale, isLimit, quantity, price, amount, state, fate } = placed;
  const small = (words: string) => note(words, { textAlign: 'center' });
  if (state === 'REJECTED') return ['Your order has failed', small('You were not charged.')];
  if (state === 'OPEN' && isLimit)
    return [
      'Your limit order is placed',
      tile(
        line(isSale ? 'You sell' : 'You buy', countOf(quantity)),
        line('Limit price', dollars(price)),
        line('Total', dollars(amount)),
      ),
    ];
  // Limit orders have returned above, so only open market orders get here.
  if (state === 'OPEN' && isClosed(placed))
    return [
      'Your order is placed',
      tile(
        line('Company', name),
        isSale ? line('You sell', countOf(quantity)) : line('You pay', dollars(amount)),
        line('Waits until', 'The market opens'),
      ),
    ];
  // some test amounts never get a result
  if (state === 'OPEN' || fate === 'isNeverTold')
    return ['Your order is being processed', small('You can see it in your orders.')];
  // What is left has been executed, at least in part. A sale swaps the rows: shares go out and
  // dollars come in, while a purchase starts with the dollars paid.
  const verb = isSale ? 'sold' : 'bought';
  return [
    state === 'PARTIALLY_EXECUTED' ? 'Your order was partly executed' : `You ${verb} ${name}`,
    tile(
      line(isSale ? 'You sold' : 'You paid', isSale ? countOf(quantity) : dollars(amount)),
      line(isSale ? 'You received' : 'You bought', isSale ? dollars(amount) : countOf(quantity)),
      line('Price per share', dollars(price)),
    ),
  ];
}

/** The result of an order. Without one, the page leads to all orders. */
function result({ apiData }: { apiData?: { order_id?: string } }, caller: Caller): PageAnswer {
  // Searches only the orders of the signed-in user, so the id of somebody else's order finds
  // nothing. Without apiData there is no match either.
  const placed = stockOrdersOf(signedIn(caller), 'USST').find(({ id }) => id === apiData?.order_id);
  // Leads to the tab where the order is listed: open ones, or those that are settled, rejected
  // ones included.
  const activeTab = placed && placed.state !== 'OPEN' ? 'history' : 'open';
  const toOrders = button('My orders', open('ASSET_ORDERS', { assetType: 'us_stock', activeTab }), {
    variant: 'secondary',
  });
  if (!placed) return [text('Your orders', { variant: 'header3', weight: 800 }), toOrders];
  const [words, figures] = tell(placed);
  return [
    text(words, { variant: 'header3', weight: 800, textAlign: 'center', renderAs: 'h1', my: 'sm' }),
    figures,
    box({ height: 24 }),
    button('My US stocks', open('PORTFOLIO', { asset: 'USST' })),
    box({ height: 12 }),
    toOrders,
  ];
}

/** Orders for US stocks, and their pages. */
export const usOrders: Area = {
  operations: { createUSStockTrade: order },
  pages: {
    'getTradeLayout USStockFeedback': result,
    'getTradeLayout USStockLimit': usLimitPad,
    'getTradeLayout USStockPreview': preview,
    'getTradeLayout USStockTrade': usPad,
  },
  endings: {
    '101 to 106 dollars, shares or lots': 'For stocks. They end as so many rupees or coins do.',
    Nike: 'Among the US stocks: its exchange is closed, and orders wait.',
  },
};
