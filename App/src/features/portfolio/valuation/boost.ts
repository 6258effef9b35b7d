import { add, divide, multiply, percentOf, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import type { AnyRecord } from '@/core/records';
import type { CoinPrice } from './holdings';

/** What the feed of the futures markets tells of one of them. */
export interface FuturesPrice {
  mark_price?: number | string;
}

type Position = Readonly<AnyRecord>;

/** The other leveraged positions are held in the coin itself. */
export const isFutures = ({ order_type }: Position) => order_type === 'FUTURES_MARKET';

/** What the coin has gained since, as many times as the position is leveraged. Without a price nothing changes. */
export function calculateForBoostAsset(
  position: Position,
  price: CoinPrice | undefined,
  symbol: string,
): Position {
  const { boost_leverage, bought_at_ltp, quantity_bought } = position;
  const rate = parseAmount(price?.ltp_rate) ?? parseAmount(price?.sell_rate);
  if (rate === undefined) return position;
  const invested = multiply(quantity_bought, bought_at_ltp);
  const profit = multiply(subtract(multiply(quantity_bought, rate), invested), boost_leverage);
  const percentage = percentOf(profit, invested);
  return {
    ...position,
    symbol,
    invested_value: Number(invested),
    current_value: Number(add(invested, profit)),
    profitLoss: Number(profit),
    profitLossPercentage: Number(percentage),
    marketMovement: Number(divide(percentage, boost_leverage)),
    coinRatePrecision: price?.coin_rate_precision,
    coinQtyPrecision: price?.coin_qty_precision,
  };
}

/** The margin that was put in grows as the market does. Without a price nothing changes. */
export function calculateForBoostFuturesAsset(
  position: Position,
  price: FuturesPrice | undefined,
  symbol: string,
): Position {
  const { boost_leverage, bought_at_ltp, invested_amount } = position;
  const rate = parseAmount(price?.mark_price);
  if (rate === undefined) return position;
  const percentage = percentOf(subtract(rate, bought_at_ltp), bought_at_ltp);
  const profit = divide(multiply(invested_amount, percentage), 100);
  return {
    ...position,
    symbol,
    invested_value: Number(add(invested_amount)),
    current_value: Number(add(invested_amount, profit)),
    profitLoss: Number(profit),
    profitLossPercentage: Number(percentage),
    marketMovement: Number(divide(percentage, boost_leverage)),
  };
}

/** The totals of all positions whose value is known, over the summary that stood before. */
export function calculateBoostSummary(
  positions: readonly Position[],
  before: Readonly<AnyRecord>,
): AnyRecord {
  const figures = (position: Position) =>
    [position.invested_value, position.current_value, position.profitLoss].map(parseAmount);
  const valued = positions.map(figures).filter((each) => !each.includes(undefined));
  const [invested, value, profit] = [0, 1, 2].map((figure) => add(...valued.map((each) => each[figure])));
  return {
    ...before,
    total_invested_value: Number(invested),
    total_current_value: Number(value),
    total_profit_loss: Number(profit),
    total_profit_loss_percentage: Number(percentOf(profit, invested)),
  };
}
