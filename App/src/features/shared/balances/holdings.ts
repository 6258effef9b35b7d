import type { TypedDocumentNode } from '@apollo/client';
import { useEffect } from 'react';
import type { AssetClass } from '@/core/config/assetClasses';
import { useSeen, useWhileActive } from '@/core/react/focus';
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

export const awaitCoins = inOrder((portfolio) =>
  setEntries({ portfolioData: updatePortfolioState(portfolio) }),
);

const load = (begin: ReturnType<typeof inOrder>, portfolio: TypedDocumentNode<object, object>) => () =>
  attempt(async () => {
    const take = begin();
    take(await ask(portfolio, {}, { queryDeduplication: false }));
  });

/** Where pages with Indian shares keep what the exchange tells, by stream; "SUMMARY" is all of them together. */
export const LIVE_SHARES = 'state_ie_main_home_portfolio_data_main';

/** An asset class, as queries about it are addressed. */
export type Asset = AssetClass['tenant'];

const loaders: Readonly<Record<Asset, () => Promise<unknown>>> = {
  // the price feed keeps them at the market's value
  CRYPTO: load(awaitCoins, FETCH_PORTFOLIO),
  MUTUAL_FUNDS: load(
    inOrder((portfolio) =>
      put('user', { mutualFundPortfolioData: updateMutualFundPortfolioState(portfolio) }),
    ),
    FETCH_MUTUAL_FUND_PORTFOLIO,
  ),
  USST: load(
    inOrder((portfolio) => put('user', { usPortfolioData: updatePortfolioState(portfolio) })),
    FETCH_US_PORTFOLIO,
  ),
  FIXED_DEPOSIT: load(
    inOrder((fixedDepositPortfolioData) => put('user', { fixedDepositPortfolioData })),
    FETCH_FD_PORTFOLIO,
  ),
  INDIAN_STOCKS: load(
    inOrder((portfolio) => {
      put('user', { iePortfolioData: updatePortfolioState(portfolio) });
      // older than this, unless a page keeps it up to date
      removeEntries([LIVE_SHARES]);
    }),
    FETCH_IE_PORTFOLIO,
  ),
};

/** Asks what the user has in an asset class, and how much of it is free. Failures are reported, and change nothing. */
export const loadHoldingsOf = (asset: Asset) => loaders[asset]();

/** Asks each time that the user comes to the screen around the component, or back to the app. */
export function useFreshHoldings(asset: Asset) {
  const isSeen = useSeen();
  useEffect(() => {
    if (isSeen) void loadHoldingsOf(asset);
  }, [isSeen, asset]);
}

/** After an order, a payment, a prize: what the user has is not what it was, and the pages that show it load again. */
export function holdingsHaveChanged(asset: Asset) {
  setEntries({ has_traded_successfully: true });
  void loadHoldingsOf(asset);
}

/** What opens each class to the user. Coins are open to everybody. */
const switches = {
  MUTUAL_FUNDS: 'isMutualFundsEnabled',
  USST: 'isUSStockEnabled',
  FIXED_DEPOSIT: 'isFixedDepositEnabled',
  INDIAN_STOCKS: 'isIndianEquitiesEnabled',
} as const;
type Switched = keyof typeof switches;

/** All that the user has, in every class that is open to him. */
export function loadHoldings() {
  const { authState } = store.getState().authReducer;
  const open = (Object.keys(switches) as Switched[]).filter((asset) => authState[switches[asset]]);
  return Promise.all((['CRYPTO', ...open] as const).map(loadHoldingsOf));
}

function useClass(asset: Switched) {
  const isOpen = useStore(({ authReducer }) => authReducer.authState[switches[asset]]);
  useEffect(() => {
    if (isOpen) void loadHoldingsOf(asset);
  }, [isOpen, asset]);
}

/** Loads what the user has in the other classes, each as soon as it is known to be open to him. */
export function useOtherHoldings() {
  useClass('MUTUAL_FUNDS');
  useClass('USST');
  useClass('FIXED_DEPOSIT');
  useClass('INDIAN_STOCKS');
}

const A_WHILE = 4000;
function askLater() {
  const timer = setTimeout(loadHoldingsOf, A_WHILE, 'CRYPTO');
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
