import { add, cutAmount, multiply, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { Refusal } from '../server/area';
import { type Account, INVESTOR, perAccount, RETURNING } from './accounts';
import { deductTax } from './coinTax';
import { type Coin, coinBySymbol, priceOf } from './market';
import { receive } from './wallet';

/** A coin that is held with borrowed money, which multiplies what it gains and loses. */
interface Boosted {
  boost_leverage: number;
  bought_at_ltp: number;
  quantity_bought: number;
  buy_order_id: string;
  rate_symbol: string;
  order_type: string;
}

const position = (
  symbol: string,
  id: string,
  leverage: number,
  price: number,
  quantity: number,
): Boosted => ({
  boost_leverage: leverage,
  bought_at_ltp: price,
  quantity_bought: quantity,
  buy_order_id: id,
  rate_symbol: `${symbol.toUpperCase()}INR`,
  order_type: 'SPOT_MARKET',
});
const positions = {
  sol: position('sol', 'b1', 3, 12_480, 0.4),
  eth: position('eth', 'b2', 5, 286_900, 0.02),
};

/** The user's positions by coin. */
export const boostedOf = perAccount(
  ({ phone }: Account): Record<string, Boosted> =>
    phone === RETURNING.phone || phone === INVESTOR.phone ? { ...positions } : {},
);

/** The user's own money in a position. */
export const paidFor = ({ quantity_bought, bought_at_ltp }: Boosted): number =>
  Number(multiply(quantity_bought, bought_at_ltp));

/**
 * What a position would bring now, by the price of the last trade. The loss is never more than what was
 * paid.
 */
function worthOf(coin: Coin, { quantity_bought, bought_at_ltp, boost_leverage }: Boosted): number {
  const gain = multiply(subtract(parseAmount(priceOf(coin).ltp_rate), bought_at_ltp), quantity_bought);
  const worth = add(multiply(quantity_bought, bought_at_ltp), multiply(gain, boost_leverage));
  return Math.max(0, Number(cutAmount(worth, 2)));
}

export interface Sold {
  coin: Coin;
  quantity: number;
  paid: number;
  /** The tax that was deducted, in rupees. */
  tax: number;
  got: number;
  at: number;
}
/** The positions that the user has sold, the newest first. */
export const soldOf = perAccount<Sold[]>(() => []);

/** Sells a position. If the request arrives twice, it is sold once. */
export function sellBoosted(account: Account, symbol = ''): Sold {
  const { [symbol]: position } = boostedOf(account);
  const coin = coinBySymbol.get(symbol);
  const earlier = soldOf(account).find((each) => each.coin === coin);
  if (!position && earlier) return earlier;
  if (!position || !coin) throw new Refusal(400, 'You have no such order');
  const { tax, gets: got } = deductTax(worthOf(coin, position));
  const sold = {
    coin,
    quantity: position.quantity_bought,
    paid: paidFor(position),
    tax,
    got,
    at: Date.now(),
  };
  delete boostedOf(account)[symbol];
  soldOf(account).unshift(sold);
  receive(account, 'inr', sold.got);
  return sold;
}
