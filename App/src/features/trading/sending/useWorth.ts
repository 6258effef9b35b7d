import { multiply } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useStore } from '@/data/store/useStore';
import type { Fact } from '@/design-system/basics/Facts';

/** What coins are worth in rupees at the current price. Empty while that is unknown. */
export function useWorth(currency: string, amount: unknown): readonly Fact[] {
  const worth = useStore((_, entry) => {
    const rate = parseAmount(entry(`allCoins.${currency}.sell_rate`));
    return rate && parseAmount(amount) ? formatCurrency(multiply(amount, rate)) : '';
  });
  return worth ? [{ label: 'Current value', value: worth }] : [];
}
