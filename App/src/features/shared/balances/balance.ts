import { parseAmount } from '@/core/money/parse';
import { useStore } from '@/data/store/useStore';

// What the user can spend. Nothing as long as nobody knows: unknown is not 0. A screen that spends it asks for the
// newest figures by `useFreshHoldings`.

/** Rupees, or the dollars for US stocks ("USST"). */
export const useWallet = (asset?: string): number | undefined =>
  useStore(({ user }, entry) =>
    parseAmount(
      asset === 'USST'
        ? user.usPortfolioData.portfolio_summary.inr_free_balance
        : entry('portfolioData.portfolio_summary.inr_free_balance'),
    ),
  );

/** How much of a coin. */
export function useFreeCoins(symbol: string): number | undefined {
  const isKnown = useWallet() !== undefined;
  const free = useStore((_, entry) =>
    parseAmount(entry(`portfolioData.portfolio_balance.${symbol}.main_balance`)),
  );
  return isKnown ? (free ?? 0) : undefined;
}
