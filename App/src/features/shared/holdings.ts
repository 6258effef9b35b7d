import { entryAt } from '@/core/entries';
import { useWhileActive } from '@/core/react/focus';
import { useTracked } from '@/core/react/tracked';
import { attempt } from '@/core/telemetry/attempt';
import { FETCH_MUTUAL_FUND_PORTFOLIO, FETCH_PORTFOLIO } from '@/data/catalogue/portfolio';
import { client } from '@/data/graphql/client';
import { sameSession } from '@/data/session/session';
import { setPortfolioData } from '@/data/store/localState';
import type { PortfolioAnswer } from '@/data/store/portfolioRecord';
import { store } from '@/data/store/store';
import { setMutualFundPortfolioData } from '@/data/store/user';

/** What the user has in coins. The price feed keeps it at the market's value. */
export const loadCoins = () =>
  attempt(async () => {
    const isStillOurs = sameSession();
    const { data } = await client.query({ query: FETCH_PORTFOLIO, fetchPolicy: 'no-cache' });
    if (data?.fetchPortfolioAPIv2 && isStillOurs())
      store.dispatch(setPortfolioData(data.fetchPortfolioAPIv2 as PortfolioAnswer));
  });

/** What the user has in mutual funds. */
export const loadFunds = () =>
  attempt(async () => {
    const isStillOurs = sameSession();
    const { data } = await client.query({ query: FETCH_MUTUAL_FUND_PORTFOLIO, fetchPolicy: 'no-cache' });
    if (data?.fetchMutualFundPortfolioAPI && isStillOurs())
      store.dispatch(setMutualFundPortfolioData(data.fetchMutualFundPortfolioAPI as PortfolioAnswer));
  });

const A_WHILE = 4000;
function askLater() {
  const timer = setTimeout(loadCoins, A_WHILE);
  return () => clearTimeout(timer);
}
const rest = () => undefined;

/** The start of the app asks for the user's coins. Where that has failed the home asks again, once for each visit. */
export function useMissingCoins() {
  const isMissing = useTracked(
    (get) => entryAt(get, 'portfolioData.portfolio_summary.current_value') === undefined,
  );
  useWhileActive(isMissing ? askLater : rest);
}
