import { randomUUID } from 'node:crypto';
import { ordinal } from '@/core/dates';
import { add, cutAmount, divide, multiply, roundAmount, subtract } from '@/core/money/decimal';
import { groupIndian } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { Refusal } from '../server/area';
import { type Account, perAccount } from './accounts';
import { deductTax, TAX } from './coinTax';
import { fateOf } from './fates';
import { mayTrade } from './identity';
import { heldIn } from './ledger';
import { type Coin, coinBySymbol, DAY, priceOf, rupees } from './market';
import { pastOrdersOf } from './pastOrders';
import { orderNumber } from './random';
import { orderStates } from './states';
import { balanceOf, FEE, give, move, receive, WAITING } from './wallet';

/** What every order has, whatever it is for. */
export interface Order {
  /** The id by which its receipt is found. */
  id: string;
  kind: 'COINS' | 'FUNDS' | 'MONEY';
  title: string;
  amount: string;
  /** What came of it, or is still to come. */
  words: string;
  isOpen?: boolean;
  endedAt?: number;
}

/** The smallest and the largest order in rupees, also for sales. */
export const LIMITS = {
  INSTANT: { least: 100, most: 100_000 },
  LIMIT: { least: 100, most: 500_000 },
  SIP: { least: 100, most: 100_000 },
} as const;
export type OrderType = keyof typeof LIMITS;

/** The prices that a limit order may name, as parts of the current price. */
export const PRICES = { least: 0.5, most: 1.5 } as const;

/** Whether the fee comes on top of the price. A plan never has that, because it costs the same each month. */
export const hasFeeOnTop = ({ symbol }: Coin, type?: OrderType): boolean =>
  type !== 'SIP' && (symbol === 'eth' || symbol === 'bnb');

/** What the user wants. */
export interface Terms {
  coin: Coin;
  isSale: boolean;
  type: OrderType;
  /** As typed: rupees for a purchase, coins for a sale. */
  amount: number;
  /** The price of a limit order. */
  price?: number;
  /** How long a limit order waits. */
  days?: number;
  /** Of the month, for a recurring purchase. */
  day?: number;
}

/** A price that holds for a moment. It is good for one order. */
export interface Quote extends Terms {
  id: string;
  /** Rupees for a coin. */
  rate: number;
  /** In rupees. */
  fee: number;
  /** The tax that is deducted from a sale, in rupees. */
  tax: number;
  /** Rupees for a purchase, coins for a sale; the fee is in it. */
  pays: number;
  /** Coins for a purchase, rupees for a sale. */
  gets: number;
  expiresAt: number;
  /** The order that was placed at this price. */
  order?: CoinOrder;
}

/** The current price for a buyer or a seller. */
export const rateFor = (coin: Coin, isSale: boolean): number =>
  parseAmount(priceOf(coin)[isSale ? 'sell_rate' : 'buy_rate']) ?? 0;

/** A number of coins with its unit. It has as many decimals as the coin, and never looks like "8.9e-7". */
export const quantity = ({ symbol, quantityDecimals }: Coin, amount: number): string =>
  `${groupIndian(cutAmount(amount, quantityDecimals))} ${symbol.toUpperCase()}`;

/** The price at which an order trades now: for a limit order the better one of its limit and the market price. */
function tradingRate({ coin, isSale, price }: Terms): number {
  const now = rateFor(coin, isSale);
  return price ? Math[isSale ? 'max' : 'min'](price, now) : now;
}

function calculate(terms: Terms) {
  const { coin, isSale, type, amount } = terms;
  const rate = tradingRate(terms);
  const worth = isSale ? cutAmount(multiply(amount, rate), 2) : String(amount);
  const fee = Number(roundAmount(multiply(worth, FEE), 2));
  const isOnTop = hasFeeOnTop(coin, type);
  const left = isOnTop ? worth : subtract(worth, fee);
  const decimals = coin.quantityDecimals;
  return {
    rate,
    fee,
    pays: !isOnTop
      ? amount
      : Number(isSale ? roundAmount(multiply(amount, 1 + FEE), decimals) : add(amount, fee)),
    ...(isSale ? deductTax(left) : { tax: 0, gets: Number(cutAmount(divide(left, rate), decimals)) }),
  };
}

