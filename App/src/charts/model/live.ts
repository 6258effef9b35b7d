import { parseAmount } from '@/core/money/parse';
import { isRecord, own } from '@/core/records';
import type { Select } from '@/data/store/useStore';
import { type Point, parsePoint } from './points';

/** A live price. Without a time it counts as the price of this moment. */
export type Tick = Pick<Point, 'price'> & Partial<Point>;

/** The live price of a coin: that of the last trade if the coin is priced by its trades, otherwise the buying price. */
export const coinPrice =
  (symbol: string): Select<Tick | undefined> =>
  (_, entry) => {
    const rate = entry(`allCoins.${symbol}.is_ltp_enabled`) ? 'ltp_rate' : 'buy_rate';
    const price = parseAmount(entry(`allCoins.${symbol}.${rate}`));
    return price ? { price } : undefined;
  };

/** The live record of a stock, by the name that its exchange streams it under. */
export const stockRecord =
  (streamSym: string): Select<{ graphData?: unknown; chngPer?: unknown } | undefined> =>
  (_, entry) => {
    const prices = entry('state_ie_asset_prices');
    const record = isRecord(prices) ? own(prices, streamSym) : undefined;
    return isRecord(record) ? record : undefined;
  };

export const stockPrice =
  (streamSym: string): Select<Tick | undefined> =>
  (state, entry) => {
    const point = parsePoint(stockRecord(streamSym)(state, entry)?.graphData);
    return point?.price ? point : undefined;
  };
