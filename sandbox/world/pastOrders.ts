import { add, cutAmount, divide, multiply, roundAmount, subtract } from '@/core/money/decimal';
import type { Account } from './accounts';
import { deductTax } from './coinTax';
import { heldAfter, ledgerOf, type Trade } from './ledger';
import { coinBySymbol, DAY, opened, rateAt } from './market';
import type { CoinOrder } from './orders';
import { chance, choose, orderNumber } from './random';
import { FEE, withFee } from './wallet';

/** An order from the time before the sandbox started. */
export interface PastOrder {
  terms: CoinOrder['terms'];
  order: Partial<CoinOrder> & { id: string; placedAt: number };
}

const feeOf = (worth: unknown) => Number(roundAmount(multiply(worth, FEE), 2));

/** What the coins of a sale had cost, by the trades before it. */
function costOf({ symbol, quantity }: Trade, earlier: readonly Trade[]): number {
  const held = heldAfter(earlier)[symbol];
  return held ? withFee((held.invested * quantity) / held.quantity) : 0;
}

function traded(trade: Trade, place: number, all: readonly Trade[]): PastOrder {
  const { id, symbol, isSale, quantity, amount, at } = trade;
  const fee = feeOf(amount);
  const pays = isSale ? quantity : Number(add(amount, fee));
  const { tax, gets } = isSale ? deductTax(subtract(amount, fee)) : { tax: 0, gets: quantity };
  const rate = Number(divide(amount, quantity));
  return {
    terms: {
      coin: coinBySymbol.get(symbol)!,
      isSale,
      type: 'INSTANT',
      amount: pays,
      rate,
      fee,
      tax,
      pays,
      gets,
    },
    order: {
      id,
      placedAt: at,
      state: 'SUCCESS',
      paid: pays,
      got: gets,
      cost: isSale ? costOf(trade, all.slice(0, place)) : 0,
    },
  };
}

/** Days between two orders of which nothing came. */
const PAUSE = 80;
const WISHES = ['btc', 'eth', 'sol', 'xrp', 'ada', 'avax', 'link', 'dot'];

/** An order that never traded, because its price was too low. It cost nothing. */
function missed({ phone }: Account, number: number): PastOrder {
  const seed = `${phone} wish ${number}`;
  const placedAt = opened - (number + 0.2 + 0.6 * chance(seed)) * PAUSE * DAY;
  const coin = coinBySymbol.get(choose(`${seed} coin`, WISHES))!;
  const amount = choose(`${seed} amount`, [500, 1000, 2500, 5000, 10_000]);
  const price = Number(cutAmount(0.85 * rateAt(coin, placedAt), coin.rateDecimals));
  const fee = feeOf(amount);
  const gets = Number(cutAmount(divide(subtract(amount, fee), price), coin.quantityDecimals));
  const terms = { coin, isSale: false, type: 'LIMIT', amount, price, days: 7, rate: price } as const;
  const state = number % 2 ? 'CANCELLED' : 'EXPIRED';
  return {
    terms: { ...terms, fee, tax: 0, pays: amount, gets },
    order: { id: orderNumber(seed), placedAt, state },
  };
}

/** What the user has ordered before, the newest first. Their holdings are the result. */
export function pastOrdersOf(account: Account): readonly PastOrder[] {
  const trades = ledgerOf(account).filter(({ assetClass }) => assetClass === 'CRYPTO');
  const days = trades[0] ? (opened - trades[0].at) / DAY : 0;
  const wishes = Array.from({ length: Math.floor(days / PAUSE) }, (_, number) => missed(account, number));
  return [...trades.map(traded), ...wishes].sort((a, b) => b.order.placedAt - a.order.placedAt);
}
