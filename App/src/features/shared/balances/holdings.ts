import type { TypedDocumentNode } from '@apollo/client';
import { useEffect } from 'react';
import type { AssetClass } from '@/core/config/assetClasses';
import { untilSeen, useSeen } from '@/core/react/focus';
import { isRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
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

const SECOND = 1000;
const LONGEST_PAUSE = 320 * SECOND;
/** By then any bank has carried out a payment, or sent the money back. */
const WEEK = 7 * 24 * 3600 * SECOND;

/**
 * When the user has last paid from their bank for something, by asset class. The device keeps it until they sign out,
 * because a bank may take longer than they stay.
 */
const PAID = 'paidFromBank';
const paid = () => Storage.readJson<Partial<Record<Asset, number>>>(PAID) ?? {};

/** The next look at what the user has paid for. */
const looks = new Map<Asset, ReturnType<typeof setTimeout>>();

/** Loads the holdings again after a pause as long as the time since the payment, for most banks are fast. */
function lookAgain(asset: Asset) {
  clearTimeout(looks.get(asset));
  // the clock of a device may be set back
  const since = Math.abs(Date.now() - (paid()[asset] ?? 0));
  if (since > WEEK) return;
  const look = async () => {
    await untilSeen(undefined);
    // after a lock, the next unlock loads them
    if (authState().access_token && paid()[asset]) void loadHoldingsOf(asset);
  };
  looks.set(asset, setTimeout(look, Math.min(Math.max(since, 5 * SECOND), LONGEST_PAUSE)));
}

/**
 * Loads what the user holds in an asset class, and how much of it is free. Until that comes, the store stays as it is.
 */
export async function loadHoldingsOf(asset: Asset): Promise<void> {
  await loaders[asset]();
  lookAgain(asset);
}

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

/**
 * Call it when the user has paid from their bank for something: it is theirs once the bank has carried that out. Until
 * then the holdings alone are loaded again and again, because pages would start anew each time.
 */
export function holdingsWillChange(asset: Asset) {
  Storage.writeJson(PAID, { ...paid(), [asset]: Date.now() });
  lookAgain(asset);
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
