import { add, cutAmount, divide, multiply, roundAmount, subtract } from '@/core/money/decimal';
import { Refusal } from '../server/area';
import { type Account, perAccount } from './accounts';
import { fateOf } from './fates';
import { identityOf, mayTrade } from './identity';
import { book, heldIn } from './ledger';
import { paperOf } from './papers';
import { pastStockOrdersOf, stockName } from './pastStockOrders';
import { orderNumber } from './random';
import { usPriceAt, usStocks } from './usStocks';
import { balanceOf, give, move, receive } from './wallet';

export type Exchange = 'USST' | 'INDIAN_STOCKS';

/** An order at an exchange of stocks, which has its price or waits for it. */
export interface StockOrder {
  id: string;
  exchange: Exchange;
  symbol: string;
  name: string;
  isSale: boolean;
  isLimit: boolean;
  quantity: number;
  /** The price of one share, in the currency of the exchange. */
  price: number;
  /** The price to which a share has to fall before a stop-loss order sells. */
  trigger?: number;
  /** The total cost, or the proceeds. */
  amount: number;
  placedAt: number;
  endedAt?: number;
  state: 'OPEN' | 'EXECUTED' | 'PARTIALLY_EXECUTED' | 'CANCELLED' | 'REJECTED';
  fate?: ReturnType<typeof fateOf>;
}

const currencies = { USST: 'usd', INDIAN_STOCKS: 'inr' } as const;
/** What holds the shares of each exchange for the user. */
const accounts = { USST: 'usStocks', INDIAN_STOCKS: 'shares' } as const;

const priceOf = (exchange: Exchange, symbol: string): number | undefined => {
  const stock = usStocks.find((each) => each.symbol === symbol);
  if (exchange === 'USST') return stock && usPriceAt(stock);
  return paperOf(symbol)?.price();
};
/** Whether the order has to wait because its exchange is closed. */
export const isClosed = ({ symbol }: StockOrder) =>
  paperOf(symbol)?.share.isClosed || usStocks.some((each) => each.symbol === symbol && each.isClosed);
const worth = (quantity: number, price: number) => Number(roundAmount(multiply(quantity, price), 2));

const allOf = perAccount<StockOrder[]>((account) =>
  (['USST', 'INDIAN_STOCKS'] as const)
    .flatMap((exchange) => pastStockOrdersOf(account, exchange))
    .sort((a, b) => b.placedAt - a.placedAt),
);

/** Frees the money that was reserved for a purchase. */
function release(account: Account, { exchange, isSale, amount }: StockOrder): void {
  if (!isSale) move(account, currencies[exchange], amount, 'inOrders', 'free');
}

/** Trades a number of shares at this price. What a purchase does not use is free again. */
function execute(account: Account, order: StockOrder, quantity: number, price: number): void {
  const { id, exchange, symbol, isSale } = order;
  const currency = currencies[exchange];
  const amount = isSale ? worth(quantity, price) : Math.min(order.amount, worth(quantity, price));
  book(account, { id, assetClass: exchange, symbol, isSale, quantity, amount, isFromPlan: false });
  if (isSale) receive(account, currency, amount);
  else {
    give(account, currency, amount, 'inOrders');
    move(account, currency, Number(subtract(order.amount, amount)), 'inOrders', 'free');
  }
  const state = quantity < order.quantity ? 'PARTIALLY_EXECUTED' : 'EXECUTED';
  Object.assign(order, { quantity, price, amount, state, endedAt: Date.now() });
}

/**
 * Brings the user's orders up to date. A limit order trades at the market price as soon as that is as good as the
 * limit.
 */
export function settleStocks(account: Account): void {
  for (const order of allOf(account)) {
    const { exchange, symbol, isLimit, isSale, trigger, fate } = order;
    if (order.state !== 'OPEN' || !(isLimit || trigger) || fate === 'staysPending') continue;
    const price = priceOf(exchange, symbol);
    if (!price || isClosed(order) || (trigger && price > trigger)) continue;
    order.trigger = undefined;
    if (!isLimit || (isSale ? price >= order.price : price <= order.price))
      execute(account, order, order.quantity, price);
  }
}

/** What the user has ordered there, the newest first. */
export function stockOrdersOf(account: Account, exchange: Exchange): readonly StockOrder[] {
  settleStocks(account);
  return allOf(account).filter((order) => order.exchange === exchange);
}

