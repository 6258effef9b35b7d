import { add, divide, multiply, percentOf, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import type { AnyRecord } from '@/core/records';
import type { CoinPrice } from './holdings';

/** The live price of a futures market. */
export interface FuturesPrice {
  mark_price?: number | string;
}

type Position = Readonly<AnyRecord>;

/** Whether a leveraged position is in futures. All others are in the coin itself. */
export const isFutures = ({ order_type }: Position) => order_type === 'FUTURES_MARKET';

/**
 * Values a leveraged position in a coin: its profit is the gain of the coin times the leverage. Without a price it
 * stays as it is.
 */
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

/**
 * The value of a position in futures: its margin gains or loses the same percentage as the price. Without a price
 * nothing changes.
 */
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

/** Adds up all positions whose value is known. Other fields of the old summary are kept. */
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
