import { formatCurrency, groupIndian } from '@/core/money/format';
import { type Area, type Caller, Refusal, signedIn } from '../../server/area';
import { pdf } from '../../server/pdf';
import { coinLogo, grouped, rupees } from '../../world/market';
import {
  type CoinOrder,
  cancel,
  coinOrdersOf,
  costs,
  nextPurchase,
  quantity,
  settle,
  switchPlan,
} from '../../world/orders';
import { orderStates } from '../../world/states';
import { sentBy } from '../../world/transfers';
import { sentCard } from '../trading/sending';

const TYPES = { INSTANT: 'Instant', LIMIT: 'Limit', SIP: 'Sip' } as const;

const inRupees = (label: string, amount: number) => ({
  label,
  value: { amount: grouped(amount, 2), currency: 'inr' },
});

const hasTraded = ({ state }: CoinOrder) => state === 'SUCCESS' || state === 'PARTIAL';

/** The verb for an order: "Bought" once it has traded, else "Buy". */
function verbOf(order: CoinOrder): string {
  const { isSale } = order.terms;
  if (hasTraded(order)) return isSale ? 'Sold' : 'Bought';
  return isSale ? 'Sell' : 'Buy';
}

/** The details of an order, line by line. The first one is its amount. */
function details(order: CoinOrder) {
  const { id, terms, state, isOpen, figures } = order;
  const { coin, type, price, rate, day, isSale } = terms;
  // an order that ended without a trade has moved no coins, and cost nothing
  const hasEffect = isOpen || hasTraded(order);
  const coins = {
    label: `You ${verbOf(order).toLowerCase()}`,
    value: { amount: groupIndian(figures.coins), currency: coin.symbol.toUpperCase() },
  };
  // a limit order may have found a better price than its own
  const prices = [
    ...(price ? [inRupees('Limit price', price)] : []),
    ...(price === rate ? [] : [inRupees('Price', rate)]),
  ];
  const plan = [
    { label: 'Frequency', value: { data: { interval_unit: day } } },
    ...(state === 'ACTIVE'
      ? [{ label: 'Next Instalment', value: { data: nextPurchase(day ?? 1, order.placedAt).toISOString() } }]
      : []),
  ];
  return [
    inRupees('Amount', figures.money),
    ...(type === 'SIP' ? plan : [...(hasEffect ? [coins] : []), ...prices]),
    ...(hasEffect ? costs(isSale, figures).map(([label, amount]) => inRupees(label, amount)) : []),
    { label: 'Order number', value: { type: 'value', amount: id } },
  ];
}

/** An order as a card of the app. The number is that of its invoice. */
const card = ({ origin }: Caller, order: CoinOrder, number: number) => {
  const { id, plan, terms, state, isOpen, placedAt } = order;
  const { coin, type } = terms;
  const created_at = new Date(placedAt).toISOString();
  const sum = `${verbOf(order)} for ${formatCurrency(order.figures.money, { stripTrailingZeros: true })}`;
  return {
    id: plan ?? id,
    assetSymbol: coin.symbol,
    assetName: coin.name,
    assetIcon: coinLogo(coin, origin),
    created_at,
    timeStamp: created_at,
    orderStatus: orderStates[state],
    // by these words the app knows what can be done with an open order
    ...(isOpen || plan ? { orderType: TYPES[plan ? 'SIP' : type], orderOperation: sum } : { orderType: sum }),
    isRealtimeTransaction: type === 'INSTANT',
    children: details(order),
    ...(hasTraded(order) && { invoice_id: number }),
    ...(isOpen &&
      type === 'INSTANT' && {
        disclaimer: 'This order is already with the exchange, and can no longer be cancelled.',
      }),
  };
};

interface Asked {
  /** Asks for orders up to this time, in seconds since 1970. */
  fetchAfter?: number;
  quantity?: number;
  symbol?: string;
}

/** The number of finished orders in one answer, however many are asked for. */
const MOST = 20;

const list =
  (isOpen: boolean) =>
  ({ params = {} }: { params?: Asked }, caller: Caller) => {
    const { fetchAfter = Number.POSITIVE_INFINITY, quantity = 20, symbol } = params;
    const account = signedIn(caller);
    settle(account);
    const all = coinOrdersOf(account);
    const found = all.flatMap((order, i) => {
      const isWanted =
        order.isOpen === isOpen &&
        (!symbol || order.terms.coin.symbol === symbol) &&
        Math.ceil(order.placedAt / 1000) <= fetchAfter;
      return isWanted ? [{ order, number: all.length - i }] : [];
    });
    const sent = sentBy(account).filter(
      ({ coin, state, sentAt }) =>
        (state === 'PROGRESS') === isOpen &&
        (!symbol || coin.symbol === symbol) &&
        Math.ceil(sentAt / 1000) <= fetchAfter,
    );
    const cards = [
      ...sent.map((transfer) => sentCard(transfer, caller.origin)),
      ...found.map(({ order, number }) => card(caller, order, number)),
    ].sort((a, b) => b.created_at.localeCompare(a.created_at));
    return { data: cards.slice(0, isOpen ? quantity : Math.min(quantity, MOST)), error: null };
  };

/** Answers with a refusal as a value, because the app reads it from there. */
const done = (work: () => void, more?: object) => {
  try {
    work();
    return { success: true, ...more };
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return { success: false, msg: error.message };
  }
};

function changePlan(
  { user_sip_uuid = '', status }: { user_sip_uuid?: string; status?: string },
  caller: Caller,
) {
  const account = signedIn(caller);
  return done(
    () => {
      if (status === 'CANCELLED') cancel(account, user_sip_uuid);
      else if (status === 'ACTIVE' || status === 'PAUSED') switchPlan(account, user_sip_uuid, status);
      else throw new Refusal(400, 'A SIP cannot be changed to that');
    },
    { data: { status } },
  );
}

function invoice({ user, number }: { user?: string; number?: string }, { world }: Caller) {
  const account = world.accounts.find(({ uuid }) => uuid === user);
  const order = account && coinOrdersOf(account).at(-Number(number));
  if (!order || !hasTraded(order)) throw new Refusal(404, 'There is no such invoice');
  const { coin, isSale, rate } = order.terms;
  const { coins, money } = order.figures;
  return pdf(`Invoice ${number}`, [
    account.fullName,
    new Date(order.placedAt).toUTCString(),
    '',
    [isSale ? 'Sold' : 'Bought', quantity(coin, coins)],
    ['Price per coin', rupees(rate)],
    ...costs(isSale, order.figures).map(([label, amount]) => [label, rupees(amount)]),
    [isSale ? 'You received' : 'You paid', rupees(money)],
    ['Order', order.id],
  ]);
}

/** Orders for coins: their lists, changes to them, and invoices. */
export const coinOrders: Area = {
  operations: {
    fetchOpenOrdersV2: list(true),
    fetchClosedOrdersV2: list(false),
    deleteOpenOrder: ({ order_id = '' }: { order_id?: string }, caller) =>
      done(() => cancel(signedIn(caller), order_id)),
    modifySipOrder: changePlan,
    downloadInvoice: ({ id }: { id?: number }, caller) => ({
      link: `${caller.origin}/invoice?user=${signedIn(caller).uuid}&number=${id}`,
    }),
  },
  rest: { 'GET /invoice': invoice },
};
