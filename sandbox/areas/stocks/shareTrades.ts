import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, note, text } from '@/core/nodes';
import {
  all,
  calculated,
  DEPOSIT,
  failed,
  lastPage,
  line,
  link,
  open,
  orderSent,
  outcome,
  page,
  row,
  strong,
  tile,
  toast,
  undecided,
  withFooter,
} from '../../parts';
import { type Answer, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { perAccount } from '../../world/accounts';
import { never } from '../../world/fates';
import { rupees } from '../../world/market';
import { paperOf } from '../../world/papers';
import { orderNumber } from '../../world/random';
import { isClosed, placeStockOrder, type StockOrder, stockOrdersOf } from '../../world/stockOrders';
import { balanceOf } from '../../world/wallet';
import { toShareOrders } from '../portfolio/shareOrders';
import { SHARE_PAGE, toPage } from './share';
import { type Asked, beginning, means, priceNow, sharePad, shownPrice, stepBefore } from './sharePads';
import { limitPad, stopLossPad } from './sharePrices';
import { missingFor, type OrderParams, sizeOf, type Terms, termsOf, worthOf } from './shareTerms';

const JUST_NOW = 60_000;

/** Whether the same order was placed a moment ago: after a reload the user may not know that. */
const isJustPlaced = ({ paper, isSale, quantity }: Terms, caller: Caller) =>
  stockOrdersOf(signedIn(caller), 'INDIAN_STOCKS').some(
    (order) =>
      order.symbol === paper.symbol &&
      order.isSale === isSale &&
      order.quantity === quantity &&
      Date.now() - order.placedAt < JUST_NOW,
  );

function conditions(terms: Terms, caller: Caller): string {
  const { paper, isSale, limit, trigger } = terms;
  if (missingFor(terms, caller))
    return 'This costs more than you have. Deposit money, or go back and buy less.';
  if (isJustPlaced(terms, caller))
    return 'You have just placed a similar order. Please check your orders before you place another one.';
  if (paper.share.isClosed) return 'The market is closed. We will place your order when it opens.';
  if (trigger && limit && limit > trigger)
    return 'Your limit price is above your trigger price, so the order may not be executed.';
  if (trigger)
    return 'Your order is placed when the price falls to this level. You can cancel it at any time.';
  if (!limit) return 'The price may change before your order is executed.';
  const isThere = isSale ? paper.price() >= limit : paper.price() <= limit;
  return isThere
    ? 'The market is already at your price, so this order will be executed right away.'
    : 'Your order waits for your price. You can cancel it at any time.';
}

const CHECK = 'IE_ORDER_CHECK';

/** The page that shows the order before it is placed. If a size, a price or money is missing, it asks for that. */
export function orderPage({ params = {} }: Asked, caller: Caller): PageAnswer {
  const terms = termsOf(params);
  const { paper, isSale, orderType, size, quantity, limit, trigger } = terms;
  if (!size) return sharePad({ params }, caller);
  if (orderType === 'Limit' && !limit) return limitPad(terms);
  if (orderType === 'Stop-loss' && !trigger) return stopLossPad(terms);
  const about = !limit ? 'about' : isSale ? 'at least' : 'at most';
  const verb = `${isSale ? 'Sell' : 'Buy'} for ${about}`;
  const sum = rupees(worthOf(terms));
  const missing = missingFor(terms, caller);
  const worth = `${quantity} * ${priceNow(paper)}`;
  /** Lets a sum move with the price, unless the user has named one. */
  const moving = (part: TypedNode, expression = worth, prefix = '') =>
    limit || trigger ? part : calculated(part, expression, { prefix });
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
    params: {
      queries: [
        {
          name: 'placeShareOrder',
          type: 'mutation',
          variables: { order: { ...order, sentFrom: orderNumber() } },
        },
      ],
      // what waits for its price, or for the market, is among the open orders
      sent: orderSent('DYNAMIC', {
        pageName: 'IE_ORDERS',
        isOver: orderType === 'Market' && !paper.share.isClosed,
      }),
    },
  };
  const checked = withFooter(
    page(
      'Check your order',
      ...beginning(paper),
      box(
        { alignItems: 'center', gap: 4, pt: 'xl', pb: 'xl' },
        note(`You ${isSale ? 'get' : 'pay'} ${about}`),
        moving(text(sum, { variant: 'header2', weight: 800 })),
      ),
      tile(
        line(isSale ? 'You sell' : 'You buy', sizeOf(terms)),
        line(paper.isContract ? 'Contract' : 'Company', paper.name),
        ...(trigger ? [line('When it falls to', rupees(trigger))] : []),
        ...(limit ? [line('Limit price', rupees(limit))] : []),
        shownPrice(paper),
        ...(missing
          ? [
              means(terms, caller, CHECK),
              row(
                note('You still need'),
                moving(strong(rupees(missing)), `${worth} - ${balanceOf(signedIn(caller), 'inr')}`),
              ),
            ]
          : []),
      ),
      note(conditions(terms, caller), { textAlign: 'center', my: 'sm' }),
      tile(link('history', 'Your orders', toPage('IE_ORDERS'))),
    ),
    stepBefore(signedIn(caller)) ??
      (missing
        ? button(DEPOSIT, toPage('IE_ADD_MONEY', order))
        : moving(button(`${verb} ${sum}`, place), worth, `${verb} `)),
  );
  return { pageName: CHECK, ...checked };
}

