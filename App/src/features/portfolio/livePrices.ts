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

/** Prices may come many times a second: whoever shows one draws at most once. */
const PACE = 1000;

/** Coins are traded day and night: a feed that is silent for so long has broken off. */
const SILENCE = 15_000;

function markOld(areOld: boolean) {
  if ((entries().arePricesOld === true) !== areOld) setEntries({ arePricesOld: areOld });
}

/** Nobody must take prices that have stopped for those of now. Call the answer whenever some arrive. */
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

/** Values what the backend has just answered at once: the next prices may take a second. */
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
  // a position that is opened later is valued at what the feed has told before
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
