import { useEffect } from 'react';
import { parseAmount } from '@/core/money/parse';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { getCoinPerformanceData, getSupportResistanceValues } from '@/features/market/priceLevels';

/**
 * Draws nothing. Writes the live price into the entries that layouts read, with the range of the day and the levels
 * around the price.
 */
export function PriceRecord({ symbol, hasLevels }: { symbol: string; hasLevels: boolean }) {
  const price = useStore(
    (_, entry) =>
      parseAmount(entry(`allCoins.${symbol}.ltp_rate`)) ?? parseAmount(entry(`allCoins.${symbol}.buy_rate`)),
  );
  const range = useStore((_, entry) => ({
    coinPerformanceHighestPrice: entry('coinPerformanceHighestPrice'),
    coinPerformanceLowestPrice: entry('coinPerformanceLowestPrice'),
  }));
  useEffect(() => getCoinPerformanceData({ ...range, currentCoinLtp: price }), [range, price]);
  useEffect(() => {
    if (price !== undefined) setEntries({ currentCoinLtp: price, [`coinLtp_${symbol}`]: price });
    if (hasLevels) getSupportResistanceValues(price);
  }, [symbol, price, hasLevels]);
  return null;
}