/** Whether the market price is better than the limit: then the order does not wait. */
export const isBeaten = ({ price, rate }: Pick<Quote, 'price' | 'rate'>): boolean =>
  price !== undefined && rate !== price;

const quotesOf = perAccount(() => new Map<string, Quote>());

/** Offers a price for what the user wants, or refuses with the reason. */
export function quote(account: Account, terms: Terms, seconds = 30): Quote {
  const { coin, isSale, type, amount, price } = terms;
  const verb = isSale ? 'sell' : 'buy';
  if (!mayTrade(account)) throw new Refusal(400, 'Please verify your identity first');
  if (coin.isSuspended) throw new Refusal(400, `${coin.name} is not available for trading right now`);
  if (!(amount > 0)) throw new Refusal(400, 'Please enter an amount');
  // the price has moved since the user was told the limits, so they are a little wider here
  const part = price === undefined ? 1 : price / rateFor(coin, isSale);
  if (!(part > PRICES.least * 0.99 && part < PRICES.most * 1.01))
    throw new Refusal(400, 'Please set a price closer to the current price');
  const found = { ...terms, ...calculate(terms) };
  const worth = isSale ? amount * found.rate : amount;
  const { least, most } = LIMITS[type];
  // the price has moved since the user was told of limits in coins
  const leeway = isSale ? 0.01 : 0;
  if (worth < least * (1 - leeway)) throw new Refusal(400, `You can ${verb} for ${rupees(least, 0)} or more`);
  if (worth > most * (1 + leeway)) throw new Refusal(400, `You can ${verb} for ${rupees(most, 0)} at most`);
  checkBalance(account, found);
  // a limit order names its own price, which does not go out of date
  const lasts = type === 'LIMIT' ? DAY : seconds * 1000;
  const made = { ...found, id: randomUUID(), expiresAt: Date.now() + lasts };
  quotesOf(account).set(made.id, made);
  return made;
}

function checkBalance(account: Account, { coin, isSale, pays }: Pick<Quote, 'coin' | 'isSale' | 'pays'>) {
  if (pays <= balanceOf(account, isSale ? coin.symbol : 'inr')) return;
  throw new Refusal(
    400,
    isSale ? `You do not have enough ${coin.name}` : 'Your balance is too low for this order',
  );
}

/** PENDING orders wait for their price, or never end; ACTIVE and PAUSED are recurring purchases. */
export type OrderState =
  'PROGRESS' | 'PENDING' | 'ACTIVE' | 'PAUSED' | 'SUCCESS' | 'PARTIAL' | 'FAILED' | 'CANCELLED' | 'EXPIRED';

const FIRST = { INSTANT: 'PROGRESS', LIMIT: 'PENDING', SIP: 'ACTIVE' } as const;
/** How long an instant order is on its way. */
export const MOMENT = 800;

interface Traded {
  paid: number;
  got: number;
  cost: number;
  at: number;
}

/** An order for coins. What it may cost is reserved until it is done. */
export class CoinOrder implements Order {
  readonly kind = 'COINS';
  readonly id: string = orderNumber();
  readonly placedAt: number = Date.now();
  endedAt?: number;
  readonly terms: Omit<Quote, 'id' | 'expiresAt'>;
  state: OrderState;
  /** What the order has paid and got so far. */
  paid = 0;
  got = 0;
  /** The rupees that the coins of a sale had cost. */
  cost = 0;
  /** The same after each time the order has traded. */
  trades: readonly Traded[] = [];
  /** The id of the recurring purchase to which the order belongs. */
  plan?: string;

  constructor(terms: CoinOrder['terms'], past: Partial<CoinOrder> = {}) {
    this.terms = terms;
    this.state = FIRST[terms.type];
    Object.assign(this, past);
  }

