import { useEffect } from 'react';
import { useWhileActive } from '@/core/react/focus';
import { isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import {
  FETCH_FD_PORTFOLIO,
  FETCH_IE_PORTFOLIO,
  FETCH_MUTUAL_FUND_PORTFOLIO,
  FETCH_PORTFOLIO,
  FETCH_US_PORTFOLIO,
} from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { removeEntries, setEntries } from '@/data/store/entries';
import {
  type PortfolioAnswer,
  updateMutualFundPortfolioState,
  updatePortfolioState,
} from '@/data/store/portfolioRecord';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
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

const load = (begin: ReturnType<typeof inOrder>, request: () => Promise<unknown>) => () =>
  attempt(async () => {
    const take = begin();
    take(await request());
  });

/** What the user has in coins. The price feed keeps it at the market's value. */
export const loadCoins = load(awaitCoins, () => ask(FETCH_PORTFOLIO, {}, alone));

/** Where pages with Indian shares keep what the exchange tells, by stream; "SUMMARY" is all of them together. */
export const LIVE_SHARES = 'state_ie_main_home_portfolio_data_main';

/** What the user has in the other asset classes, by the switch that opens each of them. */
const others = {
  isMutualFundsEnabled: load(
    inOrder((portfolio) =>
      put('user', { mutualFundPortfolioData: updateMutualFundPortfolioState(portfolio) }),
    ),
    () => ask(FETCH_MUTUAL_FUND_PORTFOLIO, {}, alone),
  ),
  isUSStockEnabled: load(
    inOrder((portfolio) => put('user', { usPortfolioData: updatePortfolioState(portfolio) })),
    () => ask(FETCH_US_PORTFOLIO, {}, alone),
  ),
  isFixedDepositEnabled: load(
    inOrder((fixedDepositPortfolioData) => put('user', { fixedDepositPortfolioData })),
    () => ask(FETCH_FD_PORTFOLIO, {}, alone),
  ),
  isIndianEquitiesEnabled: load(
    inOrder((portfolio) => {
      put('user', { iePortfolioData: updatePortfolioState(portfolio) });
      // older than this, unless a page keeps it up to date
      removeEntries([LIVE_SHARES]);
    }),
    () => ask(FETCH_IE_PORTFOLIO, {}, alone),
  ),
};
type Switch = keyof typeof others;
const switches = Object.keys(others) as Switch[];

export const loadUsStocks = others.isUSStockEnabled;

/** All that the user has, in every class that is open to him. */
export function loadHoldings() {
  const { authState } = store.getState().authReducer;
  return Promise.all([loadCoins(), ...switches.map((name) => authState[name] && others[name]())]);
}

function useClass(name: Switch) {
  const isOpen = useStore(({ authReducer }) => authReducer.authState[name]);
  useEffect(() => {
    if (isOpen) void others[name]();
  }, [isOpen, name]);
}

/** Loads what the user has in the other classes, each as soon as it is known to be open to him. */
export function useOtherHoldings() {
  useClass('isMutualFundsEnabled');
  useClass('isUSStockEnabled');
  useClass('isFixedDepositEnabled');
  useClass('isIndianEquitiesEnabled');
}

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
