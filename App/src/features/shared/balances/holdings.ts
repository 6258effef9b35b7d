import type { TypedDocumentNode } from '@apollo/client';
import { useEffect } from 'react';
import type { AssetClass } from '@/core/config/assetClasses';
import { useSeen } from '@/core/react/focus';
import { isRecord } from '@/core/records';
import {
  FETCH_FD_PORTFOLIO,
  FETCH_IE_PORTFOLIO,
  FETCH_MUTUAL_FUND_PORTFOLIO,
  FETCH_PORTFOLIO,
  FETCH_US_PORTFOLIO,
} from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { onSession } from '@/data/session/events';
import { keepAsking } from '@/data/session/keepAsking';
import { authState } from '@/data/session/session';
import { removeEntries, setEntries } from '@/data/store/entries';
import {
  type PortfolioAnswer,
  updateMutualFundPortfolioState,
  updatePortfolioState,
  withTotal,
} from '@/data/store/portfolioRecord';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';

/**
 * Keeps late answers from overwriting newer ones. Call what it returns before each request: that gives the function
 * which stores the answer, unless a later request was answered first. An answer without a portfolio means that the user
 * has nothing, but it does not take away what is known.
 */
function inOrder(take: (portfolio: PortfolioAnswer) => void) {
  let asked = 0;
  let taken = 0;
  onSession('ended', () => {
    taken = 0;
  });
  return () => {
    const turn = ++asked;
    return (portfolio: unknown) => {
      if (turn < taken || (taken && !isRecord(portfolio))) return;
      taken = turn;
      take(isRecord(portfolio) ? withTotal(portfolio) : {});
    };
  };
}

export const coinsInOrder = inOrder((portfolio) =>
  setEntries({ portfolioData: updatePortfolioState(portfolio) }),
);

const load = (begin: ReturnType<typeof inOrder>, portfolio: TypedDocumentNode<object, object>) =>
  keepAsking(async () => {
    const take = begin();
    take(await ask(portfolio));
  });

/**
 * The entry in which pages with Indian shares keep the live values of the exchange, by stream; "SUMMARY" is the total.
 */
export const LIVE_SHARES = 'state_ie_main_home_portfolio_data_main';

/** An asset class, named by the tenant that its queries go to. */
type Asset = AssetClass['tenant'];

const loaders: Readonly<Record<Asset, () => Promise<unknown>>> = {
  // the price feed keeps them at the market's value
  CRYPTO: load(coinsInOrder, FETCH_PORTFOLIO),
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
    inOrder((portfolio) => put('user', { fixedDepositPortfolioData: portfolio })),
    FETCH_FD_PORTFOLIO,
  ),
  INDIAN_STOCKS: load(
    inOrder((portfolio) => {
      put('user', { iePortfolioData: updatePortfolioState(portfolio) });
      // live values from before this answer are out of date
      removeEntries([LIVE_SHARES]);
    }),
    FETCH_IE_PORTFOLIO,
  ),
};

/**
 * Loads what the user holds in an asset class, and how much of it is free. Until that comes, the store stays as it is.
 */
export const loadHoldingsOf = (asset: Asset) => loaders[asset]();

/** Loads the holdings each time the user comes to the screen or back to the app. */
export function useFreshHoldings(asset: Asset) {
  const isSeen = useSeen();
  useEffect(() => {
    if (isSeen) void loadHoldingsOf(asset);
  }, [isSeen, asset]);
}

/** Call it after an order, a payment or a prize: the holdings are loaded again, and so are the pages that show them. */
export function holdingsHaveChanged(asset: Asset) {
  setEntries({ has_traded_successfully: true });
  void loadHoldingsOf(asset);
}

const SECOND = 1000;
/** After that, the next unlock or a pull finds what the bank has carried out. */
const LONGEST_PAUSE = 320 * SECOND;
/** The next look at what the user has paid for. */
const atTheBank = new Map<Asset, ReturnType<typeof setTimeout>>();
onSession('ended', () => {
  for (const timer of atTheBank.values()) clearTimeout(timer);
  atTheBank.clear();
});

/**
 * Call it when the user has paid from their bank for something: it is theirs once the bank has carried that out. The
 * holdings alone are loaded again, after longer and longer pauses, because pages would start anew each time.
 */
export function holdingsWillChange(asset: Asset, pause = 5 * SECOND) {
  clearTimeout(atTheBank.get(asset));
  if (pause > LONGEST_PAUSE) return;
  const next = () => {
    if (authState().access_token) void loadHoldingsOf(asset);
    holdingsWillChange(asset, 2 * pause);
  };
  atTheBank.set(asset, setTimeout(next, pause));
}

/** The switch that opens each asset class to the user. Coins are open to everybody. */
const switches = {
  MUTUAL_FUNDS: 'isMutualFundsEnabled',
  USST: 'isUSStockEnabled',
  FIXED_DEPOSIT: 'isFixedDepositEnabled',
  INDIAN_STOCKS: 'isIndianEquitiesEnabled',
} as const;
type Switched = keyof typeof switches;

/** All that the user has, in every class that is open to them. */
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

/** Loads what the user has in the other classes, each as soon as it is known to be open to the user. */
export function useOtherHoldings() {
  useClass('MUTUAL_FUNDS');
  useClass('USST');
  useClass('FIXED_DEPOSIT');
  useClass('INDIAN_STOCKS');
}