  get isOpen(): boolean {
    return ['PROGRESS', 'PENDING', 'ACTIVE', 'PAUSED'].includes(this.state);
  }
  get title(): string {
    return this.terms.coin.name;
  }
  /** What the order has moved, or is going to move. The rupees are what the user pays, or gets after all costs. */
  get figures() {
    const { pays, gets } = this.terms;
    return this.isOpen || !this.paid ? this.sums(pays, gets) : this.sums(this.paid, this.got);
  }
  /** The same of a part of the order. */
  sums(given: number, taken: number) {
    const { isSale, pays, fee, tax } = this.terms;
    const part = (sum: number) => Number(roundAmount(divide(multiply(sum, given), pays), 2));
    return {
      ...(isSale ? { coins: given, money: taken } : { coins: taken, money: given }),
      fee: part(fee),
      tax: part(tax),
    };
  }
  get amount(): string {
    return rupees(this.figures.money);
  }
  get words(): string {
    const { coin, isSale, type, day = 1 } = this.terms;
    if (this.paid && !this.isOpen) {
      const coins = quantity(coin, isSale ? this.paid : this.got);
      const rest = this.state === 'CANCELLED' ? ', the rest is cancelled' : '';
      return `${coins} ${isSale ? 'sold' : 'bought'} for ${this.amount}${rest}`;
    }
    if (this.state === 'PENDING' && type === 'LIMIT') return 'Waiting for your price';
    if (this.state === 'ACTIVE') return `Buys on the ${ordinal(day)} of every month`;
    return WORDS[this.state];
  }
}
export const WORDS = {
  ...orderStates,
  FAILED: 'Failed, you were not charged',
  EXPIRED: 'The price was not reached in time',
};

/** The costs of an order by their names. For a sale they lead from the value of the coins to what the user gets. */
export const costs = (
  isSale: boolean,
  { money, fee, tax }: Pick<CoinOrder['figures'], 'money' | 'fee' | 'tax'>,
  feeLabel = 'Fee',
): [label: string, amount: number][] =>
  isSale
    ? [
        ['Value', Number(add(money, fee, tax))],
        [feeLabel, fee],
        [TAX, tax],
      ]
    : [[feeLabel, fee]];

/** The earlier orders of the returning user. Their wallet matches them. */
const earlier = (account: Account): Order[] => [
  new CoinOrder(
    {
      isSale: false,
      fee: 0,
      tax: 0,
      coin: coinBySymbol.get('sol')!,
      type: 'LIMIT',
      amount: WAITING,
      price: 9600,
      days: 30,
      rate: 9600,
      pays: WAITING,
      gets: WAITING / 9600,
    },
    { id: orderNumber('waits'), placedAt: Date.now() - DAY },
  ),
  ...pastOrdersOf(account).map(
    ({ terms, order }) => new CoinOrder(terms, { endedAt: order.placedAt, ...order }),
  ),
  {
    id: 'f1',
    kind: 'FUNDS',
    title: 'Nifty 50 index fund',
    amount: '₹5,000',
    words: 'Units come tomorrow',
    isOpen: true,
  },
  { id: 'f2', kind: 'FUNDS', title: 'Gold fund', amount: '₹12,400', words: '210.5 units sold' },
];

/** Each user's orders, the newest first. A user without coins has none at the start. */
export const ordersOf = perAccount<Order[]>((account) =>
  Object.keys(heldIn(account, 'CRYPTO')).length ? earlier(account) : [],
);

export const coinOrdersOf = (account: Account): readonly CoinOrder[] =>
  ordersOf(account).filter((order) => order instanceof CoinOrder);

/** How many of the user's orders for coins have traded. */
export const tradeCount = (account: Account): number =>
  coinOrdersOf(account).filter(({ paid }) => paid > 0).length;

/** The next day of a recurring purchase. The first purchase is made at once, and counts for its month. */
export function nextPurchase(day: number, begunAt = Date.now()): Date {
  const now = new Date();
  const isFirstMonth = new Date(begunAt).toISOString().slice(0, 7) === now.toISOString().slice(0, 7);
  const month = now.getUTCMonth() + (now.getUTCDate() < day && !isFirstMonth ? 0 : 1);
  return new Date(Date.UTC(now.getUTCFullYear(), month, day));
}

const paysWith = ({ terms }: CoinOrder) => (terms.isSale ? terms.coin.symbol : 'inr');

/** Trades the rest of the order, or half of it. */
function trade(account: Account, order: CoinOrder, isHalf = false) {
  const { coin, isSale, pays, gets } = order.terms;
  const [paysIn, getsIn] = isSale ? [coin.quantityDecimals, 2] : [2, coin.quantityDecimals];
  const part = (all: number, done: number, decimals: number) =>
    Number(isHalf ? cutAmount(all / 2, decimals) : subtract(all, done));
  const paid = part(pays, order.paid, paysIn);
  const got = part(gets, order.got, getsIn);
  order.cost += give(account, paysWith(order), paid, 'inOrders');
  if (isSale) receive(account, 'inr', got);
  else receive(account, coin.symbol, got, paid);
  order.paid = Number(add(order.paid, paid));
  order.got = Number(add(order.got, got));
  order.trades = [...order.trades, { paid: order.paid, got: order.got, cost: order.cost, at: Date.now() }];
}