/** The number of shares in open sales. */
export const stocksInOrders = (account: Account, exchange: Exchange, symbol: string): number =>
  Number(
    add(
      0,
      ...stockOrdersOf(account, exchange)
        .filter((order) => order.symbol === symbol && order.isSale && order.state === 'OPEN')
        .map(({ quantity }) => quantity),
    ),
  );

interface Wanted {
  exchange: Exchange;
  symbol: string;
  isSale: boolean;
  /** The number of shares. A market purchase may name an amount of money instead. */
  quantity?: number;
  amount?: number;
  /** The limit: the order waits until the market reaches it. */
  limit?: number;
  /** The trigger: a stop-loss order waits until the price has fallen to it. */
  trigger?: number;
}

function check(account: Account, order: StockOrder): void {
  const { exchange, symbol, isSale, quantity, amount } = order;
  if (!mayTrade(account) || identityOf(account)[accounts[exchange]] !== 'PASS')
    throw new Refusal(400, 'Your account for these stocks is not open yet');
  if (!(quantity > 0 && amount > 0)) throw new Refusal(400, 'Please enter an amount');
  const held = heldIn(account, exchange)[symbol]?.quantity ?? 0;
  if (isSale && quantity > held - stocksInOrders(account, exchange, symbol))
    throw new Refusal(400, 'You do not have enough shares');
  if (!isSale && amount > balanceOf(account, currencies[exchange]))
    throw new Refusal(400, 'Your balance is too low for this order');
}

/** Half of an order's quantity: US stocks can be divided, Indian ones are traded in whole lots. */
const halfOf = ({ symbol, quantity }: StockOrder) => {
  const { lot } = paperOf(symbol) ?? {};
  return lot ? lot * Math.floor(quantity / lot / 2) : Number(cutAmount(quantity / 2, 6));
};

/**
 * Places an order at the market price, or with a limit. Test numbers end as `fates.ts` says: the number that the user
 * has typed, in dollars, shares or lots.
 */
export function placeStockOrder(account: Account, wanted: Wanted): StockOrder {
  const { exchange, symbol, isSale, limit, trigger } = wanted;
  const market = priceOf(exchange, symbol);
  if (!market) throw new Refusal(404, 'This stock is not available here');
  const price = limit ?? trigger ?? market;
  const quantity = wanted.quantity ?? Number(cutAmount(divide(wanted.amount, price), 6));
  const fate = fateOf(wanted.amount ?? quantity / (paperOf(symbol)?.lot ?? 1));
  const order: StockOrder = {
    id: orderNumber(),
    exchange,
    symbol,
    name: stockName(symbol),
    isSale,
    isLimit: limit !== undefined,
    quantity,
    price,
    trigger,
    amount: wanted.amount ?? worth(quantity, price),
    placedAt: Date.now(),
    state: 'OPEN',
    fate,
  };
  check(account, order);
  if (fate === 'isRefused') throw new Refusal(400, 'The exchange did not accept this order');
  if (!isSale) move(account, currencies[exchange], order.amount, 'free', 'inOrders');
  allOf(account).unshift(order);
  if (fate === 'fails') {
    release(account, order);
    order.state = 'REJECTED';
  } else if (fate === 'fillsInPart') execute(account, order, halfOf(order), price);
  else if (fate !== 'staysPending' && !order.isLimit && !trigger && !isClosed(order))
    execute(account, order, quantity, price);
  else settleStocks(account);
  return order;
}

function openOrder(account: Account, id: unknown): StockOrder {
  const order = allOf(account).find((each) => each.id === id);
  if (order?.state !== 'OPEN') throw new Refusal(400, 'This order is no longer open');
  return order;
}

export function cancelStockOrder(account: Account, id: unknown): void {
  const order = openOrder(account, id);
  release(account, order);
  Object.assign(order, { state: 'CANCELLED', endedAt: Date.now() });
}

/** Changes the price of a waiting order, and the money that is reserved for it. */
export function repriceStockOrder(account: Account, id: unknown, price: number): StockOrder {
  const order = openOrder(account, id);
  if (!(price > 0)) throw new Refusal(400, 'Please enter a price');
  const amount = worth(order.quantity, price);
  const currency = currencies[order.exchange];
  if (!order.isSale && amount > balanceOf(account, currency) + order.amount)
    throw new Refusal(400, 'Your balance is too low for this price');
  if (!order.isSale) move(account, currency, Number(subtract(amount, order.amount)), 'free', 'inOrders');
  Object.assign(order, { price, amount });
  settleStocks(account);
  return order;
}
