import { parseAmount } from '@/core/money/parse';
import { useStore } from '@/data/store/useStore';
import { useWallet } from '@/features/shared/balances/useWallet';

/** The free quantity of a coin. Undefined while that is unknown, which is not the same as 0. */
export function useFreeCoins(symbol: string): number | undefined {
  const isKnown = useWallet() !== undefined;
  const free = useStore((_, entry) =>
    parseAmount(entry(`portfolioData.portfolio_balance.${symbol}.main_balance`)),
  );
  return isKnown ? (free ?? 0) : undefined;
}
