import { useCallback, useLayoutEffect, useRef } from 'react';
import { device } from '@/core/platform/device';
import { useWhileActive } from '@/core/react/focus';
import { type AnyRecord, isRecord } from '@/core/records';
import { recordCustomEvent } from '@/core/telemetry/monitoring';
import { FETCH_ALL_COIN_PRICES, FETCH_BOOST_FUTURE_PRICES } from '@/data/catalogue/prices';
import { useLiveSubscription } from '@/data/live/liveSubscription';
import { useGathered } from '@/data/live/useGathered';
import { append } from '@/data/store/componentState';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { isValued } from './valuation/holdings';
import { applyCoinPrices, applyFuturesPrices } from './valuation/revalue';

type Prices = Readonly<AnyRecord>;

/** Milliseconds between two updates. Prices may come many times a second, and each update draws them again. */
const PACE = 1000;

/** Milliseconds without any message after which the feed counts as broken, because coins are traded day and night. */
const SILENCE = 15_000;

function markOld(areOld: boolean) {
  if ((entries().arePricesOld === true) !== areOld) setEntries({ arePricesOld: areOld });
}

/**
 * Marks the prices as out of date when the feed has been silent for too long, so that nobody takes them for current
 * ones. Call the returned function whenever prices arrive.
 */
function useSilence(userID: string | undefined) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hear = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(markOld, SILENCE, true);
    markOld(false);
  }, []);
  useWhileActive(
    useCallback(() => {
      if (!userID) return undefined;
      hear();
      return () => {
        clearTimeout(timer.current);
        markOld(false);
      };
    }, [userID, hear]),
  );
  return hear;
}

const feedOf = (userID: string | undefined, name: string) => ({
  variables: userID ? { params: { userID, isAllCoins: true, appVersion: device.appVersion } } : undefined,
  onError: (error: unknown) => recordCustomEvent('AppSocketMonitor', name, { error: String(error), userID }),
});

/** Keeps `allCoins`, the user's holdings and the leveraged positions in coins at the market's prices. */
export function useCoinPricesSubscription(userID: string | undefined): void {
  const take = useGathered(PACE, applyCoinPrices, userID);
  const hear = useSilence(userID);
  useLiveSubscription({
    ...feedOf(userID, 'fetchAllCoinPrices'),
    document: FETCH_ALL_COIN_PRICES,
    onData: ({ fetchAllCoinPrices }) => {
      hear();
      take(fetchAllCoinPrices);
    },
  });
}

/** Values new holdings at the last known prices at once: the next prices may take a second. */
export function useNewHoldings(): void {
  const isNew = useStore((_, entry) => {
    const holdings = Object.values((entry('portfolioData.portfolio_balance') ?? {}) as object);
    return holdings.some((holding) => isRecord(holding) && !isValued(holding));
  });
  useLayoutEffect(() => {
    if (isNew) applyCoinPrices({});
  }, [isNew]);
}

/** Keeps the leveraged positions in futures at the market's prices. */
export function useBoostFuturesPricesSubscription(userID: string | undefined): void {
  // keeps all known prices, so that a position that is opened later can be valued at once
  const known = useRef<Prices>({});
  const take = useGathered(
    PACE,
    (news) => {
      known.current = append(known.current, news) as Prices;
      applyFuturesPrices(known.current);
    },
    userID,
  );
  useLiveSubscription({
    ...feedOf(userID, 'fetchBoostFuturesPrices'),
    document: FETCH_BOOST_FUTURE_PRICES,
    onData: ({ fetchBoostFuturesPrices }) => take(fetchBoostFuturesPrices),
  });
}
