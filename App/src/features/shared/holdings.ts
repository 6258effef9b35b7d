import { useWhileActive } from '@/core/react/focus';
import { isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { FETCH_MUTUAL_FUND_PORTFOLIO, FETCH_PORTFOLIO } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { setEntries } from '@/data/store/entries';
import {
  type PortfolioAnswer,
  updateMutualFundPortfolioState,
  updatePortfolioState,
} from '@/data/store/portfolioRecord';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';

/**
 * Several requests bring a portfolio. To be called before each of them: what it answers with takes over what has come,
 * unless a later request has been answered already.
 */
function inOrder(take: (portfolio: PortfolioAnswer) => void) {
  let asked = 0;
  let taken = 0;
  return () => {
    const turn = ++asked;
    return (portfolio: unknown) => {
      if (!isRecord(portfolio) || turn < taken) return;
      taken = turn;
      take(portfolio);
    };
  };
}
const alone = { queryDeduplication: false } as const;

export const awaitCoins = inOrder((portfolio) =>
  setEntries({ portfolioData: updatePortfolioState(portfolio) }),
);
const awaitFunds = inOrder((portfolio) =>
  put('user', { mutualFundPortfolioData: updateMutualFundPortfolioState(portfolio) }),
);

/** What the user has in coins. The price feed keeps it at the market's value. */
export const loadCoins = () =>
  attempt(async () => {
    const take = awaitCoins();
    take(await ask(FETCH_PORTFOLIO, {}, alone));
  });

/** What the user has in mutual funds. */
export const loadFunds = () =>
  attempt(async () => {
    const take = awaitFunds();
    take(await ask(FETCH_MUTUAL_FUND_PORTFOLIO, {}, alone));
  });

const A_WHILE = 4000;
function askLater() {
  const timer = setTimeout(loadCoins, A_WHILE);
  return () => clearTimeout(timer);
}
const rest = () => undefined;

/** The start of the app asks for the user's coins. Where that has failed the home asks again, once for each visit. */
export function useMissingCoins() {
  const isMissing = useStore(
    (_, entry) => entry('portfolioData.portfolio_summary.current_value') === undefined,
  );
  useWhileActive(isMissing ? askLater : rest);
}
