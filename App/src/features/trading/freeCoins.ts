import { parseAmount } from '@/core/money/parse';
import { useWhileActive } from '@/core/react/focus';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { loadCoins } from '@/features/shared/holdings';

function refresh() {
  void loadCoins();
  return undefined;
}

/** How much of a coin the user can spend. Nothing as long as nobody knows. */
export function useFreeCoins(symbol: string) {
  useWhileActive(refresh);
  return useStore((_, entry) => {
    if (parseAmount(entry('portfolioData.portfolio_summary.inr_free_balance')) === undefined)
      return undefined;
    return parseAmount(entry(`portfolioData.portfolio_balance.${symbol}.main_balance`)) ?? 0;
  });
}

/** What the user holds, or how much of it is free, is not what it was: the pages that show it load again. */
export function holdingsHaveChanged() {
  setEntries({ has_traded_successfully: true });
  void loadCoins();
}