/** Frees what is still reserved for the order. */
function end(account: Account, order: CoinOrder, state: OrderState) {
  const rest = Number(subtract(order.terms.pays, order.paid));
  if (rest && order.terms.type !== 'SIP') move(account, paysWith(order), rest, 'inOrders', 'free');
  Object.assign(order, { state, endedAt: Date.now() });
}

function settleInstant(account: Account, order: CoinOrder) {
  const fate = fateOf(order.terms.amount);
  if (fate === 'staysPending') order.state = 'PENDING';
  else if (fate === 'fails') end(account, order, 'FAILED');
  else {
    trade(account, order, fate === 'fillsInPart');
    end(account, order, fate === 'fillsInPart' ? 'PARTIAL' : 'SUCCESS');
  }
}

function settleLimit(account: Account, order: CoinOrder, now: number) {
  const { amount, coin, isSale, price = 0, days = 7 } = order.terms;
  const fate = fateOf(amount);
  const rate = rateFor(coin, isSale);
  if (fate === 'fails') return end(account, order, 'FAILED');
  if (fate === 'fillsInPart' && !order.paid) trade(account, order, true);
  const isMet = isBeaten(order.terms) || (isSale ? rate >= price : rate <= price);
  if (fate !== 'staysPending' && isMet) {
    trade(account, order);
    end(account, order, 'SUCCESS');
  } else if (now > order.placedAt + days * DAY) end(account, order, order.paid ? 'PARTIAL' : 'EXPIRED');
}

/** Brings the user's orders up to date. The server does so before it answers them. */
export function settle(account: Account, now = Date.now()): void {
  for (const order of coinOrdersOf(account)) {
    if (order.state === 'PROGRESS' && now >= order.placedAt + MOMENT) settleInstant(account, order);
    else if (order.state === 'PENDING' && order.terms.type === 'LIMIT') settleLimit(account, order, now);
  }
}

function begin(account: Account, terms: CoinOrder['terms']): CoinOrder {
  const order = new CoinOrder(terms);
  if (terms.type !== 'SIP') move(account, paysWith(order), terms.pays, 'free', 'inOrders');
  ordersOf(account).unshift(order);
  return order;
}

/**
 * Places an order at an offered price. One that arrives twice is placed once. A recurring purchase buys for the first time
 * at once.
 */
export function place(account: Account, quoteId = ''): CoinOrder {
  const found = quotesOf(account).get(quoteId);
  if (!found) throw new Refusal(400, 'This price is not valid. Please refresh it');
  const { id, expiresAt, order: placed, ...terms } = found;
  if (placed) return placed;
  if (Date.now() > expiresAt) throw new Refusal(400, 'This price has expired. Please refresh it');
  if (fateOf(terms.amount) === 'isRefused') throw new Refusal(400, 'The exchange did not accept this order');
  checkBalance(account, found);
  const instalment = terms.type === 'SIP' ? begin(account, { ...terms, type: 'INSTANT' }) : undefined;
  // the price may be hours old by now, so it is worked out again
  const order = begin(account, terms.type === 'LIMIT' ? { ...terms, ...calculate(terms) } : terms);
  found.order = order;
  if (instalment) instalment.plan = order.id;
  return order;
}

function openOrder(account: Account, id: string): CoinOrder {
  const order = coinOrdersOf(account).find((each) => each.id === id);
  if (!order?.isOpen) throw new Refusal(400, 'This order is no longer open');
  return order;
}

export const cancel = (account: Account, id: string): void =>
  end(account, openOrder(account, id), 'CANCELLED');

/** Pauses or resumes a recurring purchase. */
export function switchPlan(account: Account, id: string, state: 'ACTIVE' | 'PAUSED'): void {
  const order = openOrder(account, id);
  if (order.terms.type !== 'SIP') throw new Refusal(400, 'Only a SIP can be paused');
  order.state = state;
}
