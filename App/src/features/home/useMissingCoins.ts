import { useWhileActive } from '@/core/react/focus';
import { useStore } from '@/data/store/useStore';
import { loadHoldingsOf } from '@/features/shared/balances/holdings';

const A_WHILE = 4000;
function askLater() {
  const timer = setTimeout(loadHoldingsOf, A_WHILE, 'CRYPTO');
  return () => clearTimeout(timer);
}
const rest = () => undefined;

/**
 * Loads the user's coins once more if they are still missing a few seconds after the user has come to the home: at the
 * start of the app that may have failed.
 */
export function useMissingCoins() {
  const isMissing = useStore(
    (_, entry) => entry('portfolioData.portfolio_summary.current_value') === undefined,
  );
  useWhileActive(isMissing ? askLater : rest);
}