const RESULT = 'IE_ORDER_RESULT';

/** Each user's orders, by the id of the page that has sent them. */
const placedBy = perAccount(() => new Map<string, StockOrder>());

function place({ paper, isSale, quantity, limit, trigger }: Terms, caller: Caller): StockOrder {
  const wanted = { symbol: paper.symbol, isSale, quantity, limit, trigger };
  return placeStockOrder(signedIn(caller), { exchange: 'INDIAN_STOCKS', ...wanted });
}

/** What the app does after the answer. */
const next = (...actions: readonly ActionRequest[]) => ({
  functionName: 'executeMultiOperations',
  callbackParams: all(...actions),
});

/**
 * For a user who could pay the price that they read, and cannot pay the one of this moment. The page then shows what is
 * missing, and leads to a deposit.
 */
function refuseAt(sum: number) {
  const msg = `This costs ${rupees(sum)} now, which is more than you have`;
  const callback = next(toast(msg, 'error'), { name: 'refetchPage', pageName: CHECK });
  return { success: false, msg, callback };
}

/**
 * Opens the result of an order in place of its pages. A user who got no answer and sends it again has still ordered
 * only once.
 */
export const placeOrder: Answer = ({ params }: { params?: { order?: OrderParams } }, caller) => {
  const { order = {} } = params ?? {};
  const { sentFrom = '', orderType } = order;
  const sent = placedBy(signedIn(caller));
  const before = sent.get(sentFrom);
  const terms = termsOf(order);
  if (!before && missingFor(terms, caller)) return refuseAt(worthOf(terms));
  const placed = before ?? place(terms, caller);
  if (sentFrom) sent.set(sentFrom, placed);
  if (!before && placed.fate === 'isNeverAnswered') return never();
  return {
    success: true,
    callback: next(
      { name: 'reloadShares' },
      { name: 'refetchPage', pageName: SHARE_PAGE },
      { name: 'navigationPop', count: orderType === 'Market' ? 2 : 3 },
      { name: 'push', page: 'DYNAMIC', params: { pageName: RESULT, order: placed.id } },
    ),
  };
};

/** Whether the result is known. */
const isKnown = ({ state, fate }: StockOrder) => state.endsWith('EXECUTED') && fate !== 'isNeverTold';

function tell(order: StockOrder): [headline: string, ...figures: TypedNode[]] {
  const { symbol, name, isSale, isLimit, quantity, price, amount, state, trigger } = order;
  const paper = paperOf(symbol)!;
  const size = sizeOf({ paper, size: quantity / paper.lot });
  const wanted = [line(isSale ? 'You sell' : 'You buy', size), line('Stock', name)];
  if (state === 'OPEN')
    return [
      'Your order is placed',
      ...wanted,
      ...(trigger ? [line('When it falls to', rupees(trigger))] : []),
      ...(isLimit ? [line('Limit price', rupees(price))] : []),
      ...(isSale ? [] : [line('Locked until then', rupees(amount))]),
      ...(isClosed(order) ? [line('Waits until', 'The market opens')] : []),
    ];
  if (state === 'REJECTED') return ['Your order has failed', note('You were not charged.')];
  if (state === 'CANCELLED') return ['Your order is cancelled', line('Stock', name)];
  if (!isKnown(order)) return ['Your order is being processed', ...wanted];
  const verb = isSale ? 'sold' : 'bought';
  return [
    state === 'EXECUTED' ? `You ${verb} ${name}` : 'Your order was partly executed',
    line(isSale ? 'You sold' : 'You bought', size),
    line(isSale ? 'You received' : 'You paid', rupees(amount)),
    line('Price per share', rupees(price)),
  ];
}

/** The result of an order. Without one, the page leads to all orders. */
export function orderResult({ params = {} }: { params?: { order?: string } }, caller: Caller): PageAnswer {
  const order = stockOrdersOf(signedIn(caller), 'INDIAN_STOCKS').find(({ id }) => id === params.order);
  const toOrders = button('My orders', toShareOrders(order && order.state !== 'OPEN'), {
    variant: 'secondary',
  });
  if (!order) return page('Your order', note('You can see it in your orders.', { my: 'lg' }), toOrders);
  const [headline, ...figures] = tell(order);
  const sign = isKnown(order) ? outcome : order.state === 'REJECTED' ? failed : undecided;
  return lastPage(
    sign(headline),
    tile(...figures),
    box({ height: 24 }),
    button('My stocks', open('PORTFOLIO', { asset: 'IE' })),
    box({ height: 12 }),
    toOrders,
  );
}
