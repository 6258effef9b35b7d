import { type Account, INVESTOR, perAccount, RETURNING } from './accounts';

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
