import { parseAmount } from '@/core/money/parse';
import { useStore } from '@/data/store/useStore';

// What the user can spend. Undefined while that is unknown, which is not the same as 0. A screen on which they spend it
// also calls `useFreshHoldings`, which asks for the newest figures.

/** The free balance of the wallet in rupees, or in dollars with "USST". */
export const useWallet = (asset?: string): number | undefined =>
  useStore(({ user }, entry) =>
    parseAmount(
      asset === 'USST'
        ? user.usPortfolioData.portfolio_summary.inr_free_balance
        : entry('portfolioData.portfolio_summary.inr_free_balance'),
    ),
  );
