import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, note, text } from '@/core/nodes';
import { line, link, open, outcome, page, tile, withFooter } from '../../parts';
import { type Answer, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { rupees } from '../../world/market';
import { paperOf } from '../../world/papers';
import { placeStockOrder, type StockOrder, stockOrdersOf } from '../../world/stockOrders';
import { SHARE_PAGE, toPage } from './share';
import { type Asked, beginning, means, shownPrice } from './sharePads';
import { limitPad, stopLossPad } from './sharePrices';
import { missingFor, type OrderParams, sizeOf, type Terms, termsOf, worthOf } from './shareTerms';

function conditions({ paper, isSale, limit, trigger }: Terms): string {
  if (paper.share.isClosed) return 'The exchange is closed. Your order waits until it opens.';
  if (trigger) return 'Your order waits until the price has fallen so far. You can cancel it at any time.';
  if (!limit) return 'The price moves until the exchange has your order.';
  const isThere = isSale ? paper.price() >= limit : paper.price() <= limit;
  return isThere
    ? 'The market is at your price already: this happens at once.'
    : 'Your order waits for its price. You can cancel it at any time.';
}

const CHECK = 'IE_ORDER_CHECK';

/** The order as it will be placed; or what it still lacks: its price, or the money for it. */
export function orderPage({ params = {} }: Asked, caller: Caller): PageAnswer {
  const terms = termsOf(params);
  const { paper, isSale, orderType, size, limit, trigger } = terms;
  if (orderType === 'Limit' && !limit) return limitPad(terms);
  if (orderType === 'Stop-loss' && !trigger) return stopLossPad(terms);
  const about = limit ? '' : 'about ';
  const sum = rupees(worthOf(terms));
  const missing = missingFor(terms, caller);
  const order = {
    symbol: paper.symbol,
    tradeType: isSale ? 'Sell' : 'Buy',
    orderType,
    size,
    ...(limit && { limitPrice: String(limit) }),
    ...(trigger && { trigger: String(trigger) }),
  };
  const place: ActionRequest = {
    name: 'callAPI',
    params: { queries: [{ name: 'placeShareOrder', type: 'mutation', variables: { order } }] },
  };
  const checked = withFooter(
    page(
      'Check your order',
      ...beginning(paper),
      box(
        { alignItems: 'center', gap: 4, pt: 'xl', pb: 'xl' },
        note(`You ${isSale ? 'get' : 'pay'} ${about}`),
        text(sum, { variant: 'header2', weight: 800 }),
      ),
      tile(
        line(isSale ? 'You sell' : 'You buy', sizeOf(terms)),
        line(paper.isContract ? 'Contract' : 'Company', paper.name),
        ...(trigger ? [line('When it falls to', rupees(trigger))] : []),
        ...(limit ? [line('Your limit', rupees(limit))] : []),
        shownPrice,
        ...(missing ? [means(terms, caller, CHECK)] : []),
      ),
      note(missing ? `You lack ${rupees(missing)} for this order.` : conditions(terms), {
        textAlign: 'center',
        my: 'sm',
      }),
      tile(link('history', 'Your orders', toPage('IE_ORDERS'))),
    ),
    missing
      ? button('Add money', toPage('IE_ADD_MONEY'))
      : button(`${isSale ? 'Sell' : 'Buy'} for ${about}${sum}`, place),
  );
  return { pageName: CHECK, ...checked };
}

const RESULT = 'IE_ORDER_RESULT';

/** Leads to what has come of it, in the place of the pages of the order. */
export const placeOrder: Answer = ({ params }: { params?: { order?: OrderParams } }, caller) => {
  const { paper, isSale, orderType, quantity, limit, trigger } = termsOf(params?.order ?? {});
  const { id } = placeStockOrder(signedIn(caller), {
    exchange: 'INDIAN_STOCKS',
    symbol: paper.symbol,
    isSale,
    quantity,
    limit,
    trigger,
  });
  const actions = [
    { name: 'reloadShares' },
    { name: 'refetchPage', params: { pageName: SHARE_PAGE } },
    { name: 'navigationPop', params: { count: orderType === 'Market' ? 2 : 3 } },
    { name: 'push', params: { page: 'DYNAMIC', params: { pageName: RESULT, order: id } } },
  ];
  return {
    success: true,
    callback: { functionName: 'executeMultiOperations', callbackParams: { params: actions } },
  };
};

function tell(order: StockOrder): [headline: string, ...figures: TypedNode[]] {
  const { symbol, name, isSale, isLimit, quantity, price, amount, state, trigger } = order;
  const paper = paperOf(symbol)!;
  const count = line(isSale ? 'You sell' : 'You buy', sizeOf({ paper, size: quantity / paper.lot }));
  if (state === 'OPEN')
    return [
      'Your order waits',
      count,
      line('Of', name),
      ...(trigger ? [line('Until it falls to', rupees(trigger))] : []),
      ...(isLimit ? [line('Your limit', rupees(price))] : []),
    ];
  if (state !== 'EXECUTED') return ['Your order has ended', line('Of', name)];
  return [
    `You have ${isSale ? 'sold' : 'bought'} ${name}`,
    line(isSale ? 'You gave' : 'You got', sizeOf({ paper, size: quantity / paper.lot })),
    line(isSale ? 'You got' : 'You paid', rupees(amount)),
    line('Price of one', rupees(price)),
  ];
}

/** What has come of an order. Without one, the user is led to all that there are. */
export function orderResult({ params = {} }: { params?: { order?: string } }, caller: Caller): PageAnswer {
  const order = stockOrdersOf(signedIn(caller), 'INDIAN_STOCKS').find(({ id }) => id === params.order);
  const toOrders = button('My orders', toPage('IE_ORDERS'), { variant: 'secondary' });
  if (!order) return page('Your order', note('You find it among your orders.', { my: 'lg' }), toOrders);
  const [headline, ...figures] = tell(order);
  return page(
    'Your order',
    order.state === 'EXECUTED'
      ? outcome(headline)
      : text(headline, { variant: 'header3', weight: 800, textAlign: 'center', my: 'lg' }),
    tile(...figures),
    box({ height: 24 }),
    button('My shares', open('PORTFOLIO', { asset: 'IE' })),
    box({ height: 12 }),
    toOrders,
  );
}
